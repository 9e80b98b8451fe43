/*
 * Builds four enemies from shared solids, the smallest of which is used again at a smaller size to
 * make its own swarm. `mite` and `face` are the big mite's hull and head, and together with
 * `littleLegs` they also make up `little`, so an edit to either shows in both sizes. The pieces
 * are constants read while the module loads, so each must be declared above the ones that use it,
 * and the record comes last.
 */
import { foe } from '../../content/enemies';
import { ahead, both, group, larger, one, type Piece, placed, tilted, twins } from '../units/pieces';
import { type Enemy, leg } from './Enemy';
import { liveries } from './paints';
import { ball, bar, disc, lamp, lamps, turnedBody } from './shapes';
import { crawler, flyer } from './tempers';

/**
 * `hound` and the record below both read this at load, so it has to stay above them. This livery
 * passes no steel of its own, and 'steel' pieces therefore take the default `tones(205, 12, 38)`.
 */
const paints = liveries.vermin;

/** A mite from behind its eyes to its tail; the eyes look ahead. */
const mite: Piece = group(
  placed([0, 16, -74], ball('armour', 176, 146, 170)),
  placed([0, 8, 22], ball('accent', 116, 92, 90)),
  ...[-110, -66].map((z, i) => placed([0, 84 - i * 2, z], ball('trim', 56 - i * 10, 34, 40))),
);
/**
 * Measured about the middle of the face, so that it can be a head by itself or be placed on a
 * small mite. The ball is 54 deep and reaches about 27 ahead, which is why the lamps sit at z 28
 * and 30: further back they would sink into it. A rim is 1.4 times its lamp, so the upper pair, 30
 * wide and 54 apart, has rims of 42 with 12 between them.
 */
const face: Piece = group(
  ball('accent', 104, 78, 54),
  lamps(27, 10, 28, 30),
  lamps(15, -18, 30, 12),
  twins(bar('trim', [34, -26, 20], [14, -40, 76], 18, 6)),
);
/**
 * Each z gives an upper bar to the knee and a lower one to the foot, and `twins` repeats the three
 * legs on the other side. The knee is written in both bars and must be changed in both. The legs
 * fan out as they go: for z 60 the leg starts at 30, bends at 60 and ends at 84, while the middle
 * one at 0 goes straight aside.
 */
const littleLegs = twins(
  ...[-60, 0, 60].flatMap((z) => [
    bar('joint', [40, 0, z * 0.5], [120, 44, z], 16),
    bar('joint', [120, 44, z], [156, -90, z * 1.4], 16, 6),
  ]),
);
/**
 * The factor shrinks places as well as sizes, so the feet at -90 end up about 50 below the middle.
 * That fits the heights in the mite's fittings: at 58 the feet come to about 8, just off the
 * ground, and at 262 to about 212, close to the top of the big mite's back at 217.
 */
const little = larger(0.56, littleLegs, mite, placed([0, 0, 84], face));

/** Four legs, a cage of ribs, and a jaw that is a pair of shears. */
const hound: Enemy = {
  paints,
  temper: crawler,
  hull: {
    at: [0, 262, -10],
    pieces: [
      ahead(one('joint', [120, 78, 90, 0, 0, 20], [-140, 60, 60, 0, -10, 16])),
      ...[-104, -58, -12].map((z, i) =>
        ahead(
          one('armour', [z + 16, 96 + i * 12, 112 + i * 14, 0, 0, 26], [z - 16, 88 + i * 12, 104 + i * 14, 0, 0, 24]),
        ),
      ),
      ahead(one('accent', [128, 118, 140, 0, -12, 32], [36, 148, 176, 0, -8, 40])),
      ...[-100, -52, -4].map((z) =>
        tilted([-24, 0, 0], [0, 60, z], one('trim', [112, 5, 8, 0, z - 8], [56, 14, 36, 0, z])),
      ),
      bar('joint', [0, 20, -140], [0, 130, -230], 18, 8),
      placed([0, 136, -234], ball('trim', 26)),
    ],
  },
  head: {
    at: [0, 320, 128],
    pieces: [
      ahead(one('armour', [160, 44, 34, 0, 4], [70, 74, 66, 0, 0], [-10, 96, 92, 0, -10])),
      twins(placed([34, 34, 66], tilted([0, 34, 0], [0, 0, 0], lamp(22)))),
      twins(tilted([-20, 0, -16], [34, 50, 4], one('accent', [118, 5, 10, 44, -6], [48, 24, 34, 34, 4]))),
      ...[80, 108, 136].map((z) => both('trim', [-14, 8, 12, 15, z], [-36, 3, 4, 15, z])),
    ],
  },
  weapon: {
    at: [0, 286, 140],
    pieces: [
      ahead(one('steel', [138, 34, 16, 0, 6], [-10, 76, 30, 0, 0])),
      ...[70, 96, 122].map((z) => both('trim', [22, 3, 4, 13, z], [4, 8, 12, 13, z])),
    ],
  },
  swing: -0.7,
  legs: [leg([44, 250, -120], [60, 160, -70], [62, 24, -150], 42), leg([56, 250, 76], [74, 140, 40], [70, 24, 84], 44)],
};

/**
 * Grows from its root at 0 to `length`, thin in x and broad in z, and is widest at 0.6 of the way:
 * 180 for a length of 300. A narrow strip runs along nine tenths of it, set 4 aside so that it
 * stands out from the surface. A negative `turn` leans the wing towards positive x and a positive
 * one towards negative x, so the sign must match the side on which the wing is fitted.
 */
const wing = (length: number, turn: number) =>
  tilted(
    [-14, 0, turn],
    [0, 0, 0],
    one('trim', [length, 4, 26, 0, -14], [length * 0.6, 6, 74, 0, -10], [0, 8, 20]),
    placed([-4, 0, 0], one('joint', [length * 0.9, 3, 8, 0, -10], [0, 5, 10])),
  );

/**
 * The three little mites hop in 0.5, 0.37 and 0.43 seconds so that they don't move in step,
 * whereas the wasp's wings share 0.14 and beat at one rate. The crab's rivets follow the slope of
 * its shell, 60 high in the middle and about 42 at x -110. Its legs spread by factors on z: the
 * one at -110 has its knee at -143 and its foot at -176.
 */
export const vermin: Record<number, Enemy> = {
  /** Never one alone: the swarm counts as one. */
  [foe.rustMite]: {
    paints,
    temper: crawler,
    hull: { at: [0, 128, 0], pieces: [mite] },
    head: { at: [0, 122, 84], pieces: [face] },
    legs: [-70, 0, 64].map((z) => leg([52, 124, z * 0.5], [124, 186, z * 1.1], [172, 8, z * 1.7], 24, 0)),
    fittings: [
      { at: [24, 262, -70], pieces: [little], habit: { does: 'hops', seconds: 0.5 } },
      { at: [150, 58, 190], pieces: [little], behind: true, stays: true, habit: { does: 'hops', seconds: 0.37 } },
      { at: [-180, 58, -110], pieces: [little], stays: true, habit: { does: 'hops', seconds: 0.43 } },
    ],
  },
  [foe.scrapHound]: hound,
  [foe.rivetWasp]: {
    paints,
    temper: flyer,
    hull: {
      at: [0, 400, 0],
      pieces: [
        ball('armour', 122, 118, 140),
        bar('joint', [0, -10, -60], [0, -34, -100], 34),
        placed([0, -60, -130], ball('trim', 118, 108, 96)),
        placed([0, -122, -142], ball('accent', 112, 70, 100)),
        placed([0, -178, -122], ball('trim', 92, 74, 88)),
        placed([0, -222, -84], ball('accent', 66, 60, 66)),
        twins(...[-20, 14, 46].map((z) => bar('joint', [34, -46, z], [62, -150, z * 1.4 - 20], 12, 5))),
      ],
    },
    head: {
      at: [0, 416, 82],
      pieces: [
        ball('accent', 88, 84, 70),
        twins(placed([36, 10, 12], ball('glow', 40, 58, 48))),
        twins(bar('joint', [16, 36, 10], [46, 118, 66], 8, 4)),
        bar('trim', [0, -30, 16], [0, -62, 40], 18, 6),
      ],
    },
    /** A rivet gun where others have a sting. */
    weapon: {
      at: [0, 168, -62],
      pieces: [
        ahead(turnedBody('steel', [70, 30], [-10, 42])),
        ahead(turnedBody('joint', [136, 12], [66, 18])),
        placed([0, 0, 60], disc('trim', 40, 14)),
      ],
    },
    swing: 0.18,
    fittings: [
      { at: [30, 446, -10], pieces: [wing(300, -52)], behind: true, habit: { does: 'flaps', seconds: 0.14 } },
      { at: [-30, 446, -10], pieces: [wing(330, 46)], habit: { does: 'flaps', seconds: 0.14 } },
    ],
  },
  /** Two grabs of cranes, one far too large. */
  [foe.salvageCrab]: {
    paints,
    temper: crawler,
    hull: {
      at: [0, 200, 0],
      pieces: [
        one('armour', [86, 150, 90, 0, -20, 30], [40, 330, 210, 0, -10, 70], [-8, 400, 250, 0, 0, 84]),
        one('accent', [-8, 370, 230, 0, 0, 80], [-58, 230, 140, 0, 0, 50]),
        ...[-110, -36, 40, 112].map((x, i) => placed([x, 60 - Math.abs(x) * 0.16, 44 - i * 22], ball('trim', 44, 34))),
        placed(
          [-20, 96, -40],
          tilted(
            [0, 20, 10],
            [0, 0, 0],
            one('steel', [70, 10, 10], [0, 14, 14]),
            placed([0, 70, 0], ball('joint', 20)),
          ),
        ),
      ],
    },
    head: {
      at: [0, 214, 118],
      pieces: [
        one('joint', [14, 120, 24, 0, 4], [-30, 100, 20, 0, 4]),
        twins(
          bar('joint', [36, 6, 8], [52, 106, 30], 14, 12),
          placed([52, 118, 30], ball('accent', 48)),
          placed([52, 118, 52], lamp(26)),
        ),
        ...[-36, -12, 12, 36].map((x) => one('trim', [-6, 10, 8, x, 18], [-34, 4, 6, x, 20])),
      ],
    },
    weapon: {
      at: [-196, 214, 40],
      pieces: [
        bar('joint', [0, 0, 0], [-60, 90, 10], 50, 44),
        placed([-62, 100, 14], ball('trim', 70)),
        bar('accent', [-62, 110, 20], [-62, 210, 40], 60, 96),
        bar('armour', [-62, 214, 10], [-62, 360, 60], 92, 52),
        bar('trim', [-62, 356, 58], [-62, 390, 150], 48, 8),
        bar('steel', [-62, 200, 70], [-62, 270, 170], 66, 36),
        bar('trim', [-62, 266, 166], [-62, 350, 184], 34, 8),
      ],
    },
    weaponL: {
      at: [190, 214, 70],
      pieces: [
        bar('joint', [0, 0, 0], [50, 30, 80], 36, 30),
        bar('accent', [50, 40, 80], [36, 70, 170], 50, 26),
        bar('steel', [50, 16, 80], [36, 36, 170], 40, 16),
      ],
    },
    swing: 0.3,
    legs: [-110, -30, 50].map((z) => leg([150, 180, z], [250, 226, z * 1.3], [292, 10, z * 1.6], 34, 0)),
  },
};
