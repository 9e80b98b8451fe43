import { mainLineHelper } from '../campaign/state/mainLineHelper';
import type { EmbattleParam } from '../formation/EmbattleParam';
import { EmbattleSession } from '../formation/EmbattleSession';
import { netBattleHelper } from '../formation/netBattleHelper';
import { AppMain } from '../foundation/AppMain';
import { TooltipText } from '../foundation/dialogs/TooltipText';
import { EventKeyEnum } from '../foundation/EventKeyEnum';
import { Event } from '../foundation/EventManager';
import { logger } from '../foundation/tools/logger';
import type { BattleInfo, NetReply } from '../net/protocol';
import { BATTLE_PROCESS, BATTLE_SCENE } from './BattleGNS';
import { BattleInfoMgr } from './BattleInfoMgr';
import { BattleMgr } from './BattleMgr';
import { mapIdsOf, sceneOf } from './BattleSceneMapIdMgr';
import { modeOf, nextAfter } from './modes';
import { PlayBattleInfo } from './record/PlayBattleInfo';
import { BattleStorageMgr } from './running/BattleStorageMgr';
import { RunningBattles } from './running/RunningBattles';

/** The server has a battle for the player, or has failed after it made one, or its answer was lost. */
const mayHaveBattle = [200, 500, 0];

/**
 * Asks the server for a battle and takes in what it sends. The stage is being built meanwhile; it waits until the battle
 * is there. Nothing of the outcome is decided here.
 */
export class BattleSceneStartMgr {
  private static bNotifyBattle = false;
  private static bNextBattle = false;
  /** Scenes whose battle has come since they were last joined. */
  private static readonly notified = new Set<number>();

  // --- what the stage waits for

  /** `nextBattle`: the battle goes on the stage that is open already. */
  static setNotifyBattle(received: boolean, nextBattle = false): void {
    BattleSceneStartMgr.bNotifyBattle = received;
    BattleSceneStartMgr.bNextBattle = nextBattle;
  }

  static isNotifyBattle(): boolean {
    return BattleSceneStartMgr.bNotifyBattle;
  }

  static isNextBattle(): boolean {
    return BattleSceneStartMgr.bNextBattle;
  }

  static setNotifyBattleByScene(scene: number, received: boolean): void {
    if (received) BattleSceneStartMgr.notified.add(scene);
    else BattleSceneStartMgr.notified.delete(scene);
  }

  static isNotifyBattleByScene(scene: number): boolean {
    return scene !== BATTLE_SCENE.TEST && BattleSceneStartMgr.notified.has(scene);
  }

  // --- the start

  /** Sends the formation's units into their battle. False when they may not go, undefined while another battle plays. */
  static goBattle(): boolean | undefined {
    const param = EmbattleSession.getCurEmbattleParam();
    if (!param) return false;
    if (EmbattleSession.isEmbattleLimitByAllQueue()) {
      TooltipText.i18nShow('3_embattle8');
      return false;
    }
    if (BattleMgr.isPlayingBattle()) return undefined;
    BattleSceneStartMgr.openStage(param.battleScene);
    BattleSceneStartMgr.saveAndJoin(param);
    return true;
  }

  private static openStage(scene: number): void {
    BattleSceneStartMgr.setNotifyBattle(false);
    BattleMgr.setPlayingBattleScene(scene);
    Event.emit(EventKeyEnum.switch_main, 'load_battle3d');
  }

  /** The answer may take long: by then another formation may have begun. */
  private static saveAndJoin(param: EmbattleParam): void {
    const { battleScene: scene, battleMode: mode, battleData: list = [] } = param;
    const { lendsUnits, keepLineup } = modeOf(scene) ?? {};
    const join = () => void BattleSceneStartMgr.join(param);
    if (lendsUnits) return join();
    keepLineup?.(param);
    netBattleHelper.setBattleData({ mode, scene, list }, join, () => BattleSceneStartMgr.callOff(scene));
  }

  private static async join(param: EmbattleParam): Promise<void> {
    const { battleScene: scene } = param;
    BattleSceneStartMgr.setNotifyBattleByScene(scene, false);
    const join = modeOf(scene)?.join;
    if (!join || !param[join.block]) {
      logger.error(`_goBattleByScene err. ${join?.block} is null.`);
      return BattleSceneStartMgr.callOff(scene);
    }
    const { code, preview } = await join.send(param, mapIdsOf(scene));
    if (preview) {
      BattleSceneStartMgr.putOnStage(preview);
      BattleSceneStartMgr.setNotifyBattle(true);
    } else if (mayHaveBattle.includes(code)) BattleSceneStartMgr.askAgain(scene);
    else BattleSceneStartMgr.callOff(scene);
  }

  /** A battle that the server made and that didn't come is asked for once more. */
  static askAgain(scene: number): void {
    if (BattleSceneStartMgr.isNotifyBattleByScene(scene)) return;
    logger.warn(`no "on_battle" of scene ${scene} yet`);
    AppMain.Invoke.Net.getOnBattle(scene, ({ code }) => {
      if (!mayHaveBattle.includes(code)) BattleSceneStartMgr.callOff(scene);
    });
  }

  /** No battle comes, and the player has been told why: the mode shows again, and looks up what has changed. */
  private static callOff(scene: number): void {
    if (BattleMgr.getPlayingBattleScene() !== scene || BattleSceneStartMgr.isNotifyBattle()) return;
    BattleMgr.setPlayingBattleScene(null);
    Event.emit(EventKeyEnum.battleMain_destroy);
    Event.emit(EventKeyEnum.endBattle_callback, scene);
    mainLineHelper.leaveEvent();
  }

  // --- the battle arrives

  static notifyBattle(battle: BattleInfo): void {
    const scene = BattleInfoMgr.getSceneByMapId(battle.mapId);
    // It comes once more when its join was asked again, and would begin anew with the units as they stand.
    const isKnown = RunningBattles.isRunning(battle) || isOnStage(battle);
    if (BattleSceneStartMgr.isNotifyBattleByScene(scene) && isKnown) return;
    if (scene === BATTLE_SCENE.TEST) BattleSceneStartMgr.openStage(scene);
    if (scene) BattleSceneStartMgr.setNotifyBattleByScene(scene, true);
    RunningBattles.addBattlingDataByBattleInfo(battle);
    void BattleStorageMgr.saveBattleInfo(battle);
    Event.emit(EventKeyEnum.battleStartScene, scene);

    // A battle whose player has left its stage runs on in the background.
    if (BattleMgr.getPlayingBattleScene() !== scene) return;
    BattleSceneStartMgr.putOnStage(battle);
    if (modeOf(scene)?.comesInWaves) Event.emit(EventKeyEnum.fortChallenge);
    else if (BattleSceneStartMgr.bNextBattle) Event.emit(EventKeyEnum.virNextBattle);
    else BattleSceneStartMgr.setNotifyBattle(true);
  }

  private static putOnStage(battle: BattleInfo): void {
    BattleInfoMgr.setCurPlayBattleInfo(new PlayBattleInfo(battle));
    BattleMgr.setBattleProcess(BATTLE_PROCESS.embattle_battle);
  }

  /** Asks for the battle that follows the one of `mapId` on the same stage. False when there is none. */
  static goNextBattle(mapId: string, callback?: (reply: NetReply) => void): boolean {
    const next = nextAfter(mapId);
    if (!next) return false;
    const scene = sceneOf(mapId);
    BattleSceneStartMgr.setNotifyBattleByScene(scene, false);
    void next().then((reply) => {
      if (reply.code !== 200) return BattleSceneStartMgr.callOff(scene);
      BattleSceneStartMgr.askAgain(scene);
      callback?.(reply);
    });
    return true;
  }
}

/** A battle that is being settled runs no more, but its stage waits for the answer. */
function isOnStage({ mapId, beginTimestamp }: BattleInfo): boolean {
  const staged = BattleInfoMgr.getCurPlayBattleInfo()?.getBattleInfo();
  return staged?.mapId === mapId && staged.beginTimestamp === beginTimestamp;
}
