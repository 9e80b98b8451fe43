/*
 * Lays out the 158 by 158 cell for one tactic: a framed face with picture, name, level and lock,
 * with a tag and a red dot over its top edge. carrierIconTactics.show() reaches the parts by their
 * underscore names through $ui, so both sides have to use the same names.
 */
import { Reminder } from '../../../data/Reminder';
import { Button } from '../../../engine/ui/Button';
import { redDot, tag } from '../../../foundation/layout/controls';
import { color } from '../../../foundation/layout/look';
import { framed, picture, text, whole, widget } from '../../../foundation/layout/pieces';
import { carrierIconTactics } from './carrierIconTactics';

export default widget(
  carrierIconTactics,
  158,
  158,
  [
    framed('_face', 'ui/panel', whole, [
      picture('_icon', '', { top: 12, width: 88, height: 88 }),
      text('_name', { size: 17, weight: 600, left: 6, right: 6, bottom: 30, align: 'center' }),
      text('_level', { size: 18, weight: 600, color: color.cyan, left: 6, right: 6, bottom: 8, align: 'center' }),
      picture('_lock', 'ui/lock', { bottom: 10, width: 18, height: 18 }),
    ]),
    tag('_used', '1_carrier_10016', { left: 0, top: -10, width: 76, height: 26 }),
    redDot({ right: -3, top: -5 }),
  ],
  {
    // show() calls refreshReminder() through node.$Reminder, so the Reminder must be on the node
    // before data is set.
    with: (node) => {
      node.addComponent(Button);
      node.addComponent(Reminder);
    },
  },
);
