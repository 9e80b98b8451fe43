/*
 * Builds the screen of the exchange stall: at the keeper's side a purse button with the currency's
 * picture, amount and name, under it a hint, and beside them the two boards that stall makes. The
 * panel class reads the nodes whose names begin with an underscore through $ui, so a rename here
 * needs the same rename there.
 */
import { Button } from '../../engine/ui/Button';
import { color } from '../../foundation/layout/look';
import { framed, has, picture, screen, text } from '../../foundation/layout/pieces';
import { activityHead } from '../activityHead';
import { keeperSide } from '../keeperSide';
import { limitTimeExchange } from './limitTimeExchange';
import { stall } from './stall';

export default screen(limitTimeExchange, [
  keeperSide('tinSeller', 'counterWood', [
    framed('_btnPurse', 'ui/panel', { left: 20, right: 20, bottom: 88, height: 58, with: has(Button) }, [
      picture('_money', '', { left: 10, width: 54, height: 54 }),
      text('_labMoney', { left: 74, width: 70, size: 30, bold: true }),
      text('_labMoneyName', { left: 148, right: 12, size: 18, color: color.dim }),
    ]),
    text('_labHint', {
      ...{ left: 20, right: 16, bottom: 8, height: 76, size: 16, flow: 'fit', valign: 'top', color: '#d8c4b0' },
    }),
  ]),
  ...stall('tinStall'),
  ...activityHead,
]);
