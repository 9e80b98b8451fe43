import type { Node } from '../../../engine/node/Node';
import type { Point3 } from '../../../engine/space/matrix3d';
import { battle3dSpine } from '../skeletons/battle3dSpine';

/** The effect is drawn so long, in skeleton units. */
const drawnLength = 420;
/** How thick it is, in stage units for each of the drawing. */
const thickness = 0.011;

export const lancePath = (effect: string) => `$bundleBattle/spine/effectSpine/${effect}`;

/**
 * A beam from a gun far behind to a target. It lies in the target's plane, where the gun shows for the viewer: so it keeps
 * its breadth and stands before whatever is behind the target.
 */
export function playLance(parent: Node, effect: string, { x, y, z }: Point3, to: Point3, camera: Point3): void {
  const part = (to.z - camera.z) / (z - camera.z);
  const from = { x: camera.x + (x - camera.x) * part, y: camera.y + (y - camera.y) * part };
  const beam = battle3dSpine.create(battle3dSpine, parent);
  const { node } = beam;
  node.setPosition(from.x, from.y, to.z);
  node.angle = (Math.atan2(to.y - from.y, to.x - from.x) * 180) / Math.PI;
  node.setScale(Math.hypot(to.x - from.x, to.y - from.y) / drawnLength, thickness, thickness);
  beam.setData({ spinePath: lancePath(effect) });
  beam.playAndGo('skill0');
}
