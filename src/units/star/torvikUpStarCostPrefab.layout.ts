/*
 * Lays out the cell in which torvikUpStarCostPrefab shows one cost: a square well with the camp
 * picture, the icon, the stars and a plus, and the count in the strip left below it. The class
 * finds these pieces by name through $ui.
 */
import { color } from '../../foundation/layout/look';
import { framed, picture, placed, text, widget } from '../../foundation/layout/pieces';
import itemIcon from '../../home/items/itemIconPrefab.layout';
import { starRow } from '../pieces/starRow';
import { torvikUpStarCostPrefab } from './torvikUpStarCostPrefab';

export default widget(torvikUpStarCostPrefab, 92, 124, [
  framed('ground', 'ui/well', { top: 0, width: 92, height: 92 }, [
    picture('_race', '', { width: 54, height: 54, centerY: 8 }),
    placed('_icon', itemIcon, { scale: 0.84 }),
    placed('_stars', starRow(16, 'center'), { bottom: 5 }),
    picture('_add', 'ui/icon/plus', { right: 5, top: 5, width: 22, height: 22, color: color.cyan }),
  ]),
  text('_count', { size: 20, bold: true, bottom: 2, width: 90 }),
]);
