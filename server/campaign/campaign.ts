/*
 * Answers the client's requests about the story and hands the rules to the modules for finishing,
 * replaying and battles. A fight takes two requests: one joins it under a map id, a later one
 * settles it under the same id. That id names the thread, the slot and whether it is a replay, and
 * it is checked against where the player stands before a fight starts.
 */
import { BATTLE_MODE, BATTLE_SCENE } from '../../src/battle/BattleGNS';
import { BattleSceneMapIdMgr } from '../../src/battle/BattleSceneMapIdMgr';
import { EventKind, placeholderEvent } from '../../src/campaign/tables/storyEvents';
import { reflected } from '../battle/reflected';
import { npcLineup } from '../battle/teams';
import { Code, feature, refuse } from '../feature';
import type { Player } from '../players/Player';
import { settleBattle, startBattle, teamsOf } from '../rules/battles';
import { catchUp, finishEvent, openEvent, outcomeOf, passThread } from './finish';
import { mayFight } from './interrogation';
import { modelOf, wayOf } from './progress';
import { beginReplay, giveUpReplay } from './replay';

/** The story: its events, its fights and the replays of its chapters. */
export const campaign = feature({
  'game.threadHandler.getList': (player) => {
    // Has to come before the model is built, so that the answer already shows the thread it may
    // lead to.
    catchUp(player);
    return { model: modelOf(player) };
  },

  'game.threadHandler.joinThreadBattle': async (player, { mapId }) => {
    const { isReplay, slot } = fightAt(player, mapId);
    const { event } = openEvent(player, isReplay, slot);
    const { unit_id: enemies } = event;
    if (!enemies.length || !mayFight(player, event)) throw refuse(Code.notActive);
    // Each id in `unit_id` becomes a team of its own: two ids make a lineup of two teams.
    await startBattle(player, BATTLE_SCENE.MAIN, { mapId, enemy: npcLineup(...enemies) });
    return {};
  },

  /** The enemy is the player's own team, a little paler. */
  'game.threadHandler.joinDimensionalMirror': async (player, { mapId }) => {
    const { isReplay, slot } = fightAt(player, mapId);
    if (openEvent(player, isReplay, slot).event.event_type !== EventKind.mirror) throw refuse(Code.notActive);
    const enemy = reflected(player, teamsOf(player, BATTLE_SCENE.MAIN, BATTLE_MODE.ATTACK));
    await startBattle(player, BATTLE_SCENE.MAIN, { mapId, enemy });
    return {};
  },

  'game.threadHandler.finishEvent': (player, { id, mapId, back = false, jump }) => {
    // A jump with another id is not refused here but handled like an ordinary finish.
    if (jump && id === placeholderEvent) return passThread(player, back);
    // Without a map id there is no winner to pass on, so `finishEvent` refuses events that must be
    // fought. With one, the id decides whether this is a replay and `back` is not looked at.
    if (!mapId) return finishEvent(player, back, id);
    const { isReplay, threadId, slot } = placeOf(mapId);
    // If the player has moved on, the result is only reported, with no rewards; finishing would
    // apply it to a slot of another thread.
    return settleBattle(player, BATTLE_SCENE.MAIN, mapId, ({ winTeamId }) =>
      // The story may have gone on while the battle ran.
      wayOf(player, isReplay)?.threadId === threadId
        ? finishEvent(player, isReplay, slot, winTeamId)
        : outcomeOf(player, isReplay, winTeamId, []),
    );
  },

  'game.threadHandler.backChapter': (player, { chapterId, giveUp }) => {
    if (giveUp) giveUpReplay(player, chapterId);
    else beginReplay(player, chapterId);
    return { model: modelOf(player) };
  },
});

/** Only events of the thread where the player stands can be fought. */
function fightAt(player: Player, mapId: string) {
  const place = placeOf(mapId);
  // Without a running replay there is no way to compare, so a map id of a replay is refused too.
  if (wayOf(player, place.isReplay)?.threadId !== place.threadId) throw refuse(Code.notActive);
  return place;
}

function placeOf(mapId: string) {
  const { mainInfo } = BattleSceneMapIdMgr.parseMapId(mapId);
  if (!mainInfo) throw refuse(Code.notActive);
  return { threadId: mainInfo.threadId, slot: mainInfo.id, isReplay: Boolean(mainInfo.back) };
}
