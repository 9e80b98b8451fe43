import { VipRight } from '../../src/data/vipRight';
import {
  eventPacks,
  eventPass,
  halfMonthBag,
  PACKS_OF_SUPPLIES,
  PACKS_OF_WEEK,
  PACKS_OF_WINTER,
  STARS_OF_CHOICE,
  STARS_OF_WEEK,
} from '../eventGoods';
import {
  A_DAY,
  A_MONTH,
  dailyDeals,
  dailyGifts,
  diamondPacks,
  type Gift,
  monthlyGifts,
  ONCE,
  openingGifts,
  packs,
  weeklyGifts,
} from '../gifts';
import {
  ACE_FRAGMENT_CHOOSER,
  BUILD_TICKET,
  DIAMOND,
  FINE_ALLOY,
  GOLD,
  GOLD_POUCH,
  LUCKY_BAG,
  MYSTERY_CRATE,
  PILOT_TICKET,
  STAR_CORE,
  starredUnit,
  VIP_EXP,
} from '../itemIds';
import { type ItemEntry, items, range, tidy } from '../rows';
import { pvp_qualifying_config } from './arena';
import { space_station_config } from './workshop';

export interface PayRow {
  id: number;
  /** Product text sent to the channels. */
  info: string;
  /** In cents; 0 = free. */
  price: number;
  /** 101 limited for the account, 102 a day, 103 a week, 104 a month; 100 unlimited. */
  type: number;
  android1: string;
  ios1: string;
  vipExp: ItemEntry[];
  /** What the purchase gives: a drop group, 0 when its feature grants it. */
  drop: number;
}

export interface RechargeGiftRow {
  id: number;
  /** Language key; diamonds have none. */
  name: string;
  sort: number;
  pay: number;
  drop: number;
  /** Its crate, from the smallest, 0, to the largest, 3; of diamonds the jar. */
  packImg: string;
  limit_buy: number;
  level_bottom: number;
  level_top: number;
  vip_limit: number;
  main_limit: number[];
  virtual_limit: number[];
}

const pays = (id: number, info: string, price: number, type: number, drop = 0): PayRow => ({
  id,
  info,
  price,
  type,
  android1: `hangar.pay.${id}`,
  ios1: `hangar.pay.${id}`,
  vipExp: price ? items([VIP_EXP, price / 10]) : [],
  drop,
});

const UNLIMITED = 100;

export const pay: PayRow[] = [
  ...diamondPacks.map(({ id, price, diamonds }) => pays(id, `${diamonds} diamonds`, price, ONCE, id)),
  ...packs.map(({ id, price, period }) => pays(id, `Supply pack ${id}`, price, period, id)),
  pays(2001, 'Patrol card, 30 days', 3000, UNLIMITED, 401),
  pays(2002, 'Admiral card, 30 days', 9800, UNLIMITED, 402),
  pays(2011, 'Workshop privilege, 15 days', 1200, UNLIMITED),
  pays(2021, 'Daily pass', 6800, UNLIMITED),
  pays(2022, 'Builder pass', 6800, UNLIMITED),
  pays(2023, 'Hunter pass', 6800, UNLIMITED),
  pays(2031, 'Royal supply, 30 days', 3000, A_MONTH),
  pays(2041, 'Pilot fund', 6800, ONCE),
  pays(2042, 'Captain fund', 12_800, ONCE),
  pays(2051, 'Savings box', 600, A_DAY),
  ...[2061, STARS_OF_CHOICE, STARS_OF_WEEK].flatMap((first) =>
    range(6, 10).map((star) => pays(first + star - 6, `Star-up pack, ${star} stars`, 3000, UNLIMITED)),
  ),
  ...[PACKS_OF_WEEK, PACKS_OF_SUPPLIES, PACKS_OF_WINTER].flatMap((first) =>
    eventPacks.map(({ price }, index) => pays(first + index, `Event pack ${index + 1}`, price, UNLIMITED)),
  ),
  pays(2171, 'Weekly card', 1200, ONCE),
  pays(eventPass.payId, 'Event pass', 3000, UNLIMITED),
  pays(halfMonthBag.payId, 'Half-month bag', 3000, UNLIMITED),
  pays(2071, 'Surprise offer', 600, ONCE),
  pays(2072, 'Opening day builds', 1200, ONCE),
  pays(2073, 'Opening day steel', 600, ONCE),
  pays(2074, 'Welcome offer', 600, ONCE),
  pays(2081, 'Heart gift, 10 parts', 600, UNLIMITED),
  pays(2082, 'Heart gift, 20 parts', 3000, UNLIMITED),
];

const giftRow = ({ id, limit, level, price }: Gift, index: number): RechargeGiftRow => ({
  id,
  name: `pack_${id}`,
  sort: index + 1,
  pay: id,
  drop: id,
  packImg: String(price === 0 ? 0 : index),
  limit_buy: limit,
  level_bottom: level ?? 0,
  level_top: 0,
  vip_limit: 0,
  main_limit: [],
  virtual_limit: [],
});

export const rechargeDaily = dailyGifts.map(giftRow);
export const rechargeWeekly = weeklyGifts.map(giftRow);
export const rechargeMonthly = monthlyGifts.map(giftRow);
export const rechargeOpen = openingGifts.map(giftRow);

export interface DailyDealRow extends RechargeGiftRow {
  /** 1 free, 2 paid, 3 all that is paid together. */
  type: number;
  /** Drop group. */
  reward: number;
}
export const dailyDeal: DailyDealRow[] = dailyDeals.map((deal, index) => ({
  ...giftRow(deal, index),
  type: [1, 2, 2, 3][index],
  reward: deal.id,
}));

export const rechargeShop: (RechargeGiftRow & { extra: number; firstTimes: number })[] = diamondPacks.map(
  ({ id, price, extra }, index) => ({
    ...giftRow({ id, price, limit: 0, period: ONCE, contents: [] }, index),
    name: '',
    packImg: String(index + 1),
    extra,
    firstTimes: 2,
  }),
);

export const rechargeShopConfig: {
  id: number;
  menu_1_text: string;
  menu_2: number[];
  menu_2_text: string;
  config_id: string;
}[] = [
  {
    id: 1,
    menu_1_text: 'recharge_packs',
    menu_2: [1, 2, 3, 4],
    menu_2_text: 'recharge_daily,recharge_weekly,recharge_monthly,recharge_diamonds',
    config_id: 'rechargeDaily,rechargeWeekly,rechargeMonthly,rechargeShop',
  },
  { id: 2, menu_1_text: 'recharge_cards', menu_2: [], menu_2_text: '', config_id: '' },
  { id: 3, menu_1_text: 'recharge_vip', menu_2: [], menu_2_text: '', config_id: '' },
  { id: 4, menu_1_text: 'recharge_privilege', menu_2: [], menu_2_text: '', config_id: '' },
  { id: 5, menu_1_text: 'recharge_opening', menu_2: [], menu_2_text: '', config_id: 'rechargeOpen' },
  { id: 6, menu_1_text: 'recharge_deals', menu_2: [], menu_2_text: '', config_id: '' },
];

export const monthlyCard: { id: number; pay: number; drop_buy: number }[] = [
  { id: 1, pay: 2001, drop_buy: 401 },
  { id: 2, pay: 2002, drop_buy: 402 },
];

const [forSale, forAnybody] = ['buy_count', 'buy_free'].map((name) =>
  Number(pvp_qualifying_config.find((row) => row.name === name)!.value[0]),
);

/** What rises with the VIP level, and from which on. */
const rights: [id: number, text: string, from: number, value: (vip: number) => number][] = [
  [VipRight.workshopGold, 'vip_right_gold', 1, (vip) => vip * 5],
  [VipRight.hangar, 'vip_right_bag', 1, (vip) => vip * 10],
  [VipRight.qualifying, 'vip_right_arena', 2, (vip) => Math.min(forSale - forAnybody, Math.ceil(vip / 2))],
  [VipRight.speedUps, 'vip_right_workshop', 4, (vip) => vip - 2],
  [VipRight.surveys, 'vip_right_wish', 5, () => 1],
  [VipRight.hunts, 'vip_right_hunt', 6, (vip) => Math.floor(vip / 3)],
];

export const vipRight: { id: number; pay: string }[] = rights.map(([id, text]) => ({ id, pay: text }));

export interface VipRow {
  id: number;
  /** Total VIP experience at which the level is reached. */
  pay: number;
  /** Flat triples: right, value, 1 when new at this level. */
  client_right: number[];
  monthly_card_1_extra_drop: number;
  monthly_card_2_extra_drop: number;
}

const vipExperience = [
  0, 60, 300, 980, 1980, 3980, 6980, 11_980, 19_980, 29_980, 49_980, 79_980, 119_980, 179_980, 259_980, 399_980,
];

export const vip: VipRow[] = vipExperience.map((experience, id) => ({
  id,
  pay: experience,
  client_right: rights
    .filter(([, , from]) => id >= from)
    .flatMap(([right, , from, value]) => [right, value(id), Number(id === from)]),
  monthly_card_1_extra_drop: 410 + id,
  monthly_card_2_extra_drop: 430 + id,
}));

export interface VipPackRow {
  id: number;
  limit_vip: number;
  cost: ItemEntry[];
  reward: ItemEntry[];
}

export const vipPack: VipPackRow[] = range(0, 15).map((level) => {
  const price = level === 0 ? 10 : tidy(60 * level ** 1.6);
  return {
    id: 100 + level,
    limit_vip: level,
    cost: items([DIAMOND, price]),
    reward: [
      ...items([BUILD_TICKET, 1 + level], [GOLD_POUCH, 2 + level]),
      ...(level > 3 ? items([STAR_CORE, 3 * level]) : []),
      ...(level > 7 ? items([ACE_FRAGMENT_CHOOSER, 2 * level]) : []),
    ],
  };
});

export const fristRecharge: {
  id: number;
  pay: number;
  hero: number;
  drop: ItemEntry[];
  maildrop: ItemEntry[];
  day: number;
}[] = [
  {
    id: 1,
    pay: 600,
    hero: 23501,
    drop: items([23501, 1]),
    maildrop: items([DIAMOND, 200]),
    day: 3,
  },
  { id: 2, pay: 9800, hero: 24502, drop: items([24502, 1], [STAR_CORE, 30], [MYSTERY_CRATE, 3]), maildrop: [], day: 0 },
];

export const DailyRecharge: { id: number; pay: number; drop: number }[] = [{ id: 1, pay: 600, drop: 500 }];

const stationSetting = (name: string) => Number(space_station_config.find((row) => row.name === name)!.value[0]);

export const chargePrivilege: { id: number; drop: number; ma_elimination_extra_chance: number }[] = [
  { id: 2011, drop: 500, ma_elimination_extra_chance: 1 },
];

/** What the privilege brings, as those places have it that honour it. */
export const chargePrivilegeC: { id: number; text: string; value: number }[] = [
  { id: 1, text: 'privilege_hunt', value: chargePrivilege[0].ma_elimination_extra_chance },
  { id: 2, text: 'privilege_workshop', value: stationSetting('privilege_speed') },
  { id: 3, text: 'privilege_speedUps', value: stationSetting('quicken_privilege') },
];

export interface GiftPushRow {
  giftid: number;
  /** 1 = offered on one of the server's first days, 2 = after a battle, 3 = to a new player. */
  event: number;
  /** Event 1: the open-server day. */
  param: number;
  payid: number;
  reward: ItemEntry[];
  /** Where it is offered: 1 home, 2 star-up, 3 to 5 battles, 6 industry, 7 workshop. */
  scene: number[];
  /** Its diamonds, in percent of what the same money buys by the jar. */
  titletext: number;
  desctext: string;
}

const offers: Omit<GiftPushRow, 'titletext'>[] = [
  {
    giftid: 1,
    event: 1,
    param: 1,
    payid: 2072,
    reward: items([DIAMOND, 600], [BUILD_TICKET, 10]),
    scene: [1],
    desctext: 'gift_first_day',
  },
  {
    giftid: 2,
    event: 1,
    param: 1,
    payid: 2073,
    reward: items([DIAMOND, 300], [FINE_ALLOY, 30]),
    scene: [1],
    desctext: 'gift_first_day_parts',
  },
  {
    giftid: 3,
    event: 2,
    param: 0,
    payid: 2071,
    reward: items([DIAMOND, 300], [LUCKY_BAG, 3], [PILOT_TICKET, 5]),
    scene: [2, 3, 4],
    desctext: 'gift_after_battle',
  },
  {
    giftid: 4,
    event: 3,
    param: 0,
    payid: 2074,
    reward: items([DIAMOND, 300], [BUILD_TICKET, 5], [GOLD_POUCH, 5]),
    scene: [1],
    desctext: 'gift_welcome',
  },
];

const diamondsInCents = 10;

export const giftpush: GiftPushRow[] = offers.map((offer) => {
  const diamonds = offer.reward.find(({ id }) => id === DIAMOND)?.num ?? 0;
  const { price } = pay.find(({ id }) => id === offer.payid)!;
  return { ...offer, titletext: Math.floor((diamonds * diamondsInCents * 100) / price) };
});

export interface PassConfigRow {
  id: string;
  /** Days, after which it begins anew. */
  lasts: number;
  level_cost: ItemEntry[];
  quest_show: number[];
  unlock_type_0: number;
  unlock_param_0: ItemEntry[];
  unlock_type_1: number;
  unlock_param_1: number[];
  weekly_exp: number[];
  /** Levels that come with the paid rewards. */
  unlock_levels: number;
}

const pass = (id: string, payId: number, quests: number[], more: Partial<PassConfigRow> = {}): PassConfigRow => ({
  id,
  lasts: 30,
  level_cost: items([DIAMOND, 100]),
  quest_show: quests,
  unlock_type_0: 0,
  unlock_param_0: [],
  unlock_type_1: 1,
  unlock_param_1: [payId],
  weekly_exp: [],
  unlock_levels: 0,
  ...more,
});

export const passConfig: PassConfigRow[] = [
  pass('dailyQuestPass', 2021, [], { weekly_exp: [300] }),
  pass('summonPass', 2022, [720001, 720002], { lasts: 60, unlock_levels: 10 }),
  pass('MAPass', 2023, [720011, 720012], { lasts: 60, unlock_levels: 10 }),
];

export interface PassRewardRow {
  id: string;
  level: number;
  needed_exp: number;
  reward_0: ItemEntry[];
  reward_1: ItemEntry[];
}

const freeRewards = [
  items([GOLD, 20_000]),
  items([BUILD_TICKET, 1]),
  items([DIAMOND, 50]),
  items([PILOT_TICKET, 1]),
  items([STAR_CORE, 5]),
];
const paidRewards = [
  items([DIAMOND, 100], [GOLD_POUCH, 2]),
  items([BUILD_TICKET, 2], [FINE_ALLOY, 5]),
  items([STAR_CORE, 10], [LUCKY_BAG, 1]),
];

export const passRewardConfig: PassRewardRow[] = passConfig.flatMap(({ id }) =>
  range(0, 30).map((level) => ({
    id,
    level,
    needed_exp: level * 100,
    reward_0: level === 0 ? [] : level === 30 ? items([starredUnit(23501, 6), 1]) : freeRewards[level % 5],
    reward_1:
      level === 0 ? [] : level === 30 ? items([ACE_FRAGMENT_CHOOSER, 50], [MYSTERY_CRATE, 3]) : paidRewards[level % 3],
  })),
);
