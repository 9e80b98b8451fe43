import { stationScale as scale, views } from '../../src/port/hub/station';
import { skyDefs, stars } from '../backgrounds/sky';
import { noise } from '../draw/noise';
import { mixColors } from '../draw/palette';
import { downGradient, path, roundGradient, svg } from '../draw/svg';
import { traderPicture } from '../ships/ship';
import { drawSolids, halosOf } from '../solids/render';
import { move } from '../solids/solid';
import { terrain } from '../solids/terrain';
import { portSolids } from './station';

const light = { rim: '#9fe6ff', floor: '#2f7f9f' };
/** Light falls off towards the ground, which for a floating deck lies far below. */
const lift = 400;

const part = (name: keyof typeof views) => () => {
  const solids = move(portSolids[name](), [0, lift, 0]);
  const [left, top, width, height] = views[name];
  return svg(
    { width: width * scale, height: height * scale, view: [left, top - lift, width, height] },
    `<defs>${halosOf(solids)}</defs>${drawSolids(solids, { place: light, edge: 0.3 })}`,
  );
};

/** The world below: flat faces under a thick air, its edge bent. */
function world(): string {
  const hills = noise(31);
  return terrain({
    columns: 38,
    rows: 13,
    seed: 6,
    relief: 0.1,
    height: (u, v) => hills(u * 11, v * 6 + 3),
    color: (h, _u, v) =>
      mixColors(
        h > 0.53 ? mixColors('#2a6478', '#4f94a0', (h - 0.53) * 4) : mixColors('#12395a', '#1c567a', h),
        '#0c1a2a',
        Math.min(0.82, v * 1.3),
      ),
    place: (u, v) => [-290 + u * 1860, 372 + (u - 0.5) ** 2 * 460 + v * 520],
  });
}

/** Orbit at dusk. The design's 1280 by 720 lie in its middle; wider and higher windows see more. */
const orbit = () =>
  svg(
    { width: 1700, height: 960, view: [-210, -120, 1700, 960] },
    `<defs>${skyDefs}` +
      downGradient('high', [0, '#050c17'], [0.6, '#17364f'], [1, '#7fc0d8']) +
      downGradient('haze', [0, '#a8e6f5', 0], [0.45, '#a8e6f5', 0.5], [1, '#5fb4d0', 0]) +
      roundGradient('warm', [
        [0, '#ffdfa8', 0.7],
        [0.4, '#ffb868', 0.2],
        [1, '#ffb868', 0],
      ]) +
      '</defs>' +
      path('M-210 -120H1490V840H-210Z', '#0c1a2a') +
      path('M-210 -120H1490V500H-210Z', 'url(#high)') +
      stars(280, [-210, -120, 1700, 460], 12) +
      world() +
      path('M-210 412Q640 290 1490 412V540Q640 410 -210 540Z', 'url(#haze)') +
      '<ellipse cx="940" cy="356" rx="420" ry="120" fill="url(#warm)"/>',
  );

/** Red, amber, green and white-blue: everybody sails here. */
const traderHues = [8, 40, 150, 205];

/** What the hub of the space port is made of. */
export const portPieces: Record<string, () => string> = {
  orbit,
  ...Object.fromEntries(traderHues.map((hue, i) => [`trader${i + 1}`, () => traderPicture(1 + (i % 3), hue, 112, 56)])),
  ...Object.fromEntries((Object.keys(views) as (keyof typeof views)[]).map((name) => [name, part(name)])),
};
