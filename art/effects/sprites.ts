import type { Sprite } from '../draw/atlas';
import { roundGradient } from '../draw/svg';

/** What effects are put together from, in one colour with its bright core. Each is drawn about its middle. */
export interface Glow {
  color: string;
  bright: string;
}

const square = (name: string, r: number, shapes: string): Sprite => ({ name, box: [-r, -r, r, r], shapes });
const wide = (name: string, x: number, y: number, shapes: string): Sprite => ({ name, box: [-x, -y, x, y], shapes });

export const glowDefs = ({ color, bright }: Glow) =>
  roundGradient('soft', [
    [0, bright, 0.95],
    [0.25, color, 0.6],
    [0.6, color, 0.18],
    [1, color, 0],
  ]) +
  roundGradient('ball', [
    [0, '#ffffff'],
    [0.35, bright],
    [0.8, color],
    [1, color, 0],
  ]);

type Make = (glow: Glow) => Sprite;

export const sprites = {
  glow: () => square('glow', 60, '<circle r="60" fill="url(#soft)"/>'),
  ball: () => square('ball', 20, '<circle r="20" fill="url(#ball)"/>'),
  ring: ({ color, bright }) =>
    square(
      'ring',
      62,
      `<circle r="56" fill="none" stroke="${color}" stroke-width="7" opacity=".5"/><circle r="56" fill="none" stroke="${bright}" stroke-width="2.5"/>`,
    ),
  disc: ({ color, bright }) =>
    wide(
      'disc',
      92,
      30,
      `<ellipse rx="88" ry="26" fill="${color}" opacity=".16"/><ellipse rx="88" ry="26" fill="none" stroke="${bright}" stroke-width="2.5"/><ellipse rx="68" ry="19" fill="none" stroke="${color}" stroke-width="2" stroke-dasharray="14 8"/>`,
    ),
  spark: ({ bright }) => wide('spark', 26, 5, `<path d="M-26 0L6 -4.5L26 0L6 4.5Z" fill="${bright}"/>`),
  star: ({ color, bright }) =>
    square(
      'star',
      50,
      `<path d="M0 -48L8 -8L48 0L8 8L0 48L-8 8L-48 0L-8 -8Z" fill="${color}" opacity=".8"/><path d="M0 -30L5 -5L30 0L5 5L0 30L-5 5L-30 0L-5 -5Z" fill="#fff"/><path d="M-14 -14L0 -5L14 -14L5 0L14 14L0 5L-14 14L-5 0Z" fill="${bright}"/>`,
    ),
  puff: () =>
    square(
      'puff',
      34,
      '<path d="M-30 -6L-20 -26L4 -32L26 -20L32 4L18 26L-8 31L-26 18Z" fill="#5d6b7a" opacity=".75"/><path d="M-20 -22L4 -30L24 -18L10 -2L-12 -4Z" fill="#93a2b2" opacity=".8"/>',
    ),
  fire: ({ color, bright }) =>
    square(
      'fire',
      44,
      `<path d="M-38 4L-26 -14L-30 -32L-8 -28L6 -42L16 -24L38 -22L30 -2L42 16L20 20L12 40L-6 28L-28 34L-24 16Z" fill="${color}"/><path d="M-22 2L-14 -16L4 -24L18 -10L24 8L8 20L-12 18Z" fill="${bright}"/><path d="M-8 -2L4 -10L10 4L-2 10Z" fill="#fff"/>`,
    ),
  flame: ({ color, bright }) => ({
    name: 'flame',
    box: [-20, -72, 20, 6],
    shapes: `<path d="M-18 0C-20 -22 -6 -30 -4 -70C8 -50 20 -24 16 0Z" fill="${color}" opacity=".85"/><path d="M-9 0C-10 -14 0 -22 1 -42C8 -26 11 -12 8 0Z" fill="${bright}"/>`,
  }),
  shard: () =>
    square(
      'shard',
      12,
      '<path d="M-10 -4L2 -10L10 2L-2 9Z" fill="#4b5a6b"/><path d="M-10 -4L2 -10L4 0Z" fill="#8fa3b5"/>',
    ),
  plus: ({ color, bright }) =>
    square(
      'plus',
      14,
      `<path d="M-4 -13H4V-4H13V4H4V13H-4V4H-13V-4H-4Z" fill="${color}"/><path d="M0 -13H4V-4H13V0H0Z" fill="${bright}"/>`,
    ),
  beam: ({ color, bright }) => ({
    name: 'beam',
    box: [0, -30, 420, 30],
    shapes: `<path d="M0 0L26 -26H400L420 0L400 26H26Z" fill="${color}" opacity=".45"/><path d="M0 0L20 -14H406L418 0L406 14H20Z" fill="${bright}"/><path d="M8 -5H410V5H8Z" fill="#fff"/>`,
  }),
  streak: ({ color, bright }) =>
    wide(
      'streak',
      52,
      9,
      `<path d="M-52 0L20 -8L50 0L20 8Z" fill="${color}" opacity=".8"/><path d="M-18 0L24 -4L46 0L24 4Z" fill="${bright}"/>`,
    ),
  shaft: ({ color, bright }) => ({
    name: 'shaft',
    box: [-40, -320, 40, 0],
    shapes: `<path d="M-16 -320H16L38 0H-38Z" fill="${color}" opacity=".28"/><path d="M-6 -320H6L18 0H-18Z" fill="${bright}" opacity=".5"/>`,
  }),
  dome: ({ color, bright }) => ({
    name: 'dome',
    box: [-84, -190, 84, 10],
    shapes: `<path d="M-80 4V-96L-44 -164L0 -186L44 -164L80 -96V4L44 9H-44Z" fill="${color}" opacity=".16" stroke="${bright}" stroke-width="2"/><path d="M-44 -164L-28 -88L-44 9M44 -164L28 -88L44 9M-80 -96L-28 -88H28L80 -96M0 -186V-88" fill="none" stroke="${bright}" stroke-width="1.2" opacity=".7"/>`,
  }),
  slash: ({ color, bright }) =>
    wide(
      'slash',
      96,
      40,
      `<path d="M-94 26C-40 -26 40 -44 94 -30C44 -24 -20 -2 -94 26Z" fill="${color}"/><path d="M-70 16C-24 -20 36 -36 84 -28C40 -22 -16 -6 -70 16Z" fill="#fff"/><path d="M-94 26C-60 -4 -20 -24 20 -32" fill="none" stroke="${bright}" stroke-width="2"/>`,
    ),
  bolt: ({ color, bright }) => ({
    name: 'bolt',
    box: [-34, -230, 34, 4],
    shapes: `<path d="M-8 -230L18 -150L-4 -140L26 -64L4 -58L10 4L-22 -76L0 -84L-28 -156L-6 -164L-22 -230Z" fill="${color}" opacity=".8"/><path d="M-14 -228L6 -152L-14 -144L14 -72L-6 -66L8 -2L-8 -78L10 -84L-18 -156L2 -162Z" fill="${bright}"/>`,
  }),
  rays: ({ color, bright }) =>
    square(
      'rays',
      140,
      Array.from(
        { length: 12 },
        (_, i) =>
          `<path d="M0 0L${i % 2 ? 9 : 16} -${i % 2 ? 104 : 138}H-${i % 2 ? 9 : 16}Z" fill="${i % 2 ? bright : color}" opacity=".34" transform="rotate(${i * 30})"/>`,
      ).join(''),
    ),
  corner: ({ color, bright }) =>
    square(
      'corner',
      56,
      `<path d="M-49 -39L-39 -49H49V39L39 49H-49Z" fill="none" stroke="${color}" stroke-width="6" opacity=".55"/><path d="M-49 -39L-39 -49H49V39L39 49H-49Z" fill="none" stroke="${bright}" stroke-width="2"/>`,
    ),
  band: ({ color, bright }) =>
    wide(
      'band',
      640,
      80,
      `<path d="M-640 -56L600 -80L640 56L-600 80Z" fill="#0b121b" opacity=".82"/><path d="M-640 -56L600 -80L602 -72L-638 -48ZM-602 72L638 48L640 56L-600 80Z" fill="${color}"/><path d="M-300 -30L420 -44L424 -38L-296 -24ZM-420 40L240 28L242 33L-418 45Z" fill="${bright}" opacity=".3"/>`,
    ),
} satisfies Record<string, Make>;

export type SpriteName = keyof typeof sprites;
