/*
 * Gives a test player a ready team through the server's own requests: first materials, then one
 * unit of each type, which are levelled one by one and set as the battle team of the scene. The
 * ids of the new units come from the pushes that the gifts cause.
 */
import * as item from '../content/itemIds';
import type { TestPlayer } from './TestPlayer';

/** The best of each camp. */
const champions = [21501, 22501, 23501, 24501, 25501, 26501];
const levelsAStep = 10;

/** Saves a team of new units for a scene, as strong as they get at this level. */
export async function trainTeam(
  player: TestPlayer,
  scene: number,
  level: number,
  types: readonly number[] = champions,
): Promise<void> {
  const things = [item.GOLD, item.COMBAT_DATA, item.ALLOY, item.FINE_ALLOY, item.STAR_CORE];
  await player.request('game.testHandler.giveItems', { items: things.map((id) => ({ id, num: 9e7 })) });
  // Counted after the materials were given, so that only pushes about the units are searched for
  // ids.
  const before = player.pushes('on_bag_change').length;
  await player.request('game.testHandler.giveItems', { items: types.map((id) => ({ id, num: 1 })) });
  const pushes = player.pushes('on_bag_change').slice(before);
  const team = pushes.flatMap(({ heroMap }) => Object.keys(heroMap ?? {}));
  for (const heroId of team) {
    for (let at = 1; at < level; at += levelsAStep) {
      if (at > 1) await player.request('game.heroHandler.heroSteps', { heroId });
      // For level 25 this adds 9, 9 and 4, with `heroSteps` before the second and the third.
      const addLevel = Math.min(levelsAStep, level - at + 1) - 1;
      await player.request('game.heroHandler.heroUpLevel', { heroId, addLevel });
    }
  }
  const list = [{ heroIdAliasList: team, formationId: 1 }];
  await player.request('game.currencyHandler.setBattleData', { scene, mode: 1, list });
}
