/*
 * Draws three hunters' tags in SVG from one template that takes the edge colour, the ground
 * colours and an optional sign.
 */
import { mixColors } from '../draw/palette';
import { circle, line, path, rightGradient, svg } from '../draw/svg';

/**
 * Only the upper two corners are cut. The inner plate is inset by 4 and cut by 18 instead of 20,
 * which keeps the slanted rim about 4 wide too.
 */
const shape = (x: number, y: number, w: number, h: number, cut: number) =>
  `M${x + cut} ${y}H${x + w - cut}L${x + w} ${y + cut}V${y + h}H${x}V${y + cut}Z`;

/** A tag of sheet metal with a hole: hunters hang them on what has fallen. */
function tag(edge: string, ground: [string, string], sign: string): string {
  return svg(
    { width: 152, height: 176 },
    rightGradient('e', [0, mixColors(edge, '#ffffff', 0.5)], [0.4, edge], [1, mixColors(edge, '#0b121b', 0.5)]) +
      rightGradient('g', [0, ground[0]], [1, ground[1]]) +
      path(shape(0, 0, 152, 176, 20), 'url(#e)') +
      path(shape(4, 4, 144, 168, 18), 'url(#g)') +
      circle(76, 22, 9, '#0b0a14', 'stroke="#c8b8a8" stroke-width="2"') +
      sign,
  );
}

const bone = '#c8a890';
/**
 * Each stroke of 20 crosses the circle: the top one runs from 54 to 74, past its edge at 65.
 */
const aim =
  circle(76, 92, 27, 'none', `stroke="${bone}" stroke-width="5"`) +
  line('M76 54v20M76 110v20M38 92h20M94 92h20', bone, 5) +
  path('M24 152h104v3h-104z', bone, 'opacity=".4"');

export const tags = {
  tag: () => tag('#7a6a78', ['#54404e', '#281c2c'], aim),
  tagTurned: () => tag('#ffb52e', ['#4a3420', '#1c1418'], ''),
  tagMissed: () => tag('#7a6a78', ['#33262f', '#191320'], ''),
};
