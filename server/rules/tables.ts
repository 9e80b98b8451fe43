import { tables } from '../../content/index';
import { ConfigTable } from '../../src/foundation/config/ConfigTable';
import type { Tables } from '../../src/foundation/config/Tables';

const read = new Map<string, ConfigTable>();

/** The config tables as the client's own rules read them. */
export const configTables: Tables = {
  get(name) {
    const known = read.get(name);
    if (known || !Object.hasOwn(tables, name)) return known ?? null;
    const table = ConfigTable.of(tables[name]);
    read.set(name, table);
    return table;
  },
};
