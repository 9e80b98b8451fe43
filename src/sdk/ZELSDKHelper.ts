/*
 * Works with an object that an Android web view places on the page. init asks it for a known user
 * and finishes the login straight away, or opens the login window, whose result returns through
 * the global sdkReturn. Both ways pass a list of token, user id and name to finishLogin. Role
 * reports and pay orders start from the same block of player data and leave as JSON text.
 */
import { AppMain } from '../foundation/AppMain';
import { AppConst } from '../foundation/settings/AppConst';
import { logger } from '../foundation/tools/logger';
import { type LoginCallback, platform } from './platformObjects';
import { centsToText, describePlayer, productColumn } from './player';

/**
 * The index is the guild position: 2 gives 副会长. Entry 0 also serves players without a guild.
 */
const guildPositions = ['无', '会长', '副会长', '官员', '成员'];

/** Web builds of the first channel: an object that the Android web view puts on the page. */
export class ZELSDKHelper {
  static sdkInfo: { loginToken: string; user_id: string; userName: string } | undefined;
  private static cbLogin: LoginCallback | undefined;
  /**
   * The width as the web view gave it in init, or 0 before that; getSaveWidth interprets it.
   */
  private static saveWidth = 0;

  static init(cb: LoginCallback, owner?: unknown): void {
    ZELSDKHelper.cbLogin = cb.bind(owner);
    // The web view answers through this global name.
    Object.assign(globalThis, { ZELSDKHelper });
    const webView = authorised();
    if (!webView) {
      logger.error('web-view login: the page has no authorised SDK object');
      return cb.call(owner, true);
    }
    ZELSDKHelper.saveWidth = webView.getSaveWidth();
    const [loginToken, user_id, userName] = [webView.getLoginToken(), webView.getUId(), webView.getUserName()];
    // One empty value is enough to open the window instead. The values become text here, as they
    // are when they come from sdkReturn.
    if (loginToken && user_id && userName) ZELSDKHelper.finishLogin([loginToken, user_id, userName].map(String));
    else webView.showLoginUI();
  }

  /** Called by the web view. */
  static sdkReturn({ funcName, retValue }: { funcName: string; retValue: string }): void {
    // The parts must come as token, user id and name: "t,u,Ada". Calls with another funcName are
    // ignored.
    if (funcName === 'SDKCenter_onLoginResult') ZELSDKHelper.finishLogin(retValue.split(','));
  }

  /** "1" reports a role that was just created. */
  static setGameRoleInfo(isCreateRole: string): void {
    const guild = AppMain.Invoke.guildData.getGuildData();
    const { userId, gender, combat } = describePlayer();
    // Without a guild, partyId and partyRoleName become 无, and so does a position beyond the list.
    // Gender "1" is sent as 女, every other value as 男.
    const role = {
      ...buyer(),
      partyId: guild?.guildId || '无',
      gameRoleGender: gender === '1' ? '女' : '男',
      gameRolePower: combat,
      partyRoleId: userId,
      partyRoleName: guildPositions[guild?.position ?? 0] ?? '无',
      professionId: '0',
      profession: '无',
      friendlist: '无',
      isCreateRole,
    };
    // A role report needs just the object on the page, whereas a pay order also needs its
    // authorisation.
    platform.ZELWebView?.setGameRoleInfo(JSON.stringify(role));
  }

  static recharge(payId: number, order: string, amount: number): void {
    const payOrder = {
      ...buyer(),
      amount: centsToText(amount),
      cpProductId: String(order),
      productName: productColumn(payId, 'info'),
      payId: String(payId),
    };
    // Authorisation is asked for again with every order; without it the order isn't sent.
    authorised()?.actForProduct(JSON.stringify(payOrder));
  }

  static logout(): void {
    platform.ZELWebView?.logout();
  }

  /** Pixels beside a notch; the web view answers 1 for a notch whose width it doesn't know. */
  static getSaveWidth(): number {
    return ZELSDKHelper.saveWidth === 1 ? 50 : ZELSDKHelper.saveWidth;
  }

  static initAiHelp(): void {
    platform.ZELSupportSDK?.init({
      appKey: AppConst.ZELMO_AIHELP_APPKEY,
      domain: AppConst.ZELMO_AIHELP_DOMAIN,
      appId: AppConst.ZELMO_AIHELP_APPID,
      appName: platform.ZELWebView?.getAppName() ?? '',
      language: 'zh-CN',
      supportMode: 'showConversation',
      alwaysShowHumanSupport: true,
      user: {},
    });
  }

  /**
   * Takes the list by position, so both callers must keep to the same order. sdkInfo is filled
   * before the callback runs.
   */
  private static finishLogin([loginToken, user_id, userName]: string[]): void {
    ZELSDKHelper.sdkInfo = { loginToken, user_id, userName };
    ZELSDKHelper.cbLogin?.(false);
  }
}

/**
 * Returns the object itself instead of a yes or no, so callers get the check and the access in one
 * step. Being a const below the class is no problem, since it is used inside methods that run
 * after loading.
 */
const authorised = () => (platform.ZELWebView?.getSDKAuth() ? platform.ZELWebView : undefined);

/** The part that a role report and a pay order share. */
function buyer() {
  const { gameId, serverName, nickname, userId, diamonds, vip, level, createdSeconds } = describePlayer();
  return {
    serverID: gameId,
    serverName,
    gameRoleName: nickname,
    gameRoleID: userId,
    gameBalance: diamonds,
    vipLevel: vip,
    gameUserLevel: level,
    partyName: AppMain.Invoke.guildData.getGuildData()?.name || '无',
    roleCreateTime: createdSeconds,
  };
}
