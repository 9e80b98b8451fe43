import { letters } from '../draw/lettering';
import { colors } from '../draw/palette';
import { downGradient, group, path, type Stop, svg } from '../draw/svg';
import { iconStrokes } from '../icons/icons';

/** An amber word on clear ground, as wide as it needs. */
function wordPicture(text: string, size: number): string {
  const { d, width } = letters(text, { size, x: 6, y: size * 0.98 });
  return svg(
    { width: Math.ceil(width + 12), height: Math.ceil(size * 1.3) },
    downGradient('w', [0, '#ffe0a0'], [1, colors.amberEnd]) +
      path(
        d,
        'url(#w)',
        `stroke="${colors.ink}" stroke-width="${Math.max(2, size / 12)}" paint-order="stroke" stroke-linejoin="round"`,
      ),
  );
}

interface Shout {
  size: number;
  fill: readonly Stop[];
  /** The wide dark edge, and a thin bright one within it. */
  edge: string;
  rim?: string;
}

const gold: readonly Stop[] = [
  [0, '#fffbe6'],
  [0.45, '#ffd667'],
  [0.52, '#f2981b'],
  [1, '#ffcf5c'],
];
const steel: readonly Stop[] = [
  [0, '#f1f6fa'],
  [0.45, '#a9bccb'],
  [0.52, '#5f7a90'],
  [1, '#9db2c2'],
];

/** Words that are shouted over a battle, heavy and slanted. */
const shouts: Record<string, Shout> = {
  'battle/bo': { size: 72, fill: gold, edge: '#3a1400', rim: '#ffe9ae' },
  'battle/chang': { size: 72, fill: gold, edge: '#3a1400', rim: '#ffe9ae' },
  'battle/win': { size: 124, fill: gold, edge: '#3a1400', rim: '#ffe9ae' },
  'battle/lose': { size: 124, fill: steel, edge: '#0d1722', rim: '#d5e2ec' },
  'battleStatus/img_shan_bi': {
    size: 30,
    fill: [
      [0.1, '#ffffff'],
      [1, '#b9c9d6'],
    ],
    edge: '#1b2530',
  },
};

/** The faces of the small buttons at the lower edge of a battle: sign and word. */
const buttonSigns: Record<string, string> = { 'battle/_btnSkip1': 'skip', 'battle/_btnQuit': 'flag' };

function shout(text: string, { size, fill, edge, rim }: Shout): string {
  const { d, width } = letters(text, { size, x: size * 0.16, y: size * 1.06, loud: true });
  const stroke = (color: string, share: number) =>
    `stroke="${color}" stroke-width="${(size * share).toFixed(1)}" stroke-linejoin="round"`;
  return svg(
    { width: Math.ceil(width + size * 0.4), height: Math.ceil(size * 1.4) },
    downGradient('w', ...fill) +
      (rim
        ? group(`translate(0 ${size * 0.04})`, path(d, edge, stroke(edge, 0.17)))
        : path(d, edge, stroke(edge, 0.2))) +
      (rim ? path(d, rim, stroke(rim, 0.045)) : '') +
      path(d, 'url(#w)'),
  );
}

function buttonFace(text: string, sign: string): string {
  const { width } = letters(text, { size: 16 });
  const size = Math.min(16, (16 * 64) / width);
  const { d } = letters(text, { size, x: 34, y: 49, anchor: 'middle' });
  return svg(
    { width: 68, height: 58 },
    group('translate(21 7) scale(1.08)', iconStrokes(sign, colors.text, 1.9)) + path(d, colors.text),
  );
}

/** The picture of a word, in the way that its path asks for. */
export function localizedWord(path: string, text: string): string {
  if (buttonSigns[path]) return buttonFace(text, buttonSigns[path]);
  return shouts[path] ? shout(text, shouts[path]) : wordPicture(text, 30);
}
