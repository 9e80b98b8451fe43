import type * as v from 'valibot';
import { int, items, list, mapOf, maybe, noFields, num, route, routeOf, shape, text, upTo } from './shapes';

/** How far a player is in a pool. */
const drawCounts = {
  totalCount: maybe(int),
  /** Draws since the last sure prize, or one like it, and which of the pool's promises they count for. */
  count: maybe(int),
  countIndex: maybe(int),
  /** The same for the second row of promises. */
  count2: maybe(int),
  countIndex2: maybe(int),
  /** When the next single draw becomes free. */
  freeTime: maybe(num),
  /** Draws paid with diamonds today, where a pool limits them. */
  diamondCount: maybe(int),
};

const buildData = shape({
  ...drawCounts,
  wishList: maybe(list(int)),
  /** Wished units that came today. */
  hitWishList: maybe(list(int)),
  blessingCount: maybe(int),
  blessingValue: maybe(int),
  blessingHeroId: maybe(int),
});
export type BuildData = v.InferOutput<typeof buildData>;

const wishSlot = shape({ id: maybe(int), drawCount: int, pos: int });
const wishingInfo = shape({
  wishingMap: mapOf(wishSlot),
  flushCount: int,
  /** When the next refresh becomes free. */
  lastFlushTime: num,
  luckPoint: int,
});
export type WishSlot = v.InferOutput<typeof wishSlot>;
export type WishingInfo = v.InferOutput<typeof wishingInfo>;

const pool = { type: int };
const wishing = { wishingInfo };

/** Building units, recruiting pilots, surveying. */
export const drawRoutes = {
  'game.luckyDrawHandler.getMsg': route(noFields, { drawData: mapOf(buildData) }),
  'game.luckyDrawHandler.operation': route({ id: int, num: int }, { data: buildData, rewards: items }),
  'game.luckyDrawHandler.lucky': route({ id: int, heroIds: upTo(3, int) }, { data: buildData }),
  'game.luckyDrawHandler.blessing': route({ id: int, heroId: int }, { data: buildData }),

  'game.wishingHandler.list': route(pool, wishing),
  'game.wishingHandler.refPool': route(pool, wishing),
  'game.wishingHandler.draw': route({ ...pool, num: int }, { rewards: items, wishing: wishingInfo }),
  'game.wishingHandler.setChoices': route({ ...pool, pos: int, choicesId: int }, wishing),
  'game.wishingHandler.getMsg': routeOf(shape(pool), list(shape({ nickname: text, rewardId: int }))),
};
