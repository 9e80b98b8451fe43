/*
 * Plays a dimension war run from the first floor to the gate through the requests a client would
 * send, against a running test server. The player's state is pieced together from the pushes, and
 * each turn of the loop takes one stop of the next floor and handles it by its kind. After that
 * come the gate's reward, the harder difficulty and a change of season in the middle of a fight.
 * The tests share one server, while each gets a player of its own.
 */
import { afterAll, beforeAll, beforeEach, expect, test } from 'vitest';
import * as item from '../../content/itemIds';
import { hour } from '../../src/foundation/tools/Calendar';
import { netGameDataHelper } from '../../src/net/netGameDataHelper';
import { type DimensionWarState, waysFrom } from '../../src/pve/dimensionWar/runRules';
import { Random } from '../battle/Random';
import { Code } from '../codes';
import type { RunningServer } from '../start';
import { startTestServer } from '../startTestServer';
import { TestPlayer } from '../TestPlayer';
import { trainTeam } from '../testTeam';

let server: RunningServer;
let player: TestPlayer;
/**
 * Counts up so that each test logs in under a new name on the shared server.
 */
let accounts = 0;
/** A Wednesday. */
let now = Date.parse('2025-03-12T10:00:00Z');

beforeAll(async () => {
  // The clock is read through a function, so raising `now` later moves the server's time as well.
  // The fixed seed makes its draws repeatable.
  server = await startTestServer({ clock: () => now, developer: true, random: new Random(3) });
});
afterAll(() => server.close());
beforeEach(async () => {
  player = await TestPlayer.login(server.port, `player ${++accounts}`);
  await player.request('game.userHandler.modifyUserData', { nickname: `Raven${accounts}`, gender: '2' });
  await player.request('game.testHandler.setPlayer', { level: 40, threadId: 10_030 });
});

const trained = (scene: number, level = 40) => trainTeam(player, scene, level);

test('a run through the dimension war keeps its wounds, offers each thing once, and ends at the gate or with its time', async () => {
  await trained(14);
  // Each push holds just what changed, so all of them are merged in order from an empty start.
  // Call it again after a request, since an earlier result doesn't follow along.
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

  // A lost fight leaves `floorId` as it is, so the loop comes back to the same floor until it is
  // won.
  while (state().floorId! < 9) {
    const { floorId = 1, selectIndex = 0, mapData = {} } = state();
    const floor = floorId + 1;
    // Of the stops that can be reached, the one with the highest id is taken: among 3, 10 and 13
    // it is 13. After a defeat the same rule leads back to the same stop.
    const [index] = waysFrom(floorId, selectIndex).sort((a, b) => mapData[floor][b] - mapData[floor][a]);
    const id = mapData[floor][index];
    kinds.add(id);
    // Scene, stop id, floor and index in this order: stop 4 on floor 3 at index 0 is `14_4_3_0`.
    const fight = { mapId: `14_${id}_${floor}_${index}`, index };
    if (id === 12) {
      const { list } = (await player.request('game.planeHandler.getSupportList', { floor, index })).result!;
      // Asked a second time, the stop has to show the same units, or a player could ask until a
      // better one came.
      expect((await player.request('game.planeHandler.getSupportList', { floor, index })).result!.list).toEqual(list);
      expect(list).toHaveLength(3);
      const { idAlias } = list[0];
      // The borrowed unit joins the run under its alias, with full health.
      expect((await player.request('game.planeHandler.selectSupport', { index, idAlias })).code).toBe(200);
      expect(state().heroMap![idAlias]).toMatchObject({ id: list[0].id, hpRate: 1 });
    } else if (id === 13) {
      const { list } = (await player.request('game.planeHandler.getShopList', { floor, index })).result!;
      // Crystals first, so that a refusal of the purchase can't come from an empty purse.
      await player.request('game.testHandler.giveItems', { items: [{ id: item.PHASE_CRYSTAL, num: 500 }] });
      const buy = () => player.request('game.planeHandler.buy', { index, goodsId: list[0].id });
      // The two purchases run one after the other: the first empties the offer, the second has to
      // find it sold out.
      expect([(await buy()).code, (await buy()).code]).toEqual([200, Code.soldOut]);
      expect((await player.request('game.planeHandler.passShop', { index })).code).toBe(200);
    } else if (id === 10 || id === 11) {
      // These stops are finished without a fight before them, so the mapId names no place.
      expect((await player.request('game.planeHandler.finish', { mapId: '0', index })).code).toBe(200);
    } else {
      expect((await player.request('game.planeHandler.battle', fight)).code).toBe(200);
      // Nobody gets out of it with whole units.
      expect((await player.request('game.currencyHandler.giveUpBattle', { scene: 14 })).code).toBe(Code.notUsable);
      // Sent between `battle` and `finish` on purpose: a running fight has to block the way past
      // the stop.
      expect((await player.request('game.planeHandler.passShop', { index })).code).toBe(Code.stillFighting);
      const { winTeamId, rewards } = (await player.request('game.planeHandler.finish', fight)).result!;
      if (winTeamId !== 1) {
        // Mended and stronger than before, the team tries again.
        await player.request('game.testHandler.giveItems', { items: [{ id: item.ANCHOR_STONE, num: 1 }] });
        expect((await player.request('game.planeHandler.powerUp', {})).code).toBe(200);
        // Skips the checks that hold for a victory; the next turn reads the state anew.
        continue;
      }
      expect(rewards[0]).toEqual({ id: item.PHASE_CRYSTAL, num: 10 });
      // A stop that was won can't be fought for its crystals again.
      expect((await player.request('game.planeHandler.battle', fight)).code).toBe(Code.notActive);
      fights++;
      const [supply] = state().randomBuff!;
      expect((await player.request('game.planeHandler.selectSupply', { id: supply })).code).toBe(200);
    }
  }
  // Guards against a run that proves too little: it needs a fight, more than two kinds of stops
  // and at least one star for each victory.
  expect([fights > 0, kinds.size > 2, state().starNum! >= fights]).toEqual([true, true, true]);
  // At least one unit ends below full health, which shows that wounds were carried along.
  expect(Object.values(state().heroMap!).some(({ hpRate = 1 }) => hpRate < 1)).toBe(true);

  const gate = () => player.request('game.planeHandler.receiveBigReward', {});
  const harder = (difficulty: number) => player.request('game.planeHandler.selectDifficulty', { difficulty });
  // Difficulty 2 is closed until the gate has paid. Afterwards 3 is still refused, since the
  // levels open one by one.
  expect((await harder(2)).code).toBe(Code.notActive);
  expect([(await gate()).code, (await gate()).code]).toEqual([200, Code.alreadyTaken]);
  expect((await harder(3)).code).toBe(Code.notActive);
  await harder(2);

  // Whoever comes back in the next season begins anew; what was earned and left behind comes by mail, also by a last fight.
  const index = state().mapData![2].indexOf(2);
  const last = { mapId: `14_2_2_${index}`, index };
  await player.request('game.planeHandler.battle', last);
  // Two weeks pass while the fight is still open, so `finish` falls into a new season. The victory
  // counts, but its result carries no rewards.
  now += 14 * 24 * hour;
  expect((await player.request('game.planeHandler.finish', last)).result).toEqual({ winTeamId: 1, rewards: [] });
  expect(state()).toMatchObject({ floorId: 1, difficulty: 1, starNum: 0, buffArr: [] });
  const letters = player.pushes('on_mail').flatMap(({ list }) => list);
  expect(letters.at(-1)!.reward).toContainEqual({ id: item.PHASE_CRYSTAL, num: 15 });
});
