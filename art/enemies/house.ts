/*
 * Turns household things into walking enemies. All of them wear the same lit `windows` as a face,
 * sized for each head, and all use the walker temper, so what tells their movement apart is the
 * legs and the `swing` and `lean` factors. Those factors are read in art/enemies/moves.ts, which
 * falls back to 0.4 and 0.5 where an entry leaves them out. The record is finished at load time
 * and goes into the shared table through the index, after the other families and before the
 * bosses.
 */
import { foe } from '../../content/enemies';
import { ahead, group, one, type Piece, placed, tilted, twins } from '../units/pieces';
import { type Enemy, leg, stumps } from './Enemy';
import { liveries } from './paints';
import { ball, bar, disc, turnedBody } from './shapes';
import { walker } from './tempers';

/**
 * The four entries below hold this same livery, and the finishes named in their pieces stay free
 * of colours.
 */
const paints = liveries.house;

/** The house's face: two lit windows with their blinds half down. */
const windows = (apart: number, size: number): Piece =>
  twins(
    placed(
      [apart, 0, 0],
      one('trim', [size * 0.62, size * 1.2, 12], [-size * 0.62, size * 1.2, 12]),
      one('glow', [size * 0.5, size * 0.94, 8, 0, 8], [-size * 0.5, size * 0.94, 8, 0, 8]),
      one('accent', [size * 0.52, size, 6, 0, 16], [size * 0.14, size, 6, 0, 18]),
    ),
  );

/**
 * A round hole with a slot that widens downward from its centre, all in proportion to `size`. At
 * the padlock's 64 the slot is 25.6 wide at the top, 44.8 at the foot and 70.4 long. It is flat
 * and drawn around its own origin, so the caller has to place it in front of the body: the padlock
 * is 140 deep, its front lies at 70, and the keyhole goes to 74.
 */
const keyhole = (size: number): Piece =>
  group(disc('joint', size, 10), one('joint', [0, size * 0.4, 10], [-size * 1.1, size * 0.7, 10]));

/**
 * Frames in `windows` are 1.2 * size wide, so `apart` must stay above 0.6 * size or the two run
 * into each other; the coat stand's 26 clears 20.4. The padlock's face sits at 356 - 62 = 294, in
 * front of the hull, yet turns with the head, where it is listed. Its chain has links 46 long
 * every 60, leaving gaps of 14, and each starts 8 lower, where the one before ended. The coat
 * stand's five hooks stand 72 degrees apart to fill the circle. A chest turn of 20 tips it by 18,
 * but the bell, without a `lean`, by 10.
 */
export const house: Record<number, Enemy> = {
  /** Rings for service. It is not offering any. */
  [foe.deskBell]: {
    paints,
    temper: walker,
    hull: {
      at: [0, 170, 0],
      pieces: [
        turnedBody('trim', [170, 70], [140, 190], [80, 268], [30, 290]),
        turnedBody('accent', [24, 310], [-6, 316]),
        turnedBody('armour', [-6, 250], [-60, 230]),
        turnedBody('steel', [200, 26], [170, 30]),
        placed([0, 212, 0], ball('accent', 64, 36)),
      ],
    },
    head: { at: [0, 238, 116], pieces: [tilted([-14, 0, 0], [0, 0, 0], placed([0, 6, 14], windows(46, 52)))] },
    weapon: {
      at: [-130, 190, 40],
      pieces: [
        bar('joint', [0, 0, 0], [-50, 40, 60], 26, 22),
        bar('steel', [-50, 40, 60], [-40, 160, 110], 14),
        placed([-40, 170, 114], ball('trim', 56)),
      ],
    },
    legs: [stumps(60, 120, 42)],
    under: true,
  },
  /** Return to sender, at some speed. */
  [foe.letterBox]: {
    paints,
    temper: walker,
    hull: {
      at: [0, 270, 0],
      pieces: [
        turnedBody('accent', [110, 210], [-130, 210]),
        turnedBody('armour', [-130, 236], [-166, 240]),
        placed(
          [0, -50, 108],
          one('armour', [40, 110, 10], [-40, 110, 10]),
          one('accent', [20, 80, 4, 0, 6], [12, 80, 4, 0, 6]),
          one('accent', [0, 80, 4, 0, 6], [-8, 80, 4, 0, 6]),
        ),
      ],
    },
    head: {
      at: [0, 384, 0],
      pieces: [
        turnedBody('accent', [90, 210], [0, 210]),
        turnedBody('trim', [126, 110], [112, 240], [88, 250]),
        placed([0, 44, 104], windows(44, 50)),
      ],
    },
    weapon: {
      at: [0, 350, 108],
      pieces: [
        one('joint', [16, 150, 20], [-16, 150, 20]),
        ahead(one('trim', [34, 166, 8, 0, -22], [0, 166, 8, 0, -20])),
        ahead(one('armour', [90, 110, 6], [6, 110, 6])),
        placed([30, 4, 62], disc('accent', 16, 56)),
      ],
    },
    swing: 0.2,
    legs: [stumps(54, 120, 46)],
    under: true,
    lean: 0.8,
  },
  /** Takes your coat. Keeps it. */
  [foe.coatStand]: {
    paints,
    temper: walker,
    hull: {
      at: [0, 240, 0],
      pieces: [
        turnedBody('armour', [250, 30], [0, 44]),
        turnedBody('trim', [10, 80], [-20, 80]),
        ...[0, 72, 144, 216, 288].map((turn) =>
          tilted(
            [0, turn, 0],
            [0, 0, 0],
            bar('armour', [0, 180, 14], [0, 230, 110], 18, 14),
            bar('armour', [0, 230, 110], [0, 290, 120], 16, 12),
            placed([0, 296, 120], ball('trim', 28)),
          ),
        ),
        // Somebody's coat.
        tilted(
          [0, 0, 8],
          [70, 200, 0],
          one('accent', [226, 60, 60, 96, 0], [190, 120, 70, 100, 0], [20, 150, 90, 108, 0]),
        ),
      ],
    },
    head: {
      at: [0, 496, 0],
      pieces: [
        turnedBody('armour', [86, 110], [0, 96]),
        placed([0, 40, 52], windows(26, 34)),
        turnedBody('accent', [102, 200], [86, 206]),
        turnedBody('accent', [184, 96], [160, 128], [102, 124]),
      ],
    },
    /** An umbrella is a sword for bad weather. */
    weapon: {
      at: [-30, 400, 30],
      pieces: [
        bar('armour', [0, 0, 0], [-80, -30, 60], 20, 16),
        bar('trim', [-80, -50, 40], [-80, -20, 110], 16),
        bar('accent', [-80, -24, 104], [-70, 90, 300], 52, 12),
        bar('steel', [-70, 90, 300], [-68, 110, 336], 10, 3),
      ],
    },
    swing: 0.5,
    legs: [
      leg([20, 230, -20], [90, 120, -60], [110, 20, -90], 26, 1.8),
      leg([20, 230, 20], [90, 120, 60], [110, 20, 90], 26, 1.8),
    ],
    lean: 0.9,
  },
  /** Nobody gets in. Nobody gets out. */
  [foe.padlock]: {
    paints,
    temper: walker,
    hull: {
      at: [0, 240, 0],
      pieces: [
        one('trim', [110, 300, 130, 0, 0, 34], [-130, 320, 140, 0, 0, 34]),
        one('accent', [124, 270, 110, 0, 0, 28], [108, 270, 110, 0, 0, 28]),
        placed([0, -40, 74], keyhole(64)),
        ...[-120, 120].flatMap((x) => [84, -104].map((y) => placed([x, y, 72], disc('armour', 26, 10)))),
      ],
    },
    head: {
      at: [0, 356, 0],
      pieces: [
        placed([0, -62, 74], windows(62, 54)),
        twins(bar('steel', [96, 0, 0], [96, 130, 0], 50), bar('steel', [96, 126, 0], [50, 200, 0], 50, 48)),
        bar('steel', [-52, 200, 0], [52, 200, 0], 50),
      ],
    },
    weapon: {
      at: [-166, 270, 10],
      pieces: [
        bar('joint', [0, 0, 0], [-40, -70, 50], 40, 34),
        placed([-40, -74, 56], ball('accent', 60)),
        ...[0, 1, 2].map((i) =>
          bar('steel', [-40, -70 - i * 8, 60 + i * 60], [-40, -78 - i * 8, 106 + i * 60], i % 2 ? 20 : 34),
        ),
        placed([-40, -100, 250], ball('accent', 84)),
      ],
    },
    legs: [stumps(84, 130, 66)],
    under: true,
    lean: 0.7,
  },
};
