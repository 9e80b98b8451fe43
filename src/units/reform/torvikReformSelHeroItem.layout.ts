/*
 * Lays out a cell of the unit list: an item icon, a shade with a lock for held units, and a frame
 * for chosen ones. Both marks start hidden.
 */
import { color } from '../../foundation/layout/look';
import { fill, picture, placed, widget } from '../../foundation/layout/pieces';
import itemIcon from '../../home/items/itemIconPrefab.layout';
import { torvikReformSelHeroItem } from './torvikReformSelHeroItem';

export default widget(torvikReformSelHeroItem, 108, 108, [
  placed('_icon', itemIcon),
  fill('_mask', color.shade, { width: 100, height: 100, opacity: 150, active: false }, [
    picture('lock', 'ui/lock', { width: 30, height: 30 }),
  ]),
  picture('_chosen', 'ui/chosen', { width: 100, height: 100, active: false }),
]);
