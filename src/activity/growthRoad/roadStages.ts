import { AppMain } from '../../foundation/AppMain';
import { rowsOf } from '../../foundation/config/Tables';

/** The stages of the growth road in their order: each is a task whose parts are its steps. */
export const roadStages = (): number[] => rowsOf(AppMain.Invoke.Config, 'torvik_road').map((row) => row.id);

export const stepsOf = (stage: number): number[] =>
  AppMain.Invoke.Config.getRowAttr('task', 'id', stage, 'quest_unlock_num') ?? [];

/** How much of a stage is done, up to 1. */
export function shareDone(stage: number): number {
  const steps = stepsOf(stage);
  return steps.filter((id) => AppMain.Invoke.taskData.isDone(id)).length / steps.length;
}

/** Where the player stands: the first stage whose reward isn't claimed; behind the last one when all are. */
export function stageReached(): number {
  const stages = roadStages();
  const index = stages.findIndex((id) => !AppMain.Invoke.taskData.isReceiveByTaskId(id));
  return index < 0 ? stages.length : index;
}

/** What could be claimed now: steps of the stage, and its own reward if these were the last ones. */
export function readyOf(stage: number): number[] {
  const { taskData } = AppMain.Invoke;
  const steps = stepsOf(stage);
  const ready = steps.filter((id) => taskData.isEnableReceiveByTaskId(id));
  const isWhole = steps.every((id) => taskData.isReceiveByTaskId(id) || ready.includes(id));
  return steps.length && isWhole && !taskData.isReceiveByTaskId(stage) ? [...ready, stage] : ready;
}
