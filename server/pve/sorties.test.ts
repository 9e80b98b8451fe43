import { mkdtemp, readdir, readFile, rm, writeFile } from 'node:fs/promises';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { merge } from 'es-toolkit';
import { afterAll, beforeAll, beforeEach, expect, test } from 'vitest';
import { campOf, cast } from '../../content/cast';
import * as item from '../../content/itemIds';
import { hour } from '../../src/foundation/tools/Calendar';
import { netGameDataHelper } from '../../src/net/netGameDataHelper';
import type { Message, Result, RouteName } from '../../src/net/protocol';
import { type DimensionWarState, waysFrom } from '../../src/pve/dimensionWar/runRules';
import type { RiftData } from '../../src/pve/rifts/riftRules';
import { Random } from '../battle/Random';
import { Code } from '../codes';
import { type RunningServer, startServer } from '../start';
import { startTestServer } from '../startTestServer';
import { TestPlayer } from '../TestPlayer';
import { trainTeam } from '../testTeam';

let server: RunningServer;
let player: TestPlayer;
let accounts = 0;
/** A Wednesday. */
let now = Date.parse('2025-03-12T10:00:00Z');

beforeAll(async () => {
  server = await startTestServer({ clock: () => now, utcOffset: 0, developer: true, random: new Random(3) });
});
afterAll(() => server.close());
beforeEach(async () => {
  player = await TestPlayer.login(server.port, `player ${++accounts}`);
  await player.request('game.userHandler.modifyUserData', { nickname: `Raven${accounts}`, gender: '2' });
  await player.request('game.testHandler.setPlayer', { level: 40, threadId: 10_030 });
});

const resultOf = async <R extends RouteName>(reply: Promise<{ code: number; result?: Result<R> }>) => {
  const { code, result } = await reply;
  expect(code).toBe(200);
  return result!;
};

const trained = (scene: number, level = 40) => trainTeam(player, scene, level);

/** Three new units of each of these camps. */
async function teamOfCamps(scene: number, camps: number[]): Promise<void> {
  const units = camps.flatMap((camp) => cast.filter(({ id }) => campOf(id) === camp).slice(0, 3));
  const before = player.pushes('on_bag_change').length;
  await player.request('game.testHandler.giveItems', { items: units.map(({ id }) => ({ id, num: 1 })) });
  const pushes = player.pushes('on_bag_change').slice(before);
  const heroIdAliasList = pushes.flatMap(({ heroMap }) => Object.keys(heroMap ?? {}));
  const list = [{ heroIdAliasList, formationId: 1 }];
  await player.request('game.currencyHandler.setBattleData', { scene, mode: 1, list });
}

test('everyday battles cost a warrant after the free ones, end at ten, and begin anew the next day', async () => {
  await trained(16, 20);
  const fight = { mapId: '16_1', lev: 1 };
  const start = () => player.request('game.everydayBattleHandler.battleStart', fight);
  const end = () => player.request('game.everydayBattleHandler.battleEnd', fight);
  const state = () =>
    resultOf<'game.everydayBattleHandler.getList'>(player.request('game.everydayBattleHandler.getList', {}));
  const sweep = () => player.request('game.everydayBattleHandler.battleSweep', { lev: 1 });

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
  expect((await end()).result).toEqual(won);
  expect(await state()).toMatchObject({ battleCount: 1, battleInfo: { 1: 1 }, clearList: [1] });

  // One more is free, the player's three warrants pay three.
  const codes = [await sweep(), await sweep(), await sweep(), await sweep(), await sweep()].map(({ code }) => code);
  expect(codes).toEqual([200, 200, 200, 200, Code.notEnough]);
  await player.request('game.testHandler.giveItems', { items: [{ id: item.BOSS_WARRANT, num: 9 }] });
  for (let fought = 5; fought < 10; fought++) expect((await sweep()).code).toBe(200);
  expect((await sweep()).code).toBe(Code.atItsLimit);
  now += 24 * hour;
  expect(await state()).toMatchObject({ battleCount: 0, battleInfo: {}, clearList: [1] });
  expect((await sweep()).code).toBe(200);
});

/** The next such day, at ten. */
function waitFor(weekday: number): void {
  now = new Date(now).setUTCHours(10);
  do now += 24 * hour;
  while ((new Date(now).getUTCDay() || 7) !== weekday);
}

test('a hunt has its days, its floors open one by one, and what it drops comes once, turned by the player or not', async () => {
  waitFor(3);
  await trained(12);
  const start = (mapId: string) => player.request('game.annihilationHandler.battleStart', { mapId, type: 3 });
  const end = (mapId: string) => player.request('game.annihilationHandler.battleEnd', { mapId });
  const turn = (place?: number) => player.request('game.annihilationHandler.turnCard', { place });
  const firstClear = () => player.request('game.annihilationHandler.receiveFirstClear', { type: 3, floor: 1 });

  expect((await start('12_1_1')).code).toBe(Code.notActive);
  expect((await start('12_3_2')).code).toBe(Code.levelTooLow);
  expect((await firstClear()).code).toBe(Code.notActive);
  expect((await start('12_3_1')).code).toBe(200);
  const won = (await end('12_3_1')).result!;
  expect(won).toMatchObject({ winTeamId: 1, cards: 8, flips: 4, rewards: [{ id: item.HUNT_MARK, num: 10 }] });
  expect((await turn(5)).result).toMatchObject({ turned: [{ place: 5 }], flips: 3 });
  expect((await turn(5)).code).toBe(Code.alreadyTaken);
  const rest = (await turn()).result!;
  expect([rest.turned.length, rest.others!.length]).toEqual([3, 4]);
  expect((await turn()).code).toBe(Code.notActive);
  expect((await firstClear()).result).toEqual({ rewards: [{ id: item.DIAMOND, num: 5 }] });
  expect((await firstClear()).code).toBe(Code.alreadyTaken);

  // Two fights a day, and two more for diamonds.
  expect((await start('12_3_2')).code).toBe(200);
  await end('12_3_2');
  expect((await start('12_3_1')).code).toBe(Code.atItsLimit);
  const buy = () => player.request('game.annihilationHandler.buyFight', {});
  expect([(await buy()).code, (await buy()).code, (await buy()).code]).toEqual([200, 200, Code.atItsLimit]);
  expect((await player.request('game.annihilationHandler.sweep', { type: 3 })).code).toBe(200);

  // On Saturday the first three flips turn two cards.
  now += 3 * 24 * hour;
  expect((await start('12_3_1')).code).toBe(200);
  await end('12_3_1');
  const turned = [(await turn(0)).result!.turned.length, (await turn()).result!.turned.length];
  expect(turned).toEqual([2, 5]);
});

test('the damage of a day adds up on the boss and the board, marks pay once, and its best fights can be watched', async () => {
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
    expect(todayHurt).toBe(Math.max(...hits));
  }
  const sum = hits.reduce((all, hit) => all + hit);
  const board = await player.request('game.mobileFortressHandler.getLocalRankList', { type: 22 });
  expect(board.result!.integral1).toBe(sum);
  expect(rewards.filter(Boolean).length).toBe([30_000, 80_000, 200_000].filter((mark) => mark <= sum).length);
  expect((await start()).code).toBe(Code.atItsLimit);

  const { result } = await player.request('game.mobileFortressHandler.getTopClears', { floor: 2 });
  expect(result!.list).toHaveLength(3);
  // At the end of the game day it is away.
  now = Date.parse(`${new Date(now + 24 * hour).toISOString().slice(0, 10)}T04:40:00Z`);
  now += 24 * hour;
  expect((await start()).code).toBe(Code.notActive);
});

test('a drill climbs floor by floor; camp drills have their days, and ten fights in each', async () => {
  await trained(11);
  const start = (type: number, floor: number) =>
    player.request('game.virtualDrillHandler.join', { mapId: `11_${type}_${floor}`, pveType: 1, pveSubType: type });
  const end = (type: number, floor: number) =>
    player.request('game.virtualDrillHandler.exit', { mapId: `11_${type}_${floor}`, pveType: 1, pveSubType: type });
  const claim = () => player.request('game.virtualDrillHandler.receiveLayerReward', { pveType: 1 });

  expect((await start(1, 2)).code).toBe(Code.notActive);
  expect((await start(2, 1)).code).toBe(Code.levelTooLow);
  for (let floor = 1; floor <= 20; floor++) {
    expect((await start(1, floor)).code).toBe(200);
    expect((await end(1, floor)).result!.bWin).toBe(1);
    if (floor === 9) expect((await claim()).code).toBe(Code.notActive);
  }
  // Floors 10 and 20 at once.
  expect((await claim()).result!.rewards).toContainEqual({ id: item.DIAMOND, num: 60 + 70 });
  expect((await claim()).code).toBe(Code.notActive);

  waitFor(4);
  expect((await start(2, 1)).code).toBe(Code.notUsable);
  await teamOfCamps(11, [1, 3]);
  let floor = 1;
  for (let fought = 0; fought < 10; fought++) {
    expect((await start(2, floor)).code).toBe(200);
    if ((await end(2, floor)).result!.bWin) floor++;
  }
  expect((await start(2, floor)).code).toBe(Code.atItsLimit);
  waitFor(5);
  expect((await start(2, floor)).code).toBe(Code.notActive);
  waitFor(7);
  expect((await start(2, floor)).code).toBe(200);
});

test('a corridor floor is fought wave after wave with supplies between; it pays once, and sweeps three times a day', async () => {
  await trained(10, 70);
  const corridor = async () => (await player.request('game.pveHandler.getList', {})).result!.FORT!;
  const { openType: pveType } = await corridor();
  const ask = <R extends RouteName>(route: R, more = {}) => player.request(route, { pveType, ...more } as Message<R>);
  const floor = async (waves: number) => {
    expect((await ask('game.pveFortHandler.beforeChallenge')).code).toBe(200);
    expect((await ask('game.pveFortHandler.challenge')).code).toBe(200);
    for (let wave = 2; wave <= waves; wave++) {
      await ask('game.pveFortHandler.getSkills');
      // An offer stays as it is, and only what it holds can be taken.
      await ask('game.pveFortHandler.getSkills');
      expect((await ask('game.pveFortHandler.selectSkill', { skillId: 99 })).code).toBe(Code.noSuchThing);
      expect((await ask('game.pveFortHandler.selectSkill', { skillId: -1 })).code).toBe(200);
      expect((await ask('game.pveFortHandler.challenge')).code).toBe(200);
    }
    expect((await ask('game.pveFortHandler.challenge')).code).toBe(Code.notActive);
    return resultOf<'game.pveFortHandler.endChallenge'>(ask('game.pveFortHandler.endChallenge', { giveUp: false }));
  };
  const { isBattleWin, rewards } = await floor(3);
  expect([isBattleWin, rewards.length]).toEqual([true, 3]);
  expect((await ask('game.pveFortHandler.sweep')).code).toBe(Code.levelTooLow);
  await floor(3);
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
  expect(battleData.mapId).toBe(`10_${pveType}_${pveType}008`);
  // The corridors change every second day, each with its own floors.
  now += 48 * hour;
  expect((await ask('game.pveFortHandler.beforeChallenge')).code).toBe(Code.notActive);
});

test('a rift keeps every star that a victory has earned, and stars open boxes, sweeps and further areas', async () => {
  await trained(13);
  const start = (lev: number, chapterId = 1) =>
    player.request('game.spaceTimeHandler.battleStart', { mapId: `13_${chapterId}_${lev}`, chapterId, lev });
  const end = async (lev: number) =>
    resultOf<'game.spaceTimeHandler.battleEnd'>(
      player.request('game.spaceTimeHandler.battleEnd', { mapId: `13_1_${lev}` }),
    );
  const openBox = (starCount: number) =>
    player.request('game.spaceTimeHandler.receiveChapterStarReward', { chapterId: 1, starCount });
  const sweep = (level: number) => player.request('game.spaceTimeHandler.sweep', { level });
  const state = () =>
    player.pushes('on_user_change').reduce((all, { pveRiftData = {} }) => merge(all, pveRiftData), {} as RiftData);

  expect([(await start(2)).code, (await start(1, 2)).code]).toEqual([Code.levelTooLow, Code.levelTooLow]);
  expect((await start(1)).code).toBe(200);
  const won = await end(1);
  expect([won.winTeamId, won.rewardData.length > 0]).toEqual([1, true]);
  // The goals of the fight itself are easy at this level; the third asks for units.
  expect(won.dunConditionIdArr).toEqual(expect.arrayContaining([1, 3]));
  expect(await end(1)).toEqual(won);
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
  expect((await openBox(30)).code).toBe(stars < 30 ? Code.notActive : 200);

  // A mark of the star race pays once.
  const mark = () => player.request('game.userHandler.getRiftActivityReward', { id: 10 });
  const codes = [(await mark()).code, (await mark()).code];
  expect(codes[0] === Code.eventOver || codes[1] === Code.alreadyTaken, String(codes)).toBe(true);
});

test('who had won all rifts that there were goes on in a new area the next day', async () => {
  const dataFolder = await mkdtemp(join(tmpdir(), 'hangar-'));
  const options = { dataFolder, pageFolder: dataFolder, clock: () => now, utcOffset: 0 };
  const before = await startServer(options);
  await TestPlayer.login(before.port, 'early');
  await before.close();
  const players = join(dataFolder, 'players');
  const path = join(players, (await readdir(players))[0]);
  const record = JSON.parse(await readFile(path, 'utf8'));
  record.user.pveRiftData = { chapterId: 3, lev: 10, dunStarMap: { 310: 3 } };
  await writeFile(path, JSON.stringify(record));
  now += 24 * hour;

  const after = await startServer(options);
  const { result } = await (await TestPlayer.login(after.port, 'early')).request('game.pveHandler.getList', {});
  expect(result!.PLANE).toMatchObject({ chapterId: 4, lev: 1 });
  await after.close();
  await rm(dataFolder, { recursive: true });
});

test('a run through the dimension war keeps its wounds, offers each thing once, and ends at the gate or with its time', async () => {
  await trained(14);
  const state = () => {
    const run: { planeData?: DimensionWarState } = {};
    for (const { planeData } of player.pushes('on_user_change')) {
      if (planeData) netGameDataHelper.mergeData(run, { planeData });
    }
    return run.planeData!;
  };
  await player.request('game.planeHandler.getList', {});
  // Invaders come as strong as the player is by then, whether or not the client has told it.
  const power = player.pushes('on_user_change').findLast(({ combat }) => combat)!.combat!;
  expect(state().invaders!['9_0'].combat / power).toBeGreaterThan(0.75);
  const kinds = new Set<number>();
  let fights = 0;

  while (state().floorId! < 9) {
    const { floorId = 1, selectIndex = 0, mapData = {} } = state();
    const floor = floorId + 1;
    const [index] = waysFrom(floorId, selectIndex).sort((a, b) => mapData[floor][b] - mapData[floor][a]);
    const id = mapData[floor][index];
    kinds.add(id);
    const fight = { mapId: `14_${id}_${floor}_${index}`, index };
    if (id === 12) {
      const { list } = (await player.request('game.planeHandler.getSupportList', { floor, index })).result!;
      expect((await player.request('game.planeHandler.getSupportList', { floor, index })).result!.list).toEqual(list);
      expect(list).toHaveLength(3);
      const { idAlias } = list[0];
      expect((await player.request('game.planeHandler.selectSupport', { index, idAlias })).code).toBe(200);
      expect(state().heroMap![idAlias]).toMatchObject({ id: list[0].id, hpRate: 1 });
    } else if (id === 13) {
      const { list } = (await player.request('game.planeHandler.getShopList', { floor, index })).result!;
      await player.request('game.testHandler.giveItems', { items: [{ id: item.PHASE_CRYSTAL, num: 500 }] });
      const buy = () => player.request('game.planeHandler.buy', { index, goodsId: list[0].id });
      expect([(await buy()).code, (await buy()).code]).toEqual([200, Code.soldOut]);
      expect((await player.request('game.planeHandler.passShop', { index })).code).toBe(200);
    } else if (id === 10 || id === 11) {
      expect((await player.request('game.planeHandler.finish', { mapId: '0', index })).code).toBe(200);
    } else {
      expect((await player.request('game.planeHandler.battle', fight)).code).toBe(200);
      // Nobody gets out of it with whole units.
      expect((await player.request('game.currencyHandler.giveUpBattle', { scene: 14 })).code).toBe(Code.notUsable);
      expect((await player.request('game.planeHandler.passShop', { index })).code).toBe(Code.stillFighting);
      const { winTeamId, rewards } = (await player.request('game.planeHandler.finish', fight)).result!;
      if (winTeamId !== 1) {
        // Mended and stronger than before, the team tries again.
        await player.request('game.testHandler.giveItems', { items: [{ id: item.ANCHOR_STONE, num: 1 }] });
        expect((await player.request('game.planeHandler.powerUp', {})).code).toBe(200);
        continue;
      }
      expect(rewards[0]).toEqual({ id: item.PHASE_CRYSTAL, num: 10 });
      expect((await player.request('game.planeHandler.battle', fight)).code).toBe(Code.notActive);
      fights++;
      const [supply] = state().randomBuff!;
      expect((await player.request('game.planeHandler.selectSupply', { id: supply })).code).toBe(200);
    }
  }
  expect([fights > 0, kinds.size > 2, state().starNum! >= fights]).toEqual([true, true, true]);
  expect(Object.values(state().heroMap!).some(({ hpRate = 1 }) => hpRate < 1)).toBe(true);

  const gate = () => player.request('game.planeHandler.receiveBigReward', {});
  const harder = (difficulty: number) => player.request('game.planeHandler.selectDifficulty', { difficulty });
  expect((await harder(2)).code).toBe(Code.notActive);
  expect([(await gate()).code, (await gate()).code]).toEqual([200, Code.alreadyTaken]);
  expect((await harder(3)).code).toBe(Code.notActive);
  await harder(2);

  // Whoever comes back in the next season begins anew; what was earned and left behind has come by mail.
  const before = player.pushes('on_mail').length;
  now += 14 * 24 * hour;
  await player.request('game.planeHandler.getList', {});
  expect(state()).toMatchObject({ floorId: 1, difficulty: 1, starNum: 0, buffArr: [] });
  expect(player.pushes('on_mail').length).toBeGreaterThan(before);
});
