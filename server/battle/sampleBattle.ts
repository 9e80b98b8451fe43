import { cast, robots } from '../../content/cast';
import { shipSkills, skillGroup, skillId } from '../../content/skillIds';
import { pilot } from '../../content/tables/pilots';
import type { BattleInfo, BattlePlayerEntry } from '../../src/net/protocol/battleRecord';
import { unitAt } from './combatants';
import type { Team } from './Lineup';
import { Random } from './Random';
import { simulate } from './simulate';
import { npcLineup } from './teams';

const player = (userId: number, nickname: string): BattlePlayerEntry => ({
  userId,
  nickname,
  flag: '1',
  gender: '1',
  headFrame: 1,
});

const from = (random: Random, first: number, last: number) => first + Math.floor(random.next() * (last - first + 1));

/** Six units of any kind with pilots, a ship, robots and a tactic. */
function randomTeam(random: Random, level: number): Team {
  const tech = from(random, 1, 3);
  const atk = unitAt(23401, level).attr.atk;
  return {
    formationId: from(random, 1, 6),
    units: random.some(cast, 6).map(({ id }) => ({ ...unitAt(id, level), pilotId: random.some(pilot, 1)[0].id })),
    ship: { techId: tech, level, skills: shipSkills.filter((skill) => skill.tech === tech).map(({ id }) => id) },
    robots: random.some(robots, 2).map(({ id }) => ({ heroId: id, atk, skill: skillId(skillGroup(id, 1), 1) })),
    tactics: { type: from(random, 1, 5), level: from(random, 1, 10) },
  };
}

/**
 * A battle with everything that a battle can have; each seed gives another one. `enemy` puts a group of the table "npc" on
 * the other side. For tests, benchmarks and the stage.
 */
export function sampleBattle(seed: number, { mapId = '10000', teams = 1, level = 0, enemy = 0 } = {}): BattleInfo {
  const random = new Random(seed);
  const unitLevel = level || from(random, 1, 100);
  const lineup = () => Array.from({ length: teams }, () => randomTeam(random, unitLevel));
  return simulate(
    { player: player(1, 'Left'), teams: lineup() },
    enemy ? npcLineup(enemy) : { player: player(2, 'Right'), teams: lineup() },
    { seed, name: `sample-${seed}`, mapId, beginTimestamp: 0 },
  );
}
