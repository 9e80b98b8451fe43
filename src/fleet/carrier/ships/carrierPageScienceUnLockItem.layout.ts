/*
 * Lays out a read-only skill row of 460 by 130, whose icon, name and text are filled by
 * carrierPageScienceUnLockItem; the text ends at 90 + 354 = 444, which leaves 16 on the right.
 */
import { color } from '../../../foundation/layout/look';
import { framed, picture, richText, text, whole, widget } from '../../../foundation/layout/pieces';
import { carrierPageScienceUnLockItem } from './carrierPageScienceUnLockItem';

export default widget(carrierPageScienceUnLockItem, 460, 130, [
  framed('ground', 'ui/row', whole, [
    picture('_icon', '', { left: 16, width: 56, height: 56, color: color.cyan }),
    text('_name', { size: 20, bold: true, left: 90, right: 14, top: 12 }),
    richText('_text', { size: 17, left: 90, top: 42, width: 354 }),
  ]),
]);
