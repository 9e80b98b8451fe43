import { range } from 'es-toolkit';
import { AppMain } from '../../foundation/AppMain';
import { relabel } from '../../foundation/layout/controls';
import { day } from '../../foundation/tools/Calendar';
import { netPayHelper } from '../../net/netPayHelper';
import { ActivityPanel } from '../ActivityPanel';
import { openWeekGiftHelper } from './openWeekGiftHelper';

/** Seven letters in their pigeonholes: one comes at once, the others day by day. */
export class openWeekGift extends ActivityPanel {
  static override readonly className: string = 'openWeekGift';

  private get offer() {
    return AppMain.Invoke.Config.get('openWeekGift')!.getRow(0);
  }

  protected override show(): void {
    const { offer } = this;
    const days = offer.getValFromColName('days');
    const reward = offer.getValFromColName('reward');
    const isBought = openWeekGiftHelper.isBought();
    const { _all, _first, _btnBuy, _bought, _timeEnd } = this.$ui;
    _all.$rewardRow.setData(reward.map(({ id, num }) => ({ id, num: num * days })));
    _first.$rewardRow.setData(reward);
    _btnBuy.active = !isBought;
    _bought.active = isBought;
    const price = AppMain.Invoke.Config.getRowAttr('pay', 'id', offer.getValFromColName('pay'), 'price') ?? 0;
    relabel(_btnBuy, '3_commonMoney', [price / 100]);
    _timeEnd.$Countdown.until(openWeekGiftHelper.endTime());
    this.showLetters(days, isBought);
  }

  /** Those that have come are open. */
  private showLetters(days: number, isBought: boolean): void {
    const left = (openWeekGiftHelper.endTime() - AppMain.Invoke.userData.getServerTime()) / day;
    const come = isBought ? days - Math.ceil(left) + 1 : 0;
    for (const index of range(days)) {
      const letter = this.$ui[`_letter${index + 1}`];
      AppMain.Invoke.Loader.loadSpriteFrame(`ui/event/letter${index < come ? 'Open' : ''}`, letter.$Sprite);
    }
  }

  _onBtnBuyTouchEnd(): void {
    netPayHelper.pay(this.offer.getValFromColName('pay'));
  }
}
