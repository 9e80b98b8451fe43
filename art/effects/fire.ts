import type { Sprite } from '../draw/atlas';
import { randomRow } from '../draw/random';
import { path, short } from '../draw/svg';

/** Torn blobs round a middle: how many, how large and how far out they lie, as shares of the whole. */
type Blobs = readonly [color: string, opacity: number, size: number, count: number, far: number];

function blobs(r: number, layers: readonly Blobs[], seed: number): string {
  const random = randomRow(seed);
  return layers
    .map(([color, opacity, size, count, far]) => {
      let d = '';
      for (let i = 0; i < count; i++) {
        const around = ((i + random() * 0.6) / count) * 2 * Math.PI;
        const [x, y] = [Math.cos(around) * r * far, Math.sin(around) * r * far * 0.92 - r * far * 0.12];
        const wide = r * size * (0.7 + random() * 0.5);
        const corners = Array.from({ length: 9 }, (_, k) => {
          const [angle, out] = [(k / 9) * 2 * Math.PI, wide * (0.72 + random() * 0.46)];
          return `${short(x + Math.cos(angle) * out)} ${short(y + Math.sin(angle) * out)}`;
        });
        d += `M${corners.join('L')}Z`;
      }
      return path(d, color, opacity < 1 ? `opacity="${opacity}"` : '');
    })
    .join('');
}

const ball = (name: string, r: number, layers: readonly Blobs[], seed: number): Sprite => ({
  name,
  box: [-r * 1.3, -r * 1.3, r * 1.3, r * 1.3],
  detail: r > 50 ? 0.75 : 1,
  shapes: blobs(r, layers, seed),
});

/** Fire that covers what lies behind it keeps its colour before any ground: from dark smoke to a bright heart. */
export const fireSprites = {
  /** The moment after: flames out of their own smoke. */
  fireball: () =>
    ball(
      'fireball',
      100,
      [
        ['#2b3442', 0.85, 0.42, 9, 0.82],
        ['#a3260f', 0.9, 0.42, 8, 0.6],
        ['#e8501a', 1, 0.38, 8, 0.5],
        ['#ff8f2a', 1, 0.3, 8, 0.42],
        ['#ffd05a', 1, 0.24, 6, 0.3],
        ['#fff3c0', 1, 0.2, 3, 0.14],
      ],
      3,
    ),
  /** Then it cools: smoke with embers in its folds. */
  cooling: () =>
    ball(
      'cooling',
      100,
      [
        ['#27303d', 0.8, 0.42, 9, 0.84],
        ['#434d5b', 0.9, 0.36, 8, 0.6],
        ['#8c2c14', 0.8, 0.2, 6, 0.52],
        ['#d65a1e', 0.75, 0.12, 5, 0.4],
        ['#5c6876', 0.8, 0.24, 4, 0.3],
      ],
      8,
    ),
  /** A single puff, lit from above. */
  puff: () =>
    ball(
      'puff',
      32,
      [
        ['#4c5968', 0.75, 0.62, 4, 0.4],
        ['#8797a8', 0.75, 0.42, 3, 0.32],
        ['#c4d2de', 0.6, 0.24, 2, 0.3],
      ],
      5,
    ),
  /** A part of the armour that flies off. */
  shard: () => ({
    name: 'shard',
    box: [-14, -12, 14, 12] as const,
    shapes:
      path('M-12 -5L2 -10L11 2L-2 9Z', '#3a4756') +
      path('M-12 -5L2 -10L4 0Z', '#a9bac9') +
      path('M4 0L11 2L-2 9Z', '#1f2934'),
  }),
};
