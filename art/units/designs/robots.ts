/*
 * Describes the bodies of six units, keyed by id, as lists of solid pieces for head, chest and
 * shield. The colours come first, then helpers that build a repeated shape from numbers, then the
 * record that places those shapes on each body. A row given to `one` reads height, width, depth,
 * then the shift sideways and forward, and rows run from top to foot. A colour is either a
 * constant from here or a name such as 'accent', which a design can set for itself under `paints`.
 */
import { tones } from '../../draw/palette';
import { glowing } from '../paints';
import { ahead, around, both, group, one, type Piece, placed, tilted, twins } from '../pieces';
import type { Designs } from './Design';

const zinc = tones(208, 14, 66, 16);
/**
 * A strip is built upright round its own middle, then `turn` lays it over and `placed` carries it
 * to the body. With length 128 and width 34 it runs from 64 to -64 and narrows to 23.8 at the
 * ends. The pad sits 4 further forward, so it stands out from the strip.
 */
const skin = tones(27, 52, 70, 11);
/**
 * Also the cross on the chest of 6002. Its bars share a centre but are 12 and 13 deep, which keeps
 * one face half a unit ahead; equal depths would put both faces in one plane.
 */
const gauze = tones(38, 40, 92, 7);
/**
 * 6003 uses this both as its 'armour' and directly on its head, so a change here keeps the two
 * alike.
 */
const chrome = tones(206, 20, 74, 18);
const toast = tones(32, 62, 56, 12);
/**
 * The crust is 7 wider than the crumb on each side at the broadest row, and the crumb's face lies
 * 3 ahead of it. The slices start at 78 and 92, below the casing's top at 104, so their feet stay
 * hidden in it.
 */
const crust = tones(24, 58, 34, 10);
const leafy = tones(152, 46, 40, 13);
/**
 * Panels whose turn is not a multiple of 90 take this colour: 45 does, while 0 and 90 take
 * `leafy`.
 */
const cloth = tones(48, 48, 82, 9);
const felt = tones(262, 28, 26, 9);
const wool = tones(40, 16, 90, 8);
/**
 * The one glowing paint among the three lamps; the other two use plain tones. Lamps are 44 high
 * and 52 apart, which leaves 8 between them, and they sit at 38, just ahead of the housing's face
 * at 37.
 */
const red = glowing('#a3121c', '#ff3b3b', '#ffb0a0');
const unlit = tones(46, 30, 24, 6);
const unlitGreen = tones(150, 30, 20, 6);

/**
 * Its top at 18 reaches into the heads that use it, whose lowest rows lie between 2 and 6. A head
 * that began above 18 would show a gap.
 */
const neck = one('joint', [18, 40, 40, 0, -4, 10], [-26, 50, 46, 0, -4, 12]);

/** The thread of a bolt. */
const thread = (top: number, foot: number, width: number): Piece =>
  group(
    one('steel', [top, width - 12, width - 12, 0, 0, 18], [foot, width - 12, width - 12, 0, 0, 18]),
    ...Array.from({ length: Math.floor((top - foot) / 24) }, (_, i) => {
      // Ridges are 14 high and start every 24, the first 8 below the top. From 176 to -20 there is
      // room for floor(196 / 24) = 8, starting at 168 down to 0, and the last ends at -14.
      // Rounding down keeps the last ridge at least 2 above the foot, and a span under 24 gets
      // none. Each ridge tilts about its own height, so it stays centred on the core.
      const y = top - 8 - i * 24;
      return tilted(
        [0, 0, 4],
        [0, y, 0],
        one(
          zinc,
          [y, width - 12, width - 12, 0, 0, 18],
          [y - 7, width + 4, width + 4, 0, 0, 24],
          [y - 14, width - 12, width - 12, 0, 0, 18],
        ),
      );
    }),
  );

/** A strip of plaster that lies flat before the body, its pad in the middle. */
const plaster = (turn: number, length: number, width: number): Piece =>
  tilted(
    [0, 0, turn],
    [0, 0, 0],
    one(
      skin,
      [length / 2, width * 0.7, 8],
      [length / 2 - 8, width, 8],
      [8 - length / 2, width, 8],
      [-length / 2, width * 0.7, 8],
    ),
    one(gauze, [width * 0.4, width * 0.72, 8, 0, 4], [-width * 0.4, width * 0.72, 8, 0, 4]),
  );

/** A slice that has jumped up: crust round the crumb. */
const slice = (z: number, up: number): Piece =>
  group(
    one(crust, [up + 62, 60, 14, 0, z], [up + 50, 78, 14, 0, z], [up + 34, 70, 14, 0, z], [up, 70, 14, 0, z]),
    one(
      toast,
      [up + 54, 52, 8, 0, z + 6],
      [up + 46, 64, 8, 0, z + 6],
      [up + 32, 58, 8, 0, z + 6],
      [up + 2, 58, 8, 0, z + 6],
    ),
  );

/** An open umbrella, upright; every other panel is pale. */
const canopy = (reach: number, height: number): Piece =>
  group(
    one('steel', [height + 20, 7, 7], [-20, 7, 7]),
    ...around(8, (turn) =>
      tilted(
        [0, turn, 0],
        [0, 0, 0],
        one(
          turn % 90 ? cloth : leafy,
          [height, 8, 4, 0, 4],
          [height * 0.62, reach * 0.46, 6, 0, reach * 0.58],
          [0, reach * 0.8, 6, 0, reach],
        ),
      ),
    ),
  );

/** One lamp of a traffic light under its hood. */
const signal = (y: number, paint: Parameters<typeof one>[0]): Piece =>
  placed(
    [0, y, 38],
    ahead(one(paint, [8, 40, 40, 0, 0, 12], [0, 44, 44, 0, 0, 13])),
    tilted([12, 0, 0], [0, 0, 0], one('accent', [32, 52, 40, 0, 10, 6], [24, 52, 40, 0, 10, 6])),
  );

/** Support robots are what they are called. */
export const robotDesigns: Designs = {
  // Little Bolt: a hexagon head with a slot, on a thread.
  6001: {
    head: [
      neck,
      one(zinc, [118, 84, 84, 0, 0, 25], [108, 116, 116, 0, 0, 34], [56, 116, 116, 0, 0, 34], [48, 100, 100, 0, 0, 30]),
      one('joint', [122, 96, 16], [114, 96, 16]),
      one('accent', [50, 78, 74, 0, 0, 20], [6, 70, 66, 0, 0, 18]),
      both('glow', [40, 16, 8, 17, 36], [18, 16, 8, 17, 36]),
    ],
    chest: [thread(176, -20, 122), one('accent', [182, 150, 112, 0, 0, 32], [150, 156, 118, 0, 0, 34])],
  },
  // Sticking Plaster: first aid on two legs.
  6002: {
    paints: { accent: tones(40, 76, 58, 13) },
    head: [
      neck,
      one(gauze, [124, 70, 64, 0, 0, 20], [100, 118, 102, 0, 0, 34], [24, 122, 106, 0, 0, 36], [4, 96, 84, 0, 0, 26]),
      both('joint', [58, 30, 8, 28, 51], [20, 30, 8, 28, 53]),
      both('glow', [52, 20, 8, 28, 56], [26, 20, 8, 28, 57]),
      placed([0, 88, 56], plaster(66, 128, 34)),
    ],
    chest: [
      one(
        'accent',
        [242, 120, 116, 0, 0, 36],
        [196, 210, 184, 0, 0, 58],
        [90, 218, 192, 0, 4, 60],
        [6, 140, 140, 0, 0, 42],
      ),
      placed([0, 136, 100], one(gauze, [50, 32, 12], [-50, 32, 12]), one(gauze, [16, 100, 13], [-16, 100, 13])),
    ],
  },
  // Toaster: done on one side, and on the other.
  6003: {
    paints: { armour: chrome },
    head: [
      neck,
      slice(-18, 78),
      slice(16, 92),
      one(chrome, [104, 128, 88, 0, 0, 24], [92, 148, 100, 0, 0, 28], [16, 148, 100, 0, 0, 28], [6, 130, 90, 0, 0, 24]),
      one('accent', [30, 152, 104, 0, 0, 29], [18, 152, 104, 0, 0, 29]),
      both('glow', [76, 26, 8, 30, 50], [52, 26, 8, 30, 50]),
      one('joint', [88, 8, 12, 76, 0], [36, 8, 12, 76, 0]),
      one('accent', [64, 22, 26, 86, 0], [52, 22, 26, 86, 0]),
    ],
  },
  // Folding Umbrella: open over its head, and open before it.
  6004: {
    paints: { accent: leafy },
    head: [
      one('joint', [40, 16, 18, 0, -6, 5], [-30, 24, 26, 0, -12, 6]),
      one(cloth, [74, 58, 56, 0, 0, 17], [62, 78, 74, 0, 0, 24], [18, 78, 74, 0, 0, 24], [6, 56, 54, 0, 0, 17]),
      both('glow', [52, 16, 8, 18, 38], [28, 16, 8, 18, 38]),
      placed([0, 92, 0], canopy(112, 60)),
    ],
    shield: [placed([0, 0, -8], tilted([90, 0, 0], [0, 0, 0], canopy(168, 56)))],
  },
  // Traffic Light: it is always red.
  6005: {
    head: [
      neck,
      one('accent', [178, 70, 64, 0, 0, 10], [170, 82, 74, 0, 0, 12], [4, 82, 74, 0, 0, 12]),
      signal(142, red),
      signal(90, unlit),
      signal(38, unlitGreen),
    ],
  },
  // The Professor: a mortarboard, round glasses, and a moustache with tenure.
  6006: {
    head: [
      neck,
      one('armour', [96, 84, 78, 0, -4, 22], [14, 92, 84, 0, -4, 24], [2, 70, 66, 0, -4, 18]),
      one(felt, [112, 92, 86, 0, -4, 24], [88, 94, 88, 0, -4, 25]),
      tilted([8, 45, 0], [0, 116, 0], one(felt, [122, 124, 124, 0, 0], [112, 124, 124, 0, 0])),
      one('trim', [118, 8, 8, 66, 30], [70, 8, 8, 66, 30]),
      one('trim', [72, 16, 14, 66, 30], [50, 20, 16, 66, 30]),
      twins(
        placed(
          [22, 62, 38],
          ahead(
            one('trim', [10, 40, 40, 0, 0, 12], [0, 40, 40, 0, 0, 12]),
            one('glow', [13, 28, 28, 0, 0, 8], [6, 28, 28, 0, 0, 8]),
          ),
        ),
        tilted([0, 0, -16], [0, 36, 44], one(wool, [40, 46, 16, 26, 44], [24, 34, 14, 36, 44])),
      ),
    ],
  },
};
