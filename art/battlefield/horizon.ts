import { ringedPlanet, skyDefs, stars } from '../backgrounds/sky';
import { mixColors } from '../draw/palette';
import { randomRow } from '../draw/random';
import { downGradient, path, roundGradient, short, svg } from '../draw/svg';
import type { Place } from './places';

/** The window of 1280 x 720 and what the camera shows when it turns: 200 more to either side, 360 more above. */
const [left, top, right, bottom] = [-200, -360, 1480, 720];
const band = (from: number, to: number) => `M${left} ${from}H${right}V${to}H${left}Z`;

/** A row of towers with lit windows. `distance` is 0 near and 1 where everything has the colour of the air. */
function towers(
  { near, far, sun }: Place,
  seed: number,
  foot: number,
  tallest: number,
  width: number,
  distance: number,
) {
  const random = randomRow(seed);
  // What is farther off takes on the colour of the air, and its side the light of the low sun.
  const wall = mixColors(near, far, distance);
  const lit = mixColors(mixColors(wall, far, 0.12), sun, 0.08 + distance * 0.12);
  let [walls, sides, warm, cold] = ['', '', '', ''];
  for (let x = left - 20; x < right + 20; ) {
    const wide = width * (0.5 + random());
    // Lower in the middle, where the battle stands before it.
    const rise = 0.62 + 0.38 * Math.min(1, Math.abs(x - 640) / 420);
    const high = tallest * (0.25 + 0.75 * random() ** 1.7) * rise;
    const [roof, cut] = [foot - high, wide * 0.22];
    walls += `M${short(x)} ${bottom}V${short(roof + cut)}L${short(x + cut)} ${short(roof)}H${short(x + wide)}V${bottom}Z`;
    sides += `M${short(x + wide * 0.62)} ${bottom}V${short(roof)}H${short(x + wide)}V${bottom}Z`;
    if (random() < 0.35)
      sides += `M${short(x + wide * 0.5)} ${short(roof)}v${short(-high * 0.35)}h2v${short(high * 0.35)}z`;
    for (let y = roof + 12; y < foot; y += 9) {
      for (let column = x + 5; column < x + wide - 5; column += 7) {
        if (random() >= 0.2) continue;
        const window = `M${short(column)} ${short(y)}h3.4v4h-3.4z`;
        if (random() < 0.6) warm += window;
        else cold += window;
      }
    }
    x += wide + random() * width * 0.35;
  }
  return (
    path(walls, wall) +
    path(sides, lit) +
    path(warm, '#ffc477', `opacity="${short(0.85 - distance * 0.5)}"`) +
    path(cold, '#8fe6f7', `opacity="${short(0.7 - distance * 0.4)}"`)
  );
}

/** Table mountains, or peaks with snow: flat faces, one side lit. */
function mountains(place: Place, seed: number, foot: number, tallest: number, width: number, distance: number) {
  const { near, far, skyline, sun } = place;
  const random = randomRow(seed);
  const sharp = skyline === 'peaks';
  let [shade, light, caps] = ['', '', ''];
  for (let x = left - width; x < right; x += width * (0.45 + random() * 0.4)) {
    const wide = width * (0.8 + random() * 0.9);
    const rise = 0.6 + 0.4 * Math.min(1, Math.abs(x + wide / 2 - 640) / 420);
    const high = tallest * (0.35 + 0.65 * random()) * rise;
    const flat = sharp ? 0 : wide * (0.2 + random() * 0.16);
    const peak = x + wide * (0.4 + random() * 0.2);
    const roof = foot - high;
    const fold = short(peak + flat + wide * 0.07);
    shade += `M${short(x)} ${bottom}L${short(peak - flat)} ${short(roof)}H${short(peak + flat)}L${short(x + wide)} ${bottom}Z`;
    light += `M${short(peak + flat * 0.5)} ${short(roof)}H${short(peak + flat)}L${short(x + wide)} ${bottom}H${fold}Z`;
    if (sharp)
      caps += `M${short(peak)} ${short(roof)}l${short(wide * 0.1)} ${short(high * 0.28)}l${short(-wide * 0.07)} ${short(-high * 0.06)}l${short(-wide * 0.05)} ${short(high * 0.12)}l${short(-wide * 0.07)} ${short(-high * 0.12)}Z`;
  }
  const wall = mixColors(near, far, distance);
  return (
    path(shade, wall) +
    path(light, mixColors(wall, sun, 0.16)) +
    (caps && path(caps, mixColors('#e8f6fb', far, distance * 0.6)))
  );
}

/** What lies beyond the deck: sky, planet, and the land far below in its haze. */
export function horizonPicture(place: Place): string {
  const { sky, sun, haze, planet, skyline } = place;
  const [planetX, planetY, r] = planet;
  const row = skyline === 'city' ? towers : mountains;
  const wide = skyline === 'city' ? 1 : 5;
  const searchlight = (x: number, lean: number) =>
    path(`M${x - 4} 330L${x + lean - 26} -20H${x + lean + 30}L${x + 4} 330Z`, 'url(#beam)');
  return svg(
    { width: right - left, height: bottom - top, view: [left, top, right - left, bottom - top] },
    `<defs>${skyDefs}<clipPath id="disc"><circle r="${r}"/></clipPath></defs>` +
      downGradient('night', ...sky) +
      downGradient('beam', [0, '#bfe9ff', 0], [1, '#bfe9ff', 0.2]) +
      roundGradient('sun', [
        [0, sun, 0.95],
        [0.25, sun, 0.5],
        [0.6, haze, 0.18],
        [1, haze, 0],
      ]) +
      downGradient('mist', [0, haze, 0], [0.28, haze, 0.62], [1, haze, 0.62]) +
      downGradient('deep', [0, place.near, 0], [0.1, place.near, 0.62], [0.3, place.near, 0.92], [1, place.near]) +
      path(band(top, 1), sky[0][1]) +
      path(band(0, bottom), 'url(#night)') +
      stars(620, [left, top, right - left, 510], 5) +
      ringedPlanet(planetX, planetY, r) +
      '<ellipse cx="640" cy="318" rx="760" ry="190" fill="url(#sun)"/>' +
      (skyline === 'city' ? searchlight(300, -90) + searchlight(1010, 110) + searchlight(560, 40) : '') +
      row(place, 3, 300, 150, 34 * wide, 0.72) +
      path(band(170, bottom), 'url(#mist)') +
      row(place, 11, 318, 190, 52 * wide, 0.36) +
      path(band(200, bottom), 'url(#mist)', 'opacity=".9"') +
      // Beside the deck the eye falls into the dark.
      path(band(322, bottom), 'url(#deep)'),
  );
}
