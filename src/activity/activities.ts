import { Feature } from '../data/unlocks/Feature';
import type { ActivityInfo } from '../net/protocol';

/** The screen or button that shows an activity. */
export const ActivityTag = {
  limitTimeActivity: 1,
  wonderfulActivity: 2,
  mainEntrance: 3,
  sevenDayActivity: 4,
  reinforcement: 5,
  limitTimeHero: 6,
  limitTimeOpenServerActivity: 7,
  christmas: 9,
} as const;
export type ActivityTag = (typeof ActivityTag)[keyof typeof ActivityTag];

/** The server's names. Where the folder of one has another name, that stands beside it. */
export const ActivityType = {
  ActivitySeven: 1, // sevenDays
  openServerLvUp: 202, // levelRace
  limitTimeRecharge: 203, // goals
  limitTimeHero: 204, // limitedUnit
  reinforcement: 205, // supplies
  boosChallenge: 500, // challenges
  turnCardActivity: 501, // luggage
  hangUpActivity: 502, // port/workshop
  exchangeActivity: 503, // market
  sevenActivity: 504, // loginGift
  dimensionWarReset: 505, // dimensionWar
  halfMoonGiftBag: 506, // lunchBox
  limitBuild: 507, // gacha/build
  limitTimeGift: 508, // packs
  plotChallenge: 509, // story
  activityPass: 510, // shop/pass
  activityUpStarGift: 511, // starUp
  wishBuild: 512, // gacha/build
  infiniteChallenge: 513, // challenges
  christmasSet: 514, // winter
  christmasWish: 515, // winter
  christmasGift: 516, // winter
  preferentialGift: 1002,
  mainMenu_5000: 5000,
  limitTimeProduce: 50799, // market
  limitTimeUpStar: 506999, // starUp
  monthSign: 90001, // signIn
  pilotgift: 90002, // levelFund
  royalSupply: 90003,
  dailySavings: 90004, // savings
  dailyGift: 90005, // shop/deals
  upStarGift: 90006, // starUp
  openServerSign: 90007, // launchWeeks
  spaceChallenge: 90008,
  limitTimeBuildHero: 90009, // recruitment
  openWeekGift: 90010, // launchWeeks
} as const;
export type ActivityType = (typeof ActivityType)[keyof typeof ActivityType];

/** Shown by other screens than the activities' own. */
export const typesWithoutTab: number[] = [ActivityType.limitBuild, ActivityType.wishBuild, ActivityType.hangUpActivity];

/** Activities that a feature of their own opens. */
export const unlockOfType: Record<number, number | undefined> = {
  [ActivityType.openServerLvUp]: Feature.levelOffers,
  [ActivityType.limitTimeRecharge]: Feature.limitedRecharges,
};

/** What opens the screen that shows the activities of a tag. */
export const unlockOfTag: Record<number, number | undefined> = {
  [ActivityTag.limitTimeActivity]: Feature.limitedEvents,
  [ActivityTag.wonderfulActivity]: Feature.events,
  [ActivityTag.limitTimeOpenServerActivity]: Feature.launchEvents,
};

/** The item that an activity is paid with, where it has one of its own. */
export const currencyOf = ({ dataList }: ActivityInfo): number | undefined =>
  dataList.costItemId?.[0] ?? dataList.itemId;
