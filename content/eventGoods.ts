import * as id from './itemIds';
import { type ItemEntry, items, range } from './rows';

/** What the events of the table `activity1` give and ask for. */

interface Goal {
  id: number;
  value: number;
  num?: number;
  reward: ItemEntry[];
}

export const loginGifts = items(
  [id.GOLD, 20_000],
  [id.BUILD_TICKET, 1],
  [id.DIAMOND, 60],
  [id.CAMP_TICKET, 1],
  [id.FRAGMENT_CRATE, 2],
  [id.DIAMOND, 100],
  [id.BUILD_TICKET, 2],
).map((gift, index) => ({ id: index + 1, reward: [gift] }));

/** The first to reach a level share its copies. */
export const levelRace: Goal[] = [300, 200, 120, 60, 30].map((num, index) => ({
  id: index + 1,
  value: (index + 1) * 10,
  num,
  reward: items([id.DIAMOND, (index + 1) * 100]),
}));

/** By the money, in cents, that was paid during the event. */
export const topUpGoals: Goal[] = [
  [600, 2],
  [3000, 5],
  [6800, 8],
  [12_800, 12],
  [32_800, 25],
].map(([value, tickets], index) => ({ id: index + 1, value, reward: items([id.LIMITED_TICKET, tickets]) }));

/** By points: one for each point of industry experience. */
export const supplyGoals: Goal[] = [
  [50, 2],
  [150, 4],
  [300, 6],
  [600, 10],
].map(([value, tickets], index) => ({ id: index + 1, value, reward: items([id.BUILD_TICKET, tickets]) }));

/** What a pack of an event costs, in cents, and how often it is sold to a player. */
export const eventPacks: { price: number; limit: number; item: ItemEntry[] }[] = [
  { price: 0, limit: 1, item: items([id.DIAMOND, 20], [id.BUILD_TICKET, 1]) },
  { price: 600, limit: 2, item: items([id.DIAMOND, 300], [id.BUILD_TICKET, 3]) },
  { price: 3000, limit: 2, item: items([id.DIAMOND, 1500], [id.BUILD_TICKET, 10]) },
  { price: 6800, limit: 1, item: items([id.DIAMOND, 3400], [id.BUILD_TICKET, 20]) },
];

/** The first pay row of each event that sells these packs: a purchase tells nothing but its row. */
export const PACKS_OF_WEEK = 2101;
export const PACKS_OF_SUPPLIES = 2111;
export const PACKS_OF_WINTER = 2121;
/** And of those that sell one for each star that a chosen unit reaches. */
export const STARS_OF_CHOICE = 2181;
export const STARS_OF_WEEK = 2191;

export const packsFrom = (firstPayId: number) =>
  eventPacks.map(({ limit, item }, index) => ({
    id: index + 1,
    item,
    purchaseLimit: limit,
    payId: firstPayId + index,
  }));

/** A bag of fifteen days; every third day the player chooses. */
export const halfMonthBag = {
  payId: 2131,
  days: range(1, 15).map((day) =>
    day % 3
      ? { id: day, reward: items([id.DIAMOND, 60]) }
      : { id: day, reward: items([id.BUILD_TICKET, 1], [id.STAR_CORE, 5], [id.FINE_ALLOY, 10]), choice: true },
  ),
};

/** All of it costs 500 tokens; whoever pays no money earns enough for a third. */
export const exchange = [
  { item: [id.LIMITED_TICKET, 3], price: 150, most: 1 },
  { item: [id.ACE_FRAGMENT_CHOOSER, 15], price: 150, most: 1 },
  { item: [id.STAR_CORE, 5], price: 60, most: 1 },
  { item: [id.BUILD_TICKET, 1], price: 60, most: 1 },
  { item: [id.FINE_ALLOY, 5], price: 20, most: 2 },
  { item: [id.GOLD_POUCH, 3], price: 20, most: 2 },
].map(({ item: [goods, num], price, most }, index) => ({
  id: index + 1,
  item: items([goods, num]),
  costItem: items([id.EVENT_TOKEN, price]),
  maxExchange: most,
}));

/** What the places of a challenge bring when it ends. */
export const eventPrizes = [
  [1, 1, 300],
  [2, 3, 250],
  [4, 10, 200],
  [11, 50, 150],
  [51, 100, 100],
  [101, 9999, 50],
].map(([min_rank, max_rank, diamonds]) => ({ min_rank, max_rank, reward: items([id.DIAMOND, diamonds]) }));
const rankReward = eventPrizes.map(({ min_rank, max_rank, reward }) => ({ above: min_rank, below: max_rank, reward }));

export const endlessStairs = { rankReward };

/** The best hit of the day against these, and the places of the whole event. */
export const wanted = {
  bossType: 1,
  damageReward: [30_000, 80_000, 200_000, 400_000, 800_000, 1_500_000].map((damage, index) => ({
    id: index + 1,
    damage,
    reward: items([id.DIAMOND, 10], [id.EVENT_TOKEN, 5]),
  })),
  rankReward,
};

/** Twenty levels; the tasks of a day are worth one of them. */
export const eventPass = {
  payId: 2141,
  /** In diamonds, for a level. */
  levelPrice: 100,
  /** Levels that come with the paid rewards, and the experience that is then handed out each day. */
  unlockLevels: 5,
  dailyExp: 50,
  tasks: range(730_101, 730_105),
  levels: range(0, 20).map((level) => ({
    level,
    needed_exp: level * 100,
    reward_0: level === 0 ? [] : passGoods(level, level === 20 ? [id.LIMITED_TICKET, 5] : undefined),
    reward_1:
      level === 0
        ? []
        : level === 20
          ? items([id.MYSTERY_CRATE, 3], [id.LIMITED_TICKET, 10])
          : items(
              [id.DIAMOND, 60],
              [[id.STAR_CORE, id.FINE_ALLOY, id.BUILD_TICKET][level % 3], level % 3 === 2 ? 1 : 5],
            ),
  })),
};

function passGoods(level: number, last?: [number, number]): ItemEntry[] {
  const goods: [number, number][] = [
    [id.GOLD, 20_000],
    [id.EVENT_TOKEN, 5],
    [id.ALLOY, 20],
    [id.DIAMOND, 30],
  ];
  return items(last ?? goods[level % goods.length]);
}

/**
 * Twelve lockers a level, one of them with the grand prize. A key costs tokens or diamonds. Each prize waits from its
 * level on, and there are only so many of it.
 */
export const luggage = {
  costItemId: [id.EVENT_TOKEN],
  turn: { tokens: 10, diamonds: 30, diamondsADay: 10 },
  levels: 12,
  prizes: (
    [
      [1, id.BUILD_TICKET, 2, 4],
      [1, id.STAR_CORE, 5, 4],
      [1, id.FINE_ALLOY, 10, 4],
      [2, id.ACE_TICKET, 2, 2],
      [3, id.ACE_FRAGMENT_CHOOSER, 10, 2],
      [4, id.LIMITED_TICKET, 3, 2],
      [6, id.ACE_EQUIP_CRATE, 1, 1],
    ] as const
  ).map(([from, goods, num, stock], index) => ({ id: index + 1, from, stock, item: items([goods, num]) })),
  finds: items(
    [id.GOLD, 20_000],
    [id.GOLD, 10_000],
    [id.COMBAT_DATA, 5000],
    [id.COMBAT_DATA, 2000],
    [id.ALLOY, 20],
    [id.OIL, 10],
    [id.RATION, 10],
    [id.ROBOT_PART, 10],
    [id.HULL_PLATE, 5],
    [id.FRAGMENT_CRATE, 1],
    [id.DIAMOND, 20],
  ),
};
