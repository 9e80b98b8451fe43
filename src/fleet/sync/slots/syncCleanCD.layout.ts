/*
 * The price popup with the remaining rest time set in large figures above the question.
 */
import { color } from '../../../foundation/layout/look';
import { text } from '../../../foundation/layout/pieces';
import { pricePopup } from './pricePopup';
import { syncCleanCD } from './syncCleanCD';

export default pricePopup(syncCleanCD, 'ui_syncRest', 352, [
  text('_txtTime', { size: 40, bold: true, top: 0, width: 260, color: color.amber }),
]);
