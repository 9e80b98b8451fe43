/*
 * Lays out handbookCollectItem as a tile of 96 by 122, with the icon, its shade and the selection
 * mark above the count. The class finds these nodes by name in $ui.
 */
import { color } from '../../foundation/layout/look';
import { fill, picture, placed, text, widget } from '../../foundation/layout/pieces';
import itemIcon from '../../home/items/itemIconPrefab.layout';
import { handbookCollectItem } from './handbookCollectItem';

export default widget(handbookCollectItem, 96, 122, [
  placed('_icon', itemIcon, { top: 0, scale: 0.92 }),
  fill('_img_Mask', color.shade, { top: 4, width: 92, height: 92, opacity: 150 }),
  picture('_item_sel_small', 'ui/chosen', { top: 2, width: 96, height: 96, active: false }),
  text('_txt_count', { size: 17, weight: 600, bottom: 0, width: 96 }),
]);
