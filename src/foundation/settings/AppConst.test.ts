/*
 * Checks how the address, the device and a global platform name decide the build settings. Each
 * test installs a fake device; those on settings then configure `AppConst` anew and read its
 * static fields, which all tests share. Frame rates need no such step, since they are worked out
 * from the device at each call.
 */
import { expect, test, vi } from 'vitest';
import { NodeDevice, setDevice } from '../../engine/device';

// Must run before the import below: `buildSettings` reads its variables once, as it loads.
vi.hoisted(() => vi.stubEnv('VITE_TEST_HOST', 'wan.example'));
const { AppConst } = await import('./AppConst');

const open = (address: string, kind: 'browser' | 'native' = 'browser') => {
  setDevice(Object.assign(new NodeDevice(), { kind, address }));
  AppConst.configure();
};

test('a page that the WAN test server serves is its test build', () => {
  open('https://wan.example/index.html?uid=7');
  expect({ ...AppConst }).toMatchObject({
    PLATFORM_NAME: 'web-mobile-test-wan',
    VERSION: '1.0.4',
    DEFAULT_LANGUAGE: 'cn',
    CLIENT_CFG_URL: 'http://wan.example:11011/cliCfg/upload_wan/clientCfg.bin',
    HTTP_URL_HEAD: 'http://wan.example:11001',
    BATTLE_VIDEO_URL_BASE: 'http://wan.example:11001/battle/',
    CHAT_REPORT_URL_BASE: '',
  });
});

test('a native shell names its build; an unknown one keeps every default', () => {
  vi.stubGlobal('platform', 'gp-zelmo2');
  open('', 'native');
  expect({ ...AppConst }).toMatchObject({ PAY_USE_USD: true, APP_PLATFORM_SDK: true, TA_SDK_IS_USE: false });

  // `configure()` starts from the defaults again, so the dollar setting of the build before
  // doesn't linger.
  vi.stubGlobal('platform', 'web-mobile-hvr');
  open('', 'native');
  expect({ ...AppConst }).toMatchObject({
    PLATFORM_NAME: 'web-mobile-hvr',
    APP_PLATFORM_SDK: false,
    PAY_USE_USD: false,
    CLIENT_ERROR_LOG_URL: '',
    DEFAULT_LANGUAGE: 'en',
  });
  // Otherwise later calls of `configure()` would still find this platform name.
  vi.unstubAllGlobals();
});

// Ports 443 and 80 only pick the scheme; a missing port becomes 11001, a missing host the test
// host.
test.each([
  ['host=10.0.0.5&port=443', 'https://10.0.0.5'],
  ['HOST=10.0.0.5&port=80', 'http://10.0.0.5'],
  ['host=10.0.0.5', 'http://10.0.0.5:11001'],
  ['port=7000', 'http://wan.example:7000'],
])('address parameters %s lead to the API at %s', (query, base) => {
  open(`http://192.168.1.9:8080/?${query}#top`);
  expect(AppConst.HTTP_URL_HEAD).toBe(base);
});

test('config uploads are chosen by address, the table file last by a developer machine', () => {
  open('http://localhost:8080/?clientCfg=ann&dcClientCfg=1');
  expect(AppConst.CLIENT_CFG_VERSION_URL).toBe('http://wan.example:11011/cliCfg/upload_ann/cfg_version.json');
  expect(AppConst.CLIENT_CFG_URL).toBe('http://localhost:5280/clientCfg.bin');
});

test('address parameters: any letter case, whole-address decoding, null when absent', () => {
  // `%26` stays encoded, malformed `%zz` comes back as it is, and neither `delay` nor the hash
  // counts as `d`.
  open('http://shop.example/?A=%E6%9C%BA%26&b=&c=%zz&delay=1#d=2');
  const value = AppConst.getUrlParamValue;
  expect([value('a'), value('B'), value('c'), value('d'), value('.')]).toEqual(['机%26', '', '%zz', null, null]);
  expect(AppConst.isWebTest()).toBe(false);
});

test.each([
  ['iPhone6,2', 25],
  ['iPhone 8 <iPhone10,1>', 40],
  ['iPhone12,1', 50],
  ['Pixel 8', 45],
])('frame rate of %s', (model, rate) => {
  setDevice(Object.assign(new NodeDevice(), { kind: 'miniGame', model }));
  expect(AppConst.getWxFrameRate()).toBe(rate);
});
