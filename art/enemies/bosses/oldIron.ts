/*
 * Builds a boss from a diving bell, with a helmet for a head, an anchor in one hand and a round
 * hatch in the other. The helmet begins at 378 and the hull ends at 380, so they overlap and no
 * gap shows. The hips at 120 are hidden in the same way, inside a hull that reaches down to 94. A
 * chip uses its `x` as its angle too, so one at 60 is turned by 60 degrees, and shifting it
 * sideways also turns it.
 */
import { group, one, type Piece, placed, tilted, twins } from '../../units/pieces';
import { type Enemy, stumps } from '../Enemy';
import { liveries } from '../paints';
import { ball, bar, disc, lamp, turnedBody } from '../shapes';
import { giant } from '../tempers';

/** Where a coat of paint came off, another one shows. */
const chip = (x: number, y: number, z: number, size: number): Piece =>
  placed(
    [x, y, z],
    tilted(
      [0, 0, x],
      [0, 0, 0],
      one('accent', [size, size * 1.5, 6], [-size * 0.8, size, 6]),
      one('trim', [size * 0.6, size, 6, 0, 5], [-size * 0.5, size * 0.6, 6, 0, 5]),
    ),
  );

/**
 * Everything lies at x 0, with the arms spread along z, so each arm and fluke is written twice
 * with its z reversed, and a change to one needs the same on the other. The arms sit high on the
 * shaft, which leaves the lower part as a handle. In the hand its origin is 250 above the ground,
 * so the shaft that goes down to -240 ends 10 above it; a longer one would soon reach into the
 * floor.
 */
const anchor = group(
  bar('steel', [0, -240, 0], [0, 250, 0], 24),
  bar('steel', [0, 190, -70], [0, 190, 70], 22),
  placed([0, 270, 0], disc('steel', 70, 18)),
  bar('armour', [0, 130, 0], [0, 150, 130], 44, 30),
  bar('armour', [0, 130, 0], [0, 150, -130], 44, 30),
  bar('trim', [0, 140, 120], [0, 240, 170], 40, 6),
  bar('trim', [0, 140, -120], [0, 240, -170], 40, 6),
);

/** The station's first guard: a diving bell in a coat of forty paints, an anchor for a halberd, a hatch for a shield. */
export const oldIron: Enemy = {
  paints: liveries.oldPaint,
  temper: giant,
  hull: {
    at: [0, 250, 0],
    pieces: [
      turnedBody('armour', [130, 220], [70, 290], [-60, 320], [-130, 340]),
      turnedBody('accent', [-130, 352], [-156, 352]),
      turnedBody('steel', [12, 322], [-12, 326]),
      turnedBody('trim', [-12, 330], [-24, 332]),
      chip(-70, 70, 140, 30),
      chip(60, -70, 166, 36),
      chip(-40, -90, 166, 20),
      twins(placed([160, 92, 0], ball('accent', 130, 100, 130), turnedBody('trim', [-30, 134], [-44, 130]))),
      ...[-1, 1].map((side) => placed([side * 44, 34, 152], disc('trim', 26, 10))),
    ],
  },
  head: {
    at: [0, 384, 10],
    pieces: [
      turnedBody('trim', [16, 220], [-6, 232]),
      turnedBody('armour', [176, 90], [130, 180], [50, 216], [14, 200]),
      placed(
        [0, 84, 96],
        disc('steel', 146, 30),
        placed([0, 0, 16], disc('joint', 116, 8)),
        placed([0, 0, 22], disc('glow', 92, 6)),
      ),
      ...[-26, 0, 26].map((x) => one('steel', [140, 9, 10, x, 128], [28, 9, 10, x, 128])),
      twins(placed([112, 86, 0], tilted([0, 90, 0], [0, 0, 0], lamp(46, 'steel')))),
      chip(-54, 146, 74, 18),
      turnedBody('accent', [216, 26], [176, 50]),
    ],
  },
  weapon: {
    at: [-196, 340, 20],
    pieces: [
      bar('armour', [0, 0, 0], [-44, -110, 50], 66, 60),
      placed([-44, -116, 56], ball('steel', 76)),
      bar('accent', [-44, -110, 56], [-100, -90, 96], 62, 54),
      placed([-110, -90, 100], anchor),
    ],
  },
  weaponL: {
    at: [196, 340, 20],
    pieces: [
      bar('armour', [0, 0, 0], [30, -90, 80], 60, 50),
      placed(
        [30, -120, 130],
        disc('accent', 300, 26),
        placed([0, 0, 18], disc('trim', 210, 10)),
        placed([0, 0, 26], disc('steel', 80, 14)),
      ),
    ],
  },
  swing: 0.35,
  lean: 0.4,
  legs: [stumps(86, 120, 90)],
  under: true,
};
