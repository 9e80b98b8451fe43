/*
 * Serves the requests of the small games and of a guard's questioning. Each one first opens the
 * event in the named slot, which refuses a player who doesn't stand there, and only then touches
 * the game or questioning kept for it. Ending the event is a separate request of the campaign.
 */
import { silence, type Torture, TortureStep } from '../../src/campaign/games/crossExamination/questioning';
import { Code, feature, refuse } from '../feature';
import type { Player } from '../players/Player';
import { take } from '../rules/inventory';
import { openEvent } from './finish';
import { proveGame, runningGame, startGame } from './games';
import { answer, bribe, chooseFeign, decide, handOver, questioningOf } from './interrogation';
import { settings } from './story';

interface Slot {
  id: number;
  back?: boolean;
}
/**
 * Without `back` the slot is one of the story, not of a replay.
 */
const eventIn = (player: Player, { id, back = false }: Slot) => openEvent(player, back, id).event;
const prove = (player: Player, message: Slot & { moves: number[] }) => {
  proveGame(player, eventIn(player, message), message.moves);
  return {};
};

/** One more step of a guard's questioning. */
const questioned =
  (step: (player: Player, torture: Torture, message: { type?: number; index?: number }) => void) =>
  (player: Player, message: Slot & { type?: number; index?: number }) => {
    // The step changes this object in place, and the same object goes back as the answer, so steps
    // return nothing.
    const torture = questioningOf(player, eventIn(player, message));
    step(player, torture, message);
    return { torture };
  };

/** The small games that events of the story ask for. */
export const eventGames = feature({
  'game.threadHandler.startGame': (player, message) => {
    // Only these fields go to the client, whatever else the running game keeps.
    const { won, lock, passage, storm } = startGame(player, eventIn(player, message));
    return { won, lock, passage, storm };
  },
  'game.threadHandler.finishDecipher': prove,
  'game.threadHandler.finishGame': prove,

  /** Holds one anchor more, without any skill. */
  'game.threadHandler.repair': (player, message) => {
    const game = runningGame(player, eventIn(player, message));
    if (!game.storm || game.won) throw refuse(Code.notActive);
    // Comes before the count, so that no patch is added if taking the cost throws.
    take(player, settings.wave_repair_cost);
    game.patches = (game.patches ?? 0) + 1;
    return {};
  },

  'game.threadHandler.tortureEvent': questioned((player, torture, { type, index = silence }) => {
    // The begin step matches none of these and just returns the questioning as it stands. An
    // answer without an index counts as silence.
    if (type === TortureStep.handOver) handOver(player, torture);
    if (type === TortureStep.answer) answer(player, torture, index);
    if (type === TortureStep.bribe) bribe(player, torture);
  }),
  'game.threadHandler.choiceFeign': questioned((player, torture, { index = silence }) =>
    chooseFeign(player, torture, index),
  ),
  'game.threadHandler.getFeignRateIsWin': questioned(decide),
  'game.threadHandler.bribery': questioned(bribe),
});
