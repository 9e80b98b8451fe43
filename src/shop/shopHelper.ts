import { ReminderProfessionType } from '../data/reminders/ReminderProfessionType';
import { ReminderProxy } from '../data/reminders/ReminderProxy';
import { AppMain } from '../foundation/AppMain';
import { rowsOf, type TableRow } from '../foundation/config/Tables';
import { EventKeyEnum } from '../foundation/EventKeyEnum';
import { Event } from '../foundation/EventManager';
import { TimeTool } from '../foundation/tools/TimeTool';
import { askServer } from '../net/askServer';
import { lookUp } from '../net/lookUp';
import type { ItemEntry, Message, PushBody } from '../net/protocol';
import { requestOnce, sends } from '../net/requestOnce';
import { ShopId } from './ShopId';

type ShopInfo = PushBody<'on_shop_change'>['shopMap'];
type GoodsTable = 'shopSystem';

/** What the player bought in the item shops, as the server counts it, and the requests of these shops. */
export class shopHelper {
  private static readonly shops = new Map<number, { info: ShopInfo; day: number }>();
  private static isListening = false;

  /** Nothing until the shop was asked for; again on a new day, when other purchases count. */
  static getShopInfo(shopId: number): ShopInfo | undefined {
    const known = shopHelper.shops.get(shopId);
    return known?.day === TimeTool.getLastDayServerRefreshTime() ? known.info : undefined;
  }

  /** From now on purchases are heard of. */
  static init(): void {
    if (!shopHelper.isListening) AppMain.Invoke.Net.on('on_shop_change', shopHelper.onShopInfoChange);
    shopHelper.isListening = true;
  }

  static getshoplist(shopId: number, onDone: () => void = () => {}): void {
    shopHelper.init();
    askServer('game.shopHandler.list', { shopId }, ({ result }) => {
      shopHelper.keep(result.shopMap);
      onDone();
    });
  }

  /** With each login: what was bought or laid out as the line broke hasn't been heard of. */
  static renew(): void {
    shopHelper.init();
    const known = [...shopHelper.shops.keys()].filter(shopHelper.getShopInfo);
    for (const shopId of new Set([ShopId.system, ...known])) {
      lookUp('game.shopHandler.list', { shopId }, shopHelper.onShopInfoChange);
    }
  }

  static buyshop(message: Message<'game.shopHandler.buy'>, onDone: () => void): void {
    requestOnce('game.shopHandler.buy', message, () => onDone());
  }

  /** The same for the first shop, by a request of its own. */
  static readonly buySysShop = sends('game.currencyHandler.sysShopBuy');

  /** Lays out other goods: `paid` for, or for nothing when that is due. */
  static resShopList(shopId: number, paid: boolean, onDone?: () => void): void {
    requestOnce('game.shopHandler.resShopList', { shopId, paid }, onDone);
  }

  private static readonly onShopInfoChange = ({ shopMap }: PushBody<'on_shop_change'>): void => {
    shopHelper.keep(shopMap);
    Event.emit(EventKeyEnum.ShopInfoChange, shopMap.shopId);
  };

  private static keep(info: ShopInfo): void {
    shopHelper.shops.set(info.shopId, { info, day: TimeTool.getLastDayServerRefreshTime() });
    ReminderProxy.changeValue(ReminderProfessionType.ShopExistFree);
    ReminderProxy.changeValue(ReminderProfessionType.ShopExistFreeByShopIds);
  }

  static registerReminder(): void {
    const hasFree = (shopIds: number[] = []) => shopIds.some(shopHelper.hasFreeGoods);
    ReminderProxy.registerCommand(ReminderProfessionType.ShopExistFree, () => hasFree([ShopId.system]));
    ReminderProxy.registerCommand(ReminderProfessionType.ShopExistFreeByShopIds, (ids) => hasFree(ids as number[]));
  }

  // ---- goods and their limits

  /** What lies on a shop's shelf now. */
  static goodsIds(shopId: number): number[] {
    const shop = AppMain.Invoke.Config.get('comShopConfig')?.getRowFromColName('id', shopId);
    if (!shop) return [];
    const [always] = shop.shelf;
    const ids = rowsOf(AppMain.Invoke.Config, shop.name).map((row) => row.id);
    const drawn = shopHelper.getShopInfo(shopId)?.shelf?.goods ?? [];
    return ids.filter((id, index) => always === undefined || index < always || drawn.includes(id));
  }

  static goodsRow(shopId: number, goodsId: number): TableRow<GoodsTable> | null {
    const { Config } = AppMain.Invoke;
    const table = Config.getRowAttr('comShopConfig', 'id', shopId, 'name');
    return table ? (Config.get(table as GoodsTable)?.getRowFromColName('id', goodsId) ?? null) : null;
  }

  /** How many were bought in the day, week or month that the limit counts. The server may know the goods by another `id`. */
  static getBuyNum(shopId: number, goodsId: number, id = goodsId): number {
    const records = shopHelper.getShopInfo(shopId)?.shopRecordList ?? [];
    return records.findLast((record) => Number(record.goodsId) === id)?.num ?? 0;
  }

  /** Counts a purchase of which the server hasn't told yet. */
  static buySuccAddBuyNum(shopId: number, goodsId: number, n: number): void {
    const records = shopHelper.getShopInfo(shopId)?.shopRecordList;
    const record = records?.find((one) => Number(one.goodsId) === goodsId);
    if (!record) records?.push({ goodsId, num: n, totalNum: n });
    else Object.assign(record, { num: record.num + n, totalNum: record.totalNum + n });
  }

  static isBuyLimit(shopId: number, goodsId: number): boolean {
    return Boolean(shopHelper.getShopInfo(shopId) && shopHelper.goodsRow(shopId, goodsId)?.limit_type);
  }

  /** How many can still be bought; -1 without a limit. */
  static getLevelBuyLimit(shopId: number, goodsId: number, id = goodsId): number {
    const limit = shopHelper.getLimitNum(shopId, goodsId);
    return limit < 0 ? limit : Math.max(0, limit - shopHelper.getBuyNum(shopId, goodsId, id));
  }

  /** How many can be bought in a period; -1 without a limit. */
  static getLimitNum(shopId: number, goodsId: number): number {
    return shopHelper.isBuyLimit(shopId, goodsId) ? shopHelper.goodsRow(shopId, goodsId)!.limit_num : -1;
  }

  /** What one purchase costs, and how much the player has of that; nothing for what is free. */
  static getPriceInfo(shopId: number, goodsId: number): (ItemEntry & { curNum: number }) | undefined {
    const price = shopHelper.getShopInfo(shopId) && shopHelper.goodsRow(shopId, goodsId)?.price[0];
    return price && { ...price, curNum: AppMain.Invoke.Bag.getPropertyCount(price.id) };
  }

  private static hasFreeGoods(shopId: number): boolean {
    // Before the shop was asked for nobody knows what was taken.
    if (!shopHelper.getShopInfo(shopId)) return false;
    return shopHelper
      .goodsIds(shopId)
      .some((id) => !shopHelper.getPriceInfo(shopId, id) && shopHelper.getLevelBuyLimit(shopId, id) > 0);
  }
}
