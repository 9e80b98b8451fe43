/*
 * Lays out the small pilot slot of a unit as one tappable box with a reminder dot. The component
 * fills the empty pictures and the label by their names when it shows a unit.
 */
import { Reminder } from '../../data/Reminder';
import { Button } from '../../engine/ui/Button';
import { redDot } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import { box, dressed, framed, has, picture, text, whole, widget } from '../../foundation/layout/pieces';
import { pilotItemPrefab } from './pilotItemPrefab';

/**
 * The plus and the lock share the same centre and both start hidden; show turns on at most one of
 * them.
 */
export default widget(pilotItemPrefab, 70, 96, [
  box('_slot', dressed({ ...whole, with: has(Reminder) }, has(Button)), [
    framed('base', 'ui/panel', whole),
    picture('_frame', '', whole),
    picture('_picture', '', whole),
    picture('foot', 'ui/pilot/foot', whole),
    picture('_add', 'ui/icon/add', { width: 30, height: 30, centerY: 10, color: color.cyan, active: false }),
    picture('_lock', 'ui/lock', { width: 24, height: 24, centerY: 10, active: false }),
    text('_label', { size: 16, weight: 600, left: 4, right: 4, bottom: 5, align: 'center' }),
    redDot({ right: -4, top: -5 }),
  ]),
]);
