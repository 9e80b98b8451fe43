/*
 * Draws one round picture from parts centred on 0, 0, each painted over the one before: halo, dark
 * disc, teeth, two rings and star. A single tooth or ray is drawn upright and copied round the
 * middle.
 */
import { colors } from '../draw/palette';
import { circle, group, path, roundGradient, svg } from '../draw/svg';

const size = 240;
const teeth = 24;

/** The stamp that closes a chapter: a toothed wheel around a star. */
export function chapterSeal(): string {
  const around = (count: number, body: string) =>
    Array.from({ length: count }, (_, index) => group(`rotate(${(index * 360) / count})`, body)).join('');
  const ring = (radius: number, width: number) =>
    `<circle r="${radius}" fill="none" stroke="${colors.amber}" stroke-width="${width}"/>`;
  // The right half of a ray; its mirror image gets the darker colour.
  const ray = 'M0 -62L14 -18L0 0Z';
  return svg(
    { width: size, height: size, view: [-size / 2, -size / 2, size, size] },
    roundGradient('light', [
      [0, colors.amber, 0.35],
      [1, colors.amber, 0],
    ]) +
      circle(0, 0, 118, 'url(#light)') +
      circle(0, 0, 88, '#0f1824', 'opacity=".92"') +
      around(teeth, path('M-5 -104H5L3 -92H-3Z', colors.amber)) +
      ring(88, 6) +
      ring(76, 1.5) +
      around(5, path(ray, '#ffd982') + group('scale(-1 1)', path(ray, '#d8861a'))),
  );
}
