/*
 * Builds six small places as lists of solids, most of them on a floating rock from `ground`, or on
 * two halves of one. A builder works around the origin with the ground's surface at height 0,
 * using `block` and `loft` for the parts and `move`, `turn` and `grow` to set them. `placeSolids`
 * is the way in: it runs a builder on demand and passes the result through `seen`, which turns the
 * place to its best side and tilts it. Nothing is drawn here.
 */
import { towerFloors } from '../../src/pve/hub/places';
import { armour, type Tones, tones } from '../draw/palette';
import { randomRow } from '../draw/random';
import { grow, loft, move, type Paint, type Solid, turn } from '../solids/solid';
import { standingSolids } from '../units/portrait';

/** Where the sorties lead: each mode is a place on a rock of its own, built round the middle of its ground. */

const stone: Tones = { dark: '#141d28', mid: '#2f4152', light: '#5f7c92' };
const grass: Tones = { dark: '#22303c', mid: '#3c5364', light: '#6a8ba0' };
const steel: Tones = { dark: '#1a2633', mid: '#3a4f64', light: '#7b97ae' };
const bone: Tones = { dark: '#5a4a4a', mid: '#a8968c', light: '#e8dccb' };
const rust: Tones = { dark: '#40211a', mid: '#7a3f2c', light: '#c27a52' };
/**
 * Bright tones without `glow`: such a lamp is a pale solid, unlike the paints made by `glowing`.
 */
const lamp: Tones = { dark: '#f0b048', mid: '#ffd27a', light: '#fff0c8' };
const asleep: Tones = { dark: '#123444', mid: '#1d4c60', light: '#2f6c80' };
/**
 * `dark` and `mid` are the same colour.
 */
const glowing = (mid: string, light: string): Paint => ({ dark: mid, mid, light, glow: true });
const cyan = glowing('#35d3f2', '#c8f8ff');
const fire = glowing('#ff8a2e', '#ffe6b0');
const violet = glowing('#b46cff', '#efdcff');
const lime = glowing('#9be84a', '#efffc8');

/**
 * Stands on `y` and reaches up to `y + h`; x and z are its middle. A `cut` above 0 bevels the four
 * upright edges.
 */
const block = (paint: Paint, x: number, y: number, z: number, w: number, h: number, d: number, cut = 0) =>
  loft(paint, [y + h, w, d, x, z, cut], [y, w, d, x, z, cut]);

/** A floating rock: flat above, ragged below. */
function ground(r: number, seed: number, top: Tones = grass): Solid[] {
  // The seed sets the shape of the underside only; the slab on top has fixed proportions.
  const random = randomRow(seed);
  // Shifts a section by at most 0.12 of the radius to either side: up to 14.4 for a rock of 120.
  // It is called anew for x and z, so the sections hang askew.
  const aside = () => (random() - 0.5) * r * 0.24;
  return [
    ...loft(top, [0, r * 1.9, r * 1.7, 0, 0, r * 0.5], [-14, r * 2, r * 1.8, 0, 0, r * 0.54]),
    ...loft(
      stone,
      [-14, r * 1.96, r * 1.76, 0, 0, r * 0.52],
      [-r * 0.34, r * 1.6, r * 1.4, aside(), aside(), r * 0.42],
      [-r * 0.74, r * 0.9, r * 0.84, aside(), aside(), r * 0.26],
      [-r * 1.16, r * 0.16, r * 0.2, aside(), aside(), r * 0.04],
    ),
  ];
}

/** A tower of practice floors, lit as far as they are cleared. */
const drill = (lit: number): Solid[] => [
  ...ground(120, 3),
  ...block(steel, 0, 0, 0, 130, 18, 130, 38),
  ...Array.from({ length: towerFloors }, (_, i) => {
    // Floors are 25 apart and narrow by 5.4 each: floor 0 starts at 22 and is 108 wide, floor 4 at
    // 122 and 86.4 wide. The width would reach 0 at floor 20, so the tower has to stay below that.
    const [y, w] = [22 + i * 25, 108 - i * 5.4];
    return [
      ...block(i < lit ? cyan : asleep, 0, y + 4, 0, w * 0.9, 5, w * 0.9, w * 0.26),
      ...block(i < lit ? armour : steel, 0, y + 9, 0, w, 12, w, w * 0.29),
    ];
  }).flat(),
  ...loft(steel, [360, 3, 3], [298, 12, 12]),
];

/** The gates of a corridor, one behind the other. */
const fort = (): Solid[] => [
  ...ground(150, 8),
  ...[0, 1, 2].flatMap((i) => {
    // Three gates at depth 76, 2 and -72, with heights of 1, 0.96 and 0.92, so the front one is
    // the tallest. The fire behind them at -96 fills the last opening.
    const [z, s] = [76 - i * 74, 1 - i * 0.04];
    return [
      ...[-1, 1].flatMap((side) => [
        ...loft(steel, [150 * s, 46, 40, side * 92, z, 10], [0, 66, 56, side * 96, z, 14]),
        ...block(rust, side * 92, 150 * s, z, 58, 16, 50, 12),
        ...block(fire, side * 92, 100, z + 22, 14, 24, 4),
      ]),
      ...loft(steel, [176 * s, 130, 40, 0, z, 8], [128 * s, 168, 44, 0, z, 8]),
      ...block(lamp, 0, 140 * s, z + 22, 60, 10, 4),
    ];
  }),
  ...block(fire, 0, 0, -96, 120, 110, 6),
];

/** Two halves of a rock that no longer agree on the time. */
const rift = (): Solid[] => [
  ...turn(move(ground(78, 4), [-92, 0, 0]), [0, 0, 9]),
  ...turn(move(ground(70, 9), [94, 26, -20]), [0, 0, -12]),
  ...turn(loft(violet, [210, 4, 10], [120, 44, 16], [40, 26, 16], [-60, 50, 14], [-170, 4, 8]), [0, 0, 7]),
  ...turn(move(loft(armour, [70, 30, 30, 0, 0, 9], [0, 46, 46, 0, 0, 13]), [-104, 4, 0]), [0, 0, 9]),
  ...turn(
    move(loft(armour, [84, 8, 8, 0, 0, 2], [30, 30, 30, 0, 0, 9], [0, 40, 40, 0, 0, 11]), [104, 28, -20]),
    [0, 0, -14],
  ),
];

/** A ring that shows another dimension; its floor comes through in pieces. */
const mirror = (): Solid[] => {
  // Lifting a block by 118 before turning it about the origin carries it round the circle; turned
  // first, all would end up in the same spot. Steps of 360 / 14 degrees leave about 53 units of
  // arc for blocks 50 wide.
  const ring = Array.from({ length: 14 }, (_, i) =>
    turn(move(block(i % 2 ? armour : steel, 0, -12, 0, 50, 24, 34, 6), [0, 118, 0]), [0, 0, (i * 360) / 14]),
  ).flat();
  // Eight-sided, with its farthest corners about 104 from the middle: it fits inside the ring,
  // whose blocks start at 118 - 12 = 106.
  const glass = loft(lime, [98, 70, 5, 0, 0, 1], [40, 188, 5, 0, 0, 1], [-40, 188, 5, 0, 0, 1], [-98, 70, 5, 0, 0, 1]);
  const pieces: [x: number, y: number, z: number, size: number][] = [
    [-70, 30, 70, 22],
    [20, 60, 96, 16],
    [76, 18, 80, 26],
  ];
  // Raised by 124, the ring's lowest block reaches down to -6 and so sits slightly in the ground.
  // The loose pieces turn round their own x, y and z and therefore stay where the list puts them.
  return [
    ...ground(104, 5),
    ...move([...glass, ...ring], [0, 124, -10]),
    ...pieces.flatMap(([x, y, z, s]) => turn(block(grass, x, y, z, s, s * 0.7, s, 3), [0, 24, 8], [x, y, z])),
  ];
};

/** A camp in the ribs of something that was hunted before. */
const hunt = (): Solid[] => {
  // Only the wreckage draws from this row; the ribs follow from their number.
  const random = randomRow(5);
  const ribs = [0, 1, 2, 3, 4, 5].flatMap((i) => {
    // Pair 2 is the largest; sizes fall by 0.12 per step to both sides, to 0.76 at the front and
    // 0.64 at the back, which gives the chest its arch.
    const [z, s] = [84 - i * 36, 1 - Math.abs(i - 2) * 0.12];
    return [-1, 1].flatMap((side) =>
      loft(
        bone,
        [158 * s, 8, 9, side * 8 * s, z],
        [140 * s, 14, 11, side * 44 * s, z],
        [96 * s, 15, 12, side * 72 * s, z],
        [44 * s, 15, 12, side * 74 * s, z],
        [0, 14, 12, side * 58 * s, z],
      ),
    );
  });
  // No pivot is given, so the turn about y also carries a piece round the middle of the camp, away
  // from the strip in front where it was placed.
  const wreckage = Array.from({ length: 7 }, () =>
    turn(block(steel, random() * 180 - 90, 0, 50 + random() * 50, 24, 14 + random() * 20, 16, 3), [
      0,
      random() * 90,
      0,
    ]),
  ).flat();
  return [
    ...ground(128, 2, rust),
    ...turn(ribs, [0, 34, 0]),
    ...wreckage,
    ...loft(fire, [74, 4, 4, -10, 10], [24, 26, 26, -10, 10, 7], [0, 16, 16, -10, 10, 4]),
    ...loft(fire, [52, 3, 3, 60, 40], [14, 18, 18, 60, 40, 5], [0, 10, 10, 60, 40, 3]),
  ];
};

/** A scrapyard under floodlights: whoever is thrown out there comes back the next day. */
const yard = (): Solid[] => {
  const random = randomRow(9);
  const paints = [rust, steel, tones(42, 70, 46), tones(206, 40, 40)];
  const scrap = Array.from({ length: 16 }, (_, i) => {
    const angle = (i / 16) * Math.PI * 2;
    // An oval of 16 heaps, 82 wide and 72 deep from the middle, which leaves the centre free for
    // the figure.
    const [x, z, s] = [Math.cos(angle) * 82, Math.sin(angle) * 72, 26 + random() * 12];
    // With the heap's own foot as the pivot the turn changes its direction but not its place in
    // the ring.
    return turn(block(paints[i % 4], x, 0, z, s, 12 + random() * 26, s, 4), [0, random() * 60, 0], [x, 0, z]);
  }).flat();
  return [
    ...ground(112, 7),
    ...scrap,
    ...[-1, 1].flatMap((side) => [
      ...loft(steel, [150, 6, 6, side * 90, -40], [0, 12, 12, side * 90, -40]),
      ...block(lamp, side * 84, 146, -34, 44, 20, 8, 2),
    ]),
    ...grow(standingSolids('20513'), [0.2, 0.2, 0.2]),
  ];
};

const lookDown = 24;
/**
 * The spin has to come before the tilt: the other way round, the upright axis would already lean
 * and the place would stand crooked. The positive tilt brings near things lower on the screen, as
 * when looking down.
 */
const seen = (solids: Solid[], spin: number) => turn(turn(solids, [0, spin, 0]), [lookDown, 0, 0]);

/** As they are seen from the bridge. */
export const placeSolids = {
  // Without a number every floor is asleep; with 3, floors 0 to 2 shine.
  drill: (lit = 0) => seen(drill(lit), 24),
  fort: () => seen(fort(), -28),
  rift: () => seen(rift(), 10),
  mirror: () => seen(mirror(), 22),
  hunt: () => seen(hunt(), 30),
  yard: () => seen(yard(), 20),
};
