import type { Vec3 } from '../../src/engine/space/ModelData';
import { mixColors } from '../draw/palette';
import { backToFront } from './order';
import { clipped, grown, type Outline } from './outline';
import { facing, type Paint, type Solid } from './solid';

const light: Vec3 = [0.42, 0.62, 0.66];
const steps = 8;

/** The colour of a surface by how much it looks into the light; few steps keep it flat and graphic. */
function shade(paint: Paint, normal: Vec3): string {
  if (paint.glow) return normal[2] > 0.5 ? paint.light : paint.mid;
  const bright = light[0] * normal[0] + light[1] * normal[1] + light[2] * normal[2];
  const step = Math.round(Math.min(1, Math.max(0, bright * 0.78 + 0.2)) * steps) / steps;
  return step < 0.5 ? mixColors(paint.dark, paint.mid, step * 2) : mixColors(paint.mid, paint.light, step * 2 - 1);
}

const tenth = (value: number) => Math.round(value * 10) / 10;

const pathOf = (corners: Outline) => `M${corners.map(([x, y]) => `${tenth(x)} ${tenth(y)}`).join('L')}Z`;

export interface Drawing {
  /** How far each face reaches under its neighbours, so that no hairline shows between them. */
  edge?: number;
  /** Only what lies within this convex outline is drawn. */
  within?: Outline;
}

/** Solids as SVG paths, seen along -z; y is turned to point down. */
export function drawSolids(solids: readonly Solid[], { edge = 0.45, within }: Drawing = {}): string {
  // Neighbours of one colour share a path: a picture is drawn the faster the fewer paths it has.
  const paths: { paint: string; d: string }[] = [];
  const add = (paint: string, corners: Outline) => {
    const inside = within ? clipped(corners, within) : corners;
    if (inside.length < 3) return;
    const last = paths.at(-1);
    if (last?.paint === paint) last.d += pathOf(inside);
    else paths.push({ paint, d: pathOf(inside) });
  };
  for (const solid of backToFront(solids)) {
    const faces = solid.faces.flatMap((face, i) => {
      const normal = facing(solid, face);
      if (solid.covered?.has(i) || normal[2] <= 0.01) return [];
      const corners = face.map((corner) => [solid.corners[corner][0], -solid.corners[corner][1]] as const);
      return { color: shade(solid.paint, normal), corners };
    });
    faces.sort((a, b) => (a.color < b.color ? -1 : a.color > b.color ? 1 : 0));
    if (solid.paint.glow)
      for (const { color, corners } of faces) add(`${color}" fill-opacity=".22`, grown(corners, edge * 9));
    for (const { color, corners } of faces) add(color, grown(corners, edge));
  }
  return paths.map(({ paint, d }) => `<path fill="${paint}" d="${d}"/>`).join('');
}
