import { daysum, taskday } from '../../../content/tables/tasks';
import type { Deed } from '../../../src/activity/deeds';
import {
  eventDay,
  finalBox,
  type SevenDaysState,
  sevenDaysClaim,
} from '../../../src/activity/sevenDays/sevenDaysRules';
import type { ItemEntry } from '../../../src/net/protocol';
import { Code, refuse } from '../../codes';
import type { Player } from '../../players/Player';
import { give } from '../../rules/inventory';
import { sendLeftovers } from '../../social/letters';
import type { ActivityKind } from '../ActivityKind';
import { claimTask, isTaskDue } from '../taskProgress';

/** What can be claimed, by the mode of the message, and the day on which it opens. */
const claims: Record<number, { goal_id: number; day: number }[]> = {
  [sevenDaysClaim.goal]: taskday,
  [sevenDaysClaim.day]: daysum,
  [sevenDaysClaim.finalBox]: [{ goal_id: finalBox, day: daysum.length }],
};

/** Seven days of goals build one machine. Their progress is that of tasks. */
export const sevenDays: ActivityKind<SevenDaysState, Deed<'ActivitySeven'>> = {
  act(player, { start, state }, { taskId, mode }) {
    const goal = claims[mode]?.find(({ goal_id }) => goal_id === taskId);
    if (!goal) throw refuse(Code.noSuchThing);
    if (goal.day > eventDay(start, player.now)) throw refuse(Code.notActive);
    return { rewards: give(player, claim(player, state, taskId, mode)) };
  },
  /** A box is due once everything before it is claimed. */
  end(player, { state }) {
    const left = Object.values(sevenDaysClaim).flatMap((mode) =>
      claims[mode].flatMap(({ goal_id }) => (isTaskDue(player, goal_id) ? claim(player, state, goal_id, mode) : [])),
    );
    sendLeftovers(player, left);
  },
};

function claim(player: Player, state: SevenDaysState, taskId: number, mode: number): ItemEntry[] {
  const reward = claimTask(player, taskId);
  if (mode === sevenDaysClaim.day) state.exchangeArr = [...(state.exchangeArr ?? []), taskId];
  if (mode === sevenDaysClaim.finalBox) state.status = true;
  return reward;
}
