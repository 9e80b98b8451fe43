/*
 * Trains a team, notes its power, resets its levels, and checks that rivals and invaders are still
 * measured by the earlier best. Both tests share the server and the player, and the second moves
 * the clock on, so their order matters.
 */
import { afterAll, beforeAll, expect, test } from 'vitest';
import { DIAMOND } from '../../content/itemIds';
import { BATTLE_SCENE } from '../../src/battle/BattleGNS';
import { type DimensionWarState, invaderShare } from '../../src/pve/dimensionWar/runRules';
import { type GuildPlayer, startGuildTest } from '../guild/startGuildTest';
import { configTables } from '../rules/tables';
import { trainTeam } from '../testTeam';

let game: Awaited<ReturnType<typeof startGuildTest>>;
let player: GuildPlayer;
let power: number;

beforeAll(async () => {
  game = await startGuildTest();
  // The first server is old: captains of all levels live there.
  player = await game.player('Ann', 1);
  await trainTeam(player, BATTLE_SCENE.PVP_ING, 40);
  // Has to be read before the resets below, which lower `user.combat`.
  power = player.user.combat!;
  await player.request('game.testHandler.giveItems', { items: [{ id: DIAMOND, num: 10_000 }] });
  const team = player.user.commonCountData!.atkAndDefMap![`${BATTLE_SCENE.PVP_ING}-1`][0]!.heroIdAliasList!;
  for (const heroId of team) {
    // Places in a saved team can be empty.
    if (!heroId) continue;
    expect((await player.request('game.assemblyCenterHandler.resetLevel', { heroId, isFree: false })).code).toBe(200);
  }
});
afterAll(() => game.server.close());

test('the server follows the power by itself', () => {
  expect(power).toBeGreaterThan(player.user.combat! * 3);
});

test('whoever is weak for a moment meets rivals and invaders as strong as ever', async () => {
  const { result } = await player.request('game.pvpIngHandler.matching', { bRefresh: true });
  for (const { combat } of result!.list) expect(combat / power).toBeGreaterThan(0.7);
  // Also when a new season has begun meanwhile.
  await game.pass(player, 24 * 14);
  // Two weeks are a whole season, so the best power now counts as that of the season before, which
  // `bestPowerOf` still includes.
  await player.request('game.planeHandler.getList', {});
  const { invaders } = player.user.planeData as DimensionWarState;
  const [first] = Object.values(invaders!);
  expect(first.combat / power).toBeGreaterThan(0.95 * invaderShare(configTables, 2, 1));
});
