import type { Node } from '../engine/node/Node';
import { Button } from '../engine/ui/Button';

/** A cell that can be tapped, and soon tells about its item when a finger rests on it: `with: heldCell`. */
export function heldCell(node: Node): void {
  node.addComponent(Button);
  node.longPress = 0.3;
}
