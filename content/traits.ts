import { mapValues } from 'es-toolkit';
import { worthOf } from './attributeWeights';
import { type AttrMap, range } from './rows';

/** Passive effects that equipment, chips, pilots and reforms bring along. Their names stand in languages/skills.ts. */
export interface Trait {
  id: number;
  quality: number;
  value: AttrMap;
  /** What it adds to its wearer's power. */
  score: number;
  /** It raises no attribute but does something in battle: its score counts for the wearer by itself. */
  isDeed: boolean;
  /** Found less often than others of its quality. */
  rare?: boolean;
}

const trait = (id: number, quality: number, value: AttrMap): Trait => ({
  id,
  quality,
  value,
  score: worthOf(value),
  isDeed: false,
});
const deed = (id: number, quality: number, score: number, value: AttrMap): Trait => ({
  id,
  quality,
  score,
  value,
  isDeed: true,
});
const rare = (one: Trait): Trait => ({ ...one, rare: true });

export const equipmentTraits: Trait[] = [
  trait(8001, 1, { hit_rate: 500, crit_rate: 300 }),
  trait(8002, 1, { crit_res: 600 }),
  trait(8003, 2, { atk_per: 400 }),
  trait(8004, 2, { hp_max_per: 500 }),
  trait(8005, 2, { speed: 8 }),
  trait(8006, 3, { crit_rate: 600, crit_ratio: 1000 }),
  trait(8007, 3, { def_per: 800, res: 300 }),
  trait(8008, 3, { cure: 800, be_cure: 800 }),
  trait(8009, 1, { dodge_magic: 500 }),
  trait(8010, 2, { hit_magic: 500, speed: 4 }),
  deed(8011, 2, 90, { plating: 500 }),
  deed(8012, 3, 200, { thorns: 1000 }),
  deed(8013, 3, 210, { leech: 600 }),
  deed(8014, 3, 220, { double_hit: 1000 }),
];

export const chipTraits: Trait[] = [
  trait(8101, 1, { atk: 60 }),
  trait(8102, 1, { hp_max: 700 }),
  trait(8103, 1, { def: 30 }),
  trait(8104, 2, { dam_p: 400 }),
  trait(8105, 2, { dam_s: 400 }),
  trait(8106, 2, { block_per: 500 }),
  trait(8107, 3, { skill_dam_per: 900 }),
  trait(8108, 3, { speed: 12, dodge_magic: 500 }),
  trait(8109, 3, { holy_dam_per: 700 }),
  trait(8110, 1, { speed: 6 }),
  trait(8111, 1, { crit_rate: 300 }),
  trait(8112, 1, { hit_magic: 400 }),
  trait(8113, 2, { crit_rate: 300, crit_ratio: 800 }),
  deed(8114, 2, 90, { plating: 500 }),
  rare(deed(8115, 2, 110, { mend: 100 })),
  rare(deed(8116, 3, 280, { double_hit: 1500 })),
  rare(deed(8117, 3, 300, { rebirth: 2500 })),
  rare(deed(8118, 3, 270, { leech: 800 })),
];

/** What a pilot gives to the unit that they board; a trait has the id of its pilot. */
export const pilotTraits: Trait[] = [
  trait(7001, 2, { crit_rate: 500 }),
  trait(7002, 2, { hp_max_per: 500 }),
  trait(7003, 3, { speed: 12 }),
  trait(7004, 3, { be_cure: 1200 }),
  trait(7005, 4, { dam: 800, hit_magic: 500 }),
  trait(7006, 4, { res: 800, block_per: 500 }),
  trait(7007, 5, { crit_rate: 1000, crit_ratio: 2500 }),
  trait(7008, 5, { cure: 1500, speed: 15 }),
];

export const REFORM_LEVELS = 10;
export const reformTraitId = (group: number, level: number) => group * 100 + level;
/** What the reforms of the guild's lab bring; each of its levels adds a tenth, but no speed: who strikes first wins too often. */
const reforms: [group: number, value: AttrMap][] = [
  [101, { dam_p: 400 }],
  [102, { dam_s: 400 }],
  [201, { block_per: 500 }],
  [202, { speed: 12, dodge_magic: 500 }],
];
const reformTraits = reforms.flatMap(([group, value]) =>
  range(1, REFORM_LEVELS).map((level) =>
    trait(
      reformTraitId(group, level),
      2,
      mapValues(value, (amount, name) => (name === 'speed' ? amount : Math.round(amount * (1 + level / 10)))),
    ),
  ),
);

export const traits = [...equipmentTraits, ...chipTraits, ...pilotTraits, ...reformTraits];
