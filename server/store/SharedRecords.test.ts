/*
 * Runs `SharedRecords` on a real `Vault` in a temporary folder that each test gets afresh. Records
 * are made and changed through `OpenRecords`, one hand per request, and `reopened` loads the same
 * files into a second vault, as a restart would. The first test damages files between such
 * restarts. The second holds back `vault.save` and settles each call by hand, to look at what
 * requests see while a write is under way.
 */
import { mkdtemp, readdir, rm, writeFile } from 'node:fs/promises';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import * as v from 'valibot';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { OpenRecords, SharedRecords, sharedKind } from './SharedRecords';
import { type Change, Vault } from './Vault';

const crews = sharedKind<{ names: string[] }>('crew', v.looseObject({ names: v.array(v.string()) }));

let folder: string;
let vault: Vault;
const report = vi.spyOn(console, 'error').mockImplementation(() => {});

beforeEach(async () => {
  folder = await mkdtemp(join(tmpdir(), 'shared-'));
  vault = await Vault.open(folder);
  report.mockClear();
});
afterEach(() => rm(folder, { recursive: true }));

const reopened = async () => SharedRecords.open(await Vault.open(folder));
const file = (name: string) => join(folder, 'shared', name);

async function create(records: SharedRecords, ...names: string[]): Promise<number> {
  const hand = new OpenRecords(records);
  const id = await hand.create(crews, { names });
  await hand.save([]);
  return id;
}

test('no number is given twice, whether the file of the numbers or that of a record is damaged', async () => {
  const records = await SharedRecords.open(vault);
  expect([await create(records, 'Ada'), await create(records, 'Bo'), await create(records, 'Cy')]).toEqual([1, 2, 3]);
  // This one can't be parsed. The next can, but lacks `names` and so fails the shape of a crew:
  // two reports in all.
  await writeFile(file('givenNumbers.crew.json'), '{"last":');
  await writeFile(file('crew.3.json'), '{}');

  const after = await reopened();
  expect(report).toHaveBeenCalledTimes(2);
  expect([...after.all(crews).keys()]).toEqual(['1', '2']);
  // The count begins again at 0. 1 and 2 are taken by records and 3 by the name of its damaged
  // file, so 4 is the first free number.
  expect(await create(after, 'Di')).toBe(4);
  await writeFile(file('givenNumbers.crew.json'), '{}');
  expect(await create(await reopened(), 'Eve')).toBe(5);
  expect(await readdir(join(folder, 'shared'))).toContainEqual(expect.stringMatching(/^crew\.3\.json\.damaged-/));
});

test('while the disk writes, the next one goes on from there; a save that fails takes along what was built on it', async () => {
  const records = await SharedRecords.open(vault);
  const id = await create(records, 'Ada');
  const saves: { changes: Change[]; end: PromiseWithResolvers }[] = [];
  const realSave = vault.save.bind(vault);
  vi.spyOn(vault, 'save').mockImplementation(async (changes) => {
    const end = withResolvers();
    saves.push({ changes, end });
    await end.promise;
    await realSave(changes);
  });
  const join = async (name: string) => {
    const hand = new OpenRecords(records);
    (await hand.open(crews, id)).names.push(name);
    return hand;
  };
  const joined = ['Bo', 'Cy', 'Di'].map((name) => join(name).then((hand) => hand.save([])));
  const late = await join('Eve');
  // Eve is missing here because she is only in the working copy of `late`; `look` shows the state
  // that the copy was made from.
  expect(late.look(crews, id)?.names).toEqual(['Ada', 'Bo', 'Cy', 'Di']);
  expect(records.look(crews, id)?.names).toEqual(['Ada']);

  saves[0].end.resolve();
  await joined[0];
  expect(records.look(crews, id)?.names).toEqual(['Ada', 'Bo']);
  await expect.poll(() => saves).toHaveLength(2);
  // Cy and Di waited together and changed the same file, so only the state of Di is written, which
  // has Cy in it.
  expect(saves[1].changes).toHaveLength(1);
  saves[1].end.reject(new Error('no space left'));
  await expect(Promise.all(joined.slice(1))).rejects.toThrow('no space left');
  // The failed write has replaced `newest`, so `late` no longer builds on the current state. This
  // throws before the turn is given back, and without the `close` below Flo would wait forever.
  await expect(late.save([])).rejects.toThrow();
  late.close();

  vi.mocked(vault.save).mockRestore();
  await (await join('Flo')).save([]);
  expect((await reopened()).look(crews, id)?.names).toEqual(['Ada', 'Bo', 'Flo']);
});

interface PromiseWithResolvers {
  promise: Promise<void>;
  resolve(): void;
  reject(error: unknown): void;
}

function withResolvers(): PromiseWithResolvers {
  // The executor runs at once within `new Promise`, so `settle` is set before it is spread below.
  let settle: Pick<PromiseWithResolvers, 'resolve' | 'reject'>;
  const promise = new Promise<void>((resolve, reject) => {
    settle = { resolve, reject };
  });
  return { promise, ...settle! };
}
