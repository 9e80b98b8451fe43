/*
 * Lays out a 100 by 100 cell with an item icon and an event badge that starts 12 above its top
 * edge.
 */
import { placed, widget } from '../../foundation/layout/pieces';
import itemIcon from '../../home/items/itemIconPrefab.layout';
import { foundItem } from './foundItem';
import ofEvent from './workshopLabActivity.layout';

export default widget(foundItem, 100, 100, [placed('_icon', itemIcon), placed('_ofEvent', ofEvent, { top: -12 })]);
