/*
 * Models a pilot's suit as a list of solids in one shared space and turns such a list into picture
 * markup. Trunk and plates are lofted straight in body coordinates, while an arm is built around
 * its own shoulder, bent at the elbow and then moved into place. The plates of one side are
 * modelled once and mirrored for the other. suitSolids and collarSolids return plain lists, so a
 * caller can put more between body and collar before drawSuit makes markup of them.
 */
import type { Vec3 } from '../../src/engine/space/ModelData';
import { joints, type Tones } from '../draw/palette';
import { drawSolids, halosOf } from '../solids/render';
import { loft, mirror, move, type Paint, type Solid, turn } from '../solids/solid';

export interface Suit {
  cloth: Tones;
  plate: Tones;
  accent: Tones;
  /** Shoulders and chest against those of a man of middle build. */
  broad: number;
}

/**
 * The chest lights bring their own three tones, so they stay the same whatever colours a suit has.
 */
const lamp: Paint = { dark: '#1c8fae', mid: '#35d3f2', light: '#c8f8ff', glow: true };

/**
 * The forearm is turned first, around the elbow at height -122, and then goes through the upper
 * arm's turn with the rest. So fore is an angle against the upper arm, not against the body. The
 * sleeves overlap from -118 to -126, which keeps the elbow closed when it bends.
 */
const arm = ({ cloth, plate, accent }: Suit, upper: Vec3, fore: Vec3): Solid[] => {
  const lower = turn(
    [
      ...loft(cloth, [-118, 46, 48, 0, 0, 13], [-150, 50, 52, 0, 0, 14]),
      ...loft(plate, [-146, 60, 62, 0, 0, 17], [-224, 50, 52, 0, 0, 15]),
      ...loft(accent, [-158, 26, 8, 0, 35, 3], [-204, 22, 8, 0, 31, 3]),
      ...loft(
        joints,
        [-224, 42, 44, 0, 0, 12],
        [-238, 38, 42, 0, 0, 12],
        [-274, 46, 40, 0, 2, 14],
        [-298, 30, 30, 0, 4, 10],
      ),
    ],
    fore,
    [0, -122, 0],
  );
  return turn(
    [
      ...loft(cloth, [10, 52, 60, 0, 0, 16], [-60, 56, 60, 0, 0, 16], [-126, 46, 50, 0, 0, 14]),
      ...loft(plate, [40, 52, 70, 0, 0, 18], [18, 84, 94, 6, 0, 26], [-32, 80, 90, 8, 0, 25]),
      ...loft(accent, [-32, 82, 92, 8, 0, 26], [-42, 78, 88, 8, 0, 24]),
      ...lower,
    ],
    upper,
  );
};

/** A pilot's hard suit, built and lit like the machines: hips at height 0, the neck at 420. */
export function suitSolids(suit: Suit, hip: boolean): Solid[] {
  const { cloth, plate, accent, broad } = suit;
  // Scales widths and sideways offsets where it is applied; heights and depths stay fixed. With
  // broad 1.1 the chest at height 300 grows from 212 to 233.2, but its depth remains 88.
  const b = (w: number) => w * broad;
  // Plates lie on the cloth and don't reach into it: only so are they sorted right.
  const half: Solid[] = [
    ...loft(
      plate,
      [386, b(70), 22, b(54), 42, 8],
      [352, b(100), 42, b(56), 52, 14],
      [300, b(98), 46, b(54), 54, 15],
      [266, b(76), 38, b(46), 50, 12],
    ),
    ...loft(accent, [346, b(54), 6, b(62), 78, 2], [322, b(50), 6, b(62), 80, 2]),
    ...loft(plate, [88, 54, 24, b(58), 66, 8], [20, 76, 30, b(68), 72, 10], [-40, 60, 26, b(70), 72, 9]),
    ...loft(accent, [8, 40, 6, b(68), 91, 2], [-6, 40, 6, b(68), 91, 2]),
    ...loft(cloth, [30, 92, 104, b(52), 0, 26], [-180, 80, 92, b(62), 0, 24]),
  ];
  // An arm has to be turned, and for the other side mirrored, before it is moved out to this
  // distance: mirrored after the move, it would land on the opposite side. With broad 1.1 the
  // distance is 149.6, while the arm keeps its thickness.
  const shoulder = b(136);
  return [
    ...loft(
      cloth,
      [420, 100, 70, 0, -14, 22],
      [396, b(204), 84, 0, -14, 26],
      [300, b(212), 88, 0, -14, 28],
      [160, b(142), 84, 0, -10, 26],
      [132, b(146), 86, 0, -8, 26],
    ),
    ...loft(joints, [132, b(160), 104, 0, -4, 28], [106, b(164), 106, 0, -4, 28]),
    ...loft(cloth, [106, b(160), 100, 0, -4, 28], [30, b(198), 108, 0, -2, 30]),
    ...loft(accent, [134, 40, 10, 0, 54, 3], [104, 40, 10, 0, 55, 3]),
    ...[0, 1, 2, 3, 4].flatMap((i) =>
      loft(joints, [254 - i * 22, b(112 - i * 7), 16, 0, 40, 5], [236 - i * 22, b(108 - i * 7), 16, 0, 40, 5]),
    ),
    ...half,
    ...mirror(half),
    ...loft(accent, [362, 26, 10, 0, 84, 4], [284, 32, 10, 0, 88, 5]),
    ...loft(lamp, [340, 13, 5, 0, 92, 2], [306, 15, 5, 0, 95, 2]),
    ...move(arm(suit, [0, 0, 8], [-16, 0, -4]), [shoulder, 338, 0]),
    ...move(mirror(hip ? arm(suit, [16, 0, 34], [-14, 0, -88]) : arm(suit, [0, 0, 8], [-20, 0, -6])), [
      -shoulder,
      338,
      0,
    ]),
  ];
}

/** The collar stands before the neck, so it is drawn after it. */
export const collarSolids = ({ plate, accent }: Suit): Solid[] => [
  ...[-1, 1].flatMap((side) =>
    turn(
      [
        ...loft(plate, [442, 18, 56, side * 50, 8, 6], [402, 34, 70, side * 54, 12, 10]),
        ...loft(accent, [449, 14, 54, side * 50, 8, 5], [442, 19, 58, side * 50, 8, 6]),
      ],
      [0, side * 24, 0],
    ),
  ),
  ...loft(plate, [412, 46, 14, 0, 54, 5], [388, 62, 20, 0, 58, 7]),
];

export const drawSuit = (solids: readonly Solid[], rim: string, floor: string) =>
  halosOf(solids) + drawSolids(turn(solids, [2, 20, 0]), { edge: 0.5, place: { rim, floor } });
