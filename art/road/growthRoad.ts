/*
 * Draws the pieces of the growth road: landings with their scenes, the stairs between them in a
 * dull and a lit form, the pin and the night sky. A landing is a platform with solids that are
 * turned and drawn together, and flat pictures of units laid on top. Where stairs run comes from
 * the shared landings, whose order must be that of the scenes here. Nothing is drawn until a
 * function from roadPieces is called.
 */
import { landings, landingView, stairsAt, stairsView } from '../../src/activity/growthRoad/landings';
import { skyDefs, stars } from '../backgrounds/sky';
import { armour, colors, tones } from '../draw/palette';
import { path, roundGradient, short, svg } from '../draw/svg';
import { shipShapes } from '../ships/ship';
import { block, crew, glowLamp, platform, steel, wood } from '../solids/furniture';
import { drawSolids, halosOf, type PlaceLight } from '../solids/render';
import { loft, type Solid, turn } from '../solids/solid';
import { unitShapes } from '../units/portrait';

const light: PlaceLight = { rim: '#ffd9a0', floor: '#2b4f6a' };
const [blue, amber, red, green] = [tones(206, 62, 46), tones(42, 84, 52), tones(8, 62, 46), tones(150, 42, 40)];
const gold = { dark: '#a8701c', mid: '#ffb52e', light: '#ffe9b0' };

interface Landing {
  edge: typeof blue;
  /**
   * They stand on the platform with their foot at 0 and are turned along with it.
   */
  things: Solid[];
  /** Machines on it: unit, place from the middle of the floor, size. */
  machines?: [unit: string, x: number, y: number, scale: number][];
}

const places: Landing[] = [
  // the hangar
  {
    edge: blue,
    things: [
      ...loft(armour, [74, 70, 70, -14, -24, 14], [52, 120, 96, -14, -24, 20], [0, 128, 100, -14, -24, 20]),
      ...block(glowLamp, -14, 4, 28, 60, 40, 3),
      ...block(steel, 62, 0, 30, 34, 18, 26),
      ...crew(34, 50, 0, 20),
    ],
  },
  // a team
  {
    edge: green,
    things: block(steel, 0, 0, 20, 130, 6, 44, 8),
    machines: [
      ['21301', -52, 6, 0.145],
      ['23301', 0, -6, 0.145],
      ['24301', 52, 6, 0.145],
    ],
  },
  // the range
  {
    edge: amber,
    things: [
      ...[-60, 0, 60].flatMap((x, i) => [
        ...block(wood, x, 0, -54, 8, 46 + (i % 2) * 18, 8),
        ...block(red, x, 40 + (i % 2) * 18, -50, 36, 36, 6, 9),
        ...block(armour, x, 48 + (i % 2) * 18, -45, 20, 20, 4, 5),
      ]),
      ...crew(78, 40, 3, -60),
    ],
    machines: [['23401', -12, -26, 0.17]],
  },
  // the round table
  {
    edge: red,
    things: [
      ...block(wood, 0, 16, 10, 90, 6, 44, 8),
      ...block(steel, 0, 0, 10, 14, 16, 14),
      ...[-30, 0, 30].flatMap((x, i) => crew(x, -24, i)),
      ...[-22, 24].flatMap((x, i) => crew(x, 42, i + 3, 180)),
    ],
  },
  // the captain's chair
  {
    edge: tones(266, 44, 54),
    things: [
      ...loft(steel, [16, 110, 90, 0, 0, 26], [0, 130, 110, 0, 0, 30]),
      ...block(red, 0, 16, 8, 44, 20, 40, 6),
      ...block(red, 0, 30, -12, 48, 66, 12, 8),
      ...[-28, 28].flatMap((x) => block(amber, x, 34, 8, 9, 8, 40, 2)),
      ...[-70, 70].flatMap((x) => [
        ...block(steel, x, 0, -30, 8, 90, 8),
        ...block(glowLamp, x, 90, -30, 12, 12, 12, 3),
      ]),
    ],
  },
  // the classroom
  {
    edge: tones(190, 66, 50),
    things: [
      ...block(wood, 0, 0, -56, 130, 8, 10),
      ...block(tones(160, 40, 26), 0, 26, -56, 124, 62, 6, 4),
      ...block(armour, -24, 56, -52, 46, 4, 1),
      ...block(armour, -30, 44, -52, 34, 4, 1),
      ...crew(42, -30, 1, -30),
      ...[-44, -14, 16].flatMap((x, i) => [...block(wood, x, 0, 30, 20, 12, 12, 2), ...crew(x, 46, i + 2, 180)]),
    ],
  },
  // the monument
  {
    edge: gold,
    things: [
      ...loft(steel, [30, 74, 66, 0, -6, 18], [0, 96, 88, 0, -6, 24]),
      ...block(gold, 0, 10, 38, 44, 10, 3, 3),
      ...[-76, 76].flatMap((x) => block(glowLamp, x, 0, 34, 12, 10, 12, 3)),
      ...crew(-40, 62, 4, 160),
      ...crew(34, 66, 1, 200),
    ],
    machines: [['26401', 0, 40, 0.19]],
  },
];

/** Dead metal, but for the eyes. */
const bronze =
  '<filter id="bronze"><feColorMatrix values=".5 .5 .2 0 .04 .36 .4 .14 0 0 .12 .14 .06 0 0 0 0 0 1 0"/></filter>';

const landing = (index: number) => () => {
  const { edge, things, machines = [] } = places[index];
  // The swing about the upright axis comes first and the tilt towards the viewer second. The other
  // way round, the floor would lean sideways.
  const solids = turn(turn([...platform(104, edge), ...things], [0, 20, 0]), [26, 0, 0]);
  // The last place is the monument, whichever it is: a scene added behind it would take over the
  // bronze. The filter is written only into that picture, since no other one refers to it.
  const isMonument = index === places.length - 1;
  // Machines are flat pictures and not solids, so the turn does not touch them and they cover the
  // things of the landing. Their y counts upwards and is negated for SVG: -26 on the range becomes
  // 26, lower in the picture. Later ones cover earlier ones.
  const standing = machines
    .map(
      ([unit, x, y, scale]) =>
        `<g transform="translate(${x} ${-y}) scale(${scale})">${unitShapes(unit, light, 1.2)}</g>`,
    )
    .join('');
  // The size is taken from the view itself, so one unit of the drawing is one pixel.
  const [, , width, height] = landingView;
  return svg(
    { width, height, view: landingView },
    `${isMonument ? bronze : ''}<defs>${halosOf(solids)}</defs>${drawSolids(solids, { place: light })}` +
      (isMonument ? `<g filter="url(#bronze)">${standing}</g>` : standing),
  );
};

const steps = 8;

/** From landing to landing, a step behind the other; those that were climbed shine. */
const stairs = (isLit: boolean) => (index: number) => () => {
  // There must be a landing after this one; roadPieces keeps to that by making one flight fewer
  // than there are places.
  const [a, b] = [landings[index], landings[index + 1]];
  const [top, side] = isLit ? ['#7fdcf0', '#2f8aa8'] : ['#4b637a', '#22303f'];
  const shapes = Array.from({ length: steps }, (_, i) => {
    // The steps share the stretch from 0.3 to 0.72 of the way and leave the rest to the landings.
    // Each is in the middle of its eighth, so the first is at about 0.326 and the last at about
    // 0.694.
    const t = 0.3 + (0.42 * (i + 0.5)) / steps;
    // Place and size go evenly from one landing to the other, so the steps change in size along
    // with the distance. The y of a landing counts upwards, hence the minus; from here on y counts
    // downwards.
    const [x, y, s] = [a.x + (b.x - a.x) * t, -(a.y + (b.y - a.y) * t), a.size + (b.size - a.size) * t];
    const at = (dx: number, dy: number) => `${short(x + dx * s)} ${short(y + dy * s)}`;
    // The lower edge of the top face is the upper edge of the side face, so those two corners must
    // stay the same in both paths.
    return (
      path(`M${at(-26, -6)}L${at(18, -11)}L${at(30, 2)}L${at(-14, 8)}Z`, top) +
      path(`M${at(-14, 8)}L${at(30, 2)}L${at(30, 8)}L${at(-14, 14)}Z`, side)
    );
  });
  const { width, height } = stairsView;
  const middle = stairsAt(index);
  // The view is centred on the point that stairsAt gives, with its y negated like that of the
  // steps. Steps outside this window are cut off.
  const view = [middle.x - width / 2, -middle.y - height / 2, width, height] as const;
  return svg({ width, height, view }, shapes.join(''));
};

/** Night, and where the road ends the sun comes up. */
export const roadSky = () =>
  svg(
    { width: 1700, height: 960, view: [-210, -120, 1700, 960] },
    `<defs>${skyDefs}</defs>` +
      roundGradient('goal', [
        [0, '#fff6dc'],
        [0.14, '#ffd890', 0.95],
        [0.45, '#ff9a4a', 0.34],
        [1, '#ff9a4a', 0],
      ]) +
      path('M-210 -120H1490V840H-210Z', 'url(#sky)') +
      stars(200, [-210, -120, 1700, 900], 9) +
      `<ellipse cx="600" cy="130" rx="560" ry="380" fill="url(#goal)"/>` +
      `<g transform="translate(120 170) scale(.13)">${shipShapes('2', [14, -24, 0])}</g>` +
      `<g transform="translate(640 300) scale(-.07 .07)">${shipShapes('4', [14, -24, 0])}</g>`,
  );

/** Where the player's head points. */
const pin = () => svg({ width: 26, height: 18 }, path('M0 0H26L13 17Z', colors.amber));

/**
 * Names count from 1 while indexes count from 0: stairs1 uses index 0 and leads from landing1 to
 * landing2. Seven places thus make seven landings and six flights, each flight in two forms.
 */
export const roadPieces: Record<string, () => string> = Object.fromEntries([
  ['pin', pin],
  ...places.map((_, i) => [`landing${i + 1}`, landing(i)]),
  ...places.slice(1).flatMap((_, i) => [
    [`stairs${i + 1}`, stairs(false)(i)],
    [`stairs${i + 1}_lit`, stairs(true)(i)],
  ]),
]);
