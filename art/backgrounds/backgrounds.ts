/*
 * Composes the large backgrounds as layers of SVG text, from the sky at the back to the floor and
 * whoever stands on it. `hangar`, `space` and `gate` share a frame wider than the screen, and
 * `login` is the gate with a crew passed in; `scene` is just 1280 by 720 and derives its content
 * from a name. Chance comes from seeded rows, so the order in which numbers are drawn is part of
 * each picture.
 */
import { colors } from '../draw/palette';
import { randomRow, seedOf } from '../draw/random';
import { downGradient, group, line, path, roundGradient, short, svg } from '../draw/svg';
import { shipShapes } from '../ships/ship';
import { hangarLight } from '../solids/render';
import { unitShapes } from '../units/portrait';
import { ringedPlanet, skyDefs, smallPlanet, stars } from './sky';

/** Full backgrounds reach past the 1280 x 720 of the screen on every side, for longer and for taller phones. */
const whole = { width: 1700, height: 960, view: [-210, -120, 1700, 960] } as const;
/**
 * The area of `whole` once more, as the stars take it, and below as a path: -210 + 1700 = 1490 and
 * -120 + 960 = 840.
 */
const field = [-210, -120, 1700, 960] as const;
const all = 'M-210 -120H1490V840H-210Z';

/**
 * The disc is one smaller than the planet of 230 in `hangar`. `gate` has a planet of 420 and so
 * writes its own definitions with 419.
 */
const defs = (more = '') => `<defs>${skyDefs}<clipPath id="disc"><circle r="229"/></clipPath>${more}</defs>`;

/** The far wall of the hangar: girders that frame the open gate, hardly lit. */
const girders = (side: 1 | -1, withLamps = true) => {
  // The left side keeps its x, the right one is mirrored around 640, so both are described by the
  // same numbers.
  const at = (x: number) => (side < 0 ? x : 1280 - x);
  const beam = (x: number, width: number, color: string) =>
    path(`M${at(x)} -120L${at(x + width)} -120L${at(x + width - 18)} 620H${at(x - 18)}Z`, color);
  let out = beam(-230, 118, '#0a1420') + beam(-112, 10, '#1a2c3d');
  // Seven struts, from -80 to 472.
  for (let y = -80; y < 560; y += 92) {
    out += path(`M${at(-214)} ${y}L${at(-128)} ${y + 34}V${y + 42}L${at(-214)} ${y + 8}Z`, '#16283a');
    if (!withLamps) continue;
    // As 92 leaves 2 when divided by 3, every third lamp is cyan: those at y 12 and 288. The
    // others are amber.
    out += path(
      `M${at(-120)} ${y + 52}H${at(-110)}V${y + 66}H${at(-120)}Z`,
      y % 3 ? colors.amber : colors.cyan,
      'opacity=".55"',
    );
  }
  return out;
};

function floor(): string {
  // The far edge leans, from 566 on the left to 514 on the right.
  let out = path('M-210 566L1490 514V840H-210Z', 'url(#floor)');
  const grid: string[] = [];
  // Lines lie 130 apart at the bottom and 40 at the far end, which gives the floor its depth.
  for (let i = -6; i < 24; i++) grid.push(`M${-300 + i * 130 - 209} 840L${320 + i * 40} 548`);
  for (const y of [566, 592, 630, 690, 776]) grid.push(`M-210 ${y + 16}L1490 ${y - 30}`);
  // The grid runs past the sides, and on the left above the leaning edge, so it has to be clipped
  // to the floor.
  out += `<clipPath id="ground"><path d="M-210 566L1490 514V840H-210Z"/></clipPath><g clip-path="url(#ground)">${line(grid.join(''), '#3a5870', 1, 'stroke-opacity=".34"')}</g>`;
  return out + line('M-210 566L1490 514', '#4f7690', 1.5, 'stroke-opacity=".5"');
}

const lightPool = (x: number, y: number) =>
  `<ellipse cx="${x}" cy="${y}" rx="320" ry="54" fill="url(#pool)"/>` +
  `<ellipse cx="${x}" cy="${y}" rx="220" ry="30" fill="none" stroke="${colors.cyan}" stroke-opacity=".5" stroke-width="1.5"/>` +
  `<ellipse cx="${x}" cy="${y}" rx="180" ry="23" fill="none" stroke="${colors.cyan}" stroke-opacity=".28" stroke-dasharray="12 8"/>` +
  `<path d="M${x - 250} ${y}h18M${x + 232} ${y}h18M${x} ${y - 35}v-5M${x} ${y + 35}v5" stroke="${colors.cyan}" stroke-opacity=".6" stroke-width="2"/>`;

/**
 * `floor` and `lightPool` refer to these ids; a picture that uses either must have them among its
 * definitions.
 */
const floorDefs =
  downGradient('floor', [0, '#1d3042'], [1, '#0b131d']) +
  roundGradient('pool', [
    [0, '#4fd1e8', 0.36],
    [1, '#4fd1e8', 0],
  ]);

/** Home: the open hangar gate, with room for a unit on the light. Lamps would shine between the buttons there. */
export const hangar = () =>
  svg(
    whole,
    defs(floorDefs) +
      path(all, 'url(#sky)') +
      stars(230, [-210, -120, 1700, 680]) +
      ringedPlanet(1010, 190, 230) +
      `<g transform="translate(335 150) scale(.13)" opacity=".5">${shipShapes('1', [10, -40, 0])}</g>` +
      floor() +
      girders(-1, false) +
      girders(1, false) +
      lightPool(560, 612),
  );

/** The quiet ground of full screens. */
export const space = () =>
  svg(
    whole,
    defs(
      roundGradient('haze', [
        [0, '#2c5f80', 0.2],
        [1, '#2c5f80', 0],
      ]),
    ) +
      path(all, 'url(#sky)') +
      `<ellipse cx="960" cy="760" rx="900" ry="420" fill="url(#haze)"/>` +
      stars(170, field) +
      path(all, '#0a1018', 'opacity=".46"'),
  );

/** The showpiece behind the title: a crew before the open gate. */
export const login = () =>
  gate(
    escort
      .map(([unit, x, y, scale]) =>
        group(`translate(${x} ${y}) scale(${scale})`, unitShapes(unit, hangarLight, Math.round(1 / scale))),
      )
      .join(''),
  );

/** The gate alone: a carrier and its fleet before a rising planet. */
export function gate(crew = ''): string {
  // A fixed seed keeps the fleet the same at each call.
  const random = randomRow(31);
  const fleet = Array.from({ length: 7 }, (_, i) => {
    // Scales run from 0.05 to 0.12, and opacity grows with them from 0.55 to 0.83, so small ships
    // look far away. Each ship has a slot 150 wide and strays up to 80 in it, which spreads them
    // over the sky.
    const scale = 0.05 + random() * 0.07;
    return `<g transform="translate(${short(60 + i * 150 + random() * 80)} ${short(90 + random() * 190)}) scale(${short(scale)}) rotate(-7)" opacity="${short(0.35 + scale * 4)}">${shipShapes(String(1 + (i % 3)), [14, -34, 0], 8)}</g>`;
  }).join('');
  // The crew comes after the light on the floor and before the dark foot, which therefore falls
  // over their legs as well.
  return svg(
    whole,
    `<defs>${skyDefs}<clipPath id="disc"><circle r="419"/></clipPath>${
      floorDefs +
      roundGradient('dawn', [
        [0, '#ffd9a0', 0.75],
        [0.2, '#f3a53a', 0.34],
        [0.6, '#f39a12', 0.08],
        [1, '#f39a12', 0],
      ]) +
      downGradient('night', [0, '#060c16'], [0.5, '#102338'], [0.72, '#35617f'], [1, '#0b131d']) +
      downGradient('foot', [0, '#070d15', 0], [1, '#070d15', 0.92])
    }</defs>` +
      path(all, 'url(#night)') +
      stars(330, [-210, -120, 1700, 560], 11) +
      ringedPlanet(900, 330, 420, -12) +
      `<ellipse cx="520" cy="560" rx="640" ry="230" fill="url(#dawn)"/>` +
      fleet +
      group('translate(330 175) rotate(-6) scale(.5)', shipShapes('1', [12, -30, 0], 1)) +
      floor() +
      girders(-1) +
      girders(1) +
      lightPool(640, 668) +
      crew +
      path('M-210 560H1490V840H-210Z', 'url(#foot)'),
  );
}

/** Who stands at the gate, from the back to the front. */
const escort = [
  ['24501', 252, 598, 0.52],
  ['26401', 1080, 596, 0.5],
  ['25401', 948, 606, 0.56],
  ['21201', 418, 632, 0.62],
  ['22401', 838, 636, 0.62],
  ['23401', 625, 668, 0.78],
] as const;

/** Story and mode backgrounds: the name chooses planet, tint, fleet and skyline. */
export function scene(name: string): string {
  // The same name leads to the same picture. A seed of 10, for example, gives hue 18, as 10 % 7 is
  // 3, and ship 2, as 10 % 3 is 1. It must be a whole number, not below zero, or no hue is found.
  const seed = seedOf(name);
  const random = randomRow(seed);
  const hue = [205, 190, 262, 18, 150, 228, 340][seed % 7];
  const [px, py, pr] = [180 + random() * 920, 90 + random() * 260, 90 + random() * 150];
  // Peaks rise by up to `rise` above y and never sink below it. Each call draws 42 numbers, the
  // last for a point just past the right edge.
  const ridge = (y: number, rise: number, color: string) => {
    let d = `M0 720V${short(y)}`;
    for (let x = 0; x <= 1280; x += 64)
      d += `L${x} ${short(y - random() * rise)}L${x + 32} ${short(y - random() * rise)}`;
    return path(`${d}L1280 ${short(y)}V720Z`, color);
  };
  // About six names in ten get a ship. It draws three more numbers, so the ridges differ with and
  // without it; it has to be settled before they are drawn.
  const fleet =
    random() < 0.6
      ? group(
          `translate(${short(250 + random() * 700)} ${short(180 + random() * 120)}) scale(${short(0.2 + random() * 0.25)}) rotate(-6)`,
          shipShapes(String(1 + (seed % 3)), [12, -32, 0]),
        )
      : '';
  // Ridges go from the farthest to the nearest, each lower and darker than the one before.
  return svg(
    { width: 1280, height: 720 },
    `<defs>${downGradient('s', [0, `hsl(${hue} 52% 8%)`], [0.6, `hsl(${hue} 46% 18%)`], [1, `hsl(${hue} 40% 34%)`])}</defs>` +
      path('M0 0H1280V720H0Z', 'url(#s)') +
      stars(150, [0, 0, 1280, 520], seed) +
      group(`translate(${short(px)} ${short(py)})`, smallPlanet(seed, Math.round(pr))) +
      fleet +
      ridge(560, 90, `hsl(${hue} 38% 17%)`) +
      ridge(620, 70, `hsl(${hue} 42% 11%)`) +
      ridge(690, 40, `hsl(${hue} 46% 6%)`),
  );
}
