/*
 * Arranges the trait card, 360 by 66. The badge starts at 36, 41 and so covers the lower right
 * corner of the 56 wide icon, sticking out by 4; the texts begin at 70, clear of both.
 */
import { color } from '../../foundation/layout/look';
import { picture, text, widget } from '../../foundation/layout/pieces';
import { traitCard } from './traitCard';

export default widget(traitCard, 360, 66, [
  picture('_empty', '', { left: 15, top: -1, width: 26, height: 26, color: '#5b7790' }),
  picture('_icon', '', { left: 0, top: 5, width: 56, height: 56 }),
  picture('_badge', '', { left: 36, top: 41, width: 24, height: 24 }),
  picture('_rare', 'ui/icon/star', { left: 0, top: 3, width: 20, height: 20, color: color.amber }),
  text('_name', { size: 19, weight: 600, left: 70, right: 0, top: 0 }),
  text('_desc', {
    ...{ size: 16, left: 70, right: 0, top: 25, height: 42, color: color.dim },
    ...{ flow: 'fit', valign: 'top', align: 'left' },
  }),
]);
