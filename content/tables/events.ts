import { ActivityTag as Tag, ActivityType as Type } from '../../src/activity/activities';
import type { Period } from '../../src/foundation/tools/Calendar';
import type { ActivityData } from '../../src/net/protocol';
import * as goods from '../eventGoods';
import * as id from '../itemIds';
import { type ItemEntry, items, range } from '../rows';

/** Activities that the server runs, and when. */
export interface ActivityRow {
  type: Type;
  /** The screen that shows it. */
  tag: Tag;
  name: string;
  /** One dry line under the name. */
  text: string;
  /** It comes anew with each of these spans, for everybody; 'arrival': once for each player, from the first day on. */
  every: Exclude<Period, 'day'> | 'arrival';
  /** In days from there to its first one. */
  after: number;
  /** In days; 0 = without an end. */
  lasts: number;
  btnSort: number;
  /** What clients need to know of it, by type. */
  data: ActivityData;
}
type Time = Pick<ActivityRow, 'every' | 'after' | 'lasts'>;

const arrival = (lasts = 0): Time => ({ every: 'arrival', after: 0, lasts });
const everyWeek: Time = { every: 7, after: 0, lasts: 7 };
/** In every other week. */
const weekOfTwo = (week: 1 | 2): Time => ({ every: 14, after: (week - 1) * 7, lasts: 7 });
/** In some weeks of a wheel that turns every four. */
const weeks = (first: number, last = first): Time => ({
  every: 28,
  after: (first - 1) * 7,
  lasts: (last - first + 1) * 7,
});
/** From 18 December to 2 January. */
const turnOfTheYear: Time = { every: 'year', after: -14, lasts: 16 };

const shownBy =
  (tag: Tag) =>
  (type: Type, name: string, time: Time, data: ActivityData = {}, btnSort = 1): ActivityRow => ({
    type,
    tag,
    name,
    text: `${name}_text`,
    ...time,
    btnSort,
    data,
  });
const limited = shownBy(Tag.limitTimeActivity);
const launch = shownBy(Tag.limitTimeOpenServerActivity);
const supplies = shownBy(Tag.reinforcement);
const winter = shownBy(Tag.christmas);

const packs = (first: number): ActivityData => ({ giftBag: goods.packsFrom(first) });

export const activity1: ActivityRow[] = [
  shownBy(Tag.sevenDayActivity)(Type.ActivitySeven, 'activity_seven_days', arrival(10)),
  shownBy(Tag.limitTimeHero)(Type.limitTimeHero, 'activity_limited_unit', arrival(14)),
  supplies(Type.reinforcement, 'activity_reinforcements', arrival(30), { goals: goods.supplyGoals }),
  supplies(Type.limitTimeGift, 'activity_supply_packs', arrival(30), packs(goods.PACKS_OF_SUPPLIES), 2),
  launch(Type.openServerLvUp, 'activity_level_race', arrival(14), { goals: goods.levelRace }),
  shownBy(Tag.wonderfulActivity)(Type.dailyGift, 'activity_daily_deals', arrival()),

  // every week
  limited(Type.sevenActivity, 'activity_login_gift', everyWeek, { sevenDay: goods.loginGifts }),
  limited(Type.limitTimeGift, 'activity_limited_packs', everyWeek, packs(goods.PACKS_OF_WEEK), 9),
  limited(Type.hangUpActivity, 'activity_workshop_bonus', everyWeek, { item: id.EVENT_TOKEN }),

  // a fight, something to spend tokens on, and draws or growth: each week another one of each
  limited(Type.plotChallenge, 'activity_story', weeks(1), {}, 2),
  limited(Type.boosChallenge, 'activity_boss', weeks(2), goods.wanted, 2),
  limited(Type.infiniteChallenge, 'activity_infinite', weeks(3), goods.endlessStairs, 2),
  limited(Type.dimensionWarReset, 'activity_dimension_war', weeks(4), {}, 2),
  limited(Type.turnCardActivity, 'activity_cards', weekOfTwo(1), goods.luggage, 3),
  limited(
    Type.exchangeActivity,
    'activity_exchange',
    weekOfTwo(2),
    { itemId: id.EVENT_TOKEN, exchange: goods.exchange },
    3,
  ),
  limited(Type.limitTimeProduce, 'activity_produce', weeks(4), {}, 4),
  limited(Type.limitBuild, 'activity_limited_build', weeks(1, 2), { sum: 7 }),
  limited(Type.wishBuild, 'activity_wish_build', weeks(3, 4), { sum: 8 }),
  limited(Type.activityUpStarGift, 'activity_star_up', weeks(1, 2), {}, 5),
  limited(Type.limitTimeUpStar, 'activity_star_choice', weeks(4), {}, 5),
  limited(Type.halfMoonGiftBag, 'activity_half_month', weeks(2, 3), goods.halfMonthBag, 6),
  limited(Type.limitTimeRecharge, 'activity_top_up', weeks(3), { goals: goods.topUpGoals }, 6),
  limited(Type.activityPass, 'activity_pass', weeks(1, 4), { pass: goods.eventPass }, 7),

  winter(Type.christmasSet, 'activity_winter_lights', turnOfTheYear),
  winter(Type.christmasWish, 'activity_winter_wishes', turnOfTheYear, {}, 2),
  winter(Type.christmasGift, 'activity_winter_gifts', turnOfTheYear, {}, 3),
  winter(Type.limitTimeGift, 'activity_winter_packs', turnOfTheYear, packs(goods.PACKS_OF_WINTER), 4),
];

/** Daily sign-in: by day of the month, and shorter in February. */
const signReward = (day: number): ItemEntry[] => {
  if (day % 7 === 0) return items([id.BUILD_TICKET, day / 7]);
  if (day % 5 === 0) return items([id.FRAGMENT_CRATE, 2]);
  return [
    items([id.FINE_ALLOY, 5 + Math.floor(day / 6)]),
    items([id.DIAMOND, 20 + day]),
    items([id.STAR_CORE, 2 + Math.floor(day / 10)]),
  ][day % 3];
};
export const signup: { id: number; signup1: ItemEntry[]; signup2: ItemEntry[] }[] = range(1, 31).map((day) => ({
  id: day,
  signup1: signReward(day),
  signup2: day > 29 ? [] : signReward(day),
}));

/** Type 1 ordinary months, 2 February. */
export const SignupCumulative: { id: number; type: number; day: number; drop: ItemEntry[] }[] = [1, 2].flatMap((type) =>
  [5, 12, 20, type === 2 ? 28 : 30].map((day, index) => ({
    id: type * 10 + index + 1,
    type,
    day,
    drop: index === 3 ? items([id.ACE_FRAGMENT_CHOOSER, 20]) : items([id.BUILD_TICKET, index + 1]),
  })),
);

/** Eight days after a server opens: a unit on the second and on the last. */
export const serverSignGift: { day: number; reward: ItemEntry[] }[] = [
  items([id.BUILD_TICKET, 5]),
  items([24401, 1]),
  items([id.DIAMOND, 300]),
  items([id.GOLD, 200_000]),
  items([id.FINE_EQUIP_CRATE, 2]),
  items([id.STAR_CORE, 20]),
  items([id.BUILD_TICKET, 10]),
  items([23502, 1]),
].map((reward, index) => ({ day: index + 1, reward }));

/** Level funds: diamonds for levels, and more of them for those who bought the fund. */
export const activityLevelConfig: { type: number; level: number; pay: number; zs: number }[] = [
  { type: 1, level: 1, pay: 2041, zs: 3000 },
  { type: 2, level: 50, pay: 2042, zs: 6000 },
];
export const activityLevel: { id: number; type: number; level: number; zs1: number; zs2: number }[] =
  activityLevelConfig.flatMap(({ type }) =>
    range(1, 5).map((step) => ({
      id: type * 10 + step,
      type,
      level: (type - 1) * 50 + step * 10,
      zs1: 50 * step,
      zs2: 200 * type * step,
    })),
  );

export const activitySupplyConfig: { pay: number; zs: number }[] = [{ pay: 2031, zs: 300 }];
export const activitySupply: { id: number; days: number; drop: ItemEntry[] }[] = range(1, 30).map((days) => ({
  id: 1,
  days,
  drop: days % 5 === 0 ? items([id.BUILD_TICKET, 1], [id.DIAMOND, 100]) : items([id.DIAMOND, 100]),
}));

export const activityEveryday: { id: number; days: number; drop: ItemEntry[]; pay: number }[] = range(1, 7).map(
  (days) => ({
    id: 1,
    days,
    drop: items([id.DIAMOND, 60 + days * 10], [id.LUCKY_BAG, 1]),
    pay: 2051,
  }),
);

/** Conditions: 1 campaign thread, 2 login days, 3 monthly card, 4 all of them: they bring the unit. */
export const activityLimitHero: { id: number; taskType: number; value: number; text: string; reward: ItemEntry[] }[] = [
  { id: 1, taskType: 1, value: 10_003, text: 'limited_unit_campaign', reward: items([id.BUILD_TICKET, 3]) },
  { id: 2, taskType: 2, value: 3, text: 'limited_unit_login', reward: items([id.BUILD_TICKET, 3]) },
  { id: 3, taskType: 3, value: 1, text: 'limited_unit_card', reward: items([id.BUILD_TICKET, 4]) },
  { id: 4, taskType: 4, value: 0, text: 'limited_unit_all', reward: items([22501, 1]) },
];

export const acHeroStarUpConfig: { apply: number[] }[] = [{ apply: [23501, 21501, 22501, 26501, 24502, 25501] }];

export const activity_eventStarUp: {
  id: number;
  eventHero: number;
  star: number;
  free_item: ItemEntry[];
  pay: number;
  pay_item: ItemEntry[];
}[] = range(6, 10).map((star) => ({
  id: star,
  eventHero: 23501,
  star,
  free_item: items([id.STAR_CORE, star]),
  pay: 2055 + star,
  pay_item: items([id.fragmentOf(23501), 25], [id.STAR_CORE, star * 2], [id.GOLD, 100_000]),
}));

/** The same for a unit that the player chooses, by the event that asks for it. */
export const acHeroStarUp: {
  id: number;
  type: number;
  star: number;
  free_item: ItemEntry[];
  pay: number;
  pay_item: ItemEntry[];
}[] = [
  [Type.upStarGift, goods.STARS_OF_CHOICE],
  [Type.limitTimeUpStar, goods.STARS_OF_WEEK],
].flatMap(([type, firstPayId]) =>
  range(6, 10).map((star) => ({
    id: firstPayId + star - 6,
    type,
    star,
    free_item: items([id.STAR_CORE, star]),
    pay: firstPayId + star - 6,
    pay_item: items([id.ACE_FRAGMENT_CHOOSER, 20], [id.STAR_CORE, star * 2], [id.GOLD, 100_000]),
  })),
);

/** What a place in the backup drive brings. */
export const reinforcementRank: { min_rank: number; max_rank: number; reward: ItemEntry[] }[] = [
  { min_rank: 1, max_rank: 10, reward: items([id.DIAMOND, 100]) },
  { min_rank: 11, max_rank: 100, reward: items([id.DIAMOND, 50]) },
];

/** Units of five stars that a player has ever had, and what they bring. */
export const activityBuild: { id: number; num: number; reward: ItemEntry[] }[] = [3, 10, 20, 35, 50].map(
  (num, index) => ({ id: index + 1, num, reward: items([id.BUILD_TICKET, 2 * (index + 1)]) }),
);

/** The weekly card: what each of its letters brings. */
export const openWeekGift: { pay: number; days: number; reward: ItemEntry[] }[] = [
  { pay: 2171, days: 7, reward: items([id.DIAMOND, 80], [id.BUILD_TICKET, 1]) },
];
