import { DELETE_MARKER } from '../../src/data/mergeData';
import { isAlike, isEmpty, isMap } from '../../src/data/plainData';

type Data = Record<string, unknown>;

/** The smallest delta that the client's merge rule turns `before` into `after` with; nothing when they are alike. */
export function difference<T extends object>(before: T, after: T): Partial<T> | undefined {
  return compare(before as Data, after as Data) as Partial<T> | undefined;
}

/** Whatever is as it was becomes the same object again: what was worked out from it can be remembered. */
export function keepAlike(before: object, after: object): void {
  const [old, next] = [before, after] as Data[];
  for (const key in next) {
    if (old[key] === next[key]) continue;
    if (isAlike(old[key], next[key])) next[key] = old[key];
    else if (isMap(old[key]) && isMap(next[key])) keepAlike(old[key], next[key]);
  }
}

function compare(before: Data, after: Data): Data | undefined {
  let delta: Data | undefined;
  for (const key in after) {
    const change = changeOf(before[key], after[key]);
    if (change === undefined) continue;
    delta ??= {};
    delta[key] = change;
  }
  for (const key in before) {
    if (after[key] !== undefined || before[key] === undefined) continue;
    delta ??= {};
    delta[key] = DELETE_MARKER;
  }
  return delta;
}

function changeOf(before: unknown, after: unknown): unknown {
  if (before === after) return undefined;
  // A list or an empty map replaces the old value whole, a map with keys merges into it.
  if (isMap(before) && isMap(after) && !isEmpty(after)) return compare(before, after);
  return isAlike(before, after) ? undefined : after;
}
