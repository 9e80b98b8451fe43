/** What a player was paid for since some time, such as the beginning of a week. */
export interface Paid {
  since: number;
  ids: number[];
}

/** Whether something pays for the first time since then; from now on it doesn't any more. */
export function isFirst<Name extends string>(
  own: { [Key in Name]?: Paid },
  name: Name,
  since: number,
  id: number,
): boolean {
  const known: Paid | undefined = own[name];
  const ids = known?.since === since ? known.ids : [];
  if (ids.includes(id)) return false;
  Object.assign(own, { [name]: { since, ids: [...ids, id] } satisfies Paid });
  return true;
}
