/*
 * Draws the pages that explain the small games, as SVG strings made when a page is asked for. Each
 * entry of `gameHelps` sets pieces of the games, such as lock rows and corridors, on a common dark
 * ground and lays touches, arrows, ticks and crosses over them. Places are fixed numbers in a
 * picture of 640 x 240, so a mark has to be moved by hand when the piece under it moves.
 */
import { colors } from '../draw/palette';
import { circle, cutPath, group, line, path, svg } from '../draw/svg';
import { itemPicture } from '../items/items';
import { headPicture } from '../people/portraits';
import { gatePieces } from './gatePieces';
import { lockPieces, lockSymbol } from './lockPieces';
import { corridor, tunnelPieces } from './tunnelPieces';

const size = { width: 640, height: 240 };
const at = (x: number, y: number, body: string, scale = 1) => group(`translate(${x} ${y}) scale(${scale})`, body);
const ground = path(cutPath(0, 0, 640, 240, 14), colors.ink, 'opacity=".7"');
const page = (...parts: string[]) => svg(size, ground + parts.join(''));

/** A fingertip on what is to be touched. */
const touch = (x: number, y: number) =>
  circle(x, y, 24, '#fff', 'fill-opacity=".16" stroke="#fff" stroke-width="2.5"') + circle(x, y, 9, '#fff');
/**
 * Points right at turn 0; as y grows downward, 90 points down and -90 up.
 */
const arrow = (x: number, y: number, turn = 0) =>
  group(`translate(${x} ${y}) rotate(${turn})`, path('M-16 -5H4V-14L20 0L4 14V5H-16Z', colors.amber));
const yes = (x: number, y: number) => line(`M${x - 14} ${y}L${x - 4} ${y + 11}L${x + 15} ${y - 12}`, '#5fbf77', 7);
const no = (x: number, y: number) =>
  line(`M${x - 12} ${y - 12}L${x + 12} ${y + 12}M${x + 12} ${y - 12}L${x - 12} ${y + 12}`, colors.red, 7);

/** A row of a lock, with the lit symbol and the one of the key. */
function lockRow(y: number, lit: number, goal: number, isTurned = false): string {
  // `y` is the middle of the row, and `lit` and `goal` count from 0. A symbol is 68 x 62 and the
  // goal's frame 84 x 76, hence 150 and y - 31 here but 142 and y - 38 there: both then have the
  // same middle.
  const symbols = [...'abc'].map((letter, i) => at(150 + i * 96, y - 31, lockSymbol(`${letter}_${i === lit ? 2 : 3}`)));
  const edge = `stroke="${isTurned ? colors.cyan : colors.line}" stroke-width="2"`;
  return (
    at(100, y - 10, lockPieces['rail'](), 0.9) +
    symbols.join('') +
    at(142 + goal * 96, y - 38, lockPieces['goal']()) +
    path(cutPath(446, y - 26, 96, 52, 10), '#21374a', edge) +
    line(`M482 ${y}a12 12 0 1 1 4 9`, colors.cyan, 4)
  );
}

/** Corridors side by side; `lit` of them are joined to the entrance. */
const corridors = (x: number, y: number, ways: number[], lit: number) =>
  ways.map((each, i) => at(x + i * 84, y, tunnelPieces['earth']() + corridor(each, i < lit), 0.84)).join('');

/** Two rows of corridors under a lamp that goes to the right. */
const patrol = () =>
  corridors(110, 56, [6, 12, 10, 12, 10], 0) +
  corridors(110, 140, [10, 3, 10, 9, 10], 0) +
  path('M278 50H362V228H278Z', '#ffc94d', 'opacity=".42"') +
  at(290, 12, tunnelPieces['lamp']()) +
  at(278, 22, tunnelPieces['lampNext']());

/** The storm's wave with its calm, and the line at which it counts. */
function storm(shift: number): string {
  // The shift decides what the wave does under the line at x = 230. With 59, 289 / 46 is about one
  // whole turn, so y is 120, the middle; with 131 the sine is nearly 1 and y is about 46, the
  // crest, where `space2` puts its cross.
  const y = (x: number) => 120 - Math.sin((x + shift) / 46) * 74;
  const part = (from: number, to: number) =>
    Array.from(
      { length: (to - from) / 6 + 1 },
      (_, i) => `${i ? 'L' : 'M'}${from + i * 6} ${y(from + i * 6).toFixed(1)}`,
    ).join('');
  // Only the start of each piece, 6 wide, is tested. The limit of 18 has to match the band drawn
  // below, from 102 to 138.
  const calm = Array.from({ length: 96 }, (_, i) => 30 + i * 6)
    .filter((x) => Math.abs(y(x) - 120) < 18)
    .map((x) => part(x, x + 6));
  return (
    path('M30 102H610V138H30Z', '#5fbf77', 'opacity=".25"') +
    line(part(30, 606), colors.cyan, 5) +
    line(calm.join(''), '#5fd08a', 8) +
    line('M230 18V222', '#fff', 3)
  );
}

/** What a guard is told. */
const answer = (y: number, isRight: boolean) =>
  path(cutPath(250, y, 270, 62, 12), '#21374a', `stroke="${colors.line}" stroke-width="2"`) +
  path(`M274 ${y + 22}H${isRight ? 450 : 410}V${y + 40}H274Z`, colors.dim) +
  (isRight ? yes(566, y + 31) : no(566, y + 31));

/**
 * The papers' ruled lines are 54 apart and scaled by .82, about 44, so each bar stays just above
 * its line. There are four widths, so `line` goes from 0 to 3.
 */
const written = (line: number) => `M232 ${50 + line * 44}h${[150, 190, 120, 210][line]}v12H232Z`;

/** What the pages of the games' helps show. */
export const gameHelps: Record<string, () => string> = {
  decipher1: () => page(lockRow(62, 0, 1), arrow(345, 121, 90), lockRow(180, 1, 1, true), touch(520, 70)),
  decipher2: () =>
    page(
      lockRow(44, 1, 2) + lockRow(120, 2, 0, true) + lockRow(196, 0, 1),
      at(60, 60, lockPieces['wheel']()) + at(60, 136, lockPieces['wheel']()),
      touch(520, 128) + arrow(590, 82, -90) + arrow(590, 158, 90),
    ),
  sneakIn1: () =>
    page(
      at(96, 26, tunnelPieces['spy']()) + corridors(162, 20, [10, 5, 10], 1) + at(420, 14, tunnelPieces['exit'](), 0.9),
      touch(288, 62) + arrow(540, 121, 90),
      at(96, 144, tunnelPieces['spy']()) +
        corridors(162, 138, [10, 10, 10], 3) +
        at(420, 132, tunnelPieces['exit'](), 0.9),
    ),
  // The light covers the third column, 278 to 362. The cross at 320 is in its middle, the tick at
  // 152 in the middle of the first.
  sneakIn2: () => page(patrol(), no(320, 150), yes(152, 150)),
  sneakIn3: () => page(patrol(), touch(152, 98), touch(236, 182)),
  space1: () => page(storm(59), touch(230, 120), at(438, 28, gatePieces['anchor']())),
  space2: () => page(storm(131), no(230, 46), at(490, 110, itemPicture('clock_4', 110))),
  guard1: () =>
    page(at(110, 8, gatePieces['papers'](), 0.82), ...[0, 1, 2, 3].map((line) => path(written(line), '#2c2417'))),
  guard2: () => page(at(30, 24, headPicture('guard', 190)), answer(44, true), answer(134, false)),
};
