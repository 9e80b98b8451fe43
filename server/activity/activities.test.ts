/*
 * Plays the server's calendar of events from outside, through a player's requests to one running
 * server. That server reads its time from `now`, so a test travels by setting this shared variable
 * and then sending the next request. The helpers look up the id of the running event before they
 * claim, because a new round of the same type has another id. Each test starts on Monday with a
 * new account, and its steps depend on the claims and clock moves before them.
 */
import { afterAll, beforeAll, beforeEach, expect, test } from 'vitest';
import { ALLOY, BUILD_TICKET, DIAMOND } from '../../content/itemIds';
import { letterOf } from '../../content/letters';
import { ActivityType } from '../../src/activity/activities';
import { day, hour } from '../../src/foundation/tools/Calendar';
import { Code } from '../codes';
import type { RunningServer } from '../start';
import { startTestServer } from '../startTestServer';
import { TestPlayer } from '../TestPlayer';

/** Monday, the first day of the events' wheel, an hour after the refresh. */
const monday = Date.parse('2025-02-24T06:00:00Z');

let server: RunningServer;
let player: TestPlayer;
let now = monday;
let accounts = 0;

beforeAll(async () => {
  server = await startTestServer({ clock: () => now });
});
afterAll(() => server.close());
beforeEach(async () => {
  // The clock goes back before the login, because a newcomer's events count from the first day of
  // the account.
  now = monday;
  player = await TestPlayer.login(server.port, `player ${++accounts}`);
});

const running = async () => {
  const { result } = await player.request('game.activityHandler.getActivityList', {});
  return result!.activityList;
};
const loginGift = async () => (await running()).find(({ type }) => type === ActivityType.sevenActivity)!.activityId;
const claim = (activityId: number, id: number) =>
  player.request('game.activityHandler.activitySendMsg', {
    type: ActivityType.sevenActivity,
    args: { activityId, id },
  });

test('a gift comes once, from its day on, until the second in which the event ends', async () => {
  const event = await loginGift();
  const [first, again] = await Promise.all([claim(event, 1), claim(event, 1)]);
  // Both claims are sent before either is answered, so exactly one of them may win. The second
  // day's gift is still closed on Monday.
  expect([first.code, again.code, (await claim(event, 2)).code]).toEqual([200, Code.alreadyTaken, Code.notActive]);
  now = monday + 2 * day;
  expect((await claim(event, 3)).result?.rewards).toEqual([{ id: DIAMOND, num: 60 }]);
  // The week ends at the refresh, an hour before Monday's time of day: this is its last
  // millisecond, and one more makes the event over.
  now = monday + 7 * day - hour - 1;
  expect((await claim(event, 7)).code).toBe(200);
  now += 1;
  expect((await claim(event, 6)).code).toBe(Code.eventOver);
  // The next round has its own id and state, so its first gift can be had although the last
  // round's was taken.
  expect((await claim(await loginGift(), 1)).code).toBe(200);
});

test('a clock that was wrong gives nothing twice', async () => {
  const event = await loginGift();
  await claim(event, 1);
  now = monday + 40 * day;
  await claim(await loginGift(), 1);
  // The clock falls back into the first event after a later one was played. The refusal needs the
  // old state to have survived the jump of 40 days, which is why some ended states are kept.
  now = monday + hour;
  expect((await claim(event, 1)).code).toBe(Code.alreadyTaken);
});

test('a newcomer’s events begin with the first day and end with their last', async () => {
  const isRunning = async () => (await running()).some(({ type }) => type === ActivityType.ActivitySeven);
  // Ten game days counted from the first: the last one ends at the refresh, an hour before the
  // tenth day after the login is full.
  now = monday + 10 * day - hour - 1;
  expect(await isRunning()).toBe(true);
  now += 1;
  expect(await isRunning()).toBe(false);
});

test('the wheel turns every four weeks, and the winter event comes at the turn of the year', async () => {
  const types = async (time: number) => {
    // The clock is shared, so these calls must be awaited one after the other.
    now = time;
    return (await running()).map(({ type }) => type);
  };
  // One fight for each week; the fifth entry equals the first because the wheel has come round.
  const fights = [509, 500, 513, 505, 509];
  for (const [week, fight] of fights.entries()) {
    const listed = await types(monday + week * 7 * day);
    expect(listed.filter((type) => fights.includes(type))).toEqual([fight]);
  }
  const winter = async (date: string) => (await types(Date.parse(date))).includes(ActivityType.christmasSet);
  expect(await winter('2025-12-18T04:59:00Z')).toBe(false);
  expect(await winter('2025-12-18T05:00:00Z')).toBe(true);
  expect(await winter('2026-01-03T04:59:00Z')).toBe(true);
  expect(await winter('2026-01-03T05:00:00Z')).toBe(false);
});

test('the goals of the seven days open day by day, and are claimed by their event alone', async () => {
  const claimGoal = async (taskId: number, mode: number) =>
    (
      await player.request('game.activityHandler.activitySendMsg', {
        type: ActivityType.ActivitySeven,
        args: { taskId, mode },
      })
    ).code;
  const [firstLogin, levelTen, firstBox, lastBox] = [700_101, 700_203, 710_001, 710_008];
  await player.request('game.testHandler.setPlayer', { level: 20 });
  expect((await player.request('game.taskHandler.receive', { taskIds: [firstLogin] })).code).toBe(Code.notUsable);
  expect(await Promise.all([claimGoal(firstLogin, 1), claimGoal(firstLogin, 1)])).toEqual([200, Code.alreadyTaken]);
  // The level is reached already, but this goal belongs to the second day, so level 20 doesn't
  // help on the first. With another mode the same goal isn't found at all.
  expect([await claimGoal(levelTen, 2), await claimGoal(levelTen, 1)]).toEqual([Code.noSuchThing, Code.notActive]);
  now += day;
  expect(await claimGoal(levelTen, 1)).toBe(200);
  // This is the tenth day, the last on which the event runs: the boxes are refused for want of
  // progress, not because the event is over.
  now += 8 * day;
  expect([await claimGoal(firstBox, 2), await claimGoal(lastBox, 3)]).toEqual([Code.notActive, Code.notActive]);
  // An hour past the end. The request also crosses into a new day, which sends the letter checked
  // below.
  now += day;
  expect(await claimGoal(700_103, 1)).toBe(Code.eventOver);
  // Levels 5 and 20, and two and three days: the fourth begins when all is over.
  const { result } = await player.request('game.mailHandler.getMail', { type: 1 });
  expect(result!.list.find(({ format }) => format === letterOf('left_behind'))?.reward).toEqual([
    { id: DIAMOND, num: 30 + 40 + 50 + 70 },
    { id: ALLOY, num: 10 + 50 },
    { id: BUILD_TICKET, num: 2 },
  ]);
});
