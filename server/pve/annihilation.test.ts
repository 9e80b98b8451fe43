/*
 * Plays through the hunts on a test server: fights, cards, the reward for a first victory, bought
 * fights and sweeps. The steps build on each other, since a victory opens the next floor and the
 * fights of a day are used up one by one.
 */
import { expect, test } from 'vitest';
import * as item from '../../content/itemIds';
import { HUNTS } from '../../content/taskTypes';
import { Code } from '../codes';
import { trainTeam } from '../testTeam';
import { startSortieTest } from './startSortieTest';

test('a hunt has its days, its floors open one by one, and what it drops comes once, turned by the player or not', async () => {
  const { player, wait, waitFor } = await startSortieTest();
  // A Wednesday, since the wait of three days further down ends on Saturday.
  waitFor(3);
  await trainTeam(player, 12, 40);
  const start = (mapId: string) => player.request('game.annihilationHandler.battleStart', { mapId, type: 3 });
  const end = (mapId: string) => player.request('game.annihilationHandler.battleEnd', { mapId });
  const turn = (place?: number) => player.request('game.annihilationHandler.turnCard', { place });
  const firstClear = () => player.request('game.annihilationHandler.receiveFirstClear', { type: 3, floor: 1 });

  // Hunt 1 is closed on this day, while hunt 3 is open. Its second floor stays shut until the
  // first is won.
  expect((await start('12_1_1')).code).toBe(Code.notActive);
  expect((await start('12_3_2')).code).toBe(Code.levelTooLow);
  expect((await firstClear()).code).toBe(Code.notActive);
  expect((await start('12_3_1')).code).toBe(200);
  const won = (await end('12_3_1')).result!;
  expect(won).toMatchObject({ winTeamId: 1, cards: 8, flips: 4, rewards: [{ id: item.HUNT_MARK, num: 10 }] });
  expect((await turn(5)).result).toMatchObject({ turned: [{ place: 5 }], flips: 3 });
  expect((await turn(5)).code).toBe(Code.alreadyTaken);
  // Without a place, all remaining flips are used. Three cards turn, and 8 - 4 = 4 are shown as
  // the others.
  const rest = (await turn()).result!;
  expect([rest.turned.length, rest.others!.length]).toEqual([3, 4]);
  // The flips are spent, so place 0 turns nothing new; the answer repeats the four turned cards.
  expect((await turn(0)).result!.turned, 'are told once more').toHaveLength(4);
  expect((await firstClear()).result).toEqual({ rewards: [{ id: item.DIAMOND, num: 5 }] });
  expect((await firstClear()).code).toBe(Code.alreadyTaken);

  // Two fights a day, and two more for diamonds.
  expect((await start('12_3_2')).code).toBe(200);
  await end('12_3_2');
  // The two victories used up the day's fights. The refused starts did not count.
  expect((await start('12_3_1')).code).toBe(Code.atItsLimit);
  const buy = () => player.request('game.annihilationHandler.buyFight', {});
  // The calls run from left to right, so the third is the one past the limit.
  expect([(await buy()).code, (await buy()).code, (await buy()).code]).toEqual([200, 200, Code.atItsLimit]);
  const hunts = async () => {
    const { taskList } = (await player.request('game.taskHandler.getList', {})).result!;
    return taskList.find(({ type }) => type === HUNTS)!.progress;
  };
  const before = await hunts();
  // Uses one of the bought fights, as the free ones are gone.
  expect((await player.request('game.annihilationHandler.sweep', { type: 3 })).code).toBe(200);
  expect(await hunts(), 'a sweep counts as a battle').toBe(before + 1);

  // On Saturday the first three flips turn two cards.
  wait(3 * 24);
  expect((await start('12_3_1')).code).toBe(200);
  await end('12_3_1');
  // The first flip turns two cards. Of the three left, two turn a pair and the last a single one:
  // 2 + 2 + 1 = 5.
  const turned = [(await turn(0)).result!.turned.length, (await turn()).result!.turned.length];
  expect(turned).toEqual([2, 5]);
});
