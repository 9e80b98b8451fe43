/*
 * Describes the story campaign's requests and their answers, keyed by request name. Joining a
 * battle or matching answers with no fields; an event's outcome comes with `finishEvent`. Each
 * field of that answer is optional, so a reader has to cope with any of them being absent.
 * `addCamp` and `addWave` answer with just the value they touch, `getList` and `backChapter` with
 * a `MainLineInfo`.
 */
import type { MainLineInfo } from '../../campaign/state/CampaignState';
import {
  amount,
  counts,
  flag,
  formOf,
  id,
  int,
  items,
  mapOf,
  maybe,
  noFields,
  num,
  rewards,
  route,
  text,
} from './shapes';

/**
 * Both join requests below share this one route, so a field added or tightened here changes both
 * of them.
 */
const join = route({ id: int, mapId: text, back: maybe(flag) }, noFields);

/** The story campaign. */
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
};
