import { baseStarOf, campOf, cast, robots } from '../cast';
import * as id from '../itemIds';
import { type ItemEntry, items, range } from '../rows';
import { sourcesOf } from '../sources';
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
  obtain: sourcesOf(itemId),
  maxLimit: 0,
  showspine: 0,
  star: 0,
  job: 0,
  pos: 0,
  ...more,
});

const thing =
  (bagType: number, useType: number) =>
  (itemId: number, kind: string, color: number, gold = 0) =>
    row(itemId, `${kind}_${color}`, color, {
      itemType: useType ? 5 : 0,
      bagType,
      useType,
      sales: gold ? items([id.GOLD, gold]) : [],
    });

const currency = thing(0, 0);
const prop = thing(2, 0);
const accessory = thing(4, 0);
const box = thing(2, 1);
const chooser = thing(2, 2);
const fragmentChooser = thing(2, 14);

const unitItems = cast.map(({ id: unitId }) =>
  row(unitId, `${unitId}`, baseStarOf(unitId), {
    name: `unit_${unitId}`,
    text: `unit_${unitId}_text`,
    itemType: 3,
    bagType: 0,
  }),
);

/** Two-star units come whole. */
const fragments = cast
  .filter(({ id: unitId }) => baseStarOf(unitId) > 2)
  .map(({ id: unitId }) =>
    row(id.fragmentOf(unitId), `${unitId}`, baseStarOf(unitId), {
      text: 'item_fragment_text',
      bagType: 3,
      useType: 4,
      sales: items([id.SCRAP, baseStarOf(unitId)]),
    }),
  );

/** Handed out by offers, or given back: a four-star unit that was raised before it became material. */
const starredUnits = [
  [21501, 6],
  [23501, 6],
  [24502, 6],
  ...cast.filter(({ id: unitId }) => baseStarOf(unitId) === 4).map(({ id: unitId }) => [unitId, 5]),
].map(([unitId, star]) =>
  row(id.starredUnit(unitId, star), `${unitId}`, 5, {
    name: `unit_${unitId}`,
    text: `unit_${unitId}_text`,
    itemType: 6,
    bagType: 0,
  }),
);

const sealedFrames = range(1, 6).map((camp) =>
  row(id.sealedFrameOf(camp), `blueprint_4_camp${camp}`, 4, {
    text: 'item_frame_text',
    bagType: 3,
    useType: 6,
    sales: items([id.SCRAP, 4]),
  }),
);

const standIns = range(1, 6).map((camp) => ({
  ...prop(id.standInOf(camp), 'core', 5),
  img: `core_5_camp${camp}`,
  text: 'item_standIn_text',
}));

const pilotItems = pilot.flatMap(({ id: pilotId, quality }) => [
  row(pilotId, `${pilotId}`, quality, {
    name: `pilot_${pilotId}`,
    text: `pilot_${pilotId}_text`,
    itemType: 7,
    bagType: 0,
  }),
  { ...accessory(id.dossierOf(pilotId), `dossier${pilotId}`, quality), text: 'item_dossier_text' },
]);

const robotItems = robots.map(({ id: robotId, quality }) =>
  row(robotId, `${robotId}`, quality, {
    bagType: 0,
    name: `robot_${robotId}`,
    text: `robot_${robotId}_text`,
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
        job,
        pos: index + 1,
        star,
      }),
    ),
  ),
);

const chips = range(1, 5).flatMap((family) =>
  range(1, 5).map((level) =>
    row(id.chipId(family, level), `chip${family}_${level}`, level, {
      itemType: 4,
      bagType: 7,
      useType: 3,
      text: `chip_${family}_text`,
      sales: items([id.GOLD, 500 * level ** 3]),
    }),
  ),
);

export const item: ItemRow[] = [
  currency(id.PLAYER_EXP, 'exp', 1),
  currency(id.GOLD, 'coin', 4),
  currency(id.DIAMOND, 'crystal', 2),
  currency(id.COMBAT_DATA, 'data', 2),
  currency(id.INTEL, 'energy', 2),
  currency(id.GUILD_MERIT, 'badge', 3),
  currency(id.ARENA_MEDAL, 'medal', 4),
  currency(id.FRIEND_TOKEN, 'flower', 2),
  currency(id.SCRAP, 'gear2', 1),
  currency(id.TRADE_NOTE, 'token', 3),
  currency(id.DAILY_POINT, 'star', 2),
  currency(id.WEEKLY_POINT, 'star', 3),
  currency(id.REQUISITION, 'energy', 3),
  currency(id.VIP_EXP, 'vip', 4),
  currency(id.PASS_EXP, 'exp', 4),
  currency(id.RIFT_SHARD, 'crystal', 3),
  currency(id.CLUE, 'scope', 4),
  currency(id.EVENT_TOKEN, 'tin', 3),
  currency(id.WAR_BADGE, 'badge', 5),
  currency(id.HUNT_MARK, 'token', 4),
  currency(id.PHASE_CRYSTAL, 'crystal', 5),
  currency(id.CHRONO_COIN, 'timeCoin', 3),
  currency(id.CAMPAIGN_RIBBON, 'honor', 3),

  prop(id.ALLOY, 'alloy', 2, 100),
  prop(id.FINE_ALLOY, 'alloy', 4, 500),
  prop(id.STAR_CORE, 'core', 4),
  prop(id.RESEARCH_NOTE, 'manual', 3, 300),

  prop(id.BUILD_TICKET, 'ticket', 4),
  prop(id.CAMP_TICKET, 'ticket', 3),
  prop(id.LIMITED_TICKET, 'ticket', 5),
  prop(id.WISH_TICKET, 'dice', 4),
  prop(id.PILOT_TICKET, 'card', 2),
  prop(id.ACE_TICKET, 'card', 4),
  { ...prop(id.REFORM_CUBE, 'cube', 4), sales: items([id.REFORM_SERUM, 1]) },
  prop(id.BOSS_WARRANT, 'flag', 3, 500),
  prop(id.RENAME_CARD, 'title', 3),
  prop(id.CHRONO_PATCH, 'clock', 4),
  prop(id.ANCHOR_STONE, 'beacon', 4),
  prop(id.DISPATCH_ORDER, 'ticket', 2, 200),

  accessory(id.OIL, 'oil', 2, 200),
  accessory(id.FINE_OIL, 'oil', 4, 1000),
  accessory(id.RECAST_DIE, 'dice', 3, 1000),
  accessory(id.TRAIT_CLAMP, 'key', 4, 2000),
  accessory(id.SOLDER, 'circuit', 3, 800),
  accessory(id.LINK_CRYSTAL, 'crystal', 4),
  accessory(id.RATION, 'food', 2, 150),
  accessory(id.INSIGNIA, 'badge', 4, 1500),
  accessory(id.ROBOT_PART, 'gear2', 2, 150),
  accessory(id.ROBOT_CORE, 'reactor', 4, 1500),
  accessory(id.HULL_PLATE, 'plate', 3, 400),
  accessory(id.STAR_CHART, 'map', 4, 1000),
  accessory(id.TACTICS_MANUAL, 'manual', 4, 1000),
  accessory(id.COMMAND_MANUAL, 'manual', 2, 300),
  accessory(id.REFORM_SERUM, 'nanites', 4, 1000),
  // handbook training: a few of each can be built into every unit type
  accessory(id.UNIT_DATA[0], 'unitData', 2, 500),
  accessory(id.UNIT_DATA[1], 'unitData', 4, 1500),
  accessory(id.UNIT_DATA[2], 'unitData', 5, 3000),
  accessory(id.EVOLVED_SAMPLE, 'gene', 4, 4000),

  box(id.STARTER_CRATE, 'crate', 4),
  box(id.DAILY_CRATE, 'crate', 2),
  box(id.GOLD_POUCH, 'bag', 4),
  box(id.DATA_PACK, 'data', 3),
  box(id.MYSTERY_CRATE, 'chest', 5),
  box(id.GUILD_GIFT, 'gift', 3),
  box(id.LUCKY_BAG, 'gift', 4),
  box(id.EQUIP_CRATE, 'crate', 1),
  box(id.FINE_EQUIP_CRATE, 'crate', 3),
  box(id.ACE_EQUIP_CRATE, 'crate', 5),
  box(id.CHIP_BOX, 'chest', 2),
  box(id.FINE_CHIP_BOX, 'chest', 4),
  box(id.STAR_CORE_BOX, 'chest', 3),
  box(id.UNIT_DATA_CHEST, 'chest', 5),
  box(id.PILOT_LETTER, 'photo', 4),
  box(id.FRAGMENT_CRATE, 'fragment', 3),
  box(id.ACE_FRAGMENT_CRATE, 'fragment', 5),
  fragmentChooser(id.FRAGMENT_CHOOSER, 'blueprint', 3),
  fragmentChooser(id.ACE_FRAGMENT_CHOOSER, 'blueprint', 5),
  chooser(id.MATERIAL_CHOOSER, 'chest', 3),

  ...standIns,
  ...sealedFrames,
  ...unitItems,
  ...fragments,
  ...starredUnits,
  ...pilotItems,
  ...robotItems,
  ...equipment,
  ...chips,
];

/** Most units that fit into the hangar after every extension, and the diamonds that one extension costs. */
export const bagMax: { name: string; num: number }[] = [
  { name: 'hero_bag_max', num: 500 },
  { name: 'hero_bag_price', num: 50 },
];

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
