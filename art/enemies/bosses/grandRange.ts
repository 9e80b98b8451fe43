/*
 * Builds a boss from a kitchen range: the hull is the oven with its hob, the head is a hood with a
 * chimney, and the arms hold a hot pan and a slab. Whatever lies on the front of the oven steps
 * forward in z, from the door at 122 over the fire at 130 to the bars at 136, so that each shows
 * before the last. The head starts at 380, just over a hob that ends at 370, and has to share that
 * room with the pots.
 */
import { one, type Piece, placed, tilted, twins } from '../../units/pieces';
import { type Enemy, leg } from '../Enemy';
import { hotPlates } from '../kitchen';
import { liveries } from '../paints';
import { ball, bar, disc, turnedBody } from '../shapes';
import { giant } from '../tempers';

/**
 * Stands on the hob, whose top is at 120 in the hull, so a thicker hob needs another number here.
 * The lid starts at the rim, 1.08 times as wide as the pot, and the knob follows the height. A pot
 * 120 wide and 80 high gets a lid of 129.6 from 80 to 94, and a knob about 104.
 */
const pot = (x: number, z: number, width: number, high: number): Piece =>
  placed(
    [x, 120, z],
    turnedBody('accent', [high, width], [0, width]),
    turnedBody('steel', [high + 14, width * 0.5], [high, width * 1.08]),
    placed([0, high + 24, 0], ball('joint', 24)),
  );

/** Eight flames, one fire, and nobody's recipe. */
export const grandRange: Enemy = {
  paints: liveries.kitchen,
  temper: giant,
  hull: {
    at: [0, 250, 0],
    pieces: [
      one('armour', [100, 420, 240, 0, 0, 20], [-110, 420, 240, 0, 0, 20]),
      one('joint', [120, 440, 260, 0, 0, 22], [100, 440, 260, 0, 0, 22]),
      one('accent', [-110, 436, 256, 0, 0, 22], [-130, 436, 256, 0, 0, 22]),
      pot(-140, 20, 120, 80),
      pot(130, 40, 100, 60),
      pot(60, -60, 110, 130),
      // Two ovens with a fire in each.
      twins(
        one('joint', [30, 170, 12, 104, 122], [-96, 170, 12, 104, 122]),
        one('glow', [10, 130, 8, 104, 130], [-76, 130, 8, 104, 130]),
        ...[-36, 0, 36].map((x) => one('joint', [10, 10, 8, 104 + x, 136], [-76, 10, 8, 104 + x, 136])),
      ),
      ...[-160, -110, -60, 60, 110, 160].map((x) => placed([x, 66, 124], disc('trim', 34, 14))),
    ],
  },
  head: {
    at: [-10, 380, -20],
    pieces: [
      turnedBody('armour', [120, 190], [20, 200], [0, 160]),
      placed([0, 74, 96], hotPlates(46, 70)),
      one('joint', [26, 100, 10, 0, 98], [12, 90, 10, 0, 98]),
      // A hood for a crown.
      turnedBody('accent', [240, 90], [200, 110], [130, 270]),
      turnedBody('trim', [130, 284], [112, 284]),
      turnedBody('steel', [320, 70], [240, 70]),
      turnedBody('accent', [334, 96], [318, 96]),
    ],
  },
  weapon: {
    at: [-216, 320, 30],
    pieces: [
      bar('joint', [0, 0, 0], [-70, 40, 30], 44, 38),
      placed([-72, 44, 30], ball('accent', 60)),
      bar('steel', [-72, 44, 30], [-96, 160, 70], 20),
      placed(
        [-100, 190, 100],
        tilted(
          [34, 0, 0],
          [0, 0, 0],
          turnedBody('joint', [14, 170], [-14, 150]),
          turnedBody('glow', [18, 130], [12, 130]),
        ),
      ),
    ],
  },
  weaponL: {
    at: [216, 320, 30],
    pieces: [
      bar('joint', [0, 0, 0], [50, -40, 90], 40, 34),
      bar('steel', [50, -40, 90], [40, 90, 150], 24),
      one('steel', [210, 10, 130, 40, 160], [90, 14, 110, 40, 160]),
    ],
  },
  swing: 0.4,
  lean: 0.3,
  legs: [
    leg([160, 140, -80], [206, 90, -100], [196, 26, -90], 50, 1.5),
    leg([160, 140, 80], [206, 90, 110], [196, 26, 100], 50, 1.5),
  ],
};
