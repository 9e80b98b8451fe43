/*
 * Previews the paid rewards of a pass and starts the payment. The Pass given as data supplies the
 * levels, the experience so far, the offer and the end time; show() turns them into two reward
 * lists, a countdown and a price. Buying only asks for the payment. The window closes when the
 * recharge event names this pass, or when the countdown runs out.
 */
import { addedUp } from '../../data/bag/addedUp';
import { AppMain } from '../../foundation/AppMain';
import { EventKeyEnum } from '../../foundation/EventKeyEnum';
import { Event } from '../../foundation/EventManager';
import { amberButton, list, popup } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import { screen, text } from '../../foundation/layout/pieces';
import { DataThor } from '../../foundation/ui/DataThor';
import { clockRow } from '../../foundation/widgets/Countdown';
import smallReward from '../../home/items/rewards/smallReward';
import { netPayHelper } from '../../net/pay/netPayHelper';
import { priceOf } from '../../net/pay/purchases';
import { priceText } from '../money';
import { expAfter, type PassLevel } from './ladder';
import type { Pass } from './Pass';

/** Tells what the paid rewards of a pass are before they are paid for: those that wait, and all of them. */
export class warOrderUnLockPrefab extends DataThor<Pass> {
  override start(): void {
    Event.on(EventKeyEnum.recharge_succ, this.onRecharge, this);
    AppMain.Invoke.AudioMgr.playSound('common_enter');
    super.start();
  }

  protected override show({ levels, record, unlockLevels, offer = '', payId, endTime }: Pass): void {
    // The experience as it would stand after the purchase, counted from 0 when the record holds
    // none yet.
    const exp = expAfter(levels, record.exp ?? 0, unlockLevels);
    // A level whose threshold is met exactly counts as reached: with 1000 experience, levels at
    // 500 and 1000 are in and one at 1500 is not.
    this.showRewards(
      '_atOnce',
      levels.filter(({ needed_exp }) => needed_exp <= exp),
    );
    // This list takes in the levels of the first one too, so the two overlap on purpose of the
    // view: what comes at once, and the total.
    this.showRewards('_all', levels);
    this.$ui._labOffer.$i18nLabel.init(offer);
    this.$ui._labTime.$Countdown.until(endTime, { done: () => this.close() });
    this.$ui._labPrice.$i18nLabel.init(...priceText(priceOf(payId)));
  }

  private showRewards(name: '_atOnce' | '_all', levels: PassLevel[]): void {
    // The rewards of the levels are joined into one list before addedUp sees them. Each item is
    // then copied, so the click flag isn't written onto the items that addedUp returned.
    const rewards = addedUp(levels.flatMap(({ reward_1 }) => reward_1)).map((item) => ({
      ...item,
      isClickShowInfo: true,
    }));
    this.$ui[name].$ScrollViewE.initScrollview(rewards, 'rewardItem');
  }

  _onBuyTouchEnd(): void {
    netPayHelper.pay(this.content.payId);
  }

  private onRecharge(payId: number): void {
    // The event also comes for other purchases; those leave the window open.
    if (payId === this.content.payId) this.close();
  }
}

const caption = { left: 0, width: 700, size: 19, weight: 600 } as const;
const rewards = { left: 0, right: 0, height: 88, horizontal: true, cell: smallReward };

export default screen(warOrderUnLockPrefab, [
  popup('4_WARORDER22', { width: 760, height: 480 }, [
    text('_labOffer', {
      left: 0,
      right: 0,
      top: 0,
      height: 50,
      size: 18,
      flow: 'fit',
      align: 'left',
      color: color.dim,
    }),
    text('now', { key: '4_WARORDER24', top: 60, ...caption, color: color.amber }),
    list('_atOnce', { top: 90, ...rewards, empty: 'shop_nothingYet' }),
    text('later', { key: '4_WARORDER25', top: 190, ...caption }),
    clockRow('time', { right: 0, top: 190, width: 340 }, '_labTime', {
      caption: text('left', { key: '4_WARORDER6', size: 18, color: color.dim }),
    }),
    list('_all', { top: 220, ...rewards }),
    amberButton('_buy', '4_WARORDER26', { bottom: 0, width: 320, height: 66, size: 23, second: '_labPrice' }),
  ]),
]);
