import { memoize } from 'es-toolkit';
import { device } from '../../engine/device';
import { game } from '../../engine/Game';
import type { Language } from '../i18n/i18nMgr';
import { SystemTool } from '../SystemTool';
import { logger } from '../tools/logger';
import { buildSettings } from './buildSettings';
import { buildTable, configFiles, uploadFolder } from './builds';

/** Settings of this build, filled before anything else reads them. An empty address turns its feature off. */
export class AppConst {
  /** The build's name, chosen when the client is packaged. */
  static PLATFORM_NAME = '';
  static VERSION = '1.0.0';
  /** Version of the config files that a build under review reads. */
  static TS_VERSION = '1.0.0';
  static DEFAULT_LANGUAGE: Language = 'en';

  static CLIENT_CFG_VERSION_URL = '';
  static CLIENT_CFG_URL = '';
  static CLIENT_SWITCH_URL = '';
  static CLIENT_CFG_VERSIONTS_URL = '';
  static CLIENT_CFGTS_URL = '';
  static BUNDLE_CFG_URL = '';

  static HTTP_URL_HEAD = '';
  static BATTLE_VIDEO_URL_BASE = '';
  static CHAT_REPORT_URL_BASE = '';
  static CLIENT_ERROR_LOG_URL = '';
  static CLIENT_PAYCALLBACK_URL = '';
  static GP_PAY_CB_URL = '';
  static HVR_PAY_CALLBACK_URL = buildSettings.hvrPayCallback;
  static CLIENT_VERIFICATION_URL = '';
  static GP_USER_SOURCE_CURL_URL = '';
  static URL_USER_POLICY = buildSettings.userPolicy;
  static URL_PRIVACY_POLICY = buildSettings.privacyPolicy;

  /** The developers' command panel can be reached. */
  static ENABLE_GM = false;
  /** Login and payment go through the channel's SDK. */
  static APP_PLATFORM_SDK = false;
  static APP_PLATFORMWCTEST = false;
  static TA_SDK_IS_USE = false;
  static TA_SDK_APPID = '';
  static TA_SDK_URL = '';
  static TA_SDK_CHANNEL = '';
  static ZELMO_AIHELP_ENABLE = false;
  static ZELMO_AIHELP_APPKEY = '';
  static ZELMO_AIHELP_APPID = '';
  static ZELMO_AIHELP_DOMAIN = '';
  /** Texts show "$" for every "￥", wide or narrow. */
  static PAY_USE_USD = false;
  static GP_TEST_PASS = false;
  /** A request whose address is still in flight is refused. */
  static IS_REQUEST_OFTEN_INTERCEPT = false;

  static APP_AUDIO_MUSIC = 'audio/music/';
  static APP_AUDIO_SOUND = 'audio/sound/';
  static APP_AUDIO_DUBBERSOUND = 'audio/voice/';

  /**
   * Chooses the build and fills its settings. Runs when the module loads, and again when the device was set later. Whoever
   * serves the page may name its platform and its language.
   */
  static configure(): void {
    const { platform, language } = globalThis as { platform?: string; language?: Language };
    Object.assign(AppConst, defaults);
    AppConst.PLATFORM_NAME = platform ?? '';
    if (AppConst.isTestWAN()) AppConst.PLATFORM_NAME = 'web-mobile-test-wan';
    else if (AppConst.isTestLAN()) AppConst.PLATFORM_NAME = 'web-mobile-test-lan';
    Object.assign(AppConst, buildTable(buildSettings, page().origin)[AppConst.PLATFORM_NAME]);
    if (language) AppConst.DEFAULT_LANGUAGE = language;
    if (AppConst.isWebTest()) redirect();
  }

  static readonly getUrlParamValue = SystemTool.getUrlParamValue;

  static winSize(): { width: number; height: number } {
    const canvas = game.root.getChildByName('Canvas');
    if (canvas) return { width: canvas.width, height: canvas.height };
    logger.error('winSize() canvas is null.');
    return { width: 1280, height: 720 };
  }

  static isWxGame(): boolean {
    return device.kind === 'miniGame';
  }

  static getWxFrameRate(): number {
    const model = AppConst.isWxGame() && device.model;
    if (!model) return usualFrameRate;
    return frameRates.find(([, models]) => models.test(model))?.[0] ?? usualFrameRate;
  }

  /** The whole design shows, with bars where the window's shape differs. */
  static isResolutionPolicyShowAll(): boolean {
    if (device.kind === 'native' && device.os === 'ios') return game.screen.windowRatio < 1280 / 720;
    return AppConst.isTestLAN() && !!AppConst.getUrlParamValue('showAll');
  }

  /** Degrees added to a 3D camera's field of view. */
  static camera3DAddFov(): number {
    return AppConst.isResolutionPolicyShowAll() ? 16 : 0;
  }

  static isTestWAN(): boolean {
    return buildSettings.testHost !== '' && page().hostname === buildSettings.testHost;
  }

  static isTestLAN(): boolean {
    return /^(192\.168|localhost|127\.)/.test(page().hostname);
  }

  static isTest(): boolean {
    return AppConst.isTestWAN() || AppConst.isTestLAN();
  }

  static isWebTest(): boolean {
    return device.kind !== 'native' && AppConst.isTest();
  }

  static isNativeTest(): boolean {
    return device.kind === 'native' && AppConst.isTest();
  }

  static isLANTestCode(): boolean {
    return AppConst.isTestLAN() && !!AppConst.getUrlParamValue('testCode');
  }
}

/** The settings among the members of `AppConst`. */
export type BuildFields = Partial<{
  -readonly [Name in keyof typeof AppConst as (typeof AppConst)[Name] extends string | boolean
    ? Name
    : never]: (typeof AppConst)[Name];
}>;

const defaults: BuildFields = { ...AppConst };

const usualFrameRate = 45;
/** Frames a second of the mini-game by device; the first list that holds the model decides. */
const frameRates: [rate: number, models: RegExp][] = [
  [25, /iPhone(1,[12]|2,1|3,[13]|4,1|5,[1-4]|6,[12])/],
  [30, /iPhone(7,[12]|8,[124])/],
  [40, /iPhone(9,[1-4]|10,[1-6])/],
  [50, /iPhone(11,[2468]|1[2-5],)/],
];

/** Where a browser's page came from; empty outside a browser. */
const page = () => siteOf(device.kind === 'browser' ? device.address : '');

const siteOf = memoize((address: string): { origin: string; hostname: string } => {
  try {
    return new URL(address);
  } catch {
    return { origin: '', hostname: '' };
  }
});

/** Address parameters by which web test builds reach other servers and config uploads. */
function redirect(): void {
  const { origin, hostname } = page();
  const { testHost, developerHost } = buildSettings;

  const upload = AppConst.getUrlParamValue('clientCfg');
  if (upload) {
    Object.assign(AppConst, configFiles(uploadFolder(testHost ? `http://${testHost}:11011` : origin, upload)));
  }
  if (AppConst.getUrlParamValue('dcClientCfg')) {
    AppConst.CLIENT_CFG_URL = `http://${developerHost || hostname}:5280/clientCfg.bin`;
  }

  const host = AppConst.getUrlParamValue('host');
  const port = AppConst.getUrlParamValue('port');
  if (host || port) AppConst.HTTP_URL_HEAD = apiBase(host || testHost || hostname, port || '11001');
}

function apiBase(host: string, port: string): string {
  if (port === '443') return `https://${host}`;
  return port === '80' ? `http://${host}` : `http://${host}:${port}`;
}

AppConst.configure();
