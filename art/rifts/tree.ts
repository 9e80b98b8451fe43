/*
 * Builds a tree on the rock, its leaves and size chosen by the state of the day. Trunk and crown
 * are made at full size, shrunk together and then set down; lamps keep fixed places.
 */
import { type Tones, tones } from '../draw/palette';
import { block, glowLamp } from '../solids/furniture';
import { grow, loft, move, type Solid } from '../solids/solid';
import type { Day } from './days';
import { rock, snow } from './site';

/**
 * Undefined means that the tree stands without leaves.
 */
const crowns: Record<Day['state'], Tones | undefined> = {
  bare: undefined,
  begun: tones(84, 54, 52, 14),
  built: tones(92, 48, 46, 14),
  whole: tones(128, 42, 34, 14),
  snow,
  burning: tones(24, 84, 50, 14),
  ruin: undefined,
  green: tones(150, 44, 36, 14),
  lost: tones(268, 50, 60, 14),
};
/** It grows for three days. */
const growth: Partial<Record<Day['state'], number>> = { bare: 0.16, begun: 0.42, built: 0.76 };
const bark: Tones = { dark: '#2a1c1c', mid: '#5a4038', light: '#9a7460' };
/**
 * Middle of each ball of leaves and its width. Only the first three get a bough of wood.
 */
const boughs = [
  [-52, 150, 10, 62],
  [48, 158, 6, 66],
  [-4, 196, 0, 72],
  [-20, 134, 36, 54],
  [30, 126, 34, 50],
];

export function tree(day: Day): Solid[] {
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
  // Shrinking comes before the move, so the foot is 2 deep in the rock at any size. A crown
  // without leaves was built of bark only to have a paint, and is dropped here.
  const standing = grow([...trunk, ...(leaves ? crown : [])], [size, size, size]);
  return [
    ...rock(day),
    ...move(standing, [0, -16, 0]),
    ...(day.lamps ? [-46, 2, 44].flatMap((x, i) => block(glowLamp, x, 96 + i * 14, 52, 9, 12, 9, 2)) : []),
  ];
}
