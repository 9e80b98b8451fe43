/*
 * Lays out one cell of the store list, which shop_item fills: a board, and above it the goods with
 * picture, amount, sold-out strip and label. The board lies outside _goods, so an empty place
 * still shows its piece of shelf when shop_item hides _goods. _price and _labFree share the same
 * corner of the label, and shop_item makes only one of them active at a time.
 */
import { Button } from '../../engine/ui/Button';
import { color } from '../../foundation/layout/look';
import { box, fill, has, picture, row, text, whole, widget } from '../../foundation/layout/pieces';
import { shop_item } from './shop_item';

const ink = '#2a2418';
/**
 * Goes around the amount, which stands over the lower part of the picture.
 */
const outline = { color: color.ink, width: 2 };

/** Shelves run on from one cell to the next. */
export default widget(shop_item, 214, 216, [
  picture('board', 'ui/shop/board', { left: 0, right: 0, bottom: 64, height: 34 }),
  box('_goods', { ...whole, with: has(Button) }, [
    picture('_thing', '', { bottom: 90, width: 108, height: 108 }),
    text('_labNum', { bottom: 98, centerX: 62, width: 70, size: 21, bold: true, outline }),
    box('_gone', { bottom: 128, width: 112, height: 34, angle: 5, active: false }, [
      fill('paper', '#e9dfc4', { width: 112, height: 32 }),
      text('words', { key: '3_rechargeGift5', width: 104, size: 18, bold: true, color: ink }),
    ]),
    picture('label', 'ui/shop/label', { left: 7, right: 7, bottom: 6, height: 62 }, [
      fill('_tier', color.dim, { left: 0, top: 10, bottom: 0, width: 4 }),
      text('_labName', { left: 13, right: 10, top: 7, size: 17, weight: 600, color: ink }),
      text('_labLimit', { left: 13, right: 82, bottom: 8, size: 16, color: '#6d6249' }),
      row('_price', { right: 10, bottom: 5, width: 92, height: 26, gap: 3, justify: 'end' }, [
        picture('_coin', '', { width: 26, height: 26 }),
        text('_labPrice', { size: 21, bold: true, color: ink }),
      ]),
      text('_labFree', { key: '4_guild104', right: 10, bottom: 5, width: 70, size: 19, bold: true, color: '#1c6a48' }),
    ]),
  ]),
]);
