/*
 * Draws a room as a backdrop, and the parts of a time clock and of a month's card. The clock has
 * no hands; each hand is a picture of its own, pointing up with its pivot in the middle, so it can
 * turn while the clock stays as it is. The card carries only its grid, and the mark of a day and
 * the punched hole are separate pieces.
 */
import { colors } from '../draw/palette';
import { circle, cutPath, line, path, roundGradient, svg } from '../draw/svg';
import { beam, block, glowLamp, steel } from '../solids/furniture';
import { drawSolids, halosOf } from '../solids/render';
import { loft, turn } from '../solids/solid';

/** The time clock that everybody on board knows by its noise, and the month's card. */

const print = '#33424f';

export const clockRoom = () => {
  const seams = Array.from({ length: 13 }, (_, i) => `M${-134 + i * 142} -120V560`).join('');
  return svg(
    { width: 1700, height: 960, view: [-210, -120, 1700, 960] },
    roundGradient(
      'room',
      [
        [0, '#2f6f88'],
        [0.5, '#163a50'],
        [1, '#0a141e'],
      ],
      'cx=".32" cy=".45" r=".8"',
    ) +
      path('M-210 -120H1490V840H-210Z', 'url(#room)') +
      line(`${seams}M-210 560H1490`, '#0a1622', 3, 'opacity=".6"') +
      path('M-210 562H1490V840H-210Z', '#0c1722'),
  );
};

/**
 * Turns a clock angle in degrees into the two numbers of a path point, clockwise from twelve. The
 * cosine is negated because y grows downward in SVG: 30 degrees at 70 gives `35.0 -60.6`.
 */
const point = (angle: number, r: number) => {
  const turned = (angle * Math.PI) / 180;
  return `${(Math.sin(turned) * r).toFixed(1)} ${(-Math.cos(turned) * r).toFixed(1)}`;
};

/** Without its hands: they turn. */
const timeClock = () => {
  const body = turn(
    [
      ...loft(
        steel,
        [270, 190, 84, 0, 0, 26],
        [250, 226, 100, 0, 0, 30],
        [40, 226, 100, 0, 0, 30],
        [0, 250, 116, 0, 0, 32],
      ),
      ...block(glowLamp, 0, 276, 0, 34, 14, 30, 8),
      ...block({ dark: '#0a0f16', mid: '#0a0f16', light: '#121a24' }, 0, 28, 48, 170, 12, 10),
      ...[-92, 92].flatMap((x) => block(beam, x, 60, 50, 5, 34, 3)),
    ],
    [10, 0, 0],
  );
  // Every third mark, at the quarters of the dial, starts further in, at 54 instead of 62, and is
  // twice as thick.
  const marks = Array.from({ length: 12 }, (_, i) =>
    line(`M${point(i * 30, 70)}L${point(i * 30, i % 3 ? 62 : 54)}`, print, i % 3 ? 3 : 6),
  );
  // The dial's middle at 0, -176 is 150 from the left and 154 from the top of the picture. A
  // hand's picture is 168 square, twice the dial's radius of 84, so at the same scale its corner
  // belongs at 66, 70.
  return svg(
    { width: 300, height: 360, view: [-150, -330, 300, 360] },
    `<defs>${halosOf(body)}</defs>` +
      `<ellipse cy="6" rx="146" ry="20" fill="#05090e" opacity=".6"/>` +
      drawSolids(body, { place: { rim: '#9fe8fa', floor: '#2b7f9a' } }) +
      `<g transform="translate(0 -176)">${circle(0, 0, 84, colors.ink)}${circle(0, 0, 78, '#f2ead4', 'stroke="#b9ab86" stroke-width="4"')}${marks.join('')}</g>`,
  );
};

/**
 * Returns a function, not a picture, so the hands fit into `signInPieces` like the rest. A thin
 * hand gets the longer tail, 16 instead of 8.
 */
const hand = (length: number, width: number, tint: string) => () =>
  svg(
    { width: 168, height: 168, view: [-84, -84, 168, 168] },
    line(`M0 ${width > 3 ? 8 : 16}L0 ${-length}`, tint, width, 'stroke-linecap="round"') + circle(0, 0, 6, '#d8432e'),
  );

/** Left and upper edge of the grid, and a cell of it. */
const [left, top, wide, high] = [10, 40, 108, 89];

const timeCard = () => {
  // Seven columns and five rows, the last row cut to three cells: 4 * 7 + 3 makes the 31 days of
  // the longest month. The first four uprights therefore reach down five rows, the others four.
  const columns = Array.from({ length: 8 }, (_, i) => `M${left + i * wide} ${top}V${top + (i > 3 ? 4 : 5) * high}`);
  const rows = Array.from({ length: 6 }, (_, i) => `M${left} ${top + i * high}h${(i > 4 ? 3 : 7) * wide}`);
  return svg(
    { width: 776, height: 490 },
    `<linearGradient id="p" x2="1" y2="1"><stop stop-color="#f6efdb"/><stop offset=".6" stop-color="#ece3cb"/><stop offset="1" stop-color="#c9bd9c"/></linearGradient>` +
      path(cutPath(0, 0, 776, 490, 20), 'url(#p)') +
      line([...columns, ...rows].join(''), '#8a7f64', 1.5, 'stroke-opacity=".55"'),
  );
};

/** Things of gold wouldn't show on amber. */
const cardToday = () =>
  svg(
    { width: wide + 12, height: high + 16 },
    path(cutPath(4, 6, wide + 8, high + 10, 12), '#05090e', 'opacity=".35"') +
      path(cutPath(0, 0, wide + 8, high + 11, 12), colors.amber) +
      circle(wide / 2 + 6, high / 2 + 7, 31, '#fbf1da'),
  );

/** Through it the dark behind the card shows. */
const cardHole = () =>
  svg(
    { width: 40, height: 48, view: [-20, -24, 40, 48] },
    '<rect x="-17" y="-21" width="34" height="42" rx="3" fill="#12212d"/>' +
      path('M-17 -18a3 3 0 0 1 3 -3H14a3 3 0 0 1 3 3V-15H-17Z', '#060b11') +
      line('M-17 18a3 3 0 0 0 3 3H14a3 3 0 0 0 3 -3', '#ffffff', 1.5, 'stroke-opacity=".6"'),
  );

export const signInPieces: Record<string, () => string> = {
  timeClock,
  handHours: hand(40, 8, '#1b2632'),
  handMinutes: hand(60, 5, '#1b2632'),
  handSeconds: hand(64, 2.5, '#d8432e'),
  timeCard,
  cardToday,
  cardHole,
};
