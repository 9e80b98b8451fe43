import type { Key, Layer, Recipe } from './build';
import { looping, pulse, randomOf, rising } from './layers';

/** What loops for as long as it is shown: buffs, missiles in flight, the air over a deck. */

/** A shell of light round a unit, from the ground up; it hangs on the middle of the body. */
export const dome = (): Recipe => ({
  duration: 1.6,
  lift: -146,
  layers: [pulse('dome', 1.6, 0.55, 1, 1.56), pulse('disc', 1.6, 0.5, 0.9, 1.3)],
});

/** Shells in a row before a whole side. */
export const screen = (): Recipe => ({
  duration: 2,
  layers: [-250, 0, 250].map(
    (x, i): Layer => ({
      sprite: 'dome',
      keys: [0, 1, 2].map((t) => ({
        t,
        x,
        y: i === 1 ? -30 : 10,
        size: 1.8,
        alpha: t === 1 ? 0.75 : 0.4,
        curve: 'smooth',
      })),
    }),
  ),
});

/** Low flames round the feet; sparks fly up from them. It hangs on the middle of the body. */
export const burning = (seed: number): Recipe => {
  const next = randomOf(seed);
  const flames = Array.from({ length: 7 }, (_, i): Layer => {
    const [x, y, size] = [(i - 3) * 25, -Math.abs(i - 3) * 4 + next() * 10, 0.7 + next() * 0.6];
    const keys = [0, 0.2, 0.4, 0.6, 0.8].map((t, k) => ({
      t,
      x,
      y,
      size: size * (k === 0 || k === 4 ? 1 : 0.75 + next() * 0.5),
      turn: k === 0 || k === 4 ? 0 : (next() - 0.5) * 16,
      alpha: 0.6,
    }));
    return { sprite: 'flame', keys };
  });
  const sparks = Array.from({ length: 6 }, () => {
    const x = (next() - 0.5) * 130;
    return looping('spark', 0.8, 0.02 + next() * 0.96, (age) => ({
      x: x + Math.sin(age * 5) * 8,
      y: 20 + age * 150,
      turn: 90,
      size: 0.5,
      alpha: Math.sin(age * Math.PI),
    }));
  });
  return { duration: 0.8, lift: -146, layers: [pulse('glow', 0.8, 0.3, 0.5, 1.8, 30), ...flames, ...sparks] };
};

export const aura = (seed: number): Recipe => ({
  duration: 1.5,
  layers: [pulse('disc', 1.5, 0.6, 1), ...rising('spark', 8, 1.5, 150, 170, seed, 0.8)],
});

/** Ice that stays. */
export const frozen = (): Recipe => ({
  duration: 1.6,
  layers: [{ sprite: 'ice', keys: [{ t: 0, y: -146 }, { t: 1.6 }] }, pulse('glow', 1.6, 0.1, 0.35, 1.5, -90)],
});

/** Sparks that jump round a head that can't think. */
export const dazed = (): Recipe => ({
  duration: 1.2,
  layers: [0, 1, 2].map(
    (i): Layer => ({
      sprite: 'star',
      keys: Array.from({ length: 9 }, (_, k): Key => {
        const angle = ((k / 8 + i / 3) % 1) * 2 * Math.PI;
        return {
          t: k * 0.15,
          x: Math.cos(angle) * 52,
          y: Math.sin(angle) * 14,
          size: 0.24 + Math.sin(angle) * -0.07,
          alpha: 0.85 - Math.sin(angle) * 0.15,
          curve: 'linear',
        };
      }),
    }),
  ),
});

/** Shots fly towards +x, their tips at the bone. */
export const shot = (heavy: boolean): Recipe => ({
  duration: 0.2,
  layers: heavy
    ? [pulse('glow', 0.2, 0.6, 0.9, 0.9), pulse('tracer', 0.2, 0.9, 1, 1.9), pulse('ball', 0.2, 0.8, 1, 0.8)]
    : [pulse('glow', 0.2, 0.5, 0.8, 0.5), pulse('tracer', 0.2, 0.9, 1, 1.1)],
});

/** Smoke and fire that a missile draws behind it; the nozzle is at the bone, +x ahead. */
export const trail = (seed: number): Recipe => {
  const next = randomOf(seed);
  const cycle = 0.6;
  const count = 14;
  const puffs = Array.from({ length: count }, (_, i) => {
    const [turn, aside] = [next() * 360, (next() - 0.5) * 22];
    return looping('puff', cycle, (i + 0.5) / count, (age) => ({
      x: -20 - age * 260,
      y: aside * age + age * age * 18,
      size: 0.34 + age * 1.1,
      alpha: Math.min(1, age * 8) * 0.9 * (1 - age) ** 0.7,
      turn: turn + age * 60,
    }));
  });
  const jet = [0, 0.15, 0.3, 0.45, 0.6].map((t, i) => ({ t, turn: 90, x: 2, size: i % 2 ? 1.15 : 0.85, alpha: 1 }));
  return { duration: cycle, layers: [...puffs, pulse('glow', cycle, 0.7, 1, 1.1), { sprite: 'flame', keys: jet }] };
};

/** Embers that drift over a deck: 1280 wide, 460 high. */
export const embers = (seed: number): Recipe => {
  const next = randomOf(seed);
  const cycle = 9;
  return {
    duration: cycle,
    layers: Array.from({ length: 60 }, () => {
      const [x, y, size] = [(next() - 0.5) * 1280, (next() - 0.5) * 460, 0.06 + next() ** 3 * 0.22];
      const lift = 24 + next() * 30;
      return looping('ball', cycle, 0.01 + next() * 0.98, (age) => ({
        x: x + age * 108,
        y: y + age * lift,
        size,
        alpha: Math.sin(age * Math.PI) * 0.85,
      }));
    }),
  };
};

/** Now here, now there the letters of a word catch the light. 480 x 120. */
export const glints = (seed: number): Recipe => {
  const next = randomOf(seed);
  const cycle = 4;
  return {
    duration: cycle,
    layers: Array.from({ length: 6 }, (_, i): Layer => {
      const [x, y, start] = [(((i * 5) % 6) - 2.5) * 82 + next() * 40, (next() - 0.5) * 100, 0.3 + i * 0.6];
      return {
        sprite: 'star',
        keys: [
          { t: 0, alpha: 0, size: 0.1, x, y, curve: 'step' },
          { t: start, alpha: 1, size: 0.15, turn: 0 },
          { t: start + 0.16, alpha: 1, size: 0.5 + next() * 0.3, turn: 40 },
          { t: start + 0.5, alpha: 0, size: 0.1, turn: 90 },
        ],
      };
    }),
  };
};

/** Light that runs round an item's frame for as long as it is shown. */
export const frame = (strength: number): Recipe => {
  const corners = [
    [-48, 48],
    [48, 48],
    [48, -48],
    [-48, -48],
  ] as const;
  const runner = (shift: number): Layer => ({
    sprite: 'star',
    keys: [0, 1, 2, 3, 4].map((i) => {
      const [x, y] = corners[(i + shift) % 4];
      return { t: i * 0.5, x, y, size: 0.3 + strength * 0.08, curve: 'linear' };
    }),
  });
  return {
    duration: 2,
    layers: [
      pulse('corner', 2, 0.5 + strength * 0.15, 1),
      runner(0),
      runner(2),
      ...(strength > 1 ? [runner(1), runner(3)] : []),
    ],
  };
};

export const spin = (): Recipe => ({
  duration: 1.2,
  layers: [
    pulse('glow', 1.2, 0.3, 0.6, 0.9),
    pulse('ring', 1.2, 0.5, 0.8, 0.8),
    {
      sprite: 'ball',
      keys: [0, 1, 2, 3, 4, 5, 6, 7, 8].map((i) => ({
        t: i * 0.15,
        size: 0.45,
        x: Math.sin((i * Math.PI) / 4) * 45,
        y: Math.cos((i * Math.PI) / 4) * 45,
      })),
    },
  ],
});
