import { readdir, rename, rm, stat } from 'node:fs/promises';
import { join } from 'node:path';
import { packScripts } from './http/site';

/** What the built page is made of. */
const sources = ['index.html', 'src', 'content', 'vite.config.ts', 'tools/codeFiles.ts', 'package-lock.json'];

/** Builds the page when it was never built, or when something that it is made of is newer. */
export async function buildPage(project: string): Promise<void> {
  const built = await changedAt(join(project, 'dist', 'index.html'));
  const newest = Math.max(...(await Promise.all(sources.map((source) => newestIn(join(project, source))))));
  if (built > newest) return;
  console.log('Building the page ...');
  const { build } = await import('vite');
  // Built aside, so that a server that runs already never serves half a page.
  const outDir = join(project, `dist.${process.pid}`);
  await build({ root: project, logLevel: 'warn', build: { outDir, emptyOutDir: true } });
  await packScripts(outDir);
  await rm(join(project, 'dist'), { recursive: true, force: true });
  await rename(outDir, join(project, 'dist'));
}

async function newestIn(path: string): Promise<number> {
  const entries = await readdir(path, { recursive: true, withFileTypes: true }).catch(() => undefined);
  if (!entries) return changedAt(path);
  const files = entries.filter((entry) => entry.isFile() && !entry.name.endsWith('.test.ts'));
  return Math.max(0, ...(await Promise.all(files.map((file) => changedAt(join(file.parentPath, file.name))))));
}

/** 0 when there is no such file. */
async function changedAt(path: string): Promise<number> {
  return stat(path).then(
    ({ mtimeMs }) => mtimeMs,
    () => 0,
  );
}
