/*
 * Tests StarChoice on a running test client: the order of the list, rows going in and out of the
 * slots, filling, and the dropping of stale choices. The tests share one client and its units, and
 * the later ones lock and delete some, so they depend on running in the order written.
 */
import { afterAll, beforeAll, expect, test } from 'vitest';
import { standInOf } from '../../../content/itemIds';
import { startTestClient } from '../../app/startTestClient';
import { AppMain } from '../../foundation/AppMain';
import { cardHelper } from '../cardHelper';
import { isHeld } from '../material';
import { isUnit, type MaterialRow, StarChoice } from './StarChoice';

const FALCON = 23401;
const COOK = 23502;
let client: Awaited<ReturnType<typeof startTestClient>>;

beforeAll(async () => {
  client = await startTestClient();
  // The first test expects six copies of FALCON besides the main one, so it counts on the client
  // owning one before these six.
  await client.give({ id: FALCON, num: 6 }, { id: COOK, num: 2 }, { id: standInOf(3), num: 1 });
});
afterAll(() => client.stop());

const owned = (id: number) => AppMain.Invoke.heroData.getDatasById(id);
const refused = (row: MaterialRow) => isUnit(row) && isHeld(row);

test('the list puts what is of use first, and the main unit before all', () => {
  const choice = new StarChoice();
  const [main] = owned(FALCON);
  choice.setMain(main.idAlias);
  const rows = choice.rows();
  expect(rows[0]).toMatchObject({ idAlias: main.idAlias });
  const useful = rows.slice(1).filter(({ nLock }) => !nLock);
  expect(useful.map(({ id }) => id)).toEqual(Array(6).fill(FALCON));
  expect(rows.slice(1, 7)).toEqual(useful);
  expect(choice.rows(1).every((row) => AppMain.Invoke.Card.GetRaceById(row.id) === 1)).toBe(true);
});

test('a row goes into the slot that takes it, and out again; a full one takes no more', () => {
  const choice = new StarChoice();
  const [main, ...copies] = owned(FALCON);
  choice.setMain(main.idAlias);
  const rows = copies.map((hero) => ({ ...hero, nLock: 0 as const }));
  // The star needs two copies and three units of the camp. FALCON fits both slots, so rows one and
  // two go to slot 1, the next three to slot 2, and the sixth finds both full.
  expect(rows.map((row) => choice.toggle(row))).toEqual([true, true, true, true, true, false]);
  expect([choice.isComplete, ...rows.map((row) => choice.slotOf(row))]).toEqual([true, 1, 1, 2, 2, 2, null]);
  choice.toggle(rows[0]);
  // Taking out the first row opened a gap in slot 1, which the sixth now fills.
  expect([choice.isComplete, choice.toggle(rows[5]), choice.slotOf(rows[5])]).toEqual([false, true, 1]);
});

test('stand-ins are spent first, and a held unit stops the filling', async () => {
  const choice = new StarChoice();
  const [main, copy] = owned(COOK);
  choice.setMain(main.idAlias);
  const rows = choice.rows();
  // null means that no unit had to be released first, so the slots were filled.
  expect([choice.fill(1, rows, refused), choice.fill(2, rows, refused)]).toEqual([null, null]);
  expect(choice.chosen[1]).toMatchObject([{ idAlias: copy.idAlias }]);
  expect(choice.chosen[2]).toMatchObject([{ id: standInOf(3), idAlias: 0 }]);

  await new Promise<void>((done) => cardHelper.lockHero(copy.idAlias, done));
  choice.clear();
  // The locked copy is still listed as useful; fill answers with it and takes nothing.
  expect(choice.fill(1, choice.rows(), refused)).toMatchObject({ idAlias: copy.idAlias });
  expect(choice.isEmpty).toBe(true);
});

test('who is gone from the hangar, or held by now, is gone from the choice', async () => {
  const choice = new StarChoice();
  const [main, copy, other] = owned(FALCON).slice(1);
  choice.setMain(main.idAlias);
  // toggle does not ask whether a unit is held; it is refresh that drops it after the lock.
  choice.toggle({ ...other, nLock: 0 });
  await new Promise<void>((done) => cardHelper.lockHero(other.idAlias, done));
  choice.refresh();
  expect(choice.isEmpty).toBe(true);
  choice.toggle({ ...copy, nLock: 0 });
  AppMain.Invoke.heroData.delData(copy.idAlias);
  choice.refresh();
  expect([choice.main?.idAlias, choice.isEmpty]).toEqual([main.idAlias, true]);
  AppMain.Invoke.heroData.delData(main.idAlias);
  choice.refresh();
  expect(choice.main).toBeNull();
});
