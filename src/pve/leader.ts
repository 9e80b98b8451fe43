import { compact, maxBy } from 'es-toolkit';
import { BATTLE_MODE } from '../battle/BattleGNS';
import type { Node } from '../engine/node/Node';
import { unitsOf } from '../formation/lineups';
import { netBattleHelper } from '../formation/netBattleHelper';
import { AppMain } from '../foundation/AppMain';

/** The types of the units that go out in a mode: its own team and then the main one, or the strongest alone. */
function teamIn(scene: number): number[] {
  const units = AppMain.Invoke.heroData.getMap(true);
  const teams = netBattleHelper.getBattleData({ scene, mode: BATTLE_MODE.ATTACK });
  const keys = new Set([...teams, ...netBattleHelper.getSaveMainBattleTeamList()].flatMap(unitsOf));
  const team = compact([...keys].map((key) => units[key]));
  return (team.length ? team : compact([maxBy(Object.values(units), ({ combat = 0 }) => combat)])).map(({ id }) => id);
}

/** The type of the unit that leads the way in a mode. */
export const leaderIn = (scene: number): number | undefined => teamIn(scene)[0];

/** Who goes out in a mode stands there, as far as there are places. */
export function showTeam(places: Node[], scene: number): void {
  const team = teamIn(scene);
  for (const [index, place] of places.entries()) {
    place.active = index < team.length;
    if (place.active) {
      AppMain.Invoke.Loader.loadSpriteFrame(`$bundleRes/public/heroPicture/${team[index]}`, place.$Sprite);
    }
  }
}
