/*
 * Lays out the 64 by 70 cell of an ending, with the picture and the question mark that endingItem
 * switches between.
 */
import { color } from '../../foundation/layout/look';
import { framed, picture, text, whole, widget } from '../../foundation/layout/pieces';
import { endingItem } from './endingItem';

export default widget(endingItem, 64, 70, [
  framed('_frame', 'ui/cell', whole, [
    picture('_img_event', '', { width: 54, height: 60 }),
    text('_unseen', { text: '?', size: 30, bold: true, color: color.dim }),
  ]),
]);
