import type { Announcement, PushBody, PushName } from '../../src/net/protocol';
import { Hand, type Push, type Surroundings } from '../Hand';
import { lazyCopy, settled } from './lazyCopy';
import type { PlayerRecord } from './PlayerRecord';

/**
 * The player as a request's handler sees it: a working copy, to be changed freely. When the handler is done, the copy
 * is saved, the client is told what changed, and then it gets the reply.
 */
export class Player extends Hand {
  readonly user: PlayerRecord['user'];
  readonly bag: PlayerRecord['bag'];
  readonly notes: PlayerRecord['notes'];
  readonly own: PlayerRecord['own'];
  /** News for everyone on this player's server. */
  readonly news: Announcement[] = [];
  readonly pushes: Push[] = [];

  constructor(
    readonly original: PlayerRecord,
    game: Surroundings,
  ) {
    super(game);
    this.user = lazyCopy(original.user);
    this.bag = lazyCopy(original.bag, 2);
    this.notes = lazyCopy(original.notes);
    this.own = lazyCopy(original.own);
  }

  /** For this player's client, beside the changes of `user` and `bag`, of which it hears anyway. */
  tell<P extends PushName>(name: P, body: PushBody<P>): void {
    this.pushes.push({ name, body });
  }

  /** The state as it is by now, only to be read. */
  get record(): PlayerRecord {
    return {
      user: settled(this.user),
      bag: settled(this.bag),
      notes: settled(this.notes),
      own: settled(this.own),
    };
  }
}
