/*
 * Lays out the achievements as a single list of claim rows, filling the panel but for 16 at the
 * right.
 */
import { list } from '../../foundation/layout/controls';
import { screen } from '../../foundation/layout/pieces';
import claimRow from '../../home/items/claimRow.layout';
import { taskAchievement } from './taskAchievement';

export default screen(taskAchievement, [
  list('_list', { left: 0, right: 16, top: 0, bottom: 0, cell: claimRow, stretch: true }),
]);
