import type { Node } from '../../engine/node/Node';
import { tween, tweens } from '../../engine/time/Tween';
import { Widget } from '../../engine/ui/Widget';

/** What can be taken hangs in the light and moves a little; anything else rests in its place. */
export function float(node: Node, isFloating: boolean): void {
  tweens.stop(node);
  node.getComponent(Widget)?.align();
  if (!isFloating) return;
  const { y } = node;
  tween(node)
    .to(1, { y: y + 6 }, 'sineInOut')
    .to(1, { y }, 'sineInOut')
    .forever()
    .start();
}
