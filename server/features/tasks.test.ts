/*
 * Moves one player along the story with a developer route and checks what the task routes answer
 * and push. The steps build on each other: each starts from the story position and the claims that
 * the ones before it left, so they can't be reordered freely.
 */
import { expect, test } from 'vitest';
import { chapterTasks, ENDINGS_SEEN, STOPS_PASSED } from '../../content/chapterTasks';
import { threads } from '../../content/story';
import { TaskFamily } from '../../src/activity/TaskFamily';
import type { TaskProgress } from '../../src/activity/taskData';
import { startTestServer } from '../startTestServer';
import { TestPlayer } from '../TestPlayer';

const taskOf = (family: number, type: number) =>
  chapterTasks.find((task) => task.family === family && task.type === type && task.stop.chapter === 1)!;

test('tasks follow the story, tell the client, and give their rewards once', async () => {
  const server = await startTestServer({ developer: true });
  const player = await TestPlayer.login(server.port, 'tourist');
  const { taskList } = (await player.request('game.taskHandler.getList', {})).result!;
  expect(taskList).toEqual(expect.arrayContaining(chapterTasks.map(({ id }) => expect.objectContaining({ id }))));
  // The newest state pushed for a task, or undefined if the client was never told of it.
  const told = (id: number) =>
    player
      .pushes('on_task_change')
      .flatMap((push) => push.taskList as unknown as TaskProgress[])
      .findLast((task) => task.id === id);
  const receive = (...taskIds: number[]) => player.request('game.taskHandler.receive', { taskIds });

  const pass = taskOf(TaskFamily.campaign, STOPS_PASSED);
  const goal = taskOf(TaskFamily.chapterGoal, STOPS_PASSED);
  const endings = taskOf(TaskFamily.chapterGoal, ENDINGS_SEEN);
  // Standing at the stop doesn't count as having passed it, so the progress is one short. Moving
  // to the next id below completes it.
  await player.request('game.testHandler.setPlayer', { threadId: pass.stop.id });
  expect(told(pass.id)).toMatchObject({ progress: pass.num - 1, totalProgress: pass.num, isReceive: false });
  // The goal is named first, so a claim noted for it before the refusal would show in the next
  // check.
  expect((await receive(goal.id, pass.id)).code, 'one of them is not reached').not.toBe(200);
  expect(told(goal.id)?.isReceive).toBe(false);

  await player.request('game.testHandler.setPlayer', { threadId: pass.stop.id + 1 });
  expect((await receive(goal.id, pass.id, pass.id)).code, 'twice in one request').not.toBe(200);
  // The same two tasks succeed now, which proves that the refused request with the duplicate left
  // no claim behind.
  const { rewards } = (await receive(goal.id, pass.id)).result!;
  expect(rewards).toEqual(expect.arrayContaining([...pass.reward, ...goal.reward]));
  expect([told(pass.id)?.isReceive, told(goal.id)?.isReceive]).toEqual([true, true]);
  expect((await receive(pass.id)).code, 'a second time').not.toBe(200);

  // The end of the story puts chapter 1 behind the player, yet endings count by being seen and not
  // by position.
  await player.request('game.testHandler.setPlayer', { threadId: threads.at(-1)!.id, level: 60 });
  expect((await receive(endings.id)).code, 'the chapter is over, its endings not seen').not.toBe(200);
  player.cut();
  await server.close();
});
