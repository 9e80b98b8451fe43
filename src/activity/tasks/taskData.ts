import { once } from 'es-toolkit';
import { ReminderProfessionType } from '../../data/reminders/ReminderProfessionType';
import { ReminderProxy } from '../../data/reminders/ReminderProxy';
import { AppMain } from '../../foundation/AppMain';
import { rowsOf } from '../../foundation/config/Tables';
import { EventKeyEnum } from '../../foundation/EventKeyEnum';
import { Event } from '../../foundation/EventManager';
import { readyOf, roadStages, stageReached } from '../growthRoad/roadStages';
import { TaskFamily } from './TaskFamily';
import { TaskType } from './TaskType';

export interface TaskProgress {
  id: number;
  /** What is counted: column "type" of the table "task". */
  type: number;
  /** May exceed the target. */
  progress: number;
  totalProgress: number;
  isReceive: boolean;
  /** Claims so far of one that can be claimed several times; its progress goes on across them. */
  receiveCount?: number;
}

/** The tasks as the server counts them. */
export class taskData {
  static readonly getInstance = once(() => new taskData());

  private tasks: TaskProgress[] = [];

  setTaskList(tasks: TaskProgress[]): void {
    this.tasks = tasks;
    this.tellChange(tasks);
  }

  /** Takes in the tasks that have changed. */
  mergeTaskList(changed: TaskProgress[]): void {
    const known = new Map(this.tasks.map((task) => [task.id, task]));
    for (const task of changed) known.set(task.id, task);
    this.tasks = [...known.values()];
    this.tellChange(changed);
  }

  getTaskList(): TaskProgress[] {
    return this.tasks;
  }

  getTaskByTaskId(taskId: number): TaskProgress | undefined {
    return this.tasks.find(({ id }) => id === Number(taskId));
  }

  /** Once more than it was claimed. */
  isReachByTaskId(taskId: number): boolean {
    const task = this.getTaskByTaskId(taskId);
    return task !== undefined && task.progress >= task.totalProgress * ((task.receiveCount ?? 0) + 1);
  }

  isReceiveByTaskId(taskId: number): boolean {
    return this.getTaskByTaskId(taskId)?.isReceive ?? false;
  }

  /** What was claimed stays done, though units may be gone again. */
  isDone(taskId: number): boolean {
    return this.isReceiveByTaskId(taskId) || this.isReachByTaskId(taskId);
  }

  isEnableReceiveByTaskId(taskId: number): boolean {
    return this.isReachByTaskId(taskId) && !this.isReceiveByTaskId(taskId) && this.isUnlockByQuestUnlockNum(taskId);
  }

  /** Whether what comes before it is done; the parts of a greater task don't lock it. */
  isUnlockByQuestUnlockNum(taskId: number): boolean {
    const { Config } = AppMain.Invoke;
    if (this.getTaskByTaskId(taskId)?.type === TaskType.parts) return true;
    const needed = Config.getRowAttr('task', 'id', taskId, 'quest_unlock_num') ?? [];
    return needed.every((id) => this.isDone(id));
  }

  /** Claims so far. */
  getReceiveCount(taskId: number): number {
    const task = this.getTaskByTaskId(taskId);
    return task?.receiveCount ?? Number(task?.isReceive ?? false);
  }

  registerReminder(): void {
    const waits = (ids: number[]) => ids.some((id) => this.isEnableReceiveByTaskId(id));
    const ofFamily = (family: number) => () =>
      waits(rowsOf(AppMain.Invoke.Config, 'task', 'sys_type', family).map((row) => row.id));
    ReminderProxy.registerCommand(ReminderProfessionType.TaskDay, ofFamily(TaskFamily.daily));
    ReminderProxy.registerCommand(ReminderProfessionType.TaskWeek, ofFamily(TaskFamily.weekly));
    ReminderProxy.registerCommand(ReminderProfessionType.TaskAchievement, ofFamily(TaskFamily.achievement));
    ReminderProxy.registerCommand(ReminderProfessionType.TaskById, (id) => waits([Number(id)]));
    ReminderProxy.registerCommand(ReminderProfessionType.TaskTorvikRoad, () => {
      const stage = roadStages()[stageReached()];
      return stage && readyOf(stage).length;
    });
  }

  private tellChange(changed: TaskProgress[]): void {
    Event.emit(
      EventKeyEnum.notify_updateTaskProgress,
      changed.map(({ id }) => id),
    );
    ReminderProxy.changeAllSoon();
  }
}
