import { range } from './rows';

/** Enemy groups are numbered by their strength, so that every mode can ask for one. */
export const enemyGroup = (level: number) => 1000 + Math.max(1, Math.min(100, Math.round(level)));

export const BOSSES = [20508, 20509, 20510, 20511, 20512] as const;
export const bossLevels = range(1, 10).map((step) => step * 10);
/** A boss with its escort, at the next ten levels up. */
export const bossGroup = (boss: number, level: number) =>
  2000 + (BOSSES.indexOf(boss as (typeof BOSSES)[number]) + 1) * 100 + Math.max(1, Math.min(10, Math.ceil(level / 10)));

/** How far units of a level have usually come, theirs and the player's: breakthrough step and star. */
export const growthAt = (level: number) => ({
  steps: Math.max(0, Math.min(8, Math.ceil(level / 10) - 2)),
  star: Math.min(10, 3 + Math.floor(level / 14)),
});
