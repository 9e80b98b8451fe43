import { placed, widget } from '../../foundation/layout/pieces';
import itemIcon from '../../home/items/itemIconPrefab.layout';
import { rewardItem } from '../../home/items/rewardItem';

/** A small reward, where many stand in a row. */
export default widget(rewardItem, 80, 80, [placed('_icon', itemIcon, { scale: 0.8 })]);
