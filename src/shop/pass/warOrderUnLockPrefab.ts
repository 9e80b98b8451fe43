import { addedUp } from '../../data/addedUp';
import { AppMain } from '../../foundation/AppMain';
import { EventKeyEnum } from '../../foundation/EventKeyEnum';
import { Event } from '../../foundation/EventManager';
import { DataThor } from '../../foundation/ui/DataThor';
import { netPayHelper } from '../../net/netPayHelper';
import { priceOf } from '../../net/purchases';
import { priceText } from '../money';
import { expAfter, type PassLevel } from './ladder';
import type { Pass } from './Pass';

/** Tells what the paid rewards of a pass are before they are paid for: those that wait, and all of them. */
export class warOrderUnLockPrefab extends DataThor<Pass> {
  static override readonly className: string = 'warOrderUnLockPrefab';

  override start(): void {
    Event.on(EventKeyEnum.recharge_succ, this.onRecharge, this);
    AppMain.Invoke.AudioMgr.playSound('common_enter');
    super.start();
  }

  protected override show({ levels, record, unlockLevels, offer = '', payId }: Pass): void {
    const exp = expAfter(levels, record.exp ?? 0, unlockLevels);
    this.showRewards(
      '_atOnce',
      levels.filter(({ needed_exp }) => needed_exp <= exp),
    );
    this.showRewards('_all', levels);
    this.$ui._labOffer.$i18nLabel.init(offer);
    this.$ui._labPrice.$i18nLabel.init(...priceText(priceOf(payId)));
  }

  private showRewards(name: '_atOnce' | '_all', levels: PassLevel[]): void {
    const rewards = addedUp(levels.flatMap(({ reward_1 }) => reward_1)).map((item) => ({
      ...item,
      isClickShowInfo: true,
    }));
    this.$ui[name].$ScrollViewE.initScrollview(rewards, 'rewardItem');
  }

  _onBuyTouchEnd(): void {
    netPayHelper.pay(this.data!.payId);
  }

  private onRecharge(payId: number): void {
    if (payId === this.data!.payId) this.close();
  }
}
