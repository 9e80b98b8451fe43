import { sumBy } from 'es-toolkit';
import * as v from 'valibot';
import type { Hand } from '../../Hand';
import { sharedKind } from '../../store/SharedRecords';
import { type Tournament, winnerOf } from './tournament';

/** Coins on somebody's victory. */
export interface Bet {
  on: number;
  coins: number;
  /** Percent on top, as it was when the first coins were put down. */
  odds: number;
}

/** Those who watch a tournament, and what they have put on it. */
export interface Stands {
  /** Of the tournament that the bets are about. */
  start: number;
  watchers: number[];
  /** By player, then by round. */
  bets: Record<string, Record<string, Bet>>;
}

const shape = v.looseObject({
  start: v.number(),
  watchers: v.array(v.number()),
  bets: v.record(v.string(), v.record(v.string(), v.looseObject({ on: v.number(), coins: v.number() }))),
});

export const stands = sharedKind<Stands>('eliteStands', shape, () => ({ start: 0, watchers: [], bets: {} }));

/** What everybody begins a tournament with. */
export const purse = 1000;

/** What the player has now: coins that are on somebody come back when that one wins. */
export function coinsOf(tournament: Pick<Tournament, 'rounds'>, bets: Readonly<Record<string, Bet>> = {}): number {
  return (
    purse +
    sumBy(Object.entries(bets), ([index, { on, coins, odds }]) => {
      const match = tournament.rounds[Number(index)]?.find(({ a, b }) => a === on || b === on);
      return match?.win && winnerOf(match) === on ? Math.floor((coins * odds) / 100) : -coins;
    })
  );
}

/** Everybody in the stands of a zone, or those of them who aren't online any more, too. */
export const watchersOf = ({ game }: Pick<Hand, 'game'>, zone: string): readonly number[] =>
  game.shared.look(stands, zone)!.watchers;
