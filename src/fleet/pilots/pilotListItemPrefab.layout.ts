/*
 * Lays out one row of the pilot list: icon and lock, name over skill text, the unit flown now, and
 * the button. The column offsets are exported so that the popup can put its headings above the
 * same places.
 */
import { Button } from '../../engine/ui/Button';
import { color } from '../../foundation/layout/look';
import { box, dressed, framed, has, picture, placed, text, whole, widget } from '../../foundation/layout/pieces';
import itemIcon from '../../home/items/itemIconPrefab.layout';
import { pilotListItemPrefab } from './pilotListItemPrefab';

/** The columns of the list, from the left edge of a row. */
export const columns = { skill: 92, unit: 466, action: 572 };
/**
 * The button ends at 572 + 126 = 698, which leaves 12 of the row's 710. The texts end at 92 + 360
 * = 452, 14 before the unit.
 */
const actionWidth = 126;

export default widget(pilotListItemPrefab, 710, 84, [
  framed('ground', 'ui/row', whole),
  box('icon', { left: 10, width: 70, height: 70 }, [placed('_icon', itemIcon, { scale: 0.7 })]),
  picture('_lock', 'ui/lock', { left: 58, bottom: 10, width: 20, height: 20 }),
  text('_txtName', { size: 19, bold: true, left: columns.skill, width: 360, top: 8 }),
  text('_txtSkill', {
    ...{ size: 16, color: color.dim, flow: 'fit', valign: 'top' },
    ...{ left: columns.skill, width: 360, top: 34, height: 42 },
  }),
  picture('_unit', '', { left: columns.unit, width: 64, height: 64 }),
  framed('_btnGo', 'ui/button', dressed({ left: columns.action, width: actionWidth, height: 48 }, has(Button)), [
    text('_txtGo', { size: 19, bold: true, left: 8, right: 8, align: 'center' }),
  ]),
]);
