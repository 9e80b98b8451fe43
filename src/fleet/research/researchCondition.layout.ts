/*
 * Lays out one condition row, 512 by 52, for the researchCondition class, with two marks at the
 * right of which the class shows one.
 */
import { color } from '../../foundation/layout/look';
import { framed, picture, text, whole, widget } from '../../foundation/layout/pieces';
import { researchCondition } from './researchCondition';

export default widget(researchCondition, 512, 52, [
  framed('ground', 'ui/well', whole),
  text('_words', { size: 20, weight: 600, left: 18, right: 60 }),
  picture('_met', 'ui/check', { right: 18, width: 26, height: 26, color: color.green }),
  picture('_open', 'ui/lock', { right: 20, width: 22, height: 22, color: color.dim }),
]);
