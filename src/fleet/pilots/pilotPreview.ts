import { AppMain } from '../../foundation/AppMain';
import type { Thor } from '../../foundation/ui/Thor';
import type { PilotData } from '../../net/protocol';
import type { AttrMap } from '../../units/attributes';
import { getSinglePilotAttr, mergeMaps } from './pilotAttributes';
import { pilotHelper } from './pilotHelper';

/** What one attribute is and will be. */
export interface Gain {
  attr: string;
  before: number;
  after: number;
}

/** As many lines as the popups have. */
const shown = 2;

export function ownAttributes(pilot: PilotData): AttrMap {
  const { Config, pilotData } = AppMain.Invoke;
  return getSinglePilotAttr(Config, pilot, pilotData.getMap(true));
}

/** What the next level brings; nothing when there is none. What a milestone adds on top isn't in it. */
export function gainsOfLevel(pilot: PilotData): Gain[] {
  const { id, level = 0 } = pilot;
  const flat = (at: number) => mergeMaps(pilotHelper.growth().levelRow(id, at)?.getValFromColName('base_attr'));
  const [now, next] = [flat(level), flat(level + 1)];
  if (!Object.keys(next).length) return [];
  return Object.entries(ownAttributes(pilot))
    .slice(0, shown)
    .map(([attr, before]) => ({ attr, before, after: before - (now[attr] ?? 0) + (next[attr] ?? 0) }));
}

/** The attributes that belong to the stars alone, now and with the next one. */
export function starAttributes(pilotId: number, star: number): Gain[] {
  const ofStar = (at: number) =>
    Object.entries(mergeMaps(pilotHelper.growth().starRow(pilotId, at)?.getValFromColName('pram')));
  const next = ofStar(star + 1);
  return ofStar(star)
    .slice(0, shown)
    .map(([attr, before], index) => ({ attr, before, after: next[index]?.[1] ?? before }));
}

/** The same within everything that the pilot has. */
export function gainsOfStar(pilot: PilotData): Gain[] {
  const own = ownAttributes(pilot);
  return starAttributes(pilot.id, pilot.star || 1).map(({ attr, before, after }) => ({
    attr,
    before: own[attr] ?? 0,
    after: (own[attr] ?? 0) - before + after,
  }));
}

/** Fills the rows `_gain0` and `_gain1` of a popup, and hides those that have nothing to tell. */
export function showGains($ui: Thor['$ui'], gains: Gain[], isCounting = false): void {
  for (let index = 0; index < shown; index++) {
    const row = $ui[`_gain${index}`];
    row.active = index < gains.length;
    if (gains[index]) row.$card_up_text.setData({ ...gains[index], isCounting });
  }
}
