/*
 * Builds the map of a chapter as tiles that join without a seam. `landTile` makes a grid of
 * corners with heights, colours the triangles between them, then lays the streams and the strewn
 * things on top. Everything is reckoned in places of the whole map, and `left` is taken off only
 * when a point is written out. Random numbers are seeded anew from the scene and the grid place,
 * never from the tile; otherwise two neighbours would disagree at their common edge.
 */
import { noise } from '../draw/noise';
import { colors, mixColors } from '../draw/palette';
import { randomRow, seedOf } from '../draw/random';
import { path, svg } from '../draw/svg';
import { type Scene, scenes } from './scenes';
import { thingAt } from './strewn';

/** One picture of a chapter's map. */
const tile = { width: 512, height: 720 };

const cell = { width: 30, height: 24 };
/**
 * With the two rows above the top, 34 rows reach from -48 to 768, so that corners pushed about by
 * chance and height still cover the 720.
 */
const rows = 34;
/**
 * Widest first, as each band is painted over the last. The place in this list also picks the
 * colour, so a scene needs four stream colours.
 */
const banks = [25, 20, 14, 7.5];

/**
 * Ground of flat triangles, as the machines are of flat faces: heights by noise, colours by height, shade by slope. Each
 * corner depends on its place alone, so that a tile joins the next.
 */
export function landTile(sceneId: string, number: number): string {
  const scene = scenes[sceneId] ?? Object.values(scenes)[seedOf(sceneId) % Object.keys(scenes).length];
  const seed = seedOf(sceneId);
  const hills = noise(seed);
  // Tiles count from 1: the first begins at 0, the second at 512.
  const left = (number - 1) * tile.width;
  // Distance to the nearest stream, measured straight up or down as a part of the tile's height.
  const away = (x: number, y: number) =>
    Math.min(...scene.courses.map((course) => Math.abs(y / tile.height - course(x))));
  const rise = (x: number, y: number) => {
    // Ground is flat at the water and reaches its full height a seventh of the tile away. With
    // terraces it is cut into steps of 1 / (2 * terraces): for 2 terraces, .6 becomes .5.
    const height = Math.min(1, away(x, y) * 7) * (0.2 + hills(x / 190, y / 130) * 1.5) * scene.relief;
    return scene.terraces ? Math.floor(height * scene.terraces * 2) / scene.terraces / 2 : height;
  };
  const corner = (i: number, j: number) => {
    const random = randomRow(seed + i * 977 + j * 131_071);
    // The shift is at most .35 of a cell either way, so neighbouring corners can't change places.
    const x = (i + (random() - 0.5) * 0.7) * cell.width;
    const y = (j - 2 + (random() - 0.5) * 0.7) * cell.height;
    const h = rise(x, y);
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
    const ground = mixColors(scene.low, scene.high, Math.min(1, (h / scene.relief) ** 2 * 0.75));
    // The shore's colour has a share of .62 at the water and is gone at about .095 of the height,
    // some 69 units away.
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
  const streams = scene.courses.map((course, arm) => stream(scene, course, seed + arm * 7919, left));
  const standing = strewn(scene, seed, left, away, hills);
  return svg(tile, path('M0 0H512V720H0Z', colors.ink) + ground + streams.join('') + standing);
}

const plot = { width: 30, height: 22 };

/** Things stand in groups, away from the water; those of a row are drawn together, the nearer rows over the others. */
function strewn(
  scene: Scene,
  seed: number,
  left: number,
  away: (x: number, y: number) => number,
  hills: (x: number, y: number) => number,
): string {
  // The 40 units to spare on each side let a thing that stands across the edge be drawn in both
  // tiles.
  const first = Math.floor((left - 40) / plot.width);
  const columns = Math.ceil((tile.width + 80) / plot.width) + 1;
  let out = '';
  for (let row = 0; row < tile.height / plot.height + 3; row++) {
    const byColor = new Map<string, string>();
    for (let column = first; column < first + columns; column++) {
      const random = randomRow(seed + column * 613 + row * 52_711);
      const [x, y] = [(column + random()) * plot.width, (row + random() * 0.8) * plot.height];
      const grove = hills(x / 120 + 31, y / 90 + 17);
      // Each kind draws a number until one fits, so earlier kinds go first and reordering them
      // changes the map. For a `thick` of .5 and a `grove` of .8 the chance is (.8 - .62 + .3) *
      // 1.2, about .58.
      const kind = scene.strewn.find(({ thick }) => random() < (grove - 0.62 + thick * 0.6) * 2.4 * thick);
      if (!kind || away(x, y - 12) < 0.055 * scene.width + 0.012) continue;
      for (const [color, d] of thingAt(kind.thing, x - left, y, random))
        byColor.set(color, (byColor.get(color) ?? '') + d);
    }
    out += [...byColor].map(([color, d]) => path(d, color)).join('');
  }
  return out;
}

type Corner = { x: number; y: number; h: number };

/** How far a face looks into the light, from -1 to 1, in few steps. */
function slope(a: Corner, b: Corner, c: Corner): number {
  const [ux, uy, uh, vx, vy, vh] = [b.x - a.x, b.y - a.y, b.h - a.h, c.x - a.x, c.y - a.y, c.h - a.h];
  const flat = ux * vy - uy * vx;
  // Divided by `flat`, the brackets are the rise along x and along y, whatever the order of the
  // corners. Ground that rises to the right gets darker: a rise of .01 gives -.496, which is
  // rounded to -4 / 9.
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
function stream(scene: Scene, course: (x: number) => number, seed: number, left: number): string {
  const step = 27;
  const first = Math.floor(left / step) - 2;
  const bed = Array.from({ length: Math.ceil(tile.width / step) + 5 }, (_, i) => first + i);
  const at = (i: number) => [i * step - left, course(i * step) * tile.height + 24] as const;
  const flow = (color: string, wide: number, more = '') => {
    const bank = (side: number) =>
      bed.map((i) => {
        // Width and side are in the seed, so each bank has its own ragged line.
        const random = randomRow(seed + i * 31 + wide * 7 + side);
        const [x, y] = at(i);
        return `${(x + (random() - 0.5) * 14).toFixed(0)} ${(y + side * wide * scene.width * (0.62 + random() * 0.76)).toFixed(0)}`;
      });
    // One bank runs left to right and the other back, or the outline would cross itself.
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
