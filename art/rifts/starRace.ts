import { stars } from '../backgrounds/sky';
import { downGradient, group, line, type Point, path, short } from '../draw/svg';
import { fade, glow } from '../draws/light';
import { everywhere, place } from '../events/place';
import { days } from './days';
import { landmarks } from './landmarks';
import { shore } from './shore';

const way = (points: readonly Point[]) => points.map(([x, y]) => `${short(x)} ${short(y)}`).join('L');
/** A day of each landmark, left to right. */
const shown = [5, 2, 8];
const edges: Point[][] = [
  [
    [176, -120],
    [196, 180],
    [170, 400],
    [190, 640],
  ],
  [
    [322, -120],
    [288, 170],
    [316, 380],
    [296, 660],
  ],
  [
    [430, -120],
    [452, 190],
    [424, 400],
    [450, 670],
  ],
  [
    [588, -120],
    [560, 180],
    [590, 390],
    [566, 650],
  ],
];

/** The star race: three landmarks fell through one tear, and each brings its stars along. */
export function starRace(): string {
  const parts = shown.map((day, i) => {
    const shape = `M${way(edges[i])}L${way([...edges[i + 1]].reverse())}Z`;
    const middle = (edges[i][2][0] + edges[i + 1][2][0]) / 2;
    const view = group(
      `translate(${middle} ${380 + (i % 2) * 24}) scale(.86)`,
      shore(days[day], landmarks[i], `s${i}`, i * 300),
    );
    return `<clipPath id="c${i}"><path d="${shape}"/></clipPath><g clip-path="url(#c${i})">${view}</g>${line(shape, '#efdcff', 3)}`;
  });
  return place(
    downGradient('night', [0, '#241048'], [0.5, '#5a2c9a'], [0.8, '#2a1250'], [1, '#0e0620']) +
      path(everywhere, 'url(#night)') +
      stars(260, [-210, -120, 1700, 960], 6) +
      glow('tear', 380, 300, 620, 460, fade(0, '#f0d8ff', 0.9, 0.5, '#b46cff', 0.5, 1, '#b46cff', 0)) +
      parts.join(''),
  );
}
