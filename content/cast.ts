import type { AttrMap } from './rows';

/** Roles: 1 control, 2 mobility, 3 assault, 4 defence, 5 support. */
export const CONTROL = 1;
export const MOBILITY = 2;
export const ASSAULT = 3;
export const DEFENCE = 4;
export const SUPPORT = 5;

/** Kinds of damage. */
export const KINETIC = 1;
export const ENERGY = 2;

export type Buff =
  | 'burn'
  | 'stun'
  | 'silence'
  | 'taunt'
  | 'shield'
  | 'repair'
  | 'atkUp'
  | 'atkDown'
  | 'defUp'
  | 'defDown'
  | 'speedUp'
  | 'speedDown';

export type Target = 'front' | 'weakest' | 'random' | 'row' | 'column' | 'enemies' | 'self' | 'weakestAlly' | 'team';

/** What an active skill does: `power` percent of the unit's attack as damage, or as healing on its own side. */
export interface Strike {
  target: Target;
  power: number;
  /** Buff and its chance in percent. */
  buff?: [Buff, number];
  /** Rounds until the skill is ready again. */
  cd: number;
}

export interface Unit {
  /** 2, camp 1 to 6, base star, two digits of its own. */
  id: number;
  job: number;
  harm: number;
  active: Strike;
  ultimate: Strike;
  /** Passive skills in the order in which they open. */
  passives: AttrMap[];
}

export const campOf = (unitId: number) => Math.floor(unitId / 1000) % 10;
export const baseStarOf = (unitId: number) => Math.floor(unitId / 100) % 10;

const hit = (target: Target, power: number, cd: number, buff?: Buff, chance = 100): Strike =>
  buff ? { target, power, buff: [buff, chance], cd } : { target, power, cd };

const unit = (
  id: number,
  job: number,
  harm: number,
  active: Strike,
  ultimate: Strike,
  ...passives: AttrMap[]
): Unit => ({
  id,
  job,
  harm,
  active,
  ultimate,
  passives,
});

/** The thirty units of the game. Names and lines stand in languages/units.ts. */
export const cast: Unit[] = [
  // Crystal Core: patient, dark, good at making others wait
  unit(21201, SUPPORT, ENERGY, hit('weakestAlly', 120, 2), hit('team', 90, 4, 'repair'), { hp_max_per: 600 }),
  unit(21301, CONTROL, KINETIC, hit('front', 140, 2, 'speedDown', 70), hit('row', 150, 4, 'stun', 35), {
    hit_magic: 800,
  }),
  unit(
    21401,
    MOBILITY,
    KINETIC,
    hit('weakest', 185, 2),
    hit('column', 220, 4, 'defDown', 60),
    { crit_rate: 1000 },
    { speed: 20 },
  ),
  unit(
    21501,
    ASSAULT,
    KINETIC,
    hit('column', 170, 2, 'atkDown', 50),
    hit('enemies', 190, 4, 'burn', 50),
    { atk_per: 1200 },
    { crit_ratio: 2000 },
    { dam: 800 },
  ),
  unit(
    21502,
    DEFENCE,
    ENERGY,
    hit('self', 60, 2, 'taunt'),
    hit('team', 110, 4, 'shield'),
    { hp_max_per: 1500 },
    { res: 800 },
    { block_per: 1000 },
  ),
  // Sub-Reactor: everything is a furnace if you are brave enough
  unit(22201, ASSAULT, ENERGY, hit('front', 150, 2, 'burn', 40), hit('row', 150, 4, 'burn', 50), { atk_per: 500 }),
  unit(22301, DEFENCE, KINETIC, hit('self', 50, 2, 'defUp'), hit('front', 180, 4, 'stun', 40), { def_per: 900 }),
  unit(
    22401,
    MOBILITY,
    ENERGY,
    hit('random', 130, 2, 'burn', 60),
    hit('weakest', 300, 4),
    { speed: 18 },
    { atk_per: 800 },
  ),
  unit(
    22501,
    SUPPORT,
    ENERGY,
    hit('team', 70, 2, 'atkUp'),
    hit('team', 150, 4, 'repair'),
    { cure: 1200 },
    { hp_max_per: 900 },
    { atk_per: 800 },
  ),
  unit(
    22502,
    CONTROL,
    ENERGY,
    hit('enemies', 85, 2, 'burn', 80),
    hit('enemies', 150, 4, 'silence', 45),
    { hit_magic: 1200 },
    { dam_s: 900 },
    { speed: 15 },
  ),
  // Hydrocarbon: first up, first in, first to tell you about it
  unit(23201, MOBILITY, KINETIC, hit('weakest', 160, 2), hit('random', 130, 4), { speed: 12 }),
  unit(23301, SUPPORT, ENERGY, hit('team', 50, 2, 'speedUp'), hit('team', 110, 4, 'repair'), { cure: 600 }),
  unit(
    23401,
    ASSAULT,
    ENERGY,
    hit('front', 210, 2),
    hit('row', 240, 4, 'defDown', 60),
    { atk_per: 1000 },
    { crit_rate: 800 },
  ),
  unit(
    23501,
    ASSAULT,
    ENERGY,
    hit('front', 260, 2, 'defDown', 50),
    hit('column', 340, 4),
    { crit_rate: 1200 },
    { crit_ratio: 2500 },
    { atk_per: 1000 },
  ),
  unit(
    23502,
    DEFENCE,
    KINETIC,
    hit('self', 60, 2, 'taunt'),
    hit('row', 160, 4, 'speedDown', 90),
    { def_per: 1400 },
    { hp_max_per: 1000 },
    { crit_res: 1000 },
  ),
  // Light Frame: they grow on you
  unit(24201, DEFENCE, KINETIC, hit('self', 40, 2, 'defUp'), hit('front', 140, 4, 'atkDown'), { hp_max_per: 700 }),
  unit(24301, CONTROL, ENERGY, hit('row', 90, 2, 'speedDown', 60), hit('random', 130, 4, 'silence', 40), {
    hit_magic: 700,
  }),
  unit(
    24401,
    ASSAULT,
    KINETIC,
    hit('column', 150, 2, 'burn', 40),
    hit('row', 210, 4, 'speedDown', 60),
    { atk_per: 900 },
    { dam_p: 700 },
  ),
  unit(
    24501,
    DEFENCE,
    KINETIC,
    hit('team', 40, 2, 'defUp'),
    hit('team', 120, 4, 'shield'),
    { hp_max_per: 1800 },
    { def_per: 900 },
    { be_cure: 1200 },
  ),
  unit(
    24502,
    SUPPORT,
    ENERGY,
    hit('weakestAlly', 190, 2, 'repair'),
    hit('team', 170, 4, 'defUp'),
    { cure: 1500 },
    { speed: 16 },
    { hp_max_per: 800 },
  ),
  // Black Engine: they knew you would read this
  unit(25201, MOBILITY, ENERGY, hit('weakest', 150, 2, 'silence', 20), hit('weakest', 230, 4), { dodge_magic: 600 }),
  unit(25301, SUPPORT, ENERGY, hit('weakestAlly', 130, 2), hit('team', 80, 4, 'atkUp'), { cure: 700 }),
  unit(
    25401,
    CONTROL,
    ENERGY,
    hit('front', 150, 2, 'stun', 35),
    hit('column', 170, 4, 'atkDown'),
    { hit_magic: 1000 },
    { speed: 14 },
  ),
  unit(
    25501,
    CONTROL,
    ENERGY,
    hit('random', 140, 2, 'silence', 50),
    hit('enemies', 160, 4, 'stun', 30),
    { hit_magic: 1500 },
    { dodge_magic: 900 },
    { speed: 20 },
  ),
  unit(
    25502,
    ASSAULT,
    KINETIC,
    hit('weakest', 240, 2, 'silence', 40),
    hit('enemies', 200, 4),
    { def_break_per: 1500 },
    { atk_per: 1100 },
    { crit_rate: 900 },
  ),
  // Beam Net: paid in advance, mostly
  unit(26201, SUPPORT, KINETIC, hit('weakestAlly', 110, 2), hit('team', 70, 4, 'shield'), { be_cure: 600 }),
  unit(26301, MOBILITY, KINETIC, hit('random', 125, 2), hit('random', 200, 4, 'stun', 25), { crit_rate: 700 }),
  unit(
    26401,
    DEFENCE,
    KINETIC,
    hit('self', 50, 2, 'taunt'),
    hit('enemies', 90, 4, 'atkDown', 80),
    { hp_max_per: 1100 },
    { crit_res: 700 },
  ),
  unit(
    26501,
    ASSAULT,
    KINETIC,
    hit('row', 180, 2, 'atkDown', 40),
    hit('front', 420, 4),
    { atk_per: 1300 },
    { dam_p: 1000 },
    { hit_rate: 800 },
  ),
  unit(
    26502,
    CONTROL,
    KINETIC,
    hit('random', 150, 2, 'defDown', 60),
    hit('random', 280, 4, 'stun', 50),
    { speed: 25 },
    { crit_rate: 900 },
    { hit_magic: 900 },
  ),
];

/** Support robots: they stand behind the team and help every few rounds. */
export const robots = [
  { id: 6001, strike: hit('front', 120, 3, 'defDown'), quality: 2 },
  { id: 6002, strike: hit('weakestAlly', 140, 3), quality: 2 },
  { id: 6003, strike: hit('row', 130, 3, 'burn', 70), quality: 3 },
  { id: 6004, strike: hit('team', 60, 3, 'shield'), quality: 3 },
  { id: 6005, strike: hit('enemies', 110, 4, 'speedDown'), quality: 4 },
  { id: 6006, strike: hit('enemies', 190, 4, 'stun', 30), quality: 5 },
];
