/*
 * Plays the everyday battles through the requests a client sends: a fight that is started and
 * ended twice, then sweeps through the free fights, the warrants and the daily limit, and at last
 * the next day. The steps build on each other, so the counts below depend on their order.
 */
import { expect, test } from 'vitest';
import * as item from '../../content/itemIds';
import { Code } from '../codes';
import { trainTeam } from '../testTeam';
import { startSortieTest } from './startSortieTest';

test('everyday battles cost a warrant after the free ones, end at ten, and begin anew the next day', async () => {
  const { player, wait } = await startSortieTest();
  await trainTeam(player, 16, 20);
  const fight = { mapId: '16_1', lev: 1 };
  const start = () => player.request('game.everydayBattleHandler.battleStart', fight);
  const end = () => player.request('game.everydayBattleHandler.battleEnd', fight);
  const state = async () => (await player.request('game.everydayBattleHandler.getList', {})).result;
  const sweep = () => player.request('game.everydayBattleHandler.battleSweep', { lev: 1 });

  // Nothing is cleared yet, so there is no floor to sweep.
  expect((await sweep()).code).toBe(Code.notActive);
  expect((await start()).code).toBe(200);
  // The same battle comes again and is paid once; another mode can't end it.
  expect((await start()).code).toBe(200);
  expect((await player.request('game.everydayBattleHandler.battleEnd', { mapId: '12_1_1' })).code).toBe(
    Code.noSuchThing,
  );
  const won = (await end()).result!;
  expect(won.winTeamId).toBe(1);
  expect(won.rewards.slice(0, 2).map(({ id }) => id)).toEqual([item.REFORM_CUBE, item.COMBAT_DATA]);
  // Ending it again brings the same answer, random drops included, instead of a second roll.
  expect((await end()).result).toEqual(won);
  expect(await state()).toMatchObject({ battleCount: 1, battleInfo: { 1: 1 }, clearList: [1] });

  // One more is free, the player's three warrants pay three.
  const codes = [await sweep(), await sweep(), await sweep(), await sweep(), await sweep()].map(({ code }) => code);
  expect(codes).toEqual([200, 200, 200, 200, Code.notEnough]);
  await player.request('game.testHandler.giveItems', { items: [{ id: item.BOSS_WARRANT, num: 9 }] });
  // One fight and four sweeps make 5. The refused fifth sweep must not have been counted, or the
  // limit of ten would come one sweep too early here.
  for (let fought = 5; fought < 10; fought++) expect((await sweep()).code).toBe(200);
  expect((await sweep()).code).toBe(Code.atItsLimit);
  wait(24);
  // The counts begin at zero, but cleared floors stay.
  expect(await state()).toMatchObject({ battleCount: 0, battleInfo: {}, clearList: [1] });
  expect((await sweep()).code).toBe(200);
});
