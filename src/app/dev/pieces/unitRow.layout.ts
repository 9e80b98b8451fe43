/*
 * Lays out the 220 by 62 cell of `unitRow`; `_on` stays hidden until `setData` finds the entry
 * chosen.
 */
import { framed, picture, text, whole, widget } from '../../../foundation/layout/pieces';
import { unitRow } from './unitRow';

export default widget(unitRow, 220, 62, [
  framed('off', 'ui/row', whole),
  framed('_on', 'ui/panelOn', { ...whole, active: false }),
  picture('_head', '', { left: 8, width: 50, height: 50 }),
  text('_labName', { left: 68, right: 10, size: 18, weight: 600 }),
]);
