/*
 * Describes the bodies of five units that share a face of fire behind bars, keyed by id. Small
 * builders make the grate, matches, bricks and tails from a few sizes, and the record combines
 * them with parts of the school such as its barrel, chimneys and fire door. Each design sets its
 * own 'accent', and some also replace 'armour' or 'trim', so a builder that paints by name changes
 * colour with the unit it is used on. Order matters where a school's value is spread first and
 * then partly replaced, as in the frame of 22401.
 */
import { ASSAULT } from '../../../content/cast';
import { tones } from '../../draw/palette';
import { gears, pack } from '../gear';
import { glowing } from '../paints';
import { ahead, both, group, larger, one, type Piece, placed, tilted, twins } from '../pieces';
import { barrel, chimney, fireDoor, subReactor } from '../schools/subReactor';
import type { Designs } from './Design';

/**
 * The head of a match grows with the stick's width, not its length. For size 30 and length 116 it
 * starts at 107, 9 below the stick's end so that the two overlap, is 54 across at its widest and
 * ends at 167.
 */
const matchRed = tones(6, 70, 42, 13);
/**
 * The bars in the halo of 22501. Each ends on a circle of radius 90, the inner edge of the ring:
 * at x = 60 the top is sqrt(8100 - 3600), about 67, and at x = 36 about 82. An x beyond 90 would
 * give NaN. Seven segments, 30 degrees apart, make the upper half of the ring, and two straight
 * posts at 98, the middle of its band, carry it down.
 */
const ember = tones(26, 96, 58, 10);
/**
 * Serves as the wood of the matches and also as the 'armour' of 22401, so a change shows on both
 * units.
 */
const cream = tones(40, 52, 80, 10);
/**
 * On a tail the lowest row of flame repeats the top row of fur, 92 by 76 at 0.66 of the length, so
 * the colours meet without a step. For length 330 that is at about 218. Change one of these rows
 * and the other has to follow.
 */
const flame = glowing('#e0560f', '#ff8a2a', '#ffd27a');

/**
 * Ends at 12, where the lowest head pieces begin or have already begun: they start between 8 and
 * 12. The grate of 22501 starts at exactly 12, so a shorter neck would leave a gap there.
 */
const neck = one('steel', [12, 108, 104, 0, 0, 32], [-14, 128, 120, 0, 0, 38]);

/** The fire behind its bars that all of them have for a face, from one height to another. */
const grate = (top: number, foot: number, width: number, depth: number): Piece =>
  group(
    one('glow', [top, width - 8, depth - 8, 0, 0, 8], [foot, width - 8, depth - 8, 0, 0, 8]),
    ...[-0.36, -0.12, 0.12, 0.36].map((x) =>
      one('joint', [top, width * 0.1, 8, x * width, depth / 2], [foot, width * 0.1, 8, x * width, depth / 2]),
    ),
  );

/** A match that stands: `size` is its stick's width. */
const match = (size: number, length: number): Piece =>
  group(
    one(cream, [length, size, size], [0, size, size]),
    one(
      matchRed,
      [length + size * 1.7, size * 0.7, size * 0.7, 0, 0, size * 0.2],
      [length + size * 1.1, size * 1.7, size * 1.7, 0, 0, size * 0.5],
      [length + size * 0.2, size * 1.8, size * 1.8, 0, 0, size * 0.5],
      [length - size * 0.3, size * 1.1, size * 1.1, 0, 0, size * 0.3],
    ),
  );

/** A mortar line round a body of bricks. */
const course = (y: number, width: number) =>
  one('armour', [y + 3, width, width, 0, 0, width * 0.3], [y - 3, width + 2, width + 2, 0, 0, width * 0.3]);

/** One brick of another colour on the chest, as far ahead as the barrel is there. */
const brick = (x: number, y: number): Piece => {
  // The chest curves away to the sides, so a brick moves back by 0.36 for each unit from the
  // middle. Above 190 it also starts 16 further back and leans by 30; exactly 190 still counts as
  // the lower part. For (60, 206) this gives 96 - 21.6 = 74.4 and a turn of 20.4. The same point
  // is used as the pivot below, so the brick turns in place.
  const z = (y > 190 ? 96 : 112) - Math.abs(x) * 0.36;
  return tilted(
    [y > 190 ? -30 : 0, x * 0.34, 0],
    [x, y, z],
    one('armour', [y + 9, 36, 10, x, z], [y - 9, 36, 10, x, z]),
  );
};

/** The tail of a fox, its end on fire; `turn` from upright to the right hand's side. */
const brush = (turn: number, length: number): Piece =>
  tilted(
    [-34, 0, turn],
    [0, 0, 0],
    one('accent', [length * 0.66, 92, 76, 0, 0, 24], [length * 0.42, 88, 72, 0, 0, 22], [20, 30, 30, 0, 0, 9]),
    one(flame, [length, 4, 6, 10, 0, 1], [length * 0.8, 60, 50, 4, 0, 15], [length * 0.66, 92, 76, 0, 0, 24]),
  );

/**
 * A mortar line has to be slightly wider than the bricks at its height or it sinks into them. On
 * the head of 22301 the body is about 56.5, 64.7 and 91.3 wide at 122, 102 and 82, and the lines
 * there are 58, 66 and 94. 22201 takes only the back of the assault gear, which already includes
 * the pack, and adds its matches to that. `barrel` and a chimney are lists and must be spread,
 * while `fireDoor` is a single piece.
 */
export const subReactors: Designs = {
  // Matchstick: one match for a head, and the rest of the box on its back.
  22201: {
    paints: { accent: tones(42, 72, 56, 14) },
    head: [
      neck,
      one(cream, [66, 62, 62], [10, 62, 62]),
      placed([0, 0, 4], grate(52, 18, 50, 60)),
      one(matchRed, [138, 36, 36, 0, 0, 11], [120, 84, 84, 0, 0, 25], [86, 106, 106, 0, 0, 31], [62, 74, 74, 0, 0, 22]),
      one(flame, [194, 3, 4, 12], [158, 44, 44, 3, 0, 13], [136, 28, 28, 0, 0, 8]),
    ],
    chest: [
      one('accent', [236, 240, 170], [10, 220, 160]),
      one(matchRed, [222, 206, 8, 0, 86], [148, 202, 8, 0, 85]),
      one(cream, [196, 120, 8, 0, 92], [174, 120, 8, 0, 92]),
      both('steel', [222, 8, 130, 122], [24, 8, 126, 114]),
      placed([0, 76, 84], fireDoor),
    ],
    back: [
      ...gears[ASSAULT](subReactor).back,
      placed([-62, -10, -14], tilted([0, 0, 6], [0, 0, 0], match(30, 116))),
      placed([84, -10, -10], tilted([0, 0, -10], [0, 0, 0], match(30, 100))),
      placed([126, -30, -10], tilted([0, 0, -22], [0, 0, 0], match(30, 90))),
    ],
  },
  // Kiln: a bottle of bricks with a vase in its fire, and pots on its shoulders.
  22301: {
    paints: { accent: tones(19, 58, 52, 14), armour: tones(36, 44, 78, 10) },
    head: [
      neck,
      one(
        'accent',
        [150, 48, 48, 0, 0, 14],
        [104, 62, 62, 0, 0, 18],
        [62, 118, 112, 0, 0, 34],
        [8, 130, 122, 0, 0, 38],
      ),
      one('armour', [156, 62, 62, 0, 0, 18], [142, 62, 62, 0, 0, 18]),
      course(122, 58),
      course(102, 66),
      course(82, 94),
      one('armour', [84, 50, 10, 0, 56], [62, 100, 10, 0, 60], [6, 104, 10, 0, 62]),
      one('glow', [72, 38, 8, 0, 64], [54, 76, 8, 0, 67], [6, 78, 8, 0, 69]),
      // What is being fired in there.
      one('joint', [52, 24, 6, 0, 74], [44, 14, 6, 0, 74], [28, 42, 6, 0, 75], [8, 22, 6, 0, 76]),
    ],
    chest: [...barrel, brick(60, 206), brick(-18, 222), brick(-96, 178), brick(98, 176), brick(86, 60), brick(-88, 34)],
    pad: [
      one('armour', [72, 84, 88, 16, 0, 26], [58, 84, 88, 16, 0, 26]),
      one('accent', [58, 66, 70, 16, 0, 20], [20, 132, 136, 24, 0, 42], [-38, 112, 116, 28, 0, 36]),
    ],
  },
  // Cinder Fox: ears, a snout, and two tails that still burn.
  22401: {
    paints: { accent: tones(22, 84, 50, 13), armour: cream },
    pose: { head: [4, -2, -9] },
    frame: { ...subReactor.frame, arm: [118, 446, 0], foreArm: [148, 356, 0], hand: [160, 206, 10] },
    head: [
      neck,
      one('accent', [96, 70, 62, 0, -8, 20], [60, 124, 92, 0, -2, 30], [26, 118, 88, 0, 0, 30], [8, 70, 60, 0, 0, 18]),
      placed(
        [0, 34, 40],
        ahead(
          one('accent', [62, 14, 10, 0, 2], [0, 56, 30, 0, -10]),
          one('joint', [72, 18, 14, 0, 2], [60, 18, 14, 0, 2]),
        ),
      ),
      twins(
        tilted(
          [0, 0, 14],
          [30, 62, 44],
          one('joint', [78, 50, 8, 34, 41], [52, 40, 8, 32, 43]),
          one('glow', [71, 34, 8, 33, 47], [57, 26, 8, 31, 48]),
        ),
        one('armour', [44, 10, 30, 56, 30], [20, 40, 34, 44, 30], [2, 6, 20, 30, 26]),
        tilted(
          [-8, 0, -18],
          [40, 80, 0],
          one('accent', [142, 26, 14, 42, -6], [78, 62, 26, 40, -4]),
          one('joint', [176, 3, 6, 44, -6], [142, 26, 14, 42, -6]),
          one('glow', [136, 6, 6, 42, 6], [90, 30, 8, 40, 11]),
        ),
      ),
    ],
    chest: [
      one(
        'accent',
        [242, 120, 116, 0, 0, 36],
        [196, 196, 180, 0, 0, 56],
        [90, 204, 188, 0, 4, 58],
        [6, 140, 140, 0, 0, 42],
      ),
      one('armour', [218, 70, 12, 0, 78], [186, 104, 16, 0, 92], [140, 60, 12, 0, 96], [124, 4, 8, 0, 94]),
      placed([0, 72, 84], larger(0.84, fireDoor)),
    ],
    back: [pack, placed([-30, -10, -26], brush(44, 330)), placed([-30, -50, -26], brush(82, 300))],
  },
  // Furnace Saint: its halo is the grate of a stove.
  22501: {
    paints: { accent: tones(42, 46, 66, 14), trim: tones(44, 84, 56, 14) },
    head: [
      neck,
      grate(66, 12, 84, 80),
      one('accent', [148, 8, 20, 0, 0], [112, 74, 56, 0, 0], [66, 92, 88, 0, 0]),
      one('trim', [78, 98, 94], [64, 98, 94]),
      one('trim', [126, 14, 10, 0, 26], [78, 14, 10, 0, 44]),
      placed(
        [0, 52, -56],
        ...[-90, -60, -30, 0, 30, 60, 90].map((turn) =>
          tilted([0, 0, turn], [0, 0, 0], one('trim', [106, 56, 12], [90, 48, 12])),
        ),
        both('trim', [-14, 16, 12, 98], [-44, 16, 12, 98]),
        ...[-60, -36, 36, 60].map((x) => one(ember, [Math.sqrt(90 ** 2 - x ** 2), 10, 8, x], [-40, 10, 8, x])),
      ),
    ],
    chest: [...barrel, ...chimney(-92, 250), ...chimney(92, 250)],
  },
  // Slow Burn: a pot on a low flame. The lid dances.
  22502: {
    paints: { accent: tones(24, 34, 25, 11), trim: tones(37, 86, 52, 14) },
    head: [
      neck,
      grate(46, 10, 92, 84),
      one('trim', [108, 150, 132, 0, 0, 44], [60, 146, 128, 0, 0, 43], [44, 110, 100, 0, 0, 33]),
      both('joint', [98, 34, 30, 90, 0, 8], [84, 34, 30, 90, 0, 8]),
      one('glow', [116, 130, 112, 0, 0, 38], [106, 130, 112, 0, 0, 38]),
      tilted(
        [0, 0, -7],
        [70, 112, 0],
        one('trim', [140, 50, 46, 0, 0, 15], [126, 134, 118, 0, 0, 40], [116, 158, 140, 0, 0, 46]),
        one('joint', [160, 32, 32, 0, 0, 9], [138, 20, 20, 0, 0, 6]),
      ),
    ],
    chest: [...barrel, ...chimney(-92, 250), ...chimney(92, 250)],
    // A lid on each shoulder.
    pad: [
      one('joint', [86, 34, 34, 18, 0, 10], [62, 22, 22, 18, 0, 6]),
      one('trim', [66, 50, 56, 18, 0, 16], [34, 128, 134, 24, 0, 42], [14, 146, 152, 28, 0, 46]),
      one('accent', [14, 126, 132, 28, 0, 40], [-38, 126, 132, 30, 0, 40]),
    ],
  },
};
