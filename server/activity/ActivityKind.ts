import type { Claims } from '../../src/activity/Claims';
import { hour } from '../../src/foundation/tools/Calendar';
import type { ItemEntry, Result } from '../../src/net/protocol';
import { Code, refuse } from '../codes';
import type { Player } from '../players/Player';
import { give } from '../rules/inventory';
import { sendLeftovers } from '../social/letters';
import type { RunningActivity } from './schedule';

/** An activity with what the server keeps of the player in it; the client sees all of that. */
export interface PlayedActivity<State extends object> extends RunningActivity {
  state: State;
}

/** What the server does for one kind of activity. */
export interface ActivityKind<State extends object = object, Args extends object = object> {
  /** Something that the player does in it while it runs. */
  act(player: Player, activity: PlayedActivity<State>, args: Args): Answer | Promise<Answer>;
  /** Whether a message ends what was begun before, which is heard for some time after the activity's end, too. */
  isLateAnswer?(args: Args): boolean;
  /**
   * At the player's first visit after its end, also without any before: what is still owed goes by mail, and counts as
   * claimed. A clock that was ahead ends an activity too early, and then once more.
   */
  end(player: Player, activity: PlayedActivity<State>): void;
}

/** What was begun before an activity's end is settled as long after it. */
export const lateAnswers = hour;

type Answer = Result<'game.activityHandler.activitySendMsg'>;

interface Gift {
  id: number;
  reward: ItemEntry[];
}

/** Gives a reward once, and only when it is due. */
export function claim(player: Player, state: Claims, { id, reward }: Gift, isDue: boolean): { rewards: ItemEntry[] } {
  if (state.exchangeArr?.includes(id)) throw refuse(Code.alreadyTaken);
  if (!isDue) throw refuse(Code.notActive);
  state.exchangeArr = [...(state.exchangeArr ?? []), id];
  return { rewards: give(player, reward) };
}

/** Of what is due, that which nobody has claimed comes by mail. */
export function mailUnclaimed(player: Player, state: Claims, due: Gift[]): void {
  const { exchangeArr = [] } = state;
  const left = due.filter(({ id }) => !exchangeArr.includes(id));
  if (left.length) state.exchangeArr = [...exchangeArr, ...left.map(({ id }) => id)];
  const reward = left.flatMap((gift) => gift.reward);
  sendLeftovers(player, reward);
}
