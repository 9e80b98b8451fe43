/*
 * Checks through player requests how the damage of a day is summed, ranked and paid. The first
 * test fights until the attempts of the day are used up, the second leaves a fight open overnight.
 * Both move the time on with wait.
 */
import { expect, test } from 'vitest';
import { Code } from '../codes';
import { trainTeam } from '../testTeam';
import { startSortieTest } from './startSortieTest';

test('the damage of a day adds up on the boss and the board, marks pay once, and its best fights can be watched', async () => {
  const { player, wait } = await startSortieTest();
  await trainTeam(player, 15, 12, [22501, 23501]);
  const fight = { mapId: '15_1_2', type: 1 };
  const start = () => player.request('game.mobileFortressHandler.battleStart', fight);
  const end = async () => (await player.request('game.mobileFortressHandler.battleEnd', fight)).result!;
  expect((await player.request('game.mobileFortressHandler.battleStart', { mapId: '15_1_3', type: 1 })).code).toBe(
    Code.levelTooLow,
  );
  const hits: number[] = [];
  const rewards: number[] = [];
  for (let fought = 0; fought < 3; fought++) {
    expect((await start()).code).toBe(200);
    const { damage, todayHurt, rewards: reached } = await end();
    hits.push(damage);
    rewards.push(reached.length);
    // The answer holds the best single fight, not the sum: hits of 10, 30 and 20 would give 10, 30
    // and 30.
    expect(todayHurt).toBe(Math.max(...hits));
  }
  const sum = hits.reduce((all, hit) => all + hit);
  const board = await player.request('game.mobileFortressHandler.getLocalRankList', { type: 22 });
  expect(board.result!.integral1).toBe(sum);
  // This counts the fights that paid, so it equals the number of marks only as long as no single
  // fight passes two of them.
  expect(rewards.filter(Boolean).length).toBe([30_000, 80_000, 200_000].filter((mark) => mark <= sum).length);
  expect((await start()).code).toBe(Code.atItsLimit);

  const { result } = await player.request('game.mobileFortressHandler.getTopClears', { floor: 2 });
  expect(result!.list).toHaveLength(3);
  // At the end of the game day it is away.
  wait(42.75);
  expect((await start()).code).toBe(Code.notActive);
});

test('a fight that was left in the evening has counted for that day, and its marks pay in the morning', async () => {
  const { player, wait } = await startSortieTest();
  await trainTeam(player, 15, 20);
  const fight = { mapId: '15_1_2', type: 1 };
  const ranked = async () =>
    (await player.request('game.mobileFortressHandler.getLocalRankList', { type: 22 })).result!.integral1;
  await player.request('game.mobileFortressHandler.battleStart', fight);
  const evening = await ranked();
  wait(24);
  const { damage, rewards } = (await player.request('game.mobileFortressHandler.battleEnd', fight)).result!;
  // The board has known the damage since battleStart. The 0 shows that ending the fight a day
  // later adds nothing to the new day's board.
  expect([damage, await ranked()]).toEqual([evening, 0]);
  expect(rewards).not.toEqual([]);
});
