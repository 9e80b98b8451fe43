import { netTaskHelper } from '../../../activity/netTaskHelper';
import type { TableRow } from '../../../foundation/config/Tables';
import { getItems } from '../../../home/items/getItems';

/** Claims the rewards of tasks that were reached, and shows them together. */
export function claimTasks(tasks: TableRow<'task'>[]): void {
  const taskIds = tasks.map((row) => row.getValFromColName('id'));
  const getItemList = tasks.flatMap((row) => row.getValFromColName('reward'));
  netTaskHelper.receive({ taskIds }, () => getItems.show({ getItemList }));
}
