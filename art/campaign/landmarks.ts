/*
 * Models the buildings that stand for the towns on the map. `landmark` turns a town's number into
 * a name from the list of stops and calls the builder of that name, which returns one group of
 * solids for each part. Parts are lofts through cross-sections, given from the top down as height,
 * width, depth and then the place in x and z. Paints of lights pass through `glow`, so the caller
 * decides how they look, while walls and roofs keep their own tones.
 */
import type { Tones } from '../draw/palette';
import { loft, type Paint, type Section, type Solid } from '../solids/solid';

export const stone: Tones = { dark: '#1d2c3b', mid: '#3d566c', light: '#86a3b8' };
const roof: Tones = { dark: '#5a2a1c', mid: '#b5532e', light: '#f0a06a' };
const leaf: Tones = { dark: '#1c4a2c', mid: '#3f8a48', light: '#a4cf6c' };
const wood: Tones = { dark: '#3a2618', mid: '#7a5434', light: '#b58a5c' };
const slate: Tones = { dark: '#15121a', mid: '#3a3340', light: '#7c7082' };
export const fire: Paint = { dark: '#c4480f', mid: '#ff9a2e', light: '#ffe2a0', glow: true };
export const lamp: Paint = { dark: '#1c8fae', mid: '#35d3f2', light: '#a6f3ff', glow: true };

/**
 * A box on the ground, centred on x and z. Sections in `more` go before its own, so to keep the
 * order from the top they have to lie above `h`.
 */
export const block = (paint: Paint, x: number, z: number, w: number, d: number, h: number, ...more: Section[]) =>
  loft(paint, ...more, [h, w, d, x, z], [0, w, d, x, z]);

/** The stops of the story in their order, from the first; others after the last begin anew. */
const stops = [
  ...(['docks', 'tower', 'wreck'] as const),
  ...(['docks', 'bunkers', 'barge', 'archive', 'gate', 'tower'] as const),
  ...(['chimney', 'bunkers', 'furnace', 'chimney', 'market', 'furnace'] as const),
  ...(['gate', 'greenhouse', 'tree', 'market', 'pond', 'wreck', 'statue'] as const),
  ...(['docks', 'archive', 'highrise', 'bunkers', 'tower', 'market', 'gate', 'highrise'] as const),
];
/**
 * The list has 30 stops, so 10001 is the first docks, 10003 the wreck, and 10031 the docks again.
 * Lower numbers get the first stop too.
 */
const firstStop = 10_001;
/**
 * Taken from the list itself, which is why the names there are `as const`: a new name in it
 * demands a builder in `landmarks`.
 */
type Landmark = (typeof stops)[number];

/** What a town is known for. `glow` tells how its lights look: nobody lights them before the player comes. */
export const landmark = (number: number, glow: (paint: Paint) => Paint): Solid[][] =>
  landmarks[stops[Math.max(0, number - firstStop) % stops.length]](glow);

const landmarks: Record<Landmark, (glow: (paint: Paint) => Paint) => Solid[][]> = {
  furnace: (glow) => [
    loft(stone, [62, 46, 46, 0, 0, 12], [40, 84, 84, 0, 0, 22], [0, 92, 92, 0, 0, 24]),
    loft(glow(fire), [64, 34, 34, 0, 0, 9], [61, 38, 38, 0, 0, 10]),
    loft(glow(fire), [26, 30, 2, 0, 46], [8, 30, 2, 0, 46]),
    loft(roof, [96, 12, 12, -34, -20, 3], [0, 18, 18, -34, -20, 4]),
  ],
  // The middle one, at x = 0, is falsy and so gets the roof's colour. `concat` opens one level of
  // array, hence the brackets around the last loft: without them its solids would be added one by
  // one instead of as a group.
  bunkers: (glow) =>
    [-34, 0, 34]
      .map((x) => loft(x ? stone : roof, [34, 16, 40, x, 0], [22, 28, 60, x, 0], [0, 30, 64, x, 0]))
      .concat([loft(glow(fire), [14, 12, 2, 0, 33], [2, 12, 2, 0, 33])]),
  // Heights are 110, 132 and 154. Each fire spans from 1 below its chimney's top to 3 above and is
  // a little wider there, so it shows as a glowing rim.
  chimney: (glow) =>
    [-26, 2, 30]
      .flatMap((x, i) => [
        loft(i === 1 ? roof : stone, [110 + i * 22, 14, 14, x, i * 8 - 10, 4], [0, 28, 28, x, i * 8 - 10, 8]),
        loft(glow(fire), [113 + i * 22, 12, 12, x, i * 8 - 10, 3], [109 + i * 22, 15, 15, x, i * 8 - 10, 4]),
      ])
      .concat([loft(stone, [26, 90, 40, 0, 10], [0, 100, 50, 0, 10])]),
  docks: (glow) => [
    loft(stone, [16, 96, 60, 0, 0, 10], [0, 106, 70, 0, 0, 12]),
    ...[-26, 22].map((x) => loft(roof, [84, 8, 8, x, -6], [16, 14, 14, x, -6])),
    ...[-26, 22].map((x) => loft(roof, [88, 9, 62, x, 10], [80, 9, 62, x, 10])),
    loft(glow(lamp), [18, 70, 8, 0, 22], [16, 70, 8, 0, 22]),
  ],
  // The body is about 33 wide at height 84, so the ring of light, 44 wide, stands clear of it.
  tower: (glow) => [
    loft(
      stone,
      [130, 10, 10, 0, 0, 3],
      [90, 26, 26, 0, 0, 8],
      [78, 40, 40, 0, 0, 12],
      [70, 24, 24, 0, 0, 7],
      [0, 44, 44, 0, 0, 13],
    ),
    loft(glow(lamp), [84, 44, 44, 0, 0, 13], [81, 44, 44, 0, 0, 13]),
  ],

  gate: (glow) => [
    block(stone, -36, 0, 20, 34, 78),
    block(stone, 36, 0, 20, 34, 78),
    loft(roof, [98, 92, 22], [78, 104, 40]),
    loft(glow(lamp), [74, 46, 3, 0, 12], [70, 46, 3, 0, 12]),
  ],
  // The hall's front is at z = -6 + 23 = 17, and the light, 2 deep around 18, lies right on it,
  // behind the columns at 30. Other windows follow the same rule: front plus 1.
  archive: (glow) => [
    loft(stone, [14, 108, 74], [0, 118, 84]),
    ...[-40, -20, 0, 20, 40].map((x) => block(stone, x, 30, 9, 9, 52)),
    block(stone, 0, -6, 92, 46, 52),
    loft(roof, [78, 60, 8], [54, 108, 74]),
    loft(glow(lamp), [40, 62, 2, 0, 18], [22, 62, 2, 0, 18]),
  ],
  barge: (glow) => [
    loft(stone, [26, 118, 44, 0, 0, 16], [0, 92, 30, 0, 0, 14]),
    block(roof, -26, 0, 40, 28, 48),
    loft(glow(lamp), [40, 30, 2, -26, 15], [32, 30, 2, -26, 15]),
    loft(stone, [92, 5, 5, 30, 0], [24, 9, 9, 30, 0]),
    loft(glow(fire), [100, 12, 12, 30, 0, 4], [90, 12, 12, 30, 0, 4]),
  ],
  wreck: (glow) => [
    loft(stone, [58, 14, 30, -44, 0], [0, 60, 52, -18, 0]),
    loft(slate, [84, 8, 18, 30, -8], [0, 44, 34, 14, -4]),
    loft(roof, [40, 8, 8, 52, 18], [0, 26, 22, 40, 16]),
    loft(glow(fire), [14, 12, 3, -14, 27], [4, 12, 3, -14, 27]),
  ],
  // The stalls step forward by 6 each, and roofs and lights have to use the same step to stay with
  // them.
  market: (glow) => [
    ...[-38, 0, 38].map((x, i) => block(stone, x, i * 6 - 6, 28, 30, 26)),
    ...[-38, 0, 38].map((x, i) => loft(i === 1 ? leaf : roof, [50, 6, 6, x, i * 6 - 6], [26, 42, 44, x, i * 6 - 6])),
    ...[-38, 0, 38].map((x, i) => loft(glow(fire), [18, 16, 2, x, i * 6 + 10], [6, 16, 2, x, i * 6 + 10])),
  ],
  greenhouse: (glow) => [
    loft(stone, [10, 112, 72, 0, 0, 12], [0, 118, 78, 0, 0, 12]),
    loft(leaf, [66, 40, 24, 0, 0, 9], [48, 82, 50, 0, 0, 15], [10, 100, 62, 0, 0, 16]),
    loft(glow(lamp), [70, 44, 5, 0, 0], [65, 44, 5, 0, 0]),
    loft(glow(fire), [26, 20, 2, 0, 31], [10, 20, 2, 0, 31]),
  ],
  // Both halves of the crown share the section at 88; change it in one and a ledge appears.
  tree: (glow) => [
    loft(wood, [72, 18, 18, 0, 0, 5], [14, 26, 26, 0, 0, 7], [0, 48, 48, 0, 0, 14]),
    loft(leaf, [88, 92, 80, 0, 0, 26], [58, 62, 52, 0, 0, 17]),
    loft(leaf, [126, 30, 28, 0, 0, 9], [88, 92, 80, 0, 0, 26]),
    loft(glow(fire), [52, 6, 6, 26, 26], [44, 6, 6, 26, 26]),
  ],
  // The water starts at the rim's height of 8 and is 18 narrower, which leaves a border of 9 on
  // either side.
  pond: (glow) => [
    loft(stone, [8, 118, 92, 0, 0, 30], [0, 124, 98, 0, 0, 32]),
    loft(glow(lamp), [10, 100, 74, 0, 0, 25], [8, 100, 74, 0, 0, 25]),
    loft(stone, [62, 6, 20, 10, -6], [34, 14, 18, 4, -4], [10, 30, 24, 0, 0]),
    loft(stone, [66, 46, 8, 12, -8], [56, 12, 10, 10, -6]),
  ],
  statue: (glow) => [
    loft(stone, [20, 56, 56, 0, 0, 14], [0, 70, 70, 0, 0, 17]),
    loft(wood, [58, 26, 18], [20, 18, 14]),
    loft(leaf, [96, 40, 22, 0, 0, 5], [58, 24, 17, 0, 0, 5]),
    loft(wood, [118, 16, 16, 0, 0, 5], [98, 18, 18, 0, 0, 5]),
    loft(glow(fire), [82, 10, 2, 0, 12], [70, 10, 2, 0, 12]),
  ],
  // The fronts lie at 25, 25 and 27, hence lights at 26, 26 and 28. Moving or deepening a block
  // means moving its windows, or they sink into the wall or float before it.
  highrise: (glow) => [
    block(slate, 0, 0, 50, 50, 118),
    block(slate, -40, 10, 32, 34, 62),
    block(slate, 40, 8, 30, 34, 80),
    loft(roof, [134, 22, 22], [118, 54, 54]),
    ...[24, 46, 68, 90].map((y) => loft(glow(fire), [y + 7, 38, 2, 0, 26], [y, 38, 2, 0, 26])),
    loft(glow(fire), [60, 18, 2, 40, 26], [54, 18, 2, 40, 26]),
    loft(glow(fire), [44, 18, 2, -40, 28], [38, 18, 2, -40, 28]),
  ],
};
