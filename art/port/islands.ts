/*
 * Models a small island with houses and one landmark from lofted solids and renders it as an SVG
 * picture. The parts are laid out on flat ground around the origin with y upwards; islandPicture
 * gathers them, turns and tips the whole and draws it over two patches of shallow water. The
 * city's number seeds the random rows and picks the landmark. Within a loft, each list gives a
 * height, a width, a depth and then the x and z of the middle, with the upper end first.
 */
import { armour, type Tones, tones } from '../draw/palette';
import { randomRow, seedOf } from '../draw/random';
import { path, svg } from '../draw/svg';
import { drawSolids, halosOf } from '../solids/render';
import { loft, move, type Paint, type Solid, turn } from '../solids/solid';

/** The cities of trade, each on an island of its own and known by its landmark. */

const rock: Tones = { dark: '#2c4450', mid: '#4c6a74', light: '#86a5a8' };
const sand: Tones = { dark: '#8a7a5e', mid: '#c0a97e', light: '#ecd9a8' };
const grass: Tones = { dark: '#24584e', mid: '#3d8068', light: '#76b48a' };
const stone: Tones = { dark: '#6b7c8c', mid: '#aebccb', light: '#eef3f7' };
const lamp: Tones = { dark: '#f0b048', mid: '#ffd27a', light: '#fff0c8' };
const fire: Paint = { dark: '#c4750f', mid: '#ffb02e', light: '#fff0c8', glow: true };
const beam: Paint = { dark: '#1c8fae', mid: '#35d3f2', light: '#c8f8ff', glow: true };
const [red, blue, amber, plum] = [tones(12, 60, 46), tones(206, 58, 46), tones(40, 82, 52), tones(268, 34, 50)];

/**
 * Walls, roof and a lit window, all in proportion to the width. With w 12 and h 9 the roof rises
 * from 9 to 15 and its eaves are 13.7 wide. The window's middle lies at 0.46 of the width, just
 * before the wall's face at 0.45, so it shows on the side of growing z.
 */
const house = (x: number, z: number, w: number, h: number, roof: Tones): Solid[] => [
  ...loft(stone, [h, w, w * 0.9, x, z], [0, w, w * 0.9, x, z]),
  ...loft(roof, [h + w * 0.5, w * 0.2, w * 1.02, x, z], [h, w * 1.14, w * 1.02, x, z]),
  ...loft(lamp, [h * 0.7, w * 0.34, 1, x, z + w * 0.46], [h * 0.34, w * 0.34, 1, x, z + w * 0.46]),
];

/**
 * Each sail is made around the origin, turned there and only then moved to the hub; turned after
 * the move, it would swing around the island's middle. The four angles are quarter turns from 20.
 * The hub sits 11 in front of the mill's axis.
 */
const mill = (x: number, z: number, h: number): Solid[] => [
  ...loft(armour, [h, 13, 13, x, z, 4], [0, 24, 24, x, z, 7]),
  ...loft(red, [h + 12, 3, 3, x, z], [h, 17, 17, x, z, 5]),
  ...[20, 110, 200, 290].flatMap((a) =>
    move(turn(loft(sand, [38, 9, 1.6], [3, 3, 1.6]), [0, 0, a]), [x, h - 2, z + 11]),
  ),
];

/**
 * The pieces are stacked by matching heights: body to 88, light to 99, roof to 110. The red band
 * is slightly wider than the tapering body at the same height, otherwise it would vanish inside.
 */
const lighthouse = () => [
  ...loft(armour, [88, 14, 14, 30, -24, 4], [0, 26, 26, 30, -24, 8]),
  ...loft(red, [62, 19, 19, 30, -24, 6], [46, 21, 21, 30, -24, 6]),
  ...loft(fire, [99, 13, 13, 30, -24, 4], [88, 13, 13, 30, -24, 4]),
  ...loft(red, [110, 2, 2, 30, -24], [99, 19, 19, 30, -24, 6]),
];
const saltHills = () => [
  ...[-24, 8].flatMap((x, i) => loft(armour, [40 - i * 8, 3, 3, x, -26], [0, 44 - i * 8, 40, x, -26])),
  ...loft(amber, [70, 6, 6, 42, -6], [0, 9, 9, 42, -6]),
  ...loft(amber, [76, 76, 7, 30, -6], [69, 76, 7, 30, -6]),
];
const mills = () => [...mill(-26, -22, 56), ...mill(14, -34, 66), ...mill(42, 2, 50)];
const stalls = () =>
  [-38, -8, 22, 50].flatMap((x, i) => [
    ...loft(stone, [16, 22, 30, x, -14 + (i % 2) * 12], [0, 22, 30, x, -14 + (i % 2) * 12]),
    ...loft([plum, amber, red, blue][i], [38, 3, 3, x, -14 + (i % 2) * 12], [16, 30, 38, x, -14 + (i % 2) * 12, 8]),
  ]);
const cliff = () => [
  ...loft(rock, [56, 56, 46, 6, -20, 14], [0, 96, 76, 6, -20, 22]),
  ...loft(stone, [104, 20, 20, 6, -20, 6], [56, 26, 26, 6, -20, 8]),
  ...loft(blue, [130, 2, 2, 6, -20], [104, 28, 28, 6, -20, 8]),
  ...loft(lamp, [94, 22, 22, 6, -20, 6], [88, 23, 23, 6, -20, 6]),
];
/**
 * Bowl and beam share one tilt, so they are built around the origin, tilted together and then
 * raised to 50 above the base.
 */
const dish = () => [
  ...loft(armour, [22, 50, 50, 0, -18, 15], [0, 58, 58, 0, -18, 17]),
  ...move(
    turn(
      [...loft(armour, [10, 66, 66, 0, 0, 20], [-8, 24, 24, 0, 0, 8]), ...loft(beam, [32, 5, 5], [11, 3, 3])],
      [34, 0, -20],
    ),
    [0, 50, -18],
  ),
];

/**
 * Keyed by the city's number. A number that isn't here gets the lighthouse, through the fallback
 * in islandPicture.
 */
const landmarks: Record<number, () => Solid[]> = {
  3: lighthouse,
  7: saltHills,
  11: mills,
  15: stalls,
  19: cliff,
  23: dish,
};

/** Shallow water around the beach, its edge broken like the sea's own faces. */
function shallows(seed: number): string {
  const around = (rx: number, ry: number, color: string) => {
    // Adding rx gives the two patches different rows, so their edges don't break in the same
    // places.
    const random = randomRow(seed + rx);
    const corners = Array.from({ length: 18 }, (_, i) => {
      // Corners lie at 0.86 to 1.14 of the radius. For 128 that is at most 146, still inside the
      // picture's half width of 150.
      const [angle, far] = [(i / 18) * Math.PI * 2, 0.86 + random() * 0.28];
      return `${(Math.cos(angle) * rx * far).toFixed(0)} ${(Math.sin(angle) * ry * far).toFixed(0)}`;
    });
    return path(`M${corners.join('L')}Z`, color);
  };
  return around(128, 88, '#1d6684') + around(110, 74, '#2f8aa2');
}

/** A city on its island; the middle of its ground lies 23 below the middle of the picture. */
export function islandPicture(city: number): string {
  const random = randomRow(seedOf(`island ${city}`));
  const homes = Array.from({ length: 9 }, (_, i) => {
    // The angles run from 0.3 to 2.9, where the sine is positive, so the houses form an arc along
    // the front. House 4, at 1.6, lands near x -2 and z 42 to 54. The back is left to the
    // landmarks.
    const a = 0.3 + (i / 8) * 2.6;
    return house(
      Math.cos(a) * (58 + random() * 14),
      Math.sin(a) * (38 + random() * 12) + 4,
      12 + random() * 6,
      9 + random() * 9,
      [red, blue, plum, amber][Math.floor(random() * 4)],
    );
  }).flat();
  // Added to the solids here and taken back by the group's translate, so the island stays where it
  // is in the picture while drawSolids gets it high above zero. Both places must use the same
  // number.
  const lift = 400;
  // The order counts: first the spin about the upright axis, then the tip towards the viewer, and
  // the lift last. Lifted before the tip, the island would rise by only about 324 of the 400 and
  // the translate would no longer cancel it.
  const solids = move(
    turn(
      turn(
        [
          ...loft(sand, [-8, 206, 150, 0, 0, 48], [-16, 222, 166, 0, 0, 54]),
          ...loft(grass, [0, 176, 126, 0, 0, 42], [-8, 190, 138, 0, 0, 46]),
          ...homes,
          ...(landmarks[city] ?? lighthouse)(),
          ...loft(sand, [-6, 14, 60, 34, 96], [-11, 14, 60, 34, 96]),
        ],
        [0, 18, 0],
      ),
      [36, 0, 0],
    ),
    [0, lift, 0],
  );
  // 300 by 270 units shown at 260 by 234 give the same scale, about 0.87, both ways. Change one
  // pair and the other must keep its proportions.
  return svg(
    { width: 260, height: 234, view: [-150, -162, 300, 270] },
    `<defs>${halosOf(solids)}</defs>${shallows(city)}<g transform="translate(0 ${lift})">${drawSolids(solids, {
      place: { rim: '#9fe6ff', floor: '#2b7f9a' },
      edge: 0.25,
    })}</g>`,
  );
}
