/*
 * Describes five unit looks by id, mixing pieces shared through the school module with shapes made
 * here. Heads are built in one of two ways: on `neck` alone with a new head on top, or on the
 * ready `face`, which is spread in and in two cases enlarged. The helpers `ray` and `panel` make
 * one blade each, and the entries fan them out by mapping over angles or indexes. All of it runs
 * at import, and an entry's `paints` decides what 'accent', 'armour' or 'trim' look like in the
 * shared shapes.
 */
import { tones } from '../../draw/palette';
import { ahead, around, group, larger, one, type Piece, placed, tilted, twins } from '../pieces';
import { face, hydrocarbon, neck } from '../schools/hydrocarbon';
import type { Designs } from './Design';

/**
 * Both halves of the beak of 23201 use it. They are tilted in opposite directions, by -12 and 16,
 * so they do not lie parallel.
 */
const beakYellow = tones(42, 88, 54, 13);
/**
 * The worm is two strands that meet at height -16, at z 122 and 126, where their depth of 20 makes
 * them overlap. From there they rise to 48 and 40. Move one low end and the other has to follow,
 * or the worm comes apart.
 */
const wormPink = tones(344, 62, 70, 12);
/**
 * Used twice in 23301, as its 'armour' and directly for the plate of the dial, so both stay the
 * same colour.
 */
const stone = tones(38, 34, 80, 9);
/**
 * Covers the hat of 23501 and also the first piece of its weapon, so the two change together.
 */
const felt = tones(28, 50, 42, 12);
/**
 * Only the disc behind the head of 23401 has it; the rays round it are 'accent' and 'trim' and
 * follow that entry's paints.
 */
const sun = tones(44, 96, 62, 12);

/**
 * Built round its own origin, so the caller decides where it sits. The glow begins at 8, which is
 * 2 inside the steel rim at 10, and ends at 16, so it shows in front of the rim without a gap.
 */
const headlamp = ahead(
  one('steel', [10, 34, 34, 0, 0, 10], [-14, 42, 42, 0, 0, 12]),
  one('glow', [16, 24, 24, 0, 0, 7], [8, 28, 28, 0, 0, 8]),
);

/** A ray or a vane: flat, wider outwards. */
const ray = (turn: number, from: number, to: number, wide: number, paint: 'accent' | 'trim' = 'accent') =>
  tilted([0, 0, turn], [0, 0, 0], one(paint, [to, wide, 8], [from, wide * 0.5, 8]));

/** A sheriff's star, looking ahead. */
const star = group(...around(5, (turn) => tilted([0, 0, turn], [0, 0, 0], one('trim', [34, 2, 6], [0, 22, 8]))));

/** One panel of a sunshade, from its top outwards. */
const panel = (i: number): Piece =>
  tilted(
    [0, i * 45 + 22, 0],
    [0, 0, 0],
    tilted(
      [112, 0, 0],
      [0, 0, 0],
      one(i % 2 ? 'armour' : 'accent', [160, 130, 8], [4, 4, 8]),
      one('trim', [178, 3, 8], [158, 30, 9]),
    ),
  );

/**
 * Angles and counts here fit together. The marks of 23301 run from 30 to 330 and leave out 0, the
 * place of the glowing one. The short rays of 23401 lie midway between the long ones, as -60 does
 * between -75 and -45. The shade of 23502 needs eight panels, as `panel` turns 45 for each, and an
 * even number keeps the two paints alternating where the circle closes. `slice(0, 2)` in 23501
 * keeps the first two hip pieces of the school, so it depends on their order there.
 */
export const hydrocarbons: Designs = {
  // Early Bird: it has caught the worm, and turns its head to show it.
  23201: {
    paints: { accent: tones(18, 80, 52, 13) },
    pose: { head: [6, 34, -6] },
    head: [
      neck,
      one('accent', [124, 56, 66, 0, -8, 18], [98, 100, 108, 0, -4, 30], [58, 108, 116, 0, 0, 32]),
      one('armour', [58, 108, 116, 0, 0, 32], [22, 88, 96, 0, 0, 26], [4, 44, 50, 0, 0, 13]),
      placed([0, 92, 48], headlamp),
      twins(
        placed(
          [53, 66, 22],
          tilted(
            [0, 90, 0],
            [0, 0, 0],
            ahead(
              one('joint', [5, 34, 34, 0, 0, 10], [-6, 34, 34, 0, 0, 10]),
              one('glow', [8, 16, 16, 0, 0, 5], [5, 16, 16, 0, 0, 5]),
            ),
          ),
        ),
      ),
      placed([0, 54, 50], tilted([-12, 0, 0], [0, 0, 0], ahead(one(beakYellow, [96, 4, 6, 0, 8], [0, 54, 28])))),
      placed([0, 30, 46], tilted([16, 0, 0], [0, 0, 0], ahead(one(beakYellow, [72, 6, 6, 0, -4], [0, 44, 18])))),
      one(wormPink, [48, 14, 14, 0, 102], [0, 14, 14, 0, 106], [-16, 14, 20, 0, 122]),
      one(wormPink, [40, 12, 12, 0, 152], [2, 14, 14, 0, 140], [-16, 14, 20, 0, 126]),
      placed([0, 112, -20], ...[-30, 0, 30].map((turn) => ray(turn, 4, 44, 22))),
    ],
  },
  // Sundial: a dial for a face. Its beak throws the shadow.
  23301: {
    paints: { accent: tones(26, 58, 44, 13), armour: stone, trim: tones(40, 70, 52, 13) },
    pose: { head: [4, 22, -5] },
    head: [
      neck,
      placed(
        [0, 72, 0],
        ahead(
          one('accent', [14, 164, 164, 0, 0, 48], [-16, 150, 150, 0, 0, 44]),
          one(stone, [20, 140, 140, 0, 0, 41], [14, 140, 140, 0, 0, 41]),
          one('glow', [28, 26, 26, 0, -50, 8], [20, 26, 26, 0, -50, 8]),
        ),
        ...[30, 60, 90, 120, 150, 180, 210, 240, 270, 300, 330].map((turn) =>
          tilted([0, 0, turn], [0, 0, 0], one('joint', [62, 9, 4, 0, 22], [44, 9, 4, 0, 22])),
        ),
        tilted([0, 0, 118], [0, 0, 0], one('steel', [56, 6, 3, 0, 22], [4, 44, 3, 0, 22])),
        ahead(one('trim', [84, 6, 6, 0, 8], [20, 16, 70, 0, 4])),
      ),
    ],
  },
  // Daybreak: the sun comes up behind its head.
  23401: {
    paints: { accent: tones(354, 64, 56, 13), armour: tones(24, 60, 86, 8) },
    head: [
      ...face,
      placed(
        [0, 24, -44],
        one(sun, [88, 73, 12], [36, 176, 12], [-34, 176, 12]),
        ...[-75, -45, -15, 15, 45, 75].map((turn) => ray(turn, 96, 144, 34)),
        ...[-60, -30, 0, 30, 60].map((turn) => ray(turn, 96, 126, 20, 'trim')),
      ),
    ],
  },
  // High Noon: a hat, a star, and nobody else in the street.
  23501: {
    paints: { accent: tones(4, 68, 38, 13) },
    head: [
      placed([0, -4, 0], larger(1.16, ...face)),
      one(felt, [100, 118, 140, 0, 0, 36], [90, 118, 140, 0, 0, 36]),
      twins(tilted([0, 0, 24], [58, 94, 0], one(felt, [100, 62, 112, 88, 0, 18], [90, 62, 112, 88, 0, 18]))),
      one('trim', [114, 102, 102, 0, 0, 30], [100, 104, 104, 0, 0, 30]),
      one(felt, [160, 70, 44, 0, 0, 14], [146, 98, 84, 0, 0, 27], [114, 98, 98, 0, 0, 29]),
    ],
    chest: [
      ...hydrocarbon.chest,
      placed([62, 132, 66], star),
      one('accent', [196, 84, 80, 0, 6, 22], [172, 120, 100, 0, 10, 28]),
    ],
    // A revolver as long as its arm.
    weapon: [
      one(felt, [88, 22, 30, 0, -30], [20, 26, 44, 0, -10]),
      one('steel', [44, 34, 56, 0, 8, 9], [-20, 38, 62, 0, 10, 10]),
      one('trim', [-20, 72, 72, 0, 14, 21], [-84, 72, 72, 0, 14, 21]),
      one('steel', [-84, 36, 46, 0, 18, 9], [-236, 28, 32, 0, 24, 8]),
      one('trim', [-236, 38, 42, 0, 24, 11], [-254, 38, 42, 0, 24, 11]),
    ],
    // A long coat, open in front.
    hips: [
      ...hydrocarbon.hips.slice(0, 2),
      one('trim', [34, 100, 84, 0, 0, 18], [20, 104, 88, 0, 0, 18]),
      twins(
        tilted([-4, 0, 8], [52, 20, 0], one('accent', [20, 12, 76, 56, 0], [-196, 12, 104, 66, -4])),
        tilted([8, 0, 3], [30, 20, -40], one('accent', [20, 50, 10, 28, -44], [-200, 70, 8, 38, -46])),
        tilted([-4, 0, 8], [52, 20, 0], one('trim', [-184, 16, 108, 66, -4], [-200, 16, 108, 66, -4])),
      ),
    ],
  },
  // Long Shadow: brings its own shade, and enough for everybody behind it.
  23502: {
    paints: { accent: tones(346, 54, 32, 12), armour: tones(334, 16, 76, 11) },
    head: [
      placed([0, -4, 0], larger(1.18, ...face)),
      one('steel', [150, 9, 9, 0, -8], [80, 9, 9, 0, -8]),
      placed([0, 152, -8], ...Array.from({ length: 8 }, (_, i) => panel(i))),
      one('trim', [180, 5, 5, 0, -8], [150, 20, 20, 0, -8]),
    ],
  },
};
