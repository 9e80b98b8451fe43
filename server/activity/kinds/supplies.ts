/*
 * Turns points earned elsewhere into progress on goals and a place on a leaderboard.
 * `earnSupplies` feeds both: `gather` adds the points to the goals, and the sum it returns goes to
 * the board. When the activity ends, the goals are closed first and then the place is paid by
 * letter.
 */
import { boardLetter } from '../../../content/boardLetters';
import { reinforcementRank } from '../../../content/tables/events';
import { ActivityType } from '../../../src/activity/activities';
import type { Deed } from '../../../src/activity/deeds';
import type { GoalState } from '../../../src/activity/goals/goals';
import { bandAt } from '../../../src/rank/bands';
import { RankListType } from '../../../src/rank/RankListType';
import type { Player } from '../../players/Player';
import { supplies as board, eventAward } from '../../rank/leaderboards';
import { receiveLetter } from '../../social/letters';
import { giveAward } from '../../social/titles';
import type { ActivityKind } from '../ActivityKind';
import { gather, goals } from './goals';

interface State extends GoalState {
  /** The place was paid. */
  isRanked?: boolean;
}

/** What is learned in the robots' factory counts as points, for goals and for a place among all. */
export const supplies: ActivityKind<State, Deed<'reinforcement'>> = {
  ...goals,
  end(player, activity) {
    // This `end` replaces the one spread in from `goals`, so that one has to be called here.
    goals.end(player, activity);
    // The end itself is already outside the activity, so the place is read one millisecond before
    // it.
    const place = board.placeOf(player, board.season(player), activity.end - 1);
    const band = bandAt(reinforcementRank, place);
    // `end` may run again without paying the place twice.
    if (!band || activity.state.isRanked) return;
    activity.state.isRanked = true;
    const { format, params } = boardLetter(RankListType.supplies, 'season');
    receiveLetter(player, { format, params: [place, ...params], reward: band.reward });
    giveAward(player, eventAward(place) ?? {});
  },
};

export function earnSupplies(player: Player, points: number): void {
  const sum = gather(player, ActivityType.reinforcement, points);
  if (sum) board.reach(player, sum);
}
