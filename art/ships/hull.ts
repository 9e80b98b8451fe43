import { loft, type Paint, type Section, type Solid, turn } from '../solids/solid';

/** A body through sections along the ship, bow first: place, height, beam, lift, side and cut corners. */
export const hull = (paint: Paint, ...sections: Section[]): Solid[] =>
  turn(
    loft(
      paint,
      ...sections.map(([at, tall, beam, lift = 0, side = 0, cut = 0]): Section => [at, tall, beam, -lift, side, cut]),
    ),
    [0, 0, -90],
  );

export const onBothSides = (solids: (side: 1 | -1) => Solid[]) => [...solids(-1), ...solids(1)];
