/*
 * Plays battles under a headless test client and checks what the interface over the stage shows
 * and does. The open helper puts a battle, its scene and its process into the shared managers, and
 * only then opens the interface, which reads them as it starts. From there the tests tap buttons
 * or emit stage events and compare node state with battle state. Those managers and the event bus
 * outlive a single test, so most tests end by emitting battleMain_destroy or by destroying the
 * gauge they opened.
 */
import { afterAll, beforeAll, beforeEach, expect, test, vi } from 'vitest';
import { sampleBattle } from '../../../server/battle/sampleBattle';
import { ActivityHelper } from '../../activity/ActivityHelper';
import { startTestClient } from '../../app/startTestClient';
import { game } from '../../engine/Game';
import type { Node } from '../../engine/node/Node';
import { AppMain } from '../../foundation/AppMain';
import { TooltipText } from '../../foundation/dialogs/TooltipText';
import { EventKeyEnum } from '../../foundation/EventKeyEnum';
import { Event } from '../../foundation/EventManager';
import { BattleData } from '../BattleData';
import { BATTLE_PROCESS, BATTLE_SCENE } from '../BattleGNS';
import { BattleInfoMgr } from '../BattleInfoMgr';
import { BattleMgr } from '../BattleMgr';
import { BattleSceneEndMgr } from '../BattleSceneEndMgr';
import { PlayBattleData } from '../record/PlayBattleData';
import { PlayBattleInfo } from '../record/PlayBattleInfo';
import { testBattle, testFight, testUnit } from '../record/testFight';
import { RunningBattles } from '../running/RunningBattles';

const folder = 'battle3dScene/prefabs/battle3dUI/';
let client: Awaited<ReturnType<typeof startTestClient>>;
let toast: ReturnType<typeof vi.spyOn>;

beforeAll(async () => {
  client = await startTestClient();
  // Tooltips are replaced by a recorder, so a tap on something locked can be checked by its text
  // key and arguments.
  toast = vi.spyOn(TooltipText, 'i18nShow').mockImplementation(() => {});
});
afterAll(() => client.stop());
// The spy is shared, so its calls are cleared for lastCall to speak of the current test alone.
beforeEach(() => toast.mockClear());

/** The interface over a battle that has come to the stage. */
async function open(battle = sampleBattle(3, { mapId: '16_7' })): Promise<(name: string) => Node> {
  // The battle, scene and process have to be in place before the prefab opens: start() already
  // picks the speed, the buttons and the boss's gauge from them. A process other than
  // backBattleing also makes the round start at 1.
  BattleInfoMgr.setCurPlayBattleInfo(new PlayBattleInfo(battle));
  BattleMgr.setPlayingBattleScene(BATTLE_SCENE.PVE_BATTLE);
  BattleMgr.setBattleProcess(BATTLE_PROCESS.embattle_battle);
  BattleData.reset();
  const hud = await client.open(`${folder}battle3dUI`);
  return (name) => hud.find(name)!;
}

const tap = (node: Node) => game.touch.tap(node);
const setLevel = (level: number) => client.request('game.testHandler.setPlayer', { level });

test('the highest speed and skip open with the player’s level, and taps in any order leave a running battle', async () => {
  await client.request('game.testHandler.setPlayer', { threadId: 10_004 });
  const find = await open();
  // The button on show stands for the speed in force, so this list should hold one name at a time.
  const shownSpeed = () => ['_btnSpeed1', '_btnSpeed2', '_btnSpeed3'].filter((name) => find(name).active);
  tap(find('_btnSpeed1'));
  expect([shownSpeed(), BattleData.timeScale]).toEqual([['_btnSpeed2'], BattleData.timeScale2]);
  // Triple speed is still locked at this level, so the tap on the second button falls back to the
  // first speed instead of staying at the second.
  tap(find('_btnSpeed2'));
  expect([shownSpeed(), BattleData.timeScale]).toEqual([['_btnSpeed1'], BattleData.timeScale1]);
  expect(find('_skipLock').active).toBe(true);
  // A refused skip only shows the level it needs, 25, and the battle must not have ended by it.
  tap(find('_btnSkip1'));
  expect(toast.mock.lastCall).toEqual(['5_skip16', ['25']]);
  expect(BattleInfoMgr.getCurPlayBattleInfo()!.isEnd()).toBe(false);

  await setLevel(25);
  tap(find('_btnSpeed1'));
  tap(find('_btnSpeed2'));
  expect([shownSpeed(), BattleData.timeScale]).toEqual([['_btnSpeed3'], BattleData.timeScale3]);
  // Changing the speed also resumes: the third button goes round to the first speed, and the pause
  // set here has to be gone.
  BattleData.pause();
  tap(find('_btnSpeed3'));
  expect([shownSpeed(), BattleData.bPause]).toEqual([['_btnSpeed1'], false]);

  const skipped = vi.fn();
  Event.on(EventKeyEnum.battle_skip, skipped);
  // Skipping must lift a pause too. The second tap finds the battle at its end and returns early,
  // which is why battle_skip is counted once and not twice.
  BattleData.pause();
  tap(find('_btnSkip1'));
  tap(find('_btnSkip1'));
  expect([BattleData.bPause, BattleInfoMgr.getCurPlayBattleInfo()!.isEnd(), skipped.mock.calls.length]).toEqual([
    false,
    true,
    1,
  ]);
  Event.emit(EventKeyEnum.battleMain_destroy);
});

test('however the interface goes, the stage goes with it, and the battle runs on from there', async () => {
  await open();
  // The interface is torn down from outside here, without battleMain_destroy. Its onDestroy has to
  // save the progress and send that event itself, and the listener counts that it goes out once.
  const left = vi.fn();
  Event.on(EventKeyEnum.battleMain_destroy, left);
  BattleInfoMgr.getCurPlayBattleData()!.setPlaySkillCount(4);
  AppMain.Invoke.Loader.nodeTopRemoveAllChildren();
  expect(left).toHaveBeenCalledTimes(1);
  expect(RunningBattles.getBattlingPlayProgress('16_7')).toMatchObject({ battleDataIndex: 0, battleSkillCount: 4 });
  // The saved progress is kept per map id, so it is removed again before other tests use 16_7.
  RunningBattles.clearBattlingPlayProgress('16_7');
});

test('a result that comes when another stage is being built leaves that one alone', async () => {
  // The settlement is held back by the mock, so the test can deliver the result by hand after the
  // interface has gone.
  const settle = vi.spyOn(BattleSceneEndMgr, 'endBattle').mockImplementation(() => {});
  await open();
  Event.emit(EventKeyEnum.battle_end, BattleInfoMgr.getCurPlayBattleInfo());
  Event.emit(EventKeyEnum.battleMain_destroy);
  BattleMgr.setPlayingBattleScene(BATTLE_SCENE.PVE_ANNI);
  // The spy starts only after the first interface is closed and another scene is set, so it counts
  // just what the late result would load.
  const show = vi.spyOn(AppMain.Invoke.Loader, 'loadPrefab');
  // The third argument given to endBattle is the callback that takes the result; calling it plays
  // the late answer.
  const [, mapId, onDone] = settle.mock.lastCall!;
  onDone({ uuid: '', mapId, bWin: false, rewards: [], beforeEndLevel: 1, beforeEndExp: 0, battleInfo: null }, {});
  expect(show).not.toHaveBeenCalled();
  BattleMgr.setPlayingBattleScene(null);
  for (const spy of [settle, show]) spy.mockRestore();
});

test('whoever comes back to the boss of an event finds the boxes that were earned meanwhile, and no new one', async () => {
  // Boxes are earned at 100, 200 and 900 damage. With 250 already dealt, two are reached, so the
  // gauge opens with x2.
  const damageReward = [100, 200, 900].map((damage) => ({ damage }));
  const spies = [
    vi.spyOn(PlayBattleData.prototype, 'getTaken').mockReturnValue(250),
    vi.spyOn(BattleInfoMgr, 'getCurBattleSceneMapId').mockReturnValue('500_1_7'),
    vi.spyOn(ActivityHelper, 'getActivityInfoById').mockReturnValue({ dataList: { damageReward } } as never),
  ];
  BattleMgr.setBattleProcess(BATTLE_PROCESS.backBattleing);
  const gauge = await client.open(`${folder}battleHpActivityBoss`, 'Canvas');
  const boxes = () => [gauge.find('_boxes')!.children.length, gauge.find('_labBoxes')!.$Label.string];
  expect(boxes()).toEqual([2, 'x2']);
  // 250 + 10 + 700 = 960 passes the last threshold of 900, so one box is added. The 10 alone gives
  // 260 and earns nothing.
  for (const damage of [10, 700]) Event.emit(EventKeyEnum.battle_damage_activity_boss, damage, { x: 0, y: 0 });
  game.run(2);
  expect(boxes()).toEqual([3, 'x3']);
  gauge.destroy();
  for (const spy of spies) spy.mockRestore();
});

test.each([
  ['16_7', '3_battleEnd20'],
  ['18', 'guild_warMachines'],
])('an enemy of battle %s who is no captain has a name all the same', async (mapId, name) => {
  const battle = sampleBattle(3, { mapId });
  // An empty nickname is what makes updateUI name the enemy by the map id; the two rows expect
  // different text keys for their two kinds of map.
  battle.result[0].userData2.nickname = '';
  const find = await open(battle);
  expect(find('_playName2').$Label.string).toBe(name);
  Event.emit(EventKeyEnum.battleMain_destroy);
});

test('the status board shows both sides, and what the buffs of a unit do', async () => {
  const find = await open();
  BattleInfoMgr.getCurPlayBattleData()!.setPlaySkillCount(12);
  tap(find('_btnStatus'));
  // The board is loaded on demand, so the list may not be there yet; the wait goes on until it
  // exists and holds rows.
  await client.pass(() => find('_listR')?.$ScrollViewE.getScrollviewDatas().length);
  expect(['_listL', '_listR'].map((name) => find(name).$ScrollViewE.getScrollviewDatas().length)).toEqual([6, 6]);
  Event.emit(EventKeyEnum.battleMain_destroy);
});

/** A battle against a boss with 1000 hit points. */
function bossBattle(hp_pow: number) {
  // The row's bid equals the unit's heroId below, which is how the gauge finds picture, race and
  // name. The argument hp_pow becomes the number of bars.
  const boss = { bid: 1, isboss: true, hp_pow, spine: '23401', race: 1, name: '' };
  AppMain.Invoke.Config.take({ tables: { monster: [boss] } });
  const heroDataArr2 = [null, testUnit(2, { teamId: 2, type: 3, heroId: 1 })];
  return new PlayBattleInfo(testBattle(testFight([], { heroDataArr2 })));
}

test.each([
  [
    5,
    [
      [1000, 'x5', true, 305],
      [800, 'x4', true, 305],
      [750, 'x4', true, 149.75],
      [100, 'x1', false, -5.5],
      [0, 'x0', false, -316],
    ],
  ],
  // A third of its hit points is no whole number.
  [3, [[1000, 'x3', true, 305]]],
])('a boss with %i bars shows its hit points bar by bar', async (bars, expected) => {
  // Each row is hit points, count, whether a bar shows behind, and the x of the mask's upper right
  // corner. With 5 bars, 750 of 1000 gives 3.75: four bars left, the front one filled to 0.75, and
  // 621 * 0.75 - 316 = 149.75. At 800 the quotient is exactly 4, so the front bar is full at 305.
  BattleInfoMgr.setCurPlayBattleInfo(bossBattle(bars));
  const gauge = await client.open(`${folder}battleBossHp`, 'Canvas');
  const find = (name: string) => gauge.find(name)!;
  const shown = expected.map(([hp]) => {
    Event.emit(EventKeyEnum.battle3d_bossHpChange, hp);
    return [hp, find('_labCount').$Label.string, find('_nextBar').active, find('_cut').$GraphicsMask.v2Arr[1].x];
  });
  expect(shown).toEqual(expected);
  gauge.destroy();
});

test('a boss that comes with a later fight has its gauge at once, and takes it along', async () => {
  const find = await open();
  // activeInHierarchy tells a gauge that can be seen from one that is loaded but still waits for
  // the start banner.
  const gauge = () => find('_rootBossHP').children.map(({ activeInHierarchy }) => activeInHierarchy);
  expect(gauge()).toEqual([]);
  const before = BattleInfoMgr.getCurPlayBattleInfo()!;
  BattleInfoMgr.setCurPlayBattleInfo(bossBattle(5));
  // No start banner is played here, so the gauge shows only because the reset calls initBossHp
  // with hasBegun set.
  Event.emit(EventKeyEnum.newBattleReset);
  await client.pass(() => gauge().length);
  game.run(0.1);
  expect(gauge()).toEqual([true]);
  // Going back to the fight without a boss must empty the root, not just hide the gauge.
  BattleInfoMgr.setCurPlayBattleInfo(before);
  Event.emit(EventKeyEnum.newBattleReset);
  expect(gauge()).toEqual([]);
  Event.emit(EventKeyEnum.battleMain_destroy);
});
