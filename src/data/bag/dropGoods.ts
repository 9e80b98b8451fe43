import { chunk, sumBy } from 'es-toolkit';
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

/** What a draw may bring, and how likely. */
export interface Prize extends ItemEntry {
  chance: number;
}

/** The chances add up to 1. */
export function prizesOfDrop(tables: Tables, dropId: number): Prize[] {
  const choices = choicesOfDrop(tables, dropId);
  const total = sumBy(choices, ([weight]) => weight);
  return choices.map(([weight, id, num]) => ({ id, num, chance: weight / total }));
}

/** A chance, as short as it can be told: 4.8%, 0.84%. */
export const percent = (chance: number): string => `${Number((chance * 100).toPrecision(chance < 0.01 ? 2 : 3))}%`;
