/*
 * Plays missions through a client's requests to a running server, whose clock the tests move by
 * hand and whose random numbers have a fixed seed. What a player holds is read back by logging in
 * again. The tests follow a mission from start to claim, the refreshes of a day, energy above the
 * cap and the rise of a level.
 */
import { afterEach, beforeEach, expect, test } from 'vitest';
import { dispatch_event } from '../../content/tables/dispatch';
import { minute } from '../../src/foundation/tools/Calendar';
import type { DispatchData } from '../../src/port/dispatch/DispatchRules';
import { Random } from '../battle/Random';
import { Code } from '../codes';
import type { RunningServer } from '../start';
import { startTestServer } from '../startTestServer';
import { TestPlayer } from '../TestPlayer';

const hour = 60 * minute;
let now: number;
let server: RunningServer;
let player: TestPlayer;
let units: string[];

beforeEach(async () => {
  now = Date.parse('2025-03-12T10:00:00Z');
  // The clock reads `now` at each call, so raising that variable is enough to let time pass.
  server = await startTestServer({ clock: () => now, random: new Random(3) });
  player = await TestPlayer.login(server.port, 'dispatcher');
  units = player.pushes('on_login_other_data')[0].bagData!.heroList!.map(({ idAlias }) => idAlias);
});
afterEach(async () => {
  player.cut();
  await server.close();
});

/** The record as a player who comes back finds it. */
async function state(): Promise<Required<DispatchData>> {
  // This replaces the shared player, so requests after it go over the new connection.
  player = await TestPlayer.login(server.port, 'dispatcher');
  return player.pushes('on_login_data')[0].userData!.dispatchData as Required<DispatchData>;
}
const start = async (eventId: number, ...heroIds: string[]) =>
  (await player.request('game.dispatchHandler.start', { eventId, heroIds })).code;
const claim = (eventId?: number) => player.request('game.dispatchHandler.eventEnd', { eventId });
const refresh = async (costIndex?: number) =>
  (await player.request('game.dispatchHandler.flushEvent', { costIndex })).code;

test('a mission runs while the player is away, pays once, and counts by its quality', async () => {
  const { eventList, point } = await state();
  // Missions that ask for no race can be started with whichever unit is at hand. The second one is
  // needed below, so the board drawn with this seed must hold at least two.
  const easy = dispatch_event.filter(({ id, quality }) => eventList.includes(id) && quality === 1 && !races(id).length);
  const [{ id, reward, time, cost }] = easy;
  expect(await start(id), 'nobody goes').toBe(Code.notUsable);
  expect(await start(id, 'nobody'), 'a unit of somebody else').toBe(Code.notOwned);
  expect(await start(id, units[0])).toBe(200);
  expect(await start(id, units[1]), 'it is gone from the board').toBe(Code.notActive);
  expect(await start(easy[1].id, units[0]), 'the unit is out').toBe(Code.inUse);
  expect((await claim()).code, 'not back yet').toBe(Code.notActive);

  player.cut();
  // Exactly the mission's time in milliseconds, so endTime equals `now`: a mission is back at that
  // very moment, not just after it.
  now += time * 1000;
  const waiting = await state();
  expect(waiting.processingList).toEqual([{ eventId: id, endTime: now, heroIds: [units[0]] }]);
  expect(waiting.point).toBe(point - cost);
  expect((await claim()).result?.rewards).toEqual(reward);
  expect((await claim()).code, 'a second time').toBe(Code.notActive);
  expect(await state()).toMatchObject({ processingList: [], totalQualityClearMap: { 1: 1 } });
});

const races = (id: number) => dispatch_event.find((row) => row.id === id)!.races;

test('a day has its free refreshes; more cost an order or diamonds, and a new day brings a new board', async () => {
  // Two refreshes are free; a third without a costIndex is refused rather than charged.
  expect([await refresh(), await refresh(), await refresh()]).toEqual([200, 200, Code.notActive]);
  expect(await refresh(0), 'no order in the bag').toBe(Code.notEnough);
  expect(await refresh(1)).toBe(200);
  // An unknown cost is refused before the daily limit is looked at.
  expect(await refresh(9)).toBe(Code.noSuchThing);
  // The paid refresh above was the first of the two, so one more passes and the next is refused.
  expect([await refresh(1), await refresh(1)], 'two a day').toEqual([200, Code.atItsLimit]);
  const { eventList, flushCount } = await state();
  // Two free and two paid refreshes make 4; the refused ones don't count.
  expect([new Set(eventList).size, flushCount]).toEqual([6, 4]);
  player.cut();
  now += 24 * hour;
  expect((await state()).flushCount).toBe(0);
});

test('energy above the cap lasts for a day and is never more than the allowance', async () => {
  const give = (num: number) => player.request('game.testHandler.giveItems', { items: [{ id: 5, num }] });
  await give(50);
  // The cap is 120 here: 120 and 50 make 170, and the day for the surplus begins.
  expect(await state()).toMatchObject({ point: 170, pointTime: now + 24 * hour });
  now += hour;
  await give(500);
  // 500 more stop at 240. The end stays where the first surplus set it, so 23 hours are left.
  expect(await state()).toMatchObject({ point: 240, pointTime: now + 23 * hour });
  now += 23 * hour;
  await give(1);
  // The surplus ends at that moment, which leaves 120, and the one just given makes 121.
  expect((await state()).point, 'what was above the cap has lapsed').toBe(121);
});

test('the level rises when its missions are done, and not before', async () => {
  const rise = async () => (await player.request('game.dispatchHandler.upLevel', {})).code;
  // The rise is refused after none, one and two missions, and granted after the third.
  for (let done = 0; done < 3; done++) {
    expect(await rise()).toBe(Code.notActive);
    const { eventList } = await state();
    const easy = dispatch_event.find(
      ({ id, quality }) => eventList.includes(id) && quality === 1 && !races(id).length,
    )!;
    await start(easy.id, units[0]);
    // A whole day brings the unit back and also a new board to pick the next mission from.
    now += 24 * hour;
    await claim();
  }
  expect(await rise()).toBe(200);
  expect((await state()).level).toBe(2);
});
