/*
 * Runs a chain of story battles in two messages, one that starts a fight and one that settles it.
 * `act` checks both against the same stage and map place, then either sends the player's units
 * against the stage's lineup or takes the result. Orders won are kept in `exchangeArr`, which
 * opens the next stage and stops a second reward.
 */
import { maxBy, uniq } from 'es-toolkit';
import { story_challenge } from '../../../content/tables/sorties';
import type { Claims } from '../../../src/activity/Claims';
import type { Deed } from '../../../src/activity/deeds';
import { BATTLE_SCENE } from '../../../src/battle/BattleGNS';
import type { EmbattleQueueData } from '../../../src/net/protocol';
import { npcLineup } from '../../battle/teams';
import { Code, refuse } from '../../codes';
import type { Player } from '../../players/Player';
import { forgetBattle, placeIn, settleBattle, startBattle } from '../../rules/battles';
import { give } from '../../rules/inventory';
import { calculatorFor } from '../../units/calculator';
import { type ActivityKind, lateAnswers } from '../ActivityKind';

const begins = 1;

/** Fights of old films, one after the other. Each pays when it is won for the first time. */
export const story: ActivityKind<Claims, Deed<'plotChallenge'>> = {
  // Every mode but the starting one counts as an answer to a fight already begun.
  isLateAnswer: ({ mode }) => mode !== begins,
  async act(player, { info, state }, { id, order, mode, mapId, battleList = [], formationId }) {
    const stage = story_challenge.find((one) => one.id === id && one.order === order);
    const place = placeIn(BATTLE_SCENE.STORY, mapId).activityStory;
    // The place on the map must belong to this very activity, stage and order, so that a message
    // can't pair one stage with the map of another.
    const isThere = place?.activityId === info.activityId && place.id === id && place.order === order;
    if (!stage || !isThere) throw refuse(Code.noSuchThing);
    const { exchangeArr: won = [] } = state;
    if (mode === begins) {
      // Order 1 is open from the start; order 3 needs 2 among those won.
      if (order > 1 && !won.includes(order - 1)) throw refuse(Code.notActive);
      const queues = [{ heroIdAliasList: unitsOf(player, battleList), formationId }];
      await startBattle(player, BATTLE_SCENE.STORY, { mapId, enemy: npcLineup(stage.monster), queues });
      return {};
    }
    return settleBattle(player, BATTLE_SCENE.STORY, mapId, ({ winTeamId }) => {
      // A defeat and a repeated win both settle the battle, but pay nothing and leave the state as
      // it was.
      if (winTeamId !== 1 || won.includes(order)) return { winTeamId, rewards: [] };
      state.exchangeArr = [...won, order];
      return { winTeamId, rewards: give(player, stage.first_reward) };
    });
  },
  /** Whoever was in a fight at that moment may still bring it to its end. */
  end(player, { end }) {
    if (player.now - end > lateAnswers) forgetBattle(player, BATTLE_SCENE.STORY);
  },
};

/** The message names types: the strongest unit of each comes. */
function unitsOf(player: Player, types: number[]): EmbattleQueueData['heroIdAliasList'] {
  const calculator = calculatorFor(player);
  const units = Object.values(player.bag.heroMap);
  return uniq(types).map((type) => {
    const alike = units.filter(({ id }) => id === type);
    // Power is worked out on a shallow copy, so fields set on it don't reach the unit in the bag.
    // A type the player has no unit of gives null, and a type named twice fills one slot only.
    return maxBy(alike, (unit) => calculator.update({ ...unit }).combat ?? 0)?.idAlias ?? null;
  });
}
