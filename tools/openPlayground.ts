import { mkdtemp, rm } from 'node:fs/promises';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { fileURLToPath } from 'node:url';
import type { Browser } from 'playwright-core';
import { build } from 'vite';
import type { RunningServer } from '../server/start';
import { startTestServer, testClock } from '../server/startTestServer';
import { openBrowser } from './browser';

export const project = fileURLToPath(new URL('..', import.meta.url));

interface Playground {
  server: RunningServer;
  browser: Browser;
  /** Moves the server's clock on, in ms; clients learn of it as they connect. */
  moveClock(by: number): void;
  /** Leaves nothing behind. */
  close(): Promise<void>;
}

/**
 * A game server with players of its own and a browser. The page is its own too, so that nobody else's build disturbs it;
 * `addPages` may put more into its folder.
 */
export async function openPlayground(addPages?: (pageFolder: string) => Promise<unknown>): Promise<Playground> {
  const folder = await mkdtemp(join(tmpdir(), 'hangar-'));
  const pageFolder = join(folder, 'page');
  await build({ root: project, logLevel: 'warn', build: { outDir: pageFolder, emptyOutDir: true } });
  await addPages?.(pageFolder);
  let ahead = 0;
  const clock = () => testClock() + ahead;
  const server = await startTestServer({ pageFolder, clock });
  const browser = await openBrowser();
  return {
    server,
    browser,
    moveClock(by) {
      ahead += by;
    },
    async close() {
      await browser.close();
      await server.close();
      await rm(folder, { recursive: true, force: true });
    },
  };
}
