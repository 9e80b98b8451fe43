/*
 * Lays out one source row with icon, name, lock text and arrow, and a Button on the whole. The
 * lock text starts hidden; itemInfoJumpItem shows it and moves the name to make room.
 */
import { Button } from '../../engine/ui/Button';
import { color } from '../../foundation/layout/look';
import { framed, has, picture, text, whole, widget } from '../../foundation/layout/pieces';
import { itemInfoJumpItem } from './itemInfoJumpItem';

export default widget(
  itemInfoJumpItem,
  354,
  56,
  [
    framed('ground', 'ui/row', whole),
    picture('_icon', '', { left: 10, width: 32, height: 32 }),
    text('_labName', { left: 52, width: 262, size: 18 }),
    text('_labLock', { left: 52, width: 288, centerY: -12, size: 16, color: color.dim, active: false }),
    picture('_next', 'ui/next', { right: 14, width: 10, height: 17 }),
  ],
  { with: has(Button) },
);
