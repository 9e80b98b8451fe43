import * as v from 'valibot';
import type { Claims } from '../../activity/Claims';
import type { SavedLineups } from '../../formation/lineups';
import type { GuildWarState } from '../../guild/war/WarRecord';
import type { FirstTopUps } from '../../shop/firstPay/firstTopUp';
import type { GiftOffer } from '../../shop/offers/specialGiftHelper';
import { changeOf, changesOf } from './changes';
import { featureParts } from './featureParts';
import { bit, counts, flag, formOf, id, int, items, list, mapOf, maybe, nullable, num, shape, text } from './shapes';

const monthlyCard = shape({ id: int, sTime: num, eTime: num, recode: list(int) });
export type MonthlyCard = v.InferOutput<typeof monthlyCard>;

/** Purchases of one period: the pay id stands in the list once for each. */
const periodPurchases = shape({ time: maybe(num), exchangeArr: maybe(list(int)) });

const payData = shape({
  '101-0': maybe(mapOf(int)),
  '102-0': maybe(periodPurchases),
  '103-0': maybe(periodPurchases),
  '104-0': maybe(periodPurchases),
});

/** A supply card, as long as it runs: from when on, the group of its days, and the days that were claimed. */
const royalSupply = shape({ startTime: maybe(num), startId: maybe(int), exchangeArr: maybe(list(int)) });

/** A round of savings; each day with a top-up is an entry, 0 until its reward is claimed. */
const savings = shape({ startTime: maybe(num), startId: maybe(int), exchangeMap: maybe(mapOf(int)) });

/** How far the player is in a pass, as `src/shop/pass/ladder.ts` reads it. */
const passRecord = shape({
  exp: maybe(num),
  startTime: maybe(num),
  unLock: maybe(flag),
  unLock2: maybe(flag),
  exchangeList: maybe(list(int)),
  exchangeList2: maybe(list(int)),
  weekExpTime: maybe(num),
});

const userFields = {
  userId: maybe(int),
  uid: maybe(text),
  gameId: maybe(int),
  nickname: maybe(text),
  gender: maybe(text),
  flag: maybe(id),
  headFrame: maybe(id),
  headframeMap: maybe(counts),
  bust: maybe(id),
  title: maybe(id),
  titleMap: maybe(mapOf(num)),
  level: maybe(int),
  levelExp: maybe(num),
  vip: maybe(int),
  vipExp: maybe(num),
  combat: maybe(num),
  createTime: maybe(num),
  bCreateRole: maybe(bit),
  guildId: maybe(id),
  userStep: maybe(int),
  originalUserStep: maybe(int),
  loginDayCount: maybe(int),
  threadData: maybe(shape({ threadId: maybe(int), backThreadId: maybe(int) })),
  /** The player's state in each activity, by its type and id, whose form the type tells. */
  activityData: maybe(formOf<Record<string, object>>()),
  commonCountData: maybe(
    shape({
      vipReceiveList: maybe(list(int)),
      atkAndDefMap: maybe(formOf<SavedLineups>()),
      rankRewardRecord: maybe(list(int)),
    }),
  ),
  payData: maybe(payData),
  payTotalAmount: maybe(num),
  payEveryDayAmount: maybe(num),
  cardData: maybe(list(monthlyCard)),
  createRoleGiftData: maybe(shape({ endTime: maybe(num), rewardMap: maybe(mapOf(int)) })),
  fristRechargeData: maybe(formOf<FirstTopUps>()),
  /** The day's top-up reward: 0 once it is reached, 1 once it is claimed. */
  dailyRechargeMap: maybe(mapOf(int)),
  /** Pushed offers, by gift. */
  giftMap: maybe(formOf<Record<string, Omit<GiftOffer, 'giftid'>>>()),
  privilegeTime: maybe(num),
  passData: maybe(mapOf(passRecord)),
  royalSupplyData: maybe(royalSupply),
  dailySavingsData: maybe(savings),
  dailyDealData: maybe(formOf<Claims>()),
  openServerSignData: maybe(mapOf(flag)),
  /** The weekly card: when the last of its letters comes. */
  openWeekGiftData: maybe(shape({ endTime: num })),
  heroStarMap: maybe(counts),
  chipGrade: maybe(int),
  chipLuckMap: maybe(counts),
  ...featureParts,
  activityBuildData: maybe(shape({ exchangeArr: maybe(list(int)) })),
};

/** The player record. */
const userInfo = shape(userFields);
export type UserInfo = v.InferOutput<typeof userInfo>;

/** One attribute of an equipment or a chip. */
const attrEntry = shape({ id: text, value: num });
export type AttrEntry = v.InferOutput<typeof attrEntry>;

const wornEquip = shape({ idAlias: text, pos: int, id: int });
const wornChip = shape({ idAlias: text, pos: int });
const reformSlot = shape({ reformType: int, groupId: maybe(int) });

/** What a unit has taken since it came, with the star that it came with: `src/units/growth/paid.ts` reads and notes it. */
const paid = shape({ firstStar: int, levels: maybe(items), stars: maybe(items), units: maybe(items) });

const heroFields = {
  id: int,
  idAlias: text,
  level: int,
  steps: int,
  star: int,
  lock: bit,
  syncLevel: int,
  syncHeroSteps: int,
  pilotIdAlias: text,
  paid: maybe(paid),
};
const equipFields = {
  id: int,
  idAlias: text,
  strong: int,
  strongExp: num,
  star: int,
  randomAttr: list(attrEntry),
  skill: list(int),
  reloadAttr: list(attrEntry),
  reloadSkill: list(int),
  lock: bit,
  isWear: bit,
  toHeroIdAlias: text,
};
const chipFields = {
  id: int,
  idAlias: text,
  attr: list(attrEntry),
  skill: list(int),
  reloadAttr: list(attrEntry),
  reloadSkill: list(int),
  lock: bit,
  isWear: bit,
  toHeroIdAlias: text,
};
const pilotFields = { id: int, idAlias: text, star: maybe(int), level: maybe(int), heroIdAlias: maybe(text) };
const robotFields = { idAlias: text, id: maybe(int), level: maybe(int), star: maybe(int) };
/** A count that is none must not cost the player the rest of the bag: the bag's store mends it. */
const propFields = { id: int, num: v.fallback(num, 0), idAlias: maybe(text) };

const hero = shape({
  ...heroFields,
  wearEquipMap: mapOf(wornEquip),
  wearChipMap: mapOf(wornChip),
  reformMap: mapOf(reformSlot),
});
const equip = shape(equipFields);
const chip = shape(chipFields);
const pilot = shape(pilotFields);
const robot = shape(robotFields);
const prop = shape(propFields);

export type HeroData = v.InferOutput<typeof hero>;
export type EquipData = v.InferOutput<typeof equip>;
export type ChipData = v.InferOutput<typeof chip>;
export type PilotData = v.InferOutput<typeof pilot>;
export type RobotData = v.InferOutput<typeof robot>;
export type PropData = v.InferOutput<typeof prop>;

/** The bag in the login data comes as lists, its changes as maps. */
export const bagDelta = shape({
  heroList: maybe(
    list(
      shape({
        ...heroFields,
        wearEquipList: maybe(list(wornEquip)),
        wearChipList: maybe(list(wornChip)),
        reformList: maybe(list(reformSlot)),
      }),
    ),
  ),
  equipList: maybe(list(equip)),
  chipList: maybe(list(chip)),
  pilotList: maybe(list(pilot)),
  reinforceList: maybe(list(robot)),
  propList: maybe(list(prop)),
  heroMap: maybe(changesOf(hero)),
  equipMap: maybe(changesOf(equip)),
  chipMap: maybe(changesOf(chip)),
  pilotMap: maybe(changesOf(pilot)),
  reinforceMap: maybe(changesOf(robot)),
  propMap: maybe(changesOf(prop)),
  heroCountMap: maybe(mapOf(num)),
  heroBagNum: maybe(int),
});
export type BagDelta = v.InferOutput<typeof bagDelta>;

/** Any part of the player record. */
export const userChange = changeOf(userInfo);

export const loginData = shape({
  userData: maybe(userInfo),
  guildData: maybe(shape({ guildId: maybe(id), level: maybe(int) })),
  bagData: maybe(bagDelta),
  gvgData: maybe(nullable(formOf<GuildWarState>())),
});
export type LoginData = v.InferOutput<typeof loginData>;

/** What the player has bought in a shop; `num` counts for the limit that runs, `totalNum` for good. */
export const shopInfo = shape({
  shopId: int,
  shopRecordList: list(shape({ goodsId: id, num: int, totalNum: int })),
  /** For a shop whose goods change: those that were drawn, when the next refresh becomes free, and the paid refreshes. */
  shelf: maybe(shape({ goods: list(int), freeTime: num, paid: int })),
});
