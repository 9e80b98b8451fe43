/*
 * Assembles the kitchen brigade from turned bodies, bars and lamps. The face is a pair of unequal
 * `hotPlates`, which is why it is placed plate by plate and not mirrored. The hand mixer is the
 * one that never stands still: its two beaters are fittings with a habit, for which `restless` in
 * art/enemies/moves.ts adds timelines on top of an animation. The others get their movement from
 * the fighter's poses alone, through their hull, head, weapon and legs.
 */
import { foe } from '../../content/enemies';
import { ahead, group, one, type Piece, placed, tilted, twins } from '../units/pieces';
import { type Enemy, leg, stumps } from './Enemy';
import { liveries } from './paints';
import { ball, bar, disc, lamp, turnedBody } from './shapes';
import { flyer, walker } from './tempers';

/**
 * Shared by all four cooks, and needed before the record below is built.
 */
const paints = liveries.kitchen;

/** The brigade's face: two hot plates, one always on a little more. */
export const hotPlates = (apart: number, width: number): Piece =>
  group(placed([-apart, 0, 0], lamp(width, 'accent')), placed([apart, 0, 0], lamp(width * 0.74, 'accent')));

/**
 * One closed loop of wire, hanging from y 0 to -186. The two sides mirror each other in three bars
 * and end in the same point, so the loop has no gap at the bottom; it is widest at -86, with 104
 * between the wires. `turn` swings it about the upright axis. Half a turn maps the loop onto
 * itself, so `balloon(180)` would only cover `balloon(0)`.
 */
const balloon = (turn: number) =>
  tilted(
    [0, turn, 0],
    [0, 0, 0],
    ...[-1, 1].flatMap((side) => [
      bar('steel', [side * 10, 0, 0], [side * 52, -86, 0], 9),
      bar('steel', [side * 52, -86, 0], [side * 44, -150, 0], 9),
      bar('steel', [side * 44, -150, 0], [0, -186, 0], 9),
    ]),
  );
/**
 * Two loops at right angles show four wires around one collar. Both beaters of the mixer take this
 * very array, so changing it in place would change the two together. It calls `balloon` at load
 * time, which means the helper has to be defined first.
 */
const whisk = [turnedBody('accent', [20, 26], [-16, 20]), balloon(0), balloon(90)];

/**
 * The beaters' different `seconds` keep them out of step. In an animation of 1 second, 0.22 gives
 * round(4.55) = 5 pinches and 0.18 gives round(5.56) = 6, and both end at full width; even a very
 * short animation gets at least one. The cooker's plates sit at 368 - 62 = 306, on the pot's
 * front, but follow the lid because they belong to the head. The oven has no `weaponL`: its second
 * arm is part of the hull and leans with it. On bodies with several pairs of legs, the solver lets
 * L0 and R1 step together.
 */
export const kitchen: Record<number, Enemy> = {
  /** A hand mixer that lost the hand. */
  [foe.whisk]: {
    paints,
    temper: flyer,
    hull: {
      at: [0, 360, 0],
      pieces: [
        ahead(
          one(
            'armour',
            [110, 84, 70, 0, 10, 22],
            [50, 116, 110, 0, 0, 32],
            [-110, 110, 100, 0, 0, 30],
            [-150, 70, 60, 0, 0, 18],
          ),
        ),
        ahead(one('accent', [-60, 120, 112, 0, 0, 33], [-80, 120, 112, 0, 0, 33])),
        bar('steel', [0, 52, -100], [0, 116, -70], 26),
        bar('trim', [0, 116, -90], [0, 116, 70], 34, 28),
        bar('steel', [0, 116, 50], [0, 52, 70], 26),
      ],
    },
    head: { at: [0, 356, 104], pieces: [hotPlates(28, 38), one('joint', [-26, 56, 8, 0, 4], [-38, 46, 8, 0, 4])] },
    fittings: [
      { at: [44, 300, 20], pieces: whisk, behind: true, habit: { does: 'whirls', seconds: 0.22 } },
      { at: [-44, 300, 20], pieces: whisk, behind: true, habit: { does: 'whirls', seconds: 0.18 } },
    ],
  },
  /** Round, under pressure, and proud of it. */
  [foe.pressureCooker]: {
    paints,
    temper: walker,
    hull: {
      at: [0, 250, 0],
      pieces: [
        turnedBody('armour', [96, 300], [-70, 316], [-130, 250]),
        turnedBody('accent', [-34, 322], [-56, 322]),
        turnedBody('steel', [112, 320], [92, 320]),
        twins(bar('joint', [150, 40, 0], [206, 46, 0], 30), bar('joint', [206, 46, -40], [206, 46, 40], 34)),
        placed([0, 20, 152], one('joint', [-10, 130, 10], [-26, 120, 10])),
      ],
    },
    head: {
      at: [0, 368, 0],
      pieces: [
        turnedBody('accent', [74, 90], [40, 230], [0, 300]),
        turnedBody('joint', [110, 30], [74, 44]),
        turnedBody('glow', [120, 36], [108, 40]),
        twins(one('steel', [20, 40, 60, 150, 0], [-50, 26, 60, 162, 0])),
        placed([0, -62, 148], hotPlates(54, 66)),
      ],
    },
    legs: [stumps(86, 140, 60)],
    under: true,
    lean: 0.7,
  },
  /** Taller than anybody in the kitchen, and grinds without being asked. */
  [foe.pepperMill]: {
    paints,
    temper: walker,
    hull: {
      at: [0, 260, 0],
      pieces: [
        turnedBody('accent', [200, 96], [140, 70], [60, 92], [-30, 150], [-70, 170]),
        turnedBody('trim', [-70, 182], [-100, 182]),
        turnedBody('armour', [220, 116], [198, 116]),
      ],
    },
    head: {
      at: [0, 482, 0],
      pieces: [
        turnedBody('armour', [120, 70], [86, 146], [30, 150], [0, 110]),
        turnedBody('steel', [150, 16], [118, 20]),
        bar('steel', [0, 150, 0], [-110, 160, 40], 14),
        placed([-110, 176, 40], ball('trim', 40)),
        placed([0, 56, 70], hotPlates(28, 36)),
      ],
    },
    weapon: {
      at: [-70, 276, 40],
      pieces: [
        ahead(turnedBody('steel', [80, 52], [0, 44])),
        ahead(turnedBody('joint', [130, 90], [80, 56])),
        placed([0, 0, 132], disc('glow', 64, 6)),
      ],
    },
    legs: [leg([54, 180, -30], [96, 100, -60], [90, 26, -60], 30), leg([40, 180, 40], [70, 100, 80], [60, 26, 80], 30)],
    lean: 0.8,
  },
  /** An oven with a hat. The hat is the rank. */
  [foe.sousChef]: {
    paints,
    temper: walker,
    hull: {
      at: [0, 310, 0],
      pieces: [
        one('armour', [110, 230, 170, 0, 0, 20], [-130, 240, 180, 0, 0, 20]),
        one('accent', [122, 246, 186, 0, 0, 22], [106, 246, 186, 0, 0, 22]),
        one('joint', [30, 170, 14, 0, 92], [-100, 174, 14, 0, 96]),
        one('glow', [4, 130, 8, 0, 100], [-74, 130, 8, 0, 102]),
        one('steel', [48, 180, 12, 0, 104], [34, 180, 12, 0, 104]),
        ...[-70, -24, 24, 70].map((x) => placed([x, 78, 90], disc('trim', 28, 14))),
        bar('joint', [120, 60, 0], [166, -30, 30], 34, 28),
        placed([170, -46, 36], ball('accent', 54)),
      ],
    },
    head: {
      at: [0, 440, 6],
      pieces: [
        one('steel', [96, 130, 110, 0, 0, 20], [0, 140, 120, 0, 0, 20]),
        placed([0, 54, 58], hotPlates(34, 46)),
        one('joint', [18, 70, 8, 0, 60], [8, 70, 8, 0, 60]),
        turnedBody('trim', [150, 140], [96, 136]),
        turnedBody('trim', [236, 110], [206, 210], [150, 196]),
      ],
    },
    weapon: {
      at: [-136, 380, 10],
      pieces: [
        bar('joint', [0, 0, 0], [-40, -70, 70], 36, 30),
        placed([-44, -74, 80], ball('accent', 54)),
        bar('steel', [-44, -110, 76], [-50, 140, 190], 14),
        placed(
          [-50, 156, 200],
          tilted(
            [30, 0, 0],
            [0, 0, 0],
            turnedBody('steel', [16, 110], [-34, 60]),
            turnedBody('glow', [20, 84], [14, 84]),
          ),
        ),
      ],
    },
    swing: 0.5,
    legs: [stumps(66, 190, 62)],
    under: true,
  },
};
