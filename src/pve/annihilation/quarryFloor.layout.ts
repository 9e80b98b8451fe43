/*
 * Lays out the 78 by 68 tile of one quarry floor, with the number on top and the grade and lock
 * below. quarryFloor finds these nodes by name, so the names must match there.
 */
import { Button } from '../../engine/ui/Button';
import { color } from '../../foundation/layout/look';
import { framed, has, picture, text, whole, widget } from '../../foundation/layout/pieces';
import { quarryFloor } from './quarryFloor';

export default widget(
  quarryFloor,
  78,
  68,
  [
    framed('_ground', 'ui/row', whole),
    text('_labFloor', { top: 8, left: 4, right: 4, size: 28, bold: true, align: 'center' }),
    picture('_grade', '', { bottom: 4, width: 26, height: 26 }),
    picture('_lock', 'ui/lock', { bottom: 8, width: 15, height: 18, color: color.dim }),
  ],
  { with: has(Button) },
);
