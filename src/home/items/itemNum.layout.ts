import { framed, picture, text, widget } from '../../foundation/layout/pieces';
import { itemNum } from './itemNum';

export default widget(itemNum, 148, 36, [
  framed('ground', 'ui/panel', { left: 0, right: 0, top: 0, bottom: 0 }),
  picture('_icon', '', { left: 6, width: 30, height: 30 }),
  // Right-aligned in a width of its own: the bar stands still while the count changes.
  text('_labNum', { left: 40, right: 14, size: 20, weight: 600, align: 'right' }),
]);
