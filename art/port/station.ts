/*
 * Models the parts of a space port as lists of solids: decks with their buildings, a crane's
 * trolley, a tower and the covered ways that join the decks. Each builder works around its own
 * origin with the floor at height 0 and knows nothing of the view. portSolids, at the end, applies
 * the view, a spin and then a tilt, and rebuilds the solids at each call. Its keys have to match
 * the names in views, since portPieces.ts looks them up by those.
 */
import type { Vec3 } from '../../src/engine/space/ModelData';
import { lookDown, type Spot, spots } from '../../src/port/hub/station';
import { armour, joints, type Tones, tones } from '../draw/palette';
import { randomRow } from '../draw/random';
import { shipKind, shipSolids } from '../ships/ship';
import { beam, block, disc, fire, platform, steel } from '../solids/furniture';
import { grow, loft, move, type Solid, turn } from '../solids/solid';

/** The space port's decks, each built around the middle of its floor. */

const glass: Tones = { dark: '#1f6c8c', mid: '#3fb3d4', light: '#c4f6ff' };
const lamp: Tones = { dark: '#f0b048', mid: '#ffd27a', light: '#fff0c8' };
const [blue, amber, red, green] = [tones(206, 62, 46), tones(42, 84, 52), tones(8, 62, 46), tones(150, 42, 40)];

/**
 * The large dome is one loft through four rings, from a narrow top at 96 to 138 wide at 17, which
 * gives it a rounded outline. It begins just above its base ring, whose top is 16. The dish is
 * tilted around the origin first and then moved onto its mast.
 */
const research = (): Solid[] => [
  ...platform(128, tones(190, 66, 50)),
  ...loft(armour, [16, 150, 150, -12, -6, 44], [0, 160, 160, -12, -6, 47]),
  ...loft(
    glass,
    [96, 34, 34, -12, -6, 10],
    [84, 84, 84, -12, -6, 24],
    [56, 124, 124, -12, -6, 36],
    [17, 138, 138, -12, -6, 40],
  ),
  ...loft(glass, [52, 16, 16, 78, 40, 5], [40, 40, 40, 78, 40, 12], [10, 50, 50, 78, 40, 15]),
  ...loft(armour, [10, 58, 58, 78, 40, 17], [0, 60, 60, 78, 40, 17]),
  ...move(
    turn(
      [...loft(armour, [6, 54, 54, 0, 0, 16], [-8, 24, 24, 0, 0, 7]), ...loft(beam, [26, 5, 5], [7, 3, 3])],
      [38, 0, -24],
    ),
    [72, 62, -58],
  ),
  ...block(steel, 72, 0, -58, 12, 50, 12, 3),
  ...block(lamp, -70, 3, 62, 40, 6, 4),
];

/**
 * Turned and scaled around the origin, then placed. With the move last, place is in the deck's own
 * units and isn't shrunk by size.
 */
const ship = (name: string, size: number, turned: Vec3, place: Vec3) =>
  move(grow(turn(shipSolids(shipKind(name)), turned), [size, size, size]), place);

/**
 * The two rows of five lamps lie at z -56 and -4, inside the landing strip, which is 66 deep
 * around -30. The ship hangs above the round pad at the front.
 */
const dispatch = (): Solid[] => [
  ...platform(140, tones(206, 66, 52)),
  ...loft(armour, [64, 70, 76, -66, -30, 14], [46, 104, 100, -66, -30, 18], [0, 112, 104, -66, -30, 18]),
  ...block(beam, -10, 4, -30, 3, 34, 70),
  ...loft(tones(206, 62, 44), [74, 40, 84, -66, -30, 8], [62, 78, 92, -66, -30, 10]),
  ...block(steel, 62, 0, -30, 150, 3, 66, 4),
  ...[0, 1, 2, 3, 4].flatMap((i) => [-26, 26].flatMap((z) => block(lamp, 8 + i * 28, 3, -30 + z, 9, 2, 4))),
  ...ship('ship_1', 0.1, [0, 60, 0], [8, 22, 74]),
  ...loft(steel, [4, 96, 70, 8, 74, 20], [0, 100, 74, 8, 74, 21]),
  ...block(steel, -96, 0, 50, 10, 74, 10, 3),
  ...block(fire, -96, 76, 50, 8, 6, 8),
];

const trade = (): Solid[] => {
  const random = randomRow(12);
  const paints = [amber, red, tones(206, 60, 46), green, armour];
  const crates = Array.from({ length: 14 }, (_, i) => {
    // Five columns, 33 apart, and rows that go back by 34. Crate stack 7 is column 2 of row 1: x
    // -12, z 32. Fourteen stacks leave the last place of the third row empty.
    const [x, z] = [-78 + (i % 5) * 33, 66 - Math.floor(i / 5) * 34];
    const high = 1 + Math.floor(random() * 3);
    // A pile is one to three high. Boxes are 15.5 high but set 17 apart, so a thin dark gap parts
    // them.
    return Array.from({ length: high }, (_, k) =>
      block(paints[Math.floor(random() * 5)], x, k * 17, z, 30, 15.5, 26),
    ).flat();
  }).flat();
  const crane = tones(42, 88, 52);
  // Legs are 104 high because the crane's beams start at 104. The long beam lies at z 8, midway
  // between the legs at -34 and 50; the trolley is built at the same z and tops out at 103, right
  // below it, so the two must be moved together.
  const leg = (x: number, z: number) => block(crane, x, 0, z, 9, 104, 9);
  return [
    ...platform(140, amber),
    ...crates,
    ...[-104, 104].flatMap((x) => [...leg(x, -34), ...leg(x, 50)]),
    ...block(crane, 0, 104, 8, 232, 11, 14),
    ...[-104, 104].flatMap((x) => block(crane, x, 104, 8, 12, 11, 98)),
    ...loft(armour, [58, 60, 52, 58, -78, 10], [0, 82, 64, 58, -78, 12]),
    ...block(lamp, 58, 30, -45, 48, 7, 3),
  ];
};

/** What runs along the beam of the crane. */
const trolley = (): Solid[] => [
  ...block(steel, 0, 92, 8, 26, 11, 24),
  ...block(joints, 0, 66, 8, 3, 26, 3),
  ...block(red, 0, 50, 8, 30, 15, 26),
];

/**
 * Each roof tooth has its narrow ridge shifted to the left of its base, which makes one side steep
 * and the other a long slope. The second chimney is 22 lower than the first, and its band and fire
 * subtract the same i * 22 to stay in place.
 */
const workshop = (): Solid[] => [
  ...platform(128, tones(18, 76, 50)),
  ...block(armour, -14, 0, -20, 150, 50, 92, 6),
  // saw-tooth roof
  ...[-66, -16, 34].flatMap((x) => loft(tones(18, 62, 44), [76, 6, 92, x - 20, -20], [50, 48, 92, x + 2, -20])),
  ...block(fire, -34, 4, 27, 46, 30, 3),
  ...block(lamp, 36, 24, 27, 34, 8, 3),
  ...[-50, -14].flatMap((z, i) => [
    ...loft(steel, [136 - i * 22, 18, 18, 84, z, 5], [0, 30, 30, 84, z, 9]),
    ...loft(red, [120 - i * 22, 21, 21, 84, z, 6], [108 - i * 22, 22, 22, 84, z, 6]),
    ...loft(fire, [139 - i * 22, 14, 14, 84, z, 4], [136 - i * 22, 14, 14, 84, z, 4]),
  ]),
  ...block(joints, -34, 0, 66, 30, 7, 60),
  ...block(amber, -34, 7, 52, 18, 14, 18, 3),
  ...block(amber, -34, 7, 82, 18, 14, 18, 3),
  ...loft(steel, [42, 30, 30, 40, 70, 9], [0, 40, 40, 40, 70, 12]),
  ...loft(fire, [45, 20, 20, 40, 70, 6], [42, 24, 24, 40, 70, 7]),
];

/** The deck in the middle. Its tower stands apart: the ring passes behind it and before it. */
const core = (): Solid[] => [
  ...platform(120, tones(206, 66, 52)),
  ...loft(armour, [60, 110, 110, 0, 0, 32], [0, 150, 150, 0, 0, 44]),
];

/**
 * Starts at 58, 2 below the top of the core's building at 60, so no gap opens where the two
 * pictures meet. Both are built around the same middle.
 */
const tower = (): Solid[] => [
  ...loft(steel, [150, 70, 70, 0, 0, 20], [58, 84, 84, 0, 0, 24]),
  ...loft(armour, [214, 78, 78, 0, 0, 23], [176, 104, 104, 0, 0, 30], [150, 90, 90, 0, 0, 26]),
  ...disc(lamp, 182, 51, 8),
  ...loft(blue, [228, 50, 50, 0, 0, 15], [214, 88, 88, 0, 0, 26]),
  ...loft(steel, [292, 4, 4], [228, 14, 14]),
  ...loft(beam, [300, 8, 8], [292, 8, 8]),
];

/** A covered way between two decks, from one place on the floor to another. */
function way([x, z]: Spot, [toX, toZ]: Spot): Solid[] {
  const [dx, dz] = [toX - x, toZ - z];
  const long = Math.hypot(dx, dz);
  // Laid along x from 0 to its full length, all below the floor: the ribs reach from -32 up to 0.
  // Ribs stand 46 apart from 24 on, so a way of 200 gets four, at 24, 70, 116 and 162.
  const tube = [
    ...block(steel, long / 2, -30, 0, long, 16, 34, 5),
    ...block(glass, long / 2, -14, 0, long, 10, 20, 4),
    ...Array.from({ length: Math.floor(long / 46) }, (_, i) => block(armour, 24 + i * 46, -32, 0, 8, 32, 40, 6)).flat(),
  ];
  // A positive turn about y carries +x towards -z, hence the minus before dz, and turn takes
  // degrees. A way towards +z gets -90. Turning comes before the move so that the start stays on
  // its spot.
  return move(turn(tube, [0, (Math.atan2(-dz, dx) * 180) / Math.PI, 0]), [x, 0, z]);
}

/** Each deck shows a corner. */
const spin: Vec3 = [0, 24, 0];
const seen = (solids: Solid[]) => turn(solids, [lookDown, 0, 0]);
/**
 * Takes the core out of the spots, so that ways run from it to the others and none runs from the
 * core to itself.
 */
const { core: middle, ...around } = spots;

export const portSolids = {
  research: () => seen(turn(research(), spin)),
  dispatch: () => seen(turn(dispatch(), spin)),
  trade: () => seen(turn(trade(), spin)),
  trolley: () => seen(turn(trolley(), spin)),
  workshop: () => seen(turn(workshop(), spin)),
  core: () => seen(turn(core(), spin)),
  tower: () => seen(turn(tower(), spin)),
  // The ways skip the spin: their ends are already spots on the common floor, and a spin about the
  // origin would carry them away from the decks, which each turn about their own middle.
  ways: () => seen(Object.values(around).flatMap((spot) => way(middle, spot))),
};
