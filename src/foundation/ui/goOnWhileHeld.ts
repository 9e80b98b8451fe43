import type { Node } from '../../engine/node/Node';
import { Touch } from '../../engine/touch/TouchEvent';
import { Button } from '../../engine/ui/Button';
import { Wait } from '../dialogs/Wait';

/** Seconds from one step to the next. */
const beat = 0.25;

/** For what takes many taps: a button that is held takes one step after the other, until `step` answers that it was the last. */
export function goOnWhileHeld(node: Node, step: () => boolean): void {
  const button = node.getComponent(Button)!;
  let passed = 0;
  const end = () => button.unschedule(go);
  const go = (dt: number) => {
    passed += dt;
    // On a slow line the next step comes as soon as the last one is answered.
    if (passed < beat || Wait.isShown) return;
    passed %= beat;
    if (!step()) end();
  };
  node.on(Touch.long, () => {
    passed = beat;
    button.schedule(go);
    go(0);
  });
  node.on(Touch.end, end);
  node.on(Touch.cancel, end);
}
