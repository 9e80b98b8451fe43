import { clamp } from 'es-toolkit';
import type { Vec3 } from '../../src/engine/space/ModelData';
import { mixColors } from '../draw/palette';
import { downGradient, group, polygon, short, svg } from '../draw/svg';
import type { Outline } from '../solids/outline';
import { drawSolids, halosOf, hangarLight, type PlaceLight } from '../solids/render';
import { type Solid, turn, turning } from '../solids/solid';
import { headSize, posedParts, unitBody } from './body';
import { campOf, unitBuild } from './build';
import { campColor } from './paints';
import { showPose, showView } from './showPoses';

interface Seen {
  solids: Solid[];
  /** Without the forearms and what they hold: it may cross the face. */
  shoulders: Solid[];
  /** Where the head stands on the neck. */
  neck: Vec3;
  /** How far the head, with all that it wears, rises over the neck. */
  crown: number;
  /** How large the head is beside a unit's. */
  size: number;
}
const standing = new Map<string, Seen>();

const highest = (solids: readonly Solid[]) => Math.max(...solids.flatMap(({ corners }) => corners.map(([, y]) => y)));

/** The unit as its pictures see it. */
const unitSeen = (unit: string): Seen => {
  const known = standing.get(unit);
  if (known) return known;
  const view = showView(unit);
  const parts = posedParts(unitBody(unit), showPose(unit));
  const solidsOf = (some: typeof parts) => some.flatMap(({ solids }) => turn(solids, view));
  const head = parts.find(({ name }) => name === 'head')!;
  const corners = solidsOf([head]).flatMap((solid) => solid.corners);
  const [xs, ys] = [corners.map(([x]) => x), corners.map(([, y]) => y)];
  const [left, right, foot, top] = [Math.min(...xs), Math.max(...xs), Math.min(...ys), Math.max(...ys)];
  const build = unitBuild(unit);
  // An enemy's head is of any size, and may turn about its middle.
  const neck: Vec3 = build.enemy ? [(left + right) / 2, foot, 0] : turning(view)(head.joint);
  const seen = {
    solids: solidsOf(parts),
    shoulders: solidsOf(parts.filter(({ name }) => !/^(foreArm|weapon)/.test(name))),
    neck,
    crown: (build.enemy ? highest(solidsOf(parts)) : top) - neck[1],
    size: build.enemy ? Math.max(right - left, top - foot) / 190 : headSize(build),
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

/** The solids as SVG shapes: only what lies within the outline. */
const cutOut = (solids: Solid[], within: Outline, edge?: number, place?: PlaceLight): string => {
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
};

/** The whole unit as its pictures show it, its feet at 0. */
export const standingSolids = (unit: string): Solid[] => unitSeen(unit).solids;

/** What stands before a light: one colour, and the lamps as they are. */
export const againstLight = (solids: readonly Solid[], color: string): Solid[] =>
  solids.map((solid) => (solid.paint.glow ? solid : { ...solid, paint: { dark: color, mid: color, light: color } }));

/** A whole unit as SVG shapes in the light of a place, no finer than `grain`. */
export function unitShapes(unit: string, place: PlaceLight, grain: number): string {
  const { solids } = unitSeen(unit);
  return halosOf(solids) + drawSolids(solids, { place, grain });
}

/** Head, shoulders and chest as SVG shapes, without what the hands hold; only what lies within the outline. */
export const shoulderShapes = (unit: string, within: Outline): string => cutOut(unitSeen(unit).shoulders, within, 0.8);

/** The whole unit on clear ground; its feet stand just above the lower edge. Wide weapons make it smaller. */
export function unitPicture(unit: string, width = 640, height = 760, dress = (shapes: string) => shapes): string {
  const { solids } = unitSeen(unit);
  const across = solids.flatMap((solid) => solid.corners.map(([x]) => x));
  const [left, right] = [Math.min(...across) - 4, Math.max(...across) + 4];
  const wide = Math.max((784 * width) / height, right - left);
  const tall = (wide * height) / width;
  // The body stands in the middle unless a weapon needs the room.
  const start = Math.min(left, Math.max(right - wide, -wide / 2 - 4));
  const view: Crop = [start, 24 - tall, wide, tall];
  return svg({ width, height, view }, dress(cutOut(solids, corners(view), undefined, hangarLight)));
}

/** The same as a blueprint: every face in dark blue with a bright edge, and no lamp lit. */
export const unitPlan = (unit: string): string =>
  unitPicture(
    unit,
    640,
    760,
    (shapes) => `<style>path{fill:#0f3a54;stroke:#6fe0f6;stroke-opacity:.75}ellipse{display:none}</style>${shapes}`,
  );

/** The unit a few steps behind somebody: darker and out of focus. */
export function unitBehind(unit: string): string {
  const view: Crop = [-360, -760, 720, 784];
  const dim = '<feColorMatrix values=".52 0 0 0 0 0 .54 0 0 0 0 0 .6 0 0 0 0 0 1 0"/>';
  return svg(
    { width: 720, height: 784, view },
    `<filter id="far"><feGaussianBlur stdDeviation="2.2"/>${dim}</filter>` +
      `<g filter="url(#far)">${cutOut(unitSeen(unit).solids, corners(view), undefined, hangarLight)}</g>`,
  );
}

/**
 * Head, shoulders and chest of a unit, filling its picture; the ground stays clear. `cut` leaves out the upper left corner,
 * as the frames of cards do.
 */
export function unitBust(unit: string, width: number, height: number, cut = 0): string {
  const { neck, crown, size: head } = unitSeen(unit);
  // Tall crowns get the room that they need; only what towers over them is cut.
  const above = clamp(crown + 10, 136 * head, 196 * head);
  const tall = 250 - 56 * head + above;
  const wide = (tall * width) / height;
  const [x, y] = neck;
  const view: Crop = [x - wide / 2, -y - above, wide, tall];
  const [left, top] = view;
  const corner = (cut * tall) / height;
  const outline: Outline = cut
    ? [[left + corner, top], ...corners(view).slice(1), [left, top + corner]]
    : corners(view);
  return svg({ width, height, view }, shoulderShapes(unit, outline));
}

/** The unit as somebody who talks: all that stands over its shoulders, down to the hips and further, its hands empty. */
export function unitSpeaker(unit: string, width: number, height: number): string {
  const { shoulders, neck } = unitSeen(unit);
  const places = shoulders.flatMap(({ corners }) => corners);
  const reach = Math.max(...places.map(([x]) => Math.abs(x - neck[0])));
  const wide = clamp(reach * 2 + 8, 340, unitBuild(unit).enemy ? 640 : 500);
  // Who is small stands with its feet in the picture, not high up in the air.
  const top = Math.max(wide * 1.1, 4 + highest(shoulders));
  const view: Crop = [neck[0] - wide / 2, -top, wide, (wide * height) / width];
  return svg({ width, height, view }, cutOut(shoulders, corners(view), undefined, hangarLight));
}

/** A unit's fragment as a thing of its own: a shard that shows whose it is. */
export function unitShard(unit: string): string {
  const shard: Outline = [
    [24, 8],
    [74, 4],
    [94, 40],
    [78, 92],
    [34, 96],
    [6, 58],
  ];
  const edge = mixColors(campColor(campOf(unit)), '#ffffff', 0.55);
  return headWithin(
    unit,
    200,
    shard,
    0.5,
    `<path d="M${shard.join('L')}Z" fill="none" stroke="${edge}" stroke-width="2.5"/>`,
  );
}

/**
 * Head and shoulders in front of the camp's colour, to lie in an item frame: its foot bar stays free. What stands over the
 * shoulders tells the role.
 */
export function unitHead(unit: string, width = 100, framed = true): string {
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
  return headWithin(unit, width, outline, 0.34);
}

/** As much of a unit's head and shoulders as an outline shows, on a ground of its camp's colour. */
function headWithin(unit: string, width: number, outline: Outline, share: number, over = ''): string {
  const tint = campColor(campOf(unit));
  const {
    neck: [x, y],
    size,
  } = unitSeen(unit);
  const scale = 2.7 * size;
  const [left, top] = [x - 50 * scale, -y - 160 * size];
  const head: Outline = outline.map(([px, py]) => [px * scale + left, py * scale + top]);
  return svg(
    { width, height: width, view: [0, 0, 100, 100] },
    downGradient('b', [0, mixColors('#1a2736', tint, share)], [1, mixColors('#1a2736', tint, 0.08)]) +
      polygon(outline, 'url(#b)') +
      group(`scale(${(1 / scale).toFixed(4)}) translate(${short(-left)} ${short(-top)})`, shoulderShapes(unit, head)) +
      over,
  );
}
