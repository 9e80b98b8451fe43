/*
 * Turns a player's stored record into the `Lineup` that a battle takes. Each saved queue becomes
 * one team: aliases and ids are looked up in the bag, while ship, tactic and the fleet's share
 * come from the user's ship data. Null queues are dropped, but missing units and robots stay in
 * their lists as null, so that the others keep their index.
 */
import { shipSkills } from '../../content/skillIds';
import { pilot as pilots } from '../../content/tables/pilots';
import { type Industry, RobotRules } from '../../src/equipment/robots/RobotRules';
import { FleetRules, firstStep, type ShipData, totalLevel } from '../../src/fleet/carrier/FleetRules';
import type { EmbattleQueueData } from '../../src/net/protocol';
import type { PlayerRecord } from '../players/PlayerRecord';
import { configTables } from '../rules/tables';
import { calculatorFor } from '../units/calculator';
import { ownUnit } from './combatants';
import type { Lineup, Robot, Ship, Team } from './Lineup';

/**
 * `own` may be absent altogether; robots then strike as with industry level 1.
 */
type Owner = Pick<PlayerRecord, 'user' | 'bag'> & { now: number; own?: { industry?: Industry; guildLevel?: number } };

const pilotSkills = new Map(pilots.map(({ id, skill }) => [id, skill]));
const robotRules = new RobotRules(configTables);
const fleetRules = new FleetRules(configTables);

/** A player's saved teams as they come into battle. Units that are gone leave their place empty. */
export function ownLineup(owner: Owner, queues: (EmbattleQueueData | null)[]): Lineup {
  const { userId, nickname = '', flag = '1', gender = '1', headFrame = 1 } = owner.user;
  return {
    player: { userId, nickname, flag, gender, headFrame },
    teams: queues.flatMap((queue) => (queue ? teamOf(owner, queue) : [])),
  };
}

function teamOf(owner: Owner, queue: EmbattleQueueData): Team {
  const { heroMap, pilotMap } = owner.bag;
  const calculator = calculatorFor(owner);
  // The index in this list is the unit's place in the team, so nulls must not be filtered out.
  const units = (queue.heroIdAliasList ?? []).map((idAlias) => {
    const unit = idAlias ? heroMap[idAlias] : undefined;
    if (!unit) return null;
    const pilot = pilotMap[unit.pilotIdAlias];
    return ownUnit(calculator, unit, pilot && { id: pilot.id, skill: pilotSkills.get(pilot.id) ?? 0 });
  });
  // An empty object lets the defaults in the helpers below apply to a player without ship data.
  const fleet = owner.user.shipData ?? {};
  // The tactic also decides about the gifts: the synergy of the fleet's total level is added only
  // when one is found.
  const tactics = tacticOf(fleet, queue.tacticsType);
  return {
    formationId: queue.formationId ?? 1,
    units,
    gifts: [shareOfFleet(owner, fleet), ...(tactics ? [fleetRules.synergyAttributes(totalLevel(fleet))] : [])],
    ship: shipOf(fleet, queue.techId),
    robots: (queue.reinforceIdList ?? []).map((id) => robotOf(owner, Number(id))),
    tactics,
  };
}

/**
 * `||` replaces a step of 0 as well, while `??` leaves a level of 0 as it is.
 */
const shareOfFleet = ({ user }: Owner, { level = 1, techMap = {} }: ShipData) =>
  fleetRules.shareOf({
    captainStep: user.userStep || firstStep,
    captainLv: user.level ?? 1,
    monthershipLv: level,
    techList: techMap,
  });

/**
 * Without a type, or with one that the player doesn't have, the result is undefined.
 */
export function tacticOf({ tacticsList = [] }: ShipData, type?: number | null): Team['tactics'] {
  const tactic = tacticsList.find(({ id }) => id === type);
  return tactic && { type: tactic.id, level: tactic.level };
}

/** A ship flies with the skills that its tech has set. */
function shipOf({ level = 1, techMap = {}, battleLineup = {} }: ShipData, techId?: number | null): Ship | undefined {
  const tech = techId ? techMap[techId] : undefined;
  if (!techId || !tech) return undefined;
  const { skillSort = [], keepsOrder } = battleLineup;
  // Sorted positions come first, the others follow by number: with `skillSort` [2], position 2
  // ranks 0 and position 1 ranks 1 + 1 = 2.
  const rank = (pos: number) => (skillSort.includes(pos) ? skillSort.indexOf(pos) : skillSort.length + pos);
  const set = Object.values(tech.useSkillMap ?? {}).sort((a, b) => rank(a.pos) - rank(b.pos));
  const known = shipSkills.filter((skill) => skill.tech === techId).map(({ id }) => id);
  // Skills that don't belong to this tech are dropped, and the rest keep their sorted order.
  return { techId, level, skills: set.map(({ id }) => id).filter((id) => known.includes(id)), keepsOrder };
}

function robotOf({ bag, own }: Owner, robotId: number): Robot | null {
  // The map is keyed by alias, so the id has to be searched among the values.
  const robot = Object.values(bag.reinforceMap).find(({ id }) => id === robotId);
  if (!robot) return null;
  const state = { id: robotId, star: robot.star ?? 1, lev: robot.level ?? 0 };
  const skill = robotRules.skillOf(state)?.skill;
  // A robot without a skill for its star counts like one that the player hasn't got.
  return skill ? { heroId: robotId, atk: robotRules.attackOf(state, own?.industry?.industryLevel ?? 1), skill } : null;
}
