/*
 * Lays out two players facing each other, each with a head at the outer edge and a column of name
 * and points beside it. `twoPlayers` fills the pieces by their numbered names and can hide a whole
 * row of points.
 */
import { panel } from '../../../foundation/layout/controls';
import { figure } from '../../../foundation/layout/figures';
import { color } from '../../../foundation/layout/look';
import { column, type Piece, placed, row, text, whole, widget } from '../../../foundation/layout/pieces';
import head from '../../../home/items/headPrefab.layout';
import { blockWidth } from '../endScreen.layout';
import { twoPlayers } from './twoPlayers';

/** The two face each other: one from the left, the other from the right. */
const player = (number: 1 | 2): Piece[] => {
  const near = number === 1 ? 'left' : 'right';
  const change = text(`_labChange${number}`, { width: 70, size: 22, bold: true, align: near });
  const points = figure(`_labPoints${number}`, { width: 80, size: 30, align: near });
  // The points stay next to the head on both sides. A row runs from left to right, so player 2
  // gets the change first and the points last.
  return [
    placed(`_head${number}`, head, { [near]: 20, width: 84, height: 84 }),
    column(`player${number}`, { [near]: 120, width: 190, height: 84, gap: 6, justify: 'center' }, [
      text(`_labName${number}`, { width: 190, size: 22, weight: 600, align: near }),
      row(
        `_points${number}`,
        { width: 190, height: 38, gap: 12, justify: number === 1 ? 'start' : 'end' },
        number === 1 ? [points, change] : [change, points],
      ),
    ]),
  ];
};

/**
 * Each call gives two pieces, the head and the column, which are spread to lie directly in the
 * widget.
 */
export default widget(twoPlayers, blockWidth, 124, [
  panel(whole),
  ...player(1),
  ...player(2),
  text('versus', { text: 'VS', size: 26, bold: true, color: color.dim }),
]);
