import { ahead, group, one, type Piece, placed, tilted, twins } from '../../units/pieces';
import { axle, type Enemy } from '../Enemy';
import { rake } from '../farm';
import { liveries } from '../paints';
import { ball, bar, turnedBody, tyre, wheel } from '../shapes';
import { giant, roller } from '../tempers';

/** Six bars with tines about an axle as wide as a road. */
const reel: Piece = group(
  wheel('trim', 60, 420),
  ...Array.from({ length: 6 }, (_, i) =>
    tilted(
      [i * 60 + 10, 0, 0],
      [0, 0, 0],
      one('accent', [116, 420, 16], [100, 420, 16]),
      ...[-190, -114, -38, 38, 114, 190].map((x) => one('steel', [166, 6, 6, x, 6], [112, 14, 10, x])),
      twins(one('trim', [104, 14, 16, 196], [24, 14, 16, 196])),
    ),
  ),
);

/** Took the whole field, then the fence, then the road to the next one. */
export const harvestQueen: Enemy = {
  paints: liveries.farm,
  temper: { ...giant, breath: { ...roller.breath, seconds: 1.1 } },
  hull: {
    at: [0, 300, -90],
    pieces: [
      one('armour', [110, 230, 200, 0, -30, 20], [20, 280, 300, 0, 0, 24], [-100, 260, 290, 0, 0, 20]),
      one('accent', [-14, 290, 310, 0, 0, 25], [-40, 290, 310, 0, 0, 25]),
      one('trim', [170, 150, 130, 30, -60], [110, 210, 180, 20, -40]),
      // The grain comes out here, if anybody wants it.
      bar('accent', [-90, 90, -90], [-150, 250, -130], 44, 40),
      bar('accent', [-150, 246, -130], [-250, 270, -60], 42, 34),
      twins(bar('armour', [120, -50, 130], [150, -110, 250], 40, 34)),
    ],
  },
  head: {
    at: [0, 410, 50],
    pieces: [
      one('joint', [100, 170, 100, 0, 0, 14], [-40, 200, 130, 0, 6, 14]),
      placed([0, 14, 72], rake(170)),
      one('accent', [122, 200, 140, 0, 0, 16], [100, 210, 150, 0, 0, 16]),
      // Exhausts and sickles for a crown.
      ...[-2, -1, 0, 1, 2].map((i) =>
        tilted(
          [0, 0, -i * 15],
          [0, 60, 0],
          one('steel', [270 - Math.abs(i) * 26, 5, 8, 0, 20], [190, 30, 14, 0, 4], [122, 20, 14]),
          placed([0, 136, 14], ball('trim', 26)),
        ),
      ),
    ],
  },
  weapon: {
    at: [0, 170, 220],
    pieces: [reel, twins(ahead(one('armour', [60, 16, 150, 226, 20, 4], [-60, 16, 120, 226, 0, 4])))],
  },
  swing: 0.3,
  lean: 0.3,
  fittings: [
    ...axle(150, 90, -230, [tyre(180, 60, 'trim')]),
    ...axle(160, 140, -10, [tyre(280, 70, 'accent')]),
    {
      at: [60, 470, -150],
      pieces: [turnedBody('steel', [60, 26], [0, 26])],
      behind: true,
      habit: { does: 'hops', seconds: 0.3 },
    },
  ],
};
