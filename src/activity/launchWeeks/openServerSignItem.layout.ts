/*
 * Lays out one tag of 154 by 256 with its day, gift, amount, state line, stamp and dot.
 */
import { Button } from '../../engine/ui/Button';
import { color } from '../../foundation/layout/look';
import { has, picture, text, widget } from '../../foundation/layout/pieces';
import { countdown } from '../../foundation/widgets/Countdown';
import { openServerSignItem } from './openServerSignItem';

/**
 * A dark colour of its own for the writing on the tag.
 */
const ink = '#2a2418';

/**
 * The glow is 96 wider and 74 higher than the tag, so it shows around the edges. Button goes on
 * the widget itself, which makes the whole tag tappable and not just the gift.
 */
export default widget(
  openServerSignItem,
  154,
  256,
  [
    picture('_glow', 'ui/glow', { width: 250, height: 330, color: color.amber }),
    picture('_tag', '', { width: 154, height: 256 }),
    text('_labDay', { top: 62, left: 18, width: 40, size: 26, bold: true, color: ink }),
    picture('_gift', '', { centerY: -14 }),
    text('_labNum', { bottom: 44, width: 130, size: 20, bold: true, align: 'center', color: ink }),
    countdown('_labState', { bottom: 14, width: 134, size: 17, weight: 600, align: 'center', color: ink }),
    picture('_stamp', 'ui/event/stampGone', { centerY: -16, width: 120, height: 70 }),
    picture('_dot', 'ui/dot', { right: 4, top: 44, width: 18, height: 18 }),
  ],
  { with: has(Button) },
);
