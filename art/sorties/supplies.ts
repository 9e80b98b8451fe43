/*
 * Builds nine small still lifes from solids and draws each as an SVG picture for a card. The
 * helpers round and block describe a piece by two cross-sections for loft; the functions for the
 * things return flat lists of such pieces, with turn and move applied to whole groups. The table
 * goods pairs each function with a tint, and supply tips the thing, lights it and lays it over a
 * coloured ground. Nothing is modelled until a function in the exported record is called, and
 * every call builds its thing anew.
 */
import { armour, colors, joints, mixColors, type Tones, tones } from '../draw/palette';
import { path, roundGradient, svg } from '../draw/svg';
import { drawSolids, halosOf } from '../solids/render';
import { loft, move, type Paint, type Solid, turn } from '../solids/solid';

/** Supplies as things that one could carry: about 180 high, standing on 0. */

const steel: Tones = { dark: '#2a3a4a', mid: '#5b7288', light: '#a9c0d3' };
const wood: Tones = { dark: '#4a3020', mid: '#7f5535', light: '#b98555' };
const brass: Tones = { dark: '#8a5a14', mid: '#d89a2e', light: '#ffe09a' };
const red = tones(8, 66, 48);
const blue = tones(206, 60, 46);
/**
 * Dark and middle are the same tone, so a shining piece has no shaded side.
 */
const shine = (mid: string, light: string): Paint => ({ dark: mid, mid, light, glow: true });

/**
 * An eight-sided column from y up to y + h, narrowing or widening to the radius `to`. The cut of
 * 0.58 is close to 2 - √2, the share of the radius that turns a square into a regular octagon. As
 * x and z come after `to`, a straight column off the middle must repeat its radius: round(brass,
 * 0, 19, 84, 19, x, z).
 */
const round = (paint: Paint, y: number, r: number, h: number, to = r, x = 0, z = 0): Solid[] =>
  loft(paint, [y + h, to * 2, to * 2, x, z, to * 0.58], [y, r * 2, r * 2, x, z, r * 0.58]);
/**
 * y is the underside, but x and z are the middle: the crate's front board goes from 0 to 64 in
 * height and from -96 to 96 across.
 */
const block = (paint: Paint, [x, y, z]: number[], [wide, high, deep]: number[], cut = 3): Solid[] =>
  loft(paint, [y + high, wide, deep, x, z, cut], [y, wide, deep, x, z, cut]);

/** Shells in a crate that bears another ship's name. */
function shells(): Solid[] {
  // The parts stack without a gap, with tops at 84, 91, 121 and 147. The pivot is the shell's own
  // foot, so a lean does not shift where it stands.
  const shell = (x: number, z: number, lean: number) =>
    turn(
      [
        ...round(brass, 0, 19, 84, 19, x, z),
        ...round(joints, 84, 20, 7, 20, x, z),
        ...round(red, 91, 18, 30, 13, x, z),
        ...round(armour, 121, 13, 26, 2, x, z),
      ],
      [0, 0, lean],
      [x, 0, z],
    );
  // The shells lean first and are raised by 34 afterwards, which keeps their pivots at height 0.
  // The front board is 64 high and so hides about their lowest 30.
  const all = [shell(-52, -6, 9), shell(0, -14, -2), shell(52, -4, -11), shell(-24, 22, 3), shell(30, 24, -5)];
  return [
    ...move(all.flat(), [0, 34, 0]),
    ...block(wood, [0, 0, 52], [192, 64, 12], 2),
    ...block(wood, [-91, 0, 8], [12, 64, 92], 2),
    ...block(wood, [91, 0, 8], [12, 64, 92], 2),
    ...block(steel, [0, 38, 60], [200, 12, 4], 1),
    ...block(steel, [0, 12, 60], [198, 12, 4], 1),
  ];
}

/** A door that some other machine must be missing. */
const door = (): Solid[] =>
  turn(
    [
      ...block(blue, [0, 0, 0], [128, 96, 16], 5),
      ...loft(blue, [176, 74, 14, -14, 0, 4], [96, 128, 16, 0, 0, 5]),
      ...loft(shine('#8fd8ee', '#e6fbff'), [164, 54, 4, -12, 8, 2], [106, 96, 4, -4, 8, 2]),
      ...block(armour, [0, 70, 10], [112, 9, 6], 2),
      ...block(joints, [40, 46, 12], [28, 9, 9], 2),
      ...block(joints, [-64, 16, 0], [12, 20, 20], 2),
      ...block(joints, [-64, 74, 0], [12, 20, 20], 2),
    ],
    [-8, 0, 6],
  );

/** Two more than needed. */
function bolts(): Solid[] {
  // The thread is three rings that stand out by 2 from a shaft of radius 17.
  const bolt = (x: number, z: number, lean: number) =>
    turn(
      [
        ...round(steel, 0, 17, 88, 17, x, z),
        ...[18, 36, 54].flatMap((y) => round(joints, y, 19, 6, 19, x, z)),
        ...round(armour, 88, 38, 30, 38, x, z),
      ],
      [0, 0, lean],
      [x, 0, z],
    );
  // The hole is a disc laid on top, not an opening. The third nut is raised by 27 to rest on the
  // first, whose brass ends at 26.
  const nut = (x: number, z: number) => [...round(brass, 0, 36, 26, 36, x, z), ...round(joints, 26, 16, 2, 16, x, z)];
  return [
    ...bolt(-46, -20, 8),
    ...bolt(34, -34, -9),
    ...nut(66, 34),
    ...nut(-10, 50),
    ...move(nut(60, 26), [0, 27, 0]),
  ];
}

/** Oil for races that nobody has announced. */
const oil = (): Solid[] => [
  ...round(red, 0, 56, 14, 60),
  ...round(red, 14, 60, 62),
  ...round(brass, 76, 60, 8),
  ...round(red, 84, 56, 36, 16),
  ...turn(round(brass, 112, 11, 84, 4), [0, 0, -38], [0, 112, 0]),
  ...turn(round(steel, 100, 5, 46), [0, 0, 62], [-20, 100, 0]),
  ...block(steel, [-76, 30, 0], [12, 70, 14], 3),
  ...block(steel, [-64, 90, 0], [34, 11, 14], 3),
  ...block(steel, [-64, 28, 0], [34, 11, 14], 3),
  ...block(armour, [0, 26, 58], [52, 34, 6], 6),
];

/** For those who read the small print. */
function glass(): Solid[] {
  // Twelve blocks at steps of 30 degrees close the circle around height 112. Their outer faces lie
  // 70 from that centre, where a twelfth needs 2 * 70 * tan 15°, about 37.5; a width of 38 leaves
  // no gaps.
  const ring = Array.from({ length: 12 }, (_, i) =>
    turn(block(brass, [0, 168, 0], [38, 14, 20], 3), [0, 0, i * 30], [0, 112, 0]),
  );
  // Six panes are enough: each is centred on the pivot (84 + 56 / 2 = 112), so a half turn would
  // only repeat them.
  return turn(
    [
      ...ring.flat(),
      ...Array.from({ length: 6 }, (_, i) =>
        turn(block(shine('#7fd0ea', '#dff8ff'), [0, 84, -2], [100, 56, 4], 8), [0, 0, i * 30], [0, 112, 0]),
      ).flat(),
      ...round(steel, 30, 9, 26),
      ...round(wood, -18, 15, 50, 13),
      ...round(brass, -26, 17, 10),
    ],
    [-10, 0, -22],
  );
}

/** A field kitchen's pot, its ladle, and what it is famous for. */
const soup = (): Solid[] => [
  ...round(joints, 0, 60, 10),
  ...round(shine('#ff8a2e', '#ffe6b0'), 10, 50, 8),
  ...round(steel, 20, 66, 74, 78),
  ...round(armour, 94, 84, 10),
  ...round(shine('#ffb648', '#ffe9b8'), 103, 70, 3),
  ...[-1, 1].flatMap((side) => block(joints, [side * 92, 68, 0], [26, 16, 14], 4)),
  ...turn(block(armour, [0, 70, 0], [9, 126, 9], 2), [0, 0, -24], [20, 90, 0]),
  ...turn(round(steel, 192, 13, 9), [0, 0, -24], [20, 90, 0]),
];

/** It works against anything that falls. */
const umbrella = (): Solid[] =>
  turn(
    [
      ...round(red, 112, 98, 20, 78),
      ...round(armour, 132, 78, 18, 50),
      ...round(red, 150, 50, 14, 18),
      ...round(steel, 164, 6, 20, 2),
      ...round(wood, 4, 6, 112),
      ...block(wood, [14, -4, 0], [38, 12, 12], 4),
      ...block(wood, [28, 0, 0], [12, 24, 12], 4),
    ],
    [0, 0, 12],
  );

/** A fuse as tall as a child. */
const fuse = (): Solid[] =>
  turn(
    [
      ...round(joints, 0, 46, 10),
      ...round(brass, 10, 38, 34),
      ...round(shine('#2fb9d8', '#c8f8ff'), 44, 27, 96),
      ...[-1, 1].flatMap((side) => block(armour, [side * 32, 42, 14], [7, 100, 7], 2)),
      ...round(brass, 140, 38, 34),
      ...round(joints, 174, 30, 12, 22),
    ],
    [0, 0, -10],
  );

/** Every can has a seam. */
const opener = (): Solid[] => [
  ...round(steel, 0, 66, 8),
  ...round(blue, 8, 62, 72),
  ...round(armour, 32, 64, 24),
  ...round(steel, 80, 66, 8),
  ...round(shine('#e8643a', '#ffb08a'), 86, 56, 4),
  ...turn(round(steel, 88, 62, 6), [-64, 0, 0], [0, 88, -60]),
  ...turn(
    [...block(red, [-92, 0, 60], [16, 84, 14], 4), ...block(armour, [-92, 84, 60], [34, 30, 10], 8)],
    [0, 0, 12],
    [-92, 0, 60],
  ),
];

/** In the order of their table; each before its own colour. */
const goods: [make: () => Solid[], tint: string][] = [
  [shells, '#ff6a4d'],
  [door, '#4a9fe8'],
  [bolts, '#b9c6d3'],
  [oil, '#ffb52e'],
  [glass, '#a877e8'],
  [soup, '#5fbf77'],
  [umbrella, '#e87a9f'],
  [fuse, '#4fd1e8'],
  [opener, '#d0862e'],
];

/** A thing in the light of its colour: the upper part of a crate's card, whose corner is cut. */
function supply([make, tint]: (typeof goods)[number]): string {
  const solids = turn(make(), [20, 24, 0]);
  // Painted twice: first flat, then with the gradient, whose centre has an opacity of 0.7 and lets
  // the flat colour through.
  const ground = 'M-122-194H146V34H-146V-170Z';
  const air = roundGradient(
    'air',
    [
      [0, mixColors(tint, '#ffffff', 0.2), 0.7],
      [0.52, mixColors(tint, '#0b121b', 0.5), 1],
      [1, mixColors(tint, '#0b121b', 0.82), 1],
    ],
    'r=".7"',
  );
  // Ten of amber, then ten of the bar beneath. The starts run from -146 to 154, past the view's
  // right edge at 146, so the pattern fills the bar.
  const stripes = Array.from({ length: 16 }, (_, i) => `M${-146 + i * 20} 22h10l-5 12h-10z`).join('');
  return svg(
    { width: 328, height: 256, view: [-146, -194, 292, 228] },
    `<defs>${air}${halosOf(solids)}</defs>${path(ground, mixColors(tint, '#0b121b', 0.7))}${path(ground, 'url(#air)')}` +
      drawSolids(solids, { place: { rim: '#ffd98a', floor: '#2a4a5a' } }) +
      path('M-146 22h292v12h-292z', '#14100a') +
      path(stripes, colors.amber),
  );
}

/**
 * The number comes from the place in goods, so moving a row there renames the pictures.
 */
export const supplies: Record<string, () => string> = Object.fromEntries(
  goods.map((good, index) => [`supply${index + 1}`, () => supply(good)]),
);
