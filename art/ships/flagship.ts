/*
 * Builds the mother ship from solids, bow at positive x and stern at negative x. A table of cross
 * sections gives the hull, and plates, windows and deck lamps all take their places from it, so
 * that they follow its outline. Deck, guns, tower, pods and engines have fixed numbers that fit
 * that table. All of it is made in a shorter measure and stretched along x at the very end.
 */
import { armour, joints, type Tones, tones } from '../draw/palette';
import { randomRow } from '../draw/random';
import { grow, loft, type Paint, type Solid } from '../solids/solid';
import { hull, onBothSides } from './hull';

const accent = tones(206, 62, 44, 13);
const steel: Tones = { dark: '#243242', mid: '#43566b', light: '#7990a8' };
const deck: Tones = { dark: '#1a2532', mid: '#2c3b4c', light: '#47596d' };
const fire: Paint = { dark: '#1c8fae', mid: '#43d7f4', light: '#d2fbff', glow: true };
const lamp: Paint = { dark: '#c4750f', mid: '#ffb02e', light: '#fff0c8', glow: true };
/** Small lamps need no halo. */
const window: Tones = { dark: '#f0b048', mid: '#ffd27a', light: '#fff0c8' };
const beacon: Tones = { dark: '#4fd1e8', mid: '#8aeaff', light: '#d2fbff' };

/**
 * x, y and z are the middle of the box, not a corner.
 */
const box = (paint: Paint, x: number, y: number, z: number, long: number, tall: number, wide: number, cut = 0) =>
  hull(paint, [x + long / 2, tall, wide, y, z, cut], [x - long / 2, tall, wide, y, z, cut]);
/** Height and beam of the hull at a place. */
const shape: [at: number, tall: number, beam: number][] = [
  [630, 14, 18],
  [520, 62, 86],
  [380, 96, 146],
  [220, 118, 192],
  [60, 126, 208],
  [-100, 130, 214],
  [-260, 132, 216],
  [-400, 122, 200],
];

/**
 * The foot reaches 14 below y so that it is sunk into the hull and no gap shows where the hull
 * slopes. Two barrels point to the bow.
 */
const turret = (x: number, y: number, z: number): Solid[] => [
  ...loft(steel, [y + 8, 40, 44, x, z, 12], [y - 14, 50, 50, x, z, 15]),
  ...loft(armour, [y + 30, 26, 26, x - 4, z, 6], [y + 9, 40, 38, x, z, 10]),
  ...[-7, 7].flatMap((side) => hull(joints, [x + 72, 6, 6, y + 20, z + side, 1], [x + 20, 8, 8, y + 20, z + side, 2])),
];

/** The mother ship as its own screen shows it: plates with dark seams, a lit flight deck, guns, lamps, a tower. */
export const flagship = () => grow(built(), [1.22, 1, 1]);

function built(): Solid[] {
  const plates = shape.slice(1).flatMap(([at, tall, beam], i) => {
    // As the first entry was sliced off, i points to the entry before this one. A plate stops 5
    // short of both places, and a smaller dark piece fills the groove: the first plate runs from
    // 625 to 525, its seam from 524 to 516.
    const [before, high, wide] = shape[i];
    const paint = i === 2 || i === 5 ? accent : armour;
    return [
      ...hull(paint, [before - 5, high, wide, 0, 0, wide * 0.2], [at + 5, tall, beam, 0, 0, beam * 0.2]),
      ...hull(
        joints,
        [at + 4, tall * 0.88, beam * 0.9, 0, 0, beam * 0.18],
        [at - 4, tall * 0.88, beam * 0.9, 0, 0, beam * 0.18],
      ),
    ];
  });
  const along = (x: number, column: 1 | 2) => {
    // Finds the first place at or behind x. The 1 makes sure that there is one before it, even at
    // the bow. Keep x at -400 or more, as there is no place behind that.
    const at = Math.max(
      1,
      shape.findIndex(([place]) => place <= x),
    );
    const [from, to] = [shape[at - 1], shape[at]];
    // For x 440 the beam lies between 86 at 520 and 146 at 380: 80 of 140 on the way, so about
    // 120.
    return from[column] + ((to[column] - from[column]) * (from[0] - x)) / (from[0] - to[0]);
  };
  const random = randomRow(3);
  // Details sit only on the side of positive z. The remainders leave dark gaps in both rows of
  // windows. A box that is drawn takes three random numbers, a missing one takes one, so a changed
  // chance also changes what later places get.
  const details = Array.from({ length: 26 }, (_, i) => {
    const [x, z] = [440 - i * 30, along(440 - i * 30, 2) / 2];
    return [
      ...(i % 5 === 4 ? [] : box(window, x, 12, z + 1, 13, 4, 2)),
      ...(i % 3 ? box(window, x, 0, z + 1, 8, 3, 2) : []),
      ...(random() < 0.6 ? box(random() < 0.3 ? accent : steel, x, -16, z + 2, 16 + random() * 14, 8, 4) : []),
    ];
  }).flat();
  // Lamps float 12 above the hull's top and keep to 0.22 of its beam, but no more than 46 from the
  // middle: about 30 at x 400, and 46 near the tower.
  const lights = Array.from({ length: 15 }, (_, i) => {
    const x = 400 - i * 36;
    return onBothSides((side) =>
      box(beacon, x, along(x, 1) / 2 + 12, side * Math.min(46, along(x, 2) * 0.22), 12, 3, 4),
    );
  }).flat();
  // The bay and the row of lamps are given only to the pod at positive z. They lie at 200 because
  // the pod's flank ends at about 198.
  const pod = (side: 1 | -1): Solid[] => [
    ...hull(steel, [60, 26, 40, -24, side * 118, 6], [-200, 26, 40, -24, side * 118, 6]),
    ...hull(
      armour,
      [190, 30, 34, -26, side * 156, 8],
      [120, 62, 60, -26, side * 164, 14],
      [40, 66, 64, -26, side * 166, 15],
    ),
    ...hull(accent, [34, 66, 64, -26, side * 166, 15], [-60, 68, 66, -26, side * 167, 15]),
    ...hull(
      armour,
      [-66, 68, 66, -26, side * 167, 15],
      [-240, 64, 62, -26, side * 166, 15],
      [-300, 46, 46, -26, side * 164, 12],
    ),
    ...hull(fire, [-302, 36, 36, -26, side * 164, 10], [-314, 30, 30, -26, side * 164, 9]),
    ...(side > 0 ? box(fire, 90, -30, side * 200, 74, 24, 3) : []),
    ...(side > 0 ? box(lamp, -150, -18, side * 200, 110, 4, 3) : []),
  ];
  // The tower is a stack in which each floor starts at the height where the one below ends: 60,
  // 108, 160, 168, 178, 206, 215, 226. A changed floor moves all above it. Its foot at 60 is a
  // little inside the hull, which is 66 high there.
  return [
    ...plates,
    ...details,
    // flight deck with its lamps, and the rail before the tower
    ...hull(
      deck,
      [500, 8, 44, 40, 0, 2],
      [380, 10, 76, 54, 0, 2],
      [220, 10, 100, 65, 0, 2],
      [60, 10, 106, 69, 0, 2],
      [-130, 10, 110, 71, 0, 2],
    ),
    ...lights,
    ...Array.from({ length: 4 }, (_, i) => box(armour, 20 + i * 50, 76, 0, 28, 2, 5)).flat(),
    ...onBothSides((side) => [
      ...turret(230, 50, side * 66),
      ...turret(60, 54, side * 76),
      ...turret(-90, 56, side * 78),
    ]),
    // tower: sloped like a warship's, a band of lamps on each floor
    ...loft(steel, [108, 200, 124, -246, 0, 24], [60, 236, 146, -250, 0, 28]),
    ...loft(armour, [160, 120, 84, -266, 0, 18], [108, 176, 108, -252, 0, 22]),
    ...loft(window, [168, 116, 80, -266, 0, 17], [160, 118, 82, -266, 0, 17]),
    ...loft(accent, [178, 124, 92, -268, 0, 18], [168, 136, 98, -266, 0, 20]),
    ...loft(armour, [206, 76, 60, -276, 0, 14], [178, 96, 74, -272, 0, 16]),
    ...loft(lamp, [215, 76, 60, -274, 0, 14], [206, 78, 62, -274, 0, 14]),
    ...loft(accent, [226, 66, 54, -278, 0, 12], [215, 90, 70, -274, 0, 16]),
    ...loft(steel, [302, 3, 3, -272], [226, 9, 9, -272]),
    ...loft(steel, [272, 3, 3, -296, 16], [226, 7, 7, -296, 16]),
    ...loft(steel, [256, 40, 4, -256, -12], [250, 40, 4, -256, -12]),
    ...onBothSides((side) => loft(steel, [128, 60, 20, -180, side * 44, 5], [84, 74, 26, -176, side * 46, 6])),
    // keel, fins, engines
    ...hull(steel, [300, 20, 60, -66, 0, 8], [-40, 46, 90, -84, 0, 12], [-330, 36, 80, -80, 0, 12]),
    ...onBothSides(pod),
    ...onBothSides((side) =>
      hull(accent, [-290, 5, 4, 60, side * 118], [-370, 7, 90, 96, side * 170], [-430, 5, 50, 112, side * 200]),
    ),
    ...hull(joints, [-402, 112, 184, 0, 0, 34], [-420, 104, 172, 0, 0, 32]),
    ...onBothSides((side) => hull(fire, [-421, 66, 64, 0, side * 44, 18], [-440, 56, 54, 0, side * 44, 16])),
  ];
}
