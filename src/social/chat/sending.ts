/*
 * Sends what the player writes to the open tab, after a row of checks: the cooldown, the developer
 * sign, the cleaned text, and then what the tab itself demands, such as a partner, a level or a
 * guild. A text that passes notes the time through setChatRefreshTime, from which cooldownOf later
 * reckons the wait. The Boolean answer tells the input whether to empty itself, not whether
 * something was sent.
 */
import { AppMain } from '../../foundation/AppMain';
import { TooltipText } from '../../foundation/dialogs/TooltipText';
import { AppConst } from '../../foundation/settings/AppConst';
import { chatHelper } from './chatHelper';
import { type ChatSetting, chatSetting } from './chatSettings';
import { ChatChannel } from './chatTypes';

const speeds: Record<number, ChatSetting | undefined> = {
  [ChatChannel.private]: 'message_speed_private',
  [ChatChannel.server]: 'message_speed_all',
  [ChatChannel.cross]: 'message_speed_cross',
  [ChatChannel.guild]: 'message_speed_guild',
};

/** Seconds between two lines in a tab, and how many of them are still to pass. */
export function cooldownOf(tab: number): { all: number; left: number } {
  // The system tab has no entry, so all is 0 there.
  const speed = speeds[tab];
  const all = speed ? chatSetting(speed) : 0;
  const { chatData, userData } = AppMain.Invoke;
  // Only full seconds count as passed: with a wait of 10, after 3.9 seconds left is still 7.
  const passed = Math.floor((userData.getServerTime() - chatData.getChatRefreshTime(tab)) / 1000);
  return { all, left: Math.max(0, all - passed) };
}

/** Nobody pretends to be the system: what stands between two tags goes with them. Blocked words are masked. */
const cleaned = (written: string) =>
  AppMain.Invoke.SensitiveWordFilter.replaceSensitiveWord(written.replace(/<([^>]*)>.*?<\/\1>/g, ''));

/**
 * Needs one character that is no space, control or format character or combining mark; a text of
 * zero-width spaces alone fails.
 */
const visible = /[^\s\p{C}\p{M}]/u;

const developerSign = '$';

/** Sends what the player wrote to the tab that is open, or tells why not. Answers whether the input may be emptied. */
export function sendWritten(written: string): boolean {
  const { chatData, friendData, Loader, userData } = AppMain.Invoke;
  const tab = chatData.getChatType();
  const { all, left } = cooldownOf(tab);
  if (left > 0) return refuse('6_chat_10001', all);
  if (AppConst.ENABLE_GM && written === developerSign) {
    Loader.loadPrefab('testScene/prefabs/GM', 'Canvas');
    return false;
  }
  const text = cleaned(written);
  // Nothing is sent and no cooldown starts, but the input is emptied.
  if (!visible.test(text)) return true;
  const level = userData.getLevel();
  const send = (way: () => void) => {
    chatData.setChatRefreshTime(tab, userData.getServerTime());
    way();
    return true;
  };
  if (tab === ChatChannel.private) {
    const partner = chatData.getChatPrivateSingleData();
    if (partner && !friendData.isBlocked(partner.userId)) {
      return send(() => chatHelper.sendMsgByPrivate(partner.userId, text));
    }
    TooltipText.i18nShow(partner ? '1_friend_100030' : '1_chat_100010');
    return true;
  }
  if (tab === ChatChannel.server) {
    const least = chatSetting('all_server_chat_unlock_lv');
    return level < least ? refuse('1_chat_100008', least) : send(() => chatHelper.sendMsgByPublic(text));
  }
  if (tab === ChatChannel.cross) {
    const least = chatSetting('cross_server_chat_unlock_lv');
    return level < least ? refuse('1_chat_100009', least) : send(() => chatHelper.sendMsgByCross(text));
  }
  // The system tab takes no lines; the text stays in the input.
  if (tab !== ChatChannel.guild) return false;
  const hasGuild = Number(userData.getUserInfo().guildId) > 0;
  return hasGuild ? send(() => chatHelper.sendMsgByGuild(text)) : refuse('1_chat_100007');
}

function refuse(key: string, ...params: number[]): false {
  TooltipText.i18nShow(key, params);
  return false;
}
