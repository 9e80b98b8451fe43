import type { Node } from '../../engine/node/Node';
import { tween, tweens } from '../../engine/time/Tween';
import { Widget } from '../../engine/ui/Widget';

const seconds = 0.25;

/** Lets a part of a screen come to its place from so far away. */
export function slideIn(node: Node, { x = 0, y = 0 }: { x?: number; y?: number }): void {
  tweens.stop(node);
  node.getComponent(Widget)?.align();
  const place = { x: node.x, y: node.y, opacity: 255 };
  Object.assign(node, { x: place.x + x, y: place.y + y, opacity: 0 });
  tween(node).to(seconds, place, 'cubicOut').start();
}
