/*
 * Tells that a tournament is running, how many places it has and how much time is left, and leads
 * straight to the stands. The class fills the labels once on start; the layout below it names
 * them.
 */
import { AppMain } from '../../foundation/AppMain';
import { amberButton, popup } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import { screen, text } from '../../foundation/layout/pieces';
import { TimeTool } from '../../foundation/tools/TimeTool';
import { Thor } from '../../foundation/ui/Thor';
import { placesToEnter } from './EliteCalendar';
import { openElite } from './openElite';
import { pvpEliteHelper } from './pvpEliteHelper';

/** A tournament runs, and the stands are open. */
export class pvpEliteStart extends Thor {
  override start(): void {
    // A missing end time counts as 0, which makes the difference negative, and the clamp below
    // turns that into zero time left. The value is taken once, so the label does not count down
    // while the popup is open.
    const left = (pvpEliteHelper.getAcitvityDayEndTime() ?? 0) - AppMain.Invoke.userData.getServerTime();
    this.$ui._labPlaces.$i18nLabel.init('5_pvpEliteTip11', [placesToEnter()]);
    this.$ui._labLeft.$i18nLabel.init('5_pvpEliteTip18', [TimeTool.getStrHHmmss(Math.max(0, left))]);
  }

  _onBtnGoTouchEnd(): void {
    // The argument opens the tournament at the stands instead of its usual entrance.
    openElite('interact');
    this.close();
  }
}

export default screen(pvpEliteStart, [
  popup('5_pvpElite7', { width: 620, height: 350 }, [
    text('_labLeft', { left: 0, right: 0, top: 4, size: 23, bold: true, align: 'center', color: color.amber }),
    text('_labPlaces', { left: 0, right: 0, top: 48, size: 19, align: 'center' }),
    text('words', {
      key: '5_pvpEliteTip12',
      left: 10,
      right: 10,
      top: 86,
      height: 92,
      size: 19,
      flow: 'fit',
      align: 'center',
      color: color.dim,
    }),
    amberButton('_btnGo', '4_guild109', { bottom: 0, width: 240, height: 58 }),
  ]),
]);
