/*
 * Shows one entry of the diamond shop and starts its payment when tapped. The entry gives only an
 * id; amounts, picture and payment come from the `rechargeShop` row with that id. The price and
 * the first-purchase check both go by `payId`, which is read from the config on each use.
 */
import { Button } from '../../engine/ui/Button';
import { AppMain } from '../../foundation/AppMain';
import { color } from '../../foundation/layout/look';
import { fill, framed, has, picture, text, whole, widget } from '../../foundation/layout/pieces';
import { logger } from '../../foundation/tools/logger';
import { DataThor } from '../../foundation/ui/DataThor';
import { netPayHelper } from '../../net/pay/netPayHelper';
import { priceOf } from '../../net/pay/purchases';
import type { RechargeGiftEntry } from '../../net/pay/rechargeGifts';
import { priceText } from '../money';
import { diamondsForOne } from './Pack';

/** `firstTimes` of diamonds whose first purchase counts twice. */
const double = 2;
/** What the columns of the jars need, from the smallest on. */
export const jarWidths = [112, 138, 160, 182, 210, 240];

/** Diamonds for money, as often as the player likes: sold by the jar. */
export class rechargeShopItem extends DataThor<RechargeGiftEntry> {
  protected override show({ id }: RechargeGiftEntry): void {
    const { $ui } = this;
    // The row is taken for granted: an id that isn't in `rechargeShop` would fail at the first use
    // of `pack`.
    const pack = AppMain.Invoke.Config.get('rechargeShop')!.getRowFromColName('id', id)!;
    const contents = AppMain.Invoke.Bag.getRewardsByDropGroupId(pack.drop);
    const price = priceOf(this.payId);
    // Both must hold: the player hasn't made this purchase yet, and the row grants the doubling.
    const isDoubled = netPayHelper.isFirstBuy(this.payId) && pack.firstTimes === double;
    // With packImg 3 this gives `ui/shop/jar3`, or `ui/shop/jar3Gold` while doubled.
    const jar = `ui/shop/jar${pack.packImg}${isDoubled ? 'Gold' : ''}`;
    AppMain.Invoke.Loader.loadSpriteFrame(jar, $ui._icon.$Sprite);
    // Only the first reward is counted here; an empty drop shows 0.
    $ui._labDiamond.$i18nLabel.init('3_rechargeGift3', [contents[0]?.num ?? 0]);
    $ui._labDiamondAdd.active = Boolean(pack.extra);
    $ui._labDiamondAdd.$i18nLabel.init('3_rechargeGift4', [pack.extra]);
    $ui._labFirst.$Label.color = isDoubled ? color.amber : color.dim;
    if (isDoubled) $ui._labFirst.$i18nLabel.init('recharge_firstDouble');
    else {
      // The worth includes the extra: 600 diamonds with 60 extra are reckoned as 660 for the
      // price. The items are copied, so the rewards from the Bag keep their own numbers.
      const all = contents.map((item) => ({ ...item, num: item.num + pack.extra }));
      $ui._labFirst.$i18nLabel.init('shop_worth', [diamondsForOne({ contents: all, price })]);
    }
    $ui._labPrice.$i18nLabel.init(...priceText(price));
  }

  _onTouchEnd(): void {
    // A tap before the first data does nothing.
    if (!this.data) return;
    logger.log('diamonds', this.data.id);
    netPayHelper.pay(this.payId);
  }

  /**
   * Falls back to 0 when the config yields no payment for the entry.
   */
  private get payId(): number {
    return AppMain.Invoke.Config.getRowAttr('rechargeShop', 'id', this.content.id, 'pay') ?? 0;
  }
}

const edge = { left: 6, right: 6, align: 'center' as const };

export default widget(
  rechargeShopItem,
  160,
  590,
  [
    // It runs on from one jar to the next.
    fill('board', '#5b7790', { left: -8, right: -8, bottom: 208, height: 20 }),
    fill('edge', '#101c28', { left: -8, right: -8, bottom: 198, height: 10 }),
    picture('_icon', '', { bottom: 206, natural: true }),
    framed('label', 'ui/panelBig', { left: 0, right: 0, bottom: 0, height: 198 }, [
      text('_labDiamond', { ...edge, top: 16, size: 24, bold: true }),
      text('_labDiamondAdd', { ...edge, top: 52, size: 17, weight: 600, color: color.green }),
      text('_labFirst', { ...edge, top: 82, size: 17, weight: 600, color: color.amber }),
      framed('price', 'ui/button', { left: 10, right: 10, bottom: 14, height: 58 }, [
        text('_labPrice', { ...edge, size: 22, bold: true, color: color.amber }),
      ]),
    ]),
  ],
  { ...whole, with: has(Button) },
);
