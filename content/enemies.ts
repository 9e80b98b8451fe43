import { range, tidy } from './rows';

/** Enemy groups are numbered by their strength, so that every mode can ask for one. */
export const enemyGroup = (level: number) => 1000 + Math.max(1, Math.min(100, Math.round(level)));

export const BOSSES = [20508, 20509, 20510, 20511, 20512] as const;
const BOSS_STEP = 5;
export const bossLevels = range(1, 100 / BOSS_STEP).map((step) => step * BOSS_STEP);
/** A boss with its escort, at about that level. */
export const bossGroup = (boss: number, level: number) =>
  2000 +
  (BOSSES.indexOf(boss as (typeof BOSSES)[number]) + 1) * 100 +
  Math.max(1, Math.min(bossLevels.length, Math.round(level / BOSS_STEP)));

/** How far units of a level have usually come, theirs and the player's: breakthrough step and star. */
export const growthAt = (level: number) => ({
  steps: Math.max(0, Math.min(8, Math.ceil(level / 10) - 2)),
  star: Math.min(10, 3 + Math.floor(level / 14)),
});

/** With a team of this power two of three fights against a group of that level are won. `npm run fights` tells. */
export const recommendedPower = (level: number) => tidy(4900 + 217 * level + 8.4 * level ** 2, 3);
