/*
 * Feeds units as older files have them through withPrices and checks what is noted as paid for
 * levels, stars and extra units. The rows differ in which levels count at today's prices and which
 * at the first ones.
 */
import { expect, test } from 'vitest';
import { ALLOY, COMBAT_DATA, FINE_ALLOY, GOLD, STAR_CORE } from '../../content/itemIds';
import { items } from '../../content/rows';
import { emptyBag } from '../../src/data/bag/emptyBag';
import type { HeroData, ItemEntry } from '../../src/net/protocol';
import { completeRecord } from './completeRecord';
import { withPrices } from './olderUnits';
import type { PlayerRecord } from './PlayerRecord';

/** As a file has it; the prices are those that servers of that time gave back. */
function file(unit: object, starUps?: ItemEntry[][]): PlayerRecord {
  const heroMap = { a: { id: 23501, idAlias: 'a', level: 57, steps: 5, star: 6, ...unit } as HeroData };
  // Without knowsPrices the file counts as an older one, and its prices are filled in.
  const own = { giftCodes: [], orders: 0, things: 1, ...(starUps && { starUps: { a: starUps } }) };
  return { user: { userId: 1, uid: 'me', gameId: 1 }, bag: { ...emptyBag(9), heroMap }, notes: {}, own } as never;
}
const bySort = (list: ItemEntry[] = []) => Object.fromEntries(list.map(({ id, num }) => [id, num]));

// Level 57 means 56 levels bought, 1 to 56. In the last row the 44,000 gold noted covers levels 57
// and 58, so only those two are at today's prices and the 56 before them at the first.
test.each([
  ['at today’s prices', { dearFrom: 1 }, [637_242, 547_520, 210, 16]],
  ['at the first prices', {}, [376_660, 547_520, 300, 32]],
  [
    'and noted in part by a newer server',
    { level: 59, paid: { firstStar: 6, levels: items([COMBAT_DATA, 79_000], [GOLD, 44_000]) } },
    [376_660 + 79_000, 547_520 + 44_000, 300, 32],
  ],
])('levels that were bought %s are worth what they cost, once', (_, unit, [data, gold, alloy, fine]) => {
  const star = items([ALLOY, 80], [23501, 2]);
  const record = completeRecord(withPrices(file(unit, [star])));
  const { paid } = record.bag.heroMap.a;
  expect(bySort(paid?.levels)).toEqual({ [COMBAT_DATA]: data, [GOLD]: gold, [ALLOY]: alloy, [FINE_ALLOY]: fine });
  expect(paid).toMatchObject({ firstStar: 5, stars: items([ALLOY, 80]), units: items([23501, 2]) });
  // The first pass has dropped starUps, so a second one must not lower firstStar or add the star's
  // cost again.
  expect(completeRecord(withPrices(record))).toEqual(record);
});

test('stars that a newer server has noted come on top of the older ones', () => {
  const paid = { firstStar: 7, stars: items([STAR_CORE, 20]), units: items([23501, 3]) };
  // Two older star-ups take firstStar from 7 to 5, and their 80 and 180 alloy make 260. At level 1
  // the unit is still worked on, because it has star-ups.
  const { bag } = withPrices(file({ level: 1, steps: 0, star: 8, paid }, [items([ALLOY, 80]), items([ALLOY, 180])]));
  expect(bag.heroMap.a.paid).toMatchObject({
    firstStar: 5,
    stars: items([ALLOY, 260], [STAR_CORE, 20]),
    units: items([23501, 3]),
  });
});
