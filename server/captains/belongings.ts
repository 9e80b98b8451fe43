import { chunk, partition, sortBy } from 'es-toolkit';
import { baseStarOf, DEFENCE, SUPPORT, type Unit } from '../../content/cast';
import { shipSkills } from '../../content/skillIds';
import { BATTLE_MODE, BATTLE_SCENE } from '../../src/battle/BattleGNS';
import { emptyBag } from '../../src/data/emptyBag';
import type { ShipData } from '../../src/fleet/carrier/FleetRules';
import type { EmbattleQueueData, HeroData, UserInfo } from '../../src/net/protocol';
import { bare } from '../battle/combatants';
import { type Captain, topLevel } from './Captain';
import { type Belongings, teamSize } from './outfit';
import { profileOf, seasoned } from './profile';

/** So many levels each team is behind the one before. */
const behind = 5;
const teamCount = 3;

/** Everything that a captain of that level owns and cards, lineups and fights show; units have yet to be fitted out. */
export function belongingsOf(captain: Captain, level: number): Belongings {
  const crew = crewOf(captain, level);
  const units = crew.flatMap((team, index) => team.map(({ id }) => recruit(id, Math.max(1, level - index * behind))));
  const heroMap = Object.fromEntries(units.map((unit) => [unit.idAlias, unit]));
  const user = { ...profileOf(captain, level), ...fleetOf(captain, level, crew) };
  return { user, bag: { ...emptyBag(units.length), heroMap } };
}

/** Teams of the captain's liking, the favourites first. */
function crewOf(captain: Captain, level: number): Unit[][] {
  const stars = level < seasoned ? [3, 4] : [4, 5];
  const [best, others] = partition(captain.favourites(), ({ id }) => stars.includes(baseStarOf(id)));
  return chunk([...best, ...others], teamSize)
    .slice(0, teamCount)
    .map((team) => sortBy(team, [standing]));
}

/** Who takes the blows stands in front, who helps behind. */
const standing = ({ job }: Unit) => (job === DEFENCE ? 0 : job === SUPPORT ? 2 : 1);

const keyOf = (unitId: number) => `unit_${unitId}`;

function recruit(id: number, level: number): HeroData {
  const unit = bare(id, Math.min(topLevel, level));
  return { ...unit, idAlias: keyOf(id), syncLevel: level > topLevel ? level : 0 };
}

/** The first team flies with a ship and has a way to fight. */
function fleetOf(captain: Captain, level: number, crew: Unit[][]): Pick<UserInfo, 'shipData' | 'commonCountData'> {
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
  const [first, ...others] = crew.map((team) => ({
    heroIdAliasList: team.map(({ id }) => keyOf(id)),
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
