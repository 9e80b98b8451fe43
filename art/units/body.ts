import type { Vec3 } from '../../src/engine/space/ModelData';
import { enemyBody } from '../enemies/body';
import { grow, mirror, move, type Solid, turning } from '../solids/solid';
import { type UnitBuild, unitBuild } from './build';
import { gears } from './gear';
import type { Piece } from './pieces';
import { beamNet } from './schools/beamNet';
import { blackEngine } from './schools/blackEngine';
import { crystalCore } from './schools/crystalCore';
import { hydrocarbon } from './schools/hydrocarbon';
import { lightFrame } from './schools/lightFrame';
import type { School } from './schools/school';
import { subReactor } from './schools/subReactor';

/** The schools of the camps 1 to 6. */
const schools: readonly School[] = [crystalCore, subReactor, hydrocarbon, lightFrame, blackEngine, beamNet];

type Side = 'L' | 'R';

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
  | 'footL'
  // Enemies may have more legs than two, and fittings of all kinds.
  | `${'thigh' | 'shin' | 'foot'}${Side}${1 | 2}`
  | `fitting${number}`;

export interface BodyPart {
  name: PartName;
  parent?: PartName;
  /** The joint, in the standing unit's own space. */
  joint: Vec3;
  solids: Solid[];
  /** Of an enemy's part: the larger, the nearer a battle sees it. */
  layer?: number;
}

/** Support robots have a large head on a small body. */
export const headSize = ({ kind }: UnitBuild) => (kind === 'robot' ? 1.35 : 1);

/** How much larger than its school draws them a unit's parts are, as width, height and depth. */
function sizes(build: UnitBuild): Record<'head' | 'arm' | 'pad' | 'leg', Vec3> {
  const { kind, rarity, bulk, stature } = build;
  const little = kind === 'robot';
  const head = headSize(build);
  const arm = little ? bulk * 0.9 : bulk;
  // Shoulders grow with the rarity.
  const pad = bulk * (0.72 + 0.08 * rarity);
  return {
    head: [head, head, head],
    arm: [arm, 1, arm],
    pad: [pad, pad, pad],
    leg: [1, little ? stature * 0.62 : stature, 1],
  };
}

const bodies = new Map<string, BodyPart[]>();

/** A unit's parts as they stand upright with hanging arms, parents before their children. */
export function unitBody(unit: string): BodyPart[] {
  const known = bodies.get(unit);
  if (known) return known;
  const build = unitBuild(unit);
  const parts = build.enemy ? enemyBody(build.enemy) : machineBody(build);
  bodies.set(unit, parts);
  return parts;
}

/** Two arms and two legs, as the camp's school has them, with the gear of the role. */
function machineBody(build: UnitBuild): BodyPart[] {
  const school = { ...schools[build.camp - 1], ...build.design };
  const { frame, pad } = school;
  const { weapon, other, back } = { ...gears[build.role](school), ...build.design };
  const size = sizes(build);
  const shape = (pieces: readonly Piece[], scale: Vec3 = [1, 1, 1]) =>
    grow(
      pieces.flatMap((piece) => piece(build.paints, build.rarity)),
      scale,
    );
  // Longer legs lift all that stands on them.
  const long = size.leg[1];
  const low = ([x, y, z]: Vec3): Vec3 => [x, y * long, z];
  const high = ([x, y, z]: Vec3, wide = 1): Vec3 => [x * wide, y + frame.hips[1] * (long - 1), z];
  const part = (name: PartName, parent: PartName | undefined, joint: Vec3, solids: Solid[]): BodyPart => ({
    name,
    parent,
    joint,
    solids: move(solids, joint),
  });
  const limbs = (side: Side): BodyPart[] => {
    const limb = (name: PartName, parent: PartName, [x, y, z]: Vec3, solids: Solid[]) =>
      side === 'L' ? part(name, parent, [x, y, z], solids) : part(name, parent, [-x, y, z], mirror(solids));
    const shoulder = 'left' in pad ? pad[side === 'L' ? 'left' : 'right'] : pad;
    const held = side === 'L' ? other : weapon;
    return [
      limb(`thigh${side}`, 'hips', low(frame.thigh), shape(school.thigh, size.leg)),
      limb(`shin${side}`, `thigh${side}`, low(frame.shin), shape(school.shin, size.leg)),
      limb(`foot${side}`, `shin${side}`, low(frame.foot), shape(school.foot, size.leg)),
      limb(`pad${side}`, 'chest', high(frame.arm), shape(shoulder, size.pad)),
      limb(`arm${side}`, 'chest', high(frame.arm), shape(school.arm, size.arm)),
      limb(`foreArm${side}`, `arm${side}`, high(frame.foreArm, size.arm[0]), shape(school.foreArm, size.arm)),
      ...(held
        ? [limb(side === 'L' ? 'weaponL' : 'weapon', `foreArm${side}`, high(frame.hand, size.arm[0]), shape(held))]
        : []),
    ];
  };
  return [
    part('hips', undefined, low(frame.hips), shape(school.hips, size.leg)),
    part('chest', 'hips', high(frame.chest), shape(school.chest)),
    part('back', 'chest', high(frame.back), shape(back)),
    part('head', 'chest', high(frame.head), shape(school.head, size.head)),
    ...limbs('L'),
    ...limbs('R'),
  ];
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
