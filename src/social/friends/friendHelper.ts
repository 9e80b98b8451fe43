/*
 * Sends the friend requests to the server and keeps friendData and the reminders in step with the
 * answers. friendList and getRequests store what came, then mark the reminders as changed, and
 * only then call back, so the caller finds fresh data. registerReminder ties the stored counts to
 * the reminders and fetches the lists again when the server pushes on_friend. Blocking also
 * reaches into the chat: it empties the stored lines and emits an event that the chat screen
 * listens to.
 */
import { debounce } from 'es-toolkit';
import { ReminderProfessionType as Kind } from '../../data/reminders/ReminderProfessionType';
import { ReminderProxy } from '../../data/reminders/ReminderProxy';
import { AppMain } from '../../foundation/AppMain';
import { settingsOf } from '../../foundation/config/Tables';
import { EventKeyEnum } from '../../foundation/EventKeyEnum';
import { Event } from '../../foundation/EventManager';
import { lookUp } from '../../net/lookUp';
import type { FriendEntry, ItemEntry } from '../../net/protocol';
import { requestOnce } from '../../net/requestOnce';

const pause = 200;
/** The next in the list is dealt with at once. */
const quietly = { isQuiet: true };
/**
 * These are the kinds that registerReminder gives a command; one added there belongs here too, or
 * markChanged won't refresh it.
 */
const kinds = [Kind.FriendServer, Kind.FriendReq, Kind.friendGive, Kind.friendSendGift];

export const friendSetting = (id: 'blacklist_limit' | 'friend_limit' | 'give_limit'): number =>
  settingsOf(AppMain.Invoke.Config, 'friendConfig')[id][0];

/** Friends, requests, gifts and the blacklist. */
export class friendHelper {
  static friendList(callback?: () => void, owner?: unknown): void {
    // requestNum is kept apart from the lists, so it outlives cleanFriendInfo.
    lookUp('game.friendHandler.getList', {}, ({ requestNum, ...info }) => {
      const { friendData } = AppMain.Invoke;
      friendData.setFriendInfo(info);
      friendData.requestNum = requestNum;
      friendData.giftNum = info.friendList.filter(({ hasGift }) => hasGift).length;
      friendHelper.markChanged();
      callback?.call(owner);
    });
  }

  static getRequests(done: (list: FriendEntry[]) => void): void {
    lookUp('game.friendHandler.getRequests', {}, ({ list }) => {
      AppMain.Invoke.friendData.requestNum = list.length;
      friendHelper.markChanged();
      done(list);
    });
  }

  /** Others about as far, for whoever looks for company. */
  static getSuggestions(done: (list: FriendEntry[]) => void): void {
    lookUp('game.friendHandler.getSuggestions', {}, ({ list }) => done(list));
  }

  static search(userId: number, done: (list: FriendEntry[]) => void): void {
    lookUp('game.friendHandler.search', { userId }, ({ list }) => done(list));
  }

  /** The result's `blockList` holds those who can't be asked. */
  static friendAddFriend(
    userIds: number[],
    callback?: (result: { blockList?: { userId: number }[] }) => void,
    owner?: unknown,
  ): void {
    requestOnce('game.friendHandler.add', { userIds }, (result) => callback?.call(owner, result), undefined, quietly);
  }

  /** The result is empty once they are blocked. */
  static friendAddBlack(userIds: number[], callback?: (result: object) => void, owner?: unknown): void {
    requestOnce('game.friendHandler.block', { userIds }, (result) => {
      const { friendData } = AppMain.Invoke;
      // The lists are changed here at once, so isBlocked answers true before the server's lists
      // come back. Taking the ids out first prevents doubles: 5 and 7 blocked, with 7 and 9 added,
      // give 5, 7, 9. A friendList not fetched yet stays missing.
      const { friendList, blockList = [], ...info } = friendData.getFriendInfo();
      const others = blockList.filter(({ userId }) => !userIds.includes(userId));
      friendData.setFriendInfo({
        ...info,
        friendList: friendList?.filter(({ userId }) => !userIds.includes(userId)),
        blockList: [...others, ...userIds.map((userId) => ({ userId }))],
      });
      // What they have said goes, too, and their requests and gifts no longer count.
      AppMain.Invoke.chatData.cleanAllChatInfo();
      friendHelper.friendList();
      callback?.call(owner, result);
      // This must follow cleanAllChatInfo, because the chat screen asks for its lines again as
      // soon as it hears of it.
      Event.emit(EventKeyEnum.CHATTYPEDATA_UPDATE, 'friendAddBlack', userIds);
    });
  }

  static acceptOrRefuse(answer: 'accept' | 'refuse', userIds: number[], done: () => void): void {
    requestOnce(`game.friendHandler.${answer}`, { userIds }, done, undefined, quietly);
  }

  static remove(userIds: number[], done: () => void): void {
    requestOnce('game.friendHandler.remove', { userIds }, done);
  }

  static unblock(userIds: number[], done: () => void): void {
    requestOnce('game.friendHandler.unblock', { userIds }, () => {
      // The stored lines are dropped, so the chat has to ask anew. friendData keeps its blocked
      // ids until setFriendInfo brings another blockList.
      AppMain.Invoke.chatData.cleanAllChatInfo();
      done();
    });
  }

  static sendGift(userIds: number[], done: () => void): void {
    requestOnce('game.friendHandler.sendGift', { userIds }, done, undefined, quietly);
  }

  static receiveGift(userIds: number[], done: (rewards: ItemEntry[]) => void): void {
    requestOnce('game.friendHandler.receiveGift', { userIds }, ({ rewards }) => done(rewards), undefined, quietly);
  }

  /** Whom a gift can go out to today. */
  static giftless(): number[] {
    const { friendList = [], sentNum = 0 } = AppMain.Invoke.friendData.getFriendInfo();
    // One limit serves gifts sent here and gifts opened in mayOpen. With a limit of 20 and 20
    // sent, nobody is left to give to; lists not fetched yet also give nobody.
    if (sentNum >= friendSetting('give_limit')) return [];
    return friendList.filter(({ isGifted }) => !isGifted).map(({ userId }) => userId);
  }

  /** Whether gifts that have come can be opened today. */
  static mayOpen(): boolean {
    // Before the lists are fetched openedNum counts as 0.
    return (AppMain.Invoke.friendData.getFriendInfo().openedNum ?? 0) < friendSetting('give_limit');
  }

  static registerReminder(): void {
    const store = () => AppMain.Invoke.friendData;
    // The server has told of something that the lists don't have yet.
    let hasNews = false;
    // Commands are functions, so each reads the current state when it is called instead of keeping
    // an old number.
    ReminderProxy.registerCommand(Kind.FriendServer, () => hasNews);
    ReminderProxy.registerCommand(Kind.FriendReq, () => store().requestNum);
    ReminderProxy.registerCommand(Kind.friendGive, () => friendHelper.mayOpen() && store().giftNum);
    ReminderProxy.registerCommand(Kind.friendSendGift, () => friendHelper.giftless().length);
    // In the evening gifts come by the dozen.
    const readAgain = debounce(() => {
      friendHelper.friendList(() => {
        hasNews = false;
        Event.emit(EventKeyEnum.switch_friend, 'update_friendList');
      });
    }, pause);
    AppMain.Invoke.Net.on('on_friend', () => {
      hasNews = true;
      // Each push starts the pause anew: pushes at 0, 100 and 150 milliseconds lead to one fetch
      // at about 350.
      readAgain();
    });
  }

  private static markChanged(): void {
    ReminderProxy.changeValues(kinds);
  }
}
