/*
 * Builds a flying boss without legs, whose weapon is its lower jaw. The long bodies are written as
 * stacks and laid down by `ahead`, so their first number runs from nose to tail. A negative
 * `swing` moves the jaw by a quarter of the usual way and in the other direction. The temper is
 * that of `giant` with the breath of `flyer`, slowed to 3.4 seconds. Both fins take 2.2 seconds,
 * so that they beat together, and they follow the hull because they don't stay.
 */
import { ahead, group, one, type Piece, placed, tilted, twins } from '../../units/pieces';
import type { Enemy } from '../Enemy';
import { liveries } from '../paints';
import { ball, bar, disc, lamp, wheel } from '../shapes';
import { flyer, giant } from '../tempers';

/**
 * Drawn upright from its root at 0, which has to remain on the joint, as the fin flaps about it.
 * Turning it by 112 degrees takes it 22 past the horizontal, so the tip of a fin 250 long hangs
 * about 94 below the root. The sign of `side` picks the direction: the fin at x 140 takes -1, the
 * one at -140 takes 1.
 */
const fin = (side: number): Piece =>
  tilted([0, 0, side * 112], [0, 0, 0], one('armour', [250, 14, 50, 0, -70], [150, 22, 110, 0, -30], [0, 34, 110]));

/** What sticks to it came along from all over the station. */
const catches = group(
  placed(
    [-40, 196, 20],
    tilted(
      [30, 0, 40],
      [0, 0, 0],
      one('steel', [50, 16, 12], [-50, 16, 12]),
      placed([0, 56, 0], disc('steel', 44, 12)),
    ),
  ),
  placed([60, 190, -60], wheel('trim', 70, 20)),
  placed([-70, 180, -120], ball('accent', 40)),
  placed([10, 206, -20], one('trim', [46, 34, 34], [-4, 34, 34])),
);

/** It swims through the air, a horseshoe magnet for a jaw. */
export const magnetWhale: Enemy = {
  paints: liveries.whale,
  temper: { ...giant, breath: { ...flyer.breath, seconds: 3.4 } },
  hull: {
    at: [0, 340, -20],
    pieces: [
      ahead(
        one(
          'armour',
          [190, 250, 230, 0, -40, 70],
          [90, 320, 300, 0, -30, 90],
          [-60, 300, 270, 0, -30, 84],
          [-200, 180, 160, 0, -50, 50],
          [-310, 70, 66, 0, -90, 18],
        ),
      ),
      ahead(
        one(
          'trim',
          [170, 210, 40, 0, 112, 12],
          [60, 270, 60, 0, 128, 18],
          [-60, 240, 50, 0, 110, 14],
          [-180, 130, 40, 0, 40, 10],
        ),
      ),
      twins(
        tilted(
          [0, 0, -58],
          [0, 100, -310],
          one('armour', [250, 16, 40, 0, -370], [180, 22, 100, 0, -340], [90, 30, 50, 0, -310]),
        ),
      ),
      bar('steel', [0, 170, 60], [0, 214, 50], 60, 50),
      catches,
    ],
  },
  head: {
    at: [0, 330, 160],
    pieces: [
      ahead(one('armour', [84, 170, 120, 0, -70, 40], [16, 236, 190, 0, -56, 60])),
      twins(placed([100, 60, 40], tilted([0, 40, 0], [0, 0, 0], lamp(44, 'trim')))),
      ...[-70, -35, 0, 35, 70].map((x) => one('trim', [-26, 18, 14, x, 56], [-66, 12, 10, x, 60])),
    ],
  },
  /** Its lower jaw. */
  weapon: {
    at: [0, 220, 120],
    pieces: [
      twins(
        ahead(one('accent', [170, 56, 60, 92, 0, 12], [10, 60, 66, 96, 0, 12])),
        ahead(one('steel', [230, 56, 60, 90, 0, 12], [170, 56, 60, 92, 0, 12])),
      ),
      ahead(one('accent', [10, 252, 66, 0, 0, 20], [-60, 180, 60, 0, 0, 20])),
    ],
  },
  swing: -0.25,
  lean: 0.4,
  fittings: [
    { at: [140, 300, 0], pieces: [fin(-1)], behind: true, habit: { does: 'flaps', seconds: 2.2 } },
    { at: [-140, 300, 0], pieces: [fin(1)], habit: { does: 'flaps', seconds: 2.2 } },
  ],
};
