/*
 * Runs a column of tabs beside one list of claims, where a subclass supplies the tabs, the claims
 * of each and the kind of red dot. start() builds the tabs and fills the list; after that a click
 * stores the tab's type and fills the list again.
 */
import type { ReminderProfessionType } from '../../data/reminders/ReminderProfessionType';
import { isComponentValid } from '../../foundation/ui/GameDecorator';
import { Thor } from '../../foundation/ui/Thor';
import { comTab } from '../../foundation/widgets/comTab';
import comTab1 from '../../foundation/widgets/comTab1';
import type { Claim, Line } from '../../home/items/rewards/claimRow';

export interface ClaimTab {
  type: number;
  words: Line;
}

/** What a mode pays at certain marks, by the parts that it has. */
export abstract class ClaimsByTab extends Thor {
  private chosen = 0;

  protected abstract readonly dot: ReminderProfessionType;
  protected abstract tabs(): ClaimTab[];
  protected abstract claimsOf(type: number): Claim[];

  override start(): void {
    for (const { type, words } of this.tabs()) {
      // Zero stands for no choice yet, so types have to be non-zero. With types 2 and 3, the first
      // pass takes 2 and the second leaves it.
      this.chosen ||= type;
      const node = comTab1();
      this.$ui._tabs.addChild(node);
      const [i18nString, i18nParams = []] = words;
      node
        .getComponent(comTab)!
        .setData({ i18nString, i18nParams, isChecked: type === this.chosen, cbClick: () => this.select(type) });
      node.$Reminder.refreshReminder(this.dot, type);
    }
    this.showRows();
  }

  private select(type: number): void {
    this.chosen = type;
    this.showRows();
    // Another tab begins at its top, not where the last one was scrolled to.
    this.$ui._claims.$ScrollViewE.scrollToIndex(0);
  }

  /**
   * Asks claimsOf() anew, so a call after a claim shows the changed rows of the same tab.
   */
  @isComponentValid
  showRows(): void {
    this.$ui._claims.$ScrollViewE.initScrollview(this.claimsOf(this.chosen), 'claimRow');
  }
}
