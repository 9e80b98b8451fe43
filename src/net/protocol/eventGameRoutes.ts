import { flag, int, list, maybe, noFields, num, route, shape, tuple, upTo } from './shapes';

const slot = { id: int, back: maybe(flag) };
/** The small game that an event asks for, as the server has drawn it. */
const puzzle = {
  /** Won already: its event can be finished. */
  won: maybe(flag),
  lock: maybe(shape({ symbols: int, code: list(int), shown: list(int) })),
  passage: maybe(shape({ columns: int, cells: list(int), entry: int, exit: int })),
  storm: maybe(shape({ swings: list(tuple([num, num])), calm: num, anchors: int })),
};
const proof = route({ ...slot, moves: upTo(200, num) }, noFields);

const feign = shape({ id: int, rate: num, lines: int });
/** A questioning by a guard. */
const torture = shape({
  event: int,
  feigns: list(feign),
  feign: maybe(feign),
  papers: maybe(list(int)),
  question: maybe(shape({ line: int, answers: list(int) })),
  answers: list(flag),
  questions: int,
  rate: num,
  whether: maybe(int),
});

const questioning = route({ ...slot, type: maybe(int), index: maybe(int) }, { torture });

/** The small games of the campaign's events. */
export const eventGameRoutes = {
  'game.threadHandler.startGame': route(slot, puzzle),
  /** Shows how a game was won. */
  'game.threadHandler.finishDecipher': proof,
  'game.threadHandler.finishGame': proof,
  /** Spends something of the bag on the unknown space. */
  'game.threadHandler.repair': route(slot, noFields),

  /** `type` is a `TortureStep`, `index` an answer. */
  'game.threadHandler.tortureEvent': questioning,
  /** `index` is a disguise. */
  'game.threadHandler.choiceFeign': questioning,
  'game.threadHandler.getFeignRateIsWin': questioning,
  'game.threadHandler.bribery': questioning,
};
