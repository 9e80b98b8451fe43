/*
 * Lays out the warehouse popup: three column headings, the list of held goods and a line that
 * tells how full the hold is. The list shows a text of its own when it is empty.
 */
import { list, popup } from '../../foundation/layout/controls';
import { heading } from '../../foundation/layout/figures';
import { screen, text } from '../../foundation/layout/pieces';
import row, { holdColumns } from './tradeWarehouseItem.layout';
import { tradeWarehouseLayerPrefab } from './tradeWarehouseLayerPrefab';

/**
 * The list keeps 26 free above for the headings and 40 below for the hold line.
 */
export default screen(tradeWarehouseLayerPrefab, [
  popup('7_trade7', { width: 568, height: 540 }, [
    heading('7_trade30', { left: 10, top: 0, width: 160 }),
    heading('7_trade31', { right: holdColumns.num, top: 0, width: 100, align: 'right' }),
    heading('7_trade32', { right: holdColumns.cost, top: 0, width: 120, align: 'right' }),
    list('_goods', { left: 0, right: 0, top: 26, bottom: 40, cell: row, empty: 'port_holdEmpty' }),
    text('_labHold', { left: 6, bottom: 0, width: 400, size: 19 }),
  ]),
]);
