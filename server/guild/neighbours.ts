import { day } from '../../src/foundation/tools/Calendar';
import type { Hand } from '../Hand';
import type { Player } from '../players/Player';

/** From this age on servers stand together. */
const daysAlone = 30;

const isGrown = ({ game, now }: Pick<Hand, 'game' | 'now'>, gameId: number): boolean => {
  const server = game.servers.find((one) => one.gameId === gameId);
  return server !== undefined && now - server.openServerTime >= daysAlone * day;
};

/** The servers whose guilds the player may join, the own one first: those on which somebody plays. */
export function serversAround(player: Player): number[] {
  const own = player.user.gameId;
  if (!isGrown(player, own)) return [own];
  const others = new Set([...player.game.briefs.values()].map(({ gameId }) => gameId));
  return [own, ...[...others].filter((gameId) => gameId !== own && isGrown(player, gameId)).sort((a, b) => a - b)];
}
