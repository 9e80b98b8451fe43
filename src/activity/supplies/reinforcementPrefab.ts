import { ReminderProfessionType } from '../../data/ReminderProfessionType';
import { toggled } from '../../engine/ui/Toggle';
import { Help } from '../../foundation/dialogs/Help';
import { TooltipText } from '../../foundation/dialogs/TooltipText';
import { Panels } from '../../foundation/ui/Panels';
import { Thor } from '../../foundation/ui/Thor';
import { ActivityHelper } from '../ActivityHelper';
import { ActivityTag, ActivityType } from '../activities';

const folder = 'mainScene/prefabs/ActivityPrefab/';
const tabs = [
  { toggle: '_toggle1', panel: 'accumulatedPoints/accumulatedPointsPrefab', type: ActivityType.reinforcement },
  { toggle: '_toggle2', panel: 'limitTimeGift/limitTimeGift', type: ActivityType.limitTimeGift },
  { toggle: '_toggle3', panel: 'reinforcement/reinforcementRanksPrefab', type: ActivityType.reinforcement },
] as const;
type AnyPanel = Thor & { setActivityId?(activityId: number): void };

/** A month of supplies for new captains: points for what their robots learn, packs, and a place among all. */
export class reinforcementPrefab extends Thor {
  static override readonly className: string = 'reinforcementPrefab';

  private panels!: Panels;

  override start(): void {
    this.panels = new Panels(this.$ui._panels);
    this.$ui._toggle1.$Reminder.refreshReminder(ReminderProfessionType.AccumulatedPointReward);
    for (const [index, { toggle }] of tabs.entries()) this.$ui[toggle].on(toggled, () => this.show(index));
    this.$ui._toggle1.$Toggle.isChecked = true;
    this.show(0);
    this.schedule(this.leaveWhenOver, 1);
  }

  private show(index: number): void {
    const { panel, type } = tabs[index];
    const activity = ActivityHelper.getActivityListByTag(ActivityTag.reinforcement).find((one) => one.type === type);
    this.panels.show(`tab${index}`, folder + panel, (node) =>
      node.getComponent<AnyPanel>('Thor')?.setActivityId?.(activity?.activityId ?? 0),
    );
  }

  _onBtnHelpTouchEnd(): void {
    Help.show({ strTitle: 'summon_help_title', isI18nTitle: true, strText: 'supplies_help', isI18nText: true });
  }

  private leaveWhenOver(): void {
    if (ActivityHelper.getActivityListByTag(ActivityTag.reinforcement).length) return;
    TooltipText.i18nShow('7_activity57');
    this.close();
  }
}
