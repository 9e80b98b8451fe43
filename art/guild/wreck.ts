/*
 * Builds a broken carrier once as a set of solids and shows it in two ways: from above with camps
 * and shadows as a map, and from the side as a dark outline for another picture. The pieces of the
 * ship have fixed places along one slanting line, while camps and shadows follow the table of
 * holds. The desert is a separate picture, so the map of the wreck can be laid over it.
 */
import { guildWarHold } from '../../content/tables/guild';
import { groundOnScreen } from '../../src/guild/war/map/grounds';
import { noise } from '../draw/noise';
import { mixColors, type Tones, tones } from '../draw/palette';
import { randomRow } from '../draw/random';
import { path, short, svg } from '../draw/svg';
import { haze, motes, room } from '../places/hall';
import { block, glowLamp } from '../solids/furniture';
import { drawSolids, halosOf } from '../solids/render';
import { loft, move, type Paint, type Solid, turn } from '../solids/solid';
import { terrain } from '../solids/terrain';

/** A carrier that came down in a desert long ago: what four guilds fight for are its pieces, and the camps around it. */
const scale = 0.86;
/**
 * groundOnScreen isn't given this tilt or the scale above, yet shadows are placed by it and solids
 * by these two. They have to agree, or the shadows slip away from what casts them.
 */
const tilt = 38;

const hullPaint: Tones = { dark: '#4a3a3a', mid: '#8f8078', light: '#d8c8b4' };
const pale: Tones = { dark: '#6a5a5e', mid: '#bfb0a4', light: '#fff0d8' };
const inside: Tones = { dark: '#2a1f24', mid: '#5a4640', light: '#9a7c62' };
const band: Tones = { dark: '#6a2a24', mid: '#b8523a', light: '#ec8a5e' };
const wall: Tones = { dark: '#6a4a34', mid: '#b08658', light: '#ecc890' };

const lean = 24;
/** On the line in which the pieces lie. */
const along = (t: number): [number, number] => {
  // t is the distance from the middle of the map: 236 gives about x 216 and z -96. The minus has
  // to fit the turn by the same angle in ship, so that each piece points along the line it lies
  // on.
  const a = (lean * Math.PI) / 180;
  return [t * Math.cos(a), -t * Math.sin(a)];
};

/** Lies along x: height and depth at its two ends. */
const hull = (long: number, a: [number, number], b: [number, number], paint: Paint = hullPaint) =>
  turn(
    loft(
      paint,
      [long / 2, a[0], a[1], a[0] * 0.22, 0, a[0] * 0.34],
      [-long / 2, b[0], b[1], b[0] * 0.22, 0, b[0] * 0.34],
    ),
    [0, 0, 90],
  );

/** What a hull carries: plates that lift, a painted band, windows that still burn. */
const skin = (seed: number, long: number, high: number, deep: number): Solid[] => {
  const random = randomRow(seed);
  // Half the height plus the 0.22 by which hull shifts its rings: the top of the hull. For a
  // height of 82 that is about 59, and plates begin 3 lower so that they are rooted in it.
  const top = high * 0.72;
  return [
    ...block(band, long * 0.3, top - 2, 0, 18, 4, deep * 0.62),
    ...Array.from({ length: 7 }, () =>
      block(
        random() < 0.45 ? inside : hullPaint,
        (random() - 0.5) * long * 0.8,
        top - 3,
        (random() - 0.5) * deep * 0.5,
        16 + random() * 22,
        4 + random() * 6,
        12 + random() * 20,
        2,
      ),
    ).flat(),
    ...Array.from({ length: Math.floor(long / 17) }, (_, i) =>
      random() < 0.6 ? block(glowLamp, -long / 2 + 14 + i * 17, high * 0.16, deep / 2 - 1, 8, 6, 4) : [],
    ).flat(),
  ];
};

/**
 * Pairs of ribs that lean together at the top, each pair 9 percent lower than the one before. With
 * a count of 3, a step of 24 and h 66, starting at 104, they stand at 104, 128 and 152 and are 66,
 * 60 and 54 high. More than 11 pairs would bring the height below zero.
 */
const ribs = (from: number, count: number, step: number, w: number, h: number) =>
  Array.from({ length: count }, (_, i) => {
    const s = 1 - i * 0.09;
    return [-1, 1].flatMap((side) =>
      loft(
        inside,
        [h * s, 9, 8, from + i * step, side * w * 0.16],
        [h * 0.8 * s, 10, 10, from + i * step, side * w * 0.38],
        [0, 10, 11, from + i * step, side * w * 0.46],
      ),
    );
  }).flat();

const ship = (): Solid[] => {
  // The turn comes before the move, so each piece turns about its own middle and not about the
  // middle of the map.
  const at = (t: number, solids: Solid[]) => move(turn(solids, [0, lean, 0]), [along(t)[0], 0, along(t)[1]]);
  return [
    // engines
    ...at(-404, [
      ...hull(120, [86, 150], [104, 176]),
      ...skin(3, 110, 92, 158),
      ...[-1, 0, 1].flatMap((i) => move(hull(46, [58, 44], [44, 34], inside), [-82, 12, i * 54])),
      ...turn(block(hullPaint, 0, 48, 0, 70, 64, 10), [0, 0, 12]),
    ]),
    // hangar deck: open at one side
    ...at(-188, [
      ...hull(170, [74, 150], [84, 156]),
      ...skin(5, 160, 78, 100),
      ...block(inside, 0, 4, 74, 110, 40, 16, 4),
      ...block(glowLamp, -20, 10, 83, 26, 16, 2),
      ...block(glowLamp, 26, 10, 83, 26, 16, 2),
      ...ribs(104, 3, 24, 150, 66),
    ]),
    // the bridge still stands
    ...at(44, [
      ...hull(180, [88, 170], [80, 160]),
      ...skin(8, 170, 82, 166),
      ...loft(pale, [112, 84, 84, 0, 0, 20], [50, 120, 118, 0, 0, 28]),
      ...loft(pale, [196, 44, 46, 4, 0, 11], [112, 62, 62, 0, 0, 16]),
      ...[74, 92, 132, 150, 168].flatMap((y, i) =>
        block(glowLamp, 2, y, i < 2 ? 50 : 27 - i, i < 2 ? 60 : 34, 8, 8, 1),
      ),
      ...loft(pale, [236, 74, 46, 4, 0, 14], [196, 106, 58, 4, 0, 18]),
      ...block(glowLamp, 4, 206, 27, 78, 12, 6, 2),
      ...loft(inside, [322, 3, 3, 24, 0], [236, 9, 9, 24, 0]),
      ...turn(block(pale, -22, 236, 0, 44, 26, 6), [0, 0, 34], [-22, 236, 0]),
    ]),
    ...at(236, [
      ...hull(120, [60, 120], [74, 146]),
      ...skin(12, 110, 66, 130),
      ...ribs(-98, 3, 18, 146, 66),
      ...turn(block(hullPaint, 0, 40, 0, 60, 16, 60, 10), [0, 0, -6]),
    ]),
    ...at(420, [
      ...turn([...hull(90, [64, 116], [58, 108]), ...move(hull(80, [20, 24], [58, 108]), [85, 0, 0])], [0, -14, 10]),
      ...ribs(-84, 2, 18, 110, 56),
    ]),
  ];
};

/** Of whoever came late. */
const camp = (seed: number): Solid[] => {
  // The dark floor ends at 16.5, half a unit above the wall's 16, so the two faces don't lie in
  // one plane. The crates start at 14, sunk into that floor.
  const random = randomRow(seed);
  return [
    ...loft(wall, [16, 72, 64, 0, 0, 20], [0, 80, 72, 0, 0, 22]),
    ...loft(inside, [16.5, 56, 48, 0, 0, 15], [15, 56, 48, 0, 0, 15]),
    ...loft(wall, [52, 20, 20, -10, -8, 5], [10, 26, 26, -10, -8, 7]),
    ...block(glowLamp, -10, 36, 3, 9, 8, 3),
    ...Array.from({ length: 4 }, (_, i) =>
      block(i % 2 ? hullPaint : wall, -16 + i * 13, 14, 12 + random() * 8, 11, 8 + random() * 9, 11),
    ).flat(),
    ...move(loft(tones(16, 50, 46), [30, 4, 4], [16, 22, 20, 0, 0, 5]), [16, 0, -8]),
  ];
};

function desert(): string {
  const hills = noise(31);
  return terrain({
    columns: 43,
    rows: 31,
    seed: 5,
    relief: 0.3,
    height: (u, v) => 0.2 + hills(u * 5 + v * 2, v * 7) * 1.3,
    // Higher ground is paler, up to full sand from a height of about 1.18. Then dusk is laid over
    // it towards the lower right: none at the upper left corner, 0.55 + 0.35 - 0.3 = 0.6 at the
    // opposite one.
    color: (h, u, v) =>
      mixColors(
        mixColors('#6f3a34', '#d89a62', Math.min(1, h * 0.85)),
        '#2a1830',
        Math.min(0.75, Math.max(0, v * 0.55 + u * 0.35 - 0.3)),
      ),
    place: (u, v, h) => [-260 + u * 1800, -130 + v * 1040 - h * 30],
  });
}

/** The land on which the guilds' colours lie. */
const land = () => room(desert() + haze(60, 60, 760, '#ffd08a', 0.5) + motes(50, '#ffe2b0', 5));

/** Long evening shadows, towards the lower right. */
const shadows = () =>
  guildWarHold
    .map(({ size, ...place }) => {
      const { x, y } = groundOnScreen(place);
      // Half the width, the reach to the right and the slant, in units of the picture, since
      // shadows are drawn outside the scaled group. A small hold at 0, 0 has its shadow's far
      // corner at 90, 9.8.
      const [w, long, deep] = { small: [34, 90, 14], large: [80, 170, 44], capital: [70, 300, 50] }[size];
      return path(
        `M${short(x - w)} ${short(-y)}L${short(x + w * 0.6)} ${short(-y - deep)}L${short(x + long)} ${short(-y + deep * 0.7)}L${short(x + long * 0.7)} ${short(-y + deep * 1.7)}Z`,
        '#3a1a2c',
        'opacity=".4"',
      );
    })
    .join('');

/** 1280 by 720 around the middle of the map. */
function wreck(): string {
  // Only small holds get solids from the table. A larger one that moves there takes its shadow
  // along but not the hull. The seed is the position among the small ones, so a new order changes
  // how camps look.
  const camps = guildWarHold.filter(({ size }) => size === 'small').map(({ x, z }, i) => move(camp(i + 3), [x, 0, z]));
  // The light of places leaves what stands low in the dark: here everything stands high.
  const lift = 260;
  // The transform below works from right to left: it takes the lift off, then scales, then moves
  // to the middle. The lift has to go before the scale, as it was added in unscaled units.
  const solids = move(turn([...ship(), ...camps.flat()], [tilt, 0, 0]), [0, lift, 0]);
  const middle = groundOnScreen({ x: 0, z: 0 });
  const light = { rim: '#ffd8a0', floor: '#7a3a3a' };
  return svg(
    { width: 1280, height: 720, view: [-640, -360, 1280, 720] },
    `${shadows()}${halosOf(solids)}<g transform="translate(${middle.x} ${-middle.y}) scale(${scale}) translate(0 ${lift})">${drawSolids(solids, { place: light })}</g>`,
  );
}

/** The same wreck from a lander's ramp: black against the evening, its windows lit. */
export function profile(color: string): string {
  // Turning by -28 undoes the 24 of the ship and goes 4 further, so the wreck is seen almost from
  // its side. Glowing solids keep their paint; the rest get three tones made from the one colour.
  const seen = turn(turn(ship(), [0, -lean - 4, 0]), [5, 0, 0]).map((solid) =>
    solid.paint.glow
      ? solid
      : {
          ...solid,
          paint: { dark: color, mid: mixColors(color, '#a8584a', 0.25), light: mixColors(color, '#ffb070', 0.4) },
        },
  );
  // Bare shapes without an svg around them, so the caller has to place and scale them in a picture
  // of its own.
  return drawSolids(seen);
}

export const wreckPieces: Record<string, () => string> = { desert: land, wreck };
