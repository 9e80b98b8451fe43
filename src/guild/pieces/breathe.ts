import type { Node } from '../../engine/node/Node';
import { tween } from '../../engine/time/Tween';

/** Whatever lives is never quite still: it rises by that share, and sinks again. */
export function breathe(node: Node, share = 0.015, seconds = 3): void {
  const breath = tween(node).to(seconds / 2, { scaleY: 1 + share }, 'sineInOut');
  breath
    .to(seconds / 2, { scaleY: 1 }, 'sineInOut')
    .forever()
    .start();
}
