import { Thor } from '../../foundation/ui/Thor';
import { heldGoods } from './heldGoods';
import { heldCount } from './TradeRules';
import { tradeHelper } from './tradeHelper';

/** Everything that was bought and not sold yet. */
export class tradeWarehouseLayerPrefab extends Thor {
  static override readonly className: string = 'tradeWarehouseLayerPrefab';

  override start(): void {
    const state = tradeHelper.getSerData();
    this.$ui._goods.$ScrollViewE.initScrollview(heldGoods(state), 'tradeWarehouseItem');
    const room = `${heldCount(state)}/${tradeHelper.rules.setting('capacity')}`;
    this.$ui._labHold.$i18nLabel.init('7_trade20', [room]);
  }
}
