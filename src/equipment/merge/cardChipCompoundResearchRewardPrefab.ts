/*
 * Shows the item that failed merges earn points towards, with its name and colour, a bar, the
 * points against the target and how many are missing. The component takes all its numbers from one
 * call of failedMerges in start, and the confirm button closes it. The layout at the end names the
 * nodes that the class reaches through $ui, so a name changed in one half has to change in the
 * other.
 */
import { inThousands } from '../../engine/text/inThousands';
import { AppMain } from '../../foundation/AppMain';
import { amberButton, popup, progressBar } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import { placed, screen, text } from '../../foundation/layout/pieces';
import { Thor } from '../../foundation/ui/Thor';
import chipIcon from '../chips/chipIconPrefab';
import { failedMerges } from './failedMerges';

/** What failed merges lead to, and how far it still is. */
export class cardChipCompoundResearchRewardPrefab extends Thor {
  override start(): void {
    const { Bag } = AppMain.Invoke;
    const { $ui } = this;
    const { reward, points, needed, progress } = failedMerges();
    $ui._icon.$chipIconPrefab.setItemId(reward);
    $ui._labName.$i18nLabel.init(Bag.GetNameById(reward));
    $ui._labName.$Label.color = Bag.GetColorValueById(reward);
    $ui._bar.$ProgressBar.progress = progress;
    $ui._labPoints.$Label.string = `${inThousands(points)}/${inThousands(needed)}`;
    // Points can pass the target, so the remainder stops at 0: 120 points of 100 leave 0 missing,
    // and failedMerges holds the bar at 1 in the same way.
    $ui._labMissing.$i18nLabel.init('scorerewardtips2', [Math.max(0, needed - points)]);
  }

  _onBtnConfirmTouchEnd(): void {
    this.close();
  }
}

export default screen(cardChipCompoundResearchRewardPrefab, [
  popup('1_cardChipCompound_10026', { width: 520, height: 450 }, [
    placed('_icon', chipIcon, { top: -1, width: 110, height: 110 }),
    text('_labName', { size: 22, bold: true, top: 122, left: 0, right: 0, align: 'center' }),
    progressBar('_bar', { left: 40, right: 40, top: 166, height: 12, tint: color.amber }),
    text('_labPoints', { size: 20, bold: true, top: 186, left: 0, right: 0, align: 'center' }),
    text('_labMissing', { size: 19, top: 222, left: 0, right: 0, align: 'center' }),
    text('line', {
      key: 'ui_failureEarns',
      size: 17,
      top: 252,
      left: 10,
      right: 10,
      align: 'center',
      color: color.dim,
    }),
    amberButton('_btnConfirm', '1_cardChipCompound_10019', { bottom: 0, width: 200 }),
  ]),
]);
