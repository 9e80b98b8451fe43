import { join } from 'node:path';
import type { Browser, JSHandle, Page } from 'playwright-core';
import { build } from 'vite';
import { packScripts } from '../../server/http/site';
import type { RunningServer } from '../../server/start';
import { minify } from '../codeFiles';
import { openPlayground, project } from '../openPlayground';
import type { Figure } from './figures';
import type { Benches } from './page/main';

export const benchPage = 'tools/bench/page/index.html';

/** The client as players get it and the pages of `page/`, served by a game server and opened in a browser. */
export class Workbench {
  private constructor(
    readonly server: RunningServer,
    private readonly browser: Browser,
    readonly close: () => Promise<void>,
  ) {}

  static async open(): Promise<Workbench> {
    const { server, browser, close } = await openPlayground(async (pageFolder) => {
      await buildBenches(pageFolder);
      await packScripts(pageFolder);
    });
    return new Workbench(server, browser, close);
  }

  /** In a browser that was never here. */
  async openBlankPage(): Promise<Page> {
    const page = await this.browser.newPage({ viewport: { width: 1280, height: 720 } });
    page.on('pageerror', (error) => console.error(error.stack ?? error.message));
    return page;
  }

  async openPage(address: string): Promise<Page> {
    const page = await this.openBlankPage();
    await page.goto(`${this.server.url}/${address}`);
    return page;
  }

  /** A page with one of the benchmarks of `page/` in it. */
  async load<Name extends keyof Benches>(name: Name): Promise<{ page: Page; module: JSHandle<Benches[Name]> }> {
    const page = await this.openPage(benchPage);
    const module = (await page.evaluateHandle((name) => window.load(name), name)) as JSHandle<Benches[Name]>;
    return { page, module };
  }

  async run(name: 'tree' | 'list' | 'stage' | 'salvo'): Promise<Figure[]> {
    const { page, module } = await this.load(name);
    const figures = await (module as JSHandle<Benches['tree']>).evaluate((bench) => bench.default());
    await page.close();
    return figures;
  }
}

/** On their own: what the client's page starts with would start the client here too. */
const buildBenches = (pageFolder: string) =>
  build({
    root: project,
    logLevel: 'warn',
    configFile: false,
    build: {
      outDir: pageFolder,
      emptyOutDir: false,
      target: 'es2022',
      chunkSizeWarningLimit: 1200,
      rolldownOptions: {
        input: join(project, benchPage),
        checks: { ineffectiveDynamicImport: false },
        output: { minify },
      },
    },
  });
