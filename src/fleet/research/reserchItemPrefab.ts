import type { Node } from '../../engine/node/Node';
import { tween, tweens } from '../../engine/time/Tween';
import { AppMain } from '../../foundation/AppMain';
import { color } from '../../foundation/layout/look';
import { dressFrame } from '../../foundation/layout/pieces';
import { TimeTool } from '../../foundation/tools/TimeTool';
import { DataThor } from '../../foundation/ui/DataThor';
import type { Work } from './ResearchRules';
import { reserchHelper } from './reserchHelper';

const floating = { height: 7, seconds: 1.7 };

/** A workstation: what it works on, and for how long. Without a work it is still locked. */
export class reserchItemPrefab extends DataThor<{ work?: Work }> {
  static override readonly className: string = 'reserchItemPrefab';

  onTap: () => void = () => {};
  private grade = 0;

  override start(): void {
    super.start();
    tween<Node>(this.$ui._float)
      .by(floating.seconds, { y: floating.height }, 'sineInOut')
      .by(floating.seconds, { y: -floating.height }, 'sineInOut')
      .forever()
      .start();
  }

  protected override show({ work }: { work?: Work }): void {
    const { $ui } = this;
    const grade = work?.grade ?? 0;
    const isFinished = work !== undefined && reserchHelper.isFinished(work);
    $ui._bench.active = work !== undefined;
    $ui._shut.active = $ui._lock.active = !work;
    $ui._bar.active = grade > 0 && !isFinished;
    dressFrame($ui._plate, isFinished ? 'ui/panelAmber' : 'ui/panel');
    $ui._state.$Label.color = isFinished ? color.amber : grade ? color.text : color.dim;
    this.showData(grade);
    if (!work) $ui._state.$i18nLabel.init('ui_researchLocked');
    else if (isFinished) $ui._state.$i18nLabel.init('3_taskPrefab11');
    else if (grade) this.showTime(work);
    else $ui._state.$i18nLabel.init('ui_researchIdle');
  }

  private showTime({ grade, endTime }: Work): void {
    const left = endTime - AppMain.Invoke.userData.getServerTime();
    this.$ui._state.$i18nLabel.showPlain(TimeTool.getStrHHmmss(left));
    this.$ui._bar.$ProgressBar.progress = 1 - left / reserchHelper.durationOf(grade);
  }

  /** New data drops into the light. */
  private showData(grade: number): void {
    const { _data } = this.$ui;
    _data.active = grade > 0;
    if (grade === this.grade) return;
    this.grade = grade;
    if (!grade) return;
    AppMain.Invoke.Loader.loadSpriteFrame(`ui/research/data${grade}`, _data.$Sprite);
    tweens.stop(_data);
    tween<Node>(_data).set({ scale: 0.3, opacity: 0 }).to(0.35, { scale: 1, opacity: 255 }, 'backOut').start();
  }

  _onTouchEnd(): void {
    this.onTap();
  }
}
