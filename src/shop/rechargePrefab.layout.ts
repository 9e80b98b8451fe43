/*
 * Arranges the recharge screen: the menu stands at the left on a shade, and `_NodeA` beside it
 * starts empty, to take the panel of the chosen tab.
 */
import { Currency } from '../data/itemKinds';
import { list } from '../foundation/layout/controls';
import { box, column, picture } from '../foundation/layout/pieces';
import { fullScreen } from '../home/fullScreen';
import rechargeItem from './recharge_item.layout';
import { rechargePrefab } from './rechargePrefab';

/**
 * The top of `_doors` is a start value: `selectRechargeId` moves it to 146 or 370.
 */
export default fullScreen(
  rechargePrefab,
  {
    title: 'ui_recharge',
    currencies: [Currency.gold, Currency.diamond],
    home: true,
    background: picture('_bg', '', { width: 1700, height: 960 }),
  },
  [
    picture('shade', 'ui/shop/menuShade', { left: 0, top: 64, bottom: 0, width: 260 }),
    // Whatever is offered stands beside the menu.
    box('_NodeA', { left: 208, right: 0, top: 64, bottom: 0, safe: true }),
    list('_scrollview', { left: 13, top: 84, width: 182, height: 58, safe: true, cell: rechargeItem }),
    column('_doors', { left: 16, top: 146, width: 176, height: 310, align: 'start', safe: true }),
  ],
);
