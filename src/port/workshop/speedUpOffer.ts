import { game } from '../../engine/Game';
import { AppMain } from '../../foundation/AppMain';
import { EventKeyEnum } from '../../foundation/EventKeyEnum';
import { Event } from '../../foundation/EventManager';
import { color } from '../../foundation/layout/look';
import { Thor } from '../../foundation/ui/Thor';
import { itemInfoPrefab } from '../../home/items/itemInfoPrefab';
import { speedUpProduction } from './production';
import { workshopHelper } from './workshopHelper';

const short = '#ff3131';

/** Two hours of production at once, and what the next ones cost. Whoever shows it hears of a speed-up by `onDone`. */
export class speedUpOffer extends Thor {
  static override readonly className: string = 'speedUpOffer';

  onDone: () => void = () => {};

  override start(): void {
    Event.on(EventKeyEnum.workshopSpeedUp_update, this.updateUI, this);
    Event.on(EventKeyEnum.change_bag_propertyList, this.updateUI, this);
    this.updateUI();
  }

  private get price() {
    return workshopHelper.rules.quickenPrice(workshopHelper.station)[0];
  }

  updateUI(): void {
    const { _left, _price, _priceIcon, _priceCount, _free } = this.$ui;
    const { num, quickenLimit } = workshopHelper.getWorkShopInfo();
    _left.$Label.string = `(${Math.max(0, quickenLimit - num)}/${quickenLimit})`;
    const { price } = this;
    _price.active = Boolean(price);
    _free.active = !price && num < quickenLimit;
    if (!price) return;
    const { Bag, Loader } = AppMain.Invoke;
    Loader.loadSpriteFrame(Bag.smallPicture(price.id), _priceIcon.$Sprite);
    _priceCount.$Label.string = String(price.num);
    _priceCount.$Label.color = !Bag.covers(price) ? short : color.text;
  }

  _onPriceTouchEnd(): void {
    // A new day's first one is free, whatever still shows.
    if (this.price) itemInfoPrefab.show({ id: this.price.id, idAlias: '' });
  }

  _onBtnFasterTouchEnd(): void {
    speedUpProduction(() => {
      if (!this.isValid) return;
      // The next one costs more: nobody means it with a second tap in haste.
      game.touch.rest(this.node);
      this.onDone();
    });
  }
}

declare module '../../engine/node/Component' {
  interface ComponentNames {
    speedUpOffer: speedUpOffer;
  }
}
