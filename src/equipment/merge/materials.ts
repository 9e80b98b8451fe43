import { groupBy } from 'es-toolkit';
import type { ChipRecord } from '../chips/chipData';

export const LEAST_CHIPS = 2;
export const MOST_CHIPS = 5;

/**
 * What a quick fill puts in: five chips of the lowest type that has five, else all of the lowest type. `chips` come in
 * the order of their types.
 */
export function quickFill(chips: ChipRecord[]): ChipRecord[] {
  const types = Object.values(groupBy(chips, ({ id }) => id));
  const chosen = types.find((alike) => alike.length >= MOST_CHIPS) ?? types[0] ?? [];
  return chosen.slice(0, MOST_CHIPS);
}

/** A tap on a chip adds it or takes it back; one of another type begins anew. null: there is no room for more. */
export function toggleMaterial(chosen: ChipRecord[], chip: ChipRecord): ChipRecord[] | null {
  if (chosen.some(({ idAlias }) => idAlias === chip.idAlias)) {
    return chosen.filter(({ idAlias }) => idAlias !== chip.idAlias);
  }
  if (chosen.length && chosen[0].id !== chip.id) return [chip];
  return chosen.length < MOST_CHIPS ? [...chosen, chip] : null;
}
