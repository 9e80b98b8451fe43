import { paleness } from '../../src/campaign/tables/storyEvents';
import type { EmbattleQueueData } from '../../src/net/protocol';
import type { Player } from '../players/Player';
import type { Lineup } from './Lineup';
import { ownLineup } from './ownLineup';

/** The player's own teams as an enemy: the same units, but paler, and without ship or robots behind them. */
export function reflected(player: Player, queues: (EmbattleQueueData | null)[]): Lineup {
  const { player: name, teams } = ownLineup(player, queues.slice(0, 1));
  const paler = teams.map(({ ship, robots, ...team }) => ({
    ...team,
    units: team.units.map((unit) => unit && { ...unit, hpRate: paleness }),
  }));
  return { player: name, teams: paler };
}
