import { colors, mixColors } from '../draw/palette';
import { seedOf } from '../draw/random';
import { downGradient, group, path, svg } from '../draw/svg';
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
