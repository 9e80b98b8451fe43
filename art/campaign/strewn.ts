/*
 * Turns the name of a thing, a place and a row of random numbers into coloured faces, listed in
 * the order they must be painted. The place is where the thing meets the ground, and y grows
 * downwards, so heights are subtracted. Sizes, colours and extras come from the random numbers, so
 * the same numbers in the same order give the same thing again. A changed order of draws changes
 * what is built, and whatever takes numbers from that row afterwards.
 */
import { mixColors } from '../draw/palette';

/** Small things on the land of a chapter. Each is a few flat faces, in the light from the upper left. */
export type Thing = 'mast' | 'crate' | 'vent' | 'tree' | 'bush' | 'house';

type Face = readonly [color: string, d: string];
type Random = () => number;

/**
 * Rounds to half units, which keeps the paths short: 3.3 becomes 3.5.
 */
const at = (value: number) => String(Math.round(value * 2) / 2);
const face = (color: string, ...points: [number, number][]): Face => [
  color,
  `M${points.map(([x, y]) => `${at(x)} ${at(y)}`).join('L')}Z`,
];
/**
 * Needs a random number below 1 and a list that isn't empty, otherwise the result is undefined.
 */
const pick = <T>(random: Random, list: readonly T[]): T => list[Math.floor(random() * list.length)];

/**
 * Reaches 1.5 times the width to the right but only once to the left, away from the light.
 */
const shadow = (x: number, y: number, wide: number): Face =>
  face('#070d15', [x - wide, y], [x, y - wide * 0.4], [x + wide * 1.5, y + 1], [x + wide * 0.3, y + wide * 0.5]);

/** A box seen from a corner, its roof in the light. */
function block(x: number, y: number, wide: number, tall: number, color: string): Face[] {
  // x, y is the near bottom corner. Both walls run back from it by w sideways and d upwards: a
  // width of 10 gives a box 20 across, with side corners 5.2 higher.
  const [w, d] = [wide, wide * 0.52];
  return [
    face(color, [x - w, y - d], [x, y], [x, y - tall], [x - w, y - d - tall]),
    face(mixColors(color, '#04070c', 0.45), [x + w, y - d], [x, y], [x, y - tall], [x + w, y - d - tall]),
    face(
      mixColors(color, '#e8f4ff', 0.24),
      [x, y - tall],
      [x - w, y - d - tall],
      [x, y - d * 2 - tall],
      [x + w, y - d - tall],
    ),
  ];
}

const woods = ['#2f6b45', '#3f7d4a', '#547f3c'];
const freight = ['#8a4f3a', '#4f6a8a', '#8a7a4a', '#5f4f86'];
const walls = ['#2a2630', '#332c36', '#241f2a'];

const things: Record<Thing, (x: number, y: number, random: Random) => Face[]> = {
  mast: (x, y, random) => {
    const tall = 20 + random() * 16;
    return [
      shadow(x, y, 6),
      face('#5f8299', [x - 2.5, y], [x + 2.5, y], [x + 0.8, y - tall], [x - 0.8, y - tall]),
      face('#9fc4d8', [x - 8, y - tall + 3], [x + 2, y - tall - 5], [x + 1, y - tall + 5]),
      face('#ff7a4a', [x - 1.5, y - tall - 3], [x + 1.5, y - tall - 3], [x, y - tall - 7]),
    ];
  },
  crate: (x, y, random) => {
    // The second crate starts 0.8 of the width higher, which is just the height of the first, and
    // is listed later so that it covers the roof below.
    const [wide, color] = [8 + random() * 5, pick(random, freight)];
    const second = random() < 0.3 ? block(x, y - wide * 0.8, wide, wide * 0.8, pick(random, freight)) : [];
    return [shadow(x, y, wide), ...block(x, y, wide, wide * 0.8, color), ...second];
  },
  vent: (x, y, random) => {
    const [wide, tall] = [11 + random() * 9, 12 + random() * 12];
    return [
      shadow(x, y, wide),
      face('#2a4152', [x - wide, y], [x - wide * 0.3, y - tall], [x + wide * 0.1, y - tall * 0.9], [x, y + 3]),
      face('#15242f', [x, y + 3], [x + wide * 0.1, y - tall * 0.9], [x + wide * 0.4, y - tall], [x + wide, y]),
      face('#ff8a34', [x - wide * 0.3, y - tall], [x + 1, y - tall - 3], [x + wide * 0.4, y - tall], [x, y - tall + 3]),
    ];
  },
  tree: (x, y, random) => {
    const [wide, tall, color] = [10 + random() * 7, 30 + random() * 18, pick(random, woods)];
    // One storey of branches, a lit left half and a dark right half that meet at x. With tall at
    // 40 the lower one spans 3 to 25 above the ground and the upper one 13.6 to 35.6, so they
    // overlap and no trunk shows.
    const tier = (up: number, share: number): Face[] => [
      face(mixColors(color, '#dff2b0', 0.2), [x - wide * share, y - up], [x, y - up + 3], [x, y - up - tall * 0.55]),
      face(mixColors(color, '#06130f', 0.42), [x + wide * share, y - up], [x, y - up + 3], [x, y - up - tall * 0.55]),
    ];
    return [shadow(x, y, wide), ...tier(3, 1), ...tier(tall * 0.34, 0.76)];
  },
  bush: (x, y, random) => {
    const wide = 7 + random() * 5;
    const fruit = random() < 0.5 ? '#e2573a' : '#e8c85a';
    return [
      face('#4b8a4a', [x - wide, y], [x - wide * 0.5, y - wide], [x + wide * 0.4, y - wide * 1.1], [x, y + 2]),
      face('#2a5a38', [x, y + 2], [x + wide * 0.4, y - wide * 1.1], [x + wide, y]),
      face(fruit, [x - 2, y - wide * 0.5], [x, y - wide * 0.5 - 2], [x + 2, y - wide * 0.5], [x, y - wide * 0.5 + 2]),
    ];
  },
  house: (x, y, random) => {
    // Squaring keeps most houses low: a draw of 0.5 adds 11.5 and makes 27.5, while the tallest
    // stay just under 62.
    const [wide, tall] = [10 + random() * 7, 16 + random() ** 2 * 46];
    const windows: Face[] = [];
    // Rows start 7 up and stop 3 below the top of the wall: a height of 27.5 gets rows at 7 and
    // 17.
    for (let up = 7; up < tall - 3; up += 10)
      for (const side of [-0.72, -0.34, 0.3, 0.68]) {
        if (random() < 0.62) continue;
        // The same 0.52 as in block, so a row climbs along with the foot of its wall. At side
        // -0.72 and width 10 the window sits 7.2 to the left and 3.7 higher.
        const [wx, wy] = [x + side * wide, y - Math.abs(side) * wide * 0.52 - up];
        const slant = side < 0 ? 1 : -1;
        windows.push(
          face(
            side < 0 ? '#ffc46a' : '#c9742e',
            [wx - 1.6, wy],
            [wx + 1.6, wy + slant],
            [wx + 1.6, wy - 3],
            [wx - 1.6, wy - 4],
          ),
        );
      }
    return [shadow(x, y, wide * 1.1), ...block(x, y, wide, tall, pick(random, walls)), ...windows];
  },
};

/** The faces of one thing that stands at a place, the lowest first. */
export const thingAt = (thing: Thing, x: number, y: number, random: Random): Face[] => things[thing](x, y, random);
