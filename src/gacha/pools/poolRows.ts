/*
 * Looks up rows of the summon table by id or by type; the non-null assertions mean that callers
 * must pass a value that has a row.
 */
import { AppMain } from '../../foundation/AppMain';
import type { TableRow } from '../../foundation/config/Tables';

export type PoolRow = TableRow<'summon'>;

export const poolRow = (id: number): PoolRow => AppMain.Invoke.Config.get('summon')!.getRowFromColName('id', id)!;
/** The first of a kind. */
export const poolOfType = (type: number): PoolRow =>
  AppMain.Invoke.Config.get('summon')!.getRowFromColName('summon_type', type)!;
