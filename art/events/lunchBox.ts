/*
 * Paints a table, a box, its lid, and the trays that go into the box. The checks of the cloth are
 * two crossed sets of stripes, each at 55 percent, so they are darker where they meet; a shade
 * darkens the edges afterwards. All trays come from one function and differ in two colours and in
 * what may lie on top.
 */
import { circle, cutPath, downGradient, line, path, roundGradient, svg } from '../draw/svg';
import { everywhere, place, steps } from './place';

/** A lunch box on a checked cloth, seen from above. */

export const canteen = () =>
  place(
    roundGradient(
      'shade',
      [
        [0, '#0b121b', 0],
        [0.55, '#0b121b', 0.35],
        [1, '#0b121b', 0.88],
      ],
      'cx=".56" cy=".52" r=".72"',
    ) +
      path(everywhere, '#cdbb94') +
      path(
        steps(20, -210, 88)
          .map((x) => `M${x} -120h44V840h-44Z`)
          .join(''),
        '#3f7a6c',
        'opacity=".55"',
      ) +
      path(
        steps(12, -120, 88)
          .map((y) => `M-210 ${y}H1490v44H-210Z`)
          .join(''),
        '#3f7a6c',
        'opacity=".55"',
      ) +
      path(everywhere, 'url(#shade)'),
  );

/**
 * The box is 740 wide and the picture 744; the last 4 are for the shadow, which is moved to the
 * right. Shadow, box and hollow are painted in this order, each over the one before.
 */
const lunchBox = () =>
  svg(
    { width: 744, height: 520 },
    downGradient('w', [0, '#a83a2c'], [1, '#6a1c1a']) +
      path(cutPath(4, 10, 736, 506, 30), '#05090e', 'opacity=".45" transform="translate(4 8)"') +
      path(cutPath(0, 0, 740, 508, 30), 'url(#w)') +
      path(cutPath(4, 4, 732, 500, 28), 'none', 'stroke="#f0a070" stroke-width="2" stroke-opacity=".5"') +
      path(cutPath(20, 18, 704, 476, 18), '#170d0c') +
      path(cutPath(20, 18, 704, 476, 18), 'none', 'stroke="#d8a04a" stroke-width="3"'),
  );

/**
 * The dark outer shape shows as a rim of 3 around the filled one. What is given as the third
 * argument is painted last, over the glow, and has to fit the inner shape, as the paper does by
 * using the same numbers. Left out, nothing is added.
 */
const tray =
  (ground: string, light: string, more = '') =>
  () =>
    svg(
      { width: 130, height: 150 },
      roundGradient('t', [
        [0, light],
        [1, ground],
      ]) +
        path(cutPath(0, 0, 130, 150, 12), '#0c0706') +
        path(cutPath(3, 3, 124, 144, 10), 'url(#t)') +
        more,
    );

/** Tied with a cord until its day. */
const paper =
  path(cutPath(3, 3, 124, 144, 10), '#8a7a5c', 'opacity=".55"') +
  line('M3 40L127 110M127 40L3 110', '#5a4a34', 2, 'opacity=".5"');

/** The lid, and two sticks to eat with. */
const lunchLid = () =>
  svg(
    { width: 300, height: 210 },
    downGradient('l', [0, '#b9402e'], [1, '#7a2420']) +
      `<g transform="rotate(-7 150 105)">${path(cutPath(28, 34, 226, 140, 22), '#05090e', 'opacity=".45" transform="translate(4 8)"')}${path(cutPath(24, 28, 226, 140, 22), 'url(#l)')}${path(cutPath(30, 34, 214, 128, 18), 'none', 'stroke="#d8a04a" stroke-width="2.5"')}${circle(137, 98, 40, '#d8a04a')}${circle(137, 98, 35, '#8a2a22')}${path('M112 98Q124 82 146 88L158 78L156 98L158 118L146 108Q124 114 112 98Z', '#f0d08a')}${circle(124, 95, 3, '#8a2a22')}</g>` +
      line('M212 204L282 12', '#05090e', 9, 'opacity=".35" transform="translate(3 5)"') +
      line('M212 204L282 12M234 206L292 18', '#d8b078', 8, 'stroke-linecap="round"') +
      line('M226 166L212 204M244 174L234 206', '#a8402c', 8, 'stroke-linecap="round"'),
  );

/**
 * The three states of a tray have the same size and can be exchanged in place.
 */
export const lunchPieces: Record<string, () => string> = {
  lunchBox,
  lunchLid,
  traySealed: tray('#3a2c22', '#5c4836', paper),
  trayReady: tray('#b9742a', '#ffe0a0'),
  trayEmpty: tray('#120b0a', '#2a1c18'),
};
