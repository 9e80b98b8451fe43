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

/**
 * Lays sprites out in rows, tallest first, and tells the region of each. `density` is the picture's units for one
 * skeleton unit: above 1 the drawing stays sharp when the skeleton is shown larger.
 */
export function packAtlas(sprites: readonly Sprite[], density = 1, defs = '') {
  const sizes = sprites.map(({ box: [left, top, right, bottom], detail = 1 }) => ({
    width: Math.ceil((right - left) * density * detail),
    height: Math.ceil((bottom - top) * density * detail),
  }));
  const area = sizes.reduce((sum, { width, height }) => sum + (width + padding) * (height + padding), 0);
  const widest = Math.max(...sizes.map(({ width }) => width));
  const pageWidth = Math.max(widest + 2 * padding, Math.ceil(Math.sqrt(area * 1.15)));
  const order = sprites.map((_, i) => i).sort((a, b) => sizes[b].height - sizes[a].height);
  const regions: Record<string, RegionData> = {};
  let [x, y, rowHeight, body] = [padding, padding, 0, ''];
  for (const i of order) {
    const { name, shapes, box, detail = 1 } = sprites[i];
    const scale = density * detail;
    const { width, height } = sizes[i];
    if (x + width + padding > pageWidth) {
      x = padding;
      y += rowHeight + padding;
      rowHeight = 0;
    }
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
    x += width + padding;
    rowHeight = Math.max(rowHeight, height);
  }
  const picture = svg({ width: pageWidth, height: y + rowHeight + padding }, (defs && `<defs>${defs}</defs>`) + body);
  return { picture, regions };
}
