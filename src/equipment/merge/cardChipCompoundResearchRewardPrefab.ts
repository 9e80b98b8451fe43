import { AppMain } from '../../foundation/AppMain';
import { Thor } from '../../foundation/ui/Thor';
import { researchState } from './researchState';

/** What failed merges lead to, and how far it still is. */
export class cardChipCompoundResearchRewardPrefab extends Thor {
  static override readonly className: string = 'cardChipCompoundResearchRewardPrefab';

  override start(): void {
    const { Bag } = AppMain.Invoke;
    const { $ui } = this;
    const { reward, points, needed, progress } = researchState();
    $ui._icon.$chipIconPrefab.setItemId(reward);
    $ui._labName.$i18nLabel.init(Bag.GetNameById(reward));
    $ui._labName.$Label.color = Bag.GetColorValueById(reward);
    $ui._bar.$ProgressBar.progress = progress;
    $ui._labPoints.$Label.string = `${points}/${needed}`;
    $ui._labMissing.$i18nLabel.init('scorerewardtips2', [Math.max(0, needed - points)]);
  }

  _onBtnConfirmTouchEnd(): void {
    this.close();
  }
}
