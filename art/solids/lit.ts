import type { Vec3 } from '../../src/engine/space/ModelData';
import { mixColors } from '../draw/palette';
import { roundGradient, short } from '../draw/svg';
import { backToFront } from './order';
import { grown, type Outline } from './outline';
import { facing, type Solid } from './solid';

const light: Vec3 = [0.42, 0.62, 0.66];
const steps = 12;
/** The room throws cold light on what turns away from the lamps, the floor on what looks down. */
const rim = '#7fe3f5';
const floor = '#2b7f9a';
const dark = '#0d1a28';

const haloOf = (glow: string) => `halo${glow.slice(1)}`;

/** The gradients that `litSolids` needs, to stand in the picture's definitions. */
export function halosOf(solids: readonly Solid[]): string {
  const glows = new Set(solids.filter(({ paint }) => paint.glow).map(({ paint }) => paint.mid));
  return [...glows]
    .map((glow) =>
      roundGradient(haloOf(glow), [
        [0.1, glow, 0.5],
        [0.5, glow, 0.16],
        [1, glow, 0],
      ]),
    )
    .join('');
}

/** Solids as in `drawSolids`, but in a room: lit from the front and from behind, their lamps shining. Feet stand at 0. */
export function litSolids(solids: readonly Solid[], edge = 0.8): string {
  return backToFront(solids)
    .map((solid) => faces(solid, edge) + (solid.paint.glow ? halo(solid) : ''))
    .join('');
}

/** What a lamp lights around itself; whatever stands before it covers it. */
function halo(solid: Solid): string {
  const isSeen = solid.faces.some((face, i) => !solid.covered?.has(i) && facing(solid, face)[2] > 0.4);
  if (!isSeen) return '';
  const [xs, ys] = [solid.corners.map(([x]) => x), solid.corners.map(([, y]) => -y)];
  const [left, right, top, foot] = [Math.min(...xs), Math.max(...xs), Math.min(...ys), Math.max(...ys)];
  const reach = Math.min(28, 3 + Math.min(right - left, foot - top) * 0.9);
  const place = `cx="${short((left + right) / 2)}" cy="${short((top + foot) / 2)}"`;
  const size = `rx="${short((right - left) / 2 + reach)}" ry="${short((foot - top) / 2 + reach)}"`;
  return `<ellipse ${place} ${size} fill="url(#${haloOf(solid.paint.mid)})" style="mix-blend-mode:screen"/>`;
}

function faces(solid: Solid, edge: number): string {
  const { paint } = solid;
  return solid.faces
    .map((face, i) => {
      const normal = facing(solid, face);
      if (solid.covered?.has(i) || normal[2] <= 0.01) return '';
      const corners = face.map((corner) => [solid.corners[corner][0], -solid.corners[corner][1]] as const);
      if (!paint.glow) return shape(corners, shade(solid, normal, corners), edge);
      return (
        shape(corners, `${paint.mid}" fill-opacity=".2`, 7) +
        shape(corners, normal[2] > 0.5 ? paint.light : paint.mid, edge)
      );
    })
    .join('');
}

const shape = (corners: Outline, fill: string, reach: number) =>
  `<path fill="${fill}" d="M${grown(corners, reach)
    .map(([x, y]) => `${x.toFixed(1)} ${y.toFixed(1)}`)
    .join('L')}Z"/>`;

function shade({ paint }: Solid, [nx, ny, nz]: Vec3, corners: Outline): string {
  const bright = Math.min(1, Math.max(0, (light[0] * nx + light[1] * ny + light[2] * nz) * 0.8 + 0.22));
  const step = Math.round(bright * steps) / steps;
  const plain =
    step < 0.5 ? mixColors(paint.dark, paint.mid, step * 2) : mixColors(paint.mid, paint.light, step * 2 - 1);
  // Legs sink into the dark.
  const height = -corners.reduce((sum, [, y]) => sum + y, 0) / corners.length;
  let color = mixColors(plain, dark, Math.max(0, 0.26 - height / 1300) + (ny < -0.25 ? 0.22 : 0));
  if (ny < -0.2) color = mixColors(color, floor, Math.min(0.36, -ny * 0.4));
  if (nx < -0.66 && nz < 0.72) color = mixColors(color, rim, Math.min(0.5, (-nx - 0.66) * 1.4 + 0.06));
  return color;
}
