/*
 * Lays out the result of a reset as a band, with a line of text above the centred row `_items`.
 */
import { row, text } from '../../../foundation/layout/pieces';
import { resultBand } from '../../../foundation/layout/resultBand';
import { carrierTacticsResetSuccPrefab } from './carrierTacticsResetSuccPrefab';

export default resultBand(carrierTacticsResetSuccPrefab, '1_tactics_10014', 260, [
  text('text', { key: '1_tactics_10015', size: 20, top: 42 }),
  row('_items', { left: 0, right: 0, top: 92, height: 100, gap: 14, justify: 'center' }),
]);
