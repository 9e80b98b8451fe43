/** Where the eight of a bracket stand, from the edges to the middle: by round, then by place. */

/** Heads get larger towards the middle. */
export const headSizes = [64, 72, 88];
const columns = [96, 268, 412];
const width = 1280;
const firstRow = 112;
const rowStep = 104;

export const playersIn = (round: number) => 8 / 2 ** round;

/** From the left and the upper edge of the design's screen. */
export function spotOf(round: number, place: number): { x: number; y: number } {
  const half = playersIn(round) / 2;
  const isLeft = place < half;
  const row = isLeft ? place : place - half;
  const span = 2 ** round;
  const y = firstRow + (row * span + (span - 1) / 2) * rowStep;
  return { x: isLeft ? columns[round] : width - columns[round], y };
}

/** Where the lines of the last two end, on both sides of the champion. */
const champion = { x: width / 2, y: 268 };

const bend = 92;

/** From a player to the middle between the rounds, and up or down to the next place. */
export function roadOf(round: number, place: number) {
  const from = spotOf(round, place);
  const to = round < 2 ? spotOf(round + 1, Math.floor(place / 2)) : champion;
  const side = place < playersIn(round) / 2 ? 1 : -1;
  return { from, to, bendX: round < 2 ? from.x + side * bend : to.x - side * bend };
}
