import { type GoalState, goalsWaiting } from '../../../src/activity/goals/goals';
import { int, shape } from '../../../src/net/protocol/shapes';
import { Code, refuse } from '../../codes';
import type { Player } from '../../players/Player';
import { give } from '../../rules/inventory';
import { sendLeftovers } from '../../social/letters';
import { type ActivityKind, claim } from '../ActivityKind';
import { playedNow } from '../schedule';

/** Goals for what a player gathers while the event runs; those that were reached and not claimed come by mail. */
export const goals: ActivityKind<GoalState, { id: number }> = {
  args: shape({ id: int }),
  act(player, { info, state }, { id }) {
    const goal = info.dataList.goals?.find((one) => one.id === id);
    if (!goal) throw refuse(Code.noSuchThing);
    claim(state, id, (state.value ?? 0) >= goal.value);
    return { rewards: give(player, goal.reward) };
  },
  end(player, { info, state }) {
    const left = goalsWaiting(info, state);
    for (const { id } of left) claim(state, id, true);
    sendLeftovers(
      player,
      left.flatMap(({ reward }) => reward),
    );
  },
};

/** Counts for the event of a type, if it runs; answers what that makes together. */
export function gather(player: Player, type: number, num: number): number {
  const activity = playedNow<GoalState>(player, type);
  if (!activity) return 0;
  activity.state.value = (activity.state.value ?? 0) + num;
  return activity.state.value;
}
