import type { Node } from '../../../engine/node/Node';
import type { Point3 } from '../../../engine/space/matrix3d';
import { fromSpace, toSpace } from '../../../engine/space/transform3d';
import { tween } from '../../../engine/time/Tween';
import { stageLog } from '../stageLog';
import { startInBattle } from '../time/battleTime';
import type { hero3dPfb } from './hero3dPfb';

interface Point {
  x: number;
  y: number;
}

/** The columns of a row of "missile" that tell where it leaves. */
interface MuzzleRow {
  muzzle: string;
  offset: string;
}

/** Hits don't all land on the same spot: so far off at most, in stage units. */
const spread = 0.75;
const usualMuzzle = { x: 50, y: 170 };

/** Where a unit is hit, where it shoots from, and the bone that turns its weapon to the target. */
export class UnitAim {
  /** Plays the aim animation over what the first track plays. */
  readonly boneRotateTrack = 2;

  private boneRotateInfo: { rotateBoneName: string; srcPos: Point } | null = null;
  private bPlayMissile = false;

  constructor(private readonly unit: hero3dPfb) {}

  // --- the aim bone

  addAnimationAim(boneName: string): boolean {
    if (!boneName) return false;
    const { skeleton } = this.unit;
    const bone = skeleton.findBone(boneName);
    if (!bone) {
      stageLog.error(`${this.unit.spineName} has no bone ${boneName}`);
      return false;
    }
    if (skeleton.hasAnimation('aim')) skeleton.addAnimation(this.boneRotateTrack, 'aim', true);
    this.boneRotateInfo = { rotateBoneName: boneName, srcPos: { x: bone.x, y: bone.y } };
    return true;
  }

  getRotateBoneName(): string {
    return this.boneRotateInfo?.rotateBoneName ?? '';
  }

  /** `target` is a point of the skeleton; `ratio` says how much of the way the bone has turned. */
  updateBoneRotate(target: Point, ratio: number): void {
    const bone = this.unit.skeleton.findBone(this.getRotateBoneName());
    if (!this.boneRotateInfo || !bone) return;
    const { srcPos } = this.boneRotateInfo;
    const { x, y } = bone.parent ? bone.parent.fromSkeleton(target) : target;
    bone.x = srcPos.x + (x - srcPos.x) * ratio;
    bone.y = srcPos.y + (y - srcPos.y) * ratio;
  }

  playBoneRotateToSrc(seconds: number, callback?: () => void): void {
    const { skeleton, node } = this.unit;
    const bone = skeleton.findBone(this.getRotateBoneName());
    if (!this.boneRotateInfo || !bone) {
      callback?.();
      return;
    }
    const { srcPos } = this.boneRotateInfo;
    this.boneRotateInfo = null;
    startInBattle(
      tween(bone)
        .bind(node)
        .to(seconds, srcPos, 'linear', () => skeleton.redraw())
        .call(() => {
          skeleton.clearTrack(this.boneRotateTrack);
          callback?.();
        }),
    );
  }

  // --- places in space

  /** Kind 1: about the feet, 2: about the hit point, else the hit point itself. */
  getHitWorldPosition(kind = 0): Point3 {
    const off = () => (Math.random() - 0.5) * 2 * spread;
    const { x, y, z } = toSpace(kind === 1 ? this.unit.node : this.unit.$ui._nodeHit);
    if (kind === 1) return { x: x + off(), y, z: z + off() };
    return kind === 2 ? { x: x + off(), y: y + off(), z } : { x, y, z };
  }

  getHpValueWorldPosition(): Point3 {
    return toSpace(this.unit.$ui._nodeHp);
  }

  getBoneWorldPosition(boneName: string): Point3 | null {
    const place = this.boneInView(boneName);
    return place && toSpace(this.unit.$ui._showSpine, { ...place, z: 0 });
  }

  private boneInView(boneName: string): Point | null {
    const bone = boneName ? this.unit.skeleton.findBone(boneName) : null;
    if (!bone) {
      stageLog.error(`${this.unit.spineName} has no bone "${boneName}"`);
      return null;
    }
    const { tx, ty } = bone.world;
    return { x: tx, y: ty };
  }

  // --- the muzzle

  get muzzle(): Node {
    return this.unit.$ui._nodeMuzzle;
  }

  setMuzzlePos({ muzzle, offset }: MuzzleRow): void {
    const { x, y } = this.boneInView(muzzle) ?? usualMuzzle;
    const parts = String(offset ?? '').split(',');
    const [dx, dy] = parts.length === 2 ? parts.map((part) => Number.parseFloat(part) || 0) : [0, 0];
    this.muzzle.setPosition((x + dx) * this.unit.mirror, y + dy, 0);
    this.bPlayMissile = true;
  }

  getMuzzleWorldPos(): Point3 {
    return toSpace(this.muzzle);
  }

  /** Turns the muzzle to a point of its parent's space. */
  updateMissilePos(target: Point): void {
    const { x, y } = this.muzzle;
    const degrees = (Math.atan2(target.y - y, target.x - x) * 180) / Math.PI;
    this.muzzle.angle = (degrees + 360) % 360;
  }

  /** The same with a point of the stage. */
  aimMuzzle(target: Point3): void {
    this.updateMissilePos(fromSpace(this.unit.node, target));
  }

  resetMuzzle(): void {
    this.bPlayMissile = false;
    this.muzzle.angle = 0;
  }

  isPlayMissile(): boolean {
    return this.bPlayMissile;
  }
}
