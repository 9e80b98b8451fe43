import { assets } from '../engine/assets/assets';
import type { SpriteFrame } from '../engine/assets/SpriteFrame';
import { ConfigManager } from '../foundation/config/ConfigManager';
import { i18nMgr } from '../foundation/i18n/i18nMgr';
import { loadKit } from '../foundation/layout/kitPictures';
import { setUpDownloads } from '../foundation/settings/downloadSettings';
import { findAccount } from '../net/login/account';
import { fetchLetters, lettersArrived, loadFonts } from './fonts';
import '../foundation/i18n/compiled/login';

export const bundleNames = ['bundleHero3d', 'bundleBattle', 'bundleAudio', 'bundleRes'] as const;
export const firstPicture = 'ui/bg/gate';
export const wordList = 'sfl/SFL.zip';

/** What the login screen says: its letters come ahead, for languages that have some of their own. */
const loginTexts = {
  light: ['3_login15', '3_loginVersion', 'ui_accountName', 'ui_serverNumber'],
  bold: ['3_loginServerName', 'ui_ageTip', 'ui_developer', 'ui_enterGame', 'ui_news', 'ui_signIn', 'ui_testAccount'],
};

type Fetch<Result> = () => Promise<Result>;

/** What has set out before its step. */
const ahead = new Map<Fetch<unknown>, Promise<unknown>>();

/**
 * The way to the login screen would ask for one file after the other. Here all of them set out at once, while most of the
 * script is still to come. What fails is told by whoever needs it.
 */
export function fetchAhead(): void {
  setUpDownloads();
  for (const name of bundleNames) quietly(assets.loadBundle(name));
  const fetches: Fetch<unknown>[] = [loadTables, loadPreloads, loadLoginLetters, findAccount];
  for (const fetch of fetches) ahead.set(fetch, quietly(fetch()));
  quietly(loadKit());
  quietly(loadFonts());
  quietly(fetchResources());
}

/** Takes what has set out, or fetches it now. */
export function fetched<Result>(fetch: Fetch<Result>): Promise<Result> {
  const coming = (ahead.get(fetch) as Promise<Result> | undefined) ?? fetch();
  ahead.delete(fetch);
  return coming;
}

export function loadTables(): Promise<void> {
  return new Promise((resolve, reject) => {
    ConfigManager.getInstance().preloadAllCfg(resolve, () => reject(new Error('配置表加载失败')));
  });
}

/** The small pictures that stand on every screen, each as soon as it is there. */
export async function loadPreloads(): Promise<Promise<SpriteFrame | null>[]> {
  const bundle = await assets.loadBundle('bundleRes');
  const paths = await bundle.list('public/preload').catch(() => []);
  return paths.map((path) => bundle.load('picture', path).catch(() => null));
}

async function fetchResources(): Promise<void> {
  const bundle = await assets.loadBundle('resources');
  quietly(bundle.load('picture', firstPicture));
  quietly(bundle.load('raw', wordList));
}

export async function loadLoginLetters(): Promise<void> {
  i18nMgr.addCodeLanguageCfg();
  await fetchLetters(loginTexts.light, [500]);
  await fetchLetters(loginTexts.bold, [600, 700]);
  await lettersArrived();
}

function quietly<Result>(coming: Promise<Result>): Promise<Result> {
  coming.catch(() => {});
  return coming;
}
