import { atMost, type Figure } from './figures';
import type { Workbench } from './Workbench';

const kilobyte = 1000;

/** What a browser fetches between the address and the login screen. */
export async function download(bench: Workbench): Promise<Figure[]> {
  const scripts = new Map<string, number>();
  const page = await bench.openPage('', (response) => {
    const { pathname } = new URL(response.url());
    if (pathname.endsWith('.js')) scripts.set(pathname, Number(response.headers()['content-length']));
  });
  await page.waitForFunction(isLoginShown, null, { timeout: 60_000 });
  await page.close();
  const sizes = [...scripts.values()];
  const has3D = [...scripts.keys()].some((name) => name.includes('Stage'));
  return [
    atMost(300, ' KB', 'script before the login screen shows', sizes.reduce((sum, size) => sum + size, 0) / kilobyte),
    { name: 'the 3D part at the login', measured: has3D ? 'fetched' : 'not fetched', limit: 'not fetched', ok: !has3D },
  ];
}

/** Runs in the page. */
function isLoginShown(): boolean {
  const login = globalThis.AppMain?.Loader.getNodeTop()?.parent?.getChildByName('_loginRoot');
  return login?.activeInHierarchy === true && login.children.length > 0;
}
