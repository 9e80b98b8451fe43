import { Reminder } from '../../data/Reminder';
import { Button } from '../../engine/ui/Button';
import { redDot } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import { box, dressed, framed, has, picture, placed, text, whole, widget } from '../../foundation/layout/pieces';
import { starRow } from '../../units/pieces/starRow';
import { pilotItem } from './pilotItem';

/** A little larger than the card itself: the frame of the chosen one and the dot reach over its edge. */
export default widget(pilotItem, 112, 150, [
  box('_card', dressed({ width: 104, height: 142, with: has(Reminder) }, has(Button)), [
    framed('_chosen', 'ui/cellOn', { width: 114, height: 152, active: false }),
    framed('base', 'ui/panel', whole),
    picture('_frame', '', whole),
    picture('_bust', '', { left: 3, right: 3, top: 3, bottom: 3 }),
    picture('_mask', 'ui/pilot/shade', { ...whole, active: false }),
    picture('foot', 'ui/pilot/foot', whole),
    picture('_lock', 'ui/icon/lock', { width: 30, height: 30, centerY: 10, active: false }),
    placed('_stars', starRow(17, 'center'), { bottom: 28 }),
    text('_txtName', { size: 18, weight: 600, left: 5, right: 5, bottom: 5, align: 'center', color: color.text }),
    redDot({ right: -5, top: -5 }),
  ]),
]);
