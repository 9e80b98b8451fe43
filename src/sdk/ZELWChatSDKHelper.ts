/*
 * Serves the mini-game build through two objects: the SDK manager handles login, orders, role
 * reports and phone numbers, while the platform interface wx gives system data, dialogs, restarts
 * and updates. Either can be missing, and old platform versions lack some functions, so the
 * methods test for what they need before using it. Where a function is too new for the player's
 * platform, a dialog usually asks for an upgrade.
 */
import { i18nMgr } from '../foundation/i18n/i18nMgr';
import { AppConst } from '../foundation/settings/AppConst';
import { buildSettings } from '../foundation/settings/buildSettings';
import { logger } from '../foundation/tools/logger';
import { type LoginCallback, type MiniGameSDK, platform } from './platformObjects';
import { centsToText, describePlayer, productColumn } from './player';

/**
 * The two texts differ in what they name as impossible: this one is for payments and updates, the
 * next for restarts.
 */
const oldVersion = '当前微信版本过低，无法使用该功能，请升级到最新微信版本后重试。';
const oldVersionRestart = '当前微信版本过低，无法自动重开小游戏，请升级到最新微信版本后重试。';

/** Mini-game builds: the manager of the mini-game SDK and the platform's own interface. */
export class ZELWChatSDKHelper {
  static sdkInfo: { uid: string; token: string; openId: string; username: string } | undefined;

  static init(cb: LoginCallback, owner?: unknown): void {
    const sdk = platform.ZELMiniGameSDK;
    if (!sdk) {
      logger.error('mini-game login: the SDK manager is missing');
      return cb.call(owner, true);
    }
    sdk.init({ key: buildSettings.miniGameSdkKey, isTest: AppConst.APP_PLATFORMWCTEST });
    sdk.login((answer) => {
      // Only an answer with a uid leads to the callback. The failure value true is used solely for
      // a missing manager.
      if (!answer?.uid) return;
      const { uid, token, openId, username } = answer;
      ZELWChatSDKHelper.sdkInfo = { uid, token, openId, username };
      cb.call(owner, false);
    });
  }

  static pay(payId: number, order: string, amount: number): void {
    const { wx, ZELMiniGameSDK: sdk } = platform;
    if (!wx || !sdk) return;
    // Tests for the functions themselves, not for a version number. One missing function is enough
    // to stop the payment, even if this device's way of paying wouldn't use it.
    if (!wx.getSystemInfoSync || !wx.requestMidasPayment || !wx.openCustomerServiceConversation) {
      return wx.showModal({ title: '提示', content: oldVersion });
    }
    const { system } = wx.getSystemInfoSync();
    // Without a system name the way of paying can't be chosen, so no order is sent.
    if (!system) return;
    const payOrder = miniGameOrder(payId, order, amount);
    // "Android 14" pays directly; another system, such as "iOS 17", takes the same order to the
    // service conversation.
    if (system.includes('Android')) sdk.pay(payOrder);
    else sdk.openService(payOrder);
  }

  static setUserInfo(): void {
    // The player is described inside the timer, so the report shows the state one second after the
    // call.
    setTimeout(() => {
      const { userId, nickname, diamonds, gameId, serverName, level } = describePlayer();
      platform.ZELMiniGameSDK?.setRole({
        userRoleId: userId,
        userRoleName: nickname,
        userRoleBalance: diamonds,
        serverId: gameId,
        serverName,
        userLevel: level,
      });
    }, 1000);
  }

  static restartMiniProgram(): void {
    const { wx } = platform;
    // The message appears just when the platform is there but lacks the function; outside the
    // platform nothing happens.
    if (wx?.restartMiniProgram) wx.restartMiniProgram();
    else wx?.showModal({ title: '提示', content: oldVersionRestart });
  }

  static checkForUpdate(): void {
    const { wx } = platform;
    // Gives undefined for a missing platform as well as for a missing function; the dialog below
    // can appear in the second case only.
    const updates = wx?.getUpdateManager?.();
    if (!updates) return wx?.showModal({ title: '提示', content: oldVersion });
    updates.onCheckForUpdate(({ hasUpdate }) => {
      if (!hasUpdate) return;
      // The handlers for the download are set once an update is known to exist.
      updates.onUpdateReady(() =>
        wx?.showModal({
          title: '更新提示',
          content: '新版本已经准备好了，点击确定更新!',
          showCancel: false,
          // The dialog has a single button, and the update waits for it, because applyUpdate
          // restarts the game.
          success: ({ confirm }) => confirm && updates.applyUpdate(),
        }),
      );
      // A failed download just informs the player; the running version stays in use.
      updates.onUpdateFailed(() =>
        wx?.showModal({
          title: '新的版本下载失败',
          content: '请重新打开，如出现异常，请您删除当前小程序，重新搜索打开',
        }),
      );
    });
  }

  /** 1 on Android devices. */
  static getSystemInfo(): 0 | 1 {
    // 0 covers other systems as well as a system that can't be read.
    return platform.wx?.getSystemInfoSync?.().system?.includes('Android') ? 1 : 0;
  }

  static getLaunchParam() {
    return platform.wx?.getEnterOptionsSync?.();
  }

  static getLaunchScene(): number {
    // 0 means that no launch scene could be read.
    return platform.wx?.getEnterOptionsSync?.().scene ?? 0;
  }

  /**
   * The argument types are taken from the SDK's declaration, so a change there shows up in the
   * callers when they are compiled.
   */
  static sendSMS(...args: Parameters<MiniGameSDK['sendSMS']>): void {
    platform.ZELMiniGameSDK?.sendSMS(...args);
  }

  static bindPhone(...args: Parameters<MiniGameSDK['bindPhone']>): void {
    platform.ZELMiniGameSDK?.bindPhone(...args);
  }
}

function miniGameOrder(payId: number, order: string, amount: number) {
  const { gameId, userId, nickname, serverName, level } = describePlayer();
  const info = productColumn(payId, 'info');
  // The product text serves as both subject and description, and gameId as both serverId and
  // extrasParams. An amount of 600 becomes the text 6.00.
  return {
    cpOrderNo: order,
    subject: info,
    desc: info,
    goodsId: payId,
    amount: centsToText(amount),
    extrasParams: gameId,
    userRoleId: userId,
    userRoleName: nickname,
    serverId: gameId,
    serverName: i18nMgr._getLabel(serverName),
    userLevel: level,
    callbackUrl: buildSettings.miniGamePayCallback,
  };
}
