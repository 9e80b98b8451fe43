import type { ActivityInfo, UserInfo } from '../net/protocol';
import { dailyGiftHelper } from '../shop/deals/dailyGiftHelper';
import { activityPassHelper } from '../shop/pass/activityPassHelper';
import { ActivityType } from './activities';
import { bossChallengeData } from './challenges/bossChallengeData';
import { infiniteChallengeHelper } from './challenges/infiniteChallengeHelper';
import { openServerSignHelper } from './launchWeeks/openServerSignHelper';
import { openWeekGiftHelper } from './launchWeeks/openWeekGiftHelper';
import { pilotgiftHelper } from './levelFund/pilotgiftHelper';
import { sevenActivityHelper } from './loginGift/sevenActivityHelper';
import { activityBuildHelper } from './recruitment/activityBuildHelper';
import { royalSupplyHelper } from './royalSupply/royalSupplyHelper';
import { dailySavingsHelper } from './savings/dailySavingsHelper';
import { monthSignHelper } from './signIn/monthSignHelper';

/** How the client shows a kind of activity. */
export interface ActivityKind {
  /** Its panel: the path behind "ActivityPrefab/". */
  panel: string;
  /** The picture behind the panel. */
  background: string;
  /** Language key of its rules. */
  i18nHelp?: string;
  /** Whether something in it waits for the player; `state` is what the server keeps of the player in it. */
  // biome-ignore lint/suspicious/noExplicitAny: each kind knows the form of its own state
  isWaiting?(activity: ActivityInfo, state: any): boolean;
  /** Asks for what isn't in the player record: at login, and when a day begins. */
  load?(): void;
  /** Part of the player record that holds the state of one that always runs. */
  part?: keyof UserInfo;
  /** For those that always run: false once nothing in it is left to come. */
  isOpen?(): boolean;
}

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
  [ActivityType.activityPass]: {
    panel: 'activityPass/activityPass',
    background: 'img_plant',
    isWaiting: activityPassHelper.getWarOrderRed,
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
    load: () => monthSignHelper.getSignData(),
    isWaiting: monthSignHelper.MonthSignRed,
  },
  [ActivityType.pilotgift]: {
    panel: 'pilotgiftPrefab/pilotgiftPrefab',
    background: 'img_pilotgift_bg',
    load: () => pilotgiftHelper.getLevelFundData(),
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
