/*
 * Gives the sale's small cell one item icon that fills its 82 by 82.
 */
import { placed, widget } from '../../foundation/layout/pieces';
import itemIcon from '../items/itemIconPrefab.layout';
import { bagItemSalesGet } from './bagItemSalesGet';

export default widget(bagItemSalesGet, 82, 82, [placed('_icon', itemIcon, { width: 82, height: 82 })]);
