import { mkdtemp, rm } from 'node:fs/promises';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { fileURLToPath } from 'node:url';
import type { Browser, JSHandle, Page, Response } from 'playwright-core';
import { build } from 'vite';
import { type RunningServer, startServer } from '../../server/start';
import { openBrowser } from '../browser';
import type { Figure } from './figures';
import type { Benches } from './page/main';

const project = fileURLToPath(new URL('../..', import.meta.url));
const benchPage = 'tools/bench/page/index.html';

/** The client as players get it and the pages of `page/`, served by a game server and opened in a browser. */
export class Workbench {
  private constructor(
    private readonly folder: string,
    readonly server: RunningServer,
    private readonly browser: Browser,
  ) {}

  static async open(): Promise<Workbench> {
    const folder = await mkdtemp(join(tmpdir(), 'hangar-bench-'));
    const pageFolder = join(folder, 'page');
    const options = { root: project, logLevel: 'warn' } as const;
    await build({ ...options, build: { outDir: pageFolder, emptyOutDir: true } });
    // On their own: what the client's page starts with would start the client here too.
    await build({
      ...options,
      configFile: false,
      build: {
        outDir: pageFolder,
        emptyOutDir: false,
        target: 'es2022',
        chunkSizeWarningLimit: 1200,
        rolldownOptions: { input: join(project, benchPage) },
      },
    });
    const server = await startServer({ dataFolder: join(folder, 'data'), pageFolder });
    return new Workbench(folder, server, await openBrowser());
  }

  async close(): Promise<void> {
    await this.browser.close();
    await this.server.close();
    await rm(this.folder, { recursive: true, force: true });
  }

  async openPage(address = '', onResponse: (response: Response) => void = () => {}): Promise<Page> {
    const page = await this.browser.newPage({ viewport: { width: 1280, height: 720 } });
    page.on('response', onResponse);
    page.on('pageerror', (error) => console.error(error.stack ?? error.message));
    await page.goto(`${this.server.url}/${address}`);
    return page;
  }

  /** A page with one of the benchmarks of `page/` in it. */
  async load<Name extends keyof Benches>(name: Name): Promise<{ page: Page; module: JSHandle<Benches[Name]> }> {
    const page = await this.openPage(benchPage);
    const module = (await page.evaluateHandle((name) => window.load(name), name)) as JSHandle<Benches[Name]>;
    return { page, module };
  }

  async run(name: 'tree' | 'list' | 'stage'): Promise<Figure[]> {
    const { page, module } = await this.load(name);
    const figures = await (module as JSHandle<Benches['tree']>).evaluate((bench) => bench.default());
    await page.close();
    return figures;
  }
}
