/** One item and how many of it: the form of every reward, price and cost. */
export interface ItemEntry {
  id: number;
  num: number;
}

/** Attribute name (hp_max, atk ...) to value: whole numbers for hp_max, atk, def and speed, else ten-thousandths. */
export type AttrMap = Record<string, number>;

/** `items([GOLD, 500], [DIAMOND, 10])` */
export function items(...entries: [id: number, num: number][]): ItemEntry[] {
  return entries.map(([id, num]) => ({ id, num }));
}

/** The rows of a table that holds one setting a row; each keeps its own name and type. */
type SettingRow<Key extends string, Value extends string, Rows> = {
  [Name in keyof Rows & string]: Record<Key, Name> & Record<Value, Rows[Name]>;
}[keyof Rows & string];

/** `settings('name', 'value', { offtime: [1800] })` */
export function settings<Key extends string, Value extends string, Rows extends Record<string, unknown[]>>(
  key: Key,
  value: Value,
  rows: Rows,
): SettingRow<Key, Value, Rows>[] {
  return Object.entries(rows).map(([name, cell]) => ({ [key]: name, [value]: cell }) as SettingRow<Key, Value, Rows>);
}

/** `range(1, 3)` is [1, 2, 3]. */
export function range(first: number, last: number): number[] {
  return Array.from({ length: Math.max(0, last - first + 1) }, (_, index) => first + index);
}

/** Rounds a generated amount to its leading digits, so that prices read like prices. */
export function tidy(amount: number, digits = 2): number {
  const step = 10 ** Math.max(0, Math.floor(Math.log10(Math.max(1, amount))) + 1 - digits);
  return Math.round(amount / step) * step;
}
