import { color } from '../../foundation/layout/look';
import { type Piece, type ScreenClass, text } from '../../foundation/layout/pieces';
import { foughtRow } from '../fought/foughtRow.layout';

/** A match of the tournament: its round on the left, what it brought on the right. */
export const eliteRow = (type: ScreenClass, width = 660): Piece =>
  foughtRow(type, { width, height: 96, figures: 0 }, [
    text('_labStage', { left: 102, bottom: 14, width: 160, size: 18, weight: 600, color: color.cyan }),
    text('_labPoints', { right: 102, bottom: 12, width: 160, size: 21, bold: true, align: 'right' }),
  ]);
