/*
 * Builds the card for one of the best three places, which pvpElite123Item fills. Portrait and info
 * box belong to a place that is taken; for one that isn't, the class hides both and shows the text
 * _empty. The portrait starts at 128 and the info box reaches up to 132, so they overlap by 4 and
 * leave no gap.
 */
import { button, iconButton } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import { box, framed, type Piece, picture, text, whole, widget } from '../../foundation/layout/pieces';
import { pvpElite123Item } from './pvpElite123Item';

/**
 * The portrait reaches 128 + 306 = 434, so it rises above the ground of 330 but stays within the
 * card. The metal strip, 4 high at 326, ends level with the top of the ground.
 */
export const slotSize = { width: 232, height: 440 };
const outline = { color: color.ink, width: 4 };

/** One of the best three: in person, on a card of their metal. */
export const topSlot: Piece = widget(pvpElite123Item, slotSize.width, slotSize.height, [
  framed('_ground', 'ui/panel', { bottom: 0, width: 232, height: 330 }),
  picture('_metal', 'ui/white', { left: 14, right: 1, bottom: 326, height: 4 }),
  picture('_portrait', '', { bottom: 128, width: 212, height: 306 }),
  text('_labPlace', { left: 16, bottom: 276, size: 46, bold: true, outline }),
  box('_info', { left: 0, right: 0, bottom: 0, height: 132 }, [
    framed('plate', 'ui/panel', whole),
    text('_labName', { left: 14, right: 62, top: 10, size: 20, bold: true }),
    text('_labLevel', { right: 12, top: 12, width: 56, size: 16, bold: true, align: 'right', color: color.dim }),
    text('_labServer', { left: 14, top: 38, width: 100, size: 16, color: color.dim }),
    picture('heart', 'ui/icon/heart', { right: 62, top: 38, width: 20, height: 20, color: '#ff8a9a' }),
    text('_labLikes', { right: 12, top: 36, width: 46, size: 17, bold: true, align: 'right' }),
    button('_btnLook', 'arena_look', { left: 12, bottom: 12, width: 140, height: 46, size: 18 }),
    iconButton('_btnLike', 'ui/icon/heart', { right: 12, bottom: 12, width: 60, height: 46, ink: '#ff8a9a' }),
  ]),
  text('_empty', {
    key: '5_pvpElite18',
    size: 22,
    left: 10,
    right: 10,
    bottom: 130,
    align: 'center',
    color: color.dim,
  }),
]);
