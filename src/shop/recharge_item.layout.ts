/*
 * Builds the menu cell with both pictures in one place, since `show` leaves one of them active,
 * the second for the open tab.
 */
import { Reminder } from '../data/Reminder';
import { Button } from '../engine/ui/Button';
import { redDot } from '../foundation/layout/controls';
import { framed, picture, text, whole, widget } from '../foundation/layout/pieces';
import { recharge_item } from './recharge_item';

const icon = { left: 14, width: 26, height: 26 };

export default widget(
  recharge_item,
  176,
  54,
  [
    framed('_ground', 'ui/panel', whole),
    picture('_img1', '', icon),
    picture('_img2', '', icon),
    text('_labTitle', { left: 52, right: 12, size: 20, weight: 600 }),
    redDot({ top: 0 }),
  ],
  {
    with: (node) => {
      node.addComponent(Button);
      // `show` refreshes the dot through `node.$Reminder`.
      node.addComponent(Reminder);
    },
  },
);
