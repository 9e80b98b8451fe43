/*
 * Keeps the list of private chat partners on this device and opens a conversation with one of
 * them. openPrivateChat turns away blocked people, stores a partner who is new, and then either
 * tells the chat screen that is already there or loads it. The stored list belongs to the
 * logged-in player, as the key holds the user id.
 */
import { AppMain } from '../../foundation/AppMain';
import { TooltipText } from '../../foundation/dialogs/TooltipText';
import { EventKeyEnum } from '../../foundation/EventKeyEnum';
import { Event } from '../../foundation/EventManager';
import { StorageEx } from '../../foundation/tools/StorageEx';
import type { PlayerBrief } from '../../net/protocol';
import type { chatPrefab as ChatScreen } from './chatPrefab';
import { chatSetting } from './chatSettings';
import { ChatChannel } from './chatTypes';

/** Somebody whom the player writes to. */
export interface PrivateChatPartner {
  userId: number;
  headIcon: number | string;
  name: string;
  headFrame: number | string;
  gender: number | string;
  /** The one whose lines show. */
  select?: boolean;
}

const chatPrefab = 'mainScene/prefabs/chatPrefab/chatPrefab';

/**
 * The spelling is part of the key: another one would no longer find the lists already stored.
 */
const storageKey = () => `user_${AppMain.Invoke.userData.getUserInfo().userId}_prvateChat`;

/** The partners as this device knows them, the blocked ones included. */
export const storedPartners = (): PrivateChatPartner[] => StorageEx.getObject<PrivateChatPartner[]>(storageKey()) ?? [];

export function storePartners(partners: PrivateChatPartner[]): void {
  // select is dropped, as it only says whose lines show on the screen at the moment.
  StorageEx.set(storageKey(), JSON.stringify(partners.map(({ select, ...partner }) => partner)));
}

export type Person = Pick<PlayerBrief, 'userId' | 'flag' | 'nickname' | 'headFrame' | 'gender'>;

export const partnerOf = ({ userId, flag, nickname, headFrame, gender }: Person): PrivateChatPartner => ({
  userId,
  headIcon: flag,
  name: nickname,
  headFrame,
  gender,
});

/** Whether the player reads the server's channel just now. */
export const isServerChatOpen = (): boolean =>
  Boolean(AppMain.Invoke.Loader.findPrefabNode(chatPrefab)) &&
  AppMain.Invoke.chatData.getChatType() === ChatChannel.server;

/** Opens the conversation with somebody, or tells why not. */
export function openPrivateChat(person: Person): boolean {
  const { friendData, Loader } = AppMain.Invoke;
  const known = storedPartners();
  if (friendData.isBlocked(person.userId)) {
    TooltipText.i18nShow('1_friend_100030');
    return false;
  }
  const partner = partnerOf(person);
  // Somebody known already is neither stored twice nor held up by the limit.
  if (!known.some(({ userId }) => userId === partner.userId)) {
    if (known.length > chatSetting('max_show_num')) {
      TooltipText.i18nShow('1_chat_100011');
      return false;
    }
    storePartners([...known, partner]);
  }
  const chat = Loader.findPrefabNode(chatPrefab);
  if (chat) {
    // It may lie beneath the screen that asks.
    chat.parent!.addChild(chat);
    Event.emit(EventKeyEnum.CHATTYPEDATA_UPDATE, 'privateChatJump', partner);
  } else {
    // The callback hands the partner to the new screen, which either keeps it until start or jumps
    // at once. The answer below doesn't wait for the loading.
    Loader.loadPrefab(chatPrefab, 'Canvas', (node) => {
      node.getComponent<ChatScreen>('chatPrefab')?.setPrivateChatJumpData(partner);
    });
  }
  return true;
}
