/*
 * Looks up, by the build's platform name, the object through which login, payment and support
 * reach one platform's helper. Each Channel is a thin table: the helpers keep `sdkInfo`, and the
 * functions here read it at the moment of the call, so uid and channelArgs have nothing of use to
 * give before a login has succeeded. payChannel does the lookup; channel goes through it too, but
 * yields nothing when AppConst.APP_PLATFORM_SDK is falsy, so a build can take payments while its
 * login has no channel.
 */
import { pick } from 'es-toolkit';
import { AppMain } from '../foundation/AppMain';
import { AppConst } from '../foundation/settings/AppConst';
import type { Message } from '../net/protocol';
import { HVRSDKHelper } from './HVRSDKHelper';
import { type LoginCallback, platform } from './platformObjects';
import { restart } from './restart';
import { ZELASDKHelper } from './ZELASDKHelper';
import { ZELIOSSDKHelper } from './ZELIOSSDKHelper';
import { ZELSDKHelper } from './ZELSDKHelper';
import { ZELWChatSDKHelper } from './ZELWChatSDKHelper';

type ChannelArgs = NonNullable<Message<'connector.entryHandler.login'>['channelArgs']>;

/** What a build's channel does for the screens around the login. */
interface Channel {
  /** Shows the channel's own login. */
  login(cb: LoginCallback, owner: unknown): void;
  /** The account's id, once that login has succeeded. */
  uid(): string | undefined;
  /** What the game server checks the account by. */
  channelArgs(): ChannelArgs;
  /**
   * Left out by some channels, so a caller has to test for it first.
   */
  reportNewRole?(): void;
  /** Takes the money for an order of the game server, which then hears of it from the channel. */
  pay(payId: number, order: string, amount: number): void;
  /** What an order carries for attribution services. */
  attribution?(product: { productId: number; amount: string; amountCoin: number }): object;
  switchAccount(): void;
  openSupport(): void;
}

const openWebSupport = () => platform.ZELSupportSDK?.show?.();

/**
 * Helper methods are handed over here as bare references. Called through a Channel they get that
 * Channel as `this`, so they must reach their own state by class name.
 */
const secondChannel: Channel = {
  login: HVRSDKHelper.init,
  uid: () => HVRSDKHelper.sdkInfo?.user_id,
  channelArgs: () => ({
    name: 'heVrin',
    args: HVRSDKHelper.sdkInfo && pick(HVRSDKHelper.sdkInfo, ['new_sign', 'user_id', 'time', 'guid', 'cp_ext']),
  }),
  // The creation is reported before the change. Server time is divided by 1000 and rounded down:
  // 1700000000999 becomes 1700000000.
  reportNewRole() {
    HVRSDKHelper.createRole({ roleCreateTime: Math.floor(AppMain.Invoke.userData.getServerTime() / 1000) });
    HVRSDKHelper.changeRole();
  },
  pay: HVRSDKHelper.recharge,
  switchAccount: restart,
  openSupport: openWebSupport,
};

/**
 * Both builds made with this share ZELSDKHelper and its state; they differ in the name sent to the
 * game server.
 */
const webView = (name: string): Channel => ({
  login: ZELSDKHelper.init,
  // Not a plain getter: each call also runs initAiHelp, even when there is no id yet.
  uid() {
    ZELSDKHelper.initAiHelp();
    return ZELSDKHelper.sdkInfo?.user_id;
  },
  channelArgs: () => ({ name, args: account(ZELSDKHelper.sdkInfo?.user_id, ZELSDKHelper.sdkInfo?.loginToken) }),
  reportNewRole: () => ZELSDKHelper.setGameRoleInfo('1'),
  pay: ZELSDKHelper.recharge,
  switchAccount: ZELSDKHelper.logout,
  openSupport: openWebSupport,
});

const ios: Channel = {
  login: ZELIOSSDKHelper.init,
  uid: () => ZELIOSSDKHelper.sdkInfo?.user_id,
  channelArgs: () => ({
    name: 'zelMo2Ios',
    args: account(ZELIOSSDKHelper.sdkInfo?.user_id, ZELIOSSDKHelper.sdkInfo?.loginToken),
  }),
  reportNewRole: ZELIOSSDKHelper.setUserInfo,
  pay: ZELIOSSDKHelper.getGoodWithParam,
  attribution: ZELIOSSDKHelper.getAppsFlyerParam,
  switchAccount: ZELIOSSDKHelper.logout,
  openSupport: ZELIOSSDKHelper.openAiHelpChat,
};

const miniGame: Channel = {
  login: ZELWChatSDKHelper.init,
  uid: () => ZELWChatSDKHelper.sdkInfo?.uid,
  channelArgs: () => ({
    name: 'zelMo2Wx',
    args: account(ZELWChatSDKHelper.sdkInfo?.uid, ZELWChatSDKHelper.sdkInfo?.token),
  }),
  pay: ZELWChatSDKHelper.pay,
  switchAccount: ZELWChatSDKHelper.restartMiniProgram,
  openSupport: openWebSupport,
};

const googlePlay: Channel = {
  login: ZELASDKHelper.init,
  uid: () => ZELASDKHelper.sdkInfo?.uid,
  channelArgs: () => ({
    name: 'zelMo2Hw',
    args: account(ZELASDKHelper.sdkInfo?.uid, ZELASDKHelper.sdkInfo?.token),
  }),
  pay: ZELASDKHelper.recharge,
  switchAccount: ZELASDKHelper.logout,
  openSupport: ZELASDKHelper.aihelpShow,
};

/**
 * The keys must equal AppConst.PLATFORM_NAME to the letter; another name finds undefined, which
 * payChannel's return type admits.
 */
const channels: Record<string, Channel> = {
  'web-mobile-hvr': secondChannel,
  'web-mobile-zelmo': webView('zelMo'),
  'web-mobile-zelmo2': webView('zelMo2'),
  'ios-test-wan': ios,
  'ios-zelmo2': ios,
  'wechatgame-test-lan': miniGame,
  'wechatgame-zelmo2': miniGame,
  'gp-zelmo2-lan': googlePlay,
  'gp-zelmo2': {
    ...googlePlay,
    reportNewRole() {
      ZELASDKHelper.setGameRoleInfo();
      ZELASDKHelper.adjustEventCreateRole();
    },
  },
};

/** The channel that takes the payments of this build. */
export const payChannel = (): Channel | undefined => channels[AppConst.PLATFORM_NAME];

/** The channel by which players log in; none when they use test accounts. */
export const channel = (): Channel | undefined => (AppConst.APP_PLATFORM_SDK ? payChannel() : undefined);

/**
 * Declared after its users, which works because they call it from inside functions that run once
 * the module has loaded.
 */
const account = (uid?: string, token?: string) => ({ uid, token });
