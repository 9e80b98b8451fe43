/*
 * Gives single units of the sixth camp looks of their own, keyed by unit number. An entry is laid
 * over the camp's school and the role's gear when the body is built, so a part named here replaces
 * the whole list of that part, while parts left out stay as the camp has them. Pieces are
 * functions that get their paints and the rarity only when a body is built; here they are merely
 * put together, once, on loading. What an entry wants to keep of the school it has to take over by
 * hand, from the school's own lists.
 */
import { MOBILITY } from '../../../content/cast';
import { tones } from '../../draw/palette';
import type { Paint } from '../../solids/solid';
import { gears } from '../gear';
import { paintsOf } from '../paints';
import { ahead, around, dyed, larger, one, type Piece, placed, tilted, twins } from '../pieces';
import { beamNet, lens } from '../schools/beamNet';
import { blackEngine } from '../schools/blackEngine';
import { crystalCore } from '../schools/crystalCore';
import { lenses } from '../schools/lightFrame';
import { subReactor } from '../schools/subReactor';
import type { Designs } from './Design';

/**
 * Heads here replace the school's whole head, so each of them starts with this piece again. It is
 * taken by position: whatever stands first in the school's head appears in these heads too.
 */
const neck = beamNet.head[0];
/**
 * A school's pad may be one list for both shoulders or a list for each side, and the cast says
 * that this school has the latter. Entries that change one shoulder copy the other from here,
 * because a pad is replaced as a whole. Both sides are written as for the left; the body mirrors
 * the right one.
 */
const pads = beamNet.pad as { left: Piece[]; right: Piece[] };

/** The colours of another camp. */
const wornBy = (camp: number) => paintsOf({ camp, rarity: 4 }, () => 0.5);

/**
 * A colour given as a value, where other pieces name a paint such as 'armour'. It therefore stays
 * the same whatever paints the unit gets or a `dyed` around it sets.
 */
const gold = tones(45, 84, 54, 15);
/**
 * The rim of a coin, with gold for the raised face; in a pile the two take turns, so that
 * neighbours can be told apart.
 */
const brass = tones(38, 72, 42, 12);
const paper = tones(44, 30, 93, 6);
/**
 * Both the tall hat and the printed lines of the receipt use this colour, so a change shows on two
 * units.
 */
const ink = tones(262, 30, 22, 8);

/** A coin with a square hole, its face ahead. */
const coin = (size: number, thick = size * 0.16): Piece[] => [
  ahead(
    one(brass, [thick, size, size, 0, 0, size * 0.29], [-thick, size, size, 0, 0, size * 0.29]),
    one(
      gold,
      [thick + 4, size * 0.84, size * 0.84, 0, 0, size * 0.24],
      [thick, size * 0.84, size * 0.84, 0, 0, size * 0.24],
    ),
    one('joint', [thick + 7, size * 0.3, size * 0.3], [thick + 4, size * 0.3, size * 0.3]),
  ),
];

/** A pile of coins that nobody has straightened. */
const pile = (count: number, size: number): Piece[] =>
  Array.from({ length: count }, (_, i) => {
    // Remainders scatter the coins without chance, so a pile looks the same each time. x stays
    // within -5 to 5 and z within -4 to 4: coin 0 lies at -5, -4, coin 1 at 2, 1 and coin 2 at -2,
    // -3.
    const [x, z] = [((i * 7) % 11) - 5, ((i * 5) % 9) - 4];
    // Every second coin is 3 narrower, so that edges don't line up: a pile of size 88 goes 88, 85,
    // 88.
    const wide = size - (i % 2) * 3;
    // Coins are 14 thick but 15 apart, which leaves a thin gap between them: the first fills 0 to
    // 14, the second 15 to 29. The last number, 0.29 of the width, cuts the corners so that the
    // square becomes a nearly even octagon.
    return one(
      i % 2 ? brass : gold,
      [i * 15 + 14, wide, wide, x, z, wide * 0.29],
      [i * 15, wide, wide, x, z, wide * 0.29],
    );
  });

/** Coins on a string, the largest first. */
const string = (turn: number, count: number): Piece =>
  tilted(
    [-40, 0, turn],
    [0, 0, 0],
    one('joint', [count * 56 + 20, 5, 5], [0, 12, 12]),
    ...Array.from({ length: count }, (_, i) =>
      placed([0, 52 + i * 56, 8], tilted([40, 0, 0], [0, 0, 0], ...coin(64 - i * 7, 5))),
    ),
  );

/** A card, its lower edge at 0, 0. */
const card = (color: Paint, high: number): Piece[] => [
  one(paper, [high, high * 0.62, 5], [0, high * 0.62, 5]),
  one(color, [high * 0.9, high * 0.46, 3, 0, 4], [high * 0.1, high * 0.46, 3, 0, 4]),
];

/**
 * Read by position: the hand of five cards takes all five in order, the medals take the second to
 * the fourth, and the receipt the second. A shorter list would leave a card without a colour, and
 * a new order recolours other units as well.
 */
const suits = [tones(268, 56, 50), tones(345, 76, 54), tones(45, 88, 54), tones(178, 60, 42), tones(212, 66, 52)];

/**
 * Parts borrowed from another camp are wrapped in `dyed` with that camp's paints; without it they
 * would come out in this unit's own colours. Slices such as `chest.slice(0, 3)` keep the first
 * pieces of the school's part and drop the rest, so they depend on the order there. Gear taken
 * from `gears` is built from the plain school, not from the entry being written.
 */
export const beamNets: Designs = {
  // Spare Part: three of its donors are still in service.
  26201: {
    head: [
      neck,
      one('armour', [88, 62, 78, 26, -4], [12, 64, 82, 26, -4]),
      dyed(wornBy(2), one('accent', [96, 56, 84, -32, -4], [8, 58, 88, -32, -4])),
      placed([28, 48, 34], larger(0.9, ...lens)),
      dyed(wornBy(4), placed([-32, 54, 44], larger(0.74, ...lenses))),
      // Tape fixes all.
      tilted([0, 0, 40], [0, 86, 42], one('trim', [112, 15, 8, 0, 42], [58, 15, 8, 0, 42])),
      dyed(
        wornBy(3),
        ...[-22, 6, 34].map((turn) =>
          tilted([0, 0, -turn], [20, 84, -6], one('accent', [152, 24, 8, 20, -6], [88, 14, 10, 20, -6])),
        ),
      ),
      dyed(wornBy(2), one('steel', [138, 26, 26, -40, -12, 7], [96, 26, 26, -40, -12, 7])),
    ],
    pad: {
      left: [dyed(wornBy(1), ...(crystalCore.pad as Piece[]))],
      right: [dyed(wornBy(2), larger(0.8, ...(subReactor.pad as Piece[])))],
    },
    shin: [dyed(wornBy(5), ...blackEngine.shin)],
  },
  // Coin Toss: heads.
  26301: {
    head: [
      neck,
      one('joint', [20, 60, 34, 0, -4], [-4, 84, 50, 0, -4]),
      placed(
        [0, 78, 0],
        ...[0, 22.5].map((turn) =>
          tilted(
            [0, 0, turn],
            [0, 0, 0],
            ahead(
              one(brass, [12, 146, 146, 0, 0, 43], [-12, 146, 146, 0, 0, 43]),
              one(gold, [16, 122, 122, 0, 0, 36], [12, 122, 122, 0, 0, 36]),
            ),
          ),
        ),
        // It winks.
        placed([24, 12, 18], larger(0.72, ...lens)),
        tilted([0, 0, 8], [-26, 12, 0], one('joint', [17, 32, 6, -26, 20], [8, 32, 6, -26, 20])),
        ...[-1, 0, 1].map((x) =>
          tilted(
            [0, 0, x * 34],
            [x * 19, -26, 0],
            one('joint', [-26 + Math.abs(x) * 6, 24, 6, x * 21, 20], [-35 + Math.abs(x) * 6, 24, 6, x * 21, 20]),
          ),
        ),
      ),
    ],
    pad: {
      left: [one('accent', [10, 100, 100, 34, 0, 29], [-34, 104, 104, 38, 0, 30]), placed([38, 10, 0], ...pile(6, 88))],
      right: [...pads.right, placed([18, 40, 0], ...pile(2, 70))],
    },
    back: [
      ...gears[MOBILITY](beamNet).back.slice(0, 1),
      placed([-40, 46, -26], string(56, 4)),
      placed([-36, 10, -30], string(84, 4)),
    ],
  },
  // Tall Tale: the hat for the height, the nose for the truth.
  26401: {
    head: [
      neck,
      one('armour', [66, 104, 78, 0, -4], [8, 108, 82, 0, -4]),
      twins(placed([28, 46, 32], larger(0.66, ...lens))),
      placed(
        [0, 15, 32],
        tilted(
          [0, 56, 15],
          [0, 0, 0],
          ahead(one('trim', [166, 16, 16, 0, 0, 4], [150, 24, 24, 0, 0, 7], [0, 32, 32, 0, 0, 9])),
        ),
      ),
      one(ink, [76, 150, 130, 0, -4, 36], [66, 150, 130, 0, -4, 36]),
      one(ink, [164, 108, 98, 0, -4, 28], [98, 92, 84, 0, -4, 24]),
      one('trim', [98, 98, 90, 0, -4, 25], [76, 96, 88, 0, -4, 25]),
    ],
    // Low enough for the nose.
    pad: { left: [placed([6, -26, 0], larger(0.62, ...pads.left))], right: pads.right },
    chest: [
      ...beamNet.chest.slice(0, 3),
      // Medals that it gave itself.
      ...[26, 54, 82].map((x, i) =>
        placed(
          [x, 118 - i * 4, 56],
          one(suits[i + 1], [22, 16, 5], [0, 16, 5]),
          ahead(one(gold, [8, 24, 24, 0, 10, 7], [0, 24, 24, 0, 10, 7])),
        ),
      ),
    ],
  },
  // No Refunds: a till, a receipt, and a safe.
  26501: {
    head: [
      neck,
      one('accent', [36, 132, 104, 0, 4], [2, 136, 108, 0, 4]),
      one('trim', [26, 44, 8, 0, 60], [16, 44, 8, 0, 61]),
      one('armour', [86, 112, 44, 0, -14], [36, 120, 92, 0, 4]),
      ...[0, 1].flatMap((row) =>
        [-36, -12, 12, 36].map((x, i) => {
          // Two rows of keys, 12 high and 18 apart: the lower one fills 50 to 62, the upper one 68
          // to 80.
          const y = 50 + row * 18;
          // The upper row sits 17 further back, and each key leans back by 7 from its foot to its
          // top, as the sloping front does. The sum of column and row picks the bright keys: the
          // first and last below, the third above.
          return one(
            (i + row) % 3 ? 'joint' : 'trim',
            [y + 12, 17, 10, x, 42 - row * 17],
            [y, 17, 10, x, 49 - row * 17],
          );
        }),
      ),
      one('joint', [138, 118, 30, 0, -14], [86, 118, 34, 0, -14]),
      one('trim', [146, 126, 38, 0, -14], [138, 126, 38, 0, -14]),
      placed([24, 112, 2], larger(0.66, ...lens)),
      ...[-40, -20].map((x) => one('glow', [126, 10, 4, x, 4], [98, 10, 4, x, 4])),
    ],
    pad: {
      left: [
        one('steel', [110, 128, 124, 54, -4, 8], [-40, 132, 128, 56, -4, 8]),
        one('accent', [96, 100, 8, 54, 60], [-28, 102, 8, 56, 62]),
        placed(
          [56, 36, 66],
          ahead(
            one('trim', [8, 56, 56, 0, 0, 16], [0, 60, 60, 0, 0, 17]),
            one('joint', [16, 22, 22, 0, 0, 6], [8, 22, 22, 0, 0, 6]),
          ),
          ...around(4, (turn) =>
            tilted([0, 0, turn + 45], [0, 0, 0], one('trim', [44, 8, 8, 0, 12], [10, 8, 8, 0, 12])),
          ),
        ),
        placed([54, 110, -4], ...pile(3, 76)),
      ],
      right: pads.right,
    },
    chest: [
      ...beamNet.chest.slice(0, 3),
      // The receipt.
      one(paper, [158, 56, 5, 8, 62], [60, 58, 5, 10, 66], [-20, 58, 5, 12, 84], [-70, 58, 5, 14, 74]),
      ...[136, 118, 100, 82].map((y, i) =>
        one(ink, [y, i % 2 ? 26 : 40, 4, i % 2 ? 0 : 8, 66], [y - 6, i % 2 ? 26 : 40, 4, i % 2 ? 0 : 8, 67]),
      ),
      one(suits[1], [66, 44, 4, 10, 70], [50, 44, 4, 10, 72]),
    ],
  },
  // Wild Card: a hand that nobody can read.
  26502: {
    head: [
      neck,
      placed(
        [0, 30, -44],
        ...[-70, -35, 0, 35, 70].map((turn, i) =>
          tilted([0, 0, -turn], [0, 0, 0], placed([0, 36, -i * 9], ...card(suits[i], 100))),
        ),
      ),
      one('armour', [82, 50, 74, 26, -4], [12, 52, 78, 26, -4]),
      one('accent', [82, 50, 74, -26, -4], [12, 52, 78, -26, -4]),
      placed([4, 46, 34], ...lens),
    ],
  },
};
