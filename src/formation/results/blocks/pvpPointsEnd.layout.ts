/*
 * Lays out a strip 124 high in two mirrored halves, one for each player, with "VS" as a piece of
 * its own. Names end in the player's number, and `pvpPointsEnd` finds the pieces it fills by these
 * names.
 */
import { panel } from '../../../foundation/layout/controls';
import { color } from '../../../foundation/layout/look';
import { box, type Piece, placed, text, whole, widget } from '../../../foundation/layout/pieces';
import head from '../../../home/items/headPrefab.layout';
import { figure } from '../../../units/pieces/figure';
import { blockWidth } from '../endScreen.layout';
import { pvpPointsEnd } from './pvpPointsEnd';

/** One player: the own one on the left, the opponent mirrored on the right. */
const player = (number: 1 | 2, near: 'left' | 'right'): Piece => {
  // Distances count from the player's own outer edge, so one set of numbers serves both halves:
  // 116 becomes `left: 116` for player 1 and `right: 116` for player 2.
  const at = (edge: number) => (near === 'left' ? { left: edge } : { right: edge });
  return box(`player${number}`, { ...at(0), width: blockWidth / 2, top: 0, bottom: 0 }, [
    placed(`_head${number}`, head, { ...at(20), width: 80, height: 80 }),
    text(`_labName${number}`, { ...at(116), top: 24, width: 190, size: 20, weight: 600 }),
    figure(`_labPoints${number}`, { ...at(116), bottom: 24, width: 96, size: 30 }),
    text(`_labChange${number}`, { ...at(216), bottom: 28, width: 84, size: 22, bold: true }),
  ]);
};

export default widget(pvpPointsEnd, blockWidth, 124, [
  panel(whole),
  player(1, 'left'),
  player(2, 'right'),
  text('versus', { text: 'VS', size: 24, bold: true, color: color.dim }),
]);
