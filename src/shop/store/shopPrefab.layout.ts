/*
 * Arranges the item shop: tabs at the left, purse and sub-tabs at the top right, the goods in a
 * stretching list and a bar for new goods at the bottom. The bar starts hidden and holds the wait
 * for a free refresh, the count of paid ones and the buttons for both.
 */
import { button, list } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import { box, column, fill, picture, row, text, whole } from '../../foundation/layout/pieces';
import { countdown } from '../../foundation/widgets/Countdown';
import { fullScreen } from '../../home/fullScreen';
import shop_item from './shop_item.layout';
import { shopPrefab } from './shopPrefab';

const outline = { color: color.ink, width: 2 };
/**
 * Shared by the goods and the refresh bar, so that both begin at 208, right of the tabs, which end
 * at 16 + 176 = 192.
 */
const shelves = { left: 208, right: 0, safe: true } as const;

/**
 * The lamps come after the wall, so that they lie over it.
 */
const store = box('store', whole, [
  picture('wall', '$bundleRes/public/bg/img_store', { width: 1700, height: 960 }),
  picture('lamps', 'ui/shop/storeLamps', { top: 64, width: 1700, height: 250 }),
]);

/**
 * `_goods` reaches down to 0, so the refresh bar covers its lowest 68 while shown. `_btnRefresh`
 * and `_btnPaidRefresh` lie in exactly the same place: one has to be hidden while the other is
 * offered, and a finger that goes on tapping there meets the paid one.
 */
export default fullScreen(shopPrefab, { title: 'ui_shop', background: store }, [
  column('_tabs', { left: 16, top: 84, width: 176, height: 560, align: 'start', safe: true }),
  row('_purse', { right: 16, top: 14, width: 620, height: 36, gap: 12, justify: 'end', safe: true }),
  box('head', { left: 212, top: 76, width: 560, height: 62, safe: true }, [
    text('_labShop', { left: 0, top: 0, width: 320, size: 34, bold: true, outline }),
    text('line', { key: 'shop_line', left: 1, top: 42, width: 460, size: 17, color: '#d8e2ea', outline }),
  ]),
  row('_subTabs', { right: 16, top: 84, width: 720, height: 44, justify: 'end', safe: true }),
  list('_goods', { ...shelves, top: 146, bottom: 0, gap: 0, cell: shop_item, stretch: true }),
  fill('_refresh', color.ink, { ...shelves, bottom: 0, height: 68, blocks: true, active: false }, [
    row('wait', { left: 20, width: 560, height: 40, gap: 6 }, [
      countdown('_timeLeft', { size: 18, weight: 600, color: color.cyan }),
      text('_labWait', { key: '3_shop8', size: 18, color: color.dim }),
    ]),
    row('paid', { right: 216, width: 300, height: 40, gap: 6, justify: 'end' }, [
      text('caption', { key: '3_shop7', size: 18, color: color.dim }),
      text('_labPaid', { size: 18, weight: 600 }),
    ]),
    button('_btnRefresh', '3_shop6', { right: 16, width: 184, height: 48 }),
    button('_btnPaidRefresh', '', { right: 16, width: 184, height: 48 }, [
      row('price', { left: 8, right: 8, height: 40, gap: 8, justify: 'center' }, [
        text('word', { key: '3_shop9', size: 20, bold: true }),
        picture('_coin', '', { width: 28, height: 28 }),
        text('_labPrice', { size: 20, bold: true }),
      ]),
    ]),
  ]),
]);
