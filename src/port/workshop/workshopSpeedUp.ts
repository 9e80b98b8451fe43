/*
 * Wraps the speed-up offer in a popup of its own and closes it when the offer is done.
 */
import { button, popup } from '../../foundation/layout/controls';
import { placed, screen } from '../../foundation/layout/pieces';
import { Thor } from '../../foundation/ui/Thor';
import speedUpOffer from './speedUpOffer';

/** A speed-up without the way through the workshop. */
export class workshopSpeedUp extends Thor {
  override start(): void {
    // Closing is handed to the offer as a callback, the same way as in the workshop.
    this.$ui._offer.$speedUpOffer.onDone = () => this.close();
  }
}

export default screen(workshopSpeedUp, [
  popup('3_workShop5', { width: 420, height: 400, noCross: true }, [
    placed('_offer', speedUpOffer, { top: 0 }),
    button('_btnClose', '3_common1', { bottom: 0, width: 220 }),
  ]),
]);
