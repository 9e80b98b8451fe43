/*
 * A square of cellSize with two pictures; `_img_ways` has no image until the component's `show`
 * loads one for its corridors.
 */
import { picture, widget } from '../../../foundation/layout/pieces';
import { pictures } from '../pictures';
import { cellSize } from './cellSize';
import { sneakInItemPrefab } from './sneakInItemPrefab';

export default widget(sneakInItemPrefab, cellSize, cellSize, [
  picture('_img_ground', `${pictures}earth`, { width: cellSize, height: cellSize }),
  picture('_img_ways', '', { width: cellSize, height: cellSize }),
]);
