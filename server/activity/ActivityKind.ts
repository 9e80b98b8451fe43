import type * as v from 'valibot';
import type { Claims } from '../../src/activity/Claims';
import { hour } from '../../src/foundation/tools/Calendar';
import type { Result } from '../../src/net/protocol';
import { Code, refuse } from '../codes';
import type { Player } from '../players/Player';
import type { RunningActivity } from './schedule';

/** An activity with what the server keeps of the player in it; the client sees all of that. */
export interface PlayedActivity<State extends object> extends RunningActivity {
  state: State;
}

/** What the server does for one kind of activity. */
export interface ActivityKind<State extends object = object, Args extends object = object> {
  /** The form of its messages. */
  args: v.GenericSchema<unknown, Args>;
  /** Something that the player does in it while it runs. */
  act(player: Player, activity: PlayedActivity<State>, args: Args): Answer | Promise<Answer>;
  /** Whether a message ends what was begun before, which is heard for some time after the activity's end, too. */
  isLateAnswer?(args: Args): boolean;
  /**
   * At the player's first visit after its end, also without any before: what is still owed goes by mail, and counts as
   * claimed. A clock that was ahead ends an activity too early, and then once more.
   */
  end?(player: Player, activity: PlayedActivity<State>): void;
}

/** What was begun before an activity's end is settled as long after it. */
export const lateAnswers = hour;

type Answer = Result<'game.activityHandler.activitySendMsg'>;

/** Notes that a reward is claimed: each one once, and when it is due. */
export function claim(state: Claims, id: number, isDue: boolean): void {
  if (state.exchangeArr?.includes(id)) throw refuse(Code.alreadyTaken);
  if (!isDue) throw refuse(Code.notActive);
  state.exchangeArr = [...(state.exchangeArr ?? []), id];
}
