/*
 * Lays out a 354 by 40 milestone row. `show` finds `level`, `descrip` and the hidden
 * `strongActiveBg` by these names, so they must stay.
 */
import { color } from '../../../foundation/layout/look';
import { fill, framed, text, whole, widget } from '../../../foundation/layout/pieces';
import { robotMilestone } from './robotMilestone';

export default widget(robotMilestone, 354, 40, [
  fill('ground', color.ink, { ...whole, opacity: 130 }),
  framed('strongActiveBg', 'ui/panelOn', { ...whole, active: false }),
  text('level', { size: 19, bold: true, left: 14, width: 56 }),
  text('descrip', { size: 18, left: 78, right: 12 }),
]);
