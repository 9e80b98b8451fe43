import { Reminder } from '../../data/Reminder';
import { i18nLabel } from '../../foundation/i18n/i18nLabel';
import { i18nMgr } from '../../foundation/i18n/i18nMgr';
import { comTab } from '../../foundation/widgets/comTab';
import type { TreeTab } from './rankTabs';

/** A tab of the tree; it is lit while the tree says so. */
abstract class RankToggle extends comTab {
  put(tab: TreeTab, isChecked: boolean, cbClick: () => void): void {
    const { i18nString, i18nParams, string, rewardRedType } = tab;
    this.setData({ i18nString, i18nParams, isChecked, cbClick });
    if (i18nMgr._getLabel(i18nString) === i18nString) {
      for (const label of this.node.getComponentsInChildren(i18nLabel)) label.showPlain(string ?? '');
    }
    if (rewardRedType) this.getComponent(Reminder)!.refreshReminder(rewardRedType);
  }
}

/** A leaderboard, or a group of them. */
export class rankToggleMain extends RankToggle {
  static override readonly className: string = 'rankToggleMain';

  override put(tab: TreeTab, isChecked: boolean, cbClick: () => void): void {
    super.put(tab, isChecked, cbClick);
    this.node.find('open')!.active = Boolean(tab.subList?.length);
  }
}

/** A leaderboard of a group. */
export class rankToggleSub extends RankToggle {
  static override readonly className: string = 'rankToggleSub';
}
