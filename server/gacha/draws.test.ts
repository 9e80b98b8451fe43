/*
 * Plays drawing, wishing, surveying and event builds against a test server, as a logged-in player
 * would through requests. Each test gets its own server and player, with tickets for builds and
 * level 40 set beforehand. Time stands still until a test moves `now`, and the random source has a
 * fixed seed. Results are read from the answers and from the pushes the player has collected, so a
 * test that wants only the latest pushes must remember how many there were before.
 */
import { range, sumBy } from 'es-toolkit';
import { afterEach, beforeEach, expect, test } from 'vitest';
import { BUILD_TICKET, CAMP_TICKET, DIAMOND, WISH_TICKET } from '../../content/itemIds';
import { day } from '../../src/foundation/tools/Calendar';
import type { ItemEntry } from '../../src/net/protocol';
import { Random } from '../battle/Random';
import { Code } from '../codes';
import { isUnit } from '../rules/inventory';
import type { RunningServer } from '../start';
import { startTestServer } from '../startTestServer';
import { TestPlayer } from '../TestPlayer';

/**
 * The server's clock is a closure over this variable, so adding a day here moves the server's time
 * for whatever it does next.
 */
let now = Date.parse('2026-03-04T12:00:00Z');
let server: RunningServer;
let player: TestPlayer;

beforeEach(async () => {
  // Tests push `now` forward, so it goes back to the start before the server reads it; otherwise a
  // test would begin on the day the one before it ended.
  now = Date.parse('2026-03-04T12:00:00Z');
  server = await startTestServer({ clock: () => now, random: new Random(5) });
  player = await TestPlayer.login(server.port, 'me');
  await player.request('game.testHandler.giveItems', { items: [{ id: BUILD_TICKET, num: 500 }] });
  await player.request('game.testHandler.setPlayer', { level: 40 });
});
afterEach(() => server.close());

const draw = async (num: number, id = 1) => player.request('game.luckyDrawHandler.operation', { id, num });

test('the daily draw is free, the others cost tickets, then diamonds', async () => {
  const free = await draw(1);
  // The free draw sets `freeTime` to now plus the pool's delay, which is one day for pool 1.
  expect([free.code, free.result!.data.freeTime]).toEqual([200, now + day]);
  const { result } = await draw(10);
  expect(result!.rewards).toHaveLength(10);
  // `totalCount` counts draws, not requests: 1 free and 10 paid make 11.
  expect(result!.data.totalCount).toBe(11);
  // This lands exactly on `freeTime`, and that moment already counts as free.
  now += day;
  expect((await draw(1)).result!.data.freeTime).toBe(now + day);
  // Only 1 and 10 are accepted as a number of draws, whatever the player could pay.
  expect((await draw(5)).code).toBe(Code.notUsable);
  // Pool 7 has odds of its own, but it isn't among the lasting pools, so this handler refuses it
  // by its id.
  expect((await draw(1, 7)).code).toBe(Code.noSuchThing);
});

test('wishes open after thirty builds; a full blessing brings its unit for sure', async () => {
  const wish = (...heroIds: number[]) => player.request('game.luckyDrawHandler.lucky', { id: 1, heroIds });
  /** Ten at a time; the new units make room at once. */
  const build = async () => {
    // Pushes pile up during the session; remembering their number lets the slice below see only
    // the units of this build.
    const before = player.pushes('on_bag_change').length;
    const { result } = await draw(10);
    const heroIds = player
      .pushes('on_bag_change')
      .slice(before)
      .flatMap(({ heroMap }) => Object.keys(heroMap ?? {}));
    // Without this the units of many builds would fill the hangar, and the next draw would be
    // refused for want of room.
    await player.request('game.assemblyCenterHandler.resolveHero', { heroIds });
    return result!;
  };
  // The wish is tried at totals of 0, 10 and 20 draws and refused each time; the third build
  // brings the total to 30, which opens it.
  for (let i = 0; i < 3; i++) {
    expect((await wish(21501)).code).toBe(Code.notActive);
    await build();
  }
  // Both units are of one camp, and a wish list takes one unit per camp.
  expect((await wish(21501, 21502)).code).toBe(Code.notUsable);
  expect((await wish(21501, 22501, 23501)).code).toBe(200);
  // The blessed unit must be one of the best, but needn't be on the wish list.
  const blessed = 24501;
  await player.request('game.luckyDrawHandler.blessing', { id: 1, heroId: blessed });
  let built = await build();
  // `blessingCount` stays unset until a full blessing has been paid out. Finding the unit by luck
  // only sets the value back, so the number of rounds isn't known beforehand.
  while (!built.data.blessingCount) {
    expect(built.data.blessingValue).toBeLessThanOrEqual(100);
    built = await build();
  }
  expect(built.rewards.map(({ id }) => id)).toContain(blessed);
  // Paying out moves the value on to the next stretch instead of back to zero, so it doesn't fall
  // below the 100 just reached.
  expect(built.data.blessingValue).toBeGreaterThanOrEqual(100);
});

test('a survey needs a target, and its clues lead there', async () => {
  const list = async () => (await player.request('game.wishingHandler.list', { type: 1 })).result!.wishingInfo;
  const survey = (num: number) => player.request('game.wishingHandler.draw', { type: 1, num });
  await player.request('game.testHandler.giveItems', {
    items: [
      { id: WISH_TICKET, num: 1000 },
      { id: DIAMOND, num: 1000 },
    ],
  });
  // The player has plenty of tickets here; what is missing is a target at place 8.
  expect((await survey(1)).code).toBe(Code.notActive);
  // Places 1 to 7 are filled on the first look, while place 8 stays empty until the player
  // chooses.
  expect(Object.keys((await list()).wishingMap)).toHaveLength(7);
  const choice = { type: 1, pos: 8, choicesId: 111 };
  expect((await player.request('game.wishingHandler.setChoices', choice)).code).toBe(200);
  let points = 0;
  for (let i = 0; i < 40; i++) {
    const { result } = await survey(10);
    points = Math.max(points, result!.wishing.luckPoint);
  }
  // A survey that misses the target adds a point and a hit sets them to 0, so 400 surveys stay
  // under this bound only if the target comes in time.
  expect(points).toBeLessThanOrEqual(149);
  const info = await list();
  expect(info.wishingMap[8].drawCount).toBeGreaterThan(0);
  expect(Object.values(info.wishingMap).some(({ id }) => id === 101)).toBe(true);

  // The first refresh is free a day after the survey began; until then it costs diamonds.
  const refresh = async () => (await player.request('game.wishingHandler.refPool', { type: 1 })).result?.wishingInfo;
  // This refresh comes early, so it is paid and counted, and the chosen target keeps its place
  // while the others are replaced.
  const { wishingMap, flushCount } = (await refresh())!;
  expect([wishingMap[8].id, flushCount]).toEqual([111, 1]);
  now += day;
  // Despite its name, `lastFlushTime` holds the moment the next free refresh opens.
  expect((await refresh())!.lastFlushTime).toBe(now + day);
  expect((await list()).flushCount).toBe(0);
});

test('units that are drawn and find no room in the hangar come by mail', async () => {
  const give = (id: number, num: number) => player.request('game.testHandler.giveItems', { items: [{ id, num }] });
  await give(CAMP_TICKET, 100);
  await give(WISH_TICKET, 100);
  // Fills the hangar but for one place: with 100 places and 3 units this gives 96.
  await give(21201, player.bag.heroBagNum - Object.keys(player.bag.heroMap).length - 1);
  const unitsIn = (goods: ItemEntry[]) => sumBy(goods.filter(isUnit), ({ num }) => num);
  // Counts the units in the mails of the whole session, so later figures include earlier ones.
  const sent = () => unitsIn(player.pushes('on_mail').flatMap(({ list }) => list.flatMap(({ reward }) => reward)));

  // Ten builds of one camp ask for room for one.
  const built = await draw(10, 3);
  // The answer lists all ten units, though one went into the hangar and nine into the mail.
  expect([unitsIn(built.result!.rewards), sent()]).toEqual([10, 9]);
  // Surveys don't ask: most of them find supplies.
  await player.request('game.wishingHandler.setChoices', { type: 1, pos: 8, choicesId: 111 });
  const surveys = await Promise.all(
    range(10).map(() => player.request('game.wishingHandler.draw', { type: 1, num: 10 })),
  );
  const found = unitsIn(surveys.flatMap(({ result }) => result!.rewards));
  // If no unit were found, the check below would pass without showing anything.
  expect(found).toBeGreaterThan(0);
  // The hangar has been full since the build, so each unit found adds one to the nine already
  // mailed.
  expect(sent()).toBe(9 + found);
});

test('an event’s build keeps its promise into the next event, and pays for many draws once', async () => {
  // The pool runs in the first two weeks of every four.
  const running = async () => {
    // Between two events the list is empty, which makes the id undefined and the loops below go
    // on.
    const { result } = await player.request('game.activityHandler.getActivityList', { type: 507 });
    return result!.activityList[0]?.activityId;
  };
  const comes = async () => {
    // The pause lasts two weeks, so 30 days are enough to reach the next event, and the limit
    // keeps a missing one from looping forever. If an event already runs, no day passes.
    for (let days = 0; days < 30 && !(await running()); days++) now += day;
    return (await running())!;
  };
  const activityId = await comes();
  // The id of the first event stays bound here, so requests sent later still ask for that one.
  const send = (args: object) =>
    player.request('game.activityHandler.activitySendMsg', { type: 507, args: { activityId, ...args } });
  await player.request('game.testHandler.giveItems', { items: [{ id: DIAMOND, num: 100_000 }] });
  expect((await send({ reward: 10 })).code).toBe(Code.notActive);
  const { result } = await send({ num: 10 });
  expect(result!.rewards).toHaveLength(10);
  const { count } = result!.activityInfo as { count: number };
  // Both claims leave before either is answered. Sorting the codes makes it irrelevant which of
  // them wins; just one may.
  const claims = await Promise.all([send({ reward: 10 }), send({ reward: 10 })]);
  expect(claims.map(({ code }) => code).sort()).toEqual([200, Code.alreadyTaken]);

  while (await running()) now += day;
  expect((await send({ num: 1 })).code).toBe(Code.eventOver);
  const next = await comes();
  const key = `507-${next}`;
  const { result: kept } = await player.request('game.activityHandler.getActivityData', { key });
  // The count reached in the first event shows up under the key of the next one, though nothing
  // was drawn there yet.
  expect(kept!.activityData).toMatchObject({ count });
});
