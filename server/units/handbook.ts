/*
 * Shows which unit types a player has owned, pays a reward once for each, and turns training items
 * into handbook experience. Ownership comes from `heroCountMap`, paid rewards from
 * `own.handbookRewards`, and training from `user.atlasData`, which `progressOf` fills with zeros
 * when it is absent. The changing handlers check first and then store new objects in place of the
 * old.
 */
import { heroDataItem, heroDataLevel } from '../../content/tables/growth';
import { heroIndex } from '../../content/tables/units';
import type { HandbookProgress } from '../../src/units/handbook/handbookData';
import { Code, feature, refuse } from '../feature';
import type { Player } from '../players/Player';
import { give, take } from '../rules/inventory';

/** Every unit type that was ever owned, a reward for each, and the training of types. */
export const handbook = feature({
  'game.atlasHandler.getList': (player) => ({
    heroCountMap: player.bag.heroCountMap,
    data: { ...progressOf(player), completeHeroIdList: player.own.handbookRewards },
  }),

  'game.atlasHandler.receive': (player, { heroId }) => {
    const { own, bag } = player;
    const page = heroIndex.find(({ id }) => id === heroId);
    if (!page) throw refuse(Code.noSuchThing);
    if (!bag.heroCountMap[heroId]) throw refuse(Code.notOwned);
    if (own.handbookRewards.includes(heroId)) throw refuse(Code.alreadyTaken);
    own.handbookRewards = [...own.handbookRewards, heroId];
    return { data: { completeHeroIdList: own.handbookRewards }, rewards: give(player, page.reward) };
  },

  'game.atlasHandler.usePro': (player, { heroId, cost }) => {
    if (!heroIndex.some(({ id }) => id === heroId) || !player.bag.heroCountMap[heroId]) throw refuse(Code.notOwned);
    // The whole list is checked before `take`, so one unusable entry costs nothing. Without the
    // lower bound a negative `num` would lower the experience.
    const trainings = cost.map(({ id, num }) => {
      const training = heroDataItem.find((row) => row.item_id === id);
      if (!training || !Number.isInteger(num) || num < 1) throw refuse(Code.notUsable);
      return { ...training, num };
    });
    take(player, cost);
    const progress = progressOf(player);
    // A copy, because the old map still belongs to the stored record; a type without training
    // yields an empty one.
    const used = { ...progress.data[heroId]?.userProMap };
    for (const { item_id, exp, num } of trainings) {
      used[item_id] = (used[item_id] ?? 0) + num;
      progress.exp += exp * num;
    }
    progress.data = { ...progress.data, [heroId]: { userProMap: used } };
    raise(progress);
    // `accountOf` compares `atlasData` by identity, so a change inside the old object would leave
    // remembered combat results standing.
    player.user.atlasData = progress;
    return { data: progress };
  },
});

function progressOf({ user }: Player): HandbookProgress {
  const { data = {}, level = 0, exp = 0 } = user.atlasData ?? {};
  return { data, level, exp };
}

/** Experience carries over into the next level; at the top it stays. */
function raise(progress: HandbookProgress): void {
  // The row of the next level holds the price of reaching it. If levels 1 and 2 ask 100 and 120,
  // then 250 experience at level 0 ends as level 2 with 30 left. Without a next row the loop
  // stops.
  let next = heroDataLevel.find(({ id }) => id === progress.level + 1);
  while (next && progress.exp >= next.exp) {
    progress.exp -= next.exp;
    progress.level++;
    next = heroDataLevel.find(({ id }) => id === progress.level + 1);
  }
}
