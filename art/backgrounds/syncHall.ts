/*
 * Draws a round hall by projecting a curved wall onto flat polygons. at() turns an angle and a
 * share of the height into a point, strip() makes a panel from four such points, and wall()
 * composes a bay from strips. The floor uses a simpler projection, circles squashed by `flat`.
 * syncHall() defines the gradients that floor() and the beams refer to and stacks floor, wall and
 * light in that order.
 */
import { colors, mixColors } from '../draw/palette';
import { downGradient, line, type Point, polygon, roundGradient, short, svg } from '../draw/svg';

/** Left, top, width and height; 0, 0 is the middle of the socket over which the crystal floats. */
const view = [-1250, -900, 2500, 1180] as const;
/**
 * Height of a floor circle relative to its width: a radius of 430 is drawn 146.2 high. Spokes must
 * use the same factor to fit the rings.
 */
const flat = 0.34;

/** The round wall: where it stands, how high it is and how it bends towards the viewer. */
const at = (degrees: number, share: number): Point => {
  // Angle 0 is the middle of the back wall, where it spans -560 to -205. At 60 degrees `near` is
  // 0.5, which gives x of about 1005, top -820 and foot -40.
  const angle = (degrees * Math.PI) / 180;
  const near = 1 - Math.cos(angle);
  const [top, foot] = [-560 - near * 520, -205 + near * 330];
  return [Math.sin(angle) * 1160, top + (foot - top) * share];
};
const strip = (from: number, to: number, high: number, low: number, fill: string) =>
  polygon([at(from, high), at(to, high), at(to, low), at(from, low)], fill);
/**
 * Leaves the last quote open on purpose: the shape that takes this as its fill closes it.
 */
const lit = (fill: string, opacity: number) => `${fill}" opacity="${opacity}`;

const bay = 18;
/**
 * Middles from -72 to 72, so the bays cover -81 to 81 degrees without gaps.
 */
const bays = Array.from({ length: 9 }, (_, index) => (index - 4) * bay);

const lamp = (from: number, to: number, light: number) =>
  strip(from + 8.2, to - 8.2, 0.2, 0.48, lit(colors.cyan, 0.15 + 0.5 * light)) +
  strip(from + 6, to - 6, 0.16, 0.52, lit(colors.cyan, 0.06));
const vent = (from: number, to: number, light: number) =>
  [0.2, 0.27, 0.34, 0.41].map((y) => strip(from + 5, to - 5, y, y + 0.025, lit('#05090e', 0.2 + 0.3 * light))).join('');

function wall(middle: number): string {
  // Falls from 1 in the middle to 0.28 in the outermost bays; a lamp's opacity thereby drops from
  // 0.65 to 0.29.
  const light = 1 - Math.abs(middle) / 100;
  const [from, to] = [middle - bay / 2, middle + bay / 2];
  const panel = mixColors('#0b1622', '#1f384d', light);
  // The post on the left border reaches 1.2 degrees into the bay before, so bays must be painted
  // from left to right, or that bay's panel would cover half of it. Even bays get a lamp, odd ones
  // a vent; -1 % 2 is -1, which still counts as odd.
  return (
    strip(from, to, 0, 1, panel) +
    strip(from + 3, to - 3, 0.12, 0.54, mixColors('#0b1622', '#132636', light)) +
    strip(from + 3, to - 3, 0.62, 0.92, mixColors('#0b1622', '#162b3d', light)) +
    (Math.round(middle / bay) % 2 ? vent(from, to, light) : lamp(from, to, light)) +
    strip(from + 4.4, from + 6, 0.7, 0.725, lit(colors.amber, 0.6)) +
    strip(from - 1.2, from + 1.2, 0, 1, mixColors('#122332', '#34526a', light)) +
    strip(from - 1.2, from - 0.5, 0, 1, mixColors('#1b3347', '#54758e', light)) +
    strip(from, to, 0.56, 0.6, mixColors('#152a3c', '#3a5970', light))
  );
}

const ellipse = (rx: number, fill: string, more = '') =>
  `<ellipse rx="${rx}" ry="${short(rx * flat)}" fill="${fill}"${more && ` ${more}`}/>`;

/** The floor runs out in rings from the socket. */
function floor(): string {
  const spokes = Array.from({ length: 24 }, (_, index) => {
    // The half step keeps spokes off the axes: the first lies at 7.5 degrees. They begin at 235,
    // just under the socket plate of radius 236, which is painted later and hides their ends.
    const angle = ((index + 0.5) * Math.PI) / 12;
    const [x, y] = [Math.cos(angle), Math.sin(angle) * flat];
    return `M${short(x * 235)} ${short(y * 235)}L${short(x * 1500)} ${short(y * 1500)}`;
  }).join('');
  return (
    ellipse(1500, 'url(#floor)') +
    line(spokes, '#4f7690', 1.5, 'opacity=".26"') +
    [1180, 860, 620].map((rx) => ellipse(rx, 'none', 'stroke="#4f7690" stroke-width="1.5" opacity=".3"')).join('') +
    ellipse(430, 'none', `stroke="#27425a" stroke-width="16"`) +
    ellipse(430, 'none', `stroke="${colors.cyan}" stroke-width="2.5" opacity=".5" stroke-dasharray="70 22"`) +
    ellipse(236, '#0d1c2a', `stroke="#3c5c76" stroke-width="3"`) +
    ellipse(420, 'url(#shine)')
  );
}

/** The round hall in which units are tuned to each other. */
export function syncHall(): string {
  const [, , width, height] = view;
  // A beam widens from 68 to 300 and leans inwards: the one at -300 lands around -120.
  const beam = (x: number) =>
    polygon(
      [
        [x - 34, -900],
        [x + 34, -900],
        [x * 0.4 + 150, -20],
        [x * 0.4 - 150, -20],
      ],
      'url(#beam)',
    );
  // The wall has to follow the floor, whose ellipse reaches up to -510 and would otherwise cover
  // the wall's foot at -205. The backdrop path repeats the numbers of `view` and must change with
  // them.
  return svg(
    { width, height, view },
    downGradient('dark', [0, '#0a131d'], [1, '#0d1a28']) +
      downGradient('beam', [0, '#d8f3ff', 0.12], [1, '#d8f3ff', 0]) +
      roundGradient('floor', [
        [0, '#2b4d68'],
        [0.34, '#182c3e'],
        [1, '#0a121b'],
      ]) +
      roundGradient('shine', [
        [0, colors.cyan, 0.34],
        [0.5, colors.cyan, 0.1],
        [1, colors.cyan, 0],
      ]) +
      `<path d="M-1250 -900h2500v1180h-2500Z" fill="url(#dark)"/>` +
      floor() +
      bays.map(wall).join('') +
      line(
        `M${bays
          .map((middle) =>
            at(middle - bay / 2, 1)
              .map(short)
              .join(' '),
          )
          .join('L')}L${at(81, 1).map(short).join(' ')}`,
        '#0a131d',
        7,
      ) +
      [-300, 0, 300].map(beam).join(''),
  );
}
