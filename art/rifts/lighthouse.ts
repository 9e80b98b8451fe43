/*
 * Builds a lighthouse on its rock, as far as the day has brought it. The state gives a number of
 * tower rings, and that number alone also decides on the lantern room, the broken top, the
 * scaffold or a mere lamp on a post.
 */
import type { Tones } from '../draw/palette';
import { block, glowLamp } from '../solids/furniture';
import { loft, type Solid } from '../solids/solid';
import type { Day } from './days';
import { boards, rock } from './site';

const red: Tones = { dark: '#7a2a24', mid: '#c8503c', light: '#ff9a7a' };

/** How many rings of its tower stand. */
const rings: Record<Day['state'], number> = {
  bare: 0,
  begun: 2,
  built: 4,
  whole: 5,
  snow: 5,
  burning: 5,
  ruin: 3,
  green: 5,
  lost: 3,
};

export function lighthouse(day: Day): Solid[] {
  const count = rings[day.state];
  // The counts double as marks: giving another state 3 rings would also break its top.
  const [isDone, isBroken] = [count === 5, count === 3];
  // A ring ends as wide as the next one begins. The first goes from 46 to 41 at height 28, where
  // the second starts with 41.
  const wide = (ring: number) => 46 - ring * 5;
  const tower = Array.from({ length: count }, (_, i) =>
    loft(
      i % 2 ? red : day.stone,
      [28 + i * 42, wide(i + 1), wide(i + 1), 0, 0, 12],
      [-14 + i * 42, wide(i), wide(i), 0, 0, 13],
    ),
  );
  // With five rings this is 196, the height at which the lantern room is set.
  const top = -14 + count * 42;
  const isLit = day.lamps || day.state === 'burning';
  return [
    ...rock(day),
    ...tower.flat(),
    ...(isBroken ? loft(day.stone, [136, 8, 12, -10, 0, 2], [110, 30, 28, -2, 0, 8]) : []),
    ...(isDone
      ? [
          ...loft(day.stone, [202, 44, 44, 0, 0, 13], [196, 34, 34, 0, 0, 10]),
          ...loft(isLit ? glowLamp : day.stone, [226, 24, 24, 0, 0, 7], [202, 24, 24, 0, 0, 7]),
          ...loft(red, [246, 3, 3], [226, 32, 32, 0, 0, 9]),
        ]
      : []),
    ...(count === 0
      ? [...block(boards, 0, -14, 0, 5, 112, 5), ...block(glowLamp, 0, 92, 4, 14, 16, 10, 3)]
      : block(day.stone, 52, -14, 10, 40, 24, 30, 3)),
    ...(count === 2 || count === 4
      ? [-1, 1].flatMap((side) => [
          ...block(boards, side * 36, -14, 20, 4, top + 40, 4),
          ...block(boards, side * 18, top - 8, 22, 42, 4, 18),
        ])
      : []),
  ];
}
