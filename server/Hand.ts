import type { Calendar } from '../src/foundation/tools/Calendar';
import type { PushBody, PushName, ServerRow } from '../src/net/protocol';
import type { Random } from './battle/Random';
import type { Replays } from './battle/Replays';
import { answer, hasAnswer } from './captains/answers';
import { isCaptain } from './captains/Captain';
import type { Captains } from './captains/Captains';
import type { Brief } from './players/brief';
import type { Deed, SentDeed } from './players/deeds';
import type { PlayerRecord } from './players/PlayerRecord';
import { OpenRecords, type SharedRecords } from './store/SharedRecords';

export interface Briefs {
  has(userId: number): boolean;
  get(userId: number): Brief | undefined;
  values(): Iterable<Brief>;
}

/** What a feature may ask of the game around it. */
export interface Surroundings {
  now(): number;
  readonly calendar: Calendar;
  /** Whatever is drawn is drawn from here, so that tests can fix it. */
  readonly random: Random;
  /** Since when each server is open, and whether it is. */
  readonly servers: readonly ServerRow[];
  /** Everybody who plays, in short: for ranks, lists and opponents. */
  readonly briefs: Briefs;
  /** The server's own captains, who stand in `briefs` like players: for what they do by themselves. */
  readonly captains: Pick<Captains, 'crewOf' | 'find'>;
  /** Whether there is no such player any more: the file was deleted. A damaged one may be mended. */
  isGone(userId: number): boolean;
  isOnline(userId: number): boolean;
  /** The players of a server, or of all, whose clients are here. */
  playersOnline(gameId?: number): number[];
  /** All of another player, only to be read. */
  recordOf(userId: number): Promise<Readonly<PlayerRecord> | undefined>;
  readonly shared: SharedRecords;
  readonly replays: Replays;
  /** Moves the server's clock on for good; ends when everything has happened that was due by then. */
  passTime(ms: number): Promise<void>;
}

export interface Push {
  name: PushName;
  body: PushBody<PushName>;
}

export interface PushToOthers {
  userIds: Iterable<number>;
  name: PushName;
  /** Only worked out if one of them is online. */
  bodyOf(): PushBody<PushName>;
}

/** Whoever changes the game: a player with a request, or the server itself, whose time has come. */
export class Hand {
  readonly now: number;
  readonly calendar: Calendar;
  readonly random: Random;
  /** Guilds, seasons, chat channels: what belongs to no player. */
  readonly shared: OpenRecords;
  readonly pushesToOthers: PushToOthers[] = [];
  readonly deeds: SentDeed[] = [];
  private readonly toCaptains: SentDeed[] = [];

  constructor(readonly game: Surroundings) {
    this.now = game.now();
    this.calendar = game.calendar;
    this.random = game.random;
    this.shared = new OpenRecords(game.shared);
  }

  /** For the clients of players, as far as they are online. What is long to work out comes as a function. */
  tellOthers<P extends PushName>(userIds: Iterable<number>, name: P, body: PushBody<P> | (() => PushBody<P>)): void {
    const bodyOf = (typeof body === 'function' ? body : () => body) as () => PushBody<P>;
    this.pushesToOthers.push({ userIds, name, bodyOf });
  }

  /**
   * Does something to a player, online or away: it is saved together with this change, and happens exactly once, in the
   * player's own turn: soon, or at a later time. Who is gone misses it, and keeps nobody else from anything.
   */
  send<Details extends object>(userId: number, { name }: Deed<Details>, details: Details, at?: number): void {
    if (this.game.isGone(userId)) return;
    const deed = { userId, name, details, ...(at !== undefined && { at }) };
    if (!isCaptain(userId)) this.deeds.push(deed);
    else if (this.game.captains.find(userId) && hasAnswer(deed)) this.toCaptains.push(deed);
  }

  /** Lets the server's captains answer what was done to them: before anything is saved, so that it is saved together. */
  async hearCaptains(): Promise<void> {
    for (const deed of this.toCaptains) await answer(this, deed);
    this.toCaptains.length = 0;
  }

  /** Whether there is nothing to save or to tell. */
  get isIdle(): boolean {
    return !this.shared.isChanged && ![this.deeds, this.toCaptains, this.pushesToOthers].some(({ length }) => length);
  }
}
