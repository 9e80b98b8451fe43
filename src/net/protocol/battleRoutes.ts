import type * as v from 'valibot';
import type { ShipData } from '../../fleet/carrier/FleetRules';
import type { LentUnit, StopGoods } from '../../pve/dimensionWar/runRules';
import { battleInfo } from './battleRecord';
import { board } from './boards';
import {
  bit,
  flag,
  formOf,
  id,
  int,
  item,
  items,
  list,
  mapOf,
  maybe,
  noFields,
  nullable,
  num,
  rewards,
  route,
  routeOf,
  shape,
  text,
} from './shapes';

/** One team of a lineup. */
const queue = shape({
  heroIdAliasList: maybe(list(nullable(text))),
  formationId: maybe(int),
  techId: maybe(nullable(int)),
  tacticsType: maybe(nullable(int)),
  reinforceIdList: maybe(list(nullable(id))),
});
export type EmbattleQueueData = v.InferOutput<typeof queue>;

/** Another player's team, with what the formation screen shows of its units. */
const enemyQueue = shape({
  ...queue.entries,
  tacticsLevel: int,
  heroList: list(nullable(shape({ heroId: int, idAlias: text, level: int, syncLevel: int, star: int }))),
});
export type EnemyQueueData = v.InferOutput<typeof enemyQueue>;

/** A battle that runs on by itself; `round` is the fight's `maxRound`. */
const battling = shape({
  userId: int,
  mapId: text,
  beginTimestamp: num,
  data: list(shape({ uuid: text, round: int, skillCount: int, winTeamId: int })),
});
export type BattlingData = v.InferOutput<typeof battling>;

/** What lies under a card. */
const card = shape({ place: int, ...item.entries });

/** One of the best fights against a boss, with its replay. */
const topClear = shape({
  userId: int,
  gameId: int,
  nickname: text,
  gender: id,
  flag: id,
  headFrame: id,
  level: int,
  combat: num,
  rounds: int,
  uuid: text,
});
export type TopClear = v.InferOutput<typeof topClear>;

/** The player may win or lose; `rewards` may come with either. */
const outcome = { winTeamId: int, rewards: items };

/** A unit of somebody's team with all that it wears. */
const worn = shape({ id: int, idAlias: text });
const unitDetail = shape({
  heroId: int,
  combat: num,
  attr: mapOf(num),
  equipArr: list(worn),
  /** By place. */
  chipArr: list(nullable(worn)),
});

/** Who waits at a stop of the dimension war; `npcId` for a group of the table "npc". */
const invaderTeam = shape({
  userData: shape({ nickname: text, combat: num, formationId: int, flag: id, gender: id, headFrame: id }),
  heroDataArr: list(shape({ heroId: int, level: int, syncLevel: int, star: int })),
  npcId: maybe(int),
});

/** Lineups, running battles, the joins and settles of every mode. */
export const battleRoutes = {
  /** The battle of that scene is pushed once more. */
  'game.currencyHandler.getOnBattle': route({ scene: int }, noFields),
  'game.currencyHandler.getBattleData': route(noFields, noFields),
  'game.currencyHandler.setBattleData': route({ mode: int, scene: int, list: list(nullable(queue)) }, noFields),
  'game.currencyHandler.unlockBattleData': route({ idAlias: text }, noFields),
  'game.currencyHandler.getBattleRecord': route({ uuid: text }, noFields),
  'game.currencyHandler.getBattlingDataList': route(noFields, { list: list(battling) }),
  'game.currencyHandler.getBattlingDetailed': routeOf(shape({ scene: int }), battleInfo),
  'game.currencyHandler.giveUpBattle': route({ scene: int }, noFields),
  'game.currencyHandler.getOtherBattleData': route(
    { userId: id, mode: int, scene: int },
    {
      list: list(nullable(enemyQueue)),
      shipData: formOf<Pick<ShipData, 'techMap'>>(),
      battleLineup: shape({ skillSort: maybe(list(int)) }),
    },
  ),
  'game.currencyHandler.getBattleDataHeroDetail': route(
    { userId: id, scene: int, mode: int },
    { userBattleData: shape({ heroDataArr: list(unitDetail) }) },
  ),

  'game.everydayBattleHandler.getList': route(noFields, {
    level: int,
    battleCount: int,
    battleInfo: mapOf(int),
    battleTime: num,
    clearList: list(int),
  }),
  'game.everydayBattleHandler.battleStart': route({ mapId: text, lev: int }, noFields),
  'game.everydayBattleHandler.battleEnd': route({ mapId: text }, outcome),
  'game.everydayBattleHandler.battleSweep': route({ lev: int }, rewards),

  'game.virtualDrillHandler.join': route({ mapId: text, pveType: int, pveSubType: int }, noFields),
  'game.virtualDrillHandler.exit': route({ mapId: text, pveType: int, pveSubType: int }, { bWin: bit, rewards: items }),
  'game.virtualDrillHandler.receiveLayerReward': route({ pveType: int }, rewards),

  'game.pveFortHandler.enter': route(noFields, noFields),
  'game.pveFortHandler.beforeChallenge': route({ pveType: int }, { battleData: battleInfo }),
  'game.pveFortHandler.challenge': route({ pveType: int }, noFields),
  'game.pveFortHandler.endChallenge': route({ pveType: int, giveUp: flag }, { isBattleWin: flag, rewards: items }),
  'game.pveFortHandler.getSkills': route({ pveType: int }, noFields),
  'game.pveFortHandler.selectSkill': route({ pveType: int, skillId: int }, noFields),
  'game.pveFortHandler.sweep': route({ pveType: int }, rewards),

  /** What the hub shows of each mode. */
  'game.pveHandler.getList': route(noFields, {
    FORT: maybe(shape({ openType: int, layer: int })),
    ANNI: maybe(shape({ battleNum: int })),
    PLANE: maybe(shape({ chapterId: int, lev: int, sweepCount: int })),
    FORTRESS: maybe(shape({ battleNum: int })),
    BATTLE: maybe(shape({ battleNum: int, battleTime: num })),
  }),

  'game.annihilationHandler.battleStart': route({ mapId: text, type: int }, noFields),
  /** `rewards` is what comes for sure; the rest lies under cards, some of which may be turned. */
  'game.annihilationHandler.battleEnd': route(
    { mapId: text },
    { ...outcome, rounds: int, grade: maybe(text), cards: int, flips: int },
  ),
  /** Without a place the server makes all flips that are left; `others` is what nobody has turned. */
  'game.annihilationHandler.turnCard': route(
    { place: maybe(int) },
    { turned: list(card), flips: int, others: maybe(list(card)) },
  ),
  'game.annihilationHandler.sweep': route({ type: int }, rewards),
  'game.annihilationHandler.buyFight': route(noFields, noFields),
  'game.annihilationHandler.receiveFirstClear': route({ type: int, floor: int }, rewards),
  'game.annihilationHandler.getTopClears': route({ type: int, floor: int }, { list: list(topClear) }),

  'game.mobileFortressHandler.battleStart': route({ mapId: text, type: int }, noFields),
  'game.mobileFortressHandler.battleEnd': route({ mapId: text }, { damage: num, todayHurt: num, rewards: items }),
  /** The ranking of today's damage, as `getRankList` of the leaderboards answers it. */
  'game.mobileFortressHandler.getLocalRankList': route({ type: int }, board),
  'game.mobileFortressHandler.receiveFirstClear': route({ floor: int }, rewards),
  'game.mobileFortressHandler.getTopClears': route({ floor: int }, { list: list(topClear) }),

  'game.spaceTimeHandler.battleStart': route({ mapId: text, chapterId: int, lev: int }, noFields),
  'game.spaceTimeHandler.battleEnd': route(
    { mapId: text },
    { winTeamId: int, rewardData: items, chapterId: int, lev: int, dunConditionIdArr: list(int) },
  ),
  'game.spaceTimeHandler.receiveChapterStarReward': route({ chapterId: int, starCount: int }, { rewardData: items }),
  'game.spaceTimeHandler.sweep': route({ level: int }, rewards),

  'game.planeHandler.getList': route(noFields, noFields),
  'game.planeHandler.selectDifficulty': route({ difficulty: int }, noFields),
  'game.planeHandler.battle': route({ mapId: text, index: int }, noFields),
  'game.planeHandler.finish': route({ mapId: text, index: int }, outcome),
  'game.planeHandler.getBattleGeneral': route({ floor: int, index: int }, { enemyUserData: invaderTeam }),
  'game.planeHandler.getSupportList': route({ floor: int, index: int }, { list: list(formOf<LentUnit>()) }),
  'game.planeHandler.selectSupport': route({ index: int, idAlias: text }, noFields),
  'game.planeHandler.getShopList': route({ floor: int, index: int }, { list: list(formOf<StopGoods>()) }),
  'game.planeHandler.buy': route({ index: int, goodsId: int }, rewards),
  'game.planeHandler.passShop': route({ index: int }, noFields),
  'game.planeHandler.selectSupply': route({ id: int }, noFields),
  'game.planeHandler.powerUp': route(noFields, noFields),
  'game.planeHandler.receiveStarReward': route({ star: int }, rewards),
  'game.planeHandler.receiveBigReward': route(noFields, rewards),
};
