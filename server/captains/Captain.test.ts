/*
 * Checks what is drawn for captains without running a game: each crew follows from a server id,
 * one opening time and one calendar. The tests share the crew of server 101 and go through visits
 * first, since a captain's level comes from the last visit, and units and power from that level.
 * Expectations hold for the crew as a whole, as counts or averages, or for single captains over a
 * row of moments.
 */
import { countBy, sumBy } from 'es-toolkit';
import { expect, test } from 'vitest';
import { range } from '../../content/rows';
import { teamSize } from '../../src/formation/lineups';
import { Calendar, day } from '../../src/foundation/tools/Calendar';
import { wordFilter } from '../social/wordFilter';
import '../rank/leaderboards';
import { crewOf, crewSize } from './Captain';
import { powerOf } from './outfit';
import { scoreOf } from './scores';
import { unitsOf } from './units';

const hour = day / 24;
const opening = Date.parse('2026-03-03T14:00:00Z');
const calendar = new Calendar(480, 5);
const crewAt = (gameId: number) => crewOf({ gameId, opening, calendar });
const crew = crewAt(101);

test('every captain has a name of their own that players could have, too', () => {
  for (const captains of [crew, crewAt(1), crewAt(2)]) {
    const names = captains.map(({ nickname }) => nickname);
    expect(new Set(names).size).toBe(crewSize);
    expect(
      names.filter((name) => wordFilter.containsBadWords(name) || !/^[\p{Script=Latin}\u4e00-\u9fa5]+$/u.test(name)),
    ).toEqual([]);
  }
});

// Columns are days since the opening, the player's power in thousands, and the bounds for how many
// of the 300 captains have more. Both bounds are exclusive: on day 1, between 101 and 229 captains
// must exceed 25,000.
test.each([
  // `npm run weeks` tells the power of a player who comes daily and pays nothing.
  [1, 25, 100, 230],
  [7, 59, 60, 170],
  [28, 145, 40, 110],
  [42, 187, 30, 95],
  [63, 226, 25, 80],
  // Then players go on by stars and studies.
  [126, 333, 20, 80],
  [224, 403, 10, 60],
])('after %i days a team of %i,000 power has some captains ahead and most behind', (days, thousands, least, most) => {
  const ahead = crew.filter((captain) => {
    const level = captain.levelAt(captain.lastVisit(opening + days * day));
    return powerOf(unitsOf(captain, level).slice(0, teamSize), level) > thousands * 1000;
  });
  expect(ahead.length).toBeGreaterThan(least);
  expect(ahead.length).toBeLessThan(most);
});

test('captains come and go: each kind stays as long a day as it should, and at every hour somebody is there', () => {
  const quarters = range(0, 3 * 96 - 1).map((quarter) => calendar.startOf('day', opening + day) + quarter * (hour / 4));
  const online = quarters.map((time) => crew.filter((captain) => captain.isOnline(time)));
  const hours = countBy(online.flat(), ({ number }) =>
    number <= 70 ? 'easy' : number <= 180 ? 'steady' : number <= 260 ? 'keen' : 'driven',
  );
  // A captain is counted once for each quarter of an hour online, and 12 is three days times four
  // quarters. An easy one comes once a day for half an hour: 2 quarters a day, 6 in three days, 6
  // / 12 = 0.5 hours. The tolerance of 0.05 leaves room for visits cut off at either end.
  expect(hours.easy / 70 / 12).toBeCloseTo(0.5, 1);
  expect(hours.steady / 110 / 12).toBeCloseTo(2, 1);
  expect(hours.keen / 80 / 12).toBeCloseTo(4, 1);
  expect(hours.driven / 40 / 12).toBeCloseTo(6, 1);
  expect(Math.min(...online.map(({ length }) => length))).toBeGreaterThan(3);
  for (const captain of crew) {
    const next = captain.nextVisit(opening + day);
    expect([next.start > opening + day, captain.lastVisit(next.start)]).toEqual([true, next]);
  }
});

test('no score falls within a season, and a season that is over stays as it was', () => {
  const times = range(0, 28 * 4).map((step) => opening + step * 6 * hour);
  const end = calendar.endOf('week', opening);
  // Every twentieth makes 15 captains, and all four kinds are among them.
  for (const captain of crew.filter(({ number }) => number % 20 === 0)) {
    for (const [type, season] of [
      [2, calendar.startOf(14, opening)],
      [5, 0],
      [6, 0],
      [17, 0],
      [22, calendar.startOf('day', opening)],
      [23, calendar.startOf('week', opening)],
    ] as const) {
      const scores = times.map((time) => {
        const { integral, integral2 = 0 } = scoreOf(captain, type, season, time)!;
        // Folds both parts into one number that can be sorted: 3 and 99 give 399, 4 and 0 give
        // 400, so a step in the first outweighs up to 99 in the second.
        return integral * 100 + integral2;
      });
      // Sorting works in place, hence the copy. Equal neighbours pass; only a fall changes the
      // order.
      expect(scores).toEqual([...scores].sort((a, b) => a - b));
      if (type === 23) expect(new Set(scores.filter((_, step) => times[step] >= end)).size).toBe(1);
    }
  }
  // Here the season begins after the moment asked about, so nobody may have points in it yet; no
  // score at all counts as 0.
  expect(
    sumBy(crew, (captain) => scoreOf(captain, 2, calendar.startOf(14, opening + 20 * day), opening)?.integral ?? 0),
  ).toBe(0);
});
