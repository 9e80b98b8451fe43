import { once } from 'es-toolkit';

/** Red-dot flags that the server computes for features whose own data the client hasn't loaded yet. */
interface ServerRedMaps {
  guildRedMap?: Partial<
    Record<'newMember' | 'sendGift' | 'receiveGift' | 'bossChallenge' | 'donate', boolean | number>
  >;
  /** Message type to the id of its last message; type 1 (private) holds a map of sender's user id to last message. */
  chatRedMap?: Record<string, unknown>;
  pvpIngRedMap?: Partial<Record<'bReceiveGift' | 'bFreeCount', boolean | number>>;
}

/** Both records are handed out live: callers write into them. */
export class serverRedData {
  static readonly getInstance = once(() => new serverRedData());

  private readonly redMaps: ServerRedMaps = {};
  private readonly takenOver: Partial<Record<keyof ServerRedMaps, boolean>> = {};

  getServerRedData(): ServerRedMaps {
    return this.redMaps;
  }

  /** A feature sets the flag of its map once it has its own data and counts its dots itself. */
  getCTakeoverSRedMap(): Partial<Record<keyof ServerRedMaps, boolean>> {
    return this.takenOver;
  }
}
