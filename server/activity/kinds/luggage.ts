/*
 * Lets a player choose a prize, open lockers until it turns up and move on to the next level. The
 * state carries the round: bigId is the choice, grid what each opened locker held, won how often
 * each prize was found. Choosing comes first, since open refuses without a prize, and goOn clears
 * both choice and grid for the next round.
 */
import { DIAMOND } from '../../../content/itemIds';
import type { Deed } from '../../../src/activity/deeds';
import { grandPrize, isFound, type LuggageState, stillInside, stockLeft } from '../../../src/activity/luggage/luggage';
import type { ItemEntry } from '../../../src/net/protocol';
import { Code, refuse } from '../../codes';
import type { Player } from '../../players/Player';
import { give, take } from '../../rules/inventory';
import { numOf } from '../../rules/tallies';
import type { ActivityKind, PlayedActivity } from '../ActivityKind';
import { buyTokens } from './tokens';

type Played = PlayedActivity<LuggageState>;

/** A wall of lockers: each key opens one, and one of them holds the prize that the player has chosen. */
export const luggage: ActivityKind<LuggageState, Deed<'turnCardActivity'>> = {
  act(player, activity, { bigId, grid = 1, diamonds, next }) {
    if (next) goOn(activity);
    else if (bigId !== undefined) choose(activity, bigId);
    else return { rewards: open(player, activity, grid, diamonds), activityData: activity.state };
    return { activityData: activity.state };
  },
  end: buyTokens,
};

function choose({ info, state }: Played, bigId: number): void {
  const prize = info.dataList.prizes?.find(({ id }) => id === bigId);
  if (!prize) throw refuse(Code.noSuchThing);
  // The choice may change until the prize is found; after that only a new level allows another.
  if (isFound(state) || prize.from > (state.level ?? 1)) throw refuse(Code.notActive);
  if (stockLeft(prize, state) <= 0) throw refuse(Code.soldOut);
  state.bigId = bigId;
}

function open(player: Player, { info, state }: Played, locker: number, diamonds = false): ItemEntry[] {
  const { costItemId = [], turn, prizes = [], finds = [] } = info.dataList;
  const prize = prizes.find(({ id }) => id === state.bigId);
  if (!prize || !turn) throw refuse(Code.notActive);
  if (state.grid?.[locker] !== undefined) throw refuse(Code.alreadyTaken);
  if (diamonds) countDiamonds(player, state, turn.diamondsADay);
  take(player, diamonds ? [{ id: DIAMOND, num: turn.diamonds }] : [{ id: costItemId[0], num: turn.tokens }]);
  // Draws from what is still inside, not from the full list, so each find comes once and the last
  // locker must hold the prize if no other did.
  const [find] = player.random.some(stillInside(info.dataList, state), 1);
  state.grid = { ...state.grid, [locker]: find };
  if (find !== grandPrize) return give(player, [finds[find]]);
  state.won = { ...state.won, [prize.id]: (state.won?.[prize.id] ?? 0) + 1 };
  return give(player, prize.item);
}

function countDiamonds(player: Player, state: LuggageState, most: number): void {
  // Includes this opening: with a limit of 5 and 5 opened today, 6 is refused. Openings of an
  // earlier day no longer count.
  const num = numOf(player, state.diamonds, 'day') + 1;
  if (num > most) throw refuse(Code.atItsLimit);
  state.diamonds = { num, since: player.calendar.startOf('day', player.now) };
}

/** What is left behind the doors of a level stays there. */
function goOn({ info, state }: Played): void {
  const { level = 1 } = state;
  // Needs the prize found and a level left: with 3 levels, a player on level 3 stays there.
  if (!isFound(state) || level >= (info.dataList.levels ?? 1)) throw refuse(Code.notActive);
  state.level = level + 1;
  state.grid = {};
  delete state.bigId;
}
