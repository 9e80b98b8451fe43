import { tween, tweens } from '../../engine/time/Tween';
import { AppMain } from '../../foundation/AppMain';
import { color } from '../../foundation/layout/look';
import { CoinTool } from '../../foundation/tools/CoinTool';
import { DataThor } from '../../foundation/ui/DataThor';
import { itemInfoPrefab } from '../../home/items/itemInfoPrefab';
import { thingPicture } from '../../home/items/thingPicture';
import type { ItemEntry } from '../../net/protocol';

export interface StallGoods {
  goods: ItemEntry;
  price: ItemEntry;
  left: number;
  take(): void;
}

const paper = { canPay: '#1c5a48', short: '#c03a2a', name: '#2a2418', gone: '#8a7f64' };

/** Something on a board of a stall, and the tag beneath it. */
export class stallGoods extends DataThor<StallGoods> {
  static override readonly className: string = 'stallGoods';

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
    $ui._priceTag.active = left > 0;
    $ui._labPrice.$Label.string = CoinTool.overLength(price.num);
    $ui._labPrice.$Label.color = Bag.covers(price) ? paper.canPay : paper.short;
    $ui._soldOut.active = left === 0;
    $ui._tier.$Sprite.color = color.tiers[Bag.GetColorById(goods.id)];
    if (this.before?.goods.id === goods.id && left < this.before.left) this.hop();
    else if (!tweens.of($ui._thing).length) $ui._thing.opacity = left ? 255 : 70;
    this.before = data;
  }

  /** What was bought hops off its board; another one takes its place. */
  private hop(): void {
    const { _thing } = this.$ui;
    tweens.stop(_thing);
    _thing.$Widget.align();
    const { x, y } = _thing;
    const opacity = this.data!.left ? 255 : 70;
    tween(_thing)
      .set({ opacity: 255 })
      .to(0.13, { y: y + 34, x: x - 20 }, 'sineOut')
      .to(0.22, { y: y - 60, x: x - 70, opacity: 0 }, 'sineIn')
      .set({ x, y })
      .to(0.25, { opacity })
      .start();
  }

  _onTouchEnd(): void {
    this.data?.take();
  }

  _onTouchLong(): void {
    itemInfoPrefab.show({ id: this.data!.goods.id, idAlias: '' });
  }
}
