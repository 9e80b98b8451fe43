import { ReminderProfessionType } from '../../data/reminders/ReminderProfessionType';
import { ReminderProxy } from '../../data/reminders/ReminderProxy';
import { AppMain } from '../../foundation/AppMain';
import { EventKeyEnum } from '../../foundation/EventKeyEnum';
import { Event } from '../../foundation/EventManager';
import { escapeText } from '../../foundation/i18n/escapeText';
import { type ChatMessage, inOwnWords } from '../../social/chat/chatData';

const privateMessage = 1;
const privateTab = 0;

/** The label of each channel that the ticker shows. */
const channels: Record<number, string | undefined> = {
  [privateMessage]: '6_chatBase_10004',
  2: '6_chatBase_10002',
  4: '6_chatBase_10005',
  5: '6_chatBase_10003',
};

/** Notes a message of another player as unread; answers the parameters of the ticker's line, none for other messages. */
export function takeChatNews(message: ChatMessage): string[] | null {
  const { id, type, content, senderInfo } = inOwnWords(message);
  const { userData, serverRedData, chatData } = AppMain.Invoke;
  const channel = channels[type];
  if (!channel || senderInfo.userId === userData.getUserInfo().userId) return null;

  const unread = serverRedData.getServerRedData();
  unread.chatRedMap ??= {};
  if (type === privateMessage) {
    const senders = unread.chatRedMap[type] ?? {};
    unread.chatRedMap[type] = Object.assign(senders, { [String(senderInfo.userId)]: id });
    if (chatData.getChatType() !== privateTab) {
      ReminderProxy.changeValue(ReminderProfessionType.CHATSINGLECHATREDPOINT);
    }
    Event.emit(EventKeyEnum.CHATTYPEDATA_UPDATE, 'pchatScrollViewRedPoint');
  } else {
    unread.chatRedMap[type] = id;
  }
  return [`<LAN>${channel}</LAN>`, escapeText(senderInfo.nickname), escapeText(content)];
}
