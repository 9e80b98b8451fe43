import type { Vec3 } from '../../src/engine/space/ModelData';
import { turning } from '../solids/solid';
import { type BodyPart, unitBody } from './body';
import { unitBuild } from './build';
import { actorOf } from './motion/moves';
import { type Joints, minus, type Point, plus, turned } from './motion/poses';

/** Battle units look to the right, a little towards the viewer, and are about 300 units high. */
export const view: Vec3 = [5, 50, 0];
export const battleScale = 0.46;

const seen = turning(view);

/** Where a battle sees a point of a unit's body, in skeleton units from its feet. */
export function fromSide(point: Vec3): Point {
  const [x, y] = seen(point);
  return [x * battleScale, y * battleScale];
}

export function jointsOf(parts: readonly BodyPart[]): Joints {
  const joints = Object.fromEntries(parts.map(({ name, joint }) => [name, fromSide(joint)])) as Joints;
  const [x, y, z] = parts.find(({ name }) => name === 'weapon')?.joint ?? [0, 0, 0];
  return { ...joints, handL: fromSide([-x, y, z]) };
}

/** Where the head is while a unit rests in a battle, how high its reactor sits and how high it stands, crest included. */
export function measuresOf(unit: string): { top: number; head: Point; core: number } {
  const parts = unitBody(unit);
  const build = unitBuild(unit);
  const joints = jointsOf(parts);
  const { solve, rest } = actorOf(joints, build);
  const { bones, hips, body } = solve(rest);
  const chest = plus(plus(joints.chest, hips), body);
  const head = plus(chest, turned(minus(joints.head, joints.chest), bones['chest']));
  const heights = (some: readonly BodyPart[]) =>
    some
      .flatMap(({ solids }) => solids.flatMap(({ corners }) => corners))
      .map((corner) => turned(minus(fromSide(corner), joints.head), bones['chest'] + bones['head'])[1]);
  const round = ([x, y]: Point): Point => [Math.round(x), Math.round(y)];
  return {
    // An enemy's head is not always its top.
    top: Math.round(head[1] + Math.max(...heights(build.enemy ? parts : parts.filter(({ name }) => name === 'head')))),
    head: round(head),
    core: Math.round(chest[1] + (build.enemy ? 0 : 26)),
  };
}
