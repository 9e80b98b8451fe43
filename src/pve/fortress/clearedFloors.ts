/*
 * Turns a corridor's two stage ids into a floor count through the fb_fort_floor table.
 */
import { numberOf, type Tables } from '../../foundation/config/Tables';
import type { PveFortData } from './pveFortHelper';

/** How many floors of a corridor are behind the player. */
export function clearedFloors(tables: Tables, { isEndBattle, progressMap }: PveFortData, corridor: number): number {
  const { finishFbId = 0, unfinishFbId = 0 } = progressMap?.[corridor] ?? {};
  const stage = isEndBattle ? unfinishFbId : finishFbId || unfinishFbId;
  const floor = numberOf(tables, 'fb_fort_floor', 'fb_id', stage, 'floor') || 1;
  // A stage on floor 4 gives 3; when both ids are equal, floor 4 counts too.
  return Math.max(0, finishFbId === unfinishFbId ? floor : floor - 1);
}
