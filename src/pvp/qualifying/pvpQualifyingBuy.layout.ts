/*
 * Lays out the purchase popup for more challenges: a well of texts at the top, the amount picker
 * below it and two buttons along the bottom. It holds no logic; the tree is handed to screen
 * together with pvpQualifyingBuy.
 */
import { amberButton, button, popup } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import { framed, picture, placed, screen, text } from '../../foundation/layout/pieces';
import amountPicker from '../../home/bag/amountPicker.layout';
import { pvpQualifyingBuy } from './pvpQualifyingBuy';

/**
 * The bottom line of the well is packed from the right edge: the price covers 14 to 74, the icon
 * 78 to 108 and the word before them 116 to 206. The hint therefore stops at 220, and widening one
 * piece means moving those to its left.
 */
export default screen(pvpQualifyingBuy, [
  popup('arena_buyTitle', { width: 600, height: 410 }, [
    framed('what', 'ui/well', { left: 0, right: 0, top: 0, height: 128 }, [
      text('_labCount', { left: 20, right: 280, top: 12, size: 24, bold: true }),
      text('_labLeft', { right: 20, top: 16, width: 250, size: 18, align: 'right', color: color.dim }),
      text('_labLimit', { left: 20, right: 20, top: 46, size: 18 }),
      text('hint', { key: '5_pvpQualifying7', left: 20, right: 220, bottom: 12, size: 17, color: color.dim }),
      text('total', { key: '5_pvpQualifying29', right: 116, bottom: 10, width: 90, size: 20, align: 'right' }),
      picture('_icon', '', { right: 78, bottom: 8, width: 30, height: 30 }),
      text('_labPrice', { right: 14, bottom: 10, width: 60, size: 22, bold: true, align: 'left' }),
    ]),
    placed('_amount', amountPicker, { left: 0, right: 0, bottom: 76 }),
    button('_btnCancel', '3_common1', { left: 0, bottom: 0, width: 264 }),
    amberButton('_btnBuy', '3_common2', { right: 0, bottom: 0, width: 264 }),
  ]),
]);
