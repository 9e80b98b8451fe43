import { letters } from '../draw/lettering';
import { armour, colors } from '../draw/palette';
import { downGradient, path, rightGradient, short, svg } from '../draw/svg';

const size = 112;
const spacing = 9;
const height = 150;
/** Room beside the word for the light that falls out. */
const margin = 110;
/** The line that the letters stand on, and the slit between the halves of the gate. */
const base = 114;
const slit = 82;
const gap = 5;
const slant = 0.14;

/** The game's name as a hangar gate at night: steel letters, open by a hand's breadth, light behind them. */
export function logo(name: string): string {
  const { d, width: wordWidth } = letters(name, { size, spacing, x: margin + slant * slit, y: base });
  const width = Math.ceil(wordWidth + 2 * margin);
  const right = width - margin;
  const half = (id: string, from: number, to: number) =>
    `<clipPath id="${id}"><path d="M0 ${from}H${width + 60}V${to}H0Z"/></clipPath>`;
  const flare = (from: number, to: number) =>
    path(`M${from} ${slit - 1}L${short(to)} ${slit + gap / 2}L${from} ${slit + gap + 1}Z`, colors.amberTop);
  const letter = (clip: string, fill: string) => `<g clip-path="url(#${clip})">${path(d, fill)}</g>`;
  return svg(
    { width, height },
    `<defs>${
      downGradient('plate', [0, '#ffffff'], [0.7, armour.light], [1, armour.mid]) +
      downGradient('foot', [0, '#c3d0dc'], [1, '#7f95a9']) +
      rightGradient('beam', [0, colors.amber], [0.5, '#fff1cf'], [1, colors.amber]) +
      half('upper', 0, slit) +
      half('lower', slit + gap, height) +
      half('slit', slit, slit + gap)
    }</defs>${flare(margin - 4, 0)}${flare(right + 4, width)}<g transform="matrix(1 0 ${-slant} 1 0 0)">${
      path(d, colors.ink, `stroke="${colors.ink}" stroke-width="13" stroke-linejoin="round"`) +
      letter('upper', 'url(#plate)') +
      letter('slit', 'url(#beam)') +
      letter('lower', 'url(#foot)')
    }</g>`,
  );
}
