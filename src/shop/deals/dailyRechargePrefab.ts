/*
 * Offers a daily reward that is unlocked by topping up. The state comes from the player's
 * dailyRechargeMap under the id of the table row: no entry means not yet reached, a falsy entry
 * means ready to claim, a truthy one claimed. start fills in what stays fixed, while updateUI
 * redraws the rest on each change_userData, so the claim handler need not touch the buttons.
 */
import { AppMain } from '../../foundation/AppMain';
import { EventKeyEnum } from '../../foundation/EventKeyEnum';
import { Event } from '../../foundation/EventManager';
import { i18nMgr } from '../../foundation/i18n/i18nMgr';
import { amberButton, button, popup, redDot } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import { picture, screen, text } from '../../foundation/layout/pieces';
import { AlertBase } from '../../foundation/ui/AlertBase';
import { isComponentValid } from '../../foundation/ui/GameDecorator';
import { getItems } from '../../home/items/rewards/getItems';
import { rewards } from '../../home/items/rewards/rewardRow';
import { requestOnce } from '../../net/requestOnce';
import { priceText } from '../money';
import { RechargeTab, rechargePrefab } from '../openShop';

/**
 * The delay given to scheduleOnce before the popup closes behind the recharge screen.
 */
const closeAfter = 2;

/** One reward a day, for whoever has paid a little on it. */
export class dailyRechargePrefab extends AlertBase {
  override start(): void {
    this.onStart();
    AppMain.Invoke.AudioMgr.playSound('common_enter');
    Event.on(EventKeyEnum.change_userData, this.updateUI, this);
    const drop = this.row.drop;
    // The rewards come from the table and not from user data, so they are set once here and not in
    // updateUI.
    this.$ui._rewards.$rewardRow.setData(AppMain.Invoke.Bag.getRewardsByDropGroupId(drop));
    this.updateUI();
  }

  @isComponentValid
  updateUI(): void {
    const { dailyRechargeMap, payEveryDayAmount = 0 } = AppMain.Invoke.userData.getUserInfo();
    // The map itself may be missing; that counts like a missing entry.
    const claim = dailyRechargeMap?.[this.row.id];
    const { _text, _btn_recharg, _btn_linqu, _ylq } = this.$ui;
    // Exactly one of the three is active. With undefined it is the top-up button, with 0 or false
    // the claim button, with 1 or true the claimed mark.
    _btn_recharg.active = claim === undefined;
    _btn_linqu.active = claim !== undefined && !claim;
    _ylq.active = Boolean(claim);
    // Held at 0 so that paying more than needed shows no negative rest: 600 needed and 100 paid
    // leave 500 cents, shown as 5.
    const left = Math.max(0, this.row.pay - payEveryDayAmount);
    if (claim === undefined) _text.$i18nLabel.init('shop_dayTopUp_left', [i18nMgr._getLabel(...priceText(left))]);
    else _text.$i18nLabel.init('shop_dayTopUp_reached');
  }

  _onBtn_linquTouchEnd(): void {
    const id = this.row.id;
    requestOnce('game.userHandler.receiveDailyRecharge', { id }, ({ rewards }) => {
      getItems.show({ getItemList: rewards });
    });
  }

  /**
   * Opens the deals tab first and closes this popup later, not in the same step.
   */
  _onBtn_rechargTouchEnd(): void {
    rechargePrefab.show(RechargeTab.deals);
    this.scheduleOnce(() => this.close(), closeAfter);
  }

  /**
   * Only the first row of the table is used, and its id is also the key into dailyRechargeMap.
   */
  private get row() {
    return AppMain.Invoke.Config.get('DailyRecharge')!.getRow(0);
  }
}

/** Beside the cup. */
const right = { left: 214, right: 0 };
/**
 * The two buttons overlap here by design of the states in updateUI, which never shows both.
 */
const foot = { ...right, bottom: 0, height: 58 };

export default screen(dailyRechargePrefab, [
  popup('ui_dailyTopUp', { width: 700, height: 340 }, [
    picture('coffee', 'ui/shop/coffee', { left: 0, centerY: 0, width: 196, height: 196 }),
    text('line', { key: 'shop_dayTopUp', ...right, top: 2, size: 18, color: color.dim }),
    rewards('_rewards', { ...right, top: 38, size: 92, gap: 16 }),
    text('_text', { ...right, top: 150, size: 22, weight: 600 }),
    button('_btn_recharg', '8_firstRecharge_4', foot),
    amberButton('_btn_linqu', '8_firstRecharge_5', foot, [redDot({ active: true })]),
    text('_ylq', { key: '8_firstRecharge_1', ...right, bottom: 14, size: 24, bold: true, color: color.green }),
  ]),
]);
