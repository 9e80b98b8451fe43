import { tween } from '../../engine/time/Tween';
import { Thor } from '../../foundation/ui/Thor';

/** A gift that waits in a city. */
export class tradeBoxPrefab extends Thor {
  static override readonly className: string = 'tradeBoxPrefab';

  override start(): void {
    tween(this.node).by(0.9, { y: 8 }, 'sineInOut').by(0.9, { y: -8 }, 'sineInOut').forever().start();
  }
}
