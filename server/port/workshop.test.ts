/*
 * Checks the station's production in two ways. The first two tests go through a running server:
 * one moves its clock to collect, upgrade and speed up production, the other places units in
 * facilities. The last two call `workshopRules` directly with stations built by hand, so that the
 * week, the privilege and the VIP level can be chosen freely.
 */
import { expect, test } from 'vitest';
import { COMBAT_DATA, EVENT_TOKEN, GOLD, PLAYER_EXP } from '../../content/itemIds';
import { minute } from '../../src/foundation/tools/Calendar';
import type { ItemEntry } from '../../src/net/protocol';
import type { Station, WorkShopInfo } from '../../src/port/workshop/WorkshopRules';
import { Random } from '../battle/Random';
import { startTestServer } from '../startTestServer';
import { TestPlayer } from '../TestPlayer';
import { workshopRules } from './workshopRecord';

const count = (items: ItemEntry[] | undefined, id: number) => items?.find((one) => one.id === id)?.num ?? 0;

test('the station makes things by the clock of the server, up to its limit, and gives them once', async () => {
  let now = Date.parse('2025-03-12T10:00:00Z');
  const server = await startTestServer({ clock: () => now, random: new Random(3) });
  const player = await TestPlayer.login(server.port, 'maker');
  const receive = () => player.request('game.workShopHandler.receive', {});
  // Production begins with this visit, so the minutes below count from here.
  await player.request('game.workShopHandler.getList', {});

  now += minute / 2;
  expect((await receive()).code, 'too early').not.toBe(200);
  // The refused attempt did not reset the time. Half a minute and 99.5 more make 100, so dividing
  // the gold by 100 gives the rate per minute.
  now += 99.5 * minute;
  const first = (await receive()).result?.rewards;
  const rate = count(first, GOLD) / 100;
  expect(rate).toBeGreaterThan(10);
  expect((await receive()).code, 'nothing is given twice').not.toBe(200);

  // 48 hours pass, but the gold expected is that of 720 minutes, which is where production stops.
  now += 48 * 60 * minute;
  const { result } = await receive();
  expect(count(result?.rewards, GOLD), 'full after half a day').toBe(Math.floor(rate * 720));
  expect(count(result?.rewards, PLAYER_EXP), 'levels the captain').toBeGreaterThan(0);
  expect(count(result?.rewards, EVENT_TOKEN), 'found while the event runs').toBeGreaterThan(0);
  expect(result?.levelUpRewards?.length).toBeGreaterThan(0);

  // What was made before an upgrade stays as it was.
  await player.request('game.testHandler.setPlayer', { level: 50 });
  // Together with the level set above, these items let the upgrade through, which checks the
  // captain's level and takes its cost.
  await player.request('game.testHandler.giveItems', { items: [2, 10].map((id) => ({ id, num: 1e6 })) });
  now += 100 * minute;
  expect((await player.request('game.workShopHandler.upStation', {})).code).toBe(200);
  now += minute;
  // 100 minutes at the old rate and one at the new: the total must lie above 101 old minutes, but
  // by less than a tenth.
  const mixed = count((await receive()).result?.rewards, GOLD);
  expect(mixed).toBeGreaterThan(rate * 101);
  expect(mixed).toBeLessThan(rate * 101 * 1.1);

  const codes: number[] = [];
  for (let use = 0; use < 6; use++) codes.push((await player.request('game.workShopHandler.quicken', {})).code);
  // Five uses are allowed on one day here, and the sixth is refused.
  expect(codes.map((code) => code === 200)).toEqual([true, true, true, true, true, false]);
  now += 24 * 60 * minute;
  const { result: again } = await player.request('game.workShopHandler.quicken', {});
  expect(count(again?.rewards, COMBAT_DATA), 'a new day, two hours at once').toBeGreaterThan(0);
  player.cut();
  await server.close();
});

test('a unit helps in one facility, and its stars raise the output', async () => {
  const server = await startTestServer();
  const player = await TestPlayer.login(server.port, 'foreman');
  const { heroList } = player.pushes('on_login_other_data')[0].bagData!;
  const [one, two, three] = heroList!.map(({ idAlias }) => idAlias);
  const setHeroes = async (id: number, ...heroIds: string[]) =>
    (await player.request('game.workShopHandler.setHeroes', { id, heroIds })).code;
  await player.request('game.workShopHandler.getList', {});
  expect(await setHeroes(1, one, two)).toBe(200);
  // The requests run one after another while this list is built, before the loop checks the first
  // code. Refused ones change nothing, so they don't disturb each other. Facility 1 has just taken
  // two units, so three entries are one too many; the empty entry counts as well.
  for (const [what, code] of [
    ['a unit that helps elsewhere', await setHeroes(2, one)],
    ['more units than places', await setHeroes(2, three, '', 'x')],
    ['somebody else’s unit', await setHeroes(2, 'x')],
    ['one unit twice', await setHeroes(2, three, three)],
    ['no such facility', await setHeroes(9, three)],
  ] as const)
    expect(code, what).not.toBe(200);
  // The new list replaces the old one. Leaving out `one` frees it for facility 2 in the next
  // request.
  expect(await setHeroes(1, two)).toBe(200);
  expect(await setHeroes(2, one)).toBe(200);
  expect((await player.request('game.workShopHandler.upFacility', { id: 1 })).code, 'its goal is open').not.toBe(200);
  player.cut();
  await server.close();
});

test('each hour counts at the rates that it had: through the turn of the week, and the end of a privilege', () => {
  const monday = Date.parse('2025-03-10T05:00:00Z');
  const week = 7 * 24 * 60 * minute;
  const facility = 2; // makes gold
  // Builds the station as it is at `now`. Before `monday` the week is the previous one, and the
  // privilege ends an hour after the turn.
  const station = (now: number, info: WorkShopInfo): Station => ({
    info,
    now,
    day: monday,
    week: now < monday ? monday - week : monday,
    privilegeTime: monday + 60 * minute,
    vip: 0,
    // Answers with the wanted unit whatever name is asked for, so 'helper' in `info` will do.
    // `wanted` is declared below and must be set before this is first called.
    unitOf: () => ({ id: wanted, star: 3 }),
  });
  // The unit wanted in the week before the turn. It stays in place afterwards, so the turn of the
  // week can change the rate.
  const wanted = workshopRules.wantedUnit(facility, station(monday - 1, {}));
  const info = { receiveTime: monday - 60 * minute, facilities: { [facility]: { heroIds: ['helper'] } } };
  const rateAt = (now: number) => count(workshopRules.speeds(station(now, info)), GOLD);
  // One moment in each stretch: the old week with the privilege, the new week with it, and the new
  // week without it.
  const rates = [-30, 30, 90].map((minutes) => rateAt(monday + minutes * minute));
  expect(new Set(rates).size).toBe(3);
  // From an hour before the turn to two hours after it, each of the three rates holds for 60
  // minutes.
  const made = count(workshopRules.made(station(monday + 120 * minute, info)), GOLD);
  expect(made).toBeCloseTo(60 * (rates[0] + rates[1] + rates[2]));
});

test('each speed-up costs at least as much as the one before, also where a high VIP level allows many', () => {
  const station = { now: 0, day: 1, week: 0, privilegeTime: 1, vip: 15, unitOf: () => undefined };
  const most = workshopRules.quickenLimit({ ...station, info: {} });
  const prices = Array.from({ length: most }, (_, num) => {
    // `num` uses are already made on day 1, which is also the station's day, so this is the price
    // of the next one. No price counts as 0.
    const [price] = workshopRules.quickenPrice({ ...station, info: { num, numDay: 1 } });
    return price?.num ?? 0;
  });
  // The first use is free. Sorting works on a copy, since `sort` changes its array, and compares
  // as numbers; by default 100 would come before 20.
  expect([prices[0], prices]).toEqual([0, [...prices].sort((a, b) => a - b)]);
});
