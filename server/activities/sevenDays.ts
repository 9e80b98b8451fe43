import { daysum, taskday } from '../../content/tables/tasks';
import { eventDay, finalBox, type SevenDaysState, sevenDaysClaim } from '../../src/activity/sevenDays/sevenDaysRules';
import { int, shape } from '../../src/net/protocol/shapes';
import { Code, refuse } from '../codes';
import { give } from '../rules/inventory';
import { claimTask } from '../rules/tasks';
import type { ActivityKind } from './activity';

/** What can be claimed, by the mode of the message, and the day on which it opens. */
const claims: Record<number, { goal_id: number; day: number }[]> = {
  [sevenDaysClaim.goal]: taskday,
  [sevenDaysClaim.day]: daysum,
  [sevenDaysClaim.finalBox]: [{ goal_id: finalBox, day: daysum.length }],
};

/** Seven days of goals build one machine. Their progress is that of tasks. */
export const sevenDays: ActivityKind<SevenDaysState, { taskId: number; mode: number }> = {
  args: shape({ taskId: int, mode: int }),
  act(player, { start, state }, { taskId, mode }) {
    const goal = claims[mode]?.find(({ goal_id }) => goal_id === taskId);
    if (!goal) throw refuse(Code.noSuchThing);
    if (goal.day > eventDay(start, player.now)) throw refuse(Code.notActive);
    const rewards = give(player, claimTask(player, taskId));
    if (mode === sevenDaysClaim.day) state.exchangeArr = [...(state.exchangeArr ?? []), taskId];
    if (mode === sevenDaysClaim.finalBox) state.status = true;
    return { rewards };
  },
};
