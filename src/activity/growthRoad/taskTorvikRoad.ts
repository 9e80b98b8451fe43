/*
 * Keeps a small box up to date with the first step of the stage that the player has reached. It
 * redraws on login, on task progress and when the road's screen announces a change. When no stage
 * is left to claim it destroys its own node, so it must not judge that before the tasks have
 * arrived.
 */
import { Reminder } from '../../data/reminders/Reminder';
import { ReminderProfessionType } from '../../data/reminders/ReminderProfessionType';
import { inThousands } from '../../engine/text/inThousands';
import { Button } from '../../engine/ui/Button';
import { AppMain } from '../../foundation/AppMain';
import { EventKeyEnum } from '../../foundation/EventKeyEnum';
import { Event } from '../../foundation/EventManager';
import { redDot } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import { dressFrame, framed, has, row, text, whole, widget } from '../../foundation/layout/pieces';
import { Thor } from '../../foundation/ui/Thor';
import { inOrder, taskGoal } from '../tasks/taskLists';
import { roadStages, stageReached, stepsOf } from './roadStages';

/** On the home screen: the next sensible step of the growth road, lit as what leads on. It goes for good with the last one. */
export class taskTorvikRoad extends Thor {
  /**
   * Listens before the first drawing: if the login or the tasks are still to come, updateUI
   * returns early and one of these events brings it back.
   */
  override start(): void {
    Event.on(EventKeyEnum.login_succ, this.updateUI, this);
    Event.on(EventKeyEnum.notify_updateTaskProgress, this.updateUI, this);
    Event.on(EventKeyEnum.torvikRoad_update, this.updateUI, this);
    this.node.$Reminder.refreshReminder(ReminderProfessionType.TaskTorvikRoad);
    this.updateUI();
  }

  updateUI(): void {
    const { Net, taskData } = AppMain.Invoke;
    // Destroying the node can't be undone, so nothing is decided until the player is logged in and
    // the task list has entries.
    if (!Net.isLogin() || !taskData.getTaskList().length) return;
    const stage = roadStages()[stageReached()];
    // stageReached gives the number of stages when all are claimed; that index lies behind the
    // list, so stage is undefined here.
    if (!stage) return this.node.destroy();
    const [step] = inOrder(stepsOf(stage));
    // A goal without progress counts as 0 of 1, so it isn't done, and one without a note shows an
    // empty line. The callback does nothing, as this box only displays the step.
    const { title, note = [''], progress: [done, all] = [0, 1] } = taskGoal(step, () => {});
    const { _labTitle, _labNote, _progress, _labProgress, _labDone } = this.$ui;
    const isDone = done >= all;
    dressFrame(this.$ui._face, isDone ? 'ui/panelAmber' : 'ui/panelOn');
    _labTitle.$i18nLabel.init(title[0]);
    _labNote.$i18nLabel.init(note[0], [...(note[1] ?? [])]);
    // The two lie at the same height in the layout, so exactly one of them may be active.
    _labDone.active = isDone;
    _progress.active = !isDone;
    _labProgress.$i18nLabel.showPlain(`${inThousands(done)}/${inThousands(all)}`);
  }
}

/**
 * Spread first in each text, so a later key wins: the title's size of 17 replaces the 16 from
 * here.
 */
const words = { left: 12, right: 12, size: 16 } as const;

export default widget(
  taskTorvikRoad,
  188,
  122,
  [
    framed('_face', 'ui/panelOn', whole, [
      text('heading', { key: '3_torvikRoadName', ...words, top: 3, weight: 600, color: color.cyan }),
      text('_labTitle', { ...words, top: 21, size: 17, bold: true }),
      text('_labNote', { ...words, top: 41, color: color.dim }),
      row('_progress', { left: 12, right: 12, top: 60, height: 20, gap: 6 }, [
        text('label', { key: '5_taskTorvik1', size: 16, color: color.dim }),
        text('_labProgress', { size: 16, weight: 600, color: color.cyan }),
      ]),
      text('_labDone', { key: '5_taskTorvik2', ...words, top: 60, weight: 600, color: color.amber }),
      text('hint', { key: '7_torvikRoad3', ...words, top: 78, height: 40, flow: 'fit', color: color.dim }),
    ]),
    redDot({ right: -3, top: -5 }),
  ],
  {
    with: (node) => {
      has(Button)(node);
      has(Reminder)(node);
    },
  },
);
