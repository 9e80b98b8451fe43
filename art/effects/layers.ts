import { randomRow } from '../draw/random';
import type { Key, Layer } from './build';
import type { SpriteName } from './sprites';

export const randomOf = (seed: number) => randomRow(seed * 977 + 5);

interface BurstPlan {
  start?: number;
  /** How far the pieces have fallen in the end; smoke falls upwards. */
  fall?: number;
  size?: number;
  /** Pieces fly off within so many degrees of this direction; all round when absent. */
  towards?: number;
  spread?: number;
  /** Pieces tumble while they fly. */
  tumble?: boolean;
}

/** Pieces that fly out of the middle and die away. */
export function burst(
  sprite: SpriteName,
  count: number,
  reach: number,
  length: number,
  seed: number,
  { start = 0, fall = 0, size = 1, towards = 0, spread = 180, tumble = false }: BurstPlan = {},
): Layer[] {
  const next = randomOf(seed);
  return Array.from({ length: count }, (_, i) => {
    const angle = towards - spread + ((i + next() * 0.8) / count) * spread * 2;
    const far = reach * (0.45 + next() * 0.7);
    const [x, y] = [Math.cos((angle * Math.PI) / 180) * far, Math.sin((angle * Math.PI) / 180) * far];
    const end = start + length * (0.7 + next() * 0.3);
    return {
      sprite,
      keys: [
        { t: 0, alpha: 0, curve: 'step' },
        { t: start, alpha: 1, size: size * (0.7 + next() * 0.5), turn: angle, x: x * 0.12, y: y * 0.12 },
        { t: end * 0.7 + start * 0.3, alpha: 1, x: x * 0.86, y: y * 0.86 - fall * 0.4 },
        { t: end, alpha: 0, size: size * 0.4, turn: tumble ? angle + 300 : angle, x, y: y - fall },
      ],
    };
  });
}

/** Smoke that swells, rises and thins out. */
export function smoke(count: number, reach: number, length: number, seed: number, start = 0, size = 1): Layer[] {
  const next = randomOf(seed + 31);
  return Array.from({ length: count }, (_, i) => {
    const angle = ((i + next() * 0.7) / count) * 2 * Math.PI;
    const [x, y] = [Math.cos(angle) * reach, Math.sin(angle) * reach * 0.6];
    const end = start + length * (0.7 + next() * 0.3);
    return {
      sprite: 'puff',
      keys: [
        { t: 0, alpha: 0, curve: 'step' },
        { t: start, alpha: 0.9, size: size * 0.5, turn: next() * 360, x: x * 0.4, y: y * 0.4 },
        { t: start + length * 0.3, alpha: 0.8, size: size * (1 + next() * 0.5), x: x * 0.9, y: y + reach * 0.2 },
        { t: end, alpha: 0, size: size * (1.5 + next()), turn: next() * 360, x, y: y + reach * (0.6 + next() * 0.5) },
      ],
    };
  });
}

/** Sprites that stand on the ground or lie along something: a flash must not turn them. */
const upright = new Set<SpriteName>(['shaft', 'disc', 'corner', 'bolt', 'dome', 'fireball', 'cooling', 'cut', 'ice']);

export const flash = (
  sprite: SpriteName,
  start: number,
  length: number,
  from: number,
  to: number,
  alpha = 1,
  turn = 0,
  y = 0,
): Layer => ({
  sprite,
  keys: [
    { t: 0, alpha: 0, curve: 'step' },
    { t: start, alpha, size: from, turn, y },
    { t: start + length * 0.4, alpha, size: from + (to - from) * 0.75, turn: turn + (upright.has(sprite) ? 0 : 10) },
    { t: start + length, alpha: 0, size: to, turn: turn + (upright.has(sprite) ? 0 : 16) },
  ],
});

/** A ball of fire that covers what stands behind it, and the smoke that it leaves. */
export const fire = (start: number, size: number, length = 0.5): Layer[] => [
  {
    sprite: 'cooling',
    keys: [
      { t: 0, alpha: 0, curve: 'step' },
      { t: start + length * 0.3, alpha: 1, size: size * 0.9, turn: 20 },
      { t: start + length * 0.8, alpha: 0.85, size: size * 1.15, y: size * 14 },
      { t: start + length * 1.7, alpha: 0, size: size * 1.5, turn: 50, y: size * 46 },
    ],
  },
  {
    sprite: 'fireball',
    keys: [
      { t: 0, alpha: 0, curve: 'step' },
      { t: start, alpha: 1, size: size * 0.25, turn: -20 },
      { t: start + length * 0.22, alpha: 1, size },
      { t: start + length * 0.6, alpha: 1, size: size * 1.1, turn: 6, y: size * 5 },
      { t: start + length, alpha: 0, size: size * 1.18, turn: 14, y: size * 14 },
    ],
  },
];

/** A layer that breathes for as long as it loops. */
export const pulse = (sprite: SpriteName, duration: number, low: number, high: number, size = 1, y = 0): Layer => ({
  sprite,
  keys: [
    { t: 0, alpha: low, size, y, curve: 'smooth' },
    { t: duration / 2, alpha: high, size: size * 1.04, curve: 'smooth' },
    { t: duration, alpha: low, size },
  ],
});

/** Rises from the ground again and again. */
export const rising = (
  sprite: SpriteName,
  count: number,
  duration: number,
  width: number,
  height: number,
  seed: number,
  size = 1,
): Layer[] => {
  const next = randomOf(seed);
  return Array.from({ length: count }, (_, i) => {
    const [x, start] = [(next() - 0.5) * width, (i / count) * duration * 0.6];
    const end = Math.min(duration, start + duration * 0.4);
    return {
      sprite,
      keys: [
        { t: 0, alpha: 0, curve: 'step' },
        { t: start, alpha: 0, size: size * (0.6 + next() * 0.6), x, y: 0, turn: sprite === 'spark' ? 90 : 0 },
        { t: start + (end - start) * 0.3, alpha: 1, y: height * 0.35 },
        { t: end, alpha: 0, y: height * (0.8 + next() * 0.3) },
      ],
    };
  });
};

/**
 * One of many alike that come, go and come again: `state` tells how it looks from its birth at 0 to its end at 1, where it
 * must be invisible. With `phase` of its life behind it the loop begins, and ends.
 */
export function looping(
  sprite: SpriteName,
  cycle: number,
  phase: number,
  state: (age: number) => Omit<Key, 't'>,
  steps = 4,
): Layer {
  const key = (t: number, age: number): Key => ({ t, curve: 'linear', ...state(age) });
  const reborn = (1 - phase) * cycle;
  const between = Array.from({ length: steps - 1 }, (_, i) => {
    const age = (i + 1) / steps;
    return key(((age - phase + 1) % 1) * cycle, age);
  });
  const keys = [key(0, phase), ...between, key(reborn - 0.002, 0.999), key(reborn, 0), key(cycle, phase)];
  return { sprite, keys: keys.filter(({ t }) => t >= 0).sort((a, b) => a.t - b.t) };
}
