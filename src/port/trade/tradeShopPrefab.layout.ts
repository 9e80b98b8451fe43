/*
 * Lays out the trade shop as a popup with a shelf of goods in four columns and a purse above its
 * content. The shelf is filled by tradeShopPrefab.
 */
import { list, popup } from '../../foundation/layout/controls';
import { placed, screen } from '../../foundation/layout/pieces';
import { itemNum } from '../../home/items/itemNum';
import itemNumLayout from '../../home/items/itemNum.layout';
import cell from './tradeShopItem.layout';
import { tradeShopPrefab } from './tradeShopPrefab';

const tradeNote = 10;

export default screen(tradeShopPrefab, [
  popup('7_trade5', { width: 846, height: 526 }, [
    // In the title strip.
    placed('purse', itemNumLayout, {
      ...{ right: 44, top: -56 },
      // The purse gets its item id here, so tradeShopPrefab needs no code for it.
      with: (node) => node.getComponent(itemNum)!.setData({ id: tradeNote }),
    }),
    list('_shelf', { left: 0, right: 0, top: 0, bottom: 0, cell, columns: 4, gap: 12 }),
  ]),
]);
