/*
 * Shows how long a slot still rests and offers to end the rest for a price. A repeating countdown
 * rewrites the time and closes the popup when it runs out. Buying goes through netSyncDataHelper,
 * and done follows once it is granted.
 */
import { AppMain } from '../../../foundation/AppMain';
import { TooltipText } from '../../../foundation/dialogs/TooltipText';
import { color } from '../../../foundation/layout/look';
import { text } from '../../../foundation/layout/pieces';
import { TimeTool } from '../../../foundation/tools/TimeTool';
import { netSyncDataHelper } from '../netSyncDataHelper';
import { PriceQuestion } from './PriceQuestion';
import { pricePopup } from './pricePopup';

/** Offers to end a slot's rest, and tells how long it lasts; with the rest this popup ends, too. */
export class syncCleanCD extends PriceQuestion {
  private pos = 0;

  /**
   * The schedule first fires after its interval, so updateUI draws the time once right away.
   */
  override start(): void {
    this.schedule(this.countDown, 1);
    this.updateUI();
  }

  /**
   * May come before or after start: earlier, the position is only kept and start draws it; later,
   * it is redrawn here.
   */
  setData({ pos }: { pos: number }): void {
    this.pos = pos;
    if (this.started) this.updateUI();
  }

  /**
   * Without a slot or a price nothing is asked, and the price box stays as it was.
   */
  private updateUI(): void {
    const { syncData } = AppMain.Invoke;
    const { restPrice } = syncData.rules;
    if (!syncData.getSyncHeroInfoByPos(this.pos) || !restPrice) return;
    this.ask(restPrice, '3_syncCleanCD1', [restPrice]);
    this.countDown();
  }

  /**
   * The time left is the end of the rest minus the server's time. With the end at 5000 and the
   * server at 4990 it shows 10; at 5000 nothing is left and the popup closes.
   */
  private countDown(): void {
    const { syncData, userData } = AppMain.Invoke;
    const slot = syncData.getSyncHeroInfoByPos(this.pos);
    if (!slot) return;
    const left = slot.syncNextSetTime - userData.getServerTime();
    if (left > 0) this.$ui._txtTime.$Label.string = TimeTool.getStrHHmmss(left);
    else this.close();
  }

  /**
   * An uncovered price ends in a message and no request is sent.
   */
  _onBtnOkTouchEnd(): void {
    if (!this.price) return;
    if (!this.isCovered) return TooltipText.i18nShow('3_common6');
    netSyncDataHelper.cleanCD({ pos: this.pos }, () => this.done());
  }
}

/**
 * `_txtTime` is the piece that countDown writes to; the rest of the popup comes from pricePopup.
 */
export default pricePopup(syncCleanCD, 'ui_syncRest', 352, [
  text('_txtTime', { size: 40, bold: true, top: 0, width: 260, color: color.amber }),
]);
