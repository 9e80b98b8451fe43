/*
 * Tests chat from the outside, with clients that log in to a server started for these tests. All
 * tests share that server and one clock, which stands still until a test moves it. Time and public
 * lines therefore carry over from one test to the next, and each test uses nicknames of its own.
 */
import { afterAll, beforeAll, expect, test } from 'vitest';
import { range } from '../../content/rows';
import { minute } from '../../src/foundation/tools/Calendar';
import type { Message } from '../../src/net/protocol';
import { captainId } from '../captains/Captain';
import { Code } from '../codes';
import type { RunningServer } from '../start';
import { startTestServer } from '../startTestServer';
import { TestPlayer } from '../TestPlayer';

let server: RunningServer;
/**
 * The server's clock reads this variable at each call, so adding to it lets time pass for the
 * server at once.
 */
let now = Date.parse('2026-03-04T09:00:10Z');

beforeAll(async () => {
  server = await startTestServer({ clock: () => now, developer: true });
});
afterAll(() => server.close());

/**
 * Logs in and sets name and level; the id comes from the data pushed at login. The default level
 * is enough to talk in public, which a level of 2 is not.
 */
async function captain(nickname: string, level = 30): Promise<TestPlayer & { id: number }> {
  const player = await TestPlayer.login(server.port, nickname);
  await player.request('game.userHandler.modifyUserData', { nickname });
  await player.request('game.testHandler.setPlayer', { level });
  const [{ userData }] = player.pushes('on_login_data');
  return Object.assign(player, { id: userData!.userId! });
}

/**
 * All chat lines pushed to this player so far, not only the latest.
 */
const heard = (player: TestPlayer) => player.pushes('on_chat').flatMap(({ list }) => list);
const linesOf = async (player: TestPlayer, message: Message<'game.chatHandler.getMessages'>) =>
  (await player.request('game.chatHandler.getMessages', message)).result!.list;
const say = (player: TestPlayer, text: string) => player.request('game.chatHandler.sendPublic', { text });
const write = (player: TestPlayer, userId: number, text: string) =>
  player.request('game.chatHandler.sendPrivate', { userId, text });

test('what is said in public reaches everybody at a pace, and is read later; newcomers listen', async () => {
  const [ann, ben, newcomer] = [await captain('Ann'), await captain('Ben'), await captain('Cat', 2)];
  expect((await say(ann, 'Who fed the worm.')).code).toBe(200);
  await ben.push('on_chat');
  expect(heard(ben)).toMatchObject([
    { type: 2, content: 'Who fed the worm.', senderInfo: { nickname: 'Ann', level: 30 } },
  ]);
  // The clock stands still, so Ann's first line stays within the span and each of the hundred is
  // refused. A set with a single code shows that none slipped through.
  const flood = await Promise.all(range(1, 100).map((number) => say(ann, `line ${number}`)));
  expect(new Set(flood.map(({ code }) => code))).toEqual(new Set([Code.tooFast]));
  expect((await say(newcomer, 'Me too')).code).toBe(Code.levelTooLow);

  // Her client has waited for ten seconds; the first line was longer on its way.
  now += 6_000;
  // Six seconds are enough, as the server asks for only half of the wait that clients keep.
  await say(ann, 'It is asleep.');
  const late = await captain('Dan');
  const lines = await linesOf(late, { tab: 1 });
  expect(lines.slice(-2).map(({ content }) => content)).toEqual(['Who fed the worm.', 'It is asleep.']);
  // The others are the server's own captains; whoever pulls the list down reads on.
  expect([lines.length, lines[0].key]).toEqual([50, expect.stringMatching(/^talk_server/)]);
  // The oldest line of one page is the bound of the next, and is not itself repeated.
  const older = await linesOf(late, { tab: 1, before: lines[0].id });
  expect([older.length, older.at(-1)!.id < lines[0].id]).toEqual([50, true]);
  // Times are in ms since 1970, so nothing can have been said before 4.
  expect(await linesOf(late, { tab: 1, before: 4 })).toEqual([]);
});

test('private lines reach one person, online or away; who is blocked is heard by nobody', async () => {
  const [eve, fay] = [await captain('Eve'), await captain('Fay')];
  await write(eve, fay.id, 'psst');
  expect(await fay.push('on_chat')).toMatchObject({ list: [{ type: 1, content: 'psst', receiver: fay.id }] });
  // The connection must have ended before the next line is written, or Fay would not count as
  // away.
  fay.cut();
  await fay.ended;
  now += minute;
  await write(eve, fay.id, 'still there?');
  // The same name brings back the same player, who now finds what was written meanwhile.
  const back = await TestPlayer.login(server.port, 'Fay');
  const [partner] = (await back.request('game.chatHandler.getPrivateList', {})).result!.list;
  const talk = await linesOf(back, { tab: 0, userId: eve.id });
  expect([talk.map(({ content }) => content), partner]).toMatchObject([
    ['psst', 'still there?'],
    { userId: eve.id, name: 'Eve', lastId: talk[1].id },
  ]);

  await back.request('game.friendHandler.block', { userIds: [eve.id] });
  expect((await write(eve, fay.id, 'hello?')).code).toBe(Code.notHeard);
  // Lets Eve's line pass the pace, so that only the block can keep it from being heard.
  now += minute;
  await say(eve, 'Can you hear me now?');
  const read = await linesOf(back, { tab: 1 });
  // A block has to work in three places: reading the public channel, lines pushed live, and the
  // private talk from before the block.
  expect([
    read.some(({ senderInfo }) => senderInfo.userId === eve.id),
    heard(back).some(({ senderInfo }) => senderInfo.userId === eve.id),
    (await linesOf(back, { tab: 0, userId: eve.id })).length,
  ]).toEqual([false, false, 0]);
});

test('a captain of the server who is here writes back, and others talk while somebody listens', async () => {
  const gil = await captain('Gil');
  // Forgets earlier frames, so that the line awaited below is a new one.
  gil.frames.length = 0;
  // Steps of five minutes stay below the ten that the server looks back, so no talk of its
  // captains is skipped.
  const time = setInterval(() => {
    now += 5 * minute;
  }, 300);
  expect(await gil.push('on_chat').finally(() => clearInterval(time))).toMatchObject({
    list: [{ type: 2, key: expect.stringMatching(/^talk_server/) }],
  });
  // Only now: whoever was here before may have gone meanwhile.
  const list = (await gil.request('game.friendHandler.getSuggestions', {})).result!.list;
  // The high id picks one of the server's own captains, since only they write back by themselves.
  const here = list.find(({ online, userId }) => online && userId > 8e6)!;
  await write(gil, here.userId, 'Hello!');
  // The answer is sent for a later moment, which has to come first.
  await gil.request('game.testHandler.passTime', { hours: 1 });
  const talk = await linesOf(gil, { tab: 0, userId: here.userId });
  expect(talk.map(({ senderInfo, key }) => [senderInfo.userId, key])).toEqual([
    [gil.id, undefined],
    [here.userId, expect.stringMatching(/^talk_hello/)],
  ]);
});

test('a first word reaches 50 others a day, and old partners at any time', async () => {
  const gus = await captain('Gus');
  const codes: number[] = [];
  // Each captain shares a channel of their own with Gus, so the pace does not interfere and only
  // the number of new partners counts.
  for (const number of range(1, 51)) codes.push((await write(gus, captainId(1, number), 'hi')).code);
  expect(codes).toEqual([...Array(50).fill(200), Code.strangersSpent]);
  // There is a line between these two already, so this is no first word and passes although the
  // day's 50 are spent.
  expect((await write(gus, captainId(1, 1), 'still there?')).code).toBe(200);
});
