import { randomRow } from '../draw/random';
import type { Layer } from './build';
import type { SpriteName } from './sprites';

interface Recipe {
  duration: number;
  layers: Layer[];
}

const random = (seed: number) => randomRow(seed * 977 + 5);

/** Pieces that fly out of the middle and die away. */
function burst(
  sprite: SpriteName,
  count: number,
  reach: number,
  length: number,
  seed: number,
  more: { start?: number; fall?: number; size?: number; solid?: boolean } = {},
): Layer[] {
  const next = random(seed);
  const { start = 0, fall = 0, size = 1, solid = false } = more;
  return Array.from({ length: count }, (_, i) => {
    const angle = ((i + next() * 0.8) / count) * 360;
    const far = reach * (0.55 + next() * 0.6);
    const [x, y] = [Math.cos((angle * Math.PI) / 180) * far, Math.sin((angle * Math.PI) / 180) * far];
    const end = start + length * (0.7 + next() * 0.3);
    return {
      sprite,
      solid,
      keys: [
        { t: 0, alpha: 0, curve: 'step' },
        { t: start, alpha: 1, size: size * (0.7 + next() * 0.5), turn: angle, x: x * 0.12, y: y * 0.12 },
        { t: end * 0.7 + start * 0.3, alpha: 1, x: x * 0.86, y: y * 0.86 - fall * 0.4 },
        { t: end, alpha: 0, size: size * 0.4, turn: solid ? angle + 200 : angle, x, y: y - fall },
      ],
    };
  });
}

/** Sprites that stand on the ground or lie along something: a flash must not turn them. */
const upright = new Set<SpriteName>(['shaft', 'disc', 'corner', 'bolt', 'dome']);

const flash = (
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

/** A layer that breathes for as long as it loops. */
const pulse = (sprite: SpriteName, duration: number, low: number, high: number, size = 1, y = 0): Layer => ({
  sprite,
  keys: [
    { t: 0, alpha: low, size, y, curve: 'smooth' },
    { t: duration / 2, alpha: high, size: size * 1.04, curve: 'smooth' },
    { t: duration, alpha: low, size },
  ],
});

/** Rises from the ground again and again. */
const rising = (
  sprite: SpriteName,
  count: number,
  duration: number,
  width: number,
  height: number,
  seed: number,
  size = 1,
): Layer[] => {
  const next = random(seed);
  return Array.from({ length: count }, (_, i) => {
    const [x, start] = [(next() - 0.5) * width, (i / count) * duration * 0.6];
    const end = Math.min(duration, start + duration * 0.4);
    return {
      sprite,
      keys: [
        { t: 0, alpha: 0, curve: 'step' },
        {
          t: start,
          alpha: 0,
          size: size * (0.6 + next() * 0.6),
          x,
          y: 0,
          turn: sprite === 'spark' ? 90 : 0,
        },
        { t: start + (end - start) * 0.3, alpha: 1, y: height * 0.35 },
        { t: end, alpha: 0, y: height * (0.8 + next() * 0.3) },
      ],
    };
  });
};

const hit = (seed: number, size = 1): Recipe => ({
  duration: 0.5,
  layers: [
    flash('glow', 0, 0.36, 0.5 * size, 1.5 * size, 0.9),
    flash('star', 0, 0.22, 0.5 * size, 1.3 * size, 1, seed * 17),
    flash('ring', 0.04, 0.32, 0.2 * size, 1.25 * size, 0.9),
    ...burst('spark', 9, 110 * size, 0.42, seed),
  ],
});

const blast = (seed: number, size = 1): Recipe => ({
  duration: 1.1,
  layers: [
    ...burst('puff', 7, 86 * size, 0.95, seed, { start: 0.1, fall: -34, size: 1.3 * size, solid: true }),
    flash('glow', 0, 0.6, 1 * size, 2.8 * size),
    ...burst('fire', 6, 52 * size, 0.5, seed + 1, { size: 1.2 * size }),
    flash('fire', 0, 0.42, 0.6 * size, 2.1 * size, 1, 20),
    flash('ring', 0.05, 0.4, 0.3 * size, 2.5 * size, 0.8),
    flash('star', 0, 0.2, 0.8 * size, 2.2 * size),
    ...burst('shard', 9, 150 * size, 0.8, seed + 2, { fall: 90, solid: true }),
    ...burst('spark', 10, 180 * size, 0.5, seed + 3),
  ],
});

const slash = (seed: number): Recipe => ({
  duration: 0.46,
  layers: [
    flash('slash', 0, 0.2, 0.7, 1.5, 1, 24),
    flash('slash', 0.09, 0.24, 0.7, 1.7, 1, 150),
    flash('glow', 0.02, 0.34, 0.6, 1.3, 0.8),
    ...burst('spark', 8, 130, 0.4, seed, { start: 0.06 }),
  ],
});

const heal = (seed: number): Recipe => ({
  duration: 1.1,
  layers: [
    flash('disc', 0, 0.9, 0.5, 1.05, 0.9),
    flash('shaft', 0.05, 0.8, 0.9, 1, 0.7),
    flash('glow', 0.05, 0.8, 1, 2, 0.6, 0, 70),
    ...rising('plus', 8, 1.1, 130, 190, seed, 1.1),
    ...rising('spark', 6, 1.1, 150, 220, seed + 1, 0.7),
  ],
});

const cast = (seed: number): Recipe => ({
  duration: 0.9,
  layers: [
    flash('disc', 0, 0.8, 1.5, 0.7, 1),
    flash('disc', 0.2, 0.6, 1.2, 0.5, 0.8),
    ...rising('spark', 12, 0.9, 170, 230, seed),
    flash('glow', 0.3, 0.55, 0.4, 1.9, 0.9, 0, 110),
    flash('ring', 0.55, 0.34, 0.3, 1.7, 0.9, 0, 110),
  ],
});

const beam = (seed: number): Recipe => ({
  duration: 1,
  layers: [
    flash('glow', 0, 0.4, 0.3, 1.3),
    {
      sprite: 'beam',
      keys: [
        { t: 0, alpha: 0, size: 0.2, long: 0.1, curve: 'step' },
        { t: 0.2, alpha: 1, size: 0.5, long: 0.8 },
        { t: 0.3, size: 1.5, long: 1.2 },
        { t: 0.66, size: 1.3, long: 1.4 },
        { t: 0.9, alpha: 0, size: 0.2, long: 7 },
      ],
    },
    flash('star', 0.2, 0.5, 0.8, 1.6),
    ...burst('spark', 8, 120, 0.5, seed, { start: 0.22 }),
  ],
});

const bolt = (seed: number): Recipe => ({
  duration: 0.6,
  layers: [
    flash('bolt', 0, 0.16, 1, 1.06, 1),
    flash('bolt', 0.14, 0.2, 1.1, 1.1, 1, 0),
    flash('glow', 0.02, 0.44, 0.7, 1.9, 1),
    flash('disc', 0.04, 0.4, 0.3, 1.1, 1),
    ...burst('spark', 10, 130, 0.45, seed, { start: 0.04 }),
  ],
});

const dome = (): Recipe => ({
  duration: 1.6,
  layers: [pulse('dome', 1.6, 0.55, 1), pulse('disc', 1.6, 0.5, 0.9, 0.95)],
});

const burning = (seed: number): Recipe => {
  const next = random(seed);
  const flames = Array.from({ length: 6 }, (_, i): Layer => {
    const [x, size] = [(i - 2.5) * 24, 0.8 + next() * 0.7];
    const keys = [0, 0.2, 0.4, 0.6, 0.8].map((t, k) => ({
      t,
      x,
      size: size * (k === 0 || k === 4 ? 1 : 0.75 + next() * 0.5),
      turn: k === 0 || k === 4 ? 0 : (next() - 0.5) * 16,
      alpha: 0.9,
    }));
    return { sprite: 'flame', keys };
  });
  return { duration: 0.8, layers: [pulse('glow', 0.8, 0.35, 0.6, 1.7, 30), ...flames] };
};

const aura = (seed: number): Recipe => ({
  duration: 1.5,
  layers: [pulse('disc', 1.5, 0.6, 1), ...rising('spark', 8, 1.5, 150, 170, seed, 0.8)],
});

const shot = (): Recipe => ({
  duration: 0.4,
  layers: [pulse('glow', 0.4, 0.5, 0.8, 0.5), pulse('streak', 0.4, 0.85, 1, 1)],
});

const charge = (seed: number): Recipe => ({
  duration: 1,
  layers: [
    ...burst('spark', 12, 130, 0.6, seed).map(
      ({ sprite, keys }): Layer => ({
        sprite,
        keys: [...keys]
          .reverse()
          .map((key, i) => ({ ...key, t: [0, 0.15, 0.6, 0.7][i], alpha: [0, 1, 1, 0][i], curve: 'in' })),
      }),
    ),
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

/** Something heavy comes down: a shaft of light, a ring of dust. */
const landing = (seed: number, behind: boolean): Recipe => ({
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
        ...burst('puff', 8, 120, 0.42, seed, { start: 0.12, size: 0.8, solid: true }),
        flash('glow', 0.12, 0.4, 0.6, 2),
        ...burst('spark', 8, 140, 0.36, seed + 1, { start: 0.13 }),
      ],
});

const reveal = (seed: number): Recipe => ({
  duration: 0.8,
  layers: [
    flash('rays', 0, 0.8, 0.3, 0.9, 0.9),
    flash('glow', 0, 0.6, 0.6, 1.7),
    flash('corner', 0.06, 0.6, 0.9, 1.35),
    flash('star', 0.02, 0.3, 0.5, 1.6),
    ...burst('spark', 10, 100, 0.5, seed, { start: 0.05 }),
  ],
});

/** Light that runs round an item's frame for as long as it is shown. */
const frame = (strength: number): Recipe => {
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
      return { t: i * 0.5, x, y, size: 0.34 + strength * 0.1, curve: 'linear' };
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

const back = (): Recipe => ({
  duration: 1.4,
  layers: [
    flash('rays', 0, 1.4, 2.4, 4.4, 0.8),
    flash('glow', 0, 1.3, 4, 8, 0.7),
    flash('ring', 0.1, 0.8, 0.6, 7, 0.7),
  ],
});

/** A broad band that shoots across the screen behind a picture or a word. */
const banner = (seed: number): Recipe => ({
  duration: 1.2,
  layers: [
    {
      sprite: 'band',
      solid: true,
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

const spin = (): Recipe => ({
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

/** Answers a tap: small, quick and quiet. */
const tap = (seed: number): Recipe => ({
  duration: 0.36,
  layers: [
    flash('ring', 0, 0.34, 0.12, 0.62, 0.9),
    flash('glow', 0, 0.26, 0.2, 0.5, 0.7),
    ...burst('spark', 6, 44, 0.32, seed, { size: 0.42 }),
  ],
});

/** What an effect's name says about it, first match first; the colour goes with the meaning. */
export const recipes: readonly (readonly [RegExp, (seed: number) => Recipe, color?: string])[] = [
  [/click|tap|touch/i, tap, 'cyan'],
  [/dc_01|landing|drop/i, (seed) => landing(seed, false), 'cyan'],
  [/dc_02/i, (seed) => landing(seed, true), 'cyan'],
  [/jtkp/i, () => frame(1), 'amber'],
  [/wpcx|itemShow/i, reveal],
  [/ck_0|banner|captain|reinforce|pilot|cutin|switch|start|win|lose/i, banner],
  [/back|_bg/i, back, 'blue'],
  [/light|revive|fuhuo/i, heal, 'gold'],
  [/repair|heal|cure|help|recover/i, heal, 'green'],
  [/missile|bullet|daodan/i, shot],
  [/muzzle|spark/i, (seed) => hit(seed, 0.7), 'amber'],
  [/burn|fire|flame/i, burning, 'fire'],
  [/shield|guard|dome|armor/i, dome, 'cyan'],
  [/boom|blast|explo|bomb|die/i, blast, 'fire'],
  [/beam|laser|ray/i, beam, 'cyan'],
  [/slash|cut|blade/i, slash],
  [/bolt|thunder|shock|stun/i, bolt, 'violet'],
  [/charge|xuli|gather/i, charge],
  [/cast|skill/i, cast],
  [/loop|buff|aura|halo|ring/i, aura],
  [/kinetic|hit_a|hurt/i, (seed) => hit(seed), 'amber'],
  [/load|wait/i, spin, 'cyan'],
  [/hit/i, (seed) => hit(seed)],
];

/** Where the name tells nothing: in the interface a light, on the stage a hit. */
export const plainUi = reveal;
export const plainStage = (seed: number) => hit(seed);
export const frameGlow = frame;
