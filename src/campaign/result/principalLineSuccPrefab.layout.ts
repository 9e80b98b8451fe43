/*
 * Lays out the campaign's result popup as a column of level, changes and rewards, which
 * principalLineSuccPrefab reaches by name. The spacing comes from that component's module, so both
 * work with the same gap.
 */
import battleEndSkbd from '../../formation/results/blocks/battleEndSkbd.layout';
import levelBlock from '../../formation/results/blocks/levelBlock.layout';
import rewardBlock from '../../formation/results/blocks/rewardBlock.layout';
import { popup } from '../../foundation/layout/controls';
import { column, placed, screen, whole } from '../../foundation/layout/pieces';
import { gap, principalLineSuccPrefab } from './principalLineSuccPrefab';

export default screen(principalLineSuccPrefab, [
  popup('5_workShopGetReward', { width: 732, height: 470 }, [
    column('blocks', { ...whole, gap }, [
      placed('_level', levelBlock),
      placed('_changes', battleEndSkbd),
      placed('_rewards', rewardBlock),
    ]),
  ]),
]);
