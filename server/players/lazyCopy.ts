import { copyData } from '../../src/data/plainData';

type Data = Record<PropertyKey, unknown>;

/** What is behind a copy: its parts as they stand, and which of them somebody has looked at. */
const behind = new WeakMap<object, { parts: Data; touched: Set<PropertyKey> }>();

/**
 * A copy whose parts are copied when they are first looked at: most requests touch few of them. With a depth of 2 the same
 * holds for what is in each part.
 */
export function lazyCopy<T extends object>(original: T, depth = 1): T {
  const parts = { ...original } as Data;
  const touched = new Set<PropertyKey>();
  const copy = new Proxy(parts, {
    get(_, key) {
      const part = parts[key];
      if (touched.has(key) || !Object.hasOwn(parts, key)) return part;
      touched.add(key);
      parts[key] = depth > 1 && isMap(part) ? lazyCopy(part, depth - 1) : copyData(part);
      return parts[key];
    },
    set(_, key, value) {
      touched.add(key);
      parts[key] = value;
      return true;
    },
  });
  behind.set(copy, { parts, touched });
  return copy as T;
}

/** Whether anybody has looked at that part, and so may have changed it. */
export const isTouched = <T extends object>(copy: T, key: keyof T): boolean => behind.get(copy)!.touched.has(key);

/** The copy as plain data, as it stands; what nobody looked at is still the original's own. */
export function settled<T extends object>(copy: T): T {
  const { parts, touched } = behind.get(copy)!;
  const plain = { ...parts };
  for (const key of touched) {
    const part = behind.get(plain[key] as object);
    if (part) plain[key] = part.parts;
  }
  return plain as T;
}

const isMap = (part: unknown): part is object => typeof part === 'object' && part !== null && !Array.isArray(part);
