import { addedUp } from '../../data/bag/addedUp';
import type { HeroData, ItemEntry } from '../../net/protocol';

/** What a unit has taken: for levels and breakthroughs, for stars, and the units that went into those. */
type Purpose = 'levels' | 'stars' | 'units';

/** What was paid for a unit, added up. What it came with, nobody has paid for. */
export const paidFor = ({ paid }: HeroData, ...purposes: Purpose[]): ItemEntry[] =>
  addedUp(purposes.flatMap((purpose) => paid?.[purpose] ?? []));

export function notePaid(unit: HeroData, purpose: Purpose, price: ItemEntry[]): void {
  unit.paid ??= { firstStar: unit.star };
  unit.paid[purpose] = addedUp([...paidFor(unit, purpose), ...price]);
}
