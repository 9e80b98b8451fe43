/// <reference types="vite/types/importMeta.d.ts" />

/**
 * What packaging supplies: hosts and secrets. None stands in the code. Vite takes them from `VITE_...` variables of its
 * environment or of an `.env` file, Node from its environment.
 */
const variables: Record<string, string | undefined> = import.meta.env ?? process.env;

const setting = (name: string): string => variables[`VITE_${name}`] ?? '';

export const buildSettings = {
  /** The WAN test server; pages served from it know themselves by it. */
  testHost: setting('TEST_HOST'),
  /** A game server on the office network. Without one, a local page talks to the server that it came from. */
  lanHost: setting('LAN_HOST'),
  /** A developer's machine that serves its own config tables. */
  developerHost: setting('DEVELOPER_HOST'),
  /** Takes the chat reports of the test builds. */
  reportHost: setting('REPORT_HOST'),
  /** First channel's live web build. */
  webHost: setting('WEB_HOST'),
  configHost: setting('CONFIG_HOST'),
  /** Second channel. */
  overseasHost: setting('OVERSEAS_HOST'),
  overseasConfigHost: setting('OVERSEAS_CONFIG_HOST'),
  verificationHost: setting('VERIFICATION_HOST'),
  /** The page address that a web payment of the second channel calls back. */
  hvrPayCallback: setting('HVR_PAY_CALLBACK_URL'),
  miniGameHost: setting('MINI_GAME_HOST'),
  miniGameConfigHost: setting('MINI_GAME_CONFIG_HOST'),
  googlePlayHost: setting('GOOGLE_PLAY_HOST'),

  userPolicy: setting('URL_USER_POLICY'),
  privacyPolicy: setting('URL_PRIVACY_POLICY'),

  analyticsUrl: setting('TA_SDK_URL'),
  analyticsTestId: setting('TA_SDK_TEST_APPID'),
  analyticsOverseasId: setting('TA_SDK_OVERSEAS_APPID'),

  supportKey: setting('AIHELP_APPKEY'),
  supportId: setting('AIHELP_APPID'),
  supportHost: setting('AIHELP_DOMAIN'),

  miniGameSdkKey: setting('WX_SDK_KEY'),
  miniGamePayCallback: setting('WX_PAY_CALLBACK_URL'),

  /** Tokens of the Android app's attribution events; an event without one is not sent. */
  adjustSdkOpenDlg: setting('ADJUST_SDK_OPEN_DLG'),
  adjustCreateRole: setting('ADJUST_CREATE_ROLE'),
  adjustFirstPay: setting('ADJUST_FIRST_PAY'),
  adjustFirstBattleStart: setting('ADJUST_FIRST_BATTLE_START'),
  adjustFirstBattleEnd: setting('ADJUST_FIRST_BATTLE_END'),
  adjustHotStart: setting('ADJUST_HOT_START'),
  adjustHotEnd: setting('ADJUST_HOT_END'),
  adjustEnterArea: setting('ADJUST_ENTER_AREA'),
} as const;

export type BuildSettings = { [Name in keyof typeof buildSettings]: string };
