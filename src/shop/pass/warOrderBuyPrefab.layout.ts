/*
 * Lays out the popup in which levels of a pass are bought. The upper well holds the count, with
 * the price at its right; the amount picker and the two buttons stand below it.
 */
import { amberButton, button, popup } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import { framed, placed, row, screen, text } from '../../foundation/layout/pieces';
import amountPicker from '../../home/bag/amountPicker.layout';
import costCount from '../../home/prices/costCount.layout';
import { warOrderBuyPrefab } from './warOrderBuyPrefab';

/**
 * In the row, _labNow, _labMore and _labLast stand side by side with a gap of 4, so level 3 with 2
 * more of 50 reads 3, +2, /50. The buttons take 264 each, 528 of the popup's 600.
 */
export default screen(warOrderBuyPrefab, [
  popup('4_WARORDER34', { width: 600, height: 392 }, [
    framed('level', 'ui/well', { left: 0, right: 0, top: 0, height: 124 }, [
      text('caption', { key: '4_WARORDER35', left: 24, top: 20, width: 300, size: 18, color: color.dim }),
      row('levels', { left: 24, bottom: 22, width: 300, height: 46, gap: 4 }, [
        text('_labNow', { size: 40, bold: true }),
        text('_labMore', { size: 40, bold: true, color: color.green }),
        text('_labLast', { size: 24, weight: 600, color: color.dim }),
      ]),
      placed('_price', costCount, { right: 20 }),
    ]),
    placed('_amount', amountPicker, { left: 0, right: 0, bottom: 70 }),
    button('_cancel', '3_common1', { left: 0, bottom: 0, width: 264 }),
    amberButton('_buy', '4_WARORDER38', { right: 0, bottom: 0, width: 264 }),
  ]),
]);
