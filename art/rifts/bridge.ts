/*
 * Builds the solids of a bridge for a given day, and the ropes that go with it. The day's state
 * picks a builder from a table, and the builders put together the same few parts, whole, shortened
 * or tilted. Lamps are added afterwards, whatever the state. Solids count height upwards from the
 * deck at 0, but the ropes are a flat path whose heights count downwards, so a change to the pylon
 * or the deck has to be carried over to the ropes by hand.
 */
import { tones } from '../draw/palette';
import { randomRow } from '../draw/random';
import { block, fire, glowLamp } from '../solids/furniture';
import { loft, type Paint, type Solid, turn } from '../solids/solid';
import type { Day } from './days';
import { boards, moss, snow, violet } from './site';

/** One bridge on ten Tuesdays. The foot of its gate stands at 0, 0. */

const flag = tones(8, 72, 50);
/**
 * The length of one half of the deck, from the gate to its outer end; the two halves are centred
 * at -95 and 95.
 */
const span = 190;

/**
 * The deck's upper side lies at -drop, so a negative drop lifts it: -64 puts it at 64. The tilt
 * turns the piece about the middle of that upper side, so it stays where x and drop put it.
 */
const deck = (paint: Paint, x: number, wide: number, tilt = 0, drop = 0): Solid[] =>
  turn(
    [
      ...block(paint, x, -14 - drop, 0, wide, 14, 74),
      ...block(paint, x, -24 - drop, 0, wide, 10, 44),
      ...[-1, 1].flatMap((side) => block(paint, x, -drop, side * 34, wide, 7, 5)),
    ],
    [0, 0, tilt],
    [x, -drop, 0],
  );

/**
 * It begins at -20 while the pylon's legs reach down to -22, so no gap opens between them.
 */
const pier = (paint: Paint): Solid[] =>
  loft(paint, [-20, 116, 40, 0, 0, 10], [-44, 96, 40, 0, 0, 10], [-150, 78, 46, 0, 0, 12]);

/** Two legs that lean together over a gate, wide enough to be told from afar. */
const pylon = (paint: Paint, high = 1): Solid[] => [
  ...[-1, 1].flatMap((side) =>
    loft(
      paint,
      [206 * high, 13, 15, side * 8 * (2.6 - high * 1.6), 0, 3],
      [104 * Math.min(1, high * 1.4), 16, 18, side * 27, 0, 4],
      [0, 20, 24, side * 46, 0, 5],
      [-22, 22, 26, side * 44, 0, 5],
    ),
  ),
  ...(high === 1
    ? [
        ...block(paint, 0, 98, 0, 58, 11, 14, 2),
        ...loft(paint, [236, 3, 3], [200, 26, 17, 0, 0, 3], [186, 30, 17, 0, 0, 3]),
      ]
    : []),
  ...pier(paint),
];

/**
 * The thin piece hangs from the long one: it starts at 96 and is 64 high, which ends at 160, where
 * the long one begins.
 */
const crane = (x: number): Solid[] => [
  ...block(boards, x + 6, 14, -20, 8, 150, 8),
  ...block(boards, x - 18, 160, -20, 130, 7, 7),
  ...block(boards, x - 70, 96, -20, 3, 64, 3),
];

const poles: Solid[] = [60, 96].flatMap((x) => [
  ...block(boards, x, -110, 24, 5, 130, 5),
  ...block(boards, x, -110, -24, 5, 130, 5),
]);

/**
 * The days of snow, fire and green lay their own things over this, so a change here shows in them
 * too.
 */
const wholeBridge = ({ stone }: Day): Solid[] => [
  ...pylon(stone),
  ...deck(stone, -span / 2, span),
  ...deck(stone, span / 2, span),
];

/** What the day has made of it. */
const states: Record<Day['state'], (day: Day) => Solid[]> = {
  bare: () => [
    ...[-70, 0, 70].flatMap((x) => [...block(boards, x, -150, 0, 5, 186, 5), ...block(flag, x + 15, 18, 0, 26, 16, 2)]),
    ...loft(boards, [-66, 84, 40, 6, 30, 8], [-78, 64, 30, 6, 30, 8]),
  ],
  // At half height the legs end at 103 and still stand 14.4 to either side of the middle. The
  // cross beam and the head are added only at a height of exactly 1.
  begun: ({ stone }) => [...pylon(stone, 0.5), ...deck(stone, -116, 110), ...crane(70), ...poles],
  // To the right there is only a piece 40 wide around x = 95, and this is why the ropes leave out
  // that side.
  built: ({ stone }) => [
    ...pylon(stone),
    ...deck(stone, -span / 2, span),
    ...deck(stone, span / 2, 40),
    ...block(boards, 78, -30, 0, 60, 4, 60),
    ...crane(78),
    ...poles,
  ],
  whole: wholeBridge,
  // The snow on the deck is 58 deep and fits between the kerbs, whose inner sides are 63 apart.
  // The last layer starts at 109, the top of the cross beam (98 + 11).
  snow: (day) => [
    ...wholeBridge(day),
    ...block(snow, 0, 1, 0, span * 2, 6, 58),
    ...block(snow, 0, 201, 0, 25, 6, 17, 3),
    ...block(snow, 0, 109, 0, 56, 5, 15, 2),
  ],
  // The remainder gives the flames uneven tops without random numbers: 30, 47, 34 and 51.
  burning: (day) => [
    ...wholeBridge(day),
    ...[-124, -40, 34, 122].flatMap((x, i) =>
      loft(fire, [30 + ((i * 17) % 30), 3, 3, x + 5, -28], [10, 14, 10, x, -28, 4], [0, 10, 9, x, -28, 3]),
    ),
  ],
  ruin: ({ stone }) => [
    ...pylon(stone, 0.66),
    ...deck(stone, -96, 118, -7, 6),
    ...deck(stone, 42, 84, 3),
    ...deck(stone, 128, 50, 24, 30),
    ...turn(block(stone, 66, -96, 30, 60, 14, 60), [20, 30, 34], [66, -90, 30]),
  ],
  green: (day) => [...wholeBridge(day), ...overgrown()],
  // These pieces are turned twice, first about their own middle in deck and then again here. No
  // pylon stands on this day, so it has no ropes either.
  lost: ({ stone }) => [
    ...turn(deck(stone, -70, 66, 14, -20), [0, 16, 0]),
    ...turn(deck(stone, 30, 54, -18, -64), [10, -20, 0]),
    ...turn(deck(stone, 96, 46, 30, 26), [0, 30, 8]),
    ...loft(violet, [230, 4, 4, 10], [90, 40, 24, 0, 0, 8], [-10, 30, 20, -8, 0, 7], [-150, 4, 4, -4]),
  ],
};

function overgrown(): Solid[] {
  // The row starts from a fixed number, and each cushion takes five values from it in turn. One
  // more call in between would change the cushions that follow.
  const random = randomRow(9);
  const cushions = Array.from({ length: 12 }, () => {
    const [x, z] = [random() * 260 - 130, random() * 50 - 20];
    return block(moss, x, 0, z, 12 + random() * 26, 5 + random() * 12, 14 + random() * 20, 5);
  });
  return [...cushions.flat(), ...loft(moss, [150, 12, 8, 18, 6, 3], [40, 26, 16, 38, 12, 5], [0, 34, 26, 44, 14, 7])];
}

/**
 * The lamps count on a deck at height 0 as far as 120 to both sides, and on the cross beam: the
 * one in the gate ends at 98, right below it. A day with lamps therefore needs a state that has
 * both.
 */
export const bridge = (day: Day): Solid[] => [
  ...states[day.state](day),
  ...(day.lamps
    ? [
        ...[-120, -60, 60, 120].flatMap((x) => [
          ...block(day.stone, x, 0, 34, 3, 34, 3),
          ...block(glowLamp, x, 34, 34, 9, 5, 7),
        ]),
        ...block(glowLamp, 0, 92, 8, 26, 6, 4),
      ]
    : []),
];

/** Ropes from the pylon's head to the deck, where there are both. */
export function cables({ state }: Day): string {
  // Only states whose pylon has its full height are listed; the ropes would end in the air
  // otherwise.
  if (!['built', 'whole', 'snow', 'burning', 'green'].includes(state)) return '';
  const pairs = [1, 2, 3, 4, 5].map((i) => {
    const head = -214 + i * 12;
    // The ends differ in height, 6 on the far left and -12 on the far right, because the shore
    // turns the solids but draws the ropes as they are.
    const right = state === 'built' ? '' : `M0 ${head}L${i * 38} ${-4 - i * 1.6}`;
    return `M0 ${head}L${-i * 38} ${-2 + i * 1.6}${right}`;
  });
  return pairs.join('');
}
