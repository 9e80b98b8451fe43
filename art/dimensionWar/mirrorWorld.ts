/*
 * Paints a ruined skyline above a shore line and a whole, lit one hanging upside down below it,
 * and a ring gate that shows the same two halves. Towers are made as path data standing on y 0,
 * which lets one mirroring put them into the glass. The shapes are kept apart from their finished
 * pictures so that city and gate can also be joined in one scene. Fixed seeds give the same city
 * on each run.
 */
import { gateView, shore } from '../../src/pve/dimensionWar/map/mapView';
import { randomRow } from '../draw/random';
import { circle, downGradient, group, line, path, short, svg } from '../draw/svg';
import { embers, fade, glow } from '../draws/light';
import { band, room } from '../places/hall';
import { block } from '../solids/furniture';
import { drawSolids } from '../solids/render';
import { move, type Solid, turn } from '../solids/solid';
import { pale, stone } from './stops';

/** A city in ruins on a floor of black glass; in the glass it still stands, and somebody lives there. */

const [left, right] = [-230, 1510];

interface Skyline {
  seed: number;
  tall: number;
  /** Broken above the glass, whole in it. */
  isWhole: boolean;
}

/**
 * Walks from left to right, adding a tower and then a gap of up to 12. A tower is at least 12
 * wide, so the walk ends, though the last one may stick out past the right end.
 */
function skyline({ seed, tall, isWhole }: Skyline, from = left, to = right) {
  const random = randomRow(seed);
  let [towers, lights] = ['', ''];
  for (let x = from; x < to; ) {
    const [w, h, cut, lean] = [12 + random() * 26, tall * (0.25 + random() ** 2 * 0.9), random(), random()];
    // The heights of the left and right edge. A ruin keeps 0.35 to 0.75 of its height on the left
    // and 0.2 to 0.7 on the right.
    const [a, b] = isWhole ? [h, h] : [h * (0.35 + cut * 0.4), h * (0.2 + lean * 0.5)];
    // Whole towers get a low gable. In a ruin the middle lies below the higher edge: heights of 55
    // and 45 give 39.6, a notch.
    const top = isWhole ? h * 1.12 : Math.max(a, b) * 0.72;
    towers += `M${short(x)} 0V${short(-a)}L${short(x + w * 0.5)} ${short(-top)}L${short(x + w)} ${short(-b)}V0Z`;
    if (isWhole)
      for (let y = 8; y < h - 6; y += 9)
        for (let at = 4; at < w - 5; at += 7) if (random() < 0.5) lights += `M${short(x + at)} ${short(-y)}h3v4h-3z`;
    x += w + random() * 12;
  }
  return { towers, lights };
}

export const city = () => room(cityShapes());

export function cityShapes(): string {
  const far = skyline({ seed: 4, tall: 110, isWhole: false });
  const near = skyline({ seed: 9, tall: 176, isWhole: false });
  const alive = skyline({ seed: 4, tall: 132, isWhole: true });
  // Streaks of light on the glass. The remainder scatters them sideways, and the square widens
  // their spacing towards the viewer, from 10 below the shore to 347.5, while they grow longer and
  // fainter.
  const shine = Array.from({ length: 16 }, (_, i) =>
    path(
      `M${((i * 397) % 1500) - 140} ${shore + 10 + i * i * 1.5}h${90 + i * 12}l-16 ${1 + i * 0.2}h${-70 - i * 10}z`,
      '#d8ff9a',
      `opacity="${short(0.26 - i * 0.013)}"`,
    ),
  );
  // Painted from back to front: the dawn must follow both bands, as it spreads over the shore
  // line, and come before the towers, which stand dark against it.
  return (
    downGradient('air', [0, '#04090d'], [0.5, '#0c2a33'], [0.86, '#2f6a62'], [1, '#a8c98a']) +
    band(-130, shore, 'url(#air)') +
    downGradient('glass', [0, '#c8f088'], [0.07, '#5f9a52'], [0.26, '#1c4a3c'], [0.6, '#0a1f20'], [1, '#050c10']) +
    band(shore, 850, 'url(#glass)') +
    glow('dawn', gateView.x, shore, 520, 260, fade(0, '#efffc8', 0.9, 0.3, '#9be84a', 0.4, 1, '#3f8a4a', 0)) +
    group(`translate(0 ${shore})`, path(far.towers, '#2a5a58') + path(near.towers, '#0f2a30')) +
    group(
      `translate(0 ${shore}) scale(1 -1)`,
      path(alive.towers, '#2f7a4a', 'opacity=".75"') + path(alive.lights, '#f4ffc8', 'opacity=".85"'),
    ) +
    line(`M${left} ${shore}H${right}`, '#f4ffc8', 2, 'opacity=".8"') +
    shine.join('') +
    path(embers(70, 5, [-160, 90, 1600, 560], 2.4), '#e4ffb0', 'opacity=".7"')
  );
}

const radius = 128;
const ring = (thick: number): Solid[] =>
  Array.from({ length: 20 }, (_, i) => {
    // About 43.5 wide where a twentieth of the circle is about 40, so neighbours overlap and the
    // ring has no gaps.
    const part = block(i % 3 ? stone : pale, 0, -thick / 2, 0, radius * 0.34, thick, thick * 1.3, thick * 0.2);
    // Moved out first, then turned round the middle in steps of 18 degrees. Turned first, all the
    // parts would end up in one place.
    return turn(move(part, [0, radius, 0]), [0, 0, i * 18]);
  }).flat();

/** A ring that stands in the shore: half of it is only in the glass, and behind it the lights are on. */
export const gate = () => {
  const { reach } = gateView;
  return svg({ width: reach * 2, height: reach * 2, view: [-reach, -reach, reach * 2, reach * 2] }, gateShapes());
};

/**
 * Its ids must differ from those in cityShapes, since both can end up in the same picture.
 */
export function gateShapes(): string {
  const { reach } = gateView;
  // The whole ring, in spite of the name. It is drawn twice below, once cut to the part above the
  // shore and once, paler, to the part in the glass.
  const half = drawSolids(turn(ring(26), [0, -16, 0]), { place: { rim: '#d8ff9a', floor: '#2f6a4a' } });
  const alive = skyline({ seed: 4, tall: 132, isWhole: true }, -reach, reach);
  const upsideDown = group('scale(1 -1)', path(alive.towers, '#4f8a3a', 'opacity=".6"'));
  // Two colours share the stop at 0.5, which makes a hard horizon at y 0. The disc goes first and
  // reaches slightly under the ring, so its rim stays hidden.
  return (
    downGradient('beyond', [0, '#4fae9a'], [0.3, '#b8f0a0'], [0.5, '#fdffe8'], [0.5, '#f4ffc8'], [1, '#6fc84a']) +
    glow('door', 0, 0, reach, reach, fade(0.5, '#d8ff9a', 0.55, 1, '#9be84a', 0)) +
    circle(0, 0, radius - 10, 'url(#beyond)') +
    `<clipPath id="in"><circle r="${radius - 11}"/></clipPath><g clip-path="url(#in)">` +
    `${path(alive.towers, '#5f9a5a')}${path(alive.lights, '#fdffe0')}${upsideDown}</g>` +
    `<clipPath id="up"><path d="M-${reach} -${reach}H${reach}V0H-${reach}Z"/></clipPath>` +
    `<clipPath id="down"><path d="M-${reach} 0H${reach}V${reach}H-${reach}Z"/></clipPath>` +
    `<g clip-path="url(#up)">${half}</g><g clip-path="url(#down)" opacity=".62">${half}</g>`
  );
}
