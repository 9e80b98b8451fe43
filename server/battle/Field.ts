import type { BattleSide, BattleStepRecord } from '../../src/net/protocol/battleRecord';
import type { ActiveBuff, Actor, Fighter } from './Fighter';
import { Statistics } from './Statistics';
import type { BuffKind } from './skillBook';

/** A summon stands beside its summoner: at 100 and the summoner's place. */
const BESIDE = 100;

export const otherSide = (side: BattleSide): BattleSide => (side === 1 ? 2 : 1);

/** Everyone who stands in a fight, the buffs, and the record of it all. Whoever changes something writes it down here. */
export class Field {
  readonly steps: BattleStepRecord[] = [];
  readonly statistics = new Statistics();
  readonly fighters: Fighter[] = [];
  readonly areas: Record<BattleSide, ActiveBuff[]> = { 1: [], 2: [] };
  round = 1;
  /** How many have fallen: their ship gathers energy from it. */
  readonly fallen: Record<BattleSide, number> = { 1: 0, 2: 0 };
  private lastId = 0;
  private lastBuff = 0;

  newId(): number {
    return ++this.lastId;
  }

  alive(side: BattleSide): Fighter[] {
    return this.fighters.filter((one) => one.side === side && one.isAlive);
  }

  /** Summons alone don't hold a side. */
  isBeaten(side: BattleSide): boolean {
    return !this.fighters.some((one) => one.side === side && one.isAlive && !one.summoner);
  }

  // ---- buffs

  /** One that doesn't stack takes the place of the one before; a shield keeps what is left of that one. */
  addBuff(
    kind: BuffKind,
    holder: Fighter,
    caster: Actor,
    more: { shield?: number; hitNum?: number; hitCount?: number } = {},
  ): void {
    const { shield = 0, ...hit } = more;
    const held = this.buffsAround(kind, holder);
    const before = kind.stacks ? undefined : held.find((buff) => buff.kind === kind);
    if (before) this.takeOff(before);
    const buff: ActiveBuff = {
      kind,
      uniqueId: ++this.lastBuff,
      holder,
      caster,
      until: this.round + kind.turn,
      missedTurns: 0,
      isShield: shield > 0,
      shield: Math.max(shield, before?.shield ?? 0),
    };
    held.push(buff);
    this.steps.push({
      buffAdd: { id: holder.id, teamId: holder.side, buffId: kind.id, uniqueId: buff.uniqueId, ...hit },
    });
    if (shield) this.showShield(holder);
    this.recount(kind, holder);
  }

  removeBuff(buff: ActiveBuff): void {
    this.takeOff(buff);
    if (buff.shield) this.showShield(buff.holder);
    this.recount(buff.kind, buff.holder);
  }

  private takeOff(buff: ActiveBuff): void {
    const { kind, holder, uniqueId } = buff;
    const held = this.buffsAround(kind, holder);
    held.splice(held.indexOf(buff), 1);
    this.steps.push({ buffRemove: { id: holder.id, teamId: holder.side, buffId: kind.id, uniqueId } });
  }

  endBuffs(isOver: (buff: ActiveBuff) => boolean): void {
    for (const { buffs } of this.fighters) for (const buff of buffs.filter(isOver)) this.removeBuff(buff);
    for (const side of [1, 2] as const) for (const buff of this.areas[side].filter(isOver)) this.removeBuff(buff);
  }

  private buffsAround({ isArea }: BuffKind, { side, buffs }: Fighter): ActiveBuff[] {
    return isArea ? this.areas[side] : buffs;
  }

  private recount({ isArea }: BuffKind, holder: Fighter): void {
    const { side } = holder;
    if (!isArea) holder.recount(this.areas[side]);
    else for (const one of this.fighters) if (one.side === side) one.recount(this.areas[side]);
  }

  // ---- values

  showShield({ id, shield }: Fighter): void {
    this.steps.push({ addShield: { id, surplusHpShield: shield } });
  }

  addPlating(fighter: Fighter, amount: number): void {
    fighter.armor += Math.round(amount);
    this.steps.push({ addArmor: { id: fighter.id, surplusHpArmor: fighter.armor } });
  }

  /** Hit points, shield and armour as they are now. */
  showValues(fighter: Fighter): void {
    this.steps.push({ modifyHp: { id: fighter.id, ...surplus(fighter) } });
  }

  /** Whoever follows the unit comes along. */
  move(fighter: Fighter, place: number): void {
    fighter.place = place;
    for (const summon of this.summonsOf(fighter)) summon.place = BESIDE + place;
    this.steps.push({ modifyPos: { id: fighter.id, pos: place } });
  }

  // ---- coming and going

  /** A unit loses everything with its last hit point; the record says nothing of it. */
  bury(fighter: Fighter): void {
    fighter.buffs = [];
    fighter.armor = 0;
    fighter.recount(this.areas[fighter.side]);
    this.fallen[fighter.side]++;
  }

  /** Once a fight some restart; of others the summons leave. */
  afterFall(fighter: Fighter): void {
    if (fighter.isAlive) return;
    if (fighter.canRestart) {
      fighter.canRestart = false;
      this.raise(fighter, fighter.talent('rebirth'), fighter);
      return;
    }
    for (const summon of this.summonsOf(fighter)) if (summon.isAlive) this.dismiss(summon);
  }

  raise(fighter: Fighter, share: number, by: Actor): void {
    this.statistics.healed(by, fighter, fighter.gain(Math.max(1, fighter.hpMax * share)));
    this.showValues(fighter);
  }

  summonsOf(summoner: Fighter): Fighter[] {
    return this.fighters.filter((one) => one.summoner === summoner);
  }

  /** Joins the side of its summoner; there is one at a time. */
  join(summon: Fighter): void {
    const { id, side, unit, hp, hpMax, summoner } = summon;
    for (const before of this.summonsOf(summoner!)) if (before.isAlive) this.dismiss(before);
    summon.place = BESIDE + summoner!.place;
    this.fighters.push(summon);
    const entry = { id, heroId: unit.heroId, teamId: side, pos: 0, hp, hpMax };
    this.steps.push({ summonSkill: { id: summoner!.id, heroInfoArr: [entry] } });
    summon.recount(this.areas[side]);
  }

  dismiss(summon: Fighter): void {
    this.fighters.splice(this.fighters.indexOf(summon), 1);
    this.steps.push({ summonRemove: { id: summon.id } });
  }
}

export const surplus = ({ hp, shield, armor }: Fighter) => ({
  surplusHp: hp,
  surplusHpShield: shield,
  surplusHpArmor: armor,
});
