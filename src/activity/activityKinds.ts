/*
 * Ties activity types to their panel, their picture and the helper functions that judge them, so
 * that ActivityHelper can treat all kinds alike through its `kinds`. When a new activity list
 * arrives, each `load` runs; `isOpen` can then keep a tab off the lists, and `dot` with
 * `isWaiting` drives the red dots. `part` tells isAboutLists which change of the player record may
 * close an event. A type without an entry counts as open and has no dot. Functions named directly
 * in the table are read while this module loads, so their helpers must be ready by then.
 */
import { ReminderProfessionType as Kind } from '../data/reminders/ReminderProfessionType';
import type { UserInfo } from '../net/protocol';
import { dailyGiftHelper } from '../shop/deals/dailyGiftHelper';
import { activityPassHelper } from '../shop/pass/activityPassHelper';
import { ActivityType } from './activities';
import { bossChallengeData } from './challenges/bossChallengeData';
import { infiniteChallengeHelper } from './challenges/infiniteChallengeHelper';
import { limitTimeRechargeHelper } from './goals/limitTimeRechargeHelper';
import { openServerSignHelper } from './launchWeeks/openServerSignHelper';
import { openWeekGiftHelper } from './launchWeeks/openWeekGiftHelper';
import { pilotgiftHelper } from './levelFund/pilotgiftHelper';
import { openServerLvUpHelper } from './levelRace/openServerLvUpHelper';
import { limitTimeHeroHelper } from './limitedUnit/limitTimeHeroHelper';
import { sevenActivityHelper } from './loginGift/sevenActivityHelper';
import { activityTurnCardHelper } from './luggage/activityTurnCardHelper';
import { halfMonthGiftHelper } from './lunchBox/halfMonthGiftHelper';
import { limitTimeExchangeHelper } from './market/limitTimeExchangeHelper';
import { limitTimeGiftHelper } from './packs/limitTimeGiftHelper';
import { activityBuildHelper } from './recruitment/activityBuildHelper';
import { royalSupplyHelper } from './royalSupply/royalSupplyHelper';
import { dailySavingsHelper } from './savings/dailySavingsHelper';
import { monthSignHelper } from './signIn/monthSignHelper';
import { spaceChallengeHelper } from './spaceChallenge/spaceChallengeHelper';
import { upStarGiftHelper } from './starUp/upStarGiftHelper';
import { plotChallengeHelper } from './story/plotChallengeHelper';
import { accumulatedPointsHelper } from './supplies/accumulatedPointsHelper';

/** How the client shows a kind of activity. */
type ActivityKind = (Waiting | NeverWaiting) & {
  /** Its panel: the path behind "ActivityPrefab/". */
  panel: string;
  /** The picture behind the panel; one with a screen of its own brings that along. */
  background?: string;
  /** Language key of its rules. */
  i18nHelp?: string;
  /** Asks for what isn't in the player record: at login, and when a day begins. */
  load?(): void;
  /** For those that always run: false once nothing in it is left to come. */
  isOpen?(): boolean;
  /** The part of the player record that decides about that, beside the activity's own state. */
  part?: keyof UserInfo;
};

/** What shows a red dot while something in it waits for the player. */
interface Waiting {
  /**
   * registerReminder registers a check under this key for each kind that has one, and markSeen
   * makes the same key count anew while isTodayNotOpen holds for the activity. The check may come
   * without an activity id; that turns into 0 and asks for any activity of the type. No two
   * entries name the same dot, so each answers for one type: even the star-up kinds keep
   * UpStarGift and upStarGiftRed apart.
   */
  dot: Kind;
  /** The dot is that of a button of its own at home, not of a poster. */
  hasButton?: boolean;
  /**
   * ActivityHelper calls this last, once the activity has the right type and id, runs now and has
   * its tag unlocked, so an implementation needn't test those again. It goes through the
   * activities until one answers true: with two running of type 508, where only the second waits,
   * the dot shows after two calls. The call is made on the entry of the table, so in a helper's
   * function that is named there directly `this` is that entry; a plain static method can't reach
   * its class through it.
   */
  isWaiting(activityId: number): boolean;
}
/**
 * Forbids the three fields instead of leaving them out, so an entry has both `dot` and `isWaiting`
 * or neither, and `hasButton` can't stand without them. An entry with a dot but no `isWaiting`
 * doesn't compile. As both halves of the union know the fields, ActivityHelper can read `dot` and
 * `hasButton` from any kind without first asking which half it is; for dimensionWarReset both are
 * undefined, and its reminder type is null.
 */
type NeverWaiting = { [Field in keyof Waiting]?: undefined };

/**
 * Shared by the types 511, 506999 and 90006, so another panel path or picture here changes all
 * three. Two of them spread it into an object of their own and add a dot; limitTimeUpStar is this
 * very object and stays without one, so registerReminder passes over it.
 */
const starUps = { panel: 'upStarGift/upStarGiftPrefab', background: 'img_upStarGift_bg' };

/** The kinds of activities that a screen of events can show. The others have screens of their own, or are still to come. */
export const activityKinds: Partial<Record<number, ActivityKind>> = {
  [ActivityType.sevenActivity]: {
    panel: 'sevenActivity/sevenActivity',
    background: 'img_loginGift_bg',
    dot: Kind.ActivitySevenGift,
    isWaiting: sevenActivityHelper.sevenActivityRed,
  },
  [ActivityType.boosChallenge]: {
    panel: 'boosChallenge/bossChallengePrefab',
    background: 'img_wanted_bg',
    i18nHelp: 'challenge_boss_help',
    dot: Kind.bossChallenge,
    isWaiting: bossChallengeData.bossChallengeRed,
  },
  [ActivityType.infiniteChallenge]: {
    panel: 'infiniteChallenge/infiniteChallengePrefab',
    background: 'img_stairs_bg',
    i18nHelp: 'challenge_infinite_help',
    dot: Kind.infiniteChallengeRed,
    isWaiting: infiniteChallengeHelper.getRedCount,
  },
  [ActivityType.dimensionWarReset]: { panel: 'dimensionWarReset/dimensionWarReset', background: 'img_dimensionWar_bg' },
  [ActivityType.spaceChallenge]: {
    panel: 'spaceChallenge/spaceChallengePrefab',
    background: 'img_activity_bg',
    part: 'pveRiftData',
    isOpen: spaceChallengeHelper.isOpen,
    dot: Kind.spaceChallengeRed,
    // spaceChallengeRed gives a number where a boolean is due, so 0 becomes false and 2 true. The
    // wrapper also drops the activity id, and looks the function up only when the dot is counted.
    isWaiting: () => spaceChallengeHelper.spaceChallengeRed() > 0,
  },
  [ActivityType.activityPass]: {
    panel: 'activityPass/activityPass',
    background: 'img_plant',
    dot: Kind.WarOrderActivityPass,
    isWaiting: activityPassHelper.getWarOrderRed,
  },
  [ActivityType.turnCardActivity]: {
    panel: 'turnCard/activityTurnCardPrefab',
    background: 'img_luggage_bg',
    i18nHelp: 'luggage_help',
    dot: Kind.ActivityTurnCard,
    isWaiting: activityTurnCardHelper.activityTurnCardRed,
  },
  [ActivityType.exchangeActivity]: {
    panel: 'limitTimeExchange/limitTimeExchange',
    background: 'img_market_bg',
    i18nHelp: 'market_help',
    dot: Kind.ActivityExchangeGift,
    isWaiting: limitTimeExchangeHelper.limitTimeExchangeRed,
  },
  [ActivityType.limitTimeProduce]: {
    panel: 'limitTimeProduce/limitTimeProduce',
    background: 'img_depot_bg',
  },
  [ActivityType.limitTimeGift]: {
    panel: 'limitTimeGift/limitTimeGift',
    background: 'img_nightStall_bg',
    dot: Kind.ActivityLimitTimeGift,
    isWaiting: limitTimeGiftHelper.limitTimeGiftRed,
  },
  [ActivityType.halfMoonGiftBag]: {
    panel: 'halfMonthGift/halfMonthGift',
    background: 'img_canteen_bg',
    i18nHelp: 'lunch_help',
    dot: Kind.halfMonthRed,
    isWaiting: halfMonthGiftHelper.halfMonthRed,
  },
  [ActivityType.plotChallenge]: {
    panel: 'plotChallenge/plotChallenge',
    background: 'img_cinema_bg',
    dot: Kind.PlotChallengeGift,
    isWaiting: plotChallengeHelper.plotChallengeRed,
  },
  [ActivityType.activityUpStarGift]: {
    ...starUps,
    dot: Kind.UpStarGift,
    isWaiting: upStarGiftHelper.upStarGiftRed1,
  },
  [ActivityType.limitTimeUpStar]: starUps,
  [ActivityType.upStarGift]: {
    ...starUps,
    isOpen: upStarGiftHelper.isOpen,
    dot: Kind.upStarGiftRed,
    isWaiting: upStarGiftHelper.upStarGiftRed,
  },
  [ActivityType.limitTimeRecharge]: {
    panel: 'limitTimeRecharge/limitTimeRechargePrefab',
    background: 'img_ticketHall_bg',
    dot: Kind.LimitTimeRecharge,
    isWaiting: limitTimeRechargeHelper.limitTimeRechargeRed,
  },
  [ActivityType.openServerLvUp]: {
    panel: 'openServerLvUp/openServerLvUpPrefab',
    background: 'img_liftShaft_bg',
    dot: Kind.OpenServerLvUp,
    isWaiting: openServerLvUpHelper.openServerLvUpRed,
  },
  [ActivityType.limitTimeHero]: {
    panel: 'limitTimeHero/limitTimeHeroPrefab',
    dot: Kind.ActivitLimittimeHero,
    hasButton: true,
    isWaiting: limitTimeHeroHelper.limitTimeHeroRed,
  },
  [ActivityType.reinforcement]: {
    panel: 'accumulatedPoints/accumulatedPointsPrefab',
    dot: Kind.AccumulatedPointReward,
    hasButton: true,
    isWaiting: accumulatedPointsHelper.accumulatedPointsRed,
  },
  [ActivityType.dailyGift]: {
    panel: 'dailyGiftPrefab/dailyGiftPrefab',
    background: 'img_quay',
    dot: Kind.dailyDealRed,
    isWaiting: dailyGiftHelper.dailyDealRed,
  },
  [ActivityType.monthSign]: {
    panel: 'monthSignPrefab/monthSignPrefab',
    background: 'img_monthsign_bg',
    load: monthSignHelper.getSignData,
    dot: Kind.MonthSignRed,
    isWaiting: monthSignHelper.MonthSignRed,
  },
  [ActivityType.pilotgift]: {
    panel: 'pilotgiftPrefab/pilotgiftPrefab',
    background: 'img_pilotgift_bg',
    load: pilotgiftHelper.getLevelFundData,
    dot: Kind.pilotgiftRed,
    isWaiting: pilotgiftHelper.pilotgiftRed,
  },
  [ActivityType.royalSupply]: {
    panel: 'royalSupplyPrefab/royalSupplyPrefab',
    background: 'img_royal_bg',
    dot: Kind.royalSupplyRed,
    isWaiting: royalSupplyHelper.royalSupplyRed,
  },
  [ActivityType.dailySavings]: {
    panel: 'dailySavingsPrefab/dailySavingsPrefab',
    background: 'img_dailySavings_bg',
    dot: Kind.dailySavingsRed,
    isWaiting: dailySavingsHelper.dailySavingsRed,
  },
  [ActivityType.openServerSign]: {
    panel: 'openServerSign/openServerSign',
    background: 'img_openServerSign_bg',
    part: 'openServerSignData',
    isOpen: openServerSignHelper.isOpen,
    dot: Kind.openServerSignRed,
    isWaiting: openServerSignHelper.openServerSignRed,
  },
  [ActivityType.openWeekGift]: {
    panel: 'openWeekGift/openWeekGift',
    background: 'img_openWeekGift',
    isOpen: openWeekGiftHelper.isOpen,
  },
  [ActivityType.limitTimeBuildHero]: {
    panel: 'activityBuildPrefab/activityBuildPrefab',
    background: 'img_recruitment_bg',
    part: 'activityBuildData',
    isOpen: activityBuildHelper.isOpen,
    dot: Kind.buildRed,
    isWaiting: activityBuildHelper.buildRed,
  },
};
