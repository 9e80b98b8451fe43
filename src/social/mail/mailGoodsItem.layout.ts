/*
 * Lays out a square cell for goods in a letter: the item's icon, its count and a check. Each piece
 * is named as mailGoodsItem reads it.
 */
import { color } from '../../foundation/layout/look';
import { picture, placed, text, widget } from '../../foundation/layout/pieces';
import itemIcon from '../../home/items/itemIconPrefab.layout';
import { mailGoodsItem } from './mailGoodsItem';

const size = 84;

export default widget(mailGoodsItem, size, size, [
  placed('_icon', itemIcon, { width: size, height: size }),
  text('_labNum', { right: 7, bottom: 10, width: 72, size: 18, weight: 600, outline: { color: color.ink, width: 3 } }),
  picture('_claimed', 'ui/check', { width: 34, height: 34, active: false }),
]);
