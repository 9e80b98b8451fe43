/*
 * Builds a table of unit looks, keyed by numeric id, out of small shape helpers. A shape made with
 * `one` lists cross-sections as height, width and depth, then offsets in x and z, and the wrappers
 * round it move, turn or repeat it. Paint names such as 'accent' take their colour from the
 * entry's own `paints`, while the constants here keep one colour wherever they are used.
 * Everything is computed once at import, so a constant has to stand above the first piece that
 * reads it: `page` needs `paper` and `stopRed` already set.
 */
import { tones } from '../../draw/palette';
import { pack } from '../gear';
import { glowing } from '../paints';
import { ahead, both, group, larger, one, type Piece, placed, tilted, twins } from '../pieces';
import { breast, neck } from '../schools/crystalCore';
import type { Designs } from './Design';

/**
 * Fixed light for the panes inside `lamp`, so head, weapon and sign of 21201 change together. It
 * is read only when `lamp` is called, unlike the tones that `page` uses at once.
 */
const lampLight = glowing('#c4750f', '#ffb43c', '#fff0b8');
/**
 * Used for the flame on the face of 21201. Its z goes back from 38 to 34 to 30 as its height falls
 * from 72 to 38 to 18, because the lamp behind narrows from 84 to 50.4. A flame at one constant z
 * would sink into the glass at the top or float off it below.
 */
const flame = glowing('#c4480f', '#ff8a1e', '#ff9a2e');
/**
 * Replaces 'trim' for both 21501 and 21502, so a change here recolours the pen and page corners of
 * one and the door frame of the other.
 */
const brass = tones(42, 62, 56, 14);
/**
 * Passed directly and not by paint name, so the sheet keeps its colour whatever `paints` an entry
 * sets.
 */
const paper = tones(44, 46, 86, 8);
/**
 * Serves two designs: the middle one of the three lines on `page` (index 1, at height 124) and the
 * round sign on the back of 21301.
 */
const stopRed = tones(2, 74, 50, 12);

/** A street lamp: four panes of warm light under a roof. It stands on its foot. */
const lamp = (size: number, height: number): Piece =>
  group(
    one('joint', [6, size * 0.5, size * 0.5], [-8, size * 0.64, size * 0.64]),
    one(lampLight, [height, size, size], [6, size * 0.6, size * 0.6]),
    twins(one('joint', [height, 7, 7, size * 0.5, size * 0.5], [6, 7, 7, size * 0.3, size * 0.3])),
    one('joint', [height + 8, size * 1.16, size * 1.16], [height, size * 1.16, size * 1.16]),
    one('accent', [height + size * 0.42, 12, 12], [height + 8, size * 1.26, size * 1.26]),
  );

/** A long feather: `turn` from upright. */
const feather = (turn: number, length: number, width: number): Piece =>
  tilted(
    [-12, 0, -turn],
    [0, 0, 0],
    one('accent', [length, 3, 5, -8], [length * 0.7, width, 7, 0], [20, width * 0.5, 9]),
    one(
      'armour',
      [length * 0.96, 3, 8, -width * 0.3],
      [length * 0.66, 8, 11, -width * 0.42],
      [24, 6, 12, -width * 0.2],
    ),
  );

/** A page of the book, and its cover behind it; three lines are written on it. */
const page: Piece = tilted(
  [0, -20, -7],
  [0, -60, 0],
  one('accent', [200, 196, 10, 98, -8], [-60, 196, 10, 98, -8]),
  one('trim', [206, 34, 16, 184, -6], [170, 34, 16, 184, -6]),
  one(paper, [190, 176, 12, 88, 4], [-50, 176, 12, 88, 4]),
  ...[158, 124, 90].map((y, i) => one(i === 1 ? stopRed : 'joint', [y + 6, 110, 4, 102, 13], [y - 6, 110, 4, 102, 13])),
);

/**
 * Stays a plain list because it is used in two ways: as the whole `muzzle` of 21501, and spread
 * into `larger(1.5, ...)` for the cannon. Scaled, its span of 4 to -104 becomes 6 to -156. Placed
 * at -146 it starts at -140, inside the barrel that ends at -150, so no gap shows at the joint.
 */
const nib: Piece[] = [
  one('trim', [4, 42, 42, 0, 0, 12], [-20, 40, 40, 0, 0, 12]),
  one('trim', [-20, 34, 14], [-50, 38, 12], [-104, 3, 4]),
  one('joint', [-44, 5, 18], [-92, 3, 10]),
];

/**
 * `top` is the upper edge and `height` is measured down from it: (-30, 150, 130, 44) fills 150 to
 * 20, and (-30, -20, 150, 44) fills -20 to -170. With x at -30 and 30 a width of 44 leaves 16 free
 * between the columns. At z 14 the panel stands 3 proud of the door, whose front is at 15.
 */
const doorPanel = (x: number, top: number, height: number, width: number) =>
  one('joint', [top, width, 8, x, 14], [top - height, width, 8, x, 14]);

/**
 * Each entry lists `neck` and `breast` itself beside its own pieces. Weapons are built downwards,
 * with the far end at negative heights, so the lamp on the pole of 21201 is turned by 180 to hang
 * the right way. Its foot lands at -284 + 70 = -214 and its roof reaches 59.64 further, to about
 * -273.6, just short of the hook's bar at -284. A bigger lamp needs a larger offset than 70, or it
 * runs into the bar.
 */
export const crystalCores: Designs = {
  // Lamplighter: a street lamp for a head, and another one on a hooked pole.
  21201: {
    paints: { accent: tones(206, 58, 46, 14) },
    head: [
      neck,
      placed([0, 14, 0], lamp(84, 84), one(flame, [72, 3, 4, 0, 38], [38, 18, 4, 0, 34], [18, 3, 4, 0, 30])),
    ],
    chest: breast,
    weapon: [
      one('steel', [120, 14, 14, 0, 0, 4], [-250, 12, 12, 0, 0, 4]),
      tilted([0, 0, 40], [0, -250, 0], one('steel', [-246, 11, 11], [-300, 11, 11])),
      one('steel', [-284, 76, 11, 68], [-295, 76, 11, 68]),
      placed([94, -284, 0], tilted([0, 0, 180], [0, 0, 0], placed([0, -70, 0], lamp(42, 42)))),
    ],
    sign: [placed([0, -20, 0], lamp(34, 34))],
  },
  // Curfew: the cap of an officer, and a sign that says no.
  21301: {
    paints: { accent: tones(228, 46, 33, 13) },
    head: [
      neck,
      one('armour', [80, 74, 74, 0, 0, 20], [26, 74, 78, 0, 0, 20], [4, 40, 46, 0, 2, 12]),
      one('glow', [64, 10, 8, 0, 40], [24, 10, 8, 0, 41], [10, 4, 8, 0, 32]),
      one('joint', [92, 92, 92, 0, 0, 28], [76, 92, 92, 0, 0, 28]),
      one('accent', [134, 120, 104, 0, -8, 34], [118, 146, 132, 0, -4, 42], [92, 96, 96, 0, 0, 28]),
      one('joint', [80, 80, 30, 0, 54], [64, 104, 34, 0, 68], [58, 100, 30, 0, 68]),
      one('trim', [128, 4, 6, 0, 62], [108, 28, 8, 0, 58], [86, 4, 8, 0, 50]),
    ],
    chest: breast,
    back: [
      pack,
      placed(
        [-96, 0, -16],
        one('steel', [220, 10, 10], [-20, 16, 16]),
        placed(
          [0, 132, 8],
          ahead(one(stopRed, [12, 92, 92, 0, 0, 27], [0, 92, 92, 0, 0, 27]), one('armour', [18, 62, 18], [12, 62, 18])),
        ),
        one('trim', [206, 84, 10], [194, 84, 10]),
        one('glow', [74, 110, 10], [62, 110, 10]),
      ),
    ],
  },
  // Nightjar: eyes for the dark, and the long wings of a night bird.
  21401: {
    paints: { accent: tones(212, 34, 62, 14), armour: tones(224, 42, 30, 12) },
    pose: { head: [4, -16, 13] },
    head: [
      neck,
      one('accent', [104, 60, 60, 0, -10, 18], [70, 112, 84, 0, -4, 26], [24, 96, 78, 0, 0, 26], [4, 40, 46, 0, 2, 12]),
      twins(
        placed(
          [27, 58, 36],
          ahead(
            one('joint', [12, 52, 52, 0, 0, 15], [-8, 52, 52, 0, 0, 15]),
            one('glow', [18, 38, 38, 0, 0, 11], [12, 38, 38, 0, 0, 11]),
            one('joint', [22, 10, 24], [18, 10, 24]),
          ),
        ),
        tilted(
          [-16, 0, -34],
          [30, 84, 0],
          one('armour', [150, 3, 6, 36, -6], [108, 24, 12, 34, -4], [78, 10, 10, 30, 0]),
        ),
      ),
      one('armour', [46, 16, 12, 0, 46], [12, 3, 8, 0, 58]),
    ],
    chest: breast,
    back: [
      one('joint', [36, 56, 36, 0, 0, 8], [-70, 44, 40, 0, 0, 8]),
      twins(placed([30, 10, -26], feather(34, 290, 50), feather(58, 310, 54), feather(82, 270, 50))),
    ],
  },
  // Black Ledger: comes in a top hat to collect, the open book on its back, and shoots with a pen.
  21501: {
    paints: { accent: tones(222, 36, 24, 12), trim: brass },
    head: [
      neck,
      one('armour', [76, 70, 72, 0, 0, 20], [24, 70, 76, 0, 0, 20], [4, 36, 44, 0, 2, 12]),
      one('glow', [68, 11, 8, 0, 39], [24, 11, 8, 0, 40], [8, 4, 8, 0, 31]),
      one('accent', [84, 114, 114, 0, 0, 34], [74, 114, 114, 0, 0, 34]),
      one('trim', [100, 82, 82, 0, 0, 24], [84, 82, 82, 0, 0, 24]),
      one('accent', [152, 92, 92, 0, 0, 27], [100, 78, 78, 0, 0, 23]),
    ],
    chest: breast,
    // Shoulders that leave the pages free.
    pad: [
      one('accent', [38, 30, 44, 8, 0, 9], [14, 66, 78, 16, 0, 20], [-34, 58, 70, 20, 0, 18]),
      one('trim', [-30, 64, 76, 20, 0, 19], [-44, 60, 72, 21, 0, 18]),
    ],
    muzzle: nib,
    back: [
      pack,
      placed([0, -14, -50], twins(page)),
      // A cannon no longer than the book allows.
      placed(
        [-106, 92, 34],
        tilted(
          [-116, 0, 6],
          [0, 0, 0],
          one('accent', [10, 66, 70, 0, 0, 16], [-64, 70, 74, 0, 0, 17]),
          one('steel', [-64, 50, 52, 0, 0, 15], [-150, 46, 48, 0, 0, 14]),
          placed([0, -146, 0], larger(1.5, ...nib)),
        ),
      ),
    ],
  },
  // Last Door: a door in its frame. The keyhole looks at you.
  21502: {
    paints: { accent: tones(194, 52, 34, 13), trim: brass },
    head: [
      neck,
      one('trim', [134, 60, 44, 0, -6], [108, 104, 48, 0, -6], [4, 104, 48, 0, -6]),
      one('accent', [122, 52, 14, 0, 22], [102, 86, 14, 0, 22], [10, 86, 14, 0, 22]),
      placed([0, 78, 30], ahead(one('glow', [6, 34, 34, 0, 0, 10], [0, 34, 34, 0, 0, 10]))),
      one('glow', [70, 12, 6, 0, 33], [26, 30, 6, 0, 33]),
    ],
    chest: breast,
    back: [
      one('joint', [10, 180, 30, 0, 0], [-60, 180, 30, 0, 0]),
      both('accent', [176, 34, 36, 104, 0], [-60, 34, 36, 104, 0]),
      one('trim', [206, 268, 48, 0, 0], [176, 256, 44, 0, 0]),
    ],
    pad: [
      one('accent', [40, 60, 80, 22, 0, 12], [-30, 76, 90, 28, 0, 16]),
      one('trim', [8, 72, 88, 25, 0, 14], [-8, 76, 92, 27, 0, 16]),
    ],
    shield: [
      one('trim', [206, 90, 16], [170, 150, 16], [-210, 150, 16]),
      one('accent', [194, 80, 10, 0, 10], [164, 130, 10, 0, 10], [-200, 130, 10, 0, 10]),
      ...[-30, 30].flatMap((x) => [doorPanel(x, 150, 130, 44), doorPanel(x, -20, 150, 44)]),
      placed([52, 0, 16], ahead(one('glow', [14, 22, 22, 0, 0, 7], [0, 22, 22, 0, 0, 7]))),
    ],
  },
};
