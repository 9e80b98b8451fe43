/*
 * Plays rifts through player requests and checks what their stars lead to. The first test wins a
 * whole area and then tries boxes, sweeps, the leaderboard and the star race; the second takes
 * units apart in the middle of a fight; the third logs in with a record from before a further area
 * was there. The state of the rifts is read from the pushes that the player got, not from the
 * server's own record.
 */
import { merge } from 'es-toolkit';
import { expect, test } from 'vitest';
import { unitsOf } from '../../src/formation/lineups';
import type { RiftData } from '../../src/pve/rifts/riftRules';
import { Code } from '../codes';
import { startTestServer } from '../startTestServer';
import { TestPlayer } from '../TestPlayer';
import { trainTeam } from '../testTeam';
import { startSortieTest } from './startSortieTest';

test('a rift keeps every star that a victory has earned, and stars open boxes, sweeps and further areas', async () => {
  const { player } = await startSortieTest();
  await trainTeam(player, 13, 40);
  const start = (lev: number, chapterId = 1) =>
    player.request('game.spaceTimeHandler.battleStart', { mapId: `13_${chapterId}_${lev}`, chapterId, lev });
  const end = async (lev: number) =>
    (await player.request('game.spaceTimeHandler.battleEnd', { mapId: `13_1_${lev}` })).result!;
  const openBox = (starCount: number) =>
    player.request('game.spaceTimeHandler.receiveChapterStarReward', { chapterId: 1, starCount });
  const sweep = (level: number) => player.request('game.spaceTimeHandler.sweep', { level });
  // The pushes are merged in their order into a new object, so later values win and the maps grow
  // entry by entry.
  const state = () =>
    player.pushes('on_user_change').reduce((all, { pveRiftData = {} }) => merge(all, pveRiftData), {} as RiftData);

  // At first only level 1 of area 1 is open, so both level 2 and area 2 are refused.
  expect([(await start(2)).code, (await start(1, 2)).code]).toEqual([Code.levelTooLow, Code.levelTooLow]);
  expect((await start(1)).code).toBe(200);
  const won = await end(1);
  expect([won.winTeamId, won.rewardData.length > 0]).toEqual([1, true]);
  // The goals of the fight itself are easy at this level; the third asks for units.
  expect(won.dunConditionIdArr).toEqual(expect.arrayContaining([1, 3]));
  // Ending the same fight again brings the same answer, not a second settlement.
  expect(await end(1)).toEqual(won);
  // The key is made of area and level: 1 * 100 + 1 is 101. The sweep of 102 below is refused
  // because that rift hasn't been won yet.
  expect(state()).toMatchObject({ chapterId: 1, lev: 2, dunMap: { 101: won.dunConditionIdArr } });
  expect((await sweep(102)).code).toBe(Code.notActive);

  for (let lev = 2; lev <= 10; lev++) {
    await start(lev);
    await end(lev);
  }
  expect(state()).toMatchObject({ chapterId: 2, lev: 1 });
  const stars = state().chapterStarMap![1];
  expect(Object.values(state().dunMap!).flat()).toHaveLength(stars);
  const board = await player.request('game.rankHandler.getRankList', { type: 5 });
  expect(board.result!.integral1).toBe(stars);
  expect([(await openBox(10)).code, (await openBox(10)).code]).toEqual([200, Code.alreadyTaken]);
  // Ten rifts with three goals each give 30 stars at most, so the code depends on how many this
  // team has earned.
  expect((await openBox(30)).code).toBe(stars < 30 ? Code.notActive : 200);

  // A mark of the star race pays once.
  const mark = () => player.request('game.userHandler.getRiftActivityReward', { id: 10 });
  const codes = [(await mark()).code, (await mark()).code];
  // This holds whether or not the race is on: without it the first call is refused, otherwise the
  // second finds the mark taken.
  expect(codes[0] === Code.eventOver || codes[1] === Code.alreadyTaken, String(codes)).toBe(true);
});

test('a goal that asks for units is met by those who have fought, also when one is taken apart before the end', async () => {
  const { player } = await startSortieTest();
  await trainTeam(player, 13, 40);
  const { atkAndDefMap = {} } = player.user.commonCountData!;
  const heroIds = unitsOf(atkAndDefMap['13-1'][0]);
  const mapId = '13_1_1';
  await player.request('game.spaceTimeHandler.battleStart', { mapId, chapterId: 1, lev: 1 });
  // The units are gone before battleEnd, so the third goal can't be judged by what the player
  // still owns then.
  expect((await player.request('game.assemblyCenterHandler.resolveHero', { heroIds })).code).toBe(200);
  const { result } = await player.request('game.spaceTimeHandler.battleEnd', { mapId });
  expect(result!.dunConditionIdArr).toHaveLength(3);
});

test('who had won all rifts that there were goes on in a new area the next day', async () => {
  const server = await startTestServer({
    past: {
      early: ({ user }) => {
        // The last rift of area 3 is won with three stars, and the record still stands there.
        // After the login below it has to stand at the start of area 4.
        user.pveRiftData = { chapterId: 3, lev: 10, dunStarMap: { 310: 3 } };
      },
    },
  });
  const { result } = await (await TestPlayer.login(server.port, 'early')).request('game.pveHandler.getList', {});
  expect(result!.PLANE).toMatchObject({ chapterId: 4, lev: 1 });
  await server.close();
});
