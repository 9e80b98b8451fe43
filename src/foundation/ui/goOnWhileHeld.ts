import type { Node } from '../../engine/node/Node';
import { Touch } from '../../engine/touch/TouchEvent';
import { Button } from '../../engine/ui/Button';

/** Seconds from one step to the next. */
const beat = 0.25;

/** For what takes many taps: a button that is held takes one step after the other, until `step` answers that it was the last. */
export function goOnWhileHeld(node: Node, step: () => boolean): void {
  const button = node.getComponent(Button)!;
  const end = () => button.unschedule(go);
  const go = () => {
    if (!step()) end();
  };
  node.on(Touch.long, () => {
    button.schedule(go, beat);
    go();
  });
  node.on(Touch.end, end);
  node.on(Touch.cancel, end);
}
