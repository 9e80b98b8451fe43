/*
 * Follows deeds from a player to captains and back, with a game on a temporary folder and a clock
 * that the tests move by hand. Two made-up deeds are sent through borrowed routes; one has an
 * answer, which changes a captain's points at once and sends a deed back for later. Opening a new
 * game on the same folder shows what was saved, and waking the game after moving the clock
 * delivers what has become due.
 */
import { mkdtemp, readdir, rm } from 'node:fs/promises';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { afterEach, beforeEach, expect, test } from 'vitest';
import { Calendar, day } from '../../src/foundation/tools/Calendar';
import type { RouteName } from '../../src/net/protocol';
import { RankListType } from '../../src/rank/RankListType';
import { Code, deed, feature, refuse } from '../feature';
import { Game } from '../Game';
import { pointsRace } from '../rank/leaderboards';
import type { Client } from '../Seats';
import { World } from '../World';
import { answers } from './answers';
import { captainId } from './Captain';
import { addPoints, pointsOf as pointsLeft, seenOf } from './kept';

const minute = 60_000;
const opening = Date.parse('2026-03-03T14:00:00Z');
const [driven, other] = [captainId(101, 290), captainId(101, 291)];

/**
 * Appends rather than replaces, so an answer delivered twice would show as a doubled name.
 */
const hears = deed('testHears', (player, { text }: { text: string }) => {
  player.user.nickname += text;
});
const greets = deed('testGreets', (_player, _details: { from: number }) => {});
const ignored = deed('testIgnored', (_player, _details: { from: number }) => {});

// Registered once for the whole run: a second answer to the same deed throws, so this can't move
// into `beforeEach`.
answers(greets, async (hand, captain, { from }) => {
  await addPoints(hand, captain, pointsRace.season(hand), -40);
  hand.send(from, hears, { text: captain.nickname }, captain.answerTime(hand.now, [1, 10]));
});

const testFeature = feature({
  /** To several at once is too much. */
  'game.friendHandler.sendGift': (player, { userIds }) => {
    // The deeds go out before the refusal on purpose: a refused request must take back what it has
    // already sent.
    for (const userId of userIds) player.send(Number(userId), greets, { from: player.user.userId });
    if (userIds.length > 1) throw refuse(Code.notUsable);
    return {};
  },
  'game.friendHandler.remove': (player, { userIds }) => {
    player.send(Number(userIds[0]), ignored, { from: player.user.userId });
    return {};
  },
});

let now = opening;
let folder: string;
let game: Game;

/**
 * Called again within a test, it acts as a restart: the folder and the clock stay, everything in
 * memory is new, and the client has to log in again.
 */
async function start(): Promise<void> {
  game = new Game(await World.open(folder), testFeature, new Calendar(0, 5), () => now);
  await game.wake();
}

const client: Client = { isOpen: true, push: () => {}, kick: () => {} };
/**
 * Resolves with the code for refusals too, so tests compare codes and needn't catch anything.
 */
const ask = (route: RouteName, message: object) =>
  new Promise<number>((resolve) => void game.request(client, route, message as never, ({ code }) => resolve(code)));
const give = (...userIds: number[]) => ask('game.friendHandler.sendGift', { userIds });

const pointsOf = (userId: number) =>
  game.briefs.get(userId)!.score(RankListType.pointsRace, pointsRace.season({ calendar: game.calendar, now }))!
    .integral;
const nickname = () => game.briefs.get(client.userId!)!.nickname;

beforeEach(async () => {
  now = opening;
  folder = await mkdtemp(join(tmpdir(), 'hangar-'));
  await start();
  await ask('connector.entryHandler.login', { uid: 'me', gameId: 101 });
});
afterEach(async () => {
  // Work still under way may use the folder, so it has to finish before the folder goes.
  await game.settled();
  await rm(folder, { recursive: true });
});

test('a captain answers a deed in their own time; what it changed about them is kept, and fades', async () => {
  const points = [pointsOf(driven), pointsOf(other)];
  // The second request names both captains and is refused. So the first captain loses 40 points
  // once, not twice, and the other none.
  expect([await give(driven), await give(driven, other)]).toEqual([200, Code.notUsable]);
  expect([pointsOf(driven), pointsOf(other)]).toEqual([points[0] - 40, points[1]]);

  await start();
  await ask('connector.entryHandler.login', { uid: 'me', gameId: 101 });
  expect([pointsOf(driven), nickname()]).toEqual([points[0] - 40, '']);
  // Everybody is online at the opening, so the answer is due 1 to 10 minutes after it: a draw of
  // 0.5 gives 1 + 0.5 * 9 = 5.5 minutes. Ten minutes cover every draw.
  now += 10 * minute;
  await game.wake();
  await game.settled();
  expect(nickname()).toBe(game.briefs.get(driven)!.nickname);
  const kept = seenOf(game, game.captains.find(driven)!);
  // The loss shrinks with time: 40 at first, 30 a day later, nothing after 30 days.
  expect([0, 1, 30].map((days) => pointsLeft(kept, opening, opening + days * day))).toEqual([-40, -30, 0]);
});

test('what captains have no answer to leaves nothing behind', async () => {
  const files = async () =>
    (await readdir(folder, { recursive: true })).filter((name) => name.endsWith('.json')).sort();
  const before = await files();
  expect(await ask('game.friendHandler.remove', { userIds: [driven] })).toBe(200);
  // Numbers end at 300, so this id belongs to no captain, yet the request succeeds all the same.
  expect(await ask('game.friendHandler.remove', { userIds: [captainId(101, 301)] })).toBe(200);
  expect(await files()).toEqual(before);
});
