import * as v from 'valibot';
import type { Claims } from '../../../src/activity/Claims';
import type { Deed } from '../../../src/activity/deeds';
import type { Goal } from '../../../src/activity/goals/goals';
import { Code, refuse } from '../../codes';
import type { Player } from '../../players/Player';
import { sharedKind } from '../../store/SharedRecords';
import { type ActivityKind, claim } from '../ActivityKind';

/** How many copies players have taken, by goal: for those together who began on a server in the same two weeks. */
const taken = sharedKind<Record<string, number>>('levelRace', v.record(v.string(), v.number()), () => ({}));
const together = 14;

/** Whoever reaches a level takes one of its copies, as long as there are any. */
export const levelRace: ActivityKind<Claims, Deed<'openServerLvUp'>> = {
  async act(player, { info, start, state }, { id, get }) {
    const { goals = [] } = info.dataList;
    const race = `${player.user.gameId}-${player.calendar.startOf(together, start)}`;
    const left = (claims: Readonly<Record<string, number>>) =>
      Object.fromEntries(goals.map((goal) => [goal.id, copiesLeft(player, goal, claims[goal.id])]));
    if (get) return { openServerLevelUpData: left(player.shared.look(taken, race) ?? {}) };
    const goal = goals.find((one) => one.id === id);
    if (!goal) throw refuse(Code.noSuchThing);
    const claimed = claim(player, state, goal, (player.user.level ?? 1) >= goal.value);
    const claims = await player.shared.open(taken, race);
    if (!copiesLeft(player, goal, claims[id])) throw refuse(Code.soldOut);
    claims[id] = (claims[id] ?? 0) + 1;
    return { ...claimed, openServerLevelUpData: left(claims) };
  },
  /** What nobody took in time stays where it is. */
  end() {},
};

/** The server's own captains run, too, but leave at least half of the copies to others. */
function copiesLeft({ game, user }: Player, { value, num = 0 }: Goal, claimed = 0): number {
  const arrived = game.captains.crewOf(user.gameId).filter(({ userId }) => game.briefs.get(userId)!.level >= value);
  return Math.max(0, num - claimed - Math.min(arrived.length, Math.floor(num / 2)));
}
