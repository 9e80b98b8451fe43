/*
 * Brings a battle to its end with the server and hands the outcome on. Settling and giving up both
 * pass through `end`, which sends the request inside RunningBattles.whileEnding. After a
 * settlement or a quit, callbackEndBattle clears the progress and the saved record and tells the
 * mode, before the result is handed on or shown; giveUpBattle by itself leaves that to its caller.
 * A refusal clears nothing and takes the failure path. The other methods pass settlements to
 * wayBack, preload screens and hold one return that waits for the main scene.
 */
import { assets } from '../engine/assets/assets';
import { netBattleHelper } from '../formation/netBattleHelper';
import { AppMain } from '../foundation/AppMain';
import { EventKeyEnum } from '../foundation/EventKeyEnum';
import { Event } from '../foundation/EventManager';
import { answerOf } from '../net/askServer';
import type { BattleInfo, ItemEntry, NetReply } from '../net/protocol';
import { pveFortHelper } from '../pve/fortressAssault/pveFortHelper';
import { BattleData } from './BattleData';
import { BattleInfoMgr, isFortPreview } from './BattleInfoMgr';
import { BattleMgr } from './BattleMgr';
import { BattleSceneMapIdMgr, sceneOf } from './BattleSceneMapIdMgr';
import { type BattleEndInfo, endScreens, showBattleEnd } from './endScreens';
import { modeOf } from './modes';
import type { SettlementInfo } from './modes/BattleMode';
import { BattleStorageMgr } from './running/BattleStorageMgr';
import { RunningBattles } from './running/RunningBattles';
import { afterBattle, playAfterTalk, screensAfter } from './wayBack';

type OnEnd = (end: BattleEndInfo, settlement: SettlementInfo) => void;
type OnFail = (reply: NetReply) => void;

/** Where an end screen outside of the main scene wants to go back to. */
interface WaitingReturn {
  mapId: string;
  settlementInfo: SettlementInfo;
}

/** Ends battles with the server: settled or given up, each once. And leads back to the mode that they came from. */
export class BattleSceneEndMgr {
  private static waitMainSceneBackInfo: WaitingReturn | null = null;

  // --- settling

  static endBattle(uuid: string, mapId: string, onDone: OnEnd, onFail: OnFail = () => {}): void {
    // Both the settlement and the mode's report need the battle's record. Without one, `onFail`
    // gets code 0 and no request to settle is sent.
    void RunningBattles.recordOf(mapId).then((battle) => {
      if (!battle) return onFail({ code: 0 });
      const done: OnEnd = (end, settlement) => {
        const place = BattleSceneMapIdMgr.parseMapId(mapId);
        // Runs before `onDone`, and after a successful settlement alone, so a refused one is not
        // reported. Modes without `report` are passed over.
        modeOf(place.battleScene)?.report?.({ place, bWin: end.bWin, battle });
        onDone(end, settlement);
      };
      void BattleSceneEndMgr.sendEndBattle(uuid, mapId, battle, done, onFail);
    });
  }

  /** The battle leaves the running ones at once, so that nobody settles it twice. If this fails, it runs on. */
  static async sendEndBattle(
    uuid: string,
    mapId: string,
    battleInfo: BattleInfo | null,
    onDone: OnEnd,
    onFail: OnFail,
  ): Promise<void> {
    const scene = sceneOf(mapId);
    const settle = modeOf(scene)?.settle;
    // A mode without `settle` has nothing to ask for: its scene's running battles are dropped, and
    // neither `onDone` nor `onFail` is called.
    if (!settle) return RunningBattles.delBattlingDataByScene(scene);
    // Read before the request, so that the end info holds the level and experience from before the
    // settlement.
    const before = levelNow();
    const reply = await end(mapId, () => settle(mapId, battleInfo));
    if (reply.code !== 200) return onFail(reply);
    BattleSceneEndMgr.callbackEndBattle(mapId, scene);
    // `settlementInfo` goes to the callback by itself, the other fields join the end info.
    // `before` is spread after them, so its two fields win over any of the same name.
    const { settlementInfo, ...settled } = reply.result!;
    onDone({ uuid, mapId, ...settled, ...before, battleInfo }, settlementInfo);
  }

  /** The battle is over and forgotten; its mode's screens hear of it. */
  static callbackEndBattle(mapId: string, scene: number): void {
    // Progress is kept by map id, the saved record by scene, hence both arguments.
    RunningBattles.clearBattlingPlayProgress(mapId);
    BattleStorageMgr.delSaveBattleInfoByScene(scene);
    Event.emit(EventKeyEnum.endBattle_callback, scene);
  }

  // --- giving up

  static async giveUpBattle(
    mapId: string,
    onDone: (rewards: ItemEntry[]) => void,
    onFail: OnFail = () => {},
  ): Promise<void> {
    const { battleScene: scene, fortInfo } = BattleSceneMapIdMgr.parseMapId(mapId);
    const staged = BattleInfoMgr.getCurPlayBattleInfo();
    const isOnlyLookedAt = staged?.getMapId() === mapId && isFortPreview(staged.getBattleInfo());
    // A fortress battle that is staged as a mere preview, with its challenge marked as ended, has
    // nothing left to give up: it succeeds without a request and without rewards.
    if (fortInfo && isOnlyLookedAt && pveFortHelper.getPveFortData().isEndBattle) return onDone([]);
    // Names the battle by its scene, whereas a fortress challenge is ended by its `pveSubType`.
    const giveUp = () => answerOf(netBattleHelper.giveUpBattle, scene);
    const reply: NetReply<{ rewards?: ItemEntry[] }> = await end(mapId, () =>
      fortInfo ? answerOf(pveFortHelper.endChallenge, { pveType: fortInfo.pveSubType, giveUp: true }) : giveUp(),
    );
    if (reply.code === 200) onDone(reply.result?.rewards ?? []);
    else onFail(reply);
  }

  /** The battle on the stage. If the server refuses, it goes on. */
  static quitCurPlayBattle(): void {
    const battle = BattleInfoMgr.getCurPlayBattleInfo();
    // Once `closeStage` has marked the battle as settled, a further call stops here.
    if (!battle || battle.isSettlementSucc()) return;
    // Handed on as the end screen's `onOpen`, so a refusal leaves the stage standing and the
    // battle unsettled.
    const closeStage = () => {
      battle.setSettlementSucc();
      Event.emit(EventKeyEnum.battleMain_destroy);
    };
    BattleSceneEndMgr.quit(battle.getMapId(), battle.getLastUuid(), battle.getBattleInfo(), closeStage);
  }

  /** Wherever the battle runs. */
  static backQuitBattle(mapId: string): void {
    const scene = sceneOf(mapId);
    if (BattleMgr.isPlayingBattleScene(scene)) return BattleSceneEndMgr.quitCurPlayBattle();
    // The uuid is that of the last fight, or '' without a record or fights. A null record doesn't
    // stop the giving up.
    void RunningBattles.recordOf(mapId).then((battle) =>
      BattleSceneEndMgr.quit(mapId, battle?.result.at(-1)?.uuid ?? '', battle),
    );
  }

  private static quit(mapId: string, uuid: string, battleInfo: BattleInfo | null, onOpen?: () => void): void {
    const before = levelNow();
    const onGivenUp = (rewards: ItemEntry[]) => {
      BattleSceneEndMgr.callbackEndBattle(mapId, sceneOf(mapId));
      // Giving up counts as a defeat even when the server sends rewards.
      showBattleEnd({ uuid, mapId, bWin: false, rewards, ...before, battleInfo, bGiveUp: true }, {}, { onOpen });
    };
    void BattleSceneEndMgr.giveUpBattle(mapId, onGivenUp, () => BattleData.resume());
  }

  // --- the way back

  static battleEndBackGameType(mapId: string, settlement: SettlementInfo, onDone: () => void = () => {}): void {
    void afterBattle(mapId, settlement, onDone);
  }

  /**
   * There is one slot: a later return replaces an earlier one, and null empties it. Reading
   * doesn't.
   */
  static setWaitMainSceneBackGameType(waiting: WaitingReturn | null): void {
    BattleSceneEndMgr.waitMainSceneBackInfo = waiting;
  }

  static getWaitMainSceneBackGameType(): WaitingReturn | null {
    return BattleSceneEndMgr.waitMainSceneBackInfo;
  }

  static closeEndWinToPrincipalLine(settlement: SettlementInfo, onDone: () => void): void {
    void playAfterTalk(settlement, onDone);
  }

  /** The screens after the battle come while the stage is being built. */
  static preloadEnd(mapId: string | null): void {
    const { Loader } = AppMain.Invoke;
    for (const path of [endScreens.win, endScreens.lose, ...screensAfter(mapId ?? '')]) {
      if (assets.hasPrefab(path)) Loader.loadPrefab(path);
    }
  }
}

/**
 * Fields that the user info lacks read as level 1 and 0 experience.
 */
function levelNow() {
  const { level = 1, levelExp = 0 } = AppMain.Invoke.userData.getUserInfo();
  return { beforeEndLevel: level, beforeEndExp: levelExp };
}

/** While the server is asked the battle is no running one; after a refusal the server tells what still runs. */
async function end<Result>(mapId: string, send: () => Promise<NetReply<Result>>): Promise<NetReply<Result>> {
  const reply = await RunningBattles.whileEnding(mapId, send);
  // Every code but 200 leads here, also the 0 of a lost answer.
  if (reply.code !== 200) netBattleHelper.getBattlingDataList();
  return reply;
}
