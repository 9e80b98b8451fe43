/*
 * Gives single units of the fifth camp looks of their own, keyed by unit number, from small props
 * such as candles, merlons, bells and a puppet. Props mostly name their paints, so they take the
 * colours of whoever wears them; `dyed` changes those names for the pieces inside it alone. An
 * entry's `paints` are laid over the camp's for the whole unit, and its parts replace the school's
 * or the gear's part of that name entirely. The props and entries are made once, on loading, and
 * are turned into solids later, with the unit's paints.
 */
import { ASSAULT, CONTROL } from '../../../content/cast';
import { tones } from '../../draw/palette';
import { gears } from '../gear';
import { glowing, type Paints } from '../paints';
import { ball, dyed, larger, one, type Piece, placed, tilted, twins } from '../pieces';
import { blackEngine, hoop, mask } from '../schools/blackEngine';
import type { Designs } from './Design';

/**
 * The first piece of the school's head, put back by heads that are built anew. The unit that keeps
 * the whole school head gets it with that and must not add it a second time.
 */
const neck = blackEngine.head[0];

/**
 * One tooth of a wall with a cap on it. The cap is 4 wider and deeper than the tooth and starts 1
 * below its top, so no gap shows: from 148 to 196, the cap fills 195 to 203. `low` and `high` are
 * heights in the space of the part, not a length.
 */
const merlon = (x: number, low: number, high: number, depth: number, z = 0): Piece[] => [
  one('accent', [high, 30, depth, x, z, 4], [low, 30, depth, x, z, 4]),
  one('trim', [high + 7, 34, depth + 4, x, z, 5], [high - 1, 34, depth + 4, x, z, 5]),
];

/**
 * A fixed colour for the white fields of the board and every second merlon of the tower. The dark
 * ones name 'accent' instead and so follow the unit's own paints.
 */
const chalk = tones(40, 24, 88, 8);
const felt = tones(158, 52, 36);

/** The top of a tower: merlons all round, white and black in turn. */
const battlements = Array.from({ length: 8 }, (_, i) =>
  tilted([0, i * 45 + 22, 0], [0, 0, 0], one(i % 2 ? 'accent' : chalk, [154, 37, 18, 0, 50], [118, 37, 18, 0, 50])),
);

/**
 * The cloth is drawn upright, 44 wide at its foot and 74 long, then laid on its side, so that its
 * foot runs along the pole. It starts at x = 3, the edge of the 6 wide pole, and covers heights
 * 216 to 260, just below the pole's top at 262.
 */
const pennant: Piece[] = [
  one('trim', [262, 6, 6], [150, 6, 6]),
  placed([3, 238, 0], tilted([0, 0, -90], [0, 0, 0], one(felt, [74, 2, 3], [0, 44, 4]))),
];

/** The end of a scarf in the wind: it waves, and gets wider. */
const ribbon = (turn: number, length: number): Piece =>
  tilted(
    [-40, 0, turn],
    [0, 0, 0],
    one('trim', [length, 58, 5, 14], [length * 0.7, 46, 7, -12], [length * 0.36, 40, 8, 14], [0, 24, 14]),
  );

/** A flame, its wick at 0, 0. */
const flame = (size: number): Piece =>
  one('glow', [size * 1.5, 2, 2, size * 0.06], [size * 0.45, size * 0.62, size * 0.62], [0, size * 0.2, size * 0.2]);

/**
 * Colours the fingers only; the cuff and the back of the hand name 'joint' and follow the unit's
 * paints.
 */
const glove = tones(236, 40, 74, 12);
/**
 * Handed to the unit as its 'steel', not to the candles directly: whatever else of that unit names
 * 'steel' turns to wax as well.
 */
const wax = tones(40, 66, 74, 12);

/**
 * Stands on 0 and is a little wider at the foot. The flame starts 2 above the wax and grows with
 * the width, not the height: a candle of 58 by 30 has a flame of size 28.5, from 60 up to 102.75.
 * Add this when placing one below something else.
 */
const candle = (height: number, width: number): Piece[] => [
  one('steel', [height, width, width, 0, 0, width * 0.28], [0, width * 1.08, width * 1.08, 0, 0, width * 0.3]),
  placed([0, height + 2, 0], flame(width * 0.95)),
];

/** The other way round: white where the others are black. */
const ivory = { accent: tones(34, 22, 86, 9), armour: tones(220, 16, 17, 9), trim: tones(220, 12, 32) };

/** Two robes that have grown together, the left one in colours of its own. */
const twoRobes = (left: Partial<Paints>, ...hoops: [top: number, height: number, width: number, flare: number][]) => [
  ...hoops.flatMap((size) => hoop(...size, -1)),
  dyed(left, ...hoops.flatMap((size) => hoop(...size, 1))),
];

/**
 * Takes the place of 'accent' within the stage and the puppet. The rest of the unit keeps the
 * darker accent of its entry, so the cloth stands out.
 */
const curtain = tones(352, 66, 40, 13);
/**
 * Given as 'accent' to the bell on the head and to the two signs that hang from the beam. The
 * sign's pieces that name other paints are not changed by it.
 */
const bronze = tones(33, 56, 41, 17);
/**
 * Used as 'trim' for the stage, the puppet and the wooden cross that holds its strings, so that
 * these match.
 */
const gold = tones(44, 74, 56);

/** A little somebody on strings, its head at 0, 0. */
const puppet: Piece[] = [
  ball('armour', 34),
  one('accent', [-16, 14, 14, 0, 0, 4], [-58, 42, 30, 0, 0, 8]),
  twins(
    tilted([0, 0, -58], [6, -22, 0], one('armour', [12, 7, 7, 6], [-22, 8, 8, 6])),
    one('armour', [-58, 9, 9, 10], [-86, 9, 9, 12]),
    one('trim', [84, 2, 2, 34, 0], [-12, 2, 2, 34, 0]),
  ),
  one('trim', [84, 2, 2, 0, -2], [16, 2, 2, 0, -2]),
];

/**
 * `sign` and `shield` are not placed by the body itself: it hands the school, with the entry
 * already laid over it, to the gear of the role, which can build with them. A `weapon` or `back`
 * given here comes after the gear and wins over it. A `pad` given as one list serves both
 * shoulders and is mirrored for the right one; two lists are needed where the sides differ, as
 * with the white and the black robe. Slices of the school's parts count on the order of its
 * pieces.
 */
export const blackEngines: Designs = {
  // Whisper: a hood, a scarf, and a finger on its lips.
  25201: {
    paints: { accent: tones(230, 20, 20, 10), trim: tones(244, 30, 52, 13) },
    head: [
      neck,
      one(
        'accent',
        [170, 8, 8, 20, -84, 2],
        [140, 44, 46, 8, -52, 12],
        [98, 104, 76, 0, -26, 27],
        [40, 116, 80, 0, -24, 29],
        [0, 92, 72, 0, -18, 22],
      ),
      placed([14, 8, 2], larger(1.25, mask[0])),
      one('trim', [6, 124, 100, 0, -6, 32], [-24, 142, 116, 0, -8, 37]),
      // The hand comes out of the scarf.
      one('joint', [36, 60, 16, 8, 60, 5], [-16, 54, 16, 8, 60, 5]),
      one('joint', [88, 22, 10, -10, 58, 3], [36, 22, 10, -10, 58, 3]),
      one(glove, [82, 12, 8, -10, 68, 3], [-10, 14, 8, -10, 72, 3]),
      ...[6, 19, 31].map((x) => one(glove, [30, 10, 8, x, 72, 3], [-6, 10, 8, x, 72, 3])),
    ],
    back: [
      one('joint', [36, 104, 40, 0, 0, 8], [-70, 84, 44, 0, 0, 8]),
      placed([-30, 60, -20], ribbon(58, 330)),
      placed([-30, 30, -26], ribbon(86, 260)),
    ],
  },
  // Candlewick: it burns at both ends.
  25301: {
    paints: { accent: tones(20, 10, 20, 9), steel: wax, glow: glowing('#c4650f', '#ffa63c', '#fff0b8') },
    head: [
      neck,
      one('accent', [22, 112, 104, 0, -6, 32], [-10, 70, 66, 0, -8, 20]),
      one('trim', [28, 120, 112, 0, -6, 34], [20, 120, 112, 0, -6, 34]),
      one('steel', [104, 72, 66, 0, -14, 20], [28, 82, 76, 0, -14, 23]),
      placed([0, 8, 2], ...mask),
      ...[
        [-34, 56, 14],
        [26, 70, 12],
        [40, 44, 10],
      ].map(([x, low, width]) => one('steel', [108, width, 12, x, 14, 3], [low, width, 12, x * 1.1, 20, 3])),
      placed([0, 108, -12], flame(50)),
    ],
    pad: [
      one('accent', [10, 84, 92, 14, 0, 24], [-30, 56, 62, 16, 0, 16]),
      one('trim', [16, 92, 100, 14, 0, 27], [8, 92, 100, 14, 0, 27]),
      placed([24, 16, 6], ...candle(58, 30)),
      placed([-8, 16, -14], ...candle(34, 24)),
    ],
    sign: [placed([0, -14, 0], ...candle(30, 28)), one('trim', [-14, 46, 46, 0, 0, 13], [-22, 40, 40, 0, 0, 11])],
    weapon: [
      one('joint', [110, 13, 13], [-212, 13, 13]),
      one('trim', [-204, 54, 54, 0, 0, 16], [-212, 40, 40, 0, 0, 12]),
      placed([0, 106, 0], ...candle(22, 22)),
      tilted([180, 0, 0], [0, 0, 0], placed([0, 210, 0], ...candle(54, 32))),
    ],
  },
  // Puppeteer: a stage for a face, and somebody on strings.
  25401: {
    paints: { accent: tones(348, 34, 20, 10) },
    head: [
      neck,
      ...mask,
      dyed(
        { accent: curtain, trim: gold },
        one('accent', [104, 124, 40, 0, -38, 8], [-8, 124, 40, 0, -34, 8]),
        // Drawn aside, and tied.
        twins(
          one('accent', [112, 46, 30, 40, 12, 6], [44, 20, 26, 60, 10, 6]),
          one('trim', [46, 28, 34, 60, 10, 7], [34, 28, 34, 60, 10, 7]),
          one('accent', [34, 20, 26, 60, 10, 6], [-12, 40, 32, 58, 12, 7]),
        ),
        ...[-52, -26, 0, 26, 52].map((x) =>
          one('accent', [112, 25, 12, x, 32], [100, 25, 12, x, 34], [90, 10, 8, x, 34]),
        ),
        one('trim', [128, 152, 74, 0, 0], [112, 152, 74, 0, 0]),
        one('trim', [164, 4, 12, 0, 30], [128, 130, 12, 0, 30]),
      ),
    ],
    back: [
      ...gears[CONTROL](blackEngine).back,
      placed(
        [110, 118, 84],
        dyed({ accent: curtain, trim: gold }, ...puppet),
        dyed({ trim: gold }, one('trim', [98, 92, 13], [84, 92, 13]), one('trim', [98, 13, 74], [84, 13, 74])),
      ),
    ],
  },
  // Castling: a rook that walks, with its wall on its back.
  25402: {
    paints: { accent: tones(212, 16, 30, 12) },
    head: [
      ...blackEngine.head,
      one('accent', [108, 122, 114, 0, -2, 34], [88, 92, 84, 0, -8, 25]),
      one('trim', [92, 104, 96, 0, -8, 28], [84, 104, 96, 0, -8, 28]),
      placed([0, -12, -2], ...battlements),
    ],
    back: [
      one('accent', [150, 250, 34, 0, -8], [-60, 210, 40, 0, -4]),
      one('trim', [34, 246, 42, 0, -6], [22, 246, 42, 0, -6]),
      ...[-100, -34, 34, 100].flatMap((x) => merlon(x, 148, 196, 30, -8)),
      placed([100, 0, -30], ...pennant),
    ],
    // A corner of the board, with the glow of the next move.
    shield: [
      one('accent', [170, 140, 18, 0, 0, 5], [-150, 146, 20, 0, 0, 5]),
      one('trim', [-146, 154, 26, 0, 0, 8], [-166, 164, 28, 0, 0, 8]),
      ...[-48, 0, 48].flatMap((x) => merlon(x, 168, 214, 18)),
      ...Array.from({ length: 9 }, (_, i) => {
        // Doubling i visits every second field of a board three wide, counted row by row. i = 0
        // and 1 give x = -44 and 44 at y = 118, i = 2 gives x = 0 at y = 74, and i = 8 ends at x =
        // 0, y = -102. This alternates only because the width is odd; with four columns the fields
        // would stand in straight files.
        const [x, y] = [((i * 2) % 3) * 44 - 44, 118 - Math.floor((i * 2) / 3) * 44];
        // Fields are 42 by 40 on a grid of 44, so a narrow strip of the plate stays between them,
        // and the dark fields are the bare plate. The fifth one, at x = 44 and y = 30, glows.
        return one(i === 4 ? 'glow' : chalk, [y + 40, 42, 6, x, 12], [y, 42, 6, x, 12]);
      }),
    ],
  },
  // Second Opinion: two heads, and never of one mind.
  25501: {
    head: [
      twins(placed([44, 0, 0], neck)),
      placed([-48, 0, 6], tilted([0, -8, 8], [0, 0, 0], larger(0.92, ...blackEngine.head.slice(1, 2), ...mask))),
      placed(
        [48, 0, 6],
        tilted(
          [0, 4, -8],
          [0, 0, 0],
          dyed(
            ivory,
            one(
              'accent',
              [104, 60, 52, 0, -16, 15],
              [78, 90, 60, 0, -18, 23],
              [28, 92, 62, 0, -18, 24],
              [-2, 50, 40, 0, -12, 13],
            ),
            placed([0, 0, 2], larger(0.92, ...mask)),
          ),
        ),
      ),
    ],
    back: [
      ...gears[CONTROL](blackEngine).back.slice(0, 1),
      one('steel', [208, 11, 11, 0, -12], [-20, 18, 18, 0, -12]),
      ...[
        [192, 96],
        [166, 160],
      ].map(([y, width]) => one('trim', [y + 6, width, 10, 0, -12], [y - 6, width, 10, 0, -12])),
      one('glow', [146, 226, 10, 0, -12], [134, 226, 10, 0, -12]),
      placed([0, 206, -12], larger(0.9, ...blackEngine.sign)),
    ],
    chest: [
      ...blackEngine.chest.slice(0, 1),
      ...twoRobes(ivory, [164, 46, 148, 50], [96, 40, 162, 18], [36, 40, 152, 18]),
    ],
    hips: [
      one('joint', [34, 84, 70, 0, 0, 20], [10, 84, 70, 0, 0, 20]),
      ...twoRobes(ivory, [18, 44, 172, 20], [-44, 48, 198, 22], [-110, 52, 226, 26]),
    ],
    pad: {
      left: [dyed(ivory, ...(blackEngine.pad as Piece[]))],
      right: blackEngine.pad as Piece[],
    },
  },
  // Silent Toll: a bell, and who stands in it.
  25502: {
    paints: { trim: tones(34, 52, 50, 15), accent: tones(216, 10, 20, 10) },
    head: [
      neck,
      dyed(
        { accent: bronze },
        one(
          'accent',
          [128, 44, 42, 0, -8, 12],
          [116, 84, 80, 0, -8, 24],
          [56, 98, 94, 0, -8, 28],
          [30, 122, 116, 0, -8, 35],
          [16, 152, 144, 0, -8, 44],
        ),
      ),
      one('trim', [18, 158, 150, 0, -8, 45], [4, 158, 150, 0, -8, 45]),
      one('trim', [108, 94, 90, 0, -8, 27], [100, 94, 90, 0, -8, 27]),
      placed([0, 26, 32], larger(0.72, ...mask)),
      ball('steel', 30, [0, -8, 44]),
      one('joint', [148, 136, 30, 8, -8], [128, 136, 30, 8, -8]),
      twins(one('trim', [152, 14, 36, 50, -8], [124, 14, 36, 50, -8])),
      one('joint', [160, 40, 26, 0, -8], [148, 60, 28, 0, -8]),
    ],
    chest: [...blackEngine.chest.slice(0, 1), ...blackEngine.chest.slice(3)],
    back: [
      ...gears[ASSAULT](blackEngine).back,
      one('joint', [196, 13, 13, 84, -10], [-10, 20, 20, 60, -4]),
      // The beam runs forward, or the head would hide its bells.
      placed(
        [84, 0, -10],
        tilted(
          [0, -40, 0],
          [0, 0, 0],
          one('joint', [206, 168, 16, 72], [192, 168, 16, 72]),
          dyed(
            { accent: bronze },
            placed([48, 144, 0], larger(1.05, ...blackEngine.sign)),
            placed([122, 130, 0], larger(1.4, ...blackEngine.sign)),
          ),
        ),
      ),
    ],
  },
};
