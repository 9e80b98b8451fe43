/*
 * Covers the parts of userData that calculate or merge: the login record, game days, the
 * experience bar, VIP rights and server time. All tests share one store and its live record, so
 * each sets the fields it depends on. Times are given in UTC and expected in the server's zone.
 */
import { beforeEach, expect, test } from 'vitest';
import { useStores } from './testStores';

const { userData } = useStores({
  public: [{ name: 'refreshTimeDelay', value: [5] }],
  playerLevel: [
    { lev: 1, exp: 100 },
    { lev: 2, exp: 200 },
    { lev: 3, exp: 400 },
  ],
  vip: [{ id: 2, client_right: [14, 1, 0, 15, 3, 1] }],
});

// 480 minutes is UTC+8; without it the results would depend on the device's zone.
beforeEach(() => userData.setServerUtcOffset(480));

test('a login brings the whole record: what was lost while away is gone, what the client added stays', () => {
  const record = userData.getUserInfo();
  userData.setUserInfo({ userId: 1, titleMap: { 5: 0, 6: 0 } }, false);
  userData.setUserInfo({ originalUserStep: 3 });
  // The same player logs in again: titleMap is replaced as a whole, so 6 goes, while
  // originalUserStep isn't among the record's keys and stays.
  userData.setUserInfo({ userId: 1, titleMap: { 5: 0 } }, false);
  expect(record).toEqual({ userId: 1, titleMap: { 5: 0 }, originalUserStep: 3 });
  // Another userId empties the record first, the client's own key included. `record` still sees
  // it, as the object itself is never exchanged.
  userData.setUserInfo({ userId: 2 }, false);
  expect(record).toEqual({ userId: 2 });
});

test('the days since the role was made grow at the refresh hour', () => {
  // This is 04:30 on the 2nd for the server, before the refresh at 5, so the role's first game day
  // is still the 1st.
  userData.getUserInfo().createTime = Date.UTC(2030, 0, 1, 20, 30);
  const dayAt = (time: number) => {
    userData.setServerTime(time);
    return userData.getCreateUserDays();
  };
  // 04:59 and 05:00 on the 2nd in the server's time.
  expect([Date.UTC(2030, 0, 1, 20, 59), Date.UTC(2030, 0, 1, 21)].map(dayAt)).toEqual([1, 2]);
});

test('an experience bar goes from an old state to the current one', () => {
  userData.setUserInfo({ level: 3, levelExp: 100 });
  // The bar starts at 50 of 100, fills level 2 from end to end and stops at 100 of 400.
  expect(userData.getUpgradeInfoByLastLevel(1, 50)).toMatchObject({
    lastLevelExpTotal: 100,
    upgradeList: [
      { level: 1, progressStart: 0.5, progressEnd: 1 },
      { level: 2, progressStart: 0, progressEnd: 1 },
      { level: 3, progressStart: 0, progressEnd: 0.25, levelExp: 100, levelExpTotal: 400 },
    ],
  });
  userData.setUserInfo({ levelExp: 400 });
  const [full] = userData.getUpgradeInfoByLastLevel(3, 400).upgradeList;
  // The step's end is held at 0.999, since 1 would mean a level gained; getCurLevelProgress has no
  // such cap.
  expect(full.progressEnd).toBeLessThan(1);
  expect(userData.getCurLevelProgress()).toBe(1);
});

test('VIP rights are those of the level', () => {
  userData.setUserInfo({ vip: 2 });
  // Right 16 isn't in the row and gives 0.
  expect([14, 15, 16].map((right) => userData.getVipRightValue(right))).toEqual([1, 3, 0]);
  userData.setUserInfo({ vip: 0 });
  expect(userData.getVipRightValue(14)).toBe(0);
});

test('a date in the server’s time is right while the device changes to summer time, and keeps its instant', () => {
  // 01:30 to 03:30 at the device, half past three in the afternoon of the server.
  const change = Date.UTC(2030, 2, 10, 7, 30);
  const moment = userData.getServerMomentBy(change);
  expect([moment.format('YYYY-MM-DD HH:mm Z'), moment.valueOf()]).toEqual(['2030-03-10 15:30 +08:00', change]);
  // The 10th is a Sunday, so the ISO week's Monday is the 4th; 09:00 there is 01:00 UTC.
  const monday = moment.startOf('day').isoWeekday(1).hour(9);
  expect([monday.format('DD HH:mm'), monday.valueOf()]).toEqual(['04 09:00', Date.UTC(2030, 2, 4, 1)]);
  // Each further hour must move the server's hour by exactly one, with none skipped or repeated.
  const hours = Array.from({ length: 24 }, (_, i) => userData.getServerMomentBy(change + i * 3_600_000).hour());
  expect(hours).toEqual(Array.from({ length: 24 }, (_, i) => (15 + i) % 24));
});
