/*
 * Works out the settings that each named build overrides, from the hosts that packaging supplied.
 * Small helpers each yield one group of fields, the functions per build spread those groups
 * together, and `buildTable` files the results under build names. A missing host travels through
 * as empty text: `at` returns it unchanged, and the helpers that append a path check for it, so no
 * address is left as a bare path. Within a spread the later field wins over an earlier one of the
 * same name, so order matters when groups overlap.
 */
import type { BuildFields } from './AppConst';
import type { BuildSettings } from './buildSettings';

/** An address on a host; empty, like every address that a build doesn't have, when packaging named no host. */
const at = (host: string, path: string, scheme = 'http') => host && `${scheme}://${host}${path}`;

const api = (base: string): BuildFields => ({ HTTP_URL_HEAD: base, BATTLE_VIDEO_URL_BASE: base && `${base}/battle/` });

/**
 * Both files lie directly in `folder`, which must come without a slash at its end.
 */
export const configFiles = (folder: string): BuildFields => ({
  CLIENT_CFG_VERSION_URL: folder && `${folder}/cfg_version.json`,
  CLIENT_CFG_URL: folder && `${folder}/clientCfg.bin`,
});

/** `folder` ends before "cfg_switch.json". */
const reviewFiles = (folder: string, version: string): BuildFields => ({
  CLIENT_SWITCH_URL: folder && `${folder}/cfg_switch.json`,
  CLIENT_CFG_VERSIONTS_URL: folder && `${folder}/v${version}/ts_cfg_version.json`,
  CLIENT_CFGTS_URL: folder && `${folder}/v${version}/ts_clientCfg.bin`,
});

/** Where test builds find their uploaded config tables. */
export const uploadFolder = (base: string, name: string) => base && `${base}/cliCfg/upload_${name}`;

/**
 * The app id is a parameter because builds report under different ids to the same address. That
 * address is used as given, without `at` putting a scheme before it.
 */
const analytics = ({ analyticsUrl }: BuildSettings, appId: string): BuildFields => ({
  TA_SDK_IS_USE: true,
  TA_SDK_APPID: appId,
  TA_SDK_URL: analyticsUrl,
  TA_SDK_CHANNEL: 'zelmo',
});

/**
 * The domain is passed on as it stands, with no scheme added. Builds that don't spread this group
 * keep the defaults for all four fields.
 */
const support = (hosts: BuildSettings): BuildFields => ({
  ZELMO_AIHELP_ENABLE: true,
  ZELMO_AIHELP_APPKEY: hosts.supportKey,
  ZELMO_AIHELP_APPID: hosts.supportId,
  ZELMO_AIHELP_DOMAIN: hosts.supportHost,
});

/**
 * Reports go to a host of their own, whichever server the build plays on.
 */
const chatReports = ({ reportHost }: BuildSettings): BuildFields => ({
  CHAT_REPORT_URL_BASE: at(reportHost, '/api/report'),
});

const testWan = (hosts: BuildSettings): BuildFields => ({
  VERSION: '1.0.4',
  DEFAULT_LANGUAGE: 'cn',
  ENABLE_GM: true,
  CLIENT_ERROR_LOG_URL: at(hosts.testHost, ':11001/api/add_client_log'),
  BUNDLE_CFG_URL: at(hosts.testHost, '/bundle/bundleHash.json'),
  ...analytics(hosts, hosts.analyticsTestId),
  ...configFiles(uploadFolder(at(hosts.testHost, ':11011'), 'wan')),
  ...api(at(hosts.testHost, ':11001')),
  ...reviewFiles(at(hosts.testHost, '/clientTsCfg'), '1.0.0'),
  ...chatReports(hosts),
});

/** A page from a developer's machine or the office network talks to the server that it came from. */
const testLan = (hosts: BuildSettings, pageOrigin: string): BuildFields => ({
  ENABLE_GM: true,
  CLIENT_ERROR_LOG_URL: `${at(hosts.testHost, ':11001') || pageOrigin}/api/add_client_log`,
  ...analytics(hosts, hosts.analyticsTestId),
  ...configFiles(uploadFolder(at(hosts.testHost, ':11011') || pageOrigin, 'lan')),
  ...api(at(hosts.lanHost, ':11001') || pageOrigin),
  ...chatReports(hosts),
});

/**
 * Only the config tables are fetched over https here. The version stands in two places, the config
 * folder and the argument of `reviewFiles`, and changing one leaves the other as it was.
 */
const secondChannel = (hosts: BuildSettings): BuildFields => ({
  DEFAULT_LANGUAGE: 'cn',
  APP_PLATFORM_SDK: true,
  BUNDLE_CFG_URL: at(hosts.overseasHost, '/bundle/bundleHash.json'),
  CLIENT_PAYCALLBACK_URL: at(hosts.overseasHost, ':11021/zelmoPay/recharge4'),
  CLIENT_VERIFICATION_URL: at(hosts.verificationHost, ':8899/get/ip'),
  ...analytics(hosts, hosts.analyticsOverseasId),
  ...configFiles(at(hosts.overseasConfigHost, '/clientCfg/v1.0.0', 'https')),
  ...api(at(hosts.overseasHost, ':11001')),
  ...reviewFiles(at(hosts.overseasHost, '/clientTsCfg'), '1.0.0'),
  ...support(hosts),
});

/**
 * The API and the error log use https, while the config tables come over http from a separate
 * host. Their upload name is "lan", the same as in `testLan`, but on this other host.
 */
const miniGame = (hosts: BuildSettings): BuildFields => ({
  DEFAULT_LANGUAGE: 'cn',
  ENABLE_GM: true,
  APP_PLATFORM_SDK: true,
  CLIENT_ERROR_LOG_URL: at(hosts.miniGameHost, ':11001/api/add_client_log', 'https'),
  ...analytics(hosts, hosts.analyticsTestId),
  ...configFiles(uploadFolder(at(hosts.miniGameConfigHost, ':11011'), 'lan')),
  ...api(at(hosts.miniGameHost, ':11001', 'https')),
  ...chatReports(hosts),
});

/**
 * The base of two entries: "gp-zelmo2" adds the platform SDK and a payment callback on top, and
 * the web one takes it as it is.
 */
const googlePlay = (hosts: BuildSettings): BuildFields => ({
  PAY_USE_USD: true,
  BUNDLE_CFG_URL: at(hosts.googlePlayHost, '/bundle/bundleHash.json'),
  GP_USER_SOURCE_CURL_URL: at(hosts.googlePlayHost, '/gpsw.php'),
  ...api(at(hosts.googlePlayHost, ':11001')),
});

/**
 * What each build sets, by build name; all else keeps its default. `pageOrigin` is where the page came from, empty
 * outside a browser.
 */
export function buildTable(hosts: BuildSettings, pageOrigin: string): Record<string, BuildFields> {
  // Every entry is built anew on each call, so changing a returned record doesn't affect a later
  // one. `pageOrigin` matters to "web-mobile-test-lan" alone.
  return {
    'web-mobile-test-wan': testWan(hosts),
    'ios-test-wan': { ...testWan(hosts), APP_PLATFORM_SDK: true },
    'android-test-wan': testWan(hosts),
    'web-mobile-test-lan': testLan(hosts, pageOrigin),
    'web-mobile-zelmo': {
      VERSION: '1.0.20',
      DEFAULT_LANGUAGE: 'cn',
      APP_PLATFORM_SDK: true,
      CLIENT_ERROR_LOG_URL: at(hosts.webHost, ':8801/api/add_client_log', 'https'),
      ...analytics(hosts, hosts.analyticsTestId),
      ...configFiles(at(hosts.configHost, '/clientCfg/v1.0.20', 'https')),
      ...api(at(hosts.webHost, ':8801', 'https')),
      ...support(hosts),
    },
    'web-mobile-zelmo2': secondChannel(hosts),
    'ios-zelmo2': secondChannel(hosts),
    'wechatgame-test-lan': miniGame(hosts),
    'wechatgame-zelmo2': miniGame(hosts),
    'gp-zelmo2-lan': {
      APP_PLATFORM_SDK: true,
      PAY_USE_USD: true,
      BUNDLE_CFG_URL: at(hosts.testHost, '/gp/bundleHash.json'),
      GP_USER_SOURCE_CURL_URL: at(hosts.testHost, '/gp/gpsw.json'),
      ...api(at(hosts.lanHost, ':11001')),
    },
    'gp-zelmo2-web-mobile': googlePlay(hosts),
    'gp-zelmo2': {
      ...googlePlay(hosts),
      APP_PLATFORM_SDK: true,
      GP_PAY_CB_URL: at(hosts.googlePlayHost, ':11021/zelmoPay/recharge5'),
    },
  };
}
