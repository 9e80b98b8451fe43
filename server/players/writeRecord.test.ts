/*
 * Compares the written bytes, parsed again, with what plain JSON makes of the same record, also
 * when parts written earlier are used again.
 */
import { expect, test } from 'vitest';
import { copyData } from '../../src/data/plainData';
import { keepAlike } from './difference';
import { writeRecord } from './writeRecord';

const written = (record: object) => JSON.parse(`${Buffer.from(writeRecord(record))}`);

test('a record is written whole, before and after a change of one entry', () => {
  const unit = { level: 1, worn: { a: { star: 2 } }, gone: undefined };
  const record = {
    user: { name: '"Ü"', combat: 5, none: undefined, titles: [1, { id: 2 }] },
    bag: { heroMap: { u1: unit, u2: copyData(unit), lost: undefined }, propMap: {}, size: 3 },
    own: {},
  };
  expect(written(record)).toEqual(JSON.parse(JSON.stringify(record)));

  const next = { ...record, bag: copyData(record.bag) };
  next.bag.heroMap.u2.worn.a.star = 3;
  // Puts the unchanged u1 back as the same object, so its bytes are found again, while u2 stays a
  // new object and is written anew.
  keepAlike(record.bag, next.bag);
  expect(next.bag.heroMap.u1).toBe(unit);
  expect(written(next)).toEqual(JSON.parse(JSON.stringify(next)));
  // The older record still finds the bytes of its own u2.
  expect(written(record).bag.heroMap.u2.worn.a.star).toBe(2);
});
