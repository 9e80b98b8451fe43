/*
 * Tests the chat's screen against a test server, from typing a line to the dots of private
 * partners. All tests share one login, and each opens the screen anew with an empty store. Where
 * the server's answer has to be exact, Net.request is replaced by a stub that answers at once, so
 * the lines are in the store when the call returns. What is drawn is read from the cells after a
 * frame has run.
 */
import { afterAll, afterEach, beforeAll, beforeEach, expect, test, vi } from 'vitest';
import { captainId } from '../../../server/captains/Captain';
import { startTestClient } from '../../app/startTestClient';
import { ReminderProfessionType as Kind } from '../../data/reminders/ReminderProfessionType';
import { ReminderProxy } from '../../data/reminders/ReminderProxy';
import { game } from '../../engine/Game';
import type { Node } from '../../engine/node/Node';
import { liveLabels } from '../../engine/text/Label';
import { AppMain } from '../../foundation/AppMain';
import { TooltipText } from '../../foundation/dialogs/TooltipText';
import { EventKeyEnum } from '../../foundation/EventKeyEnum';
import { Event } from '../../foundation/EventManager';
import { StorageEx } from '../../foundation/tools/StorageEx';
import { type ChatMessage, chatData } from './chatData';
import { chatHelper } from './chatHelper';
import { chatListItem } from './chatListItem';
import { ChatChannel } from './chatTypes';
import { openPrivateChat, partnerOf, storedPartners, storePartners } from './privateChats';

const path = 'mainScene/prefabs/chatPrefab/chatPrefab';
const store = () => chatData.getInstance();
let client: Awaited<ReturnType<typeof startTestClient>>;
let chat: Node;
let toast: ReturnType<typeof vi.spyOn>;

beforeAll(async () => {
  client = await startTestClient();
  await client.request('game.userHandler.modifyUserData', { nickname: 'Ilsa' });
  await client.request('game.testHandler.setPlayer', { level: 30 });
});
beforeEach(async () => {
  toast = vi.spyOn(TooltipText, 'i18nShow').mockImplementation(() => {});
  // Spying again on a method that is spied on already gives back the same spy with its old calls,
  // so these are cleared.
  toast.mockClear();
  // Only the talks go. The selected partner and the times of the last lines sent outlive a test.
  store().cleanAllChatInfo();
  chat = await client.open(path, 'Canvas');
});
afterEach(() => AppMain.Invoke.Loader.nodeTopRemoveAllChildren());
afterAll(() => client.stop());

/**
 * The cells in use, not the lines of the talk: the list draws only those around what is in sight.
 */
const rows = () =>
  chat
    .getComponentsInChildren(chatListItem)
    .filter(({ node }) => node.activeInHierarchy)
    .map(({ node }) => node);
const texts = () => rows().map((row) => row.find('_labText')!.$Label.string);
const input = () => chat.find('_editText')!.$EditBox;
/**
 * Goes the player's way, through the input and the button, so the checks before sending are tested
 * as well.
 */
const write = (text: string) => {
  input().type(text);
  game.touch.tap(chat.find('_btnSend')!);
};

test('a line comes back from the server as plain characters; the next one waits, and stays in the input', async () => {
  await client.pass(() => rows().length);
  write('<b>nothing</b> <color=#ff0000>red');
  // The whole text has to match: the b element is gone with its content and the space behind it,
  // while the color tag comes back as letters instead of colouring anything.
  await client.pass(() => texts().includes('<color=#ff0000>red'));
  expect(input().string).toBe('');
  write('too soon');
  // The refused line is still in the input, and the toast got its key with the list of values for
  // it.
  expect([toast.mock.lastCall, input().string]).toEqual([['6_chat_10001', [10]], 'too soon']);
  // Nothing to see is nothing to say.
  store().setChatRefreshTime(ChatChannel.server, 0);
  const send = vi.spyOn(chatHelper, 'sendMsgByPublic');
  // trim leaves a zero-width space standing, so this text isn't empty by that measure alone. The
  // wait was ended above, so that only the missing text can hold it back.
  write(' \u200b ');
  expect(send).not.toHaveBeenCalled();
});

test('at a keyboard Enter sends a line, and the next one can be typed at once', () => {
  // Emptying the store doesn't reset this time, and a line sent by an earlier test could still
  // make this one wait.
  store().setChatRefreshTime(ChatChannel.server, 0);
  input().focus();
  input().type('Anybody here?');
  input().enter();
  expect([input().string, input().editing]).toEqual(['', true]);
});

/**
 * The number serves as id and as time, so a higher one is also a later one. The senders' ids run
 * from 0 to 6.
 */
const line = (number: number): ChatMessage => ({
  id: number,
  type: 2,
  createTime: number,
  content: `line ${number}`,
  senderInfo: { userId: number % 7, nickname: 'Somebody' },
});

test('five thousand lines need no more cells than fifty, a thousand more are drawn at once, and the newest stay in sight', async () => {
  await client.pass(() => rows().length);
  // Twice the present time puts these lines behind whatever the server itself may have sent, as
  // the store sorts by time.
  const begin = Date.now() * 2;
  // Reads a talk of that many lines as after a new login: the first is begin, the last begin +
  // count - 1.
  const readAnew = (count: number) => {
    const talk = Array.from({ length: count }, (_, i) => line(begin + i));
    const spy = vi.spyOn(AppMain.Invoke.Net, 'request').mockImplementation((_route, _message, done) => {
      done?.({ code: 200, result: { list: talk } } as never);
    });
    // Without this the tab would count as read, and the store would answer from memory and not ask
    // the stub.
    store().cleanAllChatInfo();
    store().getChatByTypeInfo(ChatChannel.server);
    spy.mockRestore();
    game.run(0.05);
  };
  readAnew(5000);
  expect(texts()).toContain(`line ${begin + 4999}`);
  // The store keeps 5000 lines, so each new one pushes out the oldest: at the end it holds begin +
  // 1000 to begin + 5999.
  for (let more = 0; more < 1000; more++) store().addSortChatInfo(line(begin + 5000 + more));
  game.run(0.05);
  expect([texts().includes(`line ${begin + 5999}`), rows().length < 20]).toEqual([true, true]);

  // Whoever reads further up isn't torn away by what comes, nor by a new login, but sees what they write.
  const list = chat.find('_lines')!;
  list.$ScrollView.scrollToOffset({ y: 3000 }, 0);
  game.run(0.1);
  // Sets, since the order of the cells needn't be that of the lines.
  const read = new Set(texts());
  store().addSortChatInfo(line(begin + 6000));
  game.run(0.05);
  expect(new Set(texts())).toEqual(read);
  // A list from the server isn't cut to 5000: the talk now starts at begin again, with 1001 more
  // lines ahead of those being read, and the same ones must stay in sight.
  readAnew(6002);
  expect(new Set(texts())).toEqual(read);
  const { userId } = AppMain.Invoke.userData.getUserInfo();
  // The player's own id makes the difference: this line brings the list to its end, which the one
  // from somebody else above did not.
  store().addSortChatInfo({ ...line(begin + 6002), senderInfo: { userId, nickname: 'Me' } });
  game.run(0.05);
  expect(texts()).toContain(`line ${begin + 6002}`);
});

test('a line whose letters have yet to be fetched shows with them', async () => {
  await client.pass(() => rows().length);
  const news = line(Date.now() * 2);
  store().addSortChatInfo(news);
  // Lays out every live label between the news and the next frame; the new line still has to show
  // in that frame.
  for (const label of liveLabels) label.layOut();
  game.run(0.05);
  expect(texts()).toContain(news.content);
});

test('an announcement stands where it was made, though the talk around it is read later', () => {
  const begin = Date.now() * 2;
  const [first, last] = [line(begin), line(begin + 20)];
  const spy = vi.spyOn(AppMain.Invoke.Net, 'request').mockImplementation((_route, _message, done) => {
    done?.({ code: 200, result: { list: [first, last] } } as never);
  });
  store().cleanAllChatInfo();
  // Comes before the tab was read. Without an id it can't be matched with a line of the list, so
  // the store keeps it, and its time, begin + 10, puts it between the two.
  store().addSortChatInfo({ ...line(begin + 10), id: undefined, content: 'news', cellType: 2 });
  const told: string[][] = [];
  const hear = (_command: string, list?: unknown) => told.push((list as ChatMessage[]).map(({ content }) => content));
  // Listens only from here on, so the event of the announcement itself isn't among what is told.
  Event.on(EventKeyEnum.CHATTYPEDATA_UPDATE, hear);
  store().getChatByTypeInfo(ChatChannel.server);
  Event.off(EventKeyEnum.CHATTYPEDATA_UPDATE, hear);
  spy.mockRestore();
  expect(told).toEqual([[first.content, 'news', last.content]]);
});

test('whoever comes to another guild, or back, reads what is said there, not in the one before', async () => {
  // This is the object the store reads the guild from, so changing it is enough to change the
  // guild.
  const info = AppMain.Invoke.userData.getUserInfo();
  // Answers with a line that bears the guild's number, or with none for a player without a guild.
  const asked = vi.spyOn(AppMain.Invoke.Net, 'request').mockImplementation((_route, _message, done) => {
    done?.({ code: 200, result: { list: info.guildId ? [line(info.guildId as number)] : [] } } as never);
  });
  for (const guildId of [1, 1, 2, 1]) {
    info.guildId = guildId;
    store().getChatByTypeInfo(ChatChannel.guild);
  }
  // Guild 1 is asked for, then answered from memory; 2 is asked for, and 1 once more, as its talk
  // was dropped on leaving.
  expect(asked).toHaveBeenCalledTimes(3);
  game.touch.tap(chat.find('_tabGuild')!);
  await client.pass(() => texts().includes('line 1'));
  info.guildId = 0;
  Event.emit(EventKeyEnum.change_userData, { guildId: 0 });
  await client.pass(() => !rows().length);
  asked.mockRestore();
});

test('who writes in private becomes a partner with a dot, until they are read, or blocked', async () => {
  const [one, other] = [captainId(1, 290), captainId(1, 291)].map((userId) => ({
    userId,
    nickname: `Captain ${userId}`,
    flag: '1',
    headFrame: 1,
    gender: '1',
  }));
  // Takes back the very object that was put into the server's data, so what is written to it later
  // is seen by the reminders.
  const { chatRedMap = {} } = Object.assign(AppMain.Invoke.serverRedData.getServerRedData(), { chatRedMap: {} });
  // The numbers are the ids of the last line from each partner; nothing is noted as seen yet, so
  // both count as unread.
  Object.assign(chatRedMap, { 1: { [one.userId]: 5, [other.userId]: 6 } });
  storePartners([one, other].map(partnerOf));
  const dots = () =>
    [one, other].map(({ userId }) => ReminderProxy.getReminderCount(Kind.CHATSINGLECHATPEOREDPOINT, userId));
  // The common dot only says whether anybody is unread: 1 for two partners, not 2.
  expect([dots(), ReminderProxy.getReminderCount(Kind.CHATALLREDPOINT)]).toEqual([[1, 1], 1]);
  openPrivateChat(other);
  await client.pass(() => store().getChatPrivateSingleData()?.userId === other.userId);
  expect(dots()).toEqual([1, 0]);
  // Another device hears of it.
  StorageEx.set(`user_${AppMain.Invoke.userData.getUserInfo().userId}_chatSeen`, '');
  expect(dots()).toEqual([1, 1]);
  // Fetches the server's note of what was seen and keeps the higher id for each partner. The
  // callback belongs to the list of partners, which is asked for after the note, so the note has
  // to be answered first.
  await new Promise<void>((resolve) => chatHelper.getPrivateList(resolve));
  expect(dots()).toEqual([1, 0]);
  openPrivateChat(one);
  // Whoever is talked to comes first, though somebody else has written last.
  expect(storedPartners().map(({ name }) => name)).toEqual([one.nickname, other.nickname]);
  // From a screen that has covered the chat meanwhile.
  const over = await client.open('mainScene/prefabs/mailPrefab/mailPrefab');
  // A covered screen stays in place but can't be seen; opening a private chat must bring back this
  // same node, in front of the mail.
  expect(chat.opacity).toBe(0);
  openPrivateChat(other);
  expect([chat.opacity, chat.siblingIndex]).toEqual([255, over.siblingIndex + 1]);
  over.destroy();
  // Whoever has written last comes first.
  expect(storedPartners().map(({ name }) => name)).toEqual([other.nickname, one.nickname]);
  write('Hello!');
  await client.pass(() => texts().includes('Hello!'));

  await new Promise<void>((resolve) => {
    void import('../friends/friendHelper').then(({ friendHelper }) =>
      friendHelper.friendAddBlack([other.userId], () => resolve()),
    );
  });
  // Blocking the partner who is being read hands the selection to the one who is left.
  await client.pass(() => store().getChatPrivateSingleData()?.userId === one.userId);
  expect([openPrivateChat(other), toast.mock.lastCall]).toEqual([false, ['1_friend_100030']]);
  // A later line, 7, from the remaining partner lights the common dot again.
  chatRedMap[1] = { [one.userId]: 7 };
  expect(ReminderProxy.getReminderCount(Kind.CHATALLREDPOINT)).toBe(1);
  game.touch.tap(chat.find('_btnRemove')!);
  // The 7 is still noted as unread, but the reminder only looks at stored partners, and this one
  // was removed.
  expect(ReminderProxy.getReminderCount(Kind.CHATALLREDPOINT)).toBe(0);
  // Next time the first partner has the word.
  chat.destroy();
  await client.open(path, 'Canvas');
  expect(store().getChatPrivateSingleData()).toBeNull();
});
