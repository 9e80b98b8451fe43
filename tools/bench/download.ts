import type { Response } from 'playwright-core';
import { EnumLanguage, type Language } from '../../src/foundation/i18n/LanguageTable';
import { atMost, type Figure } from './figures';
import type { Workbench } from './Workbench';

const kilobyte = 1000;

/** What a browser that was never here fetches between the address and the login screen. */
export async function download(bench: Workbench): Promise<Figure[]> {
  const figures: Figure[] = [];
  for (const language of Object.values(EnumLanguage)) {
    const files = await filesBeforeLogin(bench, language);
    const size = (ending: string) =>
      files.reduce((sum, { path, bytes }) => sum + (path.endsWith(ending) ? bytes : 0), 0) / kilobyte;
    figures.push(
      atMost(500, ' KB', `before the login screen shows, language ${language}`, size('')),
      atMost(30, ' requests', `before the login screen shows, language ${language}`, files.length),
    );
    if (language !== EnumLanguage.EN) continue;
    const has3D = files.some(({ path }) => path.includes('Stage'));
    figures.push(atMost(300, ' KB', 'script among that', size('.js')), {
      name: 'the 3D part at the login',
      measured: has3D ? 'fetched' : 'not fetched',
      limit: 'not fetched',
      ok: !has3D,
    });
  }
  return figures;
}

async function filesBeforeLogin(bench: Workbench, language: Language): Promise<{ path: string; bytes: number }[]> {
  const files: { path: string; bytes: number }[] = [];
  const note = (response: Response) => {
    const { protocol, pathname } = new URL(response.url());
    if (protocol === 'blob:') return;
    files.push({ path: pathname, bytes: Number(response.headers()['content-length'] ?? 0) });
  };
  const page = await bench.openPage('', note, language);
  await page.waitForFunction(isLoginShown, null, { timeout: 60_000 });
  const before = [...files];
  await page.close();
  return before;
}

/** Runs in the page. */
export function isLoginShown(): boolean {
  const login = globalThis.AppMain?.Loader.getNodeTop()?.parent?.getChildByName('_loginRoot');
  return login?.activeInHierarchy === true && login.children.length > 0;
}
