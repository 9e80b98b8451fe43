/*
 * Runs the page of one tier: the unit on show, how much was paid, the reward rows and one button
 * that either claims or leads to the recharge screen. start draws the unit once, and updateUI
 * redraws the rest on change_fristRechargeData, which firstPayHelper emits when the claims or the
 * paid total change. What is due is asked of firstPayHelper both for drawing and on a tap.
 */
import { AppMain } from '../../foundation/AppMain';
import { EventKeyEnum } from '../../foundation/EventKeyEnum';
import { Event } from '../../foundation/EventManager';
import { lightAmber, relabel, showDot } from '../../foundation/layout/controls';
import { isComponentValid } from '../../foundation/ui/GameDecorator';
import { Thor } from '../../foundation/ui/Thor';
import { fillRows } from '../../foundation/widgets/lists/fillRows';
import { getItems } from '../../home/items/rewards/getItems';
import { thingPicture } from '../../home/items/thingPicture';
import { viewUnit } from '../../units/handbook/openUnitPage';
import { RechargeTab, rechargePrefab } from '../openShop';
import { firstPayHelper } from './firstPayHelper';
import cell, { type FirstPayCellData } from './firstPayItem';

/**
 * Captions for the second tier, by the place of the reward.
 */
const days = ['8_firstRecharge_9', '8_firstRecharge_10', '8_firstRecharge_11'];

/** One tier of the first top-ups. */
export class firstPay_node extends Thor {
  /**
   * Serves as the id for claims and, less one, as the position in the table.
   */
  tierId: 1 | 2 = 1;

  override start(): void {
    Event.on(EventKeyEnum.change_fristRechargeData, this.updateUI, this);
    const unit = this.tier.hero;
    const { Card, Config, Loader } = AppMain.Invoke;
    Loader.loadSpriteFrame(thingPicture(unit), this.$ui._unit.$Sprite);
    this.$ui._labUnit.$i18nLabel.init(Config.getRowAttr('hero', 'id', unit, 'name') ?? '');
    this.$ui._stars.$starsPrefab.setStar(Card.GetStarById(unit));
    this.updateUI();
  }

  @isComponentValid
  updateUI(): void {
    const paid = AppMain.Invoke.userData.getUserInfo().payTotalAmount ?? 0;
    const needed = this.tier.pay;
    const { _str1, _btn } = this.$ui;
    const isReached = paid >= needed;
    // Both amounts are in cents: 300 paid of 600 reads 3/6.
    const amounts = `<color=#ff3131>${paid / 100}</c><color=#BEDE4E>/${needed / 100}</c>`;
    _str1.$i18nLabel.init(isReached ? '8_firstRecharge_3' : '8_firstRecharge_2', [amounts]);
    const isDue = firstPayHelper.due(this.tier).length > 0;
    // Below the amount the button leads to the top-up, then it claims, and with nothing due it
    // goes unlit and does nothing on a tap. _onBtnTouchEnd must keep to the same cases.
    relabel(_btn, !isReached ? '8_firstRecharge_4' : isDue ? '8_firstRecharge_5' : '8_firstRecharge_1');
    lightAmber(_btn, isDue || !isReached);
    showDot(_btn, isDue);
    fillRows(this.$ui._cells, cell, this.rewards());
  }

  private rewards(): FirstPayCellData[] {
    const claimed = firstPayHelper.claimed(this.tierId);
    // The order matters: claimed places count from the start of `drop`, so the mail entries have
    // to come after it.
    const entries = [...this.tier.drop, ...this.tier.maildrop];
    const span = this.tier.day;
    return entries.map((drop, index) => {
      // In the first tier the entry at place 0 comes directly and any later one is marked as mail,
      // with the tier's `day` in its text. The second tier has no mail rows; its captions go by
      // day, and from the third place on the last one is repeated: place 3 gives min(3, 2) = 2.
      const isMail = this.tierId === 1 && index > 0;
      const text: FirstPayCellData['text'] = isMail
        ? ['7_activity33', span]
        : [this.tierId === 1 ? '8_firstRecharge_7' : days[Math.min(index, days.length - 1)]];
      return { drop, type: claimed.includes(index), text, isMail };
    });
  }

  /**
   * After a claim the helper emits firstPay_close if neither tier has anything due, and that
   * closes the whole popup.
   */
  _onBtnTouchEnd(): void {
    if (firstPayHelper.due(this.tier).length) {
      firstPayHelper.receiveFristCharge(this.tierId, (getItemList) => getItems.show({ getItemList }));
    } else if ((AppMain.Invoke.userData.getUserInfo().payTotalAmount ?? 0) < this.tier.pay) {
      rechargePrefab.show(RechargeTab.packs);
    }
  }

  _onBtnLookTouchEnd(): void {
    viewUnit(this.tier.hero);
  }

  /**
   * Rows are taken by position, so tier 1 must be the first row and tier 2 the second.
   */
  private get tier() {
    return firstPayHelper.tiers()[this.tierId - 1];
  }
}
