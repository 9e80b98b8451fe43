import { Reminder } from '../../data/reminders/Reminder';
import { ReminderProfessionType } from '../../data/reminders/ReminderProfessionType';
import { inThousands } from '../../engine/text/inThousands';
import { Button } from '../../engine/ui/Button';
import { AppMain } from '../../foundation/AppMain';
import { EventKeyEnum } from '../../foundation/EventKeyEnum';
import { Event } from '../../foundation/EventManager';
import { progressBar, redDot } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import { dressFrame, framed, has, text, whole, widget } from '../../foundation/layout/pieces';
import { Thor } from '../../foundation/ui/Thor';
import { inOrder, taskGoal } from '../tasks/taskLists';
import { roadStages, stageReached, stepsOf } from './roadStages';

/** On the home screen: the next sensible step of the growth road, lit as what leads on. It goes for good with the last one. */
export class taskTorvikRoad extends Thor {
  override start(): void {
    Event.on(EventKeyEnum.login_succ, this.updateUI, this);
    Event.on(EventKeyEnum.notify_updateTaskProgress, this.updateUI, this);
    this.node.$Reminder.refreshReminder(ReminderProfessionType.TaskTorvikRoad);
    this.updateUI();
  }

  updateUI(): void {
    const { Net, taskData } = AppMain.Invoke;
    if (!Net.isLogin() || !taskData.getTaskList().length) return;
    const stage = roadStages()[stageReached()];
    if (!stage) return this.node.destroy();
    const [step] = inOrder(stepsOf(stage));
    const { title, note = [''], progress: [done, all] = [0, 1] } = taskGoal(step, () => {});
    const { _labTitle, _labNote, _labProgress, _labDone, _bar } = this.$ui;
    const isDone = done >= all;
    dressFrame(this.$ui._face, isDone ? 'ui/panelAmber' : 'ui/panelOn');
    _labTitle.$i18nLabel.init(title[0]);
    _labNote.$i18nLabel.init(note[0], [...(note[1] ?? [])]);
    _labDone.active = isDone;
    _labProgress.active = _bar.active = !isDone;
    _labProgress.$i18nLabel.showPlain(`${inThousands(done)}/${inThousands(all)}`);
    _bar.$ProgressBar.progress = Math.min(1, done / all);
  }
}

export default widget(
  taskTorvikRoad,
  188,
  82,
  [
    framed('_face', 'ui/panelOn', whole, [
      text('_labTitle', { key: '3_torvikRoadName', left: 12, right: 12, top: 8, size: 17, bold: true }),
      text('_labNote', { left: 12, right: 12, top: 31, size: 16, color: color.dim }),
      progressBar('_bar', { left: 12, right: 74, bottom: 14, height: 5 }),
      text('_labProgress', { right: 12, bottom: 7, width: 56, size: 16, weight: 600, color: color.cyan }),
      text('_labDone', {
        key: '5_taskTorvik2',
        left: 12,
        right: 12,
        bottom: 7,
        size: 16,
        weight: 600,
        color: color.amber,
      }),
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
