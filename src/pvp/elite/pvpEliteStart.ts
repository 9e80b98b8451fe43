import { AppMain } from '../../foundation/AppMain';
import { TimeTool } from '../../foundation/tools/TimeTool';
import { Thor } from '../../foundation/ui/Thor';
import { placesToEnter } from './EliteCalendar';
import { openElite } from './openElite';
import { pvpEliteHelper } from './pvpEliteHelper';

/** A tournament runs, and the stands are open. */
export class pvpEliteStart extends Thor {
  static override readonly className: string = 'pvpEliteStart';

  override start(): void {
    const left = (pvpEliteHelper.getAcitvityDayEndTime() ?? 0) - AppMain.Invoke.userData.getServerTime();
    this.$ui._labPlaces.$i18nLabel.init('5_pvpEliteTip11', [placesToEnter()]);
    this.$ui._labLeft.$i18nLabel.init('5_pvpEliteTip18', [TimeTool.getStrHHmmss(Math.max(0, left))]);
  }

  _onBtnGoTouchEnd(): void {
    openElite('interact');
    this.close();
  }
}
