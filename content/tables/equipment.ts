import { equipmentId, FINE_OIL, GOLD, OIL, RECAST_DIE, TRAIT_CLAMP } from '../itemIds';
import { type AttrMap, type ItemEntry, items, range, tidy } from '../rows';
import { equipmentTraits } from '../traits';

/** Main attributes stand in columns of their own (atk, hp_max, crit_rate ...). */
export interface ItemEquipRow extends EquipAttributes {
  id: number;
  job: number;
  star: number;
  score: number;
  first_num: number;
  second_num: number;
  skill_group: number;
  second_group: number[];
  /** Experience that the piece gives when it is fed to another. */
  upgrade_exp: number;
  recast_cost: ItemEntry[];
}

export interface EquipConfigRow {
  id: number;
  max_lev: number;
  /** Pairs: item, experience. */
  cost: number[];
  first_attr_limit: number;
  second_attr_limit: number;
  skill_limit: number;
  recast_openlev: number;
  inherit_per: number;
  parameter: number;
  lockskill_item: ItemEntry[];
  lockskill_openday: number;
}

/** What a five-star piece carries in each place; lower stars carry a share of it. */
const mainAttributes: AttrMap[] = [
  { atk: 420 },
  { hp_max: 3600, crit_res: 400 },
  { def: 210, hp_max: 1800 },
  { atk: 210, crit_rate: 500 },
  { speed: 8, hp_max: 1400 },
  { hp_max: 2400, atk: 160 },
];
/** Every piece has all of these columns, most of them 0. */
type EquipAttributes = Record<keyof typeof noAttributes, number>;
const noAttributes = {
  atk: 0,
  hp_max: 0,
  crit_rate: 0,
  crit_ratio: 0,
  dam: 0,
  res: 0,
  res_s: 0,
  res_p: 0,
  hit_magic: 0,
  dodge_magic: 0,
  crit_res: 0,
  def_per: 0,
  def: 0,
  speed: 0,
  atk_per: 0,
  hp_max_per: 0,
};
const starShare = [0, 0.12, 0.25, 0.42, 0.66, 1];

const mainAttributesOf = (pos: number, star: number): AttrMap =>
  Object.fromEntries(
    Object.entries(mainAttributes[pos - 1])
      .slice(0, star < 3 ? 1 : 2)
      .map(([name, value]) => [name, Math.ceil(value * starShare[star])]),
  );

export const itemEquip: ItemEquipRow[] = range(1, 5).flatMap((job) =>
  range(1, 6).flatMap((pos) =>
    range(1, 5).map((star) => {
      const attributes = mainAttributesOf(pos, star);
      return {
        id: equipmentId(job, pos, star),
        job,
        star,
        // Its attributes say it all.
        score: 0,
        first_num: Object.keys(attributes).length,
        second_num: star < 3 ? 0 : star < 5 ? 1 : 2,
        skill_group: star < 4 ? 0 : star - 3,
        second_group: star < 3 ? [] : [job, 6],
        upgrade_exp: 40 * 3 ** (star - 1),
        recast_cost: items([GOLD, 2000 * star], [RECAST_DIE, star - 2 > 0 ? star - 2 : 1]),
        ...noAttributes,
        ...attributes,
      };
    }),
  ),
);

export const equip_config: EquipConfigRow[] = [
  {
    id: 1,
    max_lev: 20,
    cost: [OIL, 50, FINE_OIL, 500],
    first_attr_limit: 4,
    second_attr_limit: 8,
    skill_limit: 12,
    recast_openlev: 8,
    inherit_per: 8000,
    parameter: 10,
    lockskill_item: items([TRAIT_CLAMP, 1]),
    lockskill_openday: 3,
  },
];

export const equip_skill_desc: { id: number; name: string; desc: string; icon: string }[] = equipmentTraits.map(
  ({ id }) => ({ id, name: `trait_${id}`, desc: `trait_${id}_text`, icon: `${id}` }),
);

/** Group 1 is rolled by four-star pieces, group 2 by five-star ones. */
export const equip_skill_group: { id: number; skill_id: number }[] = [1, 2].flatMap((group) =>
  equipmentTraits
    .filter(({ quality }) => quality >= group && quality <= group + 1)
    .map(({ id }) => ({ id: group, skill_id: id })),
);

export const equip_skill_score: { id: number; val: number; ability_type: number }[] = equipmentTraits.map(
  ({ id, score, isDeed }) => ({ id, val: score, ability_type: isDeed ? 2 : 1 }),
);

/** Sub attributes that each role's pieces can roll; group 6 is open to every role. */
const subAttributes: [group: number, attr: string, best: number][] = [
  [1, 'hit_magic', 900],
  [1, 'speed', 7],
  [1, 'crit_res', 700],
  [2, 'speed', 9],
  [2, 'dodge_magic', 800],
  [2, 'crit_rate', 700],
  [3, 'crit_rate', 900],
  [3, 'atk_per', 700],
  [3, 'crit_ratio', 1600],
  [4, 'def_per', 1000],
  [4, 'block_per', 800],
  [4, 'res', 500],
  [5, 'cure', 1000],
  [5, 'be_cure', 900],
  [5, 'speed', 7],
  [6, 'hp_max', 2200],
  [6, 'atk', 240],
  [6, 'def', 120],
];

export const equip_sub_attr: { id: number; star: number; attr: string; min: number; max: number }[] =
  subAttributes.flatMap(([id, attr, best]) =>
    range(3, 5).map((star) => {
      const max = Math.ceil(best * starShare[star]);
      return { id, star, attr, min: Math.ceil(max * 0.4), max };
    }),
  );

export const equip_upgrade: { star: number; lev: number; need_exp: number; expend: ItemEntry[] }[] = range(
  1,
  5,
).flatMap((star) =>
  range(0, star * 4).map((lev) => ({
    star,
    lev,
    need_exp: tidy(60 * star * 1.28 ** lev),
    expend: items([GOLD, 10 * star]),
  })),
);

export const equip_upgrade_attr: { lev: number; attr_add_per: number }[] = range(1, 20).map((lev) => ({
  lev,
  attr_add_per: lev * 600,
}));

/** What resonance adds for each role beside the rest. */
const resonanceOfRole = ['', 'hit_magic', 'dodge_magic', 'crit_rate', 'block_per', 'cure'];

/** Resonance of six worn pieces, by role and their lowest star. */
export const equip_star_res: { type: number; star: number; atr: AttrMap[] }[] = range(1, 5).flatMap((type) =>
  range(2, 5).map((star) => ({
    type,
    star,
    atr: [{ hp_max_per: (star - 1) * 200, atk_per: (star - 1) * 150, [resonanceOfRole[type]]: (star - 1) * 150 }],
  })),
);

/** The same by role and their lowest strengthening level. */
export const equip_upgrade_res: { type: number; lev: number; atr: AttrMap[] }[] = range(1, 5).flatMap((type) =>
  [5, 10, 15, 20].map((lev) => ({ type, lev, atr: [{ def_per: lev * 40, hp_max_per: lev * 30 }] })),
);
