import type { Vec3 } from '../../../src/engine/space/ModelData';
import { ahead, around, both, from, one, type Piece, placed, tilted, twins } from '../pieces';
import type { School } from './school';

/** A leaf that grows upwards from its stalk, with a rib along its middle. */
const leaf = (length: number, width: number): Piece[] => [
  one('accent', [length, 3, 4], [length * 0.6, width, 12], [length * 0.25, width * 0.8, 12], [0, 8, 8]),
  one('armour', [length * 0.86, 3, 5, 0, 4], [length * 0.4, 8, 6, 0, 7], [0, 6, 6, 0, 3]),
];

/** A leaf on the body: how far it leans forward, is twisted about its rib, and is turned aside. */
export const sprout = (at: Vec3, [lean, twist, aside]: Vec3, length: number, width: number) =>
  placed(at, tilted([lean, 0, aside], [0, 0, 0], tilted([0, twist, 0], [0, 0, 0], ...leaf(length, width))));

/** The face: lenses round a lens, looking ahead. */
export const lenses: Piece[] = [
  ahead(one('armour', [20, 56, 56, 0, 0, 17], [-24, 64, 64, 0, 0, 19], [-44, 30, 30, 0, 0, 9])),
  ahead(one('joint', [25, 44, 44, 0, 0, 13], [18, 48, 48, 0, 0, 14])),
  ...around(6, (turn) => tilted([0, 0, turn + 30], [0, 0, 0], one('glow', [19, 9, 8, 0, 26], [10, 9, 8, 0, 26]))),
  ahead(one('glow', [32, 9, 9, 0, 0, 3], [24, 12, 12, 0, 0, 4])),
];

/** Grown rather than built: bare stalks and ribs under large leaves; the face is a flower of lenses. */
export const lightFrame: School = {
  frame: {
    hips: [0, 338, 0],
    thigh: [40, 330, 0],
    shin: [58, 190, 10],
    foot: [66, 40, -6],
    chest: [0, 372, 0],
    back: [0, 488, -46],
    head: [0, 528, 6],
    arm: [96, 500, 0],
    foreArm: [122, 394, 0],
    hand: [136, 258, 10],
  },
  head: [
    one('joint', [40, 16, 18, 0, -6, 5], [-30, 24, 26, 0, -12, 6]),
    placed(
      [0, 62, 0],
      tilted(
        [-8, 0, 0],
        [0, 0, 0],
        ...around(6, (turn) =>
          tilted([-14, 0, turn], [0, 0, 0], one('accent', [68, 12, 6], [46, 42, 10], [14, 20, 10])),
        ),
        ...lenses,
      ),
    ),
    from(
      4,
      twins(
        tilted(
          [0, 0, -24],
          [10, 100, -10],
          one('glow', [176, 10, 10, 10, -10, 3], [164, 10, 10, 10, -10, 3]),
          one('joint', [166, 4, 4, 10, -10], [96, 4, 4, 10, -10]),
        ),
      ),
    ),
  ],
  chest: [
    one('joint', [146, 30, 34, 0, -18, 8], [-30, 36, 40, 0, -8, 8]),
    one('armour', [146, 170, 34, 0, -10, 8], [124, 178, 42, 0, -10, 10]),
    // Ribs round the seed.
    ...[100, 66, 34].map((y, i) =>
      both('armour', [y + 14, 16, 70 - i * 10, 54 - i * 9, 6], [y - 8, 12, 74 - i * 10, 44 - i * 9, 10]),
    ),
    one('glow', [112, 16, 16, 0, 22, 5], [84, 44, 42, 0, 24, 13], [60, 36, 36, 0, 24, 11], [34, 8, 8, 0, 22, 2]),
    one('accent', [150, 30, 10, 0, 20], [118, 46, 10, 0, 40], [96, 4, 8, 0, 48]),
  ],
  hips: [
    one('joint', [32, 50, 46, 0, 0, 10], [-24, 88, 54, 0, 0, 12]),
    twins(sprout([26, 14, 20], [172, 0, 16], 112, 50)),
    from(3, twins(sprout([44, 14, 0], [0, 80, -158], 126, 58))),
  ],
  thigh: [
    one('joint', [8, 26, 28, 0, 0, 8], [-140, 22, 24, 18, 10, 7]),
    one('armour', [-24, 32, 36, 3, 2, 10], [-84, 38, 42, 11, 6, 12], [-118, 24, 28, 15, 9, 7]),
  ],
  shin: [
    one('armour', [18, 32, 34, 0, 2, 10], [-14, 34, 36, 1, 2, 10]),
    one('joint', [-10, 20, 22, 1, 0, 6], [-152, 18, 20, 8, -16, 6]),
    tilted(
      [-6, 0, 3],
      [0, 0, 0],
      one('accent', [30, 4, 6, 0, 22], [-20, 44, 22, 1, 18], [-80, 34, 20, 2, 14], [-138, 4, 8, 4, 6]),
    ),
  ],
  foot: [
    one('joint', [10, 22, 24, 0, 0, 6], [-20, 30, 32, 0, 2, 8]),
    ...[-34, 0, 34, 180].map((turn) =>
      tilted([0, turn, 0], [0, 0, 0], one('armour', [-10, 16, 26, 0, 12], [-40, 16, 70, 0, 38])),
    ),
  ],
  pad: [
    sprout([6, 8, 0], [0, 62, -112], 176, 98),
    from(3, sprout([0, 14, -10], [10, 40, -58], 142, 66)),
    from(5, sprout([0, 14, -20], [14, 20, -22], 150, 52)),
  ],
  arm: [one('joint', [8, 26, 28, 0, 0, 8], [-110, 22, 24, 26, 0, 7])],
  foreArm: [
    one('armour', [16, 28, 30, 0, 0, 9], [-40, 38, 42, 4, 2, 12], [-92, 26, 30, 9, 6, 8]),
    one('joint', [-90, 20, 22, 9, 6, 6], [-120, 20, 22, 12, 8, 6]),
    one('armour', [-116, 32, 34, 12, 9, 9], [-156, 24, 28, 14, 12, 7]),
  ],
  blade: [
    one('accent', [0, 6, 10], [-60, 9, 44, 0, 8], [-150, 8, 38, 0, 16], [-232, 2, 3, 0, 2]),
    one('glow', [-30, 5, 6, 0, 28], [-90, 5, 8, 0, 33], [-160, 5, 6, 0, 32]),
  ],
  muzzle: [
    one('armour', [0, 18, 18, 0, 0, 5], [-20, 32, 32, 0, 0, 10], [-60, 38, 38, 0, 0, 12]),
    one('glow', [-58, 24, 24, 0, 0, 7], [-70, 16, 16, 0, 0, 5]),
  ],
  shield: [
    one('accent', [212, 4, 8], [110, 116, 16], [-20, 146, 18], [-130, 90, 16], [-206, 6, 10]),
    one('armour', [184, 4, 8, 0, 8], [0, 14, 10, 0, 12], [-190, 6, 8, 0, 8]),
    ...[70, 0, -70].map((y) =>
      twins(tilted([0, 0, -52], [4, y, 12], one('armour', [y + 66, 4, 6, 4, 10], [y, 9, 8, 4, 11]))),
    ),
  ],
  sign: [
    one('accent', [44, 3, 3], [12, 30, 30, 0, 0, 9], [-8, 34, 34, 0, 0, 10]),
    one('glow', [-8, 28, 28, 0, 0, 8], [-26, 8, 8, 0, 0, 2]),
  ],
};
