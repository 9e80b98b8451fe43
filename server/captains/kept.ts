import * as v from 'valibot';
import { day } from '../../src/foundation/tools/Calendar';
import type { Hand, Surroundings } from '../Hand';
import { sharedKind } from '../store/SharedRecords';
import type { Captain } from './Captain';

/** What real players have changed about a captain: all that is ever kept of one. */
export interface Kept {
  /** Likes from players, by leaderboard. */
  likes?: Record<number, number>;
  /** The guild that the captain has joined since, 0 for none. */
  guildId?: number;
  /** Points of the race that fights against players have brought or cost. */
  points?: { num: number; at: number };
  /** Private messages answered on one game day, by the player who wrote. */
  replies?: { day: number; to: Record<number, number> };
}

/** By server, then by the captain's number. */
const everything = sharedKind<Record<number, Kept>>('captains', v.record(v.string(), v.looseObject({})), () => ({}));

export const seenOf = ({ shared }: Pick<Surroundings, 'shared'>, { home, number }: Captain): Readonly<Kept> =>
  shared.look(everything, home.gameId)![number] ?? {};

/** To be changed freely, as every shared record. */
export async function keptOf({ shared }: Hand, { home, number }: Captain): Promise<Kept> {
  const ofServer = await shared.open(everything, home.gameId);
  ofServer[number] ??= {};
  return ofServer[number];
}

/** A captain gets over a lost fight: each day a quarter of the points is forgotten, and all with a new season. */
const remembered = 3 / 4;

export function pointsOf({ points }: Readonly<Kept>, season: number, now: number): number {
  if (!points || points.at < season || points.at > now) return 0;
  return Math.round(points.num * remembered ** ((now - points.at) / day)) || 0;
}

/** A fight against a player moves the captain's points in the season's race as it would a player's. */
export async function addPoints(hand: Hand, captain: Captain, season: number, num: number): Promise<void> {
  const kept = await keptOf(hand, captain);
  kept.points = { num: pointsOf(kept, season, hand.now) + num, at: hand.now };
}
