/*
 * Lists the requests by which units, gear, pilots and the carrier grow, each under its name with
 * the fields sent first and the fields answered second. Many actions answer with `noFields`, so
 * their callers cannot read the new state from the answer. Recasting takes two requests: a reload
 * answers with the values that wait, and the matching save is a request of its own. The same field
 * name can differ in type between handlers: `heroId` is text when levelling a unit but a number in
 * the handbook requests, and `setUpStarHero` takes either. Check the route before passing an id
 * on.
 */
import type { RobotRecord } from '../../equipment/robots/reinforceHelper';
import type { HandbookInfo } from '../../units/handbook/handbookData';
import type { AttrEntry, ChipData } from './records';
import {
  between,
  bit,
  counts,
  either,
  flag,
  formOf,
  id,
  int,
  items,
  list,
  mapOf,
  maybe,
  noFields,
  rewards,
  route,
  shape,
  text,
  upTo,
} from './shapes';

/** Items named by id with their counts, as some previews answer. */
const rewardMap = { rewards: mapOf(int) };

/** What a piece would get, which waits until it is saved. */
const recast = { reloadAttr: list(formOf<AttrEntry>()), reloadSkill: list(int) };
/**
 * One form for the three handbook requests. `HandbookInfo['data']` may include null or undefined
 * in its type, and `NonNullable` strips that, so whether the record may be absent is decided by
 * each route instead. `getList` wraps it in `maybe`, because a player may have no such data yet to
 * answer with; `receive` and `usePro` demand it, so their callers can use `data` without a check.
 * Keep the `maybe` at the route: moved in here, it would make the field optional for those two as
 * well. The type argument guides the compiler only, so the fields inside are not compared with it
 * at run time.
 */
const handbook = formOf<NonNullable<HandbookInfo['data']>>();
/**
 * Shared by the two reinforcement requests that answer with robots. In `getList` the list is
 * optional, so an answer of `industryLevel` 1 and nothing else still fits, and a reader must treat
 * a missing `reinforceList` apart from an empty one or give it a default. In `createRobot` the
 * list is required, and it is a list although the request names a single id, so callers should not
 * expect a lone record. `upLevel` and `upStar` answer with no fields and so bring no robot back.
 * As with the handbook, `RobotRecord` is known to the compiler alone.
 */
const robots = list(formOf<RobotRecord>());

/** Units, equipment, chips, reinforcements, pilots, carrier and the other ways to grow. */
export const growthRoutes = {
  'game.heroHandler.heroUpLevel': route({ heroId: text, addLevel: int }, noFields),
  'game.heroHandler.heroSteps': route({ heroId: text }, noFields),
  'game.heroHandler.heroUpStar': route(
    { costs: list(shape({ heroId: text, cost1: list(text), cost2: list(id) })) },
    /** What had been spent on the units that were used up. */
    { rewards: maybe(items) },
  ),
  'game.heroHandler.lockHero': route({ heroId: text }, noFields),
  'game.heroHandler.wearEquip': route({ heroId: text, opType: bit, equipIds: list(text) }, noFields),
  'game.reformHandler.open': route(
    { heroAliasId: text, reformType: int, expend1: list(text), expend2: list(text) },
    { rewards: maybe(items) },
  ),
  'game.reformHandler.setHeroReform': route({ heroAliasId: text, reformType: int, groupId: int }, noFields),
  'game.reformHandler.upGroupLevel': route({ groupId: int }, noFields),
  'game.reformHandler.resetReform': route({ groupId: int }, rewards),
  'game.atlasHandler.getList': route(noFields, { heroCountMap: counts, data: maybe(handbook) }),
  'game.atlasHandler.receive': route({ heroId: int }, { data: handbook, rewards: items }),
  'game.atlasHandler.usePro': route({ heroId: int, cost: items }, { data: handbook }),
  'game.assemblyCenterHandler.getList': route(noFields, { data: shape({ freeNum: int }) }),
  'game.assemblyCenterHandler.initHero': route({ heroId: text }, rewardMap),
  'game.assemblyCenterHandler.resolveHero': route({ heroIds: list(text) }, rewards),
  /** `isFree`: only if it costs nothing. */
  'game.assemblyCenterHandler.resetLevel': route({ heroId: text, isFree: flag }, rewardMap),
  /** What a reset would give back, and the star that the unit would have. */
  'game.commonViewHandler.back': route({ type: int, params: list(text) }, { ...rewardMap, star: int }),

  'game.equipHandler.lockEquip': route({ equipId: text }, noFields),
  'game.equipHandler.reloadEquip': route({ equipAlias: text, isLock: flag }, recast),
  'game.equipHandler.reloadEquipSave': route(
    { equipAlias: text },
    { ...recast, randomAttr: list(formOf<AttrEntry>()), skill: list(int) },
  ),
  'game.equipHandler.strong': route({ equipId: text, cost: list(shape({ id: id, num: int })) }, noFields),

  'game.chipHandler.getList': route(noFields, { chipGrade: int, chipLuckMap: counts }),
  'game.chipHandler.merge': route(
    { chipIds: list(text) },
    { isWin: flag, chipGrade: maybe(int), sendFailReward: maybe(items) },
  ),
  'game.chipHandler.lock': route({ chipId: text }, noFields),
  'game.chipHandler.wear': route(
    { heroId: text, opType: bit, chips: list(shape({ chipId: text, pos: int })) },
    noFields,
  ),
  'game.chipHandler.reload': route({ chipId: text }, recast),
  'game.chipHandler.luckReload': route({ chipId: text, skills: list(int) }, recast),
  'game.chipHandler.reloadSave': route({ chipId: text }, { chipInfo: formOf<ChipData>() }),
  'game.chipHandler.dismantle': route({ chipIds: list(text) }, rewards),

  'game.reinforceHandler.getList': route(noFields, {
    industryLevel: int,
    industryExp: maybe(int),
    reinforceList: maybe(robots),
  }),
  'game.reinforceHandler.createRobot': route({ id: int }, { reinforceList: robots }),
  'game.reinforceHandler.upLevel': route({ id: int }, noFields),
  'game.reinforceHandler.upStar': route({ id: int }, noFields),

  'game.pilotHandler.entryHero': route({ heroIdAlias: text, pilotIdAlias: text }, noFields),
  'game.pilotHandler.leaveHero': route({ pilotIdAlias: text }, noFields),
  'game.pilotHandler.pilotUnlock': route({ id: int }, noFields),
  'game.pilotHandler.upgradeLevel': route({ pilotIdAlias: text }, noFields),
  'game.pilotHandler.upgradeStar': route({ pilotIdAlias: text }, noFields),

  'game.syncHandler.placeHero': route({ heroId: text, pos: int }, noFields),
  'game.syncHandler.removeHero': route({ heroId: text }, noFields),
  'game.syncHandler.cleanCD': route({ pos: int }, noFields),
  'game.syncHandler.openSlot': route(noFields, noFields),
  'game.syncHandler.upLevel': route(noFields, noFields),
  'game.syncHandler.breach': route(noFields, noFields),
  'game.syncHandler.upLink': route(noFields, noFields),
  'game.syncHandler.receiveLinkReward': route(noFields, rewards),

  'game.shipHandler.upStep': route(noFields, noFields),
  /** Once, or to the next level. */
  'game.shipHandler.train': route({ toNextLevel: flag }, noFields),
  'game.shipHandler.openTech': route({ techId: int }, noFields),
  'game.shipHandler.openSkill': route({ techId: int, skillId: int }, noFields),
  'game.shipHandler.useSkill': route({ techId: int, skillId: int }, noFields),
  /** The order in which mother ships release their skills, by place. */
  'game.shipHandler.setBattleLineup': route({ skillSort: upTo(8, between(1, 8)), keepsOrder: flag }, noFields),
  'game.shipHandler.openTactics': route({ id: int }, noFields),
  'game.shipHandler.upTactics': route({ id: int }, noFields),
  'game.shipHandler.resetTactics': route({ id: int }, { rewards: maybe(items) }),

  'game.commandKnowledgeHandler.getInfo': route(noFields, {
    commandTypeMap: mapOf(int),
    knowledgeTypeMap: mapOf(int),
    resetNum: int,
  }),
  'game.commandKnowledgeHandler.resetCommand': route({ type: int }, { rewards: maybe(items) }),
  'game.commandKnowledgeHandler.upgradeCommand': route({ type: int }, noFields),
  'game.commandKnowledgeHandler.upgradeKnowledge': route({ type: int }, noFields),

  'game.researchHandler.start': route({ grade: int }, noFields),
  'game.researchHandler.startAll': route({ grade: int }, noFields),
  'game.researchHandler.finishNow': route({ slot: int }, rewards),
  'game.researchHandler.receive': route(noFields, rewards),
  'game.researchHandler.openSlot': route(noFields, noFields),

  'game.heroHandler.setUpStarHero': route({ heroId: either([int, text]) }, noFields),
};
