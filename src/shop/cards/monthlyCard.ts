/*
 * Shows one monthly card, sells it, renews it and claims its daily reward. The state comes from
 * userData by way of current(), which treats a card that has run out as no card at all. updateUI
 * redraws everything from that state: once at the start, on each change of the user data, and on a
 * timer, because a new day or the card's end arrives without an event. Purchases and claims go out
 * through netPayHelper, and no handler here redraws by itself. The layout at the end names the
 * nodes used through `$ui`.
 */
import { Currency } from '../../data/bag/itemKinds';
import { Reminder } from '../../data/reminders/Reminder';
import { ReminderProfessionType } from '../../data/reminders/ReminderProfessionType';
import { tween, tweens } from '../../engine/time/Tween';
import { AppMain } from '../../foundation/AppMain';
import { EventKeyEnum } from '../../foundation/EventKeyEnum';
import { Event } from '../../foundation/EventManager';
import { amberButton, button, redDot } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import { box, fill, framed, grid, has, picture, richText, row, text, widget } from '../../foundation/layout/pieces';
import { TimeTool } from '../../foundation/tools/TimeTool';
import { isComponentValid } from '../../foundation/ui/GameDecorator';
import { Thor } from '../../foundation/ui/Thor';
import { getItems } from '../../home/items/rewards/getItems';
import { rewards } from '../../home/items/rewards/rewardRow';
import { netPayHelper } from '../../net/pay/netPayHelper';
import { priceOf } from '../../net/pay/purchases';
import type { ItemEntry, MonthlyCard } from '../../net/protocol';
import { priceText } from '../money';

/**
 * Length of one month on the card; it must match the number of day boxes in the layout.
 */
const daysOnCard = 30;
const minute = 60;

/** A card that pays every day for a month. Its days are punched as they are claimed. */
export class monthlyCard extends Thor {
  /**
   * Has to be set before start runs, which monthlyCardPrefab does while placing the card.
   * Pictures, texts, table rows and the reminder are all chosen by it.
   */
  cardId: 1 | 2 = 1;

  /**
   * Whether the card was owned at the last drawing; showPhoto compares it with the present state
   * to notice a purchase.
   */
  private owned = false;

  override start(): void {
    Event.on(EventKeyEnum.change_userData, this.updateUI, this);
    // A day begins, or the card runs out.
    this.schedule(this.updateUI, minute);
    const { $ui, cardId } = this;
    AppMain.Invoke.Loader.loadSpriteFrame(`ui/shop/card${cardId}`, $ui._paper.$Sprite);
    $ui._labName.$i18nLabel.init(`shop_card_${cardId}`);
    $ui._labText.$i18nLabel.init(`shop_card_${cardId}_text`);
    // The name is put together from the id, so ReminderProfessionType needs a member for each
    // card, such as receiveMonthlyCard2.
    $ui._btnClaim.$Reminder.refreshReminder(ReminderProfessionType[`receiveMonthlyCard${cardId}`]);
    // Set before the first drawing, so that a card already owned shows its photo without the fade
    // meant for a new purchase.
    this.owned = Boolean(this.current());
    this.updateUI();
  }

  @isComponentValid
  updateUI(): void {
    // Without a card `today` is 0 and nothing counts as claimed, so the buy button shows and both
    // claim nodes stay hidden. With a card, either the claim button or the claimed label shows,
    // depending on whether today's number is in `recode`.
    const card = this.current();
    const today = card ? this.today(card) : 0;
    const isClaimed = card?.recode.includes(today) ?? false;
    const { $ui } = this;
    $ui._btnBuy.active = $ui._labEnds.active = $ui._labPhoto.active = !card;
    $ui._btnRenew.active = Boolean(card);
    $ui._btnClaim.active = Boolean(card) && !isClaimed;
    $ui._labClaimed.active = isClaimed;
    // One price serves both labels, as buying and renewing pay for the same payId.
    const price = priceText(priceOf(this.payId));
    $ui._labPrice.$i18nLabel.init(...price);
    $ui._labRenew.$i18nLabel.init(...price);
    // Days are counted from 0 but shown from 1: on day 0 the label gets 1.
    $ui._labToday.$i18nLabel.init('shop_day', [today + 1]);
    $ui._labDays.active = Boolean(card);
    if (card) $ui._labDays.$i18nLabel.init('3_monthlyCard4', [this.daysLeft(card)]);
    this.showDays(card, today);
    this.showGoods();
    this.showPhoto(Boolean(card));
  }

  /** A renewed card runs longer: these are the days of its present month. */
  private showDays(card: MonthlyCard | undefined, today: number): void {
    // Finds the first day of the present stretch of thirty. On day 34 it is floor(34 / 30) * 30 =
    // 30, so the boxes stand for days 30 to 59 and the fifth one is today.
    const first = Math.floor(today / daysOnCard) * daysOnCard;
    this.$ui._days.children.forEach((box, index) => {
      const day = first + index;
      const isClaimed = card?.recode.includes(day);
      // Being claimed comes first, so today's box turns from amber to ink once its reward is
      // taken. Without a card all boxes stay white and faint.
      box.$Sprite.color = isClaimed ? color.ink : card && day === today ? color.amber : '#ffffff';
      box.opacity = isClaimed ? 220 : card && day === today ? 255 : 50;
    });
  }

  private showGoods(): void {
    const { $ui } = this;
    const { Bag, Config, userData } = AppMain.Invoke;
    // A missing table row falls back to drop group 0.
    const atOnce = Bag.getRewardsByDropGroupId(Config.getRowAttr('monthlyCard', 'id', this.cardId, 'drop_buy') ?? 0);
    const daily = this.dailyRewards();
    $ui._atOnce.$rewardRow.setData(atOnce);
    $ui._daily.$rewardRow.setData(daily);
    // What a whole month brings: 300 at once and 100 a day make 300 + 30 * 100 = 3300.
    $ui._labSum.$i18nLabel.init('shop_cardSum', [diamondsIn(atOnce) + daysOnCard * diamondsIn(daily)]);
    const { vip } = userData.getVip();
    // The part of the daily diamonds owed to the VIP level: 120 at the player's level against 100
    // at level 0 gives 20. With no gain the label is hidden.
    const ofVip = diamondsIn(daily) - diamondsIn(this.dailyRewards(0));
    $ui._labVip.active = ofVip > 0;
    $ui._labVip.$i18nLabel.init('shop_cardVip', [vip, ofVip]);
  }

  /** The photo is taken when the card is bought. */
  private showPhoto(owned: boolean): void {
    const { Config, Loader, userData } = AppMain.Invoke;
    const { flag, gender } = userData.getUserInfo();
    // Uses the name of the player's avatar; without a flag or a name for it, a head by gender,
    // where a missing or zero gender counts as 1.
    const name = (flag && Config.getRowAttr('avatarConfig', 'id', flag, 'name')) || `head${gender || 1}`;
    const { _photo } = this.$ui;
    Loader.loadSpriteFrame(`ui/shop/photo_${owned ? name : 'nobody'}`, _photo.$Sprite);
    // Fades the photo in on the step from not owned to owned. A running fade is stopped first, so
    // that two never work on the same opacity.
    if (owned && !this.owned) {
      tweens.stop(_photo);
      tween(_photo).set({ opacity: 0 }).delay(0.1).to(0.3, { opacity: 255 }).start();
    }
    // Stored after the comparison above; stored earlier, it would hide the purchase and the fade
    // would never run.
    this.owned = owned;
  }

  /**
   * Judged by server time, not the device's clock. At the very moment of eTime the card already
   * counts as gone.
   */
  private current(): MonthlyCard | undefined {
    const { userData } = AppMain.Invoke;
    const card = userData.getCardDataInfo(this.cardId);
    return card && userData.getServerTime() < card.eTime ? card : undefined;
  }

  /** The first day is 0. */
  private today({ sTime }: MonthlyCard): number {
    // Rounded down, so a day counts from its start: a difference of 2.4 is day 2, the third one.
    return Math.floor(TimeTool.getDayDifferenceByRefresh(sTime, AppMain.Invoke.userData.getServerTime()));
  }

  private daysLeft({ eTime }: MonthlyCard): number {
    // Rounded up, so a day already begun still counts: 2.4 shows as 3.
    return Math.ceil(TimeTool.getDayDifferenceByRefresh(AppMain.Invoke.userData.getServerTime(), eTime));
  }

  /**
   * The default is read at each call, so it follows the player's present VIP level; showGoods
   * passes 0 to get the amount without VIP.
   */
  private dailyRewards(vip = AppMain.Invoke.userData.getVip().vip): ItemEntry[] {
    const { Bag, Config } = AppMain.Invoke;
    return Bag.getRewardsByDropGroupId(
      Config.getRowAttr('vip', 'id', vip, `monthly_card_${this.cardId}_extra_drop`) ?? 0,
    );
  }

  private get payId(): number {
    return AppMain.Invoke.Config.getRowAttr('monthlyCard', 'id', this.cardId, 'pay') ?? 0;
  }

  _onBtnBuyTouchEnd(): void {
    netPayHelper.pay(this.payId);
  }

  _onBtnRenewTouchEnd(): void {
    netPayHelper.pay(this.payId);
  }

  /**
   * The rewards are worked out at the tap, before the request, so the popup shows what was due
   * then even if the VIP level changes before the answer.
   */
  _onBtnClaimTouchEnd(): void {
    const getItemList = this.dailyRewards();
    netPayHelper.receiveMonthlyCardReward(this.cardId, () => getItems.show({ getItemList }));
  }
}

/**
 * Takes the first diamond entry and doesn't add up several; 0 when there is none.
 */
const diamondsIn = (items: ItemEntry[]) => items.find(({ id }) => id === Currency.diamond)?.num ?? 0;

const caption = { size: 17, weight: 600, color: color.dim } as const;
/**
 * _labVip spreads this and then sets its own color, which wins because it comes later.
 */
const note = { size: 16, color: color.dim };
/**
 * Fifteen boxes with their gaps take 15 * 15 + 14 * 6 = 309 of the grid's width of 312, and two
 * rows take 2 * 18 + 6 = 42 of its height of 44. Larger boxes or gaps would no longer fit two even
 * rows.
 */
const days = Array.from({ length: 30 }, () => fill('day', '#ffffff', { width: 15, height: 18 }));

export default widget(monthlyCard, 512, 640, [
  box('_card', { left: 0, top: 0, width: 524, height: 334, anchorY: 1 }, [
    picture('_paper', '', { left: 0, top: 0, width: 524, height: 334 }),
    picture('_photo', '', { left: 18, top: 100, width: 146, height: 180 }),
    text('_labPhoto', { key: 'shop_cardPhoto', left: 22, top: 242, width: 138, size: 17, bold: true, align: 'center' }),
    text('_labName', { left: 186, top: 92, width: 250, size: 34, bold: true, outline: 2 }),
    text('_labText', { left: 187, top: 136, width: 200, size: 18, outline: 2 }),
    text('_labDays', { left: 187, top: 214, width: 220, size: 22, bold: true, outline: 2 }),
    grid('_days', { left: 186, top: 252, width: 312, height: 44, gap: 6 }, days),
  ]),
  framed('offer', 'ui/panelBig', { left: 0, right: 0, bottom: 0, height: 302 }, [
    text('atOnce', { key: '3_monthlyCard2', left: 22, top: 14, width: 220, ...caption }),
    rewards('_atOnce', { left: 22, top: 42, width: 224, size: 68, gap: 6 }),
    fill('line', color.line, { left: 256, top: 18, width: 1, height: 92 }),
    text('daily', { key: '3_monthlyCard3', left: 274, top: 14, width: 220, ...caption }),
    rewards('_daily', { left: 274, top: 42, width: 224, size: 68, gap: 6 }),
    richText('_labSum', { left: 22, top: 132, size: 18, color: color.dim }),
    text('higher', { key: '8_vip_1', left: 274, top: 114, width: 216, ...note }),
    row('richer', { left: 274, top: 134, width: 216, height: 20, gap: 4 }, [
      text('reward', { key: '8_vip_2', ...note }),
      text('how', { key: '8_vip_3', ...note }),
    ]),
    text('_labVip', { left: 274, top: 154, width: 216, ...note, color: color.green }),
    fill('foot', color.line, { left: 22, right: 22, top: 180, height: 1 }),
    text('_labEnds', { key: 'shop_cardEnds', left: 22, bottom: 51, width: 258, size: 17, color: '#b9d3e0' }),
    button('_btnBuy', '2_10018', { right: 22, bottom: 28, width: 200, height: 66, second: '_labPrice' }),
    button('_btnRenew', '2_10020', { left: 22, bottom: 28, width: 180, height: 66, second: '_labRenew' }),
    amberButton(
      '_btnClaim',
      '2_10019',
      { right: 22, bottom: 28, width: 276, height: 66, size: 24, second: '_labToday', with: has(Reminder) },
      [redDot()],
    ),
    text('_labClaimed', {
      key: '3_monthlyCard5',
      right: 22,
      bottom: 48,
      width: 276,
      size: 20,
      align: 'center',
      color: color.dim,
    }),
  ]),
]);
