/*
 * Describes six unit looks grown from plant and animal shapes. The helpers make one spine, petal
 * ring, cane, branch or wing from its foot at the origin, and the entries turn and place copies of
 * them. `cane` calls itself with the rest of its angles, so each length starts at the end of the
 * last and bends add up: -64, 36, 42, 40 gives directions of -64, -28, 14 and 54. Some entries
 * keep parts of the school's own body or gear and add to them. The tables are built once, at
 * import.
 */
import { ASSAULT, CONTROL, DEFENCE } from '../../../content/cast';
import type { Vec3 } from '../../../src/engine/space/ModelData';
import { tones } from '../../draw/palette';
import { gears } from '../gear';
import { ahead, around, ball, both, dyed, one, type Piece, placed, tilted, twins } from '../pieces';
import { lenses, lightFrame, sprout } from '../schools/lightFrame';
import type { Designs } from './Design';

/**
 * Relies on the neck being the first piece of the school's head list. All six heads below start
 * with it, so putting another piece first there would change every one of them.
 */
const neck = lightFrame.head[0];
/**
 * Becomes 'trim' for 24401, and `petals` accepts only 'trim' or 'accent'. That is why the rose
 * gets its colour through the entry's paints.
 */
const rose = tones(342, 72, 52, 15);
/**
 * The darker ring inside the rose. It is drawn as 'trim' like its neighbours and recoloured by
 * `dyed` for that group alone. Rings of five petals stand 72 apart, so the shift of 36 on every
 * other ring puts its petals in the gaps of the next.
 */
const wine = tones(340, 70, 38, 12);
/**
 * Set as 'armour' for 24502, where the cloud balls are drawn in that paint. Other shapes of this
 * design that use 'armour' turn white too.
 */
const white = tones(205, 30, 92, 7);

/** A wing of a dragonfly, grown like a leaf: `turn` from upright, `aside` towards the back. */
const wing = (turn: number, aside: number, length: number): Piece =>
  tilted(
    [-14, aside, -turn],
    [0, 0, 0],
    one('accent', [length, 10, 4, 6], [length * 0.72, 58, 5, 10], [length * 0.3, 40, 6, 4], [12, 14, 8]),
    one('armour', [length * 0.97, 4, 7, -4], [length * 0.5, 8, 9, -8], [0, 14, 12]),
    one('glow', [length * 0.9, 12, 8, 16], [length * 0.8, 18, 9, 20], [length * 0.7, 10, 8, 20]),
  );

/** A spine with a pale tip, from a point outwards; `turn` 0 stands upright. */
const spine = (at: Vec3, [lean, turn]: [lean: number, turn: number], length: number, width = 20): Piece =>
  placed(
    at,
    tilted(
      [lean, 0, turn],
      [0, 0, 0],
      one('steel', [length * 0.62, width * 0.5, width * 0.5], [0, width, width]),
      one('armour', [length, 1, 1], [length * 0.62, width * 0.55, width * 0.55]),
    ),
  );

/** A row of petals round the face, `out` from its middle. */
const petals = (paint: 'trim' | 'accent', count: number, lean: number, [inner, out, width]: Vec3, shift = 0) =>
  around(count, (turn) =>
    tilted(
      [lean, 0, turn + shift],
      [0, 0, 0],
      one(paint, [out, width * 0.4, 3], [out * 0.7, width, 6], [inner, width * 0.5, 6]),
    ),
  );

/** A thorny cane that bends: `turns` tells by how much each length leaves the way of the one before. */
const cane = ([turn, ...more]: readonly number[], length: number, width: number): Piece =>
  tilted(
    [0, 0, turn],
    [0, 0, 0],
    one('accent', [length + 3, width * 0.87, width * 0.87], [0, width, width]),
    placed(
      [width * 0.3, length * 0.55, 0],
      tilted([0, 0, -74], [0, 0, 0], one('armour', [width * 1.7, 2, 2], [0, width * 0.9, width * 0.7])),
    ),
    ...(more.length ? [placed([0, length, 0], cane(more, length, width * 0.87))] : []),
  );

/** A trunk seen from its end: ring in ring, each a little nearer. */
const rings = (size: number, count: number): Piece[] =>
  Array.from({ length: count }, (_, i) => {
    // Widths shrink evenly but stop well above zero. For `rings(90, 5)` the divisor is 5.6, which
    // gives 90, 73.9, 57.9, 41.8 and 25.7. Without the extra 0.6 the last would be 18, narrower
    // than the glowing eye of 22 that 24501 sets on it. A count of 0 gives an empty list.
    const wide = size * (1 - i / (count + 0.6));
    // Each ring is 3 thick and starts where the one before ends, so no two faces share a depth and
    // flicker. Ring 4 spans 12 to 15, and the eye of 24501 starts at exactly 15: with another
    // count that eye has to move. Even rings are 'armour' and odd ones 'steel', so five begin and
    // end in the same paint.
    return ahead(
      one(
        i % 2 ? 'steel' : 'armour',
        [i * 3 + 3, wide, wide, 0, 0, wide * 0.29],
        [i * 3, wide, wide, 0, 0, wide * 0.29],
      ),
    );
  });

/**
 * Tapers from `width` at the foot to 0.6 of it at the tip, and turns about the foot, so `at` stays
 * put at any angle. In 24501 the limb from (40, 70), turned -68 and 96 long, ends near (129, 106).
 * The next branch starts at (124, 104), just inside that tip, and the third at (80, 86), part of
 * the way along. Change the limb's angle or length and both of those, with the leaf balls, must
 * move along.
 */
const branch = (at: Vec3, turn: number, length: number, width: number): Piece =>
  placed(at, tilted([-4, 0, turn], [0, 0, 0], one('steel', [length, width * 0.6, width * 0.6], [0, width, width])));

/**
 * Negative turns lean towards positive x, so the back spines of 24201 take x from `-turn`: the one
 * at -75 starts at 67.5 and points away from the middle. Flip one sign and they cross. The tail of
 * 24402 steps down by 52 a segment, each 48 long, which leaves gaps of 4; the last ends at -224,
 * just above the glowing seed at -226. A fifth segment would run into that seed, and at index 6
 * the lower width, 24 - 4i, reaches zero. The `slice` calls on the school's hips and pads depend
 * on the order of those lists.
 */
export const lightFrames: Designs = {
  // Hedgehog: spines from the forehead to the hips, and a nose.
  24201: {
    paints: { accent: tones(128, 30, 36), steel: tones(24, 30, 31, 11) },
    head: [
      neck,
      ...[-90, -60, -30, 0, 30, 60, 90].map((turn) => spine([0, 52, -14], [-16, turn], 112, 30)),
      placed(
        [0, 46, 0],
        ahead(one('armour', [26, 58, 56, 0, 2, 17], [-22, 72, 72, 0, 0, 21])),
        ahead(one('armour', [58, 18, 18, 0, 14, 5], [26, 42, 36, 0, 10, 11])),
        ahead(one('joint', [72, 16, 14, 0, 13, 5], [58, 20, 18, 0, 13, 6])),
        ahead(both('glow', [32, 12, 12, 17, -14, 4], [24, 15, 15, 17, -14, 4])),
      ),
    ],
    pad: [
      one('accent', [26, 40, 48, 8, 0, 12], [-24, 62, 68, 14, 0, 18]),
      ...[-108, -72, -36].map((turn) => spine([12, 0, 0], [0, turn], 104, 28)),
    ],
    back: [
      ...gears[DEFENCE](lightFrame).back,
      ...[-75, -45, -15, 15, 45, 75].map((turn) => spine([-turn * 0.9, 70, -6], [-18, turn], 136, 32)),
      ...[-90, -45, 0, 45, 90].map((turn) => spine([-turn * 0.5, 10, -14], [-50, turn], 130, 32)),
    ],
  },
  // Pollen: a flower in full bloom, and yellow dust on everything.
  24301: {
    paints: { accent: tones(108, 44, 42), trim: tones(48, 92, 58, 13) },
    head: [
      neck,
      placed(
        [0, 64, 0],
        tilted(
          [-8, 0, 0],
          [0, 0, 0],
          ...petals('trim', 10, -12, [20, 88, 34]),
          dyed({ armour: tones(28, 60, 36) }, ...lenses),
        ),
      ),
    ],
    pad: [sprout([6, 4, 0], [0, 62, -112], 130, 70), ball('trim', 86, [30, 22, 0])],
    back: [
      ...gears[CONTROL](lightFrame).back,
      ...[
        [-18, 190],
        [-40, 170],
        [-64, 160],
      ].map(([turn, length]) =>
        placed(
          [30, 30, -10],
          tilted([0, 0, turn], [0, 0, 0], one('accent', [length, 6, 6], [0, 10, 10]), ball('trim', 34, [0, length, 0])),
        ),
      ),
    ],
  },
  // Briar: a rose, and canes that nobody trims.
  24401: {
    paints: { accent: tones(146, 46, 29), trim: rose },
    head: [
      neck,
      placed(
        [0, 62, 0],
        tilted(
          [-8, 0, 0],
          [0, 0, 0],
          ...petals('accent', 5, -24, [20, 94, 30], 36),
          ...petals('trim', 5, -14, [20, 78, 74]),
          placed([0, 0, 12], dyed({ trim: wine }, ...petals('trim', 5, 4, [16, 58, 52], 36))),
          placed([0, 0, 20], ...petals('trim', 5, 8, [14, 40, 38])),
          placed([0, 0, 18], ...lenses.slice(1)),
        ),
      ),
    ],
    pad: [
      sprout([6, 8, 0], [0, 62, -112], 150, 90),
      dyed({ steel: tones(146, 34, 23) }, ...[-100, -66, -32].map((turn) => spine([14, 8, 0], [0, turn], 92, 26))),
    ],
    back: [
      ...gears[ASSAULT](lightFrame).back,
      placed([50, 20, -20], cane([-64, 36, 42, 40], 72, 26)),
      placed([60, -20, -20], cane([-92, 28, 40], 72, 24)),
    ],
  },
  // Loose Leaf: four wings, next to no shoulders, and a tail of seeds.
  24402: {
    paints: { accent: tones(160, 56, 39) },
    head: [
      neck,
      ahead(one('armour', [34, 40, 50, 0, -42, 12], [-30, 54, 62, 0, -46, 15])),
      ahead(one('accent', [40, 22, 20, 0, -30, 6], [34, 30, 26, 0, -32, 8])),
      twins(
        ball('accent', 66, [36, 78, -6]),
        ball('glow', 58, [40, 80, 6]),
        tilted(
          [0, 0, -24],
          [10, 100, -10],
          one('glow', [176, 10, 10, 10, -10, 3], [164, 10, 10, 10, -10, 3]),
          one('joint', [166, 4, 4, 10, -10], [106, 4, 4, 10, -10]),
        ),
      ),
    ],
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
  // Old Growth: a trunk that shows its rings, moss, and a crown of branches.
  24501: {
    paints: { accent: tones(104, 40, 36), steel: tones(24, 38, 27, 10), armour: tones(36, 46, 66) },
    head: [
      neck,
      one('steel', [94, 92, 64, 0, -14, 24], [2, 104, 74, 0, -14, 28]),
      placed([0, 46, 22], ...rings(90, 5), ahead(one('glow', [23, 18, 18, 0, 0, 5], [15, 22, 22, 0, 0, 6]))),
      one('accent', [112, 64, 48, 0, -14, 18], [94, 112, 86, 0, -14, 30], [84, 108, 84, 0, -14, 30]),
      both('accent', [86, 26, 14, 40, 30], [58, 10, 10, 46, 30]),
      twins(
        branch([40, 70, -20], -68, 96, 24),
        branch([124, 104, -20], -6, 56, 18),
        branch([80, 86, -20], 6, 50, 17),
        ball('accent', 48, [76, 150, -20]),
        ball('accent', 60, [132, 168, -20]),
        ball('accent', 46, [158, 112, -20]),
      ),
    ],
    pad: [
      one('steel', [22, 66, 72, 20, 0, 20], [-40, 78, 80, 30, 0, 23]),
      one('accent', [52, 44, 52, 18, 0, 14], [30, 88, 92, 22, 0, 26], [4, 92, 96, 26, 0, 28]),
      ...[-100, -60].map((turn) => sprout([34, 16, 0], [0, 40, turn], 112, 52)),
    ],
    shield: [
      one('steel', [190, 90, 22, 0, 0], [120, 170, 26], [-120, 170, 26], [-190, 90, 22]),
      placed([0, 0, 13], ...rings(150, 5)),
      one('accent', [204, 110, 34, 0, 0], [164, 150, 36, 0, 0]),
    ],
  },
  // Rainmaker: the weather is its own.
  24502: {
    paints: { accent: tones(176, 46, 37), armour: white, trim: tones(198, 82, 66) },
    head: [
      neck,
      placed([0, 50, 0], ...lenses),
      ball('armour', 92, [0, 128, -4]),
      twins(ball('armour', 74, [52, 112, 0]), ball('armour', 50, [98, 102, 0])),
      twins(
        ...[
          [66, 44],
          [100, 58],
        ].map(([x, y]) => one('trim', [y + 34, 2, 2, x, 8], [y + 6, 15, 15, x, 8], [y - 6, 3, 3, x, 8])),
      ),
    ],
    pad: (lightFrame.pad as Piece[]).slice(0, 2),
    sign: [one('trim', [46, 3, 3], [6, 32, 32, 0, 0, 9], [-14, 34, 34, 0, 0, 10], [-28, 14, 14, 0, 0, 4])],
    weapon: [
      one('steel', [120, 14, 14], [-252, 11, 11]),
      one('accent', [-254, 176, 176, 0, 0, 51], [-288, 120, 120, 0, 0, 35], [-312, 14, 14, 0, 0, 4]),
      one('trim', [-246, 180, 180, 0, 0, 52], [-254, 180, 180, 0, 0, 52]),
    ],
  },
};
