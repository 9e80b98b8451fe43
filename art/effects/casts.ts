import type { Layer, Recipe } from './build';
import { burst, flash, rising, smoke } from './layers';

/** What goes out from the one who acts, or comes over a unit once. */

export const heal = (seed: number): Recipe => ({
  duration: 1.1,
  layers: [
    flash('disc', 0, 0.9, 0.5, 1.05, 0.9),
    flash('shaft', 0.05, 0.8, 0.9, 1, 0.7),
    flash('glow', 0.05, 0.8, 1, 2, 0.6, 0, 70),
    ...rising('plus', 8, 1.1, 130, 190, seed, 1.1),
    ...rising('spark', 6, 1.1, 150, 220, seed + 1, 0.7),
  ],
});

/** The sign of what came over a unit springs up, and a ring closes round it. */
const signed = (height: number): Layer => ({
  sprite: 'sign',
  keys: [
    { t: 0, alpha: 0, size: 0.3, y: height - 16 },
    { t: 0.12, alpha: 1, size: 1.25, y: height, curve: 'smooth' },
    { t: 0.2, alpha: 1, size: 1, curve: 'smooth' },
    { t: 0.62, alpha: 1, size: 1, y: height + 4, curve: 'in' },
    { t: 0.86, alpha: 0, size: 0.9, y: height + 26 },
  ],
});

/** A control lays its sign on the head. */
export const control = (seed: number): Recipe => ({
  duration: 0.9,
  layers: [
    flash('ring', 0, 0.3, 1.5, 0.6, 0.9, 0, 20),
    flash('glow', 0.08, 0.4, 0.6, 1.3, 0.7, 0, 20),
    ...burst('spark', 6, 70, 0.4, seed, { start: 0.12, size: 0.6 }),
    signed(20),
  ],
});

/** Something good comes over a unit: its sign before the chest, light from the ground. */
export const favour = (seed: number): Recipe => ({
  duration: 1,
  layers: [
    flash('disc', 0, 0.7, 0.6, 1.1, 0.9, 0, -140),
    ...rising('spark', 8, 1, 140, 200, seed, 0.8).map((layer) => ({
      ...layer,
      keys: layer.keys.map((key) => ({ ...key, ...(key.y !== undefined && { y: key.y - 140 }) })),
    })),
    flash('glow', 0.05, 0.5, 0.8, 1.8, 0.6),
    signed(0),
  ],
});

/** Flames spring up and stay: the sign tells that they will. */
export const ignite = (seed: number): Recipe => ({
  duration: 0.9,
  layers: [
    flash('glow', 0, 0.5, 0.8, 2.2, 0.8, 0, -60),
    ...rising('flame', 8, 0.6, 130, 130, seed, 1.1).map((layer) => ({
      ...layer,
      keys: layer.keys.map((key) => ({ ...key, ...(key.y !== undefined && { y: key.y - 140 }) })),
    })),
    ...burst('spark', 8, 140, 0.5, seed, { towards: 90, spread: 60 }),
    signed(0),
  ],
});

/** Ice shoots up from the ground and holds whoever stands there. */
export const freeze = (seed: number): Recipe => ({
  duration: 0.9,
  layers: [
    flash('glow', 0, 0.5, 1, 2.4, 0.8, 0, -60),
    {
      sprite: 'ice',
      keys: [
        { t: 0, alpha: 1, size: 0.3, y: -146 },
        { t: 0.1, alpha: 1, size: 1.15, curve: 'smooth' },
        { t: 0.18, alpha: 1, size: 1 },
        { t: 0.9, alpha: 1, size: 1 },
      ],
    },
    ...burst('spark', 12, 150, 0.5, seed, { towards: 90, spread: 90 }),
  ],
});

/** Strength goes up, or down. */
export const arrows = (seed: number, up: boolean): Recipe => {
  const layers = rising('chevron', 7, 0.9, 120, 200, seed, 1.2);
  const turned = layers.map(
    (layer): Layer => ({
      ...layer,
      keys: layer.keys.map((key) => ({ ...key, turn: 180, ...(key.y !== undefined && { y: 220 - key.y }) })),
    }),
  );
  return {
    duration: 0.9,
    lift: -140,
    layers: [flash('disc', 0, 0.7, up ? 0.6 : 1.2, up ? 1.1 : 0.6, 0.9), ...(up ? layers : turned), signed(140)],
  };
};

export const cast = (seed: number): Recipe => ({
  duration: 0.9,
  layers: [
    flash('disc', 0, 0.8, 1.5, 0.7, 1),
    flash('disc', 0.2, 0.6, 1.2, 0.5, 0.8),
    ...rising('spark', 12, 0.9, 170, 230, seed),
    flash('glow', 0.3, 0.55, 0.4, 1.9, 0.9, 0, 110),
    flash('ring', 0.55, 0.34, 0.3, 1.7, 0.9, 0, 110),
  ],
});

/** Everything near is drawn in before a great skill. */
export const charge = (seed: number): Recipe => ({
  duration: 1,
  layers: [
    ...burst('spark', 14, 170, 0.6, seed).map(
      ({ sprite, keys }): Layer => ({
        sprite,
        keys: [...keys]
          .reverse()
          .map((key, i) => ({ ...key, t: [0, 0.15, 0.6, 0.7][i], alpha: [0, 1, 1, 0][i], curve: 'in' })),
      }),
    ),
    flash('disc', 0, 0.8, 1.7, 0.5, 0.9, 0, -120),
    {
      sprite: 'glow',
      keys: [
        { t: 0, alpha: 0, size: 0.3 },
        { t: 0.7, alpha: 1, size: 1.4 },
        { t: 1, alpha: 0, size: 2 },
      ],
    },
    {
      sprite: 'ball',
      keys: [
        { t: 0, alpha: 0, size: 0.2 },
        { t: 0.7, alpha: 1, size: 1.5 },
        { t: 1, alpha: 0, size: 0.2 },
      ],
    },
  ],
});

/** A lance of light from the middle towards +x, 420 long; who shows it stretches it to its target. */
export const lance = (seed: number): Recipe => {
  const ray = (start: number, thick: number, alpha: number): Layer => ({
    sprite: 'beam',
    keys: [
      { t: 0, alpha: 0, curve: 'step' },
      { t: start, alpha, size: thick * 0.3, long: 1 / (thick * 0.3) },
      { t: start + 0.08, alpha, size: thick * 1.3, long: 1 / (thick * 1.3) },
      { t: start + 0.36, alpha, size: thick, long: 1 / thick },
      { t: start + 0.6, alpha: 0, size: thick * 0.12, long: 1 / (thick * 0.12) },
    ],
  });
  return {
    duration: 0.9,
    layers: [
      flash('glow', 0, 0.7, 1, 2.4),
      ray(0.08, 1, 1),
      ray(0.14, 0.6, 0.9),
      flash('star', 0.06, 0.4, 0.8, 1.7),
      ...burst('spark', 9, 130, 0.5, seed, { start: 0.1, spread: 60 }),
    ],
  };
};

/** The great sweep of a blade, 300 high, towards +x. */
export const sweep = (): Recipe => ({
  duration: 0.5,
  layers: [
    flash('glow', 0, 0.4, 2, 3.4, 0.6),
    {
      sprite: 'crescent',
      keys: [
        { t: 0, alpha: 0, size: 0.8, turn: 70, curve: 'step' },
        { t: 0.02, alpha: 0.9, size: 0.85, turn: 64 },
        { t: 0.12, alpha: 1, size: 1.05, turn: 4 },
        { t: 0.28, alpha: 0.9, size: 1.12, turn: -10 },
        { t: 0.5, alpha: 0, size: 1.22, turn: -18 },
      ],
    },
  ],
});

export const bolt = (seed: number): Recipe => ({
  duration: 0.6,
  layers: [
    flash('bolt', 0, 0.16, 1, 1.06, 1),
    flash('bolt', 0.14, 0.2, 1.1, 1.1, 1, 0),
    flash('glow', 0.02, 0.44, 0.7, 1.9, 1),
    flash('disc', 0.04, 0.4, 0.3, 1.1, 1),
    ...burst('spark', 10, 130, 0.45, seed, { start: 0.04 }),
  ],
});

/** Something heavy comes down: a shaft of light, a ring of dust. */
export const landing = (seed: number, behind: boolean): Recipe => ({
  duration: 0.6,
  layers: behind
    ? [flash('shaft', 0, 0.4, 1, 1.05, 1), flash('disc', 0.1, 0.45, 0.4, 1.4)]
    : [
        {
          sprite: 'spark',
          keys: [
            { t: 0, alpha: 1, size: 3, turn: 90, y: 420, curve: 'in' },
            { t: 0.14, alpha: 1, y: 40 },
            { t: 0.2, alpha: 0 },
          ],
        },
        ...smoke(7, 100, 0.46, seed, 0.12, 0.9),
        flash('glow', 0.12, 0.4, 0.6, 2),
        ...burst('spark', 8, 140, 0.36, seed + 1, { start: 0.13, towards: 90, spread: 80 }),
      ],
});

/** A unit comes back: it stands in a shaft of light for 0.6 s, then the light lets go of it. */
export const revive = (seed: number): Recipe => ({
  duration: 1.1,
  layers: [
    flash('shaft', 0, 1, 2.2, 2.4, 1),
    flash('shaft', 0.1, 0.8, 1.1, 1.2, 0.8),
    flash('disc', 0, 1, 0.4, 1.5),
    flash('glow', 0.3, 0.6, 1, 3.4, 1, 0, 130),
    flash('ring', 0.56, 0.4, 0.4, 2.4, 0.9, 0, 130),
    ...rising('spark', 14, 1.1, 170, 320, seed),
  ],
});
