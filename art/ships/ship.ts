import type { Vec3 } from '../../src/engine/space/ModelData';
import { armour, joints, tones } from '../draw/palette';
import { randomRow } from '../draw/random';
import { svg } from '../draw/svg';
import { drawSolids } from '../solids/render';
import { loft, move, type Paint, type Section, type Solid, turn } from '../solids/solid';

/** One colour for each combat tech, that is for each kind of mother ship. */
const hues: readonly (readonly [number, number, number])[] = [
  [205, 60, 44],
  [10, 62, 46],
  [150, 42, 38],
  [42, 84, 50],
  [266, 40, 52],
  [190, 58, 40],
];

const steel: Paint = { dark: '#2a3542', mid: '#46566a', light: '#7387a0' };
const flame: Paint = { dark: '#1c8fae', mid: '#43d7f4', light: '#b6f5ff', glow: true };
const lamp: Paint = { dark: '#c4750f', mid: '#ffb02e', light: '#ffe2a0', glow: true };

/** A hull through sections along the ship, bow first: place, height, beam, lift, side and cut corners. */
const hull = (paint: Paint, ...sections: Section[]): Solid[] =>
  turn(
    loft(
      paint,
      ...sections.map(([at, tall, beam, lift = 0, side = 0, cut = 0]): Section => [at, tall, beam, -lift, side, cut]),
    ),
    [0, 0, -90],
  );

const onBothSides = (solids: (side: 1 | -1) => Solid[]) => [...solids(-1), ...solids(1)];

const ships = new Map<number, Solid[]>();

/** A carrier about 900 long, its bow towards +x, its deck up. Kind and level choose colour, deck and guns. */
export function shipSolids(kind: number): Solid[] {
  const known = ships.get(kind);
  if (known) return known;
  const random = randomRow(kind * 131 + 7);
  const accent = tones(...hues[Math.abs(kind - 1) % hues.length], 13);
  const long = 0.92 + random() * 0.2;
  const blocks = Array.from({ length: 9 }, (_, i) => {
    const [at, size, tall] = [250 - i * 62, 14 + random() * 22, 8 + random() * 20];
    return onBothSides((side) =>
      hull(
        i % 3 === 1 ? accent : steel,
        [at, tall, size, 46 + tall / 2, side * 52, 3],
        [at - 26 - random() * 20, tall, size, 48 + tall / 2, side * 52, 3],
      ),
    );
  }).flat();
  const solids = [
    ...hull(
      armour,
      [520 * long, 14, 30, -8],
      [400 * long, 44, 74, -6, 0, 8],
      [140, 78, 124, 0, 0, 18],
      [-120, 92, 150, 0, 0, 22],
    ),
    ...hull(armour, [-128, 84, 140, 0, 0, 20], [-340, 104, 168, 4, 0, 28], [-420, 78, 136, 4, 0, 22]),
    ...hull(joints, [-118, 76, 130, 0, 0, 18], [-130, 76, 130, 0, 0, 18]),
    ...hull(accent, [440 * long, 6, 26, 16, 0], [140, 10, 56, 41, 0], [-110, 10, 64, 48, 0]),
    ...hull(joints, [380, 24, 40, -34, 0, 6], [60, 46, 84, -54, 0, 10], [-330, 40, 96, -60, 0, 12]),
    ...hull(steel, [40, 30, 40, -86, 0, 6], [-200, 34, 50, -90, 0, 8]),
    ...blocks,
    // bridge, set back on its own deck
    ...hull(steel, [-150, 34, 90, 66, 0, 10], [-330, 40, 110, 68, 0, 12]),
    ...hull(armour, [-196, 40, 56, 102, 0, 10], [-300, 50, 70, 104, 0, 12]),
    ...hull(lamp, [-190, 9, 50, 112, 0], [-200, 9, 54, 112, 0]),
    ...hull(accent, [-220, 18, 110, 134, 0, 5], [-286, 18, 120, 134, 0, 5]),
    ...move(loft(steel, [220, 4, 4], [140, 10, 10]), [-262, 0, 0]),
    ...move(loft(steel, [190, 3, 3], [140, 7, 7]), [-284, 0, 20]),
    ...onBothSides((side) => [
      ...hull(
        accent,
        [330 * long, 10, 16, -10, side * 96],
        [230, 44, 40, -10, side * 104, 10],
        [-40, 52, 48, -10, side * 110, 12],
      ),
      ...hull(
        armour,
        [-46, 46, 42, -10, side * 110, 10],
        [-300, 58, 58, -8, side * 116, 14],
        [-390, 44, 46, -8, side * 116, 12],
      ),
      ...hull(lamp, [210, 4, 4, -10, side * 126], [60, 4, 4, -10, side * 131]),
      ...hull(steel, [120, 22, 60, -8, side * 80], [40, 22, 60, -8, side * 80]),
      ...hull(steel, [-80, 24, 60, -8, side * 80], [-220, 24, 60, -8, side * 80]),
      ...hull(flame, [-390, 30, 32, -8, side * 116, 8], [-404, 26, 28, -8, side * 116, 8]),
      ...turn(
        hull(accent, [-250, 5, 4, 30, side * 150], [-350, 8, 96, 30, side * 176], [-420, 6, 60, 30, side * 200]),
        [side * -16, 0, 0],
      ),
    ]),
    ...onBothSides((side) => [...hull(flame, [-420, 52, 50, 4, side * 34, 13], [-436, 46, 44, 4, side * 34, 12])]),
  ];
  ships.set(kind, solids);
  return solids;
}

const ahead: Vec3 = [16, -28, 0];

export const shipShapes = (kind: number, view: Vec3 = ahead) =>
  drawSolids(turn(turn(shipSolids(kind), [0, view[1], 0]), [view[0], 0, view[2]]));

export function shipPicture(kind: number, width: number, height: number): string {
  const wide = Math.max(1080, (440 * width) / height);
  const tall = (wide * height) / width;
  return svg({ width, height, view: [-wide / 2 + 30, -tall / 2 - 40, wide, tall] }, shipShapes(kind));
}
