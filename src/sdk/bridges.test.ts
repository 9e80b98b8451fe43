/*
 * Checks the bridges against small fake platform objects, without an app or a real page. Every
 * test starts with the same player, guild and price table, and the platform objects named in a
 * list are deleted after each one. Answers from an app are simulated through the global names that
 * init sets, so the registration is tested along with the handling. Payments and reports are
 * judged by what reaches the fake object, mostly after parsing its JSON text.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { userData } from '../data/userData';
import { device } from '../engine/device';
import { AppMain } from '../foundation/AppMain';
import { ConfigManager } from '../foundation/config/ConfigManager';
import { AppConst } from '../foundation/settings/AppConst';
import { HVRSDKHelper } from './HVRSDKHelper';
import { platform } from './platformObjects';
import { TASDKManager } from './TASDKManager';
import { ZELASDKHelper } from './ZELASDKHelper';
import { ZELIOSSDKHelper } from './ZELIOSSDKHelper';
import { ZELSDKHelper } from './ZELSDKHelper';
import { ZELWChatSDKHelper } from './ZELWChatSDKHelper';

/** What the apps call, by the names that they know. */
const names = globalThis as unknown as {
  ZELASDKHelper: typeof ZELASDKHelper;
  ZELIOSSDKHelper: typeof ZELIOSSDKHelper;
  ZELSDKHelper: typeof ZELSDKHelper;
};
/**
 * Deleted after each test, so that the next one doesn't find a platform left behind by the last.
 */
const objects = ['ZELAndroidActivity', 'ZELIOSBridge', 'ZELWebView', 'ZELMiniGameSDK', 'wx', 'HVRWebSDK'] as const;

beforeEach(() => {
  AppMain.use({
    userData: () => userData.getInstance(),
    Config: () => ConfigManager.getInstance(),
    // "as never" lets an object with a single method pass for the whole manager. The count 120
    // returns below as gameBalance.
    Bag: () => ({ getPropertyCount: () => 120 }) as never,
    guildData: () => ({ getGuildData: () => ({ guildId: 9, name: 'Wolves', position: 2 }) }) as never,
  });
  // Row 1 has a store product and row 2 has none, which covers both outcomes of the Google Play
  // order.
  AppMain.Invoke.Config.take({
    tables: {
      pay: [
        { id: 1, info: 'crate', android1: 'crate.gp' },
        { id: 2, info: 'web' },
      ],
    },
  });
  // The values are picked to be recognisable after conversion: gender "1" appears as 女 and
  // createTime 1500 as 2 in the web-view report.
  userData.getInstance().setUserInfo({ userId: 5, nickname: 'Ada', level: 12, vip: 3, gender: '1', createTime: 1500 });
});

afterEach(() => {
  // Done here and not in the test itself, so that real timers return even after a failed
  // expectation.
  vi.useRealTimers();
  for (const name of objects) delete platform[name];
});

// Runs once per bridge, with no platform object in place.
test.each([HVRSDKHelper, ZELASDKHelper, ZELIOSSDKHelper, ZELSDKHelper, ZELWChatSDKHelper])(
  'without its platform, a login fails at once and payments do nothing',
  (bridge) => {
    const cb = vi.fn();
    bridge.init(cb);
    // Compares the whole list of calls, which proves the value true and also that the callback ran
    // exactly once before init returned.
    expect(cb.mock.calls).toEqual([[true]]);
    // The iOS bridge has neither method and is tested for its login alone. No expectation follows:
    // the payment passes if it doesn't throw.
    if ('recharge' in bridge) bridge.recharge(1, 'A1', 600);
    else if ('pay' in bridge) bridge.pay(1, 'A1', 600);
  },
);

test('Google Play: login answers, orders only for rows with a product of the store', () => {
  // Has just the two methods under test; calls to others are skipped by the optional call in the
  // bridge.
  const activity = { login: vi.fn(), pay: vi.fn() };
  platform.ZELAndroidActivity = activity;
  const cb = vi.fn();
  ZELASDKHelper.init(cb);
  names.ZELASDKHelper.onLoginFinished('success', '{"uid":"u1","token":"t1"}');
  names.ZELASDKHelper.onLoginFinished('cancel', '');
  names.ZELASDKHelper.onLoginFinished('waiting', '');
  // Three answers but two callbacks: "success" gives false, "cancel" gives true, and "waiting"
  // gives nothing.
  expect(cb.mock.calls).toEqual([[false], [true]]);
  // The later "cancel" hasn't removed the login data.
  expect(ZELASDKHelper.sdkInfo).toEqual({ uid: 'u1', token: 't1' });

  // Row 2 has no android1 column, so of these two orders just A2 reaches the app.
  ZELASDKHelper.recharge(2, 'A1', 600);
  ZELASDKHelper.recharge(1, 'A2', 650);
  expect(activity.pay).toHaveBeenCalledTimes(1);
  // The arguments are parsed one by one, since order and role are separate texts. The amount 650
  // is expected as 6.5.
  const [order, role] = activity.pay.mock.calls[0].map((json: string) => JSON.parse(json));
  expect(order).toMatchObject({ productOrderId: 'A2', goodsId: 'crate.gp', amount: 6.5, suggestCurrency: 'USD' });
  expect(role).toMatchObject({ roleId: '5', roleName: 'Ada', roleLevel: '12', vipLevel: '3' });
});

// The first row follows the file, the second has no file and falls back to true, and the third
// ignores its file because the install isn't organic. The differing spellings also test that case
// doesn't matter.
test.each([
  ['Organic', { back: false }, false],
  ['ORGANIC', undefined, true],
  ['campaign', { back: true }, false],
])('the hot update of an install from %s, switch file %j: off is %s', (network, file, expected) => {
  // Must come before checkBackAndCloseHot, or its interval would run on the real clock.
  vi.useFakeTimers();
  let isAnswered = false;
  // The function reads isAnswered at every poll, so changing the variable later is enough to
  // simulate the listener's answer.
  platform.ZELAndroidActivity = { getAdjustListenerStaus: () => isAnswered, getAdjustNetwork: () => network };
  AppConst.GP_USER_SOURCE_CURL_URL = 'http://host/gpsw.json';
  AppMain.use({
    Http: () => ({ getRequest: (_u: string, _p: object, cb: (a: unknown) => void) => cb(file) }) as never,
  });
  const cb = vi.fn();
  ZELASDKHelper.checkBackAndCloseHot(cb);
  // Enough for five ticks of 200 ms, and all of them must end early while the listener hasn't
  // answered.
  vi.advanceTimersByTime(1000);
  expect(cb).not.toHaveBeenCalled();
  isAnswered = true;
  // Again time for five ticks, but one callback is expected: the first tick has to stop the
  // interval.
  vi.advanceTimersByTime(1000);
  expect(cb.mock.calls).toEqual([[expected]]);
});

test('iOS: a login before and after the SDK is ready, a logout restarts', () => {
  // The bridge looks into this variable at each call, so assigning a new record changes the app's
  // answers. Commands without an entry get empty text.
  let answers: Record<string, string> = { zelIsReady: '0' };
  const call = vi.fn((command: string) => answers[command] ?? '');
  platform.ZELIOSBridge = { call };
  const cb = vi.fn();
  ZELIOSSDKHelper.init(cb);
  // With "0" for zelIsReady, init stops without a window; this event is what opens it.
  names.ZELIOSSDKHelper.onNative('initResult', '{}');
  expect(call).toHaveBeenLastCalledWith('zelShowLogin', '{}');
  names.ZELIOSSDKHelper.onNative('loginResult', '{"loginToken":"t","user_id":"u"}');
  expect(ZELIOSSDKHelper.sdkInfo).toEqual({ loginToken: 't', user_id: 'u' });
  answers = { zelIsReady: '1', zelGetUserId: 'u2', zelGetLoginToken: 't2' };
  ZELIOSSDKHelper.init(cb);
  // The second init finds a known user and calls back by itself, so there are two successes in
  // total and the user is now u2.
  expect([cb.mock.calls, ZELIOSSDKHelper.sdkInfo?.user_id]).toEqual([[[false], [false]], 'u2']);

  // Replaced by an empty function, so the test sees the call without a restart taking place.
  const restart = vi.spyOn(device, 'restart').mockImplementation(() => {});
  ZELIOSSDKHelper.onNative('logoutResult', '{}');
  expect(restart).toHaveBeenCalledOnce();
});

test('web view: login through its window, role report with the guild', () => {
  const page = {
    getSDKAuth: () => true,
    // The special answer 1, which getSaveWidth has to turn into 50. The empty login values below
    // force the login window.
    getSaveWidth: () => 1,
    getLoginToken: () => '',
    getUId: () => '',
    getUserName: () => '',
    showLoginUI: vi.fn(),
    setGameRoleInfo: vi.fn(),
    actForProduct: vi.fn(),
  };
  platform.ZELWebView = page as never;
  const cb = vi.fn();
  ZELSDKHelper.init(cb);
  // One window, no callback yet, and the translated width.
  expect([page.showLoginUI.mock.calls.length, cb.mock.calls.length, ZELSDKHelper.getSaveWidth()]).toEqual([1, 0, 50]);
  names.ZELSDKHelper.sdkReturn({ funcName: 'SDKCenter_onLoginResult', retValue: 't,u,Ada' });
  expect(ZELSDKHelper.sdkInfo).toEqual({ loginToken: 't', user_id: 'u', userName: 'Ada' });

  ZELSDKHelper.setGameRoleInfo('1');
  // Position 2 selects 副会长 from the list, and the creation time 1500 arrives as 2 seconds.
  expect(JSON.parse(page.setGameRoleInfo.mock.calls[0][0])).toMatchObject({
    partyRoleName: '副会长',
    partyId: 9,
    gameRoleGender: '女',
    gameBalance: 120,
    roleCreateTime: 2,
    isCreateRole: '1',
  });
  // Gets through because getSDKAuth answers true; 600 is expected as the text 6.00.
  ZELSDKHelper.recharge(2, 'A1', 600);
  expect(JSON.parse(page.actForProduct.mock.calls[0][0])).toMatchObject({
    amount: '6.00',
    cpProductId: 'A1',
    payId: '2',
  });
});

// The last row has no system name, so neither way of paying may be used.
test.each([
  ['Android 14', 'pay'],
  ['iOS 17', 'openService'],
  ['', undefined],
])('mini-game on "%s" pays through %s', (system, way) => {
  const sdk = { pay: vi.fn(), openService: vi.fn() };
  platform.ZELMiniGameSDK = sdk as never;
  const showModal = vi.fn();
  // openCustomerServiceConversation is left out at first, so the first payment must end in the
  // dialog and send no order.
  platform.wx = { showModal, getSystemInfoSync: () => ({ system }), requestMidasPayment: () => {} };
  ZELWChatSDKHelper.pay(2, 'A1', 600);
  expect([showModal.mock.calls.length, sdk.pay.mock.calls.length]).toEqual([1, 0]);

  platform.wx.openCustomerServiceConversation = () => {};
  ZELWChatSDKHelper.pay(2, 'A1', 600);
  // Keeps the operations that were called, so the comparison also fails if both ways were used.
  const used = Object.entries(sdk).filter(([, operation]) => operation.mock.calls.length);
  expect(used.map(([name]) => name)).toEqual(way ? [way] : []);
  if (way)
    expect(used[0][1].mock.calls[0][0]).toMatchObject({ cpOrderNo: 'A1', goodsId: 2, amount: '6.00', userLevel: '12' });
});

test('analytics sends the listed properties with the common ones, and nothing before it is on', () => {
  const client = { identify: vi.fn(), login: vi.fn(), init: vi.fn(), track: vi.fn() };
  const create = vi.fn(() => client);
  platform.ZELAnalyticsSDK = { create };
  // The disabled case has to come first: the client is a static field, and once set it would let
  // the event through.
  AppConst.TA_SDK_IS_USE = false;
  TASDKManager.init();
  TASDKManager.Ta_track_pvpQualifying({ win: 1 });
  expect(create).not.toHaveBeenCalled();

  AppConst.TA_SDK_IS_USE = true;
  TASDKManager.init();
  // "as never" gets the unlisted key past the type check, so that the filter has to drop it at run
  // time.
  TASDKManager.Ta_track_fb_cracks_progress({ chapter_id: 3, floor: 2, secret: 1 } as never);
  const [[name, properties]] = client.track.mock.calls;
  expect([name, properties.secret]).toEqual(['fb_cracks_progress', undefined]);
  // Level and vip_level come from the player set up before each test, not from the event.
  expect(properties).toMatchObject({ chapter_id: 3, floor: 2, level: 12, vip_level: 3, server_evn: 'web-mobile' });
});
