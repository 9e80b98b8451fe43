import { ASSAULT, CONTROL, DEFENCE, MOBILITY, SUPPORT } from '../../content/cast';
import type { Vec3 } from '../../src/engine/space/ModelData';
import { mixColors } from '../draw/palette';
import { downGradient, group, polygon, short, svg } from '../draw/svg';
import type { Outline } from '../solids/outline';
import { drawSolids, halosOf, hangarLight, type PlaceLight } from '../solids/render';
import { type Solid, turn, turning } from '../solids/solid';
import { headSize, type Pose, posedParts, unitBody } from './body';
import { campOf, unitBuild } from './build';
import { campColor } from './paints';

/** How a unit stands for its picture: weight on both legs, the weapon hand a little forward. */
const stance: Pose = {
  thighL: [-6, 14, 7],
  shinL: [8, 0, -3],
  footL: [-2, 0, -4],
  thighR: [4, -10, -7],
  shinR: [4, 0, 3],
  footR: [-8, 0, 4],
  chest: [-2, -8, 0],
  head: [4, -10, 0],
  padL: [4, 0, 7],
  padR: [-3, 0, -9],
  armL: [6, 0, 9],
  foreArmL: [-22, 0, -4],
  armR: [-4, 0, -11],
  foreArmR: [-26, 0, 4],
};

/** What each role does with its hands. */
const holds: Record<number, Pose> = {
  [CONTROL]: { weapon: [-24, 0, -8] },
  [MOBILITY]: {
    armR: [0, 0, -15],
    foreArmR: [-10, 0, -4],
    weapon: [-8, 70, 0],
    armL: [0, 0, 15],
    foreArmL: [-10, 0, 4],
    weaponL: [-8, -70, 0],
  },
  [ASSAULT]: { weapon: [-14, 0, -10] },
  [DEFENCE]: { weapon: [10, 40, -8], armL: [-14, 0, 6], weaponL: [34, 0, 0] },
  [SUPPORT]: { armR: [-10, 0, -22], foreArmR: [-70, 0, 0], weapon: [-100, -32, 0] },
};

export const unitPose = (unit: string): Pose => ({ ...stance, ...holds[unitBuild(unit).role] });

const view: Vec3 = [7, 18, 0];
const standing = new Map<string, { solids: Solid[]; neck: Vec3 }>();

/** The unit as its pictures see it, and where its head stands on the neck. */
const unitSeen = (unit: string) => {
  const known = standing.get(unit);
  if (known) return known;
  const parts = posedParts(unitBody(unit), unitPose(unit));
  const seen = {
    solids: parts.flatMap(({ solids }) => turn(solids, view)),
    neck: turning(view)(parts.find(({ name }) => name === 'head')!.joint),
  };
  standing.set(unit, seen);
  return seen;
};

/** Left, top, width and height in the unit's space; feet stand at 0, the top is negative. */
type Crop = readonly [number, number, number, number];

const corners = ([left, top, width, height]: Crop): Outline => [
  [left, top],
  [left + width, top],
  [left + width, top + height],
  [left, top + height],
];

/** A unit as SVG shapes; only what lies within the outline, when there is one. */
export function unitShapes(unit: string, within?: Outline, edge?: number, place?: PlaceLight): string {
  const { solids } = unitSeen(unit);
  if (!within) return (place ? halosOf(solids) : '') + drawSolids(solids, { edge, place });
  const [left, right] = [Math.min(...within.map(([x]) => x)), Math.max(...within.map(([x]) => x))];
  const [top, bottom] = [Math.min(...within.map(([, y]) => y)), Math.max(...within.map(([, y]) => y))];
  const near = solids.filter(
    ({ corners }) =>
      corners.some(([x]) => x > left) &&
      corners.some(([x]) => x < right) &&
      corners.some(([, y]) => -y > top) &&
      corners.some(([, y]) => -y < bottom),
  );
  return (place ? halosOf(near) : '') + drawSolids(near, { within, edge, place });
}

/** The whole unit on clear ground; its feet stand 24 units above the lower edge. */
export function unitPicture(unit: string, width = 640, height = 760): string {
  const scale = height / 784;
  const view: Crop = [-width / scale / 2 - 4, -760, width / scale, 784];
  return svg({ width, height, view }, unitShapes(unit, corners(view), undefined, hangarLight));
}

/**
 * Head, shoulders and chest of a unit, filling its picture; the ground stays clear. `cut` leaves out the upper left corner,
 * as the frames of cards do.
 */
export function unitBust(unit: string, width: number, height: number, cut = 0): string {
  const head = headSize(unitBuild(unit));
  const tall = 250 + 80 * head;
  const wide = (tall * width) / height;
  const [x, y] = unitSeen(unit).neck;
  const view: Crop = [x - wide / 2, -y - 136 * head, wide, tall];
  const [left, top] = view;
  const corner = (cut * tall) / height;
  const outline: Outline = cut
    ? [[left + corner, top], ...corners(view).slice(1), [left, top + corner]]
    : corners(view);
  return svg({ width, height, view }, unitShapes(unit, outline, 0.8));
}

/**
 * Head and shoulders in front of the camp's colour, to lie in an item frame: its foot bar stays free. What stands over the
 * shoulders tells the role.
 */
export function unitHead(unit: string, width = 100, framed = true): string {
  const tint = campColor(campOf(unit));
  const outline: Outline = framed
    ? [
        [11, 2],
        [98, 2],
        [98, 77],
        [89, 86],
        [2, 86],
        [2, 11],
      ]
    : corners([0, 0, 100, 100]);
  const size = headSize(unitBuild(unit));
  const scale = 2.7 * size;
  const [x, y] = unitSeen(unit).neck;
  const [left, top] = [x - 50 * scale, -y - 160 * size];
  const head: Outline = outline.map(([px, py]) => [px * scale + left, py * scale + top]);
  return svg(
    { width, height: width, view: [0, 0, 100, 100] },
    downGradient('b', [0, mixColors('#1a2736', tint, 0.34)], [1, mixColors('#1a2736', tint, 0.08)]) +
      polygon(outline, 'url(#b)') +
      group(`scale(${(1 / scale).toFixed(4)}) translate(${short(-left)} ${short(-top)})`, unitShapes(unit, head, 0.8)),
  );
}
