/*
 * Lays out the tile for the units that open a slot: a framed square of 84 with camp picture, star
 * row, item icon, shade and plus, and the count in the 24 left below it. The names with an
 * underscore are the ones torvikReformHeroItem reaches through $ui.
 */
import { color } from '../../foundation/layout/look';
import { fill, framed, picture, placed, text, widget } from '../../foundation/layout/pieces';
import itemIcon from '../../home/items/itemIconPrefab.layout';
import { starRow } from '../pieces/starRow';
import { torvikReformHeroItem } from './torvikReformHeroItem';

export default widget(torvikReformHeroItem, 84, 108, [
  framed('ground', 'ui/well', { top: 0, width: 84, height: 84 }, [
    picture('_race', '', { width: 46, height: 46, centerY: 6, active: false }),
    placed('_stars', starRow(15, 'center'), { bottom: 5 }),
    placed('_icon', itemIcon, { scale: 0.8 }),
    fill('_img_mask', color.shade, { width: 80, height: 80, opacity: 110 }),
    picture('_img_add', 'ui/icon/plus', { width: 34, height: 34, color: color.cyan }),
  ]),
  text('_txtCount', { size: 18, bold: true, bottom: 0, width: 84 }),
]);
