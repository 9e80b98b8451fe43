import type { Calendar } from '../../src/foundation/tools/Calendar';
import type { Announcement, PushBody, PushName } from '../../src/net/protocol';
import type { Random } from '../battle/Random';
import type { Replays } from '../battle/Replays';
import { Code, refuse } from '../codes';
import { OpenRecords, type SharedRecords } from '../store/SharedRecords';
import type { Brief } from './brief';
import type { Deed, SentDeed } from './deeds';
import { lazyCopy, settled } from './lazyCopy';
import type { PlayerRecord } from './PlayerRecord';

/** What a feature may ask of the game around the player. */
export interface Surroundings {
  now(): number;
  readonly calendar: Calendar;
  /** Whatever is drawn is drawn from here, so that tests can fix it. */
  readonly random: Random;
  /** Every player in short: for ranks, lists and opponents. */
  readonly briefs: ReadonlyMap<number, Brief>;
  isOnline(userId: number): boolean;
  /** All of another player, only to be read. */
  recordOf(userId: number): Promise<Readonly<PlayerRecord> | undefined>;
  readonly shared: SharedRecords;
  readonly replays: Replays;
}

interface Push {
  name: PushName;
  body: PushBody<PushName>;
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
  readonly random: Random;
  /** Guilds, seasons, chat channels: what belongs to no player. */
  readonly shared: OpenRecords;
  /** News for everyone on this player's server. */
  readonly news: Announcement[] = [];
  readonly pushes: Push[] = [];
  readonly pushesToOthers: (Push & { userIds: Iterable<number> })[] = [];
  readonly deeds: SentDeed[] = [];

  constructor(
    readonly original: PlayerRecord,
    readonly game: Surroundings,
  ) {
    this.user = lazyCopy(original.user);
    this.bag = lazyCopy(original.bag);
    this.notes = lazyCopy(original.notes);
    this.own = lazyCopy(original.own);
    this.now = game.now();
    this.calendar = game.calendar;
    this.random = game.random;
    this.shared = new OpenRecords(game.shared);
  }

  /** For this player's client, beside the changes of `user` and `bag`, of which it hears anyway. */
  tell<P extends PushName>(name: P, body: PushBody<P>): void {
    this.pushes.push({ name, body });
  }

  /** For the clients of other players, as far as they are online. */
  tellOthers<P extends PushName>(userIds: Iterable<number>, name: P, body: PushBody<P>): void {
    this.pushesToOthers.push({ userIds, name, body });
  }

  /**
   * Does something to another player, online or away: it is saved with this player, and happens exactly once, in the
   * other's own turn, soon after this request.
   */
  send<Details extends object>(userId: number, { name }: Deed<Details>, details: Details): void {
    if (!this.game.briefs.has(userId)) throw refuse(Code.noSuchThing);
    this.deeds.push({ userId, name, details });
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
