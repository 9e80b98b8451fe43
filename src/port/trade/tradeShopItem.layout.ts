/*
 * Builds the 190 by 214 cell that shows one article of the trade shop. The whole cell is a button,
 * with the name on top, the item icon and the purchase count under it, and the price beside its
 * coin at the foot. tradeShopItem reaches the labels and the icon by their underscored names, so a
 * rename here must be made there too.
 */
import { Button } from '../../engine/ui/Button';
import { color } from '../../foundation/layout/look';
import { dressed, framed, has, picture, placed, row, text, whole, widget } from '../../foundation/layout/pieces';
import itemIcon from '../../home/items/itemIconPrefab.layout';
import { tradeShopItem } from './tradeShopItem';

export default widget(tradeShopItem, 190, 214, [
  framed('_goods', 'ui/panel', dressed({ ...whole }, has(Button)), [
    text('_labName', { left: 8, right: 8, top: 8, size: 17, weight: 600, align: 'center' }),
    placed('_icon', itemIcon, { top: 36, width: 96, height: 96 }),
    text('_labLimit', { left: 8, right: 8, top: 138, size: 16, align: 'center', color: color.dim }),
    framed('price', 'ui/button', { left: 10, right: 10, bottom: 8, height: 42 }, [
      row('sum', { ...whole, gap: 6, justify: 'center' }, [
        picture('_coin', '$bundleRes/public/itemIconMin/token_3', { width: 28, height: 28 }),
        text('_labPrice', { size: 21, bold: true }),
      ]),
    ]),
  ]),
]);
