/*
 * Draws one thing that a camp sells and opens the purchase dialog for it when the player has
 * enough renown. The GoodsEntry comes from the camp's panel; show draws the renown itself and
 * leaves goods, limit and price to three helpers that read the same entry from content. Changes of
 * the shop or the bag run the drawing again. Renown and affordability are getters, worked out
 * afresh at each use, so nothing here has to be kept up to date by hand.
 */
import { Button } from '../../engine/ui/Button';
import { AppMain } from '../../foundation/AppMain';
import { TooltipText } from '../../foundation/dialogs/TooltipText';
import { EventKeyEnum } from '../../foundation/EventKeyEnum';
import { Event } from '../../foundation/EventManager';
import { color } from '../../foundation/layout/look';
import { box, framed, has, type Piece, picture, placed, row, text, widget } from '../../foundation/layout/pieces';
import { DataThor } from '../../foundation/ui/DataThor';
import itemIcon from '../../home/items/itemIconPrefab';
import { limits } from '../../shop/limits';
import { ShopId } from '../../shop/ShopId';
import { shopHelper } from '../../shop/shopHelper';
import { buyPrefab } from '../../shop/shopPurchase';
import { campSign, renownWith } from '../camps/campView';
import type { GoodsEntry } from './principalLineShopRightItem';

/**
 * Both the number of icon places that the layout builds and the bound of the loop in showGoods, so
 * each place that the loop asks for has its node.
 */
const mostGoods = 3;
const missing = '#ff5b2f';
const enough = '#ffffff';

/** Something that a camp sells: the renown that it asks for, the goods and their price. */
export class principalLineShopSmallRightItem extends DataThor<GoodsEntry> {
  /**
   * A purchase alters the count in the limit and may sell the row out, while a change of the bag
   * can alter the colour of the price; either one draws the whole row again.
   */
  override start(): void {
    Event.on(EventKeyEnum.ShopInfoChange, this.updateUI, this);
    Event.on(EventKeyEnum.change_bag_propertyList, this.updateUI, this);
    super.start();
  }

  protected override show({ row, isFirst }: GoodsEntry): void {
    const { Loader } = AppMain.Invoke;
    const { _heading, _img_renown, _txt_renown } = this.$ui;
    const [camp, needed] = row.renown;
    _heading.active = isFirst;
    Loader.loadSpriteFrame(campSign(camp), _img_renown.$Sprite);
    _txt_renown.$Label.string = needed;
    // Number and sign take the same colour, so both turn to the warning colour while renown is
    // short.
    _txt_renown.$Label.color = _img_renown.$Sprite.color = this.isTrusted ? enough : missing;
    this.showGoods();
    this.showLimit();
    this.showPrice();
  }

  private showGoods(): void {
    const goods = this.content.row.goods;
    // Each place is switched on or off explicitly, so a redraw with fewer goods hides icons left
    // from before. Two goods give true, true, false; entries past the third are not drawn.
    for (let place = 0; place < mostGoods; place++) {
      this.$ui[`_place${place}`].active = place < goods.length;
      // The entry is spread into a new object, so the flag isn't written into the table's row.
      if (goods[place]) this.$ui[`_icon${place}`].$itemIconPrefab.setData({ ...goods[place], isClickShowInfo: true });
    }
    const { _txt_name } = this.$ui;
    _txt_name.active = goods.length === 1;
    // Reads the first entry even when the name stays hidden, so a row must have at least one.
    _txt_name.$i18nLabel.init(AppMain.Invoke.Bag.GetNameById(goods[0].id));
  }

  private showLimit(): void {
    const { row } = this.content;
    // A limit type without an entry in limits is allowed for: the optional access below then falls
    // back to an empty label.
    const limit = limits[row.limit_type];
    const bought = shopHelper.getBuyNum(ShopId.campaign, row.id);
    this.$ui._txt_limit.$i18nLabel.init(limit?.label ?? '', [bought, row.limit_num]);
  }

  private showPrice(): void {
    const { Bag, Loader } = AppMain.Invoke;
    const { _price, _img_price, _txt_price, _soldOut } = this.$ui;
    const { id, num } = this.price;
    // Just an exact 0 means sold out; any other answer leaves the price showing.
    const isSoldOut = shopHelper.getLevelBuyLimit(ShopId.campaign, this.content.row.id) === 0;
    _soldOut.active = isSoldOut;
    _price.active = !isSoldOut;
    Loader.loadSpriteFrame(Bag.picture(id), _img_price.$Sprite);
    _txt_price.$Label.string = num;
    _txt_price.$Label.color = this.isAffordable ? enough : missing;
  }

  _onGroundTouchEnd(): void {
    // Asks for the renown at the moment of the tap rather than relying on the colour drawn
    // earlier. When it falls short, a notice appears and the dialog stays closed.
    if (!this.isTrusted) return TooltipText.i18nShow('6_mainLine_10058');
    buyPrefab.show({ shopId: ShopId.campaign, goodsId: this.content.row.id });
  }

  /**
   * Picture, number and colour of the price all go by the first entry of the row's price list.
   */
  private get price() {
    return this.content.row.price[0];
  }

  private get isAffordable(): boolean {
    return AppMain.Invoke.Bag.covers(this.price);
  }

  /**
   * Reaching the mark is enough: where 20 is needed, 20 opens the goods and 19 doesn't.
   */
  private get isTrusted(): boolean {
    const [camp, needed] = this.content.row.renown;
    return renownWith(camp) >= needed;
  }
}

const iconSize = 66;
const icon = (place: number): Piece =>
  box(`_place${place}`, { left: 62 + place * (iconSize + 4), width: iconSize, height: iconSize }, [
    placed(`_icon${place}`, itemIcon),
  ]);

/**
 * The ground hangs from the bottom edge and carries the Button, so in the taller first cell the
 * heading lies above the part that takes taps. The boxes _price and _soldOut cover the same
 * corner, which is why showPrice activates one and hides the other.
 */
export default widget(principalLineShopSmallRightItem, 408, 90, [
  text('_heading', { key: '6_principalLine_10011', left: 8, top: 2, width: 300, size: 17, color: color.dim }),
  framed('_ground', 'ui/row', { left: 0, right: 0, bottom: 0, height: 90, with: has(Button) }, [
    picture('_img_renown', '', { left: 16, top: 18, width: 26, height: 26 }),
    text('_txt_renown', { left: 4, bottom: 16, width: 50, size: 18, bold: true, align: 'center' }),
    ...Array.from({ length: mostGoods }, (_, place) => icon(place)),
    // In the place of the second and third icon, when there is but one.
    text('_txt_name', { left: 138, width: 122, height: 66, size: 17, weight: 600, flow: 'fit', align: 'left' }),
    text('_txt_limit', { right: 10, top: 9, width: 130, size: 16, color: color.dim }),
    framed('_price', 'ui/button', { right: 10, bottom: 9, width: 130, height: 44 }, [
      row('sum', { left: 0, right: 12, height: 44, gap: 0, justify: 'center' }, [
        picture('_img_price', '', { width: 44, height: 44 }),
        text('_txt_price', { size: 20, bold: true }),
      ]),
    ]),
    box('_soldOut', { right: 10, bottom: 8, width: 130, height: 46 }, [
      text('soldOut', { key: '1_reversi_10037', left: 0, top: 0, width: 130, size: 19, bold: true, color: color.dim }),
      text('bought', { key: '1_reversi_10038', left: 0, bottom: 0, width: 130, size: 16, color: color.green }),
    ]),
  ]),
]);
