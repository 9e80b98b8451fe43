import { AppMain } from '../../foundation/AppMain';
import { EventKeyEnum } from '../../foundation/EventKeyEnum';
import { Event } from '../../foundation/EventManager';
import { BattleInfoMgr } from '../BattleInfoMgr';
import { BattleMgr } from '../BattleMgr';
import { BattleRecordMgr } from '../BattleRecordMgr';
import { BattleSceneEndMgr } from '../BattleSceneEndMgr';
import { showBattleEnd, showReplayEnd } from '../endScreens';
import { nextAfter } from '../modes';
import type { PlayBattleInfo } from '../record/PlayBattleInfo';
import { RunningBattles } from '../running/RunningBattles';

const closeStage = () => Event.emit(EventKeyEnum.battleMain_destroy);
const isOnStage = (battle: PlayBattleInfo) => BattleInfoMgr.getCurPlayBattleInfo() === battle;

/** A replay is never settled; one of the viewer's own battles may end with a screen that tells of their victory or defeat. */
export function endReplay(battle: PlayBattleInfo): void {
  const viewer = BattleRecordMgr.getVisualAngleUserId() ?? AppMain.Invoke.userData.getUserInfo().userId ?? 0;
  if (!BattleRecordMgr.isShowVideoEndDlg() || !battle.isFoughtBy(viewer)) return closeStage();
  showReplayEnd(battle, viewer, closeStage);
}

/**
 * Settles the battle that has been played to its end, and shows how it ended. The answer may come so late that its stage isn't
 * open any more, and another one is being built.
 */
export function settleStage(battle: PlayBattleInfo, isOpen: () => boolean): void {
  if (battle.isSettlementSucc()) return;
  const isBackBattleing = BattleMgr.hasComeBack();
  BattleSceneEndMgr.endBattle(
    battle.getLastUuid(),
    battle.getMapId(),
    (end, settlement) => {
      battle.setSettlementSucc();
      const isGameHideEnd = !isOpen();
      if (BattleMgr.isPlayingBattle() && (isGameHideEnd || !isOnStage(battle))) return;
      const onOpen = () => {
        if (!(end.bWin && nextAfter(battle.getMapId()))) closeStageOf(battle);
      };
      showBattleEnd(end, settlement, { isGameHideEnd, isBackBattleing, onOpen });
    },
    () => abandonStage(battle),
  );
}

/** Nobody waits longer for the answer: the battle is settled in the background. */
export function abandonStage(battle: PlayBattleInfo): void {
  if (battle.isSettlementSucc()) return;
  if (isOnStage(battle)) RunningBattles.setCurPlayBattleProgress();
  battle.setSettlementSucc();
  closeStageOf(battle);
}

function closeStageOf(battle: PlayBattleInfo): void {
  if (isOnStage(battle)) closeStage();
}
