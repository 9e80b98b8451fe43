/*
 * Connects the game with the activity object of an Android app. Calls go out through one function
 * as a method name with text arguments; later answers come back through this class, which init
 * makes global. Login is such a round trip, from init to onLoginFinished and the kept callback,
 * and store queries find their way back by number. Many other members are made by two factories
 * below the class: one for calls without an answer, one for calls with a fallback.
 */
import { device } from '../engine/device';
import { AppMain } from '../foundation/AppMain';
import { AppConst } from '../foundation/settings/AppConst';
import { buildSettings } from '../foundation/settings/buildSettings';
import { logger } from '../foundation/tools/logger';
import { type LoginCallback, parsed, platform } from './platformObjects';
import { describeRole, productColumn } from './player';

/** Google Play builds: static methods of the Android app's main activity. Elsewhere calls do nothing. */
export class ZELASDKHelper {
  static sdkInfo: { uid: string; token: string } | undefined;
  private static cbLogin: LoginCallback | undefined;

  static init(cb: LoginCallback, owner?: unknown): void {
    // The owner is bound now because the answer comes later, from an app that knows nothing of it.
    // init has to run before the app can report a login.
    ZELASDKHelper.cbLogin = cb.bind(owner);
    // The app answers through this global name.
    Object.assign(globalThis, { ZELASDKHelper });
    // Sent ahead of the check for the app; without an activity object it does nothing.
    ZELASDKHelper.adjustEventSdkOpenDlg();
    // In the app nothing is called back here: the result arrives in onLoginFinished.
    if (platform.ZELAndroidActivity) return void call('login');
    logger.error('Google Play login: the app put no activity object on the page');
    ZELASDKHelper.cbLogin(true);
  }

  /** Called by the app. */
  static onLoginFinished(status: string, json: string): void {
    if (status === 'success') {
      // Stored before the callback runs, so that the callback can read it. If parsed yields
      // nothing, the previous login data stays.
      ZELASDKHelper.sdkInfo = parsed<{ uid: string; token: string }>(json) ?? ZELASDKHelper.sdkInfo;
      ZELASDKHelper.cbLogin?.(false);
    } else if (['cancel', 'failed', 'initfailed'].includes(status)) {
      // Other words, such as "waiting", match neither branch and leave the callback waiting for a
      // final status. The callback isn't cleared, so a later login answer calls it again.
      ZELASDKHelper.cbLogin?.(true);
    }
  }

  /** Called by the app. */
  static onLogout(): void {
    device.restart();
  }

  static setGameRoleInfo(): void {
    call('submitRoleInfo', describeRole());
  }

  static recharge(payId: number, order: string, amount: number): void {
    // The column android1 holds the store's product id. A row without one can't be ordered here,
    // so nothing is sent.
    const goodsId = productColumn(payId, 'android1');
    if (!goodsId) return;
    const role = describeRole();
    // The amount arrives in hundredths and leaves as a number, not as text: 650 becomes 6.5.
    const payOrder = {
      productOrderId: order,
      goodsId,
      orderSubject: productColumn(payId, 'info'),
      amount: amount / 100,
      suggestCurrency: 'USD',
      extrasParams: role.serverId,
      skuType: '',
      callbackURL: AppConst.GP_PAY_CB_URL,
    };
    // Order and role travel as two separate JSON texts, in this sequence.
    call('pay', payOrder, role);
  }

  static logout(): void {
    call('logout');
  }

  static aihelpShow(): void {
    call('aihelpShow');
  }

  static bindUser(type: string): void {
    call('bindUser', type);
  }

  static tapDBPaySuccess(orderId: string, product: string, amount: number): void {
    call('tapDBPaySuccess', { orderId, product, amount, currencyType: 'USD', payment: '' });
  }

  // --- attribution events

  static trackAdjustEvent(token: string): void {
    // An event for which the build settings hold no token is skipped.
    if (token) call('trackAdjustEvent', token);
  }

  /**
   * Goes around the build check in trackInStore, so it is also sent where the events below are
   * held back. The arrow functions read their setting at the time of the call.
   */
  static readonly adjustEventSdkOpenDlg = () => ZELASDKHelper.trackAdjustEvent(buildSettings.adjustSdkOpenDlg);
  static readonly adjustEventCreateRole = () => trackInStore(buildSettings.adjustCreateRole);
  static readonly adjustEventFirstPay = () => trackInStore(buildSettings.adjustFirstPay);
  static readonly adjustEventFirstBattleStart = () => trackInStore(buildSettings.adjustFirstBattleStart);
  static readonly adjustEventFirstBattleEnd = () => trackInStore(buildSettings.adjustFirstBattleEnd);
  static readonly adjustEventHotStart = () => trackInStore(buildSettings.adjustHotStart);
  static readonly adjustEventHotEnd = () => trackInStore(buildSettings.adjustHotEnd);
  static readonly adjustEventEnterArea = () => trackInStore(buildSettings.adjustEnterArea);

  // --- what else the app offers

  static readonly setDebugMod = command('setDebugMod');
  static readonly showFloatView = command('showFloatView');
  static readonly closeFloatView = command('closeFloatView');
  static readonly enterUserCenter = command('enterUserCenter');
  static readonly facebookSharePost = command('facebookSharePost');
  static readonly showInToast = command('showInToast');
  static readonly openBrowser = command('openBrowser');
  static readonly CopyText = command('CopyText');
  /**
   * These return the app's answer within the same call; the second argument is what the caller
   * gets when there is none.
   */
  static readonly getDeviceId = question('getDeviceId', '');
  static readonly getCountryInfo = question('getCountryInfo', '');
  static readonly getSystemVersions = question('getSystemVersions', '');
  static readonly getNetType = question('getNetType', '');
  static readonly getLocalLanguage = question('getLocalLanguage', '');
  static readonly getAppPackage = question('getAppPackage', '');
  static readonly getAppName = question('getAppName', '');
  static readonly getAppVersion = question('getAppVersion', 0);
  static readonly getAppVersionName = question('getAppVersionName', '');
  static readonly isQuickInit = question('isQuickInit', false);

  static getUser(): unknown {
    // No answer is replaced by the text of an empty record, so parsed is never given the word
    // "undefined" for it.
    return parsed(String(call('getUser') ?? '{}'));
  }

  static trackAdjustEventPay(orderId: string, amount: number, currency: string): void {
    call('trackAdjustEventPay', { eventToken: '', orderId, amount, currency });
  }

  /**
   * Open callbacks, each at the index that went out as the number of its question.
   */
  private static readonly skuQueries: ((answer: unknown) => void)[] = [];

  /** Asks the store about products; the answer comes back with the number of the question. */
  static queryGoogleSkuV5(query: object, cb: (answer: unknown) => void): void {
    // push returns the new length, so the first query gets number 0 and the second 1. The callback
    // is stored before the call, so it is found even if the app answers at once.
    const number = ZELASDKHelper.skuQueries.push(cb) - 1;
    call('queryGoogleSkuV5', String(number), query);
  }

  /** Called by the app. */
  static onQueryGoogleSkuV5Result(number: number | string, json: string): void {
    // The number may come back as text. One that is unknown or already answered finds an empty
    // slot and is ignored.
    ZELASDKHelper.skuQueries[Number(number)]?.(parsed(json));
    // delete empties the slot but keeps the array's length. Removing the element with splice would
    // shift the later callbacks away from their numbers.
    delete ZELASDKHelper.skuQueries[Number(number)];
  }

  /** Called by the app; subscriptions count on the server alone. */
  static onGooglePlaySub(): void {}

  /** The review switch: true turns the hot update off for installs that no campaign brought. */
  static checkBackAndCloseHot(cb: (back: boolean) => void): void {
    // Looks every 200 ms whether the attribution listener has answered. Without an activity object
    // there is nothing to wait for, and the first tick goes on.
    const timer = setInterval(() => {
      if (platform.ZELAndroidActivity && !call('getAdjustListenerStaus')) return;
      clearInterval(timer);
      // Letter case doesn't matter: "Organic" and "ORGANIC" both go on to the switch file, while
      // another network ends with false.
      const network = String(call('getAdjustNetwork') ?? '');
      if (network.toLowerCase() !== 'organic') return cb(false);
      const url = AppConst.GP_USER_SOURCE_CURL_URL;
      if (!url) return cb(true);
      // The file decides for organic installs: { back: false } gives false, and so does a file
      // without that field. If no file arrives, the answer is true, as it is without an address.
      AppMain.Invoke.Http.getRequest(url, { t: device.now() }, (file) => cb(file ? !!file.back : true));
    }, 200);
  }
}

type Argument = string | object;

/** Records travel as JSON text. */
function call(method: string, ...args: Argument[]) {
  // Text stays as it is, because JSON.stringify would put a second pair of quotes around it.
  const texts = args.map((arg) => (typeof arg === 'string' ? arg : JSON.stringify(arg)));
  // Gives undefined both without an activity object and when the app doesn't have this method.
  // Calling it as a member keeps the activity object as its "this".
  return platform.ZELAndroidActivity?.[method]?.(...texts);
}

/**
 * A function declaration on purpose, like question below: the static fields of the class run these
 * while the module loads, and a const at this place wouldn't be ready yet.
 */
function command(method: string) {
  return (...args: Argument[]): void => {
    call(method, ...args);
  };
}

/** A question to the app, and its answer where there is no app. */
function question<Answer extends string | number | boolean>(method: string, otherwise: Answer) {
  // Just null and undefined give way to the fallback; an answer of 0 or false is kept. The cast
  // converts nothing, so the value has the type that the app gave it.
  return (): Answer => (call(method) as Answer | undefined) ?? otherwise;
}

/**
 * Both conditions have to hold, the flag and this one platform name; in other builds the token is
 * dropped.
 */
function trackInStore(token: string): void {
  if (AppConst.GP_TEST_PASS && AppConst.PLATFORM_NAME === 'gp-zelmo2') ZELASDKHelper.trackAdjustEvent(token);
}
