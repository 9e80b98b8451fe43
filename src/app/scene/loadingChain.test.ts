/*
 * Runs the real loading screen and its chain against a made-up file server and reads the outcome
 * from the error log. load() lays the faulty files over the sound ones, builds a screen without a
 * scene around it, waits for the run and returns the last logged text. That text lists the tips
 * shown so far, which tells how far the chain came.
 */
import { strToU8, zipSync } from 'fflate';
import { afterEach, beforeEach, expect, type MockInstance, test, vi } from 'vitest';
import { assets } from '../../engine/assets/assets';
import { downloads } from '../../engine/assets/download';
import { NodeDevice, setDevice } from '../../engine/device';
import { AppMain } from '../../foundation/AppMain';
import { ConfigManager } from '../../foundation/config/ConfigManager';
import { packTables, tableFileVersion } from '../../foundation/config/tableFile';
import { TooltipText } from '../../foundation/dialogs/TooltipText';
import { LoaderManager } from '../../foundation/loader/LoaderManager';
import { AppConst } from '../../foundation/settings/AppConst';
import { SensitiveWordFilter } from '../../foundation/tools/SensitiveWordFilter';
import createLoadingScreen, { loadGamePrefab } from './loadGamePrefab';

// Vitest lifts this above the imports, so the chain gets these empty functions and LOAD_TTF ends
// at once.
vi.mock('../fonts', () => ({ loadFonts: async () => {}, lettersArrived: async () => {}, fetchLetters: () => {} }));

/**
 * A real packed file without tables. The version answered for cfg_version.json is worked out from
 * these same bytes, so the two agree.
 */
const tables = packTables({ tables: {}, languages: [] });
const bundles = { bundleHero3d: '1', bundleBattle: '1', bundleAudio: '1', bundleRes: '1' };
/**
 * The empty word in the middle is there on purpose for the last test: it must not turn every text
 * into a bad one.
 */
const words = zipSync({ 'SFL.json': strToU8(JSON.stringify({ data: [['scrap'], [''], ['scrapyard']] })) });

/** What a sound server answers, by the end of the path. */
const files: Record<string, string | Uint8Array> = {
  'bundle.json': '{}',
  'bundleHash.json': JSON.stringify(bundles),
  'cfg_version.json': JSON.stringify(tableFileVersion(tables)),
  'clientCfg.bin': tables,
  'preload/index.json': '[]',
  'SFL.zip': words,
};

const filter = new SensitiveWordFilter();
let machine: NodeDevice;
let errors: MockInstance<typeof console.error>;

beforeEach(() => {
  downloads.waitMs = 1;
  // The end of this path has to be a key of the files above, or the server answers 404.
  AppConst.BUNDLE_CFG_URL = '/bundle/bundleHash.json';
  for (const channel of ['log', 'warn'] as const) vi.spyOn(console, channel).mockImplementation(() => {});
  errors = vi.spyOn(console, 'error').mockImplementation(() => {});
  AppMain.use({
    Config: () => new ConfigManager(),
    Loader: () => LoaderManager.getInstance(),
    AudioMgr: () => ({ playMusic: () => {}, loadMusicAfter: () => {} }) as never,
    SensitiveWordFilter: () => filter,
  });
});
afterEach(() => vi.restoreAllMocks());

/** Runs the loading screen against a server of which some files are other than they should be. */
async function load(kind: 'browser' | 'native', faults: typeof files): Promise<string> {
  // A new device for each run, so its count of restarts begins at 0.
  machine = Object.assign(new NodeDevice(), { kind });
  machine.fetch = async (url) => {
    // The faults come first and find() takes the first match, so a fault wins over the sound file
    // of the same name. An empty body counts as a missing file and becomes a 404.
    const known = [...Object.entries(faults), ...Object.entries(files)];
    const [, body] = known.find(([end]) => url.split('?')[0].endsWith(end)) ?? [];
    return new Response(body as BodyInit, { status: body ? 200 : 404 });
  };
  setDevice(machine);
  assets.releaseAll();
  const screen = createLoadingScreen().getComponent(loadGamePrefab)!;
  await screen.run();
  // Sound files end in an error as well: the screen has no parent, so LOAD_GUIDE finds no layer to
  // work with.
  return errors.mock.lastCall![0];
}

// The log has two commas in a row because the list of tips ends in one and the message adds its
// own. Only a native build reads bundleHash.json, hence the kind in the first two rows.
test.each([
  ['native', 'bundleHash.json', '', '[LOAD_BUNDLE_CFG], , err->配置表bundle加载失败'],
  ['native', 'bundleHash.json', '{"bundleRes":"1"}', '[LOAD_BUNDLE_CFG], , err->配置表bundle有误'],
  ['browser', 'bundleAudio/bundle.json', '', '[LOAD_BUNDLEAUDIO], , err->404'],
  ['browser', 'clientCfg.bin', '<!doctype html>', '[LOAD_CFG], , err->配置表加载失败'],
  ['browser', 'SFL.zip', '<!doctype html>', '[LOAD_SFL], , err->'],
] as const)(
  'on a %s build a bad %s (%s) is told, logged and followed by a restart',
  async (kind, file, body, logged) => {
    const toast = vi.spyOn(TooltipText, 'i18nShow').mockImplementation(() => {});
    // The spy lets the timers run. The restart is found by its delay of 3300 and called by hand,
    // which spares the wait.
    const timer = vi.spyOn(globalThis, 'setTimeout');
    expect(await load(kind, { [file]: body })).toContain(logged);
    expect(toast).toHaveBeenCalledWith('cnInt_retryLogin', [], 4);
    const [restart] = timer.mock.calls.find(([, ms]) => ms === 3300)!;
    expect(machine.restarts).toBe(0);
    restart();
    expect(machine.restarts).toBe(1);
  },
);

test('without the pictures to fetch ahead the game starts all the same', async () => {
  expect(await load('browser', { 'preload/index.json': '<!doctype html>' })).toContain('[LOAD_SFL_SUCC], [LOAD_GUIDE]');
});

test('with sound files the chain fills the word list and goes on to the screens', async () => {
  expect(await load('browser', {})).toContain('[LOAD_SFL_SUCC], [LOAD_GUIDE]');
  expect(['a scrap', 'scrapyard', 'plain'].map((text) => filter.containsBadWords(text))).toEqual([true, true, false]);
});
