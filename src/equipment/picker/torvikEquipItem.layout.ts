/*
 * Arranges the row of one equipment for torvikEquipItem: the item icon, the skill picture, the dim
 * lines of the random attributes, the lock and the touch area over the icon, under the names by
 * which the component finds them.
 */
import { touchArea } from '../../foundation/layout/controls';
import { picture, placed } from '../../foundation/layout/pieces';
import itemIcon from '../../home/items/itemIconPrefab.layout';
import { gearRow, secondLine } from './gearRowLayout';
import { torvikEquipItem } from './torvikEquipItem';

export default gearRow(
  torvikEquipItem,
  placed('_itemIconPrefab', itemIcon, { left: 6, scale: 0.88 }),
  [picture('_img_skill', '', { right: 148, top: 50, width: 46, height: 46 })],
  [
    secondLine('_txt_satr', 48),
    secondLine('_txt_satr2', 74),
    picture('_lock', 'ui/lock', { left: 16, top: 16, width: 18, height: 18 }),
    touchArea('_btn_icon', { left: 6, width: 100, height: 100 }),
  ],
);
