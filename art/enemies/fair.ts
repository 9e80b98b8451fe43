/*
 * Describes the fairground enemies as plain data, built once when the module loads. Small helpers
 * join shapes into reusable pieces, and the record at the end hangs those pieces on a hull, a head
 * and, for some bodies, weapons, legs or fittings, each group measured from its own `at` point.
 * The index merges that record into the table of all enemies. art/enemies/moves.ts then reads
 * `swing`, `lean` and the fittings' habits from an entry to carry a fighter's poses over to its
 * body. The constants used by the record are read while it is being built, so they have to stand
 * above it.
 */
import { foe } from '../../content/enemies';
import { ahead, group, one, type Piece, placed, tilted, twins } from '../units/pieces';
import { type Enemy, leg, stumps } from './Enemy';
import { liveries } from './paints';
import { ball, bar, disc, turnedBody, wheel } from './shapes';
import { flyer, roller, walker } from './tempers';

/**
 * One livery serves all five enemies below, so a change to it reaches the whole family. Pieces
 * name a finish such as 'accent' or 'glow' and carry no colour of their own, which lets the same
 * `smile` sit on any of these bodies.
 */
const paints = liveries.fair;

/** The fair's face: eyes wide open, red cheeks, and a smile that doesn't stop. */
export const smile = (width: number): Piece =>
  group(
    twins(
      placed(
        [width * 0.22, width * 0.14, 0],
        disc('joint', width * 0.3, 10),
        placed([0, 0, 6], disc('glow', width * 0.24, 8)),
        placed([-width * 0.03, 0, 11], disc('joint', width * 0.1, 6)),
      ),
      placed([width * 0.36, -width * 0.14, -2], disc('armour', width * 0.18, 8)),
    ),
    one('joint', [-width * 0.14, width * 0.44, 10, 0, 2], [-width * 0.3, width * 0.28, 10, 0, 2]),
    one('trim', [-width * 0.15, width * 0.36, 6, 0, 7], [-width * 0.2, width * 0.34, 6, 0, 7]),
  );

/** What winds them up. */
const key: Piece = group(
  bar('steel', [0, 0, 0], [0, 0, -50], 12),
  twins(placed([26, 0, -60], disc('steel', 50, 12), disc('joint', 22, 16))),
);

/** Stripes of a tent, from a ring to a smaller one over it. */
export const tent = (top: number, high: number, foot: number, wide: number): Piece =>
  group(
    ...Array.from({ length: 8 }, (_, i) => {
      // Eight panels at steps of 45 degrees close the circle: the last stands at 315, one step
      // before the first. The even count also keeps the two finishes apart, because panel 7 is
      // 'accent' and its neighbour, panel 0, is 'armour'. The length of 8, the 45 here and the 8
      // under Math.PI all describe the same octagon, so they can only change together.
      const turn = i * 45;
      // An octagon whose opposite sides lie `w` apart has sides of w * tan(22.5°), about 0.414 *
      // w. `reach` is twice that factor, roughly 0.828, and the 0.5 in both sections takes the
      // doubling back. With a `wide` of 400 the foot of a panel is about 166 across and stands 200
      // from the axis, so its edges meet those of its neighbours. `top` and `wide` therefore count
      // from flat side to flat side; from corner to corner the tent is about 8% wider, some 433
      // here.
      const reach = Math.tan(Math.PI / 8) * 2;
      // A panel is drawn facing front, pushed out by half the ring's width, and only then turned
      // about the upright axis through the origin. Because the push comes first, the turn carries
      // the panel round the ring; without the push all eight would cross in the middle. The slope
      // needs no tilt of its own, since the two sections have different offsets: with `top` 100
      // and `wide` 400 the wall runs from 50 at the upper ring out to 200 at the foot.
      return tilted(
        [0, turn, 0],
        [0, 0, 0],
        one(
          i % 2 ? 'accent' : 'armour',
          [high, top * reach * 0.5, 8, 0, top / 2],
          [foot, wide * reach * 0.5, 8, 0, wide / 2],
        ),
      );
    }),
  );

/**
 * Keys are monster numbers. art/enemies/index.ts spreads this record after `farm` and before
 * `house`, so a number used twice goes to the later family. `lean` multiplies the chest's turn: a
 * turn of 20 tips the jack-in-the-box by 24 and the bumper car by 5. The drummer's key doesn't
 * rotate; 'whirls' pinches its scale to 0.12 and back. In an animation of 2 seconds, 0.9 gives
 * round(2.22) = 2 pinches, narrowest at 0.5 and 1.5, so it ends at full width. The jack's five
 * rings are 22 high and 30 apart, which leaves gaps of 8.
 */
export const fair: Record<number, Enemy> = {
  /** Knows one march. */
  [foe.tinDrummer]: {
    paints,
    temper: walker,
    hull: {
      at: [0, 260, 0],
      pieces: [
        turnedBody('armour', [110, 120], [80, 156], [-60, 140], [-84, 120]),
        ...[60, 20].map((y) => one('accent', [y + 8, 90, 8, 0, 78], [y - 8, 90, 8, 0, 78])),
        placed(
          [0, -30, 134],
          tilted(
            [-16, 0, 0],
            [0, 0, 0],
            turnedBody('trim', [44, 176], [-44, 176]),
            turnedBody('accent', [56, 184], [42, 184]),
            turnedBody('accent', [-42, 184], [-56, 184]),
          ),
        ),
      ],
    },
    head: {
      at: [0, 376, 0],
      pieces: [
        turnedBody('accent', [96, 110], [60, 126], [14, 120], [0, 90]),
        placed([0, 48, 60], smile(104)),
        turnedBody('trim', [250, 130], [96, 112]),
        turnedBody('accent', [112, 134], [94, 146]),
        placed([0, 190, 62], disc('steel', 44, 10)),
        placed([0, 280, 0], ball('armour', 56, 70)),
      ],
    },
    weapon: {
      at: [-84, 340, 10],
      pieces: [
        bar('armour', [0, 0, 0], [-46, -60, 60], 34, 28),
        placed([-46, -64, 66], ball('accent', 38)),
        bar('steel', [-46, -60, 60], [-26, 0, 190], 10),
        placed([-26, 2, 194], ball('accent', 30)),
      ],
    },
    weaponL: {
      at: [84, 340, 10],
      pieces: [
        bar('armour', [0, 0, 0], [46, -60, 60], 34, 28),
        placed([46, -64, 66], ball('accent', 38)),
        bar('steel', [46, -60, 60], [26, -10, 180], 10),
        placed([26, -10, 184], ball('accent', 30)),
      ],
    },
    swing: 0.4,
    fittings: [{ at: [0, 280, -76], pieces: [key], behind: true, habit: { does: 'whirls', seconds: 0.9 } }],
    legs: [stumps(40, 190, 44)],
    under: true,
  },
  /** The box is empty most of the time. That is the trick. */
  [foe.jackInTheBox]: {
    paints,
    temper: walker,
    hull: {
      at: [0, 210, 0],
      pieces: [0, 1, 2, 3, 4].map((i) =>
        placed(
          [i % 2 ? 12 : -12, 14 + i * 30, (i % 2 ? 8 : -8) + i * 4],
          turnedBody(i % 2 ? 'accent' : 'steel', [11, 110], [-11, 110]),
        ),
      ),
    },
    head: {
      at: [0, 366, 20],
      pieces: [
        placed([0, 70, 0], ball('accent', 170, 160, 150)),
        placed([0, 74, 72], smile(150)),
        placed([0, 74, 92], ball('armour', 34)),
        twins(
          tilted([0, 0, -34], [30, 130, 0], one('armour', [250, 20, 20, 30, 0], [130, 90, 80, 30, 0])),
          placed([124, 206, 0], ball('trim', 40)),
        ),
      ],
    },
    weapon: {
      at: [-70, 300, 20],
      pieces: [
        ...[0, 1, 2, 3].map((i) => placed([-20, (i % 2) * 12, 34 + i * 26], disc('steel', 52, 10))),
        placed([-20, 8, 176], ball('armour', 124, 112, 120)),
        placed([-20, 8, 116], disc('accent', 92, 26)),
        placed([22, 40, 170], ball('armour', 48)),
      ],
    },
    swing: 0.3,
    lean: 1.2,
    fittings: [
      {
        at: [0, 0, 0],
        pieces: [
          one('trim', [196, 230, 230], [24, 230, 230]),
          one('accent', [210, 246, 246], [190, 246, 246]),
          one('accent', [30, 246, 246], [0, 246, 246]),
          tilted([0, 0, 45], [0, 110, 116], one('accent', [160, 96, 8, 0, 118], [62, 96, 8, 0, 118])),
          placed(
            [-118, 110, 0],
            wheel('accent', 120, 10),
            wheel('steel', 40, 40),
            bar('steel', [-20, 0, 0], [-24, 60, 50], 14),
            placed([-34, 62, 52], ball('armour', 34)),
          ),
          tilted([40, 0, 0], [0, 206, -120], one('armour', [216, 230, 10, 0, -120], [206, 230, 200, 0, -220])),
        ],
        behind: true,
        stays: true,
      },
    ],
  },
  /** Has been in the same place for years, at full gallop. */
  [foe.rockingHorse]: {
    paints,
    temper: walker,
    hull: {
      at: [0, 260, 0],
      pieces: [
        ahead(
          one(
            'accent',
            [130, 90, 110, 0, -10, 30],
            [40, 120, 130, 0, 0, 36],
            [-90, 120, 126, 0, 0, 36],
            [-140, 80, 90, 0, -8, 26],
          ),
        ),
        one('armour', [82, 110, 110, 0, -20, 20], [50, 140, 140, 0, -20, 20], [-20, 132, 130, 0, -20, 20]),
        one('trim', [108, 80, 30, 0, -80], [70, 100, 30, 0, -78]),
        bar('accent', [0, 40, 110], [0, 170, 170], 100, 70),
        ...[0, 1, 2].map((i) => placed([0, 90 + i * 46, 92 + i * 22], ball('trim', 40, 60, 50))),
        bar('trim', [0, 30, -140], [0, -70, -230], 40, 14),
        twins(
          bar('accent', [46, -40, 90], [70, -170, 160], 38, 22),
          bar('accent', [46, -40, -90], [70, -170, -160], 38, 22),
          ...[-2, -1, 0, 1].map((i) =>
            bar(
              'steel',
              [74, -190 + Math.abs(i + 0.5) ** 2 * 16 - 14, i * 118],
              [74, -190 + Math.abs(i + 1.5 - 1) ** 2 * 16 - 14, (i + 1) * 118],
              24,
            ),
          ),
        ),
      ],
    },
    head: {
      at: [0, 430, 170],
      pieces: [
        ahead(one('accent', [150, 56, 56, 0, 40, 16], [60, 76, 80, 0, 16, 20], [-40, 80, 100, 0, 0, 22])),
        twins(
          tilted(
            [0, 90, 0],
            [0, 0, 0],
            placed([-30, 14, 40], disc('joint', 40, 8), placed([0, 0, 4], disc('glow', 30, 8))),
          ),
        ),
        twins(one('armour', [108, 6, 12, 26, -16], [44, 28, 30, 26, -16])),
        one('armour', [0, 82, 14, 0, 74], [-60, 76, 14, 0, 78]),
        tilted([-30, 0, 0], [0, 60, 20], turnedBody('trim', [190, 6, 0, 20], [56, 34, 0, 20])),
      ],
    },
    lean: 1,
  },
  /** Has the right of way. */
  [foe.bumperCar]: {
    paints,
    temper: roller,
    hull: {
      at: [0, 120, 0],
      pieces: [
        one('joint', [20, 330, 410, 0, 0, 100], [-60, 330, 410, 0, 0, 100]),
        one('armour', [110, 210, 170, 0, 60, 50], [20, 290, 370, 0, 0, 90]),
        one('accent', [118, 40, 150, 0, 70, 8], [100, 40, 190, 0, 80, 8]),
        one('trim', [200, 190, 40, 0, -110, 10], [20, 220, 60, 0, -120, 14]),
        bar('steel', [60, 120, -140], [60, 420, -180], 14, 8),
        bar('steel', [60, 420, -230], [60, 420, -130], 16),
        placed([60, 434, -180], ball('glow', 34)),
      ],
    },
    head: {
      at: [0, 176, 170],
      pieces: [one('accent', [46, 190, 20, 0, -6], [-56, 220, 20, 0, 8]), placed([0, -4, 14], smile(170))],
    },
    lean: 0.25,
  },
  /** Somebody else's hands. */
  [foe.marionette]: {
    paints,
    temper: flyer,
    hull: {
      at: [0, 260, 0],
      pieces: [
        one('trim', [80, 110, 70, 0, 0, 16], [0, 80, 56, 0, 0, 14], [-60, 150, 110, 0, 0, 20]),
        ...[50, 20, -10].map((y) => placed([0, y, 36], disc('accent', 20, 8))),
        bar('steel', [-120, 330, 60], [120, 330, -60], 16),
        bar('steel', [0, 330, 110], [0, 330, -110], 16),
        ...[
          [-116, 58, -120, 60, 60],
          [116, -58, 90, 60, 40],
          [0, 100, 0, 210, 20],
        ].map(([x, z, tx, ty, tz]) => bar('joint', [x, 324, z], [tx, ty, tz], 3)),
      ],
    },
    head: {
      at: [0, 350, 0],
      pieces: [
        placed([0, 56, 0], ball('accent', 116, 118, 110)),
        placed([0, 54, 52], smile(100)),
        turnedBody('armour', [170, 10, 0, -30], [104, 104]),
      ],
    },
    weapon: {
      at: [-60, 330, 0],
      pieces: [
        bar('trim', [0, 0, 0], [-60, -30, 60], 26, 20),
        placed([-60, -30, 60], ball('accent', 30)),
        bar('trim', [-60, -30, 60], [-50, 30, 130], 20, 16),
        bar('steel', [-50, 20, 130], [-46, 60, 290], 26, 6),
      ],
    },
    weaponL: {
      at: [60, 330, 0],
      pieces: [
        bar('trim', [0, 0, 0], [50, -40, 50], 26, 20),
        bar('trim', [50, -40, 50], [44, 20, 120], 20, 16),
        bar('steel', [44, 10, 120], [40, 30, 260], 26, 6),
      ],
    },
    legs: [leg([34, 190, 0], [50, 120, 40], [46, 34, 10], 24, 1.8)],
    under: true,
    lean: 0.8,
  },
};
