/*
 * Draws two goods of the shop as SVG: an open container on the quay and a cup of coffee. Both are
 * stacks of shapes in which the later covers the earlier, so the order of the pieces is the order
 * of depth. delivery takes a tint and returns the function that draws, while coffee draws at once.
 */
import { circle, downGradient, group, line, path, roundGradient, svg } from '../draw/svg';

/**
 * The sizes are radii, half of what is seen: 122 round x 200 spans 78 to 322. The last argument
 * goes into the tag as it is, for further attributes.
 */
const ellipse = (x: number, y: number, wide: number, high: number, fill: string, more = '') =>
  `<ellipse cx="${x}" cy="${y}" rx="${wide}" ry="${high}" fill="${fill}" ${more}/>`;

/**
 * Read by position as edge, face and shade, from light to dark, so a new tint needs its three
 * colours in that order.
 */
const steel = { cyan: ['#2c6478', '#1b4354', '#12303e'], amber: ['#9a5a24', '#6e3d18', '#4a2810'] } as const;

/** Ribs of a container's door, from top to foot. */
const ribs = (from: number, to: number, color: string) =>
  [0.2, 0.4, 0.6, 0.8].map((part) => line(`M${from + (to - from) * part} 60V396`, color, 5, 'opacity=".8"')).join('');

/** A container on the quay, opened this morning: whatever it brings stands in its light. */
export const delivery = (tint: keyof typeof steel) => () => {
  const [edge, face, shade] = steel[tint];
  // Mirrored about x 200; the right door's ribs run from 386 down to 316 for that reason. The
  // doors come after the lamp, whose circle spans 50 to 350, so they cover the light that spills
  // past the walls at 84 and 316.
  const container =
    path('M84 30H316V400H84Z', shade) +
    path('M98 46H302V398H98Z', 'url(#inside)') +
    path('M98 46L132 78V372L98 398ZM302 46L268 78V372L302 398Z', '#2a1c12', 'opacity=".55"') +
    circle(200, 96, 150, 'url(#lamp)') +
    path('M98 398H302L372 470H28Z', '#ffd890', 'opacity=".26"') +
    path('M84 30L14 58V420L84 400Z', face) +
    path('M316 30L386 58V420L316 400Z', face) +
    ribs(14, 84, edge) +
    ribs(386, 316, edge) +
    line('M84 30L14 58V420L84 400M316 30L386 58V420L316 400', edge, 3) +
    line('M66 60V392M334 60V392', '#c9d4dc', 3, 'opacity=".6"') +
    path('M78 18H322V40H78Z', edge) +
    line('M98 46H302', '#ffe6b0', 2, 'opacity=".7"') +
    ellipse(200, 408, 122, 15, '#05090e', 'opacity=".55"');
  // Defines the gradients that the container refers to by id. The container is squeezed to .87 of
  // its height, which brings its foot from 400 to 348, just below the quay's edge at 344.
  return svg(
    { width: 400, height: 470 },
    downGradient('sky', [0, '#0c1626'], [0.75, '#2a3f55'], [1, '#3a4450']) +
      downGradient('inside', [0, '#3a2a1c'], [0.6, '#c98a3e'], [1, '#ffd890']) +
      roundGradient('lamp', [
        [0, '#fff2cc', 0.95],
        [0.35, '#ffd890', 0.4],
        [1, '#ffd890', 0],
      ]) +
      path('M0 0H400V470H0Z', 'url(#sky)') +
      path('M0 344H400V470H0Z', '#141d26') +
      group('scale(1 .87)', container),
  );
};

/** A cup from the fleet's canteen. */
export const coffee = () =>
  svg(
    { width: 200, height: 200 },
    downGradient('cup', [0, '#f4ecd8'], [1, '#c8b898']) +
      roundGradient('warm', [
        [0, '#ffcf80', 0.5],
        [1, '#ffcf80', 0],
      ]) +
      circle(100, 110, 96, 'url(#warm)') +
      line(
        'M74 62C62 46 88 38 74 18M102 58C90 40 118 32 102 10M130 62C118 46 144 38 130 18',
        '#f4ecd8',
        5,
        'opacity=".45"',
      ) +
      ellipse(96, 174, 78, 14, '#8a7a60') +
      ellipse(96, 170, 78, 13, '#e4d8bc') +
      line('M142 98C178 94 178 142 134 138', '#d8c8a8', 12) +
      path('M44 82H148L136 160Q134 168 124 168H68Q58 168 56 160Z', 'url(#cup)') +
      path('M118 82H148L136 160Q134 168 124 168H108Z', '#a89470', 'opacity=".35"') +
      ellipse(96, 82, 52, 12, '#efe4cc') +
      ellipse(96, 83, 45, 9, '#4a2a16') +
      ellipse(88, 81, 18, 3, '#8a5a34') +
      group('translate(92 126)', path('M-16 8L0 -16L16 8L8 8L0 -3L-8 8Z', '#e0602c')),
  );
