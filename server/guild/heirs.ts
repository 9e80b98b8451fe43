import { day } from '../../src/foundation/tools/Calendar';
import type { Hand } from '../Hand';
import { captainAtHead, type Guild, isFounded, leaderOf, playersIn } from './Guild';

const longestAbsence = 7 * day;

const isAway = ({ game, now }: Hand, userId: number): boolean =>
  now - (game.briefs.get(userId)?.lastSeen ?? 0) >= longestAbsence && !game.isOnline(userId);

/**
 * Who may take over from a leader who doesn't come by, or from a captain who was given a guild of players. While everybody is on
 * holiday no stranger comes in, takes the guild over and ends it.
 */
export function heirsOf(hand: Hand, guild: Guild): number[] {
  const isGiven = isFounded(guild) && captainAtHead(hand, guild) !== undefined;
  if (!isGiven && !isAway(hand, leaderOf(guild) ?? 0)) return [];
  const isSettled = (userId: number) => hand.now - guild.members[userId].joinTime >= longestAbsence;
  return playersIn(guild).filter((userId) => isSettled(userId) && !isAway(hand, userId));
}

/** An impeachment ends when the leader is back, which changes nothing of the guild. */
export const impeachedUntil = (hand: Hand, guild: Guild): number =>
  heirsOf(hand, guild).length ? guild.kickWaitTime : 0;
