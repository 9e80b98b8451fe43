/*
 * Shows a gift that bobs without end, and lays out its glow and picture.
 */
import { tween } from '../../engine/time/Tween';
import { color } from '../../foundation/layout/look';
import { picture, whole, widget } from '../../foundation/layout/pieces';
import { Thor } from '../../foundation/ui/Thor';

/** A gift that waits in a city. */
export class tradeBoxPrefab extends Thor {
  override start(): void {
    // Both steps are relative and cancel out, 8 one way and 8 back, so the loop does not drift
    // from where the node was placed.
    tween(this.node).by(0.9, { y: 8 }, 'sineInOut').by(0.9, { y: -8 }, 'sineInOut').forever().start();
  }
}

export default widget(tradeBoxPrefab, 64, 64, [
  picture('glow', 'ui/glow', { ...whole, color: color.amber }),
  picture('box', '$bundleRes/public/itemIcon/gift_4', { width: 54, height: 54 }),
]);
