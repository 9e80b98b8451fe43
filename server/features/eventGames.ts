/*
 * Answers the requests of the small games and interrogations inside story events. Each handler
 * first finds its event through `eventIn`; the campaign modules then start the game, take its
 * moves or carry on the questioning, and only the repair is worked out here.
 */
import { TortureStep } from '../../src/campaign/games/crossExamination/questioning';
import { openEvent } from '../campaign/finish';
import { proveGame, runningGame, startGame } from '../campaign/games';
import { answer, bribe, chooseFeign, decide, handOver, questioningOf } from '../campaign/interrogation';
import { priceOf } from '../campaign/story';
import { Code, feature, refuse } from '../feature';
import type { Player } from '../players/Player';
import { take } from '../rules/inventory';

interface Slot {
  id: number;
  back?: boolean;
}
/**
 * A message without `back` means the story itself, not a replay.
 */
const eventIn = (player: Player, { id, back = false }: Slot) => openEvent(player, back, id).event;
const prove = (player: Player, message: Slot & { moves: number[] }) => {
  proveGame(player, eventIn(player, message), message.moves);
  return {};
};

/** The small games that events of the story ask for. */
export const eventGames = feature({
  'game.threadHandler.startGame': (player, message) => {
    // Picks the fields meant for the client; others, such as `patches`, aren't in this reply.
    const { won, lock, passage, storm } = startGame(player, eventIn(player, message));
    return { won, lock, passage, storm };
  },
  'game.threadHandler.finishDecipher': prove,
  'game.threadHandler.finishGame': prove,

  /** Holds one anchor more, without any skill. */
  'game.threadHandler.repair': (player, message) => {
    const game = runningGame(player, eventIn(player, message));
    // Only a storm that is still unwon can be repaired, and this is settled before the price is
    // taken.
    if (!game.storm || game.won) throw refuse(Code.notActive);
    take(player, priceOf('wave_repair_cost'));
    // The first repair finds no count and makes it 1.
    game.patches = (game.patches ?? 0) + 1;
    return {};
  },

  'game.threadHandler.tortureEvent': (player, { type, index, ...slot }) => {
    const torture = questioningOf(player, eventIn(player, slot));
    // `type` matches at most one of these; with another value the reply just shows the present
    // state.
    if (type === TortureStep.handOver) handOver(player, torture);
    if (type === TortureStep.answer) answer(player, torture, index);
    if (type === TortureStep.bribe) bribe(player, torture);
    return { torture };
  },
  'game.threadHandler.choiceFeign': (player, { index, ...slot }) => {
    const torture = questioningOf(player, eventIn(player, slot));
    chooseFeign(player, torture, index);
    return { torture };
  },
  'game.threadHandler.getFeignRateIsWin': (player, slot) => {
    const torture = questioningOf(player, eventIn(player, slot));
    decide(player, torture);
    return { torture };
  },
});
