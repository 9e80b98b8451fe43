/*
 * Lays out the sale column: the chosen things above, what they yield below, and the two buttons at
 * the foot. The hint lies over the empty list of things, and bagSale hides it once something is
 * chosen.
 */
import { amberButton, button, list, panel } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import { fill, row, screen, text, whole } from '../../foundation/layout/pieces';
import bagItemSalesGet from './bagItemSalesGet.layout';
import { bagSale } from './bagSale';

const caption = { size: 16, weight: 600, left: 24, width: 340, color: color.dim } as const;
/**
 * The height of one bagItemSalesGet cell, so one row of proceeds shows at a time. The list spans
 * 92 to 174 from the bottom, 12 below its caption at 186.
 */
const proceedsHeight = 82;

export default screen(bagSale, [
  panel({ ...whole, blocks: true }, [
    text('captionItems', { ...caption, key: '3_20006', top: 24 }),
    list('_items', { left: 24, right: 24, top: 56, bottom: 236, columns: 4, cell: bagItemSalesGet }),
    text('_hint', { key: 'ui_sellTap', size: 18, width: 340, top: 140, color: color.dim }),
    fill('line', color.line, { left: 24, right: 24, bottom: 220, height: 1 }),
    text('captionProceeds', { ...caption, key: '3_20001', bottom: 186 }),
    list('_proceeds', { left: 24, right: 24, bottom: 92, height: proceedsHeight, columns: 4, cell: bagItemSalesGet }),
    row('buttons', { left: 24, right: 24, bottom: 24, height: 50, gap: 18, share: true }, [
      button('_btnCancel', '3_common1'),
      amberButton('_btnConfirm', 'ui_sell'),
    ]),
  ]),
]);
