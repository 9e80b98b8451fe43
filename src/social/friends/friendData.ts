import { once } from 'es-toolkit';
import type { FriendEntry } from '../../net/protocol';

interface FriendInfo {
  /** Missing until the lists were asked for. */
  friendList?: FriendEntry[];
  blockList?: { userId: number; [field: string]: unknown }[];
  /** Gifts of the day. */
  sentNum?: number;
  openedNum?: number;
}

/** The player's friends and blacklist, as last fetched. */
export class friendData {
  static readonly getInstance = once(() => new friendData());

  /** What waits, as the server told it last. */
  requestNum = 0;
  giftNum = 0;

  private info: FriendInfo = {};
  private blocked: ReadonlySet<number> = new Set();

  getFriendInfo(): FriendInfo {
    return this.info;
  }

  setFriendInfo(info: FriendInfo): void {
    this.info = info;
    if (info.blockList) this.blocked = new Set(info.blockList.map(({ userId }) => userId));
  }

  /** The next reader fetches the lists again. Who is blocked stays so meanwhile. */
  cleanFriendInfo(): void {
    this.info = {};
  }

  isBlocked(userId: number): boolean {
    return this.blocked.has(userId);
  }

  getBlockedIds(): number[] {
    return [...this.blocked];
  }
}
