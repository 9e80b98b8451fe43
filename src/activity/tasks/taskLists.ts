import { AppMain } from '../../foundation/AppMain';
import { rowsOf, settingsOf } from '../../foundation/config/Tables';
import type { Claim } from '../../home/items/rewards/claimRow';
import type { ItemEntry } from '../../net/protocol';
import { TaskFamily } from './TaskFamily';
import { TaskType } from './TaskType';

const { daily, weekly } = TaskFamily;

export const rewardOf = (taskId: number): ItemEntry[] =>
  AppMain.Invoke.Config.getRowAttr('task', 'id', taskId, 'reward') ?? [];

/** The boxes that the activity points of a day, or of a week, open. */
export const boxesOf = (family: number): number[] =>
  settingsOf(AppMain.Invoke.Config, 'taskDaily')[family === weekly ? 'weekly_quest_reward' : 'daily_quest_reward'];

/** The tasks of a day or a week, without their boxes. */
export function tasksOf(family: number): number[] {
  const boxes = family === daily || family === weekly ? boxesOf(family) : [];
  const all = rowsOf(AppMain.Invoke.Config, 'task', 'sys_type', family).map((row) => row.id);
  return all.filter((id) => !boxes.includes(id));
}

/** The next step of each group of achievements, or its last one, and how the group shows. */
export function achievements(): { taskId: number; sign: Claim['sign'] }[] {
  const { Config, taskData } = AppMain.Invoke;
  return rowsOf(Config, 'taskAchi').map(({ list, icon, name, color }) => ({
    taskId: list.find((id) => !taskData.isReceiveByTaskId(id)) ?? list.at(-1)!,
    sign: { picture: `ui/icon/${icon}`, words: [name], outline: color },
  }));
}

export const allAchievements = (): number[] => rowsOf(AppMain.Invoke.Config, 'taskAchi').flatMap((group) => group.list);

const order: Claim['state'][] = ['ready', 'open', 'locked', 'taken'];

export function stateOf(taskId: number): Claim['state'] {
  const { taskData } = AppMain.Invoke;
  if (taskData.isReceiveByTaskId(taskId)) return 'taken';
  if (!taskData.isUnlockByQuestUnlockNum(taskId)) return 'locked';
  return taskData.isReachByTaskId(taskId) ? 'ready' : 'open';
}

/** What can be claimed comes first, then what is to be done, and what is done last. */
export function inOrder(taskIds: number[]): number[] {
  const rank = (id: number) => order.indexOf(stateOf(id));
  return [...taskIds].sort((a, b) => rank(a) - rank(b) || a - b);
}

/** What a row counts: points that it brings beside its rewards. */
export const pointsSign = ({ id, num }: ItemEntry): Claim['sign'] => ({
  picture: AppMain.Invoke.Bag.smallPicture(id),
  words: ['task_points', [num]],
});

/** What the rows of the task screen say. */
export const taskWords = { claim: '3_taskPrefab11', go: '3_taskPrefab6', taken: '3_taskPrefab7' };

/** A task as a row of goals shows it. */
export function taskGoal(taskId: number, claim: Claim['claim']): Claim {
  const { Config, taskData, userData } = AppMain.Invoke;
  const of = <Column extends 'num' | 'quest_name' | 'quest_desc' | 'target_ui' | 'quest_unlock_num'>(column: Column) =>
    Config.getRowAttr('task', 'id', taskId, column);
  const repeats = Config.getRowAttr('task', 'id', taskId, 'repeat_limit') ?? 1;
  const { type, progress: counted = 0, totalProgress = of('num') ?? 0 } = taskData.getTaskByTaskId(taskId) ?? {};
  const progress = type === TaskType.totalCombat ? Math.max(counted, userData.getPlayerTotalCombat()) : counted;
  // One that repeats tells how much waits to be claimed; once all of it is done it stays full.
  const isRepeated = repeats > 1;
  const claimed = isRepeated ? taskData.getReceiveCount(taskId) * totalProgress : 0;
  const done = isRepeated && progress >= repeats * totalProgress ? totalProgress : progress - claimed;
  const state = stateOf(taskId);
  const before = (of('quest_unlock_num') ?? []).find((id) => !taskData.isDone(id)) ?? 0;
  return {
    title: [of('quest_name') ?? ''],
    note:
      state === 'locked'
        ? ['task_opensWith', [`<LAN>${Config.getRowAttr('task', 'id', before, 'quest_name')}</LAN>`]]
        : [of('quest_desc') ?? '', [totalProgress]],
    rewards: rewardOf(taskId),
    state,
    progress: state === 'locked' ? undefined : [done, totalProgress],
    countsOn: isRepeated,
    jump: Number(of('target_ui')) || undefined,
    claim,
  };
}
