import { uniqBy } from 'es-toolkit';
import { Feature } from '../../src/data/unlocks/Feature';
import { ShopId } from '../../src/shop/ShopId';
import { baseStarOf, campOf, cast } from '../cast';
import * as id from '../itemIds';
import { type ItemEntry, items, range } from '../rows';
import { principal_renown_chapter } from './campaign';

type GoodsTable =
  | 'shopSystem'
  | 'shopArena'
  | 'shopGuild'
  | 'shopScrap'
  | 'shopRift'
  | 'shopPrincipal'
  | 'shopTrade'
  | 'shopDimension'
  | 'shopWar'
  | 'shopHunt'
  | 'shopAdventure'
  | 'shopLab'
  | 'shopLabQuick'
  | 'shopSurplus';

export interface ShopRow {
  id: number;
  name: GoodsTable;
  title: string;
  /** The tab of the shop screen that has it, by its language key; '' for one with a screen of its own. */
  tab: string;
  /** The feature that opens it. */
  system_open: number;
  /** How many goods always lie there, and how many of the others at a time. Empty: all of them. */
  shelf: number[];
  /** Others are laid out for nothing after so many hours; 0: never. */
  refresh_hours: number;
  /** What it costs not to wait, and how often a day. */
  refresh_price: ItemEntry[];
  refresh_limit: number;
  /** It sells only while an event of this type runs; 0: always. */
  event: number;
}

const shopRow = (
  shopId: number,
  name: GoodsTable,
  title: string,
  tab: string,
  system_open = 0,
  more: Partial<ShopRow> = {},
): ShopRow => ({
  id: shopId,
  name,
  title,
  tab,
  system_open,
  shelf: [],
  refresh_hours: 0,
  refresh_price: [],
  refresh_limit: 0,
  event: 0,
  ...more,
});

export const comShopConfig: ShopRow[] = [
  shopRow(ShopId.system, 'shopSystem', 'shop_supplies', 'shop_supplies'),
  shopRow(ShopId.arena, 'shopArena', 'shop_arena', 'shop_arena', Feature.arena),
  shopRow(ShopId.guild, 'shopGuild', 'shop_guild', 'shop_guild', Feature.guild),
  // Also sells what calms space-time, which is needed before anything is taken apart.
  shopRow(ShopId.scrap, 'shopScrap', 'shop_scrap', 'shop_port', 0, {
    shelf: [5, 5],
    refresh_hours: 8,
    refresh_price: items([id.DIAMOND, 20]),
    refresh_limit: 5,
  }),
  shopRow(ShopId.camps, 'shopRift', 'shop_camps', 'shop_sorties', Feature.rifts),
  shopRow(ShopId.campaign, 'shopPrincipal', 'shop_campaign', ''),
  shopRow(ShopId.trade, 'shopTrade', '7_trade5', 'shop_port', Feature.trade),
  shopRow(ShopId.dimension, 'shopDimension', 'shop_dimension', 'shop_sorties', Feature.dimensionWar),
  shopRow(ShopId.war, 'shopWar', 'shop_war', 'shop_guild', Feature.guild),
  shopRow(ShopId.hunt, 'shopHunt', 'shop_hunt', 'shop_sorties', Feature.annihilation),
  shopRow(ShopId.adventure, 'shopAdventure', 'shop_adventure', 'shop_guild', Feature.guild),
  shopRow(ShopId.lab, 'shopLab', 'shop_lab', 'shop_guild', Feature.guild),
  shopRow(ShopId.labQuick, 'shopLabQuick', 'shop_labQuick', 'shop_guild', Feature.guild),
  shopRow(ShopId.surplus, 'shopSurplus', 'activity_produce', '', 0, { event: 50_799 }),
];

export interface GoodsRow {
  id: number;
  goods: ItemEntry[];
  price: ItemEntry[];
  /** 0 no limit, 1 a day, 2 a week, 3 a month, 4 for good, 5 a run of the dimension war. */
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

/** Goods for another currency stand behind those for the first. */
const counters = (...parts: GoodsRow[][]): GoodsRow[] => parts.flat().map((row, index) => ({ ...row, id: index + 1 }));

const forDiamonds = shop(id.DIAMOND, [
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
const forGold = shop(id.GOLD, [
  [id.ALLOY, 20, 40_000, 1, 2],
  [id.OIL, 20, 30_000, 1, 2],
  [id.RATION, 20, 30_000, 1, 2],
  [id.ROBOT_PART, 20, 40_000, 1, 2],
  [id.HULL_PLATE, 10, 40_000, 1, 2],
]);
export const shopSystem: GoodsRow[] = counters(forDiamonds, forGold);

/** The same at three quarters of the price, for a week. */
export const shopSurplus: GoodsRow[] = shop(id.DIAMOND, [
  [id.BUILD_TICKET, 1, 210, 2, 2],
  [id.ALLOY, 50, 60, 2, 2],
  [id.OIL, 30, 45, 2, 2],
  [id.RECAST_DIE, 5, 75, 2, 2],
  [id.COMMAND_MANUAL, 20, 75, 2, 2],
]);

export const shopGuild: GoodsRow[] = shop(id.GUILD_MERIT, [
  [id.FINE_ALLOY, 10, 100, 1, 2],
  [id.ROBOT_PART, 20, 80, 1, 3],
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
  [id.FINE_ALLOY, 5, 200, 2, 10],
  [id.ACE_TICKET, 1, 600, 2, 5],
  [id.DATA_PACK, 1, 40, 1, 20],
  // Dearer, for whoever trades more than the shop plans with.
  [id.DATA_PACK, 5, 400, 1, 20],
]);

export const shopRift: GoodsRow[] = shop(id.RIFT_SHARD, [
  [id.CAMP_TICKET, 1, 25, 2, 10],
  ...range(1, 6).map((camp): Offer => [id.sealedFrameOf(camp), 10, 150, 3, 1]),
]);

export const shopDimension: GoodsRow[] = shop(id.PHASE_CRYSTAL, [
  [id.ACE_FRAGMENT_CHOOSER, 10, 120, 5, 3],
  [id.ANCHOR_STONE, 1, 60, 5, 3],
  [id.UNIT_DATA[0], 1, 20, 5, 5],
  [id.UNIT_DATA[1], 1, 40, 5, 5],
  [id.UNIT_DATA[2], 1, 80, 5, 5],
]);

export const shopWar: GoodsRow[] = shop(id.WAR_BADGE, [
  [id.STAR_CORE, 5, 100],
  [id.ACE_EQUIP_CRATE, 1, 250],
  // The two camps that no build of their own brings.
  [id.standInOf(4), 1, 900, 3, 1],
  [id.standInOf(5), 1, 900, 3, 1],
]);

export const shopHunt: GoodsRow[] = shop(id.HUNT_MARK, [
  [id.EQUIP_CRATE, 1, 40],
  [id.FINE_EQUIP_CRATE, 1, 120],
  [id.ACE_EQUIP_CRATE, 1, 400],
  [id.RECAST_DIE, 1, 15],
  [id.TRAIT_CLAMP, 1, 80],
]);

export const shopAdventure: GoodsRow[] = shop(id.GUILD_MERIT, [
  [id.MYSTERY_CRATE, 1, 600, 2, 1],
  [id.FRAGMENT_CHOOSER, 5, 150, 1, 3],
]);

export const shopLab: GoodsRow[] = shop(id.GUILD_MERIT, [[id.REFORM_SERUM, 5, 120, 1, 3]]);
export const shopLabQuick: GoodsRow[] = shop(id.DIAMOND, [[id.REFORM_SERUM, 5, 60, 1, 2]]);

export const shopScrap: GoodsRow[] = shop(id.SCRAP, [
  [id.FRAGMENT_CRATE, 1, 60, 1, 5],
  [id.fragmentOf(22401), 5, 120, 2, 6],
  // Third, because the space-time gauge sells it from here; it has a price of its own.
  [id.CHRONO_PATCH, 1, 0, 1, 5],
  [id.fragmentOf(25401), 5, 120, 2, 6],
  [id.sealedFrameOf(6), 5, 400, 3, 10],
  // Of what was taken apart, something else lies there each day.
  ...cast
    .filter((unit) => baseStarOf(unit.id) >= 4 && ![22401, 25401].includes(unit.id))
    .map((unit): Offer => [id.fragmentOf(unit.id), 5, baseStarOf(unit.id) === 4 ? 120 : 240, 1, 2]),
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
