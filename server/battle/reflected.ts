import type { EmbattleQueueData } from '../../src/net/protocol';
import type { Player } from '../players/Player';
import type { Lineup } from './Lineup';
import { ownLineup } from './ownLineup';

/** What of its HP a reflection has. */
const substance = 0.8;

/** The player's own teams as an enemy: the same units, but paler, and without ship or robots behind them. */
export function reflected(player: Player, queues: (EmbattleQueueData | null)[]): Lineup {
  const { player: name, teams } = ownLineup(player, queues.slice(0, 1));
  const paler = teams.map(({ ship, robots, ...team }) => ({
    ...team,
    units: team.units.map((unit) => unit && { ...unit, hpRate: substance }),
  }));
  return { player: name, teams: paler };
}
