import type { AttrMap } from './rows';

/** Passive effects that equipment, chips and pilots bring along. Their names stand in languages/skills.ts. */
export interface Trait {
  id: number;
  quality: number;
  value: AttrMap;
  /** Power score. */
  score: number;
  /** Found less often than others of its quality. */
  rare?: boolean;
}

const trait = (id: number, quality: number, score: number, value: AttrMap): Trait => ({ id, quality, score, value });
const rareTrait = (id: number, quality: number, score: number, value: AttrMap): Trait => ({
  ...trait(id, quality, score, value),
  rare: true,
});

export const equipmentTraits: Trait[] = [
  trait(8001, 1, 400, { hit_rate: 500 }),
  trait(8002, 1, 400, { crit_res: 600 }),
  trait(8003, 2, 700, { atk_per: 400 }),
  trait(8004, 2, 700, { hp_max_per: 500 }),
  trait(8005, 2, 700, { speed: 8 }),
  trait(8006, 3, 1200, { crit_rate: 600, crit_ratio: 1000 }),
  trait(8007, 3, 1200, { def_per: 800, res: 300 }),
  trait(8008, 3, 1200, { cure: 800, be_cure: 800 }),
  trait(8009, 1, 400, { dodge_magic: 500 }),
  trait(8010, 2, 700, { hit_magic: 500, speed: 4 }),
  trait(8011, 2, 700, { plating: 500 }),
  trait(8012, 3, 1200, { thorns: 1000 }),
  trait(8013, 3, 1200, { leech: 600 }),
  trait(8014, 3, 1200, { double_hit: 1000 }),
];

export const chipTraits: Trait[] = [
  trait(8101, 1, 300, { atk: 60 }),
  trait(8102, 1, 300, { hp_max: 700 }),
  trait(8103, 1, 300, { def: 30 }),
  trait(8104, 2, 650, { dam_p: 400 }),
  trait(8105, 2, 650, { dam_s: 400 }),
  trait(8106, 2, 650, { block_per: 500 }),
  trait(8107, 3, 1300, { skill_dam_per: 900 }),
  trait(8108, 3, 1300, { speed: 12, dodge_magic: 500 }),
  trait(8109, 3, 1300, { holy_dam_per: 700 }),
  trait(8110, 1, 300, { speed: 6 }),
  trait(8111, 1, 300, { crit_rate: 300 }),
  trait(8112, 1, 300, { hit_magic: 400 }),
  trait(8113, 2, 650, { crit_rate: 300, crit_ratio: 800 }),
  trait(8114, 2, 650, { plating: 500 }),
  rareTrait(8115, 2, 750, { mend: 100 }),
  rareTrait(8116, 3, 1500, { double_hit: 1500 }),
  rareTrait(8117, 3, 1500, { rebirth: 2500 }),
  rareTrait(8118, 3, 1500, { leech: 800 }),
];

/** What a pilot gives to the unit that they board; a trait has the id of its pilot. */
export const pilotTraits: Trait[] = [
  trait(7001, 2, 0, { crit_rate: 500 }),
  trait(7002, 2, 0, { hp_max_per: 500 }),
  trait(7003, 3, 0, { speed: 12 }),
  trait(7004, 3, 0, { be_cure: 1200 }),
  trait(7005, 4, 0, { dam: 800, hit_magic: 500 }),
  trait(7006, 4, 0, { res: 800, block_per: 500 }),
  trait(7007, 5, 0, { crit_rate: 1000, crit_ratio: 2500 }),
  trait(7008, 5, 0, { cure: 1500, speed: 15 }),
];

export const traits = [...equipmentTraits, ...chipTraits, ...pilotTraits];
