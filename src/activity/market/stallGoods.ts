/*
 * Draws one thing on a stall's board with its tag, and passes taps on to whoever supplied it. The
 * stall hands in a StallGoods; show paints picture, name, price and remaining count, then compares
 * the data with what it drew before to see whether a purchase has just happened, in which case hop
 * plays. The widget at the end builds the nodes used here.
 */
import { tween, tweens } from '../../engine/time/Tween';
import { Button } from '../../engine/ui/Button';
import { AppMain } from '../../foundation/AppMain';
import { color } from '../../foundation/layout/look';
import { box, fill, has, picture, text, widget } from '../../foundation/layout/pieces';
import { CoinTool } from '../../foundation/tools/CoinTool';
import { DataThor } from '../../foundation/ui/DataThor';
import { itemInfoPrefab } from '../../home/items/info/itemInfoPrefab';
import { thingPicture } from '../../home/items/thingPicture';
import type { ItemEntry } from '../../net/protocol';

export interface StallGoods {
  goods: ItemEntry;
  price: ItemEntry;
  /**
   * How often it can still be bought; 0 switches the entry to its sold-out look.
   */
  left: number;
  /**
   * Called on a tap even when nothing is left or the price is too high, so the supplier has to
   * answer those cases.
   */
  take(): void;
}

const paper = { canPay: '#1c5a48', short: '#c03a2a', name: '#2a2418', gone: '#8a7f64' };

/** Something on a board of a stall, and the tag beneath it. */
export class stallGoods extends DataThor<StallGoods> {
  /**
   * What was drawn last, or null before the first show, so that the first drawing sets off no hop.
   */
  private before: StallGoods | null = null;

  protected override show(data: StallGoods): void {
    const { goods, price, left } = data;
    const { Bag, Loader } = AppMain.Invoke;
    const { $ui } = this;
    Loader.loadSpriteFrame(thingPicture(goods.id), $ui._thing.$Sprite);
    Loader.loadSpriteFrame(Bag.smallPicture(price.id), $ui._iconPrice.$Sprite);
    $ui._labNum.$Label.string = left ? CoinTool.overLength(goods.num) : '';
    $ui._labName.$i18nLabel.init(Bag.GetNameById(goods.id));
    $ui._labName.$Label.color = left ? paper.name : paper.gone;
    $ui._labLeft.$i18nLabel.init('1_activity_100007', [left]);
    // With 0 left the price gives way to the sold-out sign; with 1 or more it is the other way
    // round.
    $ui._priceTag.active = left > 0;
    $ui._labPrice.$Label.string = CoinTool.overLength(price.num);
    $ui._labPrice.$Label.color = Bag.covers(price) ? paper.canPay : paper.short;
    $ui._soldOut.active = left === 0;
    $ui._tier.$Sprite.color = color.tiers[Bag.GetColorById(goods.id)];
    // A smaller count for the same goods means a purchase, such as 3 before and 2 now. The id is
    // compared as well, because different goods with a lower count are no purchase.
    if (this.before?.goods.id === goods.id && left < this.before.left) this.hop();
    else if (!tweens.of($ui._thing).length) $ui._thing.opacity = left ? 255 : 70;
    // This has to follow the comparison above, which needs the former data.
    this.before = data;
  }

  /** What was bought hops off its board; another one takes its place. */
  private hop(): void {
    const { _thing } = this.$ui;
    tweens.stop(_thing);
    // A hop that was cut short leaves the picture off its place. Aligning it first makes x and y
    // the resting position; otherwise a quick second purchase would shift it for good.
    _thing.$Widget.align();
    const { x, y } = _thing;
    // The picture returns at full strength while some are left, and faded to 70 when the last one
    // went.
    const opacity = this.content.left ? 255 : 70;
    tween(_thing)
      .set({ opacity: 255 })
      .to(0.13, { y: y + 34, x: x - 20 }, 'sineOut')
      .to(0.22, { y: y - 60, x: x - 70, opacity: 0 }, 'sineIn')
      .set({ x, y })
      .to(0.25, { opacity })
      .start();
  }

  /**
   * A tap before data has arrived does nothing.
   */
  _onTouchEnd(): void {
    this.data?.take();
  }

  _onTouchLong(): void {
    itemInfoPrefab.show({ id: this.content.goods.id });
  }
}

/**
 * The count's text stops 98 from the right: the price box takes 10 + 80 = 90, and 8 remain as a
 * gap. The name sits above that box and may run almost the full width.
 */
const tagHeight = 60;

/** The thing stands on the board, whose upper edge is 82 above the tag's lower one. */
export default widget(
  stallGoods,
  246,
  230,
  [
    picture('shade', 'ui/glow', { bottom: 70, width: 120, height: 24, color: color.shade, opacity: 130 }),
    picture('_thing', '', { bottom: 78, width: 132, height: 132 }),
    text('_labNum', {
      right: 40,
      bottom: 90,
      width: 90,
      size: 22,
      bold: true,
      outline: 3,
    }),
    picture('tag', 'ui/event/priceTag', { left: 8, right: 8, bottom: 0, height: tagHeight }, [
      fill('_tier', color.dim, { left: 0, top: 8, bottom: 8, width: 5 }),
      text('_labName', { left: 16, right: 10, top: 6, size: 17, weight: 600 }),
      text('_labLeft', { left: 16, right: 98, bottom: 7, size: 16, color: '#7a6f56' }),
      box('_priceTag', { right: 10, bottom: 2, width: 80, height: 32 }, [
        picture('_iconPrice', '', { left: 0, width: 32, height: 32 }),
        text('_labPrice', { right: 0, width: 46, size: 23, bold: true, align: 'right' }),
      ]),
    ]),
    picture('_soldOut', 'ui/event/soldOutTag', { bottom: 112, width: 128, height: 52 }, [
      text('word', {
        key: '1_activity_100006',
        width: 104,
        size: 18,
        bold: true,
        align: 'center',
        color: '#2a1a00',
        angle: 6,
      }),
    ]),
  ],
  { with: has(Button) },
);
