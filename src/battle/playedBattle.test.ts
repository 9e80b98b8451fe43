/*
 * Plays whole battles in a started app scene by tapping buttons and waiting until nodes appear or
 * vanish. One scene, started before the first test and closed after the last, serves all of them,
 * so their order matters: the replay takes the uuid of the battle that the first test leaves
 * behind. The last cases check that a refused start ends on the screen it came from.
 */
import { afterAll, beforeAll, expect, test, vi } from 'vitest';
import { find, startTestScene, tap, until } from '../app/scene/startTestScene';
import { device, type NodeDevice } from '../engine/device';
import { CurEmbattleMgr } from '../formation/CurEmbattleMgr';
import { netBattleHelper } from '../formation/netBattleHelper';
import { AppMain } from '../foundation/AppMain';
import { AudioManager } from '../foundation/AudioManager';
import { Confirm } from '../foundation/dialogs/Confirm';
import { BATTLE_MODE, BATTLE_SCENE } from './BattleGNS';
import { BattleInfoMgr } from './BattleInfoMgr';
import { BattleMgr } from './BattleMgr';
import { BattleRecordMgr } from './BattleRecordMgr';
import { BattleSceneStartMgr } from './BattleSceneStartMgr';
import { BattlingDataMgr } from './running/BattlingDataMgr';

vi.mock('../app/fonts', () => ({ loadFonts: async () => {}, lettersArrived: async () => {}, fetchLetters: () => {} }));

let close: () => Promise<void>;

beforeAll(async () => {
  close = await startTestScene();
});
afterAll(() => close());

const setLevel = (level: number) =>
  new Promise((resolve) => AppMain.Invoke.Net.request('game.testHandler.setPlayer', { level }, resolve));
/**
 * The result is non-null only while a battle is current, so call this only after the battle screen
 * has been awaited.
 */
const reader = () => BattleInfoMgr.getCurPlayBattleData()!;
const skills = () => reader().getPlaySkillCount();
const isAwake = () => (device as NodeDevice).isAwake;

test('a new player’s first fight is watched, left, found again where it has come to, and won', async () => {
  await until(() => find('_tagFluent'));
  tap('_btnLogin');
  await until(() => find('_editName'));
  tap('_btnConfirm');
  await until(() => find('_btn_go_battle'));
  await setLevel(20);
  tap('_btn_go_battle');
  // Two played skills make the count taken on leaving at least 2, so a battle that began again
  // from nothing would not pass the later comparison.
  await until(() => find('battle3dUI') && skills() >= 2);
  expect(find('_labRound')?.$RichText.string).toMatch(/^1</);
  expect(isAwake(), 'nobody touches the display').toBe(true);

  // Whoever goes home leaves the battle to itself. A slow machine would come back after its end.
  const now = AppMain.Invoke.userData.getServerTime();
  // The server clock stands still from here until `mockRestore`, 500 past the reading taken above.
  // However long the waits last, the battle cannot run past its end meanwhile.
  const time = vi.spyOn(AppMain.Invoke.userData, 'getServerTime').mockReturnValue(now + 500);
  AppMain.Invoke.Event.emit('switch_main', 'home');
  const left = skills();
  await until(() => !BattleMgr.isPlayingBattle());
  // The home music marks the arrival at home; only then does the test ask whether the battle can
  // be returned to.
  await until(() => vi.mocked(AudioManager.prototype.playMusic).mock.lastCall![0] === 'home');
  expect(BattlingDataMgr.checkBackBattling(BATTLE_SCENE.MAIN)).toBe(true);
  await until(() => find('battle3dUI') && BattleMgr.isPlayingBattle());
  // Not an exact count: the battle may have moved on while nobody watched, but it must not have
  // fallen back.
  expect(skills()).toBeGreaterThanOrEqual(left);
  time.mockRestore();

  // The loading screen has to be gone before the skip button is tapped.
  await until(() => !find('battle3dLoad'));
  tap('_btnSkip1');
  await until(() => find('battleEndWin'));
  await until(() => !find('battle3dUI') && !BattleMgr.isPlayingBattle());
  expect([BattlingDataMgr.isBattlingByScene(BATTLE_SCENE.MAIN), isAwake()]).toEqual([false, false]);
});

test('the fight can be replayed, with a result of its own and nothing to settle', async () => {
  AppMain.Invoke.Event.emit('switch_main', 'home');
  // Relies on the battle of the test before; run alone, this test has no battle to replay.
  const uuid = BattleInfoMgr.getCurPlayBattleInfo()!.getLastUuid();
  // The spy is set before the replay starts, so it sees the requests of the whole replay, up to
  // its result.
  const request = vi.spyOn(AppMain.Invoke.Net, 'request');
  BattleRecordMgr.playBattleVideo(uuid, false, true);
  await until(() => find('battle3dUI') && !find('battle3dLoad') && skills() >= 1);
  expect([find('_btnQuit'), find('_btnLevelBattle')]).toEqual([undefined, undefined]);
  tap('_btnSkip1');
  await until(() => find('battleEndWinVideo') && !BattleMgr.isPlayingBattle());
  expect(request.mock.calls.map(([route]) => route)).not.toContain('game.threadHandler.finishEvent');
});

test.each([
  ['that the server refuses', false],
  ['that is refused before its loading screen is there', true],
])('a battle %s leads back at once to the screen it was asked from', async (_case, isEarly) => {
  vi.spyOn(console, 'error').mockImplementation(() => {});
  const ask = vi.spyOn(Confirm, 'show');
  AppMain.Invoke.Event.emit('switch_main', 'home');
  const hub = 'mainScene/prefabs/pveBattlePrefab/pveBattlePrefab';
  await AppMain.Invoke.Loader.promiseLoadPrefab(hub, 'TopFullScreen');
  // In the case that is not early, the request really goes out, and this floor is what gets it
  // refused.
  CurEmbattleMgr.goEmbattle({
    battleScene: BATTLE_SCENE.PVE_BATTLE,
    battleMode: BATTLE_MODE.ATTACK,
    pveSceneParam: { pveFloor: 999 },
    npcGroup: [1],
  });
  await until(() => find('_btn_go_battle'));
  const setTeam = vi.spyOn(netBattleHelper, 'setBattleData');
  // Calls the refusal callback synchronously, thus before `setBattleData` has even returned.
  // `Once` limits this to the first call.
  if (isEarly) setTeam.mockImplementationOnce((_team, _join, refused) => refused?.({ code: 500 }));
  BattleSceneStartMgr.goBattle();
  await until(() => !find('embattle') && !BattleMgr.isPlayingBattle() && !find('battle3dLoad'));
  expect(ask).not.toHaveBeenCalled();
  // Being present is not enough: the screen must also be fully opaque again.
  expect(find('pveBattlePrefab')?.opacity).toBe(255);
});
