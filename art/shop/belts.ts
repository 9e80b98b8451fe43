import { colors, mixColors } from '../draw/palette';
import { downGradient, line, path, rightGradient, roundGradient, svg } from '../draw/svg';

/** A workshop with two belts: the upper one runs, the lower one waits for its switch. */

const wide = 1760;
const slat = 40;
const tints = { A: colors.cyan, B: colors.amber };
type Belt = keyof typeof tints;

export const plant = () =>
  svg(
    { width: 1700, height: 960, view: [-210, -120, 1700, 960] },
    downGradient('plant', [0, '#22405a'], [0.6, '#162636'], [1, colors.ink]) +
      path('M-210 -120H1490V840H-210Z', 'url(#plant)') +
      path(
        Array.from({ length: 14 }, (_, i) => `M${-208 + i * 124} 150h96v96h-96Z`).join(''),
        '#5fa8c8',
        'opacity=".09"',
      ) +
      line('M-210 140H1490M-210 256H1490', colors.ink, 5, 'stroke-opacity=".4"'),
  );

/** They lean as they run to the far wall, and repeat every 40. */
export const slats = (belt: Belt) => {
  const tint = tints[belt];
  const d = Array.from({ length: wide / slat + 1 }, (_, i) => `M${i * slat + 8} 0L${i * slat} 46h20l8 -46Z`).join('');
  return svg(
    { width: wide, height: 46 },
    downGradient('s', [0, mixColors('#1b2836', tint, 0.16)], [1, mixColors('#2b3e50', tint, 0.3)]) +
      path(`M0 0H${wide}V46H0Z`, 'url(#s)') +
      path(d, colors.ink, 'opacity=".34"') +
      path(`M0 0H${wide}V5H0Z`, colors.ink, 'opacity=".7"'),
  );
};

/** The edge towards the viewer, with its rollers and legs. */
export const beltEdge = (belt: Belt) => {
  const tint = tints[belt];
  const rollers = Array.from({ length: 29 }, (_, i) => `M${8 + i * 62} 40h30v10h-30Z`).join('');
  const legs = Array.from({ length: 6 }, (_, i) => `M${60 + i * 316} 40h26v44h-26Z`).join('');
  return svg(
    { width: wide, height: 84 },
    path(legs, '#14202c') +
      path(`M0 0H${wide}V36H0Z`, mixColors('#31475c', tint, 0.14)) +
      path(`M0 0H${wide}V3H0Z`, tint) +
      path(`M0 36H${wide}V42H0Z`, colors.ink) +
      path(rollers, '#22364a'),
  );
};

/** What has passed it has arrived. */
export const gate = () =>
  svg(
    { width: 96, height: 424 },
    rightGradient('g', [0, colors.cyan, 0], [0.5, colors.cyan, 0.55], [1, colors.cyan, 0]) +
      path('M12 14H84V424H12Z', 'url(#g)') +
      path('M46.5 14h3V424h-3Z', '#d8f8ff') +
      path('M4 0H92L82 18H14Z', '#4b637a') +
      path('M4 0H92V4H4Z', '#9fb8cc'),
  );

/** Under what stands on a belt; its colour is given where it is used. */
export const plate = () =>
  svg({ width: 84, height: 25 }, path('M8 0H76L84 19H0Z', '#9a9a9a') + path('M0 19H84V25H0Z', '#ffffff'));

/** The light in which the last reward stands, and the dark under its name; a notch may lie on their last 130. */
export const passLight = () =>
  svg(
    { width: 470, height: 490 },
    roundGradient('w', [
      [0, '#ffe6b0', 0.85],
      [0.45, '#ffb048', 0.3],
      [1, '#ffb048', 0],
    ]) +
      rightGradient('d', [0, '#0f1a26', 0], [0.123, '#0f1a26', 0.98], [1, '#0f1a26', 1]) +
      path('M0 0H470V490H0Z', 'url(#d)') +
      `<ellipse cx="204" cy="220" rx="190" ry="230" fill="url(#w)"/>`,
  );

export const passFoot = () =>
  svg(
    { width: 470, height: 220 },
    downGradient('f', [0, colors.ink, 0], [0.4, colors.ink, 0.86], [1, colors.ink, 0.95]) +
      rightGradient('m', [0, '#000000'], [0.217, '#ffffff'], [1, '#ffffff']) +
      '<mask id="k"><path d="M0 0H470V220H0Z" fill="url(#m)"/></mask>' +
      path('M0 0H470V220H0Z', 'url(#f)', 'mask="url(#k)"'),
  );
