/** Whom a part of a skill reaches. */
export type Target =
  // enemies
  | 'front'
  | 'back'
  | 'weakest'
  | 'strongest'
  | 'random'
  | 'row'
  | 'column'
  | 'enemies'
  // the own side
  | 'self'
  | 'weakestAlly'
  | 'team'
  | 'fallen'
  /** Those whom the part before has reached. */
  | 'same';

export type Buff =
  | 'burn'
  | 'stun'
  | 'freeze'
  | 'silence'
  | 'taunt'
  | 'seal'
  | 'cloak'
  | 'shield'
  | 'repair'
  | 'atkUp'
  | 'atkDown'
  | 'defUp'
  | 'defDown'
  | 'speedUp'
  | 'speedDown'
  | 'charge'
  | 'screen';

export type Deed =
  'damage' | 'repair' | 'shield' | 'plating' | 'buff' | 'summon' | 'revive' | 'push' | 'pull' | 'cleanse' | 'purge';

/** One thing that a skill does. A skill does its effects in their order. */
export interface Effect {
  does: Deed;
  to: Target;
  /**
   * Percent of the actor's attack as damage, repair, shield or plating; of its own attributes for whom it summons; of
   * their HP for those whom it brings back.
   */
  power: number;
  /** Hits on each target. */
  times: number;
  buff: Buff | '';
  /** Chance of the buff in percent. */
  chance: number;
  /** Whom it summons. */
  monster: number;
}

const effect = (does: Deed, to: Target, more: Partial<Effect> = {}): Effect => ({
  does,
  to,
  power: 0,
  times: 1,
  buff: '',
  chance: 100,
  monster: 0,
  ...more,
});

export const damage = (to: Target, power: number, times = 1) => effect('damage', to, { power, times });
export const repair = (to: Target, power: number) => effect('repair', to, { power });
/** Holds off damage for a while. */
export const shield = (to: Target, power: number) => effect('shield', to, { power, buff: 'shield' });
/** Holds off damage until it is used up. */
export const plating = (to: Target, power: number) => effect('plating', to, { power });
export const gives = (buff: Buff, chance = 100, to: Target = 'same') => effect('buff', to, { buff, chance });
export const summon = (monster: number, power: number) => effect('summon', 'self', { monster, power });
export const revive = (power: number) => effect('revive', 'fallen', { power });
/** Changes places with whoever stands behind, or in front. */
export const push = () => effect('push', 'same');
export const pull = () => effect('pull', 'same');
export const cleanse = (to: Target) => effect('cleanse', to);
export const purge = () => effect('purge', 'same');

/** A skill that its owner decides to use. */
export interface Strike {
  effects: Effect[];
  /** Rounds until it is ready again. */
  cd: number;
}

export const strike = (cd: number, ...effects: Effect[]): Strike => ({ cd, effects });

const ownSide: Target[] = ['self', 'weakestAlly', 'team', 'fallen'];
export const isHelp = ({ effects: [first] }: Strike) => ownSide.includes(first.to);
