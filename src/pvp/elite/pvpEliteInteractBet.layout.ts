/*
 * Builds the popup for putting coins on a player: who it is, the coins at hand, a picker for the
 * amount, and below it the buttons to cancel or confirm.
 */
import { amberButton, button, popup } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import { placed, screen, text } from '../../foundation/layout/pieces';
import amountPicker from '../../home/bag/amountPicker.layout';
import { pvpEliteInteractBet } from './pvpEliteInteractBet';

/**
 * The caption is right-aligned and ends at 250, the coins begin at 262, so both read as one line
 * with a gap of 12.
 */
export default screen(pvpEliteInteractBet, [
  popup('5_pvpEliteInteract4', { width: 560, height: 350 }, [
    text('_labWho', { left: 0, right: 0, top: 0, size: 24, bold: true, align: 'center' }),
    text('caption', {
      key: '5_pvpEliteInteract8',
      left: 0,
      top: 42,
      width: 250,
      size: 18,
      align: 'right',
      color: color.dim,
    }),
    text('_labCoins', { left: 262, top: 40, width: 240, size: 21, bold: true, color: color.amber }),
    placed('_amount', amountPicker, { left: 0, right: 0, bottom: 70 }),
    button('_btnCancel', '3_common1', { left: 0, bottom: 0, width: 246 }),
    amberButton('_btnSupport', '3_common2', { right: 0, bottom: 0, width: 246 }),
  ]),
]);
