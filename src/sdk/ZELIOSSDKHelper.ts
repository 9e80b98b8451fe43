/*
 * Talks to an iOS app through one bridge function, which takes a command name with JSON text and
 * answers with text. init finishes the login at once if the SDK is ready and already has a user;
 * otherwise a login window is shown and the result arrives as an event in onNative. Both ways end
 * in finishLogin, which stores the login and calls back. init also reads the package version,
 * which later selects the product column for payments.
 */
import { device } from '../engine/device';
import { AppMain } from '../foundation/AppMain';
import { AppConst } from '../foundation/settings/AppConst';
import { logger } from '../foundation/tools/logger';
import { type LoginCallback, parsed, platform } from './platformObjects';
import { centsToText, describePlayer, productColumn } from './player';

/** iOS builds: named commands to one class of the app. Elsewhere they answer nothing. */
export class ZELIOSSDKHelper {
  static sdkInfo: { loginToken: string; user_id: string } | undefined;
  private static cbLogin: LoginCallback | undefined;
  /**
   * Used until init has asked the app, and when the app gives no version. It becomes part of a
   * column name, so it mustn't be empty.
   */
  private static packageVersion = '1';

  static init(cb: LoginCallback, owner?: unknown): void {
    ZELIOSSDKHelper.cbLogin = cb.bind(owner);
    // The app answers through this global name.
    Object.assign(globalThis, { ZELIOSSDKHelper });
    // Asked before the check for the bridge, which does no harm: without a bridge the answer is
    // empty and "1" stays in use.
    ZELIOSSDKHelper.packageVersion = ZELIOSSDKHelper.sendToNative('getPackageVer') || '1';
    if (!platform.ZELIOSBridge) {
      logger.error('iOS login: the app put no bridge on the page');
      return cb.call(owner, true);
    }
    // Until the SDK is ready, its "initResult" event goes on from here.
    if (ZELIOSSDKHelper.sendToNative('zelIsReady') !== '1') return;
    // A user whom the SDK already knows gets in without a window. Both values are needed; if one
    // is missing, the window opens.
    const user_id = ZELIOSSDKHelper.sendToNative('zelGetUserId');
    const loginToken = ZELIOSSDKHelper.sendToNative('zelGetLoginToken');
    if (user_id && loginToken) ZELIOSSDKHelper.finishLogin({ loginToken, user_id });
    else ZELIOSSDKHelper.sendToNative('zelShowLogin');
  }

  /** Called by the app. */
  static onNative(event: 'initResult' | 'loginResult' | 'logoutResult', json: string): void {
    if (event === 'initResult') {
      ZELIOSSDKHelper.sendToNative('zelShowLogin');
    } else if (event === 'logoutResult') {
      // sdkInfo isn't cleared here; the logout relies on the restart.
      device.restart();
    } else if (event === 'loginResult') {
      const login = parsed<{ loginToken: string; user_id: string }>(json);
      // Copies just the two known fields, so further data in the answer doesn't get into sdkInfo.
      // Without a parsed login there is no callback.
      if (login) ZELIOSSDKHelper.finishLogin({ loginToken: login.loginToken, user_id: login.user_id });
    }
  }

  /**
   * The other methods reach the app through here. Without args the app still gets valid JSON, the
   * text {}. A missing bridge and a null answer both become empty text, so callers can simply test
   * the result for truth.
   */
  static sendToNative(command: string, args: object = {}): string {
    return platform.ZELIOSBridge?.call(command, JSON.stringify(args)) ?? '';
  }

  static getPackAgeVer(): string {
    return ZELIOSSDKHelper.packageVersion;
  }

  static getPhoneType(): string {
    return ZELIOSSDKHelper.sendToNative('zelGetPhoneType');
  }

  static getGoodWithParam(payId: number, order: string, amount: number): void {
    // The package version completes the column name: "1" reads ios1 and "2" would read ios2, so
    // packages can have different product ids. An amount of 600 is sent as the text 6.00.
    ZELIOSSDKHelper.sendToNative('zelPay', {
      customorderId: String(order),
      productId: productColumn(payId, `ios${ZELIOSSDKHelper.packageVersion}`),
      payId: String(payId),
      productName: productColumn(payId, 'info'),
      amount: centsToText(amount),
      serverID: describePlayer().gameId,
      payUrl: AppConst.CLIENT_PAYCALLBACK_URL,
    });
  }

  static setUserInfo(): void {
    const { userId, nickname, serverName, gameId, vip, level } = describePlayer();
    // The app uses names of its own: gameId goes out as serverId, vip as vipLv and level as lv.
    const role = { roleId: userId, roleName: nickname, serverName, serverId: gameId, vipLv: vip, lv: level };
    ZELIOSSDKHelper.sendToNative('zelSetRole', role);
  }

  /** What a paid order carries for the attribution services; empty outside the app. */
  static getAppsFlyerParam(row: { productId: number; amount: string; amountCoin: number }): object {
    const answer = ZELIOSSDKHelper.sendToNative('zelGetAttribution');
    if (!answer) return {};
    // The position alone gives each part its meaning, so the app has to keep this order. A comma
    // inside a value would shift those after it, and parts missing at the end are undefined.
    const [devKey, appId, installId, advertisingId, index, bundleIdentifier, os] = answer.split(',');
    const { userData } = AppMain.Invoke;
    const uid = userData.getUid();
    // The same purchase for two services under the same uid: the first record takes the row's
    // amount, the second its amountCoin.
    return {
      af_param: {
        app_id: appId,
        af_dev_key: devKey,
        appsflyer_id: installId,
        customer_user_id: uid,
        advertising_id: advertisingId,
        eventName: 'af_purchase',
        eventCurrency: 'CNY',
        eventTime: userData.getServerMoment().format('YYYY/MM/DD HH:mm:ss'),
        eventValue: { af_content_id: row.productId, af_revenue: row.amount },
        bundleIdentifier,
        os,
      },
      tapdb_param: {
        module: 'GameAnalysis',
        name: 'charge',
        index,
        identify: uid,
        properties: { amount: row.amountCoin, virtual_currency_amount: 0, currency_type: 'CNY' },
      },
    };
  }

  static logout(): void {
    ZELIOSSDKHelper.sendToNative('logout');
  }

  static accountReset(): void {
    ZELIOSSDKHelper.sendToNative('accountReset');
  }

  static copyText(text: { text: string }): void {
    ZELIOSSDKHelper.sendToNative('copyText', text);
  }

  static openAiHelpChat(): void {
    ZELIOSSDKHelper.sendToNative('zelOpenSupport');
  }

  // --- what else the app offers

  /** Pixels beside a notch. */
  static getSafeWidth(): number {
    // Text that isn't a number gives NaN, which || turns into 0; "44" gives 44.
    return Number(ZELIOSSDKHelper.sendToNative('zelGetSafeWidth')) || 0;
  }

  static openPage(url: string): void {
    ZELIOSSDKHelper.sendToNative('zelOpenPage', { url });
  }

  /** Tells the attribution service who logged in. */
  static reportLogin(): void {
    const { userId, nickname, serverName, gameId, level, vip, combat, diamonds } = describePlayer();
    // Power and balance are sent as text. If combat is missing, ?? prevents the word "undefined"
    // from being sent.
    ZELIOSSDKHelper.sendToNative('zelReportLogin', {
      roleId: userId,
      roleName: nickname,
      serverName,
      serverId: gameId,
      lv: level,
      vipLv: vip,
      power: String(combat ?? ''),
      balance: String(diamonds),
    });
  }

  /** Whether the player's address lies in a province or city of the mainland. */
  static checkRegion(cb: (isMainland: boolean) => void): void {
    AppMain.Invoke.Http.getRequest(AppConst.CLIENT_VERIFICATION_URL, {}, (answer) => {
      // The text must contain 市 or 省 and none of the three excluded names: 广东省 gives true, but 台湾省
      // gives false although it contains 省. Without a country the result is false.
      const country = String(answer?.country ?? '');
      cb(/[市省]/.test(country) && !/台湾|香港|澳门/.test(country));
    });
  }

  private static finishLogin(login: { loginToken: string; user_id: string }): void {
    // Set before the callback, which may read it. The callback is kept, so a further login calls
    // it again.
    ZELIOSSDKHelper.sdkInfo = login;
    ZELIOSSDKHelper.cbLogin?.(false);
  }
}
