/*
 * Plays the story through real requests against a test server, checking replays of chapters, the
 * pay of surprise events and units that no longer fit. The test handler puts each player at the
 * stop and level a case needs, and the story's own handlers do the rest. Expected values are read
 * from the content tables and settings, so the cases follow changes of content.
 */
import { expect, test } from 'vitest';
import { letterOf } from '../../content/letters';
import { principal_chapter, principal_renown_chapter } from '../../content/tables/campaign';
import { Random } from '../battle/Random';
import { isUnit } from '../rules/inventory';
import { startTestServer } from '../startTestServer';
import { TestPlayer } from '../TestPlayer';
import { eventRow, settings, threadAt, threadRow } from './story';

const [repeats] = settings.repeat_num;

test('a chapter can be replayed when it is over, one at a time and as often as allowed', async () => {
  const server = await startTestServer();
  const player = await TestPlayer.login(server.port, 'replayer');
  const backChapter = (chapterId: number, giveUp?: boolean) =>
    player.request('game.threadHandler.backChapter', { chapterId, giveUp });
  await player.request('game.testHandler.setPlayer', { level: 60 });
  await player.request('game.testHandler.giveItems', {
    items: principal_renown_chapter.flatMap(({ cost }) => cost).map(({ id }) => ({ id, num: 999 })),
  });
  expect((await backChapter(1)).code, 'still in the prologue').not.toBe(200);

  // The last stop of chapter 2, so that chapter 1 lies wholly behind the player.
  const { id: threadId } = principal_chapter.findLast((row) => row.chapter === 2)!;
  await player.request('game.testHandler.setPlayer', { threadId });
  const begun = await backChapter(1);
  const first = principal_chapter.find((row) => row.chapter === 1)!;
  // Beginning a replay counts it and leaves the story's own thread alone; giving up below resets
  // the replay but not the count.
  expect(begun.result?.model).toMatchObject({ threadId, backChapterId: 1, backThreadId: first.id, backCount: 1 });
  expect((await backChapter(1)).code, 'one at a time').not.toBe(200);
  const givenUp = await backChapter(1, true);
  expect(givenUp.result?.model).toMatchObject({ threadId, backChapterId: -1, backThreadId: 0, backCount: 1 });

  // One replay was already spent above, so of `repeats` further tries the last must fail: with 3
  // allowed, the codes read true, true, false.
  const codes: number[] = [];
  for (let count = 1; count <= repeats; count++) {
    codes.push((await backChapter(1)).code);
    // Without giving up, the next try would be refused for the replay still running and not for
    // the count.
    await backChapter(1, true);
  }
  expect(codes.map((code) => code === 200)).toEqual([...Array(repeats - 1).fill(true), false]);
  player.cut();
  await server.close();
});

test('a surprise pays what its stop does, and its own gift; a lost fight leaves space-time alone', async () => {
  // A fixed seed, because the case needs a draw that puts a surprise without a fight into slot 3.
  const server = await startTestServer({ random: new Random(3) });
  const player = await TestPlayer.login(server.port, 'walker');
  const finish = (id: number, mapId?: string) => player.request('game.threadHandler.finishEvent', { id, mapId });
  // One stop early on purpose: random events are drawn on moving to a thread, so winning here
  // draws those of the next.
  const stopBefore = threadAt(1, 3)!;
  await player.request('game.testHandler.setPlayer', { level: 30, threadId: stopBefore });
  const { randomEvent } = (await finish(2)).result!;
  const [hub, surprise] = [threadRow(stopBefore + 1)!.event3[0], (randomEvent as Record<string, number>)[3]].map(
    (id) => eventRow(id)!,
  );
  // Guards the setup: the surprise must belong to the hub it replaces and have nobody to fight, or
  // the finish below would be refused.
  expect([hub.random_events, surprise.unit_id]).toEqual([expect.arrayContaining([surprise.event_id]), []]);
  const { rewards } = (await finish(3)).result!;
  // Other items may be among the rewards, such as what the thread itself pays on moving on.
  expect(rewards).toEqual(expect.arrayContaining([...hub.win_reward.slice(1), ...surprise.first_reward]));

  const threadId = threadAt(2, 2)!;
  const mapId = `1_${threadId}_1_0`;
  await player.request('game.testHandler.setPlayer', { threadId });
  await player.request('game.threadHandler.joinThreadBattle', { id: 1, mapId });
  // A lost battle keeps the player on the thread, and `wave_change` is applied only to wins.
  expect((await finish(1, mapId)).result).toMatchObject({ threadId, winTeam: 2, waveValue: 0 });
  player.cut();
  await server.close();
});

test('the story goes on with a full hangar: the unit that it brings comes by mail', async () => {
  const server = await startTestServer();
  const player = await TestPlayer.login(server.port, 'collector');
  // A stop that begins with a talk.
  const { id: threadId, reward } = threadRow(10_021)!;
  // The thread's own reward holds the unit, and it is paid on leaving the thread.
  const [unit] = reward.filter(isUnit);
  await player.request('game.testHandler.setPlayer', { level: 60, threadId });
  const fill = () => player.request('game.testHandler.giveItems', { items: [{ id: unit.id, num: 1 }] });
  // Gives the same unit until the server refuses, which is how the hangar gets full.
  while ((await fill()).code === 200);
  const { code, result } = await player.request('game.threadHandler.finishEvent', { id: 1 });
  expect([code, result?.rewards?.some(isUnit)]).toEqual([200, false]);
  const { list } = (await player.request('game.mailHandler.getMail', { type: -1 })).result!;
  expect(list[0]).toMatchObject({ format: letterOf('bag_full'), reward: [unit] });
  player.cut();
  await server.close();
});
