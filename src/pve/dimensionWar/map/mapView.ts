/**
 * How the floors of the dimension war lie on the glass, on a screen of 1280 by 720: x to the right and y down, from its
 * upper left corner. Art draws the place by the same figures.
 */

/** Where the city stands, and its reflection begins. */
export const shore = 300;
/** The middle of the gate, which lies on the shore, and how far its ring reaches. */
export const gateView = { x: 1146, reach: 210 } as const;
/** A plinth with whatever stands on it; its ground's middle lies so far below the upper edge. */
export const stopView = { width: 190, height: 230, ground: 150 } as const;

const [nearest, depth, away] = [282, 168, 1240];
const smaller = 0.82;
/** From one stop of a floor to the next, by their number: the nearest of three still stands above the stars. */
const apart = [0, 0, 152, 104];

export interface Spot {
  x: number;
  y: number;
  size: number;
}

/** Every floor ahead is a step nearer to the gate: smaller, and closer to the shore. `from` is the floor in front. */
export function spotOf(floor: number, index: number, stops: number, from: number): Spot {
  const size = smaller ** (floor - from);
  const row = index - (stops - 1) / 2;
  return {
    x: nearest + away * (1 - size) - row * 64 * size,
    y: shore + depth * size + row * apart[stops] * size,
    size: size * (1 + row * 0.1),
  };
}
