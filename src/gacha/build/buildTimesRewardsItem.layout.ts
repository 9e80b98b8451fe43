/*
 * Lays out one reward row, 232 wide and 62 high, with the draw count on the left and the reward
 * icons on the right. The dark `_taken` cover with its tick starts hidden, and the button sits on
 * the row itself, so a tap anywhere on it counts.
 */
import { Button } from '../../engine/ui/Button';
import { color } from '../../foundation/layout/look';
import { fill, framed, has, picture, text, whole, widget } from '../../foundation/layout/pieces';
import { rewards } from '../../home/items/rewardRow';
import { buildTimesRewardsItem } from './buildTimesRewardsItem';

export default widget(
  buildTimesRewardsItem,
  232,
  62,
  [
    framed('ground', 'ui/row', whole),
    framed('_ready', 'ui/panelAmber', { ...whole, active: false }),
    text('_labCount', { size: 18, bold: true, left: 12, width: 62, color: color.text }),
    rewards('_rewards', { right: 10, width: 140, height: 52, size: 50 }),
    fill('_taken', color.ink, { ...whole, opacity: 170, active: false }, [
      picture('tick', 'ui/check', { width: 30, height: 30 }),
    ]),
  ],
  { with: has(Button) },
);
