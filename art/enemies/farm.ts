/*
 * Builds the farm machines: bodies that crawl, walk or roll, put together from shared shapes at
 * load time. The `rake` face scales with one width, so heads of different sizes can wear it, while
 * the arms come from a helper that takes a side. Each body is split into groups because the solver
 * in art/enemies/moves.ts turns hull, head and weapons separately; a piece moves with the group it
 * is listed in. Where a body has no weapon, the solver drops the turn meant for it, so those
 * entries simply leave the field out.
 */
import { foe } from '../../content/enemies';
import { ahead, group, one, type Piece, placed, tilted, twins } from '../units/pieces';
import { axle, type Enemy, leg } from './Enemy';
import { liveries } from './paints';
import { ball, bar, lamp, turnedBody, tyre, wheel } from './shapes';
import { crawler, roller, walker } from './tempers';

/**
 * Read once and shared by all four machines. It has to be set before the `farm` record, which
 * picks it up while the module loads.
 */
const paints = liveries.farm;

/** The farm's face: one lamp over a rake. */
export const rake = (width: number): Piece =>
  group(
    placed([0, width * 0.36, 0], lamp(width * 0.42, 'trim')),
    one('steel', [0, width, 12, 0, 4], [-width * 0.1, width, 12, 0, 4]),
    ...[-0.44, -0.22, 0, 0.22, 0.44].map((x) =>
      one('steel', [-width * 0.08, width * 0.09, 10, x * width, 5], [-width * 0.42, width * 0.04, 6, x * width, 16]),
    ),
  );

/**
 * An arm with its tool, measured from the shoulder. `side` is -1 or 1 and multiplies x alone, so
 * both arms rise and reach forward alike and differ only in which way they spread. With -1 at a
 * shoulder of [-50, 400, 40] the elbow lands at [-100, 460, 120]. The arms are built one by one
 * instead of with `twins` because they go to `weapon` and `weaponL`, which swing separately. A
 * `side` of another size would stretch the spread without changing height or reach.
 */
const hoe = (side: number): Piece[] => [
  bar('armour', [0, 0, 0], [side * 50, 60, 80], 32, 26),
  placed([side * 50, 60, 80], ball('trim', 38)),
  bar('armour', [side * 50, 60, 80], [side * 46, 150, 190], 26, 20),
  bar('steel', [side * 46, 160, 180], [side * 40, 20, 270], 48, 8),
];

/**
 * The bale's parts fit to the unit. Straw rounds 76 thick at -96, 0 and 96 leave gaps of 20, from
 * 38 to 58 on either side, which twine 20 thick at 48 fills exactly; the end plates, 8 thick at
 * 138, 146 and 154, stack outward from the straw's edge at 134. Change one thickness and the
 * centres must follow. Bale and drill touch the ground because they hang at half their wheels'
 * diameter: 190 for 380, 130 for 260. Without legs a falling body may sink up to 3 times a
 * fighter's drop; legs cap that factor at 1.3.
 */
export const farm: Record<number, Enemy> = {
  /** Was to pull out weeds. Nobody told it which ones. */
  [foe.weeder]: {
    paints,
    temper: crawler,
    hull: {
      at: [0, 300, -20],
      pieces: [
        tilted(
          [24, 0, 0],
          [0, 0, 0],
          one('armour', [150, 70, 60, 0, 0, 18], [60, 110, 100, 0, 0, 28], [-50, 100, 96, 0, 0, 26]),
        ),
        bar('accent', [0, -30, -30], [0, -60, -210], 110, 40),
        ...[-70, -120, -166].map((z, i) => placed([0, 6 - i * 16, z], ball('trim', 50 - i * 9, 34))),
      ],
    },
    head: {
      at: [0, 456, 60],
      pieces: [
        one('armour', [66, 150, 50, 0, -4, 12], [10, 110, 70, 0, 4, 14], [-40, 40, 40, 0, 20, 8]),
        twins(placed([50, 38, 26], lamp(36, 'trim'))),
        twins(bar('steel', [24, 60, 0], [70, 150, -30], 7, 4)),
      ],
    },
    weapon: { at: [-50, 400, 40], pieces: hoe(-1) },
    weaponL: { at: [50, 400, 40], pieces: hoe(1) },
    swing: 0.5,
    legs: [
      leg([44, 260, -60], [130, 290, -120], [150, 10, -170], 24, 0),
      leg([44, 260, 10], [130, 290, 40], [150, 10, 80], 24, 0),
    ],
  },
  /** One leg, two sleeves, and no birds left to scare. */
  [foe.scarecrow]: {
    paints,
    temper: walker,
    hull: {
      at: [0, 380, 0],
      pieces: [
        one('armour', [90, 150, 70, 0, 0, 10], [-30, 130, 80, 0, 0, 10], [-170, 220, 110, 0, 0, 10]),
        ...[-80, -28, 28, 80].map((x, i) =>
          one('armour', [-170, 46, 60, x, (i % 2) * 20], [-216 - (i % 2) * 26, 10, 20, x * 1.1, (i % 2) * 20]),
        ),
        one('accent', [-20, 138, 88, 0, 0, 10], [-44, 138, 88, 0, 0, 10]),
        one('trim', [60, 50, 8, -34, 42], [14, 44, 8, -34, 44]),
        bar('steel', [-250, 76, 0], [250, 76, 0], 16),
        twins(
          one('armour', [104, 130, 50, 130, 0], [46, 140, 54, 130, 0], [0, 100, 30, 140, 0]),
          ...[-1, 0, 1].map((i) => bar('accent', [206, 74, 0], [270, 40 + i * 40, i * 20], 10, 5)),
        ),
      ],
    },
    head: {
      at: [0, 474, 0],
      pieces: [
        placed([0, 62, 0], ball('accent', 130, 120, 120)),
        placed([-26, 74, 56], lamp(30, 'trim')),
        placed([28, 74, 56], lamp(30, 'trim')),
        ...[-30, -10, 10, 30].map((x, i) =>
          one(
            'joint',
            [38 - (i === 1 || i === 2 ? 6 : 0), 14, 8, x, 58],
            [28 - (i === 1 || i === 2 ? 6 : 0), 14, 8, x, 58],
          ),
        ),
        turnedBody('trim', [116, 210], [104, 220]),
        turnedBody('trim', [190, 60, 0, -10], [116, 120]),
      ],
    },
    legs: [leg([6, 250, 0], [6, 140, 10], [6, 26, 0], 26, 3)],
    under: true,
    lean: 1.1,
  },
  /** Peas, in the best case. */
  [foe.seedDrill]: {
    paints,
    temper: roller,
    hull: {
      at: [0, 240, -20],
      pieces: [
        one('accent', [130, 250, 150, 0, -20], [30, 190, 110, 0, -10], [-30, 110, 100]),
        one('trim', [146, 264, 164, 0, -20], [128, 264, 164, 0, -20]),
        one('armour', [-30, 120, 230, 0, 10], [-90, 120, 230, 0, 10]),
        ...[-70, -30, 10, 60].map((x, i) => placed([x, 150, -40 + (i % 2) * 50], ball('armour', 60, 44))),
      ],
    },
    head: {
      at: [0, 216, 108],
      pieces: [one('armour', [90, 130, 50, 0, -24], [-36, 130, 60, 0, -20]), placed([0, 14, 12], rake(112))],
    },
    weapon: {
      at: [-76, 290, 50],
      pieces: [0, 1, 2].flatMap((i) => [
        placed(
          [-i * 6, 28 - i * 30, 0],
          ahead(turnedBody('steel', [180 - i * 20, 24], [0, 24])),
          ahead(turnedBody('trim', [200 - i * 20, 36], [170 - i * 20, 26])),
        ),
      ]),
    },
    swing: 0.3,
    fittings: axle(128, 130, -40, [tyre(260, 46, 'trim')]),
  },
  /** Rolls downhill, also where there is no hill. */
  [foe.baleRoller]: {
    paints,
    temper: roller,
    hull: {
      at: [0, 190, 0],
      pieces: [
        // Straw between rounds of twine, rolled up from the middle.
        ...[-96, 0, 96].map((x) => placed([x, 0, 0], wheel('accent', 380, 76))),
        ...[-48, 48].map((x) => placed([x, 0, 0], wheel('trim', 388, 20))),
        twins(
          placed([138, 0, 0], wheel('trim', 270, 8)),
          placed([146, 0, 0], wheel('accent', 200, 8)),
          placed([154, 0, 0], wheel('trim', 100, 8)),
        ),
        ...[30, 84, 282, 326].map((turn, i) =>
          tilted([turn, 0, 0], [0, 0, 0], one('accent', [230, 8, 6, i * 50 - 100], [190, 22, 20, i * 48 - 96])),
        ),
      ],
    },
    head: {
      at: [0, 230, 184],
      pieces: [
        one('armour', [70, 170, 40, 0, 0], [-40, 190, 40, 0, 10]),
        placed([0, 4, 26], rake(140)),
        twins(
          bar('armour', [92, 10, 0], [166, -30, -180], 26),
          bar('armour', [166, -30, -180], [166, 190, -420], 26, 18),
          bar('trim', [166, 184, -410], [166, 196, -480], 34),
        ),
        bar('steel', [60, 60, 0], [60, 250, -60], 12, 8),
        placed([60, 262, -60], ball('glow', 44)),
      ],
    },
    lean: 0.7,
  },
};
