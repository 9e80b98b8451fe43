import { colors } from '../draw/palette';
import { downGradient, line, path, rightGradient, roundGradient, svg } from '../draw/svg';

/** The ship's stores: a dark room behind the shelves, and the lamps over them. */

const steps = (count: number, from: number, step: number) => Array.from({ length: count }, (_, i) => from + i * step);

export const store = () =>
  svg(
    { width: 1700, height: 960, view: [-210, -120, 1700, 960] },
    downGradient('wall', [0, '#32495c'], [0.4, '#1d2f3f'], [1, '#0b141d']) +
      path('M-210 -120H1490V840H-210Z', 'url(#wall)') +
      path(
        steps(24, -210, 71)
          .map((x) => `M${x} -120h5V840h-5Z`)
          .join(''),
        '#0b141d',
        'opacity=".34"',
      ),
  );

/** A rail with lamps, under the ceiling wherever that is. */
export const storeLamps = () =>
  svg(
    { width: 1700, height: 250 },
    roundGradient('lamp', [
      [0, '#ffe2a4', 0.62],
      [0.3, '#ffc468', 0.22],
      [1, '#ffc468', 0],
    ]) +
      steps(9, 50, 196)
        .map(
          (x) =>
            `<ellipse cx="${x}" cy="44" rx="190" ry="200" fill="url(#lamp)"/>` +
            line(`M${x} 0V20`, colors.ink, 3) +
            path(`M${x - 20} 34L${x - 9} 20H${x + 9}L${x + 20} 34Z`, '#22303f') +
            path(`M${x - 15} 34H${x + 15}L${x + 9} 41H${x - 9}Z`, '#fff0c8'),
        )
        .join(''),
  );

/** A board with a dark edge above what stands beneath it. */
export const board = () =>
  svg(
    { width: 214, height: 34 },
    downGradient('b', [0, '#8aa4ba'], [0.3, '#526b82'], [1, '#38506a']) +
      path('M0 0H214V14H0Z', 'url(#b)') +
      path('M0 14H214V20H0Z', '#1b2a39') +
      path('M0 20H214V34H0Z', '#05090e', 'opacity=".3"'),
  );

/** What hangs beneath it is written on paper. */
export const label = () =>
  svg(
    { width: 200, height: 62 },
    path('M10 0H200V52L190 62H0V10Z', '#efe6cd') + path('M0 58H194L190 62H0Z', '#c9bd9a'),
  );

/** Under a menu, so that it stands out from any place. */
export const menuShade = () =>
  svg(
    { width: 260, height: 40 },
    rightGradient('m', [0, colors.ink, 0.95], [0.72, colors.ink, 0.86], [1, colors.ink, 0]) +
      path('M0 0H260V40H0Z', 'url(#m)'),
  );
