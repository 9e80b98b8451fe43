/*
 * Draws a plain at dusk as a backdrop, and the small pictures of a supply crate: falling, landed
 * and emptied, each in an ordinary and a gold form. `box` serves all three states, so the crate
 * keeps its shape from one to the next. `falling` returns bare shapes because the event posters
 * set them into a card of their own; `picture` adds the frame for the pieces in `supplyPieces`.
 */
import { noise } from '../draw/noise';
import { mixColors } from '../draw/palette';
import { circle, downGradient, line, path, roundGradient, svg } from '../draw/svg';
import { terrain } from '../solids/terrain';

/** Supplies come from above: crates on parachutes over a plain in the evening. */

export function dropZone(): string {
  const hills = noise(23);
  const plain = terrain({
    columns: 40,
    rows: 12,
    seed: 4,
    relief: 0.1,
    height: (u, v) => hills(u * 9, v * 5),
    color: (h, _u, v) => mixColors(h > 0.52 ? '#7a4a48' : '#5a3642', '#1a1420', Math.min(0.8, v * 1.1)),
    // Wider than the view, -290 to 1570 against -210 to 1490, so neither side shows an edge. The
    // square bends the horizon: y 470 in the middle, 485 at both ends.
    place: (u, v) => [-290 + u * 1860, 470 + (u - 0.5) ** 2 * 60 + v * 420],
  });
  const clouds = [
    [80, 210, 300],
    [520, 300, 420],
    [1050, 190, 340],
    [1300, 340, 260],
  ]
    .map(([x, y, w]) =>
      path(
        `M${x - w / 2} ${y}L${x - w / 3} ${y - 26}H${x - w / 9}L${x} ${y - 46}H${x + w / 5}L${x + w / 3} ${y - 18}H${x + w / 2}L${x + w / 2.4} ${y + 8}H${x - w / 2.3}Z`,
        '#ffd9c0',
        'opacity=".16"',
      ),
    )
    .join('');
  return svg(
    { width: 1700, height: 960, view: [-210, -120, 1700, 960] },
    downGradient('dusk', [0, '#1b2140'], [0.4, '#6a3f5c'], [0.62, '#d8865a'], [0.7, '#f2b878']) +
      roundGradient('sun', [
        [0, '#fff0d0', 0.9],
        [0.2, '#ffd08a', 0.5],
        [1, '#ffb060', 0],
      ]) +
      path('M-210 -120H1490V840H-210Z', 'url(#dusk)') +
      circle(980, 470, 300, 'url(#sun)') +
      clouds +
      plain,
  );
}

const chutes = [
  ['#f2ead4', '#c8402e'],
  ['#ffe0a0', '#c98a24'],
] as const;

/**
 * `y` is the upper edge of the front. The crate reaches from 9 above it to 46 below, an open one
 * 25 above, so the callers' 74, 78 and 80 all fit a height of 132.
 */
const box = (y: number, isGold: boolean, isOpen = false) => {
  const [front, side, lid] = isGold ? ['#c98a34', '#8a5a1c', '#ffd27a'] : ['#6a7a54', '#46543a', '#93a578'];
  const body = path(`M20 ${y}H70V${y + 46}H20Z`, front) + path(`M70 ${y}L82 ${y - 9}V${y + 36}L70 ${y + 46}Z`, side);
  const top = isOpen
    ? path(`M20 ${y}L32 ${y - 9}H82L70 ${y}Z`, '#14100c') + path(`M20 ${y}L10 ${y - 16}L22 ${y - 25}L32 ${y - 9}Z`, lid)
    : path(`M20 ${y}L32 ${y - 9}H82L70 ${y}Z`, lid);
  return body + top + line(`M28 ${y}V${y + 46}M62 ${y}V${y + 46}`, side, 4);
};

/** In a picture of 98 by 132. */
export const falling = (isGold: boolean) => {
  // Index 0 is the ordinary pair, 1 the gold one. The crate is painted last: its lid begins at y
  // 69 and covers the rope ends at 70 and 72.
  const [cloth, stripe] = chutes[Number(isGold)];
  return (
    line('M8 34L34 72M32 40L42 70M66 40L60 70M90 34L70 72', '#e8dcc8', 1.4, 'opacity=".8"') +
    path('M4 36Q8 4 49 2Q90 4 94 36Q84 28 72 38Q60 28 49 38Q38 28 26 38Q14 28 4 36Z', cloth) +
    path('M26 38Q28 10 49 2Q70 10 72 38Q60 28 49 38Q38 28 26 38Z', stripe) +
    path('M49 2Q50 16 49 38Q38 28 26 38Q28 10 49 2Z', '#05090e', 'opacity=".14"') +
    box(78, isGold)
  );
};

const picture = (shapes: string) => svg({ width: 98, height: 132 }, shapes);

const landed = (isGold: boolean) =>
  roundGradient('l', [
    [0, '#ffe0a0', 0.9],
    [1, '#ffb850', 0],
  ]) +
  circle(50, 92, 56, 'url(#l)') +
  path('M2 122Q16 104 34 112L80 110Q92 108 97 122Q60 130 2 122Z', chutes[Number(isGold)][0]) +
  path('M30 124Q40 108 56 112L64 124Z', chutes[Number(isGold)][1]) +
  box(74, isGold);

/**
 * The opacity sits on the group, so the crate fades as one and its front doesn't show through the
 * straps.
 */
const empty = (isGold: boolean) => `<g opacity=".55">${box(80, isGold, true)}</g>`;

export const supplyPieces: Record<string, () => string> = Object.fromEntries(
  [false, true].flatMap((isGold) => {
    const end = isGold ? 'Gold' : '';
    return [
      [`supplyFalling${end}`, () => picture(falling(isGold))],
      [`supplyLanded${end}`, () => picture(landed(isGold))],
      [`supplyEmpty${end}`, () => picture(empty(isGold))],
    ];
  }),
);
