import type { ActivityInfo, UserInfo } from '../net/protocol';
import { dailyGiftHelper } from '../shop/deals/dailyGiftHelper';
import { activityPassHelper } from '../shop/pass/activityPassHelper';
import { ActivityType } from './activities';
import { bossChallengeData } from './challenges/bossChallengeData';
import { infiniteChallengeHelper } from './challenges/infiniteChallengeHelper';
import { openServerSignHelper } from './launchWeeks/openServerSignHelper';
import { openWeekGiftHelper } from './launchWeeks/openWeekGiftHelper';
import { pilotgiftHelper } from './levelFund/pilotgiftHelper';
import { openServerLvUpHelper } from './levelRace/openServerLvUpHelper';
import { limitTimeHeroHelper } from './limitedUnit/limitTimeHeroHelper';
import { sevenActivityHelper } from './loginGift/sevenActivityHelper';
import { activityTurnCardHelper } from './lostLuggage/activityTurnCardHelper';
import { halfMonthGiftHelper } from './lunchBox/halfMonthGiftHelper';
import { limitTimeExchangeHelper } from './market/limitTimeExchangeHelper';
import { isTodayNotOpen } from './openedToday';
import { activityBuildHelper } from './recruitment/activityBuildHelper';
import { royalSupplyHelper } from './royalSupply/royalSupplyHelper';
import { dailySavingsHelper } from './savings/dailySavingsHelper';
import { monthSignHelper } from './signIn/monthSignHelper';
import { spaceChallengeHelper } from './spaceChallenge/spaceChallengeHelper';
import { upStarGiftHelper } from './starUp/upStarGiftHelper';
import { plotChallengeHelper } from './story/plotChallengeHelper';
import { accumulatedPointsHelper } from './supplies/accumulatedPointsHelper';

/** How the client shows a kind of activity. */
export interface ActivityKind {
  /** Its panel: the path behind "ActivityPrefab/". */
  panel: string;
  /** The picture behind the panel; one with a screen of its own brings that along. */
  background?: string;
  /** Language key of its rules. */
  i18nHelp?: string;
  /** Whether something in it waits for the player; `state` is what the server keeps of the player in it. */
  // biome-ignore lint/suspicious/noExplicitAny: each kind knows the form of its own state
  isWaiting?(activity: ActivityInfo, state: any): boolean;
  /** Asks for what isn't in the player record: at login, and when a day begins. */
  load?(): void;
  /** Parts of the player record that decide what waits, beside the activity's own state. */
  part?: keyof UserInfo | (keyof UserInfo)[];
  /** For those that always run: false once nothing in it is left to come. */
  isOpen?(): boolean;
}

const starUps: ActivityKind = {
  panel: 'upStarGift/upStarGiftPrefab',
  background: 'img_upStarGift_bg',
  isWaiting: upStarGiftHelper.upStarGiftRed,
};

/** The kinds of activities that a screen of events can show. The others have screens of their own, or are still to come. */
export const activityKinds: Partial<Record<number, ActivityKind>> = {
  [ActivityType.sevenActivity]: {
    panel: 'sevenActivity/sevenActivity',
    background: 'img_sevenActivity_bg',
    isWaiting: sevenActivityHelper.sevenActivityRed,
  },
  [ActivityType.boosChallenge]: {
    panel: 'boosChallenge/bossChallengePrefab',
    background: 'img_wanted_bg',
    i18nHelp: 'challenge_boss_help',
    isWaiting: bossChallengeData.bossChallengeRed,
  },
  [ActivityType.infiniteChallenge]: {
    panel: 'infiniteChallenge/infiniteChallengePrefab',
    background: 'img_stairs_bg',
    i18nHelp: 'challenge_infinite_help',
    isWaiting: infiniteChallengeHelper.getRedCount,
  },
  [ActivityType.dimensionWarReset]: { panel: 'dimensionWarReset/dimensionWarReset', background: 'img_dimensionWar_bg' },
  [ActivityType.spaceChallenge]: {
    panel: 'spaceChallenge/spaceChallengePrefab',
    background: 'img_activity_bg',
    part: 'pveRiftData',
    isOpen: spaceChallengeHelper.isOpen,
    isWaiting: () => spaceChallengeHelper.spaceChallengeRed() > 0,
  },
  [ActivityType.activityPass]: {
    panel: 'activityPass/activityPass',
    background: 'img_plant',
    isWaiting: activityPassHelper.getWarOrderRed,
  },
  [ActivityType.turnCardActivity]: {
    panel: 'turnCard/activityTurnCardPrefab',
    background: 'img_luggage_bg',
    i18nHelp: 'luggage_help',
    isWaiting: activityTurnCardHelper.activityTurnCardRed,
  },
  [ActivityType.exchangeActivity]: {
    panel: 'limitTimeExchange/limitTimeExchange',
    background: 'img_market_bg',
    i18nHelp: 'market_help',
    isWaiting: limitTimeExchangeHelper.limitTimeExchangeRed,
  },
  [ActivityType.limitTimeProduce]: {
    panel: 'limitTimeProduce/limitTimeProduce',
    background: 'img_depot_bg',
  },
  [ActivityType.limitTimeGift]: {
    panel: 'limitTimeGift/limitTimeGift',
    background: 'img_nightStall_bg',
    isWaiting: ({ activityId }) => isTodayNotOpen(activityId),
  },
  [ActivityType.halfMoonGiftBag]: {
    panel: 'halfMonthGift/halfMonthGift',
    background: 'img_canteen_bg',
    i18nHelp: 'lunch_help',
    isWaiting: halfMonthGiftHelper.halfMonthRed,
  },
  [ActivityType.plotChallenge]: {
    panel: 'plotChallenge/plotChallenge',
    background: 'img_cinema_bg',
    isWaiting: plotChallengeHelper.plotChallengeRed,
  },
  [ActivityType.activityUpStarGift]: { ...starUps, part: 'heroStarMap' },
  [ActivityType.limitTimeUpStar]: { ...starUps, part: 'heroStarMap' },
  [ActivityType.upStarGift]: { ...starUps, part: 'heroStarMap', isOpen: upStarGiftHelper.isOpen },
  [ActivityType.limitTimeRecharge]: {
    panel: 'limitTimeRecharge/limitTimeRechargePrefab',
    background: 'img_ticketHall_bg',
    isWaiting: accumulatedPointsHelper.accumulatedPointsRed,
  },
  [ActivityType.openServerLvUp]: {
    panel: 'openServerLvUp/openServerLvUpPrefab',
    background: 'img_liftShaft_bg',
    i18nHelp: '9_activity_7',
    part: 'level',
    isWaiting: openServerLvUpHelper.openServerLvUpRed,
  },
  [ActivityType.limitTimeHero]: {
    panel: 'limitTimeHero/limitTimeHeroPrefab',
    part: ['threadData', 'loginDayCount', 'cardData'],
    isWaiting: limitTimeHeroHelper.limitTimeHeroRed,
  },
  [ActivityType.reinforcement]: {
    panel: 'accumulatedPoints/accumulatedPointsPrefab',
    isWaiting: accumulatedPointsHelper.accumulatedPointsRed,
  },
  [ActivityType.dailyGift]: {
    panel: 'dailyGiftPrefab/dailyGiftPrefab',
    background: 'img_quay',
    part: 'dailyDealData',
    isWaiting: dailyGiftHelper.dailyDealRed,
  },
  [ActivityType.monthSign]: {
    panel: 'monthSignPrefab/monthSignPrefab',
    background: 'img_monthsign_bg',
    load: monthSignHelper.getSignData,
    isWaiting: monthSignHelper.MonthSignRed,
  },
  [ActivityType.pilotgift]: {
    panel: 'pilotgiftPrefab/pilotgiftPrefab',
    background: 'img_pilotgift_bg',
    part: 'level',
    load: pilotgiftHelper.getLevelFundData,
    isWaiting: pilotgiftHelper.pilotgiftRed,
  },
  [ActivityType.royalSupply]: {
    panel: 'royalSupplyPrefab/royalSupplyPrefab',
    background: 'img_royal_bg',
    part: 'royalSupplyData',
    isWaiting: royalSupplyHelper.royalSupplyRed,
  },
  [ActivityType.dailySavings]: {
    panel: 'dailySavingsPrefab/dailySavingsPrefab',
    background: 'img_dailySavings_bg',
    part: 'dailySavingsData',
    isWaiting: dailySavingsHelper.dailySavingsRed,
  },
  [ActivityType.openServerSign]: {
    panel: 'openServerSign/openServerSign',
    background: 'img_openServerSign_bg',
    part: 'openServerSignData',
    isOpen: openServerSignHelper.isOpen,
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
    isWaiting: activityBuildHelper.buildRed,
  },
};
