import { placed, widget } from '../../../foundation/layout/pieces';
import itemIcon from '../itemIconPrefab';
import { rewardItem } from './rewardItem';

/** A reward without its name, for places where many stand close together. */
export default widget(rewardItem, 100, 100, [placed('_icon', itemIcon)]);
