/*
 * Maps the paths of event and task prefabs to functions that import the modules behind them. No
 * screen is loaded until its function is called, so reading the map costs little. Most paths are
 * built from one of two prefixes, while the imports lead to folders whose names often differ from
 * the path. The declared type holds each entry to a promise of a PrefabModule, so a module of
 * another shape fails type checking.
 */
import type { PrefabModule } from '../engine/assets/assets';

/**
 * Ends in a slash because the keys add the rest straight after it: limitTimeGift/limitTimeGift
 * becomes mainScene/prefabs/ActivityPrefab/limitTimeGift/limitTimeGift.
 */
const folder = 'mainScene/prefabs/ActivityPrefab/';
const tasks = 'mainScene/prefabs/taskPrefab/';

/** The screens of events, their panels, and the tasks. */
export const activityPrefabs: Record<string, () => Promise<PrefabModule>> = {
  // The arrow function puts off the import until it is called, and the literal path lets
  // TypeScript resolve the module and check it. A second call gets the same module again, since
  // import() keeps what it has loaded.
  [`${folder}limitTimeActivities/limitTimeActivities`]: () => import('./hosts/limitTimeActivities'),
  [`${folder}wonderfulActivities/wonderfulActivities`]: () => import('./hosts/wonderfulActivities'),
  [`${folder}limitTimeOpenServerActivities/limitTimeOpenServerActivities`]: () =>
    import('./hosts/limitTimeOpenServerActivities'),

  // The key and the module's folder are independent: a module can move as long as its import
  // follows, while the key has to stay what callers ask for.
  [`${folder}activity_seven/activity_seven`]: () => import('./sevenDays/activity_seven'),

  [`${folder}monthSignPrefab/monthSignPrefab`]: () => import('./signIn/monthSignPrefab'),
  [`${folder}pilotgiftPrefab/pilotgiftPrefab`]: () => import('./levelFund/pilotgiftPrefab'),
  [`${folder}pilotgiftPrefab/pilotgiftBuy`]: () => import('./levelFund/pilotgiftBuy'),
  [`${folder}royalSupplyPrefab/royalSupplyPrefab`]: () => import('./royalSupply/royalSupplyPrefab'),
  [`${folder}dailySavingsPrefab/dailySavingsPrefab`]: () => import('./savings/dailySavingsPrefab'),
  [`${folder}openServerSign/openServerSign`]: () => import('./launchWeeks/openServerSign'),
  [`${folder}openWeekGift/openWeekGift`]: () => import('./launchWeeks/openWeekGift'),
  [`${folder}activityBuildPrefab/activityBuildPrefab`]: () => import('./recruitment/activityBuildPrefab'),
  // Folder and prefab are spelt differently within this key. Lookups need the exact string, and a
  // Record with string keys lets a misspelt one pass type checking and yields undefined at run
  // time.
  [`${folder}boosChallenge/bossChallengePrefab`]: () => import('./challenges/bossChallengePrefab'),
  [`${folder}infiniteChallenge/infiniteChallengePrefab`]: () => import('./challenges/infiniteChallengePrefab'),
  [`${folder}dimensionWarReset/dimensionWarReset`]: () => import('./dimensionWar/dimensionWarReset'),
  [`${folder}spaceChallenge/spaceChallengePrefab`]: () => import('./spaceChallenge/spaceChallengePrefab'),
  [`${folder}spaceChallenge/spaceChallengeRank`]: () => import('./spaceChallenge/spaceChallengeRank'),
  [`${folder}spaceChallenge/spaceChallengeReward`]: () => import('./spaceChallenge/spaceChallengeReward'),
  [`${folder}sevenActivity/sevenActivity`]: () => import('./loginGift/sevenActivity'),

  // The three turnCard paths lead to the luggage folder, so searching the modules by the path's
  // folder name finds nothing.
  [`${folder}turnCard/activityTurnCardPrefab`]: () => import('./luggage/activityTurnCardPrefab'),
  [`${folder}turnCard/activityTurnCardRewardPrefab`]: () => import('./luggage/activityTurnCardRewardPrefab'),
  [`${folder}turnCard/atcSelectPrefab`]: () => import('./luggage/atcSelectPrefab'),
  [`${folder}limitTimeExchange/limitTimeExchange`]: () => import('./market/limitTimeExchange'),
  // Has no folder of its own below the prefix, and leads out to a module of the shop.
  [`${folder}activityBuyPrefab`]: () => import('../shop/buyPrefab'),
  [`${folder}limitTimeProduce/limitTimeProduce`]: () => import('./market/limitTimeProduce'),
  [`${folder}limitTimeGift/limitTimeGift`]: () => import('./packs/limitTimeGift'),
  // Also a shop module under an event path, so a change to it reaches beyond the events.
  [`${folder}limitTimeGift/limitTimGiftBuy`]: () => import('../shop/packs/rechargeGiftBuy'),
  [`${folder}halfMonthGift/halfMonthGift`]: () => import('./lunchBox/halfMonthGift'),
  [`${folder}halfMonthGift/halfMonthGiftPreview`]: () => import('./lunchBox/halfMonthGiftPreview'),
  [`${folder}halfMonthGift/halfMonthSelectReward`]: () => import('./lunchBox/halfMonthSelectReward'),
  [`${folder}limitTimeHero/limitTimeHeroPrefab`]: () => import('./limitedUnit/limitTimeHeroPrefab'),
  [`${folder}upStarGift/upStarGiftPrefab`]: () => import('./starUp/upStarGiftPrefab'),
  [`${folder}upStarGift/upStarGiftAdd`]: () => import('./starUp/upStarGiftAdd'),
  // A separate entry from upStarGiftAdd with its own module; keys are matched whole, so a shared
  // beginning does no harm.
  [`${folder}upStarGift/upStarGiftAdd1`]: () => import('./starUp/upStarGiftAdd1'),
  [`${folder}plotChallenge/plotChallenge`]: () => import('./story/plotChallenge'),
  [`${folder}plotChallenge/plotChallengeEmbattleTips`]: () => import('./story/plotChallengeEmbattleTips'),
  [`${folder}limitTimeRecharge/limitTimeRechargePrefab`]: () => import('./goals/limitTimeRechargePrefab'),
  [`${folder}openServerLvUp/openServerLvUpPrefab`]: () => import('./levelRace/openServerLvUpPrefab'),
  [`${folder}accumulatedPoints/accumulatedPointsPrefab`]: () => import('./supplies/accumulatedPointsPrefab'),
  [`${folder}reinforcement/reinforcementPrefab`]: () => import('./supplies/reinforcementPrefab'),
  [`${folder}reinforcement/reinforcementRanksPrefab`]: () => import('./supplies/reinforcementRanksPrefab'),
  [`${folder}christmas/christmasPrefab`]: () => import('./winter/christmasPrefab'),
  [`${folder}christmas/christmasGiftPrefab`]: () => import('./winter/christmasGiftPrefab'),

  // From here the other prefix applies; a task put under the event prefix would get a different
  // key and not be found by its path.
  [`${tasks}taskPrefab`]: () => import('./tasks/taskPrefab'),
  [`${tasks}taskDayWeek`]: () => import('./tasks/taskDayWeek'),
  [`${tasks}taskAchievement`]: () => import('./tasks/taskAchievement'),
  [`${tasks}taskBoxReward`]: () => import('./tasks/taskBoxReward'),

  'mainScene/prefabs/torvikRoad/torvikRoad': () => import('./growthRoad/torvikRoad'),
};
