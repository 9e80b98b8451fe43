/*
 * Checks which features UnlockManager holds open and what it announces as the player advances. One
 * table row per kind of condition, plus one without conditions and one with two, is tested against
 * a record that changes step by step. The steps build on each other, so their order matters.
 */
import { expect, test, vi } from 'vitest';
import { EventKeyEnum } from '../../foundation/EventKeyEnum';
import { Event } from '../../foundation/EventManager';
import { serverListHelper } from '../../net/serverListHelper';
import { useStores } from '../testStores';
import { UnlockManager } from './UnlockManager';

/**
 * Zeros and empty lists ask for nothing, so each row states only what it needs.
 */
const row = (id: number, conditions: object) => ({
  id,
  level: 0,
  chapter: [],
  day: 0,
  vip: 0,
  text: `lock${id}`,
  ...conditions,
});

const { userData } = useStores({
  unlock: [
    row(1, {}),
    row(2, { level: 10 }),
    row(3, { chapter: [1, 2] }),
    row(4, { level: 5, day: 7 }),
    row(5, { vip: 3 }),
  ],
  principal_chapter: [
    { id: 10001, chapter: 0, lev: 1 },
    { id: 10002, chapter: 1, lev: 1 },
    { id: 10003, chapter: 1, lev: 2 },
    { id: 10004, chapter: 1, lev: 3 },
  ],
});
const openServerDay = vi.spyOn(serverListHelper, 'getOpenServerDay').mockReturnValue(1);

/**
 * The constructor already reads the table, so this comes after useStores.
 */
const unlocks = UnlockManager.getInstance();
const open = () => [1, 2, 3, 4, 5, 99].filter((id) => unlocks.isUnlockByCfgId(id));

/**
 * The record must change before the event, because the listener compares what is open at that
 * moment.
 */
function change(record: Parameters<typeof userData.setUserInfo>[0]) {
  userData.setUserInfo(record);
  Event.emit(EventKeyEnum.change_userData, record);
}

test('every condition of a row must be met; what just opened is announced once', () => {
  const announced: number[][] = [];
  Event.on(EventKeyEnum.unlock_cfgids, (ids = []) => announced.push(ids));
  Event.emit(EventKeyEnum.login_succ);
  expect(open()).toEqual([1, 99]);

  // Row 4 has its level but not its day. Thread 10003 is level 2 of chapter 1, which is reached
  // but not finished, so row 3 stays locked.
  change({ level: 10, threadData: { threadId: 10003 } });
  expect(open()).toEqual([1, 2, 99]);
  change({ threadData: { threadId: 10004 } });
  expect(open()).toEqual([1, 2, 3, 99]);
  openServerDay.mockReturnValue(7);
  // The new day raises no event itself; row 4 is noticed together with row 5.
  change({ vip: 3 });
  expect(open()).toEqual([1, 2, 3, 4, 5, 99]);
  change({ vip: 4 });
  expect(announced).toEqual([[2], [3], [4, 5]]);
});

test('a lock tells what it waits for', () => {
  expect(unlocks.getI18nUnlockTips(3)).toEqual({ string: 'lock3', params: ['1', '2'] });
  expect(unlocks.getI18nUnlockTips(4)).toEqual({ string: 'lock4', params: ['5', '7'] });
  expect(unlocks.getI18nUnlockTips(99)).toBeNull();
});
