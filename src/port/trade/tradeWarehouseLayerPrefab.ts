/*
 * Shows the goods in the hold and how much of its room is taken, and holds the popup's layout.
 * Both are worked out once on start from the trade state; nothing here listens for changes, so an
 * open popup keeps what it showed at first.
 */
import { list, popup } from '../../foundation/layout/controls';
import { heading } from '../../foundation/layout/figures';
import { screen, text } from '../../foundation/layout/pieces';
import { Thor } from '../../foundation/ui/Thor';
import { heldGoods } from './heldGoods';
import { heldCount } from './TradeRules';
import { tradeHelper } from './tradeHelper';
import row, { holdColumns } from './tradeWarehouseItem';

/** Everything that was bought and not sold yet. */
export class tradeWarehouseLayerPrefab extends Thor {
  override start(): void {
    // One state serves the list and the count, so that the two agree.
    const state = tradeHelper.getSerData();
    this.$ui._goods.$ScrollViewE.initScrollview(heldGoods(state), 'tradeWarehouseItem');
    // Held and capacity as one text: 12 goods in a hold of 50 give `12/50`.
    const room = `${heldCount(state)}/${tradeHelper.rules.setting('capacity')}`;
    this.$ui._labHold.$i18nLabel.init('7_trade20', [room]);
  }
}

/**
 * The two right-hand headings take their margins from `holdColumns`, which keeps them over the
 * columns of the rows.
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
