import { from, one, type Piece, placed, tilted } from '../pieces';
import { blackEngine } from '../schools/blackEngine';
import type { Designs } from './Design';

const merlon = (x: number, low: number, high: number, depth: number, z = 0): Piece[] => [
  one('accent', [high, 30, depth, x, z, 4], [low, 30, depth, x, z, 4]),
  one('trim', [high + 7, 34, depth + 4, x, z, 5], [high - 1, 34, depth + 4, x, z, 5]),
];

/** The top of a tower: merlons all round. */
const battlements = Array.from({ length: 6 }, (_, i) =>
  tilted([0, i * 60 + 30, 0], [0, 0, 0], ...merlon(0, 112, 146, 18, 42)),
);

export const blackEngines: Designs = {
  // Castling: a rook that walks, with its wall on its back.
  25402: {
    head: [
      ...blackEngine.head,
      one('accent', [122, 104, 96, 0, -4, 28], [96, 84, 76, 0, -12, 22]),
      one('trim', [100, 92, 84, 0, -11, 25], [92, 92, 84, 0, -11, 25]),
      placed([0, 0, -4], ...battlements),
    ],
    back: [
      one('accent', [150, 250, 34, 0, -8], [-60, 210, 40, 0, -4]),
      one('trim', [34, 246, 42, 0, -6], [22, 246, 42, 0, -6]),
      ...[-100, -34, 34, 100].flatMap((x) => merlon(x, 148, 196, 30, -8)),
    ],
    shield: [
      ...blackEngine.shield,
      ...[-48, 0, 48].flatMap((x) => merlon(x, 150, 226, 18)),
      from(4, one('glow', [64, 12, 10, 0, 22, 3], [10, 18, 10, 0, 22, 4], [-14, 18, 10, 0, 22, 4])),
    ],
  },
};
