/*
 * Builds a boss that has no legs, out of five rings stacked into a bending neck with a mouth on
 * top. The rings rise and tilt from -4 to 52 degrees, and the head sits where the last one points,
 * so moving that ring means moving the head as well. The coils on the ground are fittings that
 * stay, so the hull can lean without dragging them along. The temper is a copy of `giant` with
 * three values of its breath replaced; the spread of the inner `breath` keeps the others.
 */
import { group, one, type Piece, placed, tilted } from '../../units/pieces';
import type { Enemy } from '../Enemy';
import { liveries } from '../paints';
import { ball, disc, turnedBody } from '../shapes';
import { giant } from '../tempers';

/** One ring of its body, leaning back by degrees, with the fire showing below it. */
const ring = (y: number, z: number, width: number, turn: number): Piece =>
  placed(
    [0, y, z],
    tilted(
      [turn, 0, 0],
      [0, 0, 0],
      turnedBody('glow', [-34, width * 0.74], [-52, width * 0.74]),
      turnedBody('armour', [40, width * 0.84], [10, width], [-34, width * 0.9]),
      ...[-1, 1].map((side) =>
        one('accent', [54, 12, 18, side * width * 0.3, -width * 0.44], [4, 30, 44, side * width * 0.3, -width * 0.44]),
      ),
    ),
  );

/**
 * Sets the teeth in a ring, 360 / `count` degrees apart, with their tips towards the middle. Ten
 * teeth with `wide` 108 and `long` 64 stand 36 degrees apart and reach from 108 down to 44, which
 * leaves a round opening. `long` has to stay below `wide`, or the tips would cross in the middle.
 */
const teeth = (count: number, wide: number, long: number): Piece =>
  group(
    ...Array.from({ length: count }, (_, i) =>
      tilted([0, 0, (i * 360) / count], [0, 0, 0], one('trim', [wide, 34, 34, 0, 4], [wide - long, 6, 8, 0, 26])),
    ),
  );

/** A furnace that went looking for food. */
export const forgeWorm: Enemy = {
  paints: liveries.forge,
  temper: { ...giant, breath: { ...giant.breath, chest: -8, head: 12, sway: 6 } },
  hull: {
    at: [0, 90, -60],
    pieces: [
      ring(40, -20, 250, -4),
      ring(126, -34, 236, -2),
      ring(206, -30, 222, 10),
      ring(280, -2, 212, 28),
      ring(338, 54, 206, 52),
    ],
  },
  head: {
    at: [0, 416, 60],
    pieces: [
      placed(
        [0, 40, 70],
        disc('armour', 250, 120),
        placed([0, 0, 64], disc('accent', 262, 26)),
        placed([0, 0, 80], disc('joint', 214, 8)),
        placed([0, 0, 86], disc('glow', 176, 8), teeth(10, 108, 64)),
      ),
      placed([-66, 168, 70], ball('glow', 36)),
      placed([66, 168, 70], ball('glow', 36)),
      placed([0, 178, 60], ball('glow', 44)),
      ...[-1, 0, 1].map((i) =>
        tilted([-30, 0, i * -26], [0, 40, 0], turnedBody('steel', [250, 26, 0, -20], [150, 50, 0, 0])),
      ),
    ],
  },
  lean: 0.7,
  fittings: [
    // The rest of it lies about its foot.
    {
      at: [0, 0, 0],
      pieces: [
        ...[-170, -60, 60, 170].map((x, i) =>
          placed(
            [x, 74 - Math.abs(x) * 0.1, -150 + Math.abs(x) * 0.3],
            tilted([0, 0, 90], [0, 0, 0], turnedBody(i % 2 ? 'armour' : 'accent', [54, 140], [-54, 140])),
          ),
        ),
        placed([-236, 58, -60], tilted([0, 50, 90], [0, 0, 0], turnedBody('armour', [50, 96], [-50, 130]))),
      ],
      behind: true,
      stays: true,
    },
    {
      at: [-230, 44, 30],
      pieces: [tilted([0, 76, 90], [0, 0, 0], turnedBody('trim', [120, 10], [50, 70], [-40, 100]))],
      stays: true,
    },
  ],
};
