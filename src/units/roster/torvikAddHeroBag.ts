import { Currency } from '../../data/itemKinds';
import { AppMain } from '../../foundation/AppMain';
import { EventKeyEnum } from '../../foundation/EventKeyEnum';
import { Event } from '../../foundation/EventManager';
import { Thor } from '../../foundation/ui/Thor';
import { checkCosts } from '../../home/prices/costs';
import { cardHelper } from '../cardHelper';

/** Buys room for more units. */
export class torvikAddHeroBag extends Thor {
  static override readonly className: string = 'torvikAddHeroBag';

  override start(): void {
    this.$ui._price.$costCount.setData(this.price);
  }

  private get price() {
    const num = AppMain.Invoke.Config.getRowAttr('bagMax', 'name', 'hero_bag_price', 'num') ?? 0;
    return { id: Currency.diamond, num };
  }

  _onBtnConfirmTouchEnd(): void {
    if (!checkCosts([this.price])) return;
    cardHelper.addHeroBag(() => {
      Event.emit(EventKeyEnum.updateData);
      this.close();
    });
  }
}
