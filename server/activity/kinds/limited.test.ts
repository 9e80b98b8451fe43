/*
 * Plays events through a running server, from the side of a client. One server lasts for the whole
 * suite, while each test logs in a new guest and starts again on the first Monday. Time is the
 * variable now, which the server reads as its clock, so a test travels by assigning to it. A usual
 * course is to equip the player through the test handler, compare the codes of some requests, then
 * move now past the event and look in the mail for what was left.
 */
import { range } from 'es-toolkit';
import { afterAll, beforeAll, beforeEach, expect, test } from 'vitest';
import { boardLetter } from '../../../content/boardLetters';
import {
  halfMonthBag,
  luggage,
  PACKS_OF_SUPPLIES,
  PACKS_OF_WEEK,
  PACKS_OF_WINTER,
  STARS_OF_CHOICE,
  STARS_OF_WEEK,
} from '../../../content/eventGoods';
import * as item from '../../../content/itemIds';
import { letterOf } from '../../../content/letters';
import { reinforce_robot_make, reinforce_robot_star } from '../../../content/tables/robots';
import { ActivityType } from '../../../src/activity/activities';
import { grandPrize, type LuggageState } from '../../../src/activity/luggage/luggage';
import { day, hour } from '../../../src/foundation/tools/Calendar';
import type { ItemEntry, MailRecord } from '../../../src/net/protocol';
import { RankListType } from '../../../src/rank/RankListType';
import { Code } from '../../codes';
import type { RunningServer } from '../../start';
import { startTestServer } from '../../startTestServer';
import { TestPlayer } from '../../TestPlayer';

/** Monday, the first day of the events' wheel, an hour after the refresh. */
const monday = Date.parse('2025-02-24T06:00:00Z');
/**
 * Weeks count from 1: week(1) is monday itself and week(5) lies 28 days after it.
 */
const week = (number: number) => monday + (number - 1) * 7 * day;

let server: RunningServer;
let player: TestPlayer;
let now = monday;
/**
 * Goes into the guest's name, so each test gets an account without purchases or claims from the
 * tests before it.
 */
let accounts = 0;

beforeAll(async () => {
  server = await startTestServer({ clock: () => now, developer: true });
});
afterAll(() => server.close());
beforeEach(async () => {
  now = monday;
  player = await TestPlayer.login(server.port, `guest ${++accounts}`);
});

const act = (type: number, args: Record<string, unknown>) =>
  player.request('game.activityHandler.activitySendMsg', { type, args });
const code = async (type: number, args: Record<string, unknown>) => (await act(type, args)).code;
const pay = async (payId: number) => (await player.request('game.payHandler.pay', { payId })).code;
const give = (...items: ItemEntry[]) => player.request('game.testHandler.giveItems', { items });
/** Several things may send a letter of the same kind in the same moment. */
const mailsOf = async (name: Parameters<typeof letterOf>[0]): Promise<MailRecord[]> => {
  const { result } = await player.request('game.mailHandler.getMail', { type: 1 });
  // Picks letters by their format, so other mail in the box doesn't disturb the comparison.
  return result!.list.filter(({ format }) => format === letterOf(name));
};
const leftBehind = async () => (await mailsOf('left_behind')).map(({ reward }) => reward);

test('a pack of an event is sold as often as it says, with all orders at once, and not when the event is over', async () => {
  const [free, small] = [PACKS_OF_WEEK, PACKS_OF_WEEK + 1];
  // Five orders leave together, and Promise.all keeps their places whatever the order of the
  // answers. One free pack and two small ones are allowed, so the second and the fifth are
  // refused.
  const codes = await Promise.all([free, free, small, small, small].map(pay));
  expect(codes).toEqual([200, Code.soldOut, 200, 200, Code.soldOut]);
  await pay(PACKS_OF_SUPPLIES);
  // The free pack is for sale again in each of these weeks, although it was sold out in the first.
  for (const number of [2, 3, 4]) {
    now = week(number);
    expect(await pay(free)).toBe(200);
  }
  now = week(5);
  // Bought in week 1 and still sold out in week 5: unlike the free pack, this one doesn't come
  // back with a new week.
  expect(await pay(PACKS_OF_SUPPLIES)).toBe(Code.soldOut);
  expect(await pay(PACKS_OF_WINTER)).toBe(Code.eventOver);
});

test('one of twelve lockers has the chosen prize, the last one at the latest; leftover tokens become gold', async () => {
  const { turnCardActivity } = ActivityType;
  // Twelve lockers at 10 tokens each use up 120 of the 127. The remaining 7 are too few for
  // another key and become 3500 gold at the end, 500 for each.
  await give({ id: item.EVENT_TOKEN, num: 127 }, { id: item.DIAMOND, num: 1000 });
  expect(await code(turnCardActivity, { grid: 1 })).toBe(Code.notActive);
  // A prize with from above 1 can't be chosen yet, as the player is still on the first level.
  const tooEarly = luggage.prizes.find(({ from }) => from > 1)!;
  expect(await code(turnCardActivity, { bigId: tooEarly.id })).toBe(Code.notActive);
  expect(await code(turnCardActivity, { bigId: 1 })).toBe(200);
  expect(await code(turnCardActivity, { next: true })).toBe(Code.notActive);
  // Both requests want the same locker: the first opens it and the second finds it taken, so only
  // one key is spent.
  const twice = await Promise.all([code(turnCardActivity, { grid: 1 }), code(turnCardActivity, { grid: 1 })]);
  expect(twice).toEqual([200, Code.alreadyTaken]);
  for (const grid of range(2, 13)) await act(turnCardActivity, { grid });
  const key = `${turnCardActivity}-${await idOf(turnCardActivity)}`;
  const { result } = await player.request('game.activityHandler.getActivityData', { key });
  const { grid = {}, won } = result!.activityData as LuggageState;
  // Twelve lockers hold the prize and the finds 0 to 10, each once. The prize comes first because
  // its number sorts below 0.
  expect(Object.values(grid).sort((a, b) => a - b)).toEqual([grandPrize, ...range(11)]);
  expect(won).toEqual({ 1: 1 });
  expect(await code(turnCardActivity, { next: true })).toBe(200);
  await act(turnCardActivity, { bigId: 2 });
  expect(await code(turnCardActivity, { grid: 1 })).toBe(Code.notEnough);
  // The range ends before 12, so eleven lockers are tried at once. The limit for the day decides
  // how many open, whatever the tokens say.
  const paid = await Promise.all(range(1, 12).map((grid) => code(turnCardActivity, { grid, diamonds: true })));
  expect(paid.filter((one) => one === 200)).toHaveLength(luggage.turn.diamondsADay);
  now = week(2);
  expect(await mailsOf('event_tokens')).toMatchObject([{ params: [7], reward: [{ id: item.GOLD, num: 3500 }] }]);
});

/**
 * Stands below its first use, which works because the tests run only after the whole module has
 * been loaded.
 */
const idOf = async (type: number) => {
  const { result } = await player.request('game.activityHandler.getActivityList', { type });
  return result!.activityList[0].activityId;
};

test('an exchange keeps to its limits and its price', async () => {
  now = week(2);
  const { exchangeActivity } = ActivityType;
  await give({ id: item.EVENT_TOKEN, num: 60 });
  const trade = (orderId: number, num: number) => code(exchangeActivity, { orderId, num });
  // The awaits inside the array run one after another. Three at once go over the limit of order 5,
  // and 60 tokens don't pay for order 1.
  expect([await trade(5, 3), await trade(5, 0), await trade(1, 1)]).toEqual([
    Code.atItsLimit,
    Code.noSuchThing,
    Code.notEnough,
  ]);
  // Two fill the limit exactly, which also shows that the refused trades above weren't counted;
  // one more would make 3.
  expect([await trade(5, 2), await trade(5, 1)]).toEqual([200, Code.atItsLimit]);
});

test('a lunch box opens a tray a day; what the event leaves unopened comes by mail', async () => {
  now = week(2) + day;
  const { halfMoonGiftBag } = ActivityType;
  const open = (id: number, choice?: number) => code(halfMoonGiftBag, { id, choice });
  expect(await open(1)).toBe(Code.notActive);
  expect([await pay(halfMonthBag.payId), await pay(halfMonthBag.payId)]).toEqual([200, Code.soldOut]);
  // The day of the purchase opens tray 1 only: asking again finds it taken, and tray 2 has to
  // wait.
  expect([await open(1), await open(1), await open(2)]).toEqual([200, Code.alreadyTaken, Code.notActive]);
  now += 2 * day;
  // Tray 3 offers a choice. Without one, or with a position that doesn't exist, there is nothing
  // to hand out; position 1 is valid.
  expect([await open(3), await open(3, 3), await open(3, 1)]).toEqual([Code.noSuchThing, Code.noSuchThing, 200]);
  // On the last day the rest lies open, and the player still chooses.
  now = week(4) - day;
  expect(await open(15, 2)).toBe(200);
  now = week(4);
  // Equal things are added up in one entry, here 540 diamonds. The other letters that may lie
  // beside it are the reason for looking for one that matches.
  expect(await leftBehind()).toContainEqual([
    { id: item.DIAMOND, num: 9 * 60 },
    { id: item.BUILD_TICKET, num: 3 },
  ]);
});

test('what is paid while it runs counts for the top-up goals; one that was reached comes in any case', async () => {
  now = week(3);
  const { limitTimeRecharge } = ActivityType;
  await pay(2031);
  // The payment reaches goal 1 but not goal 3. Goal 1 is claimed here, so the letter below brings
  // what was reached and never asked for.
  expect([await code(limitTimeRecharge, { id: 1 }), await code(limitTimeRecharge, { id: 3 })]).toEqual([
    200,
    Code.notActive,
  ]);
  now = week(4);
  expect(await leftBehind()).toContainEqual([{ id: item.LIMITED_TICKET, num: 5 }]);
});

test('who reaches a level takes a copy, once; asking takes none', async () => {
  const { openServerLvUp } = ActivityType;
  await player.request('game.testHandler.setPlayer', { level: 20 });
  const left = async (args: object) =>
    (await act(openServerLvUp, { id: 1, ...args })).result?.openServerLevelUpData?.[1];
  const before = (await left({ get: 1 })) as number;
  // Compared with the number found at the start, because the copies are shared with others on the
  // server. Only the middle call, without get, takes one.
  expect([await left({ get: 1 }), await left({}), await left({ get: 1 })]).toEqual([before, before - 1, before - 1]);
  expect([await code(openServerLvUp, { id: 1 }), await code(openServerLvUp, { id: 3 })]).toEqual([
    Code.alreadyTaken,
    Code.notActive,
  ]);
});

test('a star pays for one unit, chosen for good; its pack is sold from then on, once', async () => {
  const { upStarGift, activityUpStarGift } = ActivityType;
  const choose = (heroId: number) => code(upStarGift, { heroId });
  // The order of the checks shows here: 23501 could be chosen but isn't owned yet, while 22401
  // isn't on offer at all.
  expect([await choose(23501), await choose(22401)]).toEqual([Code.notOwned, Code.noSuchThing]);
  await give({ id: item.starredUnit(23501, 6), num: 1 });
  expect([await choose(23501), await choose(21501)]).toEqual([200, Code.alreadyTaken]);
  // Both events look at the chosen unit. It has six stars, so star 6 pays once in each of them and
  // star 7 isn't reached.
  for (const type of [upStarGift, activityUpStarGift]) {
    const claims = [await code(type, { star: 6 }), await code(type, { star: 6 }), await code(type, { star: 7 })];
    expect(claims).toEqual([200, Code.alreadyTaken, Code.notActive]);
  }
  const packs = [STARS_OF_CHOICE, STARS_OF_CHOICE, STARS_OF_CHOICE + 1, 2061, STARS_OF_WEEK];
  // The results stand in the order of packs: the first pack of the choice is sold once, and the
  // one after it isn't open yet.
  expect(await Promise.all(packs.map(pay))).toEqual([200, Code.soldOut, Code.notActive, 200, Code.eventOver]);
});

test('the limited unit goes to whoever has claimed all three conditions, by mail if need be', async () => {
  const { limitTimeHero } = ActivityType;
  await player.request('game.testHandler.setPlayer', { threadId: 10_006 });
  expect([await code(limitTimeHero, { id: 1 }), await code(limitTimeHero, { id: 2 })]).toEqual([200, Code.notActive]);
  await pay(2001);
  // One request on each of the next two days, so that the player has been there on both before
  // condition 2 is tried again.
  for (const days of [1, 2]) {
    now = monday + days * day;
    await player.request('game.activityHandler.getActivityList', {});
  }
  expect([await code(limitTimeHero, { id: 2 }), await code(limitTimeHero, { id: 4 })]).toEqual([200, Code.notActive]);
  now = monday + 14 * day;
  // The third condition was met but not claimed. The end claims it, which completes the set, so
  // its tickets and the unit arrive in one letter.
  expect(await leftBehind()).toContainEqual([
    { id: item.BUILD_TICKET, num: 4 },
    { id: 22_501, num: 1 },
  ]);
});

/** Six stars, and nine levels above what they come with. */
async function trained(units: number[]): Promise<void> {
  await player.request('game.testHandler.setPlayer', { level: 20 });
  await give(...[item.GOLD, item.COMBAT_DATA, item.ALLOY].map((id) => ({ id, num: 9e6 })));
  // Remembers how many pushes there were, so that the slice below holds only those that the new
  // units cause.
  const before = player.pushes('on_bag_change').length;
  await give(...units.map((id) => ({ id: item.starredUnit(id, 6), num: 1 })));
  const come = player.pushes('on_bag_change').slice(before);
  // The server gives each unit its own id, which the upgrades need; it is read from the keys of
  // heroMap in the pushes.
  for (const heroId of come.flatMap(({ heroMap }) => Object.keys(heroMap ?? {}))) {
    await player.request('game.heroHandler.heroUpLevel', { heroId, addLevel: 9 });
    await player.request('game.heroHandler.heroSteps', { heroId });
    await player.request('game.heroHandler.heroUpLevel', { heroId, addLevel: 9 });
  }
}

test('a film pays when its fight is won for the first time, also when the event has ended meanwhile', async () => {
  const { plotChallenge } = ActivityType;
  const activityId = await idOf(plotChallenge);
  const stage = (order: number) => ({ activityId, id: 1, order, mapId: `501_${activityId}_1_${order}` });
  const battleList = [21_501, 23_501, 24_502];
  await trained(battleList);
  expect(await code(plotChallenge, { ...stage(2), mode: 1, battleList })).toBe(Code.notActive);
  // One millisecond before the last hour of the week, when a fight may still begin. A minute later
  // a new one gets eventOver, while this one can still be settled.
  now = monday + 7 * day - hour - 1;
  expect(await code(plotChallenge, { ...stage(1), mode: 1, battleList, formationId: 1 })).toBe(200);
  expect(await player.push('on_battle')).toMatchObject({ winTeamId: 1 });
  now += 60_000;
  const end = await act(plotChallenge, { ...stage(1), mode: 2 });
  expect(end.result?.rewards).toEqual([
    { id: item.DIAMOND, num: 20 },
    { id: item.EVENT_TOKEN, num: 5 },
  ]);
  // Sending the end again brings the same answer as before, not a refusal.
  expect(await act(plotChallenge, { ...stage(1), mode: 2 })).toEqual(end);
  expect(await code(plotChallenge, { ...stage(1), mode: 1, battleList })).toBe(Code.eventOver);
});

test('what so many builds have earned comes by mail when nobody has claimed it', async () => {
  const { limitBuild } = ActivityType;
  await player.request('game.testHandler.setPlayer', { level: 20, threadId: 10_030 });
  await give({ id: item.LIMITED_TICKET, num: 30 });
  // Three rounds of ten use up the 30 tickets. The reward for 10 is claimed by hand, so the letter
  // holds those above it.
  for (const num of [10, 10, 10]) await act(limitBuild, { num });
  expect(await code(limitBuild, { reward: 10 })).toBe(200);
  now = week(3);
  const earned = [
    { id: item.LIMITED_TICKET, num: 3 },
    { id: item.STAR_CORE, num: 6 },
  ];
  expect(await leftBehind()).toContainEqual(earned);
});

test('the backup drive pays for the place on its last day, however late somebody comes back', async () => {
  const mechanic = await TestPlayer.login(server.port, 'mechanic', 101);
  await mechanic.request('game.userHandler.modifyUserData', { nickname: 'Mechanic' });
  await mechanic.request('game.testHandler.setPlayer', { level: 60, threadId: 10_030 });
  const things = [...reinforce_robot_make, ...reinforce_robot_star].flatMap(({ cost }) =>
    cost.map(({ id }) => ({ id, num: 100_000 })),
  );
  await mechanic.request('game.testHandler.giveItems', { items: things });
  for (const { id } of reinforce_robot_make) {
    await mechanic.request('game.reinforceHandler.createRobot', { id });
    // Runs for star 1, 2 and 3, so each robot is raised three times after it is made.
    for (let star = 1; star < 4; star++) await mechanic.request('game.reinforceHandler.upStar', { id });
  }
  const type = RankListType.supplies;
  now += 29 * day;
  const { myRank } = (await mechanic.request('game.activityHandler.getActivityRank', { rankType: type })).result!;
  // The player returns 89 days after the start, yet the letter must name the place noted on day
  // 29. The check for a rank above 0 makes sure that there was one.
  now += 60 * day;
  const { list } = (await mechanic.request('game.mailHandler.getMail', { type: 1 })).result!;
  const letter = list.find(({ format }) => format === boardLetter(type, 'season').format);
  expect([myRank!.rank! > 0, letter?.params?.[0]]).toEqual([true, myRank!.rank]);
});
