/*
 * Keeps the client's copy of the tasks and answers whether one is reached, claimed or ready to be
 * claimed. A full list comes in through setTaskList(), later changes through mergeTaskList(). Both
 * store the tasks first and then tell of them, by an event with the ids and by the red dots, so
 * that whoever reacts reads the new values.
 */
import { once } from 'es-toolkit';
import { ReminderProfessionType } from '../data/ReminderProfessionType';
import { ReminderProxy } from '../data/ReminderProxy';
import { EventKeyEnum } from '../foundation/EventKeyEnum';
import { Event } from '../foundation/EventManager';

export interface TaskProgress {
  id: number;
  /** What is counted: column "type" of the table "task". */
  type: number;
  /** May exceed the target. */
  progress: number;
  totalProgress: number;
  isReceive: boolean;
}

/** Red dots that tell of rewards waiting to be claimed. */
const dots = [
  ReminderProfessionType.MAINLINECHAPTEREVENTS,
  ReminderProfessionType.MAINLINECHAPTERREWARD,
  ReminderProfessionType.ReserchTask,
  ReminderProfessionType.ReserchLock,
];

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
    // A changed task replaces the known one as a whole, so it has to be complete. Known tasks keep
    // their place and new ones go to the end: 1, 2, 3 with changes to 2 and 7 become 1, 2, 3, 7.
    const known = new Map(this.tasks.map((task) => [task.id, task]));
    for (const task of changed) known.set(task.id, task);
    this.tasks = [...known.values()];
    this.tellChange(changed);
  }

  getTaskList(): TaskProgress[] {
    return this.tasks;
  }

  /**
   * Number() lets an id that arrives as text at run time match as well, which the strict
   * comparison alone would refuse.
   */
  getTaskByTaskId(taskId: number): TaskProgress | undefined {
    return this.tasks.find(({ id }) => id === Number(taskId));
  }

  isReachByTaskId(taskId: number): boolean {
    const task = this.getTaskByTaskId(taskId);
    return task !== undefined && task.progress >= task.totalProgress;
  }

  isReceiveByTaskId(taskId: number): boolean {
    return this.getTaskByTaskId(taskId)?.isReceive ?? false;
  }

  /**
   * A task that isn't known counts as neither reached nor claimed, so it can't be claimed.
   */
  isEnableReceiveByTaskId(taskId: number): boolean {
    return this.isReachByTaskId(taskId) && !this.isReceiveByTaskId(taskId);
  }

  private tellChange(changed: TaskProgress[]): void {
    Event.emit(
      EventKeyEnum.notify_updateTaskProgress,
      changed.map(({ id }) => id),
    );
    for (const kind of dots) ReminderProxy.changeValue(kind);
  }
}
