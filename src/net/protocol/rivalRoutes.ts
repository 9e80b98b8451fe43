import { any, flag, id, int, items, list, map, maybe, noFields, num, rewards, route, shape, text } from './shapes';

const rankList = { rankList: list(any) };
const loosely = noFields;

/** Player against player, and the rankings. */
export const rivalRoutes = {
  'game.currencyHandler.getPvpInfo': route(noFields, loosely),
  'game.pvpIngHandler.getMyData': route(noFields, {
    everyChallengeCount: int,
    totalChallengeCount: int,
    quarterChallengeCount: int,
    receiveGiftArr: list(int),
    myIntegral: num,
    myRank: num,
    myCrossRank: num,
    bCross: flag,
  }),
  'game.pvpIngHandler.matching': route({ bRefresh: flag }, loosely),
  'game.pvpIngHandler.challenge': route({ mapId: text, bSkip: flag, defIndex: int, debug: maybe(int) }, loosely),
  'game.pvpIngHandler.challengeSettlement': route(
    { mapId: text },
    {
      bWin: any,
      rewardData: items,
      userData1: map,
      userData2: map,
      myIntegral: maybe(num),
      myRank: maybe(num),
      myCrossRank: maybe(num),
    },
  ),
  'game.pvpIngHandler.getBattleList': route(noFields, loosely),
  'game.pvpIngHandler.getBattleStatistics': route(noFields, loosely),
  'game.pvpIngHandler.receiveGift': route({ challengeCount: int }, { rewards: maybe(items) }),

  'game.pvpQualifyingHandler.getTimetable': route(noFields, {
    matchTime0: maybe(num),
    challengeTime0: maybe(num),
    challengeTime1: maybe(num),
    lastMatchTime0: maybe(num),
    crossStatus: maybe(flag),
  }),
  'game.pvpQualifyingHandler.getList': route(noFields, loosely),
  'game.pvpQualifyingHandler.enterGroup': route(noFields, loosely),
  'game.pvpQualifyingHandler.promote': route(noFields, loosely),
  'game.pvpQualifyingHandler.checkUserRank': route({ enemyUserId: id }, { rank: int }),
  'game.pvpQualifyingHandler.challenge': route({ mapId: text, enemyUserId: id }, noFields),
  'game.pvpQualifyingHandler.endChallenge': route(noFields, {
    bWin: any,
    rewardArr: items,
    historyRankRewardArr: items,
  }),
  'game.pvpQualifyingHandler.buyCount': route(noFields, noFields),
  'game.pvpQualifyingHandler.sweep': route(noFields, { rewards: maybe(items) }),
  'game.pvpQualifyingHandler.receiveReward': route({ id: int }, rewards),
  'game.pvpQualifyingHandler.getReports': route(noFields, loosely),

  'game.pveEliteHandler.lobbyInfo': route(noFields, loosely),
  'game.pveEliteHandler.enterChannel': route(noFields, noFields),
  'game.pveEliteHandler.exitChannel': route(noFields, noFields),
  'game.pveEliteHandler.chat': route({ content: text }, noFields),
  'game.pveEliteHandler.guss': route({ gussUserId: id, bet: int }, noFields),
  'game.pveEliteHandler.gussInfo': route(noFields, loosely),
  'game.pveEliteHandler.matchGroupList': route(noFields, loosely),
  'game.pveEliteHandler.selfMatchList': route(noFields, loosely),
  'game.pveEliteHandler.getLastMatchResult': route(noFields, loosely),

  'game.rankHandler.getRankList': route(
    { type: int, count: maybe(int) },
    {
      ...rankList,
      integral1: maybe(num),
      integral2: maybe(num),
      todayClickNum: maybe(int),
      clickNumLimit: maybe(int),
    },
  ),
  'game.rankHandler.getRankRewardList': route(noFields, { data: list(any), record: list(int) }),
  'game.rankHandler.rankClick': route({ type: int, userId: id }, { rewards: maybe(items) }),
  'game.rankHandler.rankReward': route({ id: int }, rewards),
  'game.activityHandler.getActivityRank': route(
    { rankType: int },
    { rankList: list(any), myRank: maybe(shape({ rank: maybe(num), integral: maybe(num), integral2: maybe(num) })) },
  ),
};
