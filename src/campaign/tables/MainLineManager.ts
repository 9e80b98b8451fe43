import { compact, once } from 'es-toolkit';
import { TaskFamily } from '../../activity/TaskFamily';
import type { TaskProgress } from '../../activity/taskData';
import { AppMain } from '../../foundation/AppMain';
import { rowsOf, type TableRow } from '../../foundation/config/Tables';
import { ThreadTable } from './ThreadTable';

/** What the campaign's map screens ask of its tables. */
export class MainLineManager extends ThreadTable {
  static readonly getInstance = once(() => new MainLineManager());

  /** Such an event is there only while its trigger holds, and then hides the others. */
  chkChapterIsTiggerEvent(eventId: number): boolean {
    return Boolean(this.eventRow(eventId)?.getValFromColName('trigger_condition'));
  }

  chkChapterTiggerEvent(eventId: number): boolean {
    const row = this.eventRow(eventId);
    return Boolean(
      row && this.holds(row.getValFromColName('trigger_condition'), row.getValFromColName('trigger_value')),
    );
  }

  /** Whether the server's random event may take the place of this one. */
  chkRandomEventAllow(eventId: number): boolean {
    const kind = this.eventRow(eventId)?.getValFromColName('event_type') ?? 0;
    return this.settings('wave_replace_event').includes(kind);
  }

  /** Every thread has been played. */
  isStoryOver(): boolean {
    const { threadId = 0, recodeMap = {} } = AppMain.Invoke.mainLineData.getMainLineInfo();
    const won = [1, 2, 3].some((slot) => recodeMap[`${threadId}-${slot}`] === 1);
    return won && !this.GetChapterLev(threadId + 1);
  }

  // ---- its tasks

  /** The rewards along the campaign that the player hasn't claimed. */
  getMainLineTaskType13(): TaskProgress[] {
    return unclaimed(this.getMainLineAllTaskType13());
  }

  /** The goals that the player hasn't claimed: of the chapter at that place in the list, or of all. */
  getMainLineTaskType14(position?: number): TaskProgress[] {
    return unclaimed(
      position === undefined ? tasksOf(TaskFamily.chapterGoal) : this.getMainLineChapterTaskType14(position + 1),
    );
  }

  getMainLineAllTaskType13(): TableRow<'task'>[] {
    return tasksOf(TaskFamily.campaign);
  }

  getMainLineChapterTaskType14(chapter: number): TableRow<'task'>[] {
    return tasksOf(TaskFamily.chapterGoal).filter((row) =>
      `${row.getValFromColName('params').at(-1)?.[0]}`.startsWith(`${chapter}-`),
    );
  }
}

const tasksOf = (family: number) => rowsOf(AppMain.Invoke.Config, 'task', 'sys_type', family);

const unclaimed = (rows: TableRow<'task'>[]) =>
  compact(rows.map((row) => AppMain.Invoke.taskData.getTaskByTaskId(row.getValFromColName('id')))).filter(
    ({ isReceive }) => !isReceive,
  );
