/*
 * Draws one star with its free gift and its pack from flags that the panel has worked out.
 * Reaching the star lights it and puts the pack on sale; claiming and buying are tracked apart, so
 * either can be done without the other. Taps go back to the panel through claim and buy, which
 * decide what happens.
 */
import { Button } from '../../engine/ui/Button';
import { AppMain } from '../../foundation/AppMain';
import { button, relabel } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import {
  box,
  column,
  dressFrame,
  fill,
  framed,
  has,
  picture,
  placed,
  text,
  widget,
} from '../../foundation/layout/pieces';
import { DataThor } from '../../foundation/ui/DataThor';
import { fillRows } from '../../foundation/widgets/lists/fillRows';
import itemIconPrefab from '../../home/items/itemIconPrefab';
import { priceText } from '../../shop/money';
import thing, { type PackThing } from './packThing';
import type { StarGift } from './starGifts';

export interface HangingStar extends StarGift {
  /** In cents. */
  price: number;
  isReached: boolean;
  isClaimed: boolean;
  isBought: boolean;
  /**
   * Runs on a tap in any state, so the callback itself has to tell a waiting gift from one that is
   * ahead or claimed.
   */
  claim(): void;
  buy(): void;
}

/** A star of the mobile with its free gift, and the pack that can be bought with it. */
export class upStarGiftItem extends DataThor<HangingStar> {
  protected override show(gift: HangingStar): void {
    const { star, free, pack, price, isReached, isClaimed, isBought } = gift;
    const { $ui } = this;
    // Drives both the shade and the red dot: a gift is shaded before its star is reached and again
    // once claimed, when the check mark joins the shade.
    const isWaiting = isReached && !isClaimed;
    AppMain.Invoke.Loader.loadSpriteFrame(`ui/event/hangingStar${isReached ? 'Lit' : ''}`, $ui._star.$Sprite);
    $ui._labStar.$i18nLabel.init('8_upStarGift_1', [star]);
    $ui._labStar.$Label.color = isReached ? color.onAmber : color.dim;
    $ui._icon.$itemIconPrefab.setData(free[0]);
    $ui._mask.active = !isWaiting;
    $ui._gou.active = isClaimed;
    $ui._red.active = isWaiting;
    // Bought wins over reached. With reached true and bought false the pack is onSale; with both
    // false it is ahead.
    const state = isBought ? 'bought' : isReached ? 'onSale' : 'ahead';
    fillRows(
      $ui._pack,
      thing,
      pack.map((entry): PackThing => ({ ...entry, state })),
    );
    $ui._btnBuy.active = !isBought;
    $ui._soldOut.active = isBought;
    // Just the look changes: the button still takes taps before the star is reached, and the panel
    // answers them with a tip.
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

const caption = { size: 16, width: 140, align: 'center', color: '#c9dde8' } as const;
const icon = 84;

/**
 * _btnBuy and _soldOut both sit at the bottom of the offer; show turns on one of them from
 * isBought.
 */
export default widget(upStarGiftItem, 148, 520, [
  fill('thread', '#c9b48a', { top: -10, width: 2, height: 34 }),
  picture('_star', '', { top: 14, width: 132, height: 128 }),
  text('_labStar', { top: 68, width: 76, size: 24, bold: true, align: 'center' }),
  fill('thread2', '#c9b48a', { top: 134, width: 2, height: 20 }),
  text('free', { key: '8_upStarGift_4', top: 152, ...caption, outline: 3 }),
  box('_free', { top: 176, width: icon + 12, height: icon + 12, with: has(Button) }, [
    placed('_icon', itemIconPrefab, { width: icon, height: icon }),
    fill('_mask', color.shade, { width: icon, height: icon, opacity: 90 }),
    picture('_gou', 'ui/check', { width: 46, height: 44 }),
    picture('_red', 'ui/dot', { right: 0, top: 0, width: 18, height: 18 }),
  ]),
  framed('offer', 'ui/panel', { left: 0, right: 0, bottom: 0, height: 226 }, [
    text('caption', { key: '8_upStarGift_5', top: 10, ...caption }),
    column('_pack', { left: 4, right: 4, top: 34, height: 120, gap: 2 }),
    button('_btnBuy', '6_activity_10004', { left: 10, right: 10, bottom: 12, height: 54, size: 22 }),
    text('_soldOut', { key: '8_upStarGift_8', bottom: 26, width: 130, size: 19, align: 'center', color: color.dim }),
  ]),
]);
