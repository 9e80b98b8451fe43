/*
 * Draws a gift pack and starts its purchase. show() lets OfferItem find the row, works out the
 * purchases left, and from that sets the cover, the gray look and the contents. A tap on a pack
 * with a price opens a confirming popup, while a free one goes straight to netPayHelper. The
 * contents come in one by one and are kept as long as the drop group stays the same.
 */
import { clamp } from 'es-toolkit';
import { Reminder } from '../../data/Reminder';
import { ReminderProfessionType } from '../../data/ReminderProfessionType';
import { AppMain } from '../../foundation/AppMain';
import { GrayTool } from '../../foundation/tools/GrayTool';
import { logger } from '../../foundation/tools/logger';
import { netPayHelper } from '../../net/netPayHelper';
import type { ItemEntry } from '../../net/protocol';
import { payRow } from '../../net/purchases';
import type { RechargeGiftEntry } from '../../net/rechargeGifts';
import type { giftReward } from './giftReward';
import createReward, { rewardHolder } from './giftReward.layout';
import { OfferItem } from './OfferItem';
import type { GiftBuyData, rechargeGiftBuy } from './rechargeGiftBuy';

const buyPopup = 'mainScene/prefabs/rechargePrefab/rechargeGift/rechargeGiftBuy';
/**
 * Seconds between two rewards: the first appears after about 0.1, the third after 0.3.
 */
const beat = 0.1;

/** A gift pack: what is in it, and how often it can still be bought. */
export class rechargeGiftItem extends OfferItem {
  static override readonly className: string = 'rechargeGiftItem';

  /** Purchases left, as last drawn. */
  levelBuy = 0;

  /**
   * The drop group whose things now stand in the row, or 0 before the first.
   */
  private shownDrop = 0;

  protected override show(entry: RechargeGiftEntry): void {
    // Must come first: it sets the row that limit, name and payId are read from.
    super.show(entry);
    const { _labName, _labLeft, _imgNew, _imgNullBg, _labGone, _icon, _contents } = this.$ui;
    const limit = this.row.getValFromColName('limit_buy');
    // Kept between 0 and the limit: 3 allowed and 1 bought leaves 2, and 5 bought still leaves 0.
    this.levelBuy = clamp(limit - netPayHelper.getBuyNum(this.payId), 0, limit);
    _labLeft.$i18nLabel.init('3_rechargeGift2', [this.levelBuy]);
    _labName.$i18nLabel.init(this.row.getValFromColName('name'));
    _labGone.$i18nLabel.init(this.price ? '3_rechargeGift5' : '1_handbook_100021');
    _imgNew.active = entry.bNew;
    _imgNullBg.active = this.isSoldOut;
    this.showContents();
    // Runs on each drawing, also when showContents() kept its icons, so that a pack that has just
    // sold out turns gray.
    for (const part of [_icon, _contents]) GrayTool.grayNode(part, this.isSoldOut);
    const kind = ReminderProfessionType[entry.tableName as keyof typeof ReminderProfessionType];
    this.getComponent(Reminder)!.refreshReminder(kind, entry.id);
  }

  _onTouchEnd(): void {
    if (!this.data || this.isSoldOut) return;
    const { payId, price } = this;
    logger.log('gift pack', this.data.id);
    // Without a price there is nothing to confirm, so the popup is skipped.
    if (!price) return netPayHelper.pay(payId);
    const offer: GiftBuyData = {
      payId,
      name: this.row.getValFromColName('name'),
      packImg: this.row.getValFromColName('packImg'),
      price,
      levelNum: this.levelBuy,
      itemList: this.contents,
      addVipExp: payRow(payId)?.getValFromColName('vipExp')?.[0]?.num ?? 0,
    };
    // The popup loads later, so the offer is gathered beforehand and doesn't change if this card
    // gets another pack meanwhile.
    AppMain.Invoke.Loader.loadPrefab(buyPopup, 'Canvas', (node) => {
      node.getComponent<rechargeGiftBuy>('rechargeGiftBuy')?.setData(offer);
    });
  }

  private get isSoldOut(): boolean {
    return this.levelBuy === 0;
  }

  private get contents(): ItemEntry[] {
    return AppMain.Invoke.Bag.getRewardsByDropGroupId(this.row.getValFromColName('drop'));
  }

  /** One thing after the other, so that a whole list of packs isn't made in a single frame. */
  private showContents(): void {
    const drop = this.row.getValFromColName('drop');
    // A redraw after a purchase or an event usually has the same drop group; its icons stay and
    // don't come in again.
    if (drop === this.shownDrop) return;
    this.shownDrop = drop;
    const { _contents } = this.$ui;
    _contents.destroyAllChildren();
    this.contents.forEach((reward, index) => {
      // The empty holders are added at once, so the row has its full width and order before the
      // icons arrive.
      const holder = rewardHolder();
      _contents.addChild(holder);
      this.scheduleOnce(
        () => {
          // Another drop group may have cleared the row since this was scheduled; its holder is
          // gone then.
          if (!holder.isValid) return;
          const icon = createReward();
          holder.addChild(icon);
          icon.getComponent<giftReward>('giftReward')!.setData(reward);
          // This icon wasn't there when show() grayed the row, so it is grayed here, by the state
          // of this moment.
          GrayTool.grayNode(icon, this.isSoldOut);
        },
        beat * (index + 1),
      );
    });
  }
}
