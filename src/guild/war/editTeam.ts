import { BATTLE_MODE, BATTLE_SCENE } from '../../battle/BattleGNS';
import { CurEmbattleMgr } from '../../formation/CurEmbattleMgr';
import { teamsOfPlayer } from './season';

/** Sets up one of the three teams. */
export const editTeam = (queueId: number): void =>
  CurEmbattleMgr.goEmbattle({
    battleScene: BATTLE_SCENE.GUILD_WAR,
    battleMode: BATTLE_MODE.ATTACK,
    queueTotal: teamsOfPlayer,
    queueId,
    attackOnlySave: true,
  });
