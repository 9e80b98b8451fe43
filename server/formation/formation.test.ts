/*
 * Plays battles and saves lineups through a real test server, as a client would. One server serves
 * all the tests, and each test logs in a new player. The helpers join and settle the same campaign
 * fight and read the team or the running battles of the current player. The tests check what is
 * answered and pushed, that rewards come once, and which lineups are refused.
 */
import { strFromU8, unzipSync } from 'fflate';
import { afterAll, beforeAll, beforeEach, expect, test } from 'vitest';
import { GOLD } from '../../content/itemIds';
import { BATTLE_SCENE } from '../../src/battle/BattleGNS';
import type { EmbattleQueueData } from '../../src/net/protocol';
import { Random } from '../battle/Random';
import { recordFaults } from '../battle/recordFaults';
import { Code } from '../codes';
import type { RunningServer } from '../start';
import { startTestServer } from '../startTestServer';
import { TestPlayer } from '../TestPlayer';

const campaign = 1;
const mapId = '1_10001_2_0';

let server: RunningServer;
let player: TestPlayer;
let uid: string;
let accounts = 0;

beforeAll(async () => {
  // The seed fixes the sequence of random numbers, but all tests draw from it, so what a test
  // draws can depend on those before it.
  server = await startTestServer({ random: new Random(1) });
});
afterAll(() => server.close());
beforeEach(async () => {
  // A new name for each test gives it a fresh player, so no test finds the battles or teams of
  // another.
  uid = `pilot ${++accounts}`;
  player = await TestPlayer.login(server.port, uid);
});

const join = () => player.request('game.threadHandler.joinThreadBattle', { id: 2, mapId });
const settle = () => player.request('game.threadHandler.finishEvent', { id: 2, mapId, back: false });
const running = async () => (await player.request('game.currencyHandler.getBattlingDataList', {})).result!.list;
const team = (): EmbattleQueueData => {
  const { commonCountData } = player.user;
  // The first team of scene 1, mode 1. It is read from the player's data at every call, so it
  // shows a saved change once that has arrived.
  return (commonCountData!.atkAndDefMap as Record<string, EmbattleQueueData[]>)['1-1'][0];
};

test('a new player’s first fight can be joined, watched again and settled, with its rewards given once', async () => {
  expect(await join()).toMatchObject({ code: 200 });
  const battle = await player.push('on_battle');
  expect(recordFaults(battle)).toEqual([]);
  expect(battle).toMatchObject({ mapId, winTeamId: 1 });

  // A page that was reloaded finds the battle running.
  player.cut();
  // The helpers use the shared variable, so replacing it makes them speak for the new connection.
  player = await TestPlayer.login(server.port, uid);
  const [{ uuid }] = battle.result;
  // The same uuid ties together the pushed battle, the list of running ones and the name of the
  // record file.
  expect(await running()).toMatchObject([{ mapId, data: [{ uuid }] }]);
  expect(await player.request('game.currencyHandler.getBattlingDetailed', { scene: campaign })).toEqual({
    code: 200,
    result: battle,
  });
  const file = await (await fetch(`${server.url}/battle/${uuid}.bin`)).arrayBuffer();
  // The file is a zip archive whose entry, named by the uuid, holds exactly the battle that was
  // pushed.
  expect(JSON.parse(strFromU8(unzipSync(new Uint8Array(file))[`${uuid}.json`]))).toEqual(battle);

  const outcome = await settle();
  expect(outcome).toMatchObject({ code: 200, result: { winTeam: 1, threadId: 10_002 } });
  const earned = player.countOf(GOLD);
  expect(earned).toBeGreaterThan(0);
  // Settling again gives the same answer, rewards included, but the gold must not grow. A client
  // that lost the first answer can thus ask again.
  expect(await settle()).toEqual(outcome);
  expect(player.countOf(GOLD)).toBe(earned);
  expect(await running()).toEqual([]);
  // The event is over, so its fight can't be joined a second time.
  expect(await join()).toEqual({ code: Code.notActive });
});

test('a fight isn’t drawn anew by joining again; given up, it brings nothing and leaves no record', async () => {
  await join();
  await join();
  const [first, second] = player.pushes('on_battle');
  // The second join pushes the very same battle, uuid included, so a player can't join again until
  // the result is a better one.
  expect(second).toEqual(first);
  await player.request('game.currencyHandler.giveUpBattle', { scene: campaign });
  // After giving up there is nothing left to settle, and the record file is gone as well.
  expect(await settle()).toEqual({ code: Code.notActive });
  expect(await player.request('game.currencyHandler.getOnBattle', { scene: campaign })).toEqual({
    code: Code.notActive,
  });
  expect((await fetch(`${server.url}/battle/${first.result[0].uuid}.bin`)).status).toBe(404);
  await join();
  // Index 2 is the third push: only after giving up does a join bring a new battle.
  expect(player.pushes('on_battle')[2].result[0].uuid).not.toBe(first.result[0].uuid);
});

test('what a fight against another player has brought isn’t taken back', async () => {
  await player.request('game.userHandler.modifyUserData', { nickname: 'Raven' });
  await player.request('game.pvpIngHandler.matching', { bRefresh: false });
  const { PVP_ING: scene } = BATTLE_SCENE;
  const mapId = String(scene);
  const challenge = () => player.request('game.pvpIngHandler.challenge', { mapId, defIndex: 0, bSkip: false });
  // The arena needs a lineup of its own scene, so the campaign's team is saved there before the
  // first challenge.
  await player.request('game.currencyHandler.setBattleData', { scene, mode: 1, list: [team()] });
  expect((await challenge()).code, 'the arena isn’t open yet').toBe(Code.levelTooLow);
  // Moves the story forward to open the arena; the same challenge that was just refused then goes
  // through.
  await player.request('game.testHandler.setPlayer', { threadId: 10_020 });
  expect((await challenge()).code).toBe(200);
  // Giving up is refused here, and the refusal must leave the battle in place, as the settlement
  // below still succeeds.
  expect((await player.request('game.currencyHandler.giveUpBattle', { scene })).code).toBe(Code.notUsable);
  expect((await player.request('game.pvpIngHandler.challengeSettlement', { mapId })).code).toBe(200);
});

test('a battle that ran while the story went on still ends', async () => {
  await join();
  await player.request('game.threadHandler.finishEvent', { id: 1 });
  // The battle of event 2 is settled with the threadId of the first test, but its reward list is
  // empty, because the story had moved on before.
  expect(await settle()).toMatchObject({ code: 200, result: { threadId: 10_002, rewards: [] } });
});

test('only lineups that can fight are saved', async () => {
  const own = team();
  const [first] = own.heroIdAliasList!;
  const save = (...list: (EmbattleQueueData | null)[]) =>
    player.request('game.currencyHandler.setBattleData', { scene: campaign, mode: 1, list });
  // Each row breaks one rule of a lineup. A unit may stand neither twice in one team nor in two
  // teams, and the same holds for a ship. The robot named constructor shows that a name which
  // every object inherits doesn't pass as owned. Three empty robot places are refused for their
  // number, not for what is in them.
  const refused: [EmbattleQueueData[], number][] = [
    [[{ ...own, heroIdAliasList: ['unit_999'] }], Code.notOwned],
    [[{ ...own, heroIdAliasList: [first, first] }], Code.inUse],
    [[own, { heroIdAliasList: [first] }], Code.inUse],
    [[{ ...own, formationId: 7 }], Code.notUsable],
    [[{ ...own, techId: 1 }, { techId: 1 }], Code.inUse],
    [[{ ...own, techId: 2 }], Code.notOwned],
    [[{ ...own, tacticsType: 5 }], Code.notOwned],
    [[{ ...own, reinforceIdList: ['constructor'] }], Code.notOwned],
    [[{ ...own, reinforceIdList: [null, null, null] }], Code.notUsable],
  ];
  for (const [list, code] of refused) expect(await save(...list)).toEqual({ code });
  const elsewhere = { scene: 2, mode: 1, list: [own] };
  // Scene 2 isn't among those that keep lineups, so even a valid team is refused.
  expect(await player.request('game.currencyHandler.setBattleData', elsewhere)).toEqual({ code: Code.noSuchThing });
  // An empty place keeps its number: the unit at index 1 has to appear at pos 2 in the battle
  // below. A missing second team is accepted.
  expect(await save({ ...own, heroIdAliasList: [null, first], formationId: 2 }, null)).toMatchObject({ code: 200 });
  await join();
  expect((await player.push('on_battle')).result[0]).toMatchObject({ formationId1: 2, heroDataArr1: [{ pos: 2 }] });
});

test('in a guild war each team is saved by itself, and none takes over what another one has', async () => {
  const [first, second] = team().heroIdAliasList!;
  const save = (...list: (EmbattleQueueData | null)[]) =>
    player.request('game.currencyHandler.setBattleData', { scene: 18, mode: 2, list });
  // In this scene a null stands for a team that isn't being sent, not for one to be emptied.
  await save({ heroIdAliasList: [first] }, null, null);
  // The first team isn't sent here, yet its unit still counts as taken, since the check covers the
  // stored teams too.
  expect(await save(null, { heroIdAliasList: [first] }, null)).toEqual({ code: Code.inUse });
  await save(null, { heroIdAliasList: [second] }, null);
  const { commonCountData } = player.pushes('on_user_change').at(-1) as { commonCountData: object };
  // Each save carried one team, and both are there; the refused one has changed nothing.
  expect(commonCountData).toMatchObject({
    atkAndDefMap: { '18-2': [{ heroIdAliasList: [first] }, { heroIdAliasList: [second] }, null] },
  });
});

test('who is about to fight a player sees the lineup, but nobody sees one of nobody', async () => {
  const { userId } = player.pushes('on_login_data')[0].userData!;
  const rival = await TestPlayer.login(server.port, `rival of ${uid}`);
  const look = (of: number) =>
    rival.request('game.currencyHandler.getOtherBattleData', { userId: of, scene: 1, mode: 1 });
  const { result } = await look(userId!);
  expect(result!.list[0]!.heroList[0]).toMatchObject({ idAlias: team().heroIdAliasList![0], heroId: 23401, level: 1 });
  // No player has this id, so the request is refused instead of answering with an empty lineup.
  expect(await look(1)).toEqual({ code: Code.noSuchThing });
  rival.cut();
});

test('other modes begin with the campaign’s team, and go along with it until they get one of their own', async () => {
  const drill = BATTLE_SCENE.PVE_VIR;
  // Logs in again so that the lineup comes from the server's login data, and returns the index of
  // the first filled place.
  const placeOf = async (scene: number) => {
    player.cut();
    player = await TestPlayer.login(server.port, uid);
    const { commonCountData } = player.user;
    const lineups = commonCountData!.atkAndDefMap as Record<string, EmbattleQueueData[]>;
    return lineups[`${scene}-1`][0].heroIdAliasList!.findIndex(Boolean);
  };
  expect(await placeOf(drill)).toBe(0);
  // Kept from before the saves, as each of them leaves a single unit in the team.
  const { heroIdAliasList } = team();
  const saveUnit = (scene: number, index: number) =>
    player.request('game.currencyHandler.setBattleData', {
      scene,
      mode: 1,
      list: [{ ...team(), heroIdAliasList: heroIdAliasList!.map((unit, at) => (at === index ? unit : null)) }],
    });
  await saveUnit(campaign, 0);
  // Takes the unit out of the team again. The drill must still follow the campaign afterwards,
  // which the first step of the loop shows.
  await player.request('game.currencyHandler.unlockBattleData', { idAlias: heroIdAliasList![0]! });
  const seen = [];
  for (const [scene, index] of [
    [campaign, 1],
    [campaign, 2],
    [drill, 3],
    [campaign, 4],
  ]) {
    await saveUnit(scene, index);
    seen.push(await placeOf(drill));
  }
  // The drill goes along with the campaign to 1 and 2, gets its own team at 3, and stays there
  // when the campaign moves to 4.
  expect(seen).toEqual([1, 2, 3, 3]);
});
