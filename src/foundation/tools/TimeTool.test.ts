/*
 * Checks the game calendar at the server's time, the day count of activities, and the short texts
 * for times and amounts. The setup hands one player and one config to `AppMain`, through which
 * `TimeTool` finds them. The tests share that player and its clock, so each one that depends on
 * the current time sets it first.
 */
import { beforeAll, expect, test } from 'vitest';
import { userData } from '../../data/userData';
import { AppMain } from '../AppMain';
import { ConfigManager } from '../config/ConfigManager';
import { CoinTool } from './CoinTool';
import { TimeTool } from './TimeTool';
import { getActivityOpenDay, getActivityTime } from './Util';

const player = new userData();
/** Server times below are read on the server's clock, 8 hours ahead. */
const at = (text: string) => Date.parse(`${text}+08:00`);
const text = (time: number) => player.getServerMomentBy(time).format('YYYY-MM-DD HH:mm');

// `TimeTool` makes its calendar anew on each use from the offset and refresh hour it finds, so
// both must be in place before the first test. The 480 minutes match the "+08:00" in `at`.
beforeAll(() => {
  const config = new ConfigManager();
  config.take({ tables: { public: [{ name: 'refreshTimeDelay', value: [5] }] } });
  AppMain.use({ Config: () => config, userData: () => player });
  player.setServerUtcOffset(480);
});

// 1 April 2024 is a Monday, so at 05:00 day, week and month all turn at once, while a minute
// earlier all three still belong to March.
test.each([
  // now, start of the day, week and month
  ['2024-03-31T04:59', '2024-03-30 05:00', '2024-03-25 05:00', '2024-03-01 05:00'],
  ['2024-03-31T05:00', '2024-03-31 05:00', '2024-03-25 05:00', '2024-03-01 05:00'],
  ['2024-04-01T04:59', '2024-03-31 05:00', '2024-03-25 05:00', '2024-03-01 05:00'],
  ['2024-04-01T05:00', '2024-04-01 05:00', '2024-04-01 05:00', '2024-04-01 05:00'],
  ['2025-01-01T00:30', '2024-12-31 05:00', '2024-12-30 05:00', '2024-12-01 05:00'],
])('the calendar at %s', (now, day, week, month) => {
  player.setServerTime(at(now));
  expect(text(TimeTool.getLastDayServerRefreshTime())).toBe(day);
  expect(text(TimeTool.getLastWeekServerRefreshTime())).toBe(week);
  expect(text(TimeTool.getLastMonthServerRefreshTime())).toBe(month);
  expect(TimeTool.getNextDayServerRefreshTime() - TimeTool.getLastDayServerRefreshTime()).toBe(86_400_000);
});

// 1 December 05:00 plus 31 days is exactly 1 January 05:00. A period includes its start, so this
// already counts as January.
test('the next month follows the calendar', () => {
  player.setServerTime(at('2024-12-31T12:00'));
  expect(text(TimeTool.getNextMonthServerRefreshTime())).toBe('2025-01-01 05:00');
  expect(text(TimeTool.getNextWeekServerRefreshTime())).toBe('2025-01-06 05:00');
});

// An activity that starts at 10:00 belongs to the game day begun at 05:00, so its second day comes
// after 19 hours, not 24.
test('days of an activity count from refresh to refresh', () => {
  player.setServerTime(at('2024-05-02T04:59'));
  expect(getActivityOpenDay([2024, 5, 1, 10, 0])).toBe(0);
  player.setServerTime(at('2024-05-02T05:00'));
  expect(getActivityOpenDay([2024, 5, 1, 10, 0])).toBe(1);
  // Counting starts at 05:00 on 2 May, not at noon, which makes exactly 3 days and leaves nothing
  // to round up.
  expect(Math.ceil(TimeTool.getDayDifferenceByRefresh(at('2024-05-02T12:00'), at('2024-05-05T05:00')))).toBe(3);
});

test('remaining and passed times', () => {
  const [second, minute, hour, day] = [1000, 60_000, 3_600_000, 86_400_000];
  expect(TimeTool.getStrHHmmss(hour + minute + second)).toBe('01:01:01');
  expect(TimeTool.getStrHHmmss(-5)).toBe('00:00:00');
  expect(getActivityTime(2 * day + 3 * hour)).toEqual({ str: '3_time7', params: ['2', '3'] });
  expect(getActivityTime(4 * minute + 5 * second, ['d', 'h', 'm'])).toEqual({ str: 'm', params: ['4', '5'] });
  expect([TimeTool.second2Day(1), TimeTool.second2Day(86_400), TimeTool.second2Day(-9)]).toEqual([1, 1, 0]);
  player.setServerTime(10 * day);
  // Day 10 less day 7 leaves 3 days. In the next line nothing has passed, yet the text says at
  // least 1 minute.
  expect(TimeTool.passTime((7 * day) / second)).toEqual(['ui_daysAgo', '3']);
  expect(TimeTool.passTime((10 * day) / second)).toEqual(['ui_minutesAgo', '1']);
});

// Digits are cut, not rounded: 12,999 stays at 12.9K. Counters shorten only from 100,000,000 on,
// so 1,234,567,890 turns into 1,234.5M there. What isn't a number counts as 0.
test.each([
  [9999, '9,999', '9,999'],
  [12_999, '12.9K', '12,999'],
  [2_300_000, '2.3M', '2,300,000'],
  ['1234567890', '1.2B', '1,234.5M'],
  [undefined as never, '0', '0'],
])('%s is written short as %s, in counters as %s', (amount, short, counter) => {
  expect(CoinTool.overLength(amount)).toBe(short);
  expect(CoinTool.carry(amount)).toBe(counter);
});
