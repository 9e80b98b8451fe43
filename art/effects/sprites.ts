/*
 * Turns a pair of colours into SVG drawings, one function per sprite, each giving a name, a box of
 * left, top, right and bottom, and the shapes inside it. Heights grow downwards, so what stands on
 * the ground has negative ones. Some sprites fill with gradients by id, so the definitions from
 * `glowDefs` have to be in the same picture. The fire sprites are spread in first, and the keys of
 * all sprites form the type that the covering ones are checked against.
 */
import type { Sprite } from '../draw/atlas';
import { downGradient, group, line, path, roundGradient, short } from '../draw/svg';
import { fireSprites } from './fire';

/** What effects are put together from, in one colour with its bright core. Each is drawn about its middle. */
export interface Glow {
  /**
   * Goes as it is into fills, strokes and gradient stops, so it must be a colour that SVG accepts.
   */
  color: string;
  bright: string;
  /** What the sprite `sign` shows, on a field of 24 x 24. */
  sign?: string;
  /** What the sprite `debris` shows, 32 wide. */
  debris?: string;
}

/**
 * `r` is half the side. The box has to hold strokes as well: the ring has radius 56 and a stroke
 * of 7, so it reaches 59.5 in a box of 62.
 */
const square = (name: string, r: number, shapes: string): Sprite => ({ name, box: [-r, -r, r, r], shapes });
/**
 * `x` and `y` are half sizes: 92 and 30 give the disc a box of 184 x 60.
 */
const wide = (name: string, x: number, y: number, shapes: string): Sprite => ({ name, box: [-x, -y, x, y], shapes });

/** Thins out with its distance from the middle. */
const fading = (id: string, color: string, opacity: number, r: number) =>
  roundGradient(
    id,
    [
      [0, color, opacity],
      [0.5, color, opacity * 0.6],
      [1, color, 0],
    ],
    `gradientUnits="userSpaceOnUse" cx="0" cy="0" r="${r}"`,
  );

/**
 * The ids are fixed, so one picture can hold the gradients of one `Glow`; a second set would clash
 * with the first. `soft`, `ball`, the two rays and the two rises are what `glow`, `ball`, `rays`
 * and `shaft` refer to.
 */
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
  ]) +
  fading('ray', color, 0.6, 138) +
  fading('brightRay', bright, 0.6, 104) +
  downGradient('rise', [0, color, 0], [0.6, color, 0.5], [1, color, 0.7]) +
  downGradient('brightRise', [0, bright, 0], [0.5, bright, 0.8], [1, bright]);

type Make = (glow: Glow) => Sprite;

/** A blade of light between two circles, pointed at both ends; `thick` at its middle, which lies at +x. */
function lune(r: number, thick: number): string {
  // The circles have the same radius and their middles lie `thick` apart, at x 0 and x -thick, so
  // they cross halfway. For r 150 and thick 48 the tips are at x -24, y ±148.07, and the blade
  // spans x 102 to 150. `thick` must stay below 2r, or the root is NaN.
  const [x, y] = [short(-thick / 2), Math.sqrt(r * r - (thick * thick) / 4)];
  // One value sets both arc flags, large and sweep: 1 takes the long way round clockwise, 0 the
  // short way back. Both pass through the +x side.
  const arc = (sweep: 0 | 1, end: number) => `A${short(r)} ${short(r)} 0 ${sweep} ${sweep} ${x} ${short(end)}`;
  // The outer arc is the longer part of its circle, the inner one the shorter part of the other.
  return `M${x} ${short(-y)}${arc(1, y)}${arc(0, -y)}Z`;
}

/**
 * The origin is the middle of the circle and not of the blade, so turning the sprite swings the
 * blade around it.
 */
function crescent({ color, bright }: Glow): Sprite {
  // Each blade lies within the one before, from colour to white: at the middle they span 102 to
  // 150, 117.75 to 147.75, 128.5 to 145.5 and 136 to 144.
  const r = 150;
  // `at` is a share of the radius, `from` and `to` are angles in radians. The arc is drawn as the
  // short one, clockwise, so `to` must be greater than `from` by less than half a turn; the widest
  // here is 1.85.
  const thread = (at: number, from: number, to: number, stroke: string, width: number, opacity: number) => {
    // Both ends shift by the same 4, so the thread is still a true arc, about x -4.
    const end = (angle: number) => `${short(Math.cos(angle) * r * at - 4)} ${short(Math.sin(angle) * r * at)}`;
    return line(
      `M${end(from)}A${short(r * at)} ${short(r * at)} 0 0 1 ${end(to)}`,
      stroke,
      width,
      `opacity="${opacity}" stroke-linecap="round"`,
    );
  };
  return {
    name: 'crescent',
    box: [-30, -156, 164, 156],
    detail: 0.8,
    shapes:
      path(lune(r, 48), color, 'opacity=".5"') +
      path(lune(r * 0.985, 30), color, 'opacity=".9"') +
      path(lune(r * 0.97, 17), bright) +
      path(lune(r * 0.96, 8), '#ffffff') +
      // Threads along the blade keep it from looking like paper.
      [0, 1, 2, 3, 4]
        .map((i) =>
          thread(0.78 + i * 0.034, -0.8 + ((i * 5) % 4) * 0.2, 0.5 + ((i * 3) % 4) * 0.25, color, 1 + (i % 2), 0.7),
        )
        .join('') +
      thread(0.64, -0.7, 0.9, bright, 2, 0.6) +
      thread(1.04, -0.8, 0.7, bright, 1.6, 0.55),
  };
}

/**
 * The keys repeat the `name` inside each sprite; keep the two equal when adding one. A key here
 * replaces one of the same name from the fire sprites.
 */
export const sprites = {
  ...fireSprites,
  // The gradient has faded to nothing at the rim, so the circle may fill its box without a visible
  // edge.
  glow: () => ({ ...square('glow', 60, '<circle r="60" fill="url(#soft)"/>'), detail: 0.5 }),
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
  // Widest at x 10, so the short end leads towards +x and the long one trails. Recipes count on
  // this: `streaks` adds 180 degrees to point it at the middle.
  spark: ({ color, bright }) =>
    wide(
      'spark',
      30,
      4,
      `<path d="M-30 0L10 -3.6L30 0L10 3.6Z" fill="${color}"/><path d="M-14 0L12 -2L28 0L12 2Z" fill="${bright}"/>`,
    ),
  /** Where something strikes: a white-hot heart with uneven rays. */
  star: ({ color, bright }) => {
    // Even corners are tips of uneven length, odd ones lie at `broad` between them. `i / 2` is a
    // whole index because odd corners never reach the list: corner 4 takes 0.78, so with `long` 58
    // it lies 45.24 out. `turn` is in radians.
    const rays = (long: number, broad: number, turn: number, fill: string) =>
      path(
        `M${Array.from({ length: 16 }, (_, i) => {
          const angle = (i / 16) * 2 * Math.PI + turn;
          const r = i % 2 ? broad : long * [1, 0.55, 0.78, 0.5, 0.92, 0.6, 0.7, 0.48][i / 2];
          return `${short(Math.cos(angle) * r)} ${short(Math.sin(angle) * r)}`;
        }).join('L')}Z`,
        fill,
      );
    // The small turns keep the tips of the three layers from lying on one another.
    return square('star', 60, rays(58, 13, 0, color) + rays(42, 10, 0.05, bright) + rays(24, 8, 0.2, '#ffffff'));
  },
  /** The cut of a blade: a hair of white in its colour. */
  cut: ({ color, bright }) =>
    wide(
      'cut',
      150,
      12,
      `<path d="M-150 0L-20 -11L150 0L-20 11Z" fill="${color}" opacity=".6"/><path d="M-130 0L-10 -5L140 0L-10 5Z" fill="${bright}"/><path d="M-100 0L0 -2L120 0L0 2Z" fill="#fff"/>`,
    ),
  crescent,
  fire: ({ color, bright }) =>
    square(
      'fire',
      44,
      `<path d="M-38 4L-26 -14L-30 -32L-8 -28L6 -42L16 -24L38 -22L30 -2L42 16L20 20L12 40L-6 28L-28 34L-24 16Z" fill="${color}"/><path d="M-22 2L-14 -16L4 -24L18 -10L24 8L8 20L-12 18Z" fill="${bright}"/><path d="M-8 -2L4 -10L10 4L-2 10Z" fill="#fff"/>`,
    ),
  // Stands on its foot near y 0, so scaling makes it grow upwards.
  flame: ({ color, bright }) => ({
    name: 'flame',
    box: [-22, -74, 22, 14],
    shapes:
      path('M-18 -6C-20 -24 -6 -32 -4 -72C8 -52 20 -26 17 -6C14 8 -14 8 -18 -6Z', color, 'opacity=".8"') +
      path('M-9 -4C-10 -16 0 -24 1 -44C8 -28 11 -14 8 -4C6 3 -7 3 -9 -4Z', bright, 'opacity=".8"'),
  }),
  /** The sign of a buff, as large as a head. */
  sign: ({ color, bright, sign = '' }) =>
    square(
      'sign',
      34,
      group(
        'translate(-26.4 -26.4) scale(2.2)',
        path(
          sign,
          bright,
          `fill-rule="evenodd" stroke="${color}" stroke-width="2.4" paint-order="stroke" stroke-linejoin="round"`,
        ),
      ),
    ),
  /** Ice that has grown round legs and feet; the ground is at 0. */
  ice: () => ({
    name: 'ice',
    box: [-92, -130, 92, 16],
    shapes:
      path(
        'M-88 8L-74 -52L-58 -10L-40 -104L-18 -30L6 -124L28 -34L50 -92L62 -14L80 -58L90 8L0 14Z',
        '#7fd0f0',
        'opacity=".62"',
      ) +
      path(
        'M-40 -104L-18 -30L-24 8L-46 8ZM6 -124L28 -34L20 10L2 12ZM50 -92L62 -14L58 8L46 9Z',
        '#d8f6ff',
        'opacity=".75"',
      ) +
      path('M-88 8L-74 -52L-66 8ZM80 -58L90 8L72 8Z', '#3f8fc0', 'opacity=".7"'),
  }),
  // The bright part covers just the upper right quarter, as if light fell from there.
  plus: ({ color, bright }) =>
    square(
      'plus',
      14,
      `<path d="M-4 -13H4V-4H13V4H4V13H-4V4H-13V-4H-4Z" fill="${color}"/><path d="M0 -13H4V-4H13V0H0Z" fill="${bright}"/>`,
    ),
  // `debris` is markup put in as it is, unlike `sign`, which is the data of a single path.
  debris: ({ debris = '' }) => square('debris', 18, debris),
  chevron: ({ color, bright }) =>
    square(
      'chevron',
      20,
      `<path d="M0 -14L18 4V14L0 -4L-18 14V4Z" fill="${color}"/><path d="M0 -14L18 4V8L0 -9L-18 8V4Z" fill="${bright}"/>`,
    ),
  /** A lance of light from its foot at the bone towards +x. */
  beam: ({ color, bright }) => ({
    name: 'beam',
    box: [0, -34, 420, 34],
    shapes: `<path d="M0 -8L420 -32V32L0 8Z" fill="${color}" opacity=".3"/><path d="M0 -5L420 -19V19L0 5Z" fill="${color}" opacity=".8"/><path d="M0 -2L420 -8V8L0 2Z" fill="${bright}"/><path d="M0 -1L420 -4V4L0 1Z" fill="#fff"/>`,
  }),
  /** A shot on its way: a bright head and a tail that thins out. */
  tracer: ({ color, bright }) => ({
    name: 'tracer',
    box: [-150, -12, 18, 12],
    shapes: `<path d="M-150 0L4 -11L18 0L4 11Z" fill="${color}" opacity=".35"/><path d="M-120 0L6 -5L16 0L6 5Z" fill="${color}"/><path d="M-70 0L6 -2.6L15 0L6 2.6Z" fill="#fff"/><path d="M-90 0L0 -3.4L0 3.4Z" fill="${bright}"/>`,
  }),
  streak: ({ color, bright }) =>
    wide(
      'streak',
      52,
      9,
      `<path d="M-52 0L20 -8L50 0L20 8Z" fill="${color}" opacity=".8"/><path d="M-18 0L24 -4L46 0L24 4Z" fill="${bright}"/>`,
    ),
  // The bone is at the foot, where the light is widest and strongest; it thins out to nothing at
  // the top.
  shaft: () => ({
    name: 'shaft',
    detail: 0.6,
    box: [-46, -340, 46, 0],
    shapes:
      path('M-22 -340H22L44 0H-44Z', 'url(#rise)', 'opacity=".5"') +
      path('M-12 -340H12L28 0H-28Z', 'url(#rise)', 'opacity=".7"') +
      path('M-4 -340H4L12 0H-12Z', 'url(#brightRise)', 'opacity=".8"'),
  }),
  dome: ({ color, bright }) => ({
    name: 'dome',
    box: [-84, -190, 84, 10],
    shapes: `<path d="M-80 4V-96L-44 -164L0 -186L44 -164L80 -96V4L44 9H-44Z" fill="${color}" opacity=".16" stroke="${bright}" stroke-width="2"/><path d="M-44 -164L-28 -88L-44 9M44 -164L28 -88L44 9M-80 -96L-28 -88H28L80 -96M0 -186V-88" fill="none" stroke="${bright}" stroke-width="1.2" opacity=".7"/>`,
  }),
  // It ends at the bone, so placing the bone places the strike.
  bolt: ({ color, bright }) => ({
    name: 'bolt',
    box: [-34, -230, 34, 4],
    shapes: `<path d="M-8 -230L18 -150L-4 -140L26 -64L4 -58L10 4L-22 -76L0 -84L-28 -156L-6 -164L-22 -230Z" fill="${color}" opacity=".8"/><path d="M-14 -228L6 -152L-14 -144L14 -72L-6 -66L8 -2L-8 -78L10 -84L-18 -156L2 -162Z" fill="${bright}"/>`,
  }),
  // Twelve wedges, 30 degrees apart, long and short in turn. Their gradients are measured from the
  // origin, with radii 138 and 104 like the wedges, so each ray fades towards its far end;
  // measured by its own box, it would be brightest halfway along.
  rays: () => ({
    ...square(
      'rays',
      140,
      Array.from(
        { length: 12 },
        (_, i) =>
          `<path d="M0 0L${i % 2 ? 9 : 16} -${i % 2 ? 104 : 138}H-${i % 2 ? 9 : 16}Z" fill="url(#${i % 2 ? 'brightRay' : 'ray'})" transform="rotate(${i * 30})"/>`,
      ).join(''),
    ),
    detail: 0.6,
  }),
  corner: ({ color, bright }) =>
    square(
      'corner',
      56,
      `<path d="M-49 -39L-39 -49H49V39L39 49H-49Z" fill="none" stroke="${color}" stroke-width="6" opacity=".55"/><path d="M-49 -39L-39 -49H49V39L39 49H-49Z" fill="none" stroke="${bright}" stroke-width="2"/>`,
    ),
  // Its ground is nearly black, which would add next to nothing as light, so the band has to be in
  // `covering`.
  band: ({ color, bright }) =>
    wide(
      'band',
      640,
      80,
      `<path d="M-640 -56L600 -80L640 56L-600 80Z" fill="#0b121b" opacity=".82"/><path d="M-640 -56L600 -80L602 -72L-638 -48ZM-602 72L638 48L640 56L-600 80Z" fill="${color}"/><path d="M-300 -30L420 -44L424 -38L-296 -24ZM-420 40L240 28L242 33L-418 45Z" fill="${bright}" opacity=".3"/>`,
    ),
} satisfies Record<string, Make>;

/**
 * `satisfies` checks the entries but keeps their exact keys; a type annotation on `sprites` would
 * widen this to any string.
 */
export type SpriteName = keyof typeof sprites;

/** These hide what lies behind them; all others add their light to it. */
export const covering: ReadonlySet<SpriteName> = new Set([
  'fireball',
  'cooling',
  'puff',
  'shard',
  'debris',
  'band',
  'sign',
  'ice',
]);
