/** What a player was paid for since some time, such as the beginning of a week. */
export interface Paid {
  since: number;
  ids: number[];
}

/** Whether something pays for the first time since then; from now on it doesn't any more. */
export function isFirst(paid: Paid, since: number, id: number): boolean {
  if (paid.since !== since) Object.assign(paid, { since, ids: [] });
  if (paid.ids.includes(id)) return false;
  paid.ids.push(id);
  return true;
}
