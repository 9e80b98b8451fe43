/*
 * Makes the light and loose matter of the pictures: gradients' stops, blots, rays, splinters,
 * sparks, specks and steam. The scattering functions draw their numbers from a row started by a
 * seed, so a seed stands for one particular scatter. Some return only path data, which the caller
 * must fill or stroke; others return finished elements with a gradient or filter of their own.
 * Stops are given to `fade` flat, in threes, and passed on to `glow` or `rays`.
 */
import { randomRow } from '../draw/random';
import { roundGradient, type Stop, short } from '../draw/svg';

/** The stops of a gradient: offset, colour and opacity, one after the other. */
export const fade = (...flat: (number | string)[]): Stop[] =>
  Array.from({ length: flat.length / 3 }, (_, i) => [
    Number(flat[i * 3]),
    String(flat[i * 3 + 1]),
    Number(flat[i * 3 + 2]),
  ]);

/** A soft blot of light. */
export const glow = (id: string, x: number, y: number, rx: number, ry: number, stops: readonly Stop[]) =>
  `${roundGradient(id, stops)}<ellipse cx="${x}" cy="${y}" rx="${rx}" ry="${ry}" fill="url(#${id})"/>`;

interface Beams {
  count: number;
  seed: number;
  /**
   * Length of the longest ray; the others end anywhere from 60% of it.
   */
  reach: number;
  /** Where they begin, and the widest in degrees. */
  from?: number;
  width?: number;
}

/** Rays of uneven width from one point; they fade before they end. */
export function rays(
  x: number,
  y: number,
  stops: readonly Stop[],
  { count, seed, reach, from = 0, width = 9 }: Beams,
): string {
  // One row feeds all rays in turn, so adding, removing or moving a call to random() changes
  // everything drawn after it. The same holds for the other functions here.
  const random = randomRow(seed);
  const at = (angle: number, r: number) =>
    `${short(x + Math.cos((angle * Math.PI) / 180) * r)} ${short(y + Math.sin((angle * Math.PI) / 180) * r)}`;
  const beams = Array.from({ length: count }, (_, i) => {
    // Every ray stays in the first 80% of its own sector, so no two start at the same angle. With
    // count 10, ray 2 lies between 72 and 100.8 degrees.
    const angle = ((i + random() * 0.8) * 360) / count;
    // The square makes thin rays more frequent than wide ones: at width 9 the half angle runs from
    // 0.675 to 4.5 degrees, and a random value of 0.5 gives only 1.63.
    const half = (0.15 + random() ** 2 * 0.85) * width * 0.5;
    const far = reach * (0.6 + random() * 0.4);
    return `M${at(angle, from)}L${at(angle - half, far)}L${at(angle + half, far)}Z`;
  });
  // The gradient ends at the length of the shortest ray, so if the last stop is transparent, no
  // ray shows a hard end. User space keeps its centre on the point itself and not on the middle of
  // the path's box. The id holds the seed, so rays in one picture need different seeds.
  const place = `gradientUnits="userSpaceOnUse" cx="${x}" cy="${y}" r="${reach * 0.6}"`;
  return `${roundGradient(`rays${seed}`, stops, place)}<path d="${beams.join('')}" fill="url(#rays${seed})"/>`;
}

/** Splinters that fly from 0, 0; the far ones are larger, since they come towards the viewer. */
export function shards(count: number, seed: number, near: number, far: number): string {
  const random = randomRow(seed);
  return Array.from({ length: count }, () => {
    const angle = random() * Math.PI * 2;
    // The exponent crowds the splinters towards `near`.
    const way = near + random() ** 1.6 * (far - near);
    const size = (3 + random() * 9) * (0.35 + way / 210);
    const spin = random() * Math.PI * 2;
    const corners = Array.from({ length: 3 + Math.floor(random() * 3) }, (_, k) => {
      // Quarter turns with at most 0.6 radians of jitter keep successive corners in order; a fifth
      // corner comes round to the quarter of the first.
      const turn = spin + (k / 4) * Math.PI * 2 + random() * 0.6;
      const r = size * (0.55 + random() * 0.7);
      return [Math.cos(turn) * r * 1.5, Math.sin(turn) * r] as const;
    });
    const [dx, dy] = [Math.cos(angle), Math.sin(angle)];
    // Turns each corner so that its long axis, the one stretched by 1.5, points along the flight.
    // Only the way is flattened by 0.82, not the splinter.
    const places = corners.map(
      ([a, b]) => `${short(dx * way + a * dx - b * dy)} ${short(dy * way * 0.82 + a * dy + b * dx)}`,
    );
    return `M${places.join('L')}Z`;
  }).join('');
}

/** Sparks around 0, 0: short strokes along their way. */
export function sparks(count: number, seed: number, near: number, far: number): string {
  const random = randomRow(seed);
  return Array.from({ length: count }, () => {
    const angle = random() * Math.PI * 2;
    const way = near + random() * (far - near);
    const long = 4 + random() * way * 0.07;
    // Flattening the direction itself keeps each stroke pointing away from 0, 0.
    const [dx, dy] = [Math.cos(angle), Math.sin(angle) * 0.8];
    return `M${short(dx * way)} ${short(dy * way)}l${short(dx * long)} ${short(dy * long)}`;
  }).join('');
}

type Area = readonly [x: number, y: number, width: number, height: number];

/** Drifting specks. */
export function embers(count: number, seed: number, [x, y, w, h]: Area, size = 2.4): string {
  const random = randomRow(seed);
  return Array.from({ length: count }, () => {
    // The cube keeps nearly all specks tiny: with the default size, 0.5 gives a radius of 0.8 out
    // of a possible 2.9.
    const [px, py, r] = [x + random() * w, y + random() * h, 0.5 + random() ** 3 * size];
    return `M${short(px - r)} ${short(py)}l${short(r)} ${short(-r)} ${short(r)} ${short(r)} ${short(-r)} ${short(r)}z`;
  }).join('');
}

/** Steam over a floor: flat clouds, softened once. */
export function steam(id: string, count: number, seed: number, [x, y, w, h]: Area): string {
  const random = randomRow(seed);
  const clouds = Array.from({ length: count }, () => {
    const [cx, cy, r] = [x + random() * w, y + random() * h, 26 + random() * 60];
    return `<ellipse cx="${short(cx)}" cy="${short(cy)}" rx="${short(r * 1.9)}" ry="${short(r * 0.62)}" opacity="${short(0.2 + random() * 0.5)}"/>`;
  });
  // The wider filter region leaves room for the blur, which would otherwise be cut off at the
  // edges. Filtering the group blurs all clouds in one pass.
  return `<filter id="${id}" x="-20%" y="-40%" width="140%" height="180%"><feGaussianBlur stdDeviation="14"/></filter><g filter="url(#${id})">${clouds.join('')}</g>`;
}
