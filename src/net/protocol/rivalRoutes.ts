import type * as v from 'valibot';
import type { RankReachEntry } from '../../rank/rankHelper';
import type { EnemyQueueData } from './battleRoutes';
import { board, rankList } from './boards';
import {
  amount,
  flag,
  formOf,
  id,
  int,
  items,
  list,
  maybe,
  noFields,
  nullable,
  num,
  rewards,
  route,
  shape,
  text,
} from './shapes';
import { playerBrief } from './socialRoutes';

/** Somebody with the unit that leads their team. */
const rival = shape({ ...playerBrief.entries, heroId: int });

/** One side of a past fight: the place then, and what the fight did to its points. */
const fighter = shape({
  ...playerBrief.entries,
  rank: int,
  changeIntegral: maybe(int),
  /** The power of each team. */
  combatArr: maybe(list(num)),
  /** Set for a place that no player holds. */
  npcId: maybe(int),
});
const battleRecord = shape({ uuid: text, winTeamId: int, atkUserInfo: fighter, defUserInfo: fighter });
export type PvpBattleRecord = v.InferOutput<typeof battleRecord>;

/** In the line-up of the points race; `isRevenge`: has beaten the player's defence lately. */
const raceRival = shape({ ...rival.entries, integral: int, isRevenge: flag });
export type RaceRival = v.InferOutput<typeof raceRival>;

const raceState = {
  everyChallengeCount: int,
  totalChallengeCount: int,
  quarterChallengeCount: int,
  receiveGiftArr: list(int),
  myIntegral: num,
  /** 0 for who isn't ranked. */
  myRank: num,
  myCrossRank: num,
  bCross: flag,
  /** When the season ends. */
  endTimestamp: num,
  /** Attacks on the defence of which the player hasn't read yet. */
  visits: shape({ num: int, points: int }),
};

/** Somebody on a place that can be taken. */
const rung = shape({ ...rival.entries, rank: int });
export type Rung = v.InferOutput<typeof rung>;

const qualifyingState = {
  /** 0 before the player has chosen a group. */
  group: int,
  rank: int,
  /** From the best place down. */
  list: list(rung),
  /** Today's challenges, made and bought. */
  usedCount: int,
  boughtCount: int,
  /** Full days since the server opened. */
  serverDay: int,
  /** Attacks that the player hasn't read of. */
  visits: int,
};
export type QualifyingState = v.InferOutput<v.ObjectSchema<typeof qualifyingState, undefined>>;

/** Where the tournament stands: a phase from 1 to 4 or -1 for none, the part and its round, when the phase ends. */
const eliteStage = { status: int, round: int, wave: int, endTime: num };

const eliteLobby = {
  ...eliteStage,
  /** The tournament that runs, or the next one. */
  startTime: num,
  /** Whether the player takes part in that one. */
  isIn: flag,
  /** In the last tournament; 0 for who wasn't in it. */
  myRank: int,
  /** In the points race. */
  raceRank: int,
};
export type EliteLobby = v.InferOutput<v.ObjectSchema<typeof eliteLobby, undefined>>;

/** The match that the player watches, and what the stands have put on it. */
const eliteSupport = {
  ...eliteStage,
  coin: int,
  betCoin: int,
  supportANum: int,
  supportBNum: int,
  /** 0 for nobody. */
  supportUserId: int,
  /** Percent on top of the coins. */
  oddsA: int,
  oddsB: int,
  userA: maybe(nullable(rival)),
  userB: maybe(nullable(rival)),
  userABattleData: maybe(nullable(formOf<EnemyQueueData>())),
  userBBattleData: maybe(nullable(formOf<EnemyQueueData>())),
  battleUuid: maybe(text),
  winTeamId: maybe(int),
};
export type EliteSupport = v.InferOutput<v.ObjectSchema<typeof eliteSupport, undefined>>;

/** Without the second player the first goes on without a fight. */
const eliteMatch = shape({
  userA: rival,
  userB: maybe(rival),
  winTeamId: maybe(int),
  points: int,
  round: int,
  wave: int,
  battleUuid: maybe(text),
});
export type EliteMatch = v.InferOutput<typeof eliteMatch>;

const eliteRecord = shape({
  bWin: flag,
  points: int,
  round: int,
  wave: int,
  enemyUser: rival,
  battleUuid: maybe(text),
});
export type EliteRecord = v.InferOutput<typeof eliteRecord>;

/** The last tournament that is over; `start` is 0 before the first one. `won` is what betting has changed of `coin`. */
const eliteResult = {
  start: num,
  rank: int,
  matchCount: int,
  winCount: int,
  coin: int,
  won: int,
  champion: maybe(text),
};
export type EliteResult = v.InferOutput<v.ObjectSchema<typeof eliteResult, undefined>>;

/** Both sides after a fight of the points race. */
const raceSide = shape({
  nickname: text,
  flag: id,
  gender: text,
  headFrame: id,
  integral: int,
  modifyIntegral: int,
});
const raceSettlement = {
  bWin: flag,
  rewardData: items,
  userData1: raceSide,
  userData2: raceSide,
  myIntegral: maybe(num),
  myRank: maybe(num),
  myCrossRank: maybe(num),
};
export type RaceSettlement = v.InferOutput<v.ObjectSchema<typeof raceSettlement, undefined>>;

const raceStatistics = {
  maxIntegral: int,
  /** 0 for who was never ranked. */
  maxRank: int,
  maxStreak: int,
  winCount: int,
  /** Shares from 0 to 1. */
  seasonWinRate: num,
  winRate: num,
  /** For each fight. */
  hurt: num,
  cure: num,
  injured: num,
  /** The most used units. */
  heroList: list(shape({ heroId: int, count: int })),
};
export type RaceStatistics = v.InferOutput<v.ObjectSchema<typeof raceStatistics, undefined>>;

/** Player against player, and the rankings. */
export const rivalRoutes = {
  /** By mode; 2 is the points race. */
  'game.currencyHandler.getPvpInfo': route(noFields, {
    2: maybe(shape({ beginTimestamp: num, endTimestamp: num })),
  }),
  'game.pvpIngHandler.getMyData': route(noFields, raceState),
  'game.pvpIngHandler.matching': route({ bRefresh: flag }, { list: list(raceRival) }),
  /** `defIndex` counts from 0 in the line-up. With `bSkip` the fight is settled at once. */
  'game.pvpIngHandler.challenge': route(
    { mapId: text, bSkip: flag, defIndex: int, debug: maybe(int) },
    { myIntegral: maybe(num), myRank: maybe(num), myCrossRank: maybe(num) },
  ),
  'game.pvpIngHandler.challengeSettlement': route({ mapId: text }, raceSettlement),
  'game.pvpIngHandler.getBattleList': route(noFields, { list: list(battleRecord) }),
  'game.pvpIngHandler.getBattleStatistics': route(noFields, raceStatistics),
  'game.pvpIngHandler.receiveGift': route({ challengeCount: int }, rewards),

  'game.pvpQualifyingHandler.getTimetable': route(noFields, {
    matchTime0: num,
    challengeTime0: num,
    challengeTime1: num,
    lastMatchTime0: num,
    crossStatus: flag,
  }),
  /** `bRefresh`: others, please. */
  'game.pvpQualifyingHandler.getList': route({ bRefresh: flag }, qualifyingState),
  'game.pvpQualifyingHandler.enterGroup': route({ group: int }, noFields),
  'game.pvpQualifyingHandler.promote': route(noFields, noFields),
  'game.pvpQualifyingHandler.checkUserRank': route({ enemyUserId: id }, { rank: int }),
  'game.pvpQualifyingHandler.challenge': route({ mapId: text, enemyUserId: id }, noFields),
  'game.pvpQualifyingHandler.endChallenge': route(noFields, {
    bWin: flag,
    rewardArr: items,
    historyRankRewardArr: items,
    /** Where the player stands now. */
    rank: maybe(int),
  }),
  'game.pvpQualifyingHandler.buyCount': route({ num: amount }, noFields),
  'game.pvpQualifyingHandler.sweep': route(noFields, rewards),
  /** `id` is the count of challenges. */
  'game.pvpQualifyingHandler.receiveReward': route({ id: int }, rewards),
  'game.pvpQualifyingHandler.getReports': route(noFields, { list: list(battleRecord) }),

  'game.pveEliteHandler.lobbyInfo': route(noFields, eliteLobby),
  'game.pveEliteHandler.enterChannel': route(noFields, noFields),
  'game.pveEliteHandler.exitChannel': route(noFields, noFields),
  'game.pveEliteHandler.chat': route({ content: text }, noFields),
  'game.pveEliteHandler.guss': route({ gussUserId: id, bet: int }, noFields),
  'game.pveEliteHandler.gussInfo': route(noFields, eliteSupport),
  /** Eight groups of eight with their seven matches each, and the finals among their winners. */
  'game.pveEliteHandler.matchGroupList': route(noFields, {
    groups: list(list(eliteMatch)),
    finals: list(eliteMatch),
    own: list(eliteMatch),
  }),
  'game.pveEliteHandler.selfMatchList': route(noFields, { list: list(eliteRecord) }),
  'game.pveEliteHandler.getLastMatchResult': route(noFields, eliteResult),

  'game.rankHandler.getRankList': route(
    { type: int, count: maybe(int) },
    {
      ...board,
      todayClickNum: maybe(int),
      clickNumLimit: maybe(int),
    },
  ),
  'game.rankHandler.getRankRewardList': route(noFields, { data: list(formOf<RankReachEntry>()), record: list(int) }),
  'game.rankHandler.rankClick': route({ type: int, userId: id }, { rewards: maybe(items) }),
  'game.rankHandler.rankReward': route({ id: int }, rewards),
  'game.activityHandler.getActivityRank': route(
    { rankType: int },
    { ...rankList, myRank: maybe(shape({ rank: maybe(num), integral: maybe(num), integral2: maybe(num) })) },
  ),
};
