import { range } from 'es-toolkit';
import { afterTurns, type Lock } from '../../src/campaign/games/decipher/lock';
import { neighbour, type Passage, side, turned, wayThrough } from '../../src/campaign/games/sneakIn/passage';
import type { Storm } from '../../src/campaign/games/unknownSpace/storm';
import type { Random } from '../battle/Random';

const below = (random: Random, count: number) => Math.floor(random.next() * count);

/**
 * A code and a beginning. That is turned away from the code, as not every beginning leads there, and no row begins on its
 * own symbol.
 */
export function drawLock([symbols, rows]: number[], random: Random): Lock {
  const any = () => range(rows).map(() => below(random, symbols));
  const code = any();
  const lock: Lock = { symbols, code, shown: code };
  while (lock.shown.some((symbol, row) => symbol === code[row])) {
    lock.shown = afterTurns({ symbols, code, shown: code }, any());
  }
  return lock;
}

/** Corridors that once joined every cell, each turned by chance; the way through is interrupted. */
export function drawPassage([columns, rows]: number[], random: Random): Passage {
  const passage: Passage = {
    columns,
    cells: Array.from({ length: columns * rows }, () => 0),
    entry: below(random, rows),
    exit: below(random, rows),
  };
  const { cells } = passage;
  const first = passage.entry * columns;
  const trail = [first];
  while (trail.length) {
    const at = trail[trail.length - 1];
    const ways = Object.values(side).flatMap((towards) => {
      const next = neighbour(passage, at, towards);
      return next && next.at !== first && !cells[next.at] ? [{ towards, ...next }] : [];
    });
    const [next] = random.some(ways, 1);
    if (!next) {
      trail.pop();
      continue;
    }
    cells[at] |= next.towards;
    cells[next.at] |= next.back;
    trail.push(next.at);
  }
  cells[first] |= side.left;
  cells[(passage.exit + 1) * columns - 1] |= side.right;
  const whole = [...cells];
  do {
    passage.cells = whole.map((cell) => turned(cell, below(random, 4)));
  } while (wayThrough(passage, passage.cells).length);
  return passage;
}

/** Swings of different speed: together they never repeat while a game lasts. */
export function drawStorm([anchors, calm, speed]: number[], random: Random): Storm {
  const swings = [1.3, 2.1, 3.2].map((pace): [number, number] => [
    (pace * (0.9 + random.next() * 0.2) * speed) / 100,
    random.next() * 2 * Math.PI,
  ]);
  return { swings, calm: calm / 100, anchors };
}
