import { baseStarOf, cast } from '../cast';
import { DIAMOND, REFORM_SERUM } from '../itemIds';
import { type ItemEntry, items, range, settings } from '../rows';
import { levelsOf, reformedPlaces, skillId, unitGroups } from '../skillIds';
import { REFORM_LEVELS, reformTraitId } from '../traits';

/** Levels 1 to 5 are the first tier, 6 to 10 the second. */
const tierOf = (lev: number) => (lev <= 5 ? 1 : 2);

export interface ReformRow {
  group: number;
  type: number;
  lev: number;
  /** The level's tier; for type 3 the position of the skill that it raises. */
  lev_type: number;
  /** What it is good for: attack (1), defense (2), support (3). */
  use: number;
  skill_id: number;
  atk: number;
  hp_max: number;
  def: number;
  speed: number;
  score: number;
  ability_type: number;
  icon: string;
  name: string;
  desc: string;
  cost: ItemEntry[];
}

/** Groups of the guild's reform lab: type, use, and the position of the skill that it raises. */
const groups: [group: number, type: number, use: number, raised?: number][] = [
  [101, 1, 1],
  [102, 1, 1],
  [201, 2, 2],
  [202, 2, 3],
  [301, 3, 3, 4],
  [302, 3, 3, 5],
];

export const reform: ReformRow[] = groups.flatMap(([group, type, use, raised]) =>
  range(0, REFORM_LEVELS).map((lev) => {
    const trait = lev && !raised ? reformTraitId(group, lev) : 0;
    return {
      group,
      type,
      lev,
      lev_type: raised ?? tierOf(lev),
      use,
      skill_id: trait,
      atk: lev * 12,
      hp_max: lev * 110,
      def: lev * 5,
      speed: 0,
      score: lev * 150,
      ability_type: 2,
      icon: `reform_${group}`,
      name: `reform_${group}`,
      desc: trait ? `trait_${trait}_text` : `reform_${group}_text`,
      cost: lev === REFORM_LEVELS ? [] : items([REFORM_SERUM, 5 + lev * 5]),
    };
  }),
);

/** The level that all groups together need before one of them opens, and what a reset costs. */
export const reform_group: { group: number; type: number; unlock_lev: number }[] = groups.map(
  ([group, type], index) => ({ group, type, unlock_lev: [0, 0, 5, 10, 15, 25][index] }),
);
export const reform_config = settings('name', 'value', { reset_cost: items([DIAMOND, 50]) });

export const reform_maxlev: { type: number; lev_type: number; max_lev: number }[] = [
  { type: 1, lev_type: 1, max_lev: 5 },
  { type: 1, lev_type: 2, max_lev: 10 },
  { type: 2, lev_type: 1, max_lev: 5 },
  { type: 2, lev_type: 2, max_lev: 10 },
  { type: 3, lev_type: 4, max_lev: REFORM_LEVELS },
  { type: 3, lev_type: 5, max_lev: REFORM_LEVELS },
];

const reformable = cast.filter(({ id }) => baseStarOf(id) === 5);

export interface ReformInlayRow {
  id: number;
  type: number;
  /** Kind 1: the unit's star, kind 2: its level. */
  unlock: [kind: number, value: number];
  /** Unit type, star, count. */
  expend1: number[];
  /** Camp (0 = any), star, count. */
  expend2: number[];
}

export const reform_inlay: ReformInlayRow[] = reformable.flatMap(({ id }) => [
  { id, type: 1, unlock: [2, 60], expend1: [], expend2: [0, 5, 1] },
  { id, type: 2, unlock: [1, 8], expend1: [], expend2: [0, 5, 2] },
  { id, type: 3, unlock: [1, 10], expend1: [id, 5, 1], expend2: [] },
]);

export const reform_skill_lev: { id: number; skill_num: number; lev: number; skill_id: number; desc: string }[] =
  reformable.flatMap((unit) =>
    unitGroups(unit)
      .filter(({ id }) => reformedPlaces.includes(id % 10))
      .flatMap((group) =>
        levelsOf(group).map(({ lev }) => ({
          id: unit.id,
          skill_num: group.id % 10,
          lev,
          skill_id: skillId(group.id, lev),
          desc: `skill_${group.id}_${lev === 1 ? 'text' : `lev${lev}`}`,
        })),
      ),
  );
