/*
 * Builds a boss as plain data, which `enemyBody` turns into jointed parts. Each limb counts from
 * its own `at`: the receipts end at -300 under a hull at 300, which is just the ground. The neck
 * belongs to the hull, so it keeps still when the head turns, and the lens has to stay close to
 * its end. The discs of the lens step forward in z from 0 to 40 as they get smaller, or the large
 * ones would cover the small.
 */
import { one, placed, tilted } from '../../units/pieces';
import { type Enemy, leg } from '../Enemy';
import { liveries } from '../paints';
import { ball, bar, disc, turnedBody } from '../shapes';
import { giant } from '../tempers';

/**
 * Half of `out` goes into the depth on either side of the centre, and the centre moves forward by
 * the same half, so the back stays at z 86 however far the drawer is pulled. With `out` 70 it is
 * 90 deep about z 131 and ends at 176, with the handle just before it at 182. The cards in the
 * hull stand at z 130 to 106, inside that open drawer. Drawers are 72 high, and their `y` values
 * lie 86 apart, which leaves a gap of 14.
 */
const drawer = (y: number, out = 0) => [
  one('armour', [y + 36, 200, 20 + out, 0, 96 + out / 2], [y - 36, 200, 20 + out, 0, 96 + out / 2]),
  one('trim', [y + 14, 80, 10, 0, 112 + out], [y - 14, 80, 10, 0, 112 + out]),
];

/** A filing cabinet on legs that reads through a lens as large as itself, and leaves a trail of receipts. */
export const auditor: Enemy = {
  paints: liveries.customs,
  temper: giant,
  hull: {
    at: [0, 300, -20],
    pieces: [
      one('accent', [150, 240, 180], [-130, 240, 180]),
      one('trim', [162, 256, 196], [148, 256, 196]),
      one('trim', [-128, 256, 196], [-146, 256, 196]),
      ...drawer(100),
      ...drawer(14, 70),
      ...drawer(-72),
      ...[-60, -20, 20, 60].map((x, i) =>
        one('trim', [62 + (i % 2) * 16, 30, 6, x, 130 - i * 8], [40, 30, 6, x, 130 - i * 8]),
      ),
      // The neck bends forward over the papers.
      bar('steel', [0, 160, -30], [0, 270, -10], 40, 34),
      placed([0, 274, -8], ball('trim', 54)),
      bar('steel', [0, 274, -4], [0, 210, 130], 34, 28),
      // Receipts, down to the ground and on behind it.
      one('armour', [-40, 8, 70, -126, -30], [-190, 8, 66, -134, -30], [-296, 8, 66, -150, -60]),
      one('armour', [-292, 8, 66, -150, -60], [-300, 8, 240, -170, -170]),
    ],
  },
  head: {
    at: [0, 440, 160],
    pieces: [
      placed([0, 0, 0], disc('trim', 260, 40)),
      placed([0, 0, 24], disc('joint', 214, 10)),
      placed([0, 0, 32], disc('glow', 196, 8)),
      placed(
        [-10, 4, 40],
        disc('accent', 92, 8),
        placed([-4, 6, 6], disc('joint', 50, 6)),
        placed([18, 20, 10], disc('armour', 18, 4)),
      ),
      tilted(
        [0, 0, 0],
        [0, 0, 0],
        one('accent', [150, 70, 90, 0, 6, 14], [112, 250, 110, 0, 20, 20], [96, 268, 120, 0, 24, 20]),
      ),
    ],
  },
  weapon: {
    at: [-134, 400, 0],
    pieces: [
      bar('steel', [0, 0, 0], [-70, 60, 60], 34, 30),
      placed([-72, 64, 64], ball('trim', 48)),
      bar('steel', [-72, 64, 64], [-60, 20, 190], 30, 26),
      placed(
        [-60, -10, 206],
        turnedBody('accent', [90, 44], [60, 56], [20, 34], [-6, 60]),
        one('armour', [-6, 120, 120], [-34, 120, 120]),
        one('accent', [-34, 108, 108], [-50, 108, 108]),
      ),
    ],
  },
  weaponL: {
    at: [134, 400, 0],
    pieces: [
      bar('steel', [0, 0, 0], [60, -60, 70], 30, 26),
      bar('steel', [60, -60, 70], [40, -10, 190], 26, 20),
      bar('accent', [40, -50, 200], [30, 110, 150], 16, 12),
      bar('trim', [40, -50, 200], [42, -90, 214], 14, 3),
    ],
  },
  swing: 0.5,
  lean: 0.35,
  legs: [
    leg([90, 180, -90], [180, 240, -130], [200, 20, -160], 30, 1.4),
    leg([90, 180, 40], [180, 240, 90], [196, 20, 120], 30, 1.4),
  ],
};
