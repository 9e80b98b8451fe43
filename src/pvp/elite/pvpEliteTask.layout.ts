/*
 * Builds the popup that lists the tasks of the stands, one claimRow for each.
 */
import { list, popup } from '../../foundation/layout/controls';
import { screen } from '../../foundation/layout/pieces';
import claimRow from '../../home/items/claimRow.layout';
import { pvpEliteTask } from './pvpEliteTask';

export default screen(pvpEliteTask, [
  popup('5_pvpEliteTask3', { width: 948, height: 400 }, [
    list('_tasks', { left: 0, right: 0, top: 0, bottom: 0, cell: claimRow }),
  ]),
]);
