import { BATTLE_MODE, BATTLE_SCENE } from '../battle/BattleGNS';
import { assets } from '../engine/assets/assets';
import { AppMain } from '../foundation/AppMain';
import type { EmbattleQueueData } from '../net/protocol';

const path = 'battleScene/prefabs/embattle/embattle';

/** What a mode hands to the formation screen. One of the blocks says where in the mode the battle takes place. */
export interface EmbattleParam {
  battleScene: BATTLE_SCENE;
  battleMode: BATTLE_MODE;
  /** The lineup being edited, one entry a team. */
  battleData?: EmbattleQueueData[];
  mainSceneParam?: { threadId: number; id: number; eventId?: number; back?: boolean };
  pveSceneParam?: { pveSubType?: number; pveFloor: number };
  pvpSceneParam?: { pointsRaceParam: { bSkip: boolean; defIndex: number } };
  qualifyingInfo?: { group: number; userId: number | string; rank: number; enemyRank: number };
  riftInfo?: { id: number; floorId: number; index: number };
  fortInfo?: { pveSubType: number; fbId?: number };
  guildBossInfo?: { bossId: number };
  guildAdvInfo?: { enemyId: number; difficulty: number; xy: [x: number, y: number] };
  activityBossInfo?: { bossType: number; activityId: number };
  activityStory?: { activityId: number; id: number; order: number };
  activityInfinite?: { activityId: number; id: number; order: number };
}
export type MainSceneParam = NonNullable<EmbattleParam['mainSceneParam']>;

/** The formation session: which battle the player is placing units for. */
export class CurEmbattleMgr {
  private static param: EmbattleParam | null = null;

  static getCurEmbattleParam(): EmbattleParam | null {
    return CurEmbattleMgr.param;
  }

  static getServerBattleSceneId(): BATTLE_SCENE | undefined {
    return CurEmbattleMgr.param?.battleScene;
  }

  static getCurBattleMode(): BATTLE_MODE {
    return CurEmbattleMgr.param?.battleMode ?? BATTLE_MODE.ATTACK;
  }

  static getCurBattleData(): EmbattleQueueData[] {
    return CurEmbattleMgr.param?.battleData ?? [];
  }

  /** Whether a team falls short of what the mode asks of it. */
  static isEmbattleLimitByAllQueue(): boolean {
    return false;
  }

  /** A unit that this formation may send, by its key. */
  static getEmbattleHeroInfoByIdAlias(idAlias: string): { id: number } | null {
    return AppMain.Invoke.heroData.getDataByIdAlias(idAlias);
  }

  static goMainEmbattle(mainSceneParam: MainSceneParam): void {
    CurEmbattleMgr.goEmbattle({ battleScene: BATTLE_SCENE.MAIN, battleMode: BATTLE_MODE.ATTACK, mainSceneParam });
  }

  static goEmbattle(param: EmbattleParam): void {
    CurEmbattleMgr.param = param;
    if (assets.hasPrefab(path)) AppMain.Invoke.Loader.loadPrefab(path, 'TopFullScreen');
  }
}
