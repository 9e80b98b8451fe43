import { createHash } from 'node:crypto';
import { readFileSync } from 'node:fs';
import { readdir } from 'node:fs/promises';
import { join } from 'node:path';
import { fileURLToPath } from 'node:url';
import { once } from 'es-toolkit';

const project = fileURLToPath(new URL('../..', import.meta.url));
/** What the page and its bundles are made of. */
const sources = [
  'index.html',
  'package-lock.json',
  'vite.config.ts',
  'art',
  'content',
  'server/http',
  'server/page.ts',
  'src',
  'tools/codeFiles.ts',
];

/** Changes with everything that browsers get. The dates of files would tell nothing: an older release brings older ones. */
export const releaseMark = once(async () => {
  const digest = createHash('sha1');
  const files = (await Promise.all(sources.map((source) => filesOf(join(project, source))))).flat();
  // Every start waits for this: so many small files are read ten times as fast in this way.
  for (const file of files) digest.update(readFileSync(file));
  return digest.digest('hex').slice(0, 12);
});

async function filesOf(path: string): Promise<string[]> {
  const entries = await readdir(path, { recursive: true, withFileTypes: true }).catch(() => undefined);
  if (!entries) return [path];
  const files = entries.filter((entry) => entry.isFile() && !entry.name.endsWith('.test.ts'));
  return files.map((file) => join(file.parentPath, file.name)).sort();
}

/** The bundle version file, which native builds ask for when they start. */
export async function bundleVersions(): Promise<Record<string, string>> {
  const version = await releaseMark();
  const bundles = ['bundleAudio', 'bundleRes', 'bundleHero3d', 'bundleBattle'];
  return Object.fromEntries(bundles.map((bundle) => [bundle, version]));
}
