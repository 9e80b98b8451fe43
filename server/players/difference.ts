import { isEqual } from 'es-toolkit';
import { DELETE_MARKER } from '../../src/data/mergeData';

type Data = Record<string, unknown>;

/** The smallest delta that the client's merge rule turns `before` into `after` with; nothing when they are alike. */
export function difference<T extends object>(before: T, after: T): Partial<T> | undefined {
  return compare(before as Data, after as Data) as Partial<T> | undefined;
}

function compare(before: Data, after: Data): Data | undefined {
  const delta: Data = {};
  for (const key of Object.keys(after)) {
    const change = changeOf(before[key], after[key]);
    if (change !== undefined) delta[key] = change;
  }
  for (const key of Object.keys(before)) {
    if (after[key] === undefined && before[key] !== undefined) delta[key] = DELETE_MARKER;
  }
  return isEmpty(delta) ? undefined : delta;
}

function changeOf(before: unknown, after: unknown): unknown {
  if (before === after) return undefined;
  // A list or an empty map replaces the old value whole, a map with keys merges into it.
  if (isMap(before) && isMap(after) && !isEmpty(after)) return compare(before, after);
  return isEqual(before, after) ? undefined : after;
}

function isMap(value: unknown): value is Data {
  return typeof value === 'object' && value !== null && !Array.isArray(value);
}

function isEmpty(map: Data): boolean {
  for (const _ in map) return false;
  return true;
}
