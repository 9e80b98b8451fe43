/*
 * Derives the chip tables from five families and five levels. `every` crosses the two once, and
 * both the chip rows and their attribute rows are mapped from it, so their ids match through
 * `chipId`. Skills come separately from `chipTraits`.
 */
import { chipId, GOLD, SOLDER } from '../itemIds';
import { type AttrMap, type ItemEntry, items, range } from '../rows';
import { chipTraits } from '../traits';

export interface TacticsChipRow {
  id: number;
  icon: string;
  quality: number;
  /** One attribute pool an attribute slot. */
  attr_com: string[];
  ref_expend: ItemEntry[];
  lucky_ref_num: number;
  /**
   * 0 below level 4, where `lucky_ref_num` is 0 too.
   */
  lucky_skill_quality: number;
  /** Chip one level up, 0 at the top. */
  next_id: number;
  merge_cost: ItemEntry[];
  /** Chance of a merge in percent with 2, 3, 4 and 5 chips. */
  merge_rate: number[];
  /** Research points that each chip lost in a failed merge earns. */
  merge_score: number;
  merge_desc: string;
  /** What dismantling gives. */
  dismantle: ItemEntry[];
}

export interface ChipSkillRow {
  skill: number;
  quality: number;
  icon: string;
  name: string;
  desc: string;
  cd: number;
  score: number;
  ability_type: number;
  /** Found less often than others of its quality. */
  rare: boolean;
}

/** What the first and the second attribute of a top-level chip can be, family by family. */
const families: [fixed: AttrMap, share: AttrMap][] = [
  [
    { atk: 300, speed: 8 },
    { atk_per: 900, crit_ratio: 1800, dam: 600 },
  ],
  [
    { hp_max: 3000, def: 90 },
    { hp_max_per: 1000, crit_res: 1200, be_cure: 1100 },
  ],
  [
    { def: 160, hp_max: 1800 },
    { def_per: 1200, block_per: 900, res: 600 },
  ],
  [
    { speed: 12, atk: 170 },
    { crit_rate: 900, dodge_magic: 1000, speed_per: 400 },
  ],
  [
    { atk: 220, hp_max: 1900 },
    { hit_magic: 1000, skill_dam_per: 800, dodge_magic: 900 },
  ],
];
/**
 * Indexed by level, so the leading 0 is a filler for the missing level 0.
 */
const levelShare = [0, 0.15, 0.3, 0.5, 0.72, 1];
/**
 * Rounding up keeps small attributes from vanishing: a speed of 8 becomes 2, 3, 4, 6 and 8 from
 * level 1 to 5.
 */
const scaled = (map: AttrMap, level: number): AttrMap =>
  Object.fromEntries(Object.entries(map).map(([name, value]) => [name, Math.ceil(value * levelShare[level])]));

/**
 * A family's number is its position in `families` plus one; reordering that list would give
 * existing chip ids other attributes.
 */
const every = families.flatMap((pools, index) => range(1, 5).map((level) => ({ pools, family: index + 1, level })));

/**
 * Levels 1 and 2 have one attribute slot, higher ones two. `next_id` links a family's levels into
 * a chain that ends with 0 at level 5. Powers bind before products: at level 3 a merge costs 2000
 * × 9 = 18,000 gold, dismantling returns 300 × 27 = 8,100, and a lost chip scores 4² = 16.
 */
export const tactics_chip: TacticsChipRow[] = every.map(({ family, level }) => ({
  id: chipId(family, level),
  icon: `chip${family}_${level}`,
  quality: level,
  attr_com: level < 3 ? ['fixed'] : ['fixed', 'per'],
  ref_expend: items([GOLD, 5000 * level], [SOLDER, level]),
  lucky_ref_num: level < 4 ? 0 : 10,
  lucky_skill_quality: level < 4 ? 0 : level - 2,
  next_id: level < 5 ? chipId(family, level + 1) : 0,
  merge_cost: items([GOLD, 2000 * level ** 2]),
  merge_rate: [25, 50, 75, 100],
  merge_score: 4 ** (level - 1),
  merge_desc: 'chip_merge_text',
  dismantle: items([SOLDER, level], [GOLD, 300 * level ** 3]),
}));

/**
 * Rows of levels 1 and 2 carry `attr_per` as well, although their `attr_com` lists just `fixed`.
 */
export const tactics_chip_attr: { id: number; attr_fixed: AttrMap; attr_per: AttrMap }[] = every.map(
  ({ pools: [fixed, share], family, level }) => ({
    id: chipId(family, level),
    attr_fixed: scaled(fixed, level),
    attr_per: scaled(share, level),
  }),
);

/**
 * The reward is built with `chipId` and must name a chip that `every` contains, here family 1 at
 * level 4.
 */
export const tactics_chip_config: {
  id: string;
  open_lev: [number, number];
  open_lev2: [number, number];
  reward: ItemEntry[];
  score_max: number;
}[] = [{ id: '1', open_lev: [30, 4], open_lev2: [60, 6], reward: items([chipId(1, 4), 1]), score_max: 100 }];

/**
 * The trait's id serves as key, icon and stem of both text keys. A trait that doesn't state `rare`
 * counts as false.
 */
export const tactics_chip_skill: ChipSkillRow[] = chipTraits.map(({ id, quality, score, isDeed, rare = false }) => ({
  skill: id,
  quality,
  icon: `${id}`,
  name: `trait_${id}`,
  desc: `trait_${id}_text`,
  cd: 0,
  score,
  ability_type: isDeed ? 2 : 1,
  rare,
}));
