import type { Square } from './board';

const step = 74;
const [half, depth] = [(step / 2) * Math.SQRT2, (step / 2) * Math.SQRT2 * Math.sin((33 * Math.PI) / 180)];

/** Where the middle of a square lies on the picture of the map, from its middle to the right and upwards. */
export const squareOnScreen = ([x, y]: Square): { x: number; y: number } => ({
  x: (x + y - 8) * half,
  y: (x - y) * depth,
});
