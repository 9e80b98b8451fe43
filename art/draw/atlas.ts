import type { RegionData } from '../../src/engine/skeleton/SkeletonData';
import { group, short, svg } from './svg';

/** A drawing with its place: SVG shapes (y down) and the box that holds them, in skeleton units. */
export interface Sprite {
  name: string;
  /** Left, top, right and bottom, measured from the bone that carries the sprite. */
  box: readonly [number, number, number, number];
  shapes: string;
  /** Share of the atlas's density, where a soft drawing needs fewer pixels than the others or a small one more. */
  detail?: number;
}

const padding = 3;

interface Size {
  width: number;
  height: number;
}

/**
 * Finds a place for each size on a page of a width: the highest first, each as low as it fits on top of those that lie
 * already. Gives back the places and the height of it all.
 */
function lay(sizes: readonly Size[], pageWidth: number): { places: { x: number; y: number }[]; height: number } {
  /** The outline of what lies already: steps from left to right. */
  let steps = [{ x: 0, y: 0, width: pageWidth }];
  const places: { x: number; y: number }[] = [];
  const order = sizes.map((_, i) => i).sort((a, b) => sizes[b].height - sizes[a].height);
  for (const i of order) {
    const { width, height } = sizes[i];
    const heightOver = (left: number) =>
      Math.max(...steps.filter((step) => step.x < left + width && step.x + step.width > left).map((step) => step.y));
    const [x, y] = steps
      .filter((step) => step.x + width <= pageWidth)
      .map((step) => [step.x, heightOver(step.x)] as const)
      .reduce((best, next) => (next[1] < best[1] ? next : best));
    places[i] = { x, y };
    const right = x + width;
    steps = [
      ...steps.flatMap((step) => {
        const before = { ...step, width: Math.min(step.width, x - step.x) };
        const from = Math.max(step.x, right);
        const after = { ...step, x: from, width: step.x + step.width - from };
        return [before, after].filter((part) => part.width > 0);
      }),
      { x, y: y + height, width },
    ].sort((a, b) => a.x - b.x);
  }
  return { places, height: Math.max(...steps.map((step) => step.y)) };
}

/**
 * Lays sprites out on one picture and tells the region of each. `density` is the picture's units for one skeleton unit:
 * above 1 the drawing stays sharp when the skeleton is shown larger.
 */
export function packAtlas(sprites: readonly Sprite[], density = 1, defs = '') {
  const scales = sprites.map(({ detail = 1 }) => density * detail);
  const sizes = sprites.map(({ box: [left, top, right, bottom] }, i) => ({
    width: Math.ceil((right - left) * scales[i]) + padding,
    height: Math.ceil((bottom - top) * scales[i]) + padding,
  }));
  const area = sizes.reduce((sum, { width, height }) => sum + width * height, 0);
  const widest = Math.max(...sizes.map(({ width }) => width));
  const pageWidth = Math.max(widest, Math.ceil(Math.sqrt(area * 1.06)));
  const { places, height: pageHeight } = lay(sizes, pageWidth);
  const regions: Record<string, RegionData> = {};
  let body = '';
  sprites.forEach(({ name, shapes, box }, i) => {
    const scale = scales[i];
    const [x, y] = [places[i].x + padding, places[i].y + padding];
    const [width, height] = [sizes[i].width - padding, sizes[i].height - padding];
    body += group(
      `translate(${short(x - box[0] * scale)} ${short(y - box[1] * scale)}) scale(${short(scale)})`,
      shapes,
    );
    regions[name] = {
      region: [x, y, width, height],
      x: Number(short(box[0] + width / scale / 2)),
      y: Number(short(-box[1] - height / scale / 2)),
      width: Number(short(width / scale)),
      height: Number(short(height / scale)),
    };
  });
  const picture = svg(
    { width: pageWidth + padding, height: pageHeight + padding },
    (defs && `<defs>${defs}</defs>`) + body,
  );
  return { picture, regions };
}
