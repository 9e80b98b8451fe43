import { placed, widget } from '../../../foundation/layout/pieces';
import itemIcon from '../itemIconPrefab';
import { rewardItem } from './rewardItem';

/** A small reward, where several stand in a row. */
export default widget(rewardItem, 80, 80, [placed('_icon', itemIcon, { width: 80, height: 80 })]);
