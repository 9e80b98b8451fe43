import { chunk } from 'es-toolkit';
import type { Tables } from '../foundation/config/Tables';

/** What VIP levels bring, by its row in the table "vipRight". Whatever honours a right names it here. */
export const VipRight = {
  /** Percent more gold from the workshop. */
  workshopGold: 1,
  /** Places in the hangar. */
  hangar: 2,
  /** Fights more that can be bought in the qualifying. */
  qualifying: 3,
  /** Speed-ups of the workshop. */
  speedUps: 5,
  /** Cheaper surveys by the ten. */
  surveys: 14,
  /** Fights against the quarry. */
  hunts: 15,
} as const;

/** What a VIP level grants of a right; 0 for none. */
export function vipRight(tables: Tables, vip: number, right: number): number {
  const rights = tables.get('vip')?.getRowFromColName('id', vip)?.client_right ?? [];
  return Number(chunk(rights, 3).find(([id]) => Number(id) === right)?.[1]) || 0;
}
