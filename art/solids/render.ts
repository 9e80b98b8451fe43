import type { Vec3 } from '../../src/engine/space/ModelData';
import { mixColors } from '../draw/palette';
import { roundGradient } from '../draw/svg';
import { backToFront } from './order';
import { clipped, grown, type Outline } from './outline';
import { type Face, seenFaces } from './seen';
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

/** The light of a place: from behind on what looks away from the lamp, and from the floor on what looks down. */
export interface PlaceLight {
  rim: string;
  floor: string;
}

/** Cold walls behind, a lit floor below. */
export const hangarLight: PlaceLight = { rim: '#7fe3f5', floor: '#2b7f9a' };

/** Feet stand in the dark, heads in the light; edges catch the colours of the place. */
function inPlace(color: string, [nx, ny, nz]: Vec3, height: number, { rim, floor }: PlaceLight): string {
  let out = mixColors(color, '#0d1a28', Math.max(0, 0.26 - height / 1300) + (ny < -0.25 ? 0.2 : 0));
  if (ny < -0.2) out = mixColors(out, floor, Math.min(0.36, -ny * 0.4));
  if (nx < -0.66 && nz < 0.72) out = mixColors(out, rim, Math.min(0.5, (-nx - 0.66) * 1.4 + 0.06));
  return out;
}

const tenth = (value: number) => Math.round(value * 10) / 10;

/** Each corner as its way from the one before: half as long as places, and pictures are made of thousands. */
function pathOf(corners: Outline, grain: number): string {
  let [lastX, lastY] = [0, 0];
  const ways = corners.map(([x, y]) => {
    const [atX, atY] = [Math.round(x / grain), Math.round(y / grain)];
    const way = `${tenth((atX - lastX) * grain)} ${tenth((atY - lastY) * grain)}`;
    [lastX, lastY] = [atX, atY];
    return way;
  });
  return `M${ways[0]}l${ways.slice(1).join(' ')}z`.replaceAll(' -', '-');
}

/** The light that an eye or a lamp throws around itself. */
function halo(corners: Outline, color: string): string {
  const [xs, ys] = [corners.map(([x]) => x), corners.map(([, y]) => y)];
  const [left, right, top, foot] = [Math.min(...xs), Math.max(...xs), Math.min(...ys), Math.max(...ys)];
  const reach = Math.min(28, 3 + Math.min(right - left, foot - top) * 0.9);
  return `<ellipse cx="${tenth((left + right) / 2)}" cy="${tenth((top + foot) / 2)}" rx="${tenth((right - left) / 2 + reach)}" ry="${tenth((foot - top) / 2 + reach)}" fill="url(#halo${color.slice(1)})"/>`;
}

/** The gradients of the lamps in `drawSolids` with a place, to stand in the picture's definitions. */
export const halosOf = (solids: readonly Solid[]) =>
  [...new Set(solids.filter(({ paint }) => paint.glow).map(({ paint }) => paint.mid))]
    .map((color) =>
      roundGradient(`halo${color.slice(1)}`, [
        [0.1, color, 0.5],
        [0.5, color, 0.16],
        [1, color, 0],
      ]),
    )
    .join('');

export interface Drawing {
  /** How far each face reaches under its neighbours, so that no hairline shows between them. */
  edge?: number;
  /** Only what lies within this convex outline is drawn. */
  within?: Outline;
  /** For large pictures: lit by the place that they stand in, and lamps shine beyond their edges. */
  place?: PlaceLight;
  /** For still pictures shown small: the least that can be told apart. Finer places and hidden faces are left out. */
  grain?: number;
}

/** Solids as SVG paths, seen along -z; y is turned to point down. */
export function drawSolids(solids: readonly Solid[], { edge = 0.45, within, place, grain = 0 }: Drawing = {}): string {
  const drawn: (Face & { light?: string })[] = [];
  const add = (paint: string, corners: Outline, isOpaque = true) => {
    const inside = within ? clipped(corners, within) : corners;
    if (inside.length >= 3) drawn.push({ paint, corners: inside, isOpaque });
  };
  for (const solid of backToFront(solids)) {
    const { paint } = solid;
    const faces = solid.faces.flatMap((face, i) => {
      const normal = facing(solid, face);
      if (solid.covered?.has(i) || normal[2] <= 0.01) return [];
      const corners = face.map((corner) => [solid.corners[corner][0], -solid.corners[corner][1]] as const);
      const color = shade(paint, normal);
      if (!place || paint.glow) return { color, corners, isAhead: normal[2] > 0.35 };
      const height = -corners.reduce((sum, [, y]) => sum + y, 0) / corners.length;
      return { color: inPlace(color, normal, height, place), corners, isAhead: false };
    });
    faces.sort((a, b) => (a.color < b.color ? -1 : a.color > b.color ? 1 : 0));
    if (paint.glow)
      for (const { color, corners, isAhead } of faces)
        if (isAhead) add(`${color}" fill-opacity=".22`, grown(corners, edge * 9), false);
    for (const { color, corners } of faces) add(color, grown(corners, Math.max(edge, grain / 2)));
    if (!place || !paint.glow || faces.length === 0) continue;
    const lit = faces.flatMap(({ corners }) => corners);
    drawn.push({ paint: '', corners: lit, isOpaque: false, light: halo(lit, paint.mid) });
  }
  // Neighbours of one colour share a path: a picture is drawn the faster the fewer paths it has.
  const paths: { paint: string; d: string }[] = [];
  for (const { paint, corners, light } of grain ? seenFaces(drawn, grain) : drawn) {
    const d = light ?? pathOf(corners, grain || 0.1);
    const last = paths.at(-1);
    if (paint && last?.paint === paint) last.d += d;
    else paths.push({ paint, d });
  }
  return paths.map(({ paint, d }) => (paint ? `<path fill="${paint}" d="${d}"/>` : d)).join('');
}
