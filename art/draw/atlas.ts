import type { RegionData } from '../../src/engine/skeleton/SkeletonData';
import { group, short, svg } from './svg';

/** A drawing with its place: SVG shapes (y down) and the box that holds them, in skeleton units. */
export interface Sprite {
  name: string;
  /** Left, top, right and bottom, measured from the bone that carries the sprite. */
  box: readonly [number, number, number, number];
  shapes: string;
}

const padding = 3;

/**
 * Lays sprites out in rows, tallest first, and tells the region of each. `density` is the picture's units for one
 * skeleton unit: above 1 the drawing stays sharp when the skeleton is shown larger.
 */
export function packAtlas(sprites: readonly Sprite[], density = 1, defs = '') {
  const sizes = sprites.map(({ box: [left, top, right, bottom] }) => ({
    width: Math.ceil((right - left) * density),
    height: Math.ceil((bottom - top) * density),
  }));
  const area = sizes.reduce((sum, { width, height }) => sum + (width + padding) * (height + padding), 0);
  const widest = Math.max(...sizes.map(({ width }) => width));
  const pageWidth = Math.max(widest + 2 * padding, Math.ceil(Math.sqrt(area * 1.15)));
  const order = sprites.map((_, i) => i).sort((a, b) => sizes[b].height - sizes[a].height);
  const regions: Record<string, RegionData> = {};
  let [x, y, rowHeight, body] = [padding, padding, 0, ''];
  for (const i of order) {
    const { name, shapes, box } = sprites[i];
    const { width, height } = sizes[i];
    if (x + width + padding > pageWidth) {
      x = padding;
      y += rowHeight + padding;
      rowHeight = 0;
    }
    body += group(`translate(${short(x - box[0] * density)} ${short(y - box[1] * density)}) scale(${density})`, shapes);
    regions[name] = {
      region: [x, y, width, height],
      x: Number(short(box[0] + width / density / 2)),
      y: Number(short(-box[1] - height / density / 2)),
      width: Number(short(width / density)),
      height: Number(short(height / density)),
    };
    x += width + padding;
    rowHeight = Math.max(rowHeight, height);
  }
  const picture = svg({ width: pageWidth, height: y + rowHeight + padding }, (defs && `<defs>${defs}</defs>`) + body);
  return { picture, regions };
}
