/*
 * Fights the two challenge events, the boss and the stages, against a server with a fixed random
 * seed and a clock the tests set. A fight takes two messages: one begins it, the other asks for
 * its result and settles it. The tests run in order and move the clock forward without resetting
 * it, so each new account logs in at the time where the test before stopped, and the test then
 * jumps to the week of its event.
 */
import { afterAll, beforeAll, beforeEach, expect, test } from 'vitest';
import { DIAMOND, EVENT_TOKEN, GOLD } from '../../../content/itemIds';
import { ActivityType } from '../../../src/activity/activities';
import { day, hour } from '../../../src/foundation/tools/Calendar';
import { Random } from '../../battle/Random';
import { Code } from '../../codes';
import type { RunningServer } from '../../start';
import { startTestServer } from '../../startTestServer';
import { TestPlayer } from '../../TestPlayer';
import { trainTeam } from '../../testTeam';

/** Monday, the first day of the events' wheel, an hour after the refresh. */
const monday = Date.parse('2025-02-24T06:00:00Z');

let server: RunningServer;
let player: TestPlayer;
let now = monday;

beforeAll(async () => {
  server = await startTestServer({ clock: () => now, developer: true, random: new Random(3) });
});
afterAll(() => server.close());
beforeEach(async () => {
  player = await TestPlayer.login(server.port, `fighter ${now}`);
  // The hour makes another nickname for each test: the second logs in 334.5 hours after the first,
  // rounded to 335, the third after 335.5, rounded to 336.
  await player.request('game.userHandler.modifyUserData', { nickname: `Raven${Math.round(now / hour)}`, gender: '2' });
  await player.request('game.testHandler.setPlayer', { level: 60 });
});

const event = async (type: number) => {
  const { result } = await player.request('game.activityHandler.getActivityList', { type });
  return result!.activityList[0].activityId;
};
const send = (type: number, args: Record<string, unknown>) =>
  player.request('game.activityHandler.activitySendMsg', { type, args });

test('the best hit of a day is paid by mail on the next, the best of all ranks until the event ends', async () => {
  now = monday + 7 * day;
  const type = ActivityType.boosChallenge;
  await trainTeam(player, type, 60);
  const fight = { bossType: 1, mapId: `500_1_${await event(type)}` };
  // The last part of the map's name is the event's id, and a map of another event is refused.
  expect((await send(type, { ...fight, mapId: '500_1_7' })).code).toBe(Code.noSuchThing);
  const hits: number[] = [];
  for (let fought = 0; fought < 2; fought++) {
    expect((await send(type, fight)).code).toBe(200);
    // `del` settles the fight begun just before and tells its damage.
    hits.push((await send(type, { ...fight, del: 1 })).result!.totalDamage!);
  }
  const best = Math.max(...hits);
  expect(best).toBeGreaterThan(30_000);
  const { result } = await player.request('game.activityHandler.getActivityRank', { rankType: type });
  // The rank holds the better of the two hits, neither their sum nor the last one.
  expect(result!.myRank).toMatchObject({ integral: best });

  now += day;
  // The first request of the new day brings the letter for the day before.
  await player.request('game.activityHandler.getActivityList', {});
  const [{ list }] = player.pushes('on_mail').slice(-1);
  expect(list[0].params).toEqual([best]);
  // Each mark that was reached brings as much.
  const [diamonds, tokens] = [DIAMOND, EVENT_TOKEN].map((id) => list[0].reward.find((item) => item.id === id)!.num);
  expect([diamonds >= 10, diamonds / tokens]).toEqual([true, 2]);

  // 29 minutes before the end no fight may begin any more, though the event still runs. The next
  // test begins one 31 minutes before it.
  now = monday + 14 * day - hour - 29 * 60_000;
  expect((await send(type, fight)).code).toBe(Code.eventOver);
});

test('whoever closes the game in the last fight against the boss is paid for it, and ranks', async () => {
  const end = monday + 14 * day - hour;
  now = end - 31 * 60_000;
  const type = ActivityType.boosChallenge;
  await trainTeam(player, type, 60);
  const fight = { bossType: 1, mapId: `500_1_${await event(type)}` };
  expect((await send(type, fight)).code).toBe(200);
  // Asked before the fight is settled: the damage ranks from the moment the fight begins.
  const { result } = await player.request('game.activityHandler.getActivityRank', { rankType: type });
  now = end + 30 * 60_000;
  // Half an hour after the end, the result of a fight begun in time is still given; a new fight is
  // refused below.
  const { totalDamage } = (await send(type, { ...fight, del: 1 })).result!;
  expect(totalDamage).toBe(result!.myRank!.integral);
  const letters = player.pushes('on_mail').flatMap(({ list }) => list);
  expect(letters.map(({ params }) => params)).toContainEqual([totalDamage]);
  expect((await send(type, fight)).code).toBe(Code.eventOver);
});

test('stages open one after the other; the first clear pays, then three clears a day', async () => {
  now = monday + 14 * day;
  const type = ActivityType.infiniteChallenge;
  await trainTeam(player, type, 40);
  const activityId = await event(type);
  // Mode 1 begins a stage, mode 2 asks for its result.
  const ask = (order: number, mode: number) =>
    send(type, { activityId, order, mode, mapId: `513_${activityId}_1_${order}` });
  const clear = async (order: number) => {
    expect((await ask(order, 1)).code).toBe(200);
    return (await ask(order, 2)).result!;
  };
  expect((await ask(2, 1)).code).toBe(Code.notActive);
  const first = await clear(1);
  expect(first).toMatchObject({ winTeamId: 1, rewards: [{ id: DIAMOND, num: 20 }] });
  expect(first.point).toBeGreaterThan(100);
  // Three repeated clears are paid. The first clear of stage 2 lies between them and uses none up,
  // so only the last brings nothing.
  const again = [await clear(1), await clear(1), await clear(2), await clear(1), await clear(1)];
  expect(again.map(({ rewards }) => rewards!.length)).toEqual([1, 1, 1, 1, 0]);

  // A clear that nobody has looked at till the end comes by mail.
  now = monday + 21 * day - hour - 31 * 60_000;
  // Begun 31 minutes before the end, and its result is never asked for.
  expect((await ask(1, 1)).code).toBe(200);
  now += 2 * day;
  await player.request('game.activityHandler.getActivityList', {});
  // The last push is the one that the request after the end has caused.
  const [{ list }] = player.pushes('on_mail').slice(-1);
  expect(list[0].reward).toEqual([{ id: GOLD, num: 5000 }]);
});
