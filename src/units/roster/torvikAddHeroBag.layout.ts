/*
 * Lays out the popup that sells more room: an icon with the gain, the price and two buttons. The
 * '+5' is fixed text in this layout, while `_price` gets its data from `torvikAddHeroBag`.
 */
import { amberButton, button, popup } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import { picture, placed, row, screen, text } from '../../foundation/layout/pieces';
import costCount from '../../home/prices/costCount.layout';
import { torvikAddHeroBag } from './torvikAddHeroBag';

export default screen(torvikAddHeroBag, [
  popup('2_10052', { width: 480, height: 310 }, [
    row('room', { top: 6, width: 300, height: 70, gap: 12, justify: 'center' }, [
      picture('icon', 'ui/icon/mech', { width: 52, height: 52, color: color.cyan }),
      text('more', { text: '+5', size: 44, bold: true }),
    ]),
    placed('_price', costCount, { top: 92 }),
    button('_btnCancel', '3_common1', { left: 20, bottom: 4 }),
    amberButton('_btnConfirm', '3_common2', { right: 20, bottom: 4 }),
  ]),
]);
