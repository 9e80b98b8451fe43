/*
 * Drives a Game by hand to show what the server does by itself as time passes: moments, season and
 * daily prizes, daily counts. The tests move `now`, call `wake` and read `times` or a player's
 * mails. `start` fills the shared world and game anew from the same folder, which stands for a
 * restart. Mails are read after `settled`, since prizes may still be on their way when `wake`
 * ends.
 */
import { mkdtemp, rm } from 'node:fs/promises';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { Calendar, day, hour } from '../src/foundation/tools/Calendar';
import { moment } from './Agenda';
import { feature } from './feature';
import { Game } from './Game';
import { board } from './rank/Board';
import { count, countOf } from './rules/tallies';
import { frailDisk } from './store/frailDisk';
import { World } from './World';

// Vitest lifts this above the imports, so the store gets the frail disk too. What `frailDisk`
// exports replaces the real function of the same name.
vi.mock('node:fs/promises', async () => ({
  ...(await vi.importActual('node:fs/promises')),
  ...(await import('./store/frailDisk')),
}));

const monday = Date.parse('2026-03-02T00:00:00Z');
const calendar = new Calendar(0, 5);

const times: [at: number, now: number][] = [];
// Due on Wednesdays at 20:00. It is declared once for all tests, since a second moment of the same
// name throws.
moment(
  'test',
  (after) => calendar.next(after, [20, 0], [3]),
  ({ now }, at) => void times.push([at, now]),
);
const race = board(9001, {
  period: 'week',
  pause: hour / 2,
  prize: { format: 3, rewardOf: (place) => [{ id: 3, num: 100 / place }] },
});
const tower = board(9002, { dailyPrize: { format: 4, rewardOf: (place) => [{ id: 3, num: 10 / place }] } });

const answers = feature({
  'game.rankHandler.rankReward': (player, { id }) => {
    // An account without a role is forgotten after a day away, and its mails would go with it.
    player.user.bCreateRole = 1;
    race.reach(player, id);
    return { rewards: [] };
  },
  'game.rankHandler.getRankRewardList': (player) => {
    player.user.bCreateRole = 1;
    tower.reach(player, 1);
    return { data: [], record: [] };
  },
  'game.rankHandler.rankClick': (player) => {
    count(player, 'likes', { most: 2 });
    return { rewards: [] };
  },
});

let now = monday;
let folder: string;
let world: World;
let game: Game;

/**
 * Nothing closes the former game, and the new one knows just what reached the folder. In an empty
 * folder, the wake marks the moments as passed up to `now`.
 */
async function start(): Promise<void> {
  world = await World.open(folder);
  game = new Game(world, answers, calendar, () => now);
  await game.wake();
}

async function play(uid: string, route: keyof typeof answers = 'game.rankHandler.rankReward', id = 0) {
  const client = { isOpen: true, push: () => {}, kick: () => {} };
  const ask = (name: string, message: object) =>
    new Promise<number>((resolve) => {
      void game.request(client, name as never, message as never, ({ code }) => resolve(code));
    });
  await ask('connector.entryHandler.login', { uid, gameId: 1 });
  const code = await ask(route, { id });
  game.leave(client);
  await game.settled();
  return code;
}

const mailsOf = (uid: string) => world.players.records.get(world.players.userIdOf(uid, 1))?.own.mails ?? [];

beforeEach(async () => {
  frailDisk.reset();
  now = monday;
  times.length = 0;
  folder = await mkdtemp(join(tmpdir(), 'hangar-'));
  await start();
});
afterEach(async () => {
  // A late save could otherwise still write into the folder while it is removed.
  await game.settled();
  await rm(folder, { recursive: true });
});

test('a moment comes once for each of its times, also for those that the server slept through', async () => {
  const wednesday = monday + 2 * day + 20 * hour;
  now = wednesday - 1;
  await game.wake();
  expect(times).toEqual([]);
  now = wednesday + 500;
  await game.wake();
  await game.wake();
  now += 15 * day;
  await start();
  expect(times).toEqual([
    [wednesday, wednesday + 500],
    [wednesday + 7 * day, now],
    [wednesday + 14 * day, now],
  ]);
  // A clock that was wrong and is right again.
  now = wednesday + 20 * day;
  await game.wake();
  expect(times).toHaveLength(3);
  // Time passes while it looks what is due.
  void game.wake();
  // The first look has already found nothing on day 20. `catchUp` waits for that run and looks
  // again, now exactly at the due time on day 21.
  now += day;
  await game.wake();
  expect(times.at(-1)).toEqual([wednesday + 21 * day, now]);
});

test('a season pays everyone once by mail, whenever the server is killed meanwhile', async () => {
  now += 5 * hour;
  await play('a', 'game.rankHandler.rankReward', 70);
  await play('b', 'game.rankHandler.rankReward', 90);
  now += 7 * day;
  // Each round lets the disk take one step more, 0, 1, 2 and so on, over the files that the round
  // before left. Once steps remain, a start got through whole.
  for (let steps = 0, isOver = false; !isOver; steps++) {
    frailDisk.stepsLeft = steps;
    void start().then(() => game.settled());
    await frailDisk.standsStill();
    isOver = frailDisk.stepsLeft > 0;
    frailDisk.reset();
  }
  await start();
  await game.settled();
  // b leads with 90 and gets 100 / 1; a is second with 70 and gets 100 / 2.
  expect(mailsOf('b').map(({ params, reward }) => [params, reward[0].num])).toEqual([[[1], 100]]);
  expect(mailsOf('a').map(({ params, reward }) => [params, reward[0].num])).toEqual([[[2], 50]]);
  now += 7 * day;
  await game.wake();
  await game.settled();
  expect(mailsOf('a')).toHaveLength(1);
});

test('a season that a wrong clock has ended pays once', async () => {
  now += 5 * hour;
  await play('a', 'game.rankHandler.rankReward', 70);
  for (const days of [8, -8, 8]) {
    // Day 8 ends the season, the clock falls back to day 0, then day 8 comes again.
    now += days * day;
    await game.wake();
    await game.settled();
    expect(mailsOf('a')).toHaveLength(1);
  }
});

test('a board that pays by the day does so for each day on which the server ran', async () => {
  now += 6 * hour;
  await game.wake();
  await play('a', 'game.rankHandler.getRankRewardList');
  const letters = () => mailsOf('a').length;
  for (const [days, sum] of [
    [0.9, 0],
    [0.2, 1],
    [1, 2],
    // The server was off from here on.
    [5, 3],
    [0.5, 3],
    [0.5, 4],
  ]) {
    // From Monday 06:00 the first step leads to Tuesday 03:36, before the refresh at 05:00, the
    // second to 08:24, after it. The five days add one letter, not five, as nothing wakes the game
    // in between.
    now += days * day;
    await game.wake();
    await game.settled();
    expect(letters()).toBe(sum);
  }
});

test('what is counted by the day begins anew at the refresh hour, also when the whole server’s time is moved on', async () => {
  const like = () => play('a', 'game.rankHandler.rankClick');
  expect([await like(), await like(), await like()]).toEqual([200, 200, 617]);
  // At 04:00 it is still the old day; one hour more reaches 05:00 and begins the new one.
  await game.passTime(4 * hour);
  expect(await like()).toBe(617);
  await game.passTime(hour);
  expect(await like()).toBe(200);
  await start();
  expect(game.now()).toBe(now + 5 * hour);
  const own = world.players.records.get(world.players.userIdOf('a', 1))!.own;
  expect(countOf({ own, calendar, now: game.now() }, 'likes')).toBe(1);
});
