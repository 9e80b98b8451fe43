/*
 * Lays out one row of the status board, a button with the unit's icon at the left and its name
 * above a strip of buffs. The state text shares the strip's place, since it shows only while there
 * are no buffs.
 */
import { Button } from '../../engine/ui/Button';
import { list } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import { framed, has, placed, text, widget } from '../../foundation/layout/pieces';
import itemIcon from '../../home/items/itemIconPrefab.layout';
import { battle3dStatusItem } from './battle3dStatusItem';
import buffCell from './battle3dStatusItem1.layout';

export default widget(
  battle3dStatusItem,
  400,
  76,
  [
    framed('back', 'ui/row', { left: 0, right: 0, top: 0, bottom: 0 }),
    placed('_icon', itemIcon, { left: -12, scale: 0.62 }),
    text('_labName', { left: 86, right: 12, top: 8, size: 18, weight: 600 }),
    text('_labState', { size: 16, left: 86, right: 12, bottom: 10, color: color.dim }),
    list('_buffs', { left: 86, right: 12, bottom: 8, height: 28, cell: buffCell, gap: 8, horizontal: true }),
  ],
  { with: has(Button) },
);
