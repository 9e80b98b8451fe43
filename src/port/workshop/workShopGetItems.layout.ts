/*
 * Stacks the captain's level above the rewards in the workshop's reward popup; the rewards start
 * at 104, which leaves that much height for the level block.
 */
import levelBlock from '../../formation/results/blocks/levelBlock.layout';
import rewardBlock from '../../formation/results/blocks/rewardBlock.layout';
import { popup } from '../../foundation/layout/controls';
import { placed, screen } from '../../foundation/layout/pieces';
import { workShopGetItems } from './workShopGetItems';

export default screen(workShopGetItems, [
  popup('5_workShopGetReward', { width: 732, height: 470 }, [
    placed('_level', levelBlock, { top: 0 }),
    placed('_rewards', rewardBlock, { top: 104 }),
  ]),
]);
