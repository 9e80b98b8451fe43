/*
 * Checks `oneKeySets` on small made-up tables and units, without a client or server. Each set
 * needs six units of one camp: one that rises, two more of its type and three others.
 */
import { expect, test } from 'vitest';
import { testTables } from '../../foundation/config/testTables';
import type { OwnedUnit } from './heldUnits';
import { oneKeySets } from './oneKeySets';

const need = { need1: [{ id: 1, star: 4, num: 2 }], need2: [], need3: [] };
/**
 * Types 1 and 2 share a camp, 3 has another, and 9 is passed over because it needs nothing. Type 1
 * stands last since each try overwrites the reason, and type 3 would end with 0.
 */
const tables = testTables({
  hero: [1, 2, 3].map((id) => ({ id, race: id === 3 ? 2 : 1 })),
  hero_star: [
    ...[3, 2, 1].map((bid) => ({ bid, star: 4, ...need })),
    { bid: 9, star: 4, need1: [], need2: [], need3: [] },
  ],
  massProduceConfig: [{ id: 'prior_hero', name: [2] }],
});

const some = (id: number, count: number, more: Partial<OwnedUnit> = {}) =>
  Array.from({ length: count }, (_, index) => ({
    id,
    idAlias: `${id}_${JSON.stringify(more)}_${index}`,
    star: 4,
    level: 1,
    lock: 0,
    syncLevel: 0,
    team: null,
    race: id === 3 ? 2 : 1,
    ...more,
  })) as OwnedUnit[];
const team = { scene: 1, mode: 1, queueId: 1, idAlias: '' };

// The numbers are the sets expected and the reason, as in `Held`. With two locked of six, one
// rises and the other is passed over, which leaves four of the five needed.
test.each<[string, OwnedUnit[], number, number]>([
  ['seven of one type make one set', some(1, 7), 1, 0],
  ['twelve make two', some(1, 12), 2, 0],
  ['five are too few', some(1, 5), 0, 0],
  ['other stars and camps don’t count', [...some(1, 5), ...some(1, 3, { star: 5 }), ...some(3, 3)], 0, 0],
  ['a locked unit rises but isn’t used up', [...some(1, 5), ...some(1, 1, { lock: 1 })], 1, 0],
  ['two locked ones are too many', [...some(1, 4), ...some(1, 2, { lock: 1 })], 0, 1],
  ['so are two placed', [...some(1, 4), ...some(1, 2, { team })], 0, 2],
  ['and two synced', [...some(1, 4), ...some(1, 2, { syncLevel: 30 })], 0, 3],
])('%s', (_, units, count, reason) => {
  const found = oneKeySets(tables, units);
  expect([found.sets.length, found.reason]).toEqual([count, reason]);
});

test('the preferred type takes its units first, and no unit serves twice', () => {
  // Type 2 takes three of its own and three of type 1; the four left over are too few for another
  // set.
  const { sets } = oneKeySets(tables, [...some(1, 6), ...some(2, 3), ...some(2, 1, { level: 30 })]);
  expect(sets.map(({ id }) => id)).toEqual([2]);
  expect(sets[0].material1.level).toBe(30);
  const used = sets.flatMap(({ material1, material2, material3 }) => [material1, ...material2, ...material3]);
  expect(new Set(used).size).toBe(6);
});
