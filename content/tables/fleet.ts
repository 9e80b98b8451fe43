import { COMMAND_MANUAL, DIAMOND, GOLD, HULL_PLATE, STAR_CHART, TACTICS_MANUAL } from '../itemIds';
import { type AttrMap, type ItemEntry, items, range, tidy } from '../rows';
import { shipSkills } from '../skillIds';

// captain and mother ship; their attributes are shared out among the units of a team

export interface PlayerUpgradeRow {
  step: number;
  icon: string;
  title: string;
  /** Player level and cost of the next step. */
  limit_lev: number;
  cost: ItemEntry[];
  reward: ItemEntry[];
  ship_skill_storey: number;
  atr: AttrMap;
  /** What each player level adds. */
  atr_lev: AttrMap;
}

const RANKS = 10;
const SKILL_LAYERS = 4;
export const player_upgrade: PlayerUpgradeRow[] = range(1, RANKS).map((step) => ({
  step,
  icon: `rank_${step}`,
  title: `rank_${step}`,
  limit_lev: step * 10,
  cost: step === RANKS ? [] : items([STAR_CHART, tidy(3 * step ** 1.5)]),
  reward: step === 1 ? [] : items([DIAMOND, step * 50], [TACTICS_MANUAL, step * 2]),
  ship_skill_storey: Math.min(step, SKILL_LAYERS),
  atr: { hp_max: tidy(1000 * step ** 1.6), atk: tidy(100 * step ** 1.6), def: tidy(40 * step ** 1.5), speed: step * 6 },
  atr_lev: { hp_max: 30, atk: 4, def: 1 },
}));

/** Fleet training: what a level of the carrier is worth, and what one of its lessons costs. */
export interface MothershipLevRow {
  lev: number;
  /** Lessons to the next level; none at the top. */
  lessons: number;
  cost: ItemEntry[];
  atr: AttrMap;
}

const SHIP_LEVELS = 60;
export const mothership_lev: MothershipLevRow[] = range(1, SHIP_LEVELS).map((lev) => ({
  lev,
  lessons: lev === SHIP_LEVELS ? 0 : 5,
  cost: lev === SHIP_LEVELS ? [] : items([HULL_PLATE, Math.ceil(lev / 3 + lev ** 2 / 60)]),
  atr: { hp_max: lev * 240, atk: lev * 30, def: lev * 9, speed: Math.floor(lev / 5) * 6 },
}));

export interface MothershipTechRow {
  type: number;
  name: string;
  spine: string;
  skills: number[];
  cost: ItemEntry[];
  atr: AttrMap;
  /** On top, once all of its skills are active. */
  atr_full: AttrMap;
}

export const mothership_tech: MothershipTechRow[] = range(1, 3).map((type) => ({
  type,
  name: `ship_tech_${type}`,
  spine: `ship_${type}`,
  skills: [type * 10 + 1, type * 10 + 2],
  cost: items([HULL_PLATE, 20 * type]),
  atr: { hp_max: type * 600, atk: type * 60, def: type * 24 },
  atr_full: { hp_max: type * 1200, atk: type * 120, def: type * 48, speed: 6 },
}));

export interface MothershipSkillRow {
  id: number;
  name: string;
  desc: string;
  /** A rank of the captain opens each layer. */
  storey: number;
  cost: ItemEntry[];
  atr: AttrMap;
  /** What it costs in battle. */
  energy: number;
  /** A sign under ui/icon/. */
  icon: string;
}

const shipSkillSigns: Record<number, string> = {
  11: 'burst',
  12: 'target',
  21: 'shield',
  22: 'defense',
  31: 'heal',
  32: 'speed',
};

/** The first skill of each ship is open from the start, the second ones come rank by rank. */
export const mothership_skill: MothershipSkillRow[] = mothership_tech.flatMap(({ type, skills }) =>
  skills.map((id, index) => ({
    id,
    name: `ship_skill_${id}`,
    desc: `ship_skill_${id}_text`,
    storey: index ? type + 1 : 1,
    cost: items([HULL_PLATE, 10 * type * (index + 1)]),
    atr: { hp_max: 300 * (index + 1), atk: 30 * (index + 1) },
    energy: shipSkills.find((skill) => skill.id === id)?.energy ?? 0,
    icon: shipSkillSigns[id] ?? 'skill',
  })),
);

// tactics

export interface TacticsRow {
  id: number;
  name: string;
  desc: string;
  /** What activating it costs. */
  cost: ItemEntry[];
}

export const tactics: TacticsRow[] = range(1, 5).map((id) => ({
  id,
  name: `tactics_${id}`,
  desc: `tactics_${id}_text`,
  cost: items([TACTICS_MANUAL, id * 5]),
}));

export interface TacticsLevRow {
  type: number;
  lev: number;
  skill_id: number[];
  /** Of the next level. */
  cost: ItemEntry[];
  atr: AttrMap;
}

const TACTICS_LEVELS = 10;
const tacticsSkillLevels = [1, 5, 10];
const tacticsAttributes: AttrMap[] = [
  { atk_per: 60 },
  { hp_max_per: 110 },
  { def_per: 300 },
  { speed: 1 },
  { crit_rate: 250 },
];

export const tactics_lev: TacticsLevRow[] = tactics.flatMap(({ id: type }) =>
  range(1, TACTICS_LEVELS).map((lev) => ({
    type,
    lev,
    skill_id: tacticsSkillLevels.flatMap((from, index) => (lev >= from ? [type * 100 + index + 1] : [])),
    cost: lev === TACTICS_LEVELS ? [] : items([TACTICS_MANUAL, lev * 3]),
    atr: Object.fromEntries(Object.entries(tacticsAttributes[type - 1]).map(([name, value]) => [name, value * lev])),
  })),
);

/** The effects of each tactic, one after the other. */
const tacticsEffects: AttrMap[][] = [
  [{ speed: 3 }, { skill_dam_per: 300 }, { dam: 500 }],
  [{ hp_max_per: 150 }, { res: 300 }, { be_cure: 1500 }],
  [{ def_per: 300 }, { block_per: 1500 }, { res: 1100 }],
  [{ speed: 3 }, { dam: 200 }, { speed_per: 300 }],
  [{ crit_rate: 200 }, { crit_ratio: 1000 }, { def_break_per: 1000 }],
];

export const tactics_skill: { id: number; skill_lev: number; name: string; value: AttrMap }[] = tactics.flatMap(
  ({ id: type }) =>
    tacticsSkillLevels.map((skill_lev, index) => ({
      id: type * 100 + index + 1,
      skill_lev,
      name: `tactics_skill_${type * 100 + index + 1}`,
      value: tacticsEffects[type - 1][index],
    })),
);

/** All tactics together add to the attributes of the one that a team carries, by their total level. */
export const tactics_fetters: { lev: number; hp_max_per: number; atk_per: number; speed_per: number }[] = [
  5, 10, 20, 30, 40, 50,
].map((lev) => ({ lev, hp_max_per: lev * 20, atk_per: lev * 15, speed_per: lev * 4 }));

// command and knowledge

export interface StudyRow {
  type: number;
  lev: number;
  atr: AttrMap[];
  cost: ItemEntry[];
}

/** From level 0 on: each row has the price of the next level. */
const study = (type: number, levels: number, atr: AttrMap, first: number): StudyRow[] =>
  range(0, levels).map((lev) => ({
    type,
    lev,
    atr: [Object.fromEntries(Object.entries(atr).map(([name, value]) => [name, value * lev]))],
    cost:
      lev === levels
        ? []
        : items([COMMAND_MANUAL, tidy(first * (lev + 1) ** 1.4)], [GOLD, tidy(3000 * (lev + 1) ** 1.6)]),
  }));

const roleStudies: AttrMap[] = [
  { hit_magic: 25, atk: 8 },
  { speed: 1, atk: 9 },
  { atk: 14, crit_rate: 20 },
  { hp_max: 130, def: 5 },
  { hp_max: 80, cure: 30 },
];

/** By role: only units of that role gain. */
export const command_upgrade: (StudyRow & { lev_show: number })[] = roleStudies.flatMap((atr, index) =>
  study(index + 1, 30, atr, 4).map((row) => ({ ...row, lev_show: Math.ceil(row.lev / 5) })),
);

const knowledge: AttrMap[] = [{ hp_max: 60 }, { atk: 7 }, { def: 3 }];

export const command_knowledge: StudyRow[] = knowledge.flatMap((atr, index) => study(index + 1, 20, atr, 3));
