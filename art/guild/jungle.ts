/*
 * Draws the pictures of a guild adventure on a forest map, each as a string of SVG. While the
 * module loads, the enemy table and the landing are turned into two sets, roads and links. These
 * decide for each square whether it is water, wild ground or path, how high it lies and where
 * slabs run. board() then builds solids for all 81 squares, turns them to the viewer and draws
 * them. Both sets have to be full before a square is built, so squares are built only inside
 * functions that run later.
 */
import { guild_adv_enemy } from '../../content/tables/guild';
import { isGuard, isRelic, landing, type Square } from '../../src/guild/adventure/board';
import { mixColors, type Tones, tones } from '../draw/palette';
import { randomRow } from '../draw/random';
import { downGradient, path, roundGradient, svg } from '../draw/svg';
import { haze, motes, room } from '../places/hall';
import { block } from '../solids/furniture';
import { drawSolids, halosOf } from '../solids/render';
import { loft, move, type Paint, type Solid, turn } from '../solids/solid';
import { standingSolids } from '../units/portrait';

/** A forest that grew over a relic: nine by nine squares, under clouds that lift where members have been. */

const step = 74;
const tilt = 33;

const moss = tones(112, 40, 34, 13);
const leaf = tones(138, 44, 28, 12);
const bright = tones(84, 52, 44, 12);
const soil = tones(28, 26, 22, 8);
const stone: Tones = { dark: '#3f5350', mid: '#8aa094', light: '#dfe8d4' };
const pool: Tones = { dark: '#0f5a6a', mid: '#2f9aa4', light: '#7fe0d8' };
const mist: Tones = { dark: '#7fc0b0', mid: '#c4e8da', light: '#fbfff4' };
const seal: Paint = { dark: '#e0a020', mid: '#ffc23e', light: '#fff0b8', glow: true };
const place = { rim: '#f0ffc0', floor: '#1f5a4a' };

/**
 * A Set or Map compares arrays by identity, so squares go in as text: [3, 4] becomes "3,4".
 */
const nameOf = ([x, y]: Square) => `${x},${y}`;
const places = new Map(guild_adv_enemy.map((enemy) => [nameOf(enemy.xy), enemy]));
const away = ([x, y]: Square, [a, b]: Square) => Math.abs(x - a) + Math.abs(y - b);

/** One way leads to each enemy, from the nearest one on the side of the landing: square by square. */
const links = new Set<string>();
const roads = new Set([nameOf(landing)]);
for (const { xy } of guild_adv_enemy) {
  roads.add(nameOf(xy));
  // A way may start two steps off, counted along rows and columns, and strictly nearer to the
  // landing, so ways can't run in a circle. The sort is a fixed pick among several: for an enemy
  // on (3,3), (2,2) gives 16 % 7 = 2 and (3,1) gives 18 % 7 = 4, so (2,2) comes first.
  const before = [landing, ...guild_adv_enemy.map((one) => one.xy)]
    .filter((one) => away(one, xy) === 2 && away(one, landing) < away(xy, landing))
    .sort((a, b) => ((a[0] * 5 + a[1] * 3) % 7) - ((b[0] * 5 + b[1] * 3) % 7));
  const [from] = before;
  // An enemy with no such square stays a road square but gets no way of its own; others may still
  // start from it.
  if (!from) continue;
  // A straight way has its corner halfway: from (2,2) to (2,4) it is (2,3).
  const corner: Square = [Math.round((from[0] + xy[0]) / 2), from[0] === xy[0] ? (from[1] + xy[1]) / 2 : from[1]];
  for (const [a, b] of [
    [from, corner],
    [corner, xy],
  ]) {
    // Both directions are stored, since slabs asks from whichever square is being built.
    links.add(`${nameOf(a)}>${nameOf(b)}`).add(`${nameOf(b)}>${nameOf(a)}`);
    roads.add(nameOf(a)).add(nameOf(b));
  }
}

const isWater = (square: Square) => !roads.has(nameOf(square)) && (square[0] * 5 + square[1] * 3) % 4 === 1;
/**
 * Roads all lie at 14, so the slabs of neighbouring squares meet level. Wild ground starts at 16:
 * (2,0) gives 26 % 4 = 2 and so 34. The remainder here equals the one in isWater, because 13 and
 * 5, like 7 and 3, differ by a multiple of 4; dry wild squares are therefore 16, 34 or 43 high,
 * never 25.
 */
const heightOf = (square: Square): number => {
  if (isWater(square)) return 2;
  return roads.has(nameOf(square)) ? 14 : 16 + ((square[0] * 13 + square[1] * 7) % 4) * 9;
};

const tree = (x: number, y: number, z: number, s: number, paint: Tones): Solid[] =>
  move(
    [
      ...loft(soil, [18 * s, 5 * s, 5 * s], [0, 7 * s, 7 * s]),
      ...loft(
        paint,
        [64 * s, 4 * s, 4 * s, 0, 0, s],
        [38 * s, 28 * s, 28 * s, 0, 0, 8 * s],
        [14 * s, 36 * s, 36 * s, 0, 0, 11 * s],
      ),
    ],
    [x, y, z],
  );

function cloud(x: number, z: number, seed: number, low = 0): Solid[] {
  const random = randomRow(seed);
  return Array.from({ length: 3 }, (_, k) => {
    const [w, h] = [(k ? 36 : 74) + random() * 16, (k ? 14 : 22) + random() * 12];
    const [dx, dz] = k ? [(random() - 0.5) * 66, (random() - 0.5) * 66] : [0, 0];
    return loft(
      mist,
      [low + h, w * 0.46, w * 0.46, x + dx, z + dz, w * 0.14],
      [low + h * 0.72, w * 0.84, w * 0.84, x + dx, z + dz, w * 0.26],
      [low + h * 0.3, w * 1.08, w * 1.08, x + dx, z + dz, w * 0.33],
      [low - 4, w, w, x + dx, z + dz, w * 0.3],
    );
  }).flat();
}

const sides: Square[] = [
  [1, 0],
  [-1, 0],
  [0, 1],
  [0, -1],
];

/** Slabs lead on to the squares that the way comes from and goes to. */
const slabs = ([i, j]: Square, x: number, top: number, z: number): Solid[] =>
  sides
    .filter(([di, dj]) => links.has(`${i},${j}>${i + di},${j + dj}`))
    .flatMap(([di, dj]) => [12, 30].flatMap((far) => block(stone, x + di * far, top, z + dj * far, 15, 2.5, 15, 3)));

/**
 * About one wild square in five gets a ruin. Its lintel lies at top + 50, which is just the height
 * of the right post, while the left one may break through it. Other squares get three to five
 * trees, within 24 of the centre so that they stay clear of the edge at 37.
 */
function growth(x: number, top: number, z: number, random: () => number): Solid[] {
  if (random() < 0.2) {
    return [
      ...block(stone, x - 12, top, z, 13, 50 + random() * 24, 13, 3),
      ...block(stone, x - 2, top + 50, z, 40, 8, 16, 3),
      ...block(stone, x + 10, top, z, 12, 50, 12, 3),
    ];
  }
  return Array.from({ length: 3 + Math.floor(random() * 3) }, () =>
    tree(
      x + (random() - 0.5) * 48,
      top,
      z + (random() - 0.5) * 48,
      0.6 + random() * 0.6,
      random() < 0.3 ? bright : leaf,
    ),
  ).flat();
}

function squareAt(square: Square): Solid[] {
  const [i, j] = square;
  const random = randomRow(i * 31 + j * 7 + 3);
  const [x, z] = [(i - 4) * step, (j - 4) * step];
  const top = heightOf(square);
  if (isWater(square)) return block(pool, x, -30, z, step, top + 30, step);
  const grass = (i * 5 + j * 3) % 4 === 0 ? bright : (i + j) % 2 ? moss : leaf;
  const ground = [
    ...block(grass, x, top - 8, z, step, 8, step),
    ...block(soil, x, -34, z, step - 1, top + 26, step - 1),
  ];
  if (!roads.has(nameOf(square))) return [...ground, ...growth(x, top, z, random)];
  const enemy = places.get(nameOf(square));
  // A road square between two places: it gets two small trees, and its pedestal is sunk 1000 deep,
  // far outside the picture.
  const lone = !enemy && nameOf(square) !== nameOf(landing);
  return [
    ...ground,
    ...slabs(square, x, top, z),
    ...(lone ? [...tree(x + 26, top, z - 26, 0.55, leaf), ...tree(x - 26, top, z + 24, 0.45, bright)] : []),
    ...move(enemy && (isGuard(enemy) || isRelic(enemy)) ? plinth : base, lone ? [0, -1000, 0] : [x, top, z]),
  ];
}

const base = [...loft(stone, [6, 44, 44, 0, 0, 13], [0, 50, 50, 0, 0, 15])];
const plinth = [
  ...loft(stone, [16, 48, 48, 0, 0, 14], [0, 62, 62, 0, 0, 18]),
  ...loft(seal, [6, 64, 64, 0, 0, 19], [2, 64, 64, 0, 0, 19]),
];

/**
 * The turn about the upright axis has to come first and sets the board on its corner; then the
 * tilt leans it to the viewer. In the other order the tilted board would stand askew.
 */
const seen = (solids: Solid[]) => turn(turn(solids, [0, 45, 0]), [tilt, 0, 0]);

/** 1100 by 720 around the middle of the map. */
function board(): string {
  const all = Array.from({ length: 81 }, (_, n): Square => [n % 9, Math.floor(n / 9)]);
  // Clouds line the two near sides. They sit at -56 and their big puffs end between -34 and -22,
  // which covers the lower edge of the soil at -34.
  const edge = Array.from({ length: 10 }, (_, n) => [
    ...cloud(-5 * step + 8, (n - 4) * step, n + 50, -56),
    ...cloud((n - 5) * step, 5 * step - 8, n + 70, -56),
  ]);
  // The light of places leaves what stands low in the dark: here everything stands high.
  const lift = 420;
  // What is added to the height here is taken off again by the translate below; both need the same
  // number, or the map slides out of its view.
  const solids = move(seen([...all.flatMap(squareAt), ...edge.flat()]), [0, lift, 0]);
  return svg(
    { width: 1100, height: 720, view: [-550, -360, 1100, 720] },
    `${halosOf(solids)}<g transform="translate(0 ${lift})">${drawSolids(solids, { place, edge: 0.6, grain: 0.7 })}</g>`,
  );
}

const cloudPicture = (seed: number) => {
  const solids = move(seen(cloud(0, 0, seed)), [0, 420, 0]);
  return svg(
    { width: 200, height: 150, view: [-69, -62, 138, 104] },
    `<g transform="translate(0 420)">${drawSolids(solids, { place, edge: 0.6, grain: 0.7 })}</g>`,
  );
};

/** A machine that has stood here so long that it is part of the rock; its lamps still burn. */
export function statue(unit: string): string {
  const weathered = ({ dark, mid, light }: Paint): Paint => ({
    dark: mixColors(dark, '#2f4844', 0.82),
    mid: mixColors(mid, '#7a948a', 0.86),
    light: mixColors(light, '#dfe8d0', 0.86),
  });
  // Each glowing part gets the same amber paint, whatever colour its lamp had.
  const solids = standingSolids(unit).map((solid) => ({
    ...solid,
    paint: solid.paint.glow ? seal : weathered(solid.paint),
  }));
  const corners = solids.flatMap((solid) => solid.corners);
  const [xs, ys] = [corners.map(([x]) => x), corners.map(([, y]) => y)];
  // SVG counts y downwards, so the view starts at minus the greatest height. With x from -40 to 40
  // and heights up to 100 it is [-46, -106, 92, 114], and the longer side then becomes 300 pixels:
  // 242 by 300. A unit needs at least one corner, or the minimum is Infinity.
  const [x, y] = [Math.min(...xs) - 6, -Math.max(...ys) - 6];
  const size = [Math.max(...xs) + 6 - x, 8 - y] as const;
  const scale = 300 / Math.max(...size);
  return svg(
    { width: Math.round(size[0] * scale), height: Math.round(size[1] * scale), view: [x, y, ...size] },
    halosOf(solids) + drawSolids(solids, { place: { rim: '#ffe9a8', floor: '#2f6a4a' } }),
  );
}

const trunk = (x: number, w: number, fill: string, lean: number) =>
  path(
    `M${x - w} -130H${x + w}L${x + w * 0.7 + lean} 420L${x + w * 1.6 + lean} 850H${x - w * 1.7 + lean}L${x - w * 0.8 + lean} 420Z`,
    fill,
  );
/**
 * Centre, half the width at the top, and the shift of the lower part: [-90, 44, 20] spans -134 to
 * -46 at the top and about -145 to 0 at the foot.
 */
const trunks = [
  [-190, 52, 30],
  [-90, 44, 20],
  [190, 26, -10],
  [420, 18, 6],
  [980, 22, -8],
  [1180, 40, 14],
  [1380, 52, -20],
];

const forest = () =>
  room(
    downGradient('deep', [0, '#123a34'], [0.4, '#2f7a66'], [0.75, '#1f564e'], [1, '#0a2424']) +
      path('M-230 -130H1510V850H-230Z', 'url(#deep)') +
      haze(760, 60, 620, '#dcf4a8', 0.85) +
      trunks.map(([x, w, lean], i) => trunk(x, w, i % 2 ? '#1f5a4c' : '#164840', lean)).join('') +
      [0, 1, 2, 3]
        .map((i) =>
          path(
            `M${680 + i * 66} -130H${724 + i * 86}L${330 + i * 200} 850H${150 + i * 176}Z`,
            '#f4ffc8',
            'opacity=".07"',
          ),
        )
        .join('') +
      motes(80, '#f4ffb0', 5),
  );

/** From a guard to the relic, from the left end to the right one. */
const beam = () =>
  svg(
    { width: 200, height: 24, view: [0, -12, 200, 24] },
    path('M0 -5L200 -12V12L0 5Z', '#ffd76a', 'opacity=".24"') + path('M0 -2L200 -5V5L0 2Z', '#ffd76a', 'opacity=".8"'),
  );

const relicLight = () =>
  svg(
    { width: 420, height: 340, view: [-210, -170, 420, 340] },
    `${roundGradient('relic', [
      [0, '#ffe9a8', 0.8],
      [0.5, '#ffc23e', 0.25],
      [1, '#ffc23e', 0],
    ])}<ellipse rx="210" ry="170" fill="url(#relic)"/>`,
  );

/**
 * The foot of the pole is the origin and lies at 8, 60 in the picture, so that is the point to set
 * on a place.
 */
const standard = (cloth: string) =>
  svg(
    { width: 44, height: 62, view: [-8, -60, 44, 62] },
    path('M-2 0V-58H2V0Z', '#dfe8d4') +
      path('M2 -56L32 -50L26 -40L34 -30L2 -34Z', cloth) +
      path('M2 -40L30 -36L34 -30L2 -34Z', '#0b2a2a', 'opacity=".25"'),
  );
const ring = (color: string, fill: number, more = '') =>
  svg(
    { width: 84, height: 46, view: [-42, -23, 84, 46] },
    `<ellipse rx="36" ry="18" fill="${color}" fill-opacity="${fill}" stroke="${color}" stroke-width="3" ${more}/>`,
  );

/**
 * Functions, not strings: a picture is drawn only when asked for, and anew on every call.
 */
export const junglePieces: Record<string, () => string> = {
  forest,
  board,
  beam,
  relicLight,
  ownFlag: () => standard('#6fdcf0'),
  markFlag: () => standard('#ffffff'),
  /** It takes the colour of whoever holds the place. */
  warFlag: () => standard('#ffffff'),
  ownRing: () => ring('#4fd1e8', 0.2),
  aimRing: () => ring('#e8fbff', 0, 'stroke-dasharray="9 6"'),
  cloud1: () => cloudPicture(11),
  cloud2: () => cloudPicture(29),
  cloud3: () => cloudPicture(47),
};
