/*
 * Takes packed table bytes through the real loading path, with a device whose fetch answers from
 * memory, and checks what the filled ConfigManager gives back. Each test hands `load` its bytes
 * and gets either the manager or 'failed'. The cases cover lookups, the reporting of misses,
 * walking a table, and files that must be refused.
 */
import { expect, test, vi } from 'vitest';
import { NodeDevice, setDevice } from '../../engine/device';
import { i18nMgr } from '../i18n/i18nMgr';
import { ConfigManager } from './ConfigManager';
import { packTables, type TableFile, tableFileVersion, unpackTables } from './tableFile';

/**
 * The rows are chosen for their edges: 21 occurs as a number and as a text, only the first row has
 * `sales`, and one name lies outside ASCII.
 */
const file: TableFile = {
  tables: {
    item: [
      { id: 21, star: 1, sales: [{ id: 2, num: 100 }], name: 'first' },
      { id: '21', star: 2, name: 'second' },
      { id: 22, star: 2, name: '机体', obtain: [3, 4] },
    ],
    empty: [],
  },
  languages: [{ topName: '', twoName: '', head: ['id', 'EN'], data: [['unit_1', 'Anvil']] }],
};

/**
 * By default the version is computed from the very bytes that are served, so even damaged ones
 * pass the manager's comparison of size and check, and it is unpacking that has to refuse them.
 */
const load = (bytes: Uint8Array, version: unknown = tableFileVersion(bytes)) => {
  const device = new NodeDevice();
  device.fetch = async (url) => new Response(url.includes('version') ? JSON.stringify(version) : bytes.slice());
  setDevice(device);
  const config = new ConfigManager();
  // Both outcomes resolve the promise, so a test compares a failure as a plain value.
  return new Promise<ConfigManager | 'failed'>((done) => {
    config.preloadAllCfg(
      () => done(config),
      () => done('failed'),
    );
  });
};

test('lookups answer the first row in table order, for a number as for its text', async () => {
  const config = (await load(packTables(file))) as ConfigManager;
  const names = (id: string | number) =>
    config
      .get('item')
      ?.getRowsFromColName('id', id)
      .map((row) => row.getValFromColName('name'));

  expect([names(21), names('21'), names(9)]).toEqual([['first', 'second'], ['first', 'second'], []]);
  expect(config.getRowAttr('item', 'id', '21', 'sales')).toEqual([{ id: 2, num: 100 }]);
  // The key type refuses an array, hence the cast; at run time [22] finds the row, as its text is
  // '22'.
  expect(config.getRowAttr('item', 'id', [22] as never, 'obtain')).toEqual([3, 4]);
  expect(config.getRowAttr('item', 'id', 22, 'sales')).toBeNull();
  expect(config.getRowAttrByKey2('item', 'id', 21, 'star', '2', 'name')).toBe('second');
  // Star 2 fits the second and the third row; id 22 leaves only the third.
  expect(config.getRowAttrByPrimaryKey2('item', 'star', 2, 'id', 22, 'name')).toBe('机体');
  // Both values occur in the table, but not in one row.
  expect(config.get('item')?.getRowFrom2ColName('id', 22, 'star', 1)).toBeNull();
  expect(i18nMgr._getLabel('unit_1')).toBe('Anvil');
});

test('only a miss that was not expected is reported, and once', async () => {
  const warn = vi.spyOn(console, 'warn').mockImplementation(() => {});
  const config = (await load(packTables(file))) as ConfigManager;
  expect(config.getRowAttr('item', 'id', 99, 'name', true)).toBeNull();
  expect(warn).not.toHaveBeenCalled();
  expect(config.getRowAttr('item', 'id', 99, 'name')).toBeNull();
  expect(config.getRowAttr('item', 'id', 99, 'name')).toBeNull();
  // @ts-expect-error a misspelt table doesn't compile
  expect(config.get('itme')).toBeNull();
  // The column exists in another row, so this is an empty cell and adds no warning.
  expect(config.getRowAttr('item', 'id', 22, 'sales')).toBeNull();
  // @ts-expect-error nor does a misspelt column
  expect(config.getRowAttr('item', 'id', 22, 'nmae')).toBeNull();
  expect(warn.mock.calls).toEqual([['item: no row whose id is 99'], ['item: no column nmae']]);
});

test('a walk ends with the row whose callback returns false', async () => {
  const config = (await load(packTables(file))) as ConfigManager;
  const seen: number[] = [];
  config.forEachTable('item', (_row, index) => {
    seen.push(index);
    // Index 0 gives true and the walk goes on; index 1 gives false and ends it before the third
    // row.
    return index < 1;
  });
  expect(seen).toEqual([0, 1]);
});

test('a table file that is not whole fails the loading with a clear error', async () => {
  const error = vi.spyOn(console, 'error').mockImplementation(() => {});
  const good = packTables(file);
  const bent = good.slice();
  // Flips a single bit and keeps the length, so the size alone can't give the damage away.
  bent[good.length - 3] ^= 1;
  const newer = good.slice();
  newer[7] = 9;

  expect(() => unpackTables(good.slice(0, 5))).toThrow('no table file');
  expect(() => unpackTables(new TextEncoder().encode('<!doctype html>'))).toThrow('no table file');
  expect(() => unpackTables(newer)).toThrow('format 9');
  expect(() => unpackTables(bent)).toThrow('damaged');

  for (const bytes of [bent, good.slice(0, -4), newer]) expect(await load(bytes)).toBe('failed');
  // Here the bytes are whole and the size agrees; only the check differs, so the refusal comes
  // from the manager's comparison with the version file.
  expect(await load(good, { version: '1', size: good.length, check: '00000000' })).toBe('failed');
  // Three loads in the loop and the one after it log an error each; the direct `unpackTables`
  // calls only throw.
  expect(error).toHaveBeenCalledTimes(4);
});
