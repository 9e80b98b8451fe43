import { colors } from '../draw/palette';
import { downGradient, group, line, path, roundGradient, svg } from '../draw/svg';

/** Left, upper edge and turn of the notes behind the deck chief. */
const notes = [
  [150, 296, -4],
  [226, 322, 5],
  [34, 316, 3],
] as const;

/** Where the deck chief hands out the day's work. */
export const office = () =>
  svg(
    { width: 1700, height: 960, view: [-210, -120, 1700, 960] },
    roundGradient(
      'lamp',
      [
        [0, '#8a5a34'],
        [0.35, '#3d3a3c'],
        [1, '#0d151e'],
      ],
      'cx=".2" cy=".5" r=".7"',
    ) +
      path('M-210 -120H1490V840H-210Z', 'url(#lamp)') +
      line('M-210 150H330M-210 300H330', colors.ink, 5, 'stroke-opacity=".5"'),
  );

/** They hang beside the chief, wherever the edge of the screen is. */
export const pinboard = () =>
  svg(
    { width: 330, height: 160, view: [0, 280, 330, 160] },
    notes
      .map(([x, y, turn]) =>
        group(
          `translate(${x} ${y}) rotate(${turn})`,
          path('M0 0H62V78H0Z', '#e9dfc4') +
            line('M8 14H52M8 26H46M8 38H52M8 50H34', '#9a8f74', 3) +
            path('M31 -1a4 4 0 1 0 .1 0Z', '#d8432e'),
        ),
      )
      .join(''),
  );

/** Under words that stand on a picture. */
export const footShade = () =>
  svg(
    { width: 40, height: 170 },
    downGradient('f', [0, colors.ink, 0], [0.7, colors.ink, 0.92]) + path('M0 0H40V170H0Z', 'url(#f)'),
  );
