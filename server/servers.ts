import { type ServerRow, ServerStatus } from '../src/net/protocol';

/** The game servers that this process stands for; a player has a role of their own on each. */
export const servers: readonly ServerRow[] = [
  row(1, ServerStatus.FLUENT, '2024-03-01', { recommendTag: 1 }),
  row(2, ServerStatus.FULL, '2024-06-01'),
  row(3, ServerStatus.MAINTAIN, '2024-09-01'),
  row(101, ServerStatus.FLUENT, '2025-06-01', { newServerTag: 1 }),
  row(102, ServerStatus.NOT_OPEN, '2035-01-01'),
];

export function isOpen({ status, openServerTime }: ServerRow, now: number): boolean {
  return (status === ServerStatus.FLUENT || status === ServerStatus.FULL) && openServerTime <= now;
}

function row(gameId: number, status: ServerStatus, opening: string, tags: Partial<ServerRow> = {}): ServerRow {
  return {
    gameId,
    // Without a name the client writes one in the player's language.
    aliasName: '',
    status,
    openServerTime: Date.parse(`${opening}T02:00:00Z`),
    recommendTag: 0,
    newServerTag: 0,
    ...tags,
  };
}
