import { JumpManager } from '../../data/JumpManager';
import { BUILD } from '../../data/jumpIds';
import { AppMain } from '../../foundation/AppMain';
import { TooltipText } from '../../foundation/dialogs/TooltipText';
import { EventKeyEnum } from '../../foundation/EventKeyEnum';
import { Event } from '../../foundation/EventManager';
import { lightAmber, relabel } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import { ActivityPanel } from '../ActivityPanel';
import { activityBuildHelper } from './activityBuildHelper';

/** A queue before the recruiting office, and the orders that each stage of it brings. */
export class activityBuildPrefab extends ActivityPanel {
  static override readonly className: string = 'activityBuildPrefab';

  override start(): void {
    super.start();
    Event.on(EventKeyEnum.change_bag_heroList, this.updateUI, this);
  }

  /** The first stage whose reward isn't claimed, or the last. */
  private get stage() {
    const { stages } = activityBuildHelper;
    return stages.find((one) => !activityBuildHelper.isClaimed(one)) ?? stages[stages.length - 1];
  }

  private get isReady(): boolean {
    const { stage } = this;
    return activityBuildHelper.recruits >= stage.getValFromColName('num') && !activityBuildHelper.isClaimed(stage);
  }

  protected override show(): void {
    const { stage } = this;
    const { recruits, stages } = activityBuildHelper;
    const needed = stage.getValFromColName('num');
    const { _labStage, _labGoal, _labCount, _bar, _rewards, _btnClaim } = this.$ui;
    _labStage.$i18nLabel.init('4_activity1', [stage.getValFromColName('id')]);
    _labGoal.$i18nLabel.init('7_activity28', [needed]);
    _labCount.$Label.string = `${Math.min(recruits, needed)} / ${needed}`;
    _bar.$ProgressBar.progress = Math.min(1, recruits / needed);
    _rewards.$rewardRow.setData(stage.getValFromColName('reward'));
    lightAmber(_btnClaim, this.isReady);
    relabel(_btnClaim, activityBuildHelper.isClaimed(stage) ? '2_10074' : '7_activity30');
    stages.forEach((one, index) => {
      const mark = this.$ui[`_mark${index + 1}`];
      const isReached = recruits >= one.getValFromColName('num');
      mark.$Label.string = String(one.getValFromColName('num'));
      mark.$Label.color = isReached ? color.cyan : color.dim;
      this.$ui[`_done${index + 1}`].active = activityBuildHelper.isClaimed(one);
    });
    const full = stages[stages.length - 1].getValFromColName('num');
    this.$ui._road.$ProgressBar.progress = Math.min(1, recruits / full);
  }

  _onBtnClaimTouchEnd(): void {
    if (this.isReady) activityBuildHelper.claim(this.stage.getValFromColName('id'));
    else TooltipText.i18nShow(activityBuildHelper.isClaimed(this.stage) ? '2_10074' : '2_10073');
  }

  _onBtnBuildTouchEnd(): void {
    AppMain.Invoke.AudioMgr.playSound('click');
    JumpManager.jump(BUILD);
  }
}
