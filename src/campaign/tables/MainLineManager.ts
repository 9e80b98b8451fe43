import { compact, once } from 'es-toolkit';
import { TaskFamily } from '../../activity/tasks/TaskFamily';
import type { TaskProgress } from '../../activity/tasks/taskData';
import { AppMain } from '../../foundation/AppMain';
import { rowsOf, type TableRow } from '../../foundation/config/Tables';
import { ThreadTable } from './ThreadTable';

type CampaignTask = TaskProgress & { taskId: number };

/** What the campaign's map screens ask of its tables. */
export class MainLineManager extends ThreadTable {
  static readonly getInstance = once(() => new MainLineManager(() => AppMain.Invoke.mainLineData));

  // ---- its tasks

  /** The rewards along the campaign that the player hasn't claimed. */
  getMainLineTaskType13(): CampaignTask[] {
    return unclaimed(this.getMainLineAllTaskType13());
  }

  /** The goals that the player hasn't claimed: of the chapter at that place in the list, or of all. */
  getMainLineTaskType14(position?: number): CampaignTask[] {
    return unclaimed(
      position === undefined ? tasksOf(TaskFamily.chapterGoal) : this.getMainLineChapterTaskType14(position + 1),
    );
  }

  getMainLineAllTaskType13(): TableRow<'task'>[] {
    return tasksOf(TaskFamily.campaign);
  }

  /** The chapters that have goals, in their order. */
  getMainLineAllChapterTaskType14(): { chapter: number }[] {
    return AppMain.Invoke.mainLineData.getSmallChapterConfig().map(({ cfg }) => ({ chapter: cfg.chapter }));
  }

  getMainLineChapterTaskType14(chapter: number): TableRow<'task'>[] {
    return tasksOf(TaskFamily.chapterGoal).filter((row) => `${row.params.at(-1)?.[0]}`.startsWith(`${chapter}-`));
  }
}

const tasksOf = (family: number) => rowsOf(AppMain.Invoke.Config, 'task', 'sys_type', family);

const unclaimed = (rows: TableRow<'task'>[]): CampaignTask[] =>
  compact(rows.map(({ id }) => AppMain.Invoke.taskData.getTaskByTaskId(id)))
    .filter(({ isReceive }) => !isReceive)
    .map((task) => ({ ...task, taskId: task.id }));
