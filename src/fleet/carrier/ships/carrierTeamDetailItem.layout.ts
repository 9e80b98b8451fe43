/*
 * Lays out one entry of the ship list, 220 by 150, with picture, name, lock and a red dot at the
 * corner. The whole entry is the button, so the touch is handled on its root.
 */
import { Reminder } from '../../../data/Reminder';
import { Button } from '../../../engine/ui/Button';
import { redDot } from '../../../foundation/layout/controls';
import { framed, picture, text, whole, widget } from '../../../foundation/layout/pieces';
import { carrierTeamDetailItem } from './carrierTeamDetailItem';

export default widget(
  carrierTeamDetailItem,
  220,
  150,
  [
    framed('_face', 'ui/panel', whole, [
      picture('_ship', '', { top: 4, width: 196, height: 110 }),
      text('_name', { size: 19, weight: 600, left: 14, right: 14, bottom: 10, align: 'center' }),
      picture('_lock', 'ui/lock', { right: 12, top: 12, width: 20, height: 20 }),
    ]),
    redDot({ right: -3, top: -5 }),
  ],
  {
    // Both components go on the root node: carrierTeamDetailItem refreshes node.$Reminder in its
    // start, so it has to be there by then.
    with: (node) => {
      node.addComponent(Button);
      node.addComponent(Reminder);
    },
  },
);
