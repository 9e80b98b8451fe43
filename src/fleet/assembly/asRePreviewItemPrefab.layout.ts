/*
 * Lays out one row of 240 by 48, with an icon at the left and the right-aligned count over a
 * framed ground.
 */
import { framed, picture, text, whole, widget } from '../../foundation/layout/pieces';
import { asRePreviewItemPrefab } from './asRePreviewItemPrefab';

export default widget(asRePreviewItemPrefab, 240, 48, [
  framed('ground', 'ui/well', whole),
  picture('_icon', '', { left: 4, width: 62, height: 62 }),
  text('_count', { size: 21, weight: 600, right: 14, width: 150, align: 'right' }),
]);
