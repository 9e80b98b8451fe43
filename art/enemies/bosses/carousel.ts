/*
 * Builds a boss without legs or weapons: a drum with a face under a canopy, and a platform with
 * four horses about it. The platform and the horses are fittings that stay, so they have no parent
 * and don't lean with the hull. A horse goes behind the hull if its z is below 0 or its x above 0,
 * which leaves the one at -196, 60 in front. Their different seconds keep them from hopping in
 * step.
 */
import { ahead, group, one, type Piece, placed, tilted, twins } from '../../units/pieces';
import type { Enemy, Fitting } from '../Enemy';
import { smile, tent } from '../fair';
import { liveries } from '../paints';
import { ball, bar, disc, turnedBody } from '../shapes';
import { giant } from '../tempers';

/**
 * One piece serves all the rides, with its nose towards positive z. Its pole has to fit between
 * platform and canopy: a ride at height 260 puts it from 110 to 430, over a platform that ends at
 * 100 and under a canopy that begins at 440.
 */
const horse: Piece = group(
  bar('steel', [0, -150, 0], [0, 170, 0], 10),
  ahead(one('accent', [60, 40, 50, 0, 0, 12], [-60, 44, 54, 0, 0, 12])),
  one('armour', [34, 48, 50], [6, 54, 56]),
  bar('accent', [0, 14, 50], [0, 74, 84], 36, 28),
  bar('accent', [0, 76, 78], [0, 58, 126], 30, 20),
  bar('trim', [0, 30, 40], [0, 96, 66], 14),
  bar('trim', [0, 10, -60], [0, -30, -100], 16, 6),
  twins(bar('accent', [14, -20, 44], [16, -70, 80], 16, 10), bar('accent', [14, -20, -44], [16, -74, -70], 16, 10)),
);

/** Each on its pole, and each in its own time. */
const ride = (x: number, z: number, seconds: number): Fitting => ({
  at: [x, 260, z],
  pieces: [horse],
  behind: z < 0 || x > 0,
  stays: true,
  habit: { does: 'hops', seconds },
});

/** One more round. It is always one more round. */
export const carousel: Enemy = {
  paints: liveries.fair,
  temper: giant,
  hull: {
    at: [0, 300, 0],
    pieces: [
      turnedBody('accent', [130, 130], [-190, 150]),
      turnedBody('steel', [-100, 160], [-120, 160]),
      turnedBody('armour', [-120, 156], [-188, 170]),
      placed(
        [0, 140, 0],
        turnedBody('trim', [34, 480], [0, 480]),
        ...Array.from({ length: 8 }, (_, i) =>
          tilted([0, i * 45 + 22.5, 0], [0, 0, 0], placed([0, 16, 250], ball('glow', 30))),
        ),
        tent(70, 170, 36, 470),
        turnedBody('steel', [190, 60], [166, 84]),
        bar('steel', [0, 190, 0], [0, 260, 0], 10),
        one('armour', [256, 6, 90, 0, 50], [214, 6, 90, 0, 50]),
      ),
    ],
  },
  head: {
    at: [0, 350, 74],
    pieces: [disc('steel', 176, 16), placed([0, 0, 10], disc('accent', 156, 10)), placed([0, -2, 20], smile(150))],
  },
  lean: 0.25,
  fittings: [
    {
      at: [0, 0, 0],
      pieces: [
        turnedBody('trim', [100, 470], [70, 480]),
        turnedBody('accent', [70, 500], [40, 500]),
        turnedBody('armour', [40, 440], [0, 440]),
      ],
      behind: true,
      stays: true,
    },
    ride(60, -190, 1.3),
    ride(210, 60, 1.1),
    ride(-200, -70, 1.2),
    ride(-196, 60, 0.95),
  ],
};
