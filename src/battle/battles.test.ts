/*
 * Plays battles through a test client: start, progress in the background, settlement, replay, and
 * battles that arrive at odd moments. The tests share the client, the list of running battles and
 * the battle on the stage. The first real fight is staged by the test that settles it, and later
 * tests read that stage through getCurPlayBattleInfo, so they need the earlier ones to have run.
 * Tests that fill the running list by hand mostly empty it again for those that follow.
 */
import { afterAll, afterEach, beforeAll, expect, test, vi } from 'vitest';
import { startTestClient } from '../app/startTestClient';
import { game } from '../engine/Game';
import { CurEmbattleMgr } from '../formation/CurEmbattleMgr';
import { netBattleHelper } from '../formation/netBattleHelper';
import { AppMain } from '../foundation/AppMain';
import { TooltipText } from '../foundation/dialogs/TooltipText';
import { Event } from '../foundation/EventManager';
import { AppConst } from '../foundation/settings/AppConst';
import type { BattleInfo } from '../net/protocol';
import { BATTLE_MODE, BATTLE_PROCESS, BATTLE_SCENE } from './BattleGNS';
import { BattleInfoMgr } from './BattleInfoMgr';
import { BattleMgr } from './BattleMgr';
import { BattleRecordMgr } from './BattleRecordMgr';
import { BattleSceneEndMgr } from './BattleSceneEndMgr';
import { BattleSceneMapIdMgr } from './BattleSceneMapIdMgr';
import { BattleSceneStartMgr } from './BattleSceneStartMgr';
import { type BattleEndInfo, endScreens } from './endScreens';
import { endReplay } from './hud/endOfStage';
import { BattleStorageMgr } from './running/BattleStorageMgr';
import { BattlingDataMgr } from './running/BattlingDataMgr';

/**
 * The battle that `fight` asks for: scene 1, thread 10001, id 2.
 */
const mapId = '1_10001_2_0';
let client: Awaited<ReturnType<typeof startTestClient>>;

beforeAll(async () => {
  client = await startTestClient();
  // Built after the client has started, so that it takes the head address as it stands by then.
  AppConst.BATTLE_VIDEO_URL_BASE = `${AppConst.HTTP_URL_HEAD}/battle/`;
});
afterAll(() => client.stop());
// A scene left over would make goBattle return undefined in the next test and decide which
// arriving battles go on the stage.
afterEach(() => BattleMgr.setPlayingBattleScene(null));

/** Sends the saved team into the story's first fight, and waits until it has come. */
async function fight(): Promise<BattleInfo> {
  CurEmbattleMgr.initEmbattleInfo({
    battleScene: BATTLE_SCENE.MAIN,
    battleMode: BATTLE_MODE.ATTACK,
    mainSceneParam: { threadId: 10001, id: 2 },
  });
  // goBattle sets the playing scene before it returns, which is what the second call runs into,
  // long before the server has answered.
  expect(BattleSceneStartMgr.goBattle()).toBe(true);
  // The stage is being built already; a second tap starts no second battle.
  expect(BattleSceneStartMgr.goBattle()).toBeUndefined();
  // Opening the stage sets this flag to false. It turns true after the battle was staged, so the
  // battle can be read right below.
  await client.pass(() => BattleSceneStartMgr.isNotifyBattle());
  return BattleInfoMgr.getCurPlayBattleInfo()!.getBattleInfo();
}

/**
 * Resolves to the end info, or to the server's code when it fails. The battle must still be in the
 * running list with at least one fight, as the last fight's uuid is sent.
 */
const settle = () =>
  new Promise<BattleEndInfo | number>((resolve) => {
    const { uuid } = BattlingDataMgr.getBattlingDataByMapId(mapId)!.data.at(-1)!;
    BattleSceneEndMgr.endBattle(uuid, mapId, resolve, ({ code }) => resolve(code));
  });

test('map ids tell their scene and the place in its mode', () => {
  // parseMapId works without its class since it doesn't use `this`, and it ignores the index that
  // `map` passes as well.
  const { parseMapId } = BattleSceneMapIdMgr;
  // An id may end early or hold more than its mode reads: '16_7' gives a floor without a sub type,
  // while '19' and '2_5' give no place at all.
  expect(['3', '1_10001_2_1', '1_10001_2', '14_3_21_5', '16_7', '20_8_2_3_4', '19', '2_5'].map(parseMapId)).toEqual([
    { battleScene: 3, bPVP: true, bPVE: false },
    { battleScene: 1, bPVP: false, bPVE: false, mainInfo: { threadId: 10001, id: 2, back: true } },
    { battleScene: 1, bPVP: false, bPVE: false, mainInfo: { threadId: 10001, id: 2, back: false } },
    { battleScene: 14, bPVP: false, bPVE: false, riftInfo: { id: 3, floorId: 21, index: 5 } },
    { battleScene: 16, bPVP: false, bPVE: true, pveInfo: { pveFloor: 7 } },
    { battleScene: 20, bPVP: false, bPVE: false, guildAdvInfo: { enemyId: 8, difficulty: 2, xy: [3, 4] } },
    { battleScene: 19, bPVP: false, bPVE: false },
    { battleScene: 2, bPVP: false, bPVE: false },
  ]);
});

test('a battle that was left goes on at its pace, from where the player left it', () => {
  const begin = 1_700_000_000_000;
  const time = vi.spyOn(AppMain.Invoke.userData, 'getServerTime');
  // Two fights of 10 and 6 skills, 16 in all. At 500 ms a skill the battle fills 8000 ms.
  const fights = [10, 6].map((skillCount) => ({ uuid: 'x', round: 15, skillCount, winTeamId: 1 }));
  BattlingDataMgr.setBattlingDataList([{ userId: 1, mapId: '16_7', beginTimestamp: begin, data: fights }]);
  // Moves the server's clock to `ms` after the beginning and reads the progress there.
  const after = (ms: number) => {
    time.mockReturnValue(begin + ms);
    const { battleDataIndex, battleSkillCount, bEnd } = BattlingDataMgr.calculateBattlingProgressByMapId('16_7');
    return [battleDataIndex, battleSkillCount, bEnd];
  };
  // 4900 ms are 9 whole skills, all in the first fight. 7100 ms are 14, which is 10 and then 4 of
  // the second. At 8000 ms the 16th skill is reached but the battle is not over yet; it takes a
  // 17th, at 8500 ms, to end it.
  expect([4900, 7100, 8000, 8500].map(after)).toEqual([
    [0, 9, false],
    [1, 4, false],
    [1, 6, false],
    [1, 6, true],
  ]);
  // Left at 60 s after 4 skills of the first fight. 3100 ms later 6 more have passed, so it stands
  // at 10, still in that fight. Counted from the beginning, 126 skills would have ended it long
  // ago.
  time.mockReturnValue(begin + 60_000);
  BattlingDataMgr.setBattlingPlayProgress('16_7', 0, 4);
  expect(after(63_100)).toEqual([0, 10, false]);
  BattlingDataMgr.setBattlingDataList([]);
  time.mockRestore();
});

test('a fight is saved, resumed, and settled once, though the connection ends before the answer', async () => {
  const battle = await fight();
  expect(battle).toMatchObject({ mapId, winTeamId: 1 });
  // The start doesn't wait for the saving, yet the record can be read back at once and in full.
  expect(await BattleStorageMgr.getSaveBattleInfo(mapId)).toEqual(battle);
  // The battle counts as running from its arrival, even while the player still watches it.
  expect([BattleMgr.getPlayingBattleMapId(), BattlingDataMgr.checkBackBattling(BATTLE_SCENE.MAIN)]).toEqual([
    mapId,
    true,
  ]);

  // The player leaves the stage after three skills, and comes back two skills later, though another fight was asked for.
  BattleInfoMgr.getCurPlayBattleData()!.setPlaySkillCount(3);
  // Stores the server time along with the 3 skills, so it has to come before the clock is moved.
  BattlingDataMgr.setCurPlayBattleProgress();
  BattleMgr.setPlayingBattleScene(null);
  const now = AppMain.Invoke.userData.getServerTime();
  // 1100 ms are 2 whole skills, with 400 ms to spare before a third would count.
  const time = vi.spyOn(AppMain.Invoke.userData, 'getServerTime').mockReturnValue(now + 1100);
  // Asks for id 3 while id 2 still runs in the same scene. The running battle is taken up instead.
  CurEmbattleMgr.goEmbattle({
    battleScene: BATTLE_SCENE.MAIN,
    battleMode: BATTLE_MODE.ATTACK,
    mainSceneParam: { threadId: 10001, id: 3 },
    barrier: ['4_battle7'],
  });
  await client.pass(() => BattleMgr.getBattleProcess() === BATTLE_PROCESS.backBattleing);
  // 3 skills watched and 2 passed meanwhile make 5, and no message is shown.
  expect([BattleInfoMgr.getCurPlayBattleData()!.getPlaySkillCount(), client.toast()]).toEqual([5, undefined]);
  time.mockRestore();

  // The server settles it, and its answer is lost: asked again it tells the same, and gives nothing twice.
  let end: unknown;
  // The settlement is sent while the client loses an answer; `end` is filled once a later answer
  // has come.
  await client.loseAnswer(() => {
    void settle().then((settled) => {
      end = settled;
    });
  });
  // A failure with code 0 would keep this waiting, and any other code would fail the match below.
  await client.pass(() => end);
  expect(end).toMatchObject({ bWin: true, mapId, uuid: battle.result.at(-1)!.uuid });
  expect((end as BattleEndInfo).rewards.length).toBeGreaterThan(0);
  // A settled battle is gone from the running list as well as from the storage, so it can't be
  // taken up again.
  expect(BattlingDataMgr.isBattlingByMapId(mapId)).toBe(false);
  expect(await BattleStorageMgr.getSaveBattleInfo(mapId)).toBeNull();
});

test('the replay of a battle plays on a stage of its own, and not while another battle plays', async () => {
  const { uuid } = BattleInfoMgr.getCurPlayBattleInfo()!.getBattleInfo().result.at(-1)!;
  // With a scene playing, the first request for the replay is ignored. The second comes after the
  // scene was cleared and goes through.
  BattleMgr.setPlayingBattleScene(BATTLE_SCENE.PVE_BATTLE);
  BattleRecordMgr.playBattleVideo(uuid);
  BattleMgr.setPlayingBattleScene(null);
  BattleRecordMgr.playBattleVideo(uuid);
  await client.pass(() => BattleMgr.isPlayingBattle());
  // A replay has no playing map id, so it isn't mistaken for the running battle of that map.
  expect([BattleMgr.isPlayVideo(), BattleMgr.getPlayingBattleMapId()]).toEqual([true, '']);

  // Only who has fought it hears of a victory or a defeat.
  const played = BattleInfoMgr.getCurPlayBattleInfo()!;
  // Records the screens that would open without loading them.
  const open = vi.spyOn(AppMain.Invoke.Loader, 'loadPrefab').mockImplementation(() => {});
  vi.spyOn(BattleRecordMgr, 'isShowVideoEndDlg').mockReturnValue(true);
  // Viewer 7 opens nothing and the winner opens the victory screen, so the two calls leave a
  // single path.
  for (const viewer of [7, played.getWinUserId()!]) {
    vi.spyOn(BattleRecordMgr, 'getVisualAngleUserId').mockReturnValue(viewer);
    endReplay(played);
  }
  expect(open.mock.calls.map(([path]) => path)).toEqual([endScreens.winVideo]);
  open.mockRestore();

  vi.spyOn(console, 'warn').mockImplementation(() => {});
  const toast = vi.spyOn(TooltipText, 'i18nShow');
  const missing = await new Promise((resolve) => {
    void BattleRecordMgr.getBattleRecordByUuid('nowhere', (failed, battle) => resolve([failed, battle]));
  });
  // An unknown uuid still calls back, with the failure flag set and no battle, and the player is
  // told.
  expect(missing).toEqual([true, null]);
  expect(toast).toHaveBeenCalledWith('ui_replayGone');
});

test('a running battle that the server no longer knows lets the player fight again', async () => {
  vi.spyOn(console, 'error').mockImplementation(() => {});
  const toast = vi.spyOn(TooltipText, 'i18nShow');
  const data = [{ uuid: 'gone', round: 15, skillCount: 3, winTeamId: 1 }];
  BattlingDataMgr.setBattlingDataList([{ userId: 1, mapId: '16_7', beginTimestamp: 5, data }]);
  // The first check still answers true, and sets off the question to the server whose answer
  // removes the battle.
  expect(BattlingDataMgr.checkBackBattling(BATTLE_SCENE.PVE_BATTLE)).toBe(true);
  // The battle leaves the list before the message is shown, so the list is up to date once the
  // toast has been seen.
  await client.pass(() => toast.mock.calls.some(([key]) => key === 'ui_battleGone'));
  expect(BattlingDataMgr.checkBackBattling(BATTLE_SCENE.PVE_BATTLE)).toBe(false);
});

test('a battle that is over in the background waits until somebody is here who reads nothing else', async () => {
  const timer = vi.spyOn(globalThis, 'setInterval');
  BattlingDataMgr.startBattlingInterval();
  // Takes the handler out of the timer and stops the timer itself, so that the polling happens
  // just where this test calls it.
  const [settleNext] = timer.mock.lastCall!;
  clearInterval(timer.mock.results.at(-1)!.value);
  // Settles nothing, so the battle stays in the list and each later call finds it again.
  const settle = vi.spyOn(BattleSceneEndMgr, 'endBattle').mockImplementation(() => {});
  // 3 skills from a beginning at 5 ms were over long ago, so time is no reason to wait.
  const data = [{ uuid: 'over', round: 15, skillCount: 3, winTeamId: 1 }];
  BattlingDataMgr.setBattlingDataList([{ userId: 1, mapId: '16_7', beginTimestamp: 5, data }]);
  // The screen of another result is still on its way.
  const other = client.open(endScreens.win);
  // Called before the screen has opened: one that is still loading has to hold the settlement back
  // too.
  settleNext();
  (await other).destroy();
  // An end screen and a dialog on the modal layer each hold it back while they are open.
  for (const [path, layer] of [
    [endScreens.win, 'TopFullScreen'],
    ['public/prefabs/Confirm', 'Modal'],
  ] as const) {
    const screen = await client.open(path, layer);
    settleNext();
    screen.destroy();
  }
  game.isHidden = true;
  settleNext();
  game.isHidden = false;
  // Four calls so far, each with something in the way. The fifth finds nothing and settles.
  expect(settle).not.toHaveBeenCalled();
  settleNext();
  expect(settle).toHaveBeenCalledOnce();
  BattlingDataMgr.setBattlingDataList([]);
  settle.mockRestore();
  timer.mockRestore();
});

test('a battle that nobody has to settle doesn’t keep the others from it', () => {
  BattlingDataMgr.setBattlingDataList([{ userId: 1, mapId: '18', beginTimestamp: 5, data: [] }]);
  // Nothing is awaited here: without a `settle` the method drops the battle before its first
  // await, so the list is already empty on the next line.
  void BattleSceneEndMgr.sendEndBattle('', '18', null, vi.fn(), vi.fn());
  expect(BattlingDataMgr.getBattlingDataList()).toEqual([]);
});

test('a battle that was begun anew on another device is not taken for the one kept here', async () => {
  const kept = BattleInfoMgr.getCurPlayBattleInfo()!.getBattleInfo();
  // Stored under a map id that isn't on the stage, so the stage can't supply the record.
  await BattleStorageMgr.saveBattleInfo({ ...kept, mapId: '16_8' });
  const { beginTimestamp } = kept;
  // The server knows the same map with a battle begun at 7, unlike the stored one.
  const ask = vi
    .spyOn(netBattleHelper, 'getBattlingDetailed')
    .mockImplementation((_, ok) => ok({ code: 200, result: { ...kept, mapId: '16_8', beginTimestamp: 7 } }));
  const found = async (begun: number) => {
    BattlingDataMgr.setBattlingDataList([{ userId: 1, mapId: '16_8', beginTimestamp: begun, data: [] }]);
    return (await BattlingDataMgr.recordOf('16_8'))?.beginTimestamp;
  };
  // When the running battle began at the stored time, the stored record is used. When it began at
  // 7 the stored one doesn't match, and the server's is taken.
  expect([await found(beginTimestamp), await found(7)]).toEqual([beginTimestamp, 7]);
  BattlingDataMgr.setBattlingDataList([]);
  ask.mockRestore();
});

test('a battle of another scene than the playing one only joins the running ones', () => {
  const started = vi.fn();
  Event.on('battleStartScene', started);
  const staged = BattleInfoMgr.getCurPlayBattleInfo();
  BattleMgr.setPlayingBattleScene(BATTLE_SCENE.PVE_FORT);
  BattleMgr.setBattleProcess(BATTLE_PROCESS.embattle_battle);
  BattleSceneStartMgr.notifyBattle({ ...staged!.getBattleInfo(), mapId: '16_7' });
  // The start is announced once, with scene 16, but the stage keeps its battle because another
  // scene is playing.
  expect([started.mock.calls, BattleInfoMgr.getCurPlayBattleInfo()]).toEqual([[[16]], staged]);
  expect(BattlingDataMgr.getBattlingMapIdByScene(BATTLE_SCENE.PVE_BATTLE)).toBe('16_7');
});

test('a battle that comes once more while it is settled leaves its stage alone', () => {
  const staged = BattleInfoMgr.getCurPlayBattleInfo()!;
  const scene = BattleInfoMgr.getSceneByMapId(staged.getMapId())!;
  BattleMgr.setPlayingBattleScene(scene);
  BattleSceneStartMgr.setNotifyBattleByScene(scene, true);
  // While a battle is being settled it is not in the running list. What is left to recognise it by
  // is the stage, with the same map id and beginning.
  BattlingDataMgr.setBattlingDataList([]);
  BattleSceneStartMgr.notifyBattle({ ...staged.getBattleInfo() });
  // The same object, not an equal one: staging the battle again would have wrapped it anew and
  // lost how far it was played.
  expect(BattleInfoMgr.getCurPlayBattleInfo()).toBe(staged);
});

test('whoever has come back to a fortress assault has still come back when its next wave begins', () => {
  const staged = BattleInfoMgr.getCurPlayBattleInfo()!;
  BattleMgr.setPlayingBattleScene(BATTLE_SCENE.PVE_FORT);
  BattleMgr.setBattleProcess(BATTLE_PROCESS.backBattleing);
  BattleSceneStartMgr.notifyBattle({ ...staged.getBattleInfo(), mapId: '10_1_1002' });
  // The new wave sets the process back to that of a fresh battle, so the coming back has to be
  // remembered apart from it. Clearing the playing scene ends it.
  expect([BattleMgr.getBattleProcess(), BattleMgr.hasComeBack()]).toEqual([BATTLE_PROCESS.embattle_battle, true]);
  BattleMgr.setPlayingBattleScene(null);
  expect(BattleMgr.hasComeBack()).toBe(false);
});
