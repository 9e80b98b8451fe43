import { readFile, rename, rm } from 'node:fs/promises';
import { join } from 'node:path';
import { buildOf } from '../src/foundation/page/pageBuild';
import { packScripts } from './http/site';
import { releaseMark } from './http/versions';

/** Builds the page when it was never built, or of something else than what is there now. */
export async function buildPage(project: string): Promise<void> {
  const page = await readFile(join(project, 'dist', 'index.html'), 'utf8').catch(() => '');
  if (buildOf(page) === (await releaseMark())) return;
  console.log('Building the page ...');
  const { build } = await import('vite');
  // Built aside, so that a server that runs already never serves half a page.
  const outDir = join(project, `dist.${process.pid}`);
  // Errors and breakpoints show the source.
  await build({ root: project, logLevel: 'warn', build: { outDir, emptyOutDir: true, sourcemap: true } });
  await packScripts(outDir);
  await rm(join(project, 'dist'), { recursive: true, force: true });
  await rename(outDir, join(project, 'dist'));
}
