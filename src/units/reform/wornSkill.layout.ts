/*
 * Lays out a worn skill as a card of 340 by 68: the icon on the left, the name above a dimmed
 * description.
 */
import { color } from '../../foundation/layout/look';
import { framed, picture, text, whole, widget } from '../../foundation/layout/pieces';
import { wornSkill } from './wornSkill';

export default widget(wornSkill, 340, 68, [
  framed('ground', 'ui/row', whole),
  picture('_icon', '', { left: 8, width: 50, height: 50 }),
  text('_name', { size: 18, weight: 600, left: 70, right: 8, top: 9 }),
  text('_desc', { size: 16, left: 70, right: 8, bottom: 8, color: color.dim }),
]);
