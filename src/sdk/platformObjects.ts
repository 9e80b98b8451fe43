import { logger } from '../foundation/tools/logger';

/**
 * The objects that the platforms put on the page, one set for each kind of build. The bridges beside this file are
 * the only code that touches them.
 */
interface PlatformObjects {
  /** The Android app: static methods of its main activity. Records travel as JSON text. */
  ZELAndroidActivity?: Record<string, (...args: string[]) => string | number | boolean | undefined>;
  /** The iOS app: one call for every command. */
  ZELIOSBridge?: { call(command: string, json: string): string | undefined };
  /** The Android web view of the first channel. */
  ZELWebView?: WebViewObject;
  /** The manager of the mini-game SDK. */
  ZELMiniGameSDK?: MiniGameSDK;
  /** The mini-game platform's own interface. */
  wx?: MiniGamePlatform;
  /** The second channel's web SDK. */
  HVRWebSDK?: SecondChannelSDK;
  /** The web customer-support SDK. */
  ZELSupportSDK?: { init(options: Record<string, unknown>): void; show?(): void };
  ZELAnalyticsSDK?: { create(options: AnalyticsOptions): AnalyticsClient };
}

interface WebViewObject {
  getSDKAuth(): boolean;
  getLoginToken(): string;
  getUId(): string;
  getUserName(): string;
  showLoginUI(): void;
  setGameRoleInfo(json: string): void;
  actForProduct(json: string): void;
  logout(): void;
  getAppName(): string;
  getLocalLanguage(): string;
  getSaveWidth(): number;
  getNetType(): string;
  openPageView(url: string): void;
}

export interface MiniGameSDK {
  init(options: { key: string; isTest: boolean }): void;
  login(cb: (answer?: { uid?: string; token: string; openId: string; username: string }) => void): void;
  pay(order: object): void;
  /** Payment in a customer-service conversation, where the platform allows no other. */
  openService(order: object): void;
  setRole(role: object): void;
  sendSMS(options: object, cb?: (answer: unknown) => void): void;
  bindPhone(options: object, cb?: (answer: unknown) => void): void;
}

interface MiniGamePlatform {
  getSystemInfoSync?(): { system?: string };
  requestMidasPayment?: unknown;
  openCustomerServiceConversation?: unknown;
  restartMiniProgram?(): void;
  getEnterOptionsSync?(): { scene?: number; query?: Record<string, string> };
  getUpdateManager?(): {
    onCheckForUpdate(cb: (answer: { hasUpdate: boolean }) => void): void;
    onUpdateReady(cb: () => void): void;
    onUpdateFailed(cb: () => void): void;
    applyUpdate(): void;
  };
  showModal(options: {
    title: string;
    content: string;
    showCancel?: boolean;
    success?: (answer: { confirm: boolean }) => void;
  }): void;
}

export interface SecondChannelLogin {
  new_sign: string;
  user_id: string;
  time: string | number;
  guid: string;
  cp_ext: string;
}

interface SecondChannelSDK {
  login(cb: (login?: SecondChannelLogin) => void): void;
  reportRole(event: 'selectServer' | 'createRole' | 'changeRole', role: object): void;
  pay(order: object): void;
}

interface AnalyticsOptions {
  appId: string;
  serverUrl: string;
  autoTrack: { appShow: boolean; appHide: boolean };
}

export interface AnalyticsClient {
  identify(deviceUser: string): void;
  login(account: string): void;
  init(): void;
  track(event: string, properties: object): void;
}

/** What a platform sent as JSON text; nothing, and a word in the log, when it can't be read. */
export function parsed<T>(json: string): T | undefined {
  try {
    return JSON.parse(json) ?? undefined;
  } catch {
    logger.error('the platform sent no JSON');
    return undefined;
  }
}

/** Read at each use: an app may put its object on the page after the client has started. */
export const platform = globalThis as PlatformObjects;

/** Called with a truthy error when the channel's login failed or was given up. */
export type LoginCallback = (err: boolean) => void;
