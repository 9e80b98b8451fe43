/*
 * Checks how long battles and their records last. Three tests run a server, two of them with a
 * clock that is a plain variable, so hours or a month pass by adding to it. Running battles are
 * seen through the list that a client asks for, records through the status of their file: 200
 * while it exists, 404 once it is gone. The last test calls the handler directly with a made-up
 * player.
 */
import { expect, test } from 'vitest';
import { ActivityType } from '../../src/activity/activities';
import { BATTLE_SCENE } from '../../src/battle/BattleGNS';
import { day, hour } from '../../src/foundation/tools/Calendar';
import { captainId, isCaptain } from '../captains/Captain';
import type { Player } from '../players/Player';
import { startTestServer } from '../startTestServer';
import { TestPlayer } from '../TestPlayer';
import { trainTeam } from '../testTeam';
import { runningBattles } from './runningBattles';

test('the fight of an event runs on until late answers don’t count any more, though its player stays', async () => {
  // Monday, the first day of the events' wheel, an hour after the refresh.
  let now = Date.parse('2025-02-24T06:00:00Z');
  const server = await startTestServer({ clock: () => now, developer: true });
  const player = await TestPlayer.login(server.port, 'reader');
  const type = ActivityType.plotChallenge;
  // Gives undefined once the event is no longer listed, which ends the loop further down.
  const event = async () =>
    (await player.request('game.activityHandler.getActivityList', { type })).result!.activityList[0]?.activityId;
  const running = async () =>
    (await player.request('game.currencyHandler.getBattlingDataList', {})).result!.list.map(({ mapId }) => mapId);
  await trainTeam(player, type, 60);
  const activityId = (await event())!;
  const mapId = `${BATTLE_SCENE.STORY}_${activityId}_1_1`;
  const battleList = Object.values(player.bag.heroMap)
    .map(({ id }) => id)
    .slice(0, 6);
  const args = { activityId, id: 1, order: 1, mapId, battleList, formationId: 1 };
  const { code } = await player.request('game.activityHandler.activitySendMsg', { type, args: { ...args, mode: 1 } });
  expect(code).toBe(200);
  // Goes on hour by hour to the first one in which the event isn't listed any more. The fight must
  // still be running at that point and be gone one hour later.
  while (await event()) now += hour;
  expect(await running()).toEqual([mapId]);
  now += hour;
  expect(await running()).toEqual([]);
  await server.close();
});

test('after a month the record of a battle is gone, unless it still runs', async () => {
  let now = Date.parse('2025-02-24T06:00:00Z');
  const server = await startTestServer({ clock: () => now });
  const mapId = '1_10001_2_0';
  const fight = async (uid: string) => {
    const player = await TestPlayer.login(server.port, uid);
    await player.request('game.threadHandler.joinThreadBattle', { id: 2, mapId });
    const { uuid } = (await player.push('on_battle')).result.at(-1)!;
    // The status is a function, so each call fetches the file anew and sees a later removal.
    return { player, status: async () => (await fetch(`${server.url}/battle/${uuid}.bin`)).status };
  };
  // Both players fight the same battle at the same time of the clock; the only difference is that
  // the first one settles it.
  const [over, running] = [await fight('settled'), await fight('running')];
  await over.player.request('game.threadHandler.finishEvent', { id: 2, mapId, back: false });
  expect(await over.status()).toBe(200);
  now += 31 * day;
  // The file may disappear some time after the clock has moved, so it is asked for repeatedly, for
  // up to five seconds.
  await expect.poll(over.status, { timeout: 5000 }).toBe(404);
  // Asked only after the other record is gone, so a 200 here means that the running battle was
  // spared and not that the cleaning was still to come.
  expect(await running.status()).toBe(200);
  await server.close();
});

test('a fight that is settled leaves its record to the next one of its mode', async () => {
  const server = await startTestServer({ developer: true });
  const player = await TestPlayer.login(server.port, 'busy');
  await player.request('game.testHandler.setPlayer', { level: 40, threadId: 10_030 });
  // The same map is fought and settled twice, so that the second record belongs to the same mode
  // as the first.
  for (const mapId of ['16_1', '16_1']) {
    await player.request('game.everydayBattleHandler.battleStart', { mapId, lev: 1 });
    await player.request('game.everydayBattleHandler.battleEnd', { mapId });
  }
  const records = player.pushes('on_battle').map(({ result }) => result.at(-1)!.uuid);
  const answers = await Promise.all(records.map((uuid) => fetch(`${server.url}/battle/${uuid}.bin`)));
  // In the order of the fights: the first record has made way for the second, which remains
  // although its fight is settled too.
  expect(answers.map(({ status }) => status)).toEqual([404, 200]);
  await server.close();
});

test('a fight against somebody whose file is gone doesn’t keep the arena closed', () => {
  const scene = BATTLE_SCENE.PVP_ING;
  // The first rival is a captain, the second is not. The made-up game below knows only captains,
  // so the second one stands for a player whose file is gone.
  const rivals = [captainId(1, 1), 100_007];
  const list = (against: number) => {
    const own = { battles: { running: { [scene]: { mapId: String(scene) } } }, race: { against } };
    // A stand-alone object with just a running battle, its opponent and the lookup of known
    // players; the cast hides that the rest of a player is absent.
    const player = { own, game: { briefs: { has: isCaptain } } } as unknown as Player;
    return runningBattles['game.currencyHandler.getBattlingDataList']!(player, {}) as { list: object[] };
  };
  // The same battle is listed against the known rival and left out against the unknown one.
  expect(rivals.map((against) => list(against).list.length)).toEqual([1, 0]);
});
