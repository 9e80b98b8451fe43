import { memoize } from 'es-toolkit';
import { tables } from '../../content/index';
import { ConfigTable } from '../../src/foundation/config/ConfigTable';
import type { Tables } from '../../src/foundation/config/Tables';
import type { RowOf, TableName } from '../../src/foundation/config/tableTypes';

/** The config tables as the client's own rules read them. */
export const configTables: Tables = {
  get: memoize(<Name extends TableName>(name: Name) => ConfigTable.of(tables[name] as RowOf<Name>[])) as Tables['get'],
};
