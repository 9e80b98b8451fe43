import { once, sortBy } from 'es-toolkit';
import { AppMain } from '../../foundation/AppMain';
import { EventKeyEnum } from '../../foundation/EventKeyEnum';
import { Event } from '../../foundation/EventManager';
import { lookUp } from '../../net/lookUp';
import type { PlayerBrief } from '../../net/protocol';
import { ChatChannel, MessageType } from './chatTypes';
import type { PrivateChatPartner } from './privateChats';

export interface ChatMessage {
  id?: number;
  /** A `MessageType`. */
  type: number;
  content: string;
  createTime?: number;
  senderInfo: Partial<PlayerBrief> & { nickname: string };
  /** Language key of what a captain of the server says. */
  key?: string;
  /** To whom a private one went. */
  receiver?: number;
  cellType?: number;
  height?: number;
  /** Where a system line leads: a jump's id. */
  jump?: number;
}

/** Where each type of message is read. */
const tabs: Record<number, number | undefined> = {
  [MessageType.private]: ChatChannel.private,
  [MessageType.server]: ChatChannel.server,
  [MessageType.cross]: ChatChannel.cross,
  [MessageType.guild]: ChatChannel.guild,
  [MessageType.system]: ChatChannel.system,
};

/** What was said in a tab, or with a partner, the oldest first. */
interface Talk {
  messages: ChatMessage[];
  /** The server was asked for it; since then whatever comes joins it. */
  isRead: boolean;
  /** Nothing older is left. */
  isWhole: boolean;
}

const mostMessages = 5000;

/** Everything that was said since the login, and what the player reads of it. */
export class chatData {
  static readonly getInstance = once(() => new chatData());

  private readonly talks = new Map<string, Talk>();
  private chatType: number = ChatChannel.server;
  private partner: PrivateChatPartner | null = null;
  private partners: PrivateChatPartner[] = [];
  private readonly sentAt = new Map<number, number>();
  /** Whose talk the guild's tab holds. */
  private guildId = 0;

  getChatType(): number {
    return this.chatType;
  }

  setChatType(type: number): void {
    this.chatType = type;
  }

  /** The partner whose lines show in the private tab. */
  getChatPrivateSingleData(): PrivateChatPartner | null {
    return this.partner;
  }

  setChatPrivateSingleData(partner: PrivateChatPartner | null): void {
    this.partner = partner;
  }

  /** Empty until it was asked for. */
  getPrivateChatList(): PrivateChatPartner[] {
    return this.partners;
  }

  setPrivateChatList(partners: PrivateChatPartner[]): void {
    this.partners = partners;
  }

  getBlackUserIdList(): number[] {
    return AppMain.Invoke.friendData.getBlockedIds();
  }

  /** When the player wrote last in a tab, in server ms; 0 for never. */
  getChatRefreshTime(tab: number): number {
    return this.sentAt.get(tab) ?? 0;
  }

  setChatRefreshTime(tab: number, time: number): void {
    this.sentAt.set(tab, time);
  }

  /** Answers by "getChatTypeData" on the bus, once the lines are there; `older` asks for those before the first. */
  getChatByTypeInfo(tab: number, userId = 0, older = false): void {
    const talk = this.talk(tab, userId);
    const isOnServer = tab !== ChatChannel.system && (tab !== ChatChannel.private || userId > 0);
    if (older ? talk.isWhole || !isOnServer : talk.isRead || !isOnServer) return this.tell('getChatTypeData', talk);
    // Announcements have no id.
    const before = older ? talk.messages.find(({ id }) => id)?.id : undefined;
    lookUp('game.chatHandler.getMessages', { tab, userId, before }, (result) => {
      const list = result.list.map(inOwnWords);
      const known = new Set(list.map(({ id }) => id));
      const others = talk.messages.filter(({ id }) => !known.has(id));
      talk.messages = sortBy([...list, ...others], [({ createTime = 0 }) => createTime]);
      talk.isRead = true;
      talk.isWhole = list.length === 0;
      this.tell('getChatTypeData', talk);
    });
  }

  /** Puts a message where it is read. */
  addSortChatInfo(message: ChatMessage): void {
    const tab = tabs[message.type] ?? ChatChannel.system;
    const talk = this.talk(tab, tab === ChatChannel.private ? partnerIn(message) : 0);
    const { createTime = 0 } = message;
    const place = talk.messages.findLastIndex((one) => (one.createTime ?? 0) <= createTime) + 1;
    // It has come with the list already.
    if (message.id !== undefined && talk.messages[place - 1]?.id === message.id) return;
    const messages = [...talk.messages.slice(0, place), inOwnWords(message), ...talk.messages.slice(place)];
    talk.messages = messages.slice(-mostMessages);
    this.tell('addSortChatInfo', talk);
  }

  cleanAllChatInfo(): void {
    this.talks.clear();
  }

  private talk(tab: number, userId = 0): Talk {
    const guildId = Number(AppMain.Invoke.userData.getUserInfo().guildId ?? 0);
    // Whoever has left a guild reads nothing of it any more, and all of it anew when they come back.
    if (guildId !== this.guildId) this.talks.delete(`${ChatChannel.guild}`);
    this.guildId = guildId;
    const key = tab === ChatChannel.private ? `private ${userId}` : `${tab}`;
    const known = this.talks.get(key) ?? { messages: [], isRead: false, isWhole: false };
    this.talks.set(key, known);
    return known;
  }

  /** Only what is read just now has to be drawn. */
  private tell(command: 'getChatTypeData' | 'addSortChatInfo', talk: Talk): void {
    if (talk !== this.talk(this.chatType, this.partner?.userId)) return;
    Event.emit(EventKeyEnum.CHATTYPEDATA_UPDATE, command, talk.messages);
  }
}

/** What captains of the server say is read in the player's language. */
export function inOwnWords(message: ChatMessage): ChatMessage {
  return message.key ? { ...message, content: AppMain.Invoke.i18n._getLabel(message.key) } : message;
}

/** Whom a private message is exchanged with. */
export function partnerIn({ senderInfo, receiver = 0 }: ChatMessage): number {
  const isOwn = senderInfo.userId === AppMain.Invoke.userData.getUserInfo().userId;
  return (isOwn ? receiver : senderInfo.userId) ?? 0;
}
