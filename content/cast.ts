/*
 * Holds the fighters as plain tables, built once when the module loads: units, bosses and support
 * robots, each with strikes put together by the helpers from `effects`. `foe` is read during that
 * same load, so `enemies` must be ready before the tables are built. Camp and star aren't fields
 * but digits of a unit's id, which `campOf` and `baseStarOf` read back. The draw pools in
 * `content/dropGroups.ts` filter `cast` with these two, so a new row there also changes what
 * players can draw.
 */
import {
  cleanse,
  damage,
  gives,
  plating,
  pull,
  purge,
  push,
  repair,
  revive,
  type Strike,
  shield,
  strike,
  summon,
} from './effects';
import { foe } from './enemies';
import type { AttrMap } from './rows';

/** Roles: 1 control, 2 mobility, 3 assault, 4 defence, 5 support. */
export const CONTROL = 1;
/**
 * `restOf` in `art/units/stances.ts` gives this role the stance with a blade in each hand.
 */
export const MOBILITY = 2;
/**
 * Has no stance of its own: `restOf` lets it fall through to the shooting stance, as it does with
 * control and support.
 */
export const ASSAULT = 3;
/**
 * Besides the shield stance it has the one flare that is drawn on the ground, `quake`, rather than
 * a renamed sprite.
 */
export const DEFENCE = 4;
/**
 * A sixth role would need an entry in `flares` of `art/units/sparks.ts`, because `flashes` calls
 * what it finds there without a fallback. `restOf` would quietly give it the shooting stance.
 */
export const SUPPORT = 5;

/** Kinds of damage. */
export const KINETIC = 1;
/**
 * Passives in `cast` follow the kind of damage: `dam_p` stands only with kinetic units and `dam_s`
 * only with energy ones. Changing a unit's kind means looking at its passives too.
 */
export const ENERGY = 2;

/**
 * One row of `cast`. The base star in the id goes with the number of passives: stars 2 and 3 have
 * one, star 4 has two and star 5 has three. Bosses take over only part of this shape, without a
 * job or passives.
 */
export interface Unit {
  /** 2, camp 1 to 6, base star, two digits of its own. */
  id: number;
  /**
   * One of the five roles above. The type is a plain number, so the compiler doesn't catch a value
   * outside 1 to 5.
   */
  job: number;
  /**
   * KINETIC or ENERGY. It is set even where neither strike has a `damage` part, as with 21201,
   * which only repairs.
   */
  harm: number;
  /**
   * In `cast` each of these is made with 2 as the first argument of `strike`; a boss may differ,
   * as 20508 does with 3. A buff named in `gives` needs a row in `content/buffs.ts`, since
   * `buffId` finds buffs by that name.
   */
  active: Strike;
  /**
   * Made with 4 as the first argument of `strike`, for units and bosses alike.
   */
  ultimate: Strike;
  /** Passive skills in the order in which they open: attributes, and talents of battle. */
  passives: AttrMap[];
}

/**
 * 21501 / 1000 is cut to 21, and the last digit of that is camp 1. A boss such as 20508 gives 0,
 * which is no camp of the cast; `unitsOf` in `content/dropGroups.ts` uses 0 for "any camp".
 */
export const campOf = (unitId: number) => Math.floor(unitId / 1000) % 10;
/**
 * 21501 / 100 is cut to 215, which ends in star 5. `ofStar` splits a star's share among the units
 * found this way: 4.8 percent over twelve units of star 5 is a weight of 4000 each, and a
 * thirteenth would lower it to 3692. Each camp build also needs a unit of star 4 in its camp, or
 * that part of the pool is empty.
 */
export const baseStarOf = (unitId: number) => Math.floor(unitId / 100) % 10;

/**
 * The arguments go by position, and `job` and `harm` are both numbers, just as both strikes share
 * a type, so a swapped pair compiles. Everything after the ultimate is gathered into `passives` in
 * the order written, which is the order of opening: 21401 opens `crit_rate` first, then `speed`
 * with `chase`. Putting a new passive in between shifts those after it.
 */
const unit = (
  id: number,
  job: number,
  harm: number,
  active: Strike,
  ultimate: Strike,
  ...passives: AttrMap[]
): Unit => ({ id, job, harm, active, ultimate, passives });

/** The units of the game. Names and lines stand in languages/units.ts. */
export const cast: Unit[] = [
  // Crystal Core: patient, dark, good at making others wait
  unit(21201, SUPPORT, ENERGY, strike(2, repair('weakestAlly', 200)), strike(4, repair('team', 90), gives('repair')), {
    hp_max_per: 600,
  }),
  unit(
    21301,
    CONTROL,
    KINETIC,
    strike(2, damage('front', 140), gives('speedDown', 70)),
    strike(4, damage('row', 150), gives('freeze', 35)),
    { hit_magic: 800 },
  ),
  unit(
    21401,
    MOBILITY,
    KINETIC,
    strike(2, damage('back', 235)),
    strike(4, damage('column', 265), gives('defDown', 60)),
    { crit_rate: 1000 },
    { speed: 20, chase: 4000 },
  ),
  unit(
    21501,
    ASSAULT,
    KINETIC,
    strike(2, damage('column', 170), gives('atkDown', 50)),
    strike(4, damage('enemies', 145), gives('burn', 50)),
    { atk_per: 1200 },
    { crit_ratio: 2000, leech: 1200 },
    { dam: 800 },
  ),
  unit(
    21502,
    DEFENCE,
    ENERGY,
    strike(2, repair('self', 60), gives('taunt')),
    strike(4, shield('team', 130)),
    { hp_max_per: 1500, plating: 1200 },
    { res: 800, cover: 2500 },
    { block_per: 1000 },
  ),
  // Sub-Reactor: everything is a furnace if you are brave enough
  unit(
    22201,
    ASSAULT,
    ENERGY,
    strike(2, damage('front', 150), gives('burn', 40)),
    strike(4, damage('row', 150), gives('burn', 50)),
    { atk_per: 500 },
  ),
  unit(
    22301,
    DEFENCE,
    KINETIC,
    strike(2, plating('self', 120), gives('defUp')),
    strike(4, damage('front', 180), gives('stun', 40)),
    { def_per: 900, thorns: 1000 },
  ),
  unit(
    22401,
    MOBILITY,
    ENERGY,
    strike(2, damage('random', 130), gives('burn', 60)),
    strike(4, damage('weakest', 330)),
    { speed: 18 },
    { atk_per: 800, chase: 5000 },
  ),
  unit(
    22501,
    SUPPORT,
    ENERGY,
    strike(2, repair('team', 50), gives('atkUp')),
    strike(4, repair('team', 105), revive(30)),
    { cure: 1200 },
    { hp_max_per: 900 },
    { atk_per: 800 },
  ),
  unit(
    22502,
    CONTROL,
    ENERGY,
    strike(2, damage('enemies', 60), gives('burn', 50)),
    strike(4, damage('enemies', 120), gives('silence', 45)),
    { hit_magic: 1200 },
    { dam_s: 900 },
    { speed: 15 },
  ),
  // Hydrocarbon: first up, first in, first to tell you about it
  unit(23201, MOBILITY, KINETIC, strike(2, damage('weakest', 160)), strike(4, damage('random', 130)), { speed: 12 }),
  unit(
    23301,
    SUPPORT,
    ENERGY,
    strike(2, repair('team', 50), gives('speedUp')),
    strike(4, repair('team', 110), gives('repair')),
    { cure: 600 },
  ),
  unit(
    23401,
    ASSAULT,
    ENERGY,
    strike(2, damage('front', 105, 3)),
    strike(4, damage('row', 310), gives('defDown', 60)),
    { atk_per: 1000 },
    { crit_rate: 800 },
  ),
  unit(
    23501,
    ASSAULT,
    ENERGY,
    strike(2, damage('front', 260), gives('defDown', 50)),
    strike(4, damage('column', 90, 4)),
    { crit_rate: 1200 },
    { crit_ratio: 2500, double_hit: 3000 },
    { atk_per: 1000 },
  ),
  unit(
    23502,
    DEFENCE,
    KINETIC,
    strike(2, repair('self', 60), gives('taunt')),
    strike(4, damage('row', 190), gives('speedDown', 90)),
    { def_per: 1400, cover: 3000 },
    { hp_max_per: 1000 },
    { crit_res: 1000 },
  ),
  // Light Frame: they grow on you
  unit(
    24201,
    DEFENCE,
    KINETIC,
    strike(2, plating('self', 100), gives('defUp')),
    strike(4, damage('front', 160), push()),
    { hp_max_per: 700, thorns: 800 },
  ),
  unit(
    24301,
    CONTROL,
    ENERGY,
    strike(2, damage('row', 90), gives('speedDown', 60)),
    strike(4, damage('random', 115), gives('seal', 70)),
    { hit_magic: 700 },
  ),
  unit(
    24401,
    ASSAULT,
    KINETIC,
    strike(2, damage('column', 190), gives('burn', 50)),
    strike(4, damage('row', 255), gives('speedDown', 60)),
    { atk_per: 900 },
    { dam_p: 700, thorns: 1500 },
  ),
  unit(
    24402,
    MOBILITY,
    KINETIC,
    strike(2, damage('random', 125), gives('speedDown', 50)),
    strike(4, damage('back', 320), gives('cloak', 100, 'self')),
    { speed: 16 },
    { crit_rate: 800, double_hit: 3000 },
  ),
  unit(
    24501,
    DEFENCE,
    KINETIC,
    strike(2, damage('row', 120), gives('defUp', 100, 'team')),
    strike(4, damage('enemies', 120), shield('team', 90)),
    { hp_max_per: 1800 },
    { def_per: 900, mend: 200 },
    { be_cure: 1200, rebirth: 2500 },
  ),
  unit(
    24502,
    SUPPORT,
    ENERGY,
    strike(2, repair('weakestAlly', 190), gives('repair')),
    strike(4, repair('team', 150), cleanse('team')),
    { cure: 1500 },
    { speed: 16 },
    { hp_max_per: 800 },
  ),
  // Black Engine: they knew you would read this
  unit(
    25201,
    MOBILITY,
    ENERGY,
    strike(2, damage('weakest', 150), gives('silence', 20)),
    strike(4, damage('weakest', 230), gives('cloak', 100, 'self')),
    { dodge_magic: 600 },
  ),
  unit(25301, SUPPORT, ENERGY, strike(2, repair('weakestAlly', 130)), strike(4, repair('team', 80), gives('atkUp')), {
    cure: 700,
    rebirth: 2000,
  }),
  unit(
    25401,
    CONTROL,
    ENERGY,
    strike(2, damage('back', 200), pull()),
    strike(4, damage('column', 230), summon(foe.marionette, 60)),
    { hit_magic: 1000 },
    { speed: 14 },
  ),
  unit(
    25402,
    DEFENCE,
    ENERGY,
    strike(2, plating('self', 110), gives('taunt')),
    strike(4, damage('row', 165), push(), gives('atkDown', 60)),
    { def_per: 1200, cover: 2500 },
    { dodge_magic: 1000 },
  ),
  unit(
    25501,
    CONTROL,
    ENERGY,
    strike(2, damage('random', 110), gives('silence', 30)),
    strike(4, damage('enemies', 115), gives('stun', 20)),
    { hit_magic: 1500 },
    { dodge_magic: 900 },
    { speed: 20 },
  ),
  unit(
    25502,
    ASSAULT,
    KINETIC,
    strike(2, damage('strongest', 240), purge()),
    strike(4, damage('enemies', 180)),
    { def_break_per: 1500 },
    { atk_per: 1100 },
    { crit_rate: 900, chase: 5000 },
  ),
  // Beam Net: paid in advance, mostly
  unit(26201, SUPPORT, KINETIC, strike(2, repair('weakestAlly', 185)), strike(4, shield('team', 110)), {
    be_cure: 600,
  }),
  unit(
    26301,
    MOBILITY,
    KINETIC,
    strike(2, damage('random', 100)),
    strike(4, damage('random', 155), gives('stun', 20)),
    { crit_rate: 700, double_hit: 2500 },
  ),
  unit(
    26401,
    DEFENCE,
    KINETIC,
    strike(2, repair('self', 100), gives('taunt')),
    strike(4, damage('enemies', 130), gives('atkDown', 80)),
    { hp_max_per: 1100, plating: 1000 },
    { crit_res: 700 },
  ),
  unit(
    26501,
    ASSAULT,
    KINETIC,
    strike(2, damage('row', 190), gives('atkDown', 40)),
    strike(4, damage('front', 155, 3)),
    { atk_per: 1300 },
    { dam_p: 1000, leech: 1200 },
    { hit_rate: 800 },
  ),
  unit(
    26502,
    CONTROL,
    KINETIC,
    strike(2, damage('random', 115), gives('defDown', 60)),
    strike(4, damage('random', 110, 2), gives('stun', 20)),
    { speed: 25 },
    { crit_rate: 900, double_hit: 3000 },
    { hit_magic: 900 },
  ),
];

/** Bosses fight in ways of their own. Names stand in languages/units.ts. */
export const bosses: Pick<Unit, 'id' | 'harm' | 'active' | 'ultimate'>[] = [
  {
    id: 20508,
    harm: ENERGY,
    active: strike(3, gives('charge', 100, 'self')),
    ultimate: strike(4, damage('enemies', 100), gives('silence', 40)),
  },
  {
    id: 20509,
    harm: KINETIC,
    active: strike(2, damage('back', 150), pull()),
    ultimate: strike(4, damage('row', 150), gives('speedDown', 70)),
  },
  {
    id: 20510,
    harm: ENERGY,
    active: strike(2, damage('column', 130), gives('burn', 60)),
    ultimate: strike(4, damage('front', 200), summon(foe.scrapHound, 40)),
  },
  {
    id: 20511,
    harm: KINETIC,
    active: strike(2, plating('self', 150), gives('taunt')),
    ultimate: strike(4, damage('enemies', 100), gives('defDown', 70)),
  },
  {
    id: 20512,
    harm: KINETIC,
    active: strike(2, damage('strongest', 160), gives('seal', 60)),
    ultimate: strike(4, damage('enemies', 110), gives('stun', 20)),
  },
  {
    id: 20513,
    harm: ENERGY,
    active: strike(2, damage('random', 110), gives('burn', 70)),
    ultimate: strike(4, damage('enemies', 90), gives('atkUp', 100, 'team')),
  },
  {
    id: 20514,
    harm: KINETIC,
    active: strike(2, damage('row', 120), gives('repair', 100, 'self')),
    ultimate: strike(4, damage('enemies', 90), gives('speedDown', 60)),
  },
  {
    id: 20515,
    harm: ENERGY,
    active: strike(2, damage('front', 150), push()),
    ultimate: strike(4, damage('random', 80, 2), gives('stun', 15)),
  },
];

/** Support robots: they stand behind the team and help every few rounds. */
export const robots = [
  { id: 6001, role: ASSAULT, strike: strike(3, damage('front', 480), gives('defDown')), quality: 2 },
  { id: 6002, role: SUPPORT, strike: strike(3, repair('weakestAlly', 560)), quality: 2 },
  { id: 6003, role: MOBILITY, strike: strike(3, damage('row', 380), gives('burn', 70)), quality: 3 },
  { id: 6004, role: DEFENCE, strike: strike(3, shield('team', 200)), quality: 3 },
  { id: 6005, role: CONTROL, strike: strike(4, damage('enemies', 75), gives('speedDown', 40)), quality: 4 },
  { id: 6006, role: ASSAULT, strike: strike(4, damage('enemies', 115), gives('stun', 15)), quality: 5 },
];

/** Attack that every tenth level of a robot adds at once. */
export const milestoneAttack = (quality: number) => quality * 15;
