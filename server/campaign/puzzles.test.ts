/*
 * Draws puzzles of many shapes from seeded generators and solves each with a small solver of its
 * own, to show that what the server hands out can be won. Locks are solved row by row, passages by
 * a search with backtracking, storms by sampling time in small steps. The solved result is then
 * judged by the same functions that the game uses.
 */
import { range } from 'es-toolkit';
import { expect, test } from 'vitest';
import { prcipal_event } from '../../content/tables/campaign';
import { afterTurns, isOpen, type Lock } from '../../src/campaign/games/decipher/lock';
import { neighbour, type Passage, side, turned, wayThrough } from '../../src/campaign/games/sneakIn/passage';
import { hold, holdSeconds, isCalm, type Storm } from '../../src/campaign/games/unknownSpace/storm';
import { Random } from '../battle/Random';
import { drawLock, drawPassage, drawStorm } from './puzzles';

const draws = 12;
/**
 * Shared by all tests here: each draw moves a generator on, so another shape or order changes what
 * later draws see.
 */
const seeds = range(1, draws + 1).map((seed) => new Random(seed * 77));

test('every code lock opens, and no row begins on its own symbol', () => {
  const shapes = [3, 4, 5].flatMap((symbols) => range(2, 8).map((rows) => [symbols, rows]));
  for (const shape of shapes) {
    for (const random of seeds) {
      const lock = drawLock(shape, random);
      expect(lock.shown.filter((symbol, row) => symbol === lock.code[row])).toEqual([]);
      expect(isOpen(lock, afterTurns(lock, turnsFor(lock))), `${shape}`).toBe(true);
    }
  }
});

test('no lock of the story opens by putting right one row after the other from above', () => {
  const shapes = prcipal_event.flatMap(({ game2_lattice }) => (game2_lattice.length ? [game2_lattice] : []));
  for (const shape of shapes) {
    const locks = seeds.map((random) => drawLock(shape, random));
    const opened = locks.filter((lock) => isOpen(lock, afterTurns(lock, turnsAfter(lock, 0))));
    // Single locks may open this way by luck; a shape fails only if all twelve do.
    expect(opened.length, `${shape}`).toBeLessThan(draws);
  }
});

test('every passage can be joined', () => {
  const shapes = range(4, 10).flatMap((columns) => range(3, 6).map((rows) => [columns, rows]));
  for (const shape of shapes) {
    for (const random of seeds) {
      const passage = drawPassage(shape, random);
      expect(wayThrough(passage, passage.cells), 'joined from the start').toEqual([]);
      expect(wayThrough(passage, joined(passage)).length, `${shape}`).toBeGreaterThan(0);
    }
  }
});

test('every storm of the story leaves twice the time that its anchors take', () => {
  const storms = prcipal_event.flatMap(({ game3_storm }) => (game3_storm.length ? [game3_storm] : []));
  for (const shape of [[8, 12, 130, 40], ...storms]) {
    for (const random of seeds) {
      const storm = drawStorm(shape, random);
      // Half of the shape's fourth number is the limit, 20 seconds for the handwritten one, so as
      // much again is left over.
      const times = anchorTimes(storm, shape[3] / 2);
      expect(times.length, `${shape}`).toBeGreaterThanOrEqual(storm.anchors);
      expect(hold(storm, times)).toBe(true);
    }
  }
});

/** What the first row needs decides the second, and so on: only the first has to be tried out. */
function turnsFor(lock: Lock): number[] {
  // No row follows the last one to put it right, so it fits only with a suitable first turn. If
  // none suits, the first try is returned and the caller's expectation fails.
  const tries = range(lock.symbols).map((first) => turnsAfter(lock, first));
  return tries.find((turns) => isOpen(lock, afterTurns(lock, turns))) ?? tries[0];
}

function turnsAfter(lock: Lock, first: number): number[] {
  const { symbols, code } = lock;
  const turns = code.map(() => 0);
  turns[0] = first;
  for (let row = 1; row < code.length; row++) {
    // Relies on a turn of this row moving the row above equally. With 4 symbols, a code of 1 and 3
    // showing, (1 - 3 + 4) % 4 gives 2 turns; adding the symbols keeps the result from going
    // negative.
    turns[row] = (code[row - 1] - afterTurns(lock, turns)[row - 1] + symbols) % symbols;
  }
  return turns;
}

/** Looks for a way whose cells can each be turned to lead on. */
function joined(passage: Passage): number[] {
  const { columns, entry, exit } = passage;
  // With 5 columns and exit row 2 this is cell 14, the right end of that row.
  const last = (exit + 1) * columns - 1;
  const cells = [...passage.cells];
  const taken = new Set<number>();
  const walk = (at: number, from: number): boolean => {
    taken.add(at);
    for (const towards of Object.values(side)) {
      // Turns are counted from the cell as drawn, so a second visit does not add to the first.
      const fitting = range(4).find((times) => {
        const cell = turned(passage.cells[at], times);
        return towards !== from && cell & towards && cell & from;
      });
      if (fitting === undefined) continue;
      cells[at] = turned(passage.cells[at], fitting);
      if (at === last && towards === side.right) return true;
      const next = neighbour(passage, at, towards);
      if (next && !taken.has(next.at) && walk(next.at, next.back)) return true;
    }
    // Only the present way blocks a cell; after a dead end another way may come through it, and
    // its turning is then overwritten.
    taken.delete(at);
    return false;
  };
  walk(entry * columns, side.left);
  return cells;
}

function anchorTimes(storm: Storm, seconds: number): number[] {
  const times: number[] = [];
  for (let time = 0; time < seconds; time += 0.05) {
    // One for each time that the wave comes through.
    const isNew = !isCalm(storm, time - 0.05) || !times.length;
    // Once a time is stored, a calm spell counts only at its first sample: if that comes too soon
    // after the last anchor, the whole spell is passed over.
    if (isCalm(storm, time) && isNew && time - (times.at(-1) ?? -1) >= holdSeconds) times.push(time);
  }
  return times;
}
