/*
 * Puts a known battle in place as the current one and then calls for the stage. The order matters:
 * battle, scene, process and notice are set first, and the event that switches to the stage comes
 * last.
 */
import { EventKeyEnum } from '../foundation/EventKeyEnum';
import { Event } from '../foundation/EventManager';
import type { BattleInfo } from '../net/protocol';
import type { BATTLE_PROCESS } from './BattleGNS';
import { BattleInfoMgr } from './BattleInfoMgr';
import { BattleMgr } from './BattleMgr';
import { BattleSceneStartMgr } from './BattleSceneStartMgr';
import { PlayBattleInfo, type PlayProgress } from './record/PlayBattleInfo';

/** Opens the stage with a battle that is known already, where it has come to. */
export function playOnNewStage(battle: BattleInfo, process: BATTLE_PROCESS, progress?: PlayProgress): void {
  const played = new PlayBattleInfo(battle);
  // Without progress the record keeps the position it was created with.
  if (progress) played.setPlayProgress(progress);
  BattleInfoMgr.setCurPlayBattleInfo(played);
  BattleMgr.setPlayingBattleScene(BattleInfoMgr.getSceneByMapId(battle.mapId));
  BattleMgr.setBattleProcess(process);
  BattleSceneStartMgr.setNotifyBattle(true);
  Event.emit(EventKeyEnum.switch_main, 'load_battle3d');
}
