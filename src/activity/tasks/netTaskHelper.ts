import { once, uniq } from 'es-toolkit';
import { AppMain } from '../../foundation/AppMain';
import { askServer, type Heard } from '../../net/askServer';
import { lookUp } from '../../net/lookUp';
import type { Message } from '../../net/protocol';
import { requestOnce } from '../../net/requestOnce';
import { TaskFamily } from './TaskFamily';
import type { TaskProgress } from './taskData';
import { tasksOf } from './taskLists';
import { taskPopup } from './taskPopup';

/** Requests of the tasks. */
export class netTaskHelper {
  private static readonly hearChanges = once(() =>
    AppMain.Invoke.Net.on('on_task_change', ({ taskList }) => netTaskHelper.onChange(taskList)),
  );

  private static onChange(changed: TaskProgress[]): void {
    const { Config, taskData } = AppMain.Invoke;
    const isReady = (id: number) => taskData.isEnableReceiveByTaskId(id);
    const told = [TaskFamily.daily, TaskFamily.weekly, TaskFamily.achievement, TaskFamily.growthRoad].flatMap(tasksOf);
    const open = changed.map(({ id }) => id).filter((id) => told.includes(id) && !isReady(id));
    taskData.mergeTaskList(changed);
    taskPopup(uniq(open.filter(isReady).map((id) => Config.getRowAttr('task', 'id', id, 'quest_name') ?? '')));
  }

  /** After each login; from then on the server tells what changes. */
  static getList(): void {
    const { taskData } = AppMain.Invoke;
    netTaskHelper.hearChanges();
    lookUp('game.taskHandler.getList', {}, ({ taskList }) => taskData.setTaskList(taskList));
  }

  /** Claims the rewards of tasks that were reached: of all of them, or of none. */
  static receive(message: Message<'game.taskHandler.receive'>, callback?: Heard<'game.taskHandler.receive'>): void {
    requestOnce('game.taskHandler.receive', message, (_, reply) => callback?.(reply));
  }

  /** Tells the server the player's total combat power, which some tasks count. Nobody has to wait for it. */
  static updateUserCombat(
    heroAliasArr: string[],
    combat: number,
    callback?: Heard<'game.attrHandler.updateUserCombat'>,
  ): void {
    askServer('game.attrHandler.updateUserCombat', { heroAliasArr, combat }, callback, undefined, true);
  }
}
