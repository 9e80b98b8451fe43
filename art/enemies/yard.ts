/*
 * Puts together four working machines of a yard as plain data, each with a hull and a head, and
 * with weapons, legs or turning fittings only where it has them. Two helpers make what would be
 * tedious to write out: `bristles` sets bars in a ring by angle, and `vest` wraps a band round a
 * box. Both return one grouped piece, which the brush places like any other solid. Pieces are
 * measured from the `at` of their part, and the entries are built as the module loads, after the
 * helpers and `paints`.
 */
import { foe } from '../../content/enemies';
import { group, one, type Piece, placed, tilted, twins } from '../units/pieces';
import { axle, type Enemy, leg } from './Enemy';
import { liveries } from './paints';
import { ball, bar, disc, lamps, turnedBody, tyre, wheel } from './shapes';
import { crawler, roller, walker } from './tempers';

/**
 * The entries share this one object. `bristles` and `vest` don't take it: they only name paints
 * such as 'accent', and the colours come from the entry that holds the pieces. No steel is passed
 * for this livery, so 'steel' is the default one.
 */
const paints = liveries.yard;

/** A ring of bristles round its middle, flat towards z. */
const bristles = (count: number, from: number, to: number, wide: number): Piece =>
  group(
    ...Array.from({ length: count }, (_, i) =>
      tilted(
        [0, 0, (i * 360) / count],
        [0, 0, 0],
        one(i % 2 ? 'armour' : 'steel', [to, wide * 1.5, 20], [from, wide * 0.6, 14]),
      ),
    ),
  );

/**
 * `y` is the middle of the vest, which is 88 high whatever its width. The band is 6 wider and
 * deeper, so it stands out by 3 on each side; at the same size its faces would fall together with
 * those of the cloth. For `vest(30, 104, 104)` the cloth runs from 74 down to -14 and the band
 * from 40 to 22, 110 wide. The width must stay above that of the body inside, here 96 at most, or
 * the body would show through.
 */
const vest = (y: number, wide: number, deep: number) =>
  group(
    one('accent', [y + 44, wide, deep, 0, 0, 20], [y - 44, wide, deep, 0, 0, 20]),
    one('trim', [y + 10, wide + 6, deep + 6, 0, 0, 21], [y - 8, wide + 6, deep + 6, 0, 0, 21]),
  );

/**
 * Bristle counts are even, 14 and 8, because the two paints alternate and an odd count would put
 * two of a kind side by side where the ring closes. On the brush's head they start at 50, hidden
 * in a disc of radius 65. The coal lies inside the same `tilted` as the scuttle, so it leans with
 * it. The sweeper's brooms end at 50 - 46 = 4 above the ground. The crane's braces are worked out
 * from the ends of its two long bars: the one at 0.4 runs from [0, 92, 132] back to about [0, 109,
 * 92], so moving either bar means changing their numbers too.
 */
export const yard: Record<number, Enemy> = {
  /** Thin enough for every chimney, with a head that isn't. */
  [foe.chimneyBrush]: {
    paints,
    temper: walker,
    hull: {
      at: [0, 290, 0],
      pieces: [
        turnedBody('armour', [110, 60], [70, 96], [-60, 90], [-90, 70]),
        vest(30, 104, 104),
        ...[0, 1, 2].map((i) => placed([-70, 40 - i * 20, -60], wheel('steel', 96 - i * 6, 12))),
        bar('joint', [0, 100, 0], [0, 190, 20], 22, 18),
      ],
    },
    head: {
      at: [0, 490, 24],
      pieces: [
        bristles(14, 50, 156, 22),
        placed([0, 0, 8], disc('armour', 130, 40)),
        placed([0, 0, 30], disc('accent', 112, 12)),
        lamps(25, 4, 38, 36),
      ],
    },
    weapon: {
      at: [-60, 370, 6],
      pieces: [
        bar('joint', [0, 0, 0], [-40, -50, 60], 22, 18),
        bar('steel', [-40, -170, 10], [-76, 40, 90], 12),
        placed([-78, 50, 94], tilted([62, 0, 0], [0, 0, 0], bristles(8, 10, 62, 16))),
      ],
    },
    weaponL: {
      at: [60, 370, 6],
      pieces: [
        bar('joint', [0, 0, 0], [50, -60, 50], 22, 18),
        bar('joint', [50, -60, 50], [50, -10, 130], 18, 14),
        placed([50, -6, 140], ball('trim', 34)),
      ],
    },
    legs: [leg([34, 220, 0], [52, 130, 34], [44, 26, -6], 30, 2)],
    under: true,
    lean: 0.8,
  },
  /** Walks to the furnace by itself, and throws if it may not. */
  [foe.coalScuttle]: {
    paints,
    temper: crawler,
    hull: {
      at: [0, 200, 0],
      pieces: [
        tilted(
          [14, 0, 0],
          [0, 0, 0],
          one('armour', [90, 250, 260, 0, 20, 50], [-70, 170, 160, 0, 0, 40]),
          one('accent', [102, 262, 276, 0, 22, 54], [84, 262, 272, 0, 20, 54]),
          ...[
            [-60, -50, 90],
            [50, -70, 80],
            [0, 0, 104],
            [-64, 50, 76],
            [62, 54, 84],
          ].map(([x, z, size], i) => placed([x, 112, z + 20], ball(i % 2 ? 'joint' : 'steel', size, 76))),
          placed([10, 140, 66], ball('glow', 46, 40)),
        ),
        twins(bar('trim', [128, 60, 0], [116, 210, -50], 12)),
        bar('trim', [-120, 210, -50], [120, 210, -50], 16),
      ],
    },
    head: {
      at: [0, 176, 118],
      pieces: [one('steel', [36, 140, 20, 0, 4], [-40, 110, 20, 0, -6]), lamps(34, 4, 12, 42)],
    },
    legs: [
      leg([70, 140, -60], [110, 90, -90], [104, 24, -80], 40),
      leg([70, 140, 60], [112, 90, 80], [106, 24, 70], 40),
    ],
  },
  /** Sweeps the yard, and whoever stands in it. */
  [foe.streetSweeper]: {
    paints,
    temper: roller,
    hull: {
      at: [0, 190, -40],
      pieces: [
        one('accent', [90, 190, 190, 0, -70, 24], [0, 210, 330, 0, 0, 24], [-80, 200, 320, 0, 0, 20]),
        one('trim', [-20, 216, 336, 0, 0, 25], [-44, 216, 336, 0, 0, 25]),
        turnedBody('armour', [190, 26, 60, -130], [80, 30, 60, -130]),
        turnedBody('steel', [206, 44, 60, -130], [188, 36, 60, -130]),
        twins(bar('joint', [80, -50, 150], [110, -84, 220], 26)),
      ],
    },
    head: {
      at: [0, 206, 96],
      pieces: [
        one('armour', [120, 150, 80, 0, -50, 16], [-20, 180, 110, 0, -30, 16]),
        lamps(48, 26, 26, 50),
        one('joint', [-26, 150, 8, 0, 24], [-50, 150, 8, 0, 24]),
        turnedBody('glow', [154, 34, 0, -50], [120, 40, 0, -50]),
      ],
    },
    fittings: [
      {
        at: [110, 50, 190],
        pieces: [turnedBody('armour', [40, 70], [0, 80]), turnedBody('steel', [0, 110], [-46, 190])],
        behind: true,
        stays: true,
        habit: { does: 'whirls', seconds: 0.5 },
      },
      ...[-150, 40].flatMap((z) => axle(96, 66, z, [tyre(130, 40, 'trim')])),
      {
        at: [-110, 50, 200],
        pieces: [turnedBody('armour', [40, 70], [0, 80]), turnedBody('steel', [0, 110], [-46, 190])],
        stays: true,
        habit: { does: 'whirls', seconds: 0.5 },
      },
    ],
  },
  /** Four legs over the water, a long arm, and a hook that remembers. */
  [foe.dockCrane]: {
    paints,
    temper: walker,
    hull: {
      at: [0, 360, -30],
      pieces: [
        one('armour', [90, 140, 150, 0, -10], [-50, 170, 170, 0, 0]),
        one('accent', [-20, 178, 178, 0, 0], [-62, 178, 178, 0, 0]),
        one('trim', [60, 8, 60, -76, 0], [0, 8, 60, -86, 0]),
        one('steel', [40, 110, 90, 0, -130], [-60, 110, 90, 0, -130]),
        bar('steel', [0, 90, 0], [0, 210, -40], 20, 14),
      ],
    },
    head: {
      at: [0, 384, 66],
      pieces: [one('accent', [66, 120, 60, 0, -20], [-20, 130, 70, 0, -16]), lamps(32, 24, 18, 42)],
    },
    weapon: {
      at: [-40, 460, 0],
      pieces: [
        bar('accent', [0, 0, 0], [0, 230, 330], 30, 16),
        bar('accent', [0, 60, -10], [0, 236, 320], 12),
        ...[0.2, 0.4, 0.6, 0.8].map((share) =>
          bar('armour', [0, 230 * share, 330 * share], [0, 60 + 176 * (share - 0.12), 330 * (share - 0.12)], 8),
        ),
        bar('joint', [0, 230, 330], [0, 40, 330], 6),
        one('trim', [44, 40, 40, 0, 330, 10], [10, 46, 46, 0, 330, 12]),
        bar('steel', [0, 10, 330], [0, -50, 340], 22, 18),
        bar('steel', [0, -50, 340], [0, -60, 290], 18, 8),
      ],
    },
    swing: 0.25,
    legs: [
      leg([80, 320, -100], [110, 180, -130], [124, 24, -150], 30),
      leg([80, 320, 50], [110, 180, 80], [124, 24, 100], 30),
    ],
  },
};
