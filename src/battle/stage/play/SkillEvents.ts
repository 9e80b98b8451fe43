/*
 * Translates the named events inside skill animations into hits to count, shakes, sounds and
 * camera moves. The free functions read event names and texts; SkillEvents acts on them, and each
 * of its methods ignores names that aren't its own, so callers can pass on whatever comes. For the
 * camera, the two setSpine methods work out the caster's own place and a goal, and perform()
 * parses the action, mirrors it for side 2 and picks the point it refers to.
 */
import type { Skeleton } from '../../../engine/skeleton/Skeleton';
import type { SkeletonEvent } from '../../../engine/skeleton/TrackEntry';
import type { Point3 } from '../../../engine/space/matrix3d';
import { FormationCfg } from '../../../formation/FormationCfg';
import { AppMain } from '../../../foundation/AppMain';
import { EventKeyEnum } from '../../../foundation/EventKeyEnum';
import { Event } from '../../../foundation/EventManager';
import type { BattleSide } from '../../../net/protocol';
import type { PlayedSkill } from '../../record/steps';
import type { CameraMan } from '../camera/CameraMan';
import { stageLog } from '../stageLog';
import type { Cast } from './Cast';
import type { SkillShow } from './skillRows';

const framesASecond = 30;
/** In a skill's animation these strike. */
const hitNames = ['combo', 'hit', 'hit_end'];

export const isHitEvent = (name: string): boolean => hitNames.includes(name);
/**
 * "15" gives 0.5; a missing or unreadable text gives 0.
 */
export const framesToSeconds = (text = ''): number => (Number.parseFloat(text) || 0) / framesASecond;

/** How often a skill's animation strikes, and whether it leads the camera itself. */
export function tellOf(skeleton: Skeleton, animation: string): { hits: number; hasCamera: boolean } {
  // A skeleton without data or an unknown animation counts as one without events: 0 hits and no
  // camera.
  const events = skeleton.skeletonData?.data.animations[animation]?.events ?? [];
  const names = events.map(({ name }) => name.trim());
  return { hits: names.filter(isHitEvent).length, hasCamera: names.includes('camera') };
}

interface ShakeValue {
  seconds: number;
  minR: number;
  maxR: number;
}

/** "frames,smallest radius,largest radius". */
export function parseShake(eventName: string, value = ''): ShakeValue | null {
  // An empty part is made NaN by hand, because Number('') is 0 and would pass. So "15,2,5" gives
  // 0.5 seconds with radii 2 and 5, while "15,,5" is refused.
  const parts = value.split(',').map((part) => (part.trim() ? Number(part) : Number.NaN));
  if (parts.length === 3 && parts.every(Number.isFinite)) {
    return { seconds: parts[0] / framesASecond, minR: parts[1], maxR: parts[2] };
  }
  stageLog.error(`${eventName} with "${value}" is no shake`);
  return null;
}

/** What the animations of all skills may do beside their hits: shake, sound, move the camera. */
export class SkillEvents {
  constructor(
    private readonly cast: Cast,
    private readonly camera: CameraMan,
  ) {}

  /**
   * "shake" moves the struck units themselves, leaving out those with hp above 0. "shake2" goes
   * out as a camera event, with its radii scaled to the 3D stage. An unreadable value is logged
   * and shakes nothing.
   */
  shakeByEvent(eventName: string, value: string | undefined, payload: PlayedSkill): void {
    if (eventName !== 'shake' && eventName !== 'shake2') return;
    const shake = parseShake(eventName, value);
    if (!shake) return;
    const { seconds, minR, maxR } = shake;
    if (eventName === 'shake2') {
      const scale = FormationCfg.SCALE_TO_3D;
      Event.emit(EventKeyEnum.camera3d_shake, { duration: seconds, minR: minR * scale, maxR: maxR * scale });
      return;
    }
    for (const { id, hp } of payload.defHeroInfoArr)
      if (hp <= 0) this.cast.getHero(id)?.moves.shake(seconds, minR, maxR);
  }

  playSoundByEvent(eventName: string, value: string | undefined): void {
    if (eventName === 'sound' && value) AppMain.Invoke.AudioMgr.playSound(value);
  }

  // --- the camera

  setSpineCameraEvent({ name, text = '' }: SkeletonEvent, payload: PlayedSkill, row: SkillShow): void {
    if (name !== 'camera') return;
    const unit = this.cast.getHero(payload.id);
    // A missing offset counts as 0 and a missing caster as scale 1. The sign is still that of side
    // 1; ahead() turns it for side 2 when the goal is built.
    const offset = (row.offsetXY?.[0] ?? 0) * FormationCfg.SCALE_TO_3D * (unit?.getSpineScale() ?? 1);
    const own = unit
      ? this.cast.placeOf(payload.teamId, unit.heroData.pos)
      : FormationCfg.getTeamCenter3DPos(payload.teamId);
    const goal = this.focusOf(payload, row, own);
    this.perform(text, payload, own, { ...goal, x: goal.x + offset * ahead(payload.teamId) });
  }

  setSpineShipCameraEvent({ name, text = '' }: SkeletonEvent, payload: PlayedSkill, side: BattleSide): void {
    if (name !== 'camera') return;
    const ship = this.cast.getShip(side)?.spineShip;
    const own = ship ? { ...FormationCfg.getTeamCenter3DPos(side), y: 1 } : FormationCfg.getCenter3DPos();
    // The ship's side replaces the teamId, so that mirroring and the own and enemy points follow
    // the ship. The goal still comes from the payload as it was.
    this.perform(text, { ...payload, teamId: side }, own, this.struck(payload));
  }

  /** Where a skill happens: at the caster, its target, the centre, or level with the target. */
  private focusOf(payload: PlayedSkill, { moveTo }: SkillShow, own: Point3): Point3 {
    // A moveTo of 3 keeps the first target's depth but sets x to 0. Without a target it falls back
    // to struck(), as do the values not named here.
    if (moveTo === 0) return own;
    if (moveTo === 2) return FormationCfg.getCenter3DPos();
    const [first] = moveTo === 3 ? this.cast.targetsOf(payload) : [];
    return first ? { ...this.cast.placeOf(first.teamId, first.pos), x: 0 } : this.struck(payload);
  }

  /** The one who is struck, or the middle of the side that is. */
  private struck(payload: PlayedSkill): Point3 {
    // With several targets the side of the first one decides; with none the origin stands in.
    const [target, ...others] = this.cast.targetsOf(payload);
    if (!target) return { x: 0, y: 0, z: 0 };
    const { teamId, pos } = target;
    return others.length ? FormationCfg.getTeamCenter3DPos(teamId) : this.cast.placeOf(teamId, pos);
  }

  private perform(text: string, payload: PlayedSkill, own: Point3, goal: Point3): void {
    const action = FormationCfg.parseEventString(text);
    if (!action) {
      stageLog.error(`no camera action: "${text}"`);
      return;
    }
    // This type moves no camera: it fades the mask out, 15 frames taking 0.5 seconds.
    if (action.type === '1') {
      Event.emit(EventKeyEnum.battle3dMask_fadeOutMask, action.time / framesASecond);
      return;
    }
    const { teamId } = payload;
    // One written action serves both sides: for side 2 its x and ry change sign, on a copy, so the
    // parsed action stays as it was.
    const mirrored = teamId === 2 ? { ...action, x: -action.x, ry: -action.ry } : action;
    this.camera.perform(mirrored, this.pointFor(action.type, payload, own, goal));
  }

  private pointFor(type: string, payload: PlayedSkill, own: Point3, goal: Point3): Point3 {
    const { teamId } = payload;
    const [ownSide, enemySide] = [teamId, teamId === 1 ? 2 : 1].map((side) =>
      FormationCfg.getTeamCenter3DPos(side as BattleSide),
    );
    const centre = FormationCfg.getCenter3DPos();
    const enemy = this.struck(payload);
    // An own x of -4 and an enemy x of 6 meet at 1, on the ground.
    const midway = { x: (own.x + enemy.x) / 2, y: 0, z: (own.z + enemy.z) / 2 };
    const points: Record<string, Point3> = {
      f1: own,
      f2: enemy,
      f3: centre,
      f4: ownSide,
      f5: enemySide,
      f6: goal,
      m1: goal,
      m2: enemy,
      m3: centre,
      m4: ownSide,
      m5: enemySide,
      m6: midway,
    };
    // An unknown type falls back to the centre of the field, so the camera gets a valid point in
    // any case.
    return points[type] ?? centre;
  }
}

/** Towards the enemy along x. */
export const ahead = (side: BattleSide): 1 | -1 => (side === 1 ? 1 : -1);
