import { AppMain } from '../../foundation/AppMain';
import { GuideManager } from '../../foundation/guide/GuideManager';
import { logger } from '../../foundation/tools/logger';
import type { BattlingData } from '../../net/protocol';
import { pveFortHelper } from '../../pve/fortressAssault/pveFortHelper';
import { BATTLE_PROCESS, BATTLE_SCENE } from '../BattleGNS';
import { BattleInfoMgr } from '../BattleInfoMgr';
import { BattleMgr } from '../BattleMgr';
import { BattleSceneEndMgr } from '../BattleSceneEndMgr';
import { BattleSceneMapIdMgr } from '../BattleSceneMapIdMgr';
import { BattleSceneStartMgr } from '../BattleSceneStartMgr';
import { showBattleEnd } from '../endScreens';
import { playOnNewStage } from '../playOnNewStage';
import { RunningBattles } from './RunningBattles';

const pollInterval = 6000;
const noSupply = -1;

/** Brings running battles back to the stage, and settles those that have ended without it. */
export class BattlingDataMgr extends RunningBattles {
  private static poll: ReturnType<typeof setInterval> | undefined;

  /** Asked before a mode opens: true stops it, because its battle is still running and comes to the stage. */
  static checkBackBattling(scene: number): boolean {
    const mapId = RunningBattles.getBattlingMapIdByScene(scene);
    if (!mapId) return false;
    if (BattleMgr.getPlayingBattleScene() !== scene) void resume(mapId);
    return true;
  }

  static startBattlingInterval(): void {
    BattlingDataMgr.poll ??= setInterval(settleNext, pollInterval);
  }
}

async function resume(mapId: string): Promise<void> {
  const battle = await RunningBattles.recordOf(mapId);
  if (!battle || BattleMgr.isPlayingBattle()) return;
  playOnNewStage(battle, BATTLE_PROCESS.backBattleing, RunningBattles.calculateBattlingProgressByMapId(mapId));
}

/** One battle at a time: its result shows on a screen of its own. */
function settleNext(): void {
  if (!AppMain.Invoke.Net.isLogin() || GuideManager.getCurGuide()?.isEventGuide()) return;
  const next = RunningBattles.getBattlingDataList().find((battle) => isOver(battle) && !continuesFortress(battle));
  if (!next) return;
  BattleSceneEndMgr.endBattle(next.data.at(-1)?.uuid ?? '', next.mapId, (end, settlement) => {
    if (!BattleMgr.isPlayingBattle()) showBattleEnd(end, settlement, { isGameHideEnd: true });
  });
}

/** The battle on the stage ends there. */
function isOver({ mapId }: BattlingData): boolean {
  const { battleScene } = BattleSceneMapIdMgr.parseMapId(mapId);
  const isWatched = mapId === BattleMgr.getPlayingBattleMapId() || battleScene === BattleMgr.getPlayingBattleScene();
  return !isWatched && RunningBattles.calculateBattlingProgressByMapId(mapId).bEnd;
}

// --- a fortress whose wave was won sends the next one, also while the player is away

function continuesFortress({ mapId, data }: BattlingData): boolean {
  const { fortInfo } = BattleSceneMapIdMgr.parseMapId(mapId);
  if (!fortInfo || data.at(-1)?.winTeamId !== 1 || !BattleInfoMgr.hasWaveAfter(mapId)) return false;
  const { pveSubType } = fortInfo;
  if (BattleSceneStartMgr.offersSupplies(pveFortHelper.getNextFbId(pveSubType))) waitForSupply(pveSubType, mapId);
  else {
    logger.log('堡垒突击后台，挑战');
    void challenge(pveSubType, mapId);
  }
  return true;
}

async function challenge(pveType: number, mapId: string): Promise<void> {
  if (!(await BattleSceneStartMgr.challengeFort(pveType))) BattleSceneEndMgr.backQuitBattle(mapId);
}

/** The choice of a supply waits for the player only so long; then the next wave comes with whatever there is. */
function waitForSupply(pveType: number, mapId: string): void {
  const { battleDataIndex, battleSkillCount } = RunningBattles.calculateBattlingProgressByMapId(mapId);
  RunningBattles.setBattlingPlayProgress(mapId, battleDataIndex, battleSkillCount);
  pveFortHelper.addBackSelectSkillTag(() => {
    if (BattleMgr.getPlayingBattleScene() === BATTLE_SCENE.PVE_FORT) return;
    pveFortHelper.selectSkill({ pveType, skillId: noSupply }, () => {
      logger.log('堡垒突击后台选择技能超时后，挑战');
      void challenge(pveType, mapId);
    });
  });
}
