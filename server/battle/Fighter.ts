import type { BattleSide } from '../../src/net/protocol/battleRecord';
import type { AttrMap } from '../../src/units/power/attributes';
import type { Combatant } from './Lineup';
import type { BuffKind, Skill } from './skillBook';
import { skillOf } from './skillBook';

/** One instance of a buff on a unit or a side. */
export interface ActiveBuff {
  kind: BuffKind;
  uniqueId: number;
  /** Whom the record names: for a buff of a whole side one of its units. */
  holder: Fighter;
  caster: Actor;
  /** The round that begins without it. One that keeps its unit from acting ends with the turns missed instead. */
  until: number;
  missedTurns: number;
  isShield: boolean;
  /** What a shield still holds off. */
  shield: number;
}

/** Whoever uses skills: a unit, a robot or a mother ship. */
export interface Actor {
  id: number;
  side: BattleSide;
  atk: number;
}

/** Losses by what took them; none is positive. */
export interface Loss {
  armor: number;
  shield: number;
  hp: number;
}

/** A unit in battle. */
export class Fighter implements Actor {
  readonly hpMax: number;
  readonly skills: Skill[];
  readonly readyAt: number[];
  hp: number;
  armor = 0;
  buffs: ActiveBuff[] = [];
  hasActed = false;
  canRestart: boolean;
  /** As buffs on it and on its side make them. */
  atk = 0;
  def = 0;
  speed = 0;
  private changes: AttrMap = {};

  constructor(
    readonly id: number,
    readonly side: BattleSide,
    public place: number,
    readonly unit: Combatant,
    readonly summoner?: Fighter,
  ) {
    this.hpMax = Math.max(1, Math.round(unit.attr.hpMax));
    this.hp = Math.min(this.hpMax, Math.ceil(this.hpMax * (unit.hpRate ?? 1)));
    this.skills = unit.skills.map(skillOf);
    this.readyAt = this.skills.map(({ start }) => start);
    this.canRestart = Boolean(unit.talent.rebirth);
    this.recount([]);
  }

  get isAlive(): boolean {
    return this.hp > 0;
  }

  get shield(): number {
    let sum = 0;
    for (const { shield } of this.buffs) sum += shield;
    return sum;
  }

  /** A fraction such as the crit rate, with what buffs change. */
  rate(attr: string): number {
    return (this.unit.attr[attr] ?? 0) + this.change(attr);
  }

  talent(name: string): number {
    return this.unit.talent[name] ?? 0;
  }

  change(attr: string): number {
    return this.changes[attr] ?? 0;
  }

  /** To be called whenever buffs come or go. */
  recount(ofSide: readonly ActiveBuff[]): void {
    this.changes = {};
    for (const { kind } of [...this.buffs, ...ofSide]) {
      for (const attr in kind.value) this.changes[attr] = this.change(attr) + kind.value[attr];
    }
    const { atk, def = 0, speed = 0 } = this.unit.attr;
    this.atk = atk * Math.max(0.1, 1 + this.change('atkPer'));
    this.def = def * Math.max(0, 1 + this.change('defPer'));
    this.speed = speed * Math.max(0.1, 1 + this.change('speedPer'));
  }

  /** Damage uses up the plating first, then shields, the oldest first, then hit points. */
  lose(damage: number): Loss {
    const armor = Math.min(damage, this.armor);
    this.armor -= armor;
    let left = damage - armor;
    for (const buff of this.buffs) {
      const part = Math.min(left, buff.shield);
      buff.shield -= part;
      left -= part;
    }
    const hp = Math.min(left, this.hp);
    this.hp -= hp;
    return { armor: 0 - armor, shield: left + armor - damage, hp: 0 - hp };
  }

  /** What it really gained. */
  gain(amount: number): number {
    const before = this.hp;
    this.hp = Math.min(this.hpMax, this.hp + Math.round(amount));
    return this.hp - before;
  }
}
