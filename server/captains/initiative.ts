import { minBy, sortBy } from 'es-toolkit';
import { range } from '../../content/rows';
import { day } from '../../src/foundation/tools/Calendar';
import { Random } from '../battle/Random';
import type { Surroundings } from '../Hand';
import type { Brief } from '../players/brief';
import { type Captain, levelAfter } from './Captain';

/*
 * What captains do to a player by themselves. Ask for the time since you last asked: nothing comes twice, and nothing is
 * lost while the server is off. Whom the player has put on the blacklist is for the feature to leave out.
 */

const hour = day / 24;

export interface Initiative {
  captain: Captain;
  at: number;
}

/** What is drawn for each day of these captains, as far as it falls between the two times. */
export function daily<One extends { at: number }>(
  [first]: readonly Captain[],
  from: number,
  to: number,
  draw: (index: number) => One[],
): One[] {
  // A late visit ends on the next day.
  const days = first ? range(Math.max(0, first.dayOf(from) - 1), first.dayOf(to)) : [];
  return sortBy(days.flatMap(draw).filter(between(from, to)), ['at']);
}

const between = (from: number, to: number) => (one: { at: number }) => one.at > from && one.at <= to;

export const attackEvery = 8 * hour;
const equals = 0.1;

/** Who has attacked the defence of a player while they were away: equals in power, one for each eight hours. */
export function attacksOn(
  { briefs, captains }: Pick<Surroundings, 'briefs' | 'captains'>,
  { userId, gameId, combat }: Pick<Brief, 'userId' | 'gameId' | 'combat'>,
  from: number,
  to: number,
): Initiative[] {
  const count = Math.floor((to - from) / attackEvery);
  if (count < 1) return [];
  const rivals = captains.crewOf(gameId).filter((captain) => {
    const rival = briefs.get(captain.userId)!.combat;
    return Math.abs(rival - combat) <= combat * equals;
  });
  return range(1, count).flatMap((number) => {
    const at = from + number * attackEvery;
    return Random.of('attack', userId, at)
      .some(rivals, 1)
      .map((captain) => ({ captain, at }));
  });
}

const mostRequests = 5;

/** Who asks a player for friendship: somebody about as far on the first day, and then each week, five in all. */
export function friendRequestsTo(
  crew: readonly Captain[],
  { userId, createTime }: { userId: number; createTime: number },
  from: number,
  to: number,
): Initiative[] {
  const requests = range(0, mostRequests - 1).flatMap((week) => {
    const chance = Random.of('friend', userId, week);
    const time = createTime + week * 7 * day + (1 + chance.next()) * (hour / 2);
    if (time > to || time + 2 * day < from) return [];
    // Each week others, so that nobody asks twice.
    const others = chance.some(crew, crew.length).filter(({ number }) => number % mostRequests === week);
    const level = levelAfter(week * 7);
    const captain = minBy(others, (one) => Math.abs(one.levelAt(one.lastVisit(time)) - level))!;
    return { captain, at: captain.answerTime(time, [0, 10]) };
  });
  return requests.filter(between(from, to));
}

/** Who likes somebody that stands far in front: one or two captains a day. */
export const admirersOf = (crew: readonly Captain[], userId: number, from: number, to: number): Initiative[] =>
  daily(crew, from, to, (index) => {
    const chance = Random.of('admirers', userId, index);
    return chance.some(crew, chance.happens(0.5) ? 2 : 1).map((captain) => captain.momentOn(index, chance));
  });

const evening = 15 * hour;

/** When a captain gives a friend the day's gift: at the first visit, and by 20:00 at the latest. */
export function giftTime(captain: Captain, time: number): number {
  const index = captain.dayOf(time);
  const [{ start }] = captain.visitsOn(index);
  return Math.min(start, captain.startOf(index) + evening);
}

/** Nine of ten accept a request for friendship. */
export const isWelcome = (captain: Captain, userId: number): boolean => captain.chance('friend', userId).happens(0.9);
