import type { MainLineInfo } from '../../campaign/state/CampaignState';
import {
  amount,
  counts,
  flag,
  formOf,
  id,
  int,
  items,
  list,
  mapOf,
  maybe,
  noFields,
  num,
  rewards,
  route,
  text,
  upTo,
} from './shapes';

const join = route({ id: int, mapId: text, back: maybe(flag) }, noFields);

/** The story campaign and the space port: dispatch, trade, workshop. */
export const campaignRoutes = {
  'game.threadHandler.getList': route(noFields, { model: formOf<MainLineInfo>() }),
  'game.threadHandler.joinThreadBattle': join,
  /** Campaign events of type 7. */
  'game.threadHandler.joinDimensionalMirror': join,
  'game.threadHandler.finishEvent': route(
    { id: int, mapId: maybe(text), back: maybe(flag), jump: maybe(int) },
    {
      threadId: maybe(int),
      winTeam: maybe(int),
      rewards: maybe(items),
      levelUpRewards: maybe(items),
      unknownId: maybe(id),
      campMap: maybe(mapOf(num)),
      waveValue: maybe(num),
      randomEvent: maybe(counts),
    },
  ),
  'game.threadHandler.backChapter': route({ chapterId: int, giveUp: maybe(flag) }, { model: formOf<MainLineInfo>() }),
  'game.threadHandler.addCamp': route({ id: int, num: amount }, { campMap: mapOf(num) }),
  'game.threadHandler.addWave': route({ num: amount }, { waveValue: num }),
  'game.threadHandler.matching': route({ bRefresh: flag, back: maybe(flag) }, noFields),
  'game.threadHandler.buyItem': route({ goodsId: int, num: amount }, rewards),
  'game.threadHandler.getRandomEvent': route(noFields, noFields),
  'game.threadHandler.give': route(noFields, noFields),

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
