import { AppMain } from '../../foundation/AppMain';
import { DataThor } from '../../foundation/ui/DataThor';
import { gainColor, type HeldGood } from './heldGoods';
import { tradeHelper } from './tradeHelper';

export interface Sale extends HeldGood {
  isChosen: boolean;
  choose(): void;
}

/** A good in the warehouse, and what the city pays for all of it. */
export class tradeCitySalePrefab extends DataThor<Sale> {
  static override readonly className: string = 'tradeCitySalePrefab';

  protected override show({ good, num, value, gain, isChosen }: Sale): void {
    const { $ui } = this;
    AppMain.Invoke.Loader.loadSpriteFrame(tradeHelper.pictureOf(good), $ui._good.$Sprite);
    $ui._labName.$i18nLabel.init(tradeHelper.goods(good).getValFromColName('name'));
    $ui._labNum.$Label.string = `×${num}`;
    $ui._labValue.$Label.string = tradeHelper.money(value);
    $ui._labGain.$Label.string = tradeHelper.gain(gain);
    $ui._labGain.$Label.color = gainColor(gain);
    $ui._chosen.active = isChosen;
  }

  _onRowTouchEnd(): void {
    this.data?.choose();
  }
}
