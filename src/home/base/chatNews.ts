/*
 * Decides whether an incoming chat message becomes news. A message without a channel label, or one
 * the player sent, is dropped before anything changes. Otherwise its id is stored in the shared
 * chatRedMap and three strings come back: the channel, the sender's name and the text.
 */
import { ReminderProfessionType } from '../../data/reminders/ReminderProfessionType';
import { ReminderProxy } from '../../data/reminders/ReminderProxy';
import { AppMain } from '../../foundation/AppMain';
import { EventKeyEnum } from '../../foundation/EventKeyEnum';
import { Event } from '../../foundation/EventManager';
import { escapeText } from '../../foundation/i18n/escapeText';
import { type ChatMessage, inOwnWords } from '../../social/chat/chatData';
import { ChatChannel, MessageType } from '../../social/chat/chatTypes';

/** The label of each channel that the ticker shows. */
const channels: Record<number, string | undefined> = {
  [MessageType.private]: '6_chatBase_10004',
  [MessageType.server]: '6_chatBase_10002',
  [MessageType.cross]: '6_chatBase_10005',
  [MessageType.guild]: '6_chatBase_10003',
};

/** Notes a message of another player as unread; answers the parameters of the ticker's line, none for other messages. */
export function takeChatNews(message: ChatMessage): string[] | null {
  const { id, type, content, senderInfo } = inOwnWords(message);
  const { userData, serverRedData, chatData } = AppMain.Invoke;
  const channel = channels[type];
  if (!channel || senderInfo.userId === userData.getUserInfo().userId) return null;

  const unread = serverRedData.getServerRedData();
  unread.chatRedMap ??= {};
  // Private messages are kept per sender, the other channels keep one id each. Message 57 from
  // user 12 is stored as { '12': 57 }, and a later 60 from the same user replaces the 57.
  if (type === MessageType.private) {
    const senders = unread.chatRedMap[type] ?? {};
    unread.chatRedMap[type] = Object.assign(senders, { [String(senderInfo.userId)]: id });
    // The reminder is raised only while another channel is chosen; the event below goes out either
    // way.
    if (chatData.getChatType() !== ChatChannel.private) {
      ReminderProxy.changeValue(ReminderProfessionType.CHATSINGLECHATREDPOINT);
    }
    Event.emit(EventKeyEnum.CHATTYPEDATA_UPDATE, 'pchatScrollViewRedPoint');
  } else {
    unread.chatRedMap[type] = id;
  }
  return [`<LAN>${channel}</LAN>`, escapeText(senderInfo.nickname), escapeText(content)];
}
