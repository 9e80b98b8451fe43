import { amount, int, items, list, maybe, noFields, rewards, route, text, upTo } from './shapes';

/** The space port: dispatch, trade, workshop. */
export const portRoutes = {
  'game.dispatchHandler.flushEvent': route({ costIndex: maybe(int) }, noFields),
  'game.dispatchHandler.start': route({ eventId: int, heroIds: upTo(6, text) }, noFields),
  'game.dispatchHandler.eventEnd': route({ eventId: maybe(int) }, rewards),
  'game.dispatchHandler.upLevel': route(noFields, noFields),

  'game.tradeHandler.start': route(noFields, noFields),
  'game.tradeHandler.roll': route(noFields, { roll: int }),
  'game.tradeHandler.travel': route({ city: text }, rewards),
  'game.tradeHandler.buy': route({ good: int, num: amount }, noFields),
  'game.tradeHandler.sell': route({ good: int, num: amount }, rewards),
  'game.tradeHandler.seasonReward': route(noFields, { ...rewards, rank: int }),

  'game.workShopHandler.getList': route(noFields, noFields),
  'game.workShopHandler.receive': route(noFields, { rewards: maybe(items), levelUpRewards: maybe(items) }),
  'game.workShopHandler.quicken': route(noFields, { rewards: maybe(items), levelUpRewards: maybe(items) }),
  'game.workShopHandler.setHeroes': route({ id: int, heroIds: list(text) }, noFields),
  'game.workShopHandler.upFacility': route({ id: int }, noFields),
  'game.workShopHandler.upStation': route(noFields, noFields),
};
