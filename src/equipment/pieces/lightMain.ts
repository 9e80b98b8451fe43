import type { Node } from '../../engine/node/Node';
import { Label } from '../../engine/text/Label';
import { color } from '../../foundation/layout/look';
import { dressFrame } from '../../foundation/layout/pieces';

/** Of two buttons the one that leads on is amber now, the other steel. */
export function lightMain(button: Node, isMain: boolean): void {
  dressFrame(button, isMain ? 'ui/buttonMain' : 'ui/button');
  button.getChildByName('label')!.getComponent(Label)!.color = isMain ? color.onAmber : color.text;
}
