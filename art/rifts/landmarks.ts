import { type Tones, tones } from '../draw/palette';
import { block, glowLamp } from '../solids/furniture';
import { grow, loft, move, type Solid } from '../solids/solid';
import { bridge, cables } from './bridge';
import type { Day } from './days';

/** Every area is one landmark and ten days: what stands on the shore, by the day. */
export interface Landmark {
  solids(day: Day): Solid[];
  /** Ropes between its parts. */
  ropes?(day: Day): string;
}

const rock = ({ stone }: Day): Solid[] =>
  loft(stone, [-14, 120, 90, 0, 0, 30], [-40, 170, 120, 0, 0, 44], [-80, 190, 130, 0, 0, 50]);

const red: Tones = { dark: '#7a2a24', mid: '#c8503c', light: '#ff9a7a' };
const boards = tones(40, 84, 48, 14);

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

function lighthouse(day: Day): Solid[] {
  const count = rings[day.state];
  const [isDone, isBroken] = [count === 5, count === 3];
  const wide = (ring: number) => 46 - ring * 5;
  const tower = Array.from({ length: count }, (_, i) =>
    loft(
      i % 2 ? red : day.stone,
      [28 + i * 42, wide(i + 1), wide(i + 1), 0, 0, 12],
      [-14 + i * 42, wide(i), wide(i), 0, 0, 13],
    ),
  );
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

const crowns: Record<Day['state'], Tones | undefined> = {
  bare: undefined,
  begun: tones(84, 54, 52, 14),
  built: tones(92, 48, 46, 14),
  whole: tones(128, 42, 34, 14),
  snow: { dark: '#a9c2d6', mid: '#dceaf4', light: '#ffffff' },
  burning: tones(24, 84, 50, 14),
  ruin: undefined,
  green: tones(150, 44, 36, 14),
  lost: tones(268, 50, 60, 14),
};
/** It grows for three days. */
const growth: Partial<Record<Day['state'], number>> = { bare: 0.16, begun: 0.42, built: 0.76 };
const bark: Tones = { dark: '#2a1c1c', mid: '#5a4038', light: '#9a7460' };
const boughs = [
  [-52, 150, 10, 62],
  [48, 158, 6, 66],
  [-4, 196, 0, 72],
  [-20, 134, 36, 54],
  [30, 126, 34, 50],
];

function tree(day: Day): Solid[] {
  const leaves = crowns[day.state];
  const size = growth[day.state] ?? 1;
  const trunk = [
    ...loft(bark, [130, 14, 14, 0, 0, 4], [40, 22, 22, -4, 0, 6], [0, 42, 38, 0, 0, 11]),
    ...boughs.slice(0, 3).flatMap(([x, y, z]) => loft(bark, [y, 6, 6, x, z, 2], [92, 11, 11, 0, 0, 3])),
  ];
  const crown = boughs.flatMap(([x, y, z, w]) =>
    loft(
      leaves ?? bark,
      [y + w * 0.42, w * 0.5, w * 0.5, x, z, w * 0.15],
      [y + w * 0.1, w, w, x, z, w * 0.3],
      [y - w * 0.24, w * 0.7, w * 0.7, x, z, w * 0.2],
    ),
  );
  const standing = grow([...trunk, ...(leaves ? crown : [])], [size, size, size]);
  return [
    ...rock(day),
    ...move(standing, [0, -16, 0]),
    ...(day.lamps ? [-46, 2, 44].flatMap((x, i) => block(glowLamp, x, 96 + i * 14, 52, 9, 12, 9, 2)) : []),
  ];
}

/** By area, from the first on. */
export const landmarks: Landmark[] = [{ solids: lighthouse }, { solids: tree }, { solids: bridge, ropes: cables }];
