import { type PlayedSkill, type PlayedTarget, targetsOf } from '../../record/steps';

/** What one moment of a skill shows of one target: the part of its change between two percentages. */
export interface Deal {
  target: PlayedTarget;
  from: number;
  to: number;
}

/**
 * Divides a skill's changes among the moments in which its animation or its missiles hit, so that their sum is the whole,
 * to the last number: whatever is left by the last hit comes with it.
 */
export class HitLedger {
  private readonly shown = new Map<PlayedTarget, number>();
  private nextSegment = 0;

  /** `hits`: how often the animation strikes, the last time included. */
  constructor(
    readonly payload: PlayedSkill,
    private readonly hits = 1,
  ) {}

  get targets(): PlayedTarget[] {
    return targetsOf(this.payload);
  }

  /** Those whose whole change has been shown. */
  get finished(): PlayedTarget[] {
    return this.targets.filter((target) => this.shown.get(target) === 100);
  }

  /** A hit of the animation: the next of several, or an even part of a single one. */
  hit(isLast: boolean): Deal[] {
    const { c_defSegmentArr, defHeroInfoArr } = this.payload;
    if (isLast) return this.rest();
    if (c_defSegmentArr) return (c_defSegmentArr[this.nextSegment++] ?? []).flatMap((target) => this.deal(target, 100));
    return defHeroInfoArr.flatMap((target) => this.deal(target, 100 / Math.max(1, this.hits)));
  }

  private deal(target: PlayedTarget | undefined, share: number): Deal[] {
    if (!target) return [];
    const from = this.shown.get(target) ?? 0;
    const to = Math.min(100, from + share);
    if (to <= from) return [];
    this.shown.set(target, to);
    return [{ target, from, to }];
  }

  /** A missile that reaches a unit: a share of its one change, or the next of several whole ones. */
  shot(id: number, share: number, isLast: boolean): Deal[] {
    const hits = this.targets.filter((target) => target.id === id);
    if (isLast) return hits.flatMap((target) => this.deal(target, 100));
    if (hits.length === 1) return this.deal(hits[0], share);
    return this.deal(
      hits.find((target) => !this.shown.has(target)),
      100,
    );
  }

  private rest(): Deal[] {
    return this.targets.flatMap((target) => this.deal(target, 100));
  }
}

interface Loss {
  hp: number;
  hpShield: number;
  hpArmor: number;
}

/** What a part of a loss takes: armour first, then the shield, then hit points. */
export function lossBetween({ hp, hpShield, hpArmor }: Loss, from: number, to: number): Loss {
  const until = (percent: number) => {
    const whole = Math.ceil(((hp + hpShield + hpArmor) * percent) / 100);
    const armor = Math.max(whole, hpArmor);
    const shield = Math.max(whole - armor, hpShield);
    return { hp: whole - armor - shield, hpShield: shield, hpArmor: armor };
  };
  const [before, after] = [until(from), until(to)];
  return {
    hp: after.hp - before.hp,
    hpShield: after.hpShield - before.hpShield,
    hpArmor: after.hpArmor - before.hpArmor,
  };
}

/** The part of a single value between two percentages, in whole numbers that add up to it. */
export const partBetween = (value: number, from: number, to: number): number =>
  Math.floor((value * to) / 100) - Math.floor((value * from) / 100);
