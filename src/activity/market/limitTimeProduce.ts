/*
 * Shows an item shop on the two boards of an event stall. On start it asks for the shop's list and
 * listens for shop and bag changes, which lead back to a redraw; show maps the shop's rows to
 * StallGoods and fills the boards. Buying is left to buyPrefab, which gets the shop and goods ids.
 */
import { AppMain } from '../../foundation/AppMain';
import { rowsOf } from '../../foundation/config/Tables';
import { EventKeyEnum } from '../../foundation/EventKeyEnum';
import { Event } from '../../foundation/EventManager';
import { framed, screen, text } from '../../foundation/layout/pieces';
import { fillRows } from '../../foundation/widgets/lists/fillRows';
import { shopHelper } from '../../shop/shopHelper';
import { buyPrefab } from '../../shop/shopPurchase';
import { ActivityPanel } from '../ActivityPanel';
import { ActivityType } from '../activities';
import { activityHead } from '../activityHead';
import { keeperSide } from '../keeperSide';
import { stall } from './stall';
import goodsOnBoard, { type StallGoods } from './stallGoods';

/**
 * Two things go on the upper board, the rest on the lower one.
 */
const onUpperBoard = 2;

/** What the quartermaster has too much of: an item shop that is open for a week. */
export class limitTimeProduce extends ActivityPanel {
  private get shopId(): number {
    // The shop is found by its event column, and the first match counts. Without a match the id is
    // 0.
    const [shop] = rowsOf(AppMain.Invoke.Config, 'comShopConfig', 'event', ActivityType.limitTimeProduce);
    return shop?.id ?? 0;
  }

  override start(): void {
    super.start();
    Event.on(EventKeyEnum.ShopInfoChange, this.updateUI, this);
    Event.on(EventKeyEnum.change_bag_propertyList, this.updateUI, this);
    shopHelper.getshoplist(this.shopId, () => this.updateUI());
  }

  protected override show(): void {
    const { shopId } = this;
    // The list arrives after start has asked for it, so a show before the reply draws nothing; the
    // callback in start brings the next one.
    if (!shopHelper.getShopInfo(shopId)) return;
    const goods = shopHelper.goodsIds(shopId).map((goodsId): StallGoods => {
      const row = shopHelper.goodsRow(shopId, goodsId)!;
      // A tag has room for one thing and one price, so the first entry of both lists is taken.
      return {
        goods: row.goods[0],
        price: row.price[0],
        left: shopHelper.getLevelBuyLimit(shopId, goodsId),
        take: () => buyPrefab.show({ shopId, goodsId }),
      };
    });
    fillRows(this.$ui._upper, goodsOnBoard, goods.slice(0, onUpperBoard));
    fillRows(this.$ui._lower, goodsOnBoard, goods.slice(onUpperBoard));
  }
}

export default screen(limitTimeProduce, [
  keeperSide('quartermaster', 'counterSteel', [
    framed('notice', 'ui/panel', { left: 20, right: 20, bottom: 24, height: 104 }, [
      text('words', { key: 'surplus_note', left: 16, right: 16, height: 84, size: 18, flow: 'fit' }),
    ]),
  ]),
  ...stall('surplusRack'),
  ...activityHead('4_activity11'),
]);
