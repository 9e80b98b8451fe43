import { attributeWeights } from '../attributeWeights';
import { ASSAULT, baseStarOf, CONTROL, campOf, cast, DEFENCE, MOBILITY, robots, SUPPORT } from '../cast';
import { DIAMOND } from '../itemIds';
import { type AttrMap, type ItemEntry, items, range } from '../rows';
import { skillGroup, unitGroups } from '../skillIds';

export interface HeroRow {
  id: number;
  name: string;
  model_desc: string;
  /** Language key: where in a team a unit does best, what a robot is for. */
  location: string;
  head: string;
  /** Its skeleton in battles, which see it from the side. */
  spineBones: string;
  model_scale: number;
  race: number;
  job: number;
  harm_type: number;
  star: number;
  max_star: number;
  rarity: string;
  activeSkill: number[];
  activeSkill1: number;
  passiveSkill: number[];
  charact_skill: number;
  step_up_param: string;
}

/** How far a type can go, by its base star. */
const maxStars = [0, 0, 2, 3, 10, 15];
const rarities = ['', '', '', 'r', 'sr', 'ssr'];

export const hero: HeroRow[] = [
  ...cast.map((unit) => {
    const { id, job, harm } = unit;
    const groups = unitGroups(unit);
    const star = baseStarOf(id);
    return {
      id,
      name: `unit_${id}`,
      model_desc: `unit_${id}_text`,
      location: job === DEFENCE ? 'place_front' : 'place_back',
      head: `${id}`,
      spineBones: `side/${id}`,
      model_scale: job === DEFENCE ? 1.1 : 1,
      race: campOf(id),
      job,
      harm_type: harm,
      star,
      max_star: maxStars[star],
      rarity: rarities[star],
      activeSkill: groups.filter(({ strike }) => strike).map((group) => group.id),
      activeSkill1: 0,
      passiveSkill: groups.filter(({ value }) => value).map((group) => group.id),
      charact_skill: skillGroup(id, 3),
      step_up_param: '0,0,1,0.4',
    };
  }),
  // support robots stand in this table too, but belong to no camp and to no roster
  ...robots.map(({ id, role }) => ({
    id,
    name: `robot_${id}`,
    model_desc: `robot_${id}_text`,
    location: `role_${role}`,
    head: `${id}`,
    spineBones: `${id}`,
    model_scale: 0.7,
    race: 0,
    job: SUPPORT,
    harm_type: 1,
    star: 1,
    max_star: 5,
    rarity: '',
    activeSkill: [skillGroup(id, 1)],
    activeSkill1: 0,
    passiveSkill: [],
    charact_skill: skillGroup(id, 1),
    step_up_param: '',
  })),
];

/** The handbook, in the order of its pages. The first unit of a type brings its reward. */
export const heroIndex: { id: number; icon: string; desctext: string; reward: ItemEntry[] }[] = cast.map(
  ({ id, job }, index) => ({
    id,
    reward: items([DIAMOND, 10 * baseStarOf(id) ** 2]),
    icon: `maker_${campOf(id)}`,
    desctext: [
      `HX-${String(index + 1).padStart(3, '0')}`,
      `unit_${id}_story`,
      `camp_${campOf(id)}`,
      `${(job === DEFENCE ? 19 : 15) + (id % 7) / 2} m`,
      `${(job === DEFENCE ? 64 : 38) + (id % 11)} t`,
      `${1200 + baseStarOf(id) * 450 + (id % 13) * 10} kW`,
      `armament_${job}`,
    ].join(','),
  }),
);

/** Attributes of a one-star control unit; every role and every star stretches them. */
const basis = { hp_max: 900, atk: 100, def: 40, speed: 100 };
const roles: Record<number, AttrMap> = {
  [CONTROL]: { hp_max: 1, atk: 1, def: 0.9, speed: 1.08 },
  [MOBILITY]: { hp_max: 0.85, atk: 1.15, def: 0.75, speed: 1.2 },
  [ASSAULT]: { hp_max: 0.95, atk: 1.3, def: 0.8, speed: 1 },
  [DEFENCE]: { hp_max: 1.6, atk: 0.7, def: 1.6, speed: 0.88 },
  [SUPPORT]: { hp_max: 1.1, atk: 0.85, def: 1, speed: 1.04 },
};

export interface HeroGrowRow {
  heroID: number;
  hp_max: number;
  atk: number;
  def: number;
  speed: number;
  /** Growth a level in ten-thousandths. */
  hpGrow: number;
  atkGrow: number;
  defGrow: number;
  speedGrow: number;
  crit_ratio: number;
  hit_rate: number;
}

const growth = (heroID: number, job: number, star: number): HeroGrowRow => {
  const size = 0.8 + star * 0.14;
  const role = roles[job];
  const value = (name: keyof typeof basis) => Math.round(basis[name] * role[name] * (name === 'speed' ? 1 : size));
  const grow = (name: keyof typeof basis) => Math.round(value(name) * 0.11 * 10_000);
  return {
    heroID,
    hp_max: value('hp_max'),
    atk: value('atk'),
    def: value('def'),
    speed: value('speed'),
    hpGrow: grow('hp_max'),
    atkGrow: grow('atk'),
    defGrow: grow('def'),
    speedGrow: 2000,
    crit_ratio: 15_000,
    hit_rate: 10_000,
  };
};

export const heroGrow: HeroGrowRow[] = [
  ...cast.map(({ id, job }) => growth(id, job, baseStarOf(id))),
  ...robots.map(({ id, quality }) => growth(id, SUPPORT, quality)),
];

/** Which weights score a unit's attributes: those of its role. */
export const attrScoreType: { id: number; scoreType: number }[] = hero.map(({ id, job }) => ({ id, scoreType: job }));

export interface AttrConfigRow {
  scoreType: number;
  name: string;
  scoreCom: number;
  scoreEquip: number;
}

/** A point counts the same on a unit and on what it wears: a piece's power is what its wearer gains. */
export const attrConfig: AttrConfigRow[] = range(1, 5).flatMap((scoreType) =>
  Object.entries(attributeWeights).map(([name, weight]) => ({
    scoreType,
    name,
    scoreCom: weight,
    scoreEquip: weight,
  })),
);

export const attrConfigBase: { name: string; scoreEquip: number }[] = Object.entries(attributeWeights).map(
  ([name, scoreEquip]) => ({
    name,
    scoreEquip,
  }),
);
