/*
 * Replays a chapter on a test server and checks when this is refused: in the prologue, while
 * another replay runs, and when the allowed number is used up.
 */
import { expect, test } from 'vitest';
import { principal_chapter, principal_config, principal_renown_chapter } from '../../content/tables/campaign';
import { startTestServer } from '../startTestServer';
import { TestPlayer } from '../TestPlayer';

const repeats = principal_config.find(({ name }) => name === 'repeat_num')!.value[0];

test('a chapter can be replayed when it is over, one at a time and as often as allowed', async () => {
  const server = await startTestServer();
  const player = await TestPlayer.login(server.port, 'replayer');
  const backChapter = (chapterId: number, giveUp?: boolean) =>
    player.request('game.threadHandler.backChapter', { chapterId, giveUp });
  await player.request('game.testHandler.setPlayer', { level: 60 });
  // Plenty of every item that the chapter table names as a cost, so that a refusal below can't
  // come from want of goods.
  await player.request('game.testHandler.giveItems', {
    items: principal_renown_chapter.flatMap(({ cost }) => cost).map(({ id }) => ({ id, num: 999 })),
  });
  expect((await backChapter(1)).code, 'still in the prologue').not.toBe(200);

  const { id: threadId } = principal_chapter.findLast((row) => row.chapter === 2)!;
  await player.request('game.testHandler.setPlayer', { threadId });
  const begun = await backChapter(1);
  const first = principal_chapter.find((row) => row.chapter === 1)!;
  expect(begun.result?.model).toMatchObject({ threadId, backChapterId: 1, backThreadId: first.id, backCount: 1 });
  expect((await backChapter(1)).code, 'one at a time').not.toBe(200);
  // Giving up ends the replay but keeps it in the count.
  const givenUp = await backChapter(1, true);
  expect(givenUp.result?.model).toMatchObject({ threadId, backChapterId: -1, backThreadId: 0, backCount: 1 });

  const codes: number[] = [];
  for (let count = 1; count <= Number(repeats); count++) {
    codes.push((await backChapter(1)).code);
    await backChapter(1, true);
  }
  // One replay was used above, so the last of these is refused: with 3 allowed, the list reads
  // true, true, false.
  expect(codes.map((code) => code === 200)).toEqual([...Array(Number(repeats) - 1).fill(true), false]);
  player.cut();
  await server.close();
});
