import { copyData } from '../../src/data/plainData';

/** A copy whose parts are copied when they are first looked at: most requests touch few of them. */
export function lazyCopy<T extends object>(original: T): T {
  const copy = {} as T;
  for (const key of Object.keys(original) as (keyof T)[]) {
    const settle = (value: T[keyof T]) =>
      Object.defineProperty(copy, key, { value, writable: true, enumerable: true, configurable: true })[key];
    Object.defineProperty(copy, key, {
      get: () => settle(copyData(original[key])),
      set: settle,
      enumerable: true,
      configurable: true,
    });
  }
  return copy;
}

/** Whether anybody has looked at that part, and so may have changed it. */
export const isTouched = <T extends object>(copy: T, key: keyof T): boolean =>
  !Object.getOwnPropertyDescriptor(copy, key)?.get;

/** The copy as plain data; what nobody looked at is still the original's own. */
export function settled<T extends object>(copy: T, original: T): T {
  return Object.fromEntries(
    Object.entries(Object.getOwnPropertyDescriptors(copy)).map(([key, property]) => [
      key,
      property.get ? original[key as keyof T] : property.value,
    ]),
  ) as T;
}
