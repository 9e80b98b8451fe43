/*
 * Runs the supplies screen with its three tabs and leaves it once no activity with its tag is
 * left. On start it prepares the panels, ties each toggle to show() and opens the first tab. From
 * then on show() looks up the activity behind a tab and hands its id to the panel's component,
 * while a timer keeps checking whether the screen still has a reason to be open.
 */
import { Currency } from '../../data/bag/itemKinds';
import { ReminderProfessionType } from '../../data/reminders/ReminderProfessionType';
import { ToggleGroup, toggled } from '../../engine/ui/Toggle';
import { Help } from '../../foundation/dialogs/Help';
import { TooltipText } from '../../foundation/dialogs/TooltipText';
import { iconButton, tab } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import { box, column, has, picture } from '../../foundation/layout/pieces';
import { Panels } from '../../foundation/ui/Panels';
import { Thor } from '../../foundation/ui/Thor';
import { fullScreen } from '../../home/fullScreen';
import { ActivityHelper } from '../ActivityHelper';
import { ActivityTag, ActivityType } from '../activities';

const folder = 'mainScene/prefabs/ActivityPrefab/';
/**
 * The position in this list is what show() takes and what names the panel, so order counts. The
 * first and third tabs have the same type and therefore lead to the same activity.
 */
const tabs = [
  { toggle: '_toggle1', panel: 'accumulatedPoints/accumulatedPointsPrefab', type: ActivityType.reinforcement },
  { toggle: '_toggle2', panel: 'limitTimeGift/limitTimeGift', type: ActivityType.limitTimeGift },
  { toggle: '_toggle3', panel: 'reinforcement/reinforcementRanksPrefab', type: ActivityType.reinforcement },
] as const;
/**
 * The id is optional for a panel: the one with the ranks declares no such method, and the optional
 * call then passes it by.
 */
type AnyPanel = Thor & { setActivityId?(activityId: number): void };

/** A month of supplies for new captains: points for what their robots learn, packs, and a place among all. */
export class reinforcementPrefab extends Thor {
  /**
   * Set in start(), so show() can't be used before that.
   */
  private panels!: Panels;

  override start(): void {
    this.panels = new Panels(this.$ui._panels);
    this.$ui._toggle1.$Reminder.refreshReminder(ReminderProfessionType.AccumulatedPointReward);
    for (const [index, { toggle }] of tabs.entries()) this.$ui[toggle].on(toggled, () => this.show(index));
    this.$ui._toggle1.$Toggle.isChecked = true;
    // The first panel is opened directly, not left to the toggle's event.
    this.show(0);
    // Repeats each second, so the screen can close while the player is looking at it.
    this.schedule(this.leaveWhenOver, 1);
  }

  /**
   * The activity is looked up anew at each switch, so the id comes from the current list. Index 1,
   * for example, gives the key "tab1", the path ending in limitTimeGift/limitTimeGift, and the
   * activity of that type.
   */
  private show(index: number): void {
    const { panel, type } = tabs[index];
    const activity = ActivityHelper.getActivityListByTag(ActivityTag.reinforcement).find((one) => one.type === type);
    // If no activity of the type is found, the panel gets 0 as its id.
    this.panels.show(`tab${index}`, folder + panel, (node) =>
      node.getComponent<AnyPanel>('Thor')?.setActivityId?.(activity?.activityId ?? 0),
    );
  }

  _onBtnHelpTouchEnd(): void {
    Help.i18nShow('summon_help_title', 'supplies_help');
  }

  /**
   * One remaining activity with this tag is enough to stay, even if the tab being shown belongs to
   * another that has ended. The tooltip tells the player why the screen goes away.
   */
  private leaveWhenOver(): void {
    if (ActivityHelper.getActivityListByTag(ActivityTag.reinforcement).length) return;
    TooltipText.i18nShow('7_activity57');
    this.close();
  }
}

export default fullScreen(
  reinforcementPrefab,
  {
    title: '7_activity48',
    currencies: [Currency.gold, Currency.diamond],
    background: picture('yard', '$bundleRes/public/bg/img_supplies_bg', { width: 1700, height: 960 }),
  },
  [
    box('_panels', { left: 176, right: 0, top: 64, bottom: 0, safe: true }),
    iconButton('_btnHelp', 'ui/icon/help', { right: 340, top: 10, ink: color.cyan, safe: true }),
    column('tabs', { left: 16, top: 84, width: 160, height: 186, gap: 10, safe: true, with: has(ToggleGroup) }, [
      tab('_toggle1', { key: '7_activity49', width: 160 }),
      tab('_toggle2', { key: '7_activity50', width: 160 }),
      tab('_toggle3', { key: '4_guild120', width: 160 }),
    ]),
  ],
);
