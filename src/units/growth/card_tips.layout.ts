/*
 * Lays out the notice of card_tips: a text above a cancel and a confirm button. The class fills
 * `_text` by that name.
 */
import { amberButton, button, popup } from '../../foundation/layout/controls';
import { screen, text } from '../../foundation/layout/pieces';
import { card_tips } from './card_tips';

export default screen(card_tips, [
  popup('ui_notice', { width: 560, height: 300 }, [
    text('_text', { size: 21, left: 16, right: 16, top: 10, height: 130, flow: 'fit', align: 'center' }),
    button('_btnCancel', '2_10007', { left: 60, bottom: 6 }),
    amberButton('_btnConfirm', '2_10081', { right: 60, bottom: 6 }),
  ]),
]);
