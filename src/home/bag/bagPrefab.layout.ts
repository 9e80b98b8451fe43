import { Reminder } from '../../data/Reminder';
import { ToggleGroup } from '../../engine/ui/Toggle';
import { button, list, redDot, tab, titleBar } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import { box, column, has, picture, placed, screen, text, whole } from '../../foundation/layout/pieces';
import itemNum from '../items/itemNum.layout';
import bagDetail from './bagDetail.layout';
import bagItem from './bagItem.layout';
import bagItemSales from './bagItemSales.layout';
import { bagPrefab } from './bagPrefab';
import bagSale from './bagSale.layout';

const side = { right: 16, top: 84, bottom: 30, width: 402, safe: true } as const;

export default screen(
  bagPrefab,
  [
    picture('bg', 'ui/bg/space', { width: 1700, height: 960 }),
    titleBar('ui_bag', [
      placed('_diamond', itemNum, { right: 16, safe: true }),
      placed('_gold', itemNum, { right: 176, safe: true }),
    ]),
    column(
      '_tabs',
      { left: 16, top: 84, width: 176, height: 400, align: 'start', safe: true, with: has(ToggleGroup) },
      [
        tab('_tab2', { key: '3_10002' }),
        tab('_tab3', { key: '3_10003' }),
        tab('_tab4', { key: '3_10004' }),
        tab('_tab1', { key: '3_10001' }),
        tab('_tab7', { key: '3_10007' }),
      ],
    ),
    box('_grid', { left: 208, right: 432, top: 84, bottom: 84, safe: true }, [
      list('_things', { ...whole, cell: bagItem }),
      list('_sales', { ...whole, cell: bagItemSales, active: false }),
      box('_empty', { ...whole, active: false }, [
        picture('icon', 'ui/icon/bag', { centerY: 40, width: 72, height: 72, color: color.line }),
        text('words', { key: 'ui_bagEmpty', size: 20, centerY: -24, width: 500, color: color.dim }),
      ]),
    ]),
    text('_labCount', { left: 210, bottom: 44, width: 180, size: 16, color: color.dim, safe: true }),
    button('_btnSales', 'ui_sellSeveral', { right: 432, bottom: 30, height: 44, size: 18, safe: true }),
    button(
      '_btnChipCompound',
      '6_bag_10001',
      { right: 608, bottom: 30, height: 44, size: 18, safe: true, with: has(Reminder) },
      [redDot()],
    ),
    placed('_detail', bagDetail, side),
    placed('_sale', bagSale, { ...side, active: false }),
  ],
  { blocks: true },
);
