/** What JSON can hold needs no care for anything else: these are several times as fast as their general kind. */
type Data = Record<string, unknown>;

export function copyData<T>(value: T): T {
  if (typeof value !== 'object' || value === null) return value;
  if (Array.isArray(value)) return value.map(copyData) as T;
  const copy: Data = {};
  for (const key in value) copy[key] = copyData(value[key]);
  return copy as T;
}

export function isAlike(a: unknown, b: unknown): boolean {
  if (Object.is(a, b)) return true;
  if (typeof a !== 'object' || typeof b !== 'object' || !a || !b || Array.isArray(a) !== Array.isArray(b)) return false;
  let more = 0;
  for (const key in a) {
    if (!(key in b) || !isAlike((a as Data)[key], (b as Data)[key])) return false;
    more++;
  }
  for (const _ in b) more--;
  return more === 0;
}

export function isMap(value: unknown): value is Data {
  return typeof value === 'object' && value !== null && !Array.isArray(value);
}

export function isEmpty(map: Data): boolean {
  for (const _ in map) return false;
  return true;
}
