import { ReminderProfessionType as Kind } from '../../data/reminders/ReminderProfessionType';
import { Button } from '../../engine/ui/Button';
import { AppMain } from '../../foundation/AppMain';
import { EventKeyEnum } from '../../foundation/EventKeyEnum';
import { Event } from '../../foundation/EventManager';
import { button, dots, redDot } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import { framed, has, picture, row, text, whole, widget } from '../../foundation/layout/pieces';
import { Thor } from '../../foundation/ui/Thor';
import { itemInfoPrefab } from '../../home/items/info/itemInfoPrefab';
import { speedUpProduction } from './production';
import { workshopHelper } from './workshopHelper';

const short = '#ff3131';

/** Two hours of production at once, and what the next ones cost. Whoever shows it hears of a speed-up by `onDone`. */
export class speedUpOffer extends Thor {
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
    _priceCount.$Label.string = price.num;
    _priceCount.$Label.color = !Bag.covers(price) ? short : color.text;
  }

  _onPriceTouchEnd(): void {
    // A new day's first one is free, whatever still shows.
    if (this.price) itemInfoPrefab.show({ id: this.price.id });
  }

  _onBtnFasterTouchEnd(): void {
    speedUpProduction(() => this.onDone());
  }
}

const inside = { left: 20, right: 20 };

export default widget(speedUpOffer, 332, 236, [
  framed('ground', 'ui/panel', whole),
  picture('sign', 'ui/icon/speed', { left: 20, top: 20, width: 30, height: 30, color: color.cyan }),
  text('name', { key: '3_workShop5', size: 23, bold: true, left: 62, width: 150, top: 19 }),
  text('_left', { size: 20, weight: 600, color: color.dim, right: 20, width: 90, top: 21, align: 'right' }),
  text('about', {
    key: '5_workShop4',
    size: 18,
    color: '#b9d3e0',
    ...inside,
    top: 64,
    height: 50,
    flow: 'fit',
    valign: 'top',
  }),
  row('_price', { ...inside, top: 118, height: 40, gap: 8, justify: 'center', with: has(Button) }, [
    picture('_priceIcon', '', { width: 34, height: 34 }),
    text('_priceCount', { size: 22, weight: 600 }),
  ]),
  text('_free', {
    key: '8_dailyGift_1',
    size: 21,
    weight: 600,
    color: color.amber,
    ...inside,
    top: 125,
    align: 'center',
  }),
  button(
    '_btnFaster',
    '3_workShop5',
    {
      ...inside,
      bottom: 18,
      height: 52,
      size: 22,
      with: dots(Kind.WorkshopFreeSpeedUp),
    },
    [redDot({ right: -4, top: -6 })],
  ),
]);

declare module '../../engine/node/Component' {
  interface ComponentNames {
    speedUpOffer: speedUpOffer;
  }
}
