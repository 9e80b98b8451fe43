import { noise } from '../draw/noise';
import { colors, mixColors } from '../draw/palette';
import { randomRow, seedOf } from '../draw/random';
import { path, svg } from '../draw/svg';

/** One picture of a chapter's map. */
const tile = { width: 512, height: 720 };

/** What a chapter's land is made of, and the stream that crosses it. */
interface Scene {
  low: string;
  high: string;
  /** The ground near the stream. */
  shore: string;
  /** From its bank to its middle. */
  stream: readonly [string, string, string, string];
  /** What drifts on it. */
  crust: string;
  /** Where it flows, as a share of the height. */
  course(x: number): number;
}

const scenes: Record<string, Scene> = {
  // The station's own rock: cooling water between cold ridges.
  story_0: {
    low: '#0f1f2e',
    high: '#2c546b',
    shore: '#1f7f94',
    stream: ['#0c2433', '#146a80', '#2fb4cc', '#9df0fa'],
    crust: '#11455a',
    course: (x) => 0.56 + Math.sin(x / 290 + 2.4) * 0.1 + Math.sin(x / 110) * 0.02,
  },
  // The docks: violet dusk, and the last light on the canal.
  story_1: {
    low: '#1a1730',
    high: '#544a78',
    shore: '#8f7a4a',
    stream: ['#2a2030', '#7a6238', '#c9a458', '#ffe9b0'],
    crust: '#5a4530',
    course: (x) => 0.36 + Math.sin(x / 340) * 0.13 + Math.sin(x / 130 + 1) * 0.02,
  },
  // The night side of a furnace world: a river of melt.
  story_2: {
    low: '#0f1d2b',
    high: '#31566e',
    shore: '#b0431f',
    stream: ['#35140f', '#b03c16', '#f0772a', '#ffb550'],
    crust: '#7a2a14',
    course: (x) => 0.45 + Math.sin(x / 213 + 0.9) * 0.1 + Math.sin(x / 96) * 0.02,
  },
};

const cell = { width: 30, height: 24 };
const rows = 34;
const banks = [25, 20, 14, 7.5];

/**
 * Ground of flat triangles, as the machines are of flat faces: heights by noise, colours by height, shade by slope. Each
 * corner depends on its place alone, so that a tile joins the next.
 */
export function landTile(sceneId: string, number: number): string {
  const scene = scenes[sceneId] ?? Object.values(scenes)[seedOf(sceneId) % Object.keys(scenes).length];
  const seed = seedOf(sceneId);
  const hills = noise(seed);
  const left = (number - 1) * tile.width;
  const away = (x: number, y: number) => Math.abs(y / tile.height - scene.course(x));
  const corner = (i: number, j: number) => {
    const random = randomRow(seed + i * 977 + j * 131_071);
    const x = (i + (random() - 0.5) * 0.7) * cell.width;
    const y = (j - 2 + (random() - 0.5) * 0.7) * cell.height;
    const h = Math.min(1, away(x, y) * 7) * (0.2 + hills(x / 190, y / 130) * 1.5);
    return { x, y, h, seen: `${(x - left).toFixed(1)} ${(y - h * 44 + 24).toFixed(1)}` };
  };
  const first = Math.floor(left / cell.width) - 1;
  const columns = Math.ceil(tile.width / cell.width) + 3;
  const corners = Array.from({ length: rows + 1 }, (_, j) =>
    Array.from({ length: columns + 1 }, (_, i) => corner(first + i, j)),
  );

  const byColor = new Map<string, string>();
  const face = (...[a, b, c]: ReturnType<typeof corner>[]) => {
    const [x, y, h] = [(a.x + b.x + c.x) / 3, (a.y + b.y + c.y) / 3, (a.h + b.h + c.h) / 3];
    const ground = mixColors(scene.low, scene.high, Math.min(1, h * h * 0.75));
    const plain = mixColors(ground, scene.shore, Math.max(0, 0.62 - away(x, y) * 6.5));
    const color = lit(plain, slope(a, b, c));
    byColor.set(color, `${byColor.get(color) ?? ''}M${a.seen}L${b.seen}L${c.seen}Z`);
  };
  for (let j = 0; j < rows; j++)
    for (let i = 0; i < columns; i++) {
      const [here, next, below, across] = [corners[j][i], corners[j][i + 1], corners[j + 1][i], corners[j + 1][i + 1]];
      face(here, next, below);
      face(next, across, below);
    }
  // A thin line of the same colour closes the seams.
  const ground = [...byColor].map(([color, d]) => path(d, color, `stroke="${color}" stroke-width=".8"`)).join('');
  return svg(tile, path('M0 0H512V720H0Z', colors.ink) + ground + stream(scene, seed, left));
}

type Corner = { x: number; y: number; h: number };

/** How far a face looks into the light, from -1 to 1, in few steps. */
function slope(a: Corner, b: Corner, c: Corner): number {
  const [ux, uy, uh, vx, vy, vh] = [b.x - a.x, b.y - a.y, b.h - a.h, c.x - a.x, c.y - a.y, c.h - a.h];
  const flat = ux * vy - uy * vx;
  const light = ((-(uh * vy - vh * uy) * 0.8 + (vh * ux - uh * vx) * 0.6) / flat) * 62;
  return Math.round(Math.max(-1, Math.min(1, light)) * 9) / 9;
}

/** Fewer colours, so that more faces share a path: a picture is drawn the faster the fewer paths it has. */
const lit = (plain: string, step: number) =>
  (step < 0 ? mixColors(plain, '#050c15', -step * 0.75) : mixColors(plain, '#d9f1fa', step * 0.3)).replace(
    /[0-9a-f]{2}/g,
    (two) =>
      Math.min(248, Math.round(Number.parseInt(two, 16) / 6) * 6)
        .toString(16)
        .padStart(2, '0'),
  );

/** Each colour of the stream has banks of its own; crusts drift on it. */
function stream(scene: Scene, seed: number, left: number): string {
  const step = 27;
  const first = Math.floor(left / step) - 2;
  const bed = Array.from({ length: Math.ceil(tile.width / step) + 5 }, (_, i) => first + i);
  const at = (i: number) => [i * step - left, scene.course(i * step) * tile.height + 24] as const;
  const flow = (color: string, wide: number, more = '') => {
    const bank = (side: number) =>
      bed.map((i) => {
        const random = randomRow(seed + i * 31 + wide * 7 + side);
        const [x, y] = at(i);
        return `${(x + (random() - 0.5) * 14).toFixed(0)} ${(y + side * wide * (0.62 + random() * 0.76)).toFixed(0)}`;
      });
    return path(`M${bank(-1).join('L')}L${bank(1).reverse().join('L')}Z`, color, more);
  };
  const crusts = bed.map((i) => {
    const random = randomRow(seed + i * 53);
    const [x, y] = at(i);
    return random() < 0.62 ? `M${x - 12} ${y + (random() - 0.5) * 14}l${6 + random() * 8} -5l10 6l-8 5z` : '';
  });
  const glow = [84, 58, 36].map((wide) => flow(scene.stream[2], wide, 'opacity=".1"')).join('');
  return glow + banks.map((wide, i) => flow(scene.stream[i], wide)).join('') + path(crusts.join(''), scene.crust);
}
