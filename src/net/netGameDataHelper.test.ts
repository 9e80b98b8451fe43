/*
 * Tests how pushes from the server reach the stores and which events follow. The stores are mostly
 * replaced by recorders that write to one shared list, `calls`, so the tests can check order as
 * well as content. `push` plays the server by calling the handlers that netGameDataHelper
 * registered. The player record itself is the real userData singleton, so it lives on from one
 * test to the next.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { DELETE_MARKER } from '../data/mergeData';
import { PushedState } from '../data/PushedState';
import { ReminderProfessionType as Kind } from '../data/reminders/ReminderProfessionType';
import { ReminderProxy } from '../data/reminders/ReminderProxy';
import { userData } from '../data/userData';
import { AppMain } from '../foundation/AppMain';
import { Event } from '../foundation/EventManager';
import { setFeatures } from './features';
import { netGameDataHelper } from './netGameDataHelper';
import type { PushBody, PushName } from './protocol';

/**
 * Must outlive a single test: `addEvents` registers only the first time, so later tests use the
 * handlers stored then.
 */
const handlers = new Map<PushName, (msg: never) => void>();
const push = <P extends PushName>(name: P, msg: PushBody<P>) =>
  handlers.get(name)!.call(netGameDataHelper, msg as never);

/**
 * One list for stores, events and red dots, which is what makes their order visible.
 */
const calls: string[] = [];
const recorder = (name: string, known: Record<string, unknown> = {}) =>
  new Proxy(known, {
    // Any method can be called on a recorder. A known one returns its value and leaves no entry;
    // another one logs its name with the last argument, as in 'bag.mergeBagData true', and returns
    // undefined.
    get:
      (_, operation) =>
      (...args: unknown[]) =>
        known[String(operation)] ?? void calls.push(`${name}.${String(operation)} ${args.at(-1)}`),
  });
/**
 * `announceLogin` takes the keys of these four maps, so each must be an object.
 */
const emptyBag = { propMap: {}, equipMap: {}, chipMap: {}, heroMap: {} };

beforeEach(() => {
  // Comes before any push, so that the delayed count of the red dots runs on the fake clock.
  vi.useFakeTimers();
  AppMain.use({
    Net: () =>
      ({ on: (name: PushName, cb: (msg: never) => void) => handlers.set(name, cb), onCarrierData: () => {} }) as never,
    userData: () => userData.getInstance(),
    bagData: () => recorder('bag', { getBagData: emptyBag }) as never,
    heroData: () => recorder('heroes') as never,
    syncData: () => recorder('sync') as never,
    carrierData: () => recorder('carrier') as never,
    fetterData: () => recorder('fetters') as never,
    guildData: () => recorder('guild') as never,
    handbookData: () => ({ getHandBookInfo: () => ({}) }) as never,
  });
  netGameDataHelper.addEvents();
  vi.spyOn(ReminderProxy, 'changeValue').mockImplementation((kind) => void calls.push(`dot ${Kind[kind]}`));
  vi.spyOn(Event, 'emit').mockImplementation(((key: string) => void calls.push(`emit ${key}`)) as never);
  // Emptied in place, because the recorders hold on to this very array.
  calls.length = 0;
});

afterEach(() => {
  // Runs what is still waiting while the spies and the fake clock are in place, so that no delayed
  // count reaches the next test.
  vi.runOnlyPendingTimers();
  vi.restoreAllMocks();
  vi.useRealTimers();
});

test('an empty login push leaves the login waiting', () => {
  const cb = vi.fn();
  netGameDataHelper.setNotifyLoginDataCb(cb);
  push('on_login_data', {});
  push('on_login_data_not_protobuf', {});
  expect(cb).not.toHaveBeenCalled();
  // The first push with content calls the callback and clears it, so the next one finds none: one
  // call in all.
  push('on_login_data', { guildData: { guildId: 4, level: 2 }, userData: { userId: 5 } });
  push('on_login_data', { userData: { userId: 5 } });
  expect(cb).toHaveBeenCalledTimes(1);
});

test('parts of the player record reach their features; units are recomputed only for a new sync level', () => {
  const fort = vi.fn();
  setFeatures({ recordParts: { pveFortData: fort } });
  push('on_user_change', { heroSyncData: { syncLevel: 3 }, pveFortData: { sweepNum: 1 } });
  // Has no `syncLevel`, so it adds nothing to the one recompute of units that level 3 caused.
  push('on_user_change', { heroSyncData: { linkLevel: 2 } });
  expect(fort.mock.calls).toEqual([[{ sweepNum: 1 }, true]]);
  // The log entry ends with the missing argument, so only its start is compared.
  expect(calls.filter((call) => call.startsWith('heroes.upateAll'))).toHaveLength(1);
  // The store keeps what it is given: the whole part, not the piece that changed.
  expect(userData.getInstance().getUserInfo().heroSyncData).toEqual({ syncLevel: 3, linkLevel: 2 });
});

test('a part that is deleted whole empties its store; so does one that a new login no longer brings', () => {
  const fort = new PushedState('pveFortData');
  setFeatures({ recordParts: { pveFortData: (part) => fort.merge(part) } });
  // Taken before the login and compared after it, so the login must empty this same object and not
  // put a new one in its place.
  const record = userData.getInstance().getUserInfo();
  push('on_user_change', { userId: 5, pveFortData: { sweepNum: 1 }, titleMap: { 1: 0 } });
  push('on_user_change', { pveFortData: DELETE_MARKER as never });
  expect(fort.record).toEqual({});

  push('on_user_change', { pveFortData: { sweepNum: 2 } });
  netGameDataHelper.expectLogin();
  push('on_login_data', { guildData: { guildId: 4, level: 2 }, userData: { userId: 5 } });
  // Carries only a level: the guild id 4 from the push before must stay, and the record must not
  // be cleared a second time.
  push('on_login_data', { guildData: { level: 3 } });
  expect([fort.record, record]).toEqual([{}, { userId: 5, guildId: 4 }]);
});

test('whoever comes back hears of a new day and of a guild that is lost; another player does not', () => {
  const dialog = vi.spyOn(AppMain.Invoke, 'hearOfNewDay').mockImplementation(() => {});
  const bag = { propMap: {}, equipMap: {}, chipMap: {}, heroMap: {} };
  // This bag returns empty maps and logs nothing, which leaves only the news in question.
  AppMain.use({ bagData: () => ({ expectLogin: () => {}, getBagData: () => bag }) as never });
  const login = (userData: object, isReconnect: boolean) => {
    netGameDataHelper.expectLogin();
    push('on_login_data', { userData });
    calls.length = 0;
    // What a login asks for may change the record before it ends.
    push('on_user_change', { combat: 1 });
    netGameDataHelper.announceLogin(isReconnect);
    return calls.filter((call) => /new_day|setChangeData|GUILD_UPDATE_FLAG/.test(call));
  };
  const news = ['guild.setChangeData [object Object]', 'emit GUILD_UPDATE_FLAG', 'emit new_day'];
  expect(login({ userId: 5, loginDayCount: 3, guildId: 4 }, false)).toEqual([]);
  expect(login({ userId: 5, loginDayCount: 3, guildId: 4 }, true)).toEqual([]);
  // The day count goes from 3 to 4 and the guild id 4 is gone, so both are announced, the guild
  // first.
  expect(login({ userId: 5, loginDayCount: 4 }, true)).toEqual(news);
  // The day count differs here too, but a login that is no reconnect only sets what later ones are
  // compared with.
  expect(login({ userId: 6, loginDayCount: 1 }, false)).toEqual([]);
  expect(dialog).toHaveBeenCalledOnce();
});

test('a change of items is announced after the merge; then all red dots count again, once for all that comes with it', () => {
  vi.spyOn(ReminderProxy, 'changeAllReminder').mockImplementation(() => void calls.push('all dots'));
  push('on_bag_change', { propMap: { 3: { num: 1 } } });
  // The second change comes before the count is due, so a single 'all dots' at the end covers
  // both.
  vi.advanceTimersByTime(50);
  push('on_bag_change', { equipMap: { e1: { id: 4111 } } } as PushBody<'on_bag_change'>);
  vi.advanceTimersByTime(1000);
  expect(calls).toEqual([
    'bag.mergeBagData true',
    'emit change_bag',
    'emit change_bag_propertyList',
    'bag.mergeBagData true',
    'emit change_bag',
    'emit change_bag_equipList',
    'all dots',
  ]);
});
