/*
 * Draws a scrapyard at night and, separately, a boss in a lit pen. `stacks` is used twice, small
 * and dim for the distance, larger and clearer in front, with haze between the two for depth.
 * Beams and lamps are fills that refer to gradients by id, so the defs in `scrapyard` and `pen`
 * have to contain those names.
 */
import { BOSSES } from '../../content/enemies';
import { mixColors } from '../draw/palette';
import { randomRow } from '../draw/random';
import { downGradient, path, roundGradient, svg } from '../draw/svg';
import { band, haze, motes, room } from '../places/hall';
import { unitShapes } from '../units/portrait';

/** Where whoever is beaten every day is thrown out, and gets up again overnight. */

const paints = ['#7a3f2c', '#3a4f64', '#8a6a2a', '#2f5a6a', '#5a4a6a'];

/** Containers as flat faces: front, lit top, ribs. */
function stacks(foot: number, size: number, seed: number, far: number): string {
  const random = randomRow(seed);
  let out = '';
  // Columns are 1.9 sizes apart, while a container can reach 2.1 sizes from the column's start:
  // neighbours may overlap a little, and the right one then lies on top.
  for (let x = -240; x < 1520; x += size * 1.9) {
    const high = 1 + Math.floor(random() * 4);
    for (let i = 0; i < high; i++) {
      const [w, h] = [size * (1.7 + random() * 0.2), size * 0.72];
      // Counted upwards from `foot`, so container 0 rests on it and the next stands on its top
      // edge.
      const [left, top] = [x + random() * size * 0.2, foot - (i + 1) * h];
      const color = mixColors(paints[Math.floor(random() * paints.length)], '#0c1420', far);
      // One rib in the middle of each eighth of the width, 4 short of both edges; `h` therefore
      // has to be above 8.
      const ribs = Array.from(
        { length: 8 },
        (_, k) => `M${left + (w * (k + 0.5)) / 8} ${top + 4}v${h - 8}h2v${8 - h}z`,
      );
      out +=
        path(`M${left} ${top}h${w}v${h}h${-w}z`, color) +
        path(`M${left} ${top}h${w}v3h${-w}z`, mixColors(color, '#ffd9a0', 0.3)) +
        path(ribs.join(''), mixColors(color, '#060b12', 0.45));
    }
  }
  return out;
}

/**
 * `lean` shifts the foot of the beam by 620 times its value: the lamp at 150 with 0.32 lights the
 * ground around 348, from 88 to 608. Mast and lamps follow the beam and cover its tip.
 */
const floodlight = (x: number, lean: number) =>
  path(`M${x} 90L${x + lean * 620 - 260} 720H${x + lean * 620 + 260}Z`, 'url(#beam)') +
  path(`M${x - 4} 90h8V600h-8Z`, '#121c28') +
  path(`M${x - 46} 66h92v26h-92Z`, '#1b2838') +
  path(`M${x - 40} 72h34v14h-34ZM${x + 6} 72h34v14h-34Z`, '#fff0c8');

/**
 * The ground starts at 556 and so covers the last 4 units of the front stacks, which stand on 560.
 */
export const scrapyard = () =>
  room(
    `<defs>${downGradient('night', [0, '#070b16'], [0.5, '#17243a'], [0.72, '#3a3a4c'], [1, '#0b121b'])}${downGradient('beam', [0, '#ffe6b0', 0.34], [0.7, '#ffe6b0', 0.05], [1, '#ffe6b0', 0])}</defs>` +
      band(-130, 850, 'url(#night)') +
      stacks(470, 58, 4, 0.76) +
      haze(640, 470, 760, '#ffb868', 0.22) +
      stacks(560, 92, 9, 0.52) +
      band(556, 850, '#131b26') +
      floodlight(150, 0.32) +
      floodlight(1130, -0.32) +
      motes(40, '#ffe2a0', 3, 0.6),
  );

/** A boss in its pen: the light falls on it from above. */
export function pen(floor: number): string {
  // Floors count from 1, and the bosses start again after the last one; floor 0 would give the
  // index -1 and no boss.
  const boss = String(BOSSES[(floor - 1) % BOSSES.length]);
  // Five tints in turn: floor 1 takes the second, floor 5 the first.
  const tint = ['#5a3a2a', '#24465c', '#4c3b1c', '#1f4a4a', '#3c2f52'][floor % 5];
  // Wall, bars, beam, floor and pool of light come first; the boss is last, so that nothing covers
  // it.
  return svg(
    { width: 260, height: 330, view: [-420, -910, 840, 1066] },
    `<defs>${downGradient('wall', [0, mixColors(tint, '#060b12', 0.7)], [1, tint])}${roundGradient('lamp', [
      [0, '#ffe6b0', 0.55],
      [0.6, '#ffe6b0', 0.14],
      [1, '#ffe6b0', 0],
    ])}</defs>` +
      path('M-420 -910H420V156H-420Z', 'url(#wall)') +
      path(
        Array.from({ length: 14 }, (_, i) => `M${-412 + i * 62} -910h10V-40h-10z`).join(''),
        mixColors(tint, '#060b12', 0.5),
        'opacity=".7"',
      ) +
      path('M-60 -910H60L330 20H-330Z', '#ffe6b0', 'opacity=".1"') +
      path('M-420 -50H420V156H-420Z', mixColors(tint, '#060b12', 0.6)) +
      '<ellipse cy="10" rx="380" ry="74" fill="url(#lamp)"/>' +
      unitShapes(boss, { rim: '#ffd9a0', floor: tint }, 2.4),
  );
}
