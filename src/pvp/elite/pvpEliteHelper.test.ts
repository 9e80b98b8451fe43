/*
 * Checks EliteCalendar against a small config: the stage at a given second, the days of a
 * tournament with the pause after it, and the names of the stages. Before each test the server is
 * set to UTC+8 and an age of 8 days; the tests then move its clock with at and its age with age.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { useStores } from '../../data/testStores';
import { hour } from '../../foundation/tools/Calendar';
import { serverListHelper } from '../../net/serverListHelper';
import { EliteCalendar } from './EliteCalendar';

const { userData } = useStores({
  unlock: [{ id: 50, level: 0, chapter: [], day: 0, vip: 0, text: '' }],
  pveEliteConfig: Object.entries({
    pveElite_serverDay: [7],
    pveElite_serverDay_cross: [30],
    pveElite_dayTime: [
      [3, 20, 0, 0],
      [6, 20, 0, 0],
    ],
    pveElite_dayTime_cross: [[7, 20, 0, 0]],
    pveElite_data1_2: [5],
    pveElite_data2_2: [4],
    pveElite_data3_2: [3],
    pveElite_adjustTime: [0],
    pveElite_readyTime: [10],
    pveElite_battleTime: [20],
    pveElite_accountsTime: [0],
  }).map(([id, value]) => ({ id, value })),
});

/** Saturday, 20:00 in the server's time. */
const start = Date.UTC(2030, 0, 5, 12);
/**
 * Twelve waves of 10 + 20 seconds make 360, and the tournament is expected to end 3 seconds later.
 */
const length = 363_000;
const at = (time: number) => void vi.spyOn(userData, 'getServerTime').mockReturnValue(time);
const age = (days: number) => void vi.spyOn(serverListHelper, 'getOpenServerDay').mockReturnValue(days);

beforeEach(() => {
  userData.setServerUtcOffset(480);
  age(8);
});

test('the tournament goes through its stages on the days of the server', () => {
  const stageAfter = (seconds: number) => {
    at(start + seconds * 1000);
    return EliteCalendar.getMatchProgressByCfg();
  };
  // The first round has 5 waves of 30 seconds, so second 150 still gives 256 and 151 gives 64. In
  // the last round the number halves with each wave, 8 at 271, 4 at 301 and 2 at 331, until 363
  // ends it.
  const stages = [-1, 1, 150, 151, 271, 301, 331, 362, 363].map(stageAfter);
  expect(stages).toEqual([0, 256, 256, 64, 8, 4, 2, 2, 0]);
  age(31);
  // At 31 days the cross timetable holds: nothing on Saturday, but 86 401 seconds later it is
  // Sunday, one second after the start.
  expect([stageAfter(1), stageAfter(86_401)]).toEqual([0, 256]);
  age(7);
  expect(stageAfter(1)).toBe(0);
});

// The pause ends 76 hours after Saturday's start: 4 hours to midnight and three full days.
test.each([
  ['Friday', start - 24 * hour, false, null],
  ['Saturday before', start - hour, true, null],
  ['while it runs', start + 1000, true, null],
  // Until the midnight before Wednesday, across the turn of the week.
  ['Saturday after', start + hour, true, [start + length, start + 76 * hour]],
  ['Sunday', start + 20 * hour, false, [start + length, start + 76 * hour]],
  ['Tuesday', start + 70 * hour, false, [start + length, start + 76 * hour]],
])('%s: a day of the tournament, and the pause after the last one', (_, time, isDay, pause) => {
  at(time);
  const { lastMatchEndTime, nextDayStartTime } = EliteCalendar.getMatchEndToNextAcitvityDay() ?? {};
  expect(EliteCalendar.isAcitvityDay()).toBe(isDay);
  // Friday lies in the pause after Wednesday's tournament, from 72 hours before the start plus the
  // length to Saturday's midnight, 20 hours before the start. That pair is worked out here, so the
  // null in Friday's row isn't used.
  expect(lastMatchEndTime ? [lastMatchEndTime, nextDayStartTime] : null).toEqual(
    time === start - 24 * hour ? [start - 72 * hour + length, start - 20 * hour] : pause,
  );
});

test.each([
  [null, 1, 1, '5_pvpElite700'],
  [1, 1, 4, '5_pvpElite701'],
  [1, 2, 3, '5_pvpElite702'],
  [1, 3, 2, '5_pvpElite705'],
  [1, 3, 3, '5_pvpElite703'],
  [1, 3, 4, '5_pvpElite702'],
  [1, 4, 1, '5_pvpElite700'],
])('state %s, round %d, wave %d is called %s', (state, round, wave, key) => {
  expect(EliteCalendar.getScheduleNameI18n(state, round, wave)[0]).toBe(key);
});
