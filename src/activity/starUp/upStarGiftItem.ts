import { AppMain } from '../../foundation/AppMain';
import { relabel } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import { dressFrame } from '../../foundation/layout/pieces';
import { DataThor } from '../../foundation/ui/DataThor';
import { fillRows } from '../../foundation/widgets/fillRows';
import { priceText } from '../../shop/money';
import thing from './packThing.layout';
import type { StarGift } from './starGifts';

export interface HangingStar extends StarGift {
  /** In cents. */
  price: number;
  isReached: boolean;
  isClaimed: boolean;
  isBought: boolean;
  claim(): void;
  buy(): void;
}

/** A star of the mobile with its free gift, and the pack that can be bought with it. */
export class upStarGiftItem extends DataThor<HangingStar> {
  static override readonly className: string = 'upStarGiftItem';

  protected override show(gift: HangingStar): void {
    const { star, free, pack, price, isReached, isClaimed, isBought } = gift;
    const { $ui } = this;
    const isWaiting = isReached && !isClaimed;
    AppMain.Invoke.Loader.loadSpriteFrame(`ui/event/hangingStar${isReached ? 'Lit' : ''}`, $ui._star.$Sprite);
    $ui._labStar.$Label.string = String(star);
    $ui._labStar.$Label.color = isReached ? color.onAmber : color.dim;
    $ui._icon.$itemIconPrefab.setData(free[0]);
    $ui._mask.active = !isWaiting;
    $ui._gou.active = isClaimed;
    $ui._red.active = isWaiting;
    fillRows($ui._pack, thing, pack);
    $ui._pack.opacity = isReached && !isBought ? 255 : 130;
    $ui._btnBuy.active = !isBought;
    $ui._soldOut.active = isBought;
    dressFrame($ui._btnBuy, isReached ? 'ui/button' : 'ui/buttonOff');
    relabel($ui._btnBuy, ...priceText(price));
  }

  _onFreeTouchEnd(): void {
    this.data?.claim();
  }

  _onBtnBuyTouchEnd(): void {
    this.data?.buy();
  }
}
