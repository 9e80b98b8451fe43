import { once } from 'es-toolkit';

export interface FriendInfo {
  /** Missing until the lists were asked for. */
  friendList?: { userId: number; [field: string]: unknown }[];
  blockList?: { userId: number; [field: string]: unknown }[];
}

/** The player's friends and blacklist, as last fetched. */
export class friendData {
  static readonly getInstance = once(() => new friendData());

  private info: FriendInfo = {};

  getFriendInfo(): FriendInfo {
    return this.info;
  }

  setFriendInfo(info: FriendInfo): void {
    this.info = info;
  }

  /** The next reader fetches the lists again. */
  cleanFriendInfo(): void {
    this.info = {};
  }
}
