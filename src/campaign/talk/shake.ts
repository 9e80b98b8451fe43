import type { Node } from '../../engine/node/Node';
import { tween, tweens } from '../../engine/time/Tween';
import { AppMain } from '../../foundation/AppMain';

const moves = 12;
const seconds = 0.4;

/** Shakes a node around its place, at most `highest` up and down, and brings it back. */
export function shake(node: Node, amplitude: number, highest = Number.POSITIVE_INFINITY): void {
  tweens.stop(node);
  const { x, y } = node;
  const at = { x, y };
  const shaking = tween(node);
  for (let move = 1; move < moves; move++) {
    const angle = Math.random() * 2 * Math.PI;
    at.x += Math.cos(angle) * amplitude;
    at.y = Math.max(y - highest, Math.min(y + highest, at.y + Math.sin(angle) * amplitude));
    shaking.to(seconds / moves, { ...at });
  }
  shaking.to(0.3, { x, y }).start();
  AppMain.Invoke.AudioMgr.playSound('shake');
}
