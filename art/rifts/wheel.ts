/*
 * Builds a Ferris wheel on the rock in the condition that the day's state asks for. Rim, spokes
 * and cabins are made about 0, 0 from place numbers, and moved to the hub only when they are done.
 * Stand, booth and queue are given in the measure of the rock. Scenes differ in which places they
 * hand to ring and in what they hang on or take away.
 */
import type { Vec3 } from '../../src/engine/space/ModelData';
import { type Tones, tones } from '../draw/palette';
import { block, crew, fire, glowLamp } from '../solids/furniture';
import { loft, move, type Paint, type Solid, turn } from '../solids/solid';
import type { Day } from './days';
import { bar, boards, moss, rock, snow, violet } from './site';

/** A Ferris wheel from which nobody has come back, and on the eighth day it leaves, too. */

const places = Array.from({ length: 10 }, (_, place) => place);
const radius = 73;
const hub: Vec3 = [0, 146, 0];
const ground = -14;
const paints: Tones[] = [tones(8, 66, 52), tones(44, 84, 54), tones(186, 54, 44)];

/** Where a cabin hangs on a wheel about 0, 0: the first one at its foot, left of the middle. */
function onRim(place: number, far = radius): Vec3 {
  // The half step keeps the foot between two places: place 0 is at 18 degrees, about 22.6, -69.4,
  // and place 9 mirrors it. Numbers rise on the side of positive x, with place 2 at 73, 0. Place
  // 10 falls on place 0 again, which closes the rim.
  const angle = ((place + 0.5) / places.length) * Math.PI * 2;
  return [Math.sin(angle) * far, -Math.cos(angle) * far, 0];
}

/**
 * What build returns must hang from 0 downwards, as 0 becomes the point on the rim. It is only
 * moved, so cabins stay upright all the way round.
 */
const atCabins = (of: readonly number[], build: (place: number) => Solid[]): Solid[] =>
  of.flatMap((place) => move(build(place), onRim(place)));

const cabin = (place: number, { lamps, stone }: Day): Solid[] => {
  const paint = paints[place % paints.length];
  const glass: Paint = lamps ? glowLamp : { dark: stone.mid, mid: stone.light, light: stone.light };
  return [
    ...loft(paint, [-3, 6, 6, 0, 0, 2], [-10, 23, 20, 0, 0, 6]),
    ...block(glass, 0, -19, 0, 16, 9, 14, 4),
    ...loft(paint, [-19, 20, 18, 0, 0, 5], [-29, 15, 14, 0, 0, 4]),
  ];
};

/** Pieces of the rim with their spokes, and the cabins that hang on it. */
const ring = (day: Day, rim: readonly number[], cabins: readonly number[]): Solid[] => [
  ...rim.flatMap((place) => bar(day.stone, onRim(place), onRim(place + 1), 7)),
  ...rim.flatMap((place) => bar(day.stone, onRim(place, 6), onRim(place), 4.5, 3)),
  ...atCabins(cabins, (place) => cabin(place, day)),
];

/**
 * Made upright and laid along z by the turn, from -24 to 31, so that it sticks out of both sides
 * of the stand at -20 and 20.
 */
const axle = turn(loft(paints[0], [31, 18, 18, 0, 0, 5.3], [-24, 18, 18, 0, 0, 5.3]), [90, 0, 0]);

const stand = ({ stone }: Day): Solid[] => [
  ...[-20, 20].flatMap((z) =>
    [-1, 1].flatMap((side) => bar(stone, [side * 48, ground, z * 1.5], [side * 3, hub[1] + 4, z], 12, 8)),
  ),
  ...move(axle, hub),
];

/** Tickets are sold from the day before on, and fewer and fewer wait for theirs. */
const booth = (waiting: number): Solid[] => [
  ...block(paints[2], -16, ground, 36, 24, 25, 18, 3),
  ...block(glowLamp, -16, ground + 11, 45, 14, 9, 2),
  ...loft(paints[1], [ground + 36, 8, 6, -16, 36], [ground + 25, 31, 27, -16, 36, 3]),
  ...places.slice(0, waiting).flatMap((i) => crew(5 + i * 11.5, 42 - i * 4, i + 1, -60, ground)),
];

const whole = (day: Day): Solid[] => [...stand(day), ...move(ring(day, places, places), hub)];

/** What the day has made of it. */
const states: Record<Day['state'], (day: Day) => Solid[]> = {
  bare: () => booth(4),
  begun: (day) => [...stand(day), ...move(ring(day, [8, 9, 0, 1], []), hub), ...booth(3)],
  // Rim piece 3 is missing with its spoke, and a board takes its place. It is turned about
  // onRim(3), so that end stays on the rim while the other one misses place 4.
  built: (day) => [
    ...stand(day),
    ...move(ring(day, [0, 1, 2, 4, 5, 6, 7, 8, 9], [0, 1, 2, 7, 8, 9]), hub),
    ...move(turn(bar(boards, onRim(3), onRim(4), 7), [0, 0, -14], onRim(3)), hub),
    ...booth(3),
  ],
  whole: (day) => [...whole(day), ...booth(day.lamps ? 1 : 3)],
  snow: (day) => [
    ...whole(day),
    ...move(
      atCabins(places, () => block(snow, 0, -7, 0, 20, 6, 18, 5)),
      hub,
    ),
    ...block(snow, 0, ground, 0, 112, 4, 82, 26),
    ...booth(2),
  ],
  // The fires are 14 in front of the cabins' middle, so the cabins do not hide them.
  burning: (day) => [
    ...whole(day),
    ...move(
      atCabins([1, 3, 4, 6, 9], (place) =>
        loft(fire, [16 + ((place * 17) % 18), 3, 3, 4, 14], [-10, 16, 12, 0, 14, 4], [-28, 12, 10, 0, 14, 3]),
      ),
      hub,
    ),
    ...booth(0),
  ],
  // The ring lies at a point of its own instead of the hub, so the stand keeps only its axle.
  // Piece 5 is gone.
  ruin: (day) => [
    ...stand(day),
    ...move(turn(ring(day, [0, 1, 2, 3, 4, 6, 7, 8, 9], [3, 6, 8]), [-24, 20, 50]), [36, 56, 74]),
  ],
  green: (day) => [
    ...whole(day),
    ...move(
      atCabins(places, (place) => [
        ...loft(moss, [0, 12, 10, 0, 0, 4], [-7, 25, 22, 0, 0, 7]),
        ...(place % 3 ? [] : loft(moss, [-4, 9, 9, -7, 8, 3], [-44, 3, 3, -9, 10])),
      ]),
      hub,
    ),
    ...loft(moss, [96, 8, 10, -17, 24, 3], [40, 19, 16, -32, 28, 5], [ground, 34, 28, -46, 32, 9]),
    ...[24, 48].flatMap((x, i) => block(moss, x, ground, 20 - i * 30, 34, 9 + i * 4, 26, 8)),
    ...booth(0),
  ],
  lost: (day) => [
    ...[[0, 1], [3, 4], [6, 7], [8]].flatMap((rim, i) => {
      // Each piece drifts away from the hub towards the place after its first one, by 14, 18, 22
      // and 26. It is turned before it is moved, so it tilts about the old centre of the wheel.
      const [x, y] = onRim(rim[0] + 1, 14 + i * 4);
      return move(turn(ring(day, rim, []), [0, 20 - i * 14, i * 6 - 8]), [x, hub[1] + y, 0]);
    }),
    ...places.slice(0, 6).flatMap((place) => {
      const adrift = turn(cabin(place, day), [0, 0, place * 9 - 22]);
      // The remainder scatters the cabins sideways, the same way each time: -62, -9, 44, -33, 20,
      // -57, each 38 higher than the last.
      return move(adrift, [((place * 53) % 130) - 62, 70 + place * 38, 30]);
    }),
    ...move(loft(violet, [34, 3, 3], [0, 26, 20, 0, 0, 7], [-40, 3, 3]), hub),
    ...booth(0),
  ],
};

export const wheel = (day: Day): Solid[] => [...rock(day), ...states[day.state](day)];
