import { mixColors, tones } from '../draw/palette';
import { group, svg } from '../draw/svg';
import { block, steel } from '../solids/furniture';
import { drawSolids } from '../solids/render';
import { type Solid, turn } from '../solids/solid';
import { dawn } from './quay';

/** A crate on its pallet, in two halves: what is in it looks out between them. All have one shape; the dearer, the larger. */

const paints = [tones(150, 36, 42), tones(206, 50, 46), tones(42, 78, 50), tones(12, 62, 46)];
const [width, height, depth] = [184, 122, 129];
const place = { width: 330, height: 300, view: [-165, -272, 330, 300] as const };

const look = (solids: readonly Solid[]) => turn(solids, [16, 17, 0]);
const draw = (solids: readonly Solid[], under = '') =>
  svg(place, under + group('translate(0 0)', drawSolids(solids, { place: dawn })));
const paintOf = (step: number) => paints[step % paints.length];
const bandOf = (step: number) => {
  const paint = paintOf(step);
  return { dark: mixColors(paint.dark, '#0b121b', 0.4), mid: mixColors(paint.mid, '#0b121b', 0.45), light: paint.mid };
};

const pallet = () => block(steel, 0, 0, 0, width * 1.16, 8, depth * 1.16);
const shadow = `<ellipse cx="0" cy="4" rx="${width * 0.76}" ry="24" fill="#05090e" opacity=".5"/>`;
const front = (step: number) => [
  ...[-1, 1].flatMap((side) => block(paintOf(step), side * (width / 2 - 3), 8, 0, 6, height, depth)),
  ...block(paintOf(step), 0, 8, depth / 2 - 3, width, height, 6),
  ...[-0.3, 0.3].flatMap((at) => block(bandOf(step), at * width, 8, depth / 2 + 1, width * 0.1, height, 4)),
  ...block(bandOf(step), 0, height - 1, depth / 2 + 1, width, 9, 5),
];

/** The pallet, the far side, and the lid that leans behind it. */
export function crateBack(step: number): string {
  const lid = turn(block(paintOf(step), 0, 0, 0, width, 7, depth * 0.9), [-70, 0, 0]).map((solid) => ({
    ...solid,
    corners: solid.corners.map(
      ([x, y, z]) => [x, y + height + depth * 0.42, z - depth * 0.62] as const as [number, number, number],
    ),
  }));
  return draw(look([...pallet(), ...lid, ...block(bandOf(step), 0, 8, -depth / 2 + 3, width, height, 6)]), shadow);
}

export const crateFront = (step: number) => draw(look(front(step)));

/** Packed and shut, as it is carried away. */
export const crateShut = (step: number) =>
  draw(look([...pallet(), ...front(step), ...block(paintOf(step), 0, height + 8, 0, width + 6, 9, depth + 6)]), shadow);
