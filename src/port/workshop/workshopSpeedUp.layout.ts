/*
 * Puts the speed-up offer into a small popup of its own, with a button at the bottom in place of
 * the cross.
 */
import { button, popup } from '../../foundation/layout/controls';
import { placed, screen } from '../../foundation/layout/pieces';
import speedUpOffer from './speedUpOffer.layout';
import { workshopSpeedUp } from './workshopSpeedUp';

export default screen(workshopSpeedUp, [
  popup('3_workShop5', { width: 420, height: 400, noCross: true }, [
    placed('_offer', speedUpOffer, { top: 0 }),
    button('_btnClose', '3_common1', { bottom: 0, width: 220 }),
  ]),
]);
