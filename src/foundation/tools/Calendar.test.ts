/*
 * Checks period boundaries and the next clock time on one fixed calendar, with all times written
 * and compared in UTC.
 */
import { expect, test } from 'vitest';
import { Calendar, type Period } from './Calendar';

/** Two hours ahead of UTC, and days begin at five: that is at 03:00 UTC. */
const calendar = new Calendar(120, 5);
/**
 * The "Z" keeps the results independent of the time zone of the machine that runs the tests.
 */
const at = (date: string) => Date.parse(`${date}Z`);
const text = (time: number) => new Date(time).toISOString().slice(0, 16);

// An end is the start of the next period. The last row lies before the first Monday of 2024, so
// its span has index -1, which needs rounding down rather than towards zero.
test.each<[Period, string, string, string]>([
  ['day', '2024-02-29T02:59', '2024-02-28T03:00', '2024-02-29T03:00'],
  ['day', '2024-02-29T03:00', '2024-02-29T03:00', '2024-03-01T03:00'],
  ['week', '2026-01-01T12:00', '2025-12-29T03:00', '2026-01-05T03:00'],
  ['month', '2026-01-01T02:00', '2025-12-01T03:00', '2026-01-01T03:00'],
  ['year', '2025-12-31T12:00', '2025-01-01T03:00', '2026-01-01T03:00'],
  [14, '2024-01-20T12:00', '2024-01-15T03:00', '2024-01-29T03:00'],
  [14, '2023-12-31T12:00', '2023-12-18T03:00', '2024-01-01T03:00'],
])('the %s of %s goes from %s to %s', (period, time, start, end) => {
  expect([calendar.startOf(period, at(time)), calendar.endOf(period, at(time))].map(text)).toEqual([start, end]);
});

// Sunday 00:30 on the server's clock is still Saturday 22:30 in UTC, so weekdays must be judged on
// the server's clock.
test('the next time of the clock comes on the right weekday, and never at once again', () => {
  const sunday = calendar.next(at('2026-01-01T12:00'), [0, 30], [7]);
  expect(text(sunday)).toBe('2026-01-03T22:30');
  expect(text(calendar.next(sunday, [0, 30], [7]))).toBe('2026-01-10T22:30');
  expect(calendar.dateOf(sunday)).toEqual([2026, 1, 4, 0, 30]);
});
