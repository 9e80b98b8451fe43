import { memoize } from 'es-toolkit';
import { type ServerRow, ServerStatus } from '../src/net/protocol';

const opening = (date: string) => Date.parse(`${date}T02:00:00Z`);

/**
 * The game servers that this process stands for; a player has a role of their own on each. The first is old. The newest
 * opened when this process began to keep players, so that they live through its first weeks.
 */
export const serversSince = memoize((founded: number): readonly ServerRow[] => [
  row(1, ServerStatus.FLUENT, opening('2024-03-01')),
  row(2, ServerStatus.FULL, opening('2024-06-01')),
  row(3, ServerStatus.MAINTAIN, opening('2024-09-01')),
  row(101, ServerStatus.FLUENT, founded, { recommendTag: 1, newServerTag: 1 }),
  row(102, ServerStatus.NOT_OPEN, opening('2035-01-01')),
]);

export const isServer = (gameId: number): boolean => serversSince(0).some((one) => one.gameId === gameId);

export function isOpen({ status, openServerTime }: ServerRow, now: number): boolean {
  return (status === ServerStatus.FLUENT || status === ServerStatus.FULL) && openServerTime <= now;
}

function row(gameId: number, status: ServerStatus, openServerTime: number, tags: Partial<ServerRow> = {}): ServerRow {
  return {
    gameId,
    // Without a name the client writes one in the player's language.
    aliasName: '',
    status,
    openServerTime,
    recommendTag: 0,
    newServerTag: 0,
    ...tags,
  };
}
