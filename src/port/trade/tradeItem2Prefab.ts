import { AppMain } from '../../foundation/AppMain';
import { DataThor } from '../../foundation/ui/DataThor';
import { gainColor, type HeldGood } from './heldGoods';
import { tradeHelper } from './tradeHelper';

/** A box of the warehouse: what is in it, and what it would bring here. */
export class tradeItem2Prefab extends DataThor<HeldGood> {
  static override readonly className: string = 'tradeItem2Prefab';

  protected override show({ good, num, gain }: HeldGood): void {
    const { _good, _labNum, _labGain } = this.$ui;
    AppMain.Invoke.Loader.loadSpriteFrame(tradeHelper.pictureOf(good), _good.$Sprite);
    _labNum.$Label.string = `×${num}`;
    _labGain.$Label.string = tradeHelper.gain(gain);
    _labGain.$Label.color = gainColor(gain);
  }
}

declare module '../../engine/node/Component' {
  interface ComponentNames {
    tradeItem2Prefab: tradeItem2Prefab;
  }
}
