/*
 * Fills a diamond card and sends its payment. The amount comes from the drop group of the card's
 * own row, while the extra and the mark for a first purchase come from the `rechargeShop` table,
 * found by the entry's id.
 */
import { AppMain } from '../../foundation/AppMain';
import { logger } from '../../foundation/tools/logger';
import { netPayHelper } from '../../net/netPayHelper';
import type { RechargeGiftEntry } from '../../net/rechargeGifts';
import { OfferItem } from './OfferItem';

/** `firstTimes` of diamonds whose first purchase counts twice. */
const double = 2;

/** Diamonds for money, as often as the player likes. */
export class rechargeShopItem extends OfferItem {
  static override readonly className: string = 'rechargeShopItem';

  protected override show(entry: RechargeGiftEntry): void {
    super.show(entry);
    const { _labDiamond, _labDiamondAdd, _imgFirst } = this.$ui;
    const [diamonds] = AppMain.Invoke.Bag.getRewardsByDropGroupId(this.row.getValFromColName('drop'));
    // A drop group without rewards shows 0.
    _labDiamond.$i18nLabel.init('3_rechargeGift3', [diamonds?.num ?? 0]);
    const pack = AppMain.Invoke.Config.get('rechargeShop')?.getRowFromColName('id', entry.id);
    const extra = pack?.getValFromColName('extra');
    _labDiamondAdd.active = Boolean(extra);
    if (extra) _labDiamondAdd.$i18nLabel.init('3_rechargeGift4', [extra]);
    // The mark needs both a first purchase under `payId` and a `firstTimes` of 2, so a missing row
    // hides it.
    _imgFirst.active = netPayHelper.isFirstBuy(this.payId) && pack?.getValFromColName('firstTimes') === double;
  }

  _onTouchEnd(): void {
    if (!this.data) return;
    logger.log('diamonds', this.data.id);
    netPayHelper.pay(this.payId);
  }
}
