import { placed, text, widget } from '../../foundation/layout/pieces';
import itemIcon from './itemIconPrefab.layout';
import { rewardItem } from './rewardItem';

export default widget(rewardItem, 120, 164, [
  placed('_icon', itemIcon, { top: 20 }),
  text('_labName', { bottom: 2, width: 118, height: 38, size: 16, weight: 600, flow: 'fit', valign: 'top' }),
]);
