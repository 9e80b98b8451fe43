/*
 * Holds four enemies as plain data, under the numbers that `foe` gives them. Two of them wear the
 * same face from `counter`, which scales lamp, slot and paper with one width, so it fits a booth
 * at 130 and a machine at 150. What carries them differs: stumps under the stamp, axles under the
 * booth, two pairs of legs for the shredder and three for the adding machine. `enemyBody` later
 * mirrors the legs, so they are given for the left side.
 */
import { foe } from '../../content/enemies';
import { ahead, both, group, one, placed, tilted, twins } from '../units/pieces';
import { axle, type Enemy, leg, stumps } from './Enemy';
import { liveries } from './paints';
import { ball, bar, disc, lamp, turnedBody, tyre, wheel } from './shapes';
import { crawler, roller, walker } from './tempers';

/**
 * The four share this one object, and the auditor takes the same livery, so a change to it shows
 * on all of them.
 */
const paints = liveries.customs;

/** The face of the customs house: the green lamp over a slot with a paper in it. */
const counter = (width: number) =>
  group(
    placed([0, width * 0.34, 0], lamp(width * 0.3, 'trim')),
    one('joint', [6, width, 12], [-width * 0.12 - 6, width, 12]),
    one('armour', [-2, width * 0.7, 10, 0, 8], [-width * 0.42, width * 0.66, 6, 0, 14]),
    one('accent', [-width * 0.2, width * 0.34, 4, 0, 15], [-width * 0.3, width * 0.34, 4, 0, 17]),
  );

/** Red and pale in turns, along z. */
const barrier = (length: number, thick: number) =>
  group(
    ...Array.from({ length: 6 }, (_, i) => {
      // Each stripe starts where the last one ended, so the six fill the length without gaps. At
      // 430 a stripe is about 71.7 long: the first runs from 0 to 71.7 in accent, the second on to
      // 143.3 in armour. The far end of a stripe is 3 thinner than its start, which leaves a small
      // step wherever the colour changes.
      const from = (length / 6) * i;
      return ahead(
        one(i % 2 ? 'armour' : 'accent', [from + length / 6, thick - 3, thick * 1.5 - 3], [from, thick, thick * 1.5]),
      );
    }),
  );

/**
 * The type accepts any number, but one that isn't listed here gives undefined. Some numbers hang
 * together. The wheels of the booth are 112 across on axles at 56, so they just touch the ground.
 * The strips below the shredder end at -130, -148 or -166 in turn, which keeps the longest 44
 * above the floor. The legs of the adding machine spread by factors of z: the pair at 80 has its
 * hip at 64, its knee at 112 and its foot at 152. Their last argument, 0, leaves out the shoe, so
 * they end in points.
 */
export const customs: Record<number, Enemy> = {
  /** Jumps, and what it lands on is approved. */
  [foe.rubberStamp]: {
    paints,
    temper: walker,
    hull: {
      at: [0, 190, 0],
      pieces: [
        one('armour', [46, 190, 150, 0, 0, 20], [-10, 236, 190, 0, 0, 20]),
        one('accent', [-10, 220, 176, 0, 0, 16], [-52, 224, 180, 0, 0, 16]),
        turnedBody('trim', [66, 92], [46, 110]),
        turnedBody('accent', [200, 56], [130, 48], [66, 84]),
        one('joint', [30, 120, 8, 0, 86], [2, 126, 8, 0, 94]),
      ],
    },
    head: {
      at: [0, 380, 0],
      pieces: [
        ball('accent', 142, 130, 142),
        placed([0, -2, 66], lamp(56, 'trim')),
        one('trim', [-52, 96, 96, 0, 0, 28], [-68, 84, 84, 0, 0, 24]),
      ],
    },
    legs: [stumps(60, 140, 36)],
    under: true,
    lean: 0.9,
  },
  /** A booth on wheels whose arm comes down on everybody. */
  [foe.tollGate]: {
    paints,
    temper: roller,
    hull: {
      at: [0, 280, -30],
      pieces: [
        one('armour', [120, 190, 170], [-150, 200, 180]),
        one('accent', [-60, 206, 186], [-96, 206, 186]),
        one('trim', [-150, 214, 196], [-176, 214, 196]),
        one('joint', [96, 8, 110, -98, 0], [0, 8, 110, -100, 0]),
        both('steel', [-108, 8, 60, 102, 30], [-136, 8, 60, 102, 30]),
      ],
    },
    head: {
      at: [0, 400, -30],
      pieces: [
        one('accent', [70, 60, 60, 0, 0], [24, 230, 216, 0, 6], [0, 236, 222, 0, 6]),
        placed([0, 92, 0], ball('glow', 40)),
        placed([0, -70, 92], counter(130)),
      ],
    },
    weapon: {
      at: [-132, 330, 20],
      pieces: [
        placed([0, 0, 24], barrier(430, 24)),
        wheel('steel', 96, 30),
        wheel('trim', 44, 40),
        ahead(one('joint', [-30, 40, 60], [-130, 52, 84])),
      ],
    },
    swing: 0.7,
    fittings: [-110, 50].flatMap((z) => axle(96, 56, z, [tyre(112, 40, 'trim')])),
  },
  /** All mouth; what it ate yesterday hangs out below. */
  [foe.shredder]: {
    paints,
    temper: crawler,
    hull: {
      at: [0, 210, -20],
      pieces: [
        one('accent', [110, 210, 150, 0, -30], [50, 280, 220, 0, 0]),
        one('armour', [-20, 270, 200, 0, -8], [-80, 250, 190, 0, -8]),
        one('joint', [50, 250, 150, 0, -30], [-20, 250, 150, 0, -30]),
        ...[-100, -60, -20, 20, 60, 100].map((x, i) =>
          one('trim', [-80, 22, 4, x, 70 - (i % 2) * 24], [-130 - (i % 3) * 18, 20, 4, x + 4, 80 - (i % 2) * 24]),
        ),
      ],
    },
    head: {
      at: [0, 214, 70],
      pieces: [
        ...[-96, -58, -20, 20, 58, 96].flatMap((x) => [
          one('steel', [46, 34, 26, x, -6], [8, 6, 8, x, 12]),
          one('steel', [4, 6, 8, x + 16, 12], [-26, 30, 26, x + 16, -6]),
        ]),
        twins(placed([70, 108, -60], disc('joint', 60, 14), placed([0, 0, 10], disc('glow', 44, 10)))),
        tilted([0, 0, 0], [0, 0, 0], one('trim', [128, 30, 20, 0, -60], [96, 44, 26, 0, -56])),
      ],
    },
    legs: [
      leg([100, 150, -90], [130, 96, -110], [130, 24, -90], 44),
      leg([100, 150, 50], [136, 96, 70], [136, 24, 50], 44),
    ],
  },
  /** Six thin legs, a hump of paper, and a crank that never asks. */
  [foe.addingMachine]: {
    paints,
    temper: crawler,
    hull: {
      at: [0, 300, 0],
      pieces: [
        one('armour', [90, 190, 90, 0, -50, 16], [20, 230, 220, 0, 0, 16], [-60, 240, 240, 0, 0, 16]),
        one('accent', [-60, 210, 210, 0, 0, 16], [-84, 170, 170, 0, 0, 16]),
        ...[0, 1, 2].flatMap((row) =>
          [-72, -36, 0, 36, 72].map((x) =>
            placed([x, 70 - row * 24, 6 + row * 38], ball(x === 72 ? 'accent' : 'trim', 24, 24)),
          ),
        ),
        placed([0, 140, -70], tyre(120, 170, 'joint', 'armour')),
        one('armour', [-86, 96, 4, 0, 132], [-214, 92, 4, 0, 150]),
      ],
    },
    head: {
      at: [0, 276, 124],
      pieces: [counter(150)],
    },
    weapon: {
      at: [-128, 320, 0],
      pieces: [
        wheel('steel', 60, 30),
        bar('steel', [-20, 0, 0], [-24, 150, 70], 20, 16),
        placed([-24, 160, 74], ball('accent', 50)),
      ],
    },
    swing: 0.9,
    legs: [-80, 0, 80].map((z) => leg([100, 240, z * 0.8], [180, 300, z * 1.4], [196, 10, z * 1.9], 26, 0)),
  },
};
