import { BATTLE_MODE, BATTLE_SCENE } from '../../../battle/BattleGNS';
import { CurEmbattleMgr } from '../../../formation/CurEmbattleMgr';
import { TooltipText } from '../../../foundation/dialogs/TooltipText';
import { teamsOfPlayer, WarStatus } from '../season';
import { currentSeason, ownTeams } from '../warState';

/** Sets up one of the three teams. While the war goes on, one that is out or being repaired stays as it is. */
export function editTeam(queueId: number): void {
  const { state } = ownTeams()[queueId - 1];
  if (currentSeason().status < WarStatus.results) {
    if (state === 'holds') return TooltipText.i18nShow('guild_warBound');
    if (state === 'repairs') return TooltipText.i18nShow('guild_warInRepair');
  }
  CurEmbattleMgr.goEmbattle({
    battleScene: BATTLE_SCENE.GUILD_WAR,
    battleMode: BATTLE_MODE.ATTACK,
    queueTotal: teamsOfPlayer,
    queueId,
    attackOnlySave: true,
  });
}
