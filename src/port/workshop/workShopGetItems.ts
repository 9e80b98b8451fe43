/*
 * Fills a popup with what was collected, split between two blocks: experience goes to the level
 * block and the other items to the reward block. The data comes in through setData, and the panel
 * then follows the height of the reward block.
 */
import { addedUp } from '../../data/bag/addedUp';
import { NodeEvent } from '../../engine/node/Node';
import levelBlock from '../../formation/results/blocks/levelBlock';
import rewardBlock from '../../formation/results/blocks/rewardBlock';
import { expIn, withoutExp } from '../../formation/results/spoils';
import { popup } from '../../foundation/layout/controls';
import { placed, screen } from '../../foundation/layout/pieces';
import { Thor } from '../../foundation/ui/Thor';
import type { ItemEntry } from '../../net/protocol';

const shownRows = 2;
/** The captain above them, and the popup's title and edges. */
const aroundRewards = 189;

/** What the workshop has brought, and how far the captain has come by it. */
export class workShopGetItems extends Thor {
  override start(): void {
    this.$ui._rewards.on(NodeEvent.sizeChanged, this.fit, this);
    // The block may have its size already, and that change would not reach the listener, so the
    // first fit is made here.
    this.fit();
  }

  setData(
    rewards: ItemEntry[],
    levelUpRewards: ItemEntry[],
    oldLevel: number,
    oldExp: number,
    _isFromWorkshop: boolean,
  ): void {
    const { _level, _rewards } = this.$ui;
    // Rewards without experience count as 0, so the level block still gets a number to work with.
    _level.$levelBlock.setData({ exp: expIn(rewards)?.num ?? 0, level: oldLevel, levelExp: oldExp, levelUpRewards });
    _rewards.$rewardBlock.setData({
      rewards: addedUp([...withoutExp(rewards), ...levelUpRewards]),
      rows: shownRows,
    });
  }

  private fit(): void {
    // A reward block 281 high gives a panel of 470.
    this.$ui._panel.height = this.$ui._rewards.height + aroundRewards;
  }
}

export default screen(workShopGetItems, [
  popup('5_workShopGetReward', { width: 732, height: 470 }, [
    placed('_level', levelBlock, { top: 0 }),
    placed('_rewards', rewardBlock, { top: 104 }),
  ]),
]);
