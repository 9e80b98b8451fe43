/*
 * Draws the night scene of a camp between giant ribs, and its campfire as a picture of its own.
 * Bones, logs, flames and crew are built as solids and handed to `drawSolids`; sky, hills, sand
 * and drifts are flat paths. What comes later in a string covers what came before, so both
 * pictures are put together from back to front.
 */
import { stars } from '../backgrounds/sky';
import type { Tones } from '../draw/palette';
import { downGradient, path, short, svg } from '../draw/svg';
import { band, haze, motes, room } from '../places/hall';
import { crew } from '../solids/furniture';
import { drawSolids, halosOf } from '../solids/render';
import { loft, move, type Paint, type Solid, turn } from '../solids/solid';

/** The hunters' camp lies in the ribs of something that they didn't kill. */

const bone: Tones = { dark: '#4a3a4a', mid: '#a48f8a', light: '#f4e4c8' };
const wood: Tones = { dark: '#3a221c', mid: '#6f4630', light: '#b8794a' };
/**
 * `glow` makes the flames shine by themselves, and `campfire` puts the result of `halosOf` into
 * its defs for them.
 */
const fire: Paint = { dark: '#c4480f', mid: '#ff9a2e', light: '#ffe6b0', glow: true };

/** Ribs right and left, the near ones out of the picture; the sand has grown over their feet. */
function ribs(): string {
  // Three pairs with sizes 1, 1.34 and 1.68. The larger a pair, the larger its z too, so the
  // biggest ribs stand nearest to the viewer.
  const each = [0, 1, 2].flatMap((i) => [-1, 1].map((side) => ({ i, side, size: 1 + i * 0.34 })));
  const solids = each.flatMap(({ i, side, size: s }) =>
    loft(
      bone,
      [560 * s, 18 * s, 20, side * 150 * s, i * 90, 6],
      [500 * s, 34 * s, 26, side * 300 * s, i * 90, 9],
      [360 * s, 40 * s, 30, side * 396 * s, i * 90, 10],
      [170 * s, 38 * s, 30, side * 420 * s, i * 90, 10],
      [-40, 34 * s, 30, side * 380 * s, i * 90, 9],
    ),
  );
  // Both paths of a drift start with the same crest: the first closes the whole mound in the dark
  // colour, the second lays a lighter left flank on it.
  const drifts = each.map(({ side, size }) => {
    const [x, w] = [side * 390 * size, 74 * size];
    const crest = `M${short(x - w)} 62Q${short(x - w * 0.3)} 2 ${short(x + w * 0.2)} 10`;
    return (
      path(`${crest}T${short(x + w * 1.2)} 62Z`, '#4a2838') +
      path(`${crest}Q${short(x - w * 0.2)} 20 ${short(x - w)} 62Z`, '#7a4448')
    );
  });
  // The drifts must follow the solids, as they hide the feet of the ribs.
  return drawSolids(solids, { place: { rim: '#ffb060', floor: '#6a2a3a' } }) + drifts.join('');
}

/**
 * `y` is the underside; the section at `y + h` goes first because `loft` wants its sections from
 * the top down.
 */
const block = (paint: Paint, x: number, y: number, z: number, w: number, h: number, d: number, cut = 0) =>
  loft(paint, [y + h, w, d, x, z, cut], [y, w, d, x, z, cut]);

export function campfire(): string {
  // Everything is tilted together by 16 degrees at the end, which lowers what is near and shows
  // the camp a little from above. Three logs through one middle, 60 degrees apart, give a star of
  // six ends.
  const solids: Solid[] = turn(
    [
      ...[0, 60, 120].flatMap((angle) => turn(block(wood, 0, 0, 0, 74, 11, 12, 3), [0, angle, 0])),
      ...loft(fire, [78, 3, 3, 6], [44, 18, 18, -2, 0, 5], [8, 34, 34, 0, 0, 10]),
      ...loft(fire, [48, 3, 3, 20, 8], [18, 14, 14, 16, 8, 4], [6, 10, 10, 14, 8, 3]),
      ...move(block(wood, 0, 0, 0, 70, 16, 18, 4), [-112, 0, 20]),
      ...crew(-128, 20, 0, 60, 12),
      ...crew(-100, 20, 3, 70, 12),
      ...crew(66, 20, 1, -70),
    ],
    [16, 0, 0],
  );
  return svg(
    { width: 250, height: 150, view: [-160, -96, 250, 150] },
    `<defs>${halosOf(solids)}</defs>${drawSolids(solids)}`,
  );
}

export const huntersCamp = () =>
  room(
    `<defs>${downGradient('night', [0, '#0a0a1e'], [0.4, '#2a1c48'], [0.54, '#6a3a68'], [0.66, '#c8705a'], [1, '#100c18'])}${downGradient('sand', [0, '#5a3040'], [0.3, '#3a2030'], [1, '#100c18'])}</defs>` +
      band(-130, 850, 'url(#night)') +
      stars(300, [-230, -130, 1740, 440], 8) +
      path('M1016 108A42 42 0 1 1 972 168A46 46 0 0 0 1016 108Z', '#ffe9d0') +
      path('M-230 430L60 396L240 420L420 380L600 416L820 386L1010 420L1200 392L1510 416V520H-230Z', '#3a2248') +
      path('M-230 470Q640 444 1510 470V850H-230Z', 'url(#sand)') +
      haze(486, 340, 360, '#ff8a4a', 0.6) +
      `<g transform="translate(486 590) scale(.98)">${ribs()}</g>` +
      haze(300, 606, 380, '#ffc070', 0.5) +
      motes(80, '#ffb870', 5, 0.9),
  );
