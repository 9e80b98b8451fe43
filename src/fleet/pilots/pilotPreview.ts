import { AppMain } from '../../foundation/AppMain';
import type { Thor } from '../../foundation/ui/Thor';
import type { PilotData } from '../../net/protocol';
import type { Rise } from '../../units/rise/card_up_text';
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

/** What the next star brings. What milestones and bonds add on top isn't in it. */
export function gainsOfStar(pilot: PilotData): Gain[] {
  const star = pilot.star || 1;
  const own = AppMain.Invoke.heroData.getSinglePilotAttr(pilot);
  return starValues(pilot.id, star, star + 1).map(({ attr, before, after }) => {
    const now = own[attr] ?? 0;
    return { attr, before: now, after: now - before + after };
  });
}

/** What a pilot brings by the stars alone, with so many and with so many. */
export function starValues(id: number, before: number, after: number): Gain[] {
  const [now, then] = [before, after].map((star) => mergeMaps(pilotHelper.growth().starRow(id, star)?.pram));
  return Object.entries(now)
    .slice(0, shown)
    .map(([attr, value]) => ({ attr, before: value, after: then[attr] ?? 0 }));
}

/** Fills the rows `_gain0` and `_gain1` of a popup, and hides those that have nothing to tell. */
export function showGains($ui: Thor['$ui'], gains: Gain[], look: Pick<Rise, 'title' | 'isCounting'> = {}): void {
  for (let index = 0; index < shown; index++) {
    const row = $ui[`_gain${index}`];
    row.active = index < gains.length;
    if (gains[index]) row.$card_up_text.setData({ ...gains[index], ...look });
  }
}
