import { day } from '../../foundation/tools/Calendar';

/** The rules of the adventure's map, for both sides. */

export type Square = readonly [x: number, y: number];

/** Somebody who stands on the map, with the hits that it takes. */
export interface Place {
  enemy_id: number;
  xy: Square;
  boss: number;
  unit_id: number;
  step: number;
  hits: number;
}

/** Hits landed, by enemy. */
export type Hits = Record<string, number>;

/** Where everybody lands. */
export const landing: Square = [0, 8];
const guardHits = 12;

export const isGuard = ({ hits }: Place) => hits === guardHits;
export const isRelic = ({ hits }: Place) => hits > guardHits;
export const isDown = (hits: Hits, { enemy_id, hits: all }: Place) => (hits[enemy_id] ?? 0) >= all;

const away = ([x, y]: Square, [a, b]: Square) => Math.abs(x - a) + Math.abs(y - b);
/** From a cleared square on the view is free so far, and the next enemies can be reached. */
const reach = 2;

/** Whether the clouds have lifted from a square. */
export const isSeen = (places: readonly Place[], hits: Hits, square: Square): boolean =>
  away(landing, square) <= reach || places.some((one) => away(one.xy, square) <= reach && isDown(hits, one));

export const guardsDown = (places: readonly Place[], hits: Hits): number =>
  places.filter((place) => isGuard(place) && isDown(hits, place)).length;

/** Whether somebody can be fought now. The relic only wakes when its guards have fallen. */
export function isOpen(places: readonly Place[], hits: Hits, place: Place): boolean {
  if (isDown(hits, place)) return false;
  if (isRelic(place)) return places.every((one) => !isGuard(one) || isDown(hits, one));
  return isSeen(places, hits, place.xy);
}

/** Attack for all members, in hundredths: one for each enemy that is down. */
export const moraleOf = (places: readonly Place[], hits: Hits): number =>
  Math.min(20, places.filter((place) => isDown(hits, place)).length);

/** What a fallen guard leaves behind: each strengthens something else, by a tenth. */
export const relicBuffs = ['atk_per', 'hp_max_per', 'def_per'] as const;
export const buffShare = 0.1;

// ---- strength

export const difficulties = [1, 2, 3] as const;
const harder = 10;

export const levelFor = (level: number, difficulty: number): number =>
  Math.max(1, Math.min(100, level + (difficulty - 2) * harder));

/** The enemy group at that level. In the wild neighbours are a little stronger or weaker, and never the same. */
export function groupAt({ enemy_id, unit_id, step }: Place, level: number): number {
  const near = step === 1 ? level + (enemy_id % 5) - 2 : level;
  return unit_id - 1 + Math.max(1, Math.min(100 / step, Math.round(near / step)));
}

// ---- the sooner, the more

export const grades = [
  { name: 'SSS', days: 2, boxes: 6 },
  { name: 'SS', days: 3, boxes: 5 },
  { name: 'S', days: 5, boxes: 4 },
  { name: 'B', days: 7, boxes: 3 },
] as const;

export const dayOf = (startTime: number, now: number): number => Math.floor((now - startTime) / day) + 1;
export const gradeOn = (dayNumber: number) => grades.find(({ days }) => dayNumber <= days) ?? grades[3];

export const raidsADay = 3;
