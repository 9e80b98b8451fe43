/*
 * Plays friendships between logged-in captains on a running test server. The tests share that
 * server and one clock, which they move forward by hand, so a later test starts on a later day.
 * What one captain does reaches the other as a push of its own, apart from the reply: a test first
 * sets up its wait for `on_friend`, then acts, then awaits the push before it looks at the lists.
 */
import { afterAll, beforeAll, expect, test } from 'vitest';
import { FRIEND_TOKEN } from '../../content/itemIds';
import { range } from '../../content/rows';
import { hour } from '../../src/foundation/tools/Calendar';
import { captainId } from '../captains/Captain';
import { Code } from '../codes';
import type { RunningServer } from '../start';
import { startTestServer } from '../startTestServer';
import { TestPlayer } from '../TestPlayer';

let server: RunningServer;
/**
 * The server reads its time through a closure over this variable, so adding to it moves the
 * server's day on at once.
 */
let now = Date.parse('2026-03-04T09:00:00Z');

beforeAll(async () => {
  server = await startTestServer({ clock: () => now, developer: true });
});
afterAll(() => server.close());

/**
 * Gives the captain a name straight after login, because the lists leave out whoever has no role
 * and the first name creates it.
 */
async function captain(nickname: string): Promise<TestPlayer & { id: number }> {
  const player = await TestPlayer.login(server.port, nickname);
  await player.request('game.userHandler.modifyUserData', { nickname });
  const [{ userData }] = player.pushes('on_login_data');
  return Object.assign(player, { id: userData!.userId! });
}

const listsOf = async (player: TestPlayer) => (await player.request('game.friendHandler.getList', {})).result!;
const friendsOf = async (player: TestPlayer) => (await listsOf(player)).friendList.map(({ userId }) => userId);
const asksTo = async (player: TestPlayer) =>
  (await player.request('game.friendHandler.getRequests', {})).result!.list.map(({ userId }) => userId);
const add = (player: TestPlayer, ...userIds: number[]) => player.request('game.friendHandler.add', { userIds });
/**
 * Empties the frames first, so that a push from an earlier step can't pass for the one to come.
 * Call it before the request that causes the push.
 */
const nextNews = (player: TestPlayer) => {
  player.frames.length = 0;
  return player.push('on_friend');
};

test('two who like each other are friends on both sides, send a gift a day, and part on both sides', async () => {
  const [ann, ben] = [await captain('Ann'), await captain('Ben')];
  let news = nextNews(ben);
  await add(ann, ben.id);
  await news;
  // Asking again leaves one request, as the new one takes the place of the old.
  await add(ann, ben.id);
  expect([await asksTo(ben), await friendsOf(ben)]).toEqual([[ann.id], []]);
  news = nextNews(ann);
  // 77 has never asked and Ann is named twice. Only ids among the waiting requests count, so one
  // friendship comes of it.
  await ben.request('game.friendHandler.accept', { userIds: [ann.id, 77, ann.id] });
  await news;
  expect([await friendsOf(ann), await friendsOf(ben), await asksTo(ben)]).toEqual([[ben.id], [ann.id], []]);

  news = nextNews(ben);
  const send = () => ann.request('game.friendHandler.sendGift', { userIds: [ben.id] });
  // Of two sends at once, the later finds Ben already given to and answers without an error, so
  // one gift is counted.
  await Promise.all([send(), send()]);
  await news;
  const open = () => ben.request('game.friendHandler.receiveGift', { userIds: [ann.id] });
  expect((await open()).result!.rewards).toEqual([{ id: FRIEND_TOKEN, num: 2 }]);
  expect((await open()).result!.rewards).toEqual([]);
  expect(await listsOf(ann)).toMatchObject({ sentNum: 1, friendList: [{ isGifted: true }] });
  now += 24 * hour;
  expect(await listsOf(ann)).toMatchObject({ sentNum: 0, friendList: [{ isGifted: false }] });

  news = nextNews(ben);
  await ann.request('game.friendHandler.remove', { userIds: [ben.id] });
  await news;
  expect([await friendsOf(ann), await friendsOf(ben)]).toEqual([[], []]);
});

test('who is blocked is no friend any more, and asks and gives in vain', async () => {
  const [cat, dan] = [await captain('Cat'), await captain('Dan')];
  await add(cat, dan.id);
  // Whoever asks somebody who has asked already is a friend at once.
  const news = nextNews(cat);
  // Cat's request must be in Dan's list before he asks back. Only then does `add` make them
  // friends instead of sending a request the other way.
  await dan.request('game.friendHandler.getRequests', {});
  await add(dan, cat.id);
  await news;
  expect(await friendsOf(cat)).toEqual([dan.id]);

  const gone = nextNews(dan);
  // Cat's own id is in the list too and gets dropped, which is why one blocked entry is expected.
  await cat.request('game.friendHandler.block', { userIds: [dan.id, cat.id] });
  await gone;
  expect([await friendsOf(dan), (await listsOf(cat)).blockList.length]).toEqual([[], 1]);
  expect((await add(dan, cat.id)).result).toEqual({ blockList: [{ userId: cat.id }] });
  await dan.request('game.friendHandler.sendGift', { userIds: [cat.id] });
  expect([await asksTo(cat), await listsOf(cat)]).toMatchObject([[], { friendList: [] }]);
  await cat.request('game.friendHandler.unblock', { userIds: [dan.id] });
  // Lifting the block doesn't restore the friendship. Dan has to ask again, and this time it
  // arrives.
  await add(dan, cat.id);
  await cat.push('on_friend');
  expect(await asksTo(cat)).toEqual([dan.id]);
});

test('whoever plays alone is asked by a captain on the first day, and finds friends who give back', async () => {
  const eve = await captain('Eve');
  // Fetching the list is what sends the server's own captains on their way; without it nobody
  // would have asked by the next day.
  await listsOf(eve);
  now += 24 * hour;
  const back = await TestPlayer.login(server.port, 'Eve');
  expect(await asksTo(back)).toHaveLength(1);

  const company = (await back.request('game.friendHandler.getSuggestions', {})).result!.list;
  expect(company).toHaveLength(6);
  // Holds when everyone online comes first: with three online, the last of them is at index 2,
  // below 3. With nobody online it is -1 below 0.
  expect(company.findLastIndex(({ online }) => online)).toBeLessThan(company.filter(({ online }) => online).length);
  // Asks ten of the server's own captains, numbers 181 to 190. Not every captain has to say yes,
  // so the test asks for more than five friends.
  await add(back, ...range(1, 10).map((number) => captainId(1, 180 + number)));
  await back.request('game.testHandler.passTime', { hours: 30 });
  const friends = await friendsOf(back);
  expect(friends.length).toBeGreaterThan(5);
  await back.request('game.friendHandler.sendGift', { userIds: friends });
  await back.request('game.testHandler.passTime', { hours: 24 });
  expect((await listsOf(back)).friendList.every(({ hasGift }) => hasGift)).toBe(true);
  expect((await add(back, 123)).code).toBe(Code.noSuchThing);
});
