import { toCamelCase } from '../../data/attributes/attrKeys';
import type { AttrEntry } from '../../net/protocol';

/**
 * Attributes by their camelCase name. In a finished map hit points, speed, attack and defence are amounts and the others
 * fractions; a map as tables hold it has those others in ten-thousandths.
 */
export type AttrMap = Record<string, number>;

/** The whole numbers, each with the multiplier that raises it. */
const multipliers = { hpMax: 'hpMaxPer', speed: 'speedPer', atk: 'atkPer', def: 'defPer' };
const wholeNumbers = new Set(Object.keys(multipliers));

export const isWholeNumber = (attr: string) => wholeNumbers.has(attr);

/** Adds `times` a map of attributes to a sum, under their camelCase names. */
export function addAttributes(sum: AttrMap, map: AttrMap | null | undefined, times = 1): AttrMap {
  for (const name in map) {
    const attr = toCamelCase(name);
    sum[attr] = (sum[attr] ?? 0) + map[name] * times;
  }
  return sum;
}

/** Table units become fractions, in place. */
export function getPropertyAddThousand(map: AttrMap): AttrMap {
  for (const attr in map) if (!wholeNumbers.has(attr)) map[attr] /= 10_000;
  return map;
}

/** The sum of an equipment's or a chip's attributes. */
export function getServerToClientData(entries: AttrEntry[] | undefined): AttrMap {
  const sum: AttrMap = {};
  for (const { id, value } of entries ?? []) addAttributes(sum, { [id]: value });
  return sum;
}

/** Adds the maps up; a multiplier (atkPer ...) then raises the amounts gathered so far and is used up. */
export function mergeAttrAdded(...maps: AttrMap[]): AttrMap {
  const sum: AttrMap = { hpMax: 0, speed: 0, atk: 0, def: 0, hitRate: 0, critRatio: 0 };
  for (const map of maps) for (const attr in map) sum[attr] = (sum[attr] ?? 0) + map[attr];
  for (const [attr, multiplier] of Object.entries(multipliers)) {
    sum[attr] += sum[attr] * (sum[multiplier] ?? 0);
    sum[multiplier] = 0;
  }
  return sum;
}
