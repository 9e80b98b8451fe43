import { device } from '../engine/device';
import { AppMain } from '../foundation/AppMain';
import { BATTLE_PROCESS, BATTLE_SCENE } from './BattleGNS';
import { BattleInfoMgr } from './BattleInfoMgr';
import { isAreaBuff } from './buffs';
import { activateRaceConditions, getHaloByRaceArr, type HaloConditions } from './halo';

const pvpScenes: number[] = [BATTLE_SCENE.PVP_ING, BATTLE_SCENE.PVP_ELITE, BATTLE_SCENE.PVP_QUALIFYING];

/** What the stage is playing, and how. */
export class BattleMgr {
  private static battleProcess: BATTLE_PROCESS | null = null;
  private static playingBattleScene: number | null = null;
  private static bShowEndInterface = false;
  private static isBack = false;

  static setBattleProcess(process: BATTLE_PROCESS): void {
    BattleMgr.battleProcess = process;
    if (process === BATTLE_PROCESS.backBattleing) BattleMgr.isBack = true;
  }

  /** Whether the player had left this stage, and what lies beneath it isn't the battle's mode. */
  static hasComeBack(): boolean {
    return BattleMgr.isBack;
  }

  static getBattleProcess(): BATTLE_PROCESS | null {
    return BattleMgr.battleProcess;
  }

  static isPlayVideo(): boolean {
    return BattleMgr.battleProcess === BATTLE_PROCESS.battleVideo;
  }

  /** Set from the start of a battle until its stage closes. Whoever watches it doesn't touch the display. */
  static setPlayingBattleScene(scene: number | null): void {
    BattleMgr.playingBattleScene = scene;
    device.stayAwake(scene !== null);
    if (scene === null) BattleMgr.isBack = false;
  }

  static getPlayingBattleScene(): number | null {
    return BattleMgr.playingBattleScene;
  }

  static isPlayingBattle(): boolean {
    return BattleMgr.playingBattleScene !== null;
  }

  static isPlayingBattleScene(scene: number): boolean {
    return BattleMgr.isPlayingBattle() && BattleInfoMgr.getCurBattleScene() === scene;
  }

  /** Empty without a battle of the player's own on the stage. */
  static getPlayingBattleMapId(): string {
    if (!BattleMgr.isPlayingBattle() || BattleMgr.isPlayVideo()) return '';
    return BattleInfoMgr.getCurBattleSceneMapId() ?? '';
  }

  static isMainLineBattle(mapId: string): boolean {
    return BattleInfoMgr.getSceneByMapId(mapId) === BATTLE_SCENE.MAIN;
  }

  static isPvpByScene(scene: number | null): boolean {
    return scene !== null && pvpScenes.includes(scene);
  }

  /** A victory or defeat screen is open. */
  static setShowEndInterface(shows: boolean): void {
    BattleMgr.bShowEndInterface = shows;
  }

  static isShowEndInterface(): boolean {
    return BattleMgr.bShowEndInterface;
  }

  /** The player watches a battle, or reads how it ended: what would cover that waits. */
  static isWatched(): boolean {
    return BattleMgr.isPlayingBattle() || BattleMgr.isShowEndInterface();
  }

  static isAreaBuffByBuffId(buffId: number): boolean {
    return isAreaBuff(buffId);
  }

  /** The lineup's halo; 0 for none. */
  static getHaloByRaceArr(races: number[]): number {
    return getHaloByRaceArr(AppMain.Invoke.Config, races);
  }

  static activateRaceConditions(races: number[]): HaloConditions {
    return activateRaceConditions(races);
  }
}
