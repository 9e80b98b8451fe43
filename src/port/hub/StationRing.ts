/*
 * Draws a turning ring of cabins and spokes as flat, shaded polygons. `update` moves the angle on
 * and calls `draw` at a limited rate; `cabin` and `spoke` then turn blocks that were built once.
 * `seen` tilts each block, drops the faces that look away and shades the others, and `draw` paints
 * the parts from the farthest to the nearest.
 */
import type { Graphics } from '../../engine/draw/Graphics';
import { Component } from '../../engine/node/Component';
import type { Point } from '../../engine/node/matrix';
import { lookDown, stationScale } from './station';

type Vec3 = readonly [x: number, y: number, z: number];
/** Away from the light, plain, lit. */
type Paint = readonly [dark: string, mid: string, light: string];

const armour: Paint = ['#aab6c2', '#d5dde5', '#f6f9fb'];
const blue: Paint = ['#236394', '#2d7fbe', '#519dd6'];
const steel: Paint = ['#22303f', '#40546a', '#7b93ab'];
const lamp: Paint = ['#ffd27a', '#ffd27a', '#ffd27a'];
const beam: Paint = ['#8fefff', '#8fefff', '#8fefff'];

const cabins = 16;
const degreesASecond = 3;
/** At this speed nobody sees more. */
const drawingsASecond = 10;
/**
 * Points towards the light: right, up and to the viewer. Its length is about 1, which keeps the
 * brightness in `seen` within its range.
 */
const light: Vec3 = [0.42, 0.62, 0.66];
const tilt = (lookDown * Math.PI) / 180;

interface Face {
  color: string;
  corners: Point[];
}

/**
 * The ring around the station's tower: cabins and spokes that turn. What is behind the tower is drawn on `behind`, what
 * is before it on this node.
 */
export class StationRing extends Component {
  /**
   * Has to be set before the first `update`, which reads it without asking for null.
   */
  behind: Graphics | null = null;
  private angle = 0;
  private untilDrawing = 0;

  override update(seconds: number): void {
    // Comes before the early return, so the ring goes on turning while nothing is drawn.
    this.angle += degreesASecond * seconds;
    this.untilDrawing -= seconds;
    // Another screen may cover the port.
    if (this.untilDrawing > 0 || !this.behind!.enabled) return;
    // Set anew, not added to, so a long pause is followed by one drawing and not by a burst.
    this.untilDrawing = 1 / drawingsASecond;
    this.draw();
  }

  private draw(): void {
    const before = this.node.$Graphics.clear();
    const behind = this.behind!.clear();
    // Nearer parts have the greater depth and must be painted later to cover the others. A cabin
    // at 0 degrees has a depth of 168, at 180 degrees -168, which puts it on `behind`.
    const parts = [
      ...Array.from({ length: cabins }, (_, i) => cabin(i, this.angle + (i * 360) / cabins)),
      ...Array.from({ length: 4 }, (_, i) => spoke(this.angle + 45 + i * 90)),
    ].sort((a, b) => a.depth - b.depth);
    for (const { depth, faces } of parts) {
      for (const { color, corners } of faces) {
        const pen = depth < 0 ? behind : before;
        // The thin edge closes the seams.
        pen.polygon(corners).fill(color).stroke(color, 1, 0.4);
      }
    }
  }
}

/**
 * Reaches from 96 - 60 = 36 to 156 out from the tower. The cabins begin at 168 - 15 = 153, so the
 * two overlap by 3 and leave no gap.
 */
const spokeBlock = block(steel, 7, 102, 96, 12, 60, 0);
/**
 * These begin at 184, just outside the cabin's wall at 183.
 */
const windows = [block(beam, 10, 106, 185, 5, 1, 0), block(lamp, 17, 106, 185, 6, 1, 0)];
const bodies = [blue, armour].map((paint) => block(paint, 31, 96, 168, 26, 15, 7));

function cabin(number: number, angle: number) {
  const place = turned(angle);
  // Cabins 0, 4, 8 and 12 are blue, the rest armour. The body comes before its window, or it would
  // be painted over it.
  const parts = [bodies[number % 4 ? 1 : 0], windows[number % 2]];
  return { depth: place([0, 0, 168])[2], faces: parts.flatMap((part) => seen(part, place)) };
}

function spoke(angle: number) {
  const place = turned(angle);
  return { depth: place([0, 0, 96])[2], faces: seen(spokeBlock, place) };
}

/** A block with cut edges: half its width, its foot, its way out from the tower, its height, half its depth, the cut. */
function block(paint: Paint, w: number, y: number, out: number, height: number, d: number, cut: number) {
  // The order of the corners decides where the faces look: with this one the sides look outward
  // and the top upward. Turned round, `seen` would drop the wrong ones.
  const outline: [number, number][] = cut
    ? [
        [w - cut, d],
        [w, d - cut],
        [w, cut - d],
        [w - cut, -d],
        [cut - w, -d],
        [-w, cut - d],
        [-w, d - cut],
        [cut - w, d],
      ]
    : [
        [w, d],
        [w, -d],
        [-w, -d],
        [-w, d],
      ];
  const at = (level: number) => outline.map(([x, z]): Vec3 => [x, level, out + z]);
  const [top, foot] = [at(y + height), at(y)];
  const sides = top.map((corner, i) => {
    const next = (i + 1) % top.length;
    return [corner, foot[i], foot[next], top[next]];
  });
  return { paint, faces: [...sides, top] };
}

/**
 * Turns about the upright axis: at 90 degrees a point with z = 168 comes to x = 168 and z = 0, and
 * its height stays.
 */
const turned = (degrees: number) => {
  const [sin, cos] = [Math.sin((degrees * Math.PI) / 180), Math.cos((degrees * Math.PI) / 180)];
  return ([x, y, z]: Vec3): Vec3 => [x * cos + z * sin, y, z * cos - x * sin];
};

/** The faces that look at the viewer, as they show on the screen. */
function seen({ paint, faces }: ReturnType<typeof block>, place: (point: Vec3) => Vec3): Face[] {
  return faces.flatMap((face) => {
    const corners = face.map((corner): Vec3 => {
      const [x, y, z] = place(corner);
      return [x, y * Math.cos(tilt) - z * Math.sin(tilt), y * Math.sin(tilt) + z * Math.cos(tilt)];
    });
    const normal = facing(corners);
    // The viewer looks along z, so this part of the normal tells whether a face is turned to him.
    // The small margin also drops faces seen from the edge.
    if (normal[2] <= 0.01) return [];
    // A face straight towards the light gets about 0.98, one at right angles to it 0.2. Turned
    // further away it falls below 0, which is cut off below.
    const bright = normal.reduce((sum, value, axis) => sum + value * light[axis], 0) * 0.78 + 0.2;
    return {
      color: mixed(paint, Math.min(1, Math.max(0, bright))),
      corners: corners.map(([x, y]) => ({ x: x * stationScale, y: y * stationScale })),
    };
  });
}

function facing([a, b, c]: Vec3[]): Vec3 {
  const [ux, uy, uz] = [b[0] - a[0], b[1] - a[1], b[2] - a[2]];
  const [vx, vy, vz] = [c[0] - b[0], c[1] - b[1], c[2] - b[2]];
  const normal: Vec3 = [uy * vz - uz * vy, uz * vx - ux * vz, ux * vy - uy * vx];
  // A face without area has the length 0. Divided by 1 its normal stays 0, and `seen` drops it.
  const length = Math.hypot(...normal) || 1;
  return [normal[0] / length, normal[1] / length, normal[2] / length];
}

function mixed([dark, mid, bright]: Paint, share: number): string {
  // A share of 0.25 is halfway from dark to mid, 0.75 halfway from mid to light. Colours must be
  // written as `#rrggbb`, because the channels are cut out by position.
  const [from, to, part] = share < 0.5 ? [dark, mid, share * 2] : [mid, bright, share * 2 - 1];
  const channel = (color: string, at: number) => Number.parseInt(color.slice(at, at + 2), 16);
  const values = [1, 3, 5].map((at) => Math.round(channel(from, at) * (1 - part) + channel(to, at) * part));
  return `rgb(${values.join()})`;
}
