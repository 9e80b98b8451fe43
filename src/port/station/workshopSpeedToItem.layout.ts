/*
 * Lays out a row that sets an old rate beside a new one, with an arrow between them and the new
 * rate in green.
 */
import { picture, text, widget } from '../../foundation/layout/pieces';
import { workshopSpeedToItem } from './workshopSpeedToItem';

export default widget(workshopSpeedToItem, 400, 38, [
  picture('_icon', '', { left: 20, width: 32, height: 32 }),
  text('_before', { size: 21, weight: 600, left: 70, width: 120, align: 'right' }),
  picture('arrow', 'ui/next', { left: 214, width: 13, height: 21 }),
  text('_after', { size: 21, weight: 600, left: 252, width: 130, color: '#7df08a' }),
]);
