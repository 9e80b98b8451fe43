/*
 * Carries out one use of a skill by a unit, ship or robot and writes it into the field's steps.
 * Damage and repairs change values at once and gather entries, while buffs, summons, pushes and
 * the like are queued as closures. The queue runs after the skill's own step is in the record, and
 * the falls are settled after that. Effects share the list of units reached last, so one aimed at
 * 'same' works on the targets of the effect before it. The state belongs to a single use, so each
 * use needs a new Act and one call of perform.
 */
import type { BattleShare, BattleSkill, BattleTarget } from '../../src/net/protocol/battleRecord';
import { type Blow, blow, harmChance, repairOf } from './blow';
import { type Field, surplus } from './Field';
import { type Actor, Fighter, type Loss } from './Fighter';
import { neighbour } from './places';
import type { Random } from './Random';
import type { Skill, SkillEffect } from './skillBook';
import { reached } from './targets';

/** What the fight tells a skill about itself. */
export interface ActSurroundings {
  field: Field;
  random: Random;
  isPvp: boolean;
  /** Each side's layout. */
  layouts: Record<1 | 2, number>;
  /** Brings a summon of that strength to the actor's side. */
  summon: (summoner: Fighter, monster: number, share: number) => void;
}

export interface ActOptions {
  /** Not a basic attack. */
  isSkill?: boolean;
  /**
   * This mark and the next one go into the record and don't change the damage here. A chase that
   * comes without isSkill is passed to blow as a basic attack.
   */
  doubleHit?: boolean;
  chaseHit?: boolean;
}

/** A hit that landed: which one of several. */
interface Landed {
  target: Fighter;
  hitNum: number;
}

/**
 * Losses are zero or negative numbers: armor -30, shield 0 and hp -70 make a hurt unit, and sizeOf
 * turns them into 100.
 */
const isHurt = (loss: Loss) => loss.armor + loss.shield + loss.hp < 0;
const sizeOf = ({ armor, shield, hp }: Loss) => -(armor + shield + hp);
const changes = ({ armor, shield, hp }: Loss) => ({ hp, hpShield: shield, hpArmor: armor });

/** One use of a skill: first everything that changes values, as one record; then what follows from it. */
export class Act {
  /** Units that it has brought down. */
  readonly felled: Fighter[] = [];
  private readonly entries: BattleTarget[] = [];
  /**
   * Needed for skills that hit and repair nobody: without entries, the record names these ids
   * instead.
   */
  private readonly reachedIds = new Set<number>();
  private readonly consequences: (() => void)[] = [];
  /** Whom the last effect has reached, hit by hit. */
  private landed: Landed[] = [];
  private hitNum = 1;

  constructor(
    private readonly at: ActSurroundings,
    private readonly actor: Actor,
    private readonly skill: Skill,
    private readonly options: ActOptions = {},
  ) {}

  perform(kind: 'skill' | 'shipSkill' | 'reinforceSkill'): this {
    const { field } = this.at;
    for (const effect of this.skill.effects) this.begin(effect);
    const first = field.steps.length;
    field.steps.push({ [kind]: this.record() } as never);
    // Shields used up by the hits end here, so the record shows their removal after the blow and
    // before whatever the skill brings.
    field.endBuffs(({ isShield, shield }) => isShield && !shield);
    for (const follow of this.consequences) follow();
    // Falls come last because a queued revive may have raised the unit again. afterFall passes by
    // whoever is alive, so its own restart isn't spent.
    for (const fighter of this.felled) field.afterFall(fighter);
    this.encloseCombo(first);
    return this;
  }

  private begin(effect: SkillEffect): void {
    const { field, random } = this.at;
    // Damage finds its targets in strike, which keeps just the hits that landed; a missed unit
    // therefore gets nothing from a later effect aimed at 'same'.
    if (effect.to !== 'same' && effect.does !== 'damage') {
      this.landed = reached(field, random, this.actor, effect.to).map((target) => ({ target, hitNum: 1 }));
    }
    if (effect.does === 'damage') this.strike(effect);
    else if (effect.does === 'repair') for (const { target } of this.landed) this.repair(target, effect);
    else {
      // The closure needs this very list, for later effects put another one in the field before it
      // runs. This works because the list is replaced and not emptied.
      const { landed } = this;
      this.consequences.push(() => this.follow(effect, landed));
    }
    for (const { target } of this.landed) this.reachedIds.add(target.id);
  }

  private record(): BattleSkill {
    const { actor, skill, entries } = this;
    const { doubleHit, chaseHit } = this.options;
    return {
      id: actor.id,
      teamId: actor.side,
      skillId: skill.id,
      hitNum: this.hitNum,
      ...(doubleHit && { doubleHit }),
      ...(chaseHit && { chaseHit }),
      ...(actor instanceof Fighter && surplus(actor)),
      defHeroInfoArr: entries,
      ...(!entries.length && { defIdArr: [...this.reachedIds] }),
    };
  }

  // ---- damage

  private strike(effect: SkillEffect): void {
    // Targets are chosen once for all hits. With three targets and two hits, each is struck once
    // before the second round of hits, and whoever has fallen by then is left out without a
    // substitute.
    const { field, random } = this.at;
    const targets = reached(field, random, this.actor, effect.to);
    const guard = targets.length === 1 ? this.guardOf(targets[0]) : undefined;
    this.hitNum = Math.max(this.hitNum, effect.times);
    this.landed = [];
    for (let hitNum = 1; hitNum <= effect.times; hitNum++) {
      for (const target of targets) if (target.isAlive) this.hit(target, effect.power, hitNum, guard);
    }
  }

  /** Some hit harder with every round. */
  private get fury(): number {
    // With a fury of 0.1, round 1 gives 1 and round 4 gives 1.3. Ships and robots stay at 1.
    const { actor, at } = this;
    return actor instanceof Fighter ? 1 + actor.talent('fury') * (at.field.round - 1) : 1;
  }

  private hit(target: Fighter, power: number, hitNum: number, guard?: Fighter): void {
    const { random, isPvp } = this.at;
    const { isSkill = false } = this.options;
    const hit = blow(random, this.actor, target, { power: power * this.fury, isSkill, isPvp });
    // With 99 damage and a cover of 0.25, the guard takes 24 and the target 75. A guard that fell
    // to an earlier hit covers nothing, so the target takes it all.
    const covered = guard?.isAlive ? Math.floor(hit.damage * guard.talent('cover')) : 0;
    const loss = target.lose(hit.damage - covered);
    const entry: BattleTarget = { id: target.id, teamId: target.side, ...changes(loss), ...surplus(target) };
    if (hit.missed) entry.bMiss = true;
    if (hit.isCrit) entry.bCritHit = true;
    if (hit.hasAdvantage) entry.restrain = 1;
    if (guard && covered) entry.shareDefHeroInfoArr = [this.share(guard, covered, hit)];
    this.count(target, loss);
    if (!hit.missed) {
      this.landed.push({ target, hitNum });
      this.afterHit(entry, target, loss, hit);
    }
    // True damage and mending have changed the target since the entry was made. This has to come
    // before fall, which clears the armour without a trace in the record.
    Object.assign(entry, surplus(target));
    this.entries.push(entry);
    if (!target.isAlive) this.fall(target);
  }

  /** Who takes a part of an attack on a single unit. */
  private guardOf(target: Fighter): Fighter | undefined {
    // Equal guards keep the order of the field, so the one who stands first there is taken.
    const guards = this.at.field.alive(target.side).filter((one) => one !== target && one.talent('cover') > 0);
    return guards.sort((a, b) => b.talent('cover') - a.talent('cover'))[0];
  }

  /**
   * The guard's part counts as damage by the attacker and may bring the guard down, but it sets
   * off no true damage, mending or thorns.
   */
  private share(guard: Fighter, damage: number, { isCrit }: Blow): BattleShare {
    const loss = guard.lose(damage);
    const share: BattleShare = { id: guard.id, ...changes(loss), ...surplus(guard) };
    if (isCrit) share.bCritHit = true;
    this.count(guard, loss);
    if (!guard.isAlive) this.fall(guard);
    return share;
  }

  /** What a hit sets off: true damage, repairs, thorns. */
  private afterHit(entry: BattleTarget, target: Fighter, loss: Loss, { trueDamage }: Blow): void {
    const { actor } = this;
    // Holds what the target itself lost, with true damage added below but without the guard's
    // part. Thorns and leech are both reckoned from it.
    let dealt = sizeOf(loss);
    if (trueDamage && target.isAlive) {
      const more = target.lose(trueDamage);
      this.count(target, more);
      entry.defSubHpArr = [more.hp];
      entry.defSubHpShieldArr = [more.shield];
      entry.defSubHpArmorArr = [more.armor];
      dealt += sizeOf(more);
    }
    // Mending can't bring a unit back: one that fell to the blow or its true damage is past it.
    if (target.isAlive) {
      const mended = this.heal(target, target, target.hpMax * target.talent('mend'));
      if (mended) entry.defAddHpArr = [mended];
    }
    if (!(actor instanceof Fighter)) return;
    // Thorns of an earlier hit may have brought the actor down already, since a strike goes on
    // with its remaining hits.
    const returned = actor.isAlive ? actor.lose(Math.floor(dealt * target.talent('thorns'))) : undefined;
    if (returned && isHurt(returned)) {
      this.at.field.statistics.hurt(target, actor, sizeOf(returned));
      entry.atkSubHpArr = [returned.hp];
      entry.atkSubHpShieldArr = [returned.shield];
      entry.atkSubHpArmorArr = [returned.armor];
      if (!actor.isAlive) this.fall(actor);
    }
    // With 400 dealt and a leech of 0.1 this asks for 40. An actor that has just fallen to thorns
    // gets 0 from heal.
    const drained = this.heal(actor, actor, dealt * actor.talent('leech'));
    if (drained) entry.atkAddHpArr = [drained];
  }

  private count(victim: Fighter, loss: Loss): void {
    this.at.field.statistics.hurt(this.actor, victim, sizeOf(loss));
  }

  /**
   * Burying at once takes buffs and armour away for the rest of the skill; restarts and leaving
   * summons wait until perform settles the falls.
   */
  private fall(fighter: Fighter): void {
    this.felled.push(fighter);
    this.at.field.bury(fighter);
  }

  // ---- repairs

  private repair(target: Fighter, { power }: SkillEffect): void {
    const isSealed = target.change('seal') > 0;
    const hp = this.heal(this.actor, target, repairOf(this.actor, target, power));
    // A repair that gains nothing leaves no entry, except where another's repair meets a seal:
    // that one is shown as forbidden.
    if (!hp && !(isSealed && target !== this.actor)) return;
    const entry: BattleTarget = { id: target.id, teamId: target.side, hp, hpShield: 0, hpArmor: 0, ...surplus(target) };
    if (isSealed) entry.bForbidCure = true;
    this.entries.push(entry);
  }

  private heal(by: Actor, patient: Fighter, amount: number): number {
    if (!patient.isAlive || amount <= 0 || patient.change('seal') > 0) return 0;
    const gained = patient.gain(amount);
    this.at.field.statistics.healed(by, patient, gained);
    return gained;
  }

  // ---- what follows

  private follow(effect: SkillEffect, landed: Landed[]): void {
    const { field } = this.at;
    const { actor } = this;
    const { does, power, buff } = effect;
    if (does === 'summon') {
      if (actor instanceof Fighter && actor.isAlive) this.at.summon(actor, effect.monster, power);
      return;
    }
    if (does === 'revive') {
      for (const { target } of landed) if (!target.isAlive) field.raise(target, power, actor);
      return;
    }
    if (does === 'buff') return this.giveBuffs(effect, landed);
    // Several hits list the same unit several times, but shields, plating, moves and cleansing
    // come once per unit.
    for (const target of new Set(landed.map((one) => one.target))) {
      if (!target.isAlive) continue;
      if (does === 'shield') field.addBuff(buff!, target, actor, { shield: Math.round(actor.atk * power) });
      else if (does === 'plating') field.addPlating(target, actor.atk * power);
      else if (does === 'push') this.shift(target, 1);
      else if (does === 'pull') this.shift(target, -1);
      else this.clear(target, does === 'cleanse');
    }
  }

  /** Each hit of several may bring the buff; one that doesn't stack comes once. */
  private giveBuffs({ buff: kind, chance }: SkillEffect, landed: Landed[]): void {
    const { field, random } = this.at;
    if (!kind) return;
    const given = new Set<unknown>();
    for (const { target, hitNum } of landed) {
      // An area buff belongs to the side, so three units hit on one side count as one holder.
      const key = kind.isArea ? target.side : target;
      if (!target.isAlive || (given.has(key) && !kind.stacks)) continue;
      // A failed try isn't noted as given, so a later hit may still bring the buff. With a chance
      // of 0.5 and two hits, there are up to two tries.
      if (!random.happens(kind.isHarm ? harmChance(chance, this.actor, target) : chance)) continue;
      given.add(key);
      field.addBuff(kind, target, this.actor, this.hitNum > 1 ? { hitNum, hitCount: this.hitNum } : {});
    }
  }

  private clear(target: Fighter, isHarm: boolean): void {
    // Filtering makes a new list, so removing buffs doesn't upset the loop. Area buffs are held by
    // the field and stay untouched.
    const gone = target.buffs.filter(({ kind }) => kind.isHarm === isHarm && kind.canBeRemoved);
    for (const buff of gone) this.at.field.removeBuff(buff);
  }

  /** Changes places with whoever stands a rank behind or before; wrecks stay where they are. */
  private shift(target: Fighter, step: 1 | -1): void {
    const { field, layouts } = this.at;
    const place = neighbour(layouts[target.side], target.place, step);
    const other = field.fighters.find((one) => one.side === target.side && one.place === place);
    // Nothing moves without a neighbouring place, and summons don't move by themselves. An empty
    // neighbouring place is simply taken.
    if (!place || target.summoner || (other && !other.isAlive)) return;
    const { place: before } = target;
    field.move(target, place);
    if (other) field.move(other, before);
  }

  /** Buffs of single hits need their skill and everything that it caused in one block. */
  private encloseCombo(first: number): void {
    const { steps } = this.at.field;
    // hitCount is set for skills of more than one hit alone. Looking from the skill's own step on
    // keeps earlier steps out of the block.
    const isCombo = steps.slice(first).some((step) => 'buffAdd' in step && step.buffAdd.hitCount);
    if (!isCombo) return;
    steps.splice(first, 0, { begin: 1 });
    steps.push({ end: 1 });
  }
}
