import { AppMain } from '../../foundation/AppMain';
import type { Thor } from '../../foundation/ui/Thor';
import type { PilotData } from '../../net/protocol';
import { mergeMaps } from './pilotAttributes';
import { pilotHelper } from './pilotHelper';

/** What one attribute is and will be. */
interface Gain {
  attr: string;
  before: number;
  after: number;
}

/** As many lines as the popups have. */
const shown = 2;

/** What the next level brings; nothing when there is none. What a milestone adds on top isn't in it. */
export function gainsOfLevel(pilot: PilotData): Gain[] {
  const { id, level = 0 } = pilot;
  const flat = (at: number) => mergeMaps(pilotHelper.growth().levelRow(id, at)?.base_attr);
  const [now, next] = [flat(level), flat(level + 1)];
  if (!Object.keys(next).length) return [];
  return Object.entries(AppMain.Invoke.heroData.getSinglePilotAttr(pilot))
    .slice(0, shown)
    .map(([attr, before]) => ({ attr, before, after: before - (now[attr] ?? 0) + (next[attr] ?? 0) }));
}

/** What the next star brings; the popup that offers it and the one that shows the result tell the same. */
export function gainsOfStar(pilot: PilotData): Gain[] {
  const star = pilot.star || 1;
  const { heroData } = AppMain.Invoke;
  const [now, next] = [pilot, { ...pilot, star: star + 1 }].map((one) => heroData.getSinglePilotAttr(one));
  const ofStar = mergeMaps(pilotHelper.growth().starRow(pilot.id, star)?.pram);
  return Object.keys(ofStar)
    .slice(0, shown)
    .map((attr) => ({ attr, before: now[attr] ?? 0, after: next[attr] ?? 0 }));
}

/** Fills the rows `_gain0` and `_gain1` of a popup, and hides those that have nothing to tell. */
export function showGains($ui: Thor['$ui'], gains: Gain[], isCounting = false): void {
  for (let index = 0; index < shown; index++) {
    const row = $ui[`_gain${index}`];
    row.active = index < gains.length;
    if (gains[index]) row.$card_up_text.setData({ ...gains[index], isCounting });
  }
}
