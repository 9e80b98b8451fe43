/*
 * Lays out one row of the mail list, 430 by 78, with pieces named as mailItem fills them.
 */
import { Reminder } from '../../data/Reminder';
import { Button } from '../../engine/ui/Button';
import { redDot } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import { box, framed, has, picture, text, whole, widget } from '../../foundation/layout/pieces';
import { mailItem } from './mailItem';

/**
 * Titles end 60 from the right edge, because the gift takes 18 + 28 = 46 there. The envelope has
 * no picture until mailItem loads one.
 */
export default widget(
  mailItem,
  430,
  78,
  [
    framed('_ground', 'ui/row', whole),
    picture('_envelope', '', { left: 12, width: 60, height: 52 }),
    text('_labTitle', { left: 84, right: 60, top: 13, size: 20, bold: true }),
    text('_labFrom', { left: 84, right: 60, bottom: 12, size: 16, color: color.dim }),
    picture('_gift', 'ui/icon/gift', { right: 18, width: 28, height: 28, color: color.amber }),
    box('_badge', { right: 0, top: 0, width: 20, height: 20, with: has(Reminder) }, [redDot()]),
  ],
  { with: has(Button) },
);
