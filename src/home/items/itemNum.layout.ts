import { framed, picture, text, whole, widget } from '../../foundation/layout/pieces';
import { itemNum } from './itemNum';

export default widget(itemNum, 148, 36, [
  framed('ground', 'ui/panel', whole),
  picture('_icon', '', { left: 6, width: 30, height: 30 }),
  // Right-aligned in a width of its own: the bar stands still while the count changes.
  text('_labNum', { left: 40, right: 14, size: 20, weight: 600, align: 'right' }),
]);
