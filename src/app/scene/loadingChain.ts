/*
 * Takes the client through its start, one awaited step at a time, from the native update to the
 * opened login screen. runLoadingChain first settles whether a native app updates, then walks the
 * list of stepsFor, showing a tip before each step and moving the bar after it. The steps share
 * the bundle versions, which the first one reads, so it has to stay ahead of the bundle steps. An
 * error isn't caught here: it goes up to loadGamePrefab, which logs it and restarts.
 */
import { strFromU8, unzipSync } from 'fflate';
import { assets } from '../../engine/assets/assets';
import { download } from '../../engine/assets/download';
import type { Prefab } from '../../engine/assets/kinds';
import type { SpriteFrame } from '../../engine/assets/SpriteFrame';
import { device } from '../../engine/device';
import type { Node } from '../../engine/node/Node';
import { AppMain } from '../../foundation/AppMain';
import { GuideManager } from '../../foundation/guide/GuideManager';
import type { Parent } from '../../foundation/loader/LoaderManager';
import { AppConst } from '../../foundation/settings/AppConst';
import { findAccount } from '../../net/login/account';
import { ZELASDKHelper } from '../../sdk/ZELASDKHelper';
import { bundleNames, fetched, loadLoginLetters, loadPreloads, loadTables, wordList } from '../fetchAhead';
import { loadFonts } from '../fonts';
import { hotManager } from './hotManager';
import type { loadGamePrefab } from './loadGamePrefab';

type BundleVersions = Record<(typeof bundleNames)[number], string>;

/**
 * In milliseconds, the longest that the pictures, and later the letters of the login, may hold up
 * the chain.
 */
const preloadLimit = 5000;
const isBuild = (...names: string[]) => names.includes(AppConst.PLATFORM_NAME);
const isFirstGooglePlay = () => isBuild('gp-zelmo2') && AppConst.GP_TEST_PASS;

const home = 'mainScene/prefabs/basePrefab';
const createRole = 'mainScene/prefabs/login/createRolePrefab';
const battleLoad = 'battle3dScene/prefabs/battle3dUI/battle3dLoad';

type Progress = (finished: number, total: number) => void;

/** One step: its tip, what it does, and where the bar stands afterwards. */
interface Step {
  /**
   * Also the key of the text in loadingTips, so a new step needs an entry there.
   */
  tip: string;
  /**
   * A fraction from 0 to 1 that must rise from step to step, or the bar jumps back.
   */
  bar: number;
  /**
   * The result is ignored; a rejection ends the whole chain.
   */
  work: (progress: Progress) => Promise<unknown>;
  /** The bar moves inside this step from here on. */
  from?: number;
}

/** Brings the client from an empty scene to the login screen. The first step that fails ends it with its error. */
export async function runLoadingChain(screen: loadGamePrefab): Promise<void> {
  screen.setLoadMainSceneProgress(0);
  if (device.kind === 'native') {
    // This has to come before the next line, since it may set bCloseHot, which decides on the
    // update.
    await askReviewSwitch(screen);
    if (!hotManager.bCloseHot) await updateApp(screen);
  }
  for (const { tip, bar, from, work } of stepsFor(screen)) {
    screen.setTip(tip);
    // The furthest point shown within this step, handed back in at each report so that the bar
    // doesn't fall when a report is lower than the one before.
    let last = from ?? 0;
    await work((finished, total) => {
      // Steps without a start ignore reports. LOAD_GUIDE runs from 0.45 to 0.5: with half of its
      // files there the bar stands at 0.45 + 0.5 * 0.04 = 0.47, and success moves it to 0.5.
      if (from !== undefined) last = screen.setResLoadProgress(from, bar, last, finished, total);
    });
    // This goes into the log of tips but isn't shown, as setTip skips such endings except for
    // LOAD_SUCC.
    screen.setTip(`${tip}_SUCC`);
    screen.setLoadMainSceneProgress(bar);
  }
}

/** It stays for the whole run. */
export function keepFirstUnit(): void {
  // Nobody awaits this, so the empty handler below keeps a failed load from becoming an unhandled
  // rejection. Without the bundle nothing happens.
  const loading = assets.getBundle('bundleBattle')?.load('skeleton', 'spine/heroSpine/23401');
  loading?.then(
    (skeleton) => skeleton.addRef(),
    () => {},
  );
}

/** What is loaded, in this order. */
function stepsFor(screen: loadGamePrefab): Step[] {
  // Filled by the first step on a native build alone. The bundle helper reads it when a step runs,
  // not when the list is made, so it sees the versions read by then.
  let versions: Partial<BundleVersions> = {};
  const bundle = (name: (typeof bundleNames)[number]) => assets.loadBundle(name, versions[name] ?? '');

  return [
    {
      tip: 'LOAD_BUNDLE_CFG',
      bar: 0.1,
      work: async () => {
        if (device.kind === 'native') versions = await readBundleVersions();
      },
    },
    {
      tip: 'LOAD_BUNDLEAUDIO',
      bar: 0.12,
      work: async () => {
        // The music is asked for only when its bundle has arrived.
        await bundle('bundleAudio');
        AppMain.Invoke.AudioMgr.playMusic('login');
      },
    },
    { tip: 'LOAD_CFG', bar: 0.14, work: () => fetched(loadTables) },
    { tip: 'LOAD_BUNDLERES', bar: 0.16, work: () => bundle('bundleRes') },
    { tip: 'LOAD_BUNDLEHERO3D', bar: 0.18, work: () => bundle('bundleHero3d') },
    { tip: 'LOAD_BUNDLEBATTLE', bar: 0.2, work: () => bundle('bundleBattle') },
    { tip: 'LOAD_GNK', bar: 0.26, work: () => assets.loadPrefab('3dprefabs/hero3d_002').catch(() => null) },
    { tip: 'LOAD_IMG', bar: 0.3, work: keepPictures },
    { tip: 'LOAD_TTF', bar: 0.4, work: loadFonts },
    { tip: 'LOAD_SFL', bar: 0.45, work: loadWordList },
    { tip: 'LOAD_GUIDE', from: 0.45, bar: 0.5, work: (progress) => openGuide(screen, progress) },
    { tip: 'LOAD_MAINDLG', from: 0.5, bar: 0.6, work: (progress) => open(home, layer(screen, '_baseRoot'), progress) },
    {
      tip: 'LOAD_CREATE_ROLE',
      from: 0.6,
      bar: 0.7,
      // mainScene has switched this layer off, so the screen is built unseen and shows when a
      // login finds no role.
      work: (progress) => open(createRole, layer(screen, '_createRoleRoot'), progress),
    },
    { tip: 'LOAD_BATTLELOAD', from: 0.7, bar: 0.8, work: (progress) => preload(battleLoad, progress) },
    { tip: 'LOAD_LOGIN', from: 0.8, bar: 1, work: (progress) => openLogin(screen, progress) },
  ];
}

async function openGuide(screen: loadGamePrefab, progress: Progress): Promise<void> {
  // With null as parent the prefab is loaded but not placed; the guide manager gets it together
  // with the layer meant for it.
  const prefab = await open('mainScene/prefabs/guidePrefab', null, progress);
  GuideManager.setGuideUI(layer(screen, '_nodeGuide'), prefab.addRef());
}

async function openLogin(screen: loadGamePrefab, progress: Progress): Promise<void> {
  // It tells of a lost connection, over which it couldn't come any more.
  await preload('public/prefabs/Confirm');
  await fetched(findAccount);
  await open('mainScene/prefabs/loginPrefab', layer(screen, '_loginRoot'), progress);
  // Slow letters hold up the login for at most 5 seconds and go on loading behind it. A failure
  // within that time still fails the step.
  await Promise.race([fetched(loadLoginLetters), pause(preloadLimit)]);
}

// ---- native builds

async function askReviewSwitch(screen: loadGamePrefab): Promise<void> {
  if (isBuild('ios-test-wan', 'ios-zelmo2')) {
    screen.setTip('LOAD_SW');
    // The two switches read the opposite way: here true allows the update, while for the builds
    // below true turns it off. Only this one can fail, and that ends the chain.
    const mayUpdate = await new Promise<boolean>((resolve, reject) => {
      AppMain.Invoke.Config.loadClientSwithVer(resolve, () => reject(new Error('配置表加载失败')));
    });
    if (!mayUpdate) hotManager.backAndCloseHot();
  }
  if (isBuild('gp-zelmo2', 'gp-zelmo2-lan')) {
    screen.setTip('LOAD_SW');
    const back = await new Promise<boolean>((resolve) => ZELASDKHelper.checkBackAndCloseHot(resolve));
    if (back) hotManager.backAndCloseHot();
  }
}

/** Goes on when there was nothing to update; an updated client starts anew by itself. */
function updateApp(screen: loadGamePrefab): Promise<void> {
  // This promise never rejects. A failure shows the retry button and leaves the chain waiting, and
  // so does a finished update, since only onDone(false) resolves it.
  return new Promise((resolve) => {
    const hot = new hotManager(
      screen.manifestUrl,
      () => {
        if (isFirstGooglePlay()) ZELASDKHelper.adjustEventHotStart();
        screen.setTip('HOT');
        screen.setLoadMainSceneProgress(0, true);
      },
      (fraction) => screen.setLoadMainSceneProgress(fraction, true),
      () => screen.showHotRetry(true),
      (updated) => {
        if (!updated) {
          resolve();
          return;
        }
        if (isFirstGooglePlay()) ZELASDKHelper.adjustEventHotEnd();
        screen.setLoadMainSceneProgress(1, true);
      },
    );
    // Set before the check begins, so the button has its action when a failure brings it up. A
    // retry uses the same callbacks and can therefore still resolve this promise.
    screen.onRetryHot = () => hot.retryHot();
    hot.checkHot();
  });
}

async function readBundleVersions(): Promise<BundleVersions> {
  const read = (answer: Response) => answer.json() as Promise<BundleVersions>;
  // The time in the query gives each request an address of its own, so a cached older list isn't
  // taken for the current one.
  const versions = await download(`${AppConst.BUNDLE_CFG_URL}?V=${device.now()}`, read).catch(() => {
    throw new Error('配置表bundle加载失败');
  });
  // Object() turns null or a plain number into an object, on which "in" doesn't throw. Only the
  // presence of the names is checked: {"bundleRes":"1"} is refused because bundleAudio is missing.
  if (bundleNames.some((name) => !(name in Object(versions)))) throw new Error('配置表bundle有误');
  return versions;
}

// ---- pictures, words

/** What arrives after the step has gone on is not kept. */
async function keepPictures(): Promise<void> {
  let isOver = false;
  // The flag is read after the wait, so a picture that comes past the limit gets no reference. A
  // null is passed over.
  const keep = async (picture: Promise<SpriteFrame | null>) => {
    const frame = await picture;
    if (!isOver) frame?.addRef();
  };
  const all = fetched(loadPreloads).then((coming) => Promise.all(coming.map(keep)));
  await Promise.race([all, pause(preloadLimit)]);
  isOver = true;
}

async function loadWordList(): Promise<void> {
  const { Loader, SensitiveWordFilter } = AppMain.Invoke;
  const file = await Loader.load('raw', wordList);
  const { data } = JSON.parse(strFromU8(unzipSync(file.bytes)['SFL.json'])) as { data: [word: string][] };
  for (const [word] of data) SensitiveWordFilter.addWord(word);
  // The words have been copied into the filter by now, so the file's bytes are no longer needed.
  Loader.letGo(file);
}

// ---- screens

function layer(screen: loadGamePrefab, name: string): Node {
  // The layers are siblings of the loading screen under the scene's root. Neither lookup is
  // checked, so the screen must still be in the scene and the name must match mainScene's layout.
  return screen.node.parent!.getChildByName(name)!;
}

/** Opens a prefab in a node, or only loads it when there is none. */
function open(path: string, parent: Parent, onProgress: Progress): Promise<Prefab> {
  // Turns the loader's callbacks into a promise of the prefab, not of the node, so that a caller
  // can add a reference to it.
  return new Promise((resolve, reject) => {
    const fail = () => reject(new Error(`can't open ${path}`));
    AppMain.Invoke.Loader.loadPrefab(path, parent, (_node, prefab) => resolve(prefab), fail, onProgress);
  });
}

/** A screen that isn't part of this client yet needs no preload. */
async function preload(path: string, onProgress?: Progress): Promise<void> {
  if (assets.hasPrefab(path)) await assets.loadPrefab(path, onProgress);
}

const pause = (ms: number) => new Promise((resolve) => setTimeout(resolve, ms));
