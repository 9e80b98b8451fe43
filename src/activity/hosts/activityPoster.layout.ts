/*
 * Lays out one event poster in a cell of 190 by 86, with picture, countdown, name and red dot
 * inside the tappable _poster node.
 */
import { Reminder } from '../../data/Reminder';
import { Button } from '../../engine/ui/Button';
import { redDot } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import { box, has, picture, text, whole, widget } from '../../foundation/layout/pieces';
import { countdown } from '../../foundation/widgets/Countdown';
import { activityPoster } from './activityPoster';

/**
 * Shared by the countdown and the name so both stay readable on any picture.
 */
const outline = { color: color.ink, width: 2 };

export default widget(activityPoster, 190, 86, [
  box(
    '_poster',
    {
      left: 14,
      width: 150,
      height: 86,
      // Both components sit on _poster itself: Button takes the tap, and show reaches the other as
      // _poster.$Reminder.
      with: (node) => {
        has(Button)(node);
        has(Reminder)(node);
      },
    },
    [
      picture('_img', '', whole),
      countdown('_labTime', { left: 12, top: 8, width: 126, size: 16, weight: 600, outline }),
      text('_labName', { left: 12, bottom: 9, width: 134, size: 18, bold: true, outline }),
      redDot({ right: -4, top: -3 }),
    ],
  ),
]);
