import { AppMain } from '../../foundation/AppMain';
import { logger } from '../../foundation/tools/logger';
import { ask } from '../../net/ask';
import type { BattlingData } from '../../net/protocol';
import { pveFortHelper } from '../../pve/fortressAssault/pveFortHelper';
import { BATTLE_SCENE } from '../BattleGNS';
import { BattleInfoMgr } from '../BattleInfoMgr';
import { BattleMgr } from '../BattleMgr';
import { BattleSceneEndMgr } from '../BattleSceneEndMgr';
import { BattleSceneMapIdMgr } from '../BattleSceneMapIdMgr';
import { BattleSceneStartMgr } from '../BattleSceneStartMgr';
import { RunningBattles } from '../running/RunningBattles';

const supplyChoice = 'mainScene/prefabs/pveFortressAssault/pveFASelectSkill';
const noSupply = -1;

const corridorOf = (mapId: string) => BattleSceneMapIdMgr.parseMapId(mapId).fortInfo?.pveSubType;

/** A fortress whose wave was won sends the next one, also while the player is away. */
export class FortressWaves {
  /** To the stage. Before some waves the player chooses a supply; the choice sends the challenge itself. */
  static fortChallenge(): void {
    const mapId = BattleInfoMgr.getCurBattleSceneMapId() ?? '';
    const corridor = corridorOf(mapId);
    if (!corridor) return;
    if (pveFortHelper.offersSupplies(corridor)) AppMain.Invoke.Loader.loadPrefab(supplyChoice, 'Canvas');
    else void FortressWaves.challengeFort(mapId, '堡垒突击到下一波，挑战');
  }

  /** Asks for the next wave. If none comes, the battle is given up. */
  static async challengeFort(mapId: string, log: string): Promise<void> {
    logger.log(log);
    BattleSceneStartMgr.setNotifyBattleByScene(BATTLE_SCENE.PVE_FORT, false);
    const { code } = await ask('game.pveFortHandler.challenge', { pveType: corridorOf(mapId)! });
    if (code === 200) BattleSceneStartMgr.askAgain(BATTLE_SCENE.PVE_FORT);
    else BattleSceneEndMgr.backQuitBattle(mapId);
  }

  /** Goes on with a battle that has ended without a stage; false when nothing follows. */
  static continues({ mapId, data }: BattlingData): boolean {
    const corridor = corridorOf(mapId);
    if (!corridor || data.at(-1)?.winTeamId !== 1 || !BattleInfoMgr.hasWaveAfter(mapId)) return false;
    if (pveFortHelper.offersSupplies(corridor)) waitForSupply(corridor, mapId);
    else void FortressWaves.challengeFort(mapId, '堡垒突击后台，挑战');
    return true;
  }
}

/** The choice of a supply waits for the player only so long; then the next wave comes with whatever there is. */
function waitForSupply(pveType: number, mapId: string): void {
  const { battleDataIndex, battleSkillCount } = RunningBattles.calculateBattlingProgressByMapId(mapId);
  RunningBattles.setBattlingPlayProgress(mapId, battleDataIndex, battleSkillCount);
  pveFortHelper.addBackSelectSkillTag(() => {
    if (BattleMgr.getPlayingBattleScene() === BATTLE_SCENE.PVE_FORT) return;
    const goOn = () => void FortressWaves.challengeFort(mapId, '堡垒突击后台选择技能超时后，挑战');
    pveFortHelper.selectSkill({ pveType, skillId: noSupply }, goOn);
  });
}
