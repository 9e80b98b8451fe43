import { feature } from '../feature';

/** The support robots that a player has built. */
export const robots = feature({
  'game.reinforceHandler.getList': ({ bag }) => ({
    industryLevel: 1,
    industryExp: 0,
    reinforceList: Object.values(bag.reinforceMap).map(({ id, idAlias, level = 0, star = 1 }) => ({
      reinforceId: id,
      idAlias,
      level,
      star,
    })),
  }),
});
