import { chunk } from 'es-toolkit';
import { BATTLE_MODE, BATTLE_SCENE } from '../../src/battle/BattleGNS';
import { FleetRules, type ShipData, type TechRecord } from '../../src/fleet/carrier/FleetRules';
import { teamSize } from '../../src/formation/lineups';
import type { EmbattleQueueData, HeroData, UserInfo } from '../../src/net/protocol';
import { configTables } from '../rules/tables';
import type { Captain } from './Captain';
import { rankAt, trained } from './profile';
import { seasoned } from './units';

const rules = new FleetRules(configTables);

/** From this level on players choose and train their tactics. */
const tactical = 16;

/**
 * The carrier of a captain of that level, and the lineups. The first team flies with a ship and has a way to fight. Combat
 * power says nothing of them, so they are no better than those of a player who comes each day and saves for other things, too.
 */
export function fleetOf(
  captain: Captain,
  level: number,
  units: readonly HeroData[],
): Pick<UserInfo, 'shipData' | 'commonCountData'> {
  const chance = captain.chance('fleet');
  const of = (count: number) => 1 + Math.floor(chance.next() * count);
  const [techId, tacticsType] = level < seasoned ? [1, 1] : [of(3), of(5)];
  const shipData: ShipData = {
    level: level < trained ? 1 : Math.min(60, Math.ceil(level * captain.share * 0.3)),
    techMap: { [techId]: { useSkillMap: skillsOf(techId, level) } },
    tacticsList: [
      { id: tacticsType, level: level < tactical ? 1 : Math.min(10, Math.ceil((level * captain.share ** 2) / 13)) },
    ],
  };
  const [first, ...others] = chunk([...units], teamSize).map((team) => ({
    heroIdAliasList: team.map(({ idAlias }) => idAlias),
    formationId: of(6),
  }));
  return { shipData, commonCountData: { atkAndDefMap: lineups({ ...first, techId, tacticsType }, others) } };
}

/** Those that the captain's rank has opened. */
function skillsOf(techId: number, level: number): TechRecord['useSkillMap'] {
  const skills = rules.tech(techId)?.skills ?? [];
  const open = skills.filter((id) => rules.isSkillOpen(id, rankAt(level)));
  return Object.fromEntries(open.map((id, index) => [id, { id, pos: index + 1 }]));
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
