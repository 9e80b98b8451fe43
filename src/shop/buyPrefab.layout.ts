/*
 * Lays out the popup that buyPrefab drives: the goods and their texts in a framed well, the amount
 * picker below, and two buttons at the foot. The class finds these nodes in `$ui` by the names
 * given here, so a renamed node must be renamed there too.
 */
import { amberButton, button, popup } from '../foundation/layout/controls';
import { color } from '../foundation/layout/look';
import { framed, placed, richText, screen, text } from '../foundation/layout/pieces';
import amountPicker from '../home/bag/amountPicker.layout';
import itemIcon from '../home/items/itemIconPrefab.layout';
import { buyPrefab } from './buyPrefab';

/**
 * Shared by the three texts so that they start in one column.
 */
const besideIcon = { left: 150, right: 16 };

export default screen(buyPrefab, [
  popup('shop_buy', { width: 600, height: 392 }, [
    framed('goods', 'ui/well', { left: 0, right: 0, top: 0, height: 124 }, [
      placed('_itemIconPrefab', itemIcon, { left: 20 }),
      text('_labGoodsItemName', { ...besideIcon, top: 14, size: 24, bold: true }),
      text('_labLimit', { ...besideIcon, top: 48, size: 18, color: color.dim }),
      richText('_richtext', { ...besideIcon, bottom: 14, size: 20 }),
    ]),
    placed('_amount', amountPicker, { left: 0, right: 0, bottom: 70 }),
    button('_cancel', '3_common1', { left: 0, bottom: 0, width: 264 }),
    amberButton('_buy', '3_common2', { right: 0, bottom: 0, width: 264 }),
  ]),
]);
