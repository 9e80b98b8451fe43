import { AppMain } from '../../foundation/AppMain';
import type { TableRow } from '../../foundation/config/Tables';
import type { ItemEntry, WishingInfo, WishSlot } from '../../net/protocol';
import { type SurveyType, surveySettings } from './wishHelper';

/** What lies at one place of a field. */
export interface Find extends Partial<WishSlot> {
  pos: number;
  item?: ItemEntry;
  /** It was found as often as it can be. */
  isSpent: boolean;
  isTarget: boolean;
}

export const findRow = (id: number | undefined): TableRow<'wishingPool'> | null =>
  (id && AppMain.Invoke.Config.get('wishingPool')?.getRowFromColName('id', id)) || null;

/** The place of what the player looks for. */
export const targetPlace = (type: SurveyType): number => surveySettings()[`vip_${type}_chooseslot`][0];

/** Everything that shows of a field, the target's place also while it is empty. */
export function findsOf(type: SurveyType, { wishingMap }: WishingInfo): Find[] {
  const target = targetPlace(type);
  const slots: (Partial<WishSlot> & { pos: number })[] = Object.values(wishingMap);
  if (!wishingMap[target]) slots.push({ pos: target });
  const shown = type === 2 ? [...surveySettings().vip_2_showpos, target] : null;
  return slots
    .filter(({ pos }) => !shown || shown.includes(pos))
    .map((slot): Find => {
      const row = findRow(slot.id);
      const limit = row?.pool_limit ?? 0;
      const isSpent = limit > 0 && (slot.drawCount ?? 0) >= limit;
      return { ...slot, item: row?.pool_item[0], isSpent, isTarget: slot.pos === target };
    })
    .sort((a, b) => a.pos - b.pos);
}

/** The clues so far, and those that lead to the target; nothing without one. */
export function cluesOf(type: SurveyType, info: WishingInfo): [value: number, all: number] {
  const target = findRow(info.wishingMap[targetPlace(type)]?.id);
  if (!target) return [0, 0];
  return [info.luckPoint, type === 1 ? surveySettings().type_1_max[0] : target.pool_need];
}

/** What may be looked for in a field, in the order of the table. */
export const targetsOf = (type: SurveyType): { row: number; item: ItemEntry }[] =>
  AppMain.Invoke.Config.get('wishingPool')!
    .getRowsFrom2ColName('pool_type', type, 'pool_pos', targetPlace(type))
    .map((row) => ({ row: row.id, item: row.pool_item[0] }));
