import { colors, mixColors } from '../draw/palette';
import { circle, cutPath, downGradient, group, line, path, svg } from '../draw/svg';

/** The symbols of code locks, each with a shape and a colour of its own; 0, 0 is the middle. */
const symbols: Record<string, { color: string; shape: (ink: string) => string }> = {
  a: { color: '#4fd1e8', shape: (ink) => path('M0 -17L19 14H-19ZM0 -4L-7 8H7Z', ink, 'fill-rule="evenodd"') },
  b: {
    color: '#ffb52e',
    shape: (ink) => line('M0 -15L14 -7.5V7.5L0 15L-14 7.5V-7.5Z', ink, 5) + circle(0, 0, 4.5, ink),
  },
  c: { color: '#5fd08a', shape: (ink) => path('M-17 -14H17V-6H-17ZM-17 -3.5H7V4.5H-17ZM-17 7H17V15H-17Z', ink) },
  d: { color: '#b78cf5', shape: (ink) => path('M5 -18L-15 4H-2L-6 18L15 -5H2Z', ink) },
  e: { color: '#ff7a5c', shape: (ink) => path('M-5 -17H5V-5H17V5H5V17H-5V5H-17V-5H-5Z', ink) },
};

/** `a` is matched in the key, `a_1` still locked there; `a_2` is lit in a row, `a_3` isn't. */
export function lockSymbol(name: string): string {
  const [letter, state] = name.split('_');
  const { color, shape } = symbols[letter] ?? symbols.a;
  const id = `lock_${name}`;
  const isLit = !state || state === '2';
  const plate = cutPath(2, 2, 64, 58, 11);
  const ground = isLit
    ? downGradient(id, [0, mixColors(color, '#ffffff', 0.34)], [0.5, color], [1, mixColors(color, colors.ink, 0.3)])
    : downGradient(id, [0, '#1c2c3c'], [1, '#101b27']);
  const edge = isLit ? mixColors(color, '#ffffff', 0.6) : mixColors(color, colors.line, state === '1' ? 0.45 : 0.8);
  const ink = isLit ? '#08121c' : mixColors(color, '#14212e', state === '1' ? 0.12 : 0.55);
  return svg(
    { width: 68, height: 62 },
    ground + path(plate, `url(#${id})`, `stroke="${edge}" stroke-width="2"`) + group('translate(34 31)', shape(ink)),
  );
}

/** Four corners about the place of a row's symbol of the key. */
const goal = () =>
  svg(
    { width: 84, height: 76 },
    line('M3 20V3H22M62 3H81V20M81 56V73H62M22 73H3V56', '#ffffff', 4) + path('M36 0H48L42 7Z', '#ffffff'),
  );

/** Eight teeth, a ring and an axle. */
const wheel = () => {
  const teeth = Array.from({ length: 8 }, (_, i) => group(`rotate(${i * 45})`, path('M-4 -21H4L6 -13H-6Z', '#5c7d96')));
  return svg(
    { width: 44, height: 44, view: [-22, -22, 44, 44] },
    teeth.join('') +
      circle(0, 0, 15, '#3d5a72', 'stroke="#86a3b8" stroke-width="1.5"') +
      circle(0, 0, 8, '#14212e') +
      path('M-2 -14H2V-8H-2Z', colors.amber) +
      circle(0, 0, 3, '#86a3b8'),
  );
};

/** The axle on which a row's symbols sit. */
const rail = () =>
  svg(
    { width: 480, height: 20 },
    downGradient('r', [0, '#4b677e'], [0.5, '#22384b'], [1, '#132230']) + path('M0 4H480V16H0Z', 'url(#r)'),
  );

export const lockPieces: Record<string, () => string> = { goal, wheel, rail };
