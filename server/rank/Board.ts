import { orderBy } from 'es-toolkit';
import * as v from 'valibot';
import type { Calendar, Period } from '../../src/foundation/tools/Calendar';
import type { ItemEntry } from '../../src/net/protocol';
import { moment } from '../Agenda';
import { isCaptain } from '../captains/Captain';
import type { Hand, Surroundings } from '../Hand';
import type { Brief } from '../players/brief';
import type { Player } from '../players/Player';
import { scoreOf } from '../players/scores';
import { letter } from '../social/letters';
import { type Award, award } from '../social/titles';
import { sharedKind } from '../store/SharedRecords';

/** What somebody has on a board: the first number decides, the second among equal ones. */
export interface Score {
  integral: number;
  integral2?: number;
  /** When it was reached: on equal scores who came first stands in front. */
  at: number;
}

/** By board, then by the start of the season: the last two of each. */
export type Scores = Record<number, Record<number, Score>>;

export interface BoardRules {
  /** It begins anew with each of these; without one it goes on for good. */
  period?: Period;
  /** A season ends that many ms before the next one begins. */
  pause?: number;
  /** Joins the players of all servers. */
  isCross?: boolean;
  /** Where places are taken instead of reached: who stands on the board, the best first. */
  places?(where: Where, gameId: number): Placed[];
  /** What a place brings when a season is over. */
  prize?: Prize;
  /** What a place brings at the end of each game day. */
  dailyPrize?: Prize;
}

export type Placed = Pick<Score, 'integral' | 'integral2'> & { userId: number };

/** It comes by mail. */
export interface Prize {
  /** The row of the table `mail`; its text gets the place as {0}. */
  format: number;
  /** What fills the placeholders behind the place. */
  params?: (string | number)[];
  rewardOf(place: number): ItemEntry[];
  /** A title or a frame, for the best. */
  awardOf?(place: number): Award | undefined;
  /** Whether the players of a server get it this time. */
  isDue?(gameId: number, end: number, hand: Where): boolean;
}

export interface Standing extends Score {
  brief: Brief;
  rank: number;
}

type When = Pick<Surroundings, 'calendar'> & { now: number };
export type Where = When & Pick<Hand, 'game'>;

/** A leaderboard. */
export class Board {
  constructor(
    /** The number under which clients ask for it. */
    readonly type: number,
    readonly rules: BoardRules,
  ) {}

  /** The start of the season that runs. */
  season({ calendar, now }: When): number {
    return this.rules.period === undefined ? 0 : calendar.startOf(this.rules.period, now);
  }

  /** The player has reached this score: the best one counts. */
  reach(player: Player, integral: number, more: Pick<Score, 'integral2'> = {}): void {
    const last = this.of(player);
    const isBetter = !last || integral > last.integral || (integral === last.integral && isMore(more, last));
    if (isBetter) this.set(player, integral, more);
  }

  /** Adds to the player's score of this season, or takes from it. */
  add(player: Player, num: number): void {
    this.set(player, Math.max(0, (this.of(player)?.integral ?? 0) + num));
  }

  set(player: Player, integral: number, more: Pick<Score, 'integral2'> = {}): void {
    const season = this.season(player);
    const seasons = { ...player.own.scores[this.type], [season]: { integral, ...more, at: player.now } };
    const [last, ...before] = Object.keys(seasons)
      .map(Number)
      .sort((a, b) => b - a);
    const kept = [last, ...before.slice(0, 1)].map((one) => [one, seasons[one]]);
    player.own.scores = { ...player.own.scores, [this.type]: Object.fromEntries(kept) };
  }

  /** The player's own score of this season. */
  of(player: Player): Score | undefined {
    return player.own.scores[this.type]?.[this.season(player)];
  }

  /** Everybody who has a score, as last saved, the best first. */
  standings(where: Where, gameId: number, season = this.season(where)): Standing[] {
    const { game } = where;
    const taken = this.rules.places?.(where, gameId);
    if (taken) {
      return taken.flatMap(({ userId, ...score }, index) => {
        const brief = game.briefs.get(userId);
        return brief ? [{ brief, at: 0, ...score, rank: index + 1 }] : [];
      });
    }
    return orderBy(
      this.scores(where, gameId, season),
      ['integral', ({ integral2 = 0 }) => integral2, 'at', ({ brief }) => brief.userId],
      ['desc', 'desc', 'asc', 'asc'],
    ).map((one, index) => ({ ...one, rank: index + 1 }));
  }

  /** In no order. */
  private scores({ game, now }: Where, gameId: number, season: number): (Score & { brief: Brief })[] {
    return [...game.briefs.values()].flatMap((brief) => {
      const isHere = this.rules.isCross || brief.gameId === gameId;
      const score = isHere && brief.hasRole && brief.score(this.type, season, now);
      return score && score.integral > 0 ? { brief, ...score } : [];
    });
  }

  /** From 1; 0 for who isn't on the board. What the player has reached just now counts already. */
  placeOf(player: Player, season = this.season(player), now = player.now): number {
    const { gameId, userId } = player.user;
    if (this.rules.places) {
      return this.standings(player, gameId, season).find(({ brief }) => brief.userId === userId)?.rank ?? 0;
    }
    const own = scoreOf(player, this.type, season);
    if (!own?.integral) return 0;
    const isAhead = (one: Score) =>
      one.integral > own.integral || (one.integral === own.integral && !isMore(own, one) && one.at < own.at);
    const { game, calendar } = player;
    const others = this.scores({ game, calendar, now }, gameId, season);
    return 1 + others.filter((one) => one.brief.userId !== userId && isAhead(one)).length;
  }

  /** When the season that runs after that time ends. */
  endOf(after: number, calendar: Calendar): number {
    const { period = 'day', pause = 0 } = this.rules;
    const end = calendar.endOf(period, after) - pause;
    return end > after ? end : calendar.endOf(period, end + pause) - pause;
  }

  /** Pays what the places of the season that ran until then bring, once: a clock that was ahead ends it once more. */
  async pay(hand: Hand, prize: Prize, end: number): Promise<void> {
    const { format, params = [], rewardOf, awardOf, isDue = () => true } = prize;
    const name = `${this.type}-${format}`;
    const ends = hand.shared.look(paidEnds, only)![name] ?? [];
    if (ends.includes(end)) return;
    const { length: before } = hand.deeds;
    const { game, calendar } = hand;
    // The server may have slept since.
    const then = { game, calendar, now: end - 1 };
    const season = this.season(then);
    // Captains get no letters: where no player has a score, nobody has to be ranked.
    const players = [...hand.game.briefs.values()].filter(
      (brief) => !isCaptain(brief.userId) && (this.rules.places || brief.score(this.type, season)),
    );
    for (const gameId of new Set(players.map((brief) => brief.gameId))) {
      if (!isDue(gameId, end, hand)) continue;
      for (const { brief, rank } of this.standings(then, gameId, season)) {
        const reward = rewardOf(rank);
        if (brief.gameId !== gameId || !reward.length) continue;
        hand.send(brief.userId, letter, { format, params: [rank, ...params], reward });
        const honour = awardOf?.(rank);
        if (honour) hand.send(brief.userId, award, honour);
      }
    }
    if (hand.deeds.length > before) (await hand.shared.open(paidEnds, only))[name] = [...ends, end].slice(-keptEnds);
  }
}

const isMore = (one: Pick<Score, 'integral2'>, other: Pick<Score, 'integral2'>) =>
  (one.integral2 ?? 0) > (other.integral2 ?? 0);

/** When seasons ended that were paid, by board and letter. */
const paidEnds = sharedKind<Record<string, number[]>>(
  'paidBoards',
  v.record(v.string(), v.array(v.number())),
  () => ({}),
);
const only = 'server';
const keptEnds = 5;

export const boards = new Map<number, Board>();

/** Declares a leaderboard. Its seasons begin, end and pay by themselves; what has a prize but no period is paid by its mode. */
export function board(type: number, rules: BoardRules): Board {
  if (boards.has(type)) throw new Error(`two boards have the number ${type}`);
  const one = new Board(type, rules);
  boards.set(type, one);
  const { period, prize, dailyPrize } = rules;
  if (prize && period) {
    moment(
      `board ${type}`,
      (after, calendar) => one.endOf(after, calendar),
      async (hand, at) => {
        await one.pay(hand, prize, at);
        // Who has a place keeps it also while the server sleeps: those seasons bring nothing.
        return rules.places ? hand.now : at;
      },
    );
  }
  if (dailyPrize) {
    moment(
      `days of board ${type}`,
      (after, calendar) => calendar.endOf('day', after),
      async (hand, at) => {
        await one.pay(hand, dailyPrize, at);
        // The days that the server slept through bring nothing.
        return hand.now;
      },
    );
  }
  return one;
}
