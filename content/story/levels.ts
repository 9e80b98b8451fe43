import type { NumberedEvent, Thread } from '.';

/** What a stop asks for: the captain's level that opens it, and how strong whoever waits there is. */
type Step = readonly [captain: number, enemies: number];

/**
 * The road, chapter by chapter. A team that was never raised is beaten in the first chapter. Who spends what the game gives
 * sees the second one end on the first day or soon after; from then on the next stop is some days of growth away.
 * `server/campaign/difficulty.test.ts` walks the beginning. A boss leads its court: it is worth more than its level.
 */
const road: readonly (readonly Step[])[] = [
  [
    [1, 1],
    [1, 3],
    [1, 4],
  ],
  [
    [3, 9],
    [4, 14],
    [4, 19],
    [5, 20],
    [6, 22],
    [6, 20],
  ],
  [
    [7, 24],
    [8, 26],
    [8, 28],
    [9, 28],
    [10, 29],
    [10, 30],
  ],
  [
    [17, 44],
    [19, 46],
    [22, 48],
    [25, 51],
    [29, 59],
    [33, 63],
    [37, 84],
  ],
  [
    [43, 86],
    [48, 90],
    [53, 96],
    [58, 110],
    [63, 128],
    [68, 148],
    [73, 140],
    [78, 156],
  ],
];

const stepAt = ({ chapter, lev }: Thread) => road[chapter][lev - 1];

/** The captain's level that a stop asks for. */
export const captainLevel = (thread: Thread) => stepAt(thread)[0];

/** Surprises wait all along the way: they are no match for anybody. */
const SURPRISE_LEVEL = 4;

/** Second and third choices are for the bold. Not so before a boss: there they are the easier ways of its enemies' friends. */
const boldness = ({ boss, enemies, slot }: NumberedEvent) => (enemies && !boss ? 2 * (slot - 1) : 0);

const levelFrom = (base: number, event: NumberedEvent) => Math.max(1, base + (event.harder ?? 0) + boldness(event));

export const enemyLevel = (event: NumberedEvent) =>
  event.thread ? levelFrom(stepAt(event.thread)[1], event) : SURPRISE_LEVEL;

/** So far units are ahead of their captain, more or less. */
const UNITS_AHEAD = 8;

/** Enemies show the level of the units that a captain brings there: theirs would frighten whoever is about to win. */
export const shownLevel = (event: NumberedEvent) =>
  event.thread
    ? Math.min(enemyLevel(event), levelFrom(captainLevel(event.thread) + UNITS_AHEAD, event))
    : SURPRISE_LEVEL;

const FIRST_ACT = 2;
export const isLate = ({ chapter }: Thread) => chapter > FIRST_ACT;

/**
 * What an event is paid by: in the first act how far the player has come, in the second the enemy. Who has found an easier
 * way gets no less.
 */
export const payLevel = (event: NumberedEvent, thread: Thread) =>
  (isLate(thread) ? stepAt(thread)[1] : thread.position) + Math.max(0, event.harder ?? 0) + boldness(event);
