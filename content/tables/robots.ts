import { milestoneAttack, robots } from '../cast';
import { ALLOY, FINE_ALLOY, FINE_OIL, GOLD, OIL, ROBOT_CORE, ROBOT_PART, SCRAP } from '../itemIds';
import { type ItemEntry, items, range } from '../rows';
import { coolDownOf, skillGroup, skillGroups, skillId } from '../skillIds';

const MAX_STAR = 5;
const LEVELS_A_STAR = 10;
const MAX_LEVEL = MAX_STAR * LEVELS_A_STAR;

export interface IndustryRow {
  lev: number;
  /** All the experience at which the level ends. */
  maxexp: number;
  /** From the start of the level to its end. */
  maxexp_c: number;
  /** What it adds to all robots, in ten-thousandths. */
  dam_up_per: number;
}

export const reinforce_lev: IndustryRow[] = range(1, 10).map((lev) => ({
  lev,
  maxexp: 50 * lev * (lev + 1),
  maxexp_c: 100 * lev,
  dam_up_per: (lev - 1) * 300,
}));

export interface RobotMakeRow {
  id: number;
  quality: number;
  cost: ItemEntry[];
  need_reinforce_lev: number;
  reinforce_exp: number;
}

/** Two can be built from the start: a team takes two. */
const openAt = [1, 1, 2, 4, 6, 8];

export const reinforce_robot_make: RobotMakeRow[] = robots.map(({ id, quality }, index) => ({
  id,
  quality,
  cost: items([ROBOT_PART, 20 * quality], [ROBOT_CORE, quality - 1]),
  need_reinforce_lev: openAt[index],
  reinforce_exp: quality * 40,
}));

export interface RobotLevRow {
  id: number;
  lev: number;
  /** The star at which a robot can reach this level. */
  needstar: number;
  /** From this level to the next. */
  cost: ItemEntry[];
  score: number;
  add_dam: number;
}

export const reinforce_robot_lev: RobotLevRow[] = robots.flatMap(({ id, quality }) =>
  range(0, MAX_LEVEL).map((lev) => {
    const milestones = Math.floor(lev / LEVELS_A_STAR);
    return {
      id,
      lev,
      needstar: Math.max(1, Math.ceil(lev / LEVELS_A_STAR)),
      cost:
        lev === MAX_LEVEL
          ? []
          : items([ROBOT_PART, 2 + lev + Math.floor(lev ** 2 / 12)], [GOLD, 400 * quality * (lev + 1)]),
      score: quality * (lev * 25 + milestones * 100),
      add_dam: lev * quality * 4 + milestones * milestoneAttack(quality),
    };
  }),
);

export interface RobotStarRow {
  id: number;
  star: number;
  /** From this star to the next. */
  cost: ItemEntry[];
  score: number;
  base_harm: number;
  /** What the industry learns by raising a robot from this star. */
  reinforce_exp: number;
}

export const reinforce_robot_star: RobotStarRow[] = robots.flatMap(({ id, quality }) =>
  range(1, MAX_STAR).map((star) => ({
    id,
    star,
    cost: star === MAX_STAR ? [] : items([ROBOT_CORE, star * quality]),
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

export const reinforce_robot_skill: RobotSkillRow[] = robots.flatMap(({ id }) => {
  const group = skillGroups.find((one) => one.id === skillGroup(id, 1))!;
  return range(1, MAX_STAR).map((star) => ({
    id,
    star,
    lev: [0, MAX_LEVEL],
    skill: skillId(group.id, star),
    cd: coolDownOf(group, star),
  }));
});

export const reinforce_lev_desc: { id: number; lev: number; add_dam: string }[] = robots.flatMap(({ id, quality }) =>
  range(1, MAX_STAR).map((star) => ({ id, lev: star * LEVELS_A_STAR, add_dam: `robot_milestone${quality}` })),
);

/** The compose factory: recipes by tab. */
export const compose: { id: number; type: number; item: ItemEntry[]; material: ItemEntry[] }[] = [
  { id: 1, type: 1, item: items([ROBOT_PART, 1]), material: items([SCRAP, 5], [GOLD, 500]) },
  { id: 2, type: 1, item: items([ROBOT_CORE, 1]), material: items([ROBOT_PART, 30], [GOLD, 20_000]) },
  { id: 3, type: 2, item: items([FINE_ALLOY, 1]), material: items([SCRAP, 40], [GOLD, 5000]) },
  { id: 4, type: 2, item: items([FINE_OIL, 1]), material: items([OIL, 8], [GOLD, 2000]) },
  { id: 5, type: 2, item: items([FINE_ALLOY, 1]), material: items([ALLOY, 10], [GOLD, 1000]) },
];
