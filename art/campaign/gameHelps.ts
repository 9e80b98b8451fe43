import { colors } from '../draw/palette';
import { cutPath, group, line, path, svg } from '../draw/svg';
import { lockPieces, lockSymbol } from './lockPieces';

const size = { width: 640, height: 240 };
const at = (x: number, y: number, body: string, scale = 1) => group(`translate(${x} ${y}) scale(${scale})`, body);
const ground = path(cutPath(0, 0, 640, 240, 14), '#0b121b', 'opacity=".7"');

/** A fingertip on what is to be touched. */
const touch = (x: number, y: number) =>
  `<circle cx="${x}" cy="${y}" r="24" fill="#fff" fill-opacity=".16" stroke="#fff" stroke-width="2.5"/><circle cx="${x}" cy="${y}" r="9" fill="#fff"/>`;
const arrow = (x: number, y: number, turn = 0) =>
  group(`translate(${x} ${y}) rotate(${turn})`, path('M-16 -5H4V-14L20 0L4 14V5H-16Z', colors.amber));

/** A row of a lock, with the lit symbol and the one of the key. */
function lockRow(y: number, lit: number, goal: number, isTurned = false): string {
  const symbols = [...'abc'].map((letter, i) => at(150 + i * 96, y - 31, lockSymbol(`${letter}_${i === lit ? 2 : 3}`)));
  const frame = at(142 + goal * 96, y - 38, lockPieces['goal']());
  return (
    at(100, y - 10, lockPieces['rail'](), 0.9) +
    symbols.join('') +
    frame +
    path(
      cutPath(446, y - 26, 96, 52, 10),
      '#21374a',
      `stroke="${isTurned ? colors.cyan : colors.line}" stroke-width="2"`,
    ) +
    line(`M482 ${y}a12 12 0 1 1 4 9`, colors.cyan, 4)
  );
}

/** What the pages of the games' helps show. */
export const gameHelps: Record<string, () => string> = {
  decipher1: () =>
    svg(size, ground + lockRow(62, 0, 1) + arrow(345, 121, 90) + lockRow(180, 1, 1, true) + touch(520, 70)),
  decipher2: () =>
    svg(
      size,
      ground +
        lockRow(44, 1, 2) +
        lockRow(120, 2, 0, true) +
        lockRow(196, 0, 1) +
        at(60, 60, lockPieces['wheel']()) +
        at(60, 136, lockPieces['wheel']()) +
        touch(520, 128) +
        arrow(590, 82, -90) +
        arrow(590, 158, 90),
    ),
};
