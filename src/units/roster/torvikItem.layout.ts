import { Reminder } from '../../data/Reminder';
import { redDot } from '../../foundation/layout/controls';
import { box, framed, has, picture, placed, text, whole, widget } from '../../foundation/layout/pieces';
import { starRow } from '../pieces/starRow';
import { torvikItem } from './torvikItem';

/** A little larger than the card itself: the frame of the chosen one and the dot reach over its edge. */
export default widget(torvikItem, 134, 180, [
  box('_card', { width: 126, height: 170, with: has(Reminder) }, [
    framed('_img_select_bg', 'ui/cellOn', { width: 136, height: 180, active: false }),
    // Until the pictures are there.
    framed('base', 'ui/panel', whole),
    picture('_img_bg', '', whole),
    picture('_aura', 'ui/glow', { top: 4, width: 150, height: 150, active: false }),
    picture('_img_icon', '', { top: 2, width: 122, height: 152 }),
    picture('_foot', '', whole),
    picture('_race', '', { left: 6, top: 8, width: 28, height: 28 }),
    picture('_job', '', { left: 6, top: 40, width: 28, height: 28 }),
    picture('_queue', '', { right: 6, top: 8, width: 24, height: 24, active: false }),
    placed('_stars', starRow(22, 'center'), { bottom: 36 }),
    text('_txt_lv', { size: 18, bold: true, left: 6, right: 6, bottom: 4, align: 'center' }),
    redDot({ right: -5, top: -5 }),
  ]),
]);
