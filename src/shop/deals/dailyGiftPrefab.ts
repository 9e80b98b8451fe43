/*
 * Shows the day's deals as packs, and beside them a button for the deal that sells them jointly.
 * updateUI redraws from dailyGiftHelper at the start and again on change_userData, so paying and
 * claiming leave the view alone. offerOf states the terms of a deal for both the packs and the
 * payment question, and packOf adds what taking the pack does.
 */
import { sumBy } from 'es-toolkit';
import { ReminderProfessionType } from '../../data/reminders/ReminderProfessionType';
import { AppMain } from '../../foundation/AppMain';
import { EventKeyEnum } from '../../foundation/EventKeyEnum';
import { Event } from '../../foundation/EventManager';
import { i18nMgr } from '../../foundation/i18n/i18nMgr';
import { button } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import { screen, text, whole } from '../../foundation/layout/pieces';
import { TimeTool } from '../../foundation/tools/TimeTool';
import { isComponentValid } from '../../foundation/ui/GameDecorator';
import { Thor } from '../../foundation/ui/Thor';
import { getItems } from '../../home/items/rewards/getItems';
import { netPayHelper } from '../../net/pay/netPayHelper';
import { priceOf } from '../../net/pay/purchases';
import { priceText } from '../money';
import { askToPay } from '../packs/giftPacks';
import { type Pack, showPacks } from '../packs/Pack';
import { quaySide } from '../packs/quaySide';
import { type DailyDealRow, DealType, dailyGiftHelper } from './dailyGiftHelper';

/** The deals of the day, in the recharge screen and among the events. */
export class dailyGiftPrefab extends Thor {
  override start(): void {
    Event.on(EventKeyEnum.change_userData, this.updateUI, this);
    this.updateUI();
  }

  /** Among the events it keeps clear of their posters. */
  setActivityId(): void {
    // Later keys win in a spread, so `left` has to stand after `whole`.
    this.node.$Widget.place = { ...whole, left: 24 };
  }

  @isComponentValid
  updateUI(): void {
    const { $ui } = this;
    $ui._labLevelTime.$Countdown.until(TimeTool.getNextDayServerRefreshTime());
    // The joint deal has its own button and is kept out of the packs.
    const single = dailyGiftHelper.deals().filter((deal) => deal.type !== DealType.together);
    showPacks($ui._packs, single.map(packOf));
    const together = this.together;
    $ui._btnAll.active = !dailyGiftHelper.isTaken(together);
    $ui._labAll.$i18nLabel.init(...priceText(priceOf(together.pay)));
    // What the paid deals cost one by one, in cents, to set against the joint price: 600 and 1200
    // make 1800, which priceText turns into 18.
    const whole = sumBy(dailyGiftHelper.deals(DealType.paid), (deal) => priceOf(deal.pay));
    // The price is resolved to text first, because it goes into the outer label as a parameter.
    $ui._labWhole.$i18nLabel.init('shop_dealsWhole', [i18nMgr._getLabel(...priceText(whole))]);
  }

  _onBtnAllTouchEnd(): void {
    askToPay(this.together.pay, offerOf(this.together));
  }

  /**
   * Takes the first row of its type. Drawing and buying both read its `pay`, so there must be one.
   */
  private get together(): DailyDealRow {
    return dailyGiftHelper.deals(DealType.together)[0];
  }
}

/**
 * A deal can be taken once, hence 1 or 0 left. The price stays in cents; priceText divides it for
 * display.
 */
const offerOf = (deal: DailyDealRow) => ({
  name: deal.name,
  step: Number(deal.packImg),
  contents: AppMain.Invoke.Bag.getRewardsByDropGroupId(deal.reward),
  price: priceOf(deal.pay),
  left: dailyGiftHelper.isTaken(deal) ? 0 : 1,
});

function packOf(deal: DailyDealRow): Pack {
  const pack = { id: deal.id, isDeal: true, ...offerOf(deal) };
  // A price of 0 is falsy, so a free deal passes this line and is claimed instead of paid; the red
  // dot is set for free deals alone.
  if (pack.price) return { ...pack, take: () => netPayHelper.pay(deal.pay) };
  const claim = () => dailyGiftHelper.receiveDailyDeal(deal.id, (getItemList) => getItems.show({ getItemList }));
  return { ...pack, dot: { type: ReminderProfessionType.dailyDealRed }, take: claim };
}

export default screen(dailyGiftPrefab, [
  ...quaySide('recharge_deals', 'shop_line_deals', '4_activity11'),
  button('_btnAll', '8_dailyGift_3', { right: 16, top: 62, width: 250, height: 64, second: '_labWhole' }, [
    text('_labAll', { right: 14, centerY: 8, width: 70, size: 22, bold: true, color: color.amber }),
  ]),
]);
