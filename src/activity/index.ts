import type { PrefabModule } from '../engine/assets/assets';

const folder = 'mainScene/prefabs/ActivityPrefab/';
const tasks = 'mainScene/prefabs/taskPrefab/';

/** The screens of events, their panels, and the tasks. */
export const activityPrefabs: Record<string, () => Promise<PrefabModule>> = {
  [`${folder}limitTimeActivities/limitTimeActivities`]: () => import('./hosts/limitTimeActivities.layout'),
  [`${folder}wonderfulActivities/wonderfulActivities`]: () => import('./hosts/wonderfulActivities.layout'),
  [`${folder}limitTimeOpenServerActivities/limitTimeOpenServerActivities`]: () =>
    import('./hosts/limitTimeOpenServerActivities.layout'),

  [`${folder}activity_seven/activity_seven`]: () => import('./sevenDays/activity_seven.layout'),

  [`${folder}monthSignPrefab/monthSignPrefab`]: () => import('./signIn/monthSignPrefab.layout'),
  [`${folder}pilotgiftPrefab/pilotgiftPrefab`]: () => import('./levelFund/pilotgiftPrefab.layout'),
  [`${folder}pilotgiftPrefab/pilotgiftBuy`]: () => import('./levelFund/pilotgiftBuy.layout'),
  [`${folder}royalSupplyPrefab/royalSupplyPrefab`]: () => import('./royalSupply/royalSupplyPrefab.layout'),
  [`${folder}dailySavingsPrefab/dailySavingsPrefab`]: () => import('./savings/dailySavingsPrefab.layout'),
  [`${folder}openServerSign/openServerSign`]: () => import('./launchWeeks/openServerSign.layout'),
  [`${folder}openWeekGift/openWeekGift`]: () => import('./launchWeeks/openWeekGift.layout'),
  [`${folder}activityBuildPrefab/activityBuildPrefab`]: () => import('./recruitment/activityBuildPrefab.layout'),
  [`${folder}boosChallenge/bossChallengePrefab`]: () => import('./challenges/bossChallengePrefab.layout'),
  [`${folder}infiniteChallenge/infiniteChallengePrefab`]: () => import('./challenges/infiniteChallengePrefab.layout'),
  [`${folder}dimensionWarReset/dimensionWarReset`]: () => import('./dimensionWar/dimensionWarReset.layout'),
  [`${folder}spaceChallenge/spaceChallengePrefab`]: () => import('./spaceChallenge/spaceChallengePrefab.layout'),
  [`${folder}spaceChallenge/spaceChallengeRank`]: () => import('./spaceChallenge/spaceChallengeRank.layout'),
  [`${folder}spaceChallenge/spaceChallengeReward`]: () => import('./spaceChallenge/spaceChallengeReward.layout'),
  [`${folder}sevenActivity/sevenActivity`]: () => import('./loginGift/sevenActivity.layout'),

  [`${folder}turnCard/activityTurnCardPrefab`]: () => import('./lostLuggage/activityTurnCardPrefab.layout'),
  [`${folder}turnCard/activityTurnCardRewardPrefab`]: () => import('./lostLuggage/activityTurnCardRewardPrefab.layout'),
  [`${folder}turnCard/atcSelectPrefab`]: () => import('./lostLuggage/atcSelectPrefab.layout'),
  [`${folder}limitTimeExchange/limitTimeExchange`]: () => import('./market/limitTimeExchange.layout'),
  [`${folder}limitTimeProduce/limitTimeProduce`]: () => import('./market/limitTimeProduce.layout'),
  [`${folder}limitTimeGift/limitTimeGift`]: () => import('./packs/limitTimeGift.layout'),
  [`${folder}halfMonthGift/halfMonthGift`]: () => import('./lunchBox/halfMonthGift.layout'),
  [`${folder}halfMonthGift/halfMonthSelectReward`]: () => import('./lunchBox/halfMonthSelectReward.layout'),
  [`${folder}limitTimeHero/limitTimeHeroPrefab`]: () => import('./limitedUnit/limitTimeHeroPrefab.layout'),
  [`${folder}upStarGift/upStarGiftPrefab`]: () => import('./starUp/upStarGiftPrefab.layout'),
  [`${folder}upStarGift/upStarGiftAdd`]: () => import('./starUp/upStarGiftAdd.layout'),
  [`${folder}upStarGift/upStarGiftAdd1`]: () => import('./starUp/upStarGiftAdd1.layout'),
  [`${folder}plotChallenge/plotChallenge`]: () => import('./story/plotChallenge.layout'),
  [`${folder}plotChallenge/plotChallengeEmbattleTips`]: () => import('./story/plotChallengeEmbattleTips.layout'),
  [`${folder}limitTimeRecharge/limitTimeRechargePrefab`]: () => import('./goals/limitTimeRechargePrefab.layout'),
  [`${folder}openServerLvUp/openServerLvUpPrefab`]: () => import('./levelRace/openServerLvUpPrefab.layout'),
  [`${folder}accumulatedPoints/accumulatedPointsPrefab`]: () => import('./supplies/accumulatedPointsPrefab.layout'),
  [`${folder}reinforcement/reinforcementPrefab`]: () => import('./supplies/reinforcementPrefab.layout'),
  [`${folder}reinforcement/reinforcementRanksPrefab`]: () => import('./supplies/reinforcementRanksPrefab.layout'),
  [`${folder}christmas/christmasPrefab`]: () => import('./winter/christmasPrefab.layout'),
  [`${folder}christmas/christmasGiftPrefab`]: () => import('./winter/christmasGiftPrefab.layout'),

  [`${tasks}taskPrefab`]: () => import('./tasks/taskPrefab.layout'),
  [`${tasks}taskDayWeek`]: () => import('./tasks/taskDayWeek.layout'),
  [`${tasks}taskAchievement`]: () => import('./tasks/taskAchievement.layout'),
  [`${tasks}taskBoxReward`]: () => import('./tasks/taskBoxReward.layout'),

  'mainScene/prefabs/torvikRoad/torvikRoad': () => import('./growthRoad/torvikRoad.layout'),
};
