import { robots } from '../cast';
import { FINE_ALLOY, GOLD, ROBOT_CORE, ROBOT_PART, SCRAP } from '../itemIds';
import { type ItemEntry, items, range } from '../rows';
import { skillGroup } from '../skillIds';

const MAX_STAR = 5;
const MAX_LEVEL = 50;

export const reinforce_lev: { lev: number; maxexp: number; maxexp_c: number; dam_up_per: number }[] = range(1, 20).map(
  (lev) => ({
    lev,
    maxexp: 50 * lev * (lev + 1),
    maxexp_c: 100 * lev,
    dam_up_per: (lev - 1) * 250,
  }),
);

export interface RobotMakeRow {
  id: number;
  quality: number;
  cost: ItemEntry[];
  need_reinforce_lev: number;
  reinforce_exp: number;
}

export const reinforce_robot_make: RobotMakeRow[] = robots.map(({ id, quality }, index) => ({
  id,
  quality,
  cost: items([ROBOT_PART, 20 * quality], [ROBOT_CORE, quality - 1]),
  need_reinforce_lev: 1 + index * 2,
  reinforce_exp: quality * 40,
}));

export interface RobotLevRow {
  id: number;
  lev: number;
  needstar: number;
  cost: ItemEntry[];
  score: number;
  add_dam: number;
}

export const reinforce_robot_lev: RobotLevRow[] = robots.flatMap(({ id, quality }) =>
  range(0, MAX_LEVEL).map((lev) => ({
    id,
    lev,
    needstar: Math.min(MAX_STAR, Math.floor(lev / 10) + 1),
    cost: lev === MAX_LEVEL ? [] : items([ROBOT_PART, 2 + lev], [GOLD, 400 * quality * (lev + 1)]),
    score: lev * quality * 25,
    add_dam: lev * quality * 4,
  })),
);

export interface RobotStarRow {
  id: number;
  star: number;
  cost: ItemEntry[];
  score: number;
  base_harm: number;
  reinforce_exp: number;
}

export const reinforce_robot_star: RobotStarRow[] = robots.flatMap(({ id, quality }) =>
  range(1, MAX_STAR).map((star) => ({
    id,
    star,
    cost: star === MAX_STAR ? [] : items([ROBOT_CORE, star * quality * 2]),
    score: star * quality * 180,
    base_harm: star * quality * 30,
    reinforce_exp: star * quality * 20,
  })),
);

export interface RobotSkillRow {
  id: number;
  star: number;
  /** From level, to level. */
  lev: [number, number];
  skill: number;
  cd: number;
}

export const reinforce_robot_skill: RobotSkillRow[] = robots.flatMap(({ id, strike }) =>
  range(1, MAX_STAR).map((star) => ({ id, star, lev: [0, MAX_LEVEL], skill: skillGroup(id, 1), cd: strike.cd })),
);

export const reinforce_lev_desc: { id: number; lev: number; add_dam: string }[] = robots.flatMap(({ id }) =>
  [10, 20, 30, 40, 50].map((lev) => ({ id, lev, add_dam: 'robot_milestone' })),
);

/** The compose factory: recipes by tab. */
export const compose: { id: number; type: number; item: ItemEntry[]; material: ItemEntry[] }[] = [
  { id: 1, type: 1, item: items([ROBOT_PART, 1]), material: items([SCRAP, 5], [GOLD, 500]) },
  { id: 2, type: 1, item: items([ROBOT_CORE, 1]), material: items([ROBOT_PART, 30], [GOLD, 20_000]) },
  { id: 3, type: 2, item: items([FINE_ALLOY, 1]), material: items([SCRAP, 40], [GOLD, 5000]) },
];
