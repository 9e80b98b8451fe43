import type { Announcement } from '../../src/net/protocol';
import type { Calendar } from '../rules/Calendar';
import { lazyCopy, settled } from './lazyCopy';
import type { PlayerRecord } from './PlayerRecord';

/** What a feature may ask of the game around the player. */
export interface Surroundings {
  now(): number;
  readonly calendar: Calendar;
}

/**
 * The player as a request's handler sees it: a working copy, to be changed freely. When the handler is done, the copy
 * is saved, the client is told what changed, and then it gets the reply.
 */
export class Player {
  readonly user: PlayerRecord['user'];
  readonly bag: PlayerRecord['bag'];
  readonly notes: PlayerRecord['notes'];
  readonly own: PlayerRecord['own'];
  readonly now: number;
  readonly calendar: Calendar;
  /** News for everyone on this player's server. */
  readonly news: Announcement[] = [];

  constructor(
    private readonly original: PlayerRecord,
    game: Surroundings,
  ) {
    this.user = lazyCopy(original.user);
    this.bag = lazyCopy(original.bag);
    this.notes = lazyCopy(original.notes);
    this.own = lazyCopy(original.own);
    this.now = game.now();
    this.calendar = game.calendar;
  }

  /** The state after the request. */
  get record(): PlayerRecord {
    const { original } = this;
    return {
      user: settled(this.user, original.user),
      bag: settled(this.bag, original.bag),
      notes: settled(this.notes, original.notes),
      own: settled(this.own, original.own),
    };
  }
}
