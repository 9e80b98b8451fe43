/*
 * Describes the 110 by 134 cell of one candidate: a button with the unit's icon, its name at the
 * bottom, and a highlight that stays hidden until syncTargetSelectItem.show turns it on.
 */
import { Button } from '../../../engine/ui/Button';
import { box, dressed, framed, has, placed, text, widget } from '../../../foundation/layout/pieces';
import itemIcon from '../../../home/items/itemIconPrefab.layout';
import { syncTargetSelectItem } from './syncTargetSelectItem';

export default widget(syncTargetSelectItem, 110, 134, [
  box('_cell', dressed({ width: 110, height: 134 }, has(Button)), [
    framed('_chosen', 'ui/cellOn', { top: 0, width: 110, height: 110, active: false }),
    placed('_icon', itemIcon, { top: 5 }),
    text('_txtName', { size: 16, weight: 600, left: 2, right: 2, bottom: 2, align: 'center' }),
  ]),
]);
