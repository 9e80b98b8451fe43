/*
 * A square of 100 that holds nothing but an item icon.
 */
import { placed, widget } from '../../../foundation/layout/pieces';
import itemIcon from '../../../home/items/itemIconPrefab.layout';
import { syncLinkRewardItem } from './syncLinkRewardItem';

export default widget(syncLinkRewardItem, 100, 100, [placed('_icon', itemIcon)]);
