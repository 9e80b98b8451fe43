import type { Layer, Recipe } from './build';
import { burst, fire, flash, randomOf, smoke } from './layers';

/**
 * What a blow leaves on its target. They are made for a blow from the right, whose sparks fly on to the left: the stage
 * mirrors what the other side does. The ones that end in `_B` are for the layer behind the target, at the same moment.
 */

export const gunHit = (seed: number, size = 1): Recipe => ({
  duration: 0.6,
  layers: [
    flash('glow', 0, 0.3, 1 * size, 2.2 * size, 0.9),
    ...burst('fire', 4, 34 * size, 0.24, seed + 5, { size: 0.8 * size }),
    flash('ball', 0, 0.2, 2.4 * size, 1.2 * size),
    flash('star', 0, 0.17, 0.8 * size, 1.5 * size, 1, seed * 17),
    flash('ring', 0.03, 0.2, 0.3 * size, 0.85 * size, 0.5),
    ...burst('spark', 16, 190 * size, 0.42, seed, { towards: 180, spread: 66 }),
    ...burst('spark', 6, 80 * size, 0.3, seed + 1, { size: 0.7 }),
    ...burst('shard', 3, 120 * size, 0.55, seed + 2, { towards: 180, spread: 80, fall: 60, size: 0.8, tumble: true }),
  ],
});

export const energyHit = (seed: number, size = 1): Recipe => ({
  duration: 0.6,
  layers: [
    flash('glow', 0, 0.42, 0.8 * size, 2.2 * size, 0.9),
    flash('star', 0, 0.18, 0.6 * size, 1.4 * size, 1, seed * 23),
    flash('ring', 0, 0.3, 0.2 * size, 1.3 * size, 1),
    flash('ring', 0.08, 0.36, 0.2 * size, 1.7 * size, 0.6),
    flash('ball', 0, 0.3, 2.6 * size, 0.6 * size),
    ...burst('spark', 14, 130 * size, 0.5, seed, { towards: 180, spread: 110 }),
  ],
});

export const bladeHit = (seed: number, size = 1): Recipe => {
  const lean = 146 + (seed % 3) * 32;
  return {
    duration: 0.55,
    layers: [
      flash('glow', 0, 0.3, 0.6 * size, 1.5 * size, 0.8),
      {
        sprite: 'cut',
        keys: [
          { t: 0, alpha: 1, size: 0.5 * size, long: 0.5, turn: lean },
          { t: 0.06, alpha: 1, size: 1.15 * size, long: 1.2 },
          { t: 0.16, alpha: 1, size: 0.8 * size, long: 1.7 },
          { t: 0.28, alpha: 0, size: 0.2 * size, long: 6 },
        ],
      },
      flash('star', 0, 0.14, 0.5 * size, 1.05 * size, 1, lean),
      ...burst('spark', 10, 180 * size, 0.42, seed, { towards: lean, spread: 26 }),
      ...burst('spark', 5, 110 * size, 0.36, seed + 1, { towards: lean + 180, spread: 30 }),
      ...burst('shard', 2, 90 * size, 0.5, seed + 2, { towards: 180, spread: 60, fall: 60, size: 0.7, tumble: true }),
    ],
  };
};

export const ramHit = (seed: number, size = 1): Recipe => ({
  duration: 0.8,
  layers: [
    ...smoke(5, 60 * size, 0.7, seed, 0.03, size),
    flash('glow', 0, 0.3, 0.9 * size, 1.9 * size, 0.8),
    flash('star', 0, 0.16, 0.8 * size, 1.6 * size, 1, seed * 11),
    flash('ring', 0.01, 0.3, 0.3 * size, 2 * size, 1),
    flash('ring', 0.06, 0.34, 0.2 * size, 1.4 * size, 0.7),
    ...burst('shard', 7, 190 * size, 0.7, seed, { towards: 180, spread: 70, fall: 90, size: 1.1, tumble: true }),
    ...burst('spark', 8, 170 * size, 0.4, seed + 1, { towards: 180, spread: 50 }),
  ],
});

/** Lightning that runs over the target. */
export const arcHit = (seed: number, size = 1): Recipe => {
  const next = randomOf(seed);
  const half = 116 * size * 0.8;
  const bolts = Array.from({ length: 9 }, (_, i): Layer => {
    const [start, turn] = [Math.floor(i / 3) * 0.09, (i % 3) * 60 + next() * 60];
    const angle = (turn * Math.PI) / 180;
    // The bolt is drawn from its foot: its middle comes to lie on the target's.
    const place = { turn, x: Math.sin(angle) * half, y: -Math.cos(angle) * half, size: size * 0.8 };
    return {
      sprite: 'bolt',
      keys: [
        { t: 0, alpha: 0, ...place, curve: 'step' },
        { t: start, alpha: 1, curve: 'step' },
        { t: start + 0.06, alpha: 0.6 },
        { t: start + 0.15, alpha: 0 },
      ],
    };
  });
  return {
    duration: 0.6,
    layers: [
      flash('glow', 0, 0.45, 1 * size, 2.2 * size, 0.8),
      ...bolts,
      flash('star', 0, 0.14, 0.5 * size, 1.1 * size),
      ...burst('spark', 8, 120 * size, 0.45, seed),
    ],
  };
};

export const blast = (seed: number, size = 1, start = 0): Recipe => ({
  duration: start + 1.15,
  layers: [
    ...smoke(6, 78 * size, 0.95, seed, start + 0.1, 1.5 * size),
    flash('glow', start, 0.5, 1.6 * size, 3.4 * size, 0.9),
    ...fire(start, size, 0.52),
    flash('star', start, 0.18, 1 * size, 2.1 * size, 1, 20),
    flash('ring', start + 0.03, 0.34, 0.4 * size, 2.7 * size, 0.8),
    ...burst('spark', 16, 230 * size, 0.55, seed + 2, { start }),
    ...burst('shard', 7, 210 * size, 0.85, seed + 3, { start, fall: 120, tumble: true }),
  ],
});

/** Fire behind the target, and its light on the ground. */
export const fireBehind = (): Recipe => ({
  duration: 0.9,
  layers: [
    flash('disc', 0, 0.36, 0.8, 1.3, 0.35, 0, -140),
    flash('glow', 0, 0.46, 1.6, 3, 0.8),
    ...smoke(4, 70, 0.7, 4, 0.1, 1.3),
    ...fire(0, 0.95, 0.46),
  ],
});

export const lightBehind = (): Recipe => ({
  duration: 0.5,
  layers: [flash('glow', 0, 0.45, 1.4, 3, 0.8), flash('rays', 0, 0.3, 0.5, 1, 0.6)],
});

/** A blow that leaves something behind. */
export const scattering = ({ duration, layers, ...more }: Recipe, seed: number): Recipe => ({
  ...more,
  duration: Math.max(duration, 0.85),
  layers: [
    ...layers,
    ...burst('debris', 9, 190, 0.8, seed + 7, { towards: 150, spread: 95, fall: 130, size: 1.1, tumble: true }),
  ],
});

/** A heavy foot on the deck. */
export const dust = (seed: number): Recipe => ({
  duration: 0.6,
  lift: 8,
  layers: [...smoke(5, 74, 0.55, seed, 0, 0.55), flash('disc', 0, 0.3, 0.5, 1, 0.35)],
});

/** A unit breaks: nothing for the first 0.4 s, in which it falls; the smoke then covers how it vanishes. */
export const wreck = (seed: number): Recipe => {
  const { duration, layers } = blast(seed, 1.15, 0.4);
  return {
    duration: duration + 0.15,
    lift: 130,
    layers: [...layers, ...fire(0.62, 0.7, 0.4), ...smoke(7, 70, 0.8, seed + 9, 0.75, 2)],
  };
};
