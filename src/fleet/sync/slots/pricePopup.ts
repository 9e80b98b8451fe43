import { amberButton, button, popup } from '../../../foundation/layout/controls';
import { color } from '../../../foundation/layout/look';
import {
  box,
  framed,
  type Piece,
  picture,
  richText,
  type ScreenClass,
  screen,
  text,
  whole,
} from '../../../foundation/layout/pieces';

/** Asks whether a slot is worth its price: the question, the item with what the player has of it, two answers. */
export const pricePopup = (type: ScreenClass, title: string, height: number, above: Piece[] = []): Piece =>
  screen(type, [
    popup(title, { width: 560, height }, [
      ...above,
      richText('_txtAsk', { size: 20, align: 'center', bottom: 158, width: 500, maxWidth: 500 }),
      box('_price', { bottom: 68, width: 240, height: 62, active: false }, [
        framed('ground', 'ui/well', whole),
        picture('_icon', '', { left: 16, width: 46, height: 46 }),
        text('_txtCount', { size: 22, bold: true, left: 72, right: 16, align: 'right', color: color.text }),
      ]),
      button('_btnCancel', '3_common1', { left: 20, bottom: 0, width: 220 }),
      amberButton('_btnOk', '3_common2', { right: 20, bottom: 0, width: 220 }),
    ]),
  ]);
