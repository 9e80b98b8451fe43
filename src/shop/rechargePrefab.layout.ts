import { Currency } from '../data/itemKinds';
import { list } from '../foundation/layout/controls';
import { box } from '../foundation/layout/pieces';
import { fullScreen } from '../home/fullScreen';
import rechargeItem from './recharge_item.layout';
import { rechargePrefab } from './rechargePrefab';

export default fullScreen(
  rechargePrefab,
  { title: 'ui_recharge', currencies: [Currency.gold, Currency.diamond], home: true },
  [
    // The panel reaches under the menu, for what belongs to its cell.
    box('_NodeA', { left: 16, right: 16, top: 84, bottom: 16, safe: true }),
    list('_scrollview', { left: 16, top: 84, width: 176, height: 54, safe: true, cell: rechargeItem }),
  ],
);
