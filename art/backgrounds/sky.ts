/*
 * Supplies pieces of a night sky as SVG text to be placed in a caller's picture. ringedPlanet()
 * paints with gradients from skyDefs, so both belong in the same document, whereas stars() and
 * smallPlanet() use plain colours and need no definitions. The latter two draw their variety from
 * a seeded row of numbers, where the order of the draws decides the look: a draw added or moved
 * changes what a given seed shows.
 */
import { randomRow } from '../draw/random';
import { circle, downGradient, line, roundGradient, short } from '../draw/svg';

/** The night above the hangar. Ids are the caller's to keep apart. */
export const skyDefs =
  downGradient('sky', [0, '#0a1322'], [0.6, '#14283e'], [1, '#24425c']) +
  roundGradient(
    'planet',
    [
      [0, '#86bdd4'],
      [0.42, '#2f6482'],
      [0.8, '#153248'],
      [1, '#0c1c2c'],
    ],
    'cx=".32" cy=".3" r=".8"',
  ) +
  roundGradient('air', [
    [0.86, '#7fd0ea', 0],
    [0.93, '#7fd0ea', 0.3],
    [1, '#7fd0ea', 0],
  ]);

/**
 * Stroke widths of the four star layers, by index. Their number must match the empty strings in
 * `layers` and the factor 4 that picks one.
 */
const starSizes = [1, 1.8, 2.6, 1.4];

export function stars(
  count: number,
  [left, top, width, height]: readonly [number, number, number, number],
  seed = 7,
): string {
  const random = randomRow(seed);
  // Stars of a like size and brightness share one path: whole places are the shortest.
  const layers = ['', '', '', ''];
  // A star takes three draws: x, y and layer. The layer index relies on random() staying below 1.
  for (let i = 0; i < count; i++) {
    const [x, y] = [left + random() * width, top + random() * height];
    // A line of no length shows as a dot only through the round caps set below; with the default
    // caps nothing would appear.
    layers[Math.floor(random() * 4)] += `M${Math.round(x)} ${Math.round(y)}h0`;
  }
  // Opacity climbs with the layer: 0.18, 0.38, 0.58, 0.78.
  const round = (i: number) => `stroke-linecap="round" stroke-opacity="${short(0.18 + i * 0.2)}"`;
  return layers.map((d, i) => line(d, '#cfe6ff', starSizes[i], round(i))).join('');
}

/** A planet with bands of weather and a ring that passes behind and before it. */
export function ringedPlanet(x: number, y: number, r: number, tilt = -14): string {
  const bands = [-0.52, -0.2, 0.06, 0.4, 0.66]
    .map((at, i) => {
      // Half the chord of the disc at that height: at -0.52 it is about 0.85 r. Below the middle
      // the disc narrows, so a band's lower corners stick out and need the clip path `disc`.
      // skyDefs does not contain that id; the caller has to define it around 0 0 with radius r.
      const half = Math.sqrt(1 - at * at) * r;
      const thick = r * [0.07, 0.12, 0.05, 0.1, 0.05][i];
      return `<path d="M${short(-half)} ${short(at * r)}Q0 ${short(at * r + r * 0.1)} ${short(half)} ${short(at * r)}L${short(half)} ${short(at * r + thick)}Q0 ${short(at * r + thick + r * 0.13)} ${short(-half)} ${short(at * r + thick)}Z"/>`;
    })
    .join('');
  const arc = (sweep: 0 | 1, rx: number, width: number, opacity: number) =>
    `<path d="M${short(-rx)} 0A${short(rx)} ${short(rx * 0.126)} 0 0 ${sweep} ${short(rx)} 0" fill="none" stroke="#9ed2e6" stroke-opacity="${opacity}" stroke-width="${width}"/>`;
  // Sweep 1 runs over the upper half of the ellipse, the part behind the planet, and sweep 0 over
  // the lower half in front.
  const ring = (sweep: 0 | 1) =>
    arc(sweep, r * 1.52, r * 0.042, 0.3) + arc(sweep, r * 1.64, r * 0.012, 0.22) + arc(sweep, r * 1.4, r * 0.014, 0.16);
  // The far half of the ring must come before the ball and the near half after it. The air circle
  // is 1.075 r wide, which puts its brightest stop, 0.93, at the planet's rim; the ball then hides
  // what lies inside.
  return (
    `<g transform="translate(${x} ${y})"><g transform="rotate(${tilt})">${ring(1)}</g>` +
    circle(0, 0, r * 1.075, 'url(#air)') +
    circle(0, 0, r, 'url(#planet)') +
    `<g transform="rotate(${tilt})" fill="#bfe4f2" opacity=".09" clip-path="url(#disc)">${bands}</g>` +
    `<g transform="rotate(${tilt})">${ring(0)}</g></g>`
  );
}

/** Small planets of the maps: a ball in two tones with craters, clouds or a ring, by seed. */
export function smallPlanet(seed: number, r: number): string {
  const random = randomRow(seed);
  const hue = [202, 24, 38, 258, 172, 214][Math.floor(random() * 6)];
  const strength = 22 + Math.floor(random() * 20);
  const color = (lightness: number) => `hsl(${hue} ${strength}% ${lightness}%)`;
  const spots = Array.from({ length: 7 }, () => {
    // The square root spreads the spots evenly over the area; without it they would crowd around
    // the centre.
    const [angle, far, size] = [random() * 6.28, Math.sqrt(random()) * r * 0.78, r * (0.06 + random() * 0.14)];
    return `<ellipse cx="${short(Math.cos(angle) * far)}" cy="${short(Math.sin(angle) * far)}" rx="${short(size * 1.3)}" ry="${short(size)}"/>`;
  }).join('');
  const ringed = random() < 0.4;
  const half = (sweep: 0 | 1) =>
    ringed
      ? `<path d="M${-r * 1.5} 0A${r * 1.5} ${r * 0.3} 0 0 ${sweep} ${r * 1.5} 0" fill="none" stroke="${color(74)}" stroke-width="${short(r * 0.09)}" opacity=".8" transform="rotate(-18)"/>`
      : '';
  // The shade is a crescent at the lower right: its outer arc follows the rim from (-0.5 r, 0.866
  // r) to (0.866 r, -0.5 r), and a flatter arc of radius 1.3 r leads back.
  return (
    half(1) +
    circle(0, 0, r, color(48)) +
    `<g fill="${color(38)}" opacity=".8">${spots}</g>` +
    `<path d="M${short(-r * 0.5)} ${short(r * 0.866)}A${r} ${r} 0 0 0 ${short(r * 0.866)} ${short(-r * 0.5)}A${short(r * 1.3)} ${short(r * 1.3)} 0 0 1 ${short(-r * 0.5)} ${short(r * 0.866)}Z" fill="#08111c" opacity=".45"/>` +
    half(0)
  );
}
