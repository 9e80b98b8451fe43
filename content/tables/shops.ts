import { uniqBy } from 'es-toolkit';
import { baseStarOf, campOf, cast } from '../cast';
import * as id from '../itemIds';
import { type ItemEntry, items, range } from '../rows';
import { principal_renown_chapter } from './campaign';

type GoodsTable = 'shopSystem' | 'shopGuild' | 'shopArena' | 'shopScrap' | 'shopPrincipal' | 'shopTrade';

/** Shops by their tab; shop 6 is the campaign's. */
export const comShopConfig: { id: number; name: GoodsTable; title: string }[] = [
  { id: 1, name: 'shopSystem', title: 'shop_supplies' },
  { id: 2, name: 'shopGuild', title: 'shop_guild' },
  { id: 3, name: 'shopArena', title: 'shop_arena' },
  { id: 4, name: 'shopScrap', title: 'shop_scrap' },
  { id: 6, name: 'shopPrincipal', title: 'shop_campaign' },
  { id: 7, name: 'shopTrade', title: '7_trade5' },
];

export interface GoodsRow {
  id: number;
  goods: ItemEntry[];
  price: ItemEntry[];
  /** 0 no limit, 1 a day, 2 a week, 3 a month, 4 for good. */
  limit_type: number;
  limit_num: number;
}

type Offer = [itemId: number, num: number, price: number, limitType?: number, limit?: number];

const shop = (currency: number, offers: Offer[]): GoodsRow[] =>
  offers.map(([itemId, num, price, limit_type = 0, limit_num = 0], index) => ({
    id: index + 1,
    goods: items([itemId, num]),
    price: price ? items([currency, price]) : [],
    limit_type,
    limit_num,
  }));

export const shopSystem: GoodsRow[] = shop(id.DIAMOND, [
  [id.GOLD_POUCH, 1, 0, 1, 1],
  [id.BUILD_TICKET, 1, 280, 1, 5],
  [id.CHRONO_PATCH, 1, 60, 1, 5],
  [id.ALLOY, 50, 80, 1, 5],
  [id.OIL, 30, 60, 1, 5],
  [id.RECAST_DIE, 5, 100, 2, 5],
  [id.BOSS_WARRANT, 1, 50, 1, 5],
  [id.COMMAND_MANUAL, 20, 100, 2, 5],
  [id.ACE_TICKET, 1, 280, 2, 10],
  [id.WISH_TICKET, 1, 280, 2, 10],
  [id.RENAME_CARD, 1, 200],
]);

export const shopGuild: GoodsRow[] = shop(id.GUILD_MERIT, [
  [id.FINE_ALLOY, 10, 100, 1, 2],
  [id.ROBOT_PART, 20, 80, 1, 3],
  [id.REFORM_SERUM, 5, 120, 1, 3],
  [id.CAMP_TICKET, 1, 200, 2, 5],
  [id.FINE_OIL, 5, 150, 2, 5],
  ...range(1, 6).map((camp): Offer => [id.standInOf(camp), 1, 3000, 3, 1]),
  [id.sealedFrameOf(4), 10, 1500, 3, 3],
  [id.fragmentOf(24501), 10, 1200, 3, 5],
]);

export const shopArena: GoodsRow[] = shop(id.ARENA_MEDAL, [
  [id.TACTICS_MANUAL, 5, 200, 1, 3],
  [id.SOLDER, 3, 150, 1, 3],
  [id.INSIGNIA, 5, 250, 2, 5],
  [id.STAR_CORE, 5, 400, 2, 5],
  [id.TRAIT_CLAMP, 1, 300, 2, 3],
  [id.FINE_EQUIP_CRATE, 1, 500, 2, 3],
  [id.FINE_CHIP_BOX, 1, 900, 3, 3],
  [id.fragmentOf(26501), 10, 1500, 3, 5],
]);

export const shopTrade: GoodsRow[] = shop(id.TRADE_NOTE, [
  [id.DISPATCH_ORDER, 1, 60, 1, 3],
  [id.ALLOY, 20, 100, 1, 5],
  [id.ROBOT_PART, 10, 90, 1, 5],
  [id.HULL_PLATE, 10, 120, 1, 5],
  [id.RESEARCH_NOTE, 3, 150, 2, 10],
  [id.PILOT_TICKET, 1, 300, 2, 5],
  [id.STAR_CHART, 1, 250, 2, 5],
  [id.BUILD_TICKET, 1, 400, 2, 3],
]);

export const shopScrap: GoodsRow[] = shop(id.SCRAP, [
  [id.FRAGMENT_CRATE, 1, 60, 1, 5],
  [id.fragmentOf(22401), 5, 120, 2, 6],
  // Third, because the space-time gauge sells it from here; it has a price of its own.
  [id.CHRONO_PATCH, 1, 0, 1, 5],
  [id.fragmentOf(25401), 5, 120, 2, 6],
  [id.sealedFrameOf(6), 5, 400, 3, 10],
]).map((row) => (row.price.length ? row : { ...row, price: items([id.REQUISITION, 10]) }));

export interface CampaignShopRow extends GoodsRow {
  /** The stage that sells it. */
  big_chapter: number;
  /** Camp and the renown that it asks for. */
  renown: [camp: number, needed: number];
}

const fragmentsOf = (camp: number, star: number, stage: number) => {
  const units = cast.filter((unit) => campOf(unit.id) === camp && baseStarOf(unit.id) === star);
  return id.fragmentOf(units[stage % units.length].id);
};

/** What a camp sells in a stage, and the renown from which on it does. */
const campGoods = (camp: number, stage: number): [renown: number, ...Offer][] => [
  [0, stage === 1 ? id.FRAGMENT_CRATE : id.CAMP_TICKET, 1, stage === 1 ? 10 : 25, 1, 3],
  [20, fragmentsOf(camp, 4, stage), 5, 30, 2, 4],
  [50, id.dossierOf(7000 + camp), 5, 50, 2, 2],
  [80, id.standInOf(camp), 1, 120, 3, 2],
  [110, fragmentsOf(camp, 5, stage), 10, 160, 3, 2],
  [140, id.sealedFrameOf(camp), 10, 240, 4, 1],
];

/** In each stage of the story, the camps that its chapters are about. */
const sellers = uniqBy(
  principal_renown_chapter.flatMap(({ big_chapter, camp_id }) => camp_id.map((camp) => ({ big_chapter, camp }))),
  ({ big_chapter, camp }) => `${big_chapter}-${camp}`,
);

export const shopPrincipal: CampaignShopRow[] = sellers.flatMap(({ big_chapter, camp }) => {
  const goods = campGoods(camp, big_chapter);
  const offers = goods.map(([, ...offer]): Offer => offer);
  return shop(id.CHRONO_COIN, offers).map((row, index) => ({
    ...row,
    // Players' files know them by it, whatever is added to the story.
    id: big_chapter * 1000 + camp * 100 + row.id,
    big_chapter,
    renown: [camp, goods[index][0]] as [number, number],
  }));
});
