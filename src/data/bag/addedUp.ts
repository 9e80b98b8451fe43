/*
 * Sums the counts of entries that share an id; each id keeps its first place.
 */
import type { ItemEntry } from '../../net/protocol';

/** Equal items as one entry. */
export function addedUp(items: ItemEntry[]): ItemEntry[] {
  const counts = new Map<number, number>();
  for (const { id, num } of items) counts.set(id, (counts.get(id) ?? 0) + num);
  return [...counts].map(([id, num]) => ({ id, num }));
}
