/*
 * Sells goods for items and keeps for each player what was bought and which goods were drawn.
 * Buying and refreshing first check that the shop is unlocked and its event is running, while the
 * list needs only a known shop id. A shop with a shelf has some goods that always lie there and
 * others that are drawn. The draw belongs to one game day and is made anew when the shelf is next
 * read on another day, so even asking for the list can write to the player's record.
 */
import { tables } from '../../content';
import { principal_renown_chapter } from '../../content/tables/campaign';
import { comShopConfig, type GoodsRow, type ShopRow, shopPrincipal } from '../../content/tables/shops';
import { hour } from '../../src/foundation/tools/Calendar';
import type { ItemEntry } from '../../src/net/protocol';
import { limits } from '../../src/shop/limits';
import { ShopId } from '../../src/shop/ShopId';
import { activitiesAt, type RunningActivity } from '../activity/schedule';
import { currentThread } from '../campaign/progress';
import { chapterLev } from '../campaign/story';
import { Code, feature, refuse } from '../feature';
import type { Player } from '../players/Player';
import { give, take, times } from '../rules/inventory';
import { count, countOf, type Tally } from '../rules/tallies';
import { isUnlocked } from '../rules/unlocks';

/** How often something was bought: in the period of its limit, and in all. */
interface Purchases extends Tally {
  /**
   * Grows over all periods. The record of a shop lists goods by this number, so something bought
   * last week still shows up, with a num of 0.
   */
  totalNum: number;
}

/** Purchases by shop, then by goods. */
export type ShopRecords = Record<string, Record<string, Purchases>>;

/** The goods that were drawn for a shelf on the game day that began then, and from when on others cost nothing. */
export interface ShopShelf {
  /**
   * The start of the game day, not the moment of the draw. A shelf whose start differs from
   * today's is replaced when it is read.
   */
  day: number;
  /**
   * Ids of the drawn goods only; those that always lie there are not among them.
   */
  goods: number[];
  freeTime: number;
}

/** The shops that take items for items. */
export const shops = feature({
  'game.shopHandler.list': (player, { shopId }) => ({ shopMap: recordOf(player, shopOf(shopId)) }),

  'game.shopHandler.buy': (player, { shopId, goodsId, num }) => {
    buy(player, shopId, goodsId, num);
    return {};
  },

  'game.currencyHandler.sysShopBuy': (player, { id, count }) => ({ rewards: buy(player, ShopId.system, id, count) }),

  'game.threadHandler.buyItem': (player, { goodsId, num }) => ({ rewards: buy(player, ShopId.campaign, goodsId, num) }),

  'game.shopHandler.resShopList': (player, { shopId, paid }) => {
    const shop = openShop(player, shopId);
    const shelf = shelfOf(player, shop);
    // A shop without a shelf has nothing to draw anew.
    if (!shelf) throw refuse(Code.notActive);
    // A paid refresh keeps this time, so paying does not put off the next free one.
    let { freeTime } = shelf;
    if (paid) {
      // The same tally is read as "paid" in the record that goes to the client, so both must use
      // one key.
      count(player, paidRefreshes(shop), { most: shop.refresh_limit });
      take(player, shop.refresh_price);
    } else {
      // With refresh_hours of 8, a free refresh at 10:00 moves the time to 18:00: a request at
      // 17:59 is refused, one at 18:00 passes.
      if (player.now < freeTime) throw refuse(Code.notActive);
      freeTime = player.now + shop.refresh_hours * hour;
    }
    layOut(player, shop, freeTime);
    player.tell('on_shop_change', { shopMap: recordOf(player, shop) });
    return {};
  },
});

function buy(player: Player, shopId: number, goodsId: number, num: number): ItemEntry[] {
  const shop = openShop(player, shopId);
  // Searches only what is on sale now. Goods that were not drawn today are refused just like an id
  // that does not exist.
  const goods = onSale(player, shop).find((row) => row.id === goodsId);
  if (!goods) throw refuse(Code.noSuchThing);
  if (shopId === ShopId.campaign) checkCamp(player, goodsId);
  const bought = purchasesOf(player, shopId, goods);
  // Only purchases of the current period count. With a limit of 5 and 3 bought, 2 more pass
  // because 5 > 5 is false, and 3 more are refused. A limit_type of 0 sets no limit.
  if (goods.limit_type && bought.num + num > goods.limit_num) throw refuse(Code.soldOut);
  // The price goes before the goods come, so what is bought cannot help to pay for itself.
  take(player, times(goods.price, num));
  const rewards = give(player, times(goods.goods, num));
  const after = { num: bought.num + num, totalNum: bought.totalNum + num, since: bought.since };
  // Copies each level, so that the purchases of other goods and other shops stay. The start of the
  // period is stored with the count, which is how a later read tells that the count is out of
  // date.
  player.own.shops = { ...player.own.shops, [shopId]: { ...player.own.shops[shopId], [goodsId]: after } };
  player.tell('on_shop_change', { shopMap: recordOf(player, shop) });
  return rewards;
}

function shopOf(shopId: number): ShopRow {
  const shop = comShopConfig.find(({ id }) => id === shopId);
  if (!shop) throw refuse(Code.noSuchThing);
  return shop;
}

function openShop(player: Player, shopId: number): ShopRow {
  const shop = shopOf(shopId);
  if (shop.system_open && !isUnlocked(player.user, shop.system_open)) throw refuse(Code.notActive);
  const isOpen = ({ info }: RunningActivity) => info.type === shop.event;
  if (shop.event && !activitiesAt(player, player.now).some(isOpen)) throw refuse(Code.eventOver);
  return shop;
}

/**
 * A shop's row names the table in which its goods are.
 */
const goodsOf = ({ name }: ShopRow): GoodsRow[] => tables[name];

function recordOf(player: Player, shop: ShopRow) {
  const shopRecordList = goodsOf(shop)
    .map((goods) => ({ goodsId: goods.id, ...purchasesOf(player, shop.id, goods) }))
    .filter(({ totalNum }) => totalNum)
    .map(({ goodsId, num, totalNum }) => ({ goodsId, num, totalNum }));
  // May draw a new shelf and store it, if the last one is not of today.
  const shelf = shelfOf(player, shop);
  if (!shelf) return { shopId: shop.id, shopRecordList };
  const { goods, freeTime } = shelf;
  return { shopId: shop.id, shopRecordList, shelf: { goods, freeTime, paid: countOf(player, paidRefreshes(shop)) } };
}

/** What was bought before this day, week or month no longer counts for its limit. */
function purchasesOf({ own, calendar, now }: Player, shopId: number, { id, limit_type }: GoodsRow): Purchases {
  // A limit without a period gets 0 as its start, so its count never runs out. With a weekly one,
  // 3 bought last week carry that week's start; this week's start differs, so num is 0 while
  // totalNum stays 3.
  const period = limits[limit_type]?.period;
  const since = period ? calendar.startOf(period, now) : 0;
  const last = own.shops[shopId]?.[id];
  return { num: last?.since === since ? last.num : 0, totalNum: last?.totalNum ?? 0, since };
}

// ---- shelves on which other goods lie each day

const paidRefreshes = ({ id }: ShopRow) => `shelf ${id}`;

function onSale(player: Player, shop: ShopRow): GoodsRow[] {
  const shelf = shelfOf(player, shop);
  const [always] = shop.shelf;
  // The position in the table decides: with a shelf of [4, 6], rows 0 to 3 are always on sale and
  // the other 6 come from the rows after them. Moving rows in the table changes which goods are
  // fixed.
  return goodsOf(shop).filter(({ id }, index) => !shelf || index < always || shelf.goods.includes(id));
}

function shelfOf(player: Player, shop: ShopRow): ShopShelf | undefined {
  if (!shop.shelf.length) return undefined;
  const known = player.own.shelves[shop.id];
  // The server's clock may have been ahead.
  const freeTime = Math.min(known?.freeTime ?? 0, player.now + shop.refresh_hours * hour);
  // A shop that the player has not seen yet has no day, which also leads to a first draw.
  const isOfToday = known?.day === player.calendar.startOf('day', player.now);
  // A new day brings other goods but does not reset the time of the free refresh.
  return isOfToday ? { ...known, freeTime } : layOut(player, shop, freeTime);
}

function layOut(player: Player, shop: ShopRow, freeTime: number): ShopShelf {
  const [always, drawn] = shop.shelf;
  const others = goodsOf(shop).slice(always);
  const goods = player.random.some(others, drawn).map(({ id }) => id);
  const shelf = { day: player.calendar.startOf('day', player.now), goods, freeTime };
  player.own.shelves = { ...player.own.shelves, [shop.id]: shelf };
  return shelf;
}

/** A camp sells to those whom it thinks well of, and only in stages that they have reached. */
function checkCamp(player: Player, goodsId: number): void {
  // The row must exist; this is called only once the goods were found on sale in the campaign
  // shop.
  const { big_chapter, renown } = shopPrincipal.find(({ id }) => id === goodsId)!;
  const [camp, needed] = renown;
  const [chapter] = chapterLev(currentThread(player));
  // A chapter without a row counts as stage 0, which leaves only goods whose big_chapter is not
  // above 0.
  const stage = principal_renown_chapter.find((row) => row.chapter === chapter)?.big_chapter ?? 0;
  if (big_chapter > stage) throw refuse(Code.notActive);
  // A camp with which the player has no renown yet counts as 0.
  if ((player.own.campaign.campMap[camp] ?? 0) < needed) throw refuse(Code.renownTooLow);
}
