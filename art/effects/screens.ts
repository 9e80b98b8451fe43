import type { Layer, Recipe } from './build';
import { burst, flash, pulse, randomOf } from './layers';

/** What plays over a whole screen, or answers a finger. */

/** Answers a tap: small, quick and quiet. */
export const tap = (seed: number): Recipe => ({
  duration: 0.36,
  layers: [
    flash('ring', 0, 0.34, 0.12, 0.62, 0.9),
    flash('glow', 0, 0.26, 0.2, 0.5, 0.7),
    ...burst('spark', 6, 44, 0.32, seed, { size: 0.42 }),
  ],
});

export const reveal = (seed: number): Recipe => ({
  duration: 0.8,
  layers: [
    flash('rays', 0, 0.8, 0.3, 0.9, 0.9),
    flash('glow', 0, 0.6, 0.6, 1.7),
    flash('corner', 0.06, 0.6, 0.9, 1.35),
    flash('star', 0.02, 0.3, 0.5, 1.4),
    ...burst('spark', 10, 100, 0.5, seed, { start: 0.05 }),
  ],
});

/** Streaks that run towards the middle, where the blow will fall; it stays clear. 1280 x 720 and more. */
export const streaks = (seed: number): Recipe => {
  const next = randomOf(seed);
  return {
    duration: 1.6,
    layers: Array.from({ length: 90 }, (): Layer => {
      const angle = next() * 2 * Math.PI;
      const [start, length, size] = [next() * 1.15, 0.2 + next() * 0.2, 0.7 + next() ** 2 * 1.5];
      const at = (far: number) => ({ x: Math.cos(angle) * far, y: Math.sin(angle) * far * 0.8 });
      return {
        sprite: 'spark',
        keys: [
          {
            t: start,
            alpha: 0,
            size,
            long: 12 / size,
            turn: (angle * 180) / Math.PI + 180,
            ...at(1000),
            curve: 'linear',
          },
          { t: start + length * 0.5, alpha: 0.7, ...at(640), curve: 'linear' },
          { t: start + length, alpha: 0, long: 3, ...at(300) },
        ],
      };
    }),
  };
};

/** A great skill breaks loose: a blink of light and a line across the screen, gone at once. */
export const glare = (seed: number): Recipe => ({
  duration: 0.5,
  layers: [
    flash('glow', 0, 0.3, 9, 14, 0.4),
    {
      sprite: 'cut',
      keys: [
        { t: 0, alpha: 1, size: 2.4, long: 1 },
        { t: 0.1, alpha: 1, size: 1.6, long: 4 },
        { t: 0.4, alpha: 0, size: 0.2, long: 50 },
      ],
    },
    ...burst('spark', 12, 620, 0.42, seed, { size: 1.4 }),
  ],
});

/** A broad band that shoots across the screen behind a picture or a word. */
export const banner = (seed: number): Recipe => ({
  duration: 1.2,
  layers: [
    {
      sprite: 'band',
      keys: [
        { t: 0, alpha: 0, x: -900 },
        { t: 0.18, alpha: 1, x: 0 },
        { t: 0.95, alpha: 1, x: 24 },
        { t: 1.2, alpha: 0, x: 900, curve: 'in' },
      ],
    },
    flash('glow', 0.1, 0.7, 1.5, 5, 0.7),
    ...Array.from(
      { length: 9 },
      (_, i): Layer => ({
        sprite: 'streak',
        keys: [
          { t: 0, alpha: 0, curve: 'step' },
          {
            t: 0.05 + i * 0.05,
            alpha: 0.9,
            size: 1.2 + (i % 3) * 0.4,
            x: -700,
            y: (((i * 37 + seed) % 9) - 4) * 15,
            curve: 'linear',
          },
          { t: 0.42 + i * 0.05, alpha: 0.9, x: 700 },
          { t: 0.44 + i * 0.05, alpha: 0 },
        ],
      }),
    ),
  ],
});

/** Light that runs along a strip from the screen's left edge, where the bone is. */
export const sheen = (seed: number): Recipe => {
  const next = randomOf(seed);
  return {
    duration: 1.3,
    layers: Array.from({ length: 12 }, (_, i): Layer => {
      const [start, y] = [0.08 + (i / 12) * 0.8, (next() - 0.5) * 140];
      return {
        sprite: 'streak',
        keys: [
          { t: start, alpha: 0, x: -120, y, size: 0.7 + next() * 0.6, long: 2, curve: 'linear' },
          { t: start + 0.1, alpha: 0.7, x: 90, curve: 'linear' },
          { t: start + 0.3, alpha: 0, x: 520 },
        ],
      };
    }),
  };
};

/** Slow rays behind a word, for as long as it stands. */
export const glory = (): Recipe => ({
  duration: 3,
  layers: [
    {
      sprite: 'rays',
      keys: [
        { t: 0, size: 2.4, turn: 0, alpha: 0.8, curve: 'linear' },
        { t: 3, turn: 60 },
      ],
    },
    pulse('glow', 3, 0.5, 0.8, 4),
  ],
});

/** Cuts of light from the right meet behind the word of a victory and burst. */
export const victory = (seed: number): Recipe => {
  const cut = (start: number, y: number, size: number): Layer => ({
    sprite: 'cut',
    keys: [
      { t: 0, alpha: 0, curve: 'step' },
      { t: start, alpha: 1, size, x: 900, y },
      { t: start + 0.22, alpha: 1, long: 2.2, x: 40, y },
      { t: start + 0.5, alpha: 0, long: 0.6, x: -360, y },
    ],
  });
  return {
    duration: 1.3,
    layers: [
      cut(0, 34, 1.6),
      cut(0.06, -38, 1.3),
      cut(0.1, 2, 2.2),
      flash('glow', 0.2, 0.8, 2, 6, 0.8),
      flash('rays', 0.22, 0.7, 1, 3.2, 0.7),
      ...burst('spark', 22, 420, 0.8, seed, { start: 0.24, size: 1.6 }),
    ],
  };
};
