/*
 * Shows how far the task has come that a facility needs for its next level, and runs the upgrade
 * from the button. A task progress event leads to a redraw, where the goal is looked up anew from
 * the facility's present level. A touch on the button goes through checks, then claims the reward,
 * raises the facility and shows the results, each step started from the callback of the one
 * before.
 */
import { netTaskHelper } from '../../activity/tasks/netTaskHelper';
import { Reminder } from '../../data/reminders/Reminder';
import { ReminderProfessionType as Kind } from '../../data/reminders/ReminderProfessionType';
import { inThousands } from '../../engine/text/inThousands';
import { AppMain } from '../../foundation/AppMain';
import { TooltipText } from '../../foundation/dialogs/TooltipText';
import { EventKeyEnum } from '../../foundation/EventKeyEnum';
import { Event } from '../../foundation/EventManager';
import { amberButton, lightAmber, progressBar, redDot } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import { framed, has, text, whole, widget } from '../../foundation/layout/pieces';
import { DataThor } from '../../foundation/ui/DataThor';
import { getItems } from '../../home/items/rewards/getItems';
import { workshopHelper } from '../workshop/workshopHelper';
import { levelOf } from './crewOf';
import { openRise } from './openRise';

/** The goal that leads a facility to its next level, and what that level brings. */
export class workshopFacilitiesTask extends DataThor<number> {
  override start(): void {
    Event.on(EventKeyEnum.notify_updateTaskProgress, this.updateUI, this);
    super.start();
  }

  /**
   * Worked out on each access, since the level may have risen since the last redraw; undefined
   * stands for no further goal.
   */
  private get goal(): number | undefined {
    return workshopHelper.rules.goal(this.content, levelOf(this.content));
  }

  protected override show(facility: number): void {
    const { goal } = this;
    const { _text, _progress, _bar, _next, _nextName, _top, _btnUp } = this.$ui;
    for (const node of [_text, _progress, _bar, _next, _nextName, _btnUp]) node.active = goal !== undefined;
    _top.active = goal === undefined;
    if (goal === undefined) return;
    const { Config, taskData } = AppMain.Invoke;
    // With no record of the task yet, progress counts as 0 and the total as 1, so the bar still
    // has a number to divide by if the table gives none.
    const { progress = 0, totalProgress = 1 } = taskData.getTaskByTaskId(goal) ?? {};
    const needed = Config.getRowAttr('task', 'id', goal, 'num') ?? totalProgress;
    _text.$i18nLabel.init(Config.getRowAttr('task', 'id', goal, 'quest_desc') ?? '', [needed]);
    // Capped for display, as progress can run past the goal: 12 of 10 shows as 10/10, and the bar
    // below stops at 1.
    _progress.$Label.string = `${inThousands(Math.min(progress, needed))}/${inThousands(needed)}`;
    _bar.$ProgressBar.progress = Math.min(1, progress / needed);
    const { rules } = workshopHelper;
    const speedOf = (level: number) => rules.facilityLevel(level)?.speed ?? 0;
    const level = levelOf(facility);
    // The gain is the difference between two level rows, not the next level's full speed: 10 now
    // and 15 next reads +5%.
    _next.$Label.string = `+${speedOf(level + 1) - speedOf(level)}%`;
    lightAmber(_btnUp, taskData.isReachByTaskId(goal));
    _btnUp.$Reminder.refreshReminder(Kind.WorkshopFacilitiesUpgrade, String(facility));
  }

  /** The goal's reward is claimed first: who lost the connection in between goes on from there. */
  _onBtnUpTouchEnd(): void {
    const { goal } = this;
    const { Config, taskData } = AppMain.Invoke;
    if (!goal) return TooltipText.i18nShow('sys_quest_max');
    if (!taskData.isReachByTaskId(goal)) return TooltipText.i18nShow('workshop_goalOpen');
    const facility = this.content;
    // Has to be read before any request goes out, because the upgrade changes the speeds and
    // openRise gets this list as the old state.
    const before = workshopHelper.getResourcesSpeedList();
    const tell = () => openRise('workshopHeroAddTask', before);
    // With the reward already claimed, a second claim is skipped and the rise is shown straight
    // after the upgrade, without the reward window.
    if (taskData.isReceiveByTaskId(goal)) return workshopHelper.upFacility(facility, tell);
    const getItemList = Config.getRowAttr('task', 'id', goal, 'reward') ?? [];
    netTaskHelper.receive({ taskIds: [goal] }, () =>
      workshopHelper.upFacility(facility, () => getItems.show({ getItemList, cbClick: tell })),
    );
  }
}

const inside = { left: 18, right: 18 };

export default widget(workshopFacilitiesTask, 354, 240, [
  framed('ground', 'ui/well', whole),
  text('_text', { size: 20, weight: 600, ...inside, top: 16, height: 54, flow: 'fit', valign: 'top' }),
  text('_progress', { size: 18, weight: 600, color: color.cyan, ...inside, top: 76, align: 'right' }),
  progressBar('_bar', { ...inside, top: 104, height: 8 }),
  text('_nextName', { key: '3_workshopFacilities10', size: 18, color: color.dim, left: 18, top: 126, width: 160 }),
  text('_next', { size: 21, weight: 600, color: '#7df08a', right: 18, top: 124, width: 120, align: 'right' }),
  text('_top', { key: '3_workshopFacilities9', size: 24, weight: 600, color: color.amber }),
  amberButton('_btnUp', '3_workshopFacilities8', { ...inside, bottom: 16, height: 54, size: 24, with: has(Reminder) }, [
    redDot({ right: -4, top: -6 }),
  ]),
]);

/**
 * Merged into the interface by the type checker; it adds nothing at run time.
 */
declare module '../../engine/node/Component' {
  interface ComponentNames {
    workshopFacilitiesTask: workshopFacilitiesTask;
  }
}
