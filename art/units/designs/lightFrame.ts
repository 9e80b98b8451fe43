import { one, type Piece, placed, tilted, twins } from '../pieces';
import { lightFrame } from '../schools/lightFrame';
import type { Designs } from './Design';

/** A wing of a dragonfly, grown like a leaf: `turn` from upright, `aside` towards the back. */
const wing = (turn: number, aside: number, length: number): Piece =>
  tilted(
    [-14, aside, -turn],
    [0, 0, 0],
    one('accent', [length, 10, 4, 6], [length * 0.72, 58, 5, 10], [length * 0.3, 40, 6, 4], [12, 14, 8]),
    one('armour', [length * 0.97, 4, 7, -4], [length * 0.5, 8, 9, -8], [0, 14, 12]),
    one('glow', [length * 0.9, 12, 8, 16], [length * 0.8, 18, 9, 20], [length * 0.7, 10, 8, 20]),
  );

export const lightFrames: Designs = {
  // Loose Leaf: four wings, next to no shoulders, and a tail of seeds.
  24402: {
    back: [
      one('joint', [36, 56, 36, 0, 0, 8], [-70, 44, 40, 0, 0, 8]),
      twins(placed([16, 24, -22], wing(58, 24, 330)), placed([16, -8, -22], wing(98, 24, 270))),
    ],
    pad: [one('armour', [26, 30, 34, 0, 0, 9], [-4, 46, 50, 6, 0, 14], [-34, 30, 34, 8, 0, 9])],
    hips: [
      ...lightFrame.hips.slice(0, 1),
      tilted(
        [52, 0, 0],
        [0, 0, -20],
        ...[0, 1, 2, 3].map((i) =>
          one(
            i % 2 ? 'armour' : 'accent',
            [-20 - i * 52, 30 - i * 4, 30 - i * 4, 0, -20, 9 - i],
            [-44 - i * 52, 40 - i * 6, 40 - i * 6, 0, -20, 12 - i],
            [-68 - i * 52, 24 - i * 4, 24 - i * 4, 0, -20, 7 - i],
          ),
        ),
        one('glow', [-226, 14, 14, 0, -20, 4], [-246, 22, 22, 0, -20, 6], [-276, 4, 4, 0, -20, 1]),
      ),
    ],
  },
};
