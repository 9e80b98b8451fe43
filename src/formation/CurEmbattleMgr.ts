import { BATTLE_MODE, BATTLE_SCENE } from '../battle/BattleGNS';
import { assets } from '../engine/assets/assets';
import { AppMain } from '../foundation/AppMain';

const path = 'battleScene/prefabs/embattle/embattle';

/** A campaign battle: the thread and the slot of its event. */
export interface MainSceneParam {
  threadId: number;
  id: number;
}

/** What a mode hands to the formation screen. */
export interface EmbattleParam {
  battleScene: BATTLE_SCENE;
  battleMode: BATTLE_MODE;
  mainSceneParam?: MainSceneParam;
}

/** The formation session: which battle the player is placing units for. */
export class CurEmbattleMgr {
  private static param: EmbattleParam | null = null;

  static getCurEmbattleParam(): EmbattleParam | null {
    return CurEmbattleMgr.param;
  }

  /** The first fights of a new player begin by themselves: a client without the screen stays silent. */
  static goMainEmbattle(mainSceneParam: MainSceneParam): void {
    if (!assets.hasPrefab(path)) return;
    CurEmbattleMgr.goEmbattle({ battleScene: BATTLE_SCENE.MAIN, battleMode: BATTLE_MODE.ATTACK, mainSceneParam });
  }

  static goEmbattle(param: EmbattleParam): void {
    CurEmbattleMgr.param = param;
    AppMain.Invoke.Loader.loadPrefab(path, 'TopFullScreen');
  }
}
