/*
 * Sells goods for items and remembers what each player has bought. Both buying routes end in buy,
 * which makes its checks before it takes the price, then gives the goods, records the purchase and
 * tells the client. Limits need no reset at midnight: a record carries the start of its period,
 * and purchasesOf compares that with the present period whenever it is read.
 */
import { principal_renown_chapter } from '../../content/tables/campaign';
import {
  comShopConfig,
  type GoodsRow,
  shopArena,
  shopGuild,
  shopPrincipal,
  shopScrap,
  shopSystem,
  shopTrade,
} from '../../content/tables/shops';
import type { ItemEntry } from '../../src/net/protocol';
import { limits } from '../../src/shop/limits';
import { campaignOf, currentThread } from '../campaign/progress';
import { chapterLev } from '../campaign/story';
import { Code, feature, refuse } from '../feature';
import type { Player } from '../players/Player';
import { give, take, times } from '../rules/inventory';
import type { Tally } from '../rules/tallies';

/** How often something was bought: in the period of its limit, and in all. */
interface Purchases extends Tally {
  totalNum: number;
}

/** Purchases by shop, then by goods. */
export type ShopRecords = Record<string, Record<string, Purchases>>;

const campaignShop = 6;
/**
 * The keys have to match the names in comShopConfig, through which goodsOf finds the shelf of a
 * shop.
 */
const shelves: Record<string, GoodsRow[]> = { shopSystem, shopGuild, shopArena, shopScrap, shopPrincipal, shopTrade };

/** The shops that take items for items. */
export const shops = feature({
  'game.shopHandler.list': (player, { shopId }) => ({ shopMap: recordOf(player, shopId) }),

  'game.shopHandler.buy': (player, { shopId, goodsId, num }) => {
    buy(player, shopId, goodsId, num);
    return {};
  },

  'game.threadHandler.buyItem': (player, { goodsId, num }) => ({ rewards: buy(player, campaignShop, goodsId, num) }),
});

function buy(player: Player, shopId: number, goodsId: number, num: number): ItemEntry[] {
  const goods = goodsOf(shopId).find((row) => row.id === goodsId);
  if (!goods) throw refuse(Code.noSuchThing);
  // Checked here and not in the campaign route, because the general buying route can name this
  // shop as well.
  if (shopId === campaignShop) checkCamp(player, goodsId);
  const bought = purchasesOf(player, shopId, goods);
  // An order is filled whole or not at all. With a limit of 5 and 3 bought, 2 more pass and 3 more
  // are refused. Goods without a limit type skip this.
  if (goods.limit_type && bought.num + num > goods.limit_num) throw refuse(Code.soldOut);
  take(player, times(goods.price, num));
  const rewards = give(player, times(goods.goods, num));
  // "bought" has already been brought up to the present period, so an outdated count isn't carried
  // on here, while the total is.
  const after = { num: bought.num + num, totalNum: bought.totalNum + num, since: bought.since };
  player.own.shops = { ...player.own.shops, [shopId]: { ...player.own.shops?.[shopId], [goodsId]: after } };
  player.tell('on_shop_change', { shopMap: recordOf(player, shopId) });
  return rewards;
}

function goodsOf(shopId: number): GoodsRow[] {
  const shop = comShopConfig.find(({ id }) => id === shopId);
  if (!shop) throw refuse(Code.noSuchThing);
  return shelves[shop.name];
}

function recordOf(player: Player, shopId: number) {
  // Goods never bought are left out. Goods bought in an earlier period stay in the list with a num
  // of 0, since their total isn't 0.
  const shopRecordList = goodsOf(shopId)
    .map((goods) => ({ goodsId: goods.id, ...purchasesOf(player, shopId, goods) }))
    .filter(({ totalNum }) => totalNum)
    .map(({ goodsId, num, totalNum }) => ({ goodsId, num, totalNum }));
  return { shopId, shopRecordList };
}

/** What was bought before this day, week or month no longer counts for its limit. */
function purchasesOf({ own, calendar, now }: Player, shopId: number, { id, limit_type }: GoodsRow): Purchases {
  const period = limits[limit_type]?.period;
  // Goods without a period get 0, which matches the 0 stored with their last purchase, so their
  // count never lapses. With a weekly limit, 3 bought last week read as num 0 and totalNum 3 this
  // week.
  const since = period ? calendar.startOf(period, now) : 0;
  const last = own.shops?.[shopId]?.[id];
  return { num: last?.since === since ? last.num : 0, totalNum: last?.totalNum ?? 0, since };
}

/** A camp sells to those whom it thinks well of, and only in stages that they have reached. */
function checkCamp(player: Player, goodsId: number): void {
  // The row is taken for granted: buy has already found these goods on the campaign shop's shelf.
  const { big_chapter, renown } = shopPrincipal.find(({ id }) => id === goodsId)!;
  const [camp, needed] = renown;
  const [chapter] = chapterLev(currentThread(player));
  // A chapter without a row counts as stage 0, which closes goods of any higher stage. A camp
  // missing from campMap likewise counts as renown 0.
  const stage = principal_renown_chapter.find((row) => row.chapter === chapter)?.big_chapter ?? 0;
  if (big_chapter > stage) throw refuse(Code.notActive);
  if ((campaignOf(player).campMap[camp] ?? 0) < needed) throw refuse(Code.renownTooLow);
}
