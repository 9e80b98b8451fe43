/*
 * Turns a rank number into one SVG: the number sets the colour and the count of bars and stars,
 * and the counts set their places. Parts written later cover earlier ones, so the plate hides the
 * inner ends of the wings.
 */
import { colors, mixColors, tierColor } from '../draw/palette';
import { group, line, path, svg } from '../draw/svg';

const plate = 'M80 14L132 34V88C132 118 108 138 80 150C52 138 28 118 28 88V34Z';
const star = 'M0 -14L4.1 -4.6L14 -4L6.2 2.4L8.8 12L0 6.6L-8.8 12L-6.2 2.4L-14 -4L-4.1 -4.6Z';
const wing = 'M126 52L158 36L148 58L156 62L142 76L148 82L128 96Z';
const crown = 'M54 22L50 0L66 12L80 -6L94 12L110 0L106 22Z';

/** The captain's ranks 1 to 10: bars, then stars; wings and a crown for the highest. */
export function rankBadge(step: number): string {
  // Two steps share a tier: 3 and 4 both give 2, 9 and 10 give 5.
  const color = tierColor(Math.ceil(step / 2));
  const bright = mixColors(color, '#ffffff', 0.55);
  const dark = mixColors(color, colors.ink, 0.62);
  const bars = step <= 3 ? step : 1;
  // Step 4 has one star and 7 has four; 8 starts over at one.
  const stars = step <= 3 ? 0 : 1 + ((step - 4) % 4);
  // Without stars the bars stay centred on 77: three lie at 99, 77 and 55.
  const low = stars ? 108 : 66 + bars * 11;
  const wings = path(wing, bright) + group('translate(160 0) scale(-1 1)', path(wing, bright));
  const rows = Array.from({ length: bars }, (_, i) =>
    line(`M52 ${low - i * 22}L80 ${low + 16 - i * 22}L108 ${low - i * 22}`, bright, 9, 'stroke-linejoin="miter"'),
  ).join('');
  const marks = Array.from({ length: stars }, (_, i) => {
    const [column, row] = [i % 2, Math.floor(i / 2)];
    // The last of an odd number sits in the middle, at 80.
    const isAlone = i === stars - 1 && column === 0;
    return group(
      `translate(${isAlone ? 80 : 62 + column * 36} ${(stars > 2 ? 54 : 68) + row * 30})`,
      path(star, '#fff3cf'),
    );
  }).join('');
  return svg(
    { width: 160, height: 160, view: [0, -8, 160, 160] },
    (step >= 6 ? wings : '') +
      (step >= 8 ? path(crown, colors.amber) : '') +
      path(plate, dark, `stroke="${bright}" stroke-width="5" stroke-linejoin="round"`) +
      path('M80 14L132 34V88C132 118 108 138 80 150Z', color, 'opacity=".35"') +
      rows +
      marks,
  );
}
