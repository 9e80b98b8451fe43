/*
 * Builds mother ships out of lofted solids and draws them as SVG shapes or whole pictures.
 * shipKind reads a name into a tech and a side, shipSolids turns these into a list of solids and
 * keeps it, and shipShapes or a picture function turns that list to a view and draws it. The list
 * is shared by all who ask for the same kind, so it is to be read or copied, not changed. Traders
 * reuse the own side's solids and swap a single paint, which is found by object identity.
 */
import type { Vec3 } from '../../src/engine/space/ModelData';
import { armour, joints, tones } from '../draw/palette';
import { svg } from '../draw/svg';
import { drawSolids } from '../solids/render';
import { loft, move, type Paint, type Solid, turn } from '../solids/solid';
import { hull, onBothSides } from './hull';

/** A mother ship as its paths name it: `ship_2` has the second combat tech, `ship_2_2` is the enemy's. */
export interface ShipKind {
  /** 1 guns, 2 a field generator, 3 a repair bay. */
  tech: number;
  /**
   * True just when the tech number is followed by "_2" at the end of the name; in "ship_2" the 2
   * is the tech, so that ship is the own side's.
   */
  hostile: boolean;
}

export function shipKind(name: string): ShipKind {
  // The match is tied to the end of the name: "ship_2_2" gives tech 2 and side 2, "3" gives tech 3
  // and no side. A name without digits at its end matches nothing, and the empty array lets it
  // fall back to tech 1 of the own side.
  const [, tech = '1', side] = /(\d+)(?:_(\d))?$/.exec(name) ?? [];
  // Numbers above 3 wrap round, so the result fits the keys of the fittings: 3 gives 1 + 5 % 3 =
  // 3, and 4 gives 1 + 6 % 3 = 1.
  return { tech: 1 + ((Number(tech) + 2) % 3), hostile: side === '2' };
}

const glowing = (dark: string, mid: string, light: string): Paint => ({ dark, mid, light, glow: true });

interface Livery {
  armour: Paint;
  accent: Paint;
  flame: Paint;
}
/**
 * traderPicture looks for this very accent object, so a copy with equal colours would no longer be
 * repainted.
 */
const own: Livery = {
  armour,
  accent: tones(205, 60, 44, 13),
  flame: glowing('#1c8fae', '#43d7f4', '#b6f5ff'),
};
const hostile: Livery = {
  armour: { dark: '#857b80', mid: '#b9afb0', light: '#e6dcd8' },
  accent: tones(10, 68, 46, 13),
  flame: glowing('#b53a0c', '#ff7a3c', '#ffd0a0'),
};

/**
 * Steel and lamp stand outside the liveries because both sides share them.
 */
const steel: Paint = { dark: '#2a3542', mid: '#46566a', light: '#7387a0' };
const lamp = glowing('#c4750f', '#ffb02e', '#ffe2a0');

/** A turret on the deck, its two barrels ahead. */
const turret = ({ armour, accent }: Livery, at: number, lift: number, size: number): Solid[] => [
  ...hull(
    accent,
    [at + 30 * size, 14 * size, 40 * size, lift, 0, 5],
    [at - 30 * size, 26 * size, 58 * size, lift, 0, 8],
  ),
  ...onBothSides((side) => [
    ...hull(
      steel,
      [at + 110 * size, 7 * size, 7 * size, lift + 6 * size, side * 12 * size],
      [at + 26 * size, 9 * size, 9 * size, lift + 2, side * 12 * size],
    ),
    ...hull(
      armour,
      [at + 118 * size, 11 * size, 11 * size, lift + 6 * size, side * 12 * size],
      [at + 100 * size, 11 * size, 11 * size, lift + 6 * size, side * 12 * size],
    ),
  ]),
];

/** A hoop round the hull that carries the field, and the crystal that feeds it. */
const generator = ({ accent, flame }: Livery): Solid[] => [
  ...Array.from({ length: 12 }, (_, i) =>
    turn(
      [
        ...hull(accent, [62, 18, 88, 160], [22, 18, 88, 160]),
        ...(i % 2 ? hull(flame, [50, 6, 54, 172], [34, 6, 54, 172]) : []),
      ],
      [i * 30, 0, 0],
    ),
  ).flat(),
  ...hull(steel, [70, 70, 12, 80], [14, 130, 12, 100]),
  ...move(loft(flame, [132, 4, 4], [96, 34, 34, 0, 0, 9], [62, 10, 10, 0, 0, 3]), [170, 0, 0]),
];

/** Cranes over an open bay in which the light is always on. */
const workshop = ({ accent, armour }: Livery): Solid[] => [
  ...hull(lamp, [236, 8, 74, 46], [30, 8, 74, 46]),
  ...[40, 130, 220].flatMap((at) => [
    ...onBothSides((side) => hull(steel, [at + 8, 74, 10, 84, side * 52], [at - 8, 74, 10, 84, side * 52])),
    ...hull(accent, [at + 9, 16, 124, 126, 0, 4], [at - 9, 16, 124, 126, 0, 4]),
  ]),
  ...hull(armour, [250, 12, 18, 140], [6, 12, 18, 140]),
  ...hull(accent, [150, 30, 40, 104, 0, 6], [106, 30, 40, 104, 0, 6]),
];

/**
 * shipSolids calls the entry without a check, so a tech other than 1, 2 or 3 throws. shipKind
 * keeps to that range; traderPicture hands on its tech as given. The three turrets shrink and sink
 * towards the bow, from size 1.1 at 60 to 0.7 at 344.
 */
const fittings: Record<number, (livery: Livery) => Solid[]> = {
  1: (livery) => [turret(livery, 60, 68, 1.1), turret(livery, 216, 54, 0.94), turret(livery, 344, 40, 0.7)].flat(),
  2: generator,
  3: workshop,
};

/**
 * Finished lists by tech and side. Each caller gets the same array, so changing it in place would
 * change later pictures too.
 */
const ships = new Map<string, Solid[]>();

/** A carrier about 900 long, its bow towards +x, its deck up. */
export function shipSolids({ tech, hostile: enemy }: ShipKind): Solid[] {
  // Tech and flag joined, such as "2true" for the enemy's second tech.
  const name = `${tech}${enemy}`;
  const known = ships.get(name);
  if (known) return known;
  const livery = enemy ? hostile : own;
  const { armour, accent, flame } = livery;
  // Places run from the bow at 520 back to the end of the engine flames at -436. The armour is two
  // bodies with a gap between -120 and -128; the joints body from -118 to -130 bridges it and is
  // narrower, 130 against 150 and 140, so it shows as a seam.
  const solids = [
    ...hull(armour, [520, 14, 30, -8], [400, 44, 74, -6, 0, 8], [140, 78, 124, 0, 0, 18], [-120, 92, 150, 0, 0, 22]),
    ...hull(armour, [-128, 84, 140, 0, 0, 20], [-340, 104, 168, 4, 0, 28], [-420, 78, 136, 4, 0, 22]),
    ...hull(joints, [-118, 76, 130, 0, 0, 18], [-130, 76, 130, 0, 0, 18]),
    ...hull(accent, [440, 6, 26, 16, 0], [140, 10, 56, 41, 0], [-110, 10, 64, 48, 0]),
    ...hull(joints, [380, 24, 40, -34, 0, 6], [60, 46, 84, -54, 0, 10], [-330, 40, 96, -60, 0, 12]),
    ...hull(steel, [40, 30, 40, -86, 0, 6], [-200, 34, 50, -90, 0, 8]),
    ...fittings[tech](livery),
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
        [330, 10, 16, -10, side * 96],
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
      ...hull(flame, [-420, 52, 50, 4, side * 34, 13], [-436, 46, 44, 4, side * 34, 12]),
    ]),
  ];
  // Stored once the list is complete, so a build that throws leaves no entry behind.
  ships.set(name, solids);
  return solids;
}

/**
 * Angles in degrees. shipShapes applies the middle one first, then the other two in a second turn;
 * turns do not commute, so swapping the steps would change the view.
 */
const ahead: Vec3 = [16, -28, 0];

/** No finer than `grain`, for ships far away. */
export const shipShapes = (name: string, view: Vec3 = ahead, grain?: number) =>
  drawSolids(turn(turn(shipSolids(shipKind(name)), [0, view[1], 0]), [view[0], 0, view[2]]), { grain });

export function shipPicture(name: string, width: number, height: number): string {
  // The view is at least 1080 wide and 440 tall and keeps the picture's proportions. At 300 by 200
  // the width rules: 1080 by 720. At 600 by 100 the height rules: 2640 by 440. Both sizes must be
  // above zero.
  const wide = Math.max(1080, (440 * width) / height);
  const tall = (wide * height) / width;
  // Centres the view on (30, -40) whatever its size.
  return svg({ width, height, view: [-wide / 2 + 30, -tall / 2 - 40, wide, tall] }, shipShapes(name));
}

/** A trader: the same hulls in a colour of its own. */
export function traderPicture(tech: number, hue: number, width: number, height: number): string {
  const paint = tones(hue, 66, 46, 13);
  // Spreads each matching solid into a new one, so the kept list stays in the own colours. This
  // works because hostile is false: an enemy list carries another accent, and nothing would match.
  const solids = shipSolids({ tech, hostile: false }).map((solid) =>
    solid.paint === own.accent ? { ...solid, paint } : solid,
  );
  // The grain is about half a picture pixel in view units, so it grows coarser as the picture
  // shrinks: 1 at a width of 540, 2 at 270.
  const shapes = drawSolids(turn(turn(solids, [0, -26, 0]), [18, 0, 0]), { grain: 1080 / width / 2 });
  return svg({ width, height, view: [-560, -320, 1120, 560] }, shapes);
}
