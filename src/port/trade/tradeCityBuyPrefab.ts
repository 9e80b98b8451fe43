import { AppMain } from '../../foundation/AppMain';
import { DataThor } from '../../foundation/ui/DataThor';
import { tradeHelper } from './tradeHelper';

export interface Offer {
  good: number;
  price: number;
  isChosen: boolean;
  choose(): void;
}

/** A good that the city makes, and what one of it costs. */
export class tradeCityBuyPrefab extends DataThor<Offer> {
  static override readonly className: string = 'tradeCityBuyPrefab';

  protected override show({ good, price, isChosen }: Offer): void {
    const { _good, _labName, _labCost, _chosen } = this.$ui;
    AppMain.Invoke.Loader.loadSpriteFrame(tradeHelper.pictureOf(good), _good.$Sprite);
    _labName.$i18nLabel.init(tradeHelper.goods(good).getValFromColName('name'));
    _labCost.$Label.string = tradeHelper.money(price);
    _chosen.active = isChosen;
  }

  _onRowTouchEnd(): void {
    this.data?.choose();
  }
}
