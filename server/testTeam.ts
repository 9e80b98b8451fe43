import * as item from '../content/itemIds';
import type { TestPlayer } from './TestPlayer';

/** Saves a team of the player's first six units for a scene, as strong as they get at this level. */
export async function trainTeam(player: TestPlayer, scene: number, level: number): Promise<void> {
  const things = [item.GOLD, item.COMBAT_DATA, item.ALLOY, item.FINE_ALLOY, item.STAR_CORE];
  await player.request('game.testHandler.giveItems', { items: things.map((id) => ({ id, num: 9e7 })) });
  const team = [1, 2, 3, 4, 5, 6].map((number) => `unit_${number}`);
  for (const heroId of team) {
    for (let at = 1; at < level; at++) {
      const { code } = await player.request('game.heroHandler.heroUpLevel', { heroId, addLevel: 1 });
      if (code !== 200) await player.request('game.heroHandler.heroSteps', { heroId });
    }
  }
  const list = [{ heroIdAliasList: team, formationId: 1 }];
  await player.request('game.currencyHandler.setBattleData', { scene, mode: 1, list });
}
