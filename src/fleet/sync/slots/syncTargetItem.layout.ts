/*
 * Describes the 112 by 140 cell that syncTargetItem draws a slot in: a button with its ground, a
 * mark for new units, and a well that holds either the sign or the unit icon.
 */
import { Button } from '../../../engine/ui/Button';
import { color } from '../../../foundation/layout/look';
import { box, dressed, framed, has, picture, placed, text, whole, widget } from '../../../foundation/layout/pieces';
import itemIcon from '../../../home/items/itemIconPrefab.layout';
import { syncTargetItem } from './syncTargetItem';

/**
 * _txtState and _txtRise share one place at the bottom, so just one of them may be active at a
 * time; show sees to that.
 */
export default widget(syncTargetItem, 112, 140, [
  box('_cell', dressed({ ...whole }, has(Button)), [
    framed('ground', 'ui/panel', whole),
    framed('_new', 'ui/panelOn', { ...whole, active: false }),
    framed('well', 'ui/well', { top: 7, width: 100, height: 100 }),
    picture('_sign', '', { top: 36, width: 42, height: 42 }),
    placed('_icon', itemIcon, { top: 7, active: false }),
    text('_txtState', { size: 18, weight: 600, left: 5, right: 5, bottom: 7, align: 'center', color: color.dim }),
    text('_txtRise', { size: 18, bold: true, left: 5, right: 5, bottom: 7, align: 'center', color: color.synced }),
  ]),
]);
