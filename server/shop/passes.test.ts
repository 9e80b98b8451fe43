/*
 * Drives a running server as a client would and checks how passes gain experience, pay out and
 * end. Every test logs in through `arrive` or `comeBack`, which puts the current client in the
 * shared `player`, then sends requests and compares reply codes, mail and the player's record.
 * Time comes from the shared `now`, which the tests move forward to cross days, weeks and the end
 * of a pass. Rewards owed at an end are worked out from the same reward table that the game reads,
 * so the expectations follow the content.
 */
import { afterAll, beforeAll, expect, test } from 'vitest';
import { eventPass } from '../../content/eventGoods';
import { BUILD_TICKET, DIAMOND } from '../../content/itemIds';
import { passRewardConfig } from '../../content/tables/recharge';
import { BUILDS } from '../../content/taskTypes';
import { addedUp } from '../../src/data/bag/addedUp';
import { hour } from '../../src/foundation/tools/Calendar';
import { PassDeed } from '../../src/shop/pass/eventPassRules';
import { did } from '../activity/taskProgress';
import { Code } from '../codes';
import type { Player } from '../players/Player';
import type { RunningServer } from '../start';
import { startTestServer } from '../startTestServer';
import { TestPlayer } from '../TestPlayer';
import { passOf } from './passRecord';

/**
 * Both servers started here read this variable through a closure, so an assignment takes effect at
 * once. It isn't reset between tests: each goes on from where the one before it stopped, unless it
 * sets a date itself.
 */
let now = Date.parse('2025-03-10T10:00:00Z');
let server: RunningServer;
let accounts = 0;
let player: TestPlayer;

beforeAll(async () => {
  server = await startTestServer({ clock: () => now, developer: true });
});
afterAll(() => server.close());

const arrive = async () => {
  // The counter gives each call a new account, so no test meets the passes or limits of another.
  player = await TestPlayer.login(server.port, `holder ${++accounts}`);
  await player.request('game.testHandler.giveItems', { items: [{ id: DIAMOND, num: 10_000 }] });
};
const pay = async (payId: number) => (await player.request('game.payHandler.pay', { payId })).code;
/**
 * `rewardType` 0 is the row for everybody, 1 the row for who has paid.
 */
const claim = async (warMakesId: string, rewardType: number, level: number) =>
  (await player.request('game.warMakesHandler.receive', { warMakesId, rewardType, level })).code;
const buyLevels = async (num: number) =>
  (await player.request('game.warMakesHandler.buyPassLevel', { warMakesId: 'summonPass', num })).code;

test('a pass that is bought late gives every level that was reached, and each reward once', async () => {
  await arrive();
  expect(await claim('summonPass', 0, 1)).toBe(Code.notActive);
  expect(await buyLevels(12)).toBe(200);
  // The awaits in an array literal run from left to right, one after another, so the expected
  // codes are in the order of the requests. Level 12 is reached, yet the second row stays shut
  // until the pass is paid for.
  expect([await claim('summonPass', 0, 12), await claim('summonPass', 1, 12)]).toEqual([200, Code.notActive]);
  expect([await pay(2022), await pay(2022)]).toEqual([200, Code.alreadyTaken]);
  // Ten levels came along.
  const levels = Array.from({ length: 22 }, (_, index) => index + 1);
  // Each level is asked for twice, 44 claims in flight together: 12 bought levels and the 10 of
  // the purchase make 22, and only one claim of each pair may succeed.
  const codes = await Promise.all([...levels, ...levels].map((level) => claim('summonPass', 1, level)));
  expect(codes.filter((code) => code === 200)).toHaveLength(22);
  expect(await claim('summonPass', 1, 23)).toBe(Code.notActive);
  // The ladder ends at 30. From 22, nine levels are refused as a whole rather than cut down to
  // eight, eight fit exactly, and then not even one is left.
  expect([await buyLevels(9), await buyLevels(8), await buyLevels(1)]).toEqual([Code.atItsLimit, 200, Code.atItsLimit]);
});

test('the day’s tasks fill the daily pass; what is left of it at its end comes by mail, and another one begins', async () => {
  await arrive();
  await player.request('game.taskHandler.receive', { taskIds: [310_001] });
  expect(player.user.passData!['dailyQuestPass'].exp).toBe(10);
  const weekly = async () =>
    (await player.request('game.warMakesHandler.receiveWeekExp', { warMakesId: 'dailyQuestPass' })).code;
  expect(await weekly()).toBe(Code.notActive);
  await pay(2021);
  expect([await weekly(), await weekly()]).toEqual([200, Code.alreadyTaken]);
  // A week later the experience can be claimed again, though it was refused as taken a moment ago.
  now += 7 * 24 * hour;
  expect(await weekly()).toBe(200);
  expect(await claim('dailyQuestPass', 0, 6)).toBe(200);
  // With the seven days above this makes 31, one more than the pass lasts.
  now += 24 * 24 * hour;
  const { result } = await player.request('game.mailHandler.getMail', { type: 0 });
  const rows = passRewardConfig.filter(({ id, level }) => id === 'dailyQuestPass' && level > 0 && level <= 6);
  // Level 6 of the free row was claimed above, so the mail owes that row only up to level 5, but
  // the paid row up to 6.
  const owed = addedUp(rows.flatMap(({ level, reward_0, reward_1 }) => [...(level < 6 ? reward_0 : []), ...reward_1]));
  expect(result!.list.find(({ reward }) => reward.length === owed.length)?.reward).toEqual(owed);
  // The record of the next pass must not carry over the list of claimed levels, or its rewards
  // would count as taken.
  expect(player.user.passData!['dailyQuestPass']).toEqual(
    expect.not.objectContaining({ exchangeList: expect.anything() }),
  );
});

test('a pass that is paid for in its last minute comes by mail, with its pack of experience', async () => {
  await arrive();
  // One minute before the 30 days are over. The step of 60,000 ms below lands exactly on the end,
  // which must already count as over.
  now = player.user.passData!['dailyQuestPass'].startTime! + 30 * 24 * hour - 60_000;
  expect(await pay(2021)).toBe(200);
  now += 60_000;
  const { result } = await player.request('game.mailHandler.getMail', { type: 0 });
  // This player has done no task, so the three levels come from the purchase alone. Nothing was
  // claimed, so both rows are owed in full.
  const rows = passRewardConfig.filter(({ id, level }) => id === 'dailyQuestPass' && level > 0 && level <= 3);
  const owed = addedUp(rows.flatMap(({ reward_0, reward_1 }) => [...reward_0, ...reward_1]));
  expect(result!.list.map(({ reward }) => reward)).toContainEqual(owed);
});

test('the builders’ pass ends after 60 days, and its tasks count from then on what is drawn anew', async () => {
  now = Date.parse('2025-06-18T10:00:00Z');
  // As it was kept before passes had an end.
  const collector = (player: Player) => {
    did(player, BUILDS, 30);
    // `startTime` 0 stands for a record without a beginning; the first login has to give it one
    // and keep the experience and the purchase.
    Object.assign(passOf(player, 'summonPass'), { exp: 1000, unLock2: true, startTime: 0 });
  };
  // A server of its own, because this past has to be handed over at the start. Its key is the name
  // that `comeBack` logs in with.
  const own = await startTestServer({ clock: () => now, past: { collector } });
  const comeBack = async () => {
    player = await TestPlayer.login(own.port, 'collector');
  };
  const draw = async (tens: number) => {
    await player.request('game.testHandler.giveItems', { items: [{ id: BUILD_TICKET, num: tens * 10 }] });
    for (let ten = 0; ten < tens; ten++) await player.request('game.luckyDrawHandler.operation', { id: 1, num: 10 });
  };
  const finish = async () => (await player.request('game.taskHandler.receive', { taskIds: [720_001] })).code;
  const record = () => player.user.passData!['summonPass'];

  await comeBack();
  // The 30 builds are worth three claims of this task, each for ten builds and 100 experience:
  // 1000 becomes 1100 here, and the second claim follows 59 days later.
  expect(await finish()).toBe(200);
  const begun = Date.parse('2025-06-18T05:00:00Z');
  expect(record()).toMatchObject({ startTime: begun, exp: 1100, unLock2: true });
  now += 59 * 24 * hour;
  await comeBack();
  expect(record()).toMatchObject({ startTime: begun, exp: 1100, unLock2: true });
  expect(await finish()).toBe(200);

  now += 24 * hour;
  await comeBack();
  // The new pass begins exactly 60 days after the old one, not at the moment of the login.
  // `toEqual` also rules out leftovers such as lists of claimed levels.
  expect(record()).toEqual({ startTime: begun + 60 * 24 * hour, exp: 0, unLock: true, unLock2: false, weekExpTime: 0 });
  const { result } = await player.request('game.mailHandler.getMail', { type: 0 });
  // With the third ten, whose experience was not claimed.
  const reached = passRewardConfig.filter(({ id, level }) => id === 'summonPass' && level > 0 && level <= 13);
  // 1000 and three times 100 make 1300, which is level 13.
  const owed = addedUp(reached.flatMap(({ reward_0, reward_1 }) => [...reward_0, ...reward_1]));
  expect(result!.list.map(({ reward }) => reward)).toContainEqual(owed);
  // The third ten went into the mail, so it must not be paid again into the new pass.
  expect(await finish()).toBe(Code.notActive);
  await draw(1);
  expect([await finish(), await finish(), await pay(2022)]).toEqual([200, Code.notActive, 200]);
  // 100 for the new ten and 1000 for the ten levels that come with the purchase.
  expect(record().exp).toBe(1100);
  await own.close();
});

test('the pass of an event rises by its tasks, which begin anew each day', async () => {
  await arrive();
  const send = async (args: object) =>
    (await player.request('game.activityHandler.activitySendMsg', { type: 510, args: { ...args } })).code;
  const finish = async () => (await player.request('game.taskHandler.receive', { taskIds: [eventPass.tasks[0]] })).code;
  expect([await finish(), await finish()]).toEqual([200, Code.alreadyTaken]);
  now += 24 * hour;
  expect(await finish()).toBe(200);
  // Two finished tasks don't reach level 1 yet; the level bought next does.
  expect(await send({ mode: PassDeed.claim, track: 0, level: 1 })).toBe(Code.notActive);
  expect(await send({ mode: PassDeed.levels, num: 1 })).toBe(200);
  expect(await send({ mode: PassDeed.claim, track: 0, level: 1 })).toBe(200);
  expect(await send({ mode: PassDeed.dailyExp })).toBe(Code.notActive);
  expect(await pay(eventPass.payId)).toBe(200);
  expect([await send({ mode: PassDeed.dailyExp }), await send({ mode: PassDeed.dailyExp })]).toEqual([
    200,
    Code.alreadyTaken,
  ]);
  // The bought level, both tasks, the purchase and the daily experience together have to reach
  // level 6.
  expect(await send({ mode: PassDeed.claim, track: 1, level: 6 })).toBe(200);
});
