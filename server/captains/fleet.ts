import { chunk } from 'es-toolkit';
import { shipSkills } from '../../content/skillIds';
import { BATTLE_MODE, BATTLE_SCENE } from '../../src/battle/BattleGNS';
import type { ShipData } from '../../src/fleet/carrier/FleetRules';
import type { EmbattleQueueData, HeroData, UserInfo } from '../../src/net/protocol';
import type { Captain } from './Captain';
import { seasoned, teamSize } from './units';

/** The carrier of a captain of that level, and the lineups. The first team flies with a ship and has a way to fight. */
export function fleetOf(
  captain: Captain,
  level: number,
  units: readonly HeroData[],
): Pick<UserInfo, 'shipData' | 'commonCountData'> {
  const chance = captain.chance('fleet');
  const of = (count: number) => 1 + Math.floor(chance.next() * count);
  const [techId, tacticsType] = level < seasoned ? [1, 1] : [of(3), of(5)];
  const skills = shipSkills.filter(({ tech }) => tech === techId).slice(0, level < seasoned ? 1 : 2);
  const shipData: ShipData = {
    level: Math.min(60, Math.ceil(level / 2)),
    techMap: {
      [techId]: { useSkillMap: Object.fromEntries(skills.map(({ id }, index) => [id, { id, pos: index + 1 }])) },
    },
    tacticsList: [{ id: tacticsType, level: Math.min(10, Math.ceil(level / 10)) }],
  };
  const [first, ...others] = chunk([...units], teamSize).map((team) => ({
    heroIdAliasList: team.map(({ idAlias }) => idAlias),
    formationId: of(6),
  }));
  return { shipData, commonCountData: { atkAndDefMap: lineups({ ...first, techId, tacticsType }, others) } };
}

/** Where players meet. */
const scenes = [
  BATTLE_SCENE.PVP_ING,
  BATTLE_SCENE.PVP_QUALIFYING,
  BATTLE_SCENE.PVP_ELITE,
  BATTLE_SCENE.GUILD_WAR,
] as const;

/** Only a guild war takes more than one team. */
function lineups(first: EmbattleQueueData, others: EmbattleQueueData[]): Record<string, EmbattleQueueData[]> {
  const teamsIn = (scene: number) => (scene === BATTLE_SCENE.GUILD_WAR ? [first, ...others] : [first]);
  const modes = Object.values(BATTLE_MODE);
  return Object.fromEntries(scenes.flatMap((scene) => modes.map((mode) => [`${scene}-${mode}`, teamsIn(scene)])));
}
