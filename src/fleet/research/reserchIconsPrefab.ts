/*
 * Sums up all workstations in one line of text and one bar, refreshed every second from
 * reserchHelper. Finished research takes the line first; otherwise it tells how many of the open
 * workstations are busy.
 */
import { AppMain } from '../../foundation/AppMain';
import { progressBar } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import { text, widget } from '../../foundation/layout/pieces';
import { Thor } from '../../foundation/ui/Thor';
import { reserchHelper } from './reserchHelper';

/** What the workstations are at, for the space port: how many work, and how far the next result is. */
export class reserchIconsPrefab extends Thor {
  override start(): void {
    this.schedule(this.updateUI, 1);
    this.updateUI();
  }

  private updateUI(): void {
    const { _state, _bar } = this.$ui;
    const works = reserchHelper.getWorks();
    const busy = works.filter(({ grade }) => grade);
    const finished = busy.filter(reserchHelper.isFinished).length;
    if (finished) _state.$i18nLabel.init('ui_researchDone', [finished]);
    else _state.$i18nLabel.init('ui_researchBusyOf', [busy.length, works.length]);
    _state.$Label.color = finished ? color.amber : '#b9d3e0';
    const now = AppMain.Invoke.userData.getServerTime();
    _bar.active = busy.length > 0;
    // The fullest bar wins, not the earliest end. The duration follows the present workshop level
    // while endTime comes from the record, so a share can leave 0 to 1: 90 minutes left of 60
    // gives -0.5, shown as 0. The leading 0 also covers an empty list, where Math.max would give
    // -Infinity.
    _bar.$ProgressBar.progress = Math.max(
      0,
      ...busy.map(({ grade, endTime }) => Math.min(1, 1 - (endTime - now) / reserchHelper.durationOf(grade))),
    );
  }
}

export default widget(reserchIconsPrefab, 136, 28, [
  text('_state', { left: 0, right: 0, top: 0, size: 16, color: '#b9d3e0' }),
  progressBar('_bar', { left: 0, right: 4, bottom: 1, height: 4 }),
]);
