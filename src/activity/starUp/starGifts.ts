import { rowsOf, type TableRow, type Tables } from '../../foundation/config/Tables';
import type { ItemEntry } from '../../net/protocol';
import { ActivityType } from '../activities';
import type { Claims } from '../Claims';

/** What a star brings: something for nothing, and a pack that can be bought from then on. */
export interface StarGift {
  star: number;
  free: ItemEntry[];
  payId: number;
  pack: ItemEntry[];
}

/** What the server keeps of a player: the stars whose gift was claimed, and those whose pack was bought. */
export interface StarState extends Claims {
  exchangeArr2?: number[];
  /** The unit, where the player has chosen it. */
  heroId?: number;
}

/** The unit whose stars count; nothing before one is chosen. */
export const unitOf = (tables: Tables, type: number, { heroId }: StarState): number | undefined =>
  type === ActivityType.activityUpStarGift ? tables.get('activity_eventStarUp')?.getRow(0).eventHero : heroId;

export function starGifts(tables: Tables, type: number): StarGift[] {
  const rows =
    type === ActivityType.activityUpStarGift
      ? // The columns that count here are the same.
        (rowsOf(tables, 'activity_eventStarUp') as unknown as TableRow<'acHeroStarUp'>[])
      : rowsOf(tables, 'acHeroStarUp', 'type', type);
  return rows.map((row) => ({
    star: row.star,
    free: row.free_item,
    payId: row.pay,
    pack: row.pay_item,
  }));
}

/** Those among which a player chooses. */
export const unitsToChoose = (tables: Tables): number[] => tables.get('acHeroStarUpConfig')?.getRow(0).apply ?? [];

/** The highest star that the player has reached with a unit; 0 without one. */
export const starReached = (heroStarMap: Record<string, number> = {}, heroId = 0): number => heroStarMap[heroId] ?? 0;
