/*
 * Lays out the gift pack screen: four tabs, the quay with its ship, a title with a line under it,
 * the refresh clock and the goods. The two lists in `_goods` fill the same room, so just one of
 * them may be active at a time.
 */
import { ToggleGroup } from '../../engine/ui/Toggle';
import { list, tab } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import { box, column, has, picture, row, screen, text, whole } from '../../foundation/layout/pieces';
import { countdown } from '../../foundation/widgets/Countdown';
import { rechargeGift } from './rechargeGift';
import rechargeGiftItem from './rechargeGiftItem.layout';
import rechargeShopItem from './rechargeShopItem.layout';

const outline = { color: color.ink, width: 2 };
/**
 * Four tabs of 48 take 192 of the column's 240.
 */
const shelf = (name: string) => tab(name, { width: 160, height: 48, size: 18 });

/**
 * The tabs start at -176 and are 160 wide, so they end 16 to the left of this screen's own edge.
 * The names with an underscore are those that `rechargeGift` looks up, so they must change
 * together.
 */
export default screen(rechargeGift, [
  // Beneath their own tab in the menu.
  column('_tabs', { left: -176, top: 82, width: 160, height: 240, with: has(ToggleGroup) }, [
    shelf('_toggle0'),
    shelf('_toggle1'),
    shelf('_toggle2'),
    shelf('_toggle3'),
  ]),
  box('_quay', whole, [picture('_ship', 'ui/shop/freighter', { centerX: -24, centerY: 196, width: 760, height: 250 })]),
  text('_labTitle', { left: 4, top: 14, width: 500, size: 40, bold: true, outline }),
  text('_labLine', { left: 5, top: 63, width: 560, size: 18, color: '#e8dccb', outline }),
  row('_refresh', { right: 16, top: 26, width: 400, height: 24, justify: 'end' }, [
    picture('clock', 'ui/icon/clock', { width: 22, height: 22, color: color.cyan }),
    countdown('_labLevelTime', { size: 18, weight: 600, color: color.cyan, outline }),
  ]),
  box('_goods', { left: 0, right: 16, top: 50, bottom: 16 }, [
    list('_packs', { ...whole, horizontal: true, stretch: true, cell: rechargeGiftItem }),
    list('_diamonds', { ...whole, horizontal: true, stretch: true, gap: 12, cell: rechargeShopItem }),
  ]),
]);
