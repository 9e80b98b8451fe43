import { AppMain } from '../../foundation/AppMain';
import { EventKeyEnum } from '../../foundation/EventKeyEnum';
import { Event } from '../../foundation/EventManager';
import { color } from '../../foundation/layout/look';
import { TimeTool } from '../../foundation/tools/TimeTool';
import { DataThor } from '../../foundation/ui/DataThor';
import { getItems } from '../../home/items/getItems';
import type { rewardItem } from '../../home/items/rewardItem';
import type { StartedMission } from './DispatchRules';
import { dispatchHelper } from './dispatchHelper';
import { type DispatchRow, OFFERED } from './missionRows';

/** One mission of the list. */
export class dispatchItem extends DataThor<DispatchRow> {
  static override readonly className: string = 'dispatchItem';

  override setData(row: DispatchRow, index = 0): void {
    this.node.name = String(index);
    super.setData(row);
  }

  override start(): void {
    super.start();
    this.schedule(this.showState, 1);
  }

  private get mission() {
    return dispatchHelper.rules.mission(this.data!.eventID);
  }

  /** Nothing while it is on offer. */
  private get outing(): StartedMission | undefined {
    const { index } = this.data!;
    return index === undefined ? undefined : dispatchHelper.getDispatchData().processingList?.[index];
  }

  protected override show(): void {
    const { mission, $ui } = this;
    if (!mission) return;
    const { Loader } = AppMain.Invoke;
    const tint = color.tiers[mission.getValFromColName('quality')];
    $ui._tier.$Sprite.color = $ui._sign.$Sprite.color = $ui._labName.$Label.color = tint;
    Loader.loadSpriteFrame(`ui/icon/${mission.getValFromColName('icon')}`, $ui._sign.$Sprite);
    $ui._labName.$i18nLabel.init(mission.getValFromColName('name'));
    $ui._labDesc.$i18nLabel.init(mission.getValFromColName('desc'));
    $ui._labTime.$i18nLabel.init('2_10303', [TimeTool.getStrHHmmss(mission.getValFromColName('time') * 1000)]);
    $ui._labEnergyCost.$Label.string = String(mission.getValFromColName('cost'));
    const races = mission.getValFromColName('races');
    const rewards = mission.getValFromColName('reward');
    for (const index of [0, 1, 2]) {
      const camp = $ui[`_camp${index}`];
      camp.active = index < races.length;
      if (camp.active) Loader.loadSpriteFrame(`$bundleRes/public/preload/race/${races[index]}`, camp.$Sprite);
      const reward = $ui[`_reward${index}`];
      reward.active = index < rewards.length;
      if (reward.active) {
        const entry = { ...rewards[index], isClickShowInfo: true };
        reward.getComponent<rewardItem>('rewardItem')!.setData(entry);
      }
    }
    this.showState();
  }

  private showState(): void {
    if (!this.data) return;
    const { _offered, _running, _done, _labLeft, _barRunning } = this.$ui;
    const { outing } = this;
    const isDone = outing !== undefined && dispatchHelper.isFinished(outing);
    _offered.active = this.data.type === OFFERED;
    _done.active = isDone;
    _running.active = outing !== undefined && !isDone;
    if (!_running.active) return;
    const left = outing!.endTime - AppMain.Invoke.userData.getServerTime();
    _labLeft.$Label.string = TimeTool.getStrHHmmss(left + 999);
    _barRunning.$ProgressBar.progress = 1 - left / ((this.mission?.getValFromColName('time') ?? 1) * 1000);
  }

  _onRowTouchEnd(): void {
    if (this.data?.type === OFFERED) Event.emit(EventKeyEnum.DispatchItem_show, this.data, null, this.node);
  }

  _onBtnClaimTouchEnd(): void {
    dispatchHelper.eventEnd((getItemList) => {
      Event.emit(EventKeyEnum.DispatchPrefab_update_list);
      getItems.show({ getItemList });
    }, this.data!.eventID);
  }
}
