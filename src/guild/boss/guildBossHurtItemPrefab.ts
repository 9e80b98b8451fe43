import { CoinTool } from '../../foundation/tools/CoinTool';
import { DataThor } from '../../foundation/ui/DataThor';
import { getItems } from '../../home/items/getItems';
import type { DamageMark } from './bossState';
import { guildBossHelper } from './guildBossHelper';

/** A mark on the road of the own damage: the way to it, and what it brings. */
export class guildBossHurtItemPrefab extends DataThor<DamageMark> {
  static override readonly className: string = 'guildBossHurtItemPrefab';

  protected override show({ goal, progress, reward, state }: DamageMark): void {
    const { $ui } = this;
    $ui._way.$ProgressBar.progress = progress;
    $ui._labGoal.$Label.string = CoinTool.overLength(goal);
    $ui._icon.$rewardRow.setData(reward);
    $ui._icon.opacity = state === 'taken' ? 100 : 255;
    $ui._done.active = state === 'taken';
    $ui._lit.active = state === 'ready';
    $ui._btnTake.active = state === 'ready';
  }

  _onBtnTakeTouchEnd(): void {
    guildBossHelper.receiveDamageReward(this.data!.id, (getItemList) => getItems.show({ getItemList }));
  }
}
