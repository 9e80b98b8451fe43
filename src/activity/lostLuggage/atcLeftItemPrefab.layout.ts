import { framed, grid, text, whole, widget } from '../../foundation/layout/pieces';
import { atcLeftItemPrefab } from './atcLeftItemPrefab';

export default widget(atcLeftItemPrefab, 392, 226, [
  framed('_ground', 'ui/row', whole),
  text('_labLevel', { left: 16, top: 10, width: 340, size: 18, bold: true }),
  grid('_prizes', { left: 12, right: 8, top: 40, bottom: 6, gap: 6 }),
]);
