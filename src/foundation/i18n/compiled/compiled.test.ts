import { afterAll, expect, it } from 'vitest';
import { i18nMgr } from '../i18nMgr';
import './index';

// Other tests know texts by their keys, and Chinese has many of them from here on.
afterAll(() => i18nMgr.setLanguage('en'));

it.each([
  ['en', 'cnInt_retryLogin', 'Failed to load, try again in 3 seconds'],
  ['en', '5_friend', '5_friend'],
  ['vi', 'cnInt_gameLoad3', '42%'],
  ['cn', 'cnInt_gameLoad3', '42%'],
  ['cn', '5_friend', '好 友'],
] as const)('before any data is loaded, %s shows %s as %s', (language, key, text) => {
  i18nMgr.addCodeLanguageCfg();
  i18nMgr.setLanguage(language);
  expect(i18nMgr._getLabel(key, ['42'])).toBe(text);
});
