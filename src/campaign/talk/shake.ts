import type { Node } from '../../engine/node/Node';
import { type Tween, tween, tweens } from '../../engine/time/Tween';
import { AppMain } from '../../foundation/AppMain';

const moves = 12;
const seconds = 0.4;
/** What shakes now, and where it belongs. */
const shaken = new WeakMap<Node, { shaking: Tween<Node>; place: { x: number; y: number } }>();

/** Shakes a node around its place, at most `highest` up and down, and brings it back. */
export function shake(node: Node, amplitude: number, highest = Number.POSITIVE_INFINITY): void {
  const last = shaken.get(node);
  const { x, y } = last?.shaking.isRunning ? last.place : node;
  tweens.stop(node);
  const at = { x, y };
  const shaking = tween(node);
  for (let move = 1; move < moves; move++) {
    const angle = Math.random() * 2 * Math.PI;
    at.x += Math.cos(angle) * amplitude;
    at.y = Math.max(y - highest, Math.min(y + highest, at.y + Math.sin(angle) * amplitude));
    shaking.to(seconds / moves, { ...at });
  }
  shaking.to(0.3, { x, y }).start();
  shaken.set(node, { shaking, place: { x, y } });
  AppMain.Invoke.AudioMgr.playSound('shake');
}
