/*
 * Draws one strip of a list of pools, with a face fading in towards the right and a dark end for
 * the name. The id alone decides whether a pilot or a unit is shown, and with it both the tint and
 * the way the face is drawn.
 */
import { colors, mixColors } from '../draw/palette';
import { cutPath, group, path, rightGradient, svg } from '../draw/svg';
import { personShapes } from '../people/person';
import { campOf } from '../units/build';
import { campColor } from '../units/paints';
import { unitHead } from '../units/portrait';

/**
 * The mask repeats these numbers in its path as H184V76; change them together.
 */
const [width, height] = [184, 76];
const pilots = '#a877e8';

/** A pool as a strip: whom it gives at the right, room for its name on the dark end. */
export function poolTab(who: string, isOn: boolean): string {
  // Any id of four characters counts as a pilot; every other length is looked up as a unit.
  const isPilot = who.length === 4;
  const tint = isPilot ? pilots : campColor(campOf(who));
  const face = isPilot
    ? group('translate(140 44) scale(.34)', personShapes(`${who}_calm`))
    : unitHead(who, 104, false).replace('<svg ', '<svg x="92" y="-12" ');
  const outline = cutPath(1, 1, width - 2, height - 2, 12);
  // Being on lowers the shade over the face from 0.4 to 0.1 and gives a thicker cyan border. The
  // border is drawn outside the clipped group, which would cut away its outer half.
  return svg(
    { width, height },
    rightGradient('g', [0, mixColors(tint, colors.ink, 0.8)], [1, mixColors(tint, colors.ink, 0.35)]) +
      rightGradient('m', [0.46, '#fff', 0], [0.72, '#fff']) +
      rightGradient('d', [0.24, colors.ink, 0.96], [0.74, colors.ink, isOn ? 0.1 : 0.4]) +
      `<clipPath id="c"><path d="${outline}"/></clipPath><mask id="f"><g opacity=".999"><path d="M0 0H184V76H0Z" fill="url(#m)"/></g></mask>` +
      `<g clip-path="url(#c)">${path(outline, 'url(#g)')}<g mask="url(#f)">${face}</g>${path(outline, 'url(#d)')}</g>` +
      path(outline, 'none', `stroke="${isOn ? colors.cyan : colors.line}" stroke-width="${isOn ? 2.5 : 1.5}"`),
  );
}
