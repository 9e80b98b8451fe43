/*
 * Lays out one line of the rights list, keeping 64 free at the right for the tag of new rights.
 */
import { tag } from '../../foundation/layout/controls';
import { framed, text, whole, widget } from '../../foundation/layout/pieces';
import { vipInfoItem } from './vipInfoItem';

export default widget(vipInfoItem, 350, 40, [
  framed('ground', 'ui/row', whole),
  text('_labRight', { left: 14, right: 64, size: 18 }),
  tag('_imgNew', 'ui_new', { right: 8, width: 50, height: 26 }),
]);
