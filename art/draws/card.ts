/*
 * Builds the picture of a unit's card as one SVG string, with size, rim and colours chosen by the
 * unit's rarity and camp. Layers are painted from back to front: edge, tinted field, slanted band,
 * bust, and a dark fade over the lower part.
 */
import { colors, mixColors } from '../draw/palette';
import { cutPath, downGradient, path, svg } from '../draw/svg';
import { unitBuild } from '../units/build';
import { campColor } from '../units/paints';
import { unitBust } from '../units/portrait';

/** The edge by base star: gold from four on, violet for three, steel for two. */
const edges: Record<number, string> = { 2: '#5b7790', 3: '#a877e8', 4: colors.amber, 5: colors.amber };

/** A unit as a draw deals it. Those of five stars are larger. */
export function drawnCard(unit: string): string {
  const { rarity, camp } = unitBuild(unit);
  const isBest = rarity === 5;
  const [width, height] = isBest ? [204, 284] : [184, 264];
  const rim = isBest ? 5 : rarity > 2 ? 3 : 2;
  // The rarity must have an entry in `edges`, since `mixColors` cuts its digits out of that
  // string.
  const [edge, tint] = [edges[rarity], campColor(camp)];
  const [w, h] = [width - rim * 2, height - rim * 2];
  const inner = cutPath(rim, rim, w, h, 14);
  // Places the bust as a nested svg by writing x and y into its opening tag. A width of 184 gives
  // x = -3, and the clip path cuts off what sticks out.
  const bust = unitBust(unit, 190, 260).replace('<svg ', `<svg x="${(width - 190) / 2}" y="${rim + 6}" `);
  return svg(
    { width, height },
    `<linearGradient id="e" x2=".4" y2="1"><stop stop-color="${mixColors(edge, '#ffffff', isBest ? 0.75 : 0.3)}"/><stop offset=".34" stop-color="${edge}"/><stop offset="1" stop-color="${isBest ? '#ff6a4d' : mixColors(edge, colors.ink, 0.45)}"/></linearGradient>` +
      path(cutPath(0, 0, width, height, 16), 'url(#e)') +
      `<clipPath id="c"><path d="${inner}"/></clipPath><g clip-path="url(#c)">` +
      downGradient('g', [0, mixColors(tint, colors.ink, 0.62)], [1, mixColors(tint, colors.ink, 0.3)]) +
      path(inner, 'url(#g)') +
      path(
        `M${rim + w * 0.62} ${rim}H${rim + w}V${h * 0.34}L${rim + w * 0.1} ${rim + h}H${rim}V${h * 0.74}Z`,
        tint,
        'opacity=".3"',
      ) +
      bust +
      downGradient('f', [0, colors.ink, 0], [0.56, colors.ink, 0.95], [1, colors.ink, 0.95]) +
      path(`M0 ${height - 108}H${width}V${height}H0Z`, 'url(#f)') +
      '</g>',
  );
}
