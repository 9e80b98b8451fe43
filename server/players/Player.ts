import type { Calendar } from '../../src/foundation/tools/Calendar';
import type { Announcement, PushBody, PushName } from '../../src/net/protocol';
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
  readonly pushes: { name: PushName; body: PushBody<PushName> }[] = [];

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

  /** For this player's client, beside the changes of `user` and `bag`, of which it hears anyway. */
  tell<P extends PushName>(name: P, body: PushBody<P>): void {
    this.pushes.push({ name, body });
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
