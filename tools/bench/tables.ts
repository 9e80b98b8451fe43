/*
 * Reads the same scattered rows through `getRowAttr` and through a `Map`, and reports the first
 * time as a multiple of the second.
 */
import { ConfigManager } from '../../src/foundation/config/ConfigManager';
import { atMost, type Figure, timeEach } from './figures';

const rowCount = 10_000;

/** A lookup in a big config table against plain lookups in a `Map`. */
export function tables(): Figure[] {
  const rows = Array.from({ length: rowCount }, (_, i) => ({ id: 20_000 + i, name: `row ${i}`, color: i % 6 }));
  const config = new ConfigManager();
  config.take({ tables: { item: rows } });
  const byId = new Map(rows.map((row) => [row.id, row]));
  let sum = 0;
  const [ours, plain] = timeEach(
    21,
    rowCount,
    (i) => {
      // 7919 shares no factor with 10,000, so indexes 0 to 9,999 hit each row once, out of order:
      // 2 gives 15,838, thus id 25,838.
      sum += config.getRowAttr('item', 'id', 20_000 + ((i * 7919) % rowCount), 'color')!;
    },
    (i) => {
      sum += byId.get(20_000 + ((i * 7919) % rowCount))!.color;
    },
  );
  if (!sum) throw new Error('the lookups found nothing');
  return [atMost(5, ' Map lookups', 'getRowAttr on 10,000 rows', ours / plain)];
}
