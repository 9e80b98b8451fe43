import { isEmpty, isMap } from './plainData';
/** In a pushed delta this value deletes its key: the smallest whole number that a double holds exactly. */
export const DELETE_MARKER = -9007199254740991;

type Data = Record<string, unknown>;

/**
 * Merges a pushed delta into a record, in place. Maps merge key by key; a list or an empty map replaces the old value
 * whole; the delete marker removes its key, at any depth.
 *
 * The record shares nothing with the delta afterwards, and only what the delta touches is visited: a marker never
 * stays in a merged record, so none can wait elsewhere.
 */
export function mergeData(target: object, delta: object): void {
  merge(target as Data, delta as Data);
}

function merge(target: Data, delta: Data): void {
  const keys = Object.keys(delta);
  for (let i = 0; i < keys.length; i++) {
    const key = keys[i];
    const value = delta[key];
    if (typeof value !== 'object' || value === null) {
      if (value === DELETE_MARKER) delete target[key];
      else if (value !== undefined && key !== '__proto__') target[key] = value;
    } else if (key !== '__proto__') {
      const old = target[key];
      if (isMap(old) && isMap(value) && !isEmpty(value)) merge(old, value);
      else target[key] = copy(value);
    }
  }
}

/** A copy of new data without its markers. */
function copy(value: object): object {
  if (!isMap(value)) return copyList(value as unknown[]);
  const map: Data = {};
  merge(map, value);
  return map;
}

function copyList(list: unknown[]): unknown[] {
  const kept: unknown[] = [];
  for (const one of list) {
    if (typeof one === 'object' && one !== null) kept.push(copy(one));
    else if (one !== DELETE_MARKER) kept.push(one);
  }
  return kept;
}
