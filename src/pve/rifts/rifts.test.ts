/*
 * Plays through the rift map against a test server: a locked level, the goals beside the team,
 * then the stars that move the player on and open a box. The steps share one client and build on
 * each other, so their order matters. Waiting is done by passing time until a condition holds.
 */
import { afterAll, beforeAll, expect, test } from 'vitest';
import { Random } from '../../../server/battle/Random';
import { startTestClient } from '../../app/startTestClient';
import { BATTLE_MODE, BATTLE_SCENE } from '../../battle/BattleGNS';
import { game } from '../../engine/Game';
import type { Node } from '../../engine/node/Node';
import { Label } from '../../engine/text/Label';
import { AppMain } from '../../foundation/AppMain';
import { pveSpaceTimeHelper } from './pveSpaceTimeHelper';

let client: Awaited<ReturnType<typeof startTestClient>>;
beforeAll(async () => {
  // A fixed seed keeps the random numbers the same from run to run.
  client = await startTestClient({ random: new Random(5) });
});
afterAll(() => client.stop());

const textOf = (node: Node | null) => node?.getComponentsInChildren(Label)[0].string;
const folder = 'mainScene/prefabs/pveSpaceTimePrefab/';

test('a level is chosen on the map, its goals count along with the team, and its stars open the way and a box', async () => {
  // The barrier checks the player's level before the lock, so a level that is high enough lets the
  // tap below reach 4_SPACE11 and not 4_SPACE9.
  await client.request('game.testHandler.setPlayer', { level: 30 });
  const noTeam = { scene: BATTLE_SCENE.PVE_PLANE, mode: BATTLE_MODE.ATTACK, list: [] };
  await client.request('game.currencyHandler.setBattleData', noTeam);
  const screen = await client.open(`${folder}pveSpaceTimePrefab`);
  // Read anew at each call, so that no outdated list of children is tapped.
  const days = () => screen.find('_days')!.children;
  expect([days().length, textOf(screen.find('_labLevel'))]).toEqual([10, '1 - 1']);

  // Index 2 is level 1 - 3, beyond the 1 - 1 that a new player has reached.
  game.touch.tap(days()[2]);
  await client.pass(() => client.toast() === '4_SPACE11');
  game.touch.tap(screen.find('_btnChallenge')!);
  await client.pass(() => AppMain.Invoke.Loader.findPrefabNode('battleScene/prefabs/embattle/embattle'));
  const formation = AppMain.Invoke.Loader.findPrefabNode('battleScene/prefabs/embattle/embattle')!;
  await client.pass(() => (formation.find('_goals')?.children.length ?? 0) === 3);
  // Before the fight only what the team shows can be met.
  const metGoals = () => formation.find('_goals')!.children.map((goal) => goal.find('_met')!.active);
  expect(metGoals()).toEqual([false, true, false]);
  await client.give({ id: 21201, num: 1 });
  game.touch.tap(formation.find('_btn_quick_add_hero')!);
  await client.pass(() => metGoals()[2]);
  game.touch.tap(formation.find('_btnClose')!);

  // Levels 101 to 104 with three stars each make the 12 stars of the chapter map below.
  const levels = Array.from({ length: 4 }, (_, index) => 101 + index);
  AppMain.Invoke.userData.setUserInfo({
    pveRiftData: {
      chapterId: 1,
      lev: 5,
      chapterStarMap: { 1: 12 },
      dunStarMap: Object.fromEntries(levels.map((level) => [level, 3])),
    },
  });
  pveSpaceTimeHelper.mergePveFortData({});
  await client.pass(() => textOf(screen.find('_labLevel')) === '1 - 5');
  // The boxes ask for 10, 20 and 30 stars, so 12 stars open just the first.
  expect(pveSpaceTimeHelper.boxesToOpen(1)).toBe(1);
  game.touch.tap(days()[1]);
  await client.pass(() => textOf(screen.find('_labLevel')) === '1 - 2');
  // The helper follows the level chosen on the map, not the furthest one, which is still 1 - 5.
  expect(pveSpaceTimeHelper.getChapterId()).toEqual([1, 2]);
});
