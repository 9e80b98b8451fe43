/*
 * Runs purchase counts, gift lists, red dots and orders through `netPayHelper`, against a small
 * config, a fixed server time and a mocked connection. The setup before each test puts the
 * services, tables and player back, so a test may change the player record and the storage freely.
 * Requests end in the mock `request`; the last test takes the reply handler from its arguments and
 * calls it to play the server.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { ReminderProfessionType } from '../../data/reminders/ReminderProfessionType';
import { ReminderProxy } from '../../data/reminders/ReminderProxy';
import { userData } from '../../data/userData';
import { device } from '../../engine/device';
import { AppMain } from '../../foundation/AppMain';
import { ConfigManager } from '../../foundation/config/ConfigManager';
import { AppConst } from '../../foundation/settings/AppConst';
import { hour } from '../../foundation/tools/Calendar';
import { platform } from '../../sdk/platformObjects';
import { setFeatures } from '../features';
import { netPayHelper } from './netPayHelper';

/** Thursday the 10th, noon; game days start at 5. */
const now = Date.UTC(2030, 0, 10, 12);

const user = () => userData.getInstance();
const request = vi.fn();

beforeEach(() => {
  AppMain.use({
    userData: user,
    Config: () => ConfigManager.getInstance(),
    PrincipalLineMgr: () => ({ GetFinishChapterLev: () => [3, 2] }) as never,
    Bag: () => ({ getPropertyCount: () => 0 }) as never,
    Net: () => ({ request }) as never,
  });
  // Among the daily gifts, 12 opens by its chapter although VIP 2 is below 5, 13 lies one stage
  // beyond the finished 3-2, 14 asks for level 50, 15 names a payment that has no row, and 16
  // needs exactly the floor 9 that is reached.
  AppMain.Invoke.Config.take({
    tables: {
      public: [{ name: 'refreshTimeDelay', value: [5] }],
      pay: [
        { id: 1, type: 101, price: 600 },
        { id: 2, type: 102, price: 0 },
        { id: 3, type: 104, price: 600, info: 'crate', ios1: 'shop.crate', android1: 'crate' },
      ],
      rechargeDaily: [
        { id: 11, sort: 2, pay: 2, limit_buy: 1 },
        { id: 12, sort: 1, pay: 1, limit_buy: 1, vip_limit: 5, main_limit: [3, 2] },
        { id: 13, sort: 0, pay: 1, limit_buy: 1, vip_limit: 5, main_limit: [3, 3] },
        { id: 14, sort: 0, pay: 1, limit_buy: 1, level_bottom: 50 },
        { id: 15, sort: 0, pay: 99, limit_buy: 1 },
        { id: 16, sort: 3, pay: 1, limit_buy: 1, virtual_limit: [1, 9] },
      ],
      rechargeOpen: [
        { id: 31, limit_buy: 1 },
        { id: 32, pay: 1, limit_buy: 1 },
      ],
    },
  });
  // Without an offset, noon in `now` is noon in the game, whose day began at 05:00.
  user().setServerUtcOffset(0);
  user().setServerTime(now);
  user().setUserInfo({ userId: 5, level: 10, vip: 2, payData: {} });
  setFeatures({ getPveProgress: () => 9 });
  // Saving the seen gifts of user 5 writes to this key; if it stayed, they would no longer count
  // as new.
  device.storage.removeItem('rechargeDaily_5');
  request.mockReset();
});

test('purchases count in their period', () => {
  // Eight hours back is 04:00, still the game day before, so both purchases of row 2 have lapsed.
  // 200 hours back is the 2nd at 04:00, within the same month.
  const payData = {
    '101-0': { 1: 4 },
    '102-0': { time: now - 8 * hour, exchangeArr: [2, 2] },
    '104-0': { time: now - 200 * hour, exchangeArr: [3] },
  };
  user().setUserInfo({ payData });
  expect([1, 2, 3, 77].map(netPayHelper.getBuyNum)).toEqual([4, 0, 1, 0]);
  for (const payId of [1, 2, 3]) netPayHelper.paySuccUpdateRechargeData(payId);
  // Row 2 starts again at 1 because its lapsed ids are dropped; the others go up by one.
  expect([1, 2, 3].map(netPayHelper.getBuyNum)).toEqual([5, 1, 2]);
});

test('a gift list holds what the player may see, unseen gifts first', () => {
  const list = () => netPayHelper.getRechargeGiftListByTableName('rechargeDaily').map(({ id, bNew }) => [id, bNew]);
  expect(list()).toEqual([
    [12, true],
    [11, true],
    [16, true],
  ]);
  // 12 has the lowest `sort` of the three, yet goes last once it is seen.
  device.storage.setItem('rechargeDaily_5', JSON.stringify({ 12: 1 }));
  expect(list()).toEqual([
    [11, true],
    [16, true],
    [12, false],
  ]);
  netPayHelper.saveShowIds();
  expect(list().some(([, bNew]) => bNew)).toBe(false);
});

test('a free pack of the opening days has a dot until it is claimed; one with a price has none', () => {
  netPayHelper.registerReminder();
  // Row 0 asks for the whole list. 31 names no payment and so is free, while 32 costs 600.
  const dots = () => [0, 31, 32].map((row) => ReminderProxy.getReminderCount(ReminderProfessionType.rechargeOpen, row));
  user().setUserInfo({ createRoleGiftData: { endTime: now + hour, rewardMap: {} } });
  expect(dots()).toEqual([1, 1, 0]);
  user().setUserInfo({ createRoleGiftData: { rewardMap: { 31: 1 } } });
  expect(dots()).toEqual([0, 0, 0]);
});

test('a paid order goes to the channel of the build, a free one does not', () => {
  const call = vi.fn((command: string, _json: string) =>
    command === 'zelGetAttribution' ? 'key,app,install,ad,7,bundle,iOS' : '',
  );
  platform.ZELIOSBridge = { call };
  AppConst.PLATFORM_NAME = 'ios-zelmo2';
  const cb = vi.fn();
  netPayHelper.pay(3, cb, { af_param: 'mine' });
  const [route, message, onReply] = request.mock.calls[0];
  expect(route).toBe('game.payHandler.pay');
  expect(message).toMatchObject({ payId: 3, ext: { af_param: 'mine', tapdb_param: { index: '7' } } });

  // A refusal doesn't reach the callback, which is why three replies make two calls.
  onReply({ code: 5001 });
  // `free` keeps this order from the channel even though its amount is above 0.
  onReply({ code: 200, result: { payId: 3, order: 'A1', amount: 600, free: true } });
  expect(call).not.toHaveBeenCalledWith('zelPay', expect.anything());
  onReply({ code: 200, result: { payId: 3, order: 'A2', amount: 600, free: false } });
  expect(cb).toHaveBeenCalledTimes(2);
  const order = JSON.parse(call.mock.calls.find(([command]) => command === 'zelPay')![1]);
  // The 600 cents become '6.00', and the product id is the row's `ios1`.
  expect(order).toMatchObject({ customorderId: 'A2', productId: 'shop.crate', amount: '6.00', payId: '3' });
});
