import { colors, mixColors } from '../draw/palette';
import { seedOf } from '../draw/random';
import { downGradient, group, line, path, rightGradient, roundGradient, short, svg } from '../draw/svg';
import { personShapes } from '../people/person';
import { campOf } from '../units/build';
import { campColor } from '../units/paints';
import { unitBust } from '../units/portrait';

const grounds = ['#2f7f6a', '#b8742a', '#5d4a8c', '#2d6f93', '#8a4a3c', '#3d5068', '#8a4a7c'];

/** Who is away has lost colour. */
const faded =
  '<filter id="f" color-interpolation-filters="sRGB"><feColorMatrix type="saturate" values=".35"/><feComponentTransfer><feFuncR type="linear" slope=".7"/><feFuncG type="linear" slope=".7"/><feFuncB type="linear" slope=".7"/></feComponentTransfer></filter>';

/**
 * Somebody's face, or a unit's, to lie at the left of a card of 124: its right edge leans. The name may end in a mood, or in
 * `_away`.
 */
export function faceCard(name: string): string {
  const [width, height] = [128, 122];
  const unit = /^2\d{4}/.exec(name)?.[0];
  const isAway = name.endsWith('_away');
  const who = name.replace(/^head|_away$/g, '');
  const tint = unit
    ? mixColors(campColor(campOf(unit)), colors.ink, 0.3)
    : grounds[seedOf(who.replace(/_.*/, '')) % grounds.length];
  const face = unit ? unitBust(unit, width, height) : group('translate(62 66) scale(.42)', personShapes(who));
  return svg(
    { width, height },
    downGradient('g', [0, mixColors(tint, colors.ink, 0.1)], [1, mixColors(tint, colors.ink, 0.72)]) +
      '<clipPath id="c"><path d="M13 0H128L106 122H0V13Z"/></clipPath>' +
      (isAway ? faded : '') +
      `<g clip-path="url(#c)"${isAway ? ' filter="url(#f)"' : ''}>${path(`M0 0H${width}V${height}H0Z`, 'url(#g)')}${face}</g>`,
  );
}

/** A hangar wall that has seen better days, and a floor that shines: for pictures of people and their machines. */
function wall(width: number, height: number, light: string): string {
  const floor = short(height * 0.7);
  const posts = Array.from({ length: 12 }, (_, i) => `M${short((i * width) / 11)} 0V${floor}`).join('');
  const beam = (from: number, to: number) =>
    path(
      `M${short(width * from)} 0H${short(width * (from + 0.1))}L${short(width * (to + 0.42))} ${height}H${short(width * to)}Z`,
      '#e8f6ff',
      'opacity=".06"',
    );
  return svg(
    { width, height },
    roundGradient(
      'l',
      [
        [0, light],
        [0.55, '#1b3346'],
        [1, '#0a131d'],
      ],
      'cx=".5" cy=".36" r=".72"',
    ) +
      downGradient('f', [0, '#1d3346'], [1, '#0d1722']) +
      path(`M0 0H${width}V${height}H0Z`, 'url(#l)') +
      line(posts, '#0a131d', 4, 'opacity=".4"') +
      path(`M0 ${floor}H${width}V${height}H0Z`, 'url(#f)') +
      beam(0.06, 0.2) +
      beam(0.84, 0.38) +
      line(`M0 ${floor}H${width}`, colors.cyan, 2, 'opacity=".35"'),
  );
}

/** Where the captain's clothes hang. */
export const wardrobe = () => wall(1700, 960, '#1f3243');

export const peoplePieces: Record<string, () => string> = {
  /** Whoever is looked up comes to the door. */
  door: () => wall(1198, 406, '#5a4a7c'),
  /** Where the commander's photograph is taken. */
  studio: () => wall(776, 400, '#3f6f8a'),
  /** Names are read against the dark. */
  wing: () =>
    svg(
      { width: 420, height: 406 },
      rightGradient('w', [0, colors.ink, 0.85], [1, colors.ink, 0]) + path('M0 0H420V406H0Z', 'url(#w)'),
    ),
  foot: () =>
    svg(
      { width: 420, height: 126 },
      `${rightGradient('r', [0, '#ffffff'], [0.6, '#ffffff'], [1, '#000000'])}<mask id="m"><path d="M0 0H420V126H0Z" fill="url(#r)"/></mask>` +
        downGradient('d', [0, colors.ink, 0], [1, colors.ink, 0.9]) +
        path('M0 0H420V126H0Z', 'url(#d)', 'mask="url(#m)"'),
    ),
  shadow: () =>
    svg(
      { width: 150, height: 26 },
      `${roundGradient('s', [
        [0, '#05090e', 0.75],
        [0.7, '#05090e', 0.5],
        [1, '#05090e', 0],
      ])}<ellipse cx="75" cy="13" rx="75" ry="13" fill="url(#s)"/>`,
    ),
  /** Behind what the house has to say. */
  notice: () =>
    svg(
      { width: 508, height: 32 },
      rightGradient('n', [0, '#ffb52e', 0], [0.3, '#ffb52e', 0.11], [0.7, '#ffb52e', 0.11], [1, '#ffb52e', 0]) +
        path('M0 0H508V32H0Z', 'url(#n)'),
    ),
  /** A free place. */
  place: () =>
    svg(
      { width: 124, height: 30 },
      '<ellipse cx="62" cy="15" rx="58" ry="11" fill="none" stroke="#4fd1e8" stroke-width="2.5" stroke-dasharray="10 7"/>',
    ),
};
