import { device } from '../engine/device';
import { AppConst } from '../foundation/AppConst';
import { AppMain } from '../foundation/AppMain';
import { buildSettings } from '../foundation/buildSettings';
import { logger } from '../foundation/tools/logger';
import { type LoginCallback, platform } from './platformObjects';
import { describePlayer, productColumn } from './player';

/** Google Play builds: static methods of the Android app's main activity. Elsewhere calls do nothing. */
export class ZELASDKHelper {
  static sdkInfo: { uid: string; token: string } | undefined;
  private static cbLogin: LoginCallback | undefined;

  static init(cb: LoginCallback, owner?: unknown): void {
    ZELASDKHelper.cbLogin = cb.bind(owner);
    // The app answers through this global name.
    Object.assign(globalThis, { ZELASDKHelper });
    ZELASDKHelper.adjustEventSdkOpenDlg();
    if (platform.ZELAndroidActivity) return void call('login');
    logger.error('Google Play login: the app put no activity object on the page');
    ZELASDKHelper.cbLogin(true);
  }

  /** Called by the app. */
  static onLoginFinished(status: string, json: string): void {
    if (status === 'success') {
      try {
        ZELASDKHelper.sdkInfo = JSON.parse(json);
      } catch {
        logger.error('Google Play login: unreadable answer');
      }
      ZELASDKHelper.cbLogin?.(false);
    } else if (['cancel', 'failed', 'initfailed'].includes(status)) {
      ZELASDKHelper.cbLogin?.(true);
    }
  }

  /** Called by the app. */
  static onLogout(): void {
    device.restart();
  }

  static setGameRoleInfo(): void {
    call('submitRoleInfo', roleReport());
  }

  static recharge(payId: number, order: string, amount: number): void {
    const goodsId = productColumn(payId, 'android1');
    if (!goodsId) return;
    const { gameId } = describePlayer();
    const payOrder = {
      productOrderId: order,
      goodsId,
      orderSubject: productColumn(payId, 'info'),
      amount: amount / 100,
      suggestCurrency: 'USD',
      extrasParams: gameId,
      skuType: '',
      callbackURL: AppConst.GP_PAY_CB_URL,
    };
    call('pay', payOrder, roleReport());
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
    if (token) call('trackAdjustEvent', token);
  }

  static readonly adjustEventSdkOpenDlg = () => ZELASDKHelper.trackAdjustEvent(buildSettings.adjustSdkOpenDlg);
  static readonly adjustEventCreateRole = () => trackInStore(buildSettings.adjustCreateRole);
  static readonly adjustEventFirstPay = () => trackInStore(buildSettings.adjustFirstPay);
  static readonly adjustEventFirstBattleStart = () => trackInStore(buildSettings.adjustFirstBattleStart);
  static readonly adjustEventFirstBattleEnd = () => trackInStore(buildSettings.adjustFirstBattleEnd);
  static readonly adjustEventHotStart = () => trackInStore(buildSettings.adjustHotStart);
  static readonly adjustEventHotEnd = () => trackInStore(buildSettings.adjustHotEnd);
  static readonly adjustEventEnterArea = () => trackInStore(buildSettings.adjustEnterArea);

  /** The review switch: true turns the hot update off for installs that no campaign brought. */
  static checkBackAndCloseHot(cb: (back: boolean) => void): void {
    const timer = setInterval(() => {
      if (platform.ZELAndroidActivity && !call('getAdjustListenerStaus')) return;
      clearInterval(timer);
      const network = String(call('getAdjustNetwork') ?? '');
      if (network.toLowerCase() !== 'organic') return cb(false);
      const url = AppConst.GP_USER_SOURCE_CURL_URL;
      if (!url) return cb(true);
      AppMain.Invoke.Http.getRequest(url, { t: device.now() }, (file) => cb(file ? !!file.back : true));
    }, 200);
  }
}

/** Records travel as JSON text. */
function call(method: string, ...args: (string | object)[]) {
  const texts = args.map((arg) => (typeof arg === 'string' ? arg : JSON.stringify(arg)));
  return platform.ZELAndroidActivity?.[method]?.(...texts);
}

function trackInStore(token: string): void {
  if (AppConst.GP_TEST_PASS && AppConst.PLATFORM_NAME === 'gp-zelmo2') ZELASDKHelper.trackAdjustEvent(token);
}

function roleReport() {
  const { gameId, serverName, userId, nickname, level, vip } = describePlayer();
  return { serverId: gameId, serverName, roleId: userId, roleName: nickname, roleLevel: level, vipLevel: vip };
}
