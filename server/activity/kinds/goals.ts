import type { Deed } from '../../../src/activity/deeds';
import { type GoalState, goalsWaiting } from '../../../src/activity/goals/goals';
import { Code, refuse } from '../../codes';
import type { Player } from '../../players/Player';
import { type ActivityKind, claim, mailUnclaimed } from '../ActivityKind';
import { playedNow } from '../schedule';

/** Goals for what a player gathers while the event runs; those that were reached and not claimed come by mail. */
export const goals: ActivityKind<GoalState, Deed<'limitTimeRecharge'>> = {
  act(player, { info, state }, { id }) {
    const goal = info.dataList.goals?.find((one) => one.id === id);
    if (!goal) throw refuse(Code.noSuchThing);
    return claim(player, state, goal, (state.value ?? 0) >= goal.value);
  },
  end: (player, { info, state }) => mailUnclaimed(player, state, goalsWaiting(info, state)),
};

/** Counts for the event of a type, if it runs; answers what that makes together. */
export function gather(player: Player, type: number, num: number): number {
  const activity = playedNow<GoalState>(player, type);
  if (!activity) return 0;
  activity.state.value = (activity.state.value ?? 0) + num;
  return activity.state.value;
}
