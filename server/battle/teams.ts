import { npc } from '../../content/tables/enemyGroups';
import { robot_lev } from '../../content/tables/monsters';
import type { BattlePlayerEntry } from '../../src/net/protocol/battleRecord';
import { monsterAt, unitAt } from './combatants';
import type { Lineup, Team } from './Lineup';

const groups = new Map(npc.map((row) => [row.group, row]));
const robotTeams = new Map(robot_lev.map((row) => [row.id, row]));
const slots = [1, 2, 3, 4, 5, 6] as const;

/** An enemy group of the table "npc". */
export function npcTeam(group: number): Team {
  const row = groups.get(group);
  if (!row) throw new Error(`no enemy group ${group}`);
  const units = slots.map((slot) => {
    const [bid, level] = row[`monster${slot}`];
    return bid && level ? { ...monsterAt(bid, row.grown, row.strength), shownLevel: level } : null;
  });
  return { formationId: row.formation, units };
}

/** A computer opponent of the arena, of the table "robot_lev". */
export function robotTeam(id: number): Team {
  const row = robotTeams.get(id);
  if (!row) throw new Error(`no arena opponent ${id}`);
  const units = slots.map((slot) => (row[`monster${slot}`] ? unitAt(row[`monster${slot}`], row.lev, row.star) : null));
  return { formationId: row.formation, units };
}

/** Without a name the client shows the battle's title. */
const nobody = (npcId: number): BattlePlayerEntry => ({
  userId: 0,
  nickname: '',
  npcId,
  flag: '1',
  gender: '1',
  headFrame: 1,
});

/** One enemy group for each team of the attacker. */
export const npcLineup = (...groupIds: number[]): Lineup => ({
  player: nobody(groupIds[0]),
  teams: groupIds.map(npcTeam),
});
