/*
 * Describes four machines as plain data: each entry joins paints, a temper and a hull, head and
 * weapon made of simple solids, under a number taken from `foe`. A part has a point `at` and its
 * pieces are measured from it, so moving `at` carries the whole part along. In a `one` call each
 * row is a height, a width, a depth, then a shift in x and z and a corner cut where they are
 * given, from the top down. Everything is built when the module loads, so `paints` and `oddEyes`
 * must stand before the record that uses them.
 */
import { foe } from '../../content/enemies';
import { ahead, both, one, placed, tilted, twins } from '../units/pieces';
import { axle, type Enemy, leg, stumps } from './Enemy';
import { liveries } from './paints';
import { ball, bar, disc, lamp, turnedBody, tyre, wheel } from './shapes';
import { roller, walker } from './tempers';

/**
 * The four entries hold this same object, so a change to the salvage livery recolours the whole
 * family. Pieces name a paint, such as 'armour' or 'trim', and not a colour. 'steel' is the
 * livery's own here, `tones(250, 10, 44)`, where a livery that passes none gets `tones(205, 12,
 * 38)`; 'joint' comes from the shared `joints` and so doesn't follow the family. 'glow' is made
 * from hue 200 at saturation 100 in the lightnesses 34, 62 and 84, and `lamp` uses it for an eye
 * whatever rim it is given.
 */
const paints = liveries.salvage;

/** The salvagers' sign: one small eye and a large one. */
const oddEyes = (y: number, z: number) => [
  placed([-30, y, z], lamp(44, 'steel')),
  placed([36, y + 6, z], lamp(22, 'trim')),
];

/**
 * Pieces that meet overlap a little where a gap would show: the gunner's barrel starts at 108,
 * inside a housing that ends at 110. The welder's torch is a chain of bars, each starting at or
 * close to the end of the last, so moving one bend means editing both bars. On the grinder, ten
 * teeth at steps of 36 degrees fill the circle; their roots at 144 lie inside the blade's radius
 * of 150, and their tips at 176 reach down from the hub's height of 178 to 2. A larger blade needs
 * its `at` raised with it.
 */
export const salvage: Record<number, Enemy> = {
  /** A wall that learned to walk; whoever is behind it is small. */
  [foe.tinShield]: {
    paints,
    temper: walker,
    hull: {
      at: [0, 300, 0],
      pieces: [
        turnedBody('joint', [110, 120, 0, -46], [-120, 150, 0, -46]),
        one('armour', [196, 150, 18, -76, 44], [-30, 156, 20, -80, 48]),
        one('accent', [214, 140, 18, 74, 44], [40, 150, 20, 76, 50]),
        one('trim', [34, 150, 20, 78, 52], [-196, 138, 18, 74, 40]),
        one('steel', [-36, 160, 20, -80, 50], [-206, 136, 18, -70, 40]),
        tilted([0, 0, 38], [0, 0, 62], one('armour', [180, 24, 8, 0, 66], [-170, 24, 8, 0, 62])),
        ...[
          [-140, 176],
          [136, 190],
          [-138, -180],
          [132, -170],
        ].map(([x, y]) => placed([x, y, 58], disc('joint', 18, 8))),
        twins(bar('joint', [60, 40, -20], [120, 10, 34], 26)),
      ],
    },
    head: {
      at: [0, 440, 40],
      pieces: [
        one('joint', [30, 176, 12, 0, 22], [-36, 176, 12, 0, 24]),
        placed([-42, -2, 32], disc('glow', 42, 10)),
        placed([40, 0, 32], disc('glow', 26, 10)),
        one('steel', [108, 70, 60, 0, -60, 16], [60, 96, 80, 0, -60, 20]),
        bar('trim', [20, 108, -60], [44, 190, -70], 8, 5),
      ],
    },
    weapon: {
      at: [-90, 400, -30],
      pieces: [
        bar('joint', [0, 0, 0], [-110, 50, -10], 28, 24),
        placed([-112, 54, -10], ball('trim', 44)),
        bar('steel', [-112, 0, -30], [-130, 230, 60], 22, 30),
        bar('accent', [-128, 190, 44], [-134, 262, 74], 56, 50),
      ],
    },
    legs: [stumps(62, 150, 56, -30)],
    under: true,
    lean: 0.8,
  },
  /** Chicken legs under a gun that was a ship's. */
  [foe.rivetGunner]: {
    paints,
    temper: walker,
    hull: {
      at: [0, 360, -20],
      pieces: [
        one('accent', [64, 120, 120, 0, -10, 24], [10, 156, 170, 0, -6, 30], [-60, 120, 130, 0, 0, 26]),
        one('trim', [-60, 100, 110, 0, 0, 24], [-84, 70, 76, 0, 0, 18]),
        placed([98, 20, -20], tyre(128, 40, 'armour', 'steel')),
        twins(one('joint', [-20, 24, 60, 70, 0], [-70, 20, 44, 66, 0])),
      ],
    },
    head: {
      at: [0, 424, -10],
      pieces: [
        turnedBody('joint', [66, 30], [0, 40]),
        one('armour', [142, 100, 76, 0, 10], [66, 112, 86, 0, 6]),
        ...oddEyes(104, 50),
        one('trim', [156, 120, 70, 0, 40], [142, 122, 96, 0, 34]),
      ],
    },
    weapon: {
      at: [-104, 386, 0],
      pieces: [
        ahead(one('steel', [110, 54, 70, 0, 0, 16], [-120, 60, 80, 0, 0, 18])),
        ahead(turnedBody('joint', [330, 26], [108, 32])),
        ahead(turnedBody('armour', [214, 54], [150, 54])),
        ahead(turnedBody('trim', [372, 62], [318, 40])),
        placed([0, -62, 10], ball('accent', 78)),
      ],
    },
    swing: 0.25,
    legs: [leg([64, 320, -30], [96, 210, -110], [84, 30, 10], 44, 2)],
  },
  /** Carries its gas on the back and its face in front of its face. */
  [foe.welder]: {
    paints,
    temper: walker,
    hull: {
      at: [0, 330, 0],
      pieces: [
        one('accent', [110, 150, 110, 0, 6, 34], [20, 190, 140, 0, 0, 40], [-90, 150, 120, 0, 0, 34]),
        one('trim', [30, 120, 14, 0, 74], [-84, 110, 14, 0, 70]),
        twins(
          placed([52, 0, -104], turnedBody('steel', [190, 30], [160, 76], [-110, 84])),
          placed([52, 192, -104], ball('trim', 34)),
        ),
        one('joint', [60, 200, 96, 0, -104, 24], [36, 204, 98, 0, -104, 24]),
        bar('joint', [94, 74, 0], [126, -40, 30], 36, 28),
      ],
    },
    head: {
      at: [0, 448, 34],
      pieces: [
        ball('joint', 100, 100, 90),
        one('armour', [80, 108, 30, 0, 40], [0, 118, 40, 0, 52], [-76, 70, 22, 0, 50]),
        one('steel', [52, 88, 12, 0, 70], [4, 92, 12, 0, 76]),
        one('glow', [42, 68, 10, 0, 78], [14, 70, 10, 0, 82]),
      ],
    },
    weapon: {
      at: [-104, 390, 10],
      pieces: [
        bar('joint', [0, 0, 0], [-34, -70, 60], 40, 34),
        bar('armour', [-34, -70, 60], [-20, -30, 170], 44, 34),
        bar('steel', [-20, -30, 166], [-16, 70, 250], 16, 14),
        bar('trim', [-16, 66, 248], [-14, 60, 300], 30, 18),
        bar('glow', [-14, 60, 300], [-14, 58, 340], 16, 3),
      ],
    },
    swing: 0.5,
    legs: [stumps(54, 250, 58)],
    under: true,
    lean: 0.7,
  },
  /** A saw from a ship's yard that pulls the rest of itself along. */
  [foe.grinder]: {
    paints,
    temper: roller,
    hull: {
      at: [0, 250, -60],
      pieces: [
        one('trim', [70, 110, 120, 0, -50, 24], [-10, 150, 190, 0, -40, 30], [-90, 130, 170, 0, -40, 30]),
        twins(bar('steel', [70, -10, 10], [58, -60, 190], 36, 30)),
        one('joint', [130, 26, 26, 30, -96, 8], [68, 34, 34, 30, -96, 10]),
        one('armour', [146, 40, 40, 30, -96, 12], [126, 40, 40, 30, -96, 12]),
      ],
    },
    head: {
      at: [0, 318, -70],
      pieces: [
        one('accent', [92, 110, 80, 0, 6], [0, 126, 100, 0, 0]),
        ...oddEyes(48, 52),
        both('joint', [92, 6, 6, 40, 0], [150, 4, 4, 52, -20]),
      ],
    },
    weapon: {
      at: [0, 178, 140],
      pieces: [
        tyre(300, 26, 'trim', 'steel'),
        twins(placed([28, 0, 0], wheel('joint', 60, 14))),
        ...Array.from({ length: 10 }, (_, i) =>
          tilted([i * 36, 0, 0], [0, 0, 0], one('armour', [176, 10, 8, 0, 16], [144, 18, 44])),
        ),
      ],
    },
    swing: 0.12,
    fittings: axle(92, 84, -130, [tyre(168, 44, 'accent')]),
  },
};
