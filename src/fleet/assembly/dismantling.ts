import { addedUp } from '../../data/bag/addedUp';
import { goodsOfDrop } from '../../data/bag/dropGoods';
import { settingsOf, type Tables } from '../../foundation/config/Tables';
import type { HeroData, ItemEntry } from '../../net/protocol';
import { paidFor } from '../../units/growth/paid';

/** The lowest star that the table "extract_reward" knows. */
const firstStar = 2;

/** Items worn by units, by key. */
interface Gear {
  equipMap: Record<string, { id: number }>;
  chipMap: Record<string, { id: number }>;
}

/**
 * What comes back for units that are taken apart. The client shows it before, the server gives it: scrap by their stars,
 * what their levels and stars have cost, and everything that they wear.
 */
export function dismantled(tables: Tables, gear: Gear, units: HeroData[]) {
  const yields = units.flatMap((unit) => [...scrapOf(tables, unit.star), ...paidFor(unit, 'levels', 'stars')]);
  const worn = units.flatMap((unit) => wornBy(unit, gear));
  return { yields: addedUp(yields), all: addedUp([...yields, ...worn]) };
}

function scrapOf(tables: Tables, star: number): ItemEntry[] {
  const drops: number[] = settingsOf(tables, 'massProduceConfig').extract_reward;
  return goodsOfDrop(tables, drops[star - firstStar] ?? 0);
}

function wornBy({ wearEquipMap, wearChipMap }: HeroData, { equipMap, chipMap }: Gear): ItemEntry[] {
  const pieces = [
    ...Object.keys(wearEquipMap).map((idAlias) => equipMap[idAlias]),
    ...Object.keys(wearChipMap).map((idAlias) => chipMap[idAlias]),
  ];
  return pieces.filter(Boolean).map(({ id }) => ({ id, num: 1 }));
}
