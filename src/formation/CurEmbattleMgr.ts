import { BATTLE_MODE, BATTLE_SCENE } from '../battle/BattleGNS';
import { BattlingDataMgr } from '../battle/running/BattlingDataMgr';
import { mainLineHelper } from '../campaign/state/mainLineHelper';
import { EventKind } from '../campaign/tables/storyEvents';
import { AppMain } from '../foundation/AppMain';
import { TooltipText } from '../foundation/dialogs/TooltipText';
import type { Embattle, MainSceneParam } from './EmbattleParam';
import { EmbattleSession } from './EmbattleSession';

export const formationScreen = 'battleScene/prefabs/embattle/embattle';

/** The ways into the formation, for a fight or for a lineup that is only saved. */
export class CurEmbattleMgr extends EmbattleSession {
  /** Where a battle of the mode still runs, that one comes back to the stage instead. */
  static goEmbattle(param: Embattle, onFail?: () => void): void {
    const { battleScene, battleMode, attackOnlySave, barrier } = param;
    const isFight = battleMode === BATTLE_MODE.ATTACK && !attackOnlySave;
    if (isFight && BattlingDataMgr.checkBackBattling(battleScene)) return onFail?.();
    if (barrier) return TooltipText.i18nShow(...barrier);
    CurEmbattleMgr.begin(param);
    AppMain.Invoke.Loader.loadPrefab(formationScreen, 'TopFullScreen', undefined, onFail);
  }

  /** The formation for a fight of the story. */
  static goMainEmbattle(place: MainSceneParam): void {
    CurEmbattleMgr.goEmbattle(CurEmbattleMgr.paramOfStory(place), mainLineHelper.leaveEvent);
  }

  static paramOfStory({ threadId, id, eventId }: MainSceneParam): Embattle {
    const event = eventId ?? AppMain.Invoke.MainLineManager.GetEvent(threadId, id);
    const row = AppMain.Invoke.Config.get('prcipal_event')?.getRowFromColName('event_id', event);
    return {
      battleScene: BATTLE_SCENE.MAIN,
      battleMode: BATTLE_MODE.ATTACK,
      npcGroup: row?.unit_id ?? [],
      isMirror: row?.event_type === EventKind.mirror,
      mainSceneParam: { threadId, id, eventId, back: mainLineHelper.isReplay() },
    };
  }
}
