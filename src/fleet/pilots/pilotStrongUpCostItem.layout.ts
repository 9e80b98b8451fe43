/*
 * Lays out one item of a price, the owned count above the needed one. The icon is scaled down, so
 * a box of 62 by 62 holds its place.
 */
import { color } from '../../foundation/layout/look';
import { box, placed, text, widget } from '../../foundation/layout/pieces';
import itemIcon from '../../home/items/itemIconPrefab.layout';
import { pilotStrongUpCostItem } from './pilotStrongUpCostItem';

export default widget(pilotStrongUpCostItem, 152, 62, [
  box('place', { left: 0, width: 62, height: 62 }, [placed('_icon', itemIcon, { scale: 0.62 })]),
  text('_owned', { size: 20, bold: true, left: 70, top: 7, width: 80 }),
  text('_needed', { size: 18, weight: 600, left: 70, bottom: 7, width: 80, color: color.dim }),
]);
