import { mixColors } from '../draw/palette';
import { randomRow } from '../draw/random';
import { downGradient, line, path, roundGradient, svg } from '../draw/svg';

/**
 * Rooms in which people talk. 0 to 1280 and 0 to 720 is what every screen shows, with room on all sides for longer and
 * taller ones; the speakers leave the middle from 420 to 860 free, the text begins at 540.
 */
const [left, top, width, height] = [-230, -130, 1740, 980];
const [right, bottom] = [left + width, top + height];

export const room = (body: string) => svg({ width, height, view: [left, top, width, height] }, body);

/** Everything from one height down to another. */
export const band = (from: number, to: number, fill: string, more = '') =>
  path(`M${left} ${from}H${right}V${to}H${left}Z`, fill, more);

/** The walls of a hall, and a floor whose planks run towards the far end. */
export function hall(walls: [high: string, low: string], floor: [far: string, near: string], edge = 470): string {
  const planks = Array.from(
    { length: 21 },
    (_, i) => `M${640 + (i - 10) * 46} ${edge}L${640 + (i - 10) * 300} ${bottom}`,
  );
  const seams = [30, 78, 150, 250].map((y) => `M${left} ${edge + y}H${right}`);
  return (
    `<defs>${downGradient('wall', [0, walls[0]], [1, walls[1]])}${downGradient('floor', [0, floor[0]], [0.4, floor[1]], [1, '#0b121b'])}</defs>` +
    band(top, edge, 'url(#wall)') +
    band(edge, bottom, 'url(#floor)') +
    line([...planks, ...seams].join(''), '#0b121b', 2, 'stroke-opacity=".42"')
  );
}

/** A pillar that stands on one side of the light, with lamps of its own. Near ones are darker. */
export function pillar(x: number, wide: number, lit: string, near: number, lamp = '#4fd1e8'): string {
  const cold = mixColors('#22384d', '#0c1724', near);
  const warm = mixColors(lit, '#0c1724', 0.35 + near * 0.3);
  const isLeft = x < 640;
  const side = isLeft ? x + wide * 0.8 : x;
  const rings = [-1, 0, 1, 2, 3, 4].map((i) => `M${x - 8} ${20 + i * 138}h${wide + 16}v18h${-wide - 16}z`).join('');
  const lamps = [-1, 1, 3].map((i) => `M${x + wide * 0.4} ${64 + i * 138}h${wide * 0.14}v56h${-wide * 0.14}z`).join('');
  return (
    path(`M${x} ${top}h${wide}V${bottom}h${-wide}Z`, cold) +
    path(`M${side} ${top}h${wide * 0.2}V${bottom}h${-wide * 0.2}Z`, warm) +
    path(rings, mixColors(cold, '#3c5a74', 0.3)) +
    path(lamps, lamp, 'opacity=".75"')
  );
}

/** The two nearest pillars of a hall. Faces stand before them. */
export const pillars = (lit: string, lamp?: string) =>
  pillar(-60, 130, lit, 0.9, lamp) +
  pillar(96, 64, lit, 0.5, lamp) +
  pillar(1120, 64, lit, 0.5, lamp) +
  pillar(1210, 130, lit, 0.9, lamp);

/** Light that fills the air around a place. */
export const haze = (x: number, y: number, far: number, color: string, strength: number) =>
  `<defs>${roundGradient(`haze${x}`, [
    [0, color, strength],
    [0.45, color, strength * 0.36],
    [1, color, 0],
  ])}</defs><ellipse cx="${x}" cy="${y}" rx="${far}" ry="${far * 0.8}" fill="url(#haze${x})"/>`;

/** Sparks, dust or leaves in the air. */
export function motes(count: number, color: string, seed = 8, size = 1): string {
  const random = randomRow(seed);
  const d = Array.from({ length: count }, () => {
    const [x, y, s] = [left + random() * width, top + random() * 660, (1 + random() * 2.4) * size];
    return `M${x.toFixed(0)} ${y.toFixed(0)}l${s.toFixed(1)} ${(-s * 2).toFixed(1)} ${s.toFixed(1)} ${(s * 2).toFixed(1)} ${(-s).toFixed(1)} ${(s * 1.4).toFixed(1)}z`;
  });
  return path(d.join(''), color, 'opacity=".8"');
}

/** A box in front of a wall: its front, and a lit edge above. */
export const crate = (x: number, y: number, wide: number, tall: number, color: string) =>
  path(`M${x} ${y}h${wide}v${tall}h${-wide}z`, color) +
  path(`M${x} ${y}h${wide}l-8 -9h${16 - wide}z`, mixColors(color, '#eaf6ff', 0.3));
