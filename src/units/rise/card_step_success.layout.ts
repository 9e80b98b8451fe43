/*
 * Adds the breakthrough pips, at 2.2 times their size, to the band shared by the rise screens.
 */
import { placed } from '../../foundation/layout/pieces';
import breakPips from '../pieces/breakPips.layout';
import { card_step_success } from './card_step_success';
import { riseBand } from './riseBand';

export default riseBand(card_step_success, '3_card_step_success1', [
  placed('_pips', breakPips, { top: 118, scale: 2.2 }),
]);
