/*
 * Holds what stands in each room of the guild's house, as data: a box, wall colours, a glow and
 * solids built once when the module loads. One set is for the house as a whole, the other for
 * single rooms at popup width, and some colours of the second are read from the first, so it has
 * to come later. seenFrom takes the solids of a room and bends them to the viewpoint of the whole
 * house before they are drawn.
 */
import type { Vec3 } from '../../src/engine/space/ModelData';
import { places, type RoomName } from '../../src/guild/hall/places';
import { type Tones, tones } from '../draw/palette';
import { beam, block, crew, glowLamp, steel, wood } from '../solids/furniture';
import { loft, type Paint, type Solid, turn } from '../solids/solid';

/** A room of the guild's house: each is a feature, and its light says which. */
export interface Room {
  /**
   * The first four numbers place the room in the picture; depth is apart, since the places table
   * doesn't hold it.
   */
  at: readonly [left: number, top: number, width: number, height: number, depth: number];
  wall: Tones;
  glow: string;
  /**
   * Their x counts from the middle of the room, not from its left edge, so the same things can
   * stand in a box of another place.
   */
  things?: readonly Solid[];
  /** Nobody has moved in yet. */
  isDark?: boolean;
}

const violet: Paint = { dark: '#6a3ab0', mid: '#a877e8', light: '#e4d0ff', glow: true };
const [yellow, red, blue, green] = [tones(42, 84, 52), tones(8, 62, 46), tones(206, 62, 46), tones(150, 42, 40)];
const paints = [yellow, red, blue, green];

type Crate = [x: number, z: number, up: number, kind: number];
/**
 * The kind picks from the four paints, so it has to be 0 to 3. A crate is 16 high, so an up of 16
 * sets it on top of another: the dock has a red one on a yellow one that way.
 */
const crates = (...list: Crate[]) => list.flatMap(([x, z, up, kind]) => block(paints[kind], x, up, z, 22, 16, 20));

const pillar = (x: number): Solid[] => [
  ...block(steel, x, 0, -100, 16, 76, 12, 3),
  ...block(glowLamp, x, 76, -100, 12, 10, 9, 3),
];

/** The table of the council, with whoever sits at it. */
const council = (wide: number, behind: number[], before: number[], lamps: number[], pillars: number): Solid[] => [
  ...block(wood, 0, 15, -50, wide, 5, 40, 6),
  ...[-1, 1].flatMap((side) => block(steel, side * wide * 0.4, 0, -50, 8, 15, 26)),
  ...behind.flatMap((x, i) => crew(x, -86, i, 0)),
  ...before.flatMap((x, i) => crew(x, -14, i + 2, 180)),
  ...lamps.flatMap((x) => [...block(glowLamp, x, 20, -50, 7, 6, 7), ...block(steel, x + 16, 20, -54, 9, 2, 7)]),
  ...[-pillars, pillars].flatMap(pillar),
];

const crystals: [x: number, z: number, h: number][] = [
  [-26, -44, 24],
  [6, -60, 40],
  [28, -42, 18],
  [-6, -36, 12],
];

/**
 * The glowing top ends at 20, and each crystal starts there: the one with h 40 reaches 60.
 */
const warTable: Solid[] = [
  ...loft(steel, [18, 100, 62, 0, -50, 20], [0, 70, 44, 0, -50, 14]),
  ...loft(violet, [20, 86, 52, 0, -50, 17], [18, 86, 52, 0, -50, 17]),
  ...crystals.flatMap(([x, z, h]) => loft(violet, [20 + h, 3, 3, x, z], [20, 13, 13, x, z])),
  ...crew(-66, -54, 4, 90),
  ...crew(64, -62, 0, -90),
  ...crew(-34, -8, 2, 190),
];

const giftTable: Solid[] = [
  ...block(wood, 8, 0, -48, 74, 22, 20, 3),
  ...block(glowLamp, -8, 22, -48, 10, 5, 8),
  ...block(red, 18, 22, -48, 13, 10, 12),
  ...block(green, 34, 22, -48, 11, 7, 10),
  ...crew(4, -62, 1, 0),
  ...crew(-40, -20, 3, 130),
  ...crates([44, -14, 0, 0]),
];

const labStand: Solid[] = [
  ...block(steel, 0, 0, -62, 92, 8, 40, 8),
  ...block(beam, 0, 8, -62, 76, 1.5, 30, 7),
  ...[-64, 64].flatMap((x) => [...block(steel, x, 0, -58, 12, 132, 14, 3), ...block(beam, x, 60, -50, 5, 44, 3)]),
  ...crew(-34, -14, 1, 150),
  ...crew(40, -18, 3, 200),
];

/**
 * The deck starts at 84 and is 7 thick, so posts and crew stand at 91. Posts end at 106, inside
 * the rail that begins at 105, which leaves no gap. With side -1 and 1, the crew numbers side + 2
 * and side + 1 come to 1, 0, 3 and 2, so they never go below zero and no two are alike.
 */
const catwalks = [-1, 1].flatMap((side) => [
  ...block(steel, side * 168, 84, -20, 84, 7, 34),
  ...[0, 1, 2, 3].flatMap((i) => block(steel, side * (132 + i * 24), 91, -4, 2.5, 15, 2.5)),
  ...block(yellow, side * 168, 105, -4, 84, 3, 3),
  ...crew(side * 150, -18, side + 2, 180, 91),
  ...crew(side * 176, -20, side + 1, 190, 91),
]);

const dockside: Solid[] = [
  ...crates([-128, -40, 0, 0], [-128, -42, 16, 1], [-102, -44, 0, 3], [-100, -16, 0, 2]),
  ...crew(-66, -24, 0, 60),
  ...crew(-52, -66, 3, 90),
  ...crew(-40, -30, 4, -60),
  ...block(steel, 60, 0, -50, 150, 4, 60, 8),
  ...[0, 40, 80, 120].flatMap((x) => block(glowLamp, x, 4, -24, 9, 1.5, 4)),
];

/**
 * Boards lie at 14, 40 and 66 and are 3 thick, so goods stand at 17 and 43. The lower goods are at
 * most 13 high and end at 30, well under the next board. The shift of 3 in the upper row gives
 * each pair two different colours: yellow below, green above for the first.
 */
const shelves: Solid[] = [
  ...[0, 26, 52].flatMap((up) => block(wood, 22, up + 14, -66, 84, 3, 14)),
  ...[-10, 6, 22, 38, 54].flatMap((x, i) => [
    ...block(paints[i % 4], x, 17, -66, 10, 9 + (i % 3) * 2, 9),
    ...block(paints[(i + 3) % 4], x, 43, -66, 10, 7 + (i % 2) * 4, 9),
  ]),
  ...block(steel, 20, 0, -28, 70, 15, 14, 2),
  ...crew(18, -46, 2, 0),
  ...crew(-44, -20, 0, 110),
];

const desk = [...block(wood, -6, 0, -36, 50, 15, 16), ...crew(-8, -50, 3, 0), ...crew(34, -26, 1, -100)];

const councilWalls = { dark: '#3a2a22', mid: '#6a4a38', light: '#a87c5c' };
const candle = '#ffc46a';

/**
 * Takes the box from the table of places, so a room that moves there moves here too. The cellar
 * doesn't use this and gives its numbers itself.
 */
const at = (name: RoomName, depth: number) => [...places[name].room, depth] as const;

/**
 * satisfies checks each entry against Room but keeps the exact keys, so rooms.office.wall below is
 * known to the compiler, and a wrong name fails there.
 */
export const rooms = {
  council: {
    at: at('council', 120),
    wall: councilWalls,
    glow: candle,
    things: council(216, [-88, -46, -6, 34, 76], [-70, -26, 56], [-62, 0, 62], 128),
  },
  war: {
    at: at('war', 100),
    wall: { dark: '#241c40', mid: '#41356c', light: '#7f6fb8' },
    glow: '#b58cf2',
    things: warTable,
  },
  gifts: {
    at: at('gifts', 76),
    wall: { dark: '#3c1c26', mid: '#6e3346', light: '#b0667c' },
    glow: '#ff9ab0',
    things: giftTable,
  },
  lab: {
    at: at('lab', 92),
    wall: { dark: '#12303e', mid: '#245468', light: '#5f9db4' },
    glow: '#5fe0f6',
    things: labStand,
  },
  cellar: {
    at: [506, 316, 400, 340, 150],
    wall: { dark: '#2a1410', mid: '#5c2a1c', light: '#a8502e' },
    glow: '#ff8a3a',
    things: catwalks,
  },
  dock: {
    at: at('dock', 120),
    wall: { dark: '#14302a', mid: '#2a5a4c', light: '#62a08a' },
    glow: '#7fe8b8',
    things: dockside,
  },
  shop: {
    at: at('shop', 76),
    wall: { dark: '#2e2a18', mid: '#5c542c', light: '#a3965a' },
    glow: '#ffe08a',
    things: shelves,
  },
  office: {
    at: at('office', 60),
    wall: { dark: '#182a40', mid: '#34506e', light: '#7898b8' },
    glow: '#9fc8f0',
    things: desk,
  },
  twisted: { at: at('twisted', 50), wall: steel, glow: '#34495e', isDark: true },
  bounties: { at: at('bounties', 50), wall: steel, glow: '#34495e', isDark: true },
} satisfies Record<string, Room>;

/** The same rooms from near, as wide as a popup. */
export const nearRooms = {
  council: {
    at: [0, 0, 612, 136, 120],
    wall: councilWalls,
    glow: candle,
    things: council(
      400,
      [-176, -134, -86, -46, 44, 88, 132, 178],
      [-150, -104, -20, 66, 112],
      [-140, -50, 50, 140],
      236,
    ),
  },
  office: {
    at: [0, 0, 612, 136, 120],
    wall: rooms.office.wall,
    glow: rooms.office.glow,
    things: [-190, -64, 62, 188].flatMap((x, i) => [
      ...block(wood, x, 0, -44, 74, 17, 24, 3),
      ...block(glowLamp, x - 24, 17, -44, 7, 8, 7),
      ...block(steel, x + 14, 17, -48, 20, 13, 4),
      ...crew(x - 4, -62, i + 1, 0),
      ...crew(x + 52, -18, i + 3, -110),
    ]),
  },
  gifts: {
    at: [0, 0, 612, 136, 120],
    wall: rooms.gifts.wall,
    glow: rooms.gifts.glow,
    things: [
      ...block(wood, 0, 0, -50, 330, 20, 30, 4),
      ...[-130, -92, -52, -14, 26, 66, 108, 140].flatMap((x, i) =>
        block(paints[(i * 3 + 1) % 4], x, 20, -50 + (i % 2) * 6, 20 + (i % 3) * 4, 13 + ((i * 5) % 12), 17, 1),
      ),
      ...[-150, -74, 4, 84, 156].flatMap((x, i) => crew(x, -78, i, 0)),
      ...[-220, -176, 196, 236].flatMap((x, i) => crew(x, -24, i + 2, i < 2 ? 120 : -120)),
      ...crates([-252, -70, 0, 2], [-252, -70, 16, 0], [-226, -76, 0, 3], [250, -60, 0, 1], [224, -74, 0, 0]),
    ],
  },
} satisfies Record<string, Room>;

/** Rooms are seen a little from above, and all run towards the middle of the house. */
export function seenFrom(middle: number, solids: readonly Solid[], [left, , width]: Room['at']): Solid[] {
  // x0 is how far the room's middle lies from the middle of the house. Each corner is scaled about
  // that middle by its depth after the tilt, then put back into the room's own x. With x0 = 160, a
  // corner at x 0 and z -110 gets 160 * 0.9 - 160 = -16, so what lies further back moves inwards.
  // New solids are returned, since the room's own are shared and a second bend would add up.
  const x0 = left + width / 2 - middle;
  return turn(solids, [17, 0, 0]).map((solid) => ({
    ...solid,
    corners: solid.corners.map(([x, y, z]): Vec3 => [(x + x0) * (1 + z / 1100) - x0, y, z]),
  }));
}
