import type { Node } from '../../engine/node/Node';
import { color } from '../../foundation/layout/look';
import { dressFrame } from '../../foundation/layout/pieces';

/** Makes a button amber when it is the one that leads on, else steel. */
export function lightMain(button: Node, isMain: boolean): void {
  dressFrame(button, isMain ? 'ui/buttonMain' : 'ui/button');
  button.getChildByName('label')!.$Label.color = isMain ? color.onAmber : color.text;
}
