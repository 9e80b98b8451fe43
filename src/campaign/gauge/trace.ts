import type { Graphics } from '../../engine/draw/Graphics';

/** Design units for one point of the wave. */
export const unit = 3.2;
/** The trace goes on where it began. */
export const traceWidth = 603;

/** One beat of the needle: how far along, and how far from the wave's height. */
const beat: [x: number, offset: number][] = [
  [30, 0],
  [40, 5],
  [50, -25],
  [60, 15],
  [65, 0],
  [70, 0],
  [75, 5],
  [85, 0],
  [93, 0],
  [99, 3],
  [105, -10],
  [115, 15],
  [125, 0],
  [145, 0],
  [150, 5],
  [155, -5],
  [160, 7],
  [165, 0],
  [175, 15],
  [190, 0],
  [195, 5],
  [200, 0],
  [230, 0],
  [235, 3],
  [245, 11],
  [260, 0],
  [265, 3],
  [270, 0],
  [280, 0],
  [285, 3],
  [300, -15],
  [315, 10],
  [325, 0],
  [345, 0],
  [355, -10],
  [360, 0],
];
const beatLength = 360;
const lastPoint = 60;

/** Where the needle goes at a wave of this height; never below the base line. */
export function tracePoints(wave: number): [x: number, y: number][] {
  const points: [number, number][] = [[0, wave * unit]];
  for (let index = 0; index <= lastPoint; index++) {
    const [x, offset] = beat[index % beat.length];
    const at = x + Math.floor(index / beat.length) * beatLength;
    points.push([at, Math.max(0, wave + (index === lastPoint ? 0 : offset)) * unit]);
  }
  return points;
}

export function drawTrace(graphics: Graphics, wave: number, color: string): void {
  graphics.clear();
  const [first, ...others] = tracePoints(wave);
  graphics.moveTo(...first);
  for (const point of others) graphics.lineTo(...point);
  graphics.stroke(color, 0.25, 9).stroke(color, 1, 3);
}
