/*
 * Plays the open corridor through player requests and checks the codes, rewards and progress that
 * come back. The helper floor runs one whole attempt: beforeChallenge, the first wave, then an
 * offer, a choice and a challenge for each later wave, and at last endChallenge. Progress is kept
 * on the player between the calls, so the order of the steps decides which floor each of them
 * meets.
 */
import { expect, test } from 'vitest';
import * as item from '../../content/itemIds';
import type { Message, RouteName } from '../../src/net/protocol';
import { Code } from '../codes';
import { trainTeam } from '../testTeam';
import { startSortieTest } from './startSortieTest';

test('a corridor floor is fought wave after wave with supplies between; it pays once, and sweeps three times a day', async () => {
  const { player, wait } = await startSortieTest();
  await trainTeam(player, 10, 70);
  const corridor = async () => (await player.request('game.pveHandler.getList', {})).result!.FORT!;
  const { openType: pveType } = await corridor();
  const ask = <R extends RouteName>(route: R, more = {}) => player.request(route, { pveType, ...more } as Message<R>);
  const floor = async (waves: number) => {
    expect((await ask('game.pveFortHandler.beforeChallenge')).code).toBe(200);
    expect((await ask('game.pveFortHandler.challenge')).code).toBe(200);
    // The first wave is fought without supplies, so the offers begin at wave 2.
    for (let wave = 2; wave <= waves; wave++) {
      await ask('game.pveFortHandler.getSkills');
      // An offer stays as it is, and only what it holds can be taken.
      await ask('game.pveFortHandler.getSkills');
      expect((await ask('game.pveFortHandler.selectSkill', { skillId: 99 })).code).toBe(Code.noSuchThing);
      expect((await ask('game.pveFortHandler.selectSkill', { skillId: -1 })).code).toBe(200);
      expect((await ask('game.pveFortHandler.challenge')).code).toBe(200);
    }
    // The last wave comes again, too, when its answer was lost.
    expect((await ask('game.pveFortHandler.challenge')).code).toBe(200);
    return (await ask('game.pveFortHandler.endChallenge', { giveUp: false })).result!;
  };
  const { isBattleWin, rewards } = await floor(3);
  expect([isBattleWin, rewards.length]).toEqual([true, 3]);
  expect((await ask('game.pveFortHandler.sweep')).code).toBe(Code.levelTooLow);
  await floor(3);
  // With one floor won, sweeping was refused above. With two it succeeds three times, and the
  // fourth meets the limit of the day.
  for (const code of [200, 200, 200, Code.atItsLimit]) expect((await ask('game.pveFortHandler.sweep')).code).toBe(code);
  expect(await corridor()).toEqual({ openType: pveType, layer: 3 });

  // Whoever gives up has won the waves before, not the one that plays.
  await ask('game.pveFortHandler.beforeChallenge');
  await ask('game.pveFortHandler.challenge');
  await ask('game.pveFortHandler.selectSkill', { skillId: -1 });
  await ask('game.pveFortHandler.challenge');
  const givenUp = await ask('game.pveFortHandler.endChallenge', { giveUp: true });
  expect(givenUp.result).toMatchObject({ isBattleWin: false, rewards: [{ id: item.COMBAT_DATA, num: 5000 }] });
  const { battleData } = (await ask('game.pveFortHandler.beforeChallenge')).result!;
  // The first two floors took waves 1 to 6. Wave 7 was won and wave 8 given up, so the next
  // attempt stands before 008 again, not 009.
  expect(battleData.mapId).toBe(`10_${pveType}_${pveType}008`);
  // The corridors change every second day, each with its own floors.
  wait(48);
  expect((await ask('game.pveFortHandler.beforeChallenge')).code).toBe(Code.notActive);
});
