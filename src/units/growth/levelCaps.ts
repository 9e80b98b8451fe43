import { numberIn, numberOf, type Tables } from '../../foundation/config/Tables';

/** How high a unit may rise: by its breakthrough step, by its star, by the account's sync level. The lowest one holds. */
export type LevelCaps = [byStep: number, byStar: number, bySync: number];

export function levelCaps(tables: Tables, steps: number, star: number, accountSync: number): LevelCaps {
  return [
    numberOf(tables, 'heroPromotion', 'break_lev', steps, 'max_lev'),
    lastLevelOpenTo(tables, 'need_star', star),
    Math.min(lastLevelOpenTo(tables, 'sync_lev', accountSync), nextSyncGate(tables, accountSync)[0]),
  ];
}

/** The first level that the account's sync level keeps shut, and the sync level that opens it. */
export function nextSyncGate(tables: Tables, accountSync: number): [level: number, syncLevel: number] {
  const rows = tables.get('heroLv');
  let level = 0;
  let needed = 0;
  for (let index = 0; index < (rows?.size() ?? 0); index++) {
    const row = rows!.getRow(index);
    level = numberIn(row, 'lv');
    needed = numberIn(row, 'sync_lev');
    if (needed > accountSync) return [level, needed];
  }
  return [Number.MAX_VALUE, needed];
}

/** The step at which a unit of that star stands still; the last one when nothing holds it back. */
export function lastStepOfStar(tables: Tables, star: number): number {
  const rows = tables.get('heroPromotion');
  let step = 0;
  for (let index = 0; index < (rows?.size() ?? 0); index++) {
    const row = rows!.getRow(index);
    step = numberIn(row, 'break_lev');
    if (numberIn(row, 'need_star') > star) break;
  }
  return step;
}

/** The last level whose row asks for no more than `owned` in that column. */
function lastLevelOpenTo(tables: Tables, column: 'need_star' | 'sync_lev', owned: number): number {
  const rows = tables.get('heroLv');
  let level = 0;
  for (let index = 0; index < (rows?.size() ?? 0); index++) {
    const row = rows!.getRow(index);
    if (numberIn(row, column) <= owned) level = numberIn(row, 'lv');
  }
  return level;
}
