import type { Vec3 } from '../../src/engine/space/ModelData';
import { armour, type Tones, tones } from '../draw/palette';
import { loft, move, type Paint, type Solid, turn } from './solid';

/** What places are furnished with: their steel and lights, blocks, floating decks, and a crew that tells how large it all is. */

export const steel: Tones = { dark: '#22303f', mid: '#40546a', light: '#7b93ab' };
export const floor: Tones = { dark: '#1d2b3a', mid: '#33475b', light: '#4b637a' };
export const wood: Tones = { dark: '#4a2c1c', mid: '#7d4f31', light: '#b9825a' };
export const beam: Paint = { dark: '#1c8fae', mid: '#35d3f2', light: '#c8f8ff', glow: true };
export const fire: Paint = { dark: '#c4480f', mid: '#ff9a2e', light: '#ffe6b0', glow: true };
export const glowLamp: Paint = { dark: '#e09a3a', mid: '#ffc870', light: '#fff0c8', glow: true };

export const block = (paint: Paint, x: number, y: number, z: number, w: number, h: number, d: number, cut = 0) =>
  loft(paint, [y + h, w, d, x, z, cut], [y, w, d, x, z, cut]);

export const disc = (paint: Paint, y: number, r: number, h: number) =>
  loft(paint, [y + h, r * 2, r * 2, 0, 0, r * 0.58], [y, r * 2, r * 2, 0, 0, r * 0.58]);

/** A floating deck whose edge is painted in its colour. */
export const platform = (r: number, edge: Tones): Solid[] => [
  ...loft(
    steel,
    [-22, r * 1.9, r * 1.9, 0, 0, r * 0.55],
    [-64, r * 1.1, r * 1.1, 0, 0, r * 0.32],
    [-120, r * 0.3, r * 0.3, 0, 0, r * 0.08],
  ),
  ...disc(edge, -22, r * 1.01, 8),
  ...disc(armour, -13, r * 1.03, 7),
  ...disc(floor, -5, r * 0.96, 5),
];

const cloths = [tones(24, 80, 52), tones(206, 62, 46), tones(150, 42, 40), tones(8, 62, 46), tones(42, 84, 52)];
const skins = [tones(24, 50, 66), tones(22, 40, 34), tones(24, 46, 50)];

/** One of the crew, 29 high; their number chooses clothes, skin and hair. */
export const crew = (x: number, z: number, number: number, facing = 0, y = 0): Solid[] => {
  const body = [
    ...loft(steel, [11, 7, 6], [0, 6, 5]),
    ...loft(cloths[number % cloths.length], [21, 10, 6, 0, 0, 1.5], [10, 7, 6]),
    ...loft(skins[number % skins.length], [27.5, 5, 5], [21, 6, 6]),
    ...loft(tones((number * 83) % 360, 30, 26), [29, 5, 5, 0, -0.6], [25.5, 7, 5.5, 0, -1.2]),
  ];
  return move(turn(body, [0, facing, 0]), [x, y, z] as Vec3);
};
