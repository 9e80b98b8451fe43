/*
 * Turns the deals of a HitLedger into what is seen: numbers and bars on the units, hit effects, a
 * short freeze and a shake of the camera. `playHitHeros` handles one hit, dealing with each target
 * in turn before it decides on freeze and shake. Losses and heals that come after a target's whole
 * change are played step by step on the stage's timer. The same path serves what falls back on the
 * attacker, which `atkSubAddHp` first adds up over the targets.
 */
import type { Component } from '../../../engine/node/Component';
import { EventKeyEnum } from '../../../foundation/EventKeyEnum';
import { Event } from '../../../foundation/EventManager';
import type { PlayedSkill, PlayedTarget } from '../../record/steps';
import { stageLog } from '../stageLog';
import type { hero3dPfb } from '../unit/hero3dPfb';
import type { Damage } from '../unit/UnitHealth';
import type { Cast } from './Cast';
import { type Deal, type HitLedger, lossBetween, partBetween } from './HitLedger';
import type { StageEffects } from './StageEffects';
import { isGreat, type SkillShow } from './skillRows';

/** How far apart the numbers of one hit rise. */
const numberSeconds = 0.1;
/** A critical hit is felt by the whole stage. */
const criticalShake = { duration: 0.2, minR: 0.04, maxR: 0.09 };
/** How long a blow freezes whoever strikes and whoever is struck. */
const holdSeconds = { usual: 0.05, heavy: 0.09 };

type Lists = Pick<
  PlayedTarget,
  | 'defSubHpArr'
  | 'defSubHpShieldArr'
  | 'defSubHpArmorArr'
  | 'defAddHpArr'
  | 'atkSubHpArr'
  | 'atkSubHpShieldArr'
  | 'atkSubHpArmorArr'
  | 'atkAddHpArr'
>;

/** Losses and heals that follow a hit, one after the other. */
interface Aftermath {
  subHp: number[];
  subShield: number[];
  subArmor: number[];
  addHp: number[];
}

/**
 * `who` picks the lists of the one struck or of the striker; a missing list counts as empty.
 */
const aftermathOf = (who: 'def' | 'atk', lists: Lists): Aftermath => ({
  subHp: lists[`${who}SubHpArr`] ?? [],
  subShield: lists[`${who}SubHpShieldArr`] ?? [],
  subArmor: lists[`${who}SubHpArmorArr`] ?? [],
  addHp: lists[`${who}AddHpArr`] ?? [],
});

/**
 * Adds up lists index by index, as long as the longest: [5, 3] and [2] give [7, 3]. `amount` is
 * applied to each value before adding; no lists at all give an empty one.
 */
const sumUp = (lists: readonly number[][], amount = (value: number) => value): number[] =>
  Array.from({ length: Math.max(0, ...lists.map(({ length }) => length)) }, (_, i) =>
    lists.reduce((sum, list) => sum + amount(list[i] ?? 0), 0),
  );

/**
 * Losses are negative in the data and positive here, and gains don't offset them: hp -30, shield
 * 10 and armour -5 give 35.
 */
const lossOf = ({ hp, hpShield, hpArmor }: PlayedTarget): number =>
  -(Math.min(0, hp) + Math.min(0, hpShield) + Math.min(0, hpArmor));

export const totalLoss = (targets: readonly PlayedTarget[]): number =>
  targets.reduce((sum, target) => sum + lossOf(target), 0);

/** Shows what a hit did: numbers, bars, effects, and how those who are struck take it. */
export class HitPlayer {
  constructor(
    private readonly stage: Component,
    private readonly cast: Cast,
    private readonly effects: StageEffects,
  ) {}

  /** One hit of a skill. `override` are the effects with which a missile strikes. */
  playHitHeros(ledger: HitLedger, deals: readonly Deal[], row: SkillShow, index: number, override = ''): void {
    const { payload } = ledger;
    // A deal that ends at 100 completes its target's change.
    const isLast = deals.some(({ to }) => to === 100);
    const isFinal = isLast && isGreat(row.action);
    let isHeavy = false;
    for (const deal of deals) {
      this.dealTarget(payload, deal, isFinal);
      this.effects.playHitEffect(payload, deal.target, row, override, index);
      isHeavy ||= deal.target.bCritHit === true;
    }
    this.effects.playHitEffectByDefIdArr(payload, row, index);
    // Heals and misses without a loss neither freeze nor shake anything.
    const isBlow = deals.some(({ target }) => lossOf(target) > 0);
    if (isBlow) this.hold(payload, deals, isHeavy || isLast ? holdSeconds.heavy : holdSeconds.usual);
    if (isBlow && isHeavy) Event.emit(EventKeyEnum.camera3d_shake, criticalShake);
  }

  private hold(payload: PlayedSkill, deals: readonly Deal[], seconds: number): void {
    for (const id of [payload.id, ...deals.map(({ target }) => target.id)]) {
      const unit = this.cast.getHero(id);
      // Asked after the damage has been dealt, so a unit that counts as dead by now is left out.
      if (unit && !unit.isDie()) unit.playDamPause(seconds);
    }
  }

  // --- one target

  private dealTarget(payload: PlayedSkill, { target, from, to }: Deal, isFinal: boolean): void {
    const unit = this.cast.getHero(target.id);
    const isHeal = target.hp > 0;
    if (!isHeal && target.id === payload.id) {
      stageLog.error(`skill ${payload.skillId} strikes the one who uses it`);
      return;
    }
    if (!unit) return;
    // The rounded parts add up to the whole: a heal of 100 in three even hits shows 33, 33 and 34.
    if (isHeal) this.heal(unit, target, partBetween(target.hp, from, to));
    else this.strike(unit, target, from, to, isFinal);
    if (target.bForbidCure) unit.health.playCustomText('5_battleForbidCure');
    for (const share of target.shareDefHeroInfoArr ?? []) {
      const sharer = this.cast.getHero(share.id);
      const bCritHit = share.bCritHit || target.bCritHit;
      // Turned positive for the rounding and back again: a loss of 7 in two halves gives -3, then
      // -4.
      const part = (value: number) => -partBetween(-value, from, to);
      if (sharer && from === 0) sharer.playShareAnim();
      const damages: Damage[] = [
        { hp: part(share.hp), bCritHit },
        { hp: part(share.hpShield), bShield: true },
        { hp: part(share.hpArmor), bArmor: true },
      ];
      for (const damage of damages) if (damage.hp) sharer?.health.playDamage(damage);
    }
    // The ledger deals nothing beyond 100, so this comes once for each target.
    if (to === 100) this.playAftermath(unit, aftermathOf('def', target));
  }

  private heal(unit: hero3dPfb, { restrain }: PlayedTarget, hp: number): void {
    // An early part of a small heal can round down to 0; it shows nothing.
    if (hp <= 0) return;
    unit.health.playDamage({ hp, restrain });
    // It may bring a dead one back.
    if (unit.isDie()) unit.checkMechaDie(() => {});
  }

  private strike(unit: hero3dPfb, target: PlayedTarget, from: number, to: number, isFinal: boolean): void {
    const { bMiss, bCritHit, bHpCache, restrain } = target;
    // A unit already dead plays the blow only for the first part of a change, not for later ones.
    if (from === 0 || !unit.isDie()) unit.playHitAnim(isFinal || bCritHit === true);
    if (bMiss) return unit.health.playMiss();
    // Armour is used up first: with armour -10, shield -20 and hp -30, the first half takes all
    // the armour and shield, the second only the 30 hp.
    const { hp, hpShield, hpArmor } = lossBetween(target, from, to);
    if (hpArmor) unit.health.playDamage({ hp: hpArmor, bArmor: true });
    if (hpShield) unit.health.playDamage({ hp: hpShield, bShield: true });
    if (hp) unit.health.playDamage({ hp, bHpCache, bCritHit, restrain });
  }

  // --- what follows

  /** What these targets have brought upon the one who struck them. */
  atkSubAddHp(payload: PlayedSkill, targets: readonly PlayedTarget[]): void {
    const unit = this.cast.getHero(payload.id);
    if (!unit) return;
    // Added up over the targets, so the striker gets one number of a kind for each step, not one
    // for each target. Shield and armour are made positive before adding, so that opposite signs
    // can't cancel out; hp keeps its sign.
    const brought = targets.map((target) => aftermathOf('atk', target));
    this.playAftermath(unit, {
      subHp: sumUp(brought.map(({ subHp }) => subHp)),
      subShield: sumUp(
        brought.map(({ subShield }) => subShield),
        Math.abs,
      ),
      subArmor: sumUp(
        brought.map(({ subArmor }) => subArmor),
        Math.abs,
      ),
      addHp: sumUp(brought.map(({ addHp }) => addHp)),
    });
  }

  private playAftermath(unit: hero3dPfb, { subHp, subShield, subArmor, addHp }: Aftermath): void {
    const steps = Math.max(subHp.length, subShield.length, subArmor.length, addHp.length);
    for (let k = 0; k < steps; k++) {
      const damages: Damage[] = [
        { hp: -Math.abs(subShield[k] ?? 0), bShield: true },
        { hp: -Math.abs(subArmor[k] ?? 0), bArmor: true },
        { hp: subHp[k] ?? 0, isBuffDamage: true },
        { hp: addHp[k] ?? 0, isBuffDamage: true },
      ];
      const shown = damages.filter(({ hp }) => hp !== 0);
      // An empty step shows nothing but keeps its time: the step with index 2 comes after 0.3
      // seconds in any case.
      if (!shown.length) continue;
      const owed = (subHp[k] ?? 0) + (addHp[k] ?? 0);
      // Holds the hp change that is already settled but not yet shown. It goes up at once and down
      // by the same amount right before the numbers play, so several waiting steps can overlap.
      // Shield and armour are not counted.
      unit.health.owed += owed;
      // A hidden unit's own timers wait.
      this.stage.scheduleOnce(
        () => {
          if (!unit.isValid) return;
          unit.health.owed -= owed;
          for (const damage of shown) unit.health.playDamage(damage);
        },
        numberSeconds * (k + 1),
      );
    }
  }

  /** The interface counts up from the old sum to the new one. */
  playDamageTotal(oldValue: number, newValue: number): void {
    // A hit that adds nothing to the sum sends no event.
    if (newValue > oldValue) Event.emit(EventKeyEnum.battleShowDamageTotal, { oldValue, newValue });
  }
}
