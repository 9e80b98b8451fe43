import type { Tables } from '../foundation/config/Tables';
import type { BuildData } from '../net/protocol';

/** How far the blessing of the advanced build is: when `progress` reaches `span`, the blessed unit comes next. */
export interface Blessing {
  progress: number;
  span: number;
  /** Blessings that this player can still get. */
  remaining: number;
  /** The points at which the last one came, and those of the next. */
  last: number;
  next: number;
}

export const plusRow = (tables: Tables) => tables.get('summonPlus')!.getRowFromColName('id', 1)!;

/** In the first days any wished unit, not only the blessed one, lets the points start over. */
export const isResetByWishes = (tables: Tables, loginDay: number): boolean =>
  loginDay <= plusRow(tables).summonplus_extrasave;

export function blessingOf(
  tables: Tables,
  { blessingCount = 0, blessingValue = 0 }: BuildData,
  syncLevel: number,
): Blessing {
  const row = plusRow(tables);
  const steps = row.summonplus_extratri;
  const more = syncLevel >= row.summonplus_extralimit ? row.summonplus_extratime : 0;
  const remaining = Math.max(0, row.summonplus_basictime + more - blessingCount);
  const [last, next] = [steps[blessingCount - 1] ?? 0, steps[blessingCount] ?? 0];
  if (!remaining) return { progress: 0, span: 0, remaining, last, next };
  return { progress: blessingValue - last, span: next - last, remaining, last, next };
}
