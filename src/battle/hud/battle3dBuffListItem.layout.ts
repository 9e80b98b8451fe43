/*
 * Lays out one line of the buff list: icon at the left, name and rounds on top, the wrapping
 * description below them.
 */
import { color } from '../../foundation/layout/look';
import { framed, placed, text, widget } from '../../foundation/layout/pieces';
import { battle3dBuffListItem } from './battle3dBuffListItem';
import buffCell from './battle3dStatusItem1.layout';

/**
 * The icon cell, 28 wide, is scaled to about 36, which fits between its left of 14 and the texts
 * at 64.
 */
export default widget(battle3dBuffListItem, 512, 72, [
  framed('back', 'ui/row', { left: 0, right: 0, top: 0, bottom: 0 }),
  placed('_buff', buffCell, { left: 14, top: 14, scale: 1.3 }),
  text('_labBuffName', { left: 64, top: 8, width: 260, size: 20, bold: true }),
  text('_labBuffTurn', { right: 14, top: 10, width: 160, size: 16, align: 'right', color: color.cyan }),
  text('_labBuffDesc', { left: 64, top: 36, width: 430, size: 17, flow: 'wrap', align: 'left', color: color.dim }),
]);
