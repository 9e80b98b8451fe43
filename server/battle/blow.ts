import { ASSAULT, CONTROL, DEFENCE, ENERGY, MOBILITY, SUPPORT } from '../../content/cast';
import { type Actor, Fighter } from './Fighter';
import type { Random } from './Random';

/** Which camp has the advantage over which. */
const beats: Record<number, number> = { 1: 2, 2: 3, 3: 6, 6: 1, 4: 5, 5: 4 };
const ADVANTAGE = 1.2;
/** No two hits are alike: each is this much weaker or stronger at most. */
const SPREAD = 0.1;
const BLOCKED = 0.6;
const ARMOR = 0.45;
/** A faster unit dodges: this share of its lead, and never more than that. */
const DODGE = 0.4;
const MOST_DODGED = 0.3;
const LEAST_DAMAGE = 0.2;
/** Everybody strikes a weak spot now and then; the attribute comes on top. */
const LUCKY = 0.1;
const CRIT_RATIO = 1.5;

/** Attributes that count against one role. */
const againstRole: Record<number, string> = {
  [CONTROL]: 'damFsPer',
  [MOBILITY]: 'damCkPer',
  [ASSAULT]: 'damYxPer',
  [DEFENCE]: 'damZsPer',
  [SUPPORT]: 'damMsPer',
};

export interface Blow {
  missed: boolean;
  isCrit: boolean;
  hasAdvantage: boolean;
  damage: number;
  /** Comes on top, and no armour helps against it. */
  trueDamage: number;
}

export interface Attack {
  /** Share of the actor's attack. */
  power: number;
  /** Not a basic attack. */
  isSkill: boolean;
  isPvp: boolean;
}

/** One hit: whether it lands, and what it would do. */
export function blow(random: Random, actor: Actor, target: Fighter, attack: Attack): Blow {
  if (!(actor instanceof Fighter)) {
    const isCrit = random.happens(LUCKY - target.rate('critRes'));
    const damage = actor.atk * attack.power * armorShare(actor.atk, target.def) * (1 - target.rate('res'));
    const felt = damage * (isCrit ? CRIT_RATIO : 1);
    return { missed: false, isCrit, hasAdvantage: false, damage: whole(felt), trueDamage: 0 };
  }
  const missed = !random.happens(hitChance(actor, target));
  if (missed) return { missed, isCrit: false, hasAdvantage: false, damage: 0, trueDamage: 0 };

  const isCrit = random.happens(LUCKY + actor.rate('critRate') - target.rate('critRes'));
  const hasAdvantage = beats[actor.unit.race] === target.unit.race;
  let damage = actor.atk * attack.power;
  const trueDamage = damage * actor.rate('holyDamPer');
  damage *= armorShare(actor.atk, target.def * Math.max(0, 1 - actor.rate('defBreakPer')));
  damage *= Math.max(LEAST_DAMAGE, 1 + bonuses(actor, target, attack));
  if (isCrit) damage *= Math.max(1, actor.rate('critRatio'));
  if (hasAdvantage) damage *= ADVANTAGE;
  if (random.happens(target.rate('blockPer'))) damage *= BLOCKED;
  damage *= 1 - SPREAD + 2 * SPREAD * random.next();
  return { missed, isCrit, hasAdvantage, damage: whole(damage), trueDamage: Math.round(trueDamage) };
}

function hitChance(actor: Fighter, target: Fighter): number {
  const lead = (target.speed - actor.speed) / Math.max(1, actor.speed);
  return actor.rate('hitRate') - Math.min(MOST_DODGED, Math.max(0, lead * DODGE));
}

function bonuses(actor: Fighter, target: Fighter, { isSkill, isPvp }: Attack): number {
  const isEnergy = actor.unit.harm === ENERGY;
  return (
    actor.rate('dam') -
    target.rate('res') +
    actor.rate(isEnergy ? 'damS' : 'damP') -
    target.rate(isEnergy ? 'resS' : 'resP') +
    actor.rate(againstRole[target.unit.job]) +
    (isSkill ? actor.rate('skillDamPer') : 0) +
    (target.unit.isBoss ? actor.rate('damBossPer') : 0) +
    (isPvp ? actor.rate('damPVPPer') - target.rate('resPVPPer') : 0)
  );
}

/** What armour lets through: the stronger it is beside the attack, the less. */
const armorShare = (atk: number, def: number) => atk / (atk + def * ARMOR);

const whole = (damage: number) => Math.max(1, Math.round(damage));

/** How surely a harmful effect takes hold. */
export function harmChance(chance: number, actor: Actor, target: Fighter): number {
  const hit = actor instanceof Fighter ? actor.rate('hitMagic') : 0;
  return chance * Math.max(0, 1 + hit - target.rate('dodgeMagic'));
}

/** Healing by the actor's attack. */
export function repairOf(actor: Actor, target: Fighter, power: number): number {
  const cure = actor instanceof Fighter ? actor.rate('cure') : 0;
  return actor.atk * power * (1 + cure) * (1 + target.rate('beCure'));
}
