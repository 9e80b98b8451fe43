import { mainLineHelper } from '../campaign/state/mainLineHelper';
import { CurEmbattleMgr } from '../formation/CurEmbattleMgr';
import { netBattleHelper } from '../formation/netBattleHelper';
import { AppMain } from '../foundation/AppMain';
import { TooltipText } from '../foundation/dialogs/TooltipText';
import { EventKeyEnum } from '../foundation/EventKeyEnum';
import { Event } from '../foundation/EventManager';
import { logger } from '../foundation/tools/logger';
import { ask } from '../net/ask';
import { answerOf } from '../net/askServer';
import type { BattleInfo, NetReply } from '../net/protocol';
import { pveFortHelper } from '../pve/fortressAssault/pveFortHelper';
import { BATTLE_PROCESS, BATTLE_SCENE } from './BattleGNS';
import { BattleInfoMgr } from './BattleInfoMgr';
import { BattleMgr } from './BattleMgr';
import { BattleSceneEndMgr } from './BattleSceneEndMgr';
import { BattleSceneMapIdMgr } from './BattleSceneMapIdMgr';
import { modeOf } from './modes';
import { joinDrill } from './modes/pve';
import { PlayBattleInfo } from './record/PlayBattleInfo';
import { BattleStorageMgr } from './running/BattleStorageMgr';
import { RunningBattles } from './running/RunningBattles';

const supplyChoice = 'mainScene/prefabs/pveFortressAssault/pveFASelectSkill';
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
    const scene = CurEmbattleMgr.getServerBattleSceneId();
    if (scene === undefined) return false;
    if (CurEmbattleMgr.isEmbattleLimitByAllQueue()) {
      TooltipText.i18nShow('3_embattle8');
      return false;
    }
    if (BattleMgr.isPlayingBattle()) return undefined;
    BattleSceneStartMgr.openStage(scene);
    BattleSceneStartMgr.saveAndJoin(scene);
    return true;
  }

  private static openStage(scene: number): void {
    BattleSceneStartMgr.setNotifyBattle(false);
    BattleMgr.setPlayingBattleScene(scene);
    Event.emit(EventKeyEnum.switch_main, 'load_battle3d');
  }

  /** A story lends some of the units: there is no lineup to keep. */
  private static saveAndJoin(scene: BATTLE_SCENE): void {
    const go = () => {
      if (scene === BATTLE_SCENE.PVE_FORT) void BattleSceneStartMgr.fortBeforeChallenge();
      else void BattleSceneStartMgr.join(scene);
    };
    if (scene === BATTLE_SCENE.STORY) return go();
    const list = CurEmbattleMgr.getCurBattleData();
    const drill = CurEmbattleMgr.getCurEmbattleParam()?.pveSceneParam?.pveSubType;
    if (scene === BATTLE_SCENE.PVE_VIR && drill) CurEmbattleMgr.setStoragePveVirEmbattle(drill, list);
    const callOff = () => BattleSceneStartMgr.callOff(scene);
    netBattleHelper.setBattleData({ mode: CurEmbattleMgr.getCurBattleMode(), scene, list }, go, callOff);
  }

  private static async join(scene: BATTLE_SCENE): Promise<void> {
    BattleSceneStartMgr.setNotifyBattleByScene(scene, false);
    const param = CurEmbattleMgr.getCurEmbattleParam();
    const join = modeOf(scene)?.join;
    if (!join || !param?.[join.block]) {
      logger.error(`_goBattleByScene err. ${join?.block} is null.`);
      return BattleSceneStartMgr.callOff(scene);
    }
    const { code } = await join.send(param);
    if (mayHaveBattle.includes(code)) BattleSceneStartMgr.askAgain(scene);
    else BattleSceneStartMgr.callOff(scene);
  }

  /** A battle that the server made and that didn't come is asked for once more. */
  private static askAgain(scene: number): void {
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
    if (scene === BATTLE_SCENE.TEST) BattleSceneStartMgr.openStage(scene);
    if (scene) BattleSceneStartMgr.setNotifyBattleByScene(scene, true);
    RunningBattles.addBattlingDataByBattleInfo(battle);
    void BattleStorageMgr.saveBattleInfo(battle);
    Event.emit(EventKeyEnum.battleStartScene, scene);

    // A battle whose player has left its stage runs on in the background.
    if (BattleMgr.getPlayingBattleScene() !== scene) return;
    BattleSceneStartMgr.putOnStage(battle);
    if (scene === BATTLE_SCENE.PVE_FORT) Event.emit(EventKeyEnum.fortChallenge);
    else if (scene === BATTLE_SCENE.PVE_VIR && BattleSceneStartMgr.bNextBattle) Event.emit(EventKeyEnum.virNextBattle);
    else BattleSceneStartMgr.setNotifyBattle(true);
  }

  private static putOnStage(battle: BattleInfo): void {
    BattleInfoMgr.setCurPlayBattleInfo(new PlayBattleInfo(battle));
    BattleMgr.setBattleProcess(BATTLE_PROCESS.embattle_battle);
  }

  // --- the fortress assault: a look at both sides first, then wave after wave

  static async fortBeforeChallenge(): Promise<void> {
    const { fortInfo } = CurEmbattleMgr.getCurEmbattleParam() ?? {};
    if (!fortInfo) logger.error('_goBattleByScene err. fortInfo is null.');
    const reply = fortInfo && (await answerOf(pveFortHelper.beforeChallenge, { pveType: fortInfo.pveSubType }));
    if (reply?.code !== 200) return BattleSceneStartMgr.callOff(BATTLE_SCENE.PVE_FORT);
    const { battleData } = reply.result!;
    const [first, ...others] = battleData.result;
    const result = first ? [{ ...first, recordArr: [{ round: 1 }] }, ...others] : [];
    BattleSceneStartMgr.putOnStage({ ...battleData, result, c_fortBeforeBattle: true } as BattleInfo);
    BattleSceneStartMgr.setNotifyBattle(true);
  }

  /** The next wave of the fortress on the stage. */
  static async fortChallenge(): Promise<void> {
    const { fortInfo } = BattleSceneMapIdMgr.parseMapId(BattleInfoMgr.getCurBattleSceneMapId() ?? '');
    if (!fortInfo) return;
    const type = fortInfo.pveSubType;
    if (BattleSceneStartMgr.offersSupplies(pveFortHelper.getNextFbId(type))) {
      AppMain.Invoke.Loader.loadPrefab(supplyChoice, 'Canvas');
      return;
    }
    logger.log('堡垒突击到下一波，挑战');
    if (!(await BattleSceneStartMgr.challengeFort(type))) BattleSceneEndMgr.quitCurPlayBattle();
  }

  /** Before some waves the player chooses a supply, once; the choice sends the challenge itself. */
  static offersSupplies(fbId = 0): boolean {
    if (pveFortHelper.getPveFortData().skillMap?.[fbId]?.skillId) return false;
    return AppMain.Invoke.Config.getRowAttr('fb_fort_floor', 'fb_id', fbId, 'show_skill', true) === 1;
  }

  static async challengeFort(pveType: number): Promise<boolean> {
    BattleSceneStartMgr.setNotifyBattleByScene(BATTLE_SCENE.PVE_FORT, false);
    const { code } = await ask('game.pveFortHandler.challenge', { pveType });
    if (code === 200) BattleSceneStartMgr.askAgain(BATTLE_SCENE.PVE_FORT);
    return code === 200;
  }

  // --- the virtual drill: floor after floor

  /** Asks for the floor after the one of `mapId`. False when there is none. */
  static goNextBattle(mapId: string, callback?: (reply: NetReply) => void): boolean | undefined {
    if (!mapId) return false;
    const { battleScene, pveInfo } = BattleSceneMapIdMgr.parseMapId(mapId);
    BattleSceneStartMgr.setNotifyBattleByScene(battleScene, false);
    if (battleScene !== BATTLE_SCENE.PVE_VIR) return undefined;
    const { pveSubType: type = 0, pveFloor } = pveInfo!;
    const floor = (pveFloor || 0) + 1;
    const { Config } = AppMain.Invoke;
    if (!Config.getRowAttrByKey2('Virtual_drill_floor', 'type', type, 'floor', floor, 'fb_id', true)) return false;
    void joinDrill(type, floor).then((reply) => {
      if (reply.code !== 200) return BattleSceneStartMgr.callOff(battleScene);
      BattleSceneStartMgr.askAgain(battleScene);
      callback?.(reply);
    });
    return true;
  }
}
