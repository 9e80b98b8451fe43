import { chunk } from 'es-toolkit';
import type { Tables } from '../foundation/config/Tables';

/** What a VIP level grants of a right; 0 for none. */
export function vipRight(tables: Tables, vip: number, right: number): number {
  const rights = tables.get('vip')?.getRowFromColName('id', vip)?.getValFromColName('client_right') ?? [];
  return Number(chunk(rights, 3).find(([id]) => Number(id) === right)?.[1]) || 0;
}
