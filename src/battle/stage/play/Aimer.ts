/*
 * Turns the aim bone of a shooting unit towards the first target of its skill over a stretch of
 * real time. `start` notes who aims at whom and until when, `update` has to be called again and
 * again to move the bone, and `end` lets it go back.
 */
import { fromSpace } from '../../../engine/space/transform3d';
import { BattleData } from '../../BattleData';
import type { PlayedSkill } from '../../record/steps';
import type { hero3dPfb } from '../unit/hero3dPfb';
import type { Cast } from './Cast';

/** The bone that a machine's weapon follows. */
const aimBone = 'aim';

/** Turns the weapon of the unit that shoots, by the wall clock. */
export class Aimer {
  private aiming: { unit: hero3dPfb; target: hero3dPfb; startTime: number; endTime: number } | null = null;

  constructor(private readonly cast: Cast) {}

  start(unit: hero3dPfb, { defHeroInfoArr }: PlayedSkill, seconds: number): void {
    const target = this.cast.getHero(defHeroInfoArr[0]?.id);
    if (!target || !unit.skeleton.pose.findBone(aimBone) || !unit.aim.addAnimationAim(aimBone)) return;
    const startTime = performance.now();
    // The faster of the two speeds shortens the turn: 0.6 seconds at speed 2 take 0.3.
    const length = seconds / Math.max(BattleData.timeScale, BattleData.timeScale1);
    this.aiming = { unit, target, startTime, endTime: startTime + 1000 * length };
  }

  end(unit: hero3dPfb, seconds: number): void {
    this.aiming = null;
    unit.aim.playBoneRotateToSrc(seconds);
  }

  stop(): void {
    this.aiming = null;
  }

  update(): void {
    if (!this.aiming) return;
    const { unit, target, startTime, endTime } = this.aiming;
    if (!unit.isValid || !target.isValid) {
      this.stop();
      return;
    }
    // Stays at 1 once the time is up, so the weapon keeps following its target until `end` or
    // `stop`.
    const part = endTime > startTime ? Math.min(1, (performance.now() - startTime) / (endTime - startTime)) : 1;
    unit.aim.updateBoneRotate(fromSpace(unit.$ui._showSpine, target.aim.getHitWorldPosition()), part);
  }
}
