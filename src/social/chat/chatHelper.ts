import { mergeWith, orderBy, pickBy } from 'es-toolkit';
import { ReminderProfessionType as Kind } from '../../data/reminders/ReminderProfessionType';
import { ReminderProxy } from '../../data/reminders/ReminderProxy';
import { AppMain } from '../../foundation/AppMain';
import { EventKeyEnum } from '../../foundation/EventKeyEnum';
import { Event } from '../../foundation/EventManager';
import { StorageEx } from '../../foundation/tools/StorageEx';
import { lookUp } from '../../net/lookUp';
import type { Message, RouteName } from '../../net/protocol';
import { requestEach } from '../../net/requestEach';
import { type ChatMessage, partnerIn } from './chatData';
import { MessageType } from './chatTypes';
import { type Person, type PrivateChatPartner, partnerOf, storedPartners, storePartners } from './privateChats';

type Sent = 'sendPublic' | 'sendCross' | 'sendGuild' | 'sendPrivate' | 'removeChatUser';

const kinds = [Kind.CHATALLREDPOINT, Kind.CHATSINGLECHATREDPOINT, Kind.CHATSINGLECHATPEOREDPOINT];

/** The last line of each partner that the player has read: kept on this device, and on the server for the others. */
type SeenLines = Record<string, number>;
const seenNote = 'chatSeen';
const seenKey = () => `user_${AppMain.Invoke.userData.getUserInfo().userId}_chatSeen`;
const seenLines = () => StorageEx.getObject<SeenLines>(seenKey()) ?? {};

/** The last line that came from each partner, by their ids. */
function lastLines(): Record<string, number> {
  const unread = AppMain.Invoke.serverRedData.getServerRedData();
  unread.chatRedMap ??= {};
  unread.chatRedMap[MessageType.private] ??= {};
  return unread.chatRedMap[MessageType.private] as Record<string, number>;
}

/** What is said goes out; whatever the server makes of it comes back to everybody, the player included. */
export class chatHelper {
  static sendMsgByPrivate(userId: number, text: string): void {
    send('sendPrivate', { userId, text });
  }

  static sendMsgByPublic(text: string): void {
    send('sendPublic', { text });
  }

  static sendMsgByCross(text: string): void {
    send('sendCross', { text });
  }

  static sendMsgByGuild(text: string): void {
    send('sendGuild', { text });
  }

  /**
   * Whoever has written while the player was away, or on another device, is a partner here, too. The others may have
   * changed their names and looks.
   */
  static getPrivateList(callback?: () => void, owner?: unknown): void {
    lookUp('game.userHandler.getClientData', { key: [seenNote] }, ({ data }) => {
      const elsewhere = (data[seenNote] ?? {}) as SeenLines;
      const seen = mergeWith(seenLines(), elsewhere, (here = 0, there) => Math.max(here, there));
      StorageEx.set(seenKey(), JSON.stringify(seen));
      chatHelper.markChanged();
    });
    lookUp('game.chatHandler.getPrivateList', {}, ({ list: partners }) => {
      const list = partners.map(({ lastId, ...partner }) => partner);
      const all = [...storedPartners(), ...list].map((partner) => [partner.userId, partner] as const);
      storePartners([...new Map(all).values()]);
      AppMain.Invoke.chatData.setPrivateChatList(list);
      Object.assign(lastLines(), Object.fromEntries(partners.map(({ userId, lastId }) => [userId, lastId])));
      chatHelper.markChanged();
      Event.emit(EventKeyEnum.CHATTYPEDATA_UPDATE, 'privateChatNewChat');
      callback?.call(owner);
    });
  }

  static removeChatUser(userId: number): void {
    send('removeChatUser', { userId });
    chatHelper.markChanged();
  }

  /** Whoever is talked to comes first, then whoever has written last. */
  static orderPartners(): void {
    const last = lastLines();
    const selected = AppMain.Invoke.chatData.getChatPrivateSingleData()?.userId;
    const isSelected = ({ userId }: PrivateChatPartner) => userId === selected;
    storePartners(orderBy(storedPartners(), [isSelected, ({ userId }) => last[userId] ?? 0], ['desc', 'desc']));
  }

  /** The player reads what a partner has written. */
  static markSeen(userId: number): void {
    const seen = seenLines();
    const last = lastLines()[userId] ?? 0;
    if ((seen[userId] ?? 0) >= last) return;
    const known = pickBy({ ...seen, [userId]: last }, (_, partner) => partner in lastLines());
    StorageEx.set(seenKey(), JSON.stringify(known));
    AppMain.Invoke.Net.request('game.userHandler.setClientData', { data: { [seenNote]: known } }, undefined, true);
    chatHelper.markChanged();
  }

  static registerReminder(): void {
    const isUnread = (userId: number, seen = seenLines()) =>
      !AppMain.Invoke.friendData.isBlocked(userId) && (lastLines()[userId] ?? 0) > (seen[userId] ?? 0);
    // What a partner has written who was removed nobody can read any more.
    const anyUnread = () => {
      const seen = seenLines();
      return storedPartners().some(({ userId }) => isUnread(userId, seen));
    };
    ReminderProxy.registerCommand(Kind.CHATALLREDPOINT, anyUnread);
    ReminderProxy.registerCommand(Kind.CHATSINGLECHATREDPOINT, anyUnread);
    ReminderProxy.registerCommand(Kind.CHATSINGLECHATPEOREDPOINT, (userId) => isUnread(userId as number));
    AppMain.Invoke.Net.on('on_chat', ({ list }) => {
      for (const message of list) chatHelper.hear(message);
    });
  }

  private static hear(message: ChatMessage): void {
    const { friendData, chatData } = AppMain.Invoke;
    if (friendData.isBlocked(message.senderInfo.userId ?? 0)) return;
    chatData.addSortChatInfo(message);
    if (message.type === MessageType.private) welcomePartner(message);
    Event.emit(EventKeyEnum.MAINPAGECHATNEWS, message);
  }

  private static markChanged(): void {
    ReminderProxy.changeValues(kinds);
  }
}

function send<R extends `game.chatHandler.${Sent}` & RouteName>(what: Sent, message: Message<R>): void {
  requestEach(`game.chatHandler.${what}` as R, message);
}

/** Who writes for the first time joins the partners. */
function welcomePartner(message: ChatMessage): void {
  const { senderInfo } = message;
  const known = storedPartners();
  if (partnerIn(message) !== senderInfo.userId || known.some(({ userId }) => userId === senderInfo.userId)) return;
  storePartners([...known, partnerOf(senderInfo as Person)]);
  Event.emit(EventKeyEnum.CHATTYPEDATA_UPDATE, 'privateChatNewChat');
}
