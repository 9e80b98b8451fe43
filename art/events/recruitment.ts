/*
 * Draws an evening street before a lit doorway as one SVG string, with three unit figures in a
 * queue. Later shapes cover earlier ones, so the houses come first, then the ground, the glow and
 * the door, and the figures last. `queue` runs from the farthest to the nearest, each lower and
 * larger than the one before, so a nearer figure may overlap the one behind it.
 */
import { mixColors } from '../draw/palette';
import { downGradient, line, path, roundGradient, svg } from '../draw/svg';
import { unitShapes } from '../units/portrait';

const light = { rim: '#ffd090', floor: '#8a4a2a' };

/** Who stands in the queue, the last one first: unit, place and size. */
const queue = [
  ['24501', 250, 560, 0.36],
  ['21501', 380, 582, 0.42],
  ['26502', 540, 604, 0.5],
] as const;

/** Before the recruiting office, in the evening. */
export const recruitingOffice = () =>
  svg(
    { width: 1700, height: 960, view: [-210, -120, 1700, 960] },
    downGradient('street', [0, '#2a1c34'], [0.6, '#6a3440'], [1, '#2a1820']) +
      roundGradient('door', [
        [0, '#ffe0a0', 0.85],
        [0.4, '#ffb060', 0.3],
        [1, '#ffb060', 0],
      ]) +
      path('M-210 -120H1490V840H-210Z', 'url(#street)') +
      Array.from({ length: 12 }, (_, i) => {
        const x = -200 + i * 140;
        // 97 and 130 share no factor, so the twelve heights all differ, within 180 to 309: 180,
        // 277, 244 and so on.
        const tall = 180 + ((i * 97) % 130);
        const wall = mixColors('#3a2236', '#1a1020', (i % 3) / 3);
        return path(`M${x} 570V${570 - tall}H${x + 132}V570Z`, wall);
      }).join('') +
      path('M-210 570H1490V840H-210Z', '#1c1218') +
      line('M-210 570H1490', '#c87a4a', 2, 'opacity=".4"') +
      `<ellipse cx="740" cy="480" rx="330" ry="300" fill="url(#door)"/>` +
      path('M660 600V300H880V600Z', '#4a2a1c') +
      path('M686 600V330H854V600Z', '#ffdc98') +
      path('M640 262H900V306H640Z', '#c0392b') +
      line('M664 284H876', '#ffe9c0', 8, 'stroke-dasharray="26 10"') +
      path('M686 600H854L960 700H600Z', '#ffc870', 'opacity=".35"') +
      queue
        .map(
          ([unit, x, y, scale]) =>
            `<ellipse cx="${x}" cy="${y}" rx="${190 * scale}" ry="${30 * scale}" fill="#05090e" opacity=".5"/><g transform="translate(${x} ${y}) scale(${scale})">${unitShapes(unit, light, 1.6)}</g>`,
        )
        .join(''),
  );
