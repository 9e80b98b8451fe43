import { once } from 'es-toolkit';

export interface TaskProgress {
  id: number;
  /** What is counted: column "type" of the table "task". */
  type: number;
  /** May exceed the target. */
  progress: number;
  totalProgress: number;
  isReceive: boolean;
}

/** The tasks as the server counts them. */
export class taskData {
  static readonly getInstance = once(() => new taskData());

  private tasks: TaskProgress[] = [];

  setTaskList(tasks: TaskProgress[]): void {
    this.tasks = tasks;
  }

  getTaskList(): TaskProgress[] {
    return this.tasks;
  }

  getTaskByTaskId(taskId: number): TaskProgress | undefined {
    return this.tasks.find(({ id }) => id === Number(taskId));
  }
}
