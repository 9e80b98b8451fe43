/*
 * Lays out a card of 150 by 204 in a cell of 162 by 216, so that 12 stay free each way. The dark
 * cover comes after the pictures and the name, and the tag and the red dot come after the cover.
 */
import { Reminder } from '../../data/Reminder';
import { Button } from '../../engine/ui/Button';
import { redDot, tag } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import { box, fill, framed, picture, text, whole, widget } from '../../foundation/layout/pieces';
import { handbookItem } from './handbookItem';

export default widget(handbookItem, 162, 216, [
  box(
    '_card',
    {
      width: 150,
      height: 204,
      // Both belong on the card itself: handbookItem refreshes the reminder there and handles the
      // card's touch.
      with: (node) => {
        node.addComponent(Button);
        node.addComponent(Reminder);
      },
    },
    [
      framed('base', 'ui/panel', whole),
      picture('_img_bg', '', whole),
      picture('_img_icon', '', { top: 2, width: 146, height: 182 }),
      picture('_foot', '', whole),
      picture('_race', '', { left: 7, top: 8, width: 32, height: 32 }),
      text('_txt_name', { size: 18, bold: true, left: 8, right: 8, bottom: 10, align: 'center' }),
      fill('_img_card_mask', color.ink, { ...whole, opacity: 170, active: false }),
      tag('_img_heroNew', 'ui_new', { right: 4, top: 6, width: 52, height: 24, active: false }),
      redDot({ right: -5, top: -5 }),
    ],
  ),
]);
