/*
 * Draws the background of a domed lab as one SVG string: a round floor, the sky and a planet
 * outside, the glass in front of them and a low wall at its foot. The geometry rests on knot,
 * which turns a column and a row into a point. The dome joins these points into panes, while the
 * wall and the clip that holds the outside view share one line of points along the lowest row. The
 * parts are painted from back to front, so the wall comes last and covers the seam between glass
 * and floor.
 */
import { skyDefs, smallPlanet, stars } from '../backgrounds/sky';
import { colors, mixColors } from '../draw/palette';
import { randomRow } from '../draw/random';
import { downGradient, group, line, type Point, path, polygon, roundGradient, short, svg } from '../draw/svg';

/** Left, top, width and height; 0, 0 is the middle of the floor. */
const view = [-1250, -760, 2500, 1180] as const;
/**
 * Circles on the floor are squashed by this, so a radius of 1000 across is 360 in height.
 */
const flat = 0.36;

const rows = 5;
const panes = 18;
const foot = -196;

/** The knots of the glass dome; every other row stands half a pane aside. */
function knot(column: number, row: number): Point {
  // The share runs from 0 at the top to 1 at the foot. The top row is half as wide as the foot and
  // lies at -900, above the picture. At the foot the middle of the dome is at -196, and the sides
  // come down further, towards the viewer.
  const share = row / rows;
  const angle = ((column + (row % 2) / 2 - panes / 2) / panes) * Math.PI * 0.94;
  const narrow = 1 - 0.5 * (1 - share) ** 1.7;
  const near = 1 - Math.cos(angle);
  return [Math.sin(angle) * 1330 * narrow, -900 + (foot + 900) * share ** 0.82 + near * 300 * share ** 2];
}

function dome(): string {
  const random = randomRow(8);
  const glass: string[] = [];
  const struts: string[] = [];
  for (let row = 0; row < rows; row++) {
    for (let column = -1; column <= panes; column++) {
      // The knot below a pane lies between its two upper ones. From row 0, column 3 that is column
      // 3 of the shifted row 1, at 3.5; from row 1, where the pane spans 3.5 to 4.5, it is column
      // 4 of row 2.
      const aside = row % 2;
      const [a, b] = [knot(column, row), knot(column + 1, row)];
      const below = knot(column + aside, row + 1);
      const next = knot(column + aside + 1, row + 1);
      // The colour ends its own quote and opens an opacity attribute, which works only while
      // polygon writes the colour unchanged between quotes.
      glass.push(polygon([a, b, below], `#bdefff" opacity="${short(0.02 + random() * 0.09)}`));
      glass.push(polygon([b, next, below], `#7fd4f0" opacity="${short(0.01 + random() * 0.06)}`));
      // One triangle per step is enough: the other one borrows its sides from the next column and
      // from the row below.
      struts.push([a, b, below, a].map((point) => point.map(short).join(' ')).join('L'));
    }
  }
  const way = struts.map((points) => `M${points}`).join('');
  // The same path is stroked three times, from broad and dark to thin and light, which makes the
  // struts look round.
  return glass.join('') + line(way, '#16293a', 9) + line(way, '#4c7189', 3.5) + line(way, '#a9dcec', 1, 'opacity=".5"');
}

const ellipse = (rx: number, fill: string, more = '') =>
  `<ellipse rx="${rx}" ry="${short(rx * flat)}" fill="${fill}"${more && ` ${more}`}/>`;

function floor(): string {
  // Half a step of offset puts the spokes at 10, 30, 50 degrees and so on, so none lies level.
  // Their height is flattened like the ellipses, and they begin at 190, just outside the inner
  // disc of 180.
  const spokes = Array.from({ length: 18 }, (_, index) => {
    const angle = ((index + 0.5) * Math.PI) / 9;
    const [x, y] = [Math.cos(angle), Math.sin(angle) * flat];
    return `M${short(x * 190)} ${short(y * 190)}L${short(x * 1500)} ${short(y * 1500)}`;
  }).join('');
  return (
    ellipse(1560, 'url(#floor)') +
    line(spokes, '#6fa0b8', 1.5, 'opacity=".2"') +
    [1220, 900, 560].map((rx) => ellipse(rx, 'none', 'stroke="#6fa0b8" stroke-width="1.5" opacity=".24"')).join('') +
    ellipse(470, 'none', `stroke="${colors.cyan}" stroke-width="2.5" opacity=".45" stroke-dasharray="90 26"`) +
    ellipse(180, '#102230', 'stroke="#3c5c76" stroke-width="3"') +
    ellipse(150, 'none', `stroke="${colors.cyan}" stroke-width="2" opacity=".5"`) +
    ellipse(460, 'url(#shine)')
  );
}

/**
 * The -1.5 makes up for the half pane by which the odd last row is shifted. The 21 points
 * therefore lie evenly about the middle, the eleventh at 0, -196, and the outer ones fall beyond
 * the picture's sides.
 */
const wallFoot = () => Array.from({ length: panes + 3 }, (_, index) => knot(index - 1.5, rows));

/** A low wall with lamps, on which the glass stands. */
function wall(): string {
  const base = wallFoot();
  const lower = base.map(([x, y]): Point => [x * 1.02, y + 46]);
  // The slice starts at the second point, so the end of a lamp's section is base[index + 2]. The
  // last two points are left out, which gives 18 lamps and a next point for each.
  const lamps = base.slice(1, -2).map(([x, y], index) => {
    const [nextX, nextY] = base[index + 2];
    const at = (share: number, down: number): Point => [x + (nextX - x) * share, y + (nextY - y) * share + down];
    return polygon([at(0.3, 16), at(0.7, 16), at(0.7, 24), at(0.3, 24)], index % 3 ? colors.cyan : colors.amber);
  });
  return (
    polygon([...base, ...[...lower].reverse()], '#22394c') +
    line(`M${base.map((point) => point.map(short).join(' ')).join('L')}`, '#5d839b', 5) +
    line(`M${lower.map((point) => point.map(short).join(' ')).join('L')}`, '#0a131d', 8) +
    `<g opacity=".75">${lamps.join('')}</g>`
  );
}

/** Under the glass dome of the research deck, with the world's edge outside. */
export function lab(): string {
  const [left, top, width, height] = view;
  // Reversed, because the clip runs along the top from left to right and must come back along the
  // wall from right to left.
  const edge = [...wallFoot()]
    .reverse()
    .map((point) => point.map(short).join(' '))
    .join('L');
  // The curve peaks at -245 in the middle, 49 above the wall's foot there, so a strip of ground
  // shows through the glass.
  const ground = path(`M${left} -70Q0 -420 ${left + width} -70V420H${left}Z`, 'url(#world)');
  return svg(
    { width, height, view },
    `<defs>${skyDefs}</defs>` +
      downGradient('labSky', [0, '#050c17'], [0.45, '#14344d'], [0.72, '#66aec9']) +
      downGradient('world', [0, mixColors('#4f94a0', '#a8e6f5', 0.4)], [0.3, '#1c567a'], [1, '#0c1a2a']) +
      roundGradient('floor', [
        [0, '#33566e'],
        [0.36, '#1b3244'],
        [1, '#0b151f'],
      ]) +
      roundGradient('shine', [
        [0, '#9fe9ff', 0.3],
        [0.5, colors.cyan, 0.09],
        [1, colors.cyan, 0],
      ]) +
      floor() +
      `<clipPath id="out"><path d="M${left} ${top}H${left + width}L${edge}Z"/></clipPath><g clip-path="url(#out)">` +
      path(`M${left} ${top}H${left + width}V0H${left}Z`, 'url(#labSky)') +
      stars(220, [left, top, width, 420], 21) +
      group('translate(-330 -560)', smallPlanet(5, 64)) +
      ground +
      dome() +
      '</g>' +
      wall(),
  );
}
