/*
 * Draws the large cellar in two layers, with its sparks and whoever lives in it. `back` has the
 * wall and the glow, `front` the molten pool, the machines and the catwalk, and both go through
 * `inside`, so they share one view and fit over one another. A resident is drawn apart from them,
 * measured by its own corners and scaled to a given box, which lets it stand between the two.
 */
import { noise } from '../draw/noise';
import { mixColors, tones } from '../draw/palette';
import { randomRow } from '../draw/random';
import { downGradient, path, roundGradient, short, svg } from '../draw/svg';
import { block, crew, steel } from '../solids/furniture';
import { drawSolids, halosOf } from '../solids/render';
import { turn } from '../solids/solid';
import { terrain } from '../solids/terrain';
import { standingSolids, unitShapes } from '../units/portrait';
import { chain } from './house';

/**
 * The guild's cellar from within, the fire in the middle of its back wall. 0 to 862 is what every screen shows, the foot of
 * the picture is that of the screen.
 */
const [left, top, width, height] = [-560, -260, 1990, 980];
const inside = (body: string) => svg({ width, height, view: [left, top, width, height] }, body);

const wall = () => {
  const hills = noise(4);
  const [columns, rows] = [34, 18];
  return terrain({
    columns,
    rows,
    seed: 5,
    relief: 0.5,
    height: (u, v) => hills(u * 11, v * 6),
    color: (h, u, v) => {
      // `far` is a distance from the fire at (432, 320), stretched so that it is 1 at 430 to the
      // side or 330 up or down. At x 862 and the fire's height, with h 0.5, `dark` is 0.64 * 1.2 =
      // 0.768.
      const far = Math.hypot((left + u * width - 432) / 430, (top + v * height - 320) / 330);
      const dark = Math.min(0.88, Math.max(0, far - 0.36) * 1.2 + (h - 0.5) * 0.5);
      // Close to the fire a low h makes `dark` negative, for h 0.2 it is -0.15, so it is held at 0
      // before it is used as a share. The cap of 0.88 lets some colour through even in the far
      // corners.
      return mixColors(mixColors('#ffbe62', '#6a2a16', Math.min(1, far * 0.95)), '#120a0c', Math.max(0, dark));
    },
    // The same mapping as in `color`; if only one of them changes, the light no longer centres on
    // the fire.
    place: (u, v) => [left + u * width, top + v * height],
  });
};

const back = () =>
  inside(
    wall() +
      roundGradient('blaze', [
        [0, '#fff6d0'],
        [0.3, '#ffcc5c', 0.88],
        [1, '#ff7a24', 0],
      ]) +
      '<ellipse cx="432" cy="330" rx="440" ry="320" fill="url(#blaze)"/>' +
      chain(756, top, 290, 1.3),
  );

/** Our own machines are a third of its size, and dark before the fire. */
const ours: [unit: string, x: number][] = [
  ['21501', 92],
  ['25501', 262],
  ['24401', 610],
  ['23501', 778],
];
/**
 * A white pixel comes out as 0.36, 0.24, 0.28, dark and a little red, and its opacity is kept.
 * Filters count in linear light unless told otherwise, and there the same factors would leave the
 * machines much brighter.
 */
const shade =
  '<filter id="shade" color-interpolation-filters="sRGB"><feColorMatrix values=".34 0 0 0 .02 0 .24 0 0 0 0 0 .26 0 .02 0 0 0 1 0"/></filter>';

const catwalk = () => {
  const long = 1990;
  // The posts run from -969 to 955, 52 apart, along the front edge. They end at 14 + 24 = 38, the
  // height at which the handrail lies.
  const posts = Array.from({ length: 38 }, (_, i) => block(steel, -long / 2 + 26 + i * 52, 14, 32, 4, 24, 4));
  return turn(
    [
      ...block(steel, 0, 0, 0, long, 14, 70),
      ...posts.flat(),
      ...block(tones(42, 84, 52), 0, 38, 32, long, 4, 4),
      ...[-372, -236, 196, 330].flatMap((x, i) => crew(x, 0, i, 180 + i * 6, 14)),
    ],
    [14, 0, 0],
  );
};

const front = () => {
  const walk = catwalk();
  const place = { rim: '#ffc070', floor: '#ff9a3e' };
  const surface = [530, 546, 534, 548, 532, 546, 534];
  // Seven heights repeat over 18 points. The last point is at -560 + 17 * 118 = 1446, just past
  // the right edge at 1430; with fewer points the pool's surface would slope down before the edge.
  const edge = Array.from({ length: 18 }, (_, i) => `L${left + i * 118} ${surface[i % surface.length]}`).join('');
  const machines = ours.map(
    ([unit, x]) =>
      `<g transform="translate(${x} 596) scale(.2)" filter="url(#shade)">${unitShapes(unit, place, 1.2)}</g>`,
  );
  // The chains end in the pool because it is painted over them. The machines come after it and
  // before the catwalk, so that the walk and its rail pass in front of them.
  return inside(
    `<defs>${shade}${halosOf(walk)}</defs>${chain(268, top, 430, 1.3)}${chain(650, top, 470, 1.3)}` +
      downGradient('melt', [0, '#fff0b8'], [0.14, '#ffa63c'], [0.9, '#b8380e']) +
      path(`M${left} 540${edge}V720H${left}Z`, 'url(#melt)') +
      path(
        'M150 562l70 -8 50 10 -64 9ZM380 572l96 -10 60 12 -90 10ZM690 560l70 -8 46 10 -60 9Z',
        '#7a2410',
        'opacity=".8"',
      ) +
      machines.join('') +
      `<g transform="translate(432 616)">${drawSolids(walk, { place })}</g>`,
  );
};

/** A swarm that rises from the fire. */
function sparks(seed: number): string {
  const random = randomRow(seed);
  const d = Array.from({ length: 34 }, () => {
    const [x, y, s] = [random() * 880, 20 + random() * 390, 2 + random() * 4];
    // A kite 2s wide and 2.6s high, from its left corner. The ranges keep it in the frame: at most
    // 880 + 2 * 6 = 892 of 900 across, and 410 + 6 = 416 of 420 down.
    return `M${short(x)} ${short(y)}l${short(s)} ${short(-s * 1.6)} ${short(s)} ${short(s * 1.6)} ${short(-s)} ${short(s)}z`;
  });
  return svg({ width: 900, height: 420 }, path(d.join(''), '#ffd27a', 'opacity=".85"'));
}

export const cellarPieces: Record<string, () => string> = {
  cellar: back,
  cellarFire: front,
  sparks0: () => sparks(3),
  sparks1: () => sparks(8),
};

/** Against the fire a machine stands darker, with deeper shadows. */
const against =
  '<filter id="against" color-interpolation-filters="sRGB"><feColorMatrix values="1.22 0 0 0 -.22 0 1.12 0 0 -.22 0 0 1.1 0 -.16 0 0 0 1 0"/></filter>';

/** Whoever lives in the cellar fills it, however wide or tall. */
function resident(unit: string, [wide, tall]: readonly [number, number], more = ''): string {
  const corners = standingSolids(unit).flatMap((solid) => solid.corners);
  const [xs, ys] = [corners.map(([x]) => x), corners.map(([, y]) => y)];
  // Left and top edge with a margin of 6, the height negated for SVG. The unit needs at least one
  // corner, as the minimum of nothing is infinite.
  const [x, y] = [Math.min(...xs) - 6, -Math.max(...ys) - 6];
  const size = [Math.max(...xs) + 6 - x, 8 - y] as const;
  // The tighter side decides, so the shape is not distorted. A resident of 200 by 206 in a box of
  // 350 by 264 gets 264 / 206 = 1.28, not 1.75, and becomes 256 by 264.
  const scale = Math.min(wide / size[0], tall / size[1]);
  return svg(
    { width: Math.round(size[0] * scale), height: Math.round(size[1] * scale), view: [x, y, ...size] },
    `<defs>${against}</defs><g ${more}>${unitShapes(unit, { rim: '#fff0c0', floor: '#ff7a2e' }, 1.6)}</g>`,
  );
}

/** As the guild's house shows it. */
export const smallResident = (unit: string) => resident(unit, [350, 264]);
/** As whoever goes down there meets it. */
export const largeResident = (unit: string) => resident(unit, [680, 600], 'filter="url(#against)"');
