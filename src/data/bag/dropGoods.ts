import { chunk } from 'es-toolkit';
import type { Tables } from '../../foundation/config/Tables';
import type { ItemEntry } from '../../net/protocol';

/** Something that a drop may give, as often as its weight says. */
type Choice = [weight: number, id: number, num: number];

export function choicesOfDrop(tables: Tables, dropId: number): Choice[] {
  const flat = tables.get('drop')?.getRowFromColName('id', dropId)?.drop ?? [];
  const choices = chunk(flat, 3).map((choice) => choice.map(Number) as Choice);
  return choices.filter(([, , num]) => num > 0);
}

export const goodsOfDrop = (tables: Tables, dropId: number): ItemEntry[] =>
  choicesOfDrop(tables, dropId).map(([, id, num]) => ({ id, num }));

/** The drops of a group, and how often in ten thousand times each of them comes. */
export const dropsOfGroup = (tables: Tables, groupId: number): [chance: number, dropId: number][] =>
  chunk(tables.get('dropGroup')?.getRowFromColName('id', groupId)?.drop ?? [], 2) as [number, number][];
