import type * as v from 'valibot';
import type { LevelFund } from '../../activity/levelFund/fundTracks';
import type { TaskProgress } from '../../activity/tasks/taskData';
import type { PassRecord } from '../../shop/pass/ladder';
import { shopInfo } from './records';
import {
  amount,
  flag,
  formOf,
  int,
  items,
  list,
  map,
  mapOf,
  maybe,
  noFields,
  num,
  rewards,
  route,
  shape,
  text,
} from './shapes';

/** What is sold in an event for money. */
const giftBag = shape({ id: int, item: items, purchaseLimit: int, payId: int });

/** What clients need to know of an activity, by its type. */
const activityData = shape({
  /** The pool of a limited or wish build. */
  sum: maybe(int),
  /** The gifts of a login event, one a day. */
  sevenDay: maybe(list(shape({ id: int, reward: items }))),
  /** What can be reached: levels, money in cents, points; `num` copies for all players of the server. */
  goals: maybe(list(shape({ id: int, value: num, num: maybe(int), reward: items }))),
  giftBag: maybe(list(giftBag)),
  /** What a game of cards costs, and what an exchange is paid with. */
  costItemId: maybe(list(int)),
  itemId: maybe(int),
  /** When these stop dropping, where their goods can be had for longer. */
  uiTime: maybe(list(int)),
  exchange: maybe(list(shape({ id: int, item: items, costItem: items, maxExchange: int }))),
  /** What the workshop adds to its finds. */
  item: maybe(int),
  /** A bag that is bought once and opened day by day; of the rewards of a day with a `choice` the player takes one. */
  payId: maybe(int),
  days: maybe(list(shape({ id: int, reward: items, choice: maybe(flag) }))),
  /** Levels with what they bring to everybody and to who has paid, and what leads up them. */
  pass: maybe(
    shape({
      payId: int,
      levelPrice: int,
      unlockLevels: int,
      dailyExp: int,
      tasks: list(int),
      levels: list(shape({ level: int, needed_exp: num, reward_0: items, reward_1: items })),
    }),
  ),
  /** A game of cards: what turning one costs, how many levels there are, the grand prizes and all that lies beside them. */
  turn: maybe(shape({ tokens: int, diamonds: int, diamondsADay: int })),
  levels: maybe(int),
  prizes: maybe(list(shape({ id: int, from: int, stock: int, item: items }))),
  finds: maybe(items),
  /** The boss, the steps of damage that it rewards, rising, and what the places of its rank bring. */
  bossType: maybe(int),
  damageReward: maybe(list(shape({ id: int, damage: num, reward: items }))),
  rankReward: maybe(list(shape({ above: int, below: int, reward: items }))),
});
export type ActivityData = v.InferOutput<typeof activityData>;

const activityInfo = shape({
  activityId: int,
  type: int,
  tag: int,
  /** Plain text; `i18nTab` is the language key of the tab. */
  name: text,
  i18nTab: maybe(text),
  /** Language key of the line under the name. */
  i18nText: maybe(text),
  /** Name of its picture on the rail of events. */
  poster: maybe(text),
  /** Year, month, day, hour, minute in the server's time; missing for an activity without that limit. */
  startTime: maybe(list(int)),
  endTime: maybe(list(int)),
  /** The lowest open-server day that shows it, 0 for any. */
  limitTime: int,
  btnSort: num,
  createTime: num,
  /** One that always runs; the client lists these itself. */
  isFixedActivity: maybe(flag),
  dataList: activityData,
});
export type ActivityInfo = v.InferOutput<typeof activityInfo>;

/** The player's state in an activity, whose type tells its form. */
const state = formOf<object>();
const pass = formOf<PassRecord>();

/** Activities, tasks, shops and passes. */
export const activityRoutes = {
  'game.activityHandler.getActivityList': route({ type: maybe(int) }, { activityList: list(activityInfo) }),
  'game.activityHandler.getActivityData': route({ key: text }, { activityData: state }),
  /** The one request of all activities; `args` and the answer depend on the type. */
  'game.activityHandler.activitySendMsg': route(
    { type: int, args: maybe(map) },
    {
      rewards: maybe(items),
      activityData: maybe(state),
      activityInfo: maybe(state),
      winTeamId: maybe(int),
      totalDamage: maybe(num),
      point: maybe(int),
      openServerLevelUpData: maybe(mapOf(int)),
    },
  ),
  'game.activityHandler.getServerSignReward': route({ day: int }, rewards),
  'game.activityHandler.receiveDrawReward': route(noFields, { rewards: maybe(items) }),
  'game.activityHandler.receiveDailySavings': route({ day: int }, rewards),
  'game.activityHandler.receiveActivityBuild': route({ id: int }, rewards),

  'game.taskHandler.getList': route(noFields, { taskList: list(formOf<TaskProgress>()) }),
  'game.taskHandler.receive': route({ taskIds: list(int) }, { rewards: maybe(items), levelUpRewards: maybe(items) }),

  'game.userHandler.getSignData': route(noFields, {
    signData: shape({ signCount: int, status: int, exchangeList: list(int) }),
  }),
  'game.userHandler.sign': route(noFields, { signCount: int, rewards: items }),
  'game.userHandler.signCumulative': route({ id: int }, { exchangeList: list(int), rewards: items }),
  'game.userHandler.getLevelFundData': route(noFields, { levelFundData: formOf<LevelFund>() }),
  'game.userHandler.levelReceive': route(
    { id: int, mode: int },
    { exchangeArr: list(int), exchangeArr2: list(int), rewards: items },
  ),
  'game.userHandler.getRiftActivityReward': route({ id: int }, rewards),
  'game.userHandler.receiveRoyalSupply': route(noFields, rewards),
  'game.userHandler.receiveDailyRecharge': route({ id: int }, rewards),
  'game.userHandler.receiveDailyDeal': route({ id: int }, rewards),
  'game.userHandler.receiveFirstRecharge': route({ id: int }, rewards),

  'game.shopHandler.list': route({ shopId: int }, { shopMap: shopInfo }),
  'game.shopHandler.buy': route({ shopId: int, goodsId: int, num: amount }, noFields),
  /** Other goods on a shelf: for nothing when that is due, or `paid` for. */
  'game.shopHandler.resShopList': route({ shopId: int, paid: maybe(flag) }, noFields),

  'game.warMakesHandler.warMakesList': route(noFields, { warMakesInfo: mapOf(pass) }),
  /** Level 0 takes all that was reached. */
  'game.warMakesHandler.receive': route(
    { warMakesId: text, rewardType: int, level: int },
    { warMakesInfo: pass, rewards: items },
  ),
  'game.warMakesHandler.receiveWeekExp': route({ warMakesId: text }, noFields),
  'game.warMakesHandler.buyPassLevel': route({ warMakesId: text, num: amount }, noFields),
  'game.warMakesHandler.unLockWarMakes': route({ warMakesId: text, groupIndex: int }, { warMakesInfo: pass }),
};
