/*
 * Lays out one line of talk: the head, level, name and time share a box, and the bubble with its
 * text stands beside them. chatListItem.setData looks the pieces up by their names, so a renamed
 * piece has to be renamed there as well.
 */
import { color } from '../../foundation/layout/look';
import { box, fill, picture, placed, text, whole, widget } from '../../foundation/layout/pieces';
import headPrefab from '../../home/items/headPrefab.layout';
import { chatListItem } from './chatListItem';
import { look, widest } from './chatRows';

const { padding, gap } = look;

/**
 * The level's plate sits centred on the lower rim of the head: it runs from 9 to 45 across a width
 * of 54, and down to gap + 47 where the head ends at gap + 46.
 */
export default widget(chatListItem, look.width, 84, [
  box('_who', whole, [
    placed('_head', headPrefab, { left: 0, top: gap - 8, width: 54, height: 54 }),
    fill('_level', color.ink, { left: 9, top: gap + 27, width: 36, height: 20 }, [
      text('_labLevel', { left: 1, right: 1, size: 16, weight: 600, align: 'center' }),
    ]),
    text('_labName', { left: look.indent, top: gap - 3, size: 17, bold: true, color: color.cyan, flow: 'none' }),
    text('_labTime', { right: 0, top: gap - 3, size: 16, color: '#6f8496', flow: 'none' }),
  ]),
  picture('_bubble', '', { left: look.indent, top: gap, width: 80, height: 40 }, [
    text('_labText', {
      ...{ left: padding.x, top: padding.y, width: widest, flow: 'wrap', align: 'left', valign: 'top' },
      ...look.text,
    }),
  ]),
]);
