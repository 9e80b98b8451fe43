/*
 * Runs an event stall where goods are exchanged for a currency of the event. On start it listens
 * for bag changes and sets a repeating clock; show then joins the event's orders with the player's
 * exchange counts, fills the two boards and renews the purse. A tap on a thing comes back through
 * its take closure to ask, which checks price and remaining count before it opens the purchase
 * popup, and the popup's buy sends the order. The screen at the end supplies the nodes that the
 * methods reach through $ui.
 */
import { Button } from '../../engine/ui/Button';
import { AppMain } from '../../foundation/AppMain';
import { TooltipText } from '../../foundation/dialogs/TooltipText';
import { EventKeyEnum } from '../../foundation/EventKeyEnum';
import { Event } from '../../foundation/EventManager';
import { i18nMgr } from '../../foundation/i18n/i18nMgr';
import { color } from '../../foundation/layout/look';
import { framed, has, picture, screen, text } from '../../foundation/layout/pieces';
import { openPopup } from '../../foundation/loader/openPopup';
import { CoinTool } from '../../foundation/tools/CoinTool';
import { TimeTool } from '../../foundation/tools/TimeTool';
import { getActivityTime } from '../../foundation/tools/Util';
import { fillRows } from '../../foundation/widgets/lists/fillRows';
import { itemInfoPrefab } from '../../home/items/info/itemInfoPrefab';
import { tellSource } from '../../home/items/info/tellSource';
import { thingPicture } from '../../home/items/thingPicture';
import type { ActivityInfo } from '../../net/protocol';
import type { Purchase } from '../../shop/askPurchase';
import { ActivityHelper } from '../ActivityHelper';
import { ActivityPanel } from '../ActivityPanel';
import { activityHead } from '../activityHead';
import type { Deed } from '../deeds';
import { boardWidth, keeperSide } from '../keeperSide';
import type { ExchangeOrder, ExchangeState } from './ExchangeOrder';
import { limitTimeExchangeHelper } from './limitTimeExchangeHelper';
import { stall } from './stall';
import goodsOnBoard, { type StallGoods } from './stallGoods';

const buyPopup = 'mainScene/prefabs/ActivityPrefab/activityBuyPrefab';
/**
 * The first three orders go on the upper board and the rest on the lower one, so five orders are
 * split into 3 and 2.
 */
const onBoard = 3;

/** A stall where everything is paid with what the event's days bring. */
export class limitTimeExchange extends ActivityPanel<ExchangeState, Deed<'exchangeActivity'>> {
  override start(): void {
    super.start();
    // The purse's amount and the colour of the prices both depend on the bag, so they have to be
    // drawn again when it changes.
    Event.on(EventKeyEnum.change_bag_propertyList, this.updateUI, this);
    // A tick without an activity is skipped, because showTime and currency read the activity's
    // data with no check of their own.
    this.schedule(() => this.activity && this.showTime(), 1);
  }

  protected override show(activity: ActivityInfo, state: ExchangeState): void {
    const { $ui } = this;
    const orders = activity.dataList.exchange ?? [];
    // The take closures keep the count they were made with, so the goods are built anew at each
    // show rather than patched.
    const goods = orders.map((order) => this.goodsOf(order, state));
    fillRows($ui._upper, goodsOnBoard, goods.slice(0, onBoard));
    fillRows($ui._lower, goodsOnBoard, goods.slice(onBoard));
    this.showMoney();
  }

  private showMoney(): void {
    const { Bag, Loader } = AppMain.Invoke;
    const { _money, _labMoney, _labMoneyName } = this.$ui;
    const { currency } = this;
    // An event that names no currency and has no orders leaves the purse as it was.
    if (!currency) return;
    Loader.loadSpriteFrame(thingPicture(currency), _money.$Sprite);
    _labMoney.$Label.string = CoinTool.carry(Bag.getPropertyCount(currency));
    _labMoneyName.$i18nLabel.init(Bag.GetNameById(currency));
  }

  /** Until tokens stop coming, the clock runs to that moment. What is left of them can still be spent. */
  protected override showTime(): void {
    const { Bag, userData } = AppMain.Invoke;
    const { _timeLeft, _labHint } = this.$ui;
    const name = `LAN.${Bag.GetNameById(this.currency ?? 0)}`;
    // dropsFor doesn't go below 0, so 0 means that no more tokens come and the second half of the
    // method applies.
    const left = limitTimeExchangeHelper.dropsFor(this.activity);
    if (left) {
      const { day, hour, minute } = TimeTool.parseRemainingTime(left);
      _timeLeft.$i18nLabel.init('1_activity_100002', [day, hour, minute]);
      return _labHint.$i18nLabel.init('exchange_event_desc_1', [name, name, name]);
    }
    // From here the clock shows a fixed text, and the time until the event itself ends moves into
    // the hint, next to the currency's name.
    const { str, params } = getActivityTime(ActivityHelper.endOf(this.activity) - userData.getServerTime());
    _timeLeft.$i18nLabel.init('1_activity_100001');
    _labHint.$i18nLabel.init('exchange_event_desc_2', [i18nMgr._getLabel(str, params), name]);
  }

  /** Where more comes from. */
  _onBtnPurseTouchEnd(): void {
    const money = this.currency;
    if (money) tellSource(money);
  }

  /**
   * The event's own itemId wins; without it the first price of the first order decides. The purse
   * shows just this one currency, so orders priced in another one aren't reflected there. An empty
   * order list gives undefined, which callers have to handle.
   */
  private get currency(): number | undefined {
    const { itemId, exchange = [] } = this.activity.dataList;
    return itemId ?? exchange[0]?.costItem[0].id;
  }

  private goodsOf(order: ExchangeOrder, { exchangeMap = {} }: ExchangeState): StallGoods {
    const [price] = order.costItem;
    // An order that is absent from the map hasn't been taken yet. With maxExchange 5 and a count
    // of 2, 3 are left.
    const left = order.maxExchange - (exchangeMap[order.id] ?? 0);
    return { goods: order.item[0], price, left, take: () => this.ask(order, left) };
  }

  private ask({ id, item, costItem: [price] }: ExchangeOrder, left: number): void {
    // The price is checked before the count, so a player who is short sees the currency's info
    // even when the order is used up.
    if (!AppMain.Invoke.Bag.covers(price)) return itemInfoPrefab.show({ id: price.id });
    if (left <= 0) return TooltipText.i18nShow('1_activity_100011');
    const purchase: Purchase = {
      goods: item,
      price,
      left,
      limit: ['1_activity_100007', [left]],
      // The popup chooses the number and passes its own done callback, which goes along with the
      // request; the order is named by id alone.
      buy: (num, done) => this.send({ orderId: id, num }, done),
    };
    openPopup(buyPopup, purchase);
  }
}

/**
 * The heading of the goods is boardWidth - 32 wide and 16 from the right, which leaves 16 on its
 * other side too. Its bottom of 574 puts it 4 above the stall's picture, which is 570 high.
 */
export default screen(limitTimeExchange, [
  keeperSide('tinSeller', 'counterWood', [
    framed('_btnPurse', 'ui/panel', { left: 20, right: 20, bottom: 88, height: 58, with: has(Button) }, [
      picture('_money', '', { left: 10, width: 54, height: 54 }),
      text('_labMoney', { left: 74, width: 70, size: 30, bold: true }),
      text('_labMoneyName', { left: 148, right: 12, size: 18, color: color.dim }),
    ]),
    text('_labHint', {
      left: 20,
      right: 16,
      bottom: 8,
      height: 76,
      size: 16,
      flow: 'fit',
      valign: 'top',
      color: '#d8c4b0',
    }),
  ]),
  text('drops', { key: '1_activity_100004', left: 28, bottom: 152, size: 17, weight: 600, outline: 2 }),
  ...stall('tinStall'),
  text('goods', {
    key: '1_activity_100005',
    right: 16,
    bottom: 574,
    width: boardWidth - 32,
    size: 20,
    bold: true,
    align: 'left',
    outline: 2,
  }),
  ...activityHead(),
]);
