/*
 * Builds the solids of a bronze captain on his rock, with one scene for each state a day can have.
 * A scene gives a pose as points in the captain's own space, captain joins them with beams, and on
 * enlarges the figure and lifts it onto whatever it stands on. Things he holds or wears go through
 * on with him, while plinth, ladder and what lies on the ground are given in the measure of the
 * rock, whose top is at -14.
 */
import type { Vec3 } from '../../src/engine/space/ModelData';
import { armour, mixColors, type Tones, tones } from '../draw/palette';
import { block, crew, fire, glowLamp, steel } from '../solids/furniture';
import { grow, loft, move, type Paint, type Solid, turn } from '../solids/solid';
import type { Day } from './days';
import { bar, between, boards, moss, rock, snow, violet } from './site';

/** A captain in bronze who has never moved, as everybody says. No two days have seen him the same way. */

type Limb = [joint: Vec3, end: Vec3];

/** His feet stand about 0, 0. Of arms and legs the first is the one on the left of the picture. */
interface Pose {
  hips: Vec3;
  /**
   * Keep it about 48 from the hips: the coat is leaned towards it but not stretched.
   */
  neck: Vec3;
  /**
   * Elbow and hand are points in the captain's space, not offsets from the shoulder, so a moved
   * neck needs moved arms.
   */
  arms: [Limb, Limb];
  legs?: [Limb, Limb];
  /** How he turns his head; none where he has it elsewhere. */
  head?: Vec3 | null;
  /**
   * Leaves out the cap, which the scenes that set this draw in another place.
   */
  isBare?: true;
}

const metal = tones(32, 58, 44, 20);

/** Bronze in the light of the day. */
const bronzeOn = ({ stone }: Day): Tones => ({
  dark: mixColors(metal.dark, stone.dark, 0.4),
  mid: mixColors(metal.mid, stone.mid, 0.25),
  light: mixColors(metal.light, stone.light, 0.35),
});

/**
 * Made where it sits on a head that goes from 0 to 24, so both can be turned as one. Laid down by
 * itself, it needs its height of about 20 taken off again.
 */
const cap = (paint: Paint): Solid[] => [
  ...loft(paint, [32, 30, 27, 0, -1, 8], [25, 33, 30, 0, 0, 8], [20, 24, 23, 0, 0, 6]),
  ...block(paint, 0, 18.5, 11, 21, 3, 11, 4),
];

const headOf = (paint: Paint): Solid[] => [
  ...loft(paint, [24, 19, 19, 0, 0, 5], [12, 22, 21, 0, 0, 6], [0, 14, 14, 0, 1, 4]),
  ...block(paint, 0, 9, 11, 5, 6, 5),
  ...loft(paint, [8, 17, 6, 0, 9, 2], [-5, 8, 5, 0, 9, 2]),
];

/** From the hips at 0 to the neck at 48. */
const coat = (paint: Paint, length: number): Solid[] => [
  ...loft(paint, [51, 16, 14, 0, 0, 4], [42, 48, 23, 0, 0, 7], [6, 29, 20, 0, 0, 5], [-length, 43, 30, 0, 0, 7]),
  ...[12, 21, 30].flatMap((y) => block(paint, 0, y, 11, 5, 4, 4)),
];

function captain(paint: Paint, { hips, neck, arms, legs, head = [0, 0, 0], isBare }: Pose): Solid[] {
  const [x, y, z] = neck;
  // Without legs, or with the first knee less than 8 below the hips, the coat ends 10 below the
  // hips instead of 30. Standing has its knee at 30 under hips at 58, and 30 is not above 50, so
  // the coat stays long; seated has 12 against 4. The second knee is not asked, so one raised leg
  // there changes nothing.
  const isSeated = !legs || legs[0][0][1] > hips[1] - 8;
  return [
    ...between(coat(paint, isSeated ? 10 : 30), hips, neck),
    ...(head ? move(turn([...headOf(paint), ...(isBare ? [] : cap(paint))], head), [x, y + 2, z]) : []),
    ...arms.flatMap(([elbow, hand], i) => [
      ...bar(paint, [x + (i ? 22 : -22), y - 9, z], elbow, 14, 12, 0.25),
      ...bar(paint, elbow, hand, 13, 9, 0.25),
      ...block(paint, hand[0], hand[1] - 5, hand[2], 10, 10, 10, 3),
    ]),
    ...(legs ?? []).flatMap(([knee, foot], i) => [
      ...bar(paint, [hips[0] + (i ? 9 : -9), hips[1], hips[2]], knee, 17, 14, 0.25),
      ...bar(paint, knee, foot, 14, 12, 0.25),
      ...block(paint, foot[0], foot[1] - 2, foot[2] + 4, 14, 9, 24, 4),
    ]),
  ];
}

const limb = (joint: Vec3, end: Vec3): Limb => [joint, end];
/**
 * The ankles are at 2 because a foot block starts 2 lower, which puts the soles at 0.
 */
const standing: Pose['legs'] = [limb([-11, 30, 4], [-13, 2, 0]), limb([12, 30, 6], [16, 2, 6])];
/** On the edge of his plinth. */
const seated: Pose['legs'] = [limb([-12, 12, 32], [-13, -20, 32]), limb([13, 12, 32], [15, -20, 34])];

const size = 1.14;
const top = 54;
/**
 * Grows about 0 first and lifts afterwards, so soles at 0 stay on the surface. A point at height y
 * ends at high + 1.14 y: a neck at 106 on the plinth of 54 comes to about 175.
 */
const on = (high: number, solids: Solid[]) => move(grow(solids, [size, size, size]), [0, high, 0]);

const plinth = ({ stone }: Day, high = top): Solid[] => [
  ...block(stone, 0, high - 8, 0, 68, 8, 58, 3),
  ...block(stone, 0, 0, 0, 56, high - 8, 48, 3),
  ...block(stone, 0, -14, 0, 76, 14, 64, 4),
];
/** What he was made of, and has always been in. */
const raw = ({ stone }: Day, high: number) => loft(stone, [high, 62, 46, 4, 0, 12], [-14, 78, 60, 0, 0, 9]);

/**
 * The rungs follow the lean of the rails, which go 14 to the left over a height of 90, and so
 * about 2.2 for each step of 14.
 */
const ladder: Solid[] = [
  ...[-1, 1].flatMap((side) => bar(boards, [44 + side * 8, -14, 34], [30 + side * 8, 76, 26], 3)),
  ...[0, 1, 2, 3, 4, 5].flatMap((rung) => block(boards, 42 - rung * 2.2, rung * 14 - 3, 33, 15, 3, 2)),
];

/**
 * Placed in the captain's own measure, near his hands in burning, since it passes through on
 * together with him.
 */
const bucket = move(turn(loft(steel, [9, 22, 22, 0, 0, 6], [-11, 15, 15, 0, 0, 4]), [20, 0, -50]), [66, 94, 28]);

/**
 * The remainder makes uneven heights that are the same in every drawing: the first four flames
 * rise 30, 47, 42 and 37 above their foot.
 */
const flames = (places: [x: number, y: number, z: number][]): Solid[] =>
  places.flatMap(([x, y, z], i) =>
    loft(fire, [y + 30 + ((i * 17) % 22), 3, 3, x + 4, z], [y + 9, 15, 12, x, z, 4], [y, 11, 10, x, z, 3]),
  );

/** What the day has seen of him. */
const states: Record<Day['state'], (day: Day, bronze: Tones) => Solid[]> = {
  // The arm starts at 92, inside the rock that ends at 96, so that it seems to come out of it.
  // Nothing here goes through on.
  bare: (day, bronze) => [
    ...raw(day, 96),
    ...bar(bronze, [8, 92, 0], [16, 122, 4], 14, 11, 0.25),
    ...block(bronze, 17, 121, 4, 17, 13, 13, 3),
    ...block(bronze, 12, 132, 6, 5, 12, 6, 1),
    ...ladder,
    ...crew(-52, 30, 2, 50, -14),
  ],
  // He has no legs yet: his hips are 2 above the rock and the short coat reaches down into it,
  // which hides its lower edge. Both heights of 76 must agree.
  begun: (day, bronze) => [
    ...raw(day, 76),
    ...on(
      76,
      captain(bronze, {
        hips: [2, 2, 0],
        neck: [6, 50, 4],
        head: [0, 24, -6],
        arms: [limb([-40, 28, 6], [-22, 5, 14]), limb([46, 28, 6], [28, 5, 14])],
      }),
    ),
    ...ladder,
  ],
  // The head is left out of the pose and set down apart at 110, above the hand at 102, whose block
  // ends at 107. It is still inside on, so it grows with him.
  built: (day, bronze) => [
    ...plinth(day),
    ...on(top, [
      ...captain(bronze, {
        hips: [0, 58, 0],
        neck: [0, 106, 0],
        legs: standing,
        head: null,
        arms: [limb([-36, 76, 4], [-20, 60, 14]), limb([40, 78, 10], [42, 102, 26])],
      }),
      ...move(turn([...headOf(bronze), ...cap(bronze)], [0, -40, 0]), [42, 110, 28]),
    ]),
    ...ladder,
  ],
  whole: (day, bronze) => [
    ...plinth(day),
    ...on(
      top,
      captain(
        bronze,
        day.lamps
          ? {
              hips: [0, 58, 0],
              neck: [-3, 106, 0],
              head: [0, -14, 8],
              legs: [limb([-10, 30, 4], [-8, 2, 0]), limb([28, 50, 22], [22, 24, 8])],
              arms: [limb([-44, 108, 4], [-52, 136, 8]), limb([38, 110, 4], [46, 138, 8])],
            }
          : {
              hips: [0, 58, 0],
              neck: [0, 106, 0],
              head: [0, 30, 0],
              legs: standing,
              arms: [limb([-40, 80, 2], [-18, 64, 14]), limb([42, 110, 8], [66, 126, 14])],
            },
      ),
    ),
  ],
  // The cap sits on the snowman instead. Its crown starts at 20, which becomes 16 when shrunk and
  // 30 after the move, just under the top of the snow head at 32.
  snow: (day, bronze) => [
    ...plinth(day),
    ...on(top, [
      ...captain(bronze, {
        hips: [0, 58, 0],
        neck: [0, 104, 4],
        legs: standing,
        head: [10, 30, 0],
        isBare: true,
        arms: [limb([-30, 74, 14], [8, 76, 22]), limb([30, 70, 14], [-8, 86, 20])],
      }),
      ...loft(snow, [134, 12, 12, 0, 4, 4], [128, 21, 20, 0, 4, 6]),
      ...[-18, 18].flatMap((x) => block(snow, x, 97, 2, 15, 4, 16, 5)),
    ]),
    ...block(snow, 0, top, 0, 66, 4, 56, 6),
    ...block(snow, 0, -14, 0, 112, 5, 84, 26),
    // It was colder without a cap.
    ...loft(snow, [16, 18, 18, 50, 36, 5], [4, 32, 30, 50, 36, 9], [-12, 24, 22, 50, 36, 7]),
    ...loft(snow, [32, 14, 14, 50, 36, 4], [23, 21, 20, 50, 36, 6], [14, 15, 14, 50, 36, 4]),
    ...move(grow(cap(bronze), [0.8, 0.8, 0.8]), [50, 14, 36]),
  ],
  burning: (day, bronze) => [
    ...plinth(day),
    ...on(top, [
      ...captain(bronze, {
        hips: [-4, 56, 0],
        neck: [10, 102, 4],
        head: [0, 40, -8],
        legs: [limb([-16, 32, -6], [-38, 16, -12]), limb([20, 36, 10], [22, 4, 8])],
        arms: [limb([4, 76, 24], [40, 88, 28]), limb([42, 84, 10], [56, 92, 18])],
      }),
      ...bucket,
    ]),
    ...flames([
      [-46, -14, 30],
      [44, -14, 34],
      [62, -20, 10],
      [-34, 0, 20],
    ]),
  ],
  // The plinth is broken down to 30, and on must be given the same height. The cap lies on the
  // rock: its crown starts at 20, and 34 less makes -14.
  ruin: (day, bronze) => [
    ...plinth(day, 30),
    ...on(
      30,
      captain(bronze, {
        hips: [0, 12, 6],
        neck: [0, 54, 18],
        head: [30, 0, 0],
        legs: seated,
        isBare: true,
        arms: [limb([-18, 22, 36], [-9, 52, 34]), limb([18, 22, 36], [9, 52, 34])],
      }),
    ),
    ...move(turn(cap(bronze), [0, 30, -10]), [-52, -34, 40]),
    ...turn(block(day.stone, 54, -16, 22, 34, 22, 30, 3), [10, 30, 24], [54, -10, 22]),
  ],
  // The line hangs from the tip of the rod: it reaches from 30 to 100 at the same 64 and 44 where
  // the bar ends. The fish begins at 32, so it overlaps the end of the line.
  green: (day, bronze) => [
    ...plinth(day),
    ...on(top, [
      ...captain(bronze, {
        hips: [0, 12, 6],
        neck: [-4, 60, 2],
        head: [0, 30, 0],
        legs: seated,
        arms: [limb([-24, 30, 22], [6, 30, 36]), limb([26, 30, 18], [18, 34, 38])],
      }),
      ...bar(boards, [8, 28, 40], [64, 100, 44], 3.6, 2),
      ...block(steel, 64, 30, 44, 1.4, 70, 1.4),
      ...loft(armour, [32, 4, 3, 64, 44], [20, 11, 5, 64, 44, 2], [8, 3, 3, 64, 44], [2, 11, 3, 64, 44]),
      ...loft(moss, [96, 20, 18, -4, 1, 6], [90, 31, 28, -4, 2, 8]),
      ...loft(moss, [57, 16, 18, -22, 2, 5], [46, 20, 22, -24, 2, 6], [26, 6, 8, -28, 4]),
    ]),
    ...loft(moss, [top + 3, 30, 40, -22, 10, 8], [top - 12, 34, 44, -22, 11, 8], [10, 10, 8, -28, 26, 3]),
    ...block(moss, 34, -14, 30, 40, 9, 24, 8),
  ],
  // He stands on his hands. The half turn makes heights negative, and the lift brings a point at
  // 150 to 50. His hand blocks end at 153, so they come to about 46.6, just above the slab that
  // ends at 46.
  lost: (day, bronze) => [
    ...on(
      50 + 150 * size,
      turn(
        captain(bronze, {
          hips: [0, 58, 0],
          neck: [0, 106, 0],
          legs: [limb([-20, 32, 4], [-34, 8, 0]), limb([14, 30, 6], [8, 0, 10])],
          arms: [limb([-34, 124, 2], [-20, 148, 4]), limb([34, 124, 2], [20, 148, 4])],
        }),
        [0, 0, 180],
      ),
    ),
    ...turn(block(day.stone, 0, 32, 0, 68, 14, 58, 3), [0, 14, -4], [0, 40, 0]),
    ...loft(violet, [30, 30, 24, 0, 0, 8], [12, 18, 14, 0, 0, 5], [-6, 3, 3]),
    ...turn(block(day.stone, -60, 10, 10, 26, 22, 26, 3), [20, 30, 20], [-60, 20, 10]),
    ...turn(block(day.stone, 62, 60, 10, 20, 18, 20, 3), [10, 20, -30], [62, 70, 10]),
  ],
};

/**
 * The lamps float above the raised hands of whole, hence the same size and top as in on. Whoever
 * moves those hands must move these places too.
 */
export const statue = (day: Day): Solid[] => [
  ...rock(day),
  ...states[day.state](day, bronzeOn(day)),
  ...(day.lamps ? [-54, 48].flatMap((x) => block(glowLamp, x * size, top + 144 * size, 9, 13, 17, 10, 3)) : []),
];
