/*
 * Lays out one row of the warehouse list: picture, name, number held and cost.
 */
import { framed, picture, text, whole, widget } from '../../foundation/layout/pieces';
import { tradeWarehouseItem } from './tradeWarehouseItem';

/**
 * Distances of the two number columns from the right edge, exported so that the popup's headings
 * use the same ones.
 */
export const holdColumns = { num: 170, cost: 20 };

export default widget(tradeWarehouseItem, 520, 66, [
  framed('ground', 'ui/row', whole),
  picture('_good', '', { left: -4, width: 84, height: 84 }),
  text('_labName', { left: 78, right: 260, size: 19, bold: true }),
  text('_labNum', { right: holdColumns.num, width: 80, size: 20 }),
  text('_labCost', { right: holdColumns.cost, width: 130, size: 20, bold: true }),
]);
