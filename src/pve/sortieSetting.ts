import type { Tables } from '../foundation/config/Tables';
import type { RowOf } from '../foundation/config/tableTypes';

/** The tables that hold one setting of a mode a row. */
type SettingTable =
  'fb_battle_config' | 'fb_madestroy_config' | 'fb_worldboss_config' | 'fb_fort_config' | 'fb_cracks_config';
type SettingName<Table extends SettingTable> = RowOf<Table> extends { name: infer Name extends string } ? Name : never;

/** A setting that is a single number. */
export function sortieSetting<Table extends SettingTable>(
  tables: Tables,
  table: Table,
  name: SettingName<Table>,
): number {
  const row = tables.get(table as 'fb_battle_config')?.getRowFromColName('name', name);
  return Number(row?.value[0] ?? 0);
}
