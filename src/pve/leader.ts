import { maxBy } from 'es-toolkit';
import { BATTLE_MODE } from '../battle/BattleGNS';
import { unitsOf } from '../formation/lineups';
import { netBattleHelper } from '../formation/netBattleHelper';
import { AppMain } from '../foundation/AppMain';

/** The type of the unit that leads the way in a mode: the first of its team, or of the main one, or the strongest. */
export function leaderIn(scene: number): number | undefined {
  const units = AppMain.Invoke.heroData.getMap(true);
  const teams = netBattleHelper.getBattleData({ scene, mode: BATTLE_MODE.ATTACK });
  const first = [...teams, ...netBattleHelper.getSaveMainBattleTeamList()].flatMap(unitsOf).find((key) => units[key]);
  return (first ? units[first] : maxBy(Object.values(units), ({ combat = 0 }) => combat))?.id;
}
