/*
 * Builds the store screen and keeps it in step with the config, the bag and the shop info held by
 * shopHelper. Events, the timer and the choice of a tab all end in updateUI, which settles on one
 * shop and redraws tabs, purse and goods from it. If shopHelper has no info for that shop yet,
 * updateUI asks for it and runs again from the callback. The two refresh buttons only hand a
 * request to shopHelper and draw nothing themselves.
 */
import { isEqual, uniq } from 'es-toolkit';
import { Currency } from '../../data/bag/itemKinds';
import { UnlockManager } from '../../data/unlocks/UnlockManager';
import { NodeEvent } from '../../engine/node/Node';
import { AppMain } from '../../foundation/AppMain';
import { rowsOf, type TableRow } from '../../foundation/config/Tables';
import { EventKeyEnum } from '../../foundation/EventKeyEnum';
import { Event } from '../../foundation/EventManager';
import { button, list } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import { box, column, fill, picture, row, text, whole } from '../../foundation/layout/pieces';
import { isComponentValid } from '../../foundation/ui/GameDecorator';
import { Thor } from '../../foundation/ui/Thor';
import { countdown } from '../../foundation/widgets/Countdown';
import { fillRows } from '../../foundation/widgets/lists/fillRows';
import { fullScreen } from '../../home/fullScreen';
import counter from '../../home/items/itemNum';
import { checkCosts } from '../../home/prices/costs';
import { ShopId } from '../ShopId';
import { shopHelper } from '../shopHelper';
import shop_item, { type Goods } from './shop_item';
import mainTab, { type ShopTab } from './shop_item1';
import subTab from './shop_item2';

type Shop = TableRow<'comShopConfig'>;

/**
 * Used only to count how many cells fit in a row. shop_item is laid out 214 wide as well, so both
 * numbers have to change together.
 */
const cellWidth = 214;
/**
 * Room kept free below the goods for the refresh bar; the _refresh piece in the layout has the
 * same height, written there as 68.
 */
const barHeight = 68;

/** The ship's stores: all shops that take items for items, on shelves. */
export class shopPrefab extends Thor {
  /**
   * The shop asked for. updateUI writes back the one it found, so the refresh buttons work with a
   * shop that is on show.
   */
  private shopId = ShopId.system;
  /**
   * The shop whose goods went into the list last, 0 before the first. showGoods compares it with
   * shopId to tell a redraw from a change of shop.
   */
  private shown = 0;

  /** Opens a shop by its number. */
  setData(shopId: number): void {
    // The number is kept even while updateUI still returns early because started is not set, so a
    // later draw opens the right shop.
    this.shopId = shopId;
    this.updateUI();
  }

  /**
   * The timer draws only when the info of the current shop is gone: updateUI then finds none and
   * requests it. While there is info, the || ends the check without a redraw.
   */
  override start(): void {
    Event.on(EventKeyEnum.ShopInfoChange, this.updateUI, this);
    Event.on(EventKeyEnum.change_bag_propertyList, this.updateUI, this);
    // The number of cells in a row depends on the width of the list, so a new size needs a new
    // count and new padding.
    this.node.on(NodeEvent.sizeChanged, this.updateUI, this);
    // Another day counts anew what may be bought.
    this.schedule(() => shopHelper.getShopInfo(this.shopId) || this.updateUI(), 5);
    this.updateUI();
  }

  @isComponentValid
  updateUI(): void {
    if (!this.started) return;
    // A shop without a tab title does not appear on this screen at all.
    const shops = rowsOf(AppMain.Invoke.Config, 'comShopConfig').filter((shop) => shop.tab);
    // An unknown number, or that of a shop without a tab, falls back to the first shop in the
    // table. At least one shop with a tab must exist, since idOf reads it unchecked.
    const shop = shops.find((one) => idOf(one) === this.shopId) ?? shops[0];
    this.shopId = idOf(shop);
    this.$ui._labShop.$i18nLabel.init(shop.title);
    this.showTabs(shops, shop.tab);
    this.showPurse(shop);
    // Tabs and purse do not need the shop's info and are drawn already. Until the info is there,
    // the list keeps what it showed before.
    if (shopHelper.getShopInfo(this.shopId)) this.showGoods(shop);
    else shopHelper.getshoplist(this.shopId, () => this.updateUI());
  }

  /**
   * Groups the shops by tab title in table order. With A and B under one title and C under
   * another, there are two main tabs; choosing A shows sub-tabs for A and B, choosing C shows
   * none.
   */
  private showTabs(shops: Shop[], chosen: string): void {
    const tabs = uniq(shops.map((shop) => shop.tab)).map((title): ShopTab => {
      const behind = shops.filter((shop) => shop.tab === title);
      return this.tabOf(title, behind, title === chosen);
    });
    fillRows(this.$ui._tabs, mainTab, tabs);
    const beside = shops.filter((shop) => shop.tab === chosen);
    const subTabs = beside.map((shop) => this.tabOf(shop.title, [shop], idOf(shop) === this.shopId));
    // A single sub-tab would offer no choice, so an empty list clears the row instead.
    fillRows(this.$ui._subTabs, subTab, subTabs.length > 1 ? subTabs : []);
  }

  /** A tab leads to the first of its shops that is open. */
  private tabOf(title: string, shops: Shop[], isChosen: boolean): ShopTab {
    // With system_open 12 (still locked) and 0, the second shop is open: locked becomes 0 and the
    // tab leads there. With 12 and 15 both locked, locked becomes 12, the feature of the first
    // shop.
    const open = shops.find(isOpen);
    const locked = open ? 0 : shops[0].system_open;
    return { title, isChosen, locked, shopIds: shops.map(idOf), choose: () => this.setData(idOf(open ?? shops[0])) };
  }

  private showPurse(shop: Shop): void {
    // The shop's name is also the name of the table with its goods. The cast only gives the
    // compiler a row type, so each such table needs a price list in its rows.
    const goods = rowsOf(AppMain.Invoke.Config, shop.name as 'shopSystem');
    const prices = goods.flatMap((row) => row.price.map(({ id }) => id));
    const refresh = shop.refresh_price.map(({ id }) => id);
    // The comparison yields 1 only for diamonds, and the sort is stable: diamonds move to the end
    // and the other currencies keep their order.
    const ids = uniq([...prices, ...refresh]).sort(
      (a, b) => Number(a === Currency.diamond) - Number(b === Currency.diamond),
    );
    const counted = ids.map((id) => ({ id }));
    // Each change in the bag comes through here, but the counters are rebuilt only when the
    // currencies themselves differ.
    if (!isEqual(this.counted, counted)) fillRows(this.$ui._purse, counter, counted);
    this.counted = counted;
  }

  private counted: { id: number }[] = [];

  private showGoods(shop: Shop): void {
    const { _goods, _refresh } = this.$ui;
    // Only some shops have a shelf that can be refreshed. Its presence decides both the bar and
    // the space left for it.
    const shelf = shopHelper.getShopInfo(this.shopId)?.shelf;
    _refresh.active = Boolean(shelf);
    _goods.$Widget.place = { ..._goods.$Widget.place, bottom: shelf ? barHeight : 0 };
    const list = _goods.$ScrollViewE;
    // A width of 1100 gives 5 cells, as 5 × 214 is 1070; a width of 700 would give 3 and is raised
    // to 4.
    list.itemCellCount = Math.max(4, Math.floor(_goods.width / cellWidth));
    // The ids are padded below with goodsId 0: 12 goods at 5 in a row become 15 entries, 10 stay
    // 10, and an empty shop stays empty.
    const goods = shopHelper.goodsIds(this.shopId).map((goodsId): Goods => ({ shopId: this.shopId, goodsId }));
    // The last shelf is as long as the others.
    while (goods.length % list.itemCellCount) goods.push({ shopId: this.shopId, goodsId: 0 });
    // The entries are new objects each time, so they are compared by content. Equal goods of the
    // same shop are refreshed in place, which picks up new counts and prices without filling the
    // list anew.
    if (this.shown === this.shopId && isEqual(goods, list.getScrollviewDatas())) list.refreshScrollview();
    else list.initScrollview(goods, 'shop_item');
    if (this.shown !== this.shopId) _goods.$ScrollView.scrollToTop();
    // Set only after both comparisons above; any earlier and a change of shop would go unnoticed
    // and the list would keep its scroll position.
    this.shown = this.shopId;
    if (shelf) this.showRefresh(shop, shelf);
  }

  private showRefresh(shop: Shop, { freeTime, paid }: { freeTime: number; paid: number }): void {
    const { _timeLeft, _labWait, _paid, _labPaid, _btnRefresh, _coin, _labPrice } = this.$ui;
    // Free from the very moment freeTime is reached. It must be in the same unit as the server
    // time.
    const isFree = freeTime <= AppMain.Invoke.userData.getServerTime();
    _timeLeft.$Countdown.until(freeTime);
    _labWait.active = !isFree;
    _labPaid.$Label.string = `${paid}/${shop.refresh_limit}`;
    _btnRefresh.active = isFree;
    _paid.active = !isFree;
    // Only the first price is displayed, and it is read unchecked, so a shop with a shelf needs at
    // least one entry here.
    const [price] = shop.refresh_price;
    AppMain.Invoke.Loader.loadSpriteFrame(AppMain.Invoke.Bag.smallPicture(price.id), _coin.$Sprite);
    _labPrice.$Label.string = price.num;
    _labPrice.$Label.color = AppMain.Invoke.Bag.covers(price) ? color.text : color.red;
  }

  _onBtnRefreshTouchEnd(): void {
    shopHelper.resShopList(this.shopId, false);
  }

  /**
   * Takes the whole price list from the table, not just the first entry on the button, and sends
   * the request only if checkCosts agrees.
   */
  _onBtnPaidRefreshTouchEnd(): void {
    const price = AppMain.Invoke.Config.getRowAttr('comShopConfig', 'id', this.shopId, 'refresh_price') ?? [];
    if (checkCosts(price)) shopHelper.resShopList(this.shopId, true);
  }
}

const idOf = (shop: Shop) => shop.id;

/**
 * A feature number of 0 means that the shop waits for nothing.
 */
function isOpen(shop: Shop): boolean {
  const feature = shop.system_open;
  return !feature || UnlockManager.getInstance().isUnlockByCfgId(feature);
}

/**
 * Shared by the goods and the refresh bar, so that the bar spans exactly the width of the list
 * above it.
 */
const shelves = { left: 208, right: 0, safe: true } as const;

const store = box('store', whole, [
  picture('wall', '$bundleRes/public/bg/img_store', { width: 1700, height: 960 }),
  picture('lamps', 'ui/shop/storeLamps', { top: 64, width: 1700, height: 250 }),
]);

/**
 * Names with an underscore are those the class reaches through $ui, and its touch handlers are
 * named after the buttons, so renaming a piece means renaming both. The refresh bar starts hidden
 * until showGoods finds a shelf.
 */
export default fullScreen(shopPrefab, { title: 'ui_shop', background: store }, [
  column('_tabs', { left: 16, top: 84, width: 176, height: 560, align: 'start', safe: true }),
  row('_purse', { right: 16, top: 14, width: 620, height: 36, gap: 12, justify: 'end', safe: true }),
  box('head', { left: 208, top: 76, width: 560, height: 62, safe: true }, [
    text('_labShop', { left: 0, top: 0, width: 320, size: 34, bold: true, outline: 2 }),
    text('line', { key: 'shop_line', left: 1, top: 42, width: 460, size: 17, color: '#d8e2ea', outline: 2 }),
  ]),
  row('_subTabs', { right: 16, top: 84, width: 720, height: 44, justify: 'end', safe: true }),
  list('_goods', { ...shelves, top: 146, bottom: 0, gap: 0, cell: shop_item, stretch: true }),
  fill('_refresh', color.ink, { ...shelves, bottom: 0, height: 68, blocks: true, active: false }, [
    row('wait', { left: 20, width: 560, height: 40, gap: 6 }, [
      countdown('_timeLeft', { size: 18, weight: 600, color: color.cyan }),
      text('_labWait', { key: '3_shop8', size: 18, color: color.dim }),
    ]),
    // It stands where its time ran down: whoever goes on tapping there pays nothing.
    button('_btnRefresh', '3_shop6', { left: 20, width: 184, height: 48 }),
    row('_paid', { right: 16, width: 500, height: 48, gap: 10, justify: 'end' }, [
      text('caption', { key: '3_shop7', size: 18, color: color.dim }),
      text('_labPaid', { size: 18, weight: 600 }),
      button('_btnPaidRefresh', '', { width: 184, height: 48 }, [
        row('price', { left: 8, right: 8, height: 40, gap: 8, justify: 'center' }, [
          text('word', { key: '3_shop9', size: 20, bold: true }),
          picture('_coin', '', { width: 28, height: 28 }),
          text('_labPrice', { size: 20, bold: true }),
        ]),
      ]),
    ]),
  ]),
]);
