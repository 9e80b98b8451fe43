/*
 * Lays out the card of a gift pack: name and purchases left on top, the picture in the middle, a
 * shelf for the contents and the price at the foot. The row of contents is empty until
 * rechargeGiftItem fills it. The cover for sold-out packs spans the whole card and starts
 * inactive, as does the "new" tag.
 */
import { Reminder } from '../../data/Reminder';
import { Button } from '../../engine/ui/Button';
import { redDot, tag } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import { framed, picture, row, text, whole, widget } from '../../foundation/layout/pieces';
import { pricePlate } from './offerPieces';
import { rechargeGiftItem } from './rechargeGiftItem';

export default widget(
  rechargeGiftItem,
  256,
  492,
  [
    framed('ground', 'ui/panelBig', whole),
    picture('_icon', '', { centerY: 46, width: 220, height: 220 }),
    text('_labName', { left: 18, right: 18, top: 18, size: 24, bold: true, align: 'center' }),
    text('_labLeft', { left: 18, right: 18, top: 50, size: 18, weight: 600, align: 'center', color: color.dim }),
    framed('shelf', 'ui/well', { left: 12, right: 12, bottom: 66, height: 102 }, [
      row('_contents', { top: 14, height: 50, gap: 16, fit: true }),
    ]),
    pricePlate,
    tag('_imgNew', 'ui_new', { left: 18, top: 12, width: 60, height: 26, active: false }),
    framed('_imgNullBg', 'ui/panelBig', { ...whole, opacity: 200, active: false }, [
      text('_labGone', { size: 28, bold: true, left: 12, right: 12, centerY: -50, align: 'center' }),
    ]),
    redDot({ top: 0 }),
  ],
  {
    // Both go on the card's own node: the whole card is pressed, and rechargeGiftItem.show()
    // fetches the Reminder from there without a check for null.
    with: (node) => {
      node.addComponent(Button);
      node.addComponent(Reminder);
    },
  },
);
