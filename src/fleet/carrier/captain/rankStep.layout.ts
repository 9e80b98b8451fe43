/*
 * Places a badge and, beneath it, the cyan bar that rankStep shows for the present rank.
 */
import { color } from '../../../foundation/layout/look';
import { fill, picture, widget } from '../../../foundation/layout/pieces';
import { rankStep } from './rankStep';

export default widget(rankStep, 46, 72, [
  picture('_badge', '', { width: 46, height: 46 }),
  fill('_here', color.cyan, { bottom: 2, width: 34, height: 4 }),
]);
