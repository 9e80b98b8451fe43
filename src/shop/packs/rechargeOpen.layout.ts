/*
 * Makes the screen of rechargeOpen from the pieces of `quaySide`.
 */
import { screen } from '../../foundation/layout/pieces';
import { quaySide } from './quaySide';
import { rechargeOpen } from './rechargeOpen';

export default screen(rechargeOpen, quaySide('recharge_opening', 'shop_line_opening'));
