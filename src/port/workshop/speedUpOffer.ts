/*
 * Shows how many speed-ups are left today and what the next one costs, and starts one when its
 * button is touched. It draws itself on start and again on each speed-up event, reading count,
 * limit and price anew. The purchase, with its checks and messages, is left to speedUpProduction,
 * and the card's layout stands below the class.
 */
import { ReminderProfessionType as Kind } from '../../data/reminders/ReminderProfessionType';
import { EventKeyEnum } from '../../foundation/EventKeyEnum';
import { Event } from '../../foundation/EventManager';
import { button, dots, redDot } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import { framed, picture, placed, text, whole, widget } from '../../foundation/layout/pieces';
import { Thor } from '../../foundation/ui/Thor';
import costCount from '../../home/prices/costCount';
import { speedUpProduction } from './production';
import { workshopHelper } from './workshopHelper';

/** Two hours of production at once, and what the next ones cost. Whoever shows it hears of a speed-up by `onDone`. */
export class speedUpOffer extends Thor {
  /**
   * Does nothing until the owner sets it, so the button also works where nobody waits for the
   * result.
   */
  onDone: () => void = () => {};

  override start(): void {
    Event.on(EventKeyEnum.workshopSpeedUp_update, this.updateUI, this);
    this.updateUI();
  }

  private get price() {
    // The price list holds one entry at most. It is empty when the cost table has no row for the
    // next speed-up or the row names no cost, and the price is then undefined.
    return workshopHelper.rules.quickenPrice(workshopHelper.station)[0];
  }

  updateUI(): void {
    const { _left, _price, _free } = this.$ui;
    const { num, quickenLimit } = workshopHelper.getWorkShopInfo();
    // The limit can fall below what was already used, for instance when a privilege ends: 5 used
    // of 4 shows `(0/4)` and not a negative number.
    _left.$Label.string = `(${Math.max(0, quickenLimit - num)}/${quickenLimit})`;
    const { price } = this;
    _price.active = Boolean(price);
    // No price does not yet mean free: past the end of the cost table there is none either. So
    // speed-ups must also be left, and with none left and no price both nodes are hidden.
    _free.active = !price && num < quickenLimit;
    if (price) _price.$costCount.setData({ ...price, colors: ['#FFFFFF', '#FF3131'] });
  }

  _onBtnFasterTouchEnd(): void {
    // `onDone` is looked up when the speed-up is done, so one set after the touch is still the one
    // called.
    speedUpProduction(() => this.onDone());
  }
}

const inside = { left: 20, right: 20 };

/**
 * The price at 120 and the free label at 125 share one strip, as `updateUI` shows at most one of
 * them.
 */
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
  placed('_price', costCount, { top: 120 }),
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

/**
 * Lets the type checker know the component by its name; it adds no code.
 */
declare module '../../engine/node/Component' {
  interface ComponentNames {
    speedUpOffer: speedUpOffer;
  }
}
