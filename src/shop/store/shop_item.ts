import { AppMain } from '../../foundation/AppMain';
import { color } from '../../foundation/layout/look';
import { CoinTool } from '../../foundation/tools/CoinTool';
import { DataThor } from '../../foundation/ui/DataThor';
import { itemInfoPrefab } from '../../home/items/itemInfoPrefab';
import { thingPicture } from '../../home/items/thingPicture';
import { limits } from '../limits';
import { shopHelper, systemShop } from '../shopHelper';
import { buyPrefab, buySysShop } from '../shopPurchase';

export interface Goods {
  shopId: number;
  /** 0: an empty place. */
  goodsId: number;
}

const onPaper = '#2a2418';
const tooDear = '#b8341f';

/** Something on a shelf, with the label beneath it: what it is, how often, and for how much. */
export class shop_item extends DataThor<Goods> {
  static override readonly className: string = 'shop_item';

  protected override show({ shopId, goodsId }: Goods): void {
    const { Bag, Loader } = AppMain.Invoke;
    const { $ui } = this;
    $ui._goods.active = goodsId > 0;
    if (!goodsId) return;
    const row = shopHelper.goodsRow(shopId, goodsId)!;
    const [goods] = row.getValFromColName('goods');
    const price = shopHelper.getPriceInfo(shopId, goodsId);
    const isGone = shopHelper.getLevelBuyLimit(shopId, goodsId) === 0;
    Loader.loadSpriteFrame(thingPicture(goods.id), $ui._thing.$Sprite);
    $ui._thing.opacity = isGone ? 50 : 255;
    $ui._labNum.$Label.string = goods.num > 1 ? `×${CoinTool.overLength(goods.num)}` : '';
    $ui._gone.active = isGone;
    $ui._tier.$Sprite.color = color.tiers[Bag.GetColorById(goods.id)];
    $ui._labName.$i18nLabel.init(Bag.GetNameById(goods.id));
    const limit = limits[row.getValFromColName('limit_type')];
    const bought = shopHelper.getBuyNum(shopId, goodsId);
    $ui._labLimit.$i18nLabel.init(limit?.label ?? '', [bought, row.getValFromColName('limit_num')]);
    $ui._price.active = Boolean(price);
    $ui._labFree.active = !price;
    if (!price) return;
    Loader.loadSpriteFrame(Bag.smallPicture(price.id), $ui._coin.$Sprite);
    $ui._labPrice.$Label.string = CoinTool.overLength(price.num);
    $ui._labPrice.$Label.color = Bag.covers(price) ? onPaper : tooDear;
  }

  _onGoodsTouchEnd(): void {
    const { shopId, goodsId } = this.data!;
    if (shopId === systemShop) buySysShop.show({ id: goodsId });
    else buyPrefab.show({ shopId, goodsId });
  }

  _onGoodsTouchLong(): void {
    const { shopId, goodsId } = this.data!;
    const [goods] = shopHelper.goodsRow(shopId, goodsId)!.getValFromColName('goods');
    itemInfoPrefab.show({ id: goods.id, idAlias: '' });
  }
}
