import { sum } from 'es-toolkit';
import { afterTurns, isOpen, type Lock } from '../../src/campaign/games/decipher/lock';
import { type Passage, turned, wayThrough } from '../../src/campaign/games/sneakIn/passage';
import { hold, type Storm } from '../../src/campaign/games/unknownSpace/storm';
import { EventKind, WON } from '../../src/campaign/tables/storyEvents';
import { Code, refuse } from '../codes';
import type { Player } from '../players/Player';
import { outcomeOfQuestioning } from './interrogation';
import type { StoryEvent } from './offer';
import { drawLock, drawPassage, drawStorm } from './puzzles';

/** The small game that an event asks for. Starting it again begins it anew, unless it was won. */
export interface RunningGame {
  event: number;
  began: number;
  won?: boolean;
  lock?: Lock;
  passage?: Passage;
  storm?: Storm;
  /** Anchors that were set with things from the bag. */
  patches?: number;
}

const games = [EventKind.infiltration, EventKind.decipher, EventKind.unknown];
const isGame = ({ event_type }: StoryEvent) => games.includes(event_type);
/** No finger is faster. */
const secondsPerTurn = 0.04;
/** Of a storm the page tells the seconds by its own clock, which may run ahead by so many. */
const clockSlack = 0.3;

export function startGame(player: Player, event: StoryEvent): RunningGame {
  const { random, now } = player;
  const campaign = player.own.campaign;
  if (!isGame(event)) throw refuse(Code.notActive);
  if (campaign.game?.event === event.event_id && campaign.game.won) return campaign.game;
  campaign.game = {
    event: event.event_id,
    began: now,
    ...(event.event_type === EventKind.decipher && { lock: drawLock(event.game2_lattice, random) }),
    ...(event.event_type === EventKind.infiltration && { passage: drawPassage(event.game1_passage, random) }),
    ...(event.event_type === EventKind.unknown && { storm: drawStorm(event.game3_storm, random) }),
  };
  return campaign.game;
}

/** Takes a game as won when its moves lead there, and there was time for them. */
export function proveGame(player: Player, event: StoryEvent, moves: number[]): void {
  const game = runningGame(player, event);
  const seconds = game.storm ? (moves.at(-1) ?? 0) - clockSlack : sum(moves) * secondsPerTurn;
  if (!isSolved(game, moves) || player.now - game.began < seconds * 1000) throw refuse(Code.notActive);
  game.won = true;
}

export function runningGame(player: Player, { event_id }: StoryEvent): RunningGame {
  const { game } = player.own.campaign;
  if (game?.event !== event_id) throw refuse(Code.notActive);
  return game;
}

/** How an event ended that has no battle: the small games can be lost, or not be over yet, which is refused. */
export function outcomeWithoutBattle(player: Player, event: StoryEvent): number {
  if (event.event_type === EventKind.interrogation) return outcomeOfQuestioning(player, event);
  if (isGame(event) && !runningGame(player, event).won) throw refuse(Code.notActive);
  delete player.own.campaign.game;
  return WON;
}

/** The moves are the turns of each row or cell, or the times at which anchors were set. */
function isSolved({ lock, passage, storm, patches = 0 }: RunningGame, moves: number[]): boolean {
  if (storm) return moves.length + patches >= storm.anchors && hold(storm, moves);
  if (moves.some((turns) => turns < 0)) return false;
  if (lock) return isOpen(lock, afterTurns(lock, moves));
  const cells = passage!.cells.map((cell, at) => turned(cell, moves[at] ?? 0));
  return wayThrough(passage!, cells).length > 0;
}
