/*
 * Lays out the speed-up card: a title with the number left, a short text, the price or the word
 * for free, and the button with its red dot. The price row and the free label take up the same
 * strip, 118 and 125 from the top, since speedUpOffer never turns on both.
 */
import { Reminder } from '../../data/Reminder';
import { ReminderProfessionType as Kind } from '../../data/ReminderProfessionType';
import { Button } from '../../engine/ui/Button';
import { button, redDot } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import { framed, has, picture, row, text, whole, widget } from '../../foundation/layout/pieces';
import { speedUpOffer } from './speedUpOffer';

/**
 * Side margins shared by most of the pieces; they leave 292 of the card's 332.
 */
const inside = { left: 20, right: 20 };

export default widget(speedUpOffer, 332, 236, [
  framed('ground', 'ui/panel', whole),
  picture('sign', 'ui/icon/speed', { left: 20, top: 20, width: 30, height: 30, color: color.cyan }),
  text('name', { key: '3_workShop5', size: 23, bold: true, left: 62, width: 150, top: 19 }),
  text('_left', { size: 20, weight: 600, color: color.dim, right: 20, width: 90, top: 21, align: 'right' }),
  text('about', {
    ...{ key: '5_workShop4', size: 18, color: '#b9d3e0', ...inside, top: 64, height: 50 },
    ...{ flow: 'fit', valign: 'top' },
  }),
  row('_price', { ...inside, top: 118, height: 40, gap: 8, justify: 'center', with: has(Button) }, [
    picture('_priceIcon', '', { width: 34, height: 34 }),
    text('_priceCount', { size: 22, weight: 600 }),
  ]),
  text('_free', {
    ...{ key: '8_dailyGift_1', size: 21, weight: 600, color: color.amber },
    ...{ ...inside, top: 125, align: 'center' },
  }),
  button(
    '_btnFaster',
    '3_workShop5',
    {
      ...{ ...inside, bottom: 18, height: 52, size: 22 },
      // The reminder sits on the button itself, whose child is the red dot, and is set to the kind
      // for free speed-ups.
      with: (node) => node.addComponent(Reminder).refreshReminder(Kind.WorkshopFreeSpeedUp),
    },
    [redDot({ right: -4, top: -6 })],
  ),
]);
