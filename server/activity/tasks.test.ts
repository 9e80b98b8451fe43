/*
 * Checks how tasks are counted and claimed, partly against a running test server and partly by
 * handing a made-up record straight to isReached. In the server tests a player logs in, has its
 * state changed by requests, and is then judged by reply codes, task lists and pushes; each ends
 * by cutting the player and closing the server. The tests on records need no server and compare a
 * value just short of the goal with one that meets it.
 */
import { expect, test } from 'vitest';
import { chapterTasks, ENDINGS_SEEN, STOPS_PASSED } from '../../content/chapterTasks';
import { threads } from '../../content/story';
import { task } from '../../content/tables/tasks';
import { DRILL_BATTLES, LEVEL, LEVEL_UPS, LOGIN, PARTS, POINTS, POWER } from '../../content/taskTypes';
import { TaskFamily } from '../../src/activity/tasks/TaskFamily';
import { emptyBag } from '../../src/data/bag/emptyBag';
import { hour } from '../../src/foundation/tools/Calendar';
import { openToAll } from '../../src/pve/drill/drills';
import { Code } from '../codes';
import { completeRecord } from '../players/completeRecord';
import { startTestServer } from '../startTestServer';
import { TestPlayer } from '../TestPlayer';
import { isReached } from './taskProgress';

/**
 * Picks the first task of that family and type in chapter 1. The assertion hides a missing row,
 * which would then show up as an error where the result is used.
 */
const taskOf = (family: number, type: number) =>
  chapterTasks.find((task) => task.family === family && task.type === type && task.stop.chapter === 1)!;

test('tasks follow the story, tell the client, and give their rewards once', async () => {
  const server = await startTestServer({ developer: true });
  const player = await TestPlayer.login(server.port, 'tourist');
  const { taskList } = (await player.request('game.taskHandler.getList', {})).result!;
  expect(taskList).toEqual(expect.arrayContaining(chapterTasks.map(({ id }) => expect.objectContaining({ id }))));
  // A task can appear in several pushes, so the latest one that names it counts; before any push
  // has named it the result is undefined.
  const told = (id: number) =>
    player
      .pushes('on_task_change')
      .flatMap((push) => push.taskList)
      .findLast((task) => task.id === id);
  const receive = (...taskIds: number[]) => player.request('game.taskHandler.receive', { taskIds });

  const pass = taskOf(TaskFamily.campaign, STOPS_PASSED);
  const goal = taskOf(TaskFamily.chapterGoal, STOPS_PASSED);
  const endings = taskOf(TaskFamily.chapterGoal, ENDINGS_SEEN);
  // Standing on the stop itself does not count as having passed it, so the progress is still one
  // short. One thread further, below, it is reached.
  await player.request('game.testHandler.setPlayer', { threadId: pass.stop.id });
  expect(told(pass.id)).toMatchObject({ progress: pass.num - 1, totalProgress: pass.num, isReceive: false });
  expect((await receive(goal.id, pass.id)).code, 'one of them is not reached').not.toBe(200);
  // The goal was named before the task that isn't reached, so this shows that a refused request
  // leaves no claim behind for the tasks ahead of the failing one.
  expect(told(goal.id)?.isReceive).toBe(false);

  await player.request('game.testHandler.setPlayer', { threadId: pass.stop.id + 1 });
  // The ids are claimed one after another, so the repeated one meets a claim made moments before.
  // The same pair succeeds right after, which shows that the refused request used up nothing.
  expect((await receive(goal.id, pass.id, pass.id)).code, 'twice in one request').not.toBe(200);
  const { rewards } = (await receive(goal.id, pass.id)).result!;
  expect(rewards).toEqual(expect.arrayContaining([...pass.reward, ...goal.reward]));
  expect([told(pass.id)?.isReceive, told(goal.id)?.isReceive]).toEqual([true, true]);
  expect((await receive(pass.id)).code, 'a second time').not.toBe(200);

  // The last thread of the story puts the stops of chapter 1 behind the player, while seen endings
  // are counted apart from that.
  await player.request('game.testHandler.setPlayer', { threadId: threads.at(-1)!.id, level: 60 });
  expect((await receive(endings.id)).code, 'the chapter is over, its endings not seen').not.toBe(200);
  player.cut();
  await server.close();
});

test('daily tasks count from the refresh hour on, open their boxes with their points, and begin anew', async () => {
  // The server reads this variable through its clock, so raising it moves the time on without
  // waiting. The date is a Tuesday, which keeps the next day in the same week.
  let now = Date.parse('2025-02-25T10:00:00Z');
  const server = await startTestServer({ clock: () => now });
  const player = await TestPlayer.login(server.port, 'diligent');
  const receive = (...taskIds: number[]) => player.request('game.taskHandler.receive', { taskIds });
  const progress = async (id: number) => {
    const { taskList } = (await player.request('game.taskHandler.getList', {})).result!;
    return taskList.find((one) => one.id === id);
  };
  const of = (family: number, type: number) => task.find((row) => row.sys_type === family && row.type === type)!.id;
  const [login, levelUps] = [of(TaskFamily.daily, LOGIN), of(TaskFamily.daily, LEVEL_UPS)];
  const box = of(TaskFamily.daily, POINTS);
  const heroId = player.pushes('on_login_other_data')[0].bagData!.heroList![0].idAlias;

  expect((await receive(box)).code, 'without points').toBe(Code.notActive);
  // Three levels in one request are enough for the level-up task, as the claim below goes through.
  await player.request('game.heroHandler.heroUpLevel', { heroId, addLevel: 3 });
  // the box opens with what the tasks before it bring
  expect((await receive(login, levelUps, box)).code).toBe(200);
  expect((await receive(login)).code).toBe(Code.alreadyTaken);

  // From 10:00 UTC this leads to 05:00 UTC on the next day, past the refresh: the daily counts
  // start again, while the weekly login count goes on from 1 to 2.
  now += 19 * hour;
  expect(await progress(levelUps)).toMatchObject({ progress: 0, isReceive: false });
  expect(await progress(box)).toMatchObject({ progress: 0, isReceive: false });
  // No second login took place. The new day counts as one for a player who has stayed connected.
  expect(await progress(login)).toMatchObject({ progress: 1, isReceive: false });
  expect(await progress(of(TaskFamily.weekly, LOGIN))).toMatchObject({ progress: 2 });
  player.cut();
  await server.close();
});

test('who has cleared the general drill has practised enough for every day', () => {
  const practice = task.find(({ type }) => type === DRILL_BATTLES)!;
  const at = (floor: number) => {
    const user = { userId: 1, uid: '', gameId: 1, virtualDrillData: { battleData: { [openToAll]: { floor } } } };
    return isReached(completeRecord({ user, bag: emptyBag(), notes: {}, own: {} }), practice.id);
  };
  expect([at(100), at(101)]).toEqual([false, true]);
});

test('a power that was reached can be claimed, though a unit was taken apart since', () => {
  const goal = task.find(({ type }) => type === POWER)!;
  const after = (power: number) => {
    // The current power is one short of the goal in both cases, so the change from false to true
    // comes from the best power alone.
    const user = { userId: 1, uid: '', gameId: 1, combat: goal.num - 1 };
    const own = { bestPower: { season: 0, power, before: 0 } };
    return isReached(completeRecord({ user, bag: emptyBag(), notes: {}, own }), goal.id);
  };
  expect([after(goal.num - 1), after(goal.num)]).toEqual([false, true]);
});

test('a stage of the growth road is claimed after its steps, and the next one waits for it', async () => {
  const server = await startTestServer({ developer: true });
  const player = await TestPlayer.login(server.port, 'climber');
  const receive = (...taskIds: number[]) => player.request('game.taskHandler.receive', { taskIds });
  const stages = task.filter((row) => row.sys_type === TaskFamily.growthRoad && row.type === PARTS);
  const [first, second] = stages;
  // A stage names its steps by id in quest_unlock_num. This step belongs to the second stage,
  // while the first has not been claimed yet.
  const levelStep = second.quest_unlock_num.find((id) => task.find((row) => row.id === id)!.type === LEVEL)!;
  await player.request('game.testHandler.setPlayer', { level: 50 });
  expect((await receive(levelStep)).code, 'of a stage that is still ahead').toBe(Code.notActive);
  expect((await receive(first.id)).code, 'without its steps').toBe(Code.notActive);
  player.cut();
  await server.close();
});
