import { box, type Piece, picture } from '../foundation/layout/pieces';

/** What stands beside somebody's counter is so wide, with its distance from the edge. */
export const boardWidth = 792;
const usualCounter = 172;

/** Somebody behind a counter, at the left of an event's board. What lies on the counter counts from the lower left. */
export const keeperSide = (
  person: string,
  counter: string,
  onCounter: Piece[],
  counterHeight: number = usualCounter,
): Piece =>
  box('keeperSide', { left: 0, right: boardWidth, bottom: 0, height: 600 }, [
    picture('_keeper', `ui/event/${person}`, { bottom: counterHeight - 4, width: 340, height: 400 }),
    picture('counter', `ui/event/${counter}`, { left: 0, right: 0, bottom: 0, height: counterHeight }),
    ...onCounter,
  ]);
