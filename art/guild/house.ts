/*
 * Draws the guild's house as a rock with rooms cut into it, and also its night sky, a freighter
 * and three rooms from near. `drawRoom` is the core: it turns a room's box, colours and things
 * into a clipped picture, seen from a given x. `house` sets the rooms into the rock, but leaves
 * out the front of the cellar, which `cellarFront` draws separately so that a resident can stand
 * in between. The ids in the SVG are made from the rooms' names, so a name may occur once in a
 * picture.
 */
import { ringedPlanet, skyDefs, stars } from '../backgrounds/sky';
import { noise } from '../draw/noise';
import { mixColors } from '../draw/palette';
import { cutPath, downGradient, path, roundGradient, svg } from '../draw/svg';
import { room as wholeScreen } from '../places/hall';
import { shipShapes } from '../ships/ship';
import { beam, block, glowLamp, steel } from '../solids/furniture';
import { drawSolids, halosOf, type PlaceLight } from '../solids/render';
import { loft, type Solid, turn } from '../solids/solid';
import { terrain } from '../solids/terrain';
import { unitShapes } from '../units/portrait';
import { nearRooms, type Room, rooms, seenFrom } from './rooms';

/** The guild's house: a hollow rock, cut open, under the night sky. */

const middle = 700;

/**
 * The solids are placed about the middle of the floor's front edge, with depth running to negative
 * z. `drawRoom` moves that point to its place in the house.
 */
const shell = ({ at: [, , w, h, d], wall }: Room): Solid[] => {
  const shaded = (color: string) => mixColors(color, '#0b121b', 0.3);
  const floor = { dark: shaded(wall.dark), mid: shaded(wall.mid), light: wall.mid };
  // About one rib for 74 units of width, but at least two. A room 370 wide gets 5, the first at
  // -185 + 37 = -148; one 100 wide would round to 1 and gets 2.
  const ribs = Math.max(2, Math.round(w / 74));
  return [
    ...block(wall, 0, -8, -d - 4, w + 60, h + 60, 8),
    ...block(floor, 0, -10, -d / 2, w + 40, 10, d),
    ...[-1, 1].flatMap((side) => block(wall, side * (w / 2 + 5), -8, -d / 2, 10, h + 60, d)),
    ...Array.from({ length: ribs }, (_, i) =>
      block(steel, -w / 2 + ((i + 0.5) * w) / ribs, 0, -d + 2, 7, h + 40, 5),
    ).flat(),
    ...block(steel, 0, 14, -d + 2, w, 4, 4),
  ];
};

const machine = (unit: string, x: number, up: number, scale: number, light: PlaceLight) =>
  `<g transform="translate(${x} ${-up}) scale(${scale})">${unitShapes(unit, light, 1.2)}</g>`;

/**
 * A `side` of -1 mirrors the ship, as it turns the horizontal scale negative and leaves the
 * vertical one alone.
 */
const ship = (kind: number, x: number, y: number, scale: number, side = 1) =>
  `<g transform="translate(${x} ${y}) scale(${scale * side} ${scale})">${shipShapes(String(kind), [16, -30, 0], 4)}</g>`;

/** Links in turn from the front and from the side, with the fire on one edge. */
export const chain = (x: number, from: number, to: number, size = 1) =>
  Array.from({ length: Math.floor((to - from) / (15 * size)) }, (_, i) => {
    // Links follow at 15 times `size`, and a rest too short for another step is dropped: from -330
    // to -214 at size 0.6 the step is 9, and 116 / 9 gives 12 links.
    const y = from + i * 15 * size;
    const link = (dx: number, color: string, width: number) =>
      i % 2
        ? `<path d="M${x + dx} ${y - 3 * size}v${18 * size}" stroke="${color}" stroke-width="${width + 1.5 * size}" stroke-linecap="round"/>`
        : `<rect x="${x + dx - 5 * size}" y="${y}" width="${10 * size}" height="${17 * size}" rx="${5 * size}" fill="none" stroke="${color}" stroke-width="${width}"/>`;
    // Every link is drawn twice, broad and dark first, then thin and bright with a small shift to
    // the right, which makes the lit edge.
    return link(0, '#140b0b', 4 * size) + link(size, '#e89a4c', 1.1 * size);
  }).join('');

const hologram =
  path('M-66 -150H66V-96H-66Z', '#1a1236', 'stroke="#b58cf2" stroke-width="1.5"') +
  path('M-58 -112l18 -14 20 8 22 -20 24 16 28 -12', 'none', 'stroke="#d9c2ff" stroke-width="2"') +
  path('M-40 -126l5 -6 5 6 -5 6ZM2 -138l5 -6 5 6 -5 6Z', '#ffb52e');

/**
 * Built once, when the module loads, so `chain` has to be declared above it. Its coordinates count
 * from the middle of the room's floor, with negative y upwards.
 */
const heat =
  roundGradient('heat', [
    [0, '#fff0b8'],
    [0.3, '#ffc050', 0.9],
    [1, '#ff7a24', 0],
  ]) +
  '<ellipse cx="0" cy="-196" rx="216" ry="170" fill="url(#heat)"/>' +
  chain(-132, -330, -214, 0.6) +
  chain(140, -330, -238, 0.6);

const lava =
  downGradient('lava', [0, '#ffe09a'], [0.1, '#ff9c34'], [0.7, '#a8300c']) +
  path('M-210 -118L-150 -124L-84 -116L-30 -123L40 -115L96 -124L160 -117L210 -123V10H-210Z', 'url(#lava)') +
  path('M-150 -104l34 -6 26 8 -34 7ZM-34 -106l44 -5 18 8 -44 6ZM104 -102l34 -6 24 8 -32 7Z', '#5c1a0c');

/** What stands behind the furniture of a room, and before it. */
const behind: Partial<Record<string, string>> = { war: hologram, cellar: heat };

interface Layers {
  /** Its walls and the things in it, or only what stands before whoever lives there. */
  back?: boolean;
  front?: boolean;
  /**
   * The x from which the room is seen; without it, the middle of the whole house.
   */
  from?: number;
}

/**
 * With both layers on, it draws the complete room. With `front` off, furniture and frame are
 * missing; with `back` off, walls, light and what stands behind the furniture. The two halves
 * share clip path and floor, so they line up when one is laid over the other.
 */
function drawRoom(name: string, room: Room, { back = true, front = true, from = middle }: Layers = {}): string {
  const [left, top, w, h] = room.at;
  const { glow, things = [], isDark } = room;
  // Things and shell are both put through `seenFrom` with the same `from`; with different values
  // the furniture would not match the walls.
  const placed = seenFrom(from, things, room.at);
  const floor = `translate(${left + w / 2} ${top + h - 4})`;
  const hole = cutPath(left, top, w, h, 18);
  // In a dark room the glow has no opacity, but the shadow towards the edge stays. The name in the
  // id keeps one room from taking another's light.
  const light = roundGradient(
    `${name}Light`,
    [
      [0, glow, isDark ? 0 : 0.62],
      [0.55, glow, isDark ? 0 : 0.2],
      [1, '#05090e', 0.6],
    ],
    'cx=".5" cy=".42" r=".64"',
  );
  const walls = back
    ? `<g transform="${floor}">${drawSolids(seenFrom(from, shell(room), room.at))}</g>${light}${path(hole, `url(#${name}Light)`)}`
    : '';
  const unit = name === 'lab' ? machine('21401', -4, 24, 0.19, { rim: '#a8f4ff', floor: '#35d3f2' }) : '';
  // The order is the depth: what glows at the back, then the lava, then the furniture, and the
  // ship in front.
  const inside = [
    back ? (behind[name] ?? '') + unit : '',
    front && name === 'cellar' ? lava : '',
    front
      ? `<defs>${halosOf(placed)}</defs>${drawSolids(placed, { place: { rim: glow, floor: glow }, grain: 0.5 })}`
      : '',
    front && name === 'dock' ? ship(4, 62, -48, 0.17) : '',
  ];
  const rim = mixColors(glow, '#2a3c4e', isDark ? 0.6 : 0.35);
  // The frame stays outside the clipped group. A stroke lies half on either side of its path, so
  // the clip would cut off the outer 5 of its 10 units.
  const frame = front
    ? path(hole, 'none', 'stroke="#080d14" stroke-width="10"') + path(hole, 'none', `stroke="${rim}" stroke-width="3"`)
    : '';
  return (
    `<clipPath id="${name}"><path d="${hole}"/></clipPath><g clip-path="url(#${name})">${walls}` +
    `<g transform="${floor}">${inside.join('')}</g>${isDark ? path(hole, '#070c13', 'opacity=".72"') : ''}</g>${frame}`
  );
}

const coast =
  'M262 392L272 286L318 170L404 128L470 84L600 60L760 54L900 66L1030 60L1130 88L1216 140L1286 214L1324 300L1332 420L1306 540L1280 640H318L284 540Z';

/** What is near a room catches its light; the rest of the cut is dark, and the sun touches the crust. */
function rock(): string {
  const hills = noise(23);
  // Dark rooms are left out, so the rock around them stays unlit.
  const lit = Object.values<Room>(rooms).filter(({ isDark }) => !isDark);
  return terrain({
    columns: 31,
    rows: 17,
    seed: 9,
    relief: 0.55,
    height: (u, v) => hills(u * 7, v * 4),
    color: (h, u, v) => {
      // Has to agree with `place` below, since the rooms' boxes are compared in these units.
      const [x, y] = [230 + u * 1130, 40 + v * 620];
      let color = mixColors('#131c28', '#25333f', Math.min(1, Math.max(0, h * 1.7 - 0.35)));
      for (const { at, glow } of lit) {
        const [left, top, w, high] = at;
        // The distance to the room's box, 0 inside it: on either axis one of the differences is
        // positive when the point is outside, and otherwise the 0 wins.
        const far = Math.hypot(Math.max(left - x, 0, x - left - w), Math.max(top - y, 0, y - top - high));
        // The glow ends 130 * 0.16 = 20.8 units from the room. At a distance of 10 its share is
        // 0.16 - 0.077 = 0.083. Several rooms can tint the same spot, one after the other.
        color = mixColors(color, glow, Math.max(0, 0.16 - far / 130));
      }
      const crust = Math.hypot((x - 780) / 520, (y - 400) / 350);
      // The light on the crust begins at 0.92 of the ellipse around (780, 400) and is capped at
      // 0.55. At (1300, 400) `crust` is 1, which gives 0.08 * 2.6 = 0.21 of the warm colour; left
      // of x 760 it is the cool one.
      return mixColors(color, x > 760 ? '#d8b48c' : '#6fa6bf', Math.min(0.55, Math.max(0, (crust - 0.92) * 2.6)));
    },
    place: (u, v) => [230 + u * 1130, 40 + v * 620],
  });
}

/** On the crust: it listens, and it is lit at night. */
const mast = () => {
  // The dish begins at 56, which is the top of the post, 12 + 44, so the two heights belong
  // together.
  const dish = [...loft(steel, [70, 50, 50, 0, 0, 15], [56, 18, 18, 0, 0, 5]), ...loft(beam, [88, 4, 4], [70, 3, 3])];
  return drawSolids(
    turn(
      [
        ...block(steel, 0, 0, 0, 46, 12, 40, 10),
        ...block(steel, 0, 12, 0, 9, 44, 9, 2),
        ...turn(dish, [30, 0, 28], [0, 56, 0]),
        ...block(steel, -30, 0, -10, 5, 84, 5),
        ...block(glowLamp, -30, 84, -10, 6, 6, 6),
      ],
      [14, -20, 0],
    ),
  );
};

const view = [230, 40, 1130, 600] as const;

const house = () => {
  // The cellar is taken out because it is drawn differently, last and without its front layer.
  const { cellar, ...others } = rooms;
  return svg(
    { width: view[2], height: view[3], view: [...view] },
    `<clipPath id="rock"><path d="${coast}"/></clipPath><g transform="translate(360 154) scale(.46)">${mast()}</g>` +
      `<g clip-path="url(#rock)">${rock()}</g>` +
      Object.entries<Room>(others)
        .map(([name, room]) => drawRoom(name, room))
        .join('') +
      drawRoom('cellar', cellar, { front: false }),
  );
};

/**
 * `cellarFront` starts its view 10 units left of and above this corner. That leaves room for the
 * frame, which reaches 5 beyond the room, and whoever lays it over the house has to allow for it.
 */
const [cellarLeft, cellarTop, cellarWidth] = rooms.cellar.at;

/** The pool, the catwalks and two more chains: all that stands before whoever lives down there. */
const cellarFront = () =>
  svg(
    { width: cellarWidth + 20, height: 334, view: [cellarLeft - 10, cellarTop - 10, cellarWidth + 20, 334] },
    drawRoom('cellar', rooms.cellar, { back: false }) +
      `<g transform="translate(${cellarLeft + cellarWidth / 2} ${cellarTop + 336})">${chain(-74, -330, -160, 0.6)}${chain(98, -330, -176, 0.6)}</g>`,
  );

const night = () =>
  wholeScreen(
    `<defs>${skyDefs}<clipPath id="disc"><circle r="230"/></clipPath></defs>${path('M-230 -130H1510V850H-230Z', 'url(#sky)')}${stars(300, [-230, -130, 1740, 900], 5)}${ringedPlanet(60, 500, 230)}`,
  );

const freighter = () => svg({ width: 120, height: 70, view: [-60, -40, 120, 70] }, ship(2, 0, 0, 0.1));

/** A room from near: the upper part of the popup that it opens. */
const near = (name: keyof typeof nearRooms) =>
  svg({ width: 1158, height: 226, view: [16, 12, 580, 113] }, drawRoom(name, nearRooms[name], { from: 306 }));

export const housePieces: Record<string, () => string> = {
  night,
  house,
  cellarFront,
  freighter,
  // The near rooms are seen from x 306, the middle of their view, 16 + 580 / 2, and not from the
  // 700 of the whole house. Their names have to be keys of `nearRooms`.
  nearCouncil: () => near('council'),
  nearOffice: () => near('office'),
  nearGifts: () => near('gifts'),
};
