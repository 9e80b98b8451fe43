/*
 * Describes one camp's machines as data: where the joints lie, and which bodies hang on each.
 * Joints are measured from the ground, bodies from their joint: the foot's joint lies at 42 and
 * its sole at -42, which is the ground. Nothing is drawn yet; each piece waits for paints and
 * rarity, so the paint names here take on the colours of whoever wears them. Rarity only adds:
 * from 3 the spike, the collar's rim and a third hoop at the hips, from 4 the chest lights and a
 * second layer on the pads, from 5 the arch.
 */
import type { Section } from '../../solids/solid';
import { from, one, type Piece, placed, tilted } from '../pieces';
import type { School } from './school';

/** A hoop of the bell, with its bright rim; with a `side`, only its right (-1) or left half. */
export const hoop = (top: number, height: number, width: number, flare = 16, side: -1 | 0 | 1 = 0): Piece[] => {
  // Gives height, width, depth, the centre's x and z, and the size of the corners. Half a hoop is
  // half as wide and moves aside by a quarter of the full width, so its inner edge lies at the
  // middle: a width of 172 with side 1 becomes 86 around x 43, from 0 to 86, and side -1 gives -86
  // to 0. The corners follow the hoop's upper `width` in every section, so they stay equal while
  // the hoop flares.
  const section = (y: number, wide: number, more = 0): Section => [
    y,
    (wide + more) * (side ? 0.5 : 1),
    wide * 0.8 + more,
    (side * (wide + more)) / 4,
    0,
    width * (side ? 0.16 : 0.26),
  ];
  // The rim starts 2 above the hoop's lower edge, so that no gap opens between them, and ends 8
  // below it. A hoop therefore needs `height + 8` of room: the first one at the hips, from 18 and
  // 44 high, ends at -26 and its rim at -34, which leaves 10 before the next at -44. Its lower
  // edge is 192 wide and the rim 200 to 202, so the rim stands out all round.
  return [
    one('accent', section(top, width), section(top - height, width + flare)),
    one('trim', section(top - height + 2, width + flare, 8), section(top - height - 8, width + flare, 10)),
  ];
};

/** Two halves of one mask, and the dark seam between them. */
export const mask: Piece[] = [
  placed(
    [-10, 0, 0],
    one('armour', [100, 22, 12, 2, 16, 4], [80, 48, 20, -6, 22, 8], [38, 52, 24, -6, 28, 10], [0, 14, 14, 4, 24, 4]),
  ),
  placed(
    [30, 0, 0],
    one('trim', [96, 8, 10, -6, 14, 3], [78, 20, 18, 0, 20, 6], [38, 22, 22, 0, 24, 7], [6, 6, 12, -10, 22, 2]),
  ),
];

/** The arch of a stage, behind the head. */
const arch: Piece[] = [-75, -45, -15, 15, 45, 75].map((turn) =>
  tilted([0, 0, turn], [0, 50, 0], one('trim', [152, 58, 8, 0, -46], [138, 52, 8, 0, -46])),
);

/** Pieces of a game that they have already won: turned like bells, hoop under hoop, with a smooth mask and no eyes. */
export const blackEngine: School = {
  frame: {
    hips: [0, 322, 0],
    thigh: [42, 300, 0],
    shin: [50, 172, 6],
    foot: [54, 42, 0],
    chest: [0, 360, 0],
    back: [0, 486, -62],
    head: [0, 552, 6],
    arm: [104, 486, 0],
    foreArm: [130, 376, 4],
    hand: [140, 232, 22],
  },
  head: [
    one('joint', [18, 38, 42, 0, -6, 10], [-26, 46, 46, 0, -6, 12]),
    one(
      'accent',
      [106, 36, 36, 0, -18, 10],
      [82, 76, 58, 0, -20, 20],
      [34, 82, 62, 0, -20, 22],
      [4, 42, 40, 0, -14, 12],
    ),
    ...mask,
    from(3, one('trim', [126, 5, 5, 0, -10, 1], [104, 14, 14, 0, -10, 4])),
    from(5, ...arch),
  ],
  chest: [
    one('joint', [150, 60, 60, 0, 0, 16], [-30, 110, 96, 0, 0, 28]),
    // A collar like a bell turned up.
    one('accent', [232, 196, 60, 0, -62, 20], [156, 110, 56, 0, -34, 18]),
    from(3, one('trim', [240, 206, 68, 0, -63, 22], [230, 204, 66, 0, -62, 22])),
    ...hoop(164, 46, 148, 50),
    ...hoop(96, 40, 162, 18),
    from(4, ...[-26, 0, 26].map((x) => one('glow', [86, 11, 8, x, 66], [68, 11, 8, x, 70]))),
    ...hoop(36, 40, 152, 18),
    one('glow', [146, 6, 8, 0, 78], [124, 10, 8, 0, 86]),
  ],
  hips: [
    one('joint', [34, 120, 100, 0, 0, 28], [-36, 130, 104, 0, 0, 30]),
    ...hoop(18, 44, 172, 20),
    ...hoop(-44, 48, 198, 22),
    from(3, ...hoop(-110, 52, 226, 26)),
  ],
  // The robe hides where it begins.
  thigh: [one('joint', [-84, 38, 40, 5, 4, 10], [-158, 34, 36, 8, 4, 10])],
  shin: [
    one('joint', [10, 36, 38, 0, 0, 10], [-132, 26, 30, 4, -6, 8]),
    one('accent', [4, 44, 46, 0, 2, 12], [-40, 52, 56, 2, 0, 14], [-122, 34, 40, 4, -4, 10]),
  ],
  foot: [
    one('accent', [8, 38, 44, 0, 0, 10], [-22, 58, 84, 0, 10, 16], [-42, 68, 108, 0, 16, 20]),
    one('trim', [-30, 70, 110, 0, 16, 21], [-42, 72, 112, 0, 16, 21]),
  ],
  pad: [
    one('accent', [34, 24, 40, 2, 0, 7], [16, 66, 84, 10, 0, 22], [-34, 84, 100, 18, 0, 26]),
    one('trim', [-32, 90, 106, 18, 0, 28], [-42, 92, 108, 18, 0, 28]),
    from(
      4,
      one('accent', [-38, 60, 76, 20, 0, 20], [-76, 76, 90, 24, 0, 24]),
      one('trim', [-74, 80, 94, 24, 0, 25], [-83, 82, 96, 24, 0, 25]),
    ),
  ],
  arm: [one('joint', [8, 30, 32, 0, 0, 8], [-116, 24, 26, 26, 4, 7])],
  foreArm: [
    one('accent', [16, 32, 34, 0, 0, 9], [-20, 40, 44, 1, 2, 12], [-104, 28, 32, 6, 12, 8]),
    one('trim', [-92, 36, 40, 6, 12, 10], [-102, 38, 42, 6, 12, 11]),
    one('armour', [-104, 28, 28, 7, 14, 8], [-142, 36, 34, 9, 18, 8]),
    ...[-13, 0, 13].map((x) => one('armour', [-140, 9, 14, 9 + x, 22], [-196, 5, 8, 10 + x * 1.2, 26])),
  ],
  blade: [one('steel', [0, 8, 16], [-230, 5, 12], [-290, 1, 2]), one('glow', [-8, 5, 7, 0, 10], [-240, 4, 5, 0, 7])],
  muzzle: [
    one('accent', [6, 20, 20, 0, 0, 6], [-24, 34, 34, 0, 0, 10], [-60, 52, 52, 0, 0, 15]),
    one('trim', [-56, 58, 58, 0, 0, 17], [-68, 62, 62, 0, 0, 18]),
    one('steel', [-66, 48, 48, 0, 0, 14], [-70, 48, 48, 0, 0, 14]),
  ],
  shield: [
    one('accent', [196, 60, 18, 0, 0, 6], [140, 126, 20, 0, 0, 6], [-150, 146, 20, 0, 0, 6]),
    one('trim', [-146, 154, 26, 0, 0, 8], [-166, 164, 28, 0, 0, 8]),
    one('armour', [130, 30, 10, 0, 12, 4], [90, 74, 14, 0, 14, 5], [-50, 74, 14, 0, 14, 5], [-100, 26, 10, 0, 12, 4]),
  ],
  sign: [
    one('accent', [46, 10, 10, 0, 0, 3], [28, 28, 28, 0, 0, 8], [-12, 42, 42, 0, 0, 12]),
    one('trim', [-10, 50, 50, 0, 0, 15], [-22, 58, 58, 0, 0, 17]),
    one('glow', [-20, 18, 18, 0, 0, 5], [-44, 12, 12, 0, 0, 4]),
  ],
};
