import type { Vec3 } from '../../src/engine/space/ModelData';
import { grow, mirror, move, type Solid, turning } from '../solids/solid';
import { backs, weapons } from './arms';
import { type UnitBuild, unitBuild } from './build';
import { heads } from './heads';
import { foreArm, hand, legs, shoulders, upperArm } from './limbs';
import type { Piece } from './pieces';
import { chests, hips } from './torsos';

/** R is the unit's own right hand, which holds the weapon and stands left in a picture from the front. */
export type PartName =
  | 'hips'
  | 'chest'
  | 'head'
  | 'back'
  | 'padR'
  | 'padL'
  | 'armR'
  | 'foreArmR'
  | 'weapon'
  | 'armL'
  | 'foreArmL'
  | 'weaponL'
  | 'thighR'
  | 'shinR'
  | 'footR'
  | 'thighL'
  | 'shinL'
  | 'footL';

export interface BodyPart {
  name: PartName;
  parent?: PartName;
  /** The joint, in the standing unit's own space. */
  joint: Vec3;
  solids: Solid[];
}

const shape = (pieces: readonly Piece[], build: UnitBuild) => pieces.flatMap((piece) => piece(build.paints));

const bodies = new Map<string, BodyPart[]>();

/** A unit's parts as they stand upright with hanging arms, parents before their children. */
export function unitBody(unit: string): BodyPart[] {
  const known = bodies.get(unit);
  if (known) return known;
  const build = unitBuild(unit);
  const leg = legs[build.legs];
  const arm = shape(upperArm, build);
  const pad = shape(shoulders[build.shoulders], build);
  const weapon = shape(weapons[build.weapon], build);
  const right = (x: number, y: number): Vec3 => [-x, y, 0];
  const left = (x: number, y: number): Vec3 => [x, y, 0];
  const parts: BodyPart[] = [
    { name: 'hips', joint: [0, 330, 0], solids: shape(hips, build) },
    { name: 'thighL', parent: 'hips', joint: left(50, 320), solids: shape(leg.thigh, build) },
    { name: 'shinL', parent: 'thighL', joint: left(78, 186), solids: shape(leg.shin, build) },
    { name: 'footL', parent: 'shinL', joint: left(92, 46), solids: shape(leg.foot, build) },
    { name: 'thighR', parent: 'hips', joint: right(50, 320), solids: mirror(shape(leg.thigh, build)) },
    { name: 'shinR', parent: 'thighR', joint: right(78, 186), solids: mirror(shape(leg.shin, build)) },
    { name: 'footR', parent: 'shinR', joint: right(92, 46), solids: mirror(shape(leg.foot, build)) },
    { name: 'chest', parent: 'hips', joint: [0, 372, 0], solids: shape(chests[build.chest], build) },
    { name: 'back', parent: 'chest', joint: [0, 500, -60], solids: shape(backs[build.back], build) },
    { name: 'head', parent: 'chest', joint: [0, 546, 0], solids: shape(heads[build.head], build) },
    { name: 'padL', parent: 'chest', joint: left(128, 502), solids: pad },
    { name: 'armL', parent: 'chest', joint: left(128, 502), solids: arm },
    { name: 'foreArmL', parent: 'armL', joint: left(148, 404), solids: shape([...foreArm, ...hand], build) },
    { name: 'padR', parent: 'chest', joint: right(128, 502), solids: mirror(pad) },
    { name: 'armR', parent: 'chest', joint: right(128, 502), solids: mirror(arm) },
    { name: 'foreArmR', parent: 'armR', joint: right(148, 404), solids: mirror(shape([...foreArm, ...hand], build)) },
    { name: 'weapon', parent: 'foreArmR', joint: right(166, 262), solids: mirror(weapon) },
  ];
  if (build.weapon === 'pistols')
    parts.push({ name: 'weaponL', parent: 'foreArmL', joint: left(166, 262), solids: weapon });
  const sized = parts.map((part) => size(part, build));
  bodies.set(unit, sized);
  return sized;
}

/** Bulk widens the arms and what hangs on them; stature lengthens what lies below the hips. */
function size(part: BodyPart, { bulk, stature }: UnitBuild): BodyPart {
  const arm = /^(pad|arm|foreArm|weapon)/.test(part.name);
  const leg = /^(thigh|shin|foot)/.test(part.name);
  const lift = 330 * (stature - 1);
  const sizedSolids = (solids: readonly Solid[]) => {
    if (leg) return grow(solids, [1, stature, 1]);
    return move(arm ? grow(solids, [bulk * 0.96 + 0.04, 1, bulk]) : solids, [0, lift, 0]);
  };
  const [x, y, z] = part.joint;
  const joint: Vec3 = leg ? [x, y * stature, z] : [arm ? x * (bulk * 0.96 + 0.04) : x, y + lift, z];
  return { ...part, joint, solids: sizedSolids(part.solids) };
}

/** Degrees about x, y and z by which a part is turned at its joint. */
export type Pose = Partial<Record<PartName, Vec3>>;

/** The parts of a unit in a pose: joints and solids in one space. */
export function posedParts(parts: readonly BodyPart[], pose: Pose): BodyPart[] {
  const place = new Map<PartName, (point: Vec3) => Vec3>();
  return parts.map((part) => {
    const { name, parent, joint, solids } = part;
    const own = turning(pose[name] ?? [0, 0, 0], joint);
    const above = parent && place.get(parent);
    const whole = above ? (point: Vec3) => above(own(point)) : own;
    place.set(name, whole);
    return {
      ...part,
      joint: whole(joint),
      solids: solids.map((solid) => ({ ...solid, corners: solid.corners.map(whole) })),
    };
  });
}

export const posed = (parts: readonly BodyPart[], pose: Pose): Solid[] =>
  posedParts(parts, pose).flatMap(({ solids }) => solids);
