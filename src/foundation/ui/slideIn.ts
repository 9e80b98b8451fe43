import type { Node } from '../../engine/node/Node';
import { tween, tweens } from '../../engine/time/Tween';
import { Widget } from '../../engine/ui/Widget';
import { AppMain } from '../AppMain';

const seconds = 0.25;
const look = 0.05;
const longestWait = 0.5;

/** Lets a part of a screen come to its place from so far away, its pictures all at once. */
export function slideIn(node: Node, { x = 0, y = 0 }: { x?: number; y?: number } = {}): void {
  tweens.stop(node);
  node.getComponent(Widget)?.align();
  const place = { x: node.x, y: node.y, opacity: 255 };
  // Barely there, not gone: a finger in haste finds it already.
  Object.assign(node, { x: place.x + x, y: place.y + y, opacity: 1 });
  // The window may have changed on the way.
  const settle = () => node.getComponent(Widget)?.align();
  whenDrawn(node, () => tween(node).to(seconds, place, 'cubicOut').call(settle).start());
}

/** Calls back once all pictures of a node are there, or after a while without them. */
export function whenDrawn(node: Node, enter: () => void): void {
  const wait = (waited: number) =>
    tween(node)
      .delay(look)
      .call(() => {
        if (waited < longestWait && AppMain.Invoke.Loader.isLoadingPictures(node)) wait(waited + look);
        else enter();
      })
      .start();
  wait(look);
}
