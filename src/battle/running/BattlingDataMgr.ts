import { game } from '../../engine/Game';
import { AppMain } from '../../foundation/AppMain';
import { Wait } from '../../foundation/dialogs/Wait';
import { GuideManager } from '../../foundation/guide/GuideManager';
import { layerOf } from '../../foundation/loader/layers';
import type { BattlingData } from '../../net/protocol';
import { BATTLE_PROCESS } from '../BattleGNS';
import { BattleMgr } from '../BattleMgr';
import { BattleSceneEndMgr } from '../BattleSceneEndMgr';
import { BattleSceneMapIdMgr } from '../BattleSceneMapIdMgr';
import { showBattleEnd } from '../endScreens';
import { FortressWaves } from '../modes/FortressWaves';
import { playOnNewStage } from '../playOnNewStage';
import { RunningBattles } from './RunningBattles';

const pollInterval = 6000;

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
  // All of them are asked: while one waits for its player, a fortress behind it goes on.
  const [next] = RunningBattles.getBattlingDataList().filter(
    (battle) => isOver(battle) && !FortressWaves.continues(battle),
  );
  if (!next || !isSomebodyHere()) return;
  BattleSceneEndMgr.endBattle(next.data.at(-1)?.uuid ?? '', next.mapId, (end, settlement) => {
    if (!BattleMgr.isPlayingBattle()) showBattleEnd(end, settlement, { isGameHideEnd: true });
  });
}

/**
 * Who reads nothing else either: a question would lie over the result, and its answer may lead away from it. What the player
 * waits for may be the result before, and of two that open at once only one shows.
 */
function isSomebodyHere(): boolean {
  return !game.isHidden && !Wait.isShown && !BattleMgr.isWatched() && !layerOf('_nodeModal')?.children.length;
}

/** The battle on the stage ends there. */
function isOver({ mapId }: BattlingData): boolean {
  const { battleScene } = BattleSceneMapIdMgr.parseMapId(mapId);
  const isWatched = mapId === BattleMgr.getPlayingBattleMapId() || battleScene === BattleMgr.getPlayingBattleScene();
  return !isWatched && RunningBattles.calculateBattlingProgressByMapId(mapId).bEnd;
}
