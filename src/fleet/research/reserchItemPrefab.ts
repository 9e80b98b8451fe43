/*
 * Draws one workstation in one of four states: locked, idle, running or finished. The lab screen
 * hands it the work again every second, and show derives the whole look from that and the server
 * time. Only the last shown grade is remembered, so that the drop of new data plays once and not
 * at each refresh. The endless movements begin in start and go on by themselves; a tap is passed
 * to whatever onTap holds.
 */
import { tween, tweens } from '../../engine/time/Tween';
import { Button } from '../../engine/ui/Button';
import { AppMain } from '../../foundation/AppMain';
import { progressBar } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import { box, dressFrame, framed, has, picture, text, widget } from '../../foundation/layout/pieces';
import { TimeTool } from '../../foundation/tools/TimeTool';
import { DataThor } from '../../foundation/ui/DataThor';
import type { Work } from './ResearchRules';
import { reserchHelper } from './reserchHelper';

/** The tier in whose colour each grade shines. */
const tierOf = [0, 2, 4, 5];
/**
 * One full swing takes 3.4 seconds: 1.7 up by 7, then 1.7 down by the same 7, so the node does not
 * drift.
 */
const floating = { height: 7, seconds: 1.7 };

/** A workstation: what it works on, and for how long. Without a work it is still locked. */
export class reserchItemPrefab extends DataThor<{ work?: Work }> {
  /**
   * Does nothing until reserchPrefab puts its own handler here in start; the workstation does not
   * know its own index.
   */
  onTap: () => void = () => {};
  /**
   * The grade last put into the light; 0 while there is none.
   */
  private grade = 0;

  override start(): void {
    super.start();
    const { _float, _light } = this.$ui;
    tween(_light).to(1.1, { opacity: 70 }, 'sineInOut').to(1.1, { opacity: 190 }, 'sineInOut').forever().start();
    // Moves the parent of _data, not _data itself, so the floating and the drop in showData do not
    // disturb each other.
    tween(_float)
      .by(floating.seconds, { y: floating.height }, 'sineInOut')
      .by(floating.seconds, { y: -floating.height }, 'sineInOut')
      .forever()
      .start();
  }

  protected override show({ work }: { work?: Work }): void {
    const { $ui } = this;
    const grade = work?.grade ?? 0;
    // The three cases of data: no work is locked, grade 0 is idle, and a grade above 0 is running
    // or, once its end has passed, finished.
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
    // Not held at zero here: show calls this only after isFinished has said no, so the end was
    // still ahead.
    const left = endTime - AppMain.Invoke.userData.getServerTime();
    this.$ui._state.$i18nLabel.showPlain(TimeTool.getStrHHmmss(left));
    // With 15 of 60 minutes left this gives 0.75.
    this.$ui._bar.$ProgressBar.progress = 1 - left / reserchHelper.durationOf(grade);
  }

  /** New data drops into the light. */
  private showData(grade: number): void {
    const { _data, _light } = this.$ui;
    _data.active = _light.active = grade > 0;
    // The same grade comes in every second; without this return the picture would load and drop in
    // again each time.
    if (grade === this.grade) return;
    // Grade 0 is stored too, so the same grade started again after a pause drops in anew: 2, 0, 2
    // plays twice.
    this.grade = grade;
    if (!grade) return;
    // Grade 1 takes tier 2, grade 2 tier 4 and grade 3 tier 5. Entry 0 only fills the place, as
    // grade 0 has returned above; a fourth grade would need an entry of its own.
    _light.$Sprite.color = color.tiers[tierOf[grade]];
    AppMain.Invoke.Loader.loadSpriteFrame(`ui/research/data${grade}`, _data.$Sprite);
    // Ends a drop that is still running, or two tweens would pull at the same scale and opacity.
    tweens.stop(_data);
    tween(_data).set({ scale: 0.3, opacity: 0 }).to(0.35, { scale: 1, opacity: 255 }, 'backOut').start();
  }

  _onTouchEnd(): void {
    this.onTap();
  }
}

/**
 * One size and place for both benches: show switches between them, and the machine must not jump
 * when a workstation opens.
 */
const machine = { width: 240, height: 262, centerY: 65 };

/** Stands on the middle of its node. */
export default widget(
  reserchItemPrefab,
  200,
  300,
  [
    box('_machine', {}, [
      picture('_shut', 'ui/research/benchShut', { ...machine, active: false }),
      picture('_bench', 'ui/research/bench', machine),
      picture('_light', 'ui/glow', { width: 190, height: 190, centerY: 84, active: false }),
      box('_float', { centerY: 90 }, [picture('_data', '', { width: 120, height: 120, active: false })]),
    ]),
    framed('_plate', 'ui/panel', { centerY: -40, width: 156, height: 42 }, [
      picture('_lock', 'ui/lock', { left: 12, width: 20, height: 20, color: color.dim, active: false }),
      text('_state', { left: 8, right: 8, centerY: 1, size: 18, weight: 600, align: 'center' }),
      progressBar('_bar', { left: 12, right: 12, bottom: 3, height: 4, active: false }),
    ]),
  ],
  { with: has(Button) },
);
