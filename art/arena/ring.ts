/*
 * Paints an arena at night and the pedestal for its middle, both as SVG text. The ring is built
 * from the outside in: ovals around x 640 cover one another, with the small lights of `crowd`
 * between them and beams, rays and embers on top. Its ids are fixed, so each gradient is defined
 * once in a picture.
 */
import { randomRow } from '../draw/random';
import { downGradient, path, short, svg } from '../draw/svg';
import { embers, fade, glow, rays } from '../draws/light';

/** Where the tournament is decided: stands full of small lights, and somebody in the middle. */

const oval = (y: number, rx: number, ry: number, fill: string, more = '') =>
  `<ellipse cx="640" cy="${y}" rx="${rx}" ry="${ry}" fill="${fill}"${more && ` ${more}`}/>`;

/**
 * Angles from pi to two pi have a sine of zero or less, so lights lie at or above y 470. `far`
 * from 1 to 1.8 spreads them outwards. Each light draws its angle first, then its distance;
 * another order moves the whole crowd.
 */
const crowd = () => {
  const random = randomRow(8);
  return Array.from({ length: 760 }, () => {
    const [angle, far] = [Math.PI + random() * Math.PI, 1 + random() * 0.8];
    const [x, y] = [640 + Math.cos(angle) * 590 * far, 470 + Math.sin(angle) * 260 * far];
    return `M${short(x - 2)} ${short(y)}l2 -3 2 3 -2 3z`;
  });
};

/**
 * With 1 it falls from x 1240 to 1300 at the top to x 600 to 790 at y 520; -1 mirrors that around
 * 640.
 */
const beam = (side: number) =>
  path(
    `M${640 + side * 660} -270H${640 + side * 600}L${640 - side * 40} 520H${640 + side * 150}Z`,
    '#ffe2a0',
    'opacity=".1"',
  );

const ring = () => {
  // Made once and cut in two: 500 dim lights and 260 bright ones. Their places are random, so both
  // kinds mix.
  const lights = crowd();
  const win = { count: 24, seed: 5, reach: 760, from: 40, width: 9 };
  return svg(
    { width: 1740, height: 1120, view: [-230, -270, 1740, 1120] },
    downGradient('night', [0, '#07070f'], [0.24, '#0a0a18'], [0.56, '#2a1226'], [0.9, '#0a0a12']) +
      path('M-230 -270H1510V850H-230Z', 'url(#night)') +
      oval(470, 1060, 470, '#1a1024') +
      oval(470, 790, 330, '#241430') +
      path(lights.slice(0, 500).join(''), '#c8704a', 'opacity=".6"') +
      path(lights.slice(500).join(''), '#ffe2a0', 'opacity=".85"') +
      oval(480, 590, 236, '#120c18') +
      downGradient('sand', [0, '#5a2a30'], [1, '#1c1018']) +
      oval(490, 560, 212, 'url(#sand)', 'stroke="#ffb648" stroke-opacity=".5" stroke-width="2"') +
      oval(500, 330, 112, 'none', 'stroke="#ffb648" stroke-opacity=".4" stroke-width="3"') +
      beam(-1) +
      beam(1) +
      rays(640, 290, fade(0, '#ffe2a0', 0.6, 1, '#ffb52e', 0), win) +
      glow('crown', 640, 290, 260, 270, fade(0, '#ffe2a0', 0.7, 0.5, '#ffb52e', 0.26, 1, '#ffb52e', 0)) +
      path(embers(80, 4, [380, 70, 520, 420], 3), '#ffe2a0'),
  );
};

/** What the champion stands on. */
const pedestal = () =>
  svg(
    { width: 344, height: 120, view: [468, 452, 344, 120] },
    oval(536, 170, 34, '#0a0a12', 'opacity=".7"') +
      path('M500 486V520A140 30 0 0 0 780 520V486Z', '#8a5a1c') +
      path('M560 514V547A140 30 0 0 0 720 547V514Z', '#d89a2e') +
      oval(486, 140, 30, '#ffd27a') +
      oval(484, 112, 22, '#b9802a'),
  );

export const ringPieces = { ring, pedestal };
