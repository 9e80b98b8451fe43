import { mixColors } from '../draw/palette';
import { randomRow } from '../draw/random';

/** Ground of flat triangles, as the machines are of flat faces: heights by noise, colours by height, shade by slope. */
export interface Land {
  columns: number;
  rows: number;
  height(u: number, v: number): number;
  color(height: number, u: number, v: number): string;
  /** From the grid (0 to 1) and the height to the screen. */
  place(u: number, v: number, height: number): [x: number, y: number];
  seed: number;
  /** How much a slope changes the colour. */
  relief?: number;
}

/** Fewer colours, so that more faces share a path: a picture is drawn the faster the fewer paths it has. */
const snapped = (color: string) =>
  color.replace(/[0-9a-f]{2}/g, (two) =>
    Math.min(248, Math.round(Number.parseInt(two, 16) / 6) * 6)
      .toString(16)
      .padStart(2, '0'),
  );

export function terrain({ columns, rows, height, color, place, seed, relief = 1 }: Land): string {
  const random = randomRow(seed);
  const points = Array.from({ length: (columns + 1) * (rows + 1) }, (_, i) => {
    const u = ((i % (columns + 1)) + (random() - 0.5) * 0.7) / columns;
    const v = (Math.floor(i / (columns + 1)) + (random() - 0.5) * 0.7) / rows;
    const h = height(u, v);
    return { u, v, h, at: place(u, v, h) };
  });
  const byColor = new Map<string, string>();
  const face = (...corners: number[]) => {
    const [a, b, c] = corners.map((i) => points[i]);
    const [ux, uy, uh, vx, vy, vh] = [b.u - a.u, b.v - a.v, b.h - a.h, c.u - a.u, c.v - a.v, c.h - a.h];
    const flat = ux * vy - uy * vx;
    const [slopeX, slopeY] = [(uh * vy - vh * uy) / flat, (vh * ux - uh * vx) / flat];
    const light = Math.max(-1, Math.min(1, (-slopeX * 0.8 + slopeY * 0.6) * 0.16 * relief));
    const h = (a.h + b.h + c.h) / 3;
    const [u, v] = [(a.u + b.u + c.u) / 3, (a.v + b.v + c.v) / 3];
    const plain = color(h, u, v);
    const step = Math.round(light * 9) / 9;
    const fill = snapped(
      step < 0 ? mixColors(plain, '#050c15', -step * 0.75) : mixColors(plain, '#d9f1fa', step * 0.42),
    );
    const d = `M${[a, b, c].map(({ at: [x, y] }) => `${x.toFixed(1)} ${y.toFixed(1)}`).join('L')}Z`;
    byColor.set(fill, (byColor.get(fill) ?? '') + d);
  };
  for (let j = 0; j < rows; j++)
    for (let i = 0; i < columns; i++) {
      const k = j * (columns + 1) + i;
      face(k, k + 1, k + columns + 1);
      face(k + 1, k + columns + 2, k + columns + 1);
    }
  // A thin line of the same colour closes the seams.
  return [...byColor].map(([fill, d]) => `<path d="${d}" fill="${fill}" stroke="${fill}" stroke-width=".8"/>`).join('');
}
