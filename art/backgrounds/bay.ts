/*
 * Draws the bay around a unit, the stand under it and the signs and marks that go with them, all
 * as SVG text. The bay's perspective hangs on `far`: side walls, floor boards and rows start from
 * that back wall and widen towards the viewer. The stand and its ring are separate pictures, whose
 * ellipses share one flatness so that they fit together.
 */
import { campMark } from '../badges/badges';
import { colors, mixColors } from '../draw/palette';
import { downGradient, line, path, polygon, rightGradient, roundGradient, svg } from '../draw/svg';
import { campColor } from '../units/paints';

/** Left, top, width and height; 0, 0 is the middle of the stand that the bay is built around. */
const view = [-1250, -900, 2500, 1100] as const;
const glow = colors.cyan;
/** The wall behind the stand; everything else runs towards it. */
const far = { half: 190, top: -526, foot: -118 };

/** Posts and lamps of the side walls, as shares of their depth. */
const posts: readonly (readonly [from: number, to: number, isLamp: boolean])[] = [
  [0.02, 0.05, false],
  [0.13, 0.17, true],
  [0.27, 0.32, false],
  [0.44, 0.5, true],
  [0.68, 0.76, false],
  [1.02, 1.14, true],
  [1.5, 1.64, false],
];
/**
 * Depth 1.75 puts the wall's end at x 190 + 1.75 * 620 = 1275, just past the view's edge at 1250.
 */
const wallEnd = 1.75;

function wall(side: -1 | 1): string {
  // Depth 0 is the corner at the back wall. Towards the viewer x, top and foot move apart, each at
  // its own even rate, which keeps the edges straight.
  const x = (depth: number) => side * (far.half + depth * 620);
  const top = (depth: number) => far.top - depth * 330;
  const foot = (depth: number) => far.foot + depth * 420;
  const strip = (from: number, to: number, high: number, low: number, fill: string) => {
    // `share` runs from 0 at the ceiling to 1 at the floor. At depth 1 on the right, x is 810 and
    // the wall goes from -856 to 302, so a share of 0.5 lies at -277.
    const at = (depth: number, share: number) => [x(depth), top(depth) + (foot(depth) - top(depth)) * share] as const;
    return polygon([at(from, high), at(to, high), at(to, low), at(from, low)], fill);
  };
  return (
    strip(0, wallEnd, 0, 1, 'url(#wall)') +
    posts
      .map(([from, to, isLamp]) => {
        // The lighter strip takes the 30 percent of the post next to the back wall.
        const post = strip(from, to, 0, 1, '#203850') + strip(from, from + (to - from) * 0.3, 0, 1, '#2f4f6b');
        // The quote in the text closes the fill and lets an opacity follow. It works only as long
        // as `polygon` puts the fill unchanged between double quotes.
        const lamp = strip(to + 0.012, to + 0.026, 0.2, 0.72, `${glow}" opacity=".75`);
        // Wider than the lamp and very faint, it spills over the end of the post too.
        const shine = strip(to - 0.01, to + 0.06, 0.16, 0.76, `${glow}" opacity=".07`);
        return isLamp ? post + lamp + shine : post;
      })
      .join('')
  );
}

/** The bay in which a unit stands to be looked at and worked on. */
export function bay(): string {
  const [left, top, width, height] = view;
  // Boards are 47 apart at the back wall and 330 apart at y 260, below the view.
  const boards = Array.from({ length: 25 }, (_, i) => `M${(i - 12) * 47} ${far.foot}L${(i - 12) * 330} 260`).join('');
  // The gaps grow from 16 to 90, as rows nearer to the viewer lie further apart.
  const rows = [0, 16, 42, 82, 140, 220, 310].map((y) => `M${left} ${far.foot + y}h${width}`).join('');
  const panels = [0, 1, 2, 3].map((i) => `M${-far.half} ${far.top + 70 + i * 92}H${far.half}`).join('');
  // Mirrored by `side`; it widens from 90 at the ceiling to 290 at y 0, where the unit stands.
  const ray = (side: number) =>
    polygon(
      [
        [side * 30, top],
        [side * 120, top],
        [side * 330, 0],
        [side * 40, 0],
      ],
      'url(#ray)',
    );
  // Floor and boards span the full width, so the side walls must come after them to cover their
  // outer parts. The rays lie over everything.
  return svg(
    { width, height, view },
    downGradient('wall', [0, '#0b1622'], [0.55, '#152a3d'], [1, '#0c1825']) +
      downGradient('far', [0, '#13273a'], [0.6, '#24455f'], [1, '#1a3348']) +
      downGradient('deck', [0, '#20394f'], [0.5, '#12202e'], [1, '#0a121b']) +
      downGradient('ray', [0, '#d8f3ff', 0.2], [1, '#d8f3ff', 0]) +
      path(`M${left} ${top}h${width}v${height}h${-width}Z`, '#0a131d') +
      path(`M${-far.half} ${far.top}H${far.half}V${far.foot}H${-far.half}Z`, 'url(#far)') +
      line(panels, '#27425a', 2) +
      path(`M${left} ${far.foot}h${width}v400h${-width}Z`, 'url(#deck)') +
      line(boards + rows, '#4f7690', 1, 'stroke-opacity=".22"') +
      wall(-1) +
      wall(1) +
      ray(-1) +
      ray(1),
  );
}

/**
 * A y of 0 is the height of the feet, 58 in the picture. Height is a fifth of the width;
 * `standRing` uses the same share, and its outer ring of 206 matches the upper disc.
 */
const disc = (rx: number, y: number, fill: string, more = '') =>
  `<ellipse cx="265" cy="${58 + y}" rx="${rx}" ry="${rx * 0.2}" fill="${fill}"${more && ` ${more}`}/>`;

/** What a unit stands on. Its feet stand 58 below the upper edge. */
export const stand = () =>
  svg(
    { width: 530, height: 140 },
    rightGradient('rim', [0, '#1c3040'], [0.5, '#58788f'], [1, '#1c3040']) +
      roundGradient('top', [
        [0, '#31536c'],
        [1, '#172a3a'],
      ]) +
      disc(262, 26, '#060c13', 'opacity=".6"') +
      disc(250, 18, 'url(#rim)') +
      disc(250, 8, '#14263a') +
      disc(250, 8, 'none', `stroke="${glow}" stroke-width="1.5" opacity=".5"`) +
      disc(206, 4, 'url(#rim)') +
      disc(206, -4, 'url(#top)'),
  );

/** The light on the stand's edge, seen from above its front. */
export const standRing = () =>
  svg(
    { width: 430, height: 92, view: [0, 0, 430, 92] },
    [206, 178]
      .map(
        (rx, i) =>
          `<ellipse cx="215" cy="46" rx="${rx}" ry="${rx * 0.2}" fill="none" stroke="${glow}" stroke-width="${i ? 1.5 : 3}"${i ? ' opacity=".5" stroke-dasharray="16 9"' : ''}/>`,
      )
      .join(''),
  );

/** A camp's sign as it hangs behind its units. */
export const baySign = (camp: number) => campMark(camp, 260, campColor(camp));

/** Who a unit is, on its camp's colour: the head of its data. */
export function unitHeader(camp: number, width = 400, height = 106): string {
  const color = campColor(camp);
  return svg(
    { width, height },
    rightGradient('h', [0, mixColors(color, colors.ink, 0.45)], [1, mixColors(color, colors.ink, 0.82)]) +
      path(`M17 0H${width}V${height}H0V17Z`, 'url(#h)') +
      path(`M${width * 0.5} 0H${width * 0.74}L${width * 0.55} ${height}H${width * 0.31}Z`, color, 'opacity=".16"') +
      line(`M0 ${height - 1}H${width}`, color, 2),
  );
}

/** Rays behind whoever has risen. */
export function rays(): string {
  // Sixteen beams, each filling the first half of its share: 11.25 degrees of light, then as much
  // of nothing.
  const count = 16;
  const at = (turn: number) => {
    const angle = (turn / count) * Math.PI * 2;
    return `${(500 + Math.cos(angle) * 500).toFixed(1)} ${(500 + Math.sin(angle) * 500).toFixed(1)}`;
  };
  const beams = Array.from({ length: count }, (_, i) => `M500 500L${at(i)}L${at(i + 0.5)}Z`).join('');
  // The gradient is set in the picture's own units, so it fades out exactly at the tips, 500 from
  // the middle.
  return svg(
    { width: 1000, height: 1000 },
    roundGradient(
      'r',
      [
        [0, colors.amber, 0.75],
        [0.5, colors.amber, 0.3],
        [1, colors.amber, 0],
      ],
      'gradientUnits="userSpaceOnUse" cx="500" cy="500" r="500"',
    ) + path(beams, 'url(#r)'),
  );
}

/**
 * Both states have the same outline, so switching between them shifts nothing.
 */
export const diamond = (isFull: boolean) =>
  svg(
    { width: 16, height: 16 },
    path(
      'M8 1L14 8L8 15L2 8Z',
      isFull ? colors.amber : colors.ink,
      isFull ? '' : 'stroke="#4a6178" stroke-width="1.2"',
    ),
  );
