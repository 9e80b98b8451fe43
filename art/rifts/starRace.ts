/*
 * Draws two pictures of the star race: a night sky with a glowing tear, and three splinters that
 * each show one landmark on one day. Corner lists, shown days and landmarks are matched by index,
 * so their orders must change together.
 */
import { stars } from '../backgrounds/sky';
import { downGradient, group, line, type Point, path, short, svg } from '../draw/svg';
import { fade, glow } from '../draws/light';
import { everywhere, place } from '../events/place';
import { days } from './days';
import { landmarks } from './landmarks';
import { shore } from './shore';

const way = (points: readonly Point[]) => points.map(([x, y]) => `${short(x)} ${short(y)}`).join('L');
/** A day of each landmark, left to right. */
const shown = [5, 2, 8];
const splinters: Point[][] = [
  [
    [205, 186],
    [286, 170],
    [317, 208],
    [304, 356],
    [258, 368],
    [198, 330],
  ],
  [
    [332, 176],
    [407, 168],
    [432, 240],
    [416, 362],
    [354, 368],
    [319, 300],
  ],
  [
    [449, 170],
    [531, 188],
    [560, 262],
    [540, 350],
    [474, 368],
    [434, 318],
  ],
];

/** The star race: three landmarks fell through one tear, and each brings its stars along. */
export const starSplinters = () =>
  svg(
    { width: 376, height: 206, view: [194, 165, 376, 206] },
    splinters
      .map((corners, i) => {
        const shape = `M${way(corners)}Z`;
        // The mean of the corners puts the view behind its splinter: the first six sum to 1568,
        // which gives about 261.
        const middle = corners.reduce((sum, [x]) => sum + x, 0) / corners.length;
        const view = group(
          `translate(${middle} 336) scale(.56)`,
          shore(days[shown[i]], landmarks[i], `s${i}`, i * 300),
        );
        // The clip sits on a group without a transform, so the corners keep the picture's measure
        // while the view inside is shrunk. The line follows outside the clip and so covers the cut
        // edge.
        return `<clipPath id="c${i}"><path d="${shape}"/></clipPath><g clip-path="url(#c${i})">${view}</g>${line(shape, '#efdcff', 3)}`;
      })
      .join(''),
  );

/** The tear that they fell through. */
export const starRace = () =>
  place(
    downGradient('night', [0, '#241048'], [0.5, '#5a2c9a'], [0.8, '#2a1250'], [1, '#0e0620']) +
      path(everywhere, 'url(#night)') +
      stars(260, [-210, -120, 1700, 960], 6) +
      glow('tear', 380, 300, 620, 460, fade(0, '#f0d8ff', 0.9, 0.5, '#b46cff', 0.5, 1, '#b46cff', 0)),
  );
