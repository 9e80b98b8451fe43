import type { Point3 } from '../../../engine/space/matrix3d';
import { type Tween, tween, tweens } from '../../../engine/time/Tween';
import { FormationCfg } from '../../../formation/FormationCfg';
import { startInBattle } from '../time/battleTime';
import { joltNode, joltPoint, joltSeconds, nextJolt } from '../time/jolts';
import type { hero3dPfb } from './hero3dPfb';

/** What moved a unit: the event of its skill animation. */
export interface MoveEvent {
  eventName: string;
  stringValue: string;
}

const buffShakeRadius = 2;
/** How far a blow throws a figure back, in skeleton units. */
const recoil = { usual: 16, heavy: 46, ofBoss: 0.25 };

/** A unit's way across the stage, and how it shakes. */
export class UnitMoves {
  private way: Tween | null = null;
  private shaking: Tween | null = null;
  private thrown: Tween | null = null;
  private buffShakeHeroLastAngle = 0;

  constructor(private readonly unit: hero3dPfb) {}

  /** With the event of a move it stands still in its pose until it has arrived, unless the animation times the way. */
  playMove(seconds: number, to: Point3, callback?: (() => void) | null, event?: MoveEvent | null): void {
    this.go(seconds, to, event?.eventName, event?.eventName === 'move3', callback);
  }

  playBack(seconds: number, to: Point3, callback?: (() => void) | null, eventName?: string): void {
    this.go(seconds, to, eventName, eventName === 'back3', callback);
  }

  private go(
    seconds: number,
    { x, y, z }: Point3,
    eventName: string | undefined,
    isEven: boolean,
    callback?: (() => void) | null,
  ): void {
    const { unit } = this;
    this.way?.stop();
    if (seconds <= 0) {
      unit.node.setPosition(x, y, z);
      callback?.();
      return;
    }
    const waits = eventName !== undefined && !isEven;
    if (waits) this.pause();
    this.way = startInBattle(
      tween(unit.node)
        .to(seconds, { x, y, z }, isEven ? 'linear' : FormationCfg.MOVE_EASING)
        .call(() => {
          if (waits) this.resume();
          unit.effects.playDust();
          callback?.();
        }),
    );
  }

  /** Radii are skeleton units. */
  shake(seconds: number, minR: number, maxR: number): void {
    this.shaking = joltNode(this.unit.$ui._nodeSpine, seconds, minR, maxR, this.shaking);
  }

  /** Thrown back by a blow; it finds its feet again. */
  recoil(isHeavy: boolean): void {
    const { unit } = this;
    const far = (isHeavy ? recoil.heavy : recoil.usual) * (unit.health.isBoss() ? recoil.ofBoss : 1);
    this.thrown?.stop();
    this.thrown = startInBattle(
      tween(unit.$ui._showSpine)
        .to(0.07, { x: -unit.mirror * far }, 'cubicOut')
        .delay(isHeavy ? 0.12 : 0.04)
        .to(isHeavy ? 0.34 : 0.2, { x: 0 }, 'sineInOut'),
    );
    if (isHeavy) unit.effects.playDust();
  }

  /** Trembles until the buff that makes it tremble has gone. */
  startBuffShake(): void {
    this.unit.schedule(this.buffShake, joltSeconds);
  }

  stopBuffShake(): void {
    this.unit.unschedule(this.buffShake);
    this.unit.$ui._buffShakeNode.setPosition(0, 0);
  }

  private readonly buffShake = (): void => {
    this.buffShakeHeroLastAngle = nextJolt(this.buffShakeHeroLastAngle);
    const { x, y } = joltPoint(this.buffShakeHeroLastAngle, buffShakeRadius);
    this.unit.$ui._buffShakeNode.setPosition(x, y);
  };

  pause(): void {
    if (!this.unit.isValid) return;
    tweens.pause(this.unit.node);
    this.unit.shade.forEachSpine((skeleton) => {
      skeleton.paused = true;
    });
  }

  resume(): void {
    if (!this.unit.isValid) return;
    tweens.resume(this.unit.node);
    this.unit.shade.forEachSpine((skeleton) => {
      skeleton.paused = false;
    });
    this.unit.keepStill();
  }
}
