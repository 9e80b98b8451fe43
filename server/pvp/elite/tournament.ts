import { clamp, groupBy, orderBy, sumBy } from 'es-toolkit';
import * as v from 'valibot';
import { range } from '../../../content/rows';
import type { Surroundings } from '../../Hand';
import type { Placed, Where } from '../../rank/Board';
import { isCross, type When } from '../../rules/serverAge';
import { sharedKind } from '../../store/SharedRecords';
import { firstKnockout } from './schedule';

/** Two who meet; without the second the first goes on by itself. */
export interface Match {
  a: number;
  b: number;
  /** 1 when the first has won. */
  win?: 1 | 2;
  /** Of those fights whose record is kept. */
  uuid?: string;
}

export interface Tournament {
  start: number;
  /** The power of everybody who takes part, as the last round was drawn. */
  field: Record<string, number>;
  /** As far as they were drawn. */
  rounds: Match[][];
  /** Of the last tournament that was played to its end, the best first. */
  ranking: Placed[];
  /** When that one began. */
  ranked: number;
}

const shape = v.looseObject({
  start: v.number(),
  field: v.record(v.string(), v.number()),
  rounds: v.array(v.array(v.looseObject({ a: v.number(), b: v.number() }))),
  ranking: v.array(v.looseObject({ userId: v.number() })),
  ranked: v.number(),
});

export const tournaments = sharedKind<Tournament>('elite', shape, () => ({
  start: 0,
  field: {},
  rounds: [],
  ranking: [],
  ranked: 0,
}));

const allServers = 'all';

/** Servers that have grown up play one tournament together. */
export const zoneOf = (when: When, gameId: number): string => (isCross(when, gameId) ? allServers : String(gameId));

export const tournamentOf = (
  when: When & { game: Pick<Surroundings, 'shared'> },
  gameId: number,
): Readonly<Tournament> => when.game.shared.look(tournaments, zoneOf(when, gameId))!;

/** The last tournament as its leaderboard has it. */
export const eliteRanking = (where: Where, gameId: number): Placed[] => tournamentOf(where, gameId).ranking;

// ---- results

export const pointsAWin = 3;
const topSize = 64;

export const isIn = ({ a, b }: Match, userId: number) => a === userId || b === userId;
export const winnerOf = ({ a, b, win }: Match) => (win === 2 ? b : a);

export const matchesOf = (tournament: Pick<Tournament, 'rounds'>, userId: number) =>
  tournament.rounds.flatMap((matches, index) => {
    const match = matches.find((one) => isIn(one, userId));
    return match ? [{ match, index }] : [];
  });

function scores({ field, rounds: played }: Pick<Tournament, 'field' | 'rounds'>): Map<number, number> {
  const points = new Map(Object.keys(field).map((userId) => [Number(userId), 0]));
  for (const match of played.flat()) {
    if (match.win) points.set(winnerOf(match), points.get(winnerOf(match))! + pointsAWin);
  }
  return points;
}

/** Everybody by points; on equal ones who is stronger stands in front. */
function standings(tournament: Pick<Tournament, 'field' | 'rounds'>): { userId: number; points: number }[] {
  const all = [...scores(tournament)].map(([userId, points]) => ({ userId, points }));
  return orderBy(all, ['points', ({ userId }) => tournament.field[userId]], ['desc', 'desc']);
}

// ---- who meets whom

/** Equal records meet, the upper half of them against the lower one. */
function drawSelection(tournament: Pick<Tournament, 'field' | 'rounds'>): Match[] {
  const matches: Match[] = [];
  let left: number[] = [];
  for (const equals of Object.values(groupBy(standings(tournament), ({ points }) => -points))) {
    const all = [...left, ...equals.map(({ userId }) => userId)];
    const half = Math.floor(all.length / 2);
    for (const index of range(0, half - 1)) matches.push({ a: all[index], b: all[index + half] });
    left = all.slice(half * 2);
  }
  return [...matches, ...left.map((a) => ({ a, b: 0 }))];
}

/** The two best of eight meet last. */
const seeds = [0, 7, 3, 4, 1, 6, 2, 5];

/** The best 64 in eight groups, so that the groups are equally strong. */
function drawKnockout(tournament: Pick<Tournament, 'field' | 'rounds'>): Match[] {
  const best = standings(tournament).slice(0, topSize);
  const order = seeds.flatMap((group) =>
    seeds.map((rank) => best[rank * seeds.length + (rank % 2 ? seeds.length - 1 - group : group)]?.userId ?? 0),
  );
  return pairsOf(order);
}

const drawNext = (last: Match[]): Match[] => pairsOf(last.map(winnerOf));

/** A place that nobody has taken stands second. */
const pairsOf = (order: number[]): Match[] =>
  range(0, order.length / 2 - 1).map((index) => {
    const [a, b] = [order[index * 2], order[index * 2 + 1]];
    return a ? { a, b } : { a: b, b: a };
  });

export function draw(tournament: Pick<Tournament, 'field' | 'rounds'>, index: number): Match[] {
  if (index < firstKnockout) return drawSelection(tournament);
  return index === firstKnockout ? drawKnockout(tournament) : drawNext(tournament.rounds[index - 1]);
}

/** Who came furthest stands in front, then who has more points. */
export function rank(tournament: Pick<Tournament, 'field' | 'rounds'>): Placed[] {
  const [final] = tournament.rounds.at(-1)!;
  const reached = (userId: number) =>
    tournament.rounds.findLastIndex(
      (matches, index) => index >= firstKnockout && matches.some((one) => isIn(one, userId)),
    );
  const all = orderBy(
    standings(tournament),
    [({ userId }) => Number(userId === winnerOf(final)), ({ userId }) => reached(userId)],
    ['desc', 'desc'],
  );
  return all.map(({ userId, points }, index) => ({ userId, integral: all.length - index, integral2: points }));
}

// ---- what a victory is worth

/** So much more than the difference in power the better team wins; and who attacks needs a little more. */
const [steepness, edge] = [14, 0.03];

/** The chance of the first of a match, by the power of both. */
export function chanceOf({ field }: Pick<Tournament, 'field'>, { a, b }: Match): number {
  if (!b) return 1;
  const lead = Math.log(Math.max(1, field[a]) / Math.max(1, field[b])) - edge;
  return 1 / (1 + Math.exp(-steepness * lead));
}

/** Percent that supporters get on top of their coins. */
export const yieldAt = (chance: number): number => clamp(Math.round(90 / chance - 100), 5, 400);

/** The one that a player sees: the own one, or else the closest of the round. */
export function shownMatch(tournament: Tournament, index: number, userId: number): Match | undefined {
  const matches = tournament.rounds[index]?.filter(({ b }) => b) ?? [];
  const closeness = (match: Match) => Math.abs(chanceOf(tournament, match) - 0.5);
  return matches.find((match) => isIn(match, userId)) ?? orderBy(matches, [closeness], ['asc'])[0];
}

export const winsOf = (tournament: Pick<Tournament, 'rounds'>, userId: number): number =>
  sumBy(matchesOf(tournament, userId), ({ match }) => Number(match.win !== undefined && winnerOf(match) === userId));
