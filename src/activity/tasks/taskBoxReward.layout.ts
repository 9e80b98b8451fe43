/*
 * Lays out a tip with a line for the points and a centred row of at most three rewards. Three of
 * 78 take 234 of the 268 between the margins.
 */
import { touchArea } from '../../foundation/layout/controls';
import { framed, screen, text } from '../../foundation/layout/pieces';
import { rewards } from '../../home/items/rewardRow';
import { taskBoxReward } from './taskBoxReward';

export default screen(taskBoxReward, [
  touchArea('_anywhere'),
  framed('_tip', 'ui/popup', { width: 300, height: 146, blocks: true }, [
    text('_txtPoints', { top: 14, left: 16, right: 16, size: 18, align: 'center' }),
    rewards('_rewards', { top: 50, left: 16, right: 16, size: 78, most: 3, justify: 'center' }),
  ]),
]);
