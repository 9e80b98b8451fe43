import { EnumLanguage, type Language } from '../../src/foundation/i18n/LanguageTable';
import { atMost, type Figure } from './figures';
import type { Workbench } from './Workbench';

const kilobyte = 1000;
/** "Slow 3G": ms of a trip, bytes a second. */
const slowLine = { offline: false, latency: 400, downloadThroughput: 50_000, uploadThroughput: 50_000 };

interface File {
  path: string;
  bytes: number;
}

/** What a browser that was never here fetches between the address and the login screen, and how long that takes. */
export async function download(bench: Workbench): Promise<Figure[]> {
  const figures: Figure[] = [];
  for (const language of Object.values(EnumLanguage)) {
    // The server packs a file better after it was asked for first.
    await start(bench, language);
    const { files, seconds } = await start(bench, language, true);
    const size = (ending: string) =>
      files.reduce((sum, { path, bytes }) => sum + (path.endsWith(ending) ? bytes : 0), 0) / kilobyte;
    figures.push(
      atMost(375, ' KB', `before the login screen shows, language ${language}`, size('')),
      atMost(30, ' requests', `before the login screen shows, language ${language}`, files.length),
      atMost(9.5, ' s', `from the address to the login screen on slow 3G, language ${language}`, seconds),
    );
    if (language !== EnumLanguage.EN) continue;
    const has3D = files.some(({ path }) => path.includes('Stage'));
    figures.push(atMost(280, ' KB', 'script among that', size('.js')), {
      name: 'the 3D part at the login',
      measured: has3D ? 'fetched' : 'not fetched',
      limit: 'not fetched',
      ok: !has3D,
    });
  }
  return figures;
}

async function start(
  bench: Workbench,
  language: Language,
  isSlow = false,
): Promise<{ files: File[]; seconds: number }> {
  const page = await bench.openBlankPage();
  await page.addInitScript((code) => localStorage.setItem('cur_language', code), language);
  const session = await page.context().newCDPSession(page);
  if (isSlow) await session.send('Network.emulateNetworkConditions', slowLine);
  const begin = performance.now();
  await page.goto(bench.server.url, { waitUntil: 'commit' });
  // In one breath: what comes behind the login screen doesn't count.
  const shown = await page.waitForFunction(`(${isLoginShown})() && (${filesSoFar})()`, null, { timeout: 60_000 });
  const seconds = (performance.now() - begin) / 1000;
  const files = (await shown.jsonValue()) as File[];
  await page.close();
  return { files, seconds };
}

/** Runs in the page. */
function filesSoFar(): File[] {
  const all = [...performance.getEntriesByType('navigation'), ...performance.getEntriesByType('resource')];
  return (all as PerformanceResourceTiming[])
    .filter(({ encodedBodySize }) => encodedBodySize > 0)
    .map(({ name, encodedBodySize }) => ({ path: new URL(name).pathname, bytes: encodedBodySize }));
}

/** Runs in the page. */
export function isLoginShown(): boolean {
  const login = globalThis.AppMain?.Loader.getNodeTop()?.parent?.getChildByName('_loginRoot');
  return login?.activeInHierarchy === true && login.children.length > 0;
}
