import { dossierOf, GOLD, INSIGNIA, RATION } from '../itemIds';
import { type AttrMap, type ItemEntry, items, range, tidy } from '../rows';

export interface PilotRow {
  id: number;
  name: string;
  quality: number;
  unlock_cost: ItemEntry[];
  max_star: number;
  skill: number;
  /** Clips by name, and "0" for none: as they board and strike, and when somebody asks them. */
  sound: string;
  sound_ex: string;
  show: number;
  lev_type: number;
  step_type: number;
  fetterid: number;
  fetter_pilot_id: number[];
  score: number;
}

interface PilotPlan {
  id: number;
  quality: number;
  /** Pilots who know each other share a bond. */
  bond: number;
  /** Of one star; the first two are the ones that screens show. */
  best: AttrMap;
}

const plans: PilotPlan[] = [
  { id: 7001, quality: 2, bond: 1, best: { atk: 30, hp_max: 75, crit_rate: 60 } },
  { id: 7002, quality: 2, bond: 1, best: { hp_max: 280, atk: 8, def: 10 } },
  { id: 7003, quality: 3, bond: 2, best: { atk: 50, hp_max: 100, speed: 1 } },
  { id: 7004, quality: 3, bond: 2, best: { hp_max: 480, atk: 12, be_cure: 100 } },
  { id: 7005, quality: 4, bond: 3, best: { atk: 75, hp_max: 150, dam: 60 } },
  { id: 7006, quality: 4, bond: 3, best: { hp_max: 650, atk: 20, def: 35, res: 60 } },
  { id: 7007, quality: 5, bond: 4, best: { atk: 110, hp_max: 225, crit_ratio: 300, dam: 75 } },
  { id: 7008, quality: 5, bond: 4, best: { hp_max: 1050, atk: 30, speed: 2, cure: 150 } },
];

const MAX_STAR = 5;

export const pilot: PilotRow[] = plans.map(({ id, quality, bond }) => ({
  id,
  name: `pilot_${id}`,
  quality,
  unlock_cost: items([dossierOf(id), 10 * quality]),
  max_star: MAX_STAR,
  skill: id,
  sound: `pilot_${id}_1,pilot_${id}_2`,
  sound_ex: `pilot_${id}_3,pilot_${id}_4`,
  show: 1,
  lev_type: quality,
  step_type: quality > 3 ? 2 : 1,
  fetterid: bond,
  fetter_pilot_id: plans.filter((other) => other.bond === bond).map((other) => other.id),
  score: quality * 150,
}));

export interface PilotStarRow {
  id: number;
  star: number;
  pram: AttrMap[];
  star_cost: ItemEntry[];
  desc: string;
  /** What the special bonus counts: 0 nothing, 1 drill floors, 2 rift stars, 4 login days, 6 arena wins, 7 missions. */
  effect_type: number;
  param1: number;
  param2: number;
  attr: AttrMap[];
  max_num: number;
  ability_type: number;
  score: number;
}

/** What impresses them: log-ins, drill floors, arena wins, missions, researches. */
const specials: { effect_type: number; param1: number; param2: number; attr: [name: string, value: number] }[] = [
  { effect_type: 4, param1: 0, param2: 7, attr: ['hp_max', 8] },
  { effect_type: 1, param1: 1, param2: 4, attr: ['atk', 1.4] },
  { effect_type: 6, param1: 0, param2: 10, attr: ['atk', 1.8] },
  { effect_type: 7, param1: 3, param2: 5, attr: ['def', 0.7] },
  { effect_type: 8, param1: 2, param2: 5, attr: ['hp_max', 9] },
];

export const pilot_star: PilotStarRow[] = plans.flatMap(({ id, quality, best }, index) => {
  const { attr, ...special } = specials[index % specials.length];
  const [name, value] = attr;
  return range(1, MAX_STAR).map((star) => ({
    id,
    star,
    pram: Object.entries(best).map(([name, value]) => ({ [name]: value * star })),
    star_cost: star === MAX_STAR ? [] : items([dossierOf(id), 10 * star * quality], [INSIGNIA, 5 * star]),
    desc: `pilot_special_${special.effect_type}_${star}`,
    ...special,
    attr: [{ [name]: Math.round(value * quality) }],
    max_num: star * 5,
    ability_type: quality === 5 ? 2 : 1,
    score: quality * star * 10,
  }));
});

export const pilot_max_lev: { star: number; lev: number }[] = range(1, MAX_STAR).map((star) => ({
  star,
  lev: star * 10,
}));

export const pilot_lev: { type: number; lev: number; cost: ItemEntry[]; base_attr: AttrMap[] }[] = range(2, 5).flatMap(
  (type) =>
    range(0, 50).map((lev) => ({
      type,
      lev,
      cost: lev === 50 ? [] : items([RATION, tidy(4 + type * lev ** 1.3)], [GOLD, tidy(500 * (lev + 1) * type)]),
      base_attr: [{ hp_max: lev * type * 6, atk: lev * type }],
    })),
);

export const pilot_lev_step: { id: number; lev: number; percent: number }[] = [1, 2].flatMap((id) =>
  [10, 20, 30, 40, 50].map((lev) => ({ id, lev, percent: lev * 20 * id })),
);

export const pilot_fetter: { id: number; star: number; attr_up: string; desc: string }[] = range(1, 4).flatMap((id) => [
  { id, star: 1, attr_up: 'atk,500', desc: `pilot_bond_${id}` },
  { id, star: 3, attr_up: 'hp_max,1000', desc: 'pilot_bond_star' },
]);
