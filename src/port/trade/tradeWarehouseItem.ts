import { AppMain } from '../../foundation/AppMain';
import { DataThor } from '../../foundation/ui/DataThor';
import type { HeldGood } from './heldGoods';
import { tradeHelper } from './tradeHelper';

export class tradeWarehouseItem extends DataThor<HeldGood> {
  static override readonly className: string = 'tradeWarehouseItem';

  protected override show({ good, num, cost }: HeldGood): void {
    const { _good, _labName, _labNum, _labCost } = this.$ui;
    AppMain.Invoke.Loader.loadSpriteFrame(tradeHelper.pictureOf(good), _good.$Sprite);
    _labName.$i18nLabel.init(tradeHelper.goods(good).getValFromColName('name'));
    _labNum.$Label.string = `×${num}`;
    _labCost.$Label.string = tradeHelper.money(cost);
  }
}
