import { day } from '../../src/foundation/tools/Calendar';
import type { Hand } from '../Hand';

/** From this age on servers stand together. */
const daysAlone = 30;

const isGrown = ({ game, now }: Pick<Hand, 'game' | 'now'>, gameId: number): boolean => {
  const server = game.servers.find((one) => one.gameId === gameId);
  return server !== undefined && now - server.openServerTime >= daysAlone * day;
};

/** The servers whose guilds stand together with those of this one, itself first: those on which somebody plays. */
export function serversAround(hand: Pick<Hand, 'game' | 'now'>, own: number): number[] {
  if (!isGrown(hand, own)) return [own];
  const others = new Set([...hand.game.briefs.values()].map(({ gameId }) => gameId));
  return [own, ...[...others].filter((gameId) => gameId !== own && isGrown(hand, gameId)).sort((a, b) => a - b)];
}
