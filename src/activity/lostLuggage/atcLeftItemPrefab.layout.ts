/*
 * Lays out a level's row: title on top, below it 464 for prizes, enough for seven icons of 64.
 */
import { framed, row, text, whole, widget } from '../../foundation/layout/pieces';
import { atcLeftItemPrefab } from './atcLeftItemPrefab';

export default widget(atcLeftItemPrefab, 476, 132, [
  framed('_ground', 'ui/row', whole),
  text('_labLevel', { left: 16, top: 10, width: 340, size: 18, bold: true }),
  row('_prizes', { left: 8, right: 4, top: 38, height: 86, gap: 2 }),
]);
