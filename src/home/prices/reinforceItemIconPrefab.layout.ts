/*
 * Puts an item icon of 74 by 74 above a centred line for the amounts, in a cell 86 wide.
 */
import { placed, text, widget } from '../../foundation/layout/pieces';
import itemIcon from '../items/itemIconPrefab.layout';
import { reinforceItemIconPrefab } from './reinforceItemIconPrefab';

export default widget(reinforceItemIconPrefab, 86, 100, [
  placed('_icon', itemIcon, { top: 0, width: 74, height: 74 }),
  text('_labCount', { size: 18, weight: 600, bottom: 0, width: 86, align: 'center' }),
]);
