/*
 * Lays out the chat of the tournament: a band for the shouts at the top with a checkbox at its
 * left, and a line to write in at the bottom. The input of 310 and the button of 100 leave a gap
 * of 10 in their box of 420.
 */
import { button, checkBox, input } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import { box, type Piece, text, widget } from '../../foundation/layout/pieces';
import { pvpEliteChat } from './pvpEliteChat';

/** What the stands say crosses the upper third; below, the player joins in. */
const chat: Piece = widget(pvpEliteChat, 1280, 656, [
  box('_shouts', { left: 0, right: 0, top: 8, height: 170 }),
  box('toggle', { left: 16, top: 14, width: 170, height: 52, safe: true }, [
    checkBox('_check', { left: 8 }),
    text('words', {
      key: '5_pvpEliteTip15',
      left: 46,
      width: 120,
      size: 19,
      weight: 600,
      outline: { color: color.ink, width: 3 },
    }),
  ]),
  box('line', { centerX: 0, bottom: 18, width: 420, height: 52 }, [
    input('_editLine', { left: 0, width: 310, height: 52, size: 18, hint: 'arena_shoutHint', maxLength: 40 }),
    button('_btnSend', '5_pvpEliteTip16', { right: 0, width: 100, height: 52, size: 18 }),
  ]),
]);
export default chat;
