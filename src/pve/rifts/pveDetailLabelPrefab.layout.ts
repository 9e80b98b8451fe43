/*
 * Lays out a goal's line: a star, whose picture the class loads, and words beside it.
 */
import { picture, text, widget } from '../../foundation/layout/pieces';
import { pveDetailLabelPrefab } from './pveDetailLabelPrefab';

export default widget(pveDetailLabelPrefab, 330, 30, [
  picture('_star', '', { left: 0, width: 25, height: 25 }),
  text('_descrip', { left: 34, right: 0, size: 19, weight: 600 }),
]);
