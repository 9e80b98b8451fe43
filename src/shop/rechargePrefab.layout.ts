import { iconButton, list, titleBar } from '../foundation/layout/controls';
import { box, picture, placed, screen } from '../foundation/layout/pieces';
import itemNum from '../home/items/itemNum.layout';
import rechargeItem from './recharge_item.layout';
import { rechargePrefab } from './rechargePrefab';

export default screen(
  rechargePrefab,
  [
    picture('bg', 'ui/bg/space', { width: 1700, height: 960 }),
    titleBar('ui_recharge', [
      iconButton('_btnHome', 'ui/icon/home', { right: 16, safe: true }),
      placed('_itemNum1', itemNum, { right: 80, safe: true }),
      placed('_itemNum2', itemNum, { right: 240, safe: true }),
    ]),
    // The panel reaches under the menu, for what belongs to its cell.
    box('_NodeA', { left: 16, right: 16, top: 84, bottom: 16, safe: true }),
    list('_scrollview', { left: 16, top: 84, width: 176, height: 54, safe: true, cell: rechargeItem }),
  ],
  { blocks: true },
);
