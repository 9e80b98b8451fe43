import type { Node } from '../../../engine/node/Node';
import { type Tween, tween } from '../../../engine/time/Tween';
import { startInBattle } from './battleTime';

export const joltSeconds = 0.05;

/** The next direction of a shake, in degrees: never nearly the way it came from or goes to. */
export const nextJolt = (last: number) => last + 45 + Math.floor(Math.random() * 270);

export function joltPoint(degrees: number, radius: number): { x: number; y: number } {
  const angle = (degrees * Math.PI) / 180;
  return { x: radius * Math.cos(angle), y: radius * Math.sin(angle) };
}

/** Shakes a node about the origin of its parent and leaves it there. The radii are the node's own units. */
export function joltNode(node: Node, seconds: number, minR: number, maxR: number, last?: Tween | null): Tween {
  last?.stop();
  const shake = tween(node);
  let angle = 0;
  for (let left = Math.ceil(seconds / joltSeconds); left > 0; left--) {
    angle = nextJolt(angle);
    shake.to(joltSeconds, joltPoint(angle, minR + Math.random() * (maxR - minR)));
  }
  return startInBattle(shake.call(() => node.setPosition(0, 0)));
}
