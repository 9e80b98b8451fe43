/*
 * Lays out a help row of 416 by 84, with the icon at the left and the name over the description
 * beside it, as mainLineChapterHelpItem fills them by node name.
 */
import { color } from '../../foundation/layout/look';
import { framed, picture, text, whole, widget } from '../../foundation/layout/pieces';
import { mainLineChapterHelpItem } from './mainLineChapterHelpItem';

export default widget(mainLineChapterHelpItem, 416, 84, [
  framed('plate', 'ui/row', whole, [
    picture('_img_icon', '', { left: 14, width: 48, height: 48 }),
    text('_txt_name', { left: 78, right: 12, top: 8, size: 18, bold: true }),
    text('_txt_desc', { left: 78, right: 12, bottom: 8, height: 42, size: 16, flow: 'fit', color: color.dim }),
  ]),
]);
