/*
 * Lays out the task popup of a pass: a 900 by 520 window whose one list, _tasks, fills it and is
 * filled by warOrderTaskListPrefab.
 */
import { list, popup } from '../../foundation/layout/controls';
import { screen, whole } from '../../foundation/layout/pieces';
import claimRow from '../../home/items/claimRow.layout';
import { warOrderTaskListPrefab } from './warOrderTaskListPrefab';

export default screen(warOrderTaskListPrefab, [
  popup('4_WARORDER14', { width: 900, height: 520 }, [list('_tasks', { ...whole, cell: claimRow, stretch: true })]),
]);
