/*
 * Lays out a day tab of 112 by 62 for activity_seven_item. Lock and check share the right-hand
 * side, and the class switches each by the day's data.
 */
import { Reminder } from '../../data/Reminder';
import { Button } from '../../engine/ui/Button';
import { redDot } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import { framed, picture, richText, whole, widget } from '../../foundation/layout/pieces';
import { activity_seven_item } from './activity_seven_item';

export default widget(
  activity_seven_item,
  112,
  62,
  [
    framed('_ground', 'ui/panel', whole),
    richText('_labDay', { left: 14, centerY: 0, size: 17, weight: 600 }),
    picture('_locked', 'ui/lock', { right: 12, width: 17, height: 20, color: color.dim }),
    picture('_done', 'ui/check', { right: 8, width: 26, height: 24 }),
    redDot(),
  ],
  {
    // Reminder has to be on the node, since the class calls refreshReminder on it whenever it
    // shows a day.
    with: (node) => {
      node.addComponent(Button);
      node.addComponent(Reminder);
    },
  },
);
