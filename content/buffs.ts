import type { Buff } from './effects';
import type { AttrMap } from './rows';

/** Classes of buffs: 5 belongs to a whole side. */
const RAISE = 1;
const PROTECTION = 2;
const DAMAGE = 3;
const CONTROL = 4;
export const AREA = 5;

export interface BuffPlan {
  id: number;
  name: Buff;
  /** Names the class; some types have a pose of their own on the stage. */
  type: number;
  isHarm: boolean;
  /** Rounds; a unit that can't act is free after missing so many turns. */
  turn: number;
  /** Above 0 it stacks. */
  add: number;
  /** Changes of attributes, and what the battle knows: `dot` and `hot` as a share of the caster's attack. */
  value: AttrMap;
}

/** Types with a pose, and the class of each type. */
const STILL = 2005;
const STUNNED = 2006;
const CHARGING = 40_570;
const CLOAKED = 46_301;
export const buffTypes: Record<number, number> = {
  [RAISE]: RAISE,
  [PROTECTION]: PROTECTION,
  [DAMAGE]: DAMAGE,
  [CONTROL]: CONTROL,
  [AREA]: AREA,
  [STILL]: CONTROL,
  [STUNNED]: CONTROL,
  [CHARGING]: RAISE,
  [CLOAKED]: PROTECTION,
};

const plans: [name: Buff, type: number, turn: number, add: number, value: AttrMap][] = [
  ['burn', DAMAGE, 2, 1, { dot: 3000 }],
  ['stun', STUNNED, 1, 0, { stop: 10_000 }],
  ['silence', CONTROL, 2, 0, { silence: 10_000 }],
  ['taunt', CONTROL, 2, 0, { taunt: 10_000, res: 1500 }],
  ['shield', PROTECTION, 2, 0, {}],
  ['repair', PROTECTION, 2, 1, { hot: 3000 }],
  ['atkUp', RAISE, 2, 1, { atk_per: 2000 }],
  ['atkDown', RAISE, 2, 1, { atk_per: -2000 }],
  ['defUp', RAISE, 2, 1, { def_per: 3000 }],
  ['defDown', RAISE, 2, 1, { def_per: -3000 }],
  ['speedUp', RAISE, 2, 0, { speed_per: 1500 }],
  ['speedDown', RAISE, 2, 0, { speed_per: -2000 }],
  ['freeze', STILL, 1, 0, { stop: 10_000, res: -1500 }],
  ['seal', CONTROL, 2, 0, { seal: 10_000 }],
  ['cloak', CLOAKED, 2, 0, { cloak: 10_000 }],
  ['charge', CHARGING, 3, 0, { atk_per: 8000 }],
  ['screen', AREA, 2, 0, { block_per: 3000 }],
];

const harms: Buff[] = ['burn', 'stun', 'silence', 'atkDown', 'defDown', 'speedDown', 'freeze', 'seal'];

export const buffs: BuffPlan[] = plans.map(([name, type, turn, add, value], index) => ({
  id: 9001 + index,
  name,
  type,
  isHarm: harms.includes(name),
  turn,
  add,
  value,
}));

export const buffId = (name: Buff) => buffs.find((buff) => buff.name === name)!.id;
