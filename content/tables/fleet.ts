import { COMMAND_MANUAL, DIAMOND, GOLD, HULL_PLATE, LINK_CRYSTAL, STAR_CHART, TACTICS_MANUAL } from '../itemIds';
import { type AttrMap, type ItemEntry, items, range, settings, tidy } from '../rows';
import { shipSkills } from '../skillIds';

// sync centre

export interface SyncBonusRow {
  id: number;
  add_stats: AttrMap;
  add_hpper: AttrMap;
  /** What the next level adds. */
  add_stats_single: AttrMap;
  add_hpper_single: AttrMap;
  cost_item: ItemEntry[];
}

const linkStats = (level: number): AttrMap => ({
  hp_max: level * 45,
  atk: level * 5,
  def: level * 2,
  speed: Math.floor(level / 10),
});
const linkShare = (level: number): AttrMap => ({
  hp_max_per: Math.floor(level / 10) * 100,
  atk_per: Math.floor(level / 10) * 100,
});
const difference = (next: AttrMap, now: AttrMap): AttrMap =>
  Object.fromEntries(Object.entries(next).map(([name, value]) => [name, value - (now[name] ?? 0)]));

const LINK_LEVELS = 60;
export const syncBonus: SyncBonusRow[] = range(1, LINK_LEVELS).map((id) => ({
  id,
  add_stats: linkStats(id),
  add_hpper: linkShare(id),
  add_stats_single: id === LINK_LEVELS ? {} : difference(linkStats(id + 1), linkStats(id)),
  add_hpper_single: id === LINK_LEVELS ? {} : difference(linkShare(id + 1), linkShare(id)),
  cost_item: id === LINK_LEVELS ? [] : items([LINK_CRYSTAL, 2 + id]),
}));

export const syncSlot: { id: number; cost_item_1: ItemEntry[]; cost_item_2: ItemEntry[] }[] = range(6, 30).map(
  (id) => ({
    id,
    cost_item_1: items([LINK_CRYSTAL, (id - 5) * 10]),
    cost_item_2: items([DIAMOND, (id - 5) * 50]),
  }),
);

export const syncConfig = settings('id', 'name', {
  slot_removecost: items([DIAMOND, 50]),
  star_arr: [5, 6, 8, 10, 13],
  star_arr_reward: items([LINK_CRYSTAL, 10]),
});

// captain and mother ship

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
}

const RANKS = 10;
export const player_upgrade: PlayerUpgradeRow[] = range(1, RANKS).map((step) => ({
  step,
  icon: `rank_${step}`,
  title: `rank_${step}`,
  limit_lev: step * 10,
  cost: step === RANKS ? [] : items([STAR_CHART, step * 10], [GOLD, step * step * 20_000]),
  reward: step === 1 ? [] : items([DIAMOND, step * 50]),
  ship_skill_storey: Math.ceil(step / 2),
  atr: { hp_max: step * 500, atk: step * 60, def: step * 25, speed: step * 2 },
}));

export interface MothershipTechRow {
  type: number;
  name: string;
  spine: string;
  /** Skills by layer, and what each level of the tech costs. */
  skills: number[];
  cost: ItemEntry[];
}

export const mothership_tech: MothershipTechRow[] = range(1, 3).map((type) => ({
  type,
  name: `ship_tech_${type}`,
  spine: `ship_${type}`,
  skills: [type * 10 + 1, type * 10 + 2],
  cost: items([HULL_PLATE, 20 * type]),
}));

export interface MothershipSkillRow {
  id: number;
  name: string;
  desc: string;
  storey: number;
  /** What it costs in battle. */
  energy: number;
  /** A sign under ui/icon/. */
  icon: string;
}

const shipSkillSigns: Record<number, string> = {
  11: 'burst',
  12: 'unlock',
  21: 'shield',
  22: 'defense',
  31: 'heal',
  32: 'speed',
};

export const mothership_skill: MothershipSkillRow[] = mothership_tech.flatMap(({ skills }) =>
  skills.map((id, index) => ({
    id,
    name: `ship_skill_${id}`,
    desc: `ship_skill_${id}_text`,
    storey: index + 1,
    energy: shipSkills.find((skill) => skill.id === id)?.energy ?? 0,
    icon: shipSkillSigns[id] ?? 'skill',
  })),
);

// tactics

export const tactics: { id: number; name: string; desc: string }[] = range(1, 5).map((id) => ({
  id,
  name: `tactics_${id}`,
  desc: `tactics_${id}_text`,
}));

export interface TacticsLevRow {
  type: number;
  lev: number;
  skill_id: number[];
  cost: ItemEntry[];
  atr: AttrMap;
}

const tacticsSkillLevels = [1, 5, 10];
const tacticsAttributes: AttrMap[] = [
  { atk_per: 60 },
  { hp_max_per: 80 },
  { def_per: 90 },
  { speed: 2 },
  { crit_rate: 50 },
];

export const tactics_lev: TacticsLevRow[] = tactics.flatMap(({ id: type }) =>
  range(1, 10).map((lev) => ({
    type,
    lev,
    skill_id: tacticsSkillLevels.flatMap((from, index) => (lev >= from ? [type * 100 + index + 1] : [])),
    cost: lev === 10 ? [] : items([TACTICS_MANUAL, lev * 3]),
    atr: Object.fromEntries(Object.entries(tacticsAttributes[type - 1]).map(([name, value]) => [name, value * lev])),
  })),
);

export const tactics_skill: { id: number; skill_lev: number; name: string; value: AttrMap }[] = tactics.flatMap(
  ({ id: type }) =>
    tacticsSkillLevels.map((skill_lev, index) => ({
      id: type * 100 + index + 1,
      skill_lev,
      name: `tactics_${type}`,
      value: tacticsAttributes[type - 1],
    })),
);

/** All tactics together make the fleet stronger, by their total level. */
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

const study = (type: number, levels: number, atr: AttrMap, first: number): StudyRow[] =>
  range(1, levels).map((lev) => ({
    type,
    lev,
    atr: [Object.fromEntries(Object.entries(atr).map(([name, value]) => [name, value * lev]))],
    cost: lev === levels ? [] : items([COMMAND_MANUAL, tidy(first * lev ** 1.4)], [GOLD, tidy(3000 * lev ** 1.6)]),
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
