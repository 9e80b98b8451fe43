import type { Point3 } from '../../../engine/space/matrix3d';

/** A way through space from `from` to `to`, drawn aside towards `over`. */
export interface Flight {
  from: Point3;
  over: Point3;
  to: Point3;
}

const mix = (a: number, b: number, part: number) => a + (b - a) * part;

/** `lift` is how high the way rises over its middle, `aside` how far it swings towards the viewer, both parts of its length. */
export function flightBetween(from: Point3, to: Point3, lift: number, aside = 0): Flight {
  const length = Math.hypot(to.x - from.x, to.y - from.y, to.z - from.z);
  const over = {
    x: mix(from.x, to.x, 0.42),
    y: mix(from.y, to.y, 0.42) + 2 * lift * length,
    z: mix(from.z, to.z, 0.42) + 2 * aside * length,
  };
  return { from, over, to };
}

export function pointOn({ from, over, to }: Flight, part: number): Point3 {
  const [a, b, c] = [(1 - part) ** 2, 2 * part * (1 - part), part * part];
  return {
    x: a * from.x + b * over.x + c * to.x,
    y: a * from.y + b * over.y + c * to.y,
    z: a * from.z + b * over.z + c * to.z,
  };
}

/** Which way it points there as the viewer sees it, in degrees. */
export function directionOn(flight: Flight, part: number): number {
  const [a, b] = [pointOn(flight, Math.max(0, part - 0.02)), pointOn(flight, Math.min(1, part + 0.02))];
  return (Math.atan2(b.y - a.y, b.x - a.x) * 180) / Math.PI;
}

export const lengthOf = ({ from, to }: Flight): number => Math.hypot(to.x - from.x, to.y - from.y, to.z - from.z);
