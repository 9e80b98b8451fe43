import { baseStarOf, campOf, cast, robots } from '../cast';
import * as id from '../itemIds';
import * as from from '../jumpIds';
import { type ItemEntry, items, range } from '../rows';
import { pilot } from './pilots';

export interface ItemRow {
  id: number;
  name: string;
  text: string;
  /** Picture: `<kind>_<tier>`, or the unit's number for units and their fragments. */
  img: string;
  /** Quality 0 to 5: grey, green, blue, purple, amber, red. */
  color: number;
  /** 0 thing, 2 equipment, 3 unit, 4 chip, 5 gift, 6 unit of a fixed star, 7 pilot. */
  itemType: number;
  /** The bag's tab: 0 none, 1 equipment, 2 props, 3 fragments, 4 accessories, 7 chips. */
  bagType: number;
  /** What using it does: 0 nothing, 1 box, 2 chooser, 3 no count of its own, 4 unit fragment, 6 sealed frame, 14 fragment chooser. */
  useType: number;
  /** Proceeds of selling one; empty = can't be sold. */
  sales: ItemEntry[];
  /** Jump ids of the places that give it. */
  obtain: number[];
  /** Most that can be owned, 0 = no limit. */
  maxLimit: number;
  showspine: number;
  /** Equipment: stars, the role that can wear it and its place on the unit, 1 to 6. */
  star: number;
  job: number;
  pos: number;
}

/** What using an item gives: fragments make a unit, boxes and choosers open a drop group. */
export interface ItemPieceRow {
  id: number;
  /** Pieces needed for one use. */
  heroCostNum: number;
  /** Drop group; 0 for unit fragments, which give the unit itself. */
  drop: number;
  /** The unit that fragments build. */
  hero: number;
  star: number;
  race: number;
}

const row = (itemId: number, img: string, color: number, more: Partial<ItemRow>): ItemRow => ({
  id: itemId,
  name: `item_${itemId}`,
  text: `item_${itemId}_text`,
  img,
  color,
  itemType: 0,
  bagType: 2,
  useType: 0,
  sales: [],
  obtain: [],
  maxLimit: 0,
  showspine: 0,
  star: 0,
  job: 0,
  pos: 0,
  ...more,
});

const thing =
  (bagType: number, useType: number) =>
  (itemId: number, kind: string, color: number, gold: number, ...obtain: number[]) =>
    row(itemId, `${kind}_${color}`, color, {
      itemType: useType ? 5 : 0,
      bagType,
      useType,
      obtain,
      sales: gold ? items([id.GOLD, gold]) : [],
    });

const currency = thing(0, 0);
const prop = thing(2, 0);
const accessory = thing(4, 0);
const box = thing(2, 1);
const chooser = thing(2, 2);
const fragmentChooser = thing(2, 14);

const fragmentSources = (star: number) =>
  star < 4
    ? [from.CAMPAIGN, from.BUILD]
    : star === 4
      ? [from.BUILD, from.SCRAP_SHOP]
      : [from.BUILD, from.WISHES, from.GUILD_SHOP];

const unitItems = cast.flatMap(({ id: unitId }) => {
  const star = baseStarOf(unitId);
  const color = Math.min(star, 5);
  return [
    row(unitId, `${unitId}`, color, {
      name: `unit_${unitId}`,
      text: `unit_${unitId}_text`,
      itemType: 3,
      bagType: 0,
      obtain: [from.BUILD],
    }),
    row(id.fragmentOf(unitId), `${unitId}`, color, {
      text: 'item_fragment_text',
      bagType: 3,
      useType: 4,
      sales: items([id.SCRAP, star]),
      obtain: fragmentSources(star),
    }),
  ];
});

const starredUnits = [
  [21501, 6],
  [23401, 5],
  [23501, 6],
  [24502, 6],
].map(([unitId, star]) =>
  row(id.starredUnit(unitId, star), `${unitId}`, 5, {
    name: `unit_${unitId}`,
    text: `unit_${unitId}_text`,
    itemType: 6,
    bagType: 0,
  }),
);

const sealedFrames = range(1, 6).map((camp) =>
  row(id.sealedFrameOf(camp), 'blueprint_4', 4, {
    text: 'item_frame_text',
    bagType: 3,
    useType: 6,
    sales: items([id.SCRAP, 4]),
    obtain: [from.RIFTS, from.GUILD_SHOP],
  }),
);

const standIns = range(1, 6).map((camp) => ({
  ...prop(id.standInOf(camp), 'core', 5, 0, from.EVENTS, from.GUILD_SHOP),
  text: 'item_standIn_text',
}));

const pilotItems = pilot.flatMap(({ id: pilotId, quality }) => [
  row(pilotId, `${pilotId}`, quality, {
    name: `pilot_${pilotId}`,
    text: `pilot_${pilotId}_text`,
    itemType: 7,
    bagType: 0,
    obtain: [from.BUILD],
  }),
  { ...accessory(id.dossierOf(pilotId), 'photo', quality, 0, from.BUILD, from.DISPATCH), text: 'item_dossier_text' },
]);

const robotItems = robots.map(({ id: robotId, quality }) =>
  row(robotId, `drone_${quality}`, quality, {
    bagType: 0,
    name: `robot_${robotId}`,
    text: `robot_${robotId}_text`,
    obtain: [from.ROBOTS],
  }),
);

const equipmentKinds = ['rifle', 'helm', 'armor', 'glove', 'boots', 'reactor'];
const equipment = range(1, 5).flatMap((job) =>
  equipmentKinds.flatMap((kind, index) =>
    range(1, 5).map((star) =>
      row(id.equipmentId(job, index + 1, star), `${kind}_${star}`, star, {
        itemType: 2,
        bagType: 1,
        useType: 3,
        text: `equipment_${job}_text`,
        sales: items([id.GOLD, 200 * star ** 3], [id.SCRAP, star]),
        obtain: [from.ANNIHILATION, star < 4 ? from.CAMPAIGN : from.ARENA_SHOP],
        job,
        pos: index + 1,
        star,
      }),
    ),
  ),
);

const chips = range(1, 5).flatMap((family) =>
  range(1, 5).map((level) =>
    row(id.chipId(family, level), `chip_${level}`, level, {
      itemType: 4,
      bagType: 7,
      useType: 3,
      text: `chip_${family}_text`,
      sales: items([id.GOLD, 500 * level ** 3]),
      obtain: [from.MOBILE_FORTRESS, from.ARENA_SHOP],
    }),
  ),
);

export const item: ItemRow[] = [
  currency(id.PLAYER_EXP, 'exp', 1, 0, from.CAMPAIGN, from.WORKSHOP),
  currency(id.GOLD, 'coin', 4, 0, from.WORKSHOP, from.DAILY_BATTLE, from.TASKS),
  currency(id.DIAMOND, 'crystal', 2, 0, from.RECHARGE, from.TASKS, from.ARENA),
  currency(id.COMBAT_DATA, 'data', 2, 0, from.WORKSHOP, from.DRILL, from.CAMPAIGN),
  currency(id.INTEL, 'photo', 3, 0, from.WORKSHOP, from.DISPATCH),
  currency(id.GUILD_MERIT, 'badge', 3, 0, from.GUILD, from.GUILD_BOSS),
  currency(id.ARENA_MEDAL, 'medal', 4, 0, from.ARENA, from.POINTS_RACE),
  currency(id.FRIEND_TOKEN, 'flower', 2, 0, from.FRIENDS),
  currency(id.SCRAP, 'gear2', 1, 0, from.RECYCLING),
  currency(id.TRADE_NOTE, 'token', 3, 0, from.SPACE_PORT),
  currency(id.DAILY_POINT, 'star', 2, 0, from.TASKS),
  currency(id.WEEKLY_POINT, 'star', 3, 0, from.TASKS),
  currency(id.REQUISITION, 'energy', 3, 0, from.CAMPAIGN, from.TASKS),
  currency(id.VIP_EXP, 'vip', 4, 0, from.RECHARGE, from.TASKS),
  currency(id.PASS_EXP, 'exp', 4, 0, from.SEASON_PASS),
  currency(id.RIFT_SHARD, 'crystal', 3, 0, from.RIFTS),
  currency(id.CLUE, 'scope', 4, 0, from.WISHES),
  currency(id.CAMPAIGN_RIBBON, 'honor', 3, 0, from.CAMPAIGN),

  prop(id.ALLOY, 'alloy', 2, 100, from.DRILL, from.CAMPAIGN, from.SHOP),
  prop(id.FINE_ALLOY, 'alloy', 4, 500, from.DRILL, from.RIFTS, from.GUILD_SHOP),
  prop(id.STAR_CORE, 'core', 4, 0, from.RIFTS, from.ARENA_SHOP, from.EVENTS),
  prop(id.RESEARCH_NOTE, 'manual', 3, 300, from.CODEX, from.DISPATCH),

  prop(id.BUILD_TICKET, 'ticket', 4, 0, from.SHOP, from.TASKS, from.EVENTS),
  prop(id.CAMP_TICKET, 'ticket', 3, 0, from.GUILD_SHOP, from.TASKS),
  prop(id.LIMITED_TICKET, 'ticket', 5, 0, from.LIMITED_EVENTS, from.SEASON_PASS),
  prop(id.WISH_TICKET, 'dice', 4, 0, from.WISHES, from.TASKS),
  prop(id.PILOT_TICKET, 'card', 2, 0, from.TASKS, from.DISPATCH),
  prop(id.ACE_TICKET, 'card', 4, 0, from.SHOP, from.EVENTS),
  prop(id.ARENA_TICKET, 'ticket', 2, 200, from.TASKS, from.ARENA_SHOP),
  prop(id.BOSS_WARRANT, 'flag', 3, 500, from.SHOP, from.TASKS),
  prop(id.SWEEP_PASS, 'clock', 2, 200, from.TASKS, from.SHOP),
  prop(id.RENAME_CARD, 'title', 3, 0, from.SHOP),
  prop(id.CHRONO_PATCH, 'clock', 4, 0, from.CAMPAIGN_SHOP, from.CAMPAIGN),
  prop(id.ANCHOR_STONE, 'beacon', 4, 0, from.DIMENSION_WAR),
  prop(id.LOUDSPEAKER, 'speaker', 2, 100, from.SHOP, from.TASKS),

  accessory(id.OIL, 'oil', 2, 200, from.DAILY_BATTLE, from.SHOP),
  accessory(id.FINE_OIL, 'oil', 4, 1000, from.ANNIHILATION, from.GUILD_SHOP),
  accessory(id.RECAST_DIE, 'dice', 3, 1000, from.ANNIHILATION, from.SHOP),
  accessory(id.TRAIT_CLAMP, 'key', 4, 2000, from.ANNIHILATION, from.EVENTS),
  accessory(id.SOLDER, 'circuit', 3, 800, from.MOBILE_FORTRESS, from.ARENA_SHOP),
  accessory(id.LINK_CRYSTAL, 'crystal', 4, 0, from.FORTRESS_ASSAULT, from.SYNC_CENTRE),
  accessory(id.RATION, 'food', 2, 150, from.DISPATCH, from.DAILY_BATTLE),
  accessory(id.INSIGNIA, 'badge', 4, 1500, from.PILOTS, from.ARENA_SHOP),
  accessory(id.ROBOT_PART, 'gear2', 2, 150, from.DAILY_BATTLE, from.GUILD_SHOP),
  accessory(id.ROBOT_CORE, 'reactor', 4, 1500, from.MOBILE_FORTRESS, from.GUILD_BOSS),
  accessory(id.HULL_PLATE, 'plate', 3, 400, from.FORTRESS_ASSAULT, from.SPACE_PORT),
  accessory(id.STAR_CHART, 'map', 4, 1000, from.FORTRESS_ASSAULT, from.SPACE_PORT),
  accessory(id.TACTICS_MANUAL, 'manual', 4, 1000, from.ARENA_SHOP, from.QUALIFYING),
  accessory(id.COMMAND_MANUAL, 'manual', 2, 300, from.DISPATCH, from.SHOP),
  accessory(id.REFORM_SERUM, 'nanites', 4, 1000, from.GUILD_BOSS, from.GUILD_SHOP),
  // handbook training: a few of each can be built into every unit type
  accessory(1091, 'cell', 2, 500, from.CODEX, from.DISPATCH),
  accessory(1092, 'plate', 2, 500, from.CODEX, from.DISPATCH),
  accessory(1093, 'skillChip', 3, 1500, from.CODEX, from.RIFTS),
  accessory(1094, 'gene', 4, 4000, from.CODEX, from.DIMENSION_WAR),

  box(id.STARTER_CRATE, 'crate', 4, 0, from.MAIL),
  box(id.DAILY_CRATE, 'crate', 2, 0, from.TASKS),
  box(id.GOLD_POUCH, 'bag', 4, 0, from.TASKS, from.CAMPAIGN),
  box(id.DATA_PACK, 'data', 3, 0, from.TASKS, from.DRILL),
  box(id.MYSTERY_CRATE, 'chest', 5, 0, from.EVENTS, from.SEASON_PASS),
  box(id.GUILD_GIFT, 'gift', 3, 0, from.GUILD),
  box(id.LUCKY_BAG, 'gift', 4, 0, from.EVENTS, from.FRIENDS),
  box(id.EQUIP_CRATE, 'crate', 1, 0, from.CAMPAIGN, from.ANNIHILATION),
  box(id.FINE_EQUIP_CRATE, 'crate', 3, 0, from.ANNIHILATION, from.ARENA_SHOP),
  box(id.ACE_EQUIP_CRATE, 'crate', 5, 0, from.ANNIHILATION, from.EVENTS),
  box(id.CHIP_BOX, 'chest', 2, 0, from.MOBILE_FORTRESS),
  box(id.FINE_CHIP_BOX, 'chest', 4, 0, from.MOBILE_FORTRESS, from.ARENA_SHOP),
  box(id.PILOT_LETTER, 'photo', 4, 0, from.DISPATCH, from.EVENTS),
  box(id.FRAGMENT_CRATE, 'fragment', 3, 0, from.CAMPAIGN, from.SCRAP_SHOP),
  box(id.ACE_FRAGMENT_CRATE, 'fragment', 5, 0, from.RIFTS, from.EVENTS),
  fragmentChooser(id.FRAGMENT_CHOOSER, 'blueprint', 3, 0, from.TASKS, from.SEASON_PASS),
  fragmentChooser(id.ACE_FRAGMENT_CHOOSER, 'blueprint', 5, 0, from.EVENTS, from.SEASON_PASS),
  chooser(id.MATERIAL_CHOOSER, 'chest', 3, 0, from.TASKS, from.GUILD),

  ...standIns,
  ...sealedFrames,
  ...unitItems,
  ...starredUnits,
  ...pilotItems,
  ...robotItems,
  ...equipment,
  ...chips,
];

/** Most units that fit into the hangar after every extension. */
export const bagMax: { name: string; num: number }[] = [{ name: 'hero_bag_max', num: 500 }];

/** Currencies that screens show with their small icon. */
export const resources: { id: number; img: string }[] = item
  .filter((row) => row.bagType === 0 && row.itemType === 0 && row.useType === 0)
  .map(({ id: itemId, img }) => ({ id: itemId, img }));

const fragmentsNeeded = [0, 0, 10, 20, 30, 50];

export const itemPiece: ItemPieceRow[] = item
  .filter(({ useType }) => useType > 0 && useType !== 3)
  .map(({ id: itemId, img, useType }) => {
    const unitId = useType === 4 ? Number(img) : 0;
    const sealedCamp = useType === 6 ? itemId - id.sealedFrameOf(0) : 0;
    const star = unitId ? baseStarOf(unitId) : sealedCamp ? 5 : 0;
    return {
      id: itemId,
      heroCostNum: fragmentsNeeded[star] || 1,
      drop: unitId ? 0 : itemId,
      hero: unitId,
      star,
      race: unitId ? campOf(unitId) : sealedCamp,
    };
  });
