/*
 * Lays out the bag screen: tabs on the left, the grid in the middle, and one column on the right.
 * The grid box holds two lists in the same place, _things and _sales, and the column likewise
 * holds _detail and _sale; bagPrefab shows one of each pair at a time, so the sale parts start
 * hidden.
 */
import { Currency } from '../../data/itemKinds';
import { Reminder } from '../../data/Reminder';
import { ToggleGroup } from '../../engine/ui/Toggle';
import { button, list, redDot, tab } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import { box, column, has, placed, text, whole } from '../../foundation/layout/pieces';
import { fullScreen } from '../fullScreen';
import bagDetail from './bagDetail.layout';
import bagItem from './bagItem.layout';
import bagItemSales from './bagItemSales.layout';
import { bagPrefab } from './bagPrefab';
import bagSale from './bagSale.layout';

/**
 * Takes 16 + 402 = 418 from the right edge. The grid ends at 432, which leaves a gap of 14.
 */
const side = { right: 16, top: 84, bottom: 30, width: 402, safe: true } as const;

export default fullScreen(bagPrefab, { title: 'ui_bag', currencies: [Currency.gold, Currency.diamond] }, [
  column('_tabs', { left: 16, top: 84, width: 176, height: 400, align: 'start', safe: true, with: has(ToggleGroup) }, [
    tab('_tab2', { key: '3_10002' }),
    tab('_tab3', { key: '3_10003' }),
    tab('_tab4', { key: '3_10004' }),
    tab('_tab1', { key: '3_10001' }),
    tab('_tab7', { key: '3_10007' }),
  ]),
  box('_grid', { left: 208, right: 432, top: 84, bottom: 84, safe: true }, [
    list('_things', { ...whole, cell: bagItem, empty: 'ui_bagEmpty' }),
    list('_sales', { ...whole, cell: bagItemSales, active: false, empty: 'ui_bagEmpty' }),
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
]);
