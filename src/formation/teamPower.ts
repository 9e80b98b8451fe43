import { sumBy } from 'es-toolkit';
import { reinforceHelper } from '../equipment/robots/reinforceHelper';
import { AppMain } from '../foundation/AppMain';
import { CurEmbattleMgr } from './CurEmbattleMgr';
import { unitsOf } from './lineups';

/** What a team brings into battle: its units, its robots and the carrier behind them. */
export function teamPower(queue: number): number {
  const team = CurEmbattleMgr.getCurBattleDataByQueueId(queue);
  const carrier = AppMain.Invoke.carrierData.getCarrierInfo()?.combat ?? 0;
  const units = sumBy(unitsOf(team), (idAlias) => CurEmbattleMgr.getEmbattleHeroInfoByIdAlias(idAlias)?.combat ?? 0);
  const robots = sumBy(team.reinforceIdList, (robot) => (robot ? reinforceHelper.setCombatById(robot) : 0));
  return Math.floor(carrier + units + robots);
}
