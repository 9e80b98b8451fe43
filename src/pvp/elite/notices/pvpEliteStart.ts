/*
 * Tells that a tournament runs and how long it still lasts, and takes the player straight to its
 * interact tab. The remaining time is worked out once, in start, so it doesn't count down while
 * the popup stays open.
 */
import { AppMain } from '../../../foundation/AppMain';
import { color } from '../../../foundation/layout/look';
import { text } from '../../../foundation/layout/pieces';
import { TimeTool } from '../../../foundation/tools/TimeTool';
import { Thor } from '../../../foundation/ui/Thor';
import { placesToEnter } from '../EliteCalendar';
import { openElite } from '../openElite';
import { pvpEliteHelper } from '../pvpEliteHelper';
import { eliteNotice } from './eliteNotice';

/** A tournament runs, and the stands are open. */
export class pvpEliteStart extends Thor {
  override start(): void {
    // Without an end time the difference starts from 0 and turns negative; the Math.max below
    // shows that, like an end already past, as zero.
    const left = (pvpEliteHelper.getAcitvityDayEndTime() ?? 0) - AppMain.Invoke.userData.getServerTime();
    this.$ui._labPlaces.$i18nLabel.init('5_pvpEliteTip11', [placesToEnter()]);
    this.$ui._labLeft.$i18nLabel.init('5_pvpEliteTip18', [TimeTool.getStrHHmmss(Math.max(0, left))]);
  }

  /** A tap beside it, meant for the game, doesn't make it go. */
  _onMaskTouchEnd(): void {}

  _onBtnGoTouchEnd(): void {
    openElite('interact');
    this.close();
  }
}

export default eliteNotice(
  pvpEliteStart,
  text('_labLeft', { left: 0, right: 0, top: 4, size: 23, bold: true, align: 'center', color: color.amber }),
);
