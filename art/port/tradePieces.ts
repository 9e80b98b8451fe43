/*
 * Draws the pieces of a trading board as SVG: the sea, the markers on it, the faces of a die and a
 * news bubble. The pieces don't depend on each other. tradePieces holds functions by name, so
 * nothing is drawn before it is asked for; newsBubble stands outside the table because it needs to
 * know whether the news is bad.
 */
import { noise } from '../draw/noise';
import { colors } from '../draw/palette';
import { circle, downGradient, line, path, roundGradient, svg } from '../draw/svg';
import { terrain } from '../solids/terrain';

/** Open water in flat faces; the design's 1280 by 720 lie in its middle. */
function sea(): string {
  const waves = noise(17);
  return svg(
    { width: 1700, height: 960, view: [-210, -120, 1700, 960] },
    path('M-210 -120H1490V840H-210Z', '#113c58') +
      terrain({
        columns: 56,
        rows: 34,
        seed: 3,
        relief: 0.08,
        // The larger the factors, the smaller the waves; u gets more than v because the sea is
        // wider than it is high.
        height: (u, v) => waves(u * 12, v * 9),
        // Three flat steps instead of a blend: 0.5 gives the middle blue. The lowest step equals
        // the background's colour, so those faces merge with it.
        color: (h) => (h > 0.56 ? '#184f6d' : h > 0.48 ? '#154a68' : '#113c58'),
        // For u and v from 0 to 1 the grid reaches 30 past the picture on all sides, which keeps
        // its outer edge out of sight.
        place: (u, v) => [-240 + u * 1760, -150 + v * 1020],
      }) +
      downGradient('veil', [0, '#0b121b', 0.6], [0.2, '#0b121b', 0], [0.8, '#0b121b', 0], [1, '#0b121b', 0.6]) +
      path('M-210 -120H1490V840H-210Z', 'url(#veil)'),
  );
}

/** The ring and the light around the city where the ship lies. */
const here = () =>
  svg(
    { width: 300, height: 190, view: [-150, -95, 300, 190] },
    roundGradient('here', [
      [0, colors.amber, 0.4],
      [1, colors.amber, 0.08],
    ]) +
      '<ellipse rx="136" ry="84" fill="url(#here)"/>' +
      `<ellipse rx="130" ry="80" fill="none" stroke="${colors.amber}" stroke-width="3"/>` +
      `<ellipse rx="142" ry="89" fill="none" stroke="${colors.amber}" stroke-opacity=".5" stroke-width="1.5" stroke-dasharray="22 12"/>`,
  );

/** Where a roll can lead. */
const reach = () =>
  svg(
    { width: 290, height: 180, view: [-145, -90, 290, 180] },
    `<ellipse rx="130" ry="80" fill="${colors.cyan}" fill-opacity=".22" stroke="${colors.cyan}" stroke-width="4" stroke-dasharray="10 9"/>`,
  );

/** The ship's die has each number of legs twice. */
const pips: Record<number, readonly (readonly [number, number])[]> = {
  1: [[0, 0]],
  2: [
    [-13, -13],
    [13, 13],
  ],
  3: [
    [-15, -15],
    [0, 0],
    [15, 15],
  ],
};
/**
 * Returns a function, so die(1) in the table draws nothing yet. legs must be 1, 2 or 3; any other
 * number finds no pips and fails when the piece is drawn. The pips move 1 to the left because the
 * face runs from -36 to 34.
 */
const die = (legs: number) => () =>
  svg(
    { width: 120, height: 120, view: [-60, -60, 120, 120] },
    path('M-36 -44L28 -52L44 -36L36 36L-28 50L-46 30Z', '#8a5a10') +
      path('M-36 -36H34V36H-36Z', '#ffc858', `stroke="#fff0c8" stroke-width="3" stroke-linejoin="round"`) +
      pips[legs].map(([x, y]) => circle(x - 1, y, 7.5, '#3a2400')).join(''),
  );

/** A bubble with its tip below. */
export const newsBubble = (isBad: boolean) =>
  svg(
    { width: 152, height: 48 },
    path(
      'M10 1H151V29L142 38H84L76 47L68 38H1V10Z',
      isBad ? '#57222a' : '#1d4a36',
      `stroke="${isBad ? '#ff7a6a' : '#6fdc8c'}" stroke-width="2"`,
    ),
  );

/** What trade is played with. */
export const tradePieces: Record<string, () => string> = {
  sea,
  here,
  reach,
  die1: die(1),
  die2: die(2),
  die3: die(3),
  /** An action of the day. */
  mark: () => svg({ width: 17, height: 16 }, path('M5 0H17L12 16H0Z', '#ffffff')),
  wake: () => svg({ width: 60, height: 20 }, line('M2 10Q30 2 58 10M8 14Q30 8 52 14', '#bfeaf5', 2, 'opacity=".6"')),
};
