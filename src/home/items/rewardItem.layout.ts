/*
 * Lays out a 120 by 164 cell for rewardItem, with its icon above and its name below.
 */
import { placed, text, widget } from '../../foundation/layout/pieces';
import itemIcon from './itemIconPrefab.layout';
import { rewardItem } from './rewardItem';

export default widget(rewardItem, 120, 164, [
  placed('_icon', itemIcon, { top: 16 }),
  text('_labName', { bottom: 0, width: 122, height: 44, size: 18, weight: 600, flow: 'fit', valign: 'top' }),
]);
