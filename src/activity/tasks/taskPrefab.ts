/*
 * Runs the full screen of the tasks, where three tabs take turns in showing their panel in
 * _nodeTask. Every change of tab goes through open(), be it from start(), from setInitOpenTask()
 * or from a touch, and open() looks up what it needs in the table of tabs. When progress changes,
 * updateUI() counts the claims anew and lets the chief speak; a taskDayWeek panel listens to the
 * same event for itself.
 */
import { Currency } from '../../data/bag/itemKinds';
import { ReminderProfessionType as Kind } from '../../data/reminders/ReminderProfessionType';
import { Feature } from '../../data/unlocks/Feature';
import { UnlockManager } from '../../data/unlocks/UnlockManager';
import { ToggleGroup } from '../../engine/ui/Toggle';
import { AppMain } from '../../foundation/AppMain';
import { EventKeyEnum } from '../../foundation/EventKeyEnum';
import { Event } from '../../foundation/EventManager';
import { tab } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import { box, clipped, column, has, type Piece, picture, row, text, whole } from '../../foundation/layout/pieces';
import { Panels } from '../../foundation/ui/Panels';
import { Thor } from '../../foundation/ui/Thor';
import { talker } from '../../foundation/widgets/Talker';
import { fullScreen } from '../../home/fullScreen';
import { TaskFamily } from './TaskFamily';
import { allAchievements, boxesOf, tasksOf } from './taskLists';

const folder = 'mainScene/prefabs/taskPrefab/';

/**
 * Day and week share one panel and differ in the family it is given. The keys are what
 * setInitOpenTask() takes, and Panels gets them too, so the two stay apart there although their
 * path is the same.
 */
const tabs = {
  dayTask: { toggle: '_toggle1', dot: Kind.TaskDay, panel: 'taskDayWeek', family: TaskFamily.daily },
  weekTask: { toggle: '_toggle2', dot: Kind.TaskWeek, panel: 'taskDayWeek', family: TaskFamily.weekly },
  achievement: { toggle: '_toggle3', dot: Kind.TaskAchievement, panel: 'taskAchievement', family: 0 },
} as const;
type Tab = keyof typeof tabs;
/**
 * A panel may do without setData(); open() then leaves out the call.
 */
type TaskList = Thor & { setData?(family: number): void };

/** The day's work, the week's, and what was achieved so far. The chief tells how it goes. */
export class taskPrefab extends Thor {
  /**
   * The tab that is open or, before the start, the one that start() will open.
   */
  private tab: Tab = 'dayTask';
  /**
   * Made in start(), so nothing may call open() earlier.
   */
  private panels!: Panels;

  /** Chooses the tab to begin with, or opens it at once. */
  setInitOpenTask(tab: Tab): void {
    // Before the start there are no panels yet, so the choice is only kept and start() acts on it.
    this.tab = tab;
    if (this.started) this.open(tab);
  }

  /**
   * The panels have to be made before open() uses them. The tab is read last, so a choice made
   * before the start wins over the daily one.
   */
  override start(): void {
    this.panels = new Panels(this.$ui._nodeTask);
    for (const { toggle, dot } of Object.values(tabs)) this.$ui[toggle].$Reminder.refreshReminder(dot);
    Event.on(EventKeyEnum.notify_updateTaskProgress, this.updateUI, this);
    this.updateUI();
    this.open(this.tab);
  }

  /**
   * The counts are of claimed tasks, not of finished ones: 3 claimed of 8 shows as "3/8". The
   * boxes are in neither number, because tasksOf() leaves them out.
   */
  updateUI(): void {
    const { taskData } = AppMain.Invoke;
    const claimed = (ids: number[]) => ids.filter((id) => taskData.isReceiveByTaskId(id)).length;
    const show = (label: string, ids: number[]) => {
      this.$ui[label].$Label.string = `${claimed(ids)}/${ids.length}`;
    };
    show('_lab1', tasksOf(TaskFamily.daily));
    show('_lab2', tasksOf(TaskFamily.weekly));
    // Counts every step of every group. Rounding down keeps 100% for the moment when all are
    // claimed: 199 of 200 gives 99%.
    const all = allAchievements();
    this.$ui._lab3.$Label.string = `${Math.floor((claimed(all) * 100) / all.length)}%`;
    this.talk();
  }

  /** The chief's mood follows the day. */
  private talk(): void {
    const boxes = boxesOf(TaskFamily.daily);
    const reached = boxes.filter((id) => AppMain.Invoke.taskData.isReachByTaskId(id)).length;
    // All boxes reached gives 2, at least half gives 1, fewer gives 0. Of 5 boxes, 2 make 4
    // against 5 and give 0, while 3 make 6 and give 1.
    const part = reached === boxes.length ? 2 : reached * 2 >= boxes.length ? 1 : 0;
    // Whoever is done hears what to come back for.
    const isTold = part === 2 && UnlockManager.getInstance().isUnlockByCfgId(Feature.annihilation);
    // isoWeekday() runs from 1 on Monday to 7 on Sunday, so this gives the day after: 1 becomes 2,
    // 6 becomes 7, and 7 wraps round to 1.
    const tomorrow = (AppMain.Invoke.userData.getServerRefreshMoment().isoWeekday() % 7) + 1;
    this.$ui._txtChief.$i18nLabel.init(isTold ? `task_tomorrow_${tomorrow}` : `task_chief_${part}`);
    this.$ui._chief.$Talker.feel(part ? 'glad' : 'calm');
  }

  /**
   * Setting the toggle matters when no finger did it, as at the start or after setInitOpenTask();
   * otherwise the panel and the marked tab could differ.
   */
  private open(tab: Tab): void {
    this.tab = tab;
    const { toggle, panel, family } = tabs[tab];
    this.$ui[toggle].$Toggle.isChecked = true;
    // Each tap begins a new list, in its new order.
    this.$ui._nodeTask.destroyAllChildren();
    // The family can be handed over only when the node of the panel is there, hence the callback.
    // It asks for the component as a Thor, so one line serves the different panels.
    this.panels.show(tab, folder + panel, (node) => node.getComponent<TaskList>('Thor')?.setData?.(family));
  }

  _onToggle1TouchEnd(): void {
    this.open('dayTask');
  }

  _onToggle2TouchEnd(): void {
    this.open('weekTask');
  }

  _onToggle3TouchEnd(): void {
    this.open('achievement');
  }
}

/**
 * Caption and number are pushed to the end of the row, so the right edge stays at 134 + 168 = 302
 * and a longer number moves the caption to the left. The row takes the name of its text with
 * "done" before it, such as done_lab1, which keeps the two names distinct.
 */
const count = (name: string, caption: string, top: number): Piece =>
  row(`done${name}`, { left: 134, top, width: 168, height: 24, gap: 6, justify: 'end' }, [
    text('caption', { key: caption, size: 16, color: color.dim }),
    text(name, { size: 18, bold: true }),
  ]);

/**
 * The counts are no children of the tabs, so their tops of 36, 98 and 160 have to move along
 * whenever the column, its gap or the number of tabs changes.
 */
export default fullScreen(
  taskPrefab,
  {
    title: 'ui_tasks',
    home: true,
    currencies: [Currency.gold, Currency.diamond],
    background: picture('office', '$bundleRes/public/bg/img_tasks_bg', { width: 1700, height: 960 }),
  },
  [
    box('chief', { left: 0, top: 64, bottom: 0, width: 330, safe: true }, [
      clipped('person', whole, [
        picture('notes', 'ui/event/pinboard', { left: 0, bottom: 280, width: 330, height: 160 }),
        talker('_chief', 'chief', { left: -103, bottom: -470, width: 490, height: 840 }),
        picture('foot', 'ui/event/footShade', { left: 0, right: 0, bottom: 0, height: 170 }),
      ]),
      text('_txtChief', {
        left: 22,
        bottom: 24,
        width: 286,
        height: 76,
        size: 19,
        weight: 600,
        flow: 'wrap',
        valign: 'bottom',
        outline: 2,
      }),
      column('tabs', { left: 16, top: 20, width: 300, height: 178, gap: 8, with: has(ToggleGroup) }, [
        tab('_toggle1', { key: '3_taskPrefab1', width: 300 }),
        tab('_toggle2', { key: '3_taskPrefab2', width: 300 }),
        tab('_toggle3', { key: '3_taskPrefab3', width: 300 }),
      ]),
      count('_lab1', '3_taskPrefab4', 36),
      count('_lab2', '3_taskPrefab4', 98),
      count('_lab3', '3_taskPrefab5', 160),
    ]),
    box('_nodeTask', { left: 338, right: 0, top: 84, bottom: 0, safe: true }),
  ],
);

/**
 * Tells the type checker which class belongs to the name taskPrefab; it adds nothing at run time.
 */
declare module '../../engine/node/Component' {
  interface ComponentNames {
    taskPrefab: taskPrefab;
  }
}
