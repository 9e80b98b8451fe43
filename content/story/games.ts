import { Kind } from './Chapter';

/** What the small games ask for, each in a column of its own. */
export interface GameColumns {
  /** Columns, rows, seconds and guards of a passage to sneak through. */
  game1_passage: number[];
  /** Symbols in a row (3 to 5), rows (3 or 4) and seconds of a code lock. Five rows open on the first pass, always. */
  game2_lattice: number[];
  /** Anchors, width of the calm and speed (in percent) and seconds of a storm in unknown space. */
  game3_storm: number[];
  /** Chance at the start (in percent), questions, and seconds for each, of a guard. */
  game4_questions: number[];
}

const passages = [
  [6, 3, 60, 1],
  [7, 4, 75, 1],
  [8, 4, 80, 2],
  [8, 5, 90, 2],
];
const locks = [
  [3, 3, 60],
  [4, 3, 60],
  [4, 4, 80],
  [5, 4, 90],
];
const storms = [
  [6, 18, 90, 40],
  [7, 16, 100, 40],
  [8, 14, 110, 45],
  [9, 12, 120, 45],
];
const guards = [
  [45, 3, 15],
  [40, 3, 12],
  [35, 4, 12],
  [30, 4, 10],
];

/** From chapter to chapter the games ask for more; an event may have a measure of its own. */
export function gameOf(kind: number, chapter = 1): GameColumns {
  const measure = (wanted: number, levels: number[][]) =>
    kind === wanted ? levels[Math.min(levels.length, Math.max(1, chapter)) - 1] : [];
  return {
    game1_passage: measure(Kind.infiltration, passages),
    game2_lattice: measure(Kind.decipher, locks),
    game3_storm: measure(Kind.unknown, storms),
    game4_questions: measure(Kind.interrogation, guards),
  };
}
